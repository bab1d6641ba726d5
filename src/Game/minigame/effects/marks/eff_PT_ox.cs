using static Kelu.Game._EFF_PT_OX_APP_DEF;
using static Kelu.Game._EFF_PT_OX_MODE_DEF;

namespace Kelu.Game;

/// <summary>"O" is well done and "X" a mistake; the kinds 01 have other sprites.</summary>
public enum _EFF_PT_OX_MODE_DEF { _EFF_PT_OX_MODE_O, _EFF_PT_OX_MODE_X, _EFF_PT_OX_MODE_O_01, _EFF_PT_OX_MODE_X_01,
    _EFF_PT_OX_MODE_MAX }

/// <summary>What shows of a mark: its particles, its sprite, or both; 01 has the larger cloud.</summary>
public enum _EFF_PT_OX_APP_DEF { _EFF_PT_OX_APP_BOTH, _EFF_PT_OX_APP_PT, _EFF_PT_OX_APP_SP, _EFF_PT_OX_APP_BOTH_01,
    _EFF_PT_OX_APP_MAX }

/// <summary>The mark that judges one action: hearts and a tick, or a gloomy cloud and a cross. It removes itself.</summary>
public sealed partial class eff_PT_ox : Component
{
    public const string c_sParticleName_Maru = "PT_Heart_00_00", c_sSpriteName_Maru = "EFS_OK_00_00";
    public const string c_sParticleName_Batsu = "PT_NG_01_00", c_sSpriteName_Batsu = "EFS_NG_00_00";
    public const float c_fObjectScale = 100;

    const float c_fParticleScale = 15, c_fParticleScale_01 = 20, c_fParticleEmitScale = 0.75f;
    const float c_fParticleScale_O = 30, c_fParticleEmitScale_O = 0.5f;
    const float c_fCountMax = 72;
    const float c_fFrm_Destroy = 6;
    const float FadeShare = 0.7f;
    const SE Wrong = SE.SE_JYOUCHU_BATSU_HYOUJI;

    static readonly Vector3 VEC_SCA_SPR_MARU_BATU = new(2, 2, 1);

    public _EFF_PT_OX_MODE_DEF m_eMode;
    public _EFF_PT_OX_APP_DEF m_eDisplayType;
    public bool m_bSePlay = true;

    /// <summary>Of the particles: less than 1 where small things are close together.</summary>
    public float Size = 1;

    SceneObject? m_objParticle;
    SceneObject? m_objSprite;
    bool m_bDestroy;
    float m_fCount;
    bool m_bFade;
    List<SceneObject?> m_objEffList = [];
    Vector3 m_vec3PTPos;
    bool m_bEntryEx;
    eSYS_LAYER_DEF m_eLayerEx = eSYS_LAYER_DEF.eL_2D_COM;
    eSYS_SORTING_LAYER_DEF m_eSortingType = eSYS_SORTING_LAYER_DEF.eSL_FOREGROUND;

    bool IsGood => m_eMode is _EFF_PT_OX_MODE_O or _EFF_PT_OX_MODE_O_01;

    bool IsPlainKind => m_eMode is _EFF_PT_OX_MODE_O or _EFF_PT_OX_MODE_X;

    public static void CallBack_FadeEnd(task_CellFade fade, Component? mark) => mark?.Object.Destroy();

    public void SetAppMode(_EFF_PT_OX_APP_DEF in_eAppMode) => m_eDisplayType = in_eAppMode;

    public void SetSePlayOff() => m_bSePlay = false;

    public void SetSortingLayer(eSYS_SORTING_LAYER_DEF eSortingType) => m_eSortingType = eSortingType;

    protected override void OnStarted()
    {
        m_objParticle = Part(0, IsGood ? c_sParticleName_Maru : c_sParticleName_Batsu, m_vec3PTPos);
        m_objSprite = Part(1, IsGood ? c_sSpriteName_Maru : c_sSpriteName_Batsu, Vector3.Zero);
        if (m_objParticle == null || m_objSprite is not { Children: [var picture, ..] } || picture.Get<Animator>() == null)
        {
            qzDebug.Warning("m_objParticle or m_objSprite is null!!!!");
            m_bDestroy = true;
            Object.Destroy();
            return;
        }
        m_objSprite.LocalScale = IsPlainKind ? new(c_fObjectScale) : VEC_SCA_SPR_MARU_BATU;
        picture.Get<SpriteRenderer>()?.FlipX = m_objSprite.Layer == (int)eSYS_LAYER_DEF.eL_2D_LAST;
        SizeParticles();
        m_objSprite.Active = m_eDisplayType != _EFF_PT_OX_APP_PT;
        m_objParticle.Active = m_eDisplayType != _EFF_PT_OX_APP_SP;
        if (!m_bSePlay) return;
        if (IsGood) PraiseSound.Play(Praise.Hearts);
        else SoundManager.playSEone(Wrong);
    }

    protected override void OnUpdate()
    {
        if (m_bDestroy) return;
        m_fCount += qzSysDef.qzCOUNT_UP();
        if (!m_bFade && m_fCount >= c_fCountMax * FadeShare) FadeSprite();
        if (m_fCount < c_fCountMax) return;
        m_bDestroy = true;
        if (!m_objSprite!.Active) Object.Destroy();
    }

    SceneObject? Part(int index, string name, Vector3 place)
    {
        if (!m_bEntryEx) return IsPlainKind ? qzModelUtil.GetObjectByName(Object, name) : null;
        if (m_eMode >= _EFF_PT_OX_MODE_MAX || index >= m_objEffList.Count || m_objEffList[index] is not { } template) return null;
        var part = EffectSpawn.CopyUnder(template, Object, place);
        part.SetLayerOfTree((int)m_eLayerEx);
        return part;
    }

    void SizeParticles()
    {
        float cloud = m_eDisplayType == _EFF_PT_OX_APP_BOTH_01 ? c_fParticleScale_01 : c_fParticleScale;
        qzParticle.SetSortingLayer(m_objParticle, m_eSortingType);
        qzParticle.AddComponentSub(m_objParticle);
        qzParticle.SetScaleAll(m_objParticle, Size * (IsGood ? c_fParticleScale_O : cloud));
        qzParticle.SetScale(m_objParticle, IsGood ? new(c_fParticleEmitScale_O, 1, 2) : new(c_fParticleEmitScale, 1, 1));
    }

    void FadeSprite()
    {
        m_bFade = true;
        if (!m_objSprite!.Active) return;
        task_CellFade.EntryTask_Kill(
            m_objSprite, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, c_fFrm_Destroy, 1, 1, 0, false, false, CallBack_FadeEnd, this);
    }
}
