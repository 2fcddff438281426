using Scamper.Game.Platform;

namespace Scamper.Game.UIKit;

/// <summary>The screens' facade over the panel manager, the sprite cache and the purchase flow.</summary>
public static partial class GameHelper
{
    /// <summary>Whether this is the TV edition, which is worked by a remote control.</summary>
    public static bool IsIptv => IptvManager.Instance.Alive();

    /// <summary>Whether the meta-game is there, and not the gameplay scene alone.</summary>
    public static bool isGame => UIManager.instance.Alive();

    /// <summary>Whether the phone has a China Telecom card.</summary>
    public static bool isCTChaneel => PaymentManager.instance.paymentSdk.isCTCard();

    /// <summary>The meta-game's services for the framework; none until the app has installed it.</summary>
    internal static GameHelperInterface? MetaGame => GameHelperManager.instance?.mobbleUIInf;

    public static void ShowPanelCustom(UIManager? manager, string panelName, int priority) => Panels.Show(panelName, priority);

    public static void HidePanelCustom(UIManager? manager, string panelName, bool isDestroy) => Panels.TakeOff(panelName, isDestroy);

    public static SceneObject? GetPanelCustom(UIManager? manager, string panelName) => Panels.Get(panelName);

    public static void PlayClick() => MusicManager.self?.PlayButtonClick();

    public static void ShowDialogPanel(
        UIManager? uiManager, string TipString, CallBack_Void_B? callBack, bool isPay, int payid, string btnStr, bool showShop, ItemID buyItemID) =>
        DialogUI.ShowDialog(TipString, callBack, isPay, payid, btnStr, showShop, buyItemID, false);

    /// <summary>A routine, for the caller to start, that shows a tip after a delay.</summary>
    public static IEnumerator<Wait> showAlertTip(UIManager? uiManager, string tip, float delayTime) =>
        YieldCallback(uiManager, delayTime, () => UIManager.instance?.showAlertTip(tip));

    public static IEnumerator<Wait> YieldCallback(UIManager? uimanager, float t, CallBack_Void? callback)
    {
        yield return Wait.Seconds(t);
        callback?.Invoke();
    }

    /// <summary>Binds a label to the count of an item.</summary>
    public static void addItemListener(ItemID id, Label label) => label.Owner.Add<ItemListener>().Init(id, label);

    public static void addItemListener(int id, Label label) => addItemListener((ItemID)id, label);

    /// <summary>A swipe to the left calls <paramref name="callbackRight"/>: it brings in what lies on the right.</summary>
    public static void addTouchListener(SceneObject obj, CallBack_Void? callbackLeft, CallBack_Void? callbackRight) =>
        obj.GetOrAdd<TouchListener>().mOnSliderListener += right => (right ? callbackRight : callbackLeft)?.Invoke();

    public static void addTouchListener(Component obj, CallBack_Void? callbackLeft, CallBack_Void? callbackRight) =>
        addTouchListener(obj.Owner, callbackLeft, callbackRight);

    /// <summary>An empty name disables the image.</summary>
    public static void SetSpriteCustom(Image image, string? st) => SetSpriteCustom(image, string.IsNullOrEmpty(st) ? null : ImageUtil.GetSprite(st));

    public static void SetSpriteCustom(Image image, Picture? sprite)
    {
        image.Picture = sprite;
        image.Enabled = sprite is not null;
    }

    public static void SetSpriteCustom(Button button, string? st)
    {
        if (button.Owner.Get<Image>() is { } image) SetSpriteCustom(image, st);
    }

    public static void SetSpriteCustom(Button button, Picture? sprite)
    {
        if (button.Owner.Get<Image>() is { } image) SetSpriteCustom(image, sprite);
    }

    /// <summary>Carrier builds have a close button of their own on the dialogs that lead to a purchase.</summary>
    public static void SetCloseSprite(Image image) =>
        ImageUtil.SetSprite(image, VantoroManager.instance.vantoroSDK.isOperators() ? "UI_moban_guanbi2" : "UI_moban_guanbi");

    /// <summary>Makes an image as large as fits into a box, in the shape of its picture.</summary>
    public static void setScaleBySize(Image image, Vector2 size)
    {
        image.SetNativeSize();
        if (image.Picture is not null) image.Size *= MathF.Min(size.X / image.Size.X, size.Y / image.Size.Y);
    }

    public static void GameHelperSetLayer(SceneObject obj, int layer) => obj.SetLayerBelow(layer);

    /// <summary>How many kinds of item carry a tag.</summary>
    public static int getItemCountByTag(string tag) => ItemManager.instance?.getItemsByTag(tag)?.Count ?? 0;

    /// <summary>Writes a sample table of equal rows, for authors.</summary>
    public static void writeFile<T>(T c, string path, int count) => FileUtil.writeConfigToFile(path, Enumerable.Repeat(c, count).ToList(), false);
}
