/*
 * Runs the real game scene on one road repeated eight times, and touches the obstacles that bring
 * forth coins or a chick. Approach lets a bot play until the wanted obstacle is near and then
 * steers into its lane; it returns before the touch, so a test can note lives and coins first.
 */
using Scamper.Game.Bridge;
using Scamper.Game.Obstacles;
using Scamper.Studio.Playing;
using static Scamper.Tests.RealRoad;

namespace Scamper.Tests;

/// <summary>The obstacles that make something when they are touched, on the real road that has them.</summary>
public sealed class SurpriseTests : IDisposable
{
    readonly RealRoad run = new(1, [.. Enumerable.Repeat(Row(30, 1, 100), 8)]);

    public void Dispose() => run.Dispose();

    /// <summary>Leads the runner up to the next such obstacle, and into its lane.</summary>
    void Approach(string name)
    {
        var side = 0f;
        run.RunUntil(() => Scenes.FindAll<ObstacleComponent>().Exists(IsNear), new Bot(run.Game.Player, Skill.Perfect));
        // Side is filled in by IsNear when it finds a match. An offset of -30 rounds to -2 lanes:
        // one move left leaves -15, a second leaves 0 and ends the loop. Two moves are enough to
        // cross all three lanes.
        for (var moves = 0; moves < 2 && MathF.Round(side / 15) is var lanes and not 0; moves++, side -= MathF.Sign(lanes) * 15)
        {
            Runner.SetGestureId(lanes < 0 ? Gesture.left : Gesture.right);
            run.Game.Run(0.15f);
        }

        // The place is measured from the runner, and the last term is always true: it only hands
        // the sideways offset out to side.
        bool IsNear(ObstacleComponent one) =>
            one.Owner.Name.StartsWith(name) && Runner.Owner.ToLocal(one.Owner.Position) is { Z: > 60 and < 70 } place && (side = place.X) is var _;
    }

    [Fact]
    public void ThePiggyBankSpillsItsCoinsOnEachVisitAndHurtsNobody()
    {
        // Later visits meet the same kind of obstacle on a repeated road, so one that stayed empty
        // after its first use would fail here.
        for (var visit = 0; visit < 3; visit++)
        {
            Approach("存钱罐");
            var (life, coins) = (Runner.life, Runner.PlayCoin);
            run.Game.Run(1.3f);
            Assert.Equal(life, Runner.life);
            Assert.True(Runner.PlayCoin >= coins + 6, $"{Runner.PlayCoin - coins} coins on visit {visit}");
        }
        Assert.Empty(run.Game.Errors);
    }

    [Fact]
    public void TheEggHatchesAChickThatGoesAgain()
    {
        Approach("彩蛋");
        var life = Runner.life;

        run.RunUntil(() => Chicks() == 1);
        Assert.Equal(life, Runner.life);
        run.RunUntil(() => Chicks() == 0);

        // Recognises a chick by the name of its model's parent; a model without a parent is not
        // counted.
        static int Chicks() => Scenes.FindAll<ModelView>().Count(view => view.Owner.Parent?.Name.StartsWith("Hatchling") == true);
    }
}
