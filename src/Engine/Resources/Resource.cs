namespace Scamper.Engine;

/// <summary>Something loaded from the content by its path and shared by all who use it.</summary>
public abstract class Resource
{
    public string Name { get; internal set; } = "";

    public override string ToString() => Name;
}

/// <summary>How a kind of resource is stored: its folder in the content, the endings of its files, and their reader.
/// Readers may run on any thread: what belongs to the graphics card is made at first use.</summary>
public interface IStored<out T> where T : Resource
{
    static abstract string Folder { get; }

    /// <summary>In the order in which they are tried.</summary>
    static abstract string[] Endings { get; }

    static abstract T Read(string file);
}
