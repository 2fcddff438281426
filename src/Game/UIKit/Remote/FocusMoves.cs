namespace Scamper.Game.UIKit;

/// <summary>Finds the button to which an arrow key leads.</summary>
static class FocusMoves
{
    /// <param name="rowTolerance">Buttons whose heights differ by no more than this stand in one row.</param>
    /// <returns>The index of that button; the starting one where there is none.</returns>
    public static int Next(IptvPanel panel, int from, Key arrow, float rowTolerance)
    {
        var start = panel.PlaceOf(from);
        var others = Enumerable.Range(0, panel.buttonList.Count)
            .Where(index => index != from && panel.CheckButtonEnable(index))
            .Select(index => (Index: index, Way: panel.PlaceOf(index) - start));
        if (arrow is Key.Left or Key.Right)
        {
            var inRow = others.Where(other => MathF.Abs(other.Way.Y) <= rowTolerance);
            var onThatSide = inRow.Where(other => arrow == Key.Right ? other.Way.X > 0 : other.Way.X <= 0);
            return onThatSide.OrderBy(other => MathF.Abs(other.Way.X)).Select(other => other.Index).FirstOrDefault(from);
        }

        // Up and down lead to the nearest row, and within it to the button that is least to the side.

        var ahead = others.Where(other => (arrow == Key.Up ? other.Way.Y : -other.Way.Y) > rowTolerance).ToList();
        if (ahead.Count == 0) return from;
        var nearest = ahead.MinBy(other => MathF.Abs(other.Way.Y));
        return ahead.Where(other => MathF.Abs(other.Way.Y - nearest.Way.Y) <= rowTolerance).Prepend(nearest).MinBy(other => MathF.Abs(other.Way.X)).Index;
    }
}
