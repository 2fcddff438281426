namespace Scamper.Game.LevelData;

/// <summary>Stands in an authoring scene for a list of records. The objects below it are the records, in the order of the numbers in
/// their names; of a list of lists they are its rows.</summary>
public sealed class DataSerializableArrayBehavior : Component
{
    public string factoryReflectionType = "";
    public bool isArray2;

    readonly List<SceneObject> knownChilds = [];
    IDataSerializableFactory? factory;

    public static DataSerializableArrayBehavior CreateDataSerializableArray(SceneObject parent, IDataSerializableFactory factory, string name, bool isArray2)
    {
        var at = parent.AddChild(name);
        var node = at.Add<DataSerializableArrayBehavior>();
        node.factory = factory;
        node.factoryReflectionType = factory.GetType().Name;
        node.isArray2 = isArray2;
        return node;
    }

    public void UpdateFactory() => factory ??= DataSerializableProxyBehavior.FactoryOf(factoryReflectionType);

    /// <summary>Puts the objects of a list in the place of those that stand here. An empty place leaves a gap in the numbers.</summary>
    public void CreateProxyObjects(Array? items)
    {
        UpdateFactory();
        if (items is null || factory is null) return;
        RemoveProxyObjects();
        for (var i = 0; i < items.Length; i++)
            if (isArray2) AddEmptyArray().CreateProxyObjects((Array?)items.GetValue(i));
            else if (items.GetValue(i) is IDataSerializable record) DataSerializableProxyBehavior.CreateDataSerializableProxy(Owner, record, factory, $"{i}");
    }

    public void RemoveProxyObjects() => Owner.DestroyChildren();

    /// <summary>Adds a record; without one where the author has to choose its class first.</summary>
    public DataSerializableProxyBehavior? AddEmptyProxy()
    {
        UpdateFactory();
        RenameProxyObjects();
        if (factory is null) return null;
        var types = factory.GetTypes();
        return DataSerializableProxyBehavior.CreateDataSerializableProxy(
            Owner, types.Count == 1 ? factory.GetInstance(types.Keys.First()) : null, factory, $"{Owner.Children.Count}");
    }

    /// <summary>Adds a row.</summary>
    public DataSerializableArrayBehavior AddEmptyArray() => CreateDataSerializableArray(Owner, factory!, $"{Owner.Children.Count}-{Owner.Name}", false);

    public List<DataSerializableProxyBehavior> GetSortedProxies() => [.. Below<DataSerializableProxyBehavior>().OrderBy(proxy => NumberOf(proxy.Owner))];

    public void RenameProxyObjects()
    {
        var number = 0;
        foreach (var proxy in GetSortedProxies())
        {
            proxy.Owner.Name = $"{number++}";
            proxy.UpdateName();
        }
    }

    /// <summary>The list as it stands here.</summary>
    public Array SaveProxyObjects(Type elementType, bool isSaveButton)
    {
        List<object> items = isArray2
            ? [.. Below<DataSerializableArrayBehavior>().Select(row => row.SaveProxyObjects(elementType.GetElementType()!, isSaveButton))]
            : [.. GetSortedProxies().Select(proxy => Save(proxy, isSaveButton)).OfType<IDataSerializable>()];
        var array = Array.CreateInstance(elementType, items.Count);
        for (var i = 0; i < array.Length; i++) array.SetValue(items[i], i);
        return array;
    }

    /// <summary>The component that keeps the whole record of which this list is a part.</summary>
    public DataSerializableBehavior? GetParentDataSerializableBehavior() => ProxyObjects.RootAbove(Owner);

    /// <summary>The number with which an object's name begins.</summary>
    internal static int NumberOf(SceneObject at) => NumberText.ToInt(at.Name.Split('-')[0]);

    protected override void OnUpdate()
    {
        if (!Authoring.IsOn) return;
        Owner.LocalPosition = Vector3.Zero;
        Owner.LocalScale = Vector3.One;
        Owner.LocalRotation = Quaternion.Identity;
        if (Owner.Children.SequenceEqual(knownChilds)) return;

        // An entry was added, removed or reordered.
        if (GetParentDataSerializableBehavior() is { } root)
        {
            RenameProxyObjects();
            root.SaveProxyObjects(false);
            root.UpdateEncodedDataThroughSerializedObject();
        }
        knownChilds.Clear();
        knownChilds.AddRange(Owner.Children);
        for (var i = 0; i < knownChilds.Count; i++)
            if (knownChilds[i].Get<DataSerializableArrayBehavior>() is not null) knownChilds[i].Name = $"{i}-{Owner.Name}";
    }

    IEnumerable<T> Below<T>() where T : Component => Owner.Children.Select(child => child.Get<T>()).OfType<T>();

    static IDataSerializable? Save(DataSerializableProxyBehavior proxy, bool isSaveButton)
    {
        proxy.Init();
        if (proxy.GetDataSerializable() is not { } record) return null;
        if (isSaveButton && record is ObstacleGroupData && proxy.Owner.Children.Count > 0) proxy.Owner.Send("SerializeObstacles");
        if (isSaveButton && record is BuildGroupData) proxy.Owner.Send("SerializeBuilds");
        ProxyObjects.Save(proxy.Owner, record, isSaveButton);
        return record;
    }
}
