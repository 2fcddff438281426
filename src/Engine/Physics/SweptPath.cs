namespace Scamper.Engine;

/// <summary>A collider's displacement since the last trigger pass.</summary>
internal sealed class SweptPath
{
    /// <summary>A longer displacement within one frame counts as a teleport.</summary>
    const float LongestPath = 40;

    Vector3 place, centre;
    bool known;

    /// <summary>Whether the next pass has to test the collider.</summary>
    public bool Noticed;

    /// <summary>Whether the collider is a mover. Two static colliders never enter each other.</summary>
    public bool Moves;

    /// <summary>This frame's displacement; zero after a teleport or after being switched on.</summary>
    public Vector3 Path;

    /// <summary>Makes the next position count as a teleport.</summary>
    public void Cut() => known = false;

    public void Follow(Collider collider)
    {
        // Far from the centre of the world the two places are rough, but their difference is exact.
        var place = collider.Owner.Position;
        var centre = collider.VolumeFrom(place).Centre;
        var path = place - this.place + (centre - this.centre);
        Path = known && path.LengthSquared() <= LongestPath * LongestPath ? path : Vector3.Zero;
        this.place = place;
        this.centre = centre;
        known = true;
    }
}
