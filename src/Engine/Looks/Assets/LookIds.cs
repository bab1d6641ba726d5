namespace Kelu.Engine;

/// <summary>Numbers meshes and textures, so that the window can tell cheaply whether it has seen one before.</summary>
internal static class LookIds
{
    private static int last;

    public static int Next() => Interlocked.Increment(ref last);
}
