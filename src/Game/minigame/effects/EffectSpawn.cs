using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>The ways in which effects load and copy their templates.</summary>
public static class EffectSpawn
{
    public const string Foreground = "foreground";

    public static SceneObject? Load(string path) => qzFileIO.LoadObjectOne(new QZ_FILE_PARA(path));

    public static SceneObject CopyAt(SceneObject template, Vector3 position, Vector3 angles = default) =>
        CopyUnder(template, null, position, angles);

    public static SceneObject CopyUnder(SceneObject template, SceneObject? parent, Vector3 position, Vector3 angles = default)
    {
        var copy = template.Copy(parent);
        (copy.LocalPosition, copy.LocalAngles) = (position, angles);
        return copy;
    }

    /// <summary>Gives a copy its parent and its place there, without changing how large it looks or how it is turned.</summary>
    [return: NotNullIfNotNull(nameof(copy))]
    public static SceneObject? Place(SceneObject? copy, SceneObject? parent, Vector3 position)
    {
        if (copy == null) return copy;
        if (parent != null) copy.SetParent(parent);
        copy.LocalPosition = position;
        return copy;
    }

    public static void ShowOn(SceneObject particles, eSYS_LAYER_DEF layer, bool inForeground)
    {
        qzParticle.SetLayer(particles, layer, true);
        if (inForeground) qzParticle.SetSortingLayer(particles, Foreground);
    }

    public static void Release(SceneObject? particles)
    {
        if (Given.Model(particles)) qzParticle.Release(particles);
    }

    /// <summary>The depth of effects on a flat layer, whose camera may look either way.</summary>
    public static float DepthOn(eSYS_LAYER_DEF layer) =>
        qzModel_Camera.IsCameraEngixType(layer) ? defineApl.Z_EFF : defineApl.LAST_Z_EFF;

    /// <summary>Where a flat camera shows the object, be it a model or a sprite.</summary>
    public static Vector3 SeenBy(Camera? camera2D, SceneObject obj) =>
        qzModel_Matrix.Get_ScreenTranseEx(camera2D, obj, qzModel_Matrix.Get_VectorBuff());

    public static bool HasPlayed(Animator? animator) => animator == null || qzModelAnim_Mecanim.IsEnd(animator, 0);
}
