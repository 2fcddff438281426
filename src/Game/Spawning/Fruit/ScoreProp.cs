using Scamper.Game.Bridge;
using Scamper.Game.Runner;

namespace Scamper.Game.Spawning;

/// <summary>Fruit. Most of it gives score; some of the newer kinds give speed or a life.</summary>
public sealed class ScoreProp : RoadTreat
{
    public int getScore = 500;
    public ScorePropType type;

    /// <summary>The dash of an orange: the multiple of the runner's speed, and its seconds.</summary>
    public float dashSpeed = 3, dashTime = 2;

    protected override bool GiveTo(PlayerControl runner)
    {
        var game = MobbleGameManager.Meta;
        switch (type)
        {
            case ScorePropType.Pineapple or ScorePropType.Banana or ScorePropType.Lollipop:
                runner.AddScore(getScore);
                game?.GetHighScoreItem((int)type);
                break;
            case ScorePropType.PineappleNew or ScorePropType.StrawBerryNew or ScorePropType.OrangeNew:
                game?.playPathTween(Owner);
                if (type == ScorePropType.OrangeNew) runner.StartAcc(dashSpeed, dashTime);
                if (type == ScorePropType.StrawBerryNew) GiveLife(runner, game);
                break;
            default: return false;
        }
        MusicManager.self?.playGotJewel();
        runner.effects.createAwardSpard();
        return true;
    }

    /// <summary>A runner with full lives gets score instead.</summary>
    void GiveLife(PlayerControl runner, MobbleGameInf? game)
    {
        if (game is not null && game.GetCurLife() < game.GetCurLevel()) game.AddCurRoleLife();
        else runner.AddScore(getScore);
    }
}
