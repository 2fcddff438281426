namespace Scamper.Game.Core;

/// <summary>Small services for objects, effects and lists.</summary>
public static class CommonTools
{
    /// <summary>Starts all particles on an object and below it anew; after the returned seconds all has been seen.</summary>
    public static float PlayEffect(SceneObject effect) => PlayEffect([.. effect.GetAllBelow<Particles>()]);

    /// <summary>Restarts the particle systems and returns their duration, in which looping ones do not count.</summary>
    public static float PlayEffect(Particles[] particles)
    {
        var longest = 0f;
        foreach (var system in particles)
        {
            longest = Math.Max(longest, PlayTime(system));
            system.Time = 0;
            system.Play();
        }
        return longest;
    }

    static float PlayTime(Particles system) =>
        !system.Emitting ? system.Duration
        : system.Looping ? 0
        : system.StartDelay + (system.Rate > 0 ? Math.Max(system.Duration, system.Lifetime) : system.Lifetime);

    public static void StopEffect(SceneObject effect) => StopEffect([.. effect.GetAllBelow<Particles>()]);

    public static void StopEffect(Particles[] particles)
    {
        foreach (var system in particles)
        {
            if (!system.IsPlaying) continue;
            system.Stop();
            system.Clear();
        }
    }

    /// <summary>The object itself or the nearest one below it of that name.</summary>
    public static SceneObject? FindChildByName(SceneObject tr, string childName) => ByDepth(tr).FirstOrDefault(at => at.Name == childName);

    public static SceneObject? FindChildByTag(SceneObject tr, string tag) => ByDepth(tr).FirstOrDefault(at => at.Tag == tag);

    public static SceneObject[] FindChildByTags(SceneObject tr, string tag) => [.. ByDepth(tr).Where(at => at.Tag == tag)];

    static IEnumerable<SceneObject> ByDepth(SceneObject top)
    {
        var waiting = new Queue<SceneObject>([top]);
        while (waiting.TryDequeue(out var at))
        {
            foreach (var child in at.Children) waiting.Enqueue(child);
            yield return at;
        }
    }

    /// <summary>All whole numbers from the lower bound to the upper one, both included, in random order.</summary>
    public static int[] RandomRange(int minValue, int maxValue)
    {
        var pool = Enumerable.Range(minValue, Math.Max(maxValue - minValue + 1, 0)).ToList();
        var result = new int[pool.Count];
        for (var i = 0; i < result.Length; i++) result[i] = Dice.Take(pool);
        return result;
    }

    public static void SetSafeActive(SceneObject obj, bool active) => obj.Active = active;

    public static T[] CombineArrays<T>(params T[]?[] arrays) => [.. arrays.SelectMany(array => array ?? [])];

    /// <summary>Shuffles the list itself.</summary>
    public static T[]? RandomArrayElements<T>(T[]? array)
    {
        if (array is not { Length: > 1 }) return array;
        var old = (T[])array.Clone();
        var order = RandomRange(0, array.Length - 1);
        for (var i = 0; i < array.Length; i++) array[i] = old[order[i]];
        return array;
    }
}
