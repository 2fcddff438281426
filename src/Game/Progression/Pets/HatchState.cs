namespace Scamper.Game.Progression;

/// <summary>The life of a pet. The numbers are stored.</summary>
public enum HatchState
{
    NotBought = -1,
    BoughtNotHatching,

    /// <summary>A timer runs, also while the game is closed.</summary>
    HatchingStageOne,
    StageOneDone,

    /// <summary>The cracked egg is fed with honey.</summary>
    HatchingStageTwo,
    StageTwoDone,

    /// <summary>The pet has hatched, and apples raise its level.</summary>
    HatchConfirmed,
}

/// <summary>Honey hatches an egg; apples raise a level.</summary>
public enum PetFeedType { Hatch, LevelUp }
