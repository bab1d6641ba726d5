namespace Kelu.Game;

/// <summary>Stand-in: only what the loading facade asks for.</summary>
public sealed class qzSceneLoad_Bundle : Component
{
    public static string s_strFileName = "";

    public static void Release() { }
}
