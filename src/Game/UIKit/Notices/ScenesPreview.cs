namespace Scamper.Game.UIKit;

/// <summary>Marks an object as the preview of a scene.</summary>
public sealed class ScenesPreview : Component;
