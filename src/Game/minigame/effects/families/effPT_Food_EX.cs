/*
 * Spawns food particles, either with the template's own look or with a separately loaded texture.
 * Load goes with Entry, and LoadEx with EntryEx, which expects the template at index 0 and the
 * texture at index 1. Entry attaches this component, and the component applies the size and
 * particle limit of the chosen pattern to its own object.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

public enum eEFF_FOOD_TYPE { _00_00, MAX }

/// <summary>
/// The member name becomes part of the texture name: _120 gives tex_PT_food_120_00.
/// </summary>
public enum eEFF_FOOD_TEX_TYPE { _120, MAX }

public enum eEFF_FOOD_COLOR { _DEF, MAX }

public enum eEFF_FOOD_MOVE_PAT { _DEF, _SAFFRON, _MAX }

/// <summary>The size of particles and their greatest number. What is negative is left as the template has it.</summary>
public sealed record EFF_FOOD_PARA_ETC(float m_fStartSize, int m_iMaxParticle) : IShared
{
    public void ApplyTo(SceneObject particles)
    {
        // Zero is a real value here and is applied; only negative numbers are skipped.
        if (m_fStartSize >= 0) qzParticle.SetEmitterScaleDirect(particles, m_fStartSize);
        if (m_iMaxParticle >= 0) qzParticle.SetMaxParticlesNum(particles, m_iMaxParticle);
    }
}

/// <summary>Falling pieces of food.</summary>
public sealed class effPT_Food_EX : Component
{
    /// <summary>
    /// Indexed by eEFF_FOOD_MOVE_PAT: _DEF changes nothing, while _SAFFRON sets size 4 and at most
    /// 10 particles.
    /// </summary>
    static readonly EFF_FOOD_PARA_ETC[] Patterns = [new(-1, -1), new(4, 10)];

    public eEFF_FOOD_TYPE m_eTypeData;
    public eEFF_FOOD_COLOR m_eFoodColor;

    public static SceneObject? Load(eEFF_FOOD_TYPE type) => ParticleFamily.Load($"PT_food{type}");

    /// <summary>The template and its texture, for <see cref="EntryEx"/>.</summary>
    public static object?[] LoadEx(eEFF_FOOD_TYPE in_TypeData, eEFF_FOOD_TEX_TYPE in_TexTypeData) =>
        [Load(in_TypeData), ParticleFamily.LoadTexture($"tex_PT_food{in_TexTypeData}_00")];

    [return: NotNullIfNotNull(nameof(in_resModel))]
    public static SceneObject? Entry(
        SceneObject? in_resModel, SceneObject? in_OyaModel, eEFF_FOOD_TYPE in_TypeData, eEFF_FOOD_COLOR in_ColorData,
        eEFF_FOOD_MOVE_PAT in_MovePat, Vector3 in_vec3Pos, bool in_AutReleaseFlag)
    {
        var copy = ParticleFamily.Spawn(in_resModel, in_OyaModel, in_vec3Pos, in_AutReleaseFlag);
        // The component must be attached before the pattern is set, since the pattern is applied
        // to its Object. A null template skips this and returns null.
        copy?.Add(new effPT_Food_EX { m_eTypeData = in_TypeData, m_eFoodColor = in_ColorData }).SetMovePattern(in_MovePat);
        return copy;
    }

    /// <summary>
    /// The texture goes on last, onto the finished copy. If pair[0] is not a SceneObject, the
    /// result is null and no texture is set.
    /// </summary>
    public static SceneObject? EntryEx(
        object?[] pair, SceneObject? in_OyaModel, eEFF_FOOD_TYPE in_TypeData, eEFF_FOOD_COLOR in_ColorData,
        eEFF_FOOD_MOVE_PAT in_MovePat, Vector3 in_vec3Pos, bool in_AutReleaseFlag) => ParticleFamily.Textured(
        Entry(pair[0] as SceneObject, in_OyaModel, in_TypeData, in_ColorData, in_MovePat, in_vec3Pos, in_AutReleaseFlag), pair);

    public static void Release(SceneObject? in_objModel) => EffectSpawn.Release(in_objModel);

    /// <summary>The one colour there is keeps the template's own.</summary>
    public void SetColor(eEFF_FOOD_COLOR in_ColorData) => m_eFoodColor = in_ColorData;

    public void SetMovePattern(eEFF_FOOD_MOVE_PAT pat) => Patterns[(int)pat].ApplyTo(Object);
}
