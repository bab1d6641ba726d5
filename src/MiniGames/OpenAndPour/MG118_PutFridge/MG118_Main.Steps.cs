/*
 * Leads the play through its steps, with m_iProc as the current one. PreMainFunc goes through the
 * opening until it returns true at Wait, JustStart then sets WaitTouch, and Play does the rest.
 * There the play goes back and forth between WaitTouch and a grocery or the dish being dragged.
 * Each time a grocery is let go, LookForGap searches the shelves and passes the middle of a gap to
 * the dish. Putting the dish in, or running out of time, leads to the closing of the door and to
 * End.
 */
namespace Kelu.MiniGames.MG118;

// From the opening of the door to its closing.
sealed partial class MG118_Main
{
    const float c_fFrm_PreWaitMGLine = 60, c_fFrm_PreDoorClose = 12, c_fFrm_SeOpenDelay = 0.13f;
    const SE c_seOpen = SE.SE_WAFFLE_FUTA_AKERU, c_seClose = SE.SE_REIZOUKO_CLOSE;

    /// <summary>Groceries that stand flush don't overlap, whatever the rounding.</summary>
    const float Touching = 0.001f;

    static readonly Vector3 c_vec3Pos_IngredInit = new(50, 60, 85), c_vec3Pos_IngredApp = new(0, 60, 85);
    static readonly Vector3 c_vec3Pos_IngredWait = new(0, 50, 85);

    Step m_iProc;
    /// <summary>
    /// The middle of the gap and its shelf are written by Fits. They hold good only after a search
    /// that found something, as a failed one leaves the old values.
    /// </summary>
    float m_fCounter, m_fPosX_Enable;
    bool m_bPutEnable_Up, m_bClear, m_hasMoved, _hasGap;
    MG118_Tools? m_cmpBringTool;
    Vector3 _takenFrom;

    /// <summary>
    /// The numbers matter: IsBusy compares them, so a new step between 20 and 98 counts as busy.
    /// </summary>
    enum Step
    {
        PreWaitMenuItem = 0, PreEntryIngred = 1, PreWaitIngredIn = 2, PreWaitMGLine = 3, Wait = 4,
        WaitTouch = 10, ToolsTouched = 11, IngredTouched = 12, WaitIngredPutIn = 20, PreDoorClose = 30, WaitDoorClose = 31,
        PreCompDirection = 80, CompDirection = 81, End = 99,
    }

    public Tip? Advice => m_iProc switch
    {
        Step.WaitTouch or Step.ToolsTouched or Step.IngredTouched => _hasGap ? Tip.Put : m_hasMoved ? Tip.More : Tip.Move,
        _ => null,
    };

    bool IsDoorOpen => IsFreezer ? m_cmpTool_Reizou.IsFreezeOpen() : m_cmpTool_Reizou.IsOpen();

    public bool IsWaitingForTouch => m_iProc == Step.WaitTouch;

    public override int Done => m_bClear ? 1 : 0;

    protected override int Goal => 1;

    protected override bool IsBusy => m_iProc is >= Step.WaitIngredPutIn and < Step.End;

    /// <summary>A gap is worth something, too.</summary>
    protected override MINIGAMESCORE Grade =>
        m_bClear ? MINIGAMESCORE.GOOD : CheckPutEnable() ? MINIGAMESCORE.BAD : MINIGAMESCORE.BAD_ZERO;

    protected override bool PreMainFunc()
    {
        // A step whose condition isn't met yet falls through to the last case and stays. The dish
        // exists only from ShowDish on, so no earlier step may ask it anything.
        m_iProc = m_iProc switch
        {
            Step.PreWaitMenuItem when HasArrived(m_cmpItem) => OpenDoor(),
            Step.PreEntryIngred when IsDoorOpen => ShowDish(),
            Step.PreWaitIngredIn when m_cmpIngred.IsWait() => PointAtGroceries(),
            Step.PreWaitMGLine when FrameCounter.Reaches(ref m_fCounter, c_fFrm_PreWaitMGLine) => Step.Wait,
            _ => m_iProc,
        };
        return m_iProc == Step.Wait;
    }

    protected override void JustStart() => m_iProc = Step.WaitTouch;

    protected override void Play()
    {
        m_iProc = m_iProc switch
        {
            Step.WaitTouch => TakeTouch(),
            Step.ToolsTouched when !m_cmpBringTool!.IsCarried => LookForGap(),
            Step.IngredTouched when m_cmpIngred.IsPrePutIn() => PutIn(),
            Step.IngredTouched when m_cmpIngred.IsPutEnable() => Step.WaitTouch,
            Step.WaitIngredPutIn when m_cmpIngred.IsEnd() => Step.PreDoorClose,
            Step.PreDoorClose when FrameCounter.Reaches(ref m_fCounter, c_fFrm_PreDoorClose) => CloseDoor(),
            Step.WaitDoorClose when m_cmpTool_Reizou.IsClose() => EndClosing(),
            Step.PreCompDirection => Celebrate(),
            Step.CompDirection when FrameCounter.Reaches(ref m_fCounter, eff_PT_AreaKira.c_fDefaultAppCountMax) => Step.End,
            _ => m_iProc,
        };
        // All three steps belong to the pattern, so time running out ends the play only while the
        // player can still act. A dish that is already going in is still a success.
        if (HasTimeRunOut && m_iProc is Step.WaitTouch or Step.ToolsTouched or Step.IngredTouched) GiveUp();
    }

    Step OpenDoor()
    {
        if (IsFreezer) m_cmpTool_Reizou.SetFreezeOpen();
        else m_cmpTool_Reizou.SetOpen();
        SoundManager.playSEone(c_seOpen);
        After(c_fFrm_SeOpenDelay, () => SoundManager.playSE(c_seOpen));
        return Step.PreEntryIngred;
    }

