namespace Scamper.Game.Core.Dormant;

/// <summary>Reads how far the device is tilted, here from the arrow keys, and can add a slow drift of its own.</summary>
public sealed class GravityController : Component
{
    public float inputScale = 2;

    /// <summary>The longest time in seconds before the drift takes another way.</summary>
    public float changeTime = 2;

    public RandomArea randomArea = new();
    public float failAngle = 45;
    public bool isOver = true;

    /// <summary>This frame's tilt, negated.</summary>
    public float curAngleValue;

    float currentTime, currentInputHoriz, targetOutsideHoriz, currentOutsideHoriz;

    protected override void OnStarted() => isOver = false;

    protected override void OnUpdate()
    {
        if (!isOver) curAngleValue = -getInputHoriz();
    }

    /// <summary>Eases the tilt towards the keys by one step for each call, and returns it.</summary>
    public float getInputHoriz() => currentInputHoriz += (-Keys.Horizontal * inputScale - currentInputHoriz) * 0.1f;

    public float getSwingValue() => getInputHoriz();

    /// <summary>Eases the drift towards its target by one step for each call, and returns it.</summary>
    public float getOutsideHoriz()
    {
        if (Clock.Time >= currentTime) changeHoriz();
        return currentOutsideHoriz += (targetOutsideHoriz + Dice.Range(-0.1f, 0.1f) - currentOutsideHoriz) * 0.01f;
    }

    public void changeHoriz()
    {
        currentTime = Clock.Time + Dice.Range(0, changeTime);
        targetOutsideHoriz = Dice.Range(randomArea.minValue, randomArea.maxValue);
    }

    public void restart()
    {
        currentInputHoriz = targetOutsideHoriz = currentOutsideHoriz = 0;
        isOver = false;
    }
}

/// <summary>How far the drift can go to either side.</summary>
public sealed class RandomArea
{
    public float minValue = -2, maxValue = 2;
}
