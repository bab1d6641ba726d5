/*
 * Reads and changes the colour, alpha and rim of an object's renderers. Bulk changes pair a
 * Recolor rule with a given colour and take one of two paths. RecolorWhole also reaches inactive
 * objects and filters by part of a name; RecolorByKind takes the active renderers, or a list from
 * the caller, and first settles whether the object counts as a model. Both end either in
 * RecolorMaterials or in a sprite's own colour. Queries read shared materials, so that only writes
 * make a renderer take its own copy.
 */
using static Kelu.Game.eRENDER_KIND_DEF;

namespace Kelu.Game;

public static partial class qzModel_Material
{
    /// <summary>What the colour queries by material name answer when there is no such material.</summary>
    public static readonly Color QZ_COL_NULL = new(-1, -1, -1);

    /// <summary>Makes a new colour from the present one and a given one.</summary>
    delegate Color Recolor(Color present, Color given);

    static readonly Recolor Replace = (_, given) => given;
    /// <summary>
    /// Works on the present colour, so repeated calls add up: 0.5 applied twice leaves a quarter.
    /// The other three rules give the same result however often they are applied.
    /// </summary>
    static readonly Recolor Multiply = (present, given) => present * given;
    static readonly Recolor KeepAlpha = (present, given) => given.WithAlpha(present.A);
    static readonly Recolor TakeAlpha = (present, given) => present.WithAlpha(given.A);

    /// <summary>
    /// Alpha is not compared, so a null colour is still recognised after its alpha has been
    /// changed.
    /// </summary>
    public static bool IsNullColor(Color col) => col is { R: -1, G: -1, B: -1 };

    public static void SetColor(SceneObject? obj, Color col) => SetColor(obj, 0, col);

    /// <summary>
    /// Reaches only the object's own renderer, not its children. A missing object or slot is warned
    /// about and a missing renderer is passed over silently; in each case nothing is set.
    /// </summary>
    public static void SetColor(SceneObject? obj, int iSlot, Color col) =>
        RendererWithSlot(obj, iSlot)?.OwnMaterial(iSlot).Color = col;

    /// <summary>
    /// Answers default on failure, not QZ_COL_NULL, so IsNullColor does not detect a missing slot
    /// here.
    /// </summary>
    public static Color GetColor(SceneObject? obj, int iSlot = 0) =>
        RendererWithSlot(obj, iSlot)?.SharedMaterials[iSlot].Color ?? default;

    public static Color GetColor(SceneObject? obj, string strMaterial) => FirstCalled(obj, strMaterial)?.Color ?? QZ_COL_NULL;

    /// <summary>Darkens or brightens everything, active or not.</summary>
    public static void SetColor_AllRendersEx(SceneObject? obj, float fPer) =>
        RecolorWhole(obj, "", Multiply, new(fPer, fPer, fPer));

    public static void SetColor_AllRendersEx(SceneObject? obj, Color col) => RecolorWhole(obj, "", Replace, col);

    /// <summary>
    /// Only the colour channels of the product count, because KeepAlpha puts the present alpha
    /// back. A half-faded part stays half faded.
    /// </summary>
    public static void SetColor_AllRendersEx(SceneObject? obj, Color col, float fPer) =>
        RecolorWhole(obj, "", KeepAlpha, col * fPer);

    /// <summary>Colours the materials whose names contain the text, and the sprites whose objects' names do.</summary>
    public static void SetColor_AllRendersEx(SceneObject? obj, string strMaterial, Color col) =>
        RecolorWhole(obj, strMaterial, Replace, col);

    /// <summary>
    /// The zeros are never used: TakeAlpha reads only the alpha of the given colour.
    /// </summary>
    public static void SetAlpha_AllRendersEx(SceneObject? obj, float fAlpha) =>
        RecolorWhole(obj, "", TakeAlpha, new(0, 0, 0, fAlpha));

    /// <summary>
    /// The first match in the tree decides. If nothing matches, the answer is red with a warning,
    /// which IsNullColor does not recognise.
    /// </summary>
    public static Color GetColor_AllRendersEx(SceneObject? obj, string strMaterial = "")
    {
        foreach (var renderer in Whole<Renderer>(obj))
        {
            if (renderer is SpriteRenderer sprite)
            {
                // A sprite is judged by its object's name and its own colour; its materials are
                // never looked at.
                if (sprite.Object.Name.Contains(strMaterial)) return sprite.Color;
                continue;
            }
            foreach (var material in renderer.SharedMaterials)
                if (material.Name.Contains(strMaterial)) return material.Color;
        }
        qzDebug.Warning($"{obj} has nothing with a colour.");
        return new(1, 0, 0);
    }

    /// <summary>Colours the active models or the active sprites; of an object that has both, only the sprites.</summary>
    public static void SetColor_AllRenders(SceneObject? obj, Color col) => RecolorByKind(obj, Replace, col);

