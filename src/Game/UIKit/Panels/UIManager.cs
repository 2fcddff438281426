using Scamper.Game.Platform;

namespace Scamper.Game.UIKit;

public delegate void OnPanelEvent(string panelName, bool isShow, List<SceneObject> showUIList);

/// <summary>Opens panels by name, pools them, and keeps the stack of the visible ones. Panels are painted and touched in the order of
/// showing; a panel's priority is only its negated local z.</summary>
public sealed class UIManager : Component
{
    public const string UIPrefabPath = "UI/";

    static readonly Vector3 UsualFrom = new(0, 100, 0), UsualTop = new(0, 250, 0), UsualEnd = new(0, 400, 0);
    const float UsualTime = 3, TipStagger = 0.2f;

    public static UIManager? instance;
    static object? uiInterface;
    static Type? implType;

    /// <summary>The parents of all panels and of all tips.</summary>
    public SceneObject UIRoot = null!, AlertTipPanel = null!;

    public Template? AlertTip;

    /// <summary>Where a tip starts, where it rises to in half of <see cref="defaultTime"/>, and where it leaves to.</summary>
    public Vector3 defaultFromPos = UsualFrom, defaultTopPos = UsualTop, defaultEndPos = UsualEnd;

    public float defaultTime = UsualTime;
    public bool isAutoScale, loadImagesOnLoad;

    readonly Dictionary<string, SceneObject> PanelsPool = [];
    readonly Dictionary<string, string> poolNames = [];
    readonly List<UIAlertItem> risingTips = [];
    Vector3 scale = Vector3.One;

    public event OnPanelEvent? PanelEvent;

    /// <summary>The visible panels, bottom first.</summary>
    public List<SceneObject> showUIList { get; } = [];

    public void ShowPanel(string panelName, int priority) => ShowPanel(panelName, true, priority);

    /// <summary>Makes a panel ahead of time, hidden.</summary>
    public void PrefarePanel(string panelName) => ShowPanel(panelName, false, -1);

    /// <summary>A panel that is visible already comes to the front of the painting, but keeps its place in the stack.</summary>
    public void ShowPanel(string panelName, bool isEnable, int priority)
    {
        var top = GetTopPanel();
        if (top is { Active: true }) top.Send("LooseFocus");
        if ((GetPanel(panelName) ?? Make(PoolName(panelName))) is not { } panel) return;
        panel.LocalPosition = new(0, 0, -priority);
        panel.Active = isEnable;
        // A panel may also have closed itself as it was enabled.
        if (!panel.Active) return;
        panel.SiblingIndex = int.MaxValue;
        if (!showUIList.Contains(panel)) showUIList.Add(panel);
        if (panel != top) ViewChange.Note();
        PanelEvent?.Invoke(panelName, true, showUIList);
        panel.Send("GainFocus");
    }

    public void HidePanel(string panelName, bool isDestroy)
    {
        var top = GetTopPanel();
        if ((GetPanel(panelName) ?? UIRoot.FindPath(panelName)) is { } panel)
        {
            showUIList.Remove(panel);
            if (isDestroy) PanelsPool.Remove(PoolName(panelName));
            else PanelsPool[PoolName(panelName)] = panel;
            panel.Send("LooseFocus");
            panel.Active = false;
            if (isDestroy) panel.Destroy();
        }
        else EngineLog.Warning("Can't HidePanel : " + panelName + " Because it not exist!");
        PanelEvent?.Invoke(panelName, false, showUIList);
        if (GetTopPanel() is not { Active: true } next || next == top) return;
        ViewChange.Note();
        next.Send("GainFocus");
    }

    /// <summary>Moves a panel sideways and takes it off the stack.</summary>
    public void MovePanel(string panelName, float x)
    {
        if ((GetPanel(panelName) ?? UIRoot.FindPath(panelName)) is not { } panel)
        {
            EngineLog.Warning("Can't MovePanel : " + panelName + " Because it not exist!");
            return;
        }
        panel.LocalPosition = panel.LocalPosition with { X = x };
        showUIList.Remove(panel);
    }

    /// <summary>The pooled panel of that name, visible or not.</summary>
    public SceneObject? GetPanel(string panelName) => PanelsPool.GetValueOrDefault(PoolName(panelName)) is { } panel && panel.Alive() ? panel : null;

    /// <summary>The name under which a panel is pooled.</summary>
    public string? NameOf(SceneObject panel) => PanelsPool.FirstOrDefault(entry => entry.Value == panel).Key;

    public SceneObject? GetTopPanel(int topIndex = 0)
    {
        showUIList.RemoveAll(static panel => !panel.Alive());
        return topIndex < showUIList.Count ? showUIList[^(topIndex + 1)] : null;
    }

