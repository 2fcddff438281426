using Scamper.Game.LevelData;
using Scamper.Game.Obstacles;

namespace Scamper.Game.MapFlow;

/// <summary>Where a volume of a segment road lies and how large its box is, in the fields that every stored record of a volume has.</summary>
public sealed class VolumeForm
{
    public Vector3 localPosition;
    public Quaternion localRotation;
    public Vector3 localScale;
    public Vector3 colliderCenter, colliderSize;

    /// <summary>Completes the record of a volume.</summary>
    public static T Store<T>(SceneObject volume, T record) where T : class, IDataSerializable
    {
        var box = volume.Get<BoxCollider>();
        var form = new VolumeForm
        {
            localPosition = volume.LocalPosition,
            localRotation = volume.LocalRotation,
            localScale = volume.LocalScale,
            colliderCenter = box?.Centre ?? default,
            colliderSize = box?.Size ?? default,
        };
        return StoredForm.From(form, record);
    }

    /// <summary>Gives a volume the place and the box of its record.</summary>
    public static void Apply(IDataSerializable record, SceneObject volume)
    {
        var form = StoredForm.From(record, new VolumeForm());
        volume.SetLocalPose(form.localPosition, form.localRotation, form.localScale);
        volume.SetTriggerBox(form.colliderCenter, form.colliderSize);
    }
}
