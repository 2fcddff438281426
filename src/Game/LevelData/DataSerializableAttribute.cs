namespace Scamper.Game.LevelData;

/// <summary>Says more about a stored field than its name and type do.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DataSerializableAttribute(string? editorName = null) : Attribute
{
    /// <summary>The field's name for authors.</summary>
    public readonly string? editorName = editorName;

    /// <summary>The key in the file, where it is not the field's name.</summary>
    public string? key;

    /// <summary>Builds the records of this field. Without it they are all of the field's own class, and authoring scenes do not show them.</summary>
    public Type? factory;

    /// <summary>Off: in authoring scenes the record stands on an object of its own.</summary>
    public bool inlineEditing = true;

    /// <summary>Off: authoring scenes show the list only while it holds something.</summary>
    public bool editable = true;

    public bool visible = true;
}

/// <summary>The field is stored only while another field of the record has a certain value.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class StoredWhenAttribute(string field, int value) : Attribute
{
    public string Field { get; } = field;
    public int Value { get; } = value;
}
