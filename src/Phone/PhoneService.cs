namespace Scamper.Phone;

/// <summary>Names the Java class whose methods a <see cref="PhoneService"/> offers.</summary>
[AttributeUsage(AttributeTargets.Class)]
sealed class ServesAttribute(string javaClass) : Attribute
{
    public string JavaClass => javaClass;
}

/// <summary>A part of a Java class. Its public methods are what the game can call, by the same name and argument types.</summary>
public abstract class PhoneService
{
    internal VirtualPhone Phone { get; set; } = null!;

    protected PhoneProfile Profile => Phone.Profile;
    protected Outbox Outbox => Phone.Outbox;
    protected PhoneScreen Screen => Phone.Screen;

    /// <summary>Runs once, when all services exist and before the game does.</summary>
    internal virtual void OnStarted() { }

    /// <summary>Answers a request that needs a server; offline with the empty text.</summary>
    /// <param name="answer">Runs when the reply is delivered, so that its changes are saved together with what the game makes of it.</param>
    protected void AskServer(string replyMethod, Func<string> answer, bool isReward = false) =>
        Outbox.Reply(Address.Of(replyMethod), Profile.Online ? answer : () => "", isReward ? () => false : null);
}
