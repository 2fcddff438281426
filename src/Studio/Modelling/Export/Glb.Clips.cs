/*
 * Turns each motion of a figure into a glTF animation on nodes that already exist. All motions are
 * recorded first, because which channels are needed depends on every clip together; a second pass
 * then writes only the channels that some clip takes away from rest. The nodes must have their
 * rest transforms by then, as recorded moves are compared with them.
 */
using System.Text.Json.Nodes;
using SharpGLTF.Schema2;

namespace Scamper.Studio;

public static partial class Glb
{
    static void WriteClips(ModelRoot file, Dictionary<Part, Node> nodes, Figure figure)
    {
        if (figure.Motions.Length == 0) return;
        var puppet = new Puppet(figure);
        var recordings = figure.Motions.ToDictionary(motion => motion, puppet.Play);
        var tracks = recordings.Values.SelectMany(all => all).ToLookup(track => track.Part);
        // A part that any clip moves gets a track in every clip, or it would keep another clip's pose.
        var moving = Changing((track, rest) => Array.Exists(track.Moves, move => Mirror(move) != rest.Translation));
        var turning = Changing((track, _) => Array.Exists(track.Turns, turn => !turn.IsIdentity));
        var stretching = Changing((track, _) => Array.Exists(track.Scales, scale => scale != new Vector3(track.Part.RestSize)));
        foreach (var (motion, recording) in recordings)
        {
            var clip = file.CreateAnimation(motion.Name);
            if (motion.Loops || motion.Holds) clip.Extras = new JsonObject { ["wrap"] = motion.Loops ? nameof(WrapMode.Loop) : nameof(WrapMode.ClampForever) };
            foreach (var (part, moves, turns, scales) in recording)
            {
                if (turning.Contains(part)) clip.CreateRotationChannel(nodes[part], Keys(turns, motion.Seconds, Mirror));
                if (moving.Contains(part)) clip.CreateTranslationChannel(nodes[part], Keys(moves, motion.Seconds, Mirror));
                if (stretching.Contains(part)) clip.CreateScaleChannel(nodes[part], Keys(scales, motion.Seconds, scale => scale));
            }
        }

        // Rest is read from the node, whose translation is already mirrored, so moves are mirrored
        // before they are compared. One differing sample in one clip is enough to select a part.
        HashSet<Part> Changing(Func<Track, Matrix4x4, bool> leavesRest) =>
            [.. nodes.Keys.Where(part => tracks[part].Any(track => leavesRest(track, nodes[part].LocalMatrix)))];
    }

    /// <summary>Values at even steps; of one that never changes only the first and the last.</summary>
    static Dictionary<float, T> Keys<T>(T[] values, float seconds, Func<T, T> convert) where T : struct
    {
        // Needs at least two values. Over 2 seconds, five differing values get keys at 0, 0.5, 1,
        // 1.5 and 2; five equal ones step by 4 and keep only 0 and 2.
        var last = values.Length - 1;
        var every = Array.TrueForAll(values, value => value.Equals(values[0])) ? last : 1;
        return Enumerable.Range(0, last / every + 1).Select(i => i * every).ToDictionary(i => seconds * i / last, i => convert(values[i]));
    }
}
