/*
 * Declares the analytics events as virtual methods with empty bodies, which both subclasses
 * inherit unchanged. KRVControl.getAnalyImpl picks one at its first use and KRVSDK forwards events
 * to it, so an event ends here without effect.
 */
namespace Scamper.Game.Platform;

/// <summary>The platform's analytics events. Neither implementation of this edition sends any.</summary>
public abstract class IAnaly
{
    public virtual void Init() { }

    public virtual void SendLog(string category, string action, string label) { }

    public virtual void SendStreamEvent(string eventName, string param, bool newUserEvent) { }

    public virtual void SendViewCharges(string pageName, List<int> ids) { }

    public virtual void SendCallCharge(string pageName, int chargeId) { }

    public virtual void SendChargeSuccess(string pageName, int chargeId) { }

    public virtual void SendStreamEventJson(string eventName, string json, bool newUserEvent) { }
}

public sealed class Analy_Not : IAnaly;

public sealed class Analy_Editor : IAnaly;
