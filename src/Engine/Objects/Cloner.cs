using System.Collections;

namespace Scamper.Engine;

/// <summary>Copies scene objects with all below them. References inside the copied tree lead to the copies, all others stay.</summary>
public static class Cloner
{
    /// <summary>Copies a template or a live object. Created and enabled callbacks of an active one run inside the call, parents first.</summary>
    public static SceneObject Copy(this SceneObject source, SceneObject? parent = null)
    {
        var copy = NamedCopy(source);
        copy.EnterScene(parent);
        return copy;
    }

    /// <summary>The same at the top of the scene, not turned, and in its place before anything of it runs.</summary>
    public static SceneObject CopyTo(this SceneObject source, Vector3 position)
    {
        var copy = NamedCopy(source);
        copy.SetLocalPose(position, Quaternion.Identity);
        copy.EnterScene(null);
        return copy;
    }

    internal static SceneObject CopyOutsideScene(this SceneObject source)
    {
        var copies = new Dictionary<Living, Living>(ReferenceEqualityComparer.Instance);
        var copy = CopyTree(source, copies);
        foreach (var (from, to) in copies)
            if (from is Component component) CopyValues(component, to, copies);
        return copy;
    }

    static SceneObject NamedCopy(SceneObject source)
    {
        var copy = source.CopyOutsideScene();
        copy.Name = source.Name + "(Clone)";
        return copy;
    }

    static SceneObject CopyTree(SceneObject source, Dictionary<Living, Living> copies)
    {
        var copy = SceneObject.OutsideScene(source.Name);
        copies.Add(source, copy);
        copy.Tag = source.Tag;
        copy.Layer = source.Layer;
        copy.Active = source.Active;
        copy.Survives = source.Survives;
        Pose.Of(source).ApplyTo(copy);
        foreach (var part in source.Parts)
        {
            var twin = (Component)Activator.CreateInstance(part.GetType())!;
            copies.Add(part, twin);
            twin.Join(copy);
            twin.Enabled = part.Enabled;
        }
        foreach (var child in source.Children) copy.AddOutsideScene(CopyTree(child, copies));
        return copy;
    }

    static void CopyValues(object from, object to, Dictionary<Living, Living> copies)
    {
        foreach (var value in AuthoredValue.Of(from.GetType())) value.Set(to, CopyValue(value.Get(from), copies));
    }

    /// <summary>Lists and plain records belong to one owner and are copied; texts, numbers, resources and delegates are shared.</summary>
    static object? CopyValue(object? value, Dictionary<Living, Living> copies)
    {
        switch (value)
        {
            case Living living:
                return copies.GetValueOrDefault(living, living);
            case Array array:
                var copy = (Array)array.Clone();
                if (IsShared(array.GetType().GetElementType()!)) return copy;
                for (var i = 0; i < copy.Length; i++) copy.SetValue(CopyValue(copy.GetValue(i), copies), i);
                return copy;
            case IList list:
                var twin = (IList)Activator.CreateInstance(list.GetType())!;
                foreach (var item in list) twin.Add(CopyValue(item, copies));
                return twin;
            case null:
                return null;
        }
        if (IsShared(value.GetType())) return value;
        var record = Activator.CreateInstance(value.GetType())!;
        CopyValues(value, record, copies);
        return record;
    }

    static bool IsShared(Type type) =>
        !type.IsAssignableTo(typeof(Living))
        && (type.IsValueType || type.IsAssignableTo(typeof(Resource)) || type.IsAssignableTo(typeof(Delegate)) || type.GetConstructor(Type.EmptyTypes) is null);
}
