using System.Xml.Linq;
using Scamper.Game.MapFlow;
using Scamper.Game.Obstacles;

namespace Scamper.Studio.Maps;

/// <summary>A road that parts in two. Its map draws the left way; the right one is the mirror image of that, with its floor, coins, obstacles and decorations.</summary>
static class Fork
{
    public const string Word = "fork", Crag = "Hazards/ForkCrag";

    /// <summary>The right way lies this far below the left one, so that the two floors don't flicker where they overlap.</summary>
    const float Dip = 0.04f;

    /// <summary>A gate leaves this much of the road's middle to the crag, and reaches so far out.</summary>
    const float GateFrom = 9.5f, GateTo = 40;

    /// <summary>The crag stands so far behind the gates, so that a runner who grazes a gate has taken it by then.</summary>
    const float CragBehind = 16;

    /// <summary>The road before a fork is straight, so the mirror is the plane x = 0.</summary>
    public static RoadPose Mirrored(RoadPose pose) => new(pose.Position with { X = -pose.Position.X }, -pose.Yaw);

    /// <summary>Adds the mirror image of all of a floor that lies beyond the fork.</summary>
    public static void AddRightWay(MeshData floor, RoadMap map)
    {
        var (first, fork) = (floor.Positions.Count, map.PoseAt(map.ForkAt!.Value).Position.Z);
        var beyond = floor.Triangles.Chunk(3).Where(corners => corners.Average(corner => floor.Positions[corner].Z) > fork).ToList();
        floor.Positions.AddRange([.. floor.Positions.Select(point => new Vector3(-point.X, point.Y - Dip, point.Z))]);
        floor.Normals.AddRange([.. floor.Normals.Select(normal => normal with { X = -normal.X })]);
        floor.Colours.AddRange([.. floor.Colours]);
        floor.Uvs.AddRange([.. floor.Uvs]);
        foreach (var corners in beyond) floor.Triangles.AddRange([first + corners[0], first + corners[2], first + corners[1]]);
    }

    /// <summary>The gates and paths of both ways, the second exit, and the crag between them.</summary>
    public static IEnumerable<XElement> Write(RoadMap map)
    {
        var (start, end) = map.Bends().Single();
        foreach (var way in (int[])[1, 2])
        {
            var guide = RoadTemplate.Guide(way);
            guide.Add(new XAttribute(nameof(StartSpline.isLockShift), "true"), new XAttribute(nameof(StartSpline.pathID), way));
            var gate = RoadTemplate.Gate();
            gate.SetAttributeValue(nameof(BoxCollider.Size), $"{XmlFields.Text(GateTo - GateFrom)} 200 4");
            gate.SetAttributeValue(nameof(BoxCollider.Centre), $"{XmlFields.Text((way * 2 - 3) * ((GateFrom + GateTo) / 2 - ObstaclePlans.LaneWidth))} 80 3.8");
            yield return RoadTemplate.At($"Way {way}", PoseOn(way, start), guide, gate);
            yield return RoadTemplate.PathAlong(map, way, start, end, along => PoseOn(way, along));
            yield return RoadTemplate.At($"Way {way} end", PoseOn(way, end), new XElement(nameof(EndSpline)), RoadTemplate.Gate());
        }
        yield return RoadTemplate.At("End2", PoseOn(2, map.Length));
        var crag = RoadTemplate.Contain(Crag, "Crag", new(map.PoseAt(start).Position + Maths.Forward * CragBehind, 0));
        crag.Add(new XElement(nameof(ForkDeadTrigger), ((int[])[1, 2]).Select(way => new XElement(nameof(ForkDeadTrigger.splines), $"#Way {way}"))));
        yield return crag;

        // A way starts in an outer lane, and reaches its own middle by the end of the bends.
        RoadPose PoseOn(int way, float along)
        {
            var left = map.PoseAt(along);
            left = left with { Position = left.Beside(-ObstaclePlans.LaneWidth * MathF.Max(0, 1 - (along - start) / (end - start))) };
            return way == 1 ? left : Mirrored(left);
        }
    }
}
