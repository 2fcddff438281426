namespace Scamper.Game.Runner;

/// <summary>The questions that everything on the road asks about the runner.</summary>
static class Bearings
{
    /// <summary>Whether a collider belongs to the runner.</summary>
    public static bool IsRunner(this Collider collider) => collider.Owner.Tag == "Player";

    /// <summary>Whether a collider is the runner's own capsule, and not something else that bears his tag.</summary>
    public static bool IsRunnerBody(this Collider collider) => collider.IsRunner() && collider.Owner.Name == "Player";

    /// <summary>How far a place lies ahead of an object, along its forward direction; negative behind it.</summary>
    public static float DistanceAhead(this SceneObject from, Vector3 place) => Vector3.Dot(from.Forward, place - from.Position);

    /// <summary>Whether a place is nearer to an object than a distance, in a straight line.</summary>
    public static bool IsWithin(this SceneObject from, Vector3 place, float distance) => Vector3.DistanceSquared(from.Position, place) < distance * distance;
}
