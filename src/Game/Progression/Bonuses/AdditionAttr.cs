namespace Scamper.Game.Progression;

/// <summary>What a bonus rule adds to: nothing, score, coins, both, the times of magnet, double coin, start flight and shield, or box drops.</summary>
public enum AdditionType { 无, 积分, 金币, 金币和积分, 吸铁石时间, 双倍金币时间, 开场飞行时间, 护盾时间, 宝箱掉落概率 }

/// <summary>A row of "AdditionConfig": a bonus rule. Start-flight values are seconds, all others are shares.</summary>
public sealed class AdditionAttr
{
    /// <summary>For the table's readers only: rules are found by position.</summary>
    public int id;

    /// <summary>An <see cref="AdditionType"/>.</summary>
    public int type;

    /// <summary>Not 0 where the value rises with the owner's level.</summary>
    public int isAddByLevel;

    public float additionStart = 0.01f, additionAddByLevel = 0.01f;

    /// <summary>The value of a rule that does not rise.</summary>
    public float additionValue;

    public float GetAdditionValue(int level) => isAddByLevel != 0 ? additionStart + additionAddByLevel * Math.Max(level - 1, 0) : additionValue;

    /// <summary>The value in whole percent. The margin keeps 0.53, which a float holds as 0.5299…, from reading 52.</summary>
    public int Percent(int level) => (int)Math.Floor(GetAdditionValue(level) * 100.0 + 0.001);

    public bool AppliesTo(AdditionType asked) =>
        type == (int)asked || (type == (int)AdditionType.金币和积分 && asked is AdditionType.积分 or AdditionType.金币);
}
