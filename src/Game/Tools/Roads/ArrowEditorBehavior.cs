using Scamper.Game.LevelData;

namespace Scamper.Game.Tools;

/// <summary>Shows authors which way an object faces.</summary>
public sealed class ArrowEditorBehavior : Component
{
    protected override void OnUpdate()
    {
        if (Authoring.IsOn) GuidePen.Arrow(Owner, 3);
    }
}
