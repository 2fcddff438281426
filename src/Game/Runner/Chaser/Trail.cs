namespace Scamper.Game.Runner;

/// <summary>The trail of the road's middle behind the runner, across any kind of road and joint.</summary>
sealed class Trail
{
    const float Step = 2;

    /// <summary>A longer move within one frame is a teleport, and restarts the trail.</summary>
    const float LongestStep = 40;

    readonly Vector3[] points = new Vector3[128];
    int count, newest;
    Vector3 head;

    /// <summary>Appends a point, and returns its distance from the last one.</summary>
    public float Append(Vector3 place)
    {
        var way = Vector3.Distance(place, head);
        head = place;
        if (count > 0 && way < LongestStep)
        {
            if (Vector3.Distance(place, points[newest]) >= Step) Keep(place);
            return way;
        }
        count = 0;
        Keep(place);
        return 0;
    }

    void Keep(Vector3 place)
    {
        newest = (newest + 1) % points.Length;
        points[newest] = place;
        count = Math.Min(count + 1, points.Length);
    }

    /// <summary>The point at a distance behind the trail's head; false if the trail is shorter.</summary>
    public bool Find(float behind, out Vector3 place)
    {
        place = head;
        for (var i = 0; i < count; i++)
        {
            var next = points[(newest - i + points.Length) % points.Length];
            var way = Vector3.Distance(place, next);
            if (way >= behind)
            {
                place = Maths.MoveTowards(place, next, behind);
                return true;
            }
            behind -= way;
            place = next;
        }
        return false;
    }
}
