using Scamper.Game.Progression;
using Scamper.Game.UIKit;

namespace Scamper.Game.Football;

/// <summary>The keeper in a goal. Without the meta-game he has no model, and shots go on without him.</summary>
public sealed class Goalkeeper(ShotSetup setup)
{
    bool isGoalKeeperMobble, isGoalKeeperMove;

    public SceneObject? Model { get; private set; }
    public ClipPlayer? Anim { get; private set; }

    public List<CatchBallData> Catches => isGoalKeeperMobble ? setup.mobbleCatchBallData : setup.qorvCatchBallData;

    public void Create()
    {
        Destroy();
        var roles = RoleManager.instance!;
        var role = roles.GetProfession(SPORT_PROFESSION.Goalkeeper);
        isGoalKeeperMobble = roles.isMobble(role);
        Model = Stand(role + RoleManager.FirstRole, setup.goalKeeperPoint);
        Anim = Model?.GetBelow<ClipPlayer>();
        Anim?.Clips.Add(isGoalKeeperMobble ? setup.mobbleKeeperClips : setup.qorvKeeperClips);
        setup.goalKeeperPoint.Get<ContactShadow>()?.Of = Model?.GetBelow<ModelView>()?.Part("Hips");
        GetReady();
    }

    public void Destroy()
    {
        Model?.Destroy();
        Model = null;
        Anim = null;
        isGoalKeeperMove = false;
    }

    /// <summary>Stands the run model of a role on a point.</summary>
    internal static SceneObject? Stand(int roleItem, SceneObject point)
    {
        if (GameModelHelper.MakeModel(ItemID.Role1, roleItem, isGame: true) is not { } model) return null;
        model.AttachTo(point);
        model.Active = true;
        model.SetLayerBelow(Layers.Find("Default"));
        return model;
    }

    /// <summary>Puts him back into the middle of the goal.</summary>
    public void GetReady()
    {
        isGoalKeeperMove = false;
        Model?.LocalPosition = Vector3.Zero;
        Anim?.Play(FootballClips.KeeperIdle);
    }

    public void Sway()
    {
        Anim?.CrossFade(FootballClips.GoalKeeperShiftMoveName);
        isGoalKeeperMove = true;
    }

    public void Step()
    {
        if (!isGoalKeeperMove) return;
        if (Anim?.IsPlaying(FootballClips.GoalKeeperShiftMoveName) != true) isGoalKeeperMove = false;
        else if (Anim[FootballClips.GoalKeeperShiftMoveName].NormalisedTime >= setup.goalKeeperMoveTime) GetReady();
    }

    /// <summary>Shows a dive at some seconds into it.</summary>
    public void Dive(string clip, float time)
    {
        if (Anim is null) return;
        Anim.Play(clip);
        Anim[clip].Time = time;
        Anim.Sample();
    }

    /// <summary>Moves his root along with his dive; once that is over, he is at its end.</summary>
    /// <param name="isCarried">Whether the ball takes him along from the catch on.</param>
    public void Follow(CatchBallData entry, string clip, bool isCarried)
    {
        if (Model is null || Anim?[clip] is not { Length: > 0 } dive) return;
        var share = Anim.IsPlaying(clip) ? dive.NormalisedTime : 1;
        var caught = entry.catchKeyframeTime / dive.Length;
        var pushed = isCarried ? setup.shootInPlayerDistance * MathF.Max(0, share - caught) : 0;
        Model.Position = entry.GetGoalKeeperCatchPosition(setup.goalKeeperPoint, isCarried ? MathF.Min(share, caught) : share, share, pushed);
    }
}
