namespace Scamper.Game.Platform.Dormant;

/// <summary>Receives one answer of a share: "1" for success.</summary>
public sealed class OnShareResult : Component
{
    public Action<bool>? callback;

    public void OnResult(string text)
    {
        (var once, callback) = (callback, null);
        Owner.Destroy();
        once?.Invoke(NumberText.ToInt(text) == 1);
    }

    protected override void OnCreated() => Owner.Survives = true;
}
