namespace Scamper.Game.Tools;

/// <summary>The search by name that the tools for bulk edits share.</summary>
static class ObjectSearch
{
    /// <summary>The objects of a name below a root, depth first. A direct child counts by its name alone; a deeper one must pass the test too.</summary>
    public static IEnumerable<SceneObject> Find(SceneObject root, string name, Func<SceneObject, bool> test) =>
        Below(root).Where(found => found.Name == name && (found.Parent == root || test(found)));

    /// <summary>False for a model inside a wrapper of the same name.</summary>
    public static bool IsOutermost(SceneObject found) => found.Parent?.Name != found.Name;

    static IEnumerable<SceneObject> Below(SceneObject at) => at.Children.SelectMany(child => Below(child).Prepend(child));
}
