namespace Scamper.Game.LevelData;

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
        var at = parent.AddChild(name);
        var proxy = at.Add<DataSerializableProxyBehavior>();
        proxy.factory = factory;
        proxy.factoryReflectionType = factory.GetType().Name;
        proxy.dataSerializable = data;
        at.LocalPosition = proxy.GetFieldValue("position", Vector3.Zero);
        at.LocalScale = proxy.GetFieldValue("scale", Vector3.One);
        at.LocalRotation = proxy.GetFieldValue("rotation", Quaternion.Identity);
        proxy.encodedData = proxy.SaveEncodedData();
        proxy.UpdateName();
        proxy.CreateProxyObjects();
        // Plans show their obstacles and decorations themselves.
        if (factory is ObstacleGroupFactory) AddPlan("MobbleGame.ObstacleGroup", "TransObstacleGroup");
        else if (factory is BuildGroupFactory) AddPlan("MobbleGame.BuildGroupNew", "TransBuildGroup");
        return proxy;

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
        // The parts of the pose that the record does not store are reset.
        if (dataSerializable is null) return;
        if (GetField("position", typeof(Vector3)) is null) Owner.LocalPosition = Vector3.Zero;
        if (GetField("scale", typeof(Vector3)) is null) Owner.LocalScale = Vector3.One;
        if (GetField("rotation", typeof(Quaternion)) is null) Owner.LocalRotation = Quaternion.Identity;
    }

    /// <summary>Creates one of the game's factories by the plain name of its class, or none.</summary>
    internal static IDataSerializableFactory? FactoryOf(string typeName)
    {
        var factory = typeof(IDataSerializableFactory);
        var type = Array.Find(factory.Assembly.GetTypes(), type => type.Name == typeName && type.IsAssignableTo(factory));
        return type is null ? null : (IDataSerializableFactory?)Activator.CreateInstance(type);
    }
}
