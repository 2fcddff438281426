using Scamper.Game.LevelData;
using Scamper.Game.Obstacles;

namespace Scamper.Game.Spawning;

/// <summary>A place for a power-up.</summary>
public sealed class PropSpawnInfo
{
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale = Vector3.One;

    /// <summary>Its number in the pool's list of props.</summary>
    public int spawnID;
    public float duration;
    public float colliderRadius = 1;

    /// <summary>The chance that it is there.</summary>
    public float showRate = 1;
    public bool isShow = true;

    public PropSpawnInfoData Serialize() => StoredForm.From(this, new PropSpawnInfoData());

    public void Deserialize(PropSpawnInfoData data) => StoredForm.From(data, this);
}
