/*
 * Runs the round from the first spin to the finished food. RunStep does the work of the current
 * step and returns the step that follows, or the same one while there is nothing to do. After the
 * spin, each topping falls, waits for a click, and either lands and is handed to the food or
 * bounces off and is destroyed. Then BringNext makes another at a new speed, until the food is
 * full. The pauses share m_fCounter, which has to be zeroed on entering each of them.
 */
using static Kelu.Game.LINE_MOVE_FLAG_;

namespace Kelu.MiniGames.MG114;

// Play, step by step.
sealed partial class MG114_Main
{
    enum Step
    {
        WaitRollInput, WaitIngredApp, WaitIngredTouch, WaitSuccess, SuccessPause, WaitFailure, FailureBounce, FailurePause,
        Completion, End,
    }

    const float c_fFrm_EfKira = 60, c_fFrm_EfGusha = 90;
    const float c_fRot_Shock = 90;
    const float c_fOneWaveRatio = 0.8f, c_fOneWaveCount = 20;
    const int c_fOneWaveNum = 3;

    /// <summary>Who clicks so soon after a free place has gone meant that one, unless the next is nearer.</summary>
    const float JustGone = 0.6f * qzSysDef._FPS_UPDATE;

    /// <summary>The click hint's place, from the foot of the topping.</summary>
    static readonly Vector3 HintOffset = new(-2.6f, 0.6f, 2);

    Step m_iProc;
    float m_fCounter;
    int m_iLevel, m_iSavePutIndex;
    /// <summary>
    /// Why the last click missed. TakeClick sets it before the failure steps, in which Advice reads
    /// it.
    /// </summary>
    Tip _mishap;

    /// <summary>The frames since the waiting topping had a free place below it.</summary>
    float _sincePlace;
    qzTouchCheck_Line m_cmpInput = null!;
    MG114_Ingred_Shadow m_cmpIngredShadow = null!;
    qzMoveCamera? m_cmpMoveCamera;

    /// <summary>The topping that waits, falls or bounces.</summary>
    public MG114_Ingred? m_cmpIngred { get; private set; }

    public bool IsWaitingForClick => m_iProc == Step.WaitIngredTouch;

    public Tip? Advice => m_iProc switch
    {
        Step.WaitRollInput => Tip.Spin,
        Step.WaitIngredApp or Step.WaitIngredTouch => Tip.Drop,
        Step.WaitFailure or Step.FailureBounce or Step.FailurePause => _mishap,
        _ => null,
    };

    /// <summary>
    /// The last index into the speed table, 2, or 1 on the easy rank, which thus never reaches the
    /// 157.5 frames per turn.
    /// </summary>
    int HighestLevel => keluGameInfo.GET_MG_RANK() == MG_RANK_DEF.EASY ? 1 : MG114_Tbl.s_fFrm_Rotate.Length - 1;

    void WaitForSpin()
    {
        m_cmpInput = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(Object, m_objLinkedTpCollider, c_fRot_InputRoll, false);
        m_cmpInput.qzSetLineCommandYaji(m_cmpLinkedMGLine_Roll);
    }

    Step RunStep()
    {
        switch (m_iProc)
        {
            case Step.WaitRollInput: return TakeSpin();
            case Step.WaitIngredApp when m_cmpIngred!.IsFallEnd(): return OfferClick();
            case Step.WaitIngredTouch: return TakeClick();
            case Step.WaitSuccess: return Land();
            case Step.SuccessPause when FrameCounter.Reaches(ref m_fCounter, c_fFrm_EfKira):
                if (m_cmpIngredBase.IsFull()) return Celebrate();
                // A hit raises the speed by one level and a miss lowers it by one, within 0 and
                // HighestLevel: 420 frames per turn become 315, and after a miss 420 again.
                return BringNext(Math.Min(m_iLevel + 1, HighestLevel));
            case Step.WaitFailure when m_cmpIngred!.IsFailureWait(): return Bounce();
            // Waits for both the camera's shake and the topping's bounce. Without a camera
            // movement the comparison is true, so null counts as ended.
            case Step.FailureBounce when m_cmpMoveCamera?.Get_End() != false && m_cmpIngred!.IsFailureEnd(): return Splat();
            case Step.FailurePause when FrameCounter.Reaches(ref m_fCounter, c_fFrm_EfGusha):
                return BringNext(Math.Max(m_iLevel - 1, 0));
            case Step.Completion when FrameCounter.Reaches(ref m_fCounter, eff_PT_AreaKira.c_fDefaultAppCountMax):
                return Step.End;
            default: return m_iProc;
        }
    }

    Step TakeSpin()
    {
        var state = m_cmpInput.qzCheckLineCommand();
        if (state == LINE_MOVE_FLAG_JUST_TOUCH) SoundManager.playSE(c_seTouch);
        if (state != LINE_MOVE_FLAG_COMMAND) return m_iProc;

        SoundManager.playSE(c_seRollInit);
        m_cmpInput.qzReleaseLineCommandTask();
        MakeIngred();
        m_cmpIngredBase.SetProcRoll(MG114_Tbl.s_fFrm_Rotate[m_iLevel], isFirst: true);
        return Step.WaitIngredApp;
    }

