/*
 * Spawns ripple particles at a place local to their parent. Load builds the file name from the
 * type, and Entry copies the template and attaches this component, which records type and colour.
 * The short Entry fills in the defaults and passes on to the long one.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

public enum eEFF_RIPPLE_TYPE { _00_00, MAX }

public enum eEFF_RIPPLE_COLOR { DEF, MAX }

public enum eEFF_RIPPLE_MOVE_PAT { DEF, MAX }

/// <summary>Rings that spread on a liquid.</summary>
public sealed class effPT_Ripple_EX : Component
{
    public eEFF_RIPPLE_TYPE m_eTypeData;
    public eEFF_RIPPLE_COLOR m_eRippleColor;

    public static SceneObject? Load(eEFF_RIPPLE_TYPE type) => ParticleFamily.Load($"PT_ripple{type}");

    /// <summary>
    /// For ripples that need no later care: default colour and pattern, and the copy removes
    /// itself.
    /// </summary>
    [return: NotNullIfNotNull(nameof(in_resModel))]
    public static SceneObject? Entry(
        SceneObject? in_resModel, SceneObject? in_OyaModel, eEFF_RIPPLE_TYPE in_TypeData, Vector3 in_vec3Pos) =>
        Entry(in_resModel, in_OyaModel, in_TypeData, eEFF_RIPPLE_COLOR.DEF, eEFF_RIPPLE_MOVE_PAT.DEF, in_vec3Pos, true);

    [return: NotNullIfNotNull(nameof(in_resModel))]
    public static SceneObject? Entry(
        SceneObject? in_resModel, SceneObject? in_OyaModel, eEFF_RIPPLE_TYPE in_TypeData, eEFF_RIPPLE_COLOR in_ColorData,
        eEFF_RIPPLE_MOVE_PAT in_MovePat, Vector3 in_vec3Pos, bool in_AutReleaseFlag)
    {
        var copy = ParticleFamily.Spawn(in_resModel, in_OyaModel, in_vec3Pos, in_AutReleaseFlag);
        // Skipped for a null template, in which case null is returned.
        copy?.Add(new effPT_Ripple_EX { m_eTypeData = in_TypeData }).SetColor(in_ColorData);
        return copy;
    }

    public static void Release(SceneObject? in_objModel) => EffectSpawn.Release(in_objModel);

    public void SetColor(eEFF_RIPPLE_COLOR in_ColorData)
    {
        m_eRippleColor = in_ColorData;
        // Start colour and tint both become white, whichever colour is recorded.
        ParticleColors.Plain.ApplyTo(Object);
    }
}
