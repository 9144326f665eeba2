namespace Velvetine;

/// <summary>The one of the cast who minds a booth, and shares the player's luck for a moment.</summary>
public sealed class Keeper : Node
{
    const float FadeSeconds = 0.15f, ReactionSeconds = 1.5f;

    readonly Dictionary<Pose, Image> _figures;
    readonly Pose _rest;

    /// <param name="id">All poses of this person must be listed in Cast.props.</param>
    /// <param name="cut">How far down the figure shows; the booth's front hides the edge.</param>
    public Keeper(string id, float width, float cut, Pose rest = Pose.Flirty)
    {
        _rest = rest;
        _figures = new[] { rest, Pose.Happy, Pose.Surprised, Pose.Sad }.Distinct().ToDictionary(pose => pose, Figure);
        ClipsChildren = true;
        IsCached = true;
        this.Sized(width, cut).Children = [.. _figures.Values];

        Image Figure(Pose pose) =>
            new(Art.Figure(id, pose)) { Fit = ImageFit.Cover, Focus = Align.Top, Alpha = pose == rest ? 1 : 0 };
    }

    public void React(Pose pose)
    {
        this.KillTweens();
        Take(pose).ThenWait(ReactionSeconds).Then(Take(_rest)).BoundTo(this);
    }

    // The new face comes before the old one goes, so that the booth never shows through.
    Tween Take(Pose pose)
    {
        var change = _figures[pose].Fade(1, FadeSeconds, Ease.OutCubic);
        foreach (var (_, other) in _figures.Where(figure => figure.Key != pose))
            change = change.With(other.Fade(0, FadeSeconds, Ease.InCubic));
        return change;
    }
}
