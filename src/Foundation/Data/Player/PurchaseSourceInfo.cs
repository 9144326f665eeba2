namespace Velvetine;

/// <summary>Where a purchase or a spend was started and for whom, as analytics reports it.</summary>
public sealed class PurchaseSourceInfo(string source = "")
{
    public string CharName = "";
    public string CharId = "";
    public float CharLevel;
    public string Source = source;
    public string Type = "";
    public string Id = "";
    public bool IsLgbtCharacter;
    public string SexTag = "";

    public PurchaseSourceInfo Clone() => (PurchaseSourceInfo)MemberwiseClone();
}
