namespace Scamper.Game.UIKit;

/// <summary>A panel that asks yes or no, and for whose answer a payment may wait. Closing it answers no.</summary>
public interface IQuestion
{
    void OnClose();
}
