/*
 * Gives static code such as GameHelper.MetaGame a way to the installed services, and expires
 * purchase requests on each update.
 */
namespace Scamper.Game.UIKit;

/// <summary>Holds the meta-game's implementation of <see cref="GameHelperInterface"/>.</summary>
public sealed class GameHelperManager : Component
{
    public static GameHelperManager? instance;

    public GameHelperInterface? mobbleUIInf { get; private set; }

    /// <summary>
    /// A later call replaces the earlier implementation.
    /// </summary>
    public void SetUIInterface(GameHelperInterface inf) => mobbleUIInf = inf;

    protected override void OnCreated() => instance = this;

    protected override void OnUpdate() => Purchase.ExpireRequest();
}
