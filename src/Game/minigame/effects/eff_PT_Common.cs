/*
 * Turns enum values into templates and templates into copies placed in the scene. A caller first
 * loads a template, keeps it, and then passes it to one of the spawning methods as often as
 * needed; nothing is cached here. Particles are copied through qzParticle, sprites and custom
 * effects through a plain copy, and EffectSpawn.Place then sets parent and position. An instance
 * of the class only carries the label that Entry checks.
 */
using System.Diagnostics.CodeAnalysis;
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.Game;

/// <summary>
/// Loads and spawns the effects that all games and menus share. As a component it tells which of a few particles a template is.
/// </summary>
public sealed class eff_PT_Common : Component
{
    /// <summary>
    /// Indexed by enum value. Enum.GetNames sorts by value, so the index fits as long as the values
    /// run from 0 without gaps.
    /// </summary>
    static readonly string[] s_strFileName_Pt = Enum.GetNames<eRES_EFF_PT>();
    static readonly string[] s_strFileName_Efs = Enum.GetNames<eRES_EFF_EFS>();
    static readonly string[] s_strFileName_CustomEffect = Enum.GetNames<eRES_EFF_CUSTOM_EFFECT>();

    public _eEFF_PT_COMMON_DEF m_eType;

    public static SceneObject? LoadParticle(eRES_EFF_PT e) =>
        EffectSpawn.Load(_Morvane_Folder.COM_RES_PT + s_strFileName_Pt[(int)e]);

    public static SceneObject? LoadEfSprite(eRES_EFF_EFS e) =>
        EffectSpawn.Load(_Morvane_Folder.COM_RES_EFS + s_strFileName_Efs[(int)e]);

    public static SceneObject? LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT e) =>
        EffectSpawn.Load(_Morvane_Folder.MG_PT + s_strFileName_CustomEffect[(int)e]);

    /// <summary>Also loads the sounds that the effect plays.</summary>
    public static SceneObject? LoadCustomEffect_SeLoad(eRES_EFF_CUSTOM_EFFECT e)
    {
        // The template is returned whichever branch runs; an effect outside the chain loads no
        // sounds here. The NG smoke and the OK heart share one loader.
        var template = LoadCustomEffect(e);
        if (e is pPT_CircleKira) eff_PT_CircleKira.LoadSE();
        else if (e is pPT_Gusha) eff_Gusha.LoadSE(SE.SE_JYOUCHU_BATSU_HYOUJI);
        else if (e is pPT_LightEx) eff_PT_LightEx.LoadSE();
        else if (e is pPT_NG_SMOKE_00_00 or pPT_OK_HEART_00_00) eff_PT_ox.LoadSE();
        else if (e is pPT_PT_AreaKira) eff_PT_AreaKira.LoadSE();
        return template;
    }

    /// <summary>The copy removes itself when it has played, unless it loops.</summary>
    [return: NotNullIfNotNull(nameof(res))]
    public static SceneObject? EntryParticle(SceneObject? res, eRES_EFF_PT type, SceneObject? parent, Vector3 pos) =>
        EffectSpawn.Place(qzParticle.Entry(res, pos, true), parent, pos);

    /// <summary>
    /// The position is local to the parent, because Place sets it after the parent.
    /// </summary>
    [return: NotNullIfNotNull(nameof(res))]
    public static SceneObject? EntryEfSprite(SceneObject? res, eRES_EFF_EFS type, SceneObject? parent, Vector3 pos) =>
        Given.Template(res) ? EffectSpawn.Place(res.Copy(), parent, pos) : null;

    [return: NotNullIfNotNull(nameof(res))]
    public static SceneObject? EntryCustomEffect(
        SceneObject? res, eRES_EFF_CUSTOM_EFFECT type, SceneObject? parent, Vector3 pos) =>
        Given.Template(res) ? EffectSpawn.Place(res.Copy(), parent, pos) : null;

    /// <param name="Oya">The parent.</param>
    public static T? InstantiateCustomEffect<T>(SceneObject? res, SceneObject? Oya, Vector3 pos = default) where T : Component
    {
        // Unlike EntryCustomEffect, this copies straight under the parent and returns the
        // component T of the copy, not the copy itself.
        if (!Given.Template(res)) return null;
        var copy = res.Copy(Oya);
        copy.LocalPosition = pos;
        return copy.Get<T>();
    }

    /// <summary>Spawns a particle only if the template is of the given type.</summary>
    public static void Entry(
        SceneObject? res, _eEFF_PT_COMMON_DEF type, _eEFF_PT_COMMON_PAT pat, SceneObject? parent, Vector3 pos)
    {
        // A null template and one without this component both end in the first warning. A template
        // labelled _POWDER_11_00 but requested as _EXPLOSION_00_00 gets the second, and nothing is
        // spawned.
        if (res?.Get<eff_PT_Common>() is not { } label) qzDebug.Warning("this pt is not Common!!!");
        else if (label.m_eType != type) qzDebug.Warning("type is invalid!!!");
        else Entry_Common(res, parent, pos, Vector3.Zero, Vector3.One);
    }

    static void Entry_Common(SceneObject res, SceneObject? parent, Vector3 pos, Vector3 rot, Vector3 scl)
    {
        var copy = EffectSpawn.Place(qzParticle.Entry(res, pos, true), parent, pos);
        qzParticle.SetRotate(copy, rot);
        qzParticle.SetScale(copy, scl);
    }
}
