namespace Scamper.Game.Obstacles;

/// <summary>Whether touching an obstacle moves the camera for a while.</summary>
public enum CameraParamType { 无, 替换相机参数加自动恢复 }
