namespace Scamper.Game.UIKit;

/// <summary>A sprite's name and the path of its picture.</summary>
public sealed class AtlasItem
{
    public string name = "", path = "";
}

/// <summary>A set of sprites that the cache finds by name: every picture of a folder, under its file's name, and whatever is added in code.</summary>
public sealed class AtlasMap : Component
{
    public string mAtalsName = "";

    /// <summary>A folder of the pictures, with all below it.</summary>
    public string folder = "";

    public List<Picture> spriteList = [];
    public List<AtlasItem> paths = [];

    /// <summary>The names and paths of the sprites that are read only when they are asked for.</summary>
    public IEnumerable<AtlasItem> SpriteItems =>
        (folder.Length > 0 ? Content.Paths<Picture>(folder) : []).Select(path => new AtlasItem { name = Path.GetFileName(path), path = path }).Concat(paths);

    /// <summary>Reads all sprites.</summary>
    public List<Picture> Sprites => [.. SpriteItems.Select(item => Content.Load<Picture>(item.path)).OfType<Picture>(), .. spriteList];

    public void SetName(string atlasName) => mAtalsName = atlasName;

    public Picture? GetSpriteByName(string name) => SpriteItems.FirstOrDefault(item => item.name == name) is { } item
        ? Content.Load<Picture>(item.path)
        : spriteList.Find(sprite => ImageUtil.NameOf(sprite) == name);

    public void AddSprite(Picture sprite) => spriteList.Add(sprite);

    public void AddSprite(string name, string spPath) => paths.Add(new() { name = name, path = spPath });
}