    Step OfferClick()
    {
        m_cmpLinkedMGLine.Line3D(m_cmpIngred!.Object.Position + m_cmpIngred.Middle + HintOffset);
        m_cmpIngred.SetProcMove();
        // Starts at the limit, so that a click before a free place has come by isn't taken for a
        // late one.
        _sincePlace = JustGone;
        return Step.WaitIngredTouch;
    }

    /// <summary>Only the moment counts, not the place.</summary>
    Step TakeClick()
    {
        var ingred = m_cmpIngred!;
        int place = m_cmpIngredBase.FreePlaceAt(ingred.Object.Position);
        // Counted on each update, with or without a click, so it must stay above the early return.
        _sincePlace = place < 0 ? _sincePlace + qzSysDef.qzCOUNT_UP() : 0;
        if (!qzInput.IsTpDatJust()) return m_iProc;

        SoundManager.playSE(c_seTouch);
        // The food has to stand still from here on, because the jump aims at the place's position
        // at this moment.
        m_cmpIngredBase.SetProcStop();
        if (place < 0)
        {
            // The order decides: a taken place below comes first, then a free one that has just
            // gone by, and what is left is a plain miss.
            _mishap = m_cmpIngredBase.IsTakenAt(ingred.Object.Position) ? Tip.Taken
                : _sincePlace < JustGone && m_cmpIngredBase.HasNearestPassed(ingred.Object.Position) ? Tip.Late
                : Tip.Missed;
            // Only the height of this place is used. One is free here, since a full food leads to
            // Celebrate and not to another topping.
            ingred.SetProcFailure(m_cmpIngredBase.GetPutPosition(m_cmpIngredBase.LastFreePlace));
            return Step.WaitFailure;
        }

        m_iSavePutIndex = place;
        var goal = m_cmpIngredBase.GetPutPosition(place);
        if (Variant.TurnsIn) ingred.SetProcSuccessRot(goal, m_cmpIngredBase.GetPutRotate(place));
        else ingred.SetProcSuccess(goal);
        return Step.WaitSuccess;
    }

    Step Land()
    {
        var ingred = m_cmpIngred!;
        // The topping may turn on its way, and the shadow turns with it on each update.
        m_cmpIngredShadow.SetRotate(ingred.Object.LocalRotation);
        if (!ingred.IsSuccessEnd()) return m_iProc;

        eff_PT_ox.SpreadHearts(m_resEfGood, ingred.Object);
        // Comes before the pop, so that the topping already hangs on its place and bounces along
        // when the food or dish below it does.
        m_cmpIngredBase.SetPutIngred(m_iSavePutIndex, ingred);
        switch (Variant.Pop)
        {
            case MG114_POP.Topping: ingred.SetBofun(); break;
            case MG114_POP.Food: m_cmpIngredBase.SetBofun(m_iSavePutIndex); break;
            case MG114_POP.Dish: s_KakigooriBaseTask!.SetBofun(m_iSavePutIndex); break;
        }

        // The topping now has another parent and a local position of zero, so the shadow could no
        // longer follow it.
        m_cmpIngredShadow.Release();
        m_fCounter = 0;
        return Step.SuccessPause;
    }

    Step Bounce()
    {
        // It leaves the food, which alone can show the shadow.
        m_cmpIngredShadow.Release();
        var camera = SceneCameras.Main;
        m_cmpMoveCamera = qzMoveCamera.Entry_Shake_DivRatio(camera, c_fOneWaveRatio, c_fOneWaveCount, c_fOneWaveNum);
        eff_EF_Shock_00.SetInit_NotStar(m_resEfShock, m_cmpIngred!.GetFailScreenPosition(), c_fRot_Shock);
        m_cmpIngred.SetProcFailureBound();
        return Step.FailureBounce;
    }

    Step Splat()
    {
        // Needs the topping's stored screen position, so it comes before the release.
        eff_Gusha.Entry(m_resEfGusha, m_cmpIngred!.GetFailScreenPosition(), in_eDirect: eEF_GUSHA_DIRECT.UR);
        m_cmpMoveCamera?.Release();
        m_cmpMoveCamera = null;
        m_cmpIngred.Release();
        m_fCounter = 0;
        return Step.FailurePause;
    }

    Step BringNext(int level)
    {
        m_iLevel = level;
        MakeIngred();
        m_cmpIngredBase.SetProcRoll(MG114_Tbl.s_fFrm_Rotate[level], isFirst: false);
        return Step.WaitIngredApp;
    }

    Step Celebrate()
    {
        m_cmpLinkedAreaKira.SetExecute();
        m_cmpIngredBase.FacePlayer();
        m_fCounter = 0;
        return Step.Completion;
    }

    void MakeIngred()
    {
        // A miss doesn't change this number, so the same kind and picture come again. With two
        // kinds, the six places get 0, 1, 0, 1, 0, 1.
        int placed = m_cmpIngredBase.GetPutIngredNum();
        m_cmpIngred = MG114_Ingred.Entry(m_resIngreds[placed % m_resIngreds.Length], m_objMainParent, Variant, m_resPtBohun);
        // An empty list means that the toppings keep their picture. Otherwise it needs an entry
        // for each place, as placed runs from 0 to 5.
        if (m_iTextureNo.Length > 0) m_cmpIngred.SetTexture(m_iTextureNo[placed]);
        m_cmpIngredShadow =
            MG114_Ingred_Shadow.Entry(m_resIngredShadow, m_objMainParent, m_cmpIngred.Object, Variant);
    }
}
