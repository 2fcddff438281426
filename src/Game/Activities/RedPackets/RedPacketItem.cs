namespace Scamper.Game.Activities;

/// <summary>One of the two packets of a level.</summary>
/// <param name="Pool">Reward ids with their weights, as "id_weight" joined by ",".</param>
/// <param name="Count">How many rewards it holds.</param>
public readonly record struct RedPacket(ItemID Card, int Price, string Pool, int Count);

/// <summary>A row of "RedPacketConfig": a level with its two packets.</summary>
public sealed class RedPacketItem
{
    /// <summary>Not 0 for a level of the guided sequence. Guided and normal levels are each numbered from 0.</summary>
    public int isGuide, lv;

    /// <summary>The card and how many of it, as "1045_2".</summary>
    public string costLeft = "", costRight = "";

    public string randomLeft = "", randomRight = "";
    public int getNumLeft, getNumRight;

    /// <summary>The chance in percent of the lucky sparkle, which changes no reward.</summary>
    public int doubleRandom;

    /// <summary>The role or the shoes offered with the result; 0 for none.</summary>
    public int pushId;

    /// <summary>A note for designers.</summary>
    public string notice = "";

    public RedPacket Packet(bool isLeft)
    {
        var (card, price) = NumberText.Pairs(isLeft ? costLeft : costRight, fallback: -1).FirstOrDefault();
        return isLeft ? new((ItemID)card, price, randomLeft, getNumLeft) : new((ItemID)card, price, randomRight, getNumRight);
    }

    /// <summary>The entries of a pool; none, with a line in the log, if it is malformed or holds fewer than are to be drawn.</summary>
    public static List<(int Id, int Weight)> ReadPool(string info, int num)
    {
        List<(int Id, int Weight)> pool = [.. NumberText.Pairs(info, fallback: -1)];
        if (pool.Exists(entry => entry.Weight < 0)) EngineLog.Error("配表错误，缺少下滑符号分割！");
        else if (pool.Count < num) EngineLog.Error("随机出错，个数不匹配！");
        else return pool;
        return [];
    }

    /// <summary>Draws reward ids by their weights, each at most once. The first entry has one chance more than its weight, and the last one less.</summary>
    public static List<int> GetItemId(string info, int num)
    {
        var pool = ReadPool(info, num);
        var drawn = new List<int>();
        while (drawn.Count < num && pool.Count > 0)
        {
            var roll = Dice.Range(0, pool.Sum(entry => entry.Weight));
            var total = 0;
            var index = pool.FindIndex(entry => (total += entry.Weight) >= roll);
            drawn.Add(pool[index].Id);
            pool.RemoveAt(index);
        }
        return drawn;
    }
}

/// <summary>A row of "RedPacketRewardConfig".</summary>
public sealed class RedPacketRewardItem
{
    public int id;

    /// <summary>The item and its amount, as "2_500".</summary>
    public string reward = "";

    /// <summary>A note for designers.</summary>
    public string notice = "";

    public (int Id, int Count) Goods => NumberText.Pairs(reward, fallback: -1).FirstOrDefault();
}
