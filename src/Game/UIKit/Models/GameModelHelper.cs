using System.Globalization;

namespace Scamper.Game.UIKit;

public enum TypeLoad { Intelligent, Manually }

public delegate void CallBack_Void_I(int param);

/// <summary>A loader's result: a new model, or the picture that stands in for it.</summary>
public sealed record ModelInfoItem(SceneObject? modelObj, Picture? spriteObj);

/// <summary>Hands out the models of one range of item ids, from the packaged templates or from downloaded bundles. At its start it
/// only notes which models there are; each is read when it is first asked for.</summary>
public sealed class GameModelHelper : Component
{
    const int Variants = 3;

    static readonly OrderedDictionary<ItemID, GameModelHelper> m_dicHelper = [];

    public ItemID m_itemIDStart;

    /// <summary>The paths of the menu model, the run model, the bundle's address and the skeleton data. {0} is the item's place in the range, from 1.</summary>
    public string modelPath = "", GameModelPath = "", assetBundleFileName = "", m_stringSpine = "";

    /// <summary>The templates of a wrapper around each model and of the gift; both may be empty.</summary>
    public string prefabPathName = "", m_giftFileName = "";

    public string defaultModelPath = "";
    public TypeLoad m_loadType;
    public Template? m_giftprefab;

    /// <summary>The source of each model, by its key: the item id, with "_1" or "_2" for a variant.</summary>
    readonly Dictionary<string, Func<SceneObject?>> m_dicModel = [], m_dicGameModel = [];

    readonly ModelBundles bundles;
    bool hasStarted;
    int m_count, m_loadCount;

    public GameModelHelper() => bundles = new(this);

    IEnumerable<int> ItemIds => Enumerable.Range((int)m_itemIDStart, m_count);

    public static GameModelHelper? getGameModelHelperByItemIDStart(ItemID id)
    {
        var loader = m_dicHelper.GetValueOrDefault(id);
        // Other components may ask before the loader's own start.
        loader?.OnStarted();
        return loader;
    }

    public static IReadOnlyDictionary<ItemID, GameModelHelper> getDictionary() => m_dicHelper;

    /// <summary>A new model of an item in a range, as it is now; none while the model is not on the device.</summary>
    /// <param name="isGame">Asks for a role's run model in place of its menu model.</param>
    public static SceneObject? MakeModel(ItemID range, int itemID, bool isGame = false) =>
        getGameModelHelperByItemIDStart(range)?.loadModle(itemID, nextLevel: false, (int)EggState.Hatched, isGame).modelObj;

    public static SceneObject? loadModelGift() => m_dicHelper.Values
        .Select(loader => loader.m_giftprefab ?? Content.Find<Template>(loader.m_giftFileName)).FirstOrDefault(gift => gift is not null)?.Copy();

    /// <param name="itemID">An id below the range counts from its start.</param>
    /// <param name="isGame">Asks for a role's run model, which is handed out only when its menu model exists.</param>
    public ModelInfoItem loadModle(int itemID, bool nextLevel, int EggStatePrefix, bool isGame)
    {
        if (itemID < (int)m_itemIDStart) itemID += (int)m_itemIDStart;
        var item = ItemManager.instance!.GetItem(itemID);
        var eggForm = EggStatePrefix < Variants ? EggStatePrefix : (int)EggState.Egg;
        var variant = item.tag == TagString.Pet ? eggForm : 0;
        var models = isGame && item.tag == TagString.Role ? m_dicGameModel : m_dicModel;
        if (!HasModel(itemID) || models.GetValueOrDefault(KeyOf(itemID, variant))?.Invoke() is not { } model) return new(null, ModelKind.PictureOf(item));

        var whole = Content.Find<Template>(prefabPathName)?.Copy() ?? model;
        if (whole != model)
        {
            model.SetParent(whole, keepWorldPose: false);
            model.LocalPosition = default;
        }
        ModelKind.InitModel(item, model, whole, nextLevel);
        return new(whole, null);
    }

    public DataFile? loadSkeletonByItemID(int itemID)
    {
        if (m_stringSpine.Length == 0) return null;
        var path = PathOf(m_stringSpine, itemID, 0);
        var skeleton = Content.Find<DataFile>(path);
        if (skeleton is null) EngineLog.Warning("加载 Version " + m_itemIDStart + " Skeleton " + path);
        return skeleton;
    }

    /// <summary>Reads the packaged menu models of some items in the background, so that showing one soon after costs no long frame.</summary>
    public void Prefetch(params IEnumerable<int> itemIDs) => Content.Prefetch<Template>([.. MenuPaths(itemIDs)]);

