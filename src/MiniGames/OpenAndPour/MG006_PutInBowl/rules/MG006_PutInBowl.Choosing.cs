/*
 * Runs the part of the game in which the player reads the request, picks up an ingredient and
 * carries it to the bowl. Play makes one step of the state machine per call: the panel comes and
 * opens, an ingredient is taken hold of and carried, and letting go over the bowl hands over to
 * Pour. RunTimer works beside this and can override the step when the time is up and the panel
 * leaps away. m_bTimer, m_bMoveOut and m_bReStart tie the bar, the panel and the carrying
 * together.
 */
namespace Kelu.MiniGames.MG006;

// Finding out what is wanted, and carrying it over the bowl.
sealed partial class MG006_PutInBowl
{
    const float c_fFrm_MeterMax = 720, VEC_FOOD_HEIGHT = 10, VEC_IN_DISTANCE = 12;
    const int None = -1;

    /// <summary>Held up, a food is seen on the near rim of the bowl when it is still so far in front of it.</summary>
    const float SeenAhead = 2;

    static readonly Vector3 EFF_SCALE_VEC = new(1.8f, 0.5f, 1.8f), LINE_DROP_POS = new(0, 6, 0);

    Step m_iProc;
    float m_fCount, m_fTimer;
    int m_iAdvance;
    Vector3 m_vec3TouchOfs;
    eff_PT_ox? m_effJudge;

    /// <summary>The time bar runs; the panel is leaving as that was full; and it was held back from that.</summary>
    bool m_bTimer, m_bMoveOut, m_bReStart;

    /// <summary>It has come during the count-down already.</summary>
    bool _isPanelThere;

    enum Step
    {
        // While the player may choose.
        BringPanel, PanelComes, Choose, Carry, PanelLeft, Missed,

        // With an ingredient over the bowl.
        ToBowl, Tilting, AskStroke, Stroke, Crushed, Back, Pouring, Judged, Righting, ReturnBowl, Returned, CameraBack,

        EndView, Ring, End,
    }

    /// <summary>The ingredient that is wanted.</summary>
    public int Request => m_iInBowlNo[Math.Min(m_iAdvance, m_iModelMax - 1)];

    /// <summary>The ingredient in hand.</summary>
    public int m_iTarget { get; private set; } = None;

    public bool CanChoose => m_iProc == Step.Choose;

    public bool CanPour => m_iProc == Step.Stroke;

    public Tip? Advice => m_iProc switch
    {
        Step.PanelLeft or Step.Missed => Tip.Slow,
        <= Step.Carry => Tip.Drag,
        Step.AskStroke or Step.Stroke => Tip.Pour,
        Step.Crushed or Step.Back => Tip.Wrong,
        _ => null,
    };

    protected override bool IsBusy => m_iProc switch
    {
        Step.Choose or Step.Carry => m_bMoveOut,
        Step.Stroke or Step.Back or Step.CameraBack or Step.End => false,
        _ => true,
    };

    bool IsRight => m_iTarget == Request;

    SceneObject Held => Ingredient(m_iTarget);

    bool IsOverBowl
    {
        get
        {
            var aside = (Held.LocalPosition - BowlPlace).WithY(0);
            // Only the side with positive Z gets the allowance. With no offset in X, a food at Z
            // 13 counts as 11 and is over the bowl, while one at -13 counts as 13 and is not.
            if (aside.Z > 0) aside.Z = MathF.Max(aside.Z - SeenAhead, 0);
            return aside.Length() < VEC_IN_DISTANCE;
        }
    }

    protected override void Play()
    {
        m_iProc = m_iProc switch
        {
            Step.BringPanel => BringPanel(),
            Step.PanelComes when m_scrPanel.HasStopped => OpenPanel(),
            Step.Choose => TakeHold(),
            Step.Carry => Carry(),
            Step.PanelLeft when m_scrPanel.HasStopped => Miss(),
            Step.Missed when m_effJudge == null => Step.BringPanel,
            _ => Pour(),
        };
        // This and Advice compare steps by their order in the enum, so a new step must be put on
        // the proper side of Carry and Missed. The timer comes after the step, as it may replace
        // it with PanelLeft.
        if (m_iProc <= Step.Missed) RunTimer();
    }

    Step BringPanel()
    {
        // Set_MoveIn would start the jump again if the panel came in during the count-down, so it
        // is skipped that once.
        if (_isPanelThere) _isPanelThere = false;
        else m_scrPanel.Set_MoveIn();
        (m_bMoveOut, m_bReStart, m_iTarget) = (false, false, None);
        return Step.PanelComes;
    }

    /// <summary>Puts a copy of what is wanted behind the tiles.</summary>
    void ShowRequest()
    {
        m_scrPanel.Change_Food(Container(Request, Object, Vector3.Zero).Object);
    }

