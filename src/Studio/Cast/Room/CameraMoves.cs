namespace Scamper.Studio.Cast;

/// <summary>The room camera's two clips. They move the object "Dolly" of the room's template.</summary>
static class CameraMoves
{
    const float Seconds = 0.7f;

    /// <summary>The bench with both leads, below the logo.</summary>
    static Pose Far => new Pose().Move("Dolly", 4.8f, 21, -59).Nod("Dolly", 10.2f);

    /// <summary>The chosen role, nearly half as high as the screen.</summary>
    static Pose Near => new Pose().Move("Dolly", 0, 13, -41).Nod("Dolly", 10.8f);

    [Clips]
    public static Figure RoomCamera() => new(new Part("Dolly", Vector3.Zero, null))
    {
        Motions = [new("MoveNear", Seconds, (0, Far), (Seconds, Near)), new("MoveFar", Seconds, (0, Near), (Seconds, Far))],
    };
}
