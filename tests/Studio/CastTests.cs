namespace Scamper.Tests;

/// <summary>The leads as the game gets them.</summary>
public sealed class CastTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    static readonly string[] Clips =
    [
        "Run", "Run_turnround", "Run_makeface", "HitAss", "Jump", "Jump_rotate", "JumpInSky", "Slide", "JumpLeft", "JumpRight",
        "HitLeftWall", "HitRightWall", "Acc", "HighJump", "EndHighJump", "DieHithead", "DieJiazi", "SinkintuHole", "DieFalloff", "FallInRiver", "Idle",
    ];

    [Theory]
    [InlineData("Brannoc")]
    [InlineData("Tobbin")]
    [InlineData("Sawrick", "游戏失败嘲讽动作")]
    public void EveryoneMovesInOnePieceAndOnTheGround(string name, params string[] more)
    {
        Assert.InRange(Triangles(name), 7000, 10000);
        Assert.InRange(Triangles($"{name}_fine"), 25000, 35000);

        var shown = new SceneObject(name);
        var player = shown.Add<ClipPlayer>();
        var view = shown.Add<ModelView>();
        view.Show(Content.Load<Model>(name));
        foreach (var clip in Clips.Concat(more))
        {
            Assert.True(player.Has(clip), clip);
            for (var share = 0f; share < 1; share += 0.08f)
            {
                player.Play(clip);
                player[clip].NormalisedTime = share;
                player.Sample();
                var at = $"{clip} at {share * player[clip].Length:0.00} s";
                var points = view.Parts.ToDictionary(part => part, part => Points(view, part));
                var (low, high) = (points.Values.SelectMany(all => all).Min(point => point.Y), points.Values.SelectMany(all => all).Max(point => point.Y));
                if (clip is not ("DieFalloff" or "FallInRiver" or "SinkintuHole")) Assert.True(low > -0.6f, $"{at}: {-low:0.0} below the ground");
                if (clip == "Slide" && share is > 0.2f and < 0.8f) Assert.True(high < 7, $"{at}: {high:0.0} high, too much for a bar");
                foreach (var part in view.Parts)
                    if (part.Parent != shown) Assert.True(Gap(points[part], points[part.Parent!]) < 0.5f, $"{at}: {part.Name} has come off");
            }
        }
    }

    static int Triangles(string name) => All(Content.Load<Model>(name)!.Parts).Sum(part => part.Meshes.Sum(each => each.Mesh.Triangles.Count / 3));

    static IEnumerable<ModelPart> All(IEnumerable<ModelPart> parts) => parts.SelectMany(part => All(part.Parts).Prepend(part));

    static Vector3[] Points(ModelView view, SceneObject part) =>
        [.. view.Model!.FindPart(part.Name)!.Meshes.SelectMany(each => each.Mesh.Positions).Select(part.ToWorld)];

    static float Gap(Vector3[] some, Vector3[] others)
    {
        var least = float.MaxValue;
        foreach (var a in some)
            foreach (var b in others)
                if (Vector3.DistanceSquared(a, b) is var square && square < least) least = square;
        return MathF.Sqrt(least);
    }
}
