using Scamper.Game.MapFlow;

namespace Scamper.Game.Spawning.Dormant;

/// <summary>Lays one row of coins on a road that has no layout of its own, when scene data asks for it.</summary>
public sealed class CreateCoins : Component
{
    const int Chance = 75, StraightCoins = 10, MostCoins = 50, RowsWithOneOffset = 4;
    const float Height = 2, Turn = 30;

    // All straight rows of the game share these: how many have had the present offset, and which that is.
    static int offsetCount, offSetId;

    /// <summary>Lays <see cref="CoinNums"/> coins along the first of <see cref="splineControllers"/> instead of a straight row.</summary>
    public bool isSplined;

    public int CoinNums;
    public List<SplineController> splineControllers = [];

    /// <summary>How far a straight row is shifted along the road.</summary>
    public float[] offsetX = [2.6f, 0, -2.6f];

    List<SceneObject> coins = [];

    public void CreateCoin()
    {
        if (Dice.Chance(Chance)) CreateCoinsCoroutine();
    }

    public void CreateCoinsCoroutine()
    {
        coins = [];
        if (isSplined) this.StartRoutine(LayAlong(splineControllers[0]));
        else if (Owner.Get<MapNode>() is { StartPoint: { } start, EndPoint: { } end }) LayStraight(start.Position, end.Position);
    }

    public void DestroyCoins()
    {
        foreach (var coin in coins) AssetManager.self?.PutbackCoin(coin);
        coins.Clear();
    }

    void LayStraight(Vector3 start, Vector3 end)
    {
        if (++offsetCount > RowsWithOneOffset)
        {
            offsetCount = 1;
            offSetId = Dice.Range(0, offsetX.Length);
        }
        var shift = Maths.Up * Height + Owner.Forward * offsetX[offSetId];
        for (var i = 0; i < StraightCoins; i++) Lay(AssetManager.self?.GetCoin(), start + (end - start) / StraightCoins * i + shift, i);
    }

    IEnumerator<Wait> LayAlong(SplineController path)
    {
        yield return Wait.Seconds(1);
        EngineLog.Info("start:0 end:" + (CoinNums - 1));
        for (var i = 0; i < Math.Min(CoinNums, MostCoins); i++)
            Lay(AssetManager.self?.PropCoin?.Copy(), path.GetPointAtPercent(i / MathF.Max(1, CoinNums - 1)), i);
    }

    void Lay(SceneObject? coin, Vector3 place, int index)
    {
        if (coin is null) return;
        coins.Add(coin);
        coin.Parent = Owner;
        coin.Position = place;
        coin.LocalAngles = new(0, Turn * index, 0);
        coin.Name = $"{index + 1}";
    }

    [GameStart]
    internal static void Reset()
    {
        offsetCount = 1;
        offSetId = 0;
    }
}
