namespace Velvetine;

/// <summary>An entry of a weighted table. Without a positive weight it is never drawn.</summary>
public readonly record struct RewardWithProbability(float probability, Reward reward);

/// <summary>Draws from weighted tables.</summary>
public static class RewardWithProbabilityExtensions
{
    extension(IReadOnlyList<RewardWithProbability> entries)
    {
        /// <summary>A table without any positive weight gives its last entry.</summary>
        public int GetRandomRewardIndex()
        {
            var draw = Rng.Range(0f, entries.Sum(entry => Math.Max(0, entry.probability)));
            var picked = entries.Count - 1;
            foreach (var (index, entry) in entries.Index().Where(pair => pair.Item.probability > 0))
            {
                picked = index;
                draw -= entry.probability;
                if (draw <= 0)
                    break;
            }
            return picked;
        }

        public Reward GetRandomReward(out int selectedRewardId) =>
            entries[selectedRewardId = entries.GetRandomRewardIndex()].reward;

        public Reward GetRandomReward() => entries.GetRandomReward(out _);
    }
}
