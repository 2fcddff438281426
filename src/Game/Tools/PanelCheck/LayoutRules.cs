/*
 * Judges one panel and yields a line of text for each finding. The constructor collects the
 * visible widgets once, in painting order, so an instance describes the panel as it stood then,
 * and widgets must be settled before it is made. OfButtons and OfLooks measure with Box and pass
 * most results through Breaks, which drops those that an Exempt on the object or an ancestor
 * excuses. Unset fields and missing letters bypass Breaks and cannot be excused.
 */
using System.Reflection;

namespace Scamper.Game.Tools;

/// <summary>The rules of the panel check that are judged by looking at one panel as it stands.</summary>
sealed class LayoutRules(SceneObject panel)
{
    /// <summary>
    /// Rounding is taken off both minimums, so a button of 63.5 passes and one of 63.4 is reported.
    /// </summary>
    const float SmallestButton = 64, SmallestLetter = 18, Rounding = 0.5f, Faintest = 0.05f;

    /// <summary>The images and texts that can be seen, in the order of painting.</summary>
    readonly List<Widget> visible = panel.GetAllBelow<Widget>()
        .FindAll(widget => widget is Image or Label { Text.Length: > 0 } && widget.Enabled && IsShown(widget.Owner));

    /// <summary>The buttons, toggles and fields that a player sees, or can scroll to.</summary>
    public static List<Touchable> ButtonsOf(SceneObject panel) =>
        panel.GetAllBelow<Touchable>().FindAll(touchable => touchable is Button or Toggle or InputField && IsShown(touchable.Owner));

    /// <summary>
    /// Callers build the text even when nothing is broken, which is why theirs must cope with a
    /// null plate or other label.
    /// </summary>
    public static IEnumerable<string> Breaks(SceneObject at, PanelRules rule, bool isBroken, string what) =>
        isBroken && !Exempt.Is(at, rule) ? [$"{PathOf(at)} {what} [{rule}]"] : [];

    public IEnumerable<string> OfButtons() => ButtonsOf(panel).SelectMany(button =>
    {
        // A button without a widget of its own counts as size zero and so breaks the Small rule.
        var size = button.Owner.Get<Widget>() is { } widget ? Box.Of(widget).Size : default;
        // The tap is tested only for a running button whose position lies within its scroll area,
        // as others cannot be expected to answer.
        return Breaks(button.Owner, PanelRules.Small, MathF.Min(size.X, size.Y) < SmallestButton - Rounding, $"is only {size.X:F0} × {size.Y:F0}").Concat(
            Breaks(button.Owner, PanelRules.Covered, button.Running && !IsScrolledAway(button.Owner) && !button.IsReachable, "is not reached by a tap"));
    });

    public IEnumerable<string> OfLooks() =>
        [.. UnsetFields(), .. visible.OfType<Image>().SelectMany(OfImage), .. visible.OfType<Label>().SelectMany(OfText)];

    IEnumerable<string> UnsetFields()
    {
        // The nullable annotations decide what must be set: a null in a field declared Label is
        // reported, one in a field declared Model? is not.
        var nullability = new NullabilityInfoContext();
        return
            from component in panel.GetAllBelow<Component>(inactiveToo: true)
            from field in component.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
            where field.GetValue(component) is null && nullability.Create(field).ReadState == NullabilityState.NotNull
            select $"{PathOf(component.Owner)} leaves {component.GetType().Name}.{field.Name} unset";
    }

    static IEnumerable<string> OfImage(Image image)
    {
        var box = Box.Of(image);
        // An image may lie inside the screen or cover it entirely, as a backdrop does; only one
        // that does neither is outside.
        return Breaks(image.Owner, PanelRules.Blank, image.Picture is null && image.Colour == Colour.White, "has no picture")
            .Concat(Leaves(image.Owner, !box.Holds(Box.Screen) && !Box.Screen.Holds(box)));
    }

