namespace Scamper.Game.Platform;

public enum GRewardType { 添加物品, 升级物品, 解锁到指定关卡, 解锁后面关卡, 开启全关卡, 消耗物品, 类型未知 }

/// <summary>One line of a reward.</summary>
public sealed record GRewardItem
{
    /// <summary>The three numbers as they were sent.</summary>
    public int typeId, itemId, count;

    public GRewardType type;

    /// <summary>The lines of a reward reply; null for one that failed, or lacks its status or its list.</summary>
    public static List<GRewardItem>? ParseList(string text)
    {
        var reply = JsonExtension.ParseObject(text);
        if (reply is null && text.Length > 0) EngineLog.Info("解析出来的数据 = ");
        return reply.optString("status", "0") == "0" ? null : reply.optArray("data")?.Select(line => Parse(line.AsText())).ToList();
    }

    static GRewardItem Parse(string line)
    {
        var fields = NumberText.Fields(line, fallback: 0);
        var reward = new GRewardItem { typeId = fields.ElementAtOrDefault(0), itemId = fields.ElementAtOrDefault(1), count = fields.ElementAtOrDefault(2) };
        reward.type = (reward.typeId, reward.itemId) switch
        {
            (3, 1) => GRewardType.解锁到指定关卡,
            (3, 0) => GRewardType.解锁后面关卡,
            (3, -1) => GRewardType.开启全关卡,
            (1 or 3, _) => GRewardType.添加物品,
            (2, _) => GRewardType.升级物品,
            _ => GRewardType.类型未知,
        };
        return reward;
    }
}
