namespace Scamper.Game.App;

/// <summary>The next award of a run: the pet's egg, a start flight, a magnet, a shield, coins, boxes, an apple, honey, or only a rank.</summary>
public enum RunAwardType { 宠物, 开场飞行, 吸铁石, 护盾, 金币, 宝箱, 苹果, 蜂蜜, 排行 }
