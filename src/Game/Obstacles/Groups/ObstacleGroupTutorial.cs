namespace Scamper.Game;

/// <summary>Makes obstacles ready that stand in the template of a road and never come from the pool.</summary>
public sealed class ObstacleGroupTutorial : Component
{
    protected override void OnEnabled() => this.StartRoutine(InitObstacles());

    IEnumerator<Wait> InitObstacles()
    {
        yield return Wait.Frame;
        foreach (var obstacle in Owner.GetAllBelow<ObstacleComponent>()) obstacle.Init();
    }
}
