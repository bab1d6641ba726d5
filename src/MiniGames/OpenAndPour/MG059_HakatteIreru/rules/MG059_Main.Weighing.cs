using static Kelu.Game._MG_ICON_TYPE_DEF;
using static Kelu.Game.LINE_MOVE_FLAG_;

namespace Kelu.MiniGames.MG059;

// One ingredient after the other, from the weight that is asked for to the bowl's leaving.
sealed partial class MG059_Main
{
    const float c_fFrm_EffectWait = 90, c_fFrm_EscapeMove = 60, c_fFrm_PutIncrease = 30, c_fRot_InputSlide = 180;
    const float CHALLENGE_BONUS_TIME = 15, CHALLENGE_SCORE_TIME = 600;
    const int CHALLENGE_PLUS_TIME = 400, NORMAL_SCORE = 400, PLUS_SCORE = 100;

    /// <summary>So high a bowl jumps down from the scales without sinking through their plate.</summary>
    const float ClearOfPlate = 15;

    /// <summary>How the tipped bowl turns, so that the player sees into it.</summary>
    const float PouringTurn = -36, SecondsToTurn = 0.25f;

    static readonly Vector3 c_vec3OutPosition_BowlMeasure = new(-60, 18, 0), c_vec3OutPosition_BowlMeasureEx = new(60, 18, 0);
    static readonly Vector3 c_vec3Position_Target = new(0, -65, -2), c_vec3Position_MGIcon = new(325, 140, 0);

    /// <summary>Beside the display, where the name hides neither food nor the weight.</summary>
    static readonly Vector2 NamePlace = new(270, -128);

    static readonly HastePoints s_points = new(NORMAL_SCORE, PLUS_SCORE, CHALLENGE_SCORE_TIME);

    Step m_iProc;
    int m_iPreOrder = -1, m_iNowOrder;
    float m_fCounter, s_ScoreCnt;
    MG059_Ingred_Measure m_cmpIngred_Measure = null!;
    MG_bd_hakari_01 m_cmpBdTarget = null!;
    MG_Icon m_cmpIcon = null!;
    PouringContainer _container = null!;
    SceneObject _goal = null!;
    qzTouchCheck_Line m_cmpInputSlide = null!;
    task_ModelCircleJump? m_cmpMove;

    enum Step
    {
        ShowTarget, TargetShown, Fill, FillOrSwipe, ToDish, Tipped, Pouring, Served, BackFromDish, TooMuch, Spoilt, ThrownOut,
        BowlReturns, Complete, CarriedAway, End,
    }

    /// <summary>The ingredients that are weighed.</summary>
    public override int Done => m_iNowOrder;

    protected override int Goal => Count;

    protected override bool IsBusy => !CanAdd && m_iProc != Step.End;

    /// <summary>The portions of it that were dropped.</summary>
    public int m_iInputCount { get; private set; }

    public MG059IngredInfo Wanted => m_clsInfo.Ingredients[m_iNowOrder % Count];

    /// <summary>It leaves sooner at a click.</summary>
    public bool ShowsTarget => m_iProc == Step.TargetShown;

    public bool CanAdd => m_iProc is Step.Fill or Step.FillOrSwipe;

    public bool CanSwipe => m_iProc == Step.FillOrSwipe;

    /// <summary>What is clicked to add a portion.</summary>
    public SceneObject Button => m_cmpIcon.Object;

    public Tip? Advice => m_iProc switch
    {
        Step.ShowTarget or Step.TargetShown or Step.Fill => Tip.Add,
        Step.FillOrSwipe => Tip.Swipe,
        Step.TooMuch or Step.Spoilt or Step.ThrownOut => Tip.TooMuch,
        _ => null,
    };

    protected override void Play()
    {
        m_iProc = m_iProc switch
        {
            Step.ShowTarget => ShowTarget(),
            Step.TargetShown when m_cmpBdTarget.IsEnd() => AcceptPortions(),
            Step.Fill => Fill(),
            Step.FillOrSwipe => AwaitSwipe(),
            Step.ToDish when HasArrived() => TipOut(),
            Step.Tipped when Counted(c_fFrm_PutIncrease) => Serve(),
            Step.Pouring when m_cmpTool_BowlMeasure.IsEnd() => Praise(),
            Step.Served when Counted(c_fFrm_EffectWait) => LeaveDish(),
            Step.BackFromDish when HasArrived() => ReturnBowl(),
            Step.TooMuch when !m_cmpIngred_Measure.IsFalling => Spoil(),
            Step.Spoilt when Counted(c_fFrm_EffectWait) => ThrowOut(),
            Step.ThrownOut when HasArrived() => ReturnBowl(),
            Step.BowlReturns when HasArrived() => BeginAgain(),
            Step.Complete when Counted(eff_PT_AreaKira.c_fDefaultAppCountMax) => Step.End,
            Step.CarriedAway when HasArrived() => TakeNext(),
            _ => m_iProc,
        };
    }

