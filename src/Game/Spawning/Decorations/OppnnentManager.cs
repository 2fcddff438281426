namespace Scamper.Game.Spawning;

/// <summary>A table of opponents, for game modes that have any: how many lives each has, and how long it can be met.</summary>
public sealed class OppnnentManager : Component
{
    const string Table = "OpponnetConfig";

    public static OppnnentManager? self;

    public List<OpponentInfo> configs = [];

    protected override void OnCreated() => self = this;

    public void loadOpponentCFG() => FileUtil.loadConfig(Table, ref configs);

    public void CreateOpponentCFG() => FileUtil.writeConfigToFile(Table, configs, false);

    public int getCurOpponentLife(int index) => configs[index].OpponentLife;

    public float getCurLimitMinTime(int index) => configs[index].limitMinTime;

    public float getCurLimitMaxTime(int index) => configs[index].LimitMaxTime;
}

public sealed class OpponentInfo
{
    public int OpponentLife = 1;
    public float limitMinTime = 20, LimitMaxTime = 30;
}
