namespace Scamper.Game.Platform;

/// <summary>The SDK's side of the competition. Each operation returns whether its request was sent.</summary>
public abstract class ICompetition
{
    public virtual bool getCompetitionData() => false;

    public virtual bool addCompetitionData(string data) => false;
}

public sealed class Competition_CN : ICompetition
{
    const string Board = "Zhengbasai";

    public override bool getCompetitionData() => Request("getZhengBaiSaiT", Board, "onGotCompetitionData");

    public override bool addCompetitionData(string data) => Request("addScoreT", data, Board, "onGotRankDataAfterUpload");

    static bool Request(string method, params object?[] arguments)
    {
        var sdk = VantoroManager.instance.vantoroSDK.GetSDKJavaClass();
        sdk?.Call(method, arguments);
        return sdk is not null;
    }
}

public sealed class Competition_Editor : ICompetition
{
    public override bool addCompetitionData(string data)
    {
        Log.d("上传竞技场数据 : " + data);
        return false;
    }
}
