/*
 * Spawns powder particles and tints neutral templates to look like a given food. Load and Entry
 * handle the template alone; LoadEx and EntryEx also carry a texture for the types that borrow
 * another type's template. Entry attaches this component, which colours the copy from a table and
 * can recolour it later. The type given to Entry is only recorded, so the caller must pass the
 * template loaded for that type.
 */
using System.Diagnostics.CodeAnalysis;
using static Kelu.Game.ParticleColors;

namespace Kelu.Game;

/// <summary>
/// Apart from the two borrowed templates, the member name is the end of the file name: _01_00 loads
/// PT_powder_01_00.
/// </summary>
public enum eEFF_POWDER_TYPE { _01_00, _17_00, _22_00, _23_00, _24_00, _26_00, _14_00, _22_01, _11_10, MAX }

public enum eEFF_POWDER_COLOR
{
    DEF, SIO, KOSHO, KOROMO_NAMA, KOROMO_HANNAMA, KOROMO_BEST, KOROMO_KOGE, YELLOW, PINK, GREEN, BROWN, PURPLE, HAKURIKIKO, GRAY,
    BEIGE, MAX,
}

public enum eEFF_POWDER_MOVE_PAT { DEF, SCALE_BIG_WIDE, MAX }

/// <summary>Salt, pepper, flour, batter and sprinkles.</summary>
public sealed class effPT_Powder_EX : Component
{
    /// <summary>
    /// Each pair is start colour, then tint, in the order of eEFF_POWDER_COLOR. KOSHO is 2 and so
    /// takes the third pair, black with a tint of 200, 174, 122. A new colour needs its pair at the
    /// same place in both lists.
    /// </summary>
    internal static readonly ParticleColors[] Colors =
    [
        Plain,
        new(new(204, 204, 204), White),               // salt
        new(Black, new(200, 174, 122)),               // pepper
        Plain,                                        // raw batter
        new(new(255, 255, 191), new(217, 178, 102)),  // half-done batter
        new(new(224, 169, 24), new(239, 218, 162)),   // well-done batter
        new(new(178, 128, 0), new(76, 51, 0)),        // burnt batter
        new(new(255, 224, 100), White),               // yellow
        new(Black, new(255, 139, 196)),               // pink
        new(Black, new(112, 255, 107)),               // green
        new(Black, new(135, 82, 59)),                 // brown
        new(Black, new(162, 40, 238)),                // purple
        new(White, new(238, 238, 238)),               // flour
        new(new(200, 200, 200), White),               // grey
        new(new(233, 210, 161), White),               // beige
    ];

    public eEFF_POWDER_TYPE m_eTypeData;
    public eEFF_POWDER_COLOR m_ePowderColor;

    /// <summary>Two types borrow another one's template; only <see cref="LoadEx"/> gives them their own look.</summary>
    public static SceneObject? Load(eEFF_POWDER_TYPE type) => ParticleFamily.Load(type switch
    {
        eEFF_POWDER_TYPE._26_00 => "PT_powder_20_06",
        eEFF_POWDER_TYPE._22_01 => "PT_powder_22_00",
        _ => $"PT_powder{type}",
    });

    /// <summary>The template and, if the type has one, its texture, for <see cref="EntryEx"/>.</summary>
    public static object?[] LoadEx(eEFF_POWDER_TYPE in_TypeData) =>
    [
        Load(in_TypeData),
        in_TypeData is eEFF_POWDER_TYPE._26_00 or eEFF_POWDER_TYPE._22_01
            ? ParticleFamily.LoadTexture($"tex_PT_powder{in_TypeData}")
            : null,
    ];

    [return: NotNullIfNotNull(nameof(in_resModel))]
    public static SceneObject? Entry(
        SceneObject? in_resModel, SceneObject? in_OyaModel, eEFF_POWDER_TYPE in_TypeData, eEFF_POWDER_COLOR in_ColorData,
        eEFF_POWDER_MOVE_PAT in_MovePat, Vector3 in_vec3Pos, bool in_AutReleaseFlag)
    {
        if (ParticleFamily.Spawn(in_resModel, in_OyaModel, in_vec3Pos, in_AutReleaseFlag) is not { } copy) return in_resModel;
        copy.Add(new effPT_Powder_EX { m_eTypeData = in_TypeData }).SetColor(in_ColorData);
        // The emitter is changed only for this pattern; DEF leaves it as the template has it.
        if (in_MovePat == eEFF_POWDER_MOVE_PAT.SCALE_BIG_WIDE) ParticleFamily.Spread(copy, size: 3, speed: 20);
        return copy;
    }

    /// <summary>
    /// Type _26_00 arrives as template PT_powder_20_06 with texture tex_PT_powder_26_00, which is
    /// put on after the colour. For types without a texture pair[1] is null, and the result is the
    /// same as from Entry.
    /// </summary>
    public static SceneObject? EntryEx(
        object?[] pair, SceneObject? in_OyaModel, eEFF_POWDER_TYPE in_TypeData, eEFF_POWDER_COLOR in_ColorData,
        eEFF_POWDER_MOVE_PAT in_MovePat, Vector3 in_vec3Pos, bool in_AutReleaseFlag) => ParticleFamily.Textured(
        Entry(pair[0] as SceneObject, in_OyaModel, in_TypeData, in_ColorData, in_MovePat, in_vec3Pos, in_AutReleaseFlag), pair);

    public static void Release(SceneObject? in_objModel) => EffectSpawn.Release(in_objModel);

    /// <summary>
    /// Stores the colour and uses it as the index in one step. MAX is 15, one past the last pair,
    /// and would throw.
    /// </summary>
    public void SetColor(eEFF_POWDER_COLOR in_ColorData) => Colors[(int)(m_ePowderColor = in_ColorData)].ApplyTo(Object);
}
