namespace Velvetine;

/// <summary>A cell of the grid, which asks for its photo only when it is scrolled into sight.</summary>
public sealed class ProfilePhoto : TapButton
{
    const float Side = 344;

    public ProfilePhoto(CharacterInfo character, string photoId, Action open) : base(open)
    {
        PhotoId = photoId;
        PreferredHeight = Side;
        Children = [Photo = new CharacterPhoto(character, Look.Corner, markSize: 88)];
    }

    public string PhotoId { get; }

    public CharacterPhoto Photo { get; }

    protected override void OnLateUpdate()
    {
        if (Photo.PhotoId != PhotoId && this.ContainsAnyPoint(Stage.Root))
            Photo.Show(PhotoId);
    }
}
