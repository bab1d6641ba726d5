using System.Diagnostics.CodeAnalysis;
using static Kelu.Game._ePPT_SMOKE_00_TYPE_DEF;
using static Kelu.Game._EFF_MG_NORMAL_SMOKE_MODE;

namespace Kelu.Game;

/// <summary>"Nabe" is a pot; "single" smoke is puffs without the steady cloud.</summary>
public enum _EFF_MG_NORMAL_SMOKE_MODE
{
    _TOOL_NABE_00_00, _TOOL_NABE_03, _ONLY_SINGLE_SMOKE, _ONLY_SINGLE_AND_RANDOM_Z, _ONLY_SINGLE_AND_RANDOM, _MAX,
}

/// <summary>
/// The smoke that tells how the cooking is going: white while all is well, mixed when the food is about to burn, dark with
/// a bang when it has. It is a steady cloud ("moya") and single puffs.
/// </summary>
public sealed partial class eff_PT_MGNormalSmoke : Component
{
    /// <summary>How long games show the burnt smoke before they end.</summary>
    public const float c_fWaitScorchFrame = qzSysDef._FPS_UPDATE * 1.5f;

    const int c_iProcWait = 0, c_iProcNormal = 1, c_iProcPreScorch = 2, c_iProcScorch = 3;
    const SE c_seScorch = SE.SE_HANABI_BAKUHATSU;
    const SE c_seScorchAfter = SE.MGCOM_JINGLE_FAIL;
    const float c_fFrm_ScorchAfterDelay = 0.5f;

    public SceneObject m_resMoyaSmoke = null!;
    public SceneObject m_resSingleSmoke = null!;
    public _EFF_MG_NORMAL_SMOKE_MODE m_eMode;
    public bool m_bAppImmediately;

    int m_iProc;
    eff_PT_Smoke_00? m_cmpPtMoyaSmoke;

    bool IsPot => m_eMode is _TOOL_NABE_00_00 or _TOOL_NABE_03;

    // Made on first need, so that an owner may give its orders in the very frame of the entry.
    eff_PT_Smoke_00 Cloud => m_cmpPtMoyaSmoke ??= MakeCloud();

    public static SceneObject? Load() => eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_MGNormalSmoke);

    [return: NotNullIfNotNull(nameof(res))]
    public static eff_PT_MGNormalSmoke? Entry(SceneObject? res, SceneObject? parent, Vector3 pos, _EFF_MG_NORMAL_SMOKE_MODE mode)
    {
        if (!Given.Template(res)) return null;
        var smoke = EffectSpawn.Place(res.Copy(), parent, pos).Get<eff_PT_MGNormalSmoke>()!;
        (smoke.m_eMode, smoke.m_bAppSingleSmoke, smoke.m_bAppImmediately) = (mode, true, false);
        smoke.m_vec3Rot_SingleSmoke = Vector3.Zero;
        return smoke;
    }

    public void SetAppImmediately() => m_bAppImmediately = true;

    public void SetStart()
    {
        Become(c_iProcNormal, white: 1, black: 0);
        if (IsPot) Cloud.SetSortingLayer(eSYS_SORTING_LAYER_DEF.eSL_FOREGROUND);
    }

    public void SetNormal()
    {
        if (m_iProc != c_iProcNormal) Become(c_iProcNormal, white: 1, black: 0);
    }

    public void SetPreScorch()
    {
        if (m_iProc != c_iProcPreScorch) Become(c_iProcPreScorch, white: 1, black: 1);
    }

    /// <summary>Bursts anew each time that it is called.</summary>
    public void SetScorch()
    {
        Become(c_iProcScorch, white: 0, black: 2);
        if (m_eMode != _ONLY_SINGLE_SMOKE) Burst();
        if (!IsPot) return;
        SoundManager.playSEone(c_seScorch);
        SoundManager.playSE(c_seScorchAfter, delay: c_fFrm_ScorchAfterDelay);
    }

    public void SetStop()
    {
        SetPowers(white: 0, black: 0);
        m_iProc = c_iProcWait;
    }

    public void SetSimulationSpace(_ePT_SIMULATE_SPACE e) => Cloud.SetSimulationSpace(e);

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        m_cmpPtMoyaSmoke = Cloud;
        StartPuffs();
        if (m_bAppImmediately) SetStart();
    }

    protected override void OnUpdate()
    {
        if (m_iProc != c_iProcWait && m_bAppSingleSmoke) ProcNormalAndScorch();
    }

    eff_PT_Smoke_00 MakeCloud()
    {
        var cloud = EffectSpawn.CopyUnder(m_resMoyaSmoke, Object, Vector3.Zero);
        cloud.LocalScale = new(m_eMode == _TOOL_NABE_03 ? 1.5f : 1);
        return cloud.Get<eff_PT_Smoke_00>()!;
    }

    void Become(int state, float white, float black)
    {
        m_iProc = state;
        if (!IsPot) return;
        SetPowers(white, black);
        Cloud.SetMaxParticles(_ePPT_SMOKE_00_TYPE_WHITE, 1);
        Cloud.SetMaxParticles(_ePPT_SMOKE_00_TYPE_BLACK, 1);
    }

    void SetPowers(float white, float black)
    {
        Cloud.SetParticlePower(_ePPT_SMOKE_00_TYPE_WHITE, white);
        Cloud.SetParticlePower(_ePPT_SMOKE_00_TYPE_BLACK, black);
    }
}
