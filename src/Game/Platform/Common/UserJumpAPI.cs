namespace Scamper.Game.Platform;

/// <summary>Opens the privacy policy and the user agreement.</summary>
public static class UserJumpAPI
{
    public static void jumpUserprivacyPage() => AndroidHelperInner.CommonAPI?.Call("jumpUserprivacyPage");

    public static void jumpUserServerPage() => AndroidHelperInner.CommonAPI?.Call("jumpUserServerPage");
}
