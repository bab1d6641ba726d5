namespace Kelu.Game;

/// <summary>Stand-in: no web page is known.</summary>
public static class qzWebUrlTable
{
    public static string getCanvasUrl(string appName) => "";
}
