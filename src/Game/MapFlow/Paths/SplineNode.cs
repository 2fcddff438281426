namespace Scamper.Game.MapFlow;

/// <summary>A point that a path passes at a time.</summary>
/// <param name="EaseIO">The shares of the way to the next point after which speeding up ends and slowing down begins.</param>
public readonly record struct SplineNode(Vector3 Point, Quaternion Rot, float Time, Vector2 EaseIO);
