using Scamper.Game.MapFlow;

namespace Scamper.Game.Obstacles;

/// <summary>Lays a row of random kick items behind its object, each in a random lane, whenever its road is laid.</summary>
public sealed class RandomObstacle : Component
{
    const float Interval = 0.3f, LaneWidth = 15;

    /// <summary>The first gap of the row; each further one is a little shorter.</summary>
    public const int Gap = 150;

    /// <summary>One more than the number of items.</summary>
    public int MaxNum = 10;

    protected override void OnEnabled() => this.StartRoutine(CreateObstacles());

    IEnumerator<Wait> CreateObstacles()
    {
        for (var i = 1; i < MaxNum && MapManager.Instance?.GetKickItem() is { } item; i++)
        {
            item.Add<OnDisableDestroy>();
            item.SetParent(Owner, keepWorldPose: false);
            item.LocalPosition = new(LaneWidth * Dice.Range(-1, 2), HeightOf(item), i * (i - Gap));
            item.LocalAngles = new(0, 180, 0);
            yield return Wait.Seconds(Interval);
        }
    }

    /// <summary>The height of an item's origin above the road.</summary>
    static float HeightOf(SceneObject item) => item.Name switch
    {
        "上跳(Clone)" => 6.7f,
        "下滑(Clone)" => 14.8f,
        "堵死(Clone)" => 8.5f,
        _ => 0,
    };
}
