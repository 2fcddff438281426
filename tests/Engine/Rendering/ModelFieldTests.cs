/*
 * Draws three copies of one model in two ways, as a single ModelField and as a ModelView per
 * object, and compares the pictures. Both roots are built inactive when the window starts. For
 * each of two poses they are then switched on in turn, so that neither shows up in the other's
 * picture.
 */
namespace Scamper.Tests;

public sealed class ModelFieldTests
{
    [Fact]
    public void AFieldLooksLikeItsModelsOneByOne()
    {
        SceneObject field = null!, objects = null!;
        using var window = new TestWindow(() =>
        {
            var pine = Content.Load<Model>("Pine");
            field = new("field") { Active = false };
            // Five numbers make a place: x, y, z, the turn about the y axis in degrees, and the
            // size. "-20 0 10 30 1" is the first tuple of the loop below.
            field.Add<ModelField>().Models = [new() { Model = pine, At = StandingPlaces.Parse("-20 0 10 30 1  15 5 60 200 0.5  0 0 500 0 1.2") }];
            objects = new("objects") { Active = false };
            foreach (var (place, turn, size) in ((Vector3, float, float)[])[(new(-20, 0, 10), 30, 1), (new(15, 5, 60), 200, 0.5f), (new(0, 0, 500), 0, 1.2f)])
            {
                var tree = new SceneObject("tree");
                tree.SetParent(objects);
                (tree.LocalPosition, tree.LocalAngles, tree.LocalScale) = (place, new(0, turn, 0), new(size));
                tree.Add<ModelView>().Show(pine);
            }
        });

        foreach (var (position, angles) in ((Vector3, Vector3)[])[(new(0, -20, 100), default), (new(30, -10, 80), new(0, -35, 0))])
        {
            var pictures = new[] { field, objects }.Select(shown =>
            {
                (shown.Position, shown.Angles, shown.Active) = (position, angles, true);
                var picture = window.Look();
                shown.Active = false;
                return picture.Pixels;
            }).ToArray();
            // Two empty pictures would be equal as well, so the first must hold more than 50
            // different colours.
            Assert.True(pictures[0].Distinct().Count() > 50, "nothing is seen");
            Assert.Equal(
                0,
                pictures[0].Zip(pictures[1]).Count(pair => Math.Abs(pair.First.Red - pair.Second.Red) + Math.Abs(pair.First.Green - pair.Second.Green) > 8));
        }
    }
}
