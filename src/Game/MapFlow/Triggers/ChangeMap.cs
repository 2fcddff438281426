using Scamper.Game.Runner;

namespace Scamper.Game.MapFlow;

/// <summary>Advances the map chain, without moving or turning the runner.</summary>
public sealed class ChangeMap : RoadTriggerOnce
{
    /// <summary>The exit of this road at which the next one is joined.</summary>
    public int type = 1;

    protected override bool Ignores(PlayerControl runner) => MapManager.Instance!.isGeneredCurMap(Road);

    protected override void MeetOnce(PlayerControl runner) => MapManager.Instance!.ChangeMap(Road, type, true);
}
