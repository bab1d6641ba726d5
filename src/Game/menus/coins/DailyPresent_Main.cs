namespace Kelu.Game;

/// <summary>The few coins that a poor player gets once a day, and the window in which Brom hands them over.</summary>
public sealed class DailyPresent_Main : Menu_Window
{
    public const int c_iNoAddCoinLimit = 10;

    const float c_fScl_Coin = 1.75f;
    const SE c_seAppBoard = SE.KELU4_MGCOM_GETTIME, c_seDisApp = SE.MENU_WIPE_OUT;

    static readonly float c_fEndLimit = qzSysDef.qzCHG_FPS60(48);
    static readonly Vector3 c_vec3Pos_BlackBoard = new(0, 0, 1), c_vec3Pos_Coin = new(0, 1.6f, -5);

    public SceneObject? m_resBlackBoard;
    public SceneObject m_resCoin = null!, m_cmpLinkedBromIcon = null!;
    public qzFontText m_cmpLinkedFont_Title = null!, m_cmpLinkedFont_Sentence = null!;

    eDAILY_PRESENT_PROC m_eProc;
    eKELUCOIN m_eKeluCoin;
    SceneObject? m_objBlackBoard;
    task_DispCoin m_cmpDispCoin = null!;
    float m_fEndTime;

    enum eDAILY_PRESENT_PROC { _PRE_DIRECTION, _WAIT_DIRECTION, _WAIT_TOUCH, _END }

    public static SceneObject Template => UiTemplates.Of<DailyPresent_Main>();

    public static bool IsCoinGet() => keluSaveData.GET_SAVE_PLAY_KELUCOIN() < c_iNoAddCoinLimit;

    public static DailyPresent_Main? Entry(SceneObject res, SceneObject? parent, Vector3 pos) =>
        IsCoinGet() ? Entry_Direct(res, parent, pos, eKELUCOIN.COIN_DAYRY_GIFTS) : null;

    public static DailyPresent_Main Entry_Direct(SceneObject res, SceneObject? parent, Vector3 pos, eKELUCOIN eCoin)
    {
        var window = Placing.Copy<DailyPresent_Main>(res, parent, pos);
        window.m_eKeluCoin = eCoin;
        return window;
    }

    protected override void Ready()
    {
        if (m_resBlackBoard != null)
        {
            m_objBlackBoard = keluFunc_Menu.EntryKelu_BlackBoard(
                m_resBlackBoard, Object.Parent, Object.LocalPosition + c_vec3Pos_BlackBoard, eSYS_LAYER_DEF.eL_2D_COM);
        }

        m_cmpLinkedFont_Title.SetText(keluTextTable.Get(eKELU_TEXT.REQ_PRESENT));
        m_cmpLinkedFont_Sentence.SetText(keluTextTable.Get(eKELU_TEXT.COM_KELUCOIN));
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(m_cmpLinkedBromIcon, false, true);
        SoundManager.playSE(c_seAppBoard);
        m_cmpDispCoin = task_DispCoin.SetInit(m_eKeluCoin, m_resCoin, Object, c_vec3Pos_Coin)!;
        m_cmpDispCoin.SetBaseSize(c_fScl_Coin);
        m_cmpDispCoin.SetInAnim();
    }

    protected override void Run()
    {
        switch (m_eProc)
        {
            case eDAILY_PRESENT_PROC._PRE_DIRECTION:
                m_eProc = eDAILY_PRESENT_PROC._WAIT_DIRECTION;
                break;
            case eDAILY_PRESENT_PROC._WAIT_DIRECTION when m_cmpDispCoin.CheckAnimEnd():
                m_cmpDispCoin.SetChangeAnim();
                m_eProc = eDAILY_PRESENT_PROC._WAIT_TOUCH;
                break;
            case eDAILY_PRESENT_PROC._WAIT_TOUCH:
                m_fEndTime += qzSysDef.qzCOUNT_UP();
                if (!qzInput.IsTpDatJust() && !qzInput.IsTpData_ESCKey() && m_fEndTime <= c_fEndLimit) break;
                SetOut();
                m_eProc = eDAILY_PRESENT_PROC._END;
                break;
        }
    }

    protected override void ChildOut()
    {
        SoundManager.playSE(c_seDisApp);
        keluFunc_Menu.CloseKelu_BlackBoard(m_objBlackBoard);
    }

    protected override void Delete() => keluFunc_Menu.ReleaseKelu_BlackBoard(m_objBlackBoard);
}
