namespace Scamper.Game.UIKit;

/// <summary>Base of all panels. In the TV edition it registers its buttons with the focus manager while it is enabled, and is told of the
/// keys first. A class that overrides <see cref="OnEnabled"/> or <see cref="OnDisabled"/> must call the base.</summary>
public class IptvPanel : Component
{
    /// <summary>The focusable widgets. If empty, these are every button, toggle and field of the panel, also those made later.</summary>
    public List<Touchable> buttonList = [];

    public int defaultButtonIndex;

    /// <summary>Names the button that is focused first, in place of its index.</summary>
    public Touchable? defaultButton;

    /// <summary>The parent of the finger; it is made where the template has none.</summary>
    public SceneObject? fingerContainer;

    bool findsButtons;

    public void FindAllButtons()
    {
        findsButtons = true;
        buttonList.Clear();
        Owner.GetAllBelow(buttonList, inactiveToo: true);
        buttonList.RemoveAll(static touchable => touchable is not (Button or Toggle or InputField));
    }

    /// <summary>Whether the focus can rest on a button: it is shown, and on the screen.</summary>
    public bool CheckButtonEnable(int index)
    {
        if (index < 0 || index >= buttonList.Count) return false;
        var button = buttonList[index];
        return button.Alive() && button.Owner.ActiveInTree && IptvManager.Instance?.CheckUIComponentVisible(button.Owner.Position) == true;
    }

    /// <summary>A key has gone down; true means that the panel has dealt with it.</summary>
    public virtual bool OnPressedLeft() => false;

    public virtual bool OnPressedRight() => false;

    public virtual bool OnPressedUp() => false;

    public virtual bool OnPressedDown() => false;

    public virtual bool OnPressedConfirm() => false;

    /// <summary>Called in each further frame in which the key is held.</summary>
    public virtual void OnHoldLeft() { }

    public virtual void OnHoldRight() { }

    public virtual void OnHoldUp() { }

    public virtual void OnHoldDown() { }

    public virtual void OnHoldConfirm() { }

    public virtual void Cancel() { }

    /// <summary>Whether closing it unseen can cost the player something, such as his run, an answer, or the sight of what he has earned. Escape then
    /// spares it until he can have seen it.</summary>
    public virtual bool IsCostlyToClose => this is IQuestion;

    internal int DefaultIndex => defaultButton is null ? defaultButtonIndex : buttonList.IndexOf(defaultButton);

    internal void UpdateButtons()
    {
        if (findsButtons || buttonList.Count == 0) FindAllButtons();
    }

    /// <summary>Makes the remote begin at another button, and moves the focus there unless another panel has it.</summary>
    protected void FocusFirst(Touchable button)
    {
        defaultButton = button;
        if (IptvManager.Instance is { } remote && remote.CurrentPanel == this) remote.RefreshButtonID();
    }

    internal Vector2 PlaceOf(int index) => Owner.ToLocal(buttonList[index].Owner.Position).AsVector2();

    protected override void OnEnabled() => IptvManager.Instance?.InitButtons(this, true);

    protected override void OnDisabled() => IptvManager.Instance?.outPanel(this);
}
