namespace Kelu.Game;

/// <summary>The game service's buttons, answering as they do while nobody is signed in.</summary>
public static class func_GCButton
{
    public static bool IsSignIn() => false;

    public static void SetViwe() { }
}
