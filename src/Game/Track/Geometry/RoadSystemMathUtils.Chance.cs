namespace Scamper.Game.Track;

/// <summary>Random signs, directions and orders.</summary>
public static partial class RoadSystemMathUtils
{
    public static int RandomSign() => Dice.Value < 0.5f ? -1 : 1;

    public static Vector3 InsideUnitHemisphere() => InsideUnitHemisphere(Maths.Up);

    /// <summary>A random direction, as long as a random point of the unit ball lies above or below the plane across "up".</summary>
    public static Vector3 InsideUnitHemisphere(Vector3 up)
    {
        Vector3 point;
        do point = new(Dice.Range(-1f, 1), Dice.Range(-1f, 1), Dice.Range(-1f, 1));
        while (point.LengthSquared() > 1);
        return point.Normalized() * MathF.Abs(Vector3.Dot(point, up));
    }

    /// <summary>The whole numbers from min to below max, shuffled.</summary>
    public static int[] RandomArrayInRange(int min, int max)
    {
        int[] numbers = [.. Enumerable.Range(min, max - min)];
        if (numbers.Length == 0) return numbers;
        for (var swaps = Dice.Range(2 * numbers.Length, 3 * numbers.Length); swaps > 0; swaps--)
        {
            int a = Dice.Range(0, numbers.Length), b = Dice.Range(0, numbers.Length);
            (numbers[a], numbers[b]) = (numbers[b], numbers[a]);
        }
        return numbers;
    }
}
