namespace Scamper.Engine;

/// <summary>Changes template values for the rest of a game, so that editions can share their content.</summary>
public static class TemplateOverrides
{
    // A changed template must not be released and read anew.
    static readonly List<Template> Changed = [];

    /// <summary>Sets "Class.field" on every component of that class, or "Name.active" on the object of that name.
    /// A prefix such as "UI/Menu:" names another template than the default one.</summary>
    /// <exception cref="FormatException">Nothing answers the key, or the value does not fit.</exception>
    public static void Set(string defaultTemplate, string key, string value)
    {
        var (path, member) = key.Split(':') is [var named, var rest] ? (named, rest) : (defaultTemplate, key);
        var template = Content.Find<Template>(path) ?? throw new FormatException($"\"{key}\": there is no template \"{path}\"");
        if (member.Split('.') is not [var target, var field] || !TrySet(template.Prototype, target, field, value))
            throw new FormatException($"\"{key}\": nothing in {path} answers it");
        Changed.Add(template);
    }

    static bool TrySet(SceneObject root, string target, string field, string value)
    {
        if (field == "active" && root.FindBelow(target) is { } found)
        {
            found.Active = Values.Parse<bool>(value);
            return true;
        }
        var components = root.GetAllBelow<Component>(inactiveToo: true).FindAll(component => component.GetType().Name == target);
        if (components.Count == 0 || AuthoredValue.Find(components[0].GetType(), field) is not { } authored) return false;
        foreach (var component in components) authored.Set(component, Values.Parse(authored.Type, value));
        return true;
    }

    [GameStart]
    internal static void Reset() => Changed.Clear();
}
