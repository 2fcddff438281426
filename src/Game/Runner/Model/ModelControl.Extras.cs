namespace Scamper.Game.Runner;

/// <summary>Receivers of clip events, and a model's optional extras: sounds, clothes and a ragdoll.</summary>
public sealed partial class ModelControl
{
    public SoundSource? runSound, swimSound, hitWallSound, fallSound, dieSound;

    /// <summary>The names of optional clips; empty where the model has none.</summary>
    public string skateName = "", headName = "", angryName = "";

    /// <summary>The ragdoll that replaces the model.</summary>
    public Template? ragdoll;

    /// <summary>The puff of a turn, and the runner whose turns raise it.</summary>
    public Template? Dust;
    public SceneObject? DustRaiser;

    /// <summary>The mesh whose material is changed by <see cref="ChangeClothes"/>.</summary>
    public MeshView? cloth;
    public List<Picture> clothes = [];

    SceneObject? limp;

    public void playSwim()
    {
        StopAllRoutines();
        Play("Swim");
        Sound(swimSound);
    }

    public void playTurnLeft() => PlayTurn("TurnLeft");

    public void playTurnRight() => PlayTurn("TurnRight");

    void PlayTurn(string clip)
    {
        Play(clip);
        if (DustRaiser.Alive()) Dust?.CopyTo(DustRaiser.Position + DustRaiser.Forward * 3).Rotation = Maths.Euler(270, 0, 0);
    }

    public void playFall() => Play("Fly");

    public void playCoast() => Play("Coast", ClipPlayer.UsualFade);

    public void playSkate() => PlayOwn(skateName);

    public void PlayHead() => PlayOwn(headName);

    public void PlayAngry() => PlayOwn(angryName);

    void PlayOwn(string clip)
    {
        if (clip.Length > 0) Play(clip);
    }

    public void PlayGrowUp()
    {
        canPlayRun = false;
        Play("GrowUp");
    }

    public void PauseAnim() => ani.Stop();

    public void StopPlay() => ani.Stop();

    public void HitWallSound() => Sound(hitWallSound);

    public void FallSound() => Sound(fallSound);

    public void playDieSound() => Sound(dieSound);

    static void Sound(SoundSource? source)
    {
        if (source.Alive() && !source.IsPlaying) source.Play();
    }

    public void EnableRagdoll()
    {
        limp = ragdoll?.CopyTo(Owner.Position);
        if (!limp.Alive()) return;
        limp.Rotation = Owner.Rotation;
        Owner.Active = false;
    }

    public void DisableRagdoll()
    {
        limp?.Destroy();
        limp = null;
        Owner.Active = true;
    }

    /// <summary>Changes the shared material, and so every model that wears it.</summary>
    public void ChangeClothes(int index)
    {
        if (cloth?.Material is { } material && index >= 0 && index < clothes.Count) material.Picture = clothes[index];
    }
}
