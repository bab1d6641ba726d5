namespace Kelu.Engine;

/// <summary>Numbers meshes and textures, so that the window can tell cheaply whether it has seen one before.</summary>
internal static class LookIds
{
    static int s_last;

    public static int Next() => Interlocked.Increment(ref s_last);
}
