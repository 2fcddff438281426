using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>Starting and ending a dash.</summary>
public sealed partial class PlayerControl
{
    const float AccSparkAhead = 60;

    /// <summary>The speed sparks of a dash.</summary>
    public Template? accSpark;

    SceneObject? accSparks;

    /// <summary>Runs faster for some seconds.</summary>
    public void StartAcc(float speed, float time) => Begin<Dashing>(GameMode.Acc).Start(speed, time);

    /// <summary>Seconds that the dash still lasts; 0 outside one.</summary>
    public float DashLeft => Movement is Dashing dash ? dash.Left : 0;

    internal void ShowAccSpark(bool show)
    {
        if (show && !accSparks.Alive() && Camera.Main is { } camera)
        {
            accSparks = accSpark?.Copy(camera.Owner);
            accSparks?.SetLocalPose(new(0, -0.8f, AccSparkAhead), Quaternion.Identity);
        }
        if (accSparks.Alive()) accSparks.Active = show;
    }
}
