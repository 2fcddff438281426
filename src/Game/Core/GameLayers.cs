namespace Scamper.Game.Core;

/// <summary>The layers by which cameras and queries tell things apart. Side walls are asked for by their number.</summary>
static class GameLayers
{
    [GameStart]
    internal static void Name()
    {
        Layers.Name(0, "Default");
        Layers.Name(5, "UI");
        Layers.Name(8, "SideWall");
        Layers.Name(9, "Ground");
        Layers.Name(10, "Obstacle");
        Layers.Name(11, "Item");
        Layers.Name(12, "Hunter");
        Layers.Name(13, "UIPackage");
    }
}
