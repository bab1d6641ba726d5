namespace Kelu.Game;

// A switch to a missing shader leaves the materials as they are.
public static partial class qzModel_Material
{
    public static void SetShader(SceneObject? obj, Shader? shader) => SetShader(obj, 0, shader);

    public static void SetShader(SceneObject? obj, int iSlot, Shader? shader)
    {
        if (RendererWithSlot(obj, iSlot) is not { } renderer) return;
        if (shader is null) qzDebug.Warning($"There is no shader to give to {obj}.");
        Switch(renderer, iSlot, shader);
    }

    public static Shader? GetShader(SceneObject? obj, int iSlot = 0) =>
        RendererWithSlot(obj, iSlot)?.SharedMaterials[iSlot].Shader;

    public static void SetShaderAll(SceneObject? obj, Shader? shader, bool bSkipOutline = true) =>
        SwitchAll(obj, shader, forOutlines: bSkipOutline ? null : shader, textureName: null);

    /// <summary>Switches a model, or its materials that show the named texture, and makes its outlines opaque.</summary>
    public static void SetShaderAuto(SceneObject? obj, Shader? shader, string? strTexture = null) =>
        SwitchAll(obj, shader, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_OUTLINE), strTexture);

    /// <summary>Switches a model before a fade, and lets its outlines fade too.</summary>
    public static void SetShaderAuto_Alpha(SceneObject? obj, Shader? shader) =>
        SwitchAll(obj, shader, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_OUTLINE_TRANSPARENT), textureName: null);

    /// <summary>The one shader of all of a model's materials but its outlines; null if they differ.</summary>
    public static Shader? GetShaderAuto(SceneObject? obj)
    {
        Shader? shared = null;
        foreach (var renderer in Active<MeshRenderer>(obj))
        {
            foreach (var material in renderer.SharedMaterials)
            {
                if (IsOutline(renderer, material) || (shared ??= material.Shader) == material.Shader) continue;
                qzDebug.Warning("over shader");
                return null;
            }
        }
        return shared;
    }

    /// <summary>Hides a model's outline shells, whatever the flag says.</summary>
    public static void SetOutline_Active(SceneObject? obj, bool bActive)
    {
        foreach (var renderer in Active<MeshRenderer>(obj))
            if (IsOutline(renderer, renderer.SharedMaterial)) renderer.Object.Active = false;
    }

    static bool IsOutline(Renderer renderer, Material material) => IsOutlinePart(renderer) || IsOutLine(material);

    static void SwitchAll(SceneObject? obj, Shader? shader, Shader? forOutlines, string? textureName)
    {
        foreach (var renderer in Active<MeshRenderer>(obj))
        {
            for (int slot = 0; slot < renderer.SharedMaterials.Length; slot++)
            {
                var material = renderer.SharedMaterials[slot];
                if (IsOutline(renderer, material)) Switch(renderer, slot, forOutlines);
                else if (Shows(material, textureName, fullMatch: true)) Switch(renderer, slot, shader);
            }
        }
    }

    static void Switch(Renderer renderer, int slot, Shader? shader)
    {
        if (shader is not null) renderer.OwnMaterial(slot).Shader = shader;
    }
}
