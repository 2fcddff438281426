namespace Scamper.Engine;

/// <summary>Something that is on or off and changes with each tap.</summary>
public sealed class Toggle : Touchable
{
    public bool On;

    /// <summary>What is shown only while it is on, and only while it is off.</summary>
    public SceneObject? ShownOn, ShownOff;

    /// <summary>The operation that a change by the player calls.</summary>
    public Handler? Change;

    /// <summary>Raised when the player changes the state.</summary>
    public event Action<bool>? Changed;

    internal override bool IsForTaps => true;

    internal override void OnTapped(Touch touch)
    {
        On = !On;
        Arrange();
        Change?.Call(Owner);
        Tell(Changed, On);
    }

    internal override void Arrange()
    {
        if (ShownOn.Alive()) ShownOn.Active = On;
        if (ShownOff.Alive()) ShownOff.Active = !On;
    }
}
