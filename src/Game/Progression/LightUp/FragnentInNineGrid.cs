namespace Scamper.Game.Progression;

/// <summary>A piece of a light-up puzzle. It is switched on when it is lit.</summary>
public sealed class FragnentInNineGrid : Component
{
    /// <summary>The piece's number, which is part of its stored key.</summary>
    public int index;
}
