namespace Kelu.Game;

public sealed partial class Menu_GetCoinBonusChance
{
    const float F_COINCHAN_YURAYURA_SPEED_ROT_Z = 30, F_COINCHAN_YURAYURA_PARA_ROT_Z_START = 20;
    const float F_SCA_KOUKOKUCOIN = 1.6f;
    const float PulseScale = 1.2f;

    static readonly float FRAME_ANIM_INOUT = qzSysDef.qzCHG_FPS60(10);
    static readonly Vector3 VEC_POS_COINCHAN = new(104, -42, -1), VEC_SCA_COINCHAN = new(0.9f, 0.9f, 1);
    static readonly Vector3 VEC_POS_GETCOIN = new(-58, -65, -1), VEC_SCA_GETCOIN = new(1.2f, 1.2f, 1);
    static readonly Vector3 VEC_POS_KOUKOKUCOIN = new(0, -80, -1);

    public SceneObject m_prefab_KeluCoin = null!;
    public Sprite m_spriteGetCoin = null!, m_spriteCoinChan = null!;
    public float F_COINCHAN_YURAYURA_PARA_ROT_Z_END;

    SceneObject m_result = null!, m_coinChan = null!;
    task_DispCoin m_compDispCoin = null!;

    void ShowResult()
    {
        bool caughtAny = m_GetCoin > 0;
        FadeOut(m_compFont_Mess.Object, eCELLFADE_TYPE.ALPHA);
        After(SoundDelay, () => SoundManager.playSE(caughtAny ? SE.MGCOM_JINGLE_SUCCESS : SE.MGCOM_JINGLE_FAIL));
        m_compButtonGet.SetText(keluTextTable.Get(caughtAny ? eKELU_TEXT.BTN_PRE_GET : eKELU_TEXT.STO_TOJIRU));

        m_result = Ui.Group(Object, "result", y: 50, z: -2);
        var heap = AddToResult(m_spriteGetCoin, VEC_POS_GETCOIN, VEC_SCA_GETCOIN);
        if (caughtAny)
            task_CellFade.EntryTask(heap, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, FRAME_ANIM_INOUT, -1, PulseScale, 1,
                useBase: true);
        else Texts.On(m_result, keluMgNameText.Shared("NotPassed"), Slabs.Low, 40, y: 54, width: 400);

        m_coinChan = AddToResult(m_spriteCoinChan, VEC_POS_COINCHAN, VEC_SCA_COINCHAN);
        task_ModelEffect_Yureru.Change_Yureru(m_coinChan, eMODELEFFECT_MODE_DEF.ROT_Z, F_COINCHAN_YURAYURA_SPEED_ROT_Z,
            F_COINCHAN_YURAYURA_PARA_ROT_Z_START, F_COINCHAN_YURAYURA_PARA_ROT_Z_END, false, true);

        m_compDispCoin = task_DispCoin.SetInitDirect(
            m_GetCoin, m_prefab_KeluCoin, m_result, VEC_POS_KOUKOKUCOIN, eSYS_LAYER_DEF.eL_2D_COM, false)!;
        m_compDispCoin.SetPaid(PayCatch());
        m_compDispCoin.SetBaseSize(F_SCA_KOUKOKUCOIN);
        m_compDispCoin.SetInAnim();
        PopIn(m_result, Step.ResultAppears);
    }

    SceneObject AddToResult(Sprite sprite, Vector3 place, Vector3 scale) =>
        Ui.Image(m_result, sprite).Object.At(place).Scaled(scale.X, scale.Y, scale.Z);

    void Collect()
    {
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_GETCOIN, KELU_GAI_ACTION.eACTION_CHECK, KELU_GAI_LABEL.eLABEL_NONE);
        m_iProc = m_GetCoin > 0 ? Step.Paying : Step.Close;
        if (m_GetCoin == 0) return;
        m_coinChan.Active = false;
        m_compDispCoin.SetChangeAnim();
    }

    void Close()
    {
        m_cmpAreaKira.Release();
        FadeOut(m_result, eCELLFADE_TYPE.SCALE);
        FadeOut(m_objMain, eCELLFADE_TYPE.SCALE);
        keluFunc_Menu.CloseKelu_BlackBoard(m_objBlackBoard);
        SoundManager.playSE(SE.MENU_WIPE_OUT);
        (m_iProc, m_fFrame) = (Step.Closing, 0);
    }
}
