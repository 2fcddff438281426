namespace Scamper.Game.Activities;

public enum JewelType { REDJEWEL, YELLOWJEWEL, BLUEJEWEL, GREENJEWEL, CYANJEWEL, PURPLEJEWEL, PEARL, NONE }
