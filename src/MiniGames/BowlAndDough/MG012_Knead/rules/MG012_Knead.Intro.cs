/*
 * Plays the opening as a small state machine: func_Start is polled through PreMainFunc, takes at
 * most one step a call, and answers true once _introStep is Done. Prepare sets up input and arrows
 * and chooses the way: with a pour it leads through Name and Pour, without one straight to
 * Init_Hand. Both ways meet in HandsIn, which starts the hands moving, and WaitForHands, which
 * polls the right hand. The counter m_fCount is shared with the kneading rounds.
 */
namespace Kelu.MiniGames.MG012;

// Before the count-down: the last ingredient is poured in, and the hands take their places.
sealed partial class MG012_Knead
{
    const float SHADOW_FADE_CNT = 20;
    const int AlphaShader = 3;
    const float CircleArrowSize = 1.5f, FramesToFullBowl = 14;

    static readonly float START_WAIT_CNT = qzSysDef.qzCHG_FPS(60);
    static readonly Vector3 IN_INGRED_POS = new(-8, 15, 2);

    IntroStep _introStep;
    SceneObject m_objLine = null!, m_objRoll = null!, m_objHand = null!;
    MG_InIngredAnim s_InIngredTask = null!;
    bool s_InIngredDispFlag;

    enum IntroStep { Curtain = 0, Name = 1, Pour = 2, HandsIn = 10, WaitForHands = 20, Done = 100 }

    protected override bool PreMainFunc() => func_Start();

    bool func_Start()
    {
        // A step whose guard fails falls through to the last arm and stays as it is, so a wait is
        // simply asked about again at the next call.
        _introStep = _introStep switch
        {
            IntroStep.Curtain when HasArrived(s_objTool_Bowl_MENU) => Prepare(),
            IntroStep.Name when FrameCounter.Reaches(ref m_fCount, START_WAIT_CNT) => BeginPour(),
            IntroStep.Pour => FollowPour(),
            IntroStep.HandsIn => BringHandsIn(),
            IntroStep.WaitForHands when m_scrHand.Get_End() => IntroStep.Done,
            _ => _introStep,
        };
        return _introStep == IntroStep.Done;
    }

    IntroStep Prepare()
    {
        Init_Input();
        m_objLine = Object.AddChild("Line", LOCATER_LINE.Position);
        m_objRoll = Object.AddChild("Roll", LOCATER_LINE.Position).Scaled(CircleArrowSize);
        m_scrMGLine = MG_Line.EntryWithObject(m_objLine, m_resLine_MG_LINE_PAT_YAJI_S, eSYS_LAYER_DEF.eL_DEFALUT);
        m_scrMGLineAnim = MG_Line.EntryWithObject(m_objLine, m_resLine_MG_LINE_PAT_YAJI_S, eSYS_LAYER_DEF.eL_DEFALUT);
        m_scrMGRoll = MG_Line.EntryWithObject(m_objRoll, m_resLine_MG_LINE_PAT_ROLL, eSYS_LAYER_DEF.eL_DEFALUT);
        MG_IngredName.SetIngredName_RecpeTbl();
        if (m_scrFood.p_InIngredData == null) return Init_Hand();

        // With no name to show, the count starts at its own limit, which spares the wait;
        // otherwise it runs up from 0.
        m_fCount = MG_IngredName.CheckIngredName_NameExist(MG_INGRED_DISP_TBL_NO_._0) ? 0 : START_WAIT_CNT;
        return IntroStep.Name;
    }

    IntroStep BeginPour()
    {
        s_InIngredTask = MG_InIngredAnim.Entry(m_scrFood.p_InIngredData, IN_INGRED_POS)!;
        s_InIngredTask.SetParent(Object);
        s_InIngredTask.Set_ParticleSortingLayer();
        s_InIngredTask.FallFrames = FramesToFullBowl;
        MG_IngredName.SetIngredName_RecpeTbl();
        return IntroStep.Pour;
    }

    IntroStep FollowPour()
    {
        // The flag makes this happen once, however many calls find Poured above 0 before the pour
        // ends.
        if (s_InIngredTask.Poured > 0 && !s_InIngredDispFlag)
        {
            s_InIngredDispFlag = true;
            m_scrFood.ReceivePour();
            FadeStartIngredient();
        }

        if (!s_InIngredTask.IsEnd()) return IntroStep.Pour;

        s_InIngredTask.Release();
        return Init_Hand();
    }

    void FadeStartIngredient()
    {
        if (m_StartIngredObj == null) return;

        qzModel_Material.SetShaderAuto_Alpha(m_StartIngredObj, qzShader.GetShader(AlphaShader));
        task_CellFade.EntryTask_Kill(
            m_StartIngredObj, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, SHADOW_FADE_CNT, killObject: true);
    }

    IntroStep Init_Hand()
    {
        m_scrHand = scr012_Hand.Entry(Object, RES_HAND_RIGHT)!;
        // The left hand is a child of the bowl's model, so its positions are local to the bowl and
        // it moves along when the bowl shakes. The right hand belongs to the game object.
        m_objHand = scr012_Hand.EntryLeft(m_scrBowl.Get_Model(), RES_HAND_LEFT)!;
        return IntroStep.HandsIn;
    }

    IntroStep BringHandsIn()
    {
        m_scrHand.Set_MoveIn(m_objHand);
        return IntroStep.WaitForHands;
    }
}
