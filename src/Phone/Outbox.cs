namespace Scamper.Phone;

/// <summary>The messages on their way to the game. They are delivered between frames, oldest first, and never inside the call that asked.</summary>
public sealed class Outbox(VirtualPhone phone)
{
    /// <param name="Compose">Gives the text at delivery; null drops the message.</param>
    /// <param name="After">What has to be done before.</param>
    sealed record Message(Address To, Func<string?> Compose, double Due, Func<bool>? Repeats, Task? After);

    readonly List<Message> waiting = [];
    double lastReplyDue;

    public int Count => waiting.Count;

    /// <summary>Sends a message of the phone's own. The profile's manner of answering does not apply to it.</summary>
    public void Send(Address to, string text) => Send(to, () => text);

    /// <param name="compose">Runs at delivery; null drops the message.</param>
    public void Send(Address to, Func<string?> compose, float delay = 0) => waiting.Add(new(to, compose, Clock.Real + delay, null, null));

    /// <summary>Answers a request in the manner of the profile. Nothing is sent where the request names no method.</summary>
    /// <param name="compose">Runs at delivery, and only if the true answer is delivered.</param>
    /// <param name="mayRepeat">Asked after the first delivery by a phone that answers twice.</param>
    /// <param name="work">The seconds that this request takes beyond the usual. Later replies don't wait for it.</param>
    /// <param name="after">What has to be done before the reply. Later replies don't wait for it either.</param>
    public void Reply(Address to, Func<string> compose, Func<bool>? mayRepeat = null, float work = 0, Task? after = null)
    {
        var manner = phone.Profile.Answers;
        if (manner.Never || to.Method.Length == 0) return;
        // Replies never overtake each other, also when the delay has been shortened.
        lastReplyDue = Math.Max(lastReplyDue, Clock.Real + manner.Delay);
        waiting.Add(new(to, manner.Text is { } text ? () => text : compose, lastReplyDue + work, manner.Twice ? mayRepeat ?? (() => true) : null, after));
    }

    internal bool HasMessageFor(Address address) => waiting.Exists(message => message.To == address);

    internal void Deliver()
    {
        // Replies that are queued during this loop wait for the next frame.
        for (int place = 0, left = waiting.Count; left > 0; left--)
        {
            var message = waiting[place];
            if (message.Due > Clock.Real || message.After?.IsCompleted == false) place++;
            else
            {
                waiting.RemoveAt(place);
                Deliver(message);
            }
        }
    }

    static void Deliver(Message message)
    {
        try
        {
            if (message.Compose() is not { } text) return;
            message.To.Deliver(text);
            if (message.Repeats?.Invoke() == true) message.To.Deliver(text);
        }
        catch (Exception failure)
        {
            EngineLog.Failure(message.To, failure);
        }
    }
}
