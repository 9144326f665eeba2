namespace Velvetine;

/// <summary>
/// What the player is in the middle of, and whom it keeps out. What the player asks for opens at any moment.
/// Each screen says what it is; <see cref="ScreenManager.Moment"/> answers for all of them.
/// </summary>
public enum Moment
{
    /// <summary>Anybody may come.</summary>
    Free,

    /// <summary>In the middle of something: popups that nobody asked for wait until it is over.</summary>
    Busy,

    /// <summary>A game: toasts that fall due are dropped as well, since they are no news afterwards.</summary>
    Playing,

    /// <summary>What mustn't be left halfway, or is about to be left: toasts wait as well, and no route leads away.</summary>
    Bound,
}
