namespace Scamper.Game.Core.Dormant;

/// <summary>How time is spread over a path: none of it before the last stretch, the same for each stretch, or by distance.</summary>
public enum ZeltoSplineTimeType { 空, 点, 距离 }

/// <summary>A smooth path through anchors, asked by time. Between two anchors stand two control points that follow from their neighbours.</summary>
public sealed class ZeltoSplineLogic
{
    const float LERP = 0.3f, LERP_ROT = 0.25f;

    public bool isClose, isLoop;
    public float duration = 1;
    public ZeltoSplineTimeType timeType = ZeltoSplineTimeType.距离;

    /// <summary>Anchor, control, control, anchor, and so on.</summary>
    public readonly List<ZeltoSplinePointVO> pointList = [];

    public void Init(bool isCloseVal, bool isLoopVal, float durationVal, ZeltoSplineTimeType timeTypeVal, SceneObject[] transList)
    {
        SetInitData(isCloseVal, isLoopVal, durationVal, timeTypeVal);
        if (transList.Length < 2) return;
        InitPointList(transList);
        AddPointTime();
    }

    public void SetInitData(bool isCloseVal, bool isLoopVal, float durationVal, ZeltoSplineTimeType timeTypeVal)
    {
        pointList.Clear();
        isClose = isCloseVal;
        isLoop = isLoopVal;
        duration = durationVal;
        timeType = timeTypeVal;
    }

    public void InitPointList(SceneObject[] transList) => InitPointList([.. transList.Select(trans => new ZeltoSplinePointVO(trans))]);

    public void InitPointList(ZeltoSplinePointVO[] points)
    {
        for (var i = 0; i < points.Length; i++)
        {
            var isEnd = !isClose && (i == 0 || i == points.Length - 1);
            if (isEnd) AddTransControl(points[i], points[i == 0 ? 1 : i - 1], i > 0);
            else AddTransControl(points[(i + points.Length - 1) % points.Length], points[i], points[(i + 1) % points.Length]);
        }
        if (!isClose) return;
        // A closed path ends with the segment that leads into the first anchor.
        pointList.Add(pointList[0]);
        pointList.RemoveAt(0);
        pointList.Add(new(pointList[0]));
    }

    /// <summary>Adds an inner anchor between the two control points that smooth the path there.</summary>
    public void AddTransControl(ZeltoSplinePointVO preVO, ZeltoSplinePointVO centerVO, ZeltoSplinePointVO lastVO)
    {
        var way = (lastVO.pos - preVO.pos).Normalized() * LERP;
        pointList.Add(Control(centerVO, preVO, centerVO.pos - way * Vector3.Distance(preVO.pos, centerVO.pos), LERP));
        pointList.Add(centerVO);
        pointList.Add(Control(centerVO, lastVO, centerVO.pos + way * Vector3.Distance(lastVO.pos, centerVO.pos), LERP));
    }

    /// <summary>Adds the first or the last anchor with its one control point.</summary>
    public void AddTransControl(ZeltoSplinePointVO centerVO, ZeltoSplinePointVO otherVO, bool lastPoint)
    {
        var control = Control(centerVO, otherVO, Maths.Lerp(centerVO.pos, otherVO.pos, LERP), LERP_ROT);
        pointList.Add(lastPoint ? control : centerVO);
        pointList.Add(lastPoint ? centerVO : control);
    }

    static ZeltoSplinePointVO Control(ZeltoSplinePointVO center, ZeltoSplinePointVO towards, Vector3 pos, float scaleBlend) => new()
    {
        pos = pos,
        quat = Maths.Lerp(center.quat, towards.quat, LERP_ROT),
        scale = Maths.Lerp(center.scale, towards.scale, scaleBlend),
    };

    public void AddPointTime()
    {
        pointList[0].distance = 0;
        pointList[0].time = 0;
        for (var i = 3; i < pointList.Count; i += 3)
            pointList[i].distance = pointList[i - 3].distance + Vector3.Distance(pointList[i].pos, pointList[i - 3].pos);
        var length = pointList[^1].distance;
        for (var i = 3; i < pointList.Count; i += 3)
            pointList[i].time = timeType switch
            {
                ZeltoSplineTimeType.距离 when length > 0 => duration / length * pointList[i].distance,
                ZeltoSplineTimeType.空 => pointList[i].time,
                _ => duration * i / (pointList.Count - 1),
            };
        pointList[^1].time = duration;
    }

    public Vector3 GetPos(float time) => At(time, point => point.pos, Maths.Lerp);

    public Quaternion GetRot(float time) => At(time, point => point.quat, Maths.Lerp);

    public Vector3 GetScale(float time) => At(time, point => point.scale, Maths.Lerp);

    T At<T>(float time, Func<ZeltoSplinePointVO, T> part, Func<T, T, float, T> blend)
    {
        if (isLoop) time %= duration;
        if (time <= pointList[0].time) return part(pointList[0]);
        if (time >= duration) return part(pointList[^1]);
        var end = 3;
        while (pointList[end].time < time) end += 3;
        float from = pointList[end - 3].time, u = (time - from) / (pointList[end].time - from);
        T a = part(pointList[end - 3]), b = part(pointList[end - 2]), c = part(pointList[end - 1]), d = part(pointList[end]);
        T ab = blend(a, b, u), bc = blend(b, c, u), cd = blend(c, d, u);
        return blend(blend(ab, bc, u), blend(bc, cd, u), u);
    }
}