    /// <summary>
    /// Here the object only decides the kind. The listed renderers are coloured even if they are
    /// inactive or lie outside its tree.
    /// </summary>
    public static void SetColor_AllRenders(SceneObject? obj, IReadOnlyList<Renderer> renderers, Color col) =>
        RecolorByKind(obj, renderers, Replace, col);

    /// <summary>
    /// Compares the whole name, apart from a copy mark, and only with each renderer's
    /// SharedMaterial. A matching sprite has its material coloured, not the sprite itself.
    /// </summary>
    public static void SetColor_AllRenders(SceneObject? obj, string strMaterial, Color col)
    {
        foreach (var renderer in Active<Renderer>(obj))
            if (IsCalled(renderer.SharedMaterial, strMaterial)) renderer.Material.Color = col;
    }

    /// <summary>Fades the active models or the active sprites; of an object that has both, only the sprites.</summary>
    public static void SetAlpha_AllRenders(SceneObject? obj, float fAlpha) => RecolorByKind(obj, TakeAlpha, new(0, 0, 0, fAlpha));

    public static void SetAlpha_AllRenders(SceneObject? obj, IReadOnlyList<Renderer> renderers, float fAlpha) =>
        RecolorByKind(obj, renderers, TakeAlpha, new(0, 0, 0, fAlpha));

    public static void SetRimColor_AllRenders(SceneObject? obj, string strMaterial, Color col)
    {
        foreach (var renderer in Active<Renderer>(obj))
            if (IsCalled(renderer.SharedMaterial, strMaterial)) renderer.Material.RimColor = col;
    }

    public static Color GetRimColor_AllRenders(SceneObject? obj, string strMaterial) =>
        FirstCalled(obj, strMaterial)?.RimColor ?? QZ_COL_NULL;

    /// <summary>
    /// Unlike the rim colour, this matches part of a name, so "skin" also reaches a material called
    /// "skin_arm".
    /// </summary>
    public static void SetRimPower(SceneObject? obj, string strMaterial, float fPower)
    {
        foreach (var renderer in Active<Renderer>(obj))
            if (renderer.SharedMaterial.Name.Contains(strMaterial)) renderer.Material.RimPower = fPower;
    }

    /// <summary>
    /// Hands out the shared material itself, so callers must only read from it; a write would
    /// bypass the renderer's own copy.
    /// </summary>
    static Material? FirstCalled(SceneObject? obj, string name)
    {
        foreach (var renderer in Active<Renderer>(obj))
            if (IsCalled(renderer.SharedMaterial, name)) return renderer.SharedMaterial;
        return null;
    }

    /// <summary>
    /// An empty filter lets everything pass, as every name contains the empty text.
    /// </summary>
    static void RecolorWhole(SceneObject? obj, string filter, Recolor recolor, Color given)
    {
        foreach (var renderer in Whole<Renderer>(obj))
        {
            if (renderer is not SpriteRenderer sprite) RecolorMaterials(renderer, filter, recolor, given);
            else if (sprite.Object.Name.Contains(filter)) sprite.Color = recolor(sprite.Color, given);
        }
    }

    static void RecolorByKind(SceneObject? obj, Recolor recolor, Color given)
    {
        bool asModel = IsColoredAsModel(obj);
        foreach (var renderer in Active<Renderer>(obj)) RecolorOne(renderer, asModel, recolor, given);
    }

    static void RecolorByKind(SceneObject? obj, IReadOnlyList<Renderer> renderers, Recolor recolor, Color given)
    {
        bool asModel = IsColoredAsModel(obj);
        // Null entries are skipped, so a list kept by the caller may have gaps.
        for (int i = 0; i < renderers.Count; i++)
            if (renderers[i] != null) RecolorOne(renderers[i], asModel, recolor, given);
    }

    static bool IsColoredAsModel(SceneObject? obj)
    {
        var kind = qzModel_Render.GetRenderKind(obj);
        // An object with both models and sprites, or with neither, is reported here too and then
        // handled as sprites.
        if (kind is not (eRENDER_KIND_MODEL or eRENDER_KIND_SPRITE)) qzDebug.Error("Render Kind is Invalid!!!");
        return kind == eRENDER_KIND_MODEL;
    }

    static void RecolorOne(Renderer renderer, bool asModel, Recolor recolor, Color given)
    {
        // When the object is not coloured as a model, renderers other than sprites are left
        // untouched.
        if (asModel) RecolorMaterials(renderer, "", recolor, given);
        else if (renderer is SpriteRenderer sprite) sprite.Color = recolor(sprite.Color, given);
    }

    static void RecolorMaterials(Renderer renderer, string filter, Recolor recolor, Color given)
    {
        for (int slot = 0; slot < renderer.SharedMaterials.Length; slot++)
        {
            var present = renderer.SharedMaterials[slot];
            // The copy is requested only after the name has matched, so materials that are
            // filtered out stay shared.
            if (present.Name.Contains(filter)) renderer.OwnMaterial(slot).Color = recolor(present.Color, given);
        }
    }
}
