namespace Scamper.Game.Platform;

public enum LogType { 死亡日志 = 1, 消费日志, 计费日志, 产出日志 = 5, 临时日志, 点击日志, 页面跳转日志, 界面展示日志 = 10 }

/// <summary>The seam to the log SDK. A record is opened, filled by named setters and sent. An implementation may take each record whole
/// through the typed operations instead.</summary>
public class ILog
{
    public virtual void doInitLog() { }

    public virtual void InitLog(LogType type) { }

    public virtual void SendLog(LogType type) { }

    public virtual void sendPlayLog(string baseData, int score, int game_star, int coin, int distance, int game_level, int resurrect_count,
        string cost, int diamond, int code, string items, int time, int path) { }

    public virtual void sendConsumeLog(bool isBuy, string baseData, int costItemId, int itemId, int curLv, int costNum, int path, int maxLv) { }

    public virtual void sendPaymentLog(int chargeId, string baseData, float money, int curLv, int path, int maxLv) { }

    public virtual void SendCollectInfo(int type, string message, int model) { }

    public virtual void SendTmpLog(string baseData, string message, int type, int level, string petId) { }

    public virtual void SendDebugLog(string baseData, int uniqueId, int page, string param) { }

    public virtual void SendPageLog(bool isPage, string from, string to, string mark) { }

    public virtual void CallMethod(string method, float param) { }

    public virtual void CallMethod(string method, int param) { }

    public virtual void CallMethod(string method, string param) { }
}
