namespace Scamper.Game.Platform.Dormant;

/// <summary>Marks a screen with its page id and name for analytics.</summary>
public sealed class LogPage : Component
{
    public int pageId;
    public string CN_Name = "";
}

/// <summary>Remembers the page id of the screen in front.</summary>
public sealed class LogPageManager : Component
{
    static LogPageManager? instance;

    public int curTopPage = -1;

    public static LogPageManager Instance => instance ?? Scenes.FindComponent<LogPageManager>() ?? new SceneObject("LogPageManager").Add<LogPageManager>();

    public int TopPageId => curTopPage;

    protected override void OnCreated()
    {
        instance = this;
        Owner.Survives = true;
    }
}
