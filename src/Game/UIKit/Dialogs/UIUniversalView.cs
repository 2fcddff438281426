/*
 * Shows a message panel and reports the player's choice to a callback. Show opens the panel
 * through Panels and hands everything to init, which sets the texts, picture and buttons anew,
 * since a hidden panel is kept and used again. OnClickOK and OnClose only invoke the callback,
 * with true or false; the panel stays up until Hide is called.
 */
namespace Scamper.Game.UIKit;

/// <summary>A message with an optional title and picture, and one or two buttons. Its caller hides it.</summary>
public sealed class UIUniversalView : IptvPanel
{
    public const string PanelName = "UIUniversalView";

    static readonly Vector2 PictureBox = new(100, 100);

    public static UIUniversalView? instance;

    public Label m_labelTitle = null!, m_labelInfoItem = null!, m_labelInfo = null!, m_labelOK = null!, m_labelCancel = null!;
    public Image m_spriteItem = null!;
    public SceneObject m_buttonOK = null!, m_buttonCancel = null!, m_objectFingerOK = null!, m_objectFingerCancel = null!;

    /// <summary>What is shown only with one button, and only with two.</summary>
    public List<SceneObject> m_listOne = [], m_listTwo = [];

    /// <summary>
    /// The buttons' places in the template, read once at creation because init moves the OK button.
    /// </summary>
    Vector3 m_vec3OK, m_vec3Cancel;
    CallBack_Void_B? m_callback;

    /// <param name="cancel">Empty for a view with one button.</param>
    /// <param name="depth">The priority above the top panel's; -1 is priority 0.</param>
    public static void Show(
        string tile, string info, string spriteName, string ok, string cancel, CallBack_Void_B? callback, bool fingerOK, bool fingerCancel, int depth) =>
        (depth == -1 ? Panels.Open<UIUniversalView>(PanelName) : Panels.OpenAbove<UIUniversalView>(PanelName, depth))
            ?.init(tile, info, spriteName, ok, cancel, callback, fingerOK, fingerCancel);

    public static void Hide() => Panels.Hide(PanelName);

    public void init(string tile, string info, string spriteName, string ok, string cancel, CallBack_Void_B? callback, bool fingerOK, bool fingerCancel)
    {
        m_callback = callback;
        m_labelTitle.Owner.Parent!.Active = tile.Length > 0;
        m_labelTitle.Text = tile;
        // An empty name disables the image, and that flag then decides which of the two info
        // labels gets the text, so this comes first.
        GameHelper.SetSpriteCustom(m_spriteItem, spriteName);
        GameHelper.setScaleBySize(m_spriteItem, PictureBox);
        (m_labelInfoItem.Text, m_labelInfo.Text) = m_spriteItem.Enabled ? (info, "") : ("", info);
        m_objectFingerOK.Active = fingerOK;
        m_objectFingerCancel.Active = fingerCancel;

        m_labelOK.Text = ok;
        m_labelCancel.Text = cancel;
        var hasTwo = cancel.Length > 0;
        foreach (var part in m_listOne) part.Active = !hasTwo;
        foreach (var part in m_listTwo) part.Active = hasTwo;
        // Reckoned from the stored places, not the current one, so repeated openings do not shift
        // the button: with x at -120 and 120, a single button stands at 0.
        m_buttonOK.LocalPosition = hasTwo ? m_vec3OK : (m_vec3OK + m_vec3Cancel) / 2;
    }

    public void OnClickOK() => m_callback?.Invoke(true);

    public void OnClose() => m_callback?.Invoke(false);

    protected override void OnCreated()
    {
        instance = this;
        m_vec3OK = m_buttonOK.LocalPosition;
        m_vec3Cancel = m_buttonCancel.LocalPosition;
    }
}
