using static Kelu.Game.eRENDER_KIND_DEF;

namespace Kelu.Game;

/// <summary>Tells what an object draws, and puts cameras and light back at a scene change.</summary>
public static class qzModel_Render
{
    /// <param name="bLine">Whether lines count as models.</param>
    public static eRENDER_KIND_DEF GetRenderKind(SceneObject? obj, bool bLine = false)
    {
        bool any = false, sprites = false, models = false;
        foreach (var renderer in new FoundInTree<Renderer>(obj, includeInactive: false))
        {
            any = true;
            if (renderer is SpriteRenderer) sprites = true;
            else if (bLine || renderer is not LineRenderer) models = true;
        }
        if (!any) return eRENDER_KIND_NONE;
        if (!sprites) return eRENDER_KIND_MODEL;
        return models ? eRENDER_KIND_MODEL_AND_SP : eRENDER_KIND_SPRITE;
    }

    public static void ResetRender()
    {
        qzModel_Camera.ResetCamera();
        SetLight();
    }

    public static void SetLight() =>
        Lighting.Ambient = new(Lighting.NeutralAmbient, Lighting.NeutralAmbient, Lighting.NeutralAmbient, Lighting.Ambient.A);
}
