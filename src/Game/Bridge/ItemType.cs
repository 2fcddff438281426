namespace Scamper.Game.Bridge;

/// <summary>Kinds of things that gameplay and the shop tell each other about.</summary>
public enum ItemType { Monkey = 5, Role = 10, Shoes = 21, Pet = 22 }
