namespace Scamper.Game.MapFlow;

/// <summary>The roads of the rope lesson and the swimming lesson. A lesson is armed at the first row of the level order, and its roads are
/// laid from its own special row on.</summary>
sealed class RoadLessons
{
    bool isRopeTutorialStart, isSwimTutorialStart;

    /// <summary>Whether the roads of that lesson are being laid.</summary>
    public bool isRopeTutorial, isSwimTutorial;

    public bool IsLaying => isRopeTutorial || isSwimTutorial;

    public void Arm(bool rope, bool swim) => (isRopeTutorialStart, isSwimTutorialStart) = (rope, swim);

    /// <summary>Starts the lesson of a special row. False where the row is not that of an armed lesson.</summary>
    public bool TryStart(MapConfig special)
    {
        if (special.mapID == SpecialRows.Rope && isRopeTutorialStart)
        {
            (isRopeTutorialStart, isRopeTutorial) = (false, true);
            AssetManager.self!.ropeMapId = 0;
            return true;
        }
        if (special.mapID == SpecialRows.Swim && isSwimTutorialStart)
        {
            (isSwimTutorialStart, isSwimTutorial) = (false, true);
            AssetManager.self!.swimMapId = 0;
            return true;
        }
        return false;
    }

    public SceneObject? NextRoad() => isRopeTutorial ? AssetManager.self!.GetRopeMap() : AssetManager.self!.GetSwimMap();

    public void Stop() => isRopeTutorial = isSwimTutorial = false;
}
