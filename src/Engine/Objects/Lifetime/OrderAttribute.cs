namespace Scamper.Engine;

/// <summary>Components of a lower order have their turn first in every phase of the frame; equal ones in the order of their creation.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
