namespace Scamper.Game.Obstacles;

public enum KeyframeAnimType { 行走循环, 行走循环加关键帧动画 }

/// <summary>Lets an obstacle act at a keyframe just when the runner arrives; the stored record tells the fields.</summary>
public sealed class KeyframeAnimAttribute
{
    public KeyframeAnimType keyframeAnimType;
    public int keyframe, totalFrame;
    public float time;
    public string? runAnimName, keyframeAnimName;
    public float playerSpeed;
    public int wayPointIndex;
    public float deltaDistance;
    public Vector3 position;
}
