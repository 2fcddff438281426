using Scamper.Game.Obstacles;

namespace Scamper.Studio.Playing;

/// <summary>What a lane asks of whoever is in it at some moment.</summary>
[Flags]
public enum Demand : byte { None, Jump, Slide, Leave = Jump | Slide }

static class Demands
{
    public static Demand Of(TriggerType asks) => asks switch { TriggerType.上跳 => Demand.Jump, TriggerType.下滑 => Demand.Slide, _ => Demand.Leave };
}
