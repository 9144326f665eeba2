namespace Velvetine;

/// <summary>How each kind of character looks.</summary>
public static class CharacterTypeSettings
{
    static readonly Tone Ultimate = Tone.Night with { Text = Look.Butter };

    extension(ISwipeableObject? card)
    {
        /// <summary>Null for all but premium, epic and ultimate characters.</summary>
        public Sprite? TypeIcon =>
            card.IsPremium ? Icons.Star
            : card.IsEpic ? Icons.Sparkle
            : card.IsUltimate ? Icons.Crown
            : null;

        /// <summary>The key of a special character's kind.</summary>
        public string TypeKey =>
            card.IsPremium ? "card_premium"
            : card.IsEpic ? "card_epic"
            : "card_ultimate";

        /// <summary>The surface of the character's caption and badge.</summary>
        public Tone TypeTone =>
            card.IsPremium ? Tone.Butter
            : card.IsEpic ? Tone.Lilac
            : card.IsUltimate ? Ultimate
            : Tone.Paper;
    }
}
