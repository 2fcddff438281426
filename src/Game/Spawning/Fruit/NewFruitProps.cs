namespace Scamper.Game.Spawning;

/// <summary>Marks a fruit of the newer kinds.</summary>
public sealed class NewFruitProps : Component
{
    public newFruitType type;
    public int getscore;
}

public enum newFruitType { PineappleNew = 1, StrawBerryNew, OrangeNew }
