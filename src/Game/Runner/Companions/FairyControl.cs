using Scamper.Game.Bridge;

namespace Scamper.Game.Runner;

/// <summary>The equipped pet, floating beside the runner. It rolls when he jumps, dives when he slides, and swerves round what he could
/// run into. It changes nothing in the run.</summary>
[Order(FrameOrder.Companions)]
public sealed class FairyControl : Component
{
    /// <summary>The item of the pet that has a grown form.</summary>
    const string GrowingPet = "37";

    const float ModelScale = 1.5f, FirstFlourish = 0.5f, FlourishInterval = 5;

    /// <summary>The share of the way to a swerve's target that a frame covers, and how near the target the swerve turns back.</summary>
    const float SwerveShare = 0.045f, SwerveReached = 3;

    /// <summary>The two rays that look for a free side start this far below and beside the pet.</summary>
    const float RayDrop = 2, RaySide = 8, RayLength = 80;

    /// <summary>The names of obstacles that leave room below them.</summary>
    static readonly string[] Overhangs = ["shanlu_down", "down_s", "bus", "xiahua_shuang"];

    public static FairyControl? self;

    /// <summary>From the runner to the pet. Its height is drawn anew, up to 1 more or less, when the component is created.</summary>
    public Vector3 deltaPos = new(6, 18, -10);

    public Vector3 horizontalDelta = new(15, 0, 0), verticalDelta = new(0, 2, 0);

    /// <summary>How much higher it floats above a rider.</summary>
    public float rideLift = 17;

    public float delayTime = 1;

    /// <summary>The runner sets these; the first two are cleared when the pet has reacted.</summary>
    public bool isFairyJump, isFairySlide, isDrivingTiger;

    SceneObject? fairy;
    ClipPlayer? anim;
    Vector3 horizontalPos;
    bool collisionDetected;
    double heldUntil;

    public enum OffSetDirection { none, left, right, up, down }

    public OffSetDirection dir { get; private set; }

    /// <summary>Whether a lane change has happened within the last <see cref="delayTime"/> seconds.</summary>
    public bool isDelay => Clock.ExactTime < heldUntil;

    static PlayerControl? playerControl => PlayerControl.self;

    public void InitFairy()
    {
        Dismiss();
        MobbleGameManager.Meta?.InitFairy(onGotModel);
    }

    public void Dismiss()
    {
        fairy?.Destroy();
        (fairy, Enabled) = (null, false);
        isFairyJump = isFairySlide = isDrivingTiger = false;
    }

    public void onGotModel(string modelId, SceneObject model)
    {
        fairy = model;
        model.SetLayerBelow(Layers.Find("Default"));
        model.AttachTo(Owner);
        model.LocalScale = new(ModelScale);
        if (modelId == GrowingPet && MobbleGameManager.Meta?.IsChangeBody() == true)
            foreach (var child in model.Children) child.Active = true;
        anim = model.GetBelow<ClipPlayer>();
        Enabled = true;
    }

    /// <summary>Puts all that is below an object on a layer; the object itself keeps its own.</summary>
    public void ChangeLayer(SceneObject trans, string layerName)
    {
        foreach (var child in trans.Children) child.SetLayerBelow(Layers.Find(layerName));
    }

    public void onPlayerShift()
    {
        if (!isDelay) heldUntil = Clock.ExactTime + delayTime;
    }

    /// <summary>Now and then the pet shows a trick.</summary>
    public void SetState()
    {
        if (Dice.Range(0, 3) == 1) Play(Dice.Range(0, 2) == 0 ? "Show1" : "Show2");
    }

    protected override void OnCreated()
    {
        self = this;
        deltaPos.Y += Dice.Range(-1, 2);
    }

    protected override void OnEnabled()
    {
        Owner.Get<Collider>()?.Enabled = true;
        this.CallEvery(nameof(SetState), FirstFlourish, FlourishInterval);
    }

    protected override void OnDisabled()
    {
        Owner.Get<Collider>()?.Enabled = false;
        this.CancelCalls();
    }

    protected override void OnLateUpdate()
    {
        if (playerControl is not { role: not null } runner) return;
        if (isFairyJump && Dice.Range(0, 2) == 0) Play("Roll");
        if (isFairySlide) Play("Dive");
        (isFairyJump, isFairySlide) = (false, false);
        var place = runner.GetTargetPos() + Owner.Rotation.Turn(deltaPos) + Maths.Up * (isDrivingTiger ? rideLift : 0);
        var turn = runner.Owner.Rotation;
        if (collisionDetected) Swerve();
        Owner.SetPose(place + turn.Turn(horizontalPos), turn);
    }

    protected override void OnEntered(Collider other)
    {
        if (Master.gameState == GameState.Die || other.Owner.Tag != "Dead_zhuangtou") return;
        collisionDetected = true;
        dir = IsFree(-RaySide) ? OffSetDirection.left
            : IsFree(RaySide) ? OffSetDirection.right
            : Overhangs.Contains(other.Owner.Parent?.Name) ? OffSetDirection.down
            : OffSetDirection.up;
    }

    bool IsFree(float side) =>
        !Physics.Ray(Owner.Position - Owner.Up * RayDrop + Owner.Right * side, Owner.Forward, RayLength, out _, ignored: Owner.Parent);

    void Swerve()
    {
        var target = dir switch
        {
            OffSetDirection.left => horizontalDelta,
            OffSetDirection.right => -horizontalDelta,
            OffSetDirection.up => verticalDelta,
            OffSetDirection.down => -verticalDelta,
            _ => Vector3.Zero,
        };
        horizontalPos = Maths.Lerp(horizontalPos, target, SwerveShare);
        if (Vector3.Distance(horizontalPos, target) <= SwerveReached) dir = OffSetDirection.none;
    }

    void Play(string clip)
    {
        anim?.CrossFade(clip);
        anim?.CrossFadeQueued("Float");
    }
}
