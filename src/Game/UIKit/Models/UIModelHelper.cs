using Scamper.Game.Progression;

namespace Scamper.Game.UIKit;

/// <summary>Shows one item as a live model, or as its picture with a download button while the model is not on the device.
/// It talks to the model by messages, which the model may ignore.</summary>
public sealed partial class UIModelHelper : Component
{
    /// <summary>The equipped state of an item that is shown for selection.</summary>
    public const int NotEquipped = -100;

    // These shoes are modelled at a smaller scale than the others.
    const int SmallShoes = 1505, SmallShoesFactor = 24;

    /// <summary>The items that have a sprite of their own in <see cref="PackageSprites"/>, from its second entry on.</summary>
    static readonly ItemID[] Packages = [ItemID.PetPackage, ItemID.RiderPackage, ItemID.WeaponPackage, ItemID.TimeLimitedPackage];

    public PosInfo rolePos = new(), petPos = new(), riderPos = new(), shoesPos = new();

    /// <summary>Where the picture stands that takes the place of a model.</summary>
    public PosInfo defaultRolePos = new(), defaultPetPos = new(), defaultRiderPos = new(), defaultshoesPos = new();

    /// <summary>The parent of the model; this object where there is none. Changing it makes the next refresh rebuild the model.</summary>
    public SceneObject? m_modelParent;

    public Image? defaultSprite, m_spriteItem, m_spriteGrade, m_textureBackground, PackageImage;
    public SceneObject? downloadButton;
    public Button? Download;
    public Label? m_labelName, m_labelDescription;
    public List<Picture> PackageSprites = [];

    /// <summary>The background's sprite and position for each tag.</summary>
    public Picture? m_backgroundRole, m_backgroundEquipment, m_backgroundHat, m_backgroundBackpack, m_backgroundPet;

    public Vector3 m_vec3Role, m_vec3Equipment, m_vec3Hat, m_vec3Backpck, m_vec3Pet;

    (Item Item, EggState Egg, SceneObject Parent) built;
    EggState m_EggState;
    bool m_withAni = true, m_isTouch, m_isNextLevel, isDisabled;
    int m_isWithEquip = NotEquipped;

    public Item? m_item { get; private set; }

    /// <summary>The model or gift that is shown; the preview owns it.</summary>
    public SceneObject? m_model { get; private set; }

    SceneObject Stand => m_modelParent.Alive() ? m_modelParent : Owner;

    public void init(int itemID, bool isTouch = false, bool isNextLevel = false, bool withAnimation = true, int isEquipedRiderState = NotEquipped)
    {
        m_isTouch = isTouch;
        m_withAni = withAnimation;
        m_isWithEquip = isEquipedRiderState;
        InitPet(itemID, m_EggState, isNextLevel);
    }

    public void InitPet(int itmeID, EggState state, bool isNextLevel = false)
    {
        m_item = ItemManager.instance!.GetItem(itmeID);
        m_EggState = state;
        m_isNextLevel = isNextLevel;
        Refresh();
    }

    public void Refresh()
    {
        giftParent?.Active = false;
        if (m_item is null) DropModel();
        else if (m_model.Alive() && built == (m_item, m_EggState, Stand)) m_model.Active = true;
        else Rebuild(m_item);
        RefreshAnim();
    }

    public void hide()
    {
        giftParent?.Active = false;
        m_model?.Active = false;
        ShowFallback(false);
    }

    public void DownloadCurModel()
    {
        if (m_model.Alive() || m_item is null) return;
        if (Device.HasNetwork()) ModelKind.Of(m_item)?.Loader?.DownloadAsset(m_item.itemId);
        else Panels.Tip("没有网络连接");
    }

    protected override void OnEnabled()
    {
        if (isDisabled && m_item is not null) Refresh();
        Download?.Clicked += DownloadCurModel;
    }

    protected override void OnDisabled()
    {
        this.CancelCalls(nameof(getPackage));
        isDisabled = true;
        DropModel();
        Download?.Clicked -= DownloadCurModel;
    }

    void Rebuild(Item item)
    {
        built = (item, m_EggState, Stand);
        PackageImage?.Owner.Active = false;
        switch (item.tag)
        {
            case TagString.Role: Load(ItemID.Role1, item.itemId, rolePos, defaultRolePos); break;
            case TagString.Pet: Load(ItemID.Pet1, item.itemId, petPos, defaultPetPos); break;
            case TagString.Rider: Load(ItemID.Rider_Start, item.itemId, riderPos, defaultRiderPos); break;
            case TagString.Shoes: Load(ItemID.ShoesStart, item.itemId, shoesPos, defaultshoesPos); break;
            case TagString.Backpack or TagString.Hat or TagString.Equipment:
                Load(ItemID.Role1, RoleManager.instance?.cur_RoleId ?? (int)ItemID.Role1, rolePos, defaultRolePos);
                break;
            case TagString.Package: ShowPackagePicture(item); break;
        }
        ShowDetails(item);
    }

    void Load(ItemID range, int itemID, PosInfo modelPlace, PosInfo picturePlace)
    {
        var loaded = GameModelHelper.getGameModelHelperByItemIDStart(range)?.loadModle(itemID, m_isNextLevel, (int)m_EggState, false);
        DropModel();
        m_model = loaded?.modelObj;
        ShowFallback(m_model is null);
        if (m_model is not null)
        {
            Place(m_model, Stand, modelPlace);
            if (itemID == SmallShoes) m_model.LocalScale *= SmallShoesFactor;
            m_model.SiblingIndex = 0;
        }
        else if (defaultSprite is not null)
        {
            GameHelper.SetSpriteCustom(defaultSprite, loaded?.spriteObj);
            picturePlace.ApplyTo(defaultSprite.Owner);
        }
    }

    void ShowPackagePicture(Item item)
    {
        DropModel();
        ShowFallback(false);
        if (PackageImage is null) return;
        PackageImage.Owner.Active = true;
        GameHelper.SetSpriteCustom(PackageImage, PackageSprites.ElementAtOrDefault(Array.IndexOf(Packages, (ItemID)item.itemId) + 1));
    }

    void ShowDetails(Item item)
    {
        m_labelName?.Text = item.name;
        m_labelDescription?.Text = item.description;
        if (m_spriteItem is not null) ImageUtil.SetSprite(m_spriteItem, item.spriteName);
        if (item.tag is not (TagString.Pet or TagString.Backpack)) m_spriteGrade?.Owner.Active = item.tag == TagString.Role;
        (Picture? Sprite, Vector3 Place)? background = item.tag switch
        {
            TagString.Role => (m_backgroundRole, m_vec3Role),
            TagString.Equipment => (m_backgroundEquipment, m_vec3Equipment),
            TagString.Hat => (m_backgroundHat, m_vec3Hat),
            TagString.Backpack => (m_backgroundBackpack, m_vec3Backpck),
            TagString.Pet => (m_backgroundPet, m_vec3Pet),
            _ => null,
        };
        if (m_textureBackground is null || background is not var (sprite, place)) return;
        GameHelper.SetSpriteCustom(m_textureBackground, sprite);
        m_textureBackground.Owner.LocalPosition = place;
    }

    void ShowFallback(bool show)
    {
        defaultSprite?.Owner.Active = show;
        downloadButton?.Active = show;
    }

    void DropModel()
    {
        m_model?.HideAndDestroy();
        m_model = null;
    }

    static void Place(SceneObject made, SceneObject parent, PosInfo place)
    {
        GameHelper.GameHelperSetLayer(made, Layers.Find("UI"));
        made.SetParent(parent, keepWorldPose: false);
        place.ApplyTo(made);
    }
}