    IEnumerable<string> OfText(Label label)
    {
        var at = label.Owner;
        var lines = Box.LinesOf(label);
        var says = $"\"{label.Text}\"";
        // The scale counts too: size 20 at scale 0.8 is 16, below the 17.5 that passes.
        var letters = label.ShownFontSize * MathF.Abs(at.Scale.Y);
        // Widgets before the label are painted beneath it, and the last match is the plate
        // directly under the text.
        var plate = visible.Take(visible.IndexOf(label)).LastOrDefault(widget => IsPlateUnder(widget, label));
        // Only earlier labels are searched, so an overlap is reported at the later text and not a
        // second time at the earlier one.
        var other = visible.Take(visible.IndexOf(label)).OfType<Label>().FirstOrDefault(earlier => LiesUnder(earlier, label, lines));
        var spill = label.TextSize - label.Extent;
        return
        [
            .. Breaks(at, PanelRules.Small, letters < SmallestLetter - Rounding, $"{says} is only of size {letters:F0}"),
            .. Breaks(at, PanelRules.Overflow, MathF.Max(spill.X, spill.Y) > Rounding, $"{says} leaves its label"),
            .. Breaks(at, PanelRules.Overflow, plate is not null && !lines.TrueForAll(Box.Of(plate).Holds), $"{says} leaves its plate {plate?.Owner.Name}"),
            .. Breaks(at, PanelRules.Overlap, other is not null && !Exempt.Is(other.Owner, PanelRules.Overlap), $"{says} lies over \"{other?.Text}\""),
            .. Leaves(at, !lines.TrueForAll(Box.Screen.Holds)),
            .. label.MissingLetters is { Length: > 0 } missing ? [$"{PathOf(at)} holds \"{missing}\", which the font lacks"] : Array.Empty<string>(),
        ];
    }

    /// <summary>
    /// Content of a scroll area may stand outside the canvas, since scrolling can bring it in.
    /// </summary>
    static IEnumerable<string> Leaves(SceneObject at, bool isOutside) =>
        Breaks(at, PanelRules.Outside, isOutside && at.GetAbove<ScrollArea>() is null, "stands outside the canvas");

    /// <summary>A plate is a stretched picture or a plain colour. Only one that scrolls with a text bounds it.</summary>
    static bool IsPlateUnder(Widget widget, Label label) =>
        Covers(widget, label) && widget.Owner.GetAbove<ScrollArea>() == label.Owner.GetAbove<ScrollArea>();

    /// <summary>
    /// The centre of the first line is enough to make an image the plate, so that lines running
    /// over its edge can still be reported against it.
    /// </summary>
    static bool Covers(Widget widget, Label label) =>
        widget is Image image && (image.Picture is null || image.Picture.Borders != default) && Box.Of(image).Holds(Box.LinesOf(label)[0].Centre);

    /// <summary>Whether an earlier text shows through a later one: no plate between them hides it, and neither is clipped away.</summary>
    bool LiesUnder(Label earlier, Label later, List<Box> lines)
    {
        // Holds the boxes of the scroll areas around either text, and is empty when neither
        // scrolls, in which case the clip test passes.
        var clips = new[] { earlier, later }.Select(label => label.Owner.GetAbove<ScrollArea>()?.Owner.Get<Widget>()).OfType<Widget>().Select(Box.Of);
        // Both lines must show within each clip. The range searched for a hiding plate begins with
        // the earlier label itself, which does no harm because Covers accepts only images.
        return Box.LinesOf(earlier).Exists(under =>
                lines.Exists(over => under.Overlaps(over) && clips.All(clip => clip.Overlaps(under) && clip.Overlaps(over))))
            && !visible[visible.IndexOf(earlier)..visible.IndexOf(later)].Exists(widget => Covers(widget, earlier));
    }

    /// <summary>
    /// Tests the object's position, not its whole box; outside a scroll area the answer is false.
    /// </summary>
    static bool IsScrolledAway(SceneObject at) => at.GetAbove<ScrollArea>()?.Owner.Get<Widget>() is { } area && !Box.Of(area).Holds(at.Position.AsVector2());

    /// <summary>
    /// The threshold is squared because two scales are multiplied: 0.04 on both axes gives 0.0016,
    /// below 0.0025, and hides the object.
    /// </summary>
    static bool IsShown(SceneObject at) => AlphaOf(at) > Faintest && MathF.Abs(at.Scale.X * at.Scale.Y) > Faintest * Faintest;

    /// <summary>
    /// Alphas multiply up to the root, so 0.08 under a parent of 0.5 gives 0.04 and counts as
    /// hidden. An object without an enabled widget contributes 1.
    /// </summary>
    static float AlphaOf(SceneObject? at) => at is null ? 1 : (at.Get<Widget>() is { Enabled: true } widget ? widget.Alpha : 1) * AlphaOf(at.Parent);

    /// <summary>The names from the panel's template down to the object.</summary>
    static string PathOf(SceneObject at) => at.ToString().Split('/', 3)[^1].Replace("(Clone)", "");
}
