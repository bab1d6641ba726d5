/*
 * Spawns bubble particles and gives them a colour and, if wanted, a spreading motion. Load picks
 * the template by type; Entry copies it through ParticleFamily, attaches this component and
 * colours the copy through it. The component stays on the copy, so SetColor can recolour it later.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

public enum eEFF_BUBBLE_TYPE { _06_00, _COM_00_00, MAX }

public enum eEFF_BUBBLE_COLOR { DEF, BUTTER, MAX }

/// <summary>"Hirogaru" is spreading.</summary>
public enum eEFF_BUBBLE_MOVE_PAT { DEF, HIROGARU, MAX }

/// <summary>The bubbles of frying and boiling.</summary>
public sealed class effPT_Bubble_EX : Component
{
    /// <summary>
    /// Indexed by eEFF_BUBBLE_COLOR, so both must keep the same order: BUTTER is 1, the second
    /// pair.
    /// </summary>
    internal static readonly ParticleColors[] Colors = [ParticleColors.Plain, new(new(204, 178, 153), ParticleColors.White)];

    /// <summary>
    /// Written out because the member _COM_00_00 differs in case from the file name
    /// PT_bubble_com_00_00.
    /// </summary>
    static readonly string[] Names = ["PT_bubble_06_00", "PT_bubble_com_00_00"];

    public eEFF_BUBBLE_TYPE m_eTypeData;
    public eEFF_BUBBLE_COLOR m_eBubbleColor;

    public static SceneObject? Load(eEFF_BUBBLE_TYPE type) => ParticleFamily.Load(Names[(int)type]);

    [return: NotNullIfNotNull(nameof(in_resModel))]
    public static SceneObject? Entry(
        SceneObject? in_resModel, SceneObject? in_OyaModel, eEFF_BUBBLE_TYPE in_TypeData, eEFF_BUBBLE_COLOR in_ColorData,
        eEFF_BUBBLE_MOVE_PAT in_MovePat, Vector3 in_vec3Pos, bool in_AutReleaseFlag)
    {
        // Spawn gives null only for a null template, so this returns null.
        if (ParticleFamily.Spawn(in_resModel, in_OyaModel, in_vec3Pos, in_AutReleaseFlag) is not { } copy) return in_resModel;
        copy.Add(new effPT_Bubble_EX { m_eTypeData = in_TypeData }).SetColor(in_ColorData);
        if (in_MovePat != eEFF_BUBBLE_MOVE_PAT.HIROGARU) return copy;
        copy.LocalScale = new(0.5f, 1, 0.5f);
        ParticleFamily.Spread(copy, size: 0.6f, speed: 14);
        qzParticle.SetEmitterRatio(copy, 50);
        return copy;
    }

    public static void Release(SceneObject? in_objModel) => EffectSpawn.Release(in_objModel);

    public void SetColor(eEFF_BUBBLE_COLOR in_ColorData) => Colors[(int)(m_eBubbleColor = in_ColorData)].ApplyTo(Object);
}
