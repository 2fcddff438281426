namespace Scamper.Engine;

public enum TouchPhase { Began, Moved, Still, Ended }

/// <summary>A finger on the screen in one frame. The left mouse button is touch 0. Positions are in canvas units from the lower left corner, y up.</summary>
public readonly record struct Touch(int Id, TouchPhase Phase, Vector2 Position, Vector2 Step);
