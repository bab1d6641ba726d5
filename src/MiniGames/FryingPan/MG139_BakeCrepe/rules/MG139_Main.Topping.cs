using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG139.MG139_Main.Proc;

namespace Kelu.MiniGames.MG139;

// The galette: egg, ham and tomato drop onto it, salt and pepper follow, and its four edges are folded in.
sealed partial class MG139_Main
{
    const int Edges = 4, NamesOfTopping = 3;
    const float c_fFrm_AppName = 0.5f * qzSysDef._FPS_UPDATE;
    const SE c_seFall = SE.SE_KYOTSU_OTOSU_HANNYOU, c_seButtonSwitchEnd = SE.SE_KYOTSU_RANGE_SWITCH;

    static readonly Vector3 c_vec3Pos_InIngred = new(69.04176f, 14.3f, 0), c_vec3Pos_pKnifeArrive = new(0, 2.75f, 0);
    static readonly MOVE_CAMERA_PARA FoldingView = new(160, new(74.04176f, 4.3f, -2.5f), new(300, 0, 0));

    /// <summary>By edge: where the knife comes from, the way of the swipe, and the arrow's place and turn.</summary>
    static readonly (Vector3 Knife, float Swipe, Vector3 Arrow, float Turn)[] Folds =
    [
        (new(-37, 2.75f, 0), 180, new(-19, 3, 0), 90), (new(37, 2.75f, 0), 0, new(19, 3, 0), -90),
        (new(0, 2.75f, -37), 270, new(0, 3, -19), 0), (new(0, 2.75f, 37), 90, new(0, 3, 13.5f), 180),
    ];

    int m_iAppName, m_iInIngredNum, m_iCollapseNum;
    SceneObject[] m_resInIngreds = [];
    MG_InIngredAnim m_cmpInIngred = null!;
    MG139_IngredEx m_cmpIngredEx = null!;

    /// <summary>Shows where to fold, one for each edge.</summary>
    public MG_Line[] m_cmpMGLine_Slides { get; private set; } = [];

    public int FoldNumber => m_iCollapseNum;

    void LoadTools()
    {
        if (!IsGalette) return;

        m_resInIngreds =
        [
            MG_InIngredAnim.Load(IN_INGRED_TYPE.ingred_tool_bin_000_Sio)!,
            MG_InIngredAnim.Load(IN_INGRED_TYPE.ingred_tool_bin_001_Kosho)!,
        ];
    }

    void MakeToppingArrows()
    {
        m_cmpMGLine_Slides = [.. Folds.Select((fold, i) => Arrow(
            MG_LINE_PAT_YAJI_S, fold.Arrow, new(0, fold.Turn, 0), () => m_iProc == WaitInputCollapse && m_iCollapseNum == i))];
        MG_Line.EntryWithObject(m_objMainParent2D, MG_LINE_PAT_TOUCH).When(() => m_iProc == PreFallIngredEx)
            .Line(0, 0, MG_LINE_PAT_TOUCH);
    }

    Proc FollowTopping() => m_iProc switch
    {
        MoveCameraFallIngredEx when m_cmpIngred.IsProcBakeFrontEnd => PreFallIngredEx,
        PreFallIngredEx when qzCommon.chkTPcellJust(m_objTpCollider) => DropTopping(),
        WaitFallIngredEx when m_iAppName >= NamesOfTopping => BringSeasoning(),
        WaitInIngred when m_cmpInIngred.IsEnd() => GoOnAfterSeasoning(),
        WaitBakeIngredEx when m_cmpIngredEx.IsEnd && HasCameraArrived() => BringFoldingKnife(),
        MoveWaitCollapse when HasMoved(ref m_cmpMove) => AskForFold(),
        WaitInputCollapse when IsSwiped() => Fold(),
        WaitCollapseDirection when m_cmpIngred.IsProcCollapseEnd => TakeKnifeBack(),
        WaitCollapseReturn when HasMoved(ref m_cmpMove) => GoOnAfterFold(),
        _ => m_iProc,
    };

    Proc DropTopping()
    {
        m_iClearCount++;
        m_fScorchTimer = 0;
        m_cmpMGNormalSmoke.SetNormal();
        m_cmpIngredEx = MG139_IngredEx.Entry(m_resIngredEx, m_cmpIngred.Object, Vector3.Zero);
        m_iAppName = 0;
        NameTopping();
        return WaitFallIngredEx;
    }

    /// <summary>Each part of the topping is named as it falls.</summary>
    void NameTopping()
    {
        MG_IngredName.SetIngredName_RecpeTbl();
        SoundManager.playSEone(c_seFall);
        task_Func.Entry_Frame(Object, c_fFrm_AppName, _ =>
        {
            if (++m_iAppName < NamesOfTopping) NameTopping();
        }, null);
    }

    Proc BringSeasoning()
    {
        m_cmpInIngred = MG_InIngredAnim.Entry(m_resInIngreds[m_iInIngredNum], c_vec3Pos_InIngred)!;
        task_Func.Entry_Frame(Object, c_fFrm_AppName, _ => MG_IngredName.SetIngredName_RecpeTbl(), null);
        return WaitInIngred;
    }

    Proc GoOnAfterSeasoning()
    {
        if (++m_iInIngredNum < m_resInIngreds.Length) return BringSeasoning();

        m_cmpLinkedConroSwitch?.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_NONE);
        SoundManager.playSE(c_seButtonSwitchEnd);
        SoundManager.stopSE(c_seYakuLoop_Chu);
        m_cmpIngredEx.SetProcBaking();
        MoveCamera(FoldingView, c_fFrm_MoveCamera);
        return WaitBakeIngredEx;
    }

    Proc BringFoldingKnife()
    {
        m_cmpTool_Knife = tool_pknife_02.Entry(
            Prop(eRES_TOOL_COMMON.tool_pknife_02), m_objMainParent, Outside(Folds[m_iCollapseNum].Knife));
        m_cmpTool_Knife.SetAnimPre(m_iCollapseNum + 1);
        m_cmpMove = Jump(m_cmpTool_Knife, c_vec3Pos_pKnifeArrive, 0, c_fFrm_ToolKnifeMove);
        return MoveWaitCollapse;
    }

    Proc AskForFold()
    {
        AskForSwipe(m_objTpCollider, Folds[m_iCollapseNum].Swipe, m_cmpMGLine_Slides[m_iCollapseNum]);
        return WaitInputCollapse;
    }

    Proc Fold()
    {
        SoundManager.playSE(c_seKnifeMove);
        SoundManager.playSE(c_seTurn, delay: c_fSnd_SeTurnDelay);
        m_cmpTool_Knife!.SetAnimPlayOnOff(true);
        m_cmpIngred.SetProcCollapse(m_iCollapseNum);
        return WaitCollapseDirection;
    }

    Proc TakeKnifeBack()
    {
        m_cmpMove = Jump(m_cmpTool_Knife!, Outside(Folds[m_iCollapseNum].Knife), 0, c_fFrm_ToolKnifeMove);
        return WaitCollapseReturn;
    }

    Proc GoOnAfterFold()
    {
        PutToolsAway();
        if (++m_iCollapseNum < Edges) return BringFoldingKnife();

        m_iClearCount++;
        return Complete();
    }
}
