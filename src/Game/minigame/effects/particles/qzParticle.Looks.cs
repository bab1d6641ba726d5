namespace Kelu.Game;

public sealed partial class qzParticle
{
    /// <summary>The colour of particles born from now on. With the tint it is mixed by <see cref="ParticleDye"/>.</summary>
    public static void ChangeColor(SceneObject? obj, Color32 in_colorParticle)
    {
        foreach (var emitter in Emitters(obj)) ParticleDye.Of(emitter).Body = in_colorParticle;
    }

    /// <summary>Our particles have one colour of their material, so this is the tint.</summary>
    public static void ChangeMaterialColor(SceneObject? obj, Color32 in_colorParticle) => ChangeTintColor(obj, in_colorParticle);

    public static void ChangeTintColor(SceneObject? obj, Color color)
    {
        foreach (var emitter in Emitters(obj)) ParticleDye.Of(emitter).Tint = color;
    }

    /// <summary>Shows the texture in place of the emitters' own sprites, as far as they share the first one's material.</summary>
    public static void SetTexture(SceneObject? obj, Texture? tex)
    {
        string? firstMaterial = null;
        foreach (var emitter in Emitters(obj))
        {
            if (emitter.Material.Name != (firstMaterial ??= emitter.Material.Name))
            {
                qzDebug.Warning("material invalid!!!");
                continue;
            }
            emitter.Sprites = [];
            emitter.Material.Texture = tex;
        }
    }

    public static void SetLayer(SceneObject? obj, eSYS_LAYER_DEF in_eLayer, bool in_isChangeChildren) =>
        SetLayer(obj, (int)in_eLayer, in_isChangeChildren);

    public static void SetLayer(SceneObject? obj, int in_iLayer, bool in_isChangeChildren)
    {
        if (!Exists(obj)) return;
        if (in_isChangeChildren) obj.SetLayerOfTree(in_iLayer);
        else obj.Layer = in_iLayer;
    }

    public static void SetSortingLayer(SceneObject? obj, eSYS_SORTING_LAYER_DEF in_eDef)
    {
        if (in_eDef == eSYS_SORTING_LAYER_DEF.eSL_DEFAULT) SetSortingLayer(obj, "Default");
        else if (in_eDef == eSYS_SORTING_LAYER_DEF.eSL_FOREGROUND) SetSortingLayer(obj, EffectSpawn.Foreground);
        else qzDebug.Warning("SortingLayer Name is none!!!");
    }

    public static void SetSortingLayer(SceneObject? obj, string in_sLayerName)
    {
        foreach (var emitter in Emitters(obj))
            emitter.SortingLayer = in_sLayerName == EffectSpawn.Foreground ? SortingLayer.Foreground : SortingLayer.Default;
    }
}
