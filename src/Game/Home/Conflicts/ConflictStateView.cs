namespace Velvetine;

/// <summary>One of the two saves of a conflict: whose it is, how far it got, and the button that keeps it.</summary>
public sealed class ConflictStateView : Plate
{
    const string LogChannel = nameof(ConflictStateView);
    const float AvatarSize = 208, FrameWidth = 12;

    public ConflictStateView(SsaPublicPlayerState state, string stateName, Action select, string buttonName)
        : base(Tone.Room, Look.Corner)
    {
        var player = Read(state.GetPlayerData);
        var chats = Read(() => state.GetObject<ChatsManagerData>()?.chatStates.Values.ToArray()) ?? [];
        Children = [
            Ui.Column(Look.Gap, [
                Ui.Label().Showing(stateName).Soft().OneLine().Centered(),
                Ui.CenteredRow(0, [Avatar(player, HasActiveSubscription(state))]),
                Ui.Heading().Showing(Markup.Escape(player?.Name ?? "")).Clipped().Centered().Sized(height: 64),
                Figures(player?.Gems, chats.Length, chats.Sum(chat => chat.Photos.Count(photo => photo.IsOpened))),
                Ui.Tiny().Showing($"{"conflict_last_save".Localize()} {LastSeen(player)}").Soft().OneLine().Centered(),
                Ui.Button("conflict_select", select).Medium().Paying().Named(buttonName),
            ]).Fill(28),
        ];
    }

    public static Column Figures(int? gems, int chats, int pictures) =>
        Ui.Column(8, [Figure(Art.Gem, gems), Figure(Icons.ChatsCircle, chats), Figure(Icons.Images, pictures)]);

    static Plate Figure(Sprite icon, int? count)
    {
        var line = Ui.Row(0, [Ui.Icon(icon), Ui.Spring(), Ui.Strong().Showing(count?.Grouped() ?? "")]);
        return Ui.Plate(Tone.Seat, line, (24, 0), Look.TagCorner).Sized(height: 76);
    }

    static Node Avatar(PlayerData? player, bool isVip)
    {
        var avatar = Read(() => FindAvatar(player?.CurrentAvatarId));
        var face = avatar == null
            ? Ui.Icon(Icons.User, AvatarSize / 2).Soft()
            : Ui.Photo(avatar.Sprite, AvatarSize / 2).Fill(FrameWidth);
        var frame = new Plate(isVip ? Tone.Butter : Tone.Seat2, Corners.Full).Square(AvatarSize).Holding(face);
        if (player != null)
            frame.Add(Emblem(player.Zodiacs.Icon, Tone.Paper).Pin(Align.BottomRight));
        if (isVip)
            frame.Add(Emblem(Icons.Crown, Tone.Butter).Pin(Align.TopRight));
        if (isVip && avatar is { IsPremium: true })
            frame.Add(Emblem(Icons.Sparkle, Tone.Butter).Pin(Align.BottomLeft));
        return frame;
    }

    static Plate Emblem(Sprite icon, Tone tone) => new Plate(tone, Corners.Full).Square(68).Holding(Ui.Icon(icon, 44));

    // The first conflict comes before start-up has read the balance.
    static PlayerAvatarData? FindAvatar(string? id) => new PlayerConfigReader().GetAvatarDataByAvatarId(id);

    static bool HasActiveSubscription(SsaPublicPlayerState state) =>
        Read(() => state.GetObject<PurchasedSubscriptionsData>())
            ?.Subscriptions.Exists(it => it.IsUsableAt(Game.TimeManager.UtcNow)) ?? false;

    static string? LastSeen(PlayerData? player) => player?.LastActivityDate.Written("d");

    /// <summary>An unreadable item leaves a gap in the card, and the player can still choose.</summary>
    static T? Read<T>(Func<T?> read) where T : class
    {
        try
        {
            return read();
        }
        catch (Exception e)
        {
            Tessel.LogError($"Exception in conflict state view:\n{e}", LogChannel);
            return null;
        }
    }
}
