namespace Scamper.Game.Platform;

public delegate void OnPayHandleResult(int resultCode, int charId, int price);

/// <summary>Receives the payment SDK's results. They carry only a code, never the charge.</summary>
public sealed class JavaInterface : Component
{
    public static JavaInterface self = null!;

    public static event OnPayHandleResult? OnPayResultHandle;

    /// <summary>A text that is no integer counts as 0, a failure.</summary>
    public void handleResult(string result)
    {
        var code = NumberText.ToInt(result);
        Log.d($"handleResult|||||||||||||||| : {result}__{code}__{OnPayResultHandle}");
        OnPayResultHandle?.Invoke(code, -1, -1);
    }

    public void testSuccess(int chargeId) => Owner.Send(nameof(handleResult), "1");

    protected override void OnCreated()
    {
        self = this;
        Owner.Survives = true;
    }

    [GameStart]
    internal static void Reset() => OnPayResultHandle = null;
}
