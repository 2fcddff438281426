namespace Scamper.Engine;

/// <summary>Culls once a frame for each camera, and raises the visibility callbacks. Without a window only objects with such callbacks are culled.</summary>
internal static class Visibility
{
    static readonly List<SceneObject> Lost = [], Found = [];

    public static void Run()
    {
        Camera.All.PutInOrder(static camera => camera.Depth);
        foreach (var camera in Camera.All) camera.Cull(GpuResources.Ready);
        foreach (var view in MeshView.All)
        {
            var seen = view.SeenInFrame == Clock.Frame;
            if (seen == view.Seen) continue;
            view.Seen = seen;
            (seen ? Found : Lost).Add(view.Owner);
        }
        Tell(Lost, false);
        Tell(Found, true);
    }

    /// <summary>A view that is switched off is out of view. Its object's components are told in the next pass.</summary>
    public static void Lose(MeshView view)
    {
        if (view.Seen && view.Owner.WatchesVisibility) Lost.Add(view.Owner);
        view.Seen = false;
    }

    static void Tell(List<SceneObject> objects, bool seen)
    {
        // What the callbacks switch off is told in the next frame.
        var count = objects.Count;
        for (var i = 0; i < count; i++)
            objects[i].Tell(seen, static (component, seen) =>
            {
                if (seen) component.OnSeen();
                else component.OnUnseen();
            });
        objects.RemoveRange(0, count);
    }

    [GameStart]
    internal static void Clear()
    {
        Lost.Clear();
        Found.Clear();
    }
}
