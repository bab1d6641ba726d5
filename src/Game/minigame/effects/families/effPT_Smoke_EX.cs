/*
 * Spawns smoke particles and restyles the copy in two steps: a colour pair taken from a table,
 * then a spread pattern that changes the emitter. Entry does both in one call, while the public
 * setters let a caller restyle an object that already exists. No state is kept here, so everything
 * lasts only on the particle object.
 */
using System.Diagnostics.CodeAnalysis;
using static Kelu.Game.eEFF_SMOKE_APP_PAT;
using static Kelu.Game.ParticleColors;

namespace Kelu.Game;

public enum eEFF_SMOKE_TYPE { _12_00, _13_00, _14_00, _16_00, _MAX }

public enum eEFF_SMOKE_APP_COLOR { _DEF, _YELLOW, _GRAY, _BEIGE, _MAX }

public enum eEFF_SMOKE_APP_PAT
{
    _NORMAL, _AROUND_HUMBURG, _SPREAD_SMALL, _SPREAD_BIG, _APP_UNDER, _APP_UNDER_BIG, _SPREAD_BIG_2, _MAX,
}

/// <summary>Puffs of steam and flour.</summary>
public static class effPT_Smoke_EX
{
    /// <summary>
    /// Indexed by eEFF_SMOKE_APP_COLOR, so the order must match that enum; _GRAY, for example, is 2
    /// and picks the (192, 192, 192) pair. _MAX lies past the end and would throw.
    /// </summary>
    static readonly ParticleColors[] Colors =
        [Plain, new(White, new(255, 228, 138)), new(White, new(192, 192, 192)), new(White, new(225, 235, 210))];

    /// <summary>
    /// The enum name is part of the resource name: _12_00 loads PT_smoke_12_00, so renaming a
    /// member changes what is loaded.
    /// </summary>
    public static SceneObject? Load(eEFF_SMOKE_TYPE type) => ParticleFamily.Load($"PT_smoke{type}");

    [return: NotNullIfNotNull(nameof(res))]
    public static SceneObject? Entry(
        SceneObject? res, SceneObject? parent, eEFF_SMOKE_TYPE type, eEFF_SMOKE_APP_COLOR color, eEFF_SMOKE_APP_PAT pat,
        Vector3 pos, bool in_bAutoKill = true)
    {
        // Without a copy the caller gets res itself back, unstyled, so the result is null only if
        // res is.
        if (ParticleFamily.Spawn(res, parent, pos, in_bAutoKill) is not { } copy) return res;
        SetColor(copy, color);
        SetPattern(copy, pat);
        return copy;
    }

    public static void SetColor(SceneObject? obj, eEFF_SMOKE_APP_COLOR color) => Colors[(int)color].ApplyTo(obj);

    public static void SetPattern(SceneObject? obj, eEFF_SMOKE_APP_PAT pat)
    {
        // _NORMAL has no case: it leaves the emitter as it is and does not undo a pattern set
        // earlier.
        switch (pat)
        {
            case _AROUND_HUMBURG: SetPat_AroundHunburg(obj); break;
            case _SPREAD_SMALL: SetPat__SpreadSmall(obj); break;
            case _SPREAD_BIG: SetPat_SpreadBig(obj); break;
            case _APP_UNDER: SetPat_AppUnder(obj); break;
            case _APP_UNDER_BIG: SetPat_AppUnderBig(obj); break;
            case _SPREAD_BIG_2: SetPat_SpreadBig2(obj); break;
        }
    }

    public static void SetPat_AroundHunburg(SceneObject? obj) => qzParticle.SetEmitterScale(obj, 2);

    public static void SetPat__SpreadSmall(SceneObject? obj) => qzParticle.SetEmitterSpeedDirect(obj, 5);

    public static void SetPat_SpreadBig(SceneObject? obj) => qzParticle.SetScaleAll(obj, 3);

    public static void SetPat_SpreadBig2(SceneObject? obj) => qzParticle.SetScaleAll(obj, 5);

    public static void SetPat_AppUnder(SceneObject? obj) => BlowDown(obj, size: 1.5f);

    public static void SetPat_AppUnderBig(SceneObject? obj)
    {
        BlowDown(obj, size: 3);
        qzParticle.SetSortingLayer(obj, eSYS_SORTING_LAYER_DEF.eSL_FOREGROUND);
    }

    static void BlowDown(SceneObject? obj, float size)
    {
        // Half a turn about X reverses the Y and Z directions of the emitter.
        qzParticle.SetRotate(obj, new(180, 0, 0));
        qzParticle.SetEmitterScale(obj, size);
        qzParticle.SetEmitterSpeed(obj, 3);
        qzParticle.SetEmitterLifeTime(obj, 1);
    }
}
