namespace Scamper.Game;

/// <summary>The point that the camera looks at: ahead of the runner, and above his head.</summary>
public sealed class CameraTarget : Component
{
    internal const float UsualHeight = 11;
    const float Ahead = 15;

    /// <summary>How high it is to be. Some dangers are looked at from elsewhere.</summary>
    public static float height;

    public float damp = 5, heightMulti = 1;

    float curY;

    protected override void OnCreated() => curY = height;

    protected override void OnUpdate()
    {
        curY = Maths.Lerp(curY, height * heightMulti, Clock.Delta * damp);
        Owner.LocalPosition = new(0, curY, Ahead);
    }

    [GameStart]
    internal static void Reset() => height = UsualHeight;
}