    /// <summary>Counts up to a number of frames, and begins anew.</summary>
    bool Counted(float frames)
    {
        if (!FrameCounter.Reaches(ref m_fCounter, frames)) return false;
        m_fCounter = 0;
        return true;
    }

    void JumpTo(Vector3 place, float frames, float height = c_fHeight_PlayMove) => m_cmpMove = task_ModelCircleJump.Entry(
        MeasuringBowl, place, height, frames);

    bool HasArrived()
    {
        if (!m_cmpMove!.Finish()) return false;
        m_cmpMove = null;
        return true;
    }

    void BringBowl() => JumpTo(c_vec3PlayPosition_BowlMeasure, c_fFrm_PlayMove);

    /// <summary>The bowl is to hold an ingredient, of which there is nothing yet.</summary>
    void SetIngredient(MG059IngredInfo info) => m_cmpIngred_Measure = MG059_Ingred_Measure.Entry(
        Ingredient.Numbered(info.m_iIconNo), m_cmpTool_BowlMeasure.GetObjLinkedAnim(), info.m_iInCountMax);

    Step ShowTarget()
    {
        m_cmpBdTarget = MG_bd_hakari_01.Entry(m_resBoard_Target, m_objMainParent2D, c_vec3Position_Target, Wanted.m_iGramMax);
        if (m_iNowOrder != m_iPreOrder) MG_IngredName.SetIngredName_RecpeTbl(Wanted.m_eName, NamePlace.X, NamePlace.Y);
        m_iPreOrder = m_iNowOrder;
        if (m_cmpIcon == null) ShowButton();
        return Step.TargetShown;
    }

    /// <summary>It shows the ingredient, during the count-down already, and can't be pressed yet.</summary>
    void ShowButton()
    {
        m_cmpIcon = MG_Icon.GetComponentSub(MG_Icon.Entry(m_resMGIconBase, m_objMainParent2D, c_vec3Position_MGIcon));
        m_cmpIcon.SetIntoIconSprite(Ingredient.Numbered(Wanted.m_iIconNo).Picture);
        m_cmpIcon.SetIntoIconBodyScale(2);
        m_cmpIcon.m_ifreepassF = 1;
        m_cmpIcon.SetType(_MG_ICON_TYPE_NOT_PUSH);
        _container = PouringContainer.Build(
            m_objMainParent, c_vec3PlayPosition_BowlMeasure, Ingredient.Numbered(Wanted.m_iIconNo));
    }

    Step AcceptPortions()
    {
        m_cmpBdTarget.Release();
        _goal = GoalTag.Build(m_objMainParent2D, c_vec3Position_MGIcon, Wanted.m_iGramMax);
        m_cmpIcon.SetType(_MG_ICON_TYPE_ONLY_PUSH);
        m_iInputCount = 0;
        return Step.Fill;
    }

