/*
 * Spawns splashes, either one at a time or as a ring around a parent. Entry copies the template,
 * attaches this component to colour the copy, and widens the emitter for the big pattern. The ring
 * methods only look up the colour pair and leave the spawning to eff_PT_Shibuki_03. Both ways
 * share the colour table.
 */
using System.Diagnostics.CodeAnalysis;
using static Kelu.Game.ParticleColors;

namespace Kelu.Game;

/// <summary>
/// Only the member's name matters for loading, not its value, so the numbers need not be in order:
/// _05_00 loads PT_sibuki_05_00.
/// </summary>
public enum eEFF_SIBUKI_TYPE
{
    _01_00, _02_00, _03_00, _03_01, _07_00, _11_00, _18_00, _20_00, _42_00, _05_00, _16_00, _11_01, _06_00, MAX,
}

public enum eEFF_SIBUKI_COLOR { DEF, BOIL_WATER, RED_SAUCE, TARE, EGG, CHOCO, SHOUGA, CREAM, OIL, OYU, RED, GREEN, ORANGE, MAX }

public enum eEFF_SIBUKI_MOVE_PAT { DEF, SPREAD_BIG, MAX }

/// <summary>Splashes.</summary>
public sealed class effPT_Sibuki_EX : Component
{
    /// <summary>
    /// Start colour, then tint, in the order of eEFF_SIBUKI_COLOR: EGG is 4 and takes the fifth
    /// pair. The ring methods look up DEF here too and pass on the plain white pair, whereas
    /// SetColor skips it.
    /// </summary>
    internal static readonly ParticleColors[] Colors =
    [
        Plain,
        new(new(166, 217, 230), new(242, 255, 255)),  // boiling water
        new(new(178, 38, 0), new(255, 90, 0)),        // red sauce
        new(new(38, 0, 0), new(86, 49, 0)),           // dark sauce
        new(new(255, 211, 6), new(255, 234, 178)),    // egg
        new(new(161, 115, 79), White),                // chocolate
        new(new(192, 212, 92), White),                // ginger
        new(new(255, 215, 128), new(255, 255, 230)),  // cream
        new(new(210, 200, 0), White),                 // oil
        new(new(255, 215, 135), White),               // hot water
        new(new(204, 0, 35), White),                  // red
        new(new(0, 161, 39), White),                  // green
        new(new(255, 115, 0), White),                 // orange
    ];

    public static SceneObject? Load(eEFF_SIBUKI_TYPE type) => ParticleFamily.Load($"PT_sibuki{type}");

    [return: NotNullIfNotNull(nameof(in_resModel))]
    public static SceneObject? Entry(
        SceneObject? in_resModel, SceneObject? in_OyaModel, eEFF_SIBUKI_TYPE in_TypeData, eEFF_SIBUKI_COLOR in_ColorData,
        eEFF_SIBUKI_MOVE_PAT in_MovePat, Vector3 in_vec3Pos, bool in_AutReleaseFlag)
    {
        // Null comes back only for a null template, so in_resModel is null here as well.
        if (ParticleFamily.Spawn(in_resModel, in_OyaModel, in_vec3Pos, in_AutReleaseFlag) is not { } copy) return in_resModel;
        copy.Add<effPT_Sibuki_EX>().SetColor(in_ColorData);
        if (in_MovePat == eEFF_SIBUKI_MOVE_PAT.SPREAD_BIG) ParticleFamily.Spread(copy, size: 2, speed: 20);
        return copy;
    }

    /// <summary>Four splashes around the parent at the distance <paramref name="l"/>, turned by <paramref name="r"/>.</summary>
    public static void Entry_00_RadialXZ(
        SceneObject? res, SceneObject parent, eEFF_SIBUKI_TYPE in_TypeData, eEFF_SIBUKI_COLOR in_ColorData, float l, float r) =>
        eff_PT_Shibuki_03.Entry_00_RadialXZ(res, parent, l, r, Colors[(int)in_ColorData]);

    /// <summary>
    /// The same ring as Entry_00_RadialXZ, with l as the distance and r as the turn.
    /// </summary>
    public static void Entry_03(
        SceneObject? res, SceneObject obj, eEFF_SIBUKI_TYPE in_TypeData, eEFF_SIBUKI_COLOR in_ColorData, float l, float r) =>
        Entry_00_RadialXZ(res, obj, eEFF_SIBUKI_TYPE._01_00, in_ColorData, l, r);

    public static void Release(SceneObject? in_objModel) => EffectSpawn.Release(in_objModel);

    /// <summary>The default keeps the template's own colour.</summary>
    public void SetColor(eEFF_SIBUKI_COLOR in_ColorData)
    {
        // Powder and bubbles apply plain white for their default, but here nothing is applied, so
        // a copy that was already coloured keeps that colour.
        if (in_ColorData != eEFF_SIBUKI_COLOR.DEF) Colors[(int)in_ColorData].ApplyTo(Object);
    }
}
