namespace Scamper.Engine;

/// <summary>A world position in double precision. 400,000 units out, a <see cref="Vector3"/> resolves only steps of 0.03.</summary>
internal readonly record struct Place(double X, double Y, double Z)
{
    public static Place operator +(in Place place, Vector3 way) => new(place.X + way.X, place.Y + way.Y, place.Z + way.Z);

    public static Vector3 operator -(in Place to, in Place from) => new((float)(to.X - from.X), (float)(to.Y - from.Y), (float)(to.Z - from.Z));
}
