namespace Scamper.Game.UIKit;

/// <summary>Gives a text field the keys for as long as its panel is on top, so that nothing typed is lost. In the TV edition the player chooses the
/// field first, since the arrows and Enter are his only way on.</summary>
public sealed class FieldFocus : Component
{
    public InputField field = null!;

    protected override void OnLateUpdate()
    {
        var panels = UIManager.instance!;
        if (panels.GetTopPanel() != panels.GetContainerPanel(Owner)) field.Blur();
        else if (!GameHelper.IsIptv) field.Focus();
    }
}
