namespace Scamper.Game.LevelData;

/// <summary>Shows the records within a record as objects, so that authors can place them by hand, and takes their places back.
/// Below the object of the record stands one for each list, and below that one for each record in it.</summary>
static class ProxyObjects
{
    public static void Create(SceneObject parent, IDataSerializable record)
    {
        foreach (var list in ProxyField.ListsOf(record))
        {
            var items = (Array?)list.Field.GetValue(record);
            if (!list.About.visible || (items is not { Length: > 0 } && !list.About.editable)) continue;
            var node = Child<DataSerializableArrayBehavior>(parent, list.ObjectName)
                ?? DataSerializableArrayBehavior.CreateDataSerializableArray(parent, list.MakeFactory(), list.ObjectName, list.ElementType.IsArray);
            node.CreateProxyObjects(items);
        }
        foreach (var single in ProxyField.SinglesOf(record))
        {
            var inner = (IDataSerializable)single.Field.GetValue(record)!;
            if (Child<DataSerializableProxyBehavior>(parent, single.ObjectName) is { } proxy) proxy.SetDataSerializable(inner);
            else DataSerializableProxyBehavior.CreateDataSerializableProxy(parent, inner, single.MakeFactory(), single.ObjectName);
        }
    }

    /// <summary>Takes what stands below an object into its record. On an author's wish, obstacles and decorations that stand there go
    /// into their plans too.</summary>
    public static void Save(SceneObject parent, IDataSerializable record, bool isSaveButton)
    {
        foreach (var list in ProxyField.ListsOf(record))
            if (Child<DataSerializableArrayBehavior>(parent, list.ObjectName) is { } node)
                list.Field.SetValue(record, node.SaveProxyObjects(list.ElementType, isSaveButton));
        foreach (var single in ProxyField.SinglesOf(record))
        {
            if (Child<DataSerializableProxyBehavior>(parent, single.ObjectName) is not { } proxy) continue;
            proxy.UpdateData();
            if (proxy.GetDataSerializable() is not { } inner) continue;
            Save(proxy.Owner, inner, isSaveButton);
            single.Field.SetValue(record, inner);
        }
    }

    public static T? Child<T>(SceneObject parent, string name) where T : class => parent.FindPath(name)?.Get<T>();

    /// <summary>The component at the top of such a tree, which keeps the whole record.</summary>
    public static DataSerializableBehavior? RootAbove(SceneObject at)
    {
        for (var above = at.Parent; above is not null; above = above.Parent)
            if (above.Get<DataSerializableBehavior>() is { } found and not DataSerializableProxyBehavior) return found;
        return null;
    }
}
