namespace Scamper.Game.UIKit;

/// <summary>The charge ids of the money purchases that screens start directly.</summary>
public enum ChargeIDCustom { Neno = 0, 死亡复活 = 20, VIP = 33, 人物礼包 = 29, 鞋子礼包 = 51, 人物升级至4级 = 24, 人物升级至5级 = 25, 解锁萨瑞克 = 45, 解锁动感布兰 = 46 }

/// <summary>The roles and pets that screens test by name.</summary>
public enum SpecialRoleID { 云端小柯 = 34, Horse = 37, SRK = 108, Brannoc = 100, Tobbin = 101, MonkeyKing = 103, KungfuMobble = 104, DynamicMobbleGift = 109 }

/// <summary>Whether a thing is still to be unlocked, can be upgraded, or neither.</summary>
public enum TypeItemState { Unlock, Upgrade, Other }

/// <summary>The tags of the inventory's items.</summary>
public static class TagString
{
    public const string Role = "role", Package = "ballonpackage", Equipment = "equipment", Hat = "hat", Backpack = "backpack", Skin = "skin", Pet = "pet",
        Collocation = "collocation", Fish = "fish", Ship = "ship", Rider = "rider", Weapon = "weapon", Companion = "companion", Diamond = "diamond",
        Shoes = "shoes", Gift = "gift";
}
