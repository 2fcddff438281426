namespace Scamper.Engine;

/// <summary>How a collider came from where the last contact pass left it to where it is now.</summary>
internal sealed class SweptPath
{
    /// <summary>Who gets further than this in one frame was put there.</summary>
    const float LongestPath = 40;

    Vector3 place, centre;
    bool known;

    /// <summary>Whether the next pass has to look at the collider.</summary>
    public bool Noticed;

    /// <summary>Whether the collider moves by itself. What stands still never enters what stands still.</summary>
    public bool Moves;

    /// <summary>The way of this frame; none where the collider was put to its place or switched on there.</summary>
    public Vector3 Path;

    /// <summary>The place that the collider takes next is one where it was put.</summary>
    public void Cut() => known = false;

    public void Follow(Collider collider)
    {
        // Far from the centre of the world the two places are rough, but their difference is exact.
        var place = collider.Owner.Position;
        var centre = collider.VolumeFrom(place).Centre;
        var path = place - this.place + (centre - this.centre);
        Path = known && path.LengthSquared() <= LongestPath * LongestPath ? path : Vector3.Zero;
        (this.place, this.centre, known) = (place, centre, true);
    }
}
