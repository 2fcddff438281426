/*
 * Turns a stored record into a live group and back, both for play and for authors. In play,
 * CreateObstacleGroup fills the description lists and builds containers, pickups and camera
 * triggers, while the obstacles themselves stay descriptions until they are shown. For authors,
 * DeserializeObstacles makes objects from the descriptions, and SerializeObstacles turns the
 * edited objects back into descriptions and copies these into the record held by the same object.
 */
using Scamper.Game.LevelData;
using Scamper.Game.Runner;
using Scamper.Game.Spawning;

namespace Scamper.Game.Obstacles;

/// <summary>Converts to and from level data.</summary>
public sealed partial class ObstacleGroup
{
    /// <summary>Builds the group from its stored record.</summary>
    public void CreateObstacleGroup(ObstacleGroupData? data, bool isPlaying)
    {
        // Without a record the group keeps what it has.
        if (data is null) return;
        obstacleInfoList.Clear();
        foreach (var stored in data.obstacleInfoList ?? [])
        {
            var info = new ObstacleComponentFieldInfo();
            info.Deserialize(stored);
            obstacleInfoList.Add(info);
        }
        // Containers come before pickups, because CreatePickups looks up by number the container
        // that a pickup group hangs below.
        CreateContainers(data);
        CreatePickups(data, isPlaying);
        foreach (var stored in data.cameraParameterRecord ?? []) AddCameraTrigger(stored, isPlaying);
    }

    void AddCameraTrigger(CameraParameterRecorderData stored, bool isPlaying)
    {
        var made = new SceneObject(stored.name ?? "");
        var trigger = made.Add<SphereCollider>();
        trigger.IsTrigger = true;
        trigger.Centre = stored.colliderCenter;
        trigger.Radius = stored.colliderRadius;
        var recorder = made.Add<CameraParameterRecorder>();
        recorder.Deserialize(stored);
        // In play, a trigger meant for all plans hangs beside this plan, not below it, so that it
        // stays active when Obstacles hides the plan. While editing it stays below, where
        // TransObstacleGroupData searches for recorders. The type is read here, so Deserialize has
        // to run first.
        made.SetParent(isPlaying && recorder.type == CameraRecorderType.适用于所有障碍方案 ? Owner.Parent : Owner, keepWorldPose: false);
        made.Layer = Layers.Find("Obstacle");
    }

    /// <summary>For authors: stores the objects below this one as descriptions, and destroys them. The descriptions of a kind that is not
    /// shown in the scene are kept.</summary>
    public void SerializeObstacles()
    {
        var placed = Owner.GetAllBelow<ObstacleComponent>(inactiveToo: true);
        // Checked before anything is changed or destroyed, so a refused save leaves the scene and
        // the lists as they were.
        if (placed.Find(obstacle => obstacle.obstacleID == 0) is { } unknown)
        {
            ZeltoLog.Error(unknown.Owner.Name + " 的 ObstacleID == 0");
            return;
        }
        // The descriptions are taken in full here, before the next step destroys the objects they
        // are read from.
        if (placed.Count > 0) obstacleInfoList = [.. placed.Select(obstacle => obstacle.Serialized())];
        foreach (var obstacle in placed) obstacle.Owner.DestroyNow();
        SerializePickups();
        obstacleContainerList = [.. obstacleContainers.Select(container => container?.Serialized())];
        TransObstacleGroupData(Owner.Get<DataSerializableProxyBehavior>());
    }

    /// <summary>
    /// Copies the descriptions into the target's record; does nothing if the target is missing or
    /// holds another kind of data.
    /// </summary>
    public void TransObstacleGroupData(DataSerializableProxyBehavior? target)
    {
        if (target?.GetDataSerializable() is not ObstacleGroupData data) return;
        data.obstacleInfoList = [.. obstacleInfoList.Select(info => info.Serialize())];
        // A gap stays a null entry, so that containers and descriptions still match by index after
        // loading.
        data.obstacleContainerList = [.. obstacleContainerList.Select(info => info?.Serialize()!)];
        data.propSpawnInfos = [.. propSpawnInfos.Select(info => info.Serialize())];
        data.pickupGroups = [.. pickupGroups.Select(group => group.Serialize())];
        var recorders = Owner.GetAllBelow<CameraParameterRecorder>(inactiveToo: true);
        // A recorder that sits on an obstacle's own object is left out; only free-standing ones
        // become entries of the group.
        data.cameraParameterRecord = [.. recorders.Where(recorder => recorder.Owner.Get<ObstacleComponent>() is null).Select(Store)];
    }

    /// <summary>The stored form of a camera record, with its trigger.</summary>
    public static CameraParameterRecorderData Store(CameraParameterRecorder recorder)
    {
        var data = recorder.Serialize();
        if (recorder.Owner.Get<SphereCollider>() is { } trigger)
        {
            data.colliderCenter = trigger.Centre;
            data.colliderRadius = trigger.Radius;
        }
        return data;
    }

    /// <summary>Builds the group from the record that an author edits on the same object.</summary>
    public void TransObstacleGroup() => CreateObstacleGroup(Owner.Get<DataSerializableProxyBehavior>()?.GetDataSerializable() as ObstacleGroupData, false);

    /// <summary>For authors: creates an object for each description.</summary>
    public void DeserializeObstacles()
    {
        DeserializePickups();
        // One obstacle in the scene, even an inactive one, is enough to stop here, since creating
        // them again would double them.
        if (Owner.GetBelow<ObstacleComponent>(inactiveToo: true) is not null) return;
        foreach (var info in obstacleInfoList)
        {
            if (SpawnManager.Instance?.GetSpawnObjectInEdit(info.obstacleID) is not { } shown) continue;
            // A container number that matches no container puts the obstacle directly below the
            // group.
            shown.SetParent(GetObstacleContainerTrans(info.containerId, isPlaying: false) ?? Owner, keepWorldPose: false);
            shown.Get<ObstacleComponent>()?.Deserialize(info);
        }
    }

    /// <summary>Adds a group of coins that an author lays along a curve.</summary>
    public void CreateCoinSpline()
    {
        var coins = Owner.AddChild("金币");
        coins.Layer = Layers.Find("Item");
        pickupGroups.Add(coins.Add<PickupSpawnGroup>());
        coins.Add<SpawnCreater>();
    }

    /// <summary>
    /// For authors: adds a camera trigger by the same path as a stored one, with a radius of 0.5,
    /// below this group.
    /// </summary>
    public void CreateCameraParameterRecored() =>
        AddCameraTrigger(new() { name = "替换相机参数", localScale = Vector3.One, colliderRadius = 0.5f }, false);
}
