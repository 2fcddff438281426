using System.Runtime.InteropServices;

namespace Scamper.Engine;

/// <summary>An unordered set of the running components of a class, with constant-time adding and removing.</summary>
internal sealed class ActiveList<T> where T : Component
{
    readonly List<T> members = [];

    public Span<T>.Enumerator GetEnumerator() => CollectionsMarshal.AsSpan(members).GetEnumerator();

    public void Add(T member)
    {
        member.PlaceInList = members.Count;
        members.Add(member);
    }

    public void Remove(T member)
    {
        // The last one takes the free place.
        members[member.PlaceInList] = members[^1];
        members[^1].PlaceInList = member.PlaceInList;
        members.RemoveAt(members.Count - 1);
    }

    public void Clear() => members.Clear();
}
