namespace Scamper.Game.Ads;

/// <summary>An endless horizontal strip of push entries that moves on by itself while it is left alone.</summary>
public abstract class PushStrip : Component
{
    public ScrollArea mScrollRect = null!;

    /// <summary>The item that is copied for each entry. Its size is the size of a page.</summary>
    public GamePushItem pushItemPrefab = null!;

    /// <summary>The idle seconds before the strip moves on, and how quickly it then eases.</summary>
    public float timeInterval = 2, moveSpeed = 1;

    /// <summary>From left to right.</summary>
    readonly List<SceneObject> itemList = [];

    /// <summary>The pages by which the content has travelled to the right.</summary>
    int firstIndex;

    /// <summary>The seconds since the last move or touch.</summary>
    float hasManulMoveStartTime;

    /// <summary>The x towards which the content eases, if any.</summary>
    float? target;

    bool lastManuldirRight = true, hasManulMove;

    protected List<InnerPushCombine> InnerPushCombinelist { get; set; } = [];

    /// <summary>Whether a finger on the screen stops the strip.</summary>
    protected abstract bool StopsUnderFinger { get; }

    bool needAutoMove => InnerPushCombinelist.Count > 1;
    float designWidth => pushItemPrefab.Owner.Get<Widget>()!.Size.X;
    SceneObject mContentRect => mScrollRect.Content!;

    /// <summary>Builds the items anew. Several entries get a second set of copies, which fills the gaps on both sides.</summary>
    public void SetScroller()
    {
        foreach (var item in itemList) item.DestroyNow();
        itemList.Clear();
        var count = InnerPushCombinelist.Count;
        for (var place = needAutoMove ? 1 - count : 0; place < (needAutoMove ? count + 1 : count); place++)
        {
            var item = pushItemPrefab.Owner.Copy(mContentRect);
            var entry = (place + count) % count;
            item.Name = $"{entry}";
            item.LocalPosition = new(place * designWidth, 0, 0);
            item.Active = true;
            item.Get<GamePushItem>()!.Show(InnerPushCombinelist[entry]);
            itemList.Add(item);
        }
        mScrollRect.Kind = needAutoMove ? ScrollKind.Free : ScrollKind.Elastic;
        mContentRect.LocalPosition = default;
        pushItemPrefab.Owner.Active = false;
        firstIndex = 0;
        target = null;
    }

    /// <summary>Moves an item from one end to the other when the content has travelled a page. True if an automatic move did so.</summary>
    public bool Move(bool manul)
    {
        var ahead = mContentRect.LocalPosition.X - firstIndex * designWidth;
        if (!needAutoMove || ahead <= designWidth / 2 && ahead >= designWidth * -1.5f) return false;
        var toRight = ahead > 0;
        var (item, neighbour) = toRight ? (itemList[^1], itemList[0]) : (itemList[0], itemList[^1]);
        item.LocalPosition = neighbour.LocalPosition + new Vector3(toRight ? -designWidth : designWidth, 0, 0);
        itemList.Remove(item);
        itemList.Insert(toRight ? 0 : itemList.Count, item);
        firstIndex += toRight ? 1 : -1;
        if (manul) lastManuldirRight = toRight;
        return !manul;
    }

    protected override void OnCreated() => mScrollRect.Moved += _ => Move(true);

    protected override void OnUpdate()
    {
        if (!needAutoMove) return;
        hasManulMove = StopsUnderFinger && Pointer.Held;
        if (hasManulMove)
        {
            target = null;
            hasManulMoveStartTime = 0;
        }
        else if ((hasManulMoveStartTime += Clock.Delta) >= timeInterval)
        {
            target = NextPage();
            hasManulMoveStartTime = 0;
        }
    }

    protected override void OnLateUpdate()
    {
        if (target is not { } goal || hasManulMove) return;
        mContentRect.LocalPosition = mContentRect.LocalPosition with { X = Maths.Lerp(mContentRect.LocalPosition.X, goal, Clock.Delta * moveSpeed) };
        Move(false);
    }

    /// <summary>One unit beyond the page after the nearest one, in the direction of the last drag.</summary>
    float NextPage()
    {
        var way = lastManuldirRight ? 1 : -1;
        return (MathF.Round(mContentRect.LocalPosition.X / designWidth) + way) * designWidth + way;
    }
}
