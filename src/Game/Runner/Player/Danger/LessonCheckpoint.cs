using Scamper.Game.MapFlow;

namespace Scamper.Game.Runner;

/// <summary>The place and lane at which a lesson revives the runner. They hold only on the road on which they were set.</summary>
sealed class LessonCheckpoint
{
    string? road;

    /// <summary>Null once the runner has left the checkpoint's road.</summary>
    public Vector3? Point
    {
        get => IsOnThisRoad ? field : null;
        set
        {
            field = value;
            road = CurRoad;
        }
    }

    public int Lane
    {
        get => IsOnThisRoad ? field : 0;
        set;
    }

    static string? CurRoad => MapManager.Instance?.curMap?.Name;

    bool IsOnThisRoad => road is not null && road == CurRoad;
}
