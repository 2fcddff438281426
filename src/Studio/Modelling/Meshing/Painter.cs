namespace Scamper.Studio;

/// <summary>Colours a surface. Where a painted area ends, triangles are cut along its edge, so that it stays sharp however few they are.</summary>
public static class Painter
{
    public static void Paint(MeshData mesh, Shape piece, float step)
    {
        mesh.Colours.Clear();
        mesh.Colours.AddRange(mesh.Positions.Select(point => piece.At(point).Colour));
        foreach (var area in piece.Paints) new Stencil(mesh, area, point => piece.Nearest(point, step)).Cut();
    }

    sealed class Stencil(MeshData mesh, Shape area, Func<Vector3, Vector3> ontoSurface)
    {
        readonly List<float> depths = [.. mesh.Positions.Select(point => area.At(point).Distance)];
        readonly Dictionary<(int From, int To), int> cuts = [];

        public void Cut()
        {
            var old = mesh.Triangles.ToArray();
            var before = mesh.Positions.Count;
            mesh.Triangles.Clear();
            for (var t = 0; t < old.Length; t += 3) Cut(old[t], old[t + 1], old[t + 2]);
            for (var i = 0; i < before; i++)
                if (IsInside(i)) mesh.Colours[i] = area.At(mesh.Positions[i]).Colour;
        }

        void Cut(int a, int b, int c)
        {
            if (IsInside(a) == IsInside(b) && IsInside(b) == IsInside(c)) mesh.Triangles.AddRange([a, b, c]);
            else if (IsInside(b) == IsInside(c)) CutOff(a, b, c);
            else if (IsInside(a) == IsInside(c)) CutOff(b, c, a);
            else CutOff(c, a, b);
        }

        /// <summary>Cuts the first corner, which lies on another side than the rest, off its triangle.</summary>
        void CutOff(int tip, int b, int c)
        {
            mesh.Triangles.AddRange([tip, Edge(tip, b), Edge(tip, c)]);
            mesh.Triangles.AddRange([Edge(b, tip), b, c]);
            mesh.Triangles.AddRange([Edge(b, tip), c, Edge(c, tip)]);
        }

        bool IsInside(int vertex) => depths[vertex] < 0;

        /// <summary>The point where the edge of the area crosses a triangle's side, coloured as the end that it starts from.</summary>
        int Edge(int from, int to)
        {
            if (cuts.TryGetValue((from, to), out var known)) return known;
            // Both sides of the cut must find the very same point.
            var (a, b) = from < to ? (from, to) : (to, from);
            float low = 0, high = 1;
            for (var i = 0; i < 8; i++)
            {
                var middle = (low + high) / 2;
                if (area.At(At(middle)).Distance < 0 == IsInside(a)) low = middle;
                else high = middle;
            }
            var point = At(low);
            mesh.Colours.Add(IsInside(from) ? area.At(point).Colour : Maths.Lerp(mesh.Colours[a], mesh.Colours[b], low));
            mesh.Positions.Add(point);
            depths.Add(IsInside(from) ? -1 : 1);
            return cuts[(from, to)] = mesh.Positions.Count - 1;

            Vector3 At(float share) => ontoSurface(Maths.Lerp(mesh.Positions[a], mesh.Positions[b], share));
        }
    }
}
