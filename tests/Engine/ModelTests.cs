/*
 * Builds small glTF files in memory and checks the models, clips and templates that Content.Load
 * makes of them. Artist and Bent lay out their numbers as one float array and describe it in JSON;
 * File wraps both into a whole document with the numbers embedded as base64. The test game serves
 * these texts under the paths given to it, so each test loads them by name.
 */
using System.Runtime.InteropServices;

namespace Scamper.Tests;

/// <summary>Models as modelling programs write them: right-handed, front towards +z, without all that can be left out.</summary>
public sealed class ModelTests : IDisposable
{
    /// <summary>
    /// The broken model is the artist's text cut after 200 characters, in the middle of its JSON.
    /// </summary>
    readonly TestGame game = new(
        ("models/artist.glb", Artist()), ("models/bent.glb", Bent()), ("models/broken.glb", Artist()[..200]), ("templates/Hatted.xml", """
        <Object name="Hatted">
          <ModelView Model="artist"/>
          <Object name="Left hand"><Object name="Glove" position="0 0 1"/></Object>
        </Object>
        """));

    public void Dispose() => game.Dispose();

    /// <summary>A part at the left side with one triangle that looks to the front, seen from where it runs counterclockwise.
    /// A clip turns the part to the left.</summary>
    static string Artist()
    {
        // Nine floats of positions, two of times and eight of rotations take 36, 8 and 32 bytes.
        // The offsets 0, 36 and 44 in the buffer views follow from this, so a change here needs
        // one there. The second rotation is a quarter turn about y.
        float[] numbers = [0, 0, 0, 1, 0, 0, 1, 1, 0, /* times */ 0, 1, /* rotations */ 0, 0, 0, 1, 0, MathF.Sqrt(0.5f), 0, MathF.Sqrt(0.5f)];
        return File(numbers, """
            "nodes": [ { "name": "Body", "children": [ 1 ], "matrix": [ 2,0,0,0, 0,2,0,0, 0,0,2,0, 0,10,0,1 ] },
              { "name": "Left hand", "translation": [ 3, 0, 0 ], "mesh": 0 } ],
            "meshes": [ { "primitives": [ { "attributes": { "POSITION": 0 }, "material": 0 } ] } ],
            "materials": [ { "pbrMetallicRoughness": { "baseColorFactor": [ 1, 0, 0, 1 ] } } ],
            "animations": [ {
              "name": "Turn",
              "extras": { "wrap": "loop", "events": [ { "time": 0.5, "call": "Creak" } ] },
              "samplers": [ { "input": 1, "output": 2 } ],
              "channels": [ { "sampler": 0, "target": { "node": 1, "path": "rotation" } } ]
            } ],
            "accessors": [
              { "bufferView": 0, "componentType": 5126, "count": 3, "type": "VEC3", "min": [ 0, 0, 0 ], "max": [ 1, 1, 0 ] },
              { "bufferView": 1, "componentType": 5126, "count": 2, "type": "SCALAR", "min": [ 0 ], "max": [ 1 ] },
              { "bufferView": 2, "componentType": 5126, "count": 2, "type": "VEC4" }
            ],
            "bufferViews": [ { "buffer": 0, "byteLength": 36 }, { "buffer": 0, "byteOffset": 36, "byteLength": 8 },
              { "buffer": 0, "byteOffset": 44, "byteLength": 32 } ]
            """);
    }

    /// <summary>A triangle between a bone at the ground and one 5 above it, which holds it more.</summary>
    static string Bent()
    {
        // Blocks of 36, 48, 12 and 128 bytes, which the buffer views below repeat. The bits of
        // 0x0100 lie in memory as the bytes 0, 1, 0, 0, so each corner names bones 0 and 1, in the
        // order of its weights. The second matrix takes 5 off the height, as the upper bone stands
        // at 5.
        float[] numbers = [0, 0, 0, 0, 6, 0, 1, 6, 0, /* weights */ 1, 0, 0, 0, 0.2f, 0.8f, 0, 0, 0.2f, 0.8f, 0, 0,
            /* bones of each corner */ .. Enumerable.Repeat(BitConverter.Int32BitsToSingle(0x0100), 3),
            /* from the mesh to the bones */ 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, -5, 0, 1];
        return File(numbers, """
            "nodes": [ { "name": "Foot", "children": [ 1, 2 ] }, { "name": "Top", "translation": [ 0, 5, 0 ] }, { "name": "Skin", "mesh": 0, "skin": 0 } ],
            "skins": [ { "joints": [ 0, 1 ], "inverseBindMatrices": 3 } ],
            "meshes": [ { "primitives": [ { "attributes": { "POSITION": 0, "WEIGHTS_0": 1, "JOINTS_0": 2 } } ] } ],
            "accessors": [
              { "bufferView": 0, "componentType": 5126, "count": 3, "type": "VEC3", "min": [ 0, 0, 0 ], "max": [ 1, 6, 0 ] },
              { "bufferView": 1, "componentType": 5126, "count": 3, "type": "VEC4" },
              { "bufferView": 2, "componentType": 5121, "count": 3, "type": "VEC4" },
              { "bufferView": 3, "componentType": 5126, "count": 2, "type": "MAT4" }
            ],
            "bufferViews": [
              { "buffer": 0, "byteLength": 36 }, { "buffer": 0, "byteOffset": 36, "byteLength": 48 },
              { "buffer": 0, "byteOffset": 84, "byteLength": 12 }, { "buffer": 0, "byteOffset": 96, "byteLength": 128 }
            ]
            """);
    }

