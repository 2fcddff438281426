using Scamper.Game.Spawning;

namespace Scamper.Game.Obstacles;

/// <summary>A hazard whose model is a decoration of the pool: it is borrowed in the first running frame and returned with the road.</summary>
public abstract class ModelBorrower : ItemControl
{
    public string modelNameInSpawnManager = "";

    /// <summary>The model's local position, angles and scale.</summary>
    public Vector3 modelPos, modelRot, modelScale;

    bool isMissed;

    /// <summary>The borrowed model.</summary>
    public SceneObject? child { get; private set; }

    public override string? BorrowedModel => modelNameInSpawnManager is "" ? null : modelNameInSpawnManager;

    public override void RecycleChild()
    {
        ani?.Enabled = true;
        SpawnManager.Instance?.PutbackSpawnObject(child);
        child = null;
        ani = null;
    }

    /// <summary>Borrows the model if there is none and the game runs. True in the frame in which it has come.</summary>
    protected bool Borrow(bool isShown = true)
    {
        if (child is not null || !Runs || SpawnManager.Instance is not { } pool) return false;
        child = pool.GetBuildObject(modelNameInSpawnManager);
        if (child is null)
        {
            if (!isMissed) EngineLog.ErrorOnce($"The pool has no model \"{modelNameInSpawnManager}\" to lend to a hazard");
            isMissed = true;
            return false;
        }
        child.SetParent(Owner, keepWorldPose: false);
        child.LocalPosition = modelPos;
        child.LocalAngles = modelRot;
        child.LocalScale = modelScale;
        child.Active = isShown;
        ani = child.GetBelow<ClipPlayer>(inactiveToo: true);
        return true;
    }

    /// <summary>Shows or hides the model, and switches the collider with it.</summary>
    protected void Show(bool isShown)
    {
        child?.Active = isShown;
        Body?.Enabled = isShown && child is not null;
    }

    /// <summary>For authors: records the pose of the model that they have placed below the hazard, and its name if none is set, and removes it.</summary>
    public void DoAutoCreateInfoInEdit()
    {
        if (Owner.GetBelow<ClipPlayer>(inactiveToo: true)?.Owner is not { } model || model == Owner) return;
        modelPos = model.LocalPosition;
        modelRot = model.LocalAngles;
        modelScale = model.LocalScale;
        if (modelNameInSpawnManager.Length == 0) modelNameInSpawnManager = model.Name;
        model.DestroyNow();
    }
}
