/*
 * Plays out a drop over the bowl and leads on to the next request or the end. Drop sends the
 * ingredient and the camera to the bowl, and Pour, called by Play, holds a step until the
 * animation, camera move or effect it waits for is over. A right ingredient goes through tilting,
 * the player's stroke, pouring, judging and the way back to Advance; a wrong one goes through
 * Crush and SendBack to the same request. Where Bottle is null, Tilting and Righting pass without
 * a wait.
 */
using static Kelu.Game.LINE_MOVE_FLAG_;

namespace Kelu.MiniGames.MG006;

// What happens to an ingredient that was dropped over the bowl: the right one is poured in, any other is crushed and goes back.
sealed partial class MG006_PutInBowl
{
    const float INGRED_HEIGHT = 10, JUMP_HEIGHT_DEF = 5, INGRED_LINE_ROT = 225, AFTER_ENTRY_FRAME = 40;
    const float EFF_C_KIRA_HEIGHT = 290, EFF_C_KIRA_WIDTH = 310, EFF_C_KIRA_FRAME = 30, EFF_C_KIRA_MAX = 15;

    /// <summary>Above the bowl, where the name hides no food.</summary>
    const float NameY = 268;

    static readonly Vector3 INGRED_POS = new(-3, 12, -1);

    qzMoveCamera? m_scrMoveCamera;
    task_ModelCircleJump? m_scrCircleJump;
    qzTouchCheck_Line m_scrTouchLine = null!;
    eff_Gusha? m_scrEffGusha;
    int m_iSuccess;

    /// <summary>The ingredients that have gone in.</summary>
    public override int Done => m_iSuccess;

    protected override int Goal => m_iModelMax;

    protected override MINIGAMESCORE Grade => Grades.ByThirds(Done, Goal);

    MG_InIngredAnim Pourer => m_scrInIngred[m_iTarget];

    tool_bin_00? Bottle => Pourer.Get_Tool()!.Get<tool_bin_00>();

    Step Pour() => m_iProc switch
    {
        Step.ToBowl when HasLooked() => IsRight ? Tilt() : Crush(),
        Step.Tilting when Bottle == null || Bottle.Get_End() => AskStroke(),
        Step.Stroke when m_scrTouchLine.qzCheckLineCommand() == LINE_MOVE_FLAG_COMMAND => BeginPouring(),
        Step.Crushed when m_scrEffGusha == null => SendBack(),
        Step.Back or Step.CameraBack when HasLooked() => Step.BringPanel,
        Step.Pouring when HasPoured() => Judge(),
        Step.Judged when m_effJudge == null => Right(),
        Step.Righting when Bottle == null || Bottle.Get_End() => ReturnToPlace(INGRED_HEIGHT, Step.Returned),
        Step.Returned when m_scrCircleJump == null => Advance(),
        Step.EndView when HasLooked() => Celebrate(),
        Step.Ring when Counted(EFF_C_KIRA_FRAME) => Step.End,
        _ => m_iProc,
    };

    /// <summary>
    /// True just once for each camera move, since it lets go of the finished one. A step may ask
    /// this only after a new move was started, because a null m_scrMoveCamera would throw.
    /// </summary>
    bool HasLooked()
    {
        if (!m_scrMoveCamera!.Finish()) return false;
        m_scrMoveCamera = null;
        return true;
    }

    Step Drop()
    {
        if (IsRight) SoundManager.playSEone(SE.MGCOM_KIRAKIRA);
        JumpTo(INGRED_POS, 0);
        LookAt(CAMERA_PARA_LOOK);
        // Fades the panel out where it stands; its Reset then takes it back to its start, ready
        // for the next BringPanel.
        m_scrPanel.Set_FadeOut();
        return Step.ToBowl;
    }

    void JumpTo(Vector3 place, float height) => m_scrCircleJump = task_ModelCircleJump.Entry(
        Held, place, height, CAMERA_MOVE_FRAME, in_bAutoRelease: true);

    Step Tilt()
    {
        Bottle?.Set_Tilt();
        return Step.Tilting;
    }

    Step AskStroke()
    {
        m_scrTouchLine = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, Held, INGRED_LINE_ROT, true);
        m_scrTouchLine.AcceptStraight();
        m_scrTouchLine.s_pCamera = SceneCameras.Main;
        m_scrTouchLine.qzSetLineCommandYaji(m_scrMGLine_yaji);
        return Step.Stroke;
    }

    Step BeginPouring()
    {
        MG_IngredName.SetIngredName_RecpeTbl(m_clsMgData.Ingredients[m_iTarget].m_eIngredNameNo, 0, NameY);
        m_scrTouchLine.qzReleaseLineCommandTask();
        if (Bottle != null) Bottle.Set_Shake();
        else Pourer.Set_AnimStart(true);
        // A copy, as the topping is added AFTER_ENTRY_FRAME frames later, when m_iTarget may have
        // changed.
        int number = m_iTarget;
        task_Func.Entry_Frame(Object, AFTER_ENTRY_FRAME, _ => _dish.Add(number), null);
        return Step.Pouring;
    }

    bool HasPoured() => Bottle != null ? Bottle.Get_End() : Pourer.IsEnd();

    Step Judge()
    {
        m_effJudge = eff_PT_ox.EntryEff_Heart(EFF_MARU, OBJ_BOWL);
        // Counts at once, while m_iAdvance waits until the container is back, so Request still
        // names this ingredient during the return.
        m_iSuccess++;
        return Step.Judged;
    }

    Step Right()
    {
        Bottle?.Set_Remove();
        return Step.Righting;
    }

    Step ReturnToPlace(float height, Step next)
    {
        JumpTo(_places[m_iTarget], height);
        return next;
    }

    Step Crush()
    {
        m_scrEffGusha = eff_Gusha.Entry(EFF_GUSHA, qzModel_Matrix.Get_ScreenTranse(Held).WithZ(defineApl.Z_EFF));
        return Step.Crushed;
    }

    Step SendBack()
    {
        // The request and the model on the panel stay as they were, so the player is asked for the
        // same ingredient again.
        LookAt(CAMERA_PARA_START);
        return ReturnToPlace(JUMP_HEIGHT_DEF, Step.Back);
    }

    /// <summary>On to the next request, if there is one.</summary>
    Step Advance()
    {
        // With five ingredients the fifth makes m_iAdvance 5, and the end view follows. Otherwise
        // the count must go up before ShowRequest, which reads Request.
        if (++m_iAdvance >= m_iModelMax)
        {
            LookAt(CAMERA_PARA_END);
            return Step.EndView;
        }

        ShowRequest();
        LookAt(CAMERA_PARA_START);
        return Step.CameraBack;
    }

    Step Celebrate()
    {
        eff_PT_CircleKira.Entry(RES_CIRCLE_KIRA, 0, 0, EFF_C_KIRA_HEIGHT, EFF_C_KIRA_WIDTH, EFF_C_KIRA_FRAME, EFF_C_KIRA_MAX);
        return Step.Ring;
    }
}
