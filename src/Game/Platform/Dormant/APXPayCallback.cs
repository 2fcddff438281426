namespace Scamper.Game.Platform.Dormant;

/// <summary>Turns a store's payment messages into events.</summary>
public sealed class APXPayCallback : Component
{
    public event Action<string>? OnSuccessEvt;

    /// <summary>Raised with the goods id and the store's message.</summary>
    public event Action<string, string>? OnFailEvt;

    public void OnSuccess(string goodsId)
    {
        Log.d("Pay OnSuccess");
        OnSuccessEvt?.Invoke(goodsId);
    }

    public void OnFail(string data)
    {
        Log.d("Pay OnFail : " + data);
        var failure = JsonExtension.ParseObject(data);
        OnFailEvt?.Invoke(failure.optString("goodsId"), failure.optString("msg"));
    }

    protected override void OnCreated() => Owner.Survives = true;
}
