namespace Scamper.Phone;

/// <summary>Where a message goes: a method of the components on a scene object.</summary>
public readonly record struct Address(string Object, string Method)
{
    static readonly string[] OnlinePlayReplies =
        ["onGotRechargeInfo", "OnGotPlayerBeatRat", "onGetChallengeRankData", "onGetSinglePKBaomingData", "onGetPKBaomingData", "onGotRankInfoData"];

    /// <summary>The address for a call that names only the method.</summary>
    public static Address Of(string method) => new(OnlinePlayReplies.Contains(method) ? "SDKLinkUI" : "Vantoro", method);

    /// <summary>A missing object is no error: the message is lost, as on a device.</summary>
    internal void Deliver(string text) => Scenes.Find(Object)?.Send(Method, text);
}
