namespace Kelu.Game;

/// <summary>Stand-in for the connection to the social network.</summary>
public static class qzFBManager
{
    public static void Init() { }
}
