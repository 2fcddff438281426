namespace Scamper.Game.Spawning;

/// <summary>A moving hazard that stands in a template road. Its <see cref="BuildGroup"/> looks after it.</summary>
public interface IRoadHazard
{
    /// <summary>The name of the decoration that the hazard borrows from the pool as its model, if any.</summary>
    string? BorrowedModel { get; }

    /// <summary>Returns the borrowed model, if any, to the pool.</summary>
    void RecycleChild() { }

    /// <summary>Goes back to where it began.</summary>
    void Reset();
}
