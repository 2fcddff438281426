namespace Scamper.Game.Core;

/// <summary>Values of the slot <see cref="G_DataType.Game_Status"/>.</summary>
public enum G_GameStatus { Menu, Running, Pause, Die }

/// <summary>Kinds of pickups, by the number of the slot that counts them.</summary>
public enum PickUpType { 积分 = 36, 金币 = 39, 钻石 = 40, 碎片 = 44, 卡片 = 52, 宝箱 = 53, 抽奖券 = 57 }

/// <summary>The distribution channels: values of the slot <see cref="G_DataType.GAME_CHANNEL"/>.</summary>
public enum GameChannel
{
    NORMAL = 0, 默认 = 0, QIHOO = 1, 奇虎360 = 1, TENCENT = 2, 腾讯 = 2, TENCENT_SPECIAL = 3, 腾讯专版 = 3, BAIDU = 4, 百度 = 4,
    CM = 5, 移动 = 5, CT = 6, CMMM = 7, 移动MM = 7, CU = 9, 联通 = 9, CX = 10, 电信 = 10, BaiDu_Special = 11,
    悠悠村 = 12, PPS = 13, 纯净包 = 14, 安智包 = 15, 陌陌包 = 16, 乐视 = 17, 联想 = 18, MI = 19,
}

/// <summary>Values of the slot <see cref="G_DataType.Activity_ID"/>.</summary>
public static class ActivityIdD
{
    public const int Normal = 0, Activity_Wanshengji = 1, Activity_Christmas = 2;
}
