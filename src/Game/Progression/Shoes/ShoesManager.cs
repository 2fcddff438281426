using Scamper.Game.Bridge;

namespace Scamper.Game.Progression;

/// <summary>The shoes catalogue, and the rule by which a pair that is not owned is lent for one run.</summary>
public sealed class ShoesManager() : ItemCatalogue<ShoesAttr>(SHOESCONFIGNAME, ItemID.ShoesStart)
{
    public const string SHOESCONFIGNAME = "ShoesConfig";
    public const int FirstPair = (int)ItemID.ShoesStart;

    const string ShownKey = "shoes_show_once_";

    public static ShoesManager? instance;

    /// <summary>The trail of each pair, in item order.</summary>
    public List<Template> objShoesEffects = [];

    /// <summary>The metres before which no pair lies on the road.</summary>
    public int shoesShowOnceDistance = 10;

    /// <summary>The chance in percent that a later role's preview comes when it is asked for.</summary>
    public int showOnceChance = 70;

    public int m_ShoesConut => Count;

    /// <summary>The current role's pair when it is owned, else -1.</summary>
    public int cur_ShoesId => RoleManager.instance!.Current is { } role && Find(role.shoesID)?.isGet() == true ? role.shoesID : -1;

    /// <summary>Whether the very first preview is still to come.</summary>
    public bool isShoesNeedFirstShow
    {
        get => Settings.GetInt(ShownKey, 1) == 1;
        set => Settings.SetInt(ShownKey, value ? 1 : 0);
    }

    protected override void OnCreated() => instance ??= this;

    public ShoesAttr? GetShoesAttr(int itemId) => Find(itemId) ?? Missing(itemId);

    public bool IsAllShoesUnLock() => ItemManager.CountOf(ItemID.ShoesGift) > 0 || OwnedCount == Count;

    public bool IsAllShoesLocked() => OwnedCount == 0;

    /// <summary>Whether the preview lies on the road now. It comes at the first chance ever, and then at most once for each role.</summary>
    public bool IsShoeCanShowOnce()
    {
        if (MobbleUIManager.Run.GetGameDistance() < shoesShowOnceDistance) return false;
        if (!isShoesNeedFirstShow && (IsCurRoleShoesShowed() || !Dice.Chance(showOnceChance))) return false;
        SetShoesShowed();
        return true;
    }

    public bool IsCurRoleShoesShowed() => Settings.GetInt(ShownKey + RoleManager.instance!.cur_RoleId) == 1;

    public void SetShoesShowed()
    {
        isShoesNeedFirstShow = false;
        SetCurRoleShoesShowed(true);
    }

    public void SetCurRoleShoesShowed(bool isShowed) => Settings.SetInt(ShownKey + RoleManager.instance!.cur_RoleId, isShowed ? 1 : 0);

    /// <summary>A new trail for a pair, given by id or by index; none where it has no template.</summary>
    public SceneObject? GetShoesEffect(int shoesId) => objShoesEffects.ElementAtOrDefault(shoesId < FirstPair ? shoesId : shoesId - FirstPair)?.Copy();
}
