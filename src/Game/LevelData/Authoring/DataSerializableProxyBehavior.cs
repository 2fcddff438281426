namespace Scamper.Game;

/// <summary>Stands in an authoring scene for one record within another.</summary>
public sealed class DataSerializableProxyBehavior : DataSerializableBehavior
{
    /// <summary>The class of the factory, for a scene that was stored with its proxies.</summary>
    public string factoryReflectionType = "";

    IDataSerializableFactory? factory;
    IDataSerializable? dataSerializable;

    /// <summary>Adds the object of a record, with all that the record holds below it.</summary>
    public static DataSerializableProxyBehavior CreateDataSerializableProxy(
        SceneObject parent, IDataSerializable? data, IDataSerializableFactory factory, string name)
    {
        var at = new SceneObject(name);
        at.SetParent(parent, false);
        at.LocalPosition = Pose("position", Vector3.Zero);
        at.LocalScale = Pose("scale", Vector3.One);
        at.LocalRotation = Pose("rotation", Quaternion.Identity);
        var proxy = at.Add<DataSerializableProxyBehavior>();
        (proxy.factory, proxy.factoryReflectionType, proxy.dataSerializable) = (factory, factory.GetType().FullName!, data);
        proxy.encodedData = proxy.SaveEncodedData();
        proxy.UpdateName();
        proxy.CreateProxyObjects();
        // Plans show their obstacles and decorations themselves.
        if (factory is ObstacleGroupFactory) AddPlan("MobbleGame.ObstacleGroup", "TransObstacleGroup");
        else if (factory is BuildGroupFactory) AddPlan("MobbleGame.BuildGroupNew", "TransBuildGroup");
        return proxy;

        T Pose<T>(string field, T missing) => data is not null && PoseField<T>(data, field) is { } found ? (T)found.GetValue(data)! : missing;

        void AddPlan(string component, string message)
        {
            at.Add(component);
            at.Send(message);
        }
    }

    public override IDataSerializableFactory? GetFactory() => factory ??= FactoryOf(factoryReflectionType);

    public override IDataSerializable? GetDataSerializable() => dataSerializable;

    public override void SetDataSerializable(IDataSerializable? data) => dataSerializable = data;

    public override DataSerializableBehavior? GetParentDataSerializableBehavior() => ProxyObjects.RootAbove(Owner);

    public bool IsInsideArray() => Owner.Parent?.Get<DataSerializableArrayBehavior>() is not null;

    /// <summary>A record in a list is called by its place and its class.</summary>
    public void UpdateName()
    {
        if (IsInsideArray()) Owner.Name = $"{DataSerializableArrayBehavior.NumberOf(Owner)}-{dataSerializable?.GetType().Name ?? "null"}";
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // What the record does not keep cannot be moved.
        if (dataSerializable is null) return;
        if (PoseField<Vector3>(dataSerializable, "position") is null) Owner.LocalPosition = Vector3.Zero;
        if (PoseField<Vector3>(dataSerializable, "scale") is null) Owner.LocalScale = Vector3.One;
        if (PoseField<Quaternion>(dataSerializable, "rotation") is null) Owner.LocalRotation = Quaternion.Identity;
    }

    /// <summary>A factory by the full name of its class, or none.</summary>
    internal static IDataSerializableFactory? FactoryOf(string typeName) =>
        typeof(IDataSerializableFactory).Assembly.GetType(typeName) is { } type && type.IsAssignableTo(typeof(IDataSerializableFactory))
            ? (IDataSerializableFactory?)Activator.CreateInstance(type)
            : null;
}