    Step Fill()
    {
        CountHaste();
        if (!IsPortionAsked()) return Step.Fill;

        AddPortion();
        if (m_iInputCount < Wanted.m_iInCountMax) return Step.Fill;

        var around = m_cmpTool_BowlMeasure.GetObjLinkedColliderAround();
        around.Active = true;
        m_cmpInputSlide = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, around, c_fRot_InputSlide, false);
        m_cmpInputSlide.qzPassLineCommandYaji(m_cmpLinkedYaji);
        return Step.FillOrSwipe;
    }

    Step AwaitSwipe()
    {
        CountHaste();
        var swipe = m_cmpInputSlide.qzCheckLineCommand();
        if (swipe == LINE_MOVE_FLAG_COMMAND) return TakeBowl();
        if (swipe == LINE_MOVE_FLAG_JUST_TOUCH) SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        if (!IsPortionAsked()) return Step.FillOrSwipe;

        AddPortion();
        EndInput();
        s_ScoreCnt = 0;
        return Step.TooMuch;
    }

    /// <summary>
    /// Whether the button or the packet above the bowl is clicked. The button itself would take a long click for two, and none
    /// while it still bounces.
    /// </summary>
    bool IsPortionAsked()
    {
        if (!qzInput.IsTpDatJust()) return false;
        m_cmpIcon.pCheckIntoIcon();
        return qzCommon.chkTPcellJust_Camera(Button, qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM)) || _container.IsClicked;
    }

    void CountHaste() => s_ScoreCnt = Math.Min(s_ScoreCnt + qzSysDef.qzCOUNT_UP(), CHALLENGE_SCORE_TIME);

    void AddPortion()
    {
        m_iInputCount++;
        m_cmpIngred_Measure.SetFallIngred();
        _container.Pour();
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
        m_cmpTool_Hakari.SetTarget(m_iInputCount * Wanted.m_iGramOne);
    }

    void EndInput()
    {
        m_cmpInputSlide.qzReleaseLineCommandTask();
        m_cmpTool_BowlMeasure.SetActive_ObjLinkedColliderAround(false);
        m_cmpIcon.Release();
        _container.Object.Destroy();
        _goal.Destroy();
    }

    Step TakeBowl()
    {
        m_cmpTool_Hakari.SetTarget(0);
        SoundManager.playSEone(SE.SE_KYOTSU_TOBUOTO_HANYOU);
        if (m_clsInfo.Serving is { } serving)
        {
            EndInput();
            JumpTo(serving.Pouring, c_fFrm_PlayMove);
            qzMoveCamera.Entry_Kill(SceneCameras.Main, Placed(serving.View), c_fFrm_CamMove);
            return Step.ToDish;
        }

        MG_Count.plusMgCnt();
        if (IsChallenge) Score();
        EndInput();
        eff_PT_ox.EntryEff_Heart(m_resEffectGood, MeasuringBowl);
        JumpTo(c_vec3OutPosition_BowlMeasureEx, c_fFrm_EscapeMove, ClearOfPlate);
        WeighedBowls.Await(m_objTool_BowlPut, m_cmpMove!, m_iNowOrder);
        return Step.CarriedAway;
    }

    void Score()
    {
        bool isQuick = s_ScoreCnt <= CHALLENGE_BONUS_TIME * m_iInputCount;
        if (isQuick) s_EffectTask.EntryPTLightEx(m_cmpIcon.Object);
        s_points.Add(isQuick, s_ScoreCnt, CHALLENGE_PLUS_TIME);
        s_ScoreCnt = 0;
    }

    Step TipOut()
    {
        TurnBowl(PouringTurn);
        m_cmpTool_BowlMeasure.SetProcPlay_a00();
        m_cmpIngred_Measure.SetPour(m_cmpTool_BowlMeasure.GetObjLinkedParticle(), m_objTool_BowlPut);
        SoundManager.playSEone(Wanted.m_seInto);
        return Step.Tipped;
    }

    void TurnBowl(float angle) => Tween.TurnToLocal(MeasuringBowl, new(Y: angle), SecondsToTurn, Ease.OutQuad);

    Step Serve()
    {
        m_clsInfo.Serving!.Add(m_objTool_BowlPut, m_iNowOrder).SetIncrease();
        return Step.Pouring;
    }

    Step Praise()
    {
        eff_PT_ox.EntryEff_Heart(m_resEffectGood, m_objTool_BowlPut);
        MG_Count.plusMgCnt();
        return Step.Served;
    }

    Step LeaveDish()
    {
        TurnBowl(0);
        JumpTo(c_vec3OutPosition_BowlMeasure, c_fFrm_PlayMove);
        if (++m_iNowOrder >= Count)
        {
            m_cmpLinkedCompDirection.SetExecute();
            return Step.Complete;
        }

        qzMoveCamera.Entry_Kill(SceneCameras.Main, Placed(PlayView), c_fFrm_CamMove);
        return Step.BackFromDish;
    }

    Step Spoil()
    {
        m_cmpIngred_Measure.Spoil();
        eff_PT_ox.EntryEff_Heart(m_resEffectBad, MeasuringBowl);
        task_ChallengeCombo.ResetComboNum();
        return Step.Spoilt;
    }

    Step ThrowOut()
    {
        m_cmpTool_Hakari.SetTarget(0);
        JumpTo(c_vec3OutPosition_BowlMeasure, c_fFrm_PlayMove);
        SoundManager.playSEone(SE.SE_EVENT_CHARA_TOBIDASU);
        return Step.ThrownOut;
    }

    Step TakeNext()
    {
        WeighedBowls.Add(m_objTool_BowlPut, Ingredient.Numbered(Wanted.m_iIconNo), m_iNowOrder++);
        if (IsOver) return Step.End;

        MeasuringBowl.At(c_vec3InitPosition_BowlMeasure).Scaled(1);
        return ReturnBowl();
    }

    /// <summary>The bowl comes back, emptied out of sight.</summary>
    Step ReturnBowl()
    {
        m_cmpIngred_Measure.Release();
        BringBowl();
        return Step.BowlReturns;
    }

    Step BeginAgain()
    {
        SoundManager.playSEone(SE.SE_KYOTSU_CHAKUCHI1);
        SetIngredient(Wanted);
        return Step.ShowTarget;
    }
}
