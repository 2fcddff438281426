namespace Scamper.Game.Obstacles;

/// <summary>Makes obstacles ready that stand in the template of a road and never come from the pool.</summary>
public sealed class ObstacleGroupTutorial : Component
{
    List<ObstacleComponent> obstacles = [];

    protected override void OnCreated() => obstacles = Owner.GetAllBelow<ObstacleComponent>();

    /// <summary>Restores the obstacles that were removed when the road was last used.</summary>
    protected override void OnEnabled()
    {
        foreach (var obstacle in obstacles) obstacle.Owner.Active = true;
        this.StartRoutine(InitObstacles());
    }

    IEnumerator<Wait> InitObstacles()
    {
        yield return Wait.Frame;
        foreach (var obstacle in obstacles) obstacle.Init();
    }
}