    Step ShowDish()
    {
        var offset = IsFreezer ? DishOffset * Vector3.UnitY : Vector3.Zero;

        // In a wider window it has to come from further away.
        float wide = Screen.Width / qzSysDef.SCREEN_WIDTH;
        // In a window 1.5 times as wide as SCREEN_WIDTH it starts at 75 instead of 50 to the side.
        var start = c_vec3Pos_IngredInit * new Vector3(wide, 1, 1);
        m_cmpIngred = MG118_Ingred.Entry(m_resPfbIngreds[m_iMgParameter], m_objMainParent, start + offset, this, m_iMgParameter);
        m_cmpIngred.Initialize(m_resTool_Ingred, m_cmpMGLine);
        m_cmpIngred.SetProcApp(c_vec3Pos_IngredApp + offset, c_vec3Pos_IngredWait + offset);
        return Step.PreWaitIngredIn;
    }

    /// <summary>Says that all of them can be moved.</summary>
    Step PointAtGroceries()
    {
        foreach (var grocery in m_cmpListTools)
        {
            // The hands need no clearing away, since their condition fails as soon as the step
            // changes.
            var hand = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH)
                .When(() => m_iProc == Step.PreWaitMGLine);
            var middle = grocery.Object.AddChild("Middle", new(0, grocery.m_fSelfBoundY, 0));
            hand.Line_MdlPos(middle, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
            hand.UseFreePass();
        }
        return Step.PreWaitMGLine;
    }

    Step TakeTouch()
    {
        // The dish is asked first, so it wins over a grocery that lies under the same touch.
        if (m_cmpIngred.IsPutEnable() && m_cmpIngred.IsTouched())
        {
            m_cmpIngred.SetProcTouched();
            return Step.IngredTouched;
        }
        if (m_cmpListTools.Find(grocery => grocery.IsTouched()) is not { } touched) return Step.WaitTouch;

        (m_cmpBringTool, _takenFrom) = (touched, touched.Object.LocalPosition);
        touched.m_resMGLine_Cross = m_resMGLine_Cross;
        // Moving a grocery may close the gap, so the dish goes back to waiting until LookForGap
        // has searched again.
        m_cmpIngred.SetProcReturnWait();
        touched.SetProcBring();
        return Step.ToolsTouched;
    }

    Step LookForGap()
    {
        // A click only shifts it a little.
        m_hasMoved |= Vector3.Distance(m_cmpBringTool!.Object.LocalPosition, _takenFrom) > m_cmpBringTool.m_fSelfBoundX;
        m_cmpBringTool = null;
        // Searched anew after each drag, so a gap that has been closed again also takes back the
        // advice to put the dish in.
        _hasGap = CheckPutEnable();
        if (_hasGap) m_cmpIngred.SetProcPreEnable(m_fPosX_Enable, m_bPutEnable_Up);
        return Step.WaitTouch;
    }

    Step PutIn()
    {
        // Success is settled here, before the dish has arrived and the door has closed; Done,
        // Grade and EndClosing go by it.
        m_bClear = true;
        m_cmpIngred.SetProcPutIn();
        return Step.WaitIngredPutIn;
    }

    Step CloseDoor()
    {
        if (IsFreezer) m_cmpTool_Reizou.SetFreezeClose();
        else m_cmpTool_Reizou.SetClose();
        return Step.WaitDoorClose;
    }

    Step EndClosing()
    {
        SoundManager.playSEone(c_seClose);
        // After GiveUp m_bClear is still false, so the closed door leads straight to the end
        // without the effect.
        return m_bClear ? Step.PreCompDirection : Step.End;
    }

    Step Celebrate()
    {
        m_cmpAreaKira.SetExecute();
        return Step.CompDirection;
    }

    void GiveUp()
    {
        // Groceries and dish are stopped before the door closes. It goes straight to CloseDoor,
        // without the step PreDoorClose.
        m_cmpListTools.ForEach(grocery => grocery.SetProcEnd());
        m_cmpIngred.SetProcEnd();
        m_iProc = CloseDoor();
    }

    /// <summary>Looks for a gap that is wide enough, from the left end of the upper shelf on, and keeps its middle.</summary>
    bool CheckPutEnable() => CheckNeighbor(up: true) || CheckNeighbor(up: false);

    bool CheckNeighbor(bool up)
    {
        var row = m_cmpListTools.FindAll(grocery => grocery.m_bIsUp == up);
        // An empty shelf isn't offered as a gap.
        if (row.Count == 0) return false;

        // X grows towards the left, so the largest comes first and the row is walked from left to
        // right. Each gap reaches from the right edge of one grocery to the left edge of the next,
        // and Overhang adds some room at both ends of the shelf.
        row.Sort((one, other) => other.Object.LocalPosition.X.CompareTo(one.Object.LocalPosition.X));
        float from = Shelves.Left + Shelves.Overhang;
        foreach (var grocery in row)
        {
            float x = grocery.Object.LocalPosition.X;
            if (Fits(from, x + grocery.m_fSelfBoundX, up)) return true;
            from = x - grocery.m_fSelfBoundX;
        }
        return Fits(from, Shelves.Right - Shelves.Overhang, up);
    }

    bool Fits(float from, float to, bool up)
    {
        float gap = MathF.Abs(from - to);
        // The gap must be wider than the whole dish; an exact fit is refused. From 10 to 4 the gap
        // is 6, so a dish with a half width of 2.5 fits, and its middle goes to 7.
        if (gap <= 2 * m_cmpIngred.m_fSelfBoundX) return false;

        (m_fPosX_Enable, m_bPutEnable_Up) = (from - gap / 2, up);
        return true;
    }
}
