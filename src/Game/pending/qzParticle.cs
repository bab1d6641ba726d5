namespace Kelu.Game;

/// <summary>Stand-in: there are no shared particle effects yet.</summary>
public static class qzParticle
{
    public static void SetLayer(SceneObject obj, int iLayer, bool bChildren) { }

    public static void SetScaleAll(SceneObject obj, float fScale) { }
}
