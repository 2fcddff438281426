namespace Scamper.Game.UIKit;

/// <summary>The cache from sprite name to picture. Filling it only lists the atlases' files: a picture is read when it is first asked for.</summary>
public static class ImageUtil
{
    public const string AtlasFolder = "UI/Atals/";

    /// <summary>How the log line of a failed lookup begins.</summary>
    public const string MissingSprite = "在Images文件夹下面没有找到:";

    static readonly OrderedDictionary<string, __ImageCache> imageCache = [];
    static readonly List<AtlasMap> atlasMapCache = [];

    sealed class __ImageCache(string path, Picture? picture = null)
    {
        public string Path => path;

        public Picture? sprite => picture ??= Content.Load<Picture>(path);
    }

    public static bool HasLoaded { get; private set; }

    public static void LoadAll()
    {
        if (HasLoaded) return;
        for (var steps = LoadAllAync(); steps.MoveNext();) { }
    }

    /// <summary>A routine that fills the cache, one atlas in each frame.</summary>
    public static IEnumerator<Wait> LoadAllAync()
    {
        if (HasLoaded) yield break;
        var start = Clock.Real;
        var atlases = ReadAtlases();
        yield return Wait.Frame;
        if (atlases.Count == 0)
        {
            EngineLog.Warning("在Images下面没有找到图片资源");
            yield break;
        }
        foreach (var atlas in atlases)
        {
            // A lookup may have filled the cache between two frames.
            if (HasLoaded) yield break;
            foreach (var item in atlas.SpriteItems) imageCache[item.name] = new(item.path);
            foreach (var sprite in atlas.spriteList) AddSprite(NameOf(sprite), sprite);
            yield return Wait.Frame;
        }
        if (HasLoaded) yield break;
        atlasMapCache.AddRange(atlases);
        HasLoaded = true;
        EngineLog.Info($"加载图片资源，使用了 {Clock.Real - start:F3}s");
        yield return Wait.Frame;
    }

    public static List<AtlasMap> ReadAtlases() =>
        [.. Content.LoadAll<Template>(AtlasFolder).Select(atlas => atlas.Prototype.Get<AtlasMap>()).OfType<AtlasMap>()];

    public static string NameOf(Picture sprite) => Path.GetFileName(sprite.Name);

    public static Picture? GetSprite(string imageName)
    {
        if (!imageCache.ContainsKey(imageName)) LoadAll();
        if (imageCache.TryGetValue(imageName, out var entry)) return entry.sprite;
        EngineLog.Warning(MissingSprite + imageName + "的图片资源,尝试更新图片资源或者检查是否资源丢失");
        return null;
    }

    /// <summary>Rasterises, on the idle cores, the sprites that are about to be asked for.</summary>
    public static void Prefetch(IEnumerable<string> imageNames) =>
        Content.Prefetch<Picture>([.. imageNames.Select(name => imageCache.GetValueOrDefault(name)?.Path).OfType<string>().Distinct()]);

    /// <summary>An image whose sprite is missing is disabled: without a picture it would be filled with its colour.</summary>
    public static void SetSprite(Image image, string spriteName) => GameHelper.SetSpriteCustom(image, GetSprite(spriteName));

    /// <summary>Shows the icon of an inventory item.</summary>
    public static void SetIcon(Image image, int itemId) => SetSprite(image, ItemManager.instance!.GetItem(itemId).spriteName);

    public static bool HasImage(string imageName) => GetSprite(imageName) is not null;

    public static List<Picture>? GetSpritesAt(string folderName)
    {
        LoadAll();
        return atlasMapCache.Find(atlas => atlas.mAtalsName == folderName)?.Sprites;
    }

    public static List<Picture> GetSpriteWithPrefix(string prefix)
    {
        LoadAll();
        return [.. imageCache.Where(entry => entry.Key.StartsWith(prefix, StringComparison.Ordinal)).Select(entry => entry.Value.sprite).OfType<Picture>()];
    }

    public static void AddSprite(string spriteName, Picture sprite) => imageCache[spriteName] = new(sprite.Name, sprite);

    [GameStart]
    internal static void Reset()
    {
        imageCache.Clear();
        atlasMapCache.Clear();
        HasLoaded = false;
    }
}
