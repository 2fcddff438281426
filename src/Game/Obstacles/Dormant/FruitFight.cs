namespace Scamper.Game.Obstacles.Dormant;

/// <summary>The settings of a fruit fight. No game mode uses them.</summary>
public sealed class FruitFight : Component
{
    public enum pathType { toHealthBar, toOpponent, toScoreBar, toHongBaoBtn }

    public static FruitFight? self;

    public bool isFruitFightActived;
    public int PlayersDefeated;
    public List<SceneObject> paths = [];
    public SceneObject? path;
    public pathType path_type;
    public float time, throwCD;

    protected override void OnCreated() => self = this;

    protected override void OnUpdate() => time += Clock.Delta;
}
