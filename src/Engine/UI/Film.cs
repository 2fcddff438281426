namespace Scamper.Engine;

/// <summary>Stands in for a video player. A film is a template in "Films" that is acted out on a canvas of its own, in front of all panels and
/// through scene changes, until its time is over or the player taps or presses Enter or Escape.</summary>
public sealed class Film : Component
{
    /// <summary>The time that is left. It is counted by frames, so that loading behind the film does not use it up unseen.</summary>
    public float Seconds = 2;

    /// <param name="file">The film's file name; its ending is ignored.</param>
    public static void PlayFullScreen(string file, Colour background)
    {
        if (Load(file) is not { } film) return;
        var screen = new SceneObject("Film") { Survives = true };
        screen.Add<Canvas>().Order = int.MaxValue;
        var backdrop = new SceneObject("Backdrop") { Parent = screen };
        var fill = backdrop.Add<Image>();
        fill.Size = Canvas.ScreenSize;
        fill.Colour = background;
        film.Copy(backdrop);
        backdrop.Add<PressArea>().Released += _ => screen.Destroy();
    }

    /// <summary>Plays a film inside a widget for as long as that is shown. Such a film has no <see cref="Film"/> component, and loops by itself.</summary>
    public static void PlayOn(Widget screen, string file) => Load(file)?.Copy(screen.Owner);

    static Template? Load(string file) => Content.Load<Template>("Films/" + Path.GetFileNameWithoutExtension(file));

    protected internal override void OnUpdate()
    {
        Seconds -= Clock.RealDelta;
        if (Seconds <= 0 || Keys.Released(Key.Enter) || Keys.Released(Key.Escape)) Owner.Root.Destroy();
    }
}
