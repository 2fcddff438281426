using System.Reflection;

namespace Scamper.Game;

/// <summary>While a scene is edited, the record follows the objects that stand for its parts.</summary>
public abstract partial class DataSerializableBehavior
{
    IDataSerializable? lastData;
    CustomDataSerializableBehavior? lastCustom;

    /// <summary>Stores the text of a component that has changed. The authoring environment installs it.</summary>
    public static Action<DataSerializableBehavior>? editorEvent { get; set; }

    /// <summary>Draw the guide shapes of this record.</summary>
    public bool isShowGizmos;

    public void CreateProxyObjects()
    {
        RemoveProxyObjects();
        if (GetDataSerializable() is { } record) ProxyObjects.Create(Owner, record);
    }

    public void RemoveProxyObjects() => ProxyObjects.Remove(Owner);

    public void SaveProxyObjects(bool isSaveButton)
    {
        if (GetDataSerializable() is { } record) ProxyObjects.Save(Owner, record, isSaveButton);
    }

    public void UpdateEncodedDataThroughSerializedObject()
    {
        if (editorEvent is null) EngineLog.Error("Editor event is not exist!!");
        else editorEvent(this);
    }

    /// <summary>The component that keeps the whole record of which a proxy shows a part.</summary>
    public virtual DataSerializableBehavior? GetParentDataSerializableBehavior() => null;

    /// <summary>The nearest object above that stands for a record of a class.</summary>
    public DataSerializableBehavior? FindParentWithDataOfType(Type parentDataType)
    {
        for (var above = Owner.Parent; above is not null; above = above.Parent)
            if (above.Get<DataSerializableBehavior>() is { } found && parentDataType.IsInstanceOfType(found.GetDataSerializable())) return found;
        return null;
    }

    /// <summary>The object that stands for a list of the record.</summary>
    public DataSerializableArrayBehavior? GetArrayBehavior(string fieldName) =>
        ProxyObjects.Child<DataSerializableArrayBehavior>(Owner, ProxyField.NiceName(fieldName));

    /// <summary>What helps to edit this class of record, if anything does.</summary>
    public CustomDataSerializableBehavior? GetCustomDataSerializableBehavior()
    {
        var data = GetDataSerializable();
        if (data?.GetType() == lastData?.GetType()) return lastCustom;
        lastData = data;
        lastCustom = CustomDataSerializableBehavior.For(data);
        if (data is not null) lastCustom?.Init(this, data);
        return lastCustom;
    }

    protected override void OnUpdate()
    {
        if (!Authoring.IsOn) return;
        Init();
        if (GetDataSerializable() is not { } record) return;
        DrawGuides();
        var dirty = Take(record, "position", Owner.LocalPosition) | Take(record, "scale", Owner.LocalScale) | Take(record, "rotation", Owner.LocalRotation);
        if (GetCustomDataSerializableBehavior() is { } custom) dirty |= custom.Refresh(this, record);
        if (!dirty) return;
        UpdateEncodedDataThroughSerializedObject();
        GetParentDataSerializableBehavior()?.UpdateEncodedDataThroughSerializedObject();
    }

    /// <summary>Draws what helps to see the record in its place.</summary>
    void DrawGuides()
    {
        if (isShowGizmos && GetDataSerializable() is { } record) GetCustomDataSerializableBehavior()?.DrawGuides(Owner, record);
    }

    /// <summary>A field of the record that keeps a part of its object's pose.</summary>
    protected static FieldInfo? PoseField<T>(IDataSerializable record, string name) =>
        Array.Find(RecordFields.Of(record.GetType()), field => field.Name == name && field.FieldType == typeof(T));

    static bool Take<T>(IDataSerializable record, string name, T value)
    {
        if (PoseField<T>(record, name) is not { } field || Equals(field.GetValue(record), value)) return false;
        field.SetValue(record, value);
        return true;
    }

    [GameStart]
    internal static void ForgetEditor() => editorEvent = null;
}
