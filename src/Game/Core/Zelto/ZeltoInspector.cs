/*
 * Attributes that attach editor hints to fields, as ZeltoMonoRotation and ZeltoUVAnim do for their
 * speeds; each subclass passes its kind to the base and adds its own texts, if it has any.
 */
namespace Scamper.Game.Core;

/// <summary>
/// BOX_START and BOX_END carry no text, so the base attribute can be used with them directly.
/// </summary>
public enum ZeltoInspectorType { NONE, LABEL, TAG, BUTTON, HIDE, BOX_START, BOX_END }

/// <summary>What an editor shows beside a field.</summary>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
public class ZeltoInspector(ZeltoInspectorType type) : Attribute
{
    public readonly ZeltoInspectorType m_inspectorType = type;
}

public sealed class ZeltoInspectorLabel(string label = "") : ZeltoInspector(ZeltoInspectorType.LABEL)
{
    public readonly string m_label = label;
}

public sealed class ZeltoInspectorTag(string tag = "") : ZeltoInspector(ZeltoInspectorType.TAG)
{
    public readonly string m_tag = tag;
}

/// <summary>A button that calls the named operation.</summary>
public sealed class ZeltoInspectorButton(string label = "", string method = "") : ZeltoInspector(ZeltoInspectorType.BUTTON)
{
    public readonly string m_label = label, m_method = method;
}

public sealed class ZeltoInspectorHide() : ZeltoInspector(ZeltoInspectorType.HIDE);