    /// <summary>
    /// The contents go in without a comma at their end, since the template adds one before the
    /// buffers. Node 0 is the scene's root, so it must be the topmost node.
    /// </summary>
    static string File(float[] numbers, string contents)
    {
        var bytes = MemoryMarshal.AsBytes(numbers.AsSpan());
        return $$"""
            { "asset": { "version": "2.0" }, "scene": 0, "scenes": [ { "nodes": [ 0 ] } ], {{contents}},
              "buffers": [ { "byteLength": {{bytes.Length}}, "uri": "data:application/octet-stream;base64,{{Convert.ToBase64String(bytes)}}" } ] }
            """;
    }

    [Fact]
    public void AnArtistsFileStandsTheRightWayRound()
    {
        var model = Content.Load<Model>("artist")!;
        var hand = model.FindPart("Left hand")!;
        // Loading mirrors x, so 3 becomes -3. The position is the part's own, without the parent's
        // scale of 2.
        Assert.Equal(new(-3, 0, 0), hand.Position);
        Assert.Equal(new(2), model.FindPart("Body")!.Scale);
        var mesh = hand.Meshes[0].Mesh;
        // The file has no normals, so they come from the winding of the triangle. Mirroring alone
        // would reverse that and turn them backwards.
        Assert.Equal([Maths.Forward, Maths.Forward, Maths.Forward], mesh.Normals);
        Assert.Equal(new(-1, 0, 0), mesh.Bounds.Min);
        Assert.Equal(new(255, 0, 0), mesh.Colours[0]);

        var clip = model.FindClip("Turn")!;
        Assert.Equal((1, WrapMode.Loop, new ClipEvent(0.5f, "Creak")), (clip.Length, clip.Wrap, clip.Events[0]));
        // In the file a quarter turn about y takes the front to +x; mirrored, that is the left.
        Assert.True(Vector3.Distance(-Maths.Right, clip.Tracks[0].Turns[^1].Turn(Maths.Forward)) < 1e-5f);
    }

    [Fact]
    public void SkinnedTrianglesGoToTheBoneWithTheGreatestWeight()
    {
        var model = Content.Load<Model>("bent")!;
        Assert.Empty(model.FindPart("Skin")!.Meshes);
        // Two corners hold to the upper bone with 0.8 each, so the whole triangle goes there, even
        // the corner that belongs wholly to the foot. Heights lose 5, x is mirrored, and the last
        // two corners change places to keep the winding: (1, 6, 0) becomes (-1, 1, 0) and comes
        // second.
        Assert.Equal([new(0, -5, 0), new(-1, 1, 0), new(0, 1, 0)], model.FindPart("Top")!.Meshes[0].Mesh.Positions);
    }

    [Fact]
    public void ATemplateHangsThingsOnPartsAndCopiesKeepThem()
    {
        var first = Content.Load<Template>("Hatted")!.Copy();
        foreach (var copy in new[] { first, first.Copy() })
        {
            // The body stands at height 10 with scale 2, so the hand's -3 becomes -6 and the
            // glove's 1 becomes 2.
            Assert.Equal(new(-6, 10, 2), copy.FindPath("Body/Left hand/Glove")!.Position);
            // The template's "Left hand" joins the model's part of that name instead of standing
            // beside the body, and copying a copy does not build the model a second time.
            Assert.Single(copy.Children);
        }
    }

    [Fact]
    public void ACopyHasATintOfItsOwn()
    {
        var first = Content.Load<Template>("Hatted")!.Copy().Get<ModelView>()!;
        first.Tint = new(1, 0, 0);
        var copy = first.Owner.Copy().Get<ModelView>()!;
        first.Tint = new(0, 1, 0);
        // The copy took over red, and the green given to the first afterwards must not reach it
        // through a shared material.
        Assert.Equal(new Colour(1, 0, 0), copy.Part("Left hand")!.Get<MeshView>()!.Material!.Tint);
    }

    [Fact]
    public void ADamagedFileGivesNoneAndOneLine()
    {
        Assert.Null(Content.Load<Model>("broken"));
        // The failure is remembered: a second load gives null again but logs nothing more.
        Assert.Null(Content.Load<Model>("broken"));
        Assert.Single(game.Errors);
    }
}
