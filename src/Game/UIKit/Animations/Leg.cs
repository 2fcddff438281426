namespace Scamper.Game.UIKit;

/// <summary>A straight stretch between two positions or two scales.</summary>
readonly record struct Leg(Vector3 Origin, Vector3 Destination)
{
    public Vector3 Direction => (Destination - Origin).Normalized();
    public float SquaredLength => Vector3.DistanceSquared(Origin, Destination);

    /// <summary>Whether a value is as far from the origin as the destination is, or further.</summary>
    public bool IsReachedBy(Vector3 value) => Vector3.DistanceSquared(value, Origin) >= SquaredLength;

    public Vector3 At(float share) => Maths.Lerp(Origin, Destination, share);
}
