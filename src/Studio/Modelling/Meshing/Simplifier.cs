namespace Scamper.Studio;

/// <summary>Mesh simplification by edge collapse with quadric error metrics, which also weigh the vertex colours.</summary>
public sealed class Simplifier
{
    /// <summary>An error quadric: the sum of squared distances to a set of planes.</summary>
    struct Quadric
    {
        double xx, xy, xz, xd, yy, yz, yd, zz, zd, dd;

        public static Quadric Of(Vector3 normal, float distance, float weight)
        {
            double x = normal.X, y = normal.Y, z = normal.Z, d = distance;
            return new()
            {
                xx = x * x * weight, xy = x * y * weight, xz = x * z * weight, xd = x * d * weight, yy = y * y * weight,
                yz = y * z * weight, yd = y * d * weight, zz = z * z * weight, zd = z * d * weight, dd = d * d * weight,
            };
        }

        public static Quadric operator +(in Quadric a, in Quadric b) => new()
        {
            xx = a.xx + b.xx, xy = a.xy + b.xy, xz = a.xz + b.xz, xd = a.xd + b.xd, yy = a.yy + b.yy,
            yz = a.yz + b.yz, yd = a.yd + b.yd, zz = a.zz + b.zz, zd = a.zd + b.zd, dd = a.dd + b.dd,
        };

        public readonly double At(Vector3 p)
        {
            double x = p.X, y = p.Y, z = p.Z;
            return x * x * xx + y * y * yy + z * z * zz + dd + 2 * (x * y * xy + x * z * xz + y * z * yz + x * xd + y * yd + z * zd);
        }
    }

    readonly Vector3[] positions, colours;
    readonly float[] weights;
    readonly int[] triangles, versions;
    readonly List<int>[] around;
    readonly Quadric[] quadrics;
    readonly PriorityQueue<(int A, int B, int VersionA, int VersionB), double> edges = new();
    readonly float colourReach;

    /// <param name="weights">How much each vertex matters.</param>
    /// <param name="colourReach">The distance that counts as much as the whole way from black to white.</param>
    public Simplifier(MeshData mesh, float[] weights, float colourReach)
    {
        positions = [.. mesh.Positions];
        colours = [.. mesh.Colours];
        triangles = [.. mesh.Triangles];
        (this.weights, this.colourReach) = (weights, colourReach);
        versions = new int[positions.Length];
        quadrics = new Quadric[positions.Length];
        around = [.. positions.Select(_ => new List<int>(8))];
        Count = triangles.Length / 3;
        for (var t = 0; t < triangles.Length; t += 3)
        {
            var cross = Cross(t);
            var area = cross.Length();
            var normal = cross.Normalized();
            for (var corner = t; corner < t + 3; corner++)
            {
                around[triangles[corner]].Add(t);
                quadrics[triangles[corner]] += Quadric.Of(normal, -Vector3.Dot(normal, positions[triangles[t]]), area * weights[triangles[corner]]);
            }
        }
        for (var t = 0; t < triangles.Length; t += 3)
            for (var corner = 0; corner < 3; corner++)
                if (triangles[t + corner] is var a && triangles[t + (corner + 1) % 3] is var b && a < b) Offer(a, b);
    }

    /// <summary>How many triangles are left.</summary>
    public int Count { get; private set; }

    public void ReduceTo(int count)
    {
        while (Count > count && edges.TryDequeue(out var edge, out _))
            if (versions[edge.A] == edge.VersionA && versions[edge.B] == edge.VersionB) Collapse(edge.A, edge.B);
    }

    /// <summary>What is left, and which of the old vertices each new one stands for.</summary>
    public (MeshData Mesh, int[] Origins) Result()
    {
        var mesh = new MeshData();
        var origins = new List<int>();
        var places = new Dictionary<int, int>();
        for (var t = 0; t < triangles.Length; t += 3)
        {
            if (triangles[t] < 0) continue;
            for (var corner = t; corner < t + 3; corner++)
            {
                var vertex = triangles[corner];
                if (!places.TryGetValue(vertex, out var place))
                {
                    places[vertex] = place = origins.Count;
                    origins.Add(vertex);
                    mesh.Positions.Add(positions[vertex]);
                }
                mesh.Triangles.Add(place);
            }
        }
        return (mesh, [.. origins]);
    }

    void Offer(int a, int b) => edges.Enqueue((a, b, versions[a], versions[b]), Best(a, b).Cost);

    (double Cost, float Share) Best(int a, int b)
    {
        var sum = quadrics[a] + quadrics[b];
        var best = (Cost: double.MaxValue, Share: 0f);
        foreach (var share in (ReadOnlySpan<float>)[0.5f, 0, 1])
            if (sum.At(Maths.Lerp(positions[a], positions[b], share)) is var cost && cost < best.Cost) best = (cost, share);
        var length = Vector3.DistanceSquared(positions[a], positions[b]);
        var colour = Vector3.DistanceSquared(colours[a], colours[b]) * colourReach * colourReach;
        // The last term keeps triangles of about one size where nothing else decides.
        return (best.Cost + length * Math.Min(weights[a], weights[b]) * (colour + length * 0.002f), best.Share);
    }

    void Collapse(int a, int b)
    {
        var share = Best(a, b).Share;
        var place = Maths.Lerp(positions[a], positions[b], share);
        if (CommonNeighbours(a, b) != 2 || Folds(a, b, place) || Folds(b, a, place)) return;
        positions[a] = place;
        colours[a] = Maths.Lerp(colours[a], colours[b], share);
        weights[a] = Math.Max(weights[a], weights[b]);
        quadrics[a] += quadrics[b];
        versions[a]++;
        versions[b] = -1;
        foreach (var t in around[b])
        {
            if (triangles[t] < 0) continue;
            if (Has(t, a))
            {
                triangles[t] = -1;
                Count--;
                continue;
            }
            for (var corner = t; corner < t + 3; corner++)
                if (triangles[corner] == b) triangles[corner] = a;
            around[a].Add(t);
        }
        around[a].RemoveAll(t => triangles[t] < 0);
        foreach (var neighbour in Neighbours(a)) Offer(a, neighbour);
    }

    HashSet<int> Neighbours(int vertex)
    {
        var found = new HashSet<int>();
        foreach (var t in around[vertex])
            if (triangles[t] >= 0)
                for (var corner = t; corner < t + 3; corner++) found.Add(triangles[corner]);
        found.Remove(vertex);
        return found;
    }

    /// <summary>The link condition: more than two common neighbours would make the surface non-manifold.</summary>
    int CommonNeighbours(int a, int b)
    {
        var both = Neighbours(a);
        both.IntersectWith(Neighbours(b));
        return both.Count;
    }

    /// <summary>Whether moving a vertex would flip one of its triangles.</summary>
    bool Folds(int vertex, int other, Vector3 place)
    {
        var old = positions[vertex];
        foreach (var t in around[vertex])
        {
            if (triangles[t] < 0 || Has(t, other)) continue;
            var before = Cross(t).Normalized();
            positions[vertex] = place;
            var after = Cross(t).Normalized();
            positions[vertex] = old;
            if (Vector3.Dot(before, after) < 0.3f) return true;
        }
        return false;
    }

    bool Has(int t, int vertex) => triangles[t] == vertex || triangles[t + 1] == vertex || triangles[t + 2] == vertex;

    Vector3 Cross(int t)
    {
        var a = positions[triangles[t]];
        return Vector3.Cross(positions[triangles[t + 1]] - a, positions[triangles[t + 2]] - a);
    }
}
