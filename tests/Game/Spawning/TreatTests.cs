using Scamper.Game.Bridge;
using Scamper.Game.Spawning;

namespace Scamper.Tests;

/// <summary>Fruit, sweets and shoes that lie among the coins.</summary>
public sealed class TreatTests : IDisposable
{
    readonly RunningGame game = new(screens: true);

    public void Dispose() => game.Dispose();

    T Put<T>(float ahead = 20) where T : Component, new()
    {
        var item = new SceneObject("Treat") { LocalPosition = game.Place + new Vector3(0, 5, ahead) };
        var volume = item.Add<SphereCollider>();
        (volume.IsTrigger, volume.Radius) = (true, 4);
        return item.Add<T>();
    }

    [Theory]
    [InlineData(ScorePropType.Pineapple, 0, 500, "GetHighScoreItem")]
    [InlineData(ScorePropType.PineappleNew, 0, 0, "playPathTween")]
    [InlineData(ScorePropType.StrawBerryNew, 3, 0, "AddCurRoleLife")]
    [InlineData(ScorePropType.StrawBerryNew, 2, 500, "playPathTween")]
    public void FruitGivesWhatItsKindGives(ScorePropType type, int level, int score, string told)
    {
        (Screens.Answers["GetCurLife"], Screens.Answers["GetCurLevel"]) = (2, level);
        var fruit = Put<ScoreProp>();
        fruit.type = type;
        var before = game.Runner.Score;
        game.Run(0.5f);
        Assert.False(fruit.Running);
        Assert.Equal(score, game.Runner.Score - before, 50f);
        Assert.Contains(told, Screens.Asked);
    }

    [Fact]
    public void AnOrangeMakesFastAndARedEnvelopeIsNoFruit()
    {
        Put<ScoreProp>().type = ScorePropType.OrangeNew;
        var envelope = Put<ScoreProp>();
        envelope.type = ScorePropType.RedEnvelope;
        game.Run(0.5f);
        Assert.Equal((GameMode.Acc, true), (Master.gameMode, envelope.Owner.Active));
    }

    [Fact]
    public void SweetsGiveScoreAndComeToTheMagnet()
    {
        Put<bananaItem>();
        Put<lollipopItem>(90).Owner.Position += new Vector3(15, 0, 0);
        Screens.Answers["IsMagnet"] = true;
        var before = game.Runner.Score;
        game.Run(1);
        Assert.Equal(3000, game.Runner.Score - before, 100f);
    }

    [Fact]
    public void ShoesWaitOnTheirRoadUntilTheyAreTaken()
    {
        var shoes = Put<ShoesItemTrigger>(60);
        var road = new SceneObject("Road");
        shoes.Owner.Parent = road;
        for (var i = 0; i < 3; i++)
        {
            road.Active = false;
            game.Step();
            road.Active = true;
        }
        Assert.True(shoes.Running);
        game.Run(1);
        Assert.False(shoes.Running);
        Assert.Contains("SetShoesInGameId", Screens.Asked);
    }
}