    public int GetTopPanelZ() => (int)MathF.Abs(GetTopPanel()?.LocalPosition.Z ?? 0);

    /// <summary>The panel that contains an object; none for an object outside all panels.</summary>
    public SceneObject? GetContainerPanel(SceneObject? obj) => obj is null || obj.Parent == UIRoot ? obj : GetContainerPanel(obj.Parent);

    public string GetPanelPrefabName(SceneObject? panel) => panel?.Name.Split('(')[0] ?? "";

    public void CallPanelFunction(string panelName, string function, object? param) => GetPanel(panelName)?.Send(function, param);

    public Vector3 GetScale() => scale;

    public void showAlertTip(string tip) => ShowAlertTip(tip, -1, defaultTime, defaultFromPos, defaultTopPos, defaultEndPos);

    /// <param name="delayTime">At 0 or less, the tip waits for the ones that are still rising.</param>
    public void ShowAlertTip(string tip, float delayTime, float time, Vector3 fromPos, Vector3 toPos, Vector3 endPos)
    {
        if (AlertTip is null) return;
        var item = AlertTip.Copy(AlertTipPanel).GetOrAdd<UIAlertItem>();
        risingTips.Add(item);
        item.showTip(tip, delayTime > 0 ? delayTime : TipStagger * risingTips.Count, time, fromPos, toPos, endPos, OnTipFinished);
        if (risingTips is [.., var earlier, _]) item.HangBelow(earlier, toPos.Y);
    }

    public static void RegisterInterface<T>() where T : new() => implType = typeof(T);

    /// <summary>The one instance of the registered type, whatever type is asked for.</summary>
    public static T? GetInterface<T>() where T : class
    {
        if (implType is null) EngineLog.Warning("You Must call <RegisterInterface> Before Get!");
        else uiInterface ??= Activator.CreateInstance(implType);
        return (T?)uiInterface;
    }

    protected override void OnCreated()
    {
        instance = this;
        VantoroManager.OnSDKDialogShowEvent += OnPhonePage;
        Owner.Root.Survives = AlertTipPanel.Root.Survives = true;
        if (isAutoScale) scale = ScreenShape.StretchFor(Canvas.ScreenSize);
        if (defaultFromPos.Y <= 0) defaultFromPos = UsualFrom;
        if (defaultTopPos.Y <= 0) defaultTopPos = UsualTop;
        if (defaultEndPos.Y <= 0) defaultEndPos = UsualEnd;
        if (defaultTime <= 0) defaultTime = UsualTime;
        if (loadImagesOnLoad) this.StartRoutine(ImageUtil.LoadAllAync());
    }

    protected override void OnUpdate()
    {
        if (!Keys.Down(Key.Escape) || GetTopPanel() is not { } top) return;
        if (top.Get<IptvPanel>() is not { IsCostlyToClose: true } || !ViewChange.Swallows()) top.Send("OnClose");
    }

    /// <summary>A panel of the TV edition that has no template of its own is the ordinary panel.</summary>
    string PoolName(string panelName)
    {
        if (poolNames.TryGetValue(panelName, out var known)) return known;
        var ordinary = panelName.Replace(Panels.TvFolder, Panels.OrdinaryFolder);
        return poolNames[panelName] = ordinary != panelName && Content.FileOf<Template>(UIPrefabPath + panelName) is not null ? panelName : ordinary;
    }

    /// <summary>Pools an inactive copy, so that a panel's first callbacks find it in its place.</summary>
    SceneObject? Make(string panelName)
    {
        var template = Content.Find<Template>(UIPrefabPath + panelName)?.Prototype ?? UIRoot.FindPath(panelName) ?? UIRoot.FindPath(panelName + "(Clone)");
        if (template is null)
        {
            // A damaged one has been reported with its file and line.
            if (Content.FileOf<Template>(UIPrefabPath + panelName) is null) EngineLog.Error($"There is no panel \"{panelName}\"");
            return null;
        }
        var wasActive = template.Active;
        template.Active = false;
        var panel = template.Copy(UIRoot);
        template.Active = wasActive;
        panel.LocalScale = scale;
        return PanelsPool[panelName] = panel;
    }

    /// <summary>A page of the phone gives the focus back to the panel beneath it.</summary>
    void OnPhonePage(bool isShown)
    {
        if (isShown) return;
        ViewChange.Note();
        if (GetTopPanel() is { Active: true } top) top.Send("GainFocus");
    }

    void OnTipFinished(UIAlertItem item, bool isHalf)
    {
        if (isHalf) risingTips.Remove(item);
        else item.Owner.Destroy();
    }

    [GameStart]
    internal static void Reset()
    {
        uiInterface = null;
        implType = null;
    }
}