    Step OpenPanel()
    {
        m_scrPanel.Set_Open();
        SCR_TIMER.Set(0, 2);
        SCR_TIMER.FadeIn(MG_Meter.METER_FADE_DEF);
        (m_bTimer, m_fTimer) = (true, 0);
        return Step.Choose;
    }

    Step TakeHold()
    {
        int touched = Array.FindIndex(m_scrInIngred, static it => qzCommon.chkTPcell_Camera(it.Object, SceneCameras.Main));
        if (touched == None) return Step.Choose;

        m_iTarget = touched;
        task_ModelScaleEffect.Entry(Held, task_ModelScaleEffect.FRAME_DEF, EFF_SCALE_VEC);
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);

        // It rises towards the eye, so that it stays where the player sees it.
        var eye = SceneCameras.Main!.Object.Position - Held.Position;
        // Goes along the line to the camera until the height is VEC_FOOD_HEIGHT. With the food at
        // 0.5 and the camera 38 above it, that is 9.5 / 38 = 0.25 of the way.
        var lifted = Held.Position + eye * ((VEC_FOOD_HEIGHT - Held.LocalPosition.Y) / eye.Y);
        // Keeps the gap between finger and food, so that Carry can add it and the food does not
        // jump to the finger.
        m_vec3TouchOfs = lifted - UnderFinger(lifted);
        return Step.Carry;
    }

    static Vector3 UnderFinger(Vector3 level)
    {
        var touch = qzInput.GetTpDat().m_vec3Touch;
        return qzScreenUtil.qzGetPointOfWorld(SceneCameras.Main!, touch.X, touch.Y, level).m_vec3HitPosition;
    }

    Step Carry()
    {
        if (!qzInput.GetTpDat().m_bTouchOn) return LetGo();

        var level = m_objMainParent.Position + VEC_FOOD_HEIGHT * Vector3.UnitY;
        Held.Position = UnderFinger(level) + m_vec3TouchOfs;
        if (IsOverBowl)
        {
            // It stays as long as the right one is held there.
            if (IsRight && !m_scrPanel.IsReleased) m_scrPanel.Set_Cancel();
            m_scrPanel.Set_AnimPlay(false);
            (m_bTimer, m_bReStart) = (false, true);
            return Step.Carry;
        }

        m_scrPanel.Set_AnimPlay(true);
        m_bTimer = !m_bMoveOut;
        if (!m_bMoveOut) return Step.Carry;

        m_fTimer = 0;
        // Set_MoveOut starts a warning again, so it may run only once after the food has left the
        // bowl; repeated in each call, it would keep the panel from ever leaping.
        if (m_bReStart && !m_scrPanel.IsReleased) m_scrPanel.Set_MoveOut();
        m_bReStart = false;
        return Step.Carry;
    }

    Step LetGo()
    {
        // Once the panel has leapt, a drop over the bowl no longer counts.
        if (!IsOverBowl || m_scrPanel.IsReleased)
        {
            PutBack();
            return Step.Choose;
        }

        m_scrPanel.Set_Cancel();
        StopTimer();
        return Drop();
    }

    void PutBack()
    {
        Held.LocalPosition = _places[m_iTarget];
        SoundManager.playSEone(SE.SE_JYOUCHU_SOZAI_OKU);
    }

    void StopTimer()
    {
        SCR_TIMER.Set(0, 2);
        SCR_TIMER.FadeOut(MG_Meter.METER_FADE_DEF);
        (m_bTimer, m_fTimer) = (false, 0);
    }

    void RunTimer()
    {
        if (m_bTimer)
        {
            m_fTimer = Math.Min(m_fTimer + qzSysDef.qzCOUNT_UP(), c_fFrm_MeterMax);
            SCR_TIMER.Set((int)m_fTimer, 2);
            if (!SCR_TIMER.IsMax()) return;
            SCR_TIMER.FadeOut(MG_Meter.METER_FADE_DEF);
            (m_bTimer, m_fTimer, m_bMoveOut) = (false, 0, true);
            m_scrPanel.Set_MoveOut();
        }
        else if (m_bMoveOut && m_scrPanel.IsReleased)
        {
            // The chance is lost only when the panel leaps, not when the bar is full; until then
            // the right ingredient, held over the bowl, can still stop the panel from leaving.
            SCR_TIMER.Set(0, 2);
            m_bMoveOut = false;
            if (m_iProc == Step.Carry) PutBack();
            m_iProc = Step.PanelLeft;
        }
    }

    Step Miss()
    {
        m_effJudge = eff_PT_ox.EntryEff_Heart(EFF_BATSU, OBJ_BOWL);
        return Step.Missed;
    }
}
