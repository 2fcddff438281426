/*
 * Gives out one shared interpolator for each curve type; they keep nothing between calls, so one
 * of each is enough.
 */
namespace Scamper.Game.Track;

public static class WaypointInterpolatorFactory
{
    static readonly WaypointInterpolator
        cspline = new WaypointInterpolatorCubicHermitSpline(),
        lineal = new WaypointInterpolatorLineal(),
        decasteljau = new WaypointInterpolatorDeCasteljau(),
        circle = new WaypointInterpolatorCircle();

    /// <summary>
    /// A number that names no type gives straight runs, as 直线 does.
    /// </summary>
    public static WaypointInterpolator GetInterpolator(WaypointInterpolatorType type) => type switch
    {
        WaypointInterpolatorType.三次插值样条曲线 => cspline,
        WaypointInterpolatorType.贝塞尔曲线 => decasteljau,
        WaypointInterpolatorType.圆弧曲线 => circle,
        _ => lineal,
    };
}
