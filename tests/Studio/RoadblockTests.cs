namespace Scamper.Tests;

/// <summary>What stands on the road must look as it plays: a jump clears 9 and never 15, a slide needs 7 free, and lanes are 15 apart.</summary>
public sealed class RoadblockTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("StoneBear", -1, 16, 30)]
    [InlineData("Hurdle", -1, 5, 9)]
    [InlineData("Cart", -1, 15, 30)]
    [InlineData("Crate", -1, 5, 9)]
    [InlineData("BouncePad", -1, 4, 9)]
    [InlineData("WashingLine", 7, 20, 30)]
    [InlineData("MarmotTower", -1, 16, 30)]
    [InlineData("PupTent", -1, 5, 9)]
    [InlineData("BufferStop", -1, 5, 9)]
    [InlineData("SkyFlags", 7, 20, 30)]
    [InlineData("CableCar", 7, 20, 30)]
    [InlineData("SunkenBeam", 7, 20, 30)]
    public void AModelLeavesRoomForWhatItAsksFor(string name, float free, float lowest, float highest)
    {
        var thing = new SceneObject();
        thing.Add<ModelView>().Show(Content.Load<Model>(name));
        float top = 0, triangles = 0;
        foreach (var view in thing.GetAllBelow<MeshView>())
        {
            triangles += view.Mesh!.Triangles.Count / 3;
            foreach (var point in view.Mesh.Positions.Select(view.Owner.ToWorld))
            {
                top = MathF.Max(top, point.Y);
                Assert.InRange(point.X, -9, 9);
                // Posts may stand at the sides of the lane.
                if (MathF.Abs(point.X) < 6) Assert.True(point.Y >= free, $"{point} is in the way");
            }
        }
        Assert.InRange(top, lowest, highest);
        Assert.InRange(triangles, 1, 1500);
    }
}
