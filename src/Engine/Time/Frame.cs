namespace Scamper.Engine;

/// <summary>One frame of the game: the one place that says what comes after what.</summary>
internal static class Frame
{
    static readonly CallList Starts = new(Callbacks.Start, static component => component.Start());
    static readonly CallList FixedSteps = new(Callbacks.FixedStep, static component => component.OnFixedStep());
    static readonly CallList Updates = new(Callbacks.Update, static component => component.OnUpdate());
    static readonly CallList LateUpdates = new(Callbacks.LateUpdate, static component => component.OnLateUpdate());

    /// <summary>Steps everything but the drawing, which is the host's.</summary>
    public static void Step(float seconds)
    {
        Clock.Advance(seconds);
        Scenes.TakeIn();
        JavaBridge.Step();
        InputQueue.Step();
        PanelTouches.Step();
        Starts.Run();
        TriggerPass.Run();
        Starts.Run();
        while (Clock.TakeFixedStep())
        {
            FixedSteps.Run();
            Starts.Run();
        }
        Updates.Run();
        Tween.RunAll();
        DelayedCall.RunAll();
        Routine.RunAll();
        ClipPlayer.StepAll();
        Starts.Run();
        LateUpdates.Run();
        Visibility.Run();
        DestroyQueue.Run();
        Mixer.Step();
        Settings.Save();
    }

    /// <summary>Registers an enabled component for its per-frame callbacks.</summary>
    public static void Join(Component component)
    {
        if (!component.HasStarted) Starts.Add(component);
        var callbacks = component.Callbacks.PerFrame;
        if ((callbacks & Callbacks.FixedStep) != 0) FixedSteps.Add(component);
        if ((callbacks & Callbacks.Update) != 0) Updates.Add(component);
        if ((callbacks & Callbacks.LateUpdate) != 0) LateUpdates.Add(component);
    }

    [GameStart]
    internal static void Clear()
    {
        foreach (var list in (ReadOnlySpan<CallList>)[Starts, FixedSteps, Updates, LateUpdates]) list.Clear();
    }
}
