namespace Scamper.Game.Track;

/// <summary>Counts the steps along a road or across it.</summary>
static class StepCount
{
    const int Most = 10000;

    /// <summary>How many steps of at most some size make a length.</summary>
    /// <exception cref="InvalidDataException">There are too many. Only a damaged file asks for that, and it would fill the memory.</exception>
    public static int Of(float length, float size) =>
        length / size is >= 0 and <= Most and var steps
            ? (int)MathF.Ceiling(steps)
            : throw new InvalidDataException($"A length of {length} is too much for a road");
}
