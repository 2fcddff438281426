/*
 * Places objects before a camera, steps the game and reads which view callbacks arrived, then
 * checks the camera's conversions between screen and world. Put makes an object with a mesh and a
 * Watcher, which writes "+" when it comes into view and "-" when it leaves. Callbacks come during
 * game.Step, so a change of pose, layer or camera shows in the string after the next step.
 */
namespace Scamper.Tests;

/// <summary>What comes into view and leaves it, without a window.</summary>
public sealed class VisibilityTests : IDisposable
{
    readonly TestGame game = new();
    readonly Camera camera = new SceneObject("camera").Add<Camera>();

    public void Dispose() => game.Dispose();

    public sealed class Watcher : Component
    {
        public string Seen = "";

        /// <summary>
        /// Both callbacks also set Enabled, which shows that OnSeen reaches a component that is
        /// switched off and that it may switch itself on.
        /// </summary>
        protected internal override void OnSeen()
        {
            Seen += "+";
            Enabled = true;
        }

        protected internal override void OnUnseen()
        {
            Seen += "-";
            Enabled = false;
        }
    }

    static Watcher Put(Vector3 place)
    {
        var thing = new SceneObject("thing") { LocalPosition = place };
        thing.Add<MeshView>().Mesh = Quad.Mesh;
        var watcher = thing.Add<Watcher>();
        watcher.Enabled = false;
        return watcher;
    }

    [Fact]
    public void VisibilityCallbacksReachDisabledComponents()
    {
        // At a depth of 50 an x of 15.3 is still in view and 18 is not. The one at 1100 is too far
        // away, and is behind the camera after the half turn.
        Watcher before = Put(new(0, 0, 50)), behind = Put(new(0, 0, -50)), beyond = Put(new(0, 0, 1100)),
            atTheEdge = Put(new(15.3f, 0, 50)), aside = Put(new(18, 0, 50));
        // It has no mesh of its own, and what its parent hears is not passed down to it.
        var below = new SceneObject("below").Add<Watcher>();
        below.Owner.SetParent(before.Owner, false);
        game.Step(3);
        Assert.Equal(["+", "", "", "+", "", ""], Heard());
        Assert.True(before.Enabled);

        camera.Owner.LocalAngles = new(0, 180, 0);
        game.Step(3);
        Assert.Equal(["+-", "+", "", "+-", "", ""], Heard());

        string[] Heard() => [before.Seen, behind.Seen, beyond.Seen, atTheEdge.Seen, aside.Seen, below.Seen];
    }

    [Fact]
    public void WhatIsSwitchedOffOrLeftOutIsOutOfView()
    {
        var thing = Put(new(0, 0, 50));
        game.Step();
        thing.Owner.Active = false;
        game.Step();
        Assert.Equal("+-", thing.Seen);
        thing.Owner.Active = true;
        game.Step();
        Assert.Equal("+-+", thing.Seen);

        thing.Owner.Layer = 4;
        // Clears bit 4, the object's layer, so this camera leaves it out.
        camera.Mask = ~(1 << 4);
        game.Step();
        Assert.Equal("+-+-", thing.Seen);

        // Being seen by one camera is enough: the new one has no such mask, so the object returns
        // until that camera is switched off.
        var second = new SceneObject("second").Add<Camera>();
        game.Step();
        Assert.Equal("+-+-+", thing.Seen);
        second.Enabled = false;
        game.Step();
        Assert.Equal("+-+-+-", thing.Seen);
    }

    [Fact]
    public void PointsAndLinesOfSightAnswerEachOther()
    {
        camera.Owner.SetPose(new(3, 4, 5), Maths.Euler(10, 20, 30));
        foreach (var viewport in (ReadOnlySpan<Vector4>)[new(0, 0, 1, 1), new(0, 0.1f, 1, 1)])
        {
            camera.Viewport = viewport;
            var (from, direction) = camera.RayThrough(new(0.2f, 0.9f));
            // Any point along the ray must fall back on the viewport place it was cast through; 70
            // is just one distance.
            var seen = camera.ToViewport(from + direction * 70);
            Assert.Equal((0.2f, 0.9f), (MathF.Round(seen.X, 4), MathF.Round(seen.Y, 4)));
        }
        Assert.True(camera.ToViewport(camera.Owner.Position - camera.Owner.Forward).Z < 0);
    }

    [Fact]
    public void PanelsKeepToWhatABannerLeavesOfTheScreen()
    {
        (camera.ForPanels, camera.Viewport) = (true, new(0, 0.1f, 1, 1));
        // With the lowest tenth taken away, the middle of what is left is at 0.55, and 0.55 of a
        // height of 1280 is 704.
        Assert.Equal(new(360, 704), Canvas.ToPointer(Vector3.Zero));
        var corner = Canvas.FromPointer(Canvas.ToPointer(new(-360, 640, 0)));
        Assert.Equal((-360, 640), (MathF.Round(corner.X, 2), MathF.Round(corner.Y, 2)));
    }
}
