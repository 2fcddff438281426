using Scamper.Game.MapFlow;
using Scamper.Game.Spawning;

namespace Scamper.Game.Tools;

/// <summary>A template road in the <see cref="RoadView"/>: its decorations, and one obstacle plan at a time.</summary>
sealed class ViewedTemplate : IViewedRoad
{
    readonly MapNode road;
    int plan;

    public ViewedTemplate(Template template)
    {
        road = template.Copy().Get<MapNode>()!;
        Name = Path.GetFileName(template.Name);
        road.Owner.Get<BuildGroup>()?.CreateBuilds();
        ShowPlan();
    }

    public string Name { get; }

    public string Help => road.obstacleGroup.Count > 0 ? $"O obstacle plan {plan + 1} of {road.obstacleGroup.Count}" : "";

    public void ReadKeys()
    {
        if (!Keys.Down(Key.O) || road.obstacleGroup.Count == 0) return;
        plan = (plan + 1) % road.obstacleGroup.Count;
        ShowPlan();
    }

    void ShowPlan()
    {
        foreach (var (i, group) in road.obstacleGroup.Index()) group.Owner.Active = i == plan;
        road.obstacleGroup.ElementAtOrDefault(plan)?.DeserializeObstacles();
    }
}
