/*
 * Describes small figures in code, has Sculptor turn them into a mesh and Glb into a file, and
 * checks the Model read back from it. WriteAndRead is that whole path, so a mistake in any step
 * shows. One test looks at parts, triangles and motion, the other at the border between two
 * colours.
 */
using Scamper.Studio;
using static Scamper.Studio.Shapes;
using Pose = Scamper.Studio.Pose;

namespace Scamper.Tests;

public sealed class ModellingTests : IDisposable
{
    readonly string file = Path.GetTempFileName();

    public void Dispose() => File.Delete(file);

    Model WriteAndRead(Figure figure, int triangles)
    {
        File.WriteAllBytes(file, Glb.Write(figure, Sculptor.Mesh(figure, triangles)));
        return Model.Read(file);
    }

    [Fact]
    public void AFigureReadsBackTheWayItWasDescribed()
    {
        var red = new Vector3(1, 0, 0);
        var arm = new Part("Arm", new(2, 5, 0), Sphere(new(4, 5, 0), 1, red));
        var turn = new Motion("Turn", 0.5f, (0, new Pose()), (0.5f, new Pose().Twist("ArmRight", 90).Lift("Body", 3))) { Loops = true };
        var model = WriteAndRead(new(new Part("Body", new(0, 4, 0), Sphere(new(0, 4, 0), 2, Vector3.One), Part.Both(arm))) { Motions = [turn] }, 900);

        var right = model.FindPart("ArmRight")!;
        // Positions are relative to the parent: the arm at (2, 5, 0) less the body at (0, 4, 0).
        // The vertices are relative to the arm in turn, so its sphere has its centre at 4 - 2 = 2.
        Assert.Equal(new(2, 1, 0), right.Position);
        Assert.Equal(new(-2, 1, 0), model.FindPart("ArmLeft")!.Position);
        var mesh = right.Meshes[0].Mesh;
        Assert.InRange(mesh.Bounds.Centre.X, 1.9f, 2.1f);
        Assert.Equal(new(255, 0, 0), mesh.Colours.MaxBy(colour => colour.R));
        for (var i = 0; i < mesh.Triangles.Count; i += 3)
        {
            var (a, b, c) = (mesh.Positions[mesh.Triangles[i]], mesh.Positions[mesh.Triangles[i + 1]], mesh.Positions[mesh.Triangles[i + 2]]);
            // The cross product follows the order of the corners and must point away from the
            // centre of the sphere.
            Assert.True(Vector3.Dot(Vector3.Cross(b - a, c - a), (a + b + c) / 3 - new Vector3(2, 0, 0)) > 0, "a triangle faces inwards");
            Assert.True(Vector3.Dot(mesh.Normals[mesh.Triangles[i]], a - new Vector3(2, 0, 0)) > 0.9f, "a normal points elsewhere");
        }

        var clip = model.FindClip("Turn")!;
        Assert.Equal((0.5f, WrapMode.Loop), (clip.Length, clip.Wrap));
        // The index comes from the first track, which works while the tracks have equally many
        // keys. Half of 90 degrees to the right gives forward an X of about 0.7.
        var middle = clip.Tracks.Single(track => track.Part == "ArmRight").Turns[clip.Tracks[0].Moves.Length / 2];
        Assert.True(middle.Turn(Maths.Forward).X > 0.3f, "a turn to the right goes left");
    }

    [Fact]
    public void PaintHasASharpEdgeHoweverFewTrianglesThereAre()
    {
        Vector3 white = Vector3.One, blue = new(0, 0, 1);
        var mesh = WriteAndRead(Paint(Sphere(Vector3.Zero, 5, white), Box(new(0, 6, 0), new(9, 4, 9), 0.1f, blue)), 300).Parts[0].Meshes[0].Mesh;
        Assert.InRange(mesh.Triangles.Count / 3, 200, 300);
        for (var i = 0; i < mesh.Triangles.Count; i += 3)
        {
            var corners = mesh.Triangles[i..(i + 3)];
            // A corner shared across the border would blend the colours over a triangle, so each
            // triangle must have one colour only.
            Assert.Single(corners.Select(corner => mesh.Colours[corner].R > 128).Distinct());
            // The box reaches down to 6 - 4 = 2, and the border may stray from there by 0.1.
            Assert.All(corners, corner => Assert.True(mesh.Colours[corner].R > 128 ? mesh.Positions[corner].Y < 2.1f : mesh.Positions[corner].Y > 1.9f));
        }
    }
}
