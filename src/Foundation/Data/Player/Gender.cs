namespace Velvetine;

/// <summary>Whom the player wants to meet.</summary>
public enum Gender { None, Everyone, Female, Male }

public enum LgbtState { None, Enabled, Disabled }

public static class GenderExtensions
{
    const string LogChannel = "GenderExtensions";

    public static string Localize(this Gender gender) => gender switch
    {
        Gender.Everyone => "gender_everyone".Localize(),
        Gender.Female => "gender_female".Localize(),
        Gender.Male => "gender_male".Localize(),
        _ => "",
    };

    public static string GetAnalyticsValue(this Gender gender) => gender switch
    {
        Gender.Everyone => "N",
        Gender.Female => "F",
        Gender.Male => "M",
        Gender.None => Refuse(
            "Unexpected Gender.None conversion to string value, you shouldn't send Gender.None value to analytics"),
        _ => Refuse($"Unexpected gender, gender = {(int)gender}"),
    };

    static string Refuse(string message)
    {
        Tessel.LogError(message, LogChannel);
        return "";
    }
}
