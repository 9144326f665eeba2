namespace Velvetine;

/// <summary>Scroll positions for rows of equal elements.</summary>
public static class Geometry
{
    public static float GetHorizontalNormalizedScrollPositionForBlock(float scrollRectSize, float elementSize,
        float elementPadding, float elementSpacing, int totalElements, int block, float offset = 0)
    {
        var start = (elementSize + elementSpacing) * block + elementPadding - offset;
        var travel = 2 * elementPadding + totalElements * elementSize + (totalElements - 1) * elementSpacing - scrollRectSize;
        return travel > 0 ? Math.Clamp(start / travel, 0, 1) : 0;
    }

    public static float GetVerticalNormalizedScrollPositionForBlock(float scrollRectSize, float elementSize,
        float elementPadding, float elementSpacing, int totalElements, int block, float offset = 0) =>
        1 - GetHorizontalNormalizedScrollPositionForBlock(
            scrollRectSize, elementSize, elementPadding, elementSpacing, totalElements, block, offset);
}
