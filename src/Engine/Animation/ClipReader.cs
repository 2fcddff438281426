/*
 * Turns one animation of a loaded model into a Clip for ClipPlayer. Read takes the wrap mode and
 * events from the extras, then adds a track for each node with transform curves. Moves are stored
 * relative to the node's rest and, like turns, pass through ModelReader.Mirror; scales stay as
 * they are.
 */
using System.Text.Json.Nodes;
using SharpGLTF.Schema2;

namespace Scamper.Engine;

/// <summary>Reads the animations of a .glb. What the format has no place for stands in their extras:
/// <c>{ "wrap": "Loop", "events": [ { "time": 0.2, "call": "Step" } ] }</c>.</summary>
internal static class ClipReader
{
    const int PosesPerSecond = 60;

    public static Clip Read(Animation animation)
    {
        var extras = animation.Extras as JsonObject;
        Enum.TryParse<WrapMode>(extras?["wrap"]?.ToString(), ignoreCase: true, out var wrap);
        var clip = new Clip(animation.Name ?? "", animation.Duration, wrap);
        foreach (var call in extras?["events"]?.AsArray() ?? [])
            clip.Events.Add(new((float)call!["time"]!, (string)call["call"]!));
        // ClipState.CallEvents walks the list in this order, so on a forward pass events due in
        // the same frame fire by time.
        clip.Events.Sort((a, b) => a.Time.CompareTo(b.Time));
        foreach (var node in animation.LogicalParent.LogicalNodes)
            if (node.GetCurveSamplers(animation) is { HasTransformCurves: true } curves)
                clip.Tracks.Add(ReadTrack(node, curves, clip.Length));
        return clip;
    }

    static ClipTrack ReadTrack(Node node, NodeCurveSamplers curves, float length)
    {
        var rest = node.LocalTransform.GetDecomposed().Translation;
        return new(ModelReader.NameOf(node))
        {
            Rest = ModelReader.Mirror(rest),
            Moves = Poses(curves.Translation, length, move => ModelReader.Mirror(move - rest)),
            Turns = Poses(curves.Rotation, length, turn => ModelReader.Mirror(turn.OrIdentity())),
            Scales = Poses(curves.Scale, length, scale => scale),
        };
    }

    /// <summary>Resamples the keys at even intervals, so that playing needs no search.</summary>
    static T[] Poses<T>(IAnimationSampler<T>? keys, float length, Func<T, T> convert) where T : struct
    {
        if (keys is null) return [];
        var curve = keys.CreateCurveSampler(true);
        // 0.51 s gives 31 steps and 32 poses, the last at the very end. The minimum of 1 keeps a
        // length of 0 from dividing by zero.
        var steps = Math.Max(1, (int)MathF.Ceiling(length * PosesPerSecond));
        T[] poses = [.. Enumerable.Range(0, steps + 1).Select(step => convert(curve.GetPoint(length * step / steps)))];
        // A single key still sets its channel, whereas an empty array leaves it alone.
        return Array.TrueForAll(poses, pose => pose.Equals(poses[0])) ? [poses[0]] : poses;
    }
}
