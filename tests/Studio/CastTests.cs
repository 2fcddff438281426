/*
 * Loads the role models from the content and checks them as the game would show them. For three
 * roles, one test poses the running model through its clips and measures the vertices in world
 * space: Points gathers them for a part and Gap compares two parts. The other two tests go through
 * the roles 1 to RoleCount and check clip names, clip lengths, triangle counts and where the ball
 * hangs, first on the running models and then on the menu models.
 */
namespace Scamper.Tests;

/// <summary>The roles as the game gets them.</summary>
public sealed class CastTests : IDisposable
{
    const int RoleCount = 15;

    static readonly string[] RunClips =
    [
        "Run", "Run_turnround", "Run_makeface", "HitAss", "Jump", "Jump_rotate", "JumpInSky", "Slide", "JumpLeft", "JumpRight",
        "HitLeftWall", "HitRightWall", "Acc", "HighJump", "EndHighJump", "DieHithead", "DieJiazi", "SinkintuHole", "DieFalloff", "FallInRiver", "Idle",
    ];

    /// <summary>
    /// xUnit makes a new instance of the class for each case, so no case sees the game of another.
    /// </summary>
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(9, "游戏失败嘲讽动作")]
    public void EveryFamilyMovesInOnePieceAndOnTheGround(int number, params string[] more)
    {
        var shown = Copy("GameModel", number);
        var (player, view) = (shown.Get<ClipPlayer>()!, shown.Get<ModelView>()!);
        foreach (var clip in RunClips.Concat(more))
        {
            Assert.True(player.Has(clip), clip);
            // Shares run from 0 to 0.96, which gives thirteen poses of a clip however long it is.
            for (var share = 0f; share < 1; share += 0.08f)
            {
                player.Play(clip);
                player[clip].NormalisedTime = share;
                player.Sample();
                var at = $"{clip} at {share * player[clip].Length:0.00} s";
                // Parts without vertices have to be dropped here, because Gap would return a huge
                // number for them and the part would seem to have come off.
                var points = view.Parts.Select(part => (part, Points(view, part))).Where(each => each.Item2.Length > 0).ToDictionary();
                var (low, high) = (points.Values.SelectMany(all => all).Min(point => point.Y), points.Values.SelectMany(all => all).Max(point => point.Y));
                if (clip is not ("DieFalloff" or "FallInRiver" or "SinkintuHole")) Assert.True(low > -0.6f, $"{at}: {-low:0.0} below the ground");
                // Bars leave 7 free below them, so only the middle of the slide has to fit;
                // getting down and up again may be higher.
                if (clip == "Slide" && share is > 0.2f and < 0.8f) Assert.True(high < 7, $"{at}: {high:0.0} high, too much for a bar");
                foreach (var (part, own) in points)
                    if (points.TryGetValue(part.Parent!, out var holder)) Assert.True(Gap(own, holder) < 0.5f, $"{at}: {part.Name} has come off");
            }
        }
    }

    [Fact]
    public void EveryRoleCanRunAndHasABallBelowTwoNodes()
    {
        for (var number = 1; number <= RoleCount; number++)
        {
            var role = Copy("GameModel", number);
            Assert.InRange(Triangles(role), 7000, 10000);
            Assert.All(RunClips, clip => Assert.True(role.Get<ClipPlayer>()!.Has(clip), $"{role} lacks {clip}"));
            // Three steps up from the ball must end at the role itself, which leaves exactly two
            // nodes between them.
            Assert.Same(role, role.FindBelow("ball")!.Parent!.Parent!.Parent);
        }
    }

    [Fact]
    public void EveryMenuModelHasItsClipsAndKeepsTheHubLockedOnlyBriefly()
    {
        for (var number = 1; number <= RoleCount; number++)
        {
            var role = Copy("UIModel", number);
            var clips = role.Get<ClipPlayer>()!.Clips.Single().Clips.ToDictionary(clip => clip.Name);
            Assert.InRange(Triangles(role), 18000, 35000);
            // This is the whole list of looping clips, so a further loop fails as well as a
            // missing one. Idle with a number is not among them and must play once.
            Assert.Equal(["Idle", "Pose2", $"Sit{number}"], clips.Values.Where(clip => clip.Wrap == WrapMode.Loop).Select(clip => clip.Name).Order());
            Assert.InRange(clips[$"Idle{number}"].Length, 2, 3);
            Assert.InRange(clips["WalkOutMirror"].Length, 0.1f, 0.6f);
            Assert.InRange(clips["WalkIntoMirror"].Length, 0.1f, 0.6f);
            Assert.Contains("LookLeft", clips.Keys);
        }
    }

    static SceneObject Copy(string kind, int number) => Content.Load<Template>($"Player/{kind}/Player_{number}")!.Copy();

    static int Triangles(SceneObject role) => role.GetAllBelow<MeshView>().Sum(view => view.Mesh!.Triangles.Count / 3);

    static Vector3[] Points(ModelView view, SceneObject part) =>
        [.. view.Model!.FindPart(part.Name)!.Meshes.SelectMany(each => each.Mesh.Positions).Select(part.ToWorld)];

    /// <summary>
    /// Measures between vertices, not surfaces, so large triangles that touch can still seem apart.
    /// Squares are compared and the root is taken once at the end, since each pair of vertices is
    /// visited.
    /// </summary>
    static float Gap(Vector3[] some, Vector3[] others)
    {
        var least = float.MaxValue;
        foreach (var a in some)
            foreach (var b in others)
                if (Vector3.DistanceSquared(a, b) is var square && square < least) least = square;
        return MathF.Sqrt(least);
    }
}
