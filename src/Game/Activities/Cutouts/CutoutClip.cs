namespace Scamper.Game.Activities;

/// <summary>A named animation of cut-out parts. Parts without a track keep the pose that their template gives them.</summary>
public sealed class CutoutClip
{
    public string name = "";

    /// <summary>In seconds.</summary>
    public float length = 1;

    public List<CutoutTrack> tracks = [];
}

/// <summary>The keys of one part. Each channel has one key, or several spread evenly over the clip.</summary>
public sealed class CutoutTrack
{
    public SceneObject part = null!;

    /// <summary>Offsets from the part's place in the template, and its roll in degrees.</summary>
    public float[] x = [], y = [], angle = [];

    /// <summary>The part's size; at 0 it is switched off.</summary>
    public float[] scale = [];

    /// <summary>The share by which the part is taller. It is narrower by half of that.</summary>
    public float[] stretch = [];

    /// <summary>Poses the part, which stands in its rest pose, at a share of the clip from 0 to 1.</summary>
    internal void Apply(float share)
    {
        var size = At(scale, share, part.LocalScale.X);
        var taller = At(stretch, share, 0);
        part.LocalPosition += new Vector3(At(x, share, 0), At(y, share, 0), 0);
        part.LocalScale = new Vector3(1 - taller / 2, 1 + taller, 1) * size;
        if (angle.Length > 0) part.LocalAngles = new(0, 0, At(angle, share, 0));
    }

    /// <summary>Monotone cubic interpolation: smooth through the keys, and never beyond them.</summary>
    static float At(float[] keys, float share, float otherwise)
    {
        if (keys.Length < 2) return keys.Length == 1 ? keys[0] : otherwise;
        var place = share * (keys.Length - 1);
        var index = Math.Min((int)place, keys.Length - 2);
        var t = place - index;
        var rise = keys[index + 1] - keys[index];
        var first = SlopeAt(keys, index);
        var last = SlopeAt(keys, index + 1);
        return keys[index] + t * (first + t * (3 * rise - 2 * first - last + t * (first + last - 2 * rise)));
    }

    static float SlopeAt(float[] keys, int index)
    {
        if (index == 0 || index == keys.Length - 1) return 0;
        var before = keys[index] - keys[index - 1];
        var after = keys[index + 1] - keys[index];
        return before * after > 0 ? 2 * before * after / (before + after) : 0;
    }
}
