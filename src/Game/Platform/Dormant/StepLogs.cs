namespace Scamper.Game.Platform.Dormant;

/// <summary>The retired log of start-up steps. It sends nothing.</summary>
public sealed class StepLoggerManager : Component
{
    static StepLoggerManager? instance;

    public int version;
    public string appId = "-1", channelId = "0", imei = "";
    public bool printSendData;

    public static StepLoggerManager Instance =>
        instance ?? Scenes.FindComponent<StepLoggerManager>() ?? new SceneObject("StepLoggerManager").Add<StepLoggerManager>();

    public void SendStep(int step) => EngineLog.Info("StepLoggerManager的调用游戏可以取消了，2017年7月18日10:35:11");

    protected override void OnCreated()
    {
        instance = this;
        Owner.Survives = true;
    }
}

/// <summary>The retired device log of start-up steps. It sends nothing.</summary>
public sealed class DevieceLogManager
{
    public readonly int curFlag = -1;

    public static DevieceLogManager instance { get; } = new();

    public bool NeedSendStep() => false;

    public void sendStepLog(int step) { }

    public void SendEnterGameStep() { }

    public void SendLoadingStart() { }

    public void SendLoadingFinish() { }

    public void SendFinish() { }

    public void SendLoadingGameStep() { }

    public void SendStartGameStep() { }
}
