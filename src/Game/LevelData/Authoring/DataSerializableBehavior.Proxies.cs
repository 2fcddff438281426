using System.Reflection;

namespace Scamper.Game.LevelData;

public delegate void EditorEvent(DataSerializableBehavior changed);

/// <summary>While a scene is edited, the record follows the objects that stand for its parts.</summary>
public abstract partial class DataSerializableBehavior
{
    IDataSerializable? lastData;
    CustomDataSerializableBehavior? lastCustom;

    /// <summary>Stores the text of a component that has changed. The authoring environment installs it.</summary>
    public static EditorEvent? editorEvent { get; set; }

    /// <summary>Draw the guide shapes of this record.</summary>
    public bool isShowGizmos;

    public void CreateProxyObjects()
    {
        RemoveProxyObjects();
        if (GetDataSerializable() is { } record) ProxyObjects.Create(Owner, record);
    }

    public void RemoveProxyObjects() => Owner.DestroyChildren();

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

    /// <summary>A field of the record by its name and type, or none.</summary>
    public FieldInfo? GetField(string name, Type type)
    {
        Init();
        return GetDataSerializable() is { } record
            ? Array.Find(RecordFields.Of(record.GetType()), field => field.Name == name && field.FieldType == type)
            : null;
    }

    /// <summary>The value of a field of the record, or a fallback where it has no such field.</summary>
    public T GetFieldValue<T>(string name, T defaultValue) => GetField(name, typeof(T)) is { } field ? (T)field.GetValue(GetDataSerializable())! : defaultValue;

    /// <summary>The nearest object above that stands for a record of a class.</summary>
    /// <param name="fromT">The object above which to look, in place of this component's own.</param>
    public DataSerializableBehavior? FindParentWithDataOfType(Type parentDataType, SceneObject? fromT = null)
    {
        for (var above = (fromT ?? Owner).Parent; above is not null; above = above.Parent)
            if (above.Get<DataSerializableBehavior>() is { } found && parentDataType.IsInstanceOfType(found.GetDataSerializable())) return found;
        return null;
    }

    /// <summary>The nearest record of a type above an object.</summary>
    public T? FindParentDataWithDataOfType<T>(SceneObject? fromT = null) where T : class, IDataSerializable =>
        FindParentWithDataOfType(typeof(T), fromT)?.GetDataSerializable() as T;

    /// <summary>The object that stands for a list of the record.</summary>
    public DataSerializableArrayBehavior? GetArrayBehavior(string fieldName) =>
        ProxyObjects.Child<DataSerializableArrayBehavior>(Owner, NiceFieldName(fieldName));

    /// <summary>The name of the object that stands for a field: "buildPathSelect" becomes "Build Path Select".</summary>
    public static string NiceFieldName(string name) =>
        char.ToUpperInvariant(name[0]) + string.Concat(name[1..].Select(letter => char.IsUpper(letter) ? $" {letter}" : $"{letter}"));

    /// <summary>The editor helper for this class of record, if there is one.</summary>
    public CustomDataSerializableBehavior? GetCustomDataSerializableBehavior()
    {
        var data = GetDataSerializable();
        if (data?.GetType() == lastData?.GetType()) return lastCustom;
        lastData = data;
        lastCustom = CustomDataSerializableBehaviorFactory.GetCustomBehavior(data);
        if (data is not null) lastCustom?.Init(this, data);
        return lastCustom;
    }

    protected override void OnUpdate()
    {
        if (!Authoring.IsOn) return;
        Init();
        if (GetDataSerializable() is not { } record) return;
        DrawGuides();
        var dirty = Take("position", Owner.LocalPosition) | Take("scale", Owner.LocalScale) | Take("rotation", Owner.LocalRotation);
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

    /// <summary>Stores a part of the object's pose in the record. True if the record changed.</summary>
    bool Take<T>(string name, T value)
    {
        if (GetField(name, typeof(T)) is not { } field || Equals(field.GetValue(GetDataSerializable()), value)) return false;
        field.SetValue(GetDataSerializable(), value);
        return true;
    }

    [GameStart]
    internal static void ForgetEditor() => editorEvent = null;
}