    /// <summary>Lets go of the menu models that were browsed, so that a run has their memory.</summary>
    public static void ReleaseMenuModels() => Content.ReleaseModels(m_dicHelper.Values.SelectMany(loader => loader.MenuPaths(loader.ItemIds)));

    public bool HasModel(int itemID) => m_dicModel.ContainsKey(KeyOf(itemID, 0));

    public bool isAllLoaded() => ItemIds.All(HasModel);

    public void DownloadAsset(int itemID) => this.StartRoutine(bundles.Fetch(itemID));

    public void DownloadAllAssetWithClear(bool isClear) => this.StartRoutine(DownloadAll(isClear));

    public void CancelDownLoadAsset()
    {
        bundles.Cancel();
        this.StopRoutine(nameof(DownloadAll));
        this.StopRoutine(nameof(ModelBundles.Fetch));
    }

    /// <summary>The one listener gets the item id after a download, and -1 after a failed one.</summary>
    public void addListener(CallBack_Void_I listener) => bundles.Listener = listener;

    public void removeListener(CallBack_Void_I listener) => bundles.Listener -= listener;

    public int getVersionByItemID(int itemID) => PlayerUtils.GetInt("model_asset_version_" + itemID, 1);

    public void addVersionByItemID(int itemID) => PlayerUtils.Save("model_asset_version_" + itemID, getVersionByItemID(itemID) + 1);

    public string getModelPath(int itemID, int prefix) => PathOf(modelPath, itemID, prefix);

    public string getGameModelPath(int itemID, int prefix) => PathOf(GameModelPath, itemID, prefix);

    public string getAssetBundleFileName(int itemID) => PathOf(assetBundleFileName, itemID, 0);

    public string getModelFrontName(int itemID) => getModelPath(itemID, 0).Split('/')[^1];

    public int getCount() => m_count;

    public int getLoadCount() => m_loadCount;

    public ItemID getItemIDStart() => m_itemIDStart;

    public string getPrefabPath() => prefabPathName;

    public string getDefaultModelPath() => defaultModelPath;

    public string getGiftFileName() => m_giftFileName;

    public IReadOnlyDictionary<string, Func<SceneObject?>> getAllModel() => m_dicModel;

    internal void AddDownloaded(int itemID, Func<SceneObject?> make) => m_dicModel[KeyOf(itemID, 0)] = make;

    protected override void OnCreated()
    {
        m_dicHelper[m_itemIDStart] = this;
        Owner.Root.Survives = true;
    }

    protected override void OnStarted()
    {
        if (hasStarted) return;
        hasStarted = true;
        // A range whose first id is no item has the empty tag, under which no item is listed.
        m_count = GameHelper.getItemCountByTag(ItemManager.instance!.GetItem(m_itemIDStart).tag);
        if (m_loadType == TypeLoad.Manually)
        {
            DownloadAllAssetWithClear(true);
            return;
        }
        NotePackaged(modelPath, m_dicModel);
        NotePackaged(GameModelPath, m_dicGameModel);
        if (assetBundleFileName.Length > 0) this.StartRoutine(bundles.ReadKept(ItemIds.Where(id => !HasModel(id))));
    }

    void NotePackaged(string format, Dictionary<string, Func<SceneObject?>> models)
    {
        foreach (var itemID in ItemIds)
            for (var variant = 0; variant < Variants; variant++)
            {
                var path = PathOf(format, itemID, variant);
                if (Content.FileOf<Template>(path) is not null) models[KeyOf(itemID, variant)] = () => Content.Find<Template>(path)?.Copy();
            }
    }

    IEnumerator<Wait> DownloadAll(bool isClear)
    {
        m_loadCount = 0;
        foreach (var itemID in ItemIds.Where(id => !HasModel(id)))
        {
            yield return Wait.For(this.StartRoutine(bundles.Fetch(itemID)));
            m_loadCount++;
        }
        if (isClear) m_dicModel.Clear();
    }

    IEnumerable<string> MenuPaths(IEnumerable<int> itemIDs) =>
        from id in itemIDs from variant in Enumerable.Range(0, Variants) select getModelPath(id, variant);

    string PathOf(string format, int itemID, int variant) =>
        string.Format(CultureInfo.InvariantCulture, format, KeyOf(itemID - (int)m_itemIDStart + 1, variant));

    static string KeyOf(int number, int variant) => variant == 0 ? $"{number}" : $"{number}_{variant}";

    [GameStart]
    internal static void Reset() => m_dicHelper.Clear();
}
