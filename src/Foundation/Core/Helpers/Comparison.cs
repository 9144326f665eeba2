namespace Velvetine;

public enum Comparison { Equal, NotEqual, GreaterThan, GreaterThanOrEqual, LessThan, LessThanOrEqual }

/// <summary>Compares a measured value with a threshold the way a configured condition says.</summary>
public static class ComparisonExtensions
{
    public static bool ApplyComparison<T>(this T leftValue, Comparison comparison, T rightValue) where T : IComparable<T>
    {
        var order = leftValue.CompareTo(rightValue);
        return comparison switch
        {
            Comparison.Equal => order == 0,
            Comparison.NotEqual => order != 0,
            Comparison.GreaterThan => order > 0,
            Comparison.GreaterThanOrEqual => order >= 0,
            Comparison.LessThan => order < 0,
            Comparison.LessThanOrEqual => order <= 0,
            _ => throw new ArgumentOutOfRangeException(nameof(comparison), comparison, null),
        };
    }
}
