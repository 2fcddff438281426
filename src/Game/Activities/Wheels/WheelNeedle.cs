namespace Scamper.Game.Activities;

/// <summary>The needle of a wheel. It spins freely for some seconds, and then creeps on to its sector. It turns by the frame, clockwise.</summary>
public sealed class WheelNeedle : Component
{
    /// <summary>Sector i is centred where the needle's roll is i times this angle.</summary>
    public const int Sectors = 10, SectorAngle = 360 / Sectors;

    // Speeds are degrees in a frame. The needle stops up to the scatter away from its sector's middle.
    const float TopSpeed = 25, HomingSpeed = 5, RunUpTime = 0.5f, Tolerance = 1;
    const int Scatter = 15;

    public SceneObject objNeedle = null!;

    float angle;
    bool startRot, isAdjust;

    public bool IsTurning => startRot || isAdjust;

    /// <summary>The slot at which the needle points.</summary>
    public int Slot => (int)((angle + SectorAngle / 2) / SectorAngle) % Sectors;

    public void Spin(int slot, Action stopped) => this.StartRoutine(Rotate(slot, stopped));

    /// <summary>Cuts the free spin short.</summary>
    public void EndRotate() => startRot = false;

    protected override void OnDisabled() => startRot = isAdjust = false;

    IEnumerator<Wait> Rotate(int slot, Action stopped)
    {
        startRot = true;
        for (var rotTime = Clock.Delta; startRot; rotTime += Clock.Delta)
        {
            var speed = TopSpeed * (rotTime <= RunUpTime ? MathF.Sin(rotTime) : MathF.Cos(Math.Min(rotTime / 2 - RunUpTime, MathF.PI / 2)));
            Turn(speed);
            if (rotTime > RunUpTime && speed < HomingSpeed) break;
            yield return Wait.Frame;
        }
        startRot = false;
        isAdjust = true;
        var target = slot * SectorAngle + Dice.Range(-Scatter, Scatter);
        while (MathF.Abs(angle - target) % 360 is > Tolerance and var distance)
        {
            yield return Wait.Frame;
            Turn(Math.Clamp(distance / HomingSpeed, Tolerance, HomingSpeed));
        }
        isAdjust = false;
        stopped();
    }

    void Turn(float degrees)
    {
        angle = (angle - degrees + 360) % 360;
        objNeedle.LocalAngles = new(0, 0, angle);
    }
}
