using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.MiniGames.MG146.MG146_PROC;

namespace Kelu.MiniGames.MG146;

// The toss and what comes of it: a small hop, a high flight that can be repeated, or a hole in the ceiling.
sealed partial class MG146_Main
{
    const float c_fInputDirection = 90, c_fDirectionCntMax = 120, c_fJumpNowMaxLimit = 0.95f;
    const float c_fFlyAwayCameraRatio = 0.6f, c_fFlyAwayCameraRatioRet = 1.2f;
    const float HastySwipe = 60;

    /// <summary>On the screen. A swipe may begin anywhere on the dough.</summary>
    const int DoughRadius = 170;
    const int FlyAwayCameraFrames = 120, FlyAwayCameraFramesRet = 60;

    /// <summary>Just below the ceiling.</summary>
    static readonly Vector3 c_vec3MovePizzaPosition = new(0, Kitchen.CeilingY - 2, KitchenTemplates.HoleZ);

    static readonly Vector3 c_vec3Rot_JumpNGCamera = new(60, 0, 0);

    /// <summary>Beside the dough and its arrow.</summary>
    static readonly Vector3 PraiseOffset = new(310, 60, 0);

    qzTouchCheck_Line? m_cmpContinuousInput;
    qzMoveCamera? m_cmpMoveCamera;
    MG146_PROC m_iProc;
    float m_fDirectionCounter;
    bool m_bFlyAway;

    /// <summary>The player swiped up while the dough was still aloft.</summary>
    bool _isEarly;
    float _touchedAt;

    public bool IsStirringAsked => m_iProc is Stir or PreJumpReady or JumpReady;

    public bool CanLetGo => m_iProc == JumpReady;

    public bool IsAloft => m_iProc == JumpOK;

    public bool IsSwipeAsked => m_iProc == JumpContinuous;

    public Tip? Advice => m_iProc switch
    {
        Stir when _turnsBack => Tip.SameWay,
        Stir => _stirringFrames > PatienceFrames && _fruitlessFrames < FruitlessFrames ? Tip.TooSlow : Tip.Spin,
        PreJumpReady => Tip.Charge,
        JumpReady => Tip.LetGo,
        JumpOK when !m_cmpLinkedPizza.IsFull => Tip.Again,
        JumpContinuous or JumpContinuousWait => Tip.Again,
        JumpNG or JumpNG_Direction or JumpNG_PenetrateWait => Tip.Ceiling,
        _ => null,
    };

    protected override void Play()
    {
        WatchForHaste();
        m_iProc = RunStep();
        m_cmpLinkedYaji_S.MoveLocal(m_cmpLinkedPizza.Object.LocalPosition);
        m_cmpLinkedYaji_Tmg00.MoveLocal(m_cmpLinkedPizza.Object.LocalPosition);
        m_cmpLinkedYaji_Tmg01.MoveLocal(m_cmpLinkedPizza.Object.LocalPosition);
        m_cmpLinkedMeterSpread.SetTarget((int)m_cmpLinkedPizza.m_fSpreadPoint, 2);
    }

    MG146_PROC RunStep() => m_iProc switch
    {
        Stir => ProcRoll(),
        PreJumpReady => ProcPreJumpReady(),
        JumpReady => ProcJumpReady(),
        SwingWait when m_cmpLinkedHand.IsSwingEnd => Toss(),
        JumpMin when m_cmpLinkedPizza.IsEnd => EndToss(),
        JumpOK when m_cmpLinkedPizza.IsEnd => Land(),
        JumpContinuous => AwaitSwipe(),
        JumpContinuousWait when m_cmpLinkedHand.IsSwingEnd => TossAgain(),
        JumpNG when m_cmpLinkedPizza.IsHitTenjyo => WatchCeiling(),
        JumpNG_Direction when m_cmpLinkedPizza.IsPenetrate => BreakCeiling(),
        JumpNG_PenetrateWait when m_cmpLinkedPizza.IsFlyAwayEnd => End,
        PreDirection when m_cmpLinkedHand.IsSwingEnd => Celebrate(),
        LastDirection when (m_fDirectionCounter += qzSysDef.qzCOUNT_UP()) >= c_fDirectionCntMax => End,
        _ => m_iProc,
    };

    void WatchForHaste()
    {
        var touch = qzInput.GetTpDat();
        if (m_iProc != JumpOK || !touch.m_bTouchOn || qzInput.IsTpDatJust()) _touchedAt = touch.Point.Y;
        _isEarly |= m_iProc == JumpOK && touch.Point.Y > _touchedAt + HastySwipe;
    }

    MG146_PROC Toss()
    {
        HidePower();
        if (m_fJumpPower >= 2 * c_fJumpPowMax) return FlyAway();

        if (m_fJumpPower < c_fJumpPowMax)
        {
            Caption.Say(Tip.TooSoon);
            m_cmpLinkedPizza.SetProc_JumpMin();
            return JumpMin;
        }

        m_cmpLinkedPizza.AddJumpBonus();
        m_cmpLinkedPizza.SetProc_JumpOK(true);
        AnnounceSwipe();
        return JumpOK;
    }

    MG146_PROC FlyAway()
    {
        m_bFlyAway = true;
        m_cmpLinkedPizza.SetProc_JumpNG(c_vec3MovePizzaPosition);
        m_cmpLinkedMeterSpread.FadeOut(MG_Meter.METER_FADE_DEF);
        return JumpNG;
    }

    /// <summary>Back to stirring.</summary>
    MG146_PROC EndToss()
    {
        m_fJumpPower = m_fNeedPower = 0;
        AskForStirring();
        m_cmpLinkedHand.SetProcRoll();
        m_cmpLinkedPizza.SetProc_Roll();
        return Stir;
    }

    MG146_PROC Land()
    {
        m_cmpLinkedHand.SetProcSwing();
        if (m_cmpLinkedPizza.IsFull) return PreDirection;

        m_cmpLinkedYaji_Tmg00.AnimFrame(0, stopF: false);
        var place = m_objCamera3D.WorldToScreen(m_cmpLinkedPizza.Object.Position);
        m_cmpContinuousInput = qzTouchCheck_Line.qzSetCheckLineCommandTask(Object, place.X, place.Y, c_fInputDirection, false);
        m_cmpContinuousInput.qzSetCheckLineCommandStartTouchWid(DoughRadius);
        return JumpContinuous;
    }

    MG146_PROC AwaitSwipe()
    {
        if (m_cmpContinuousInput!.qzCheckLineCommand() == LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND) return TakeSwipe();
        if (!m_cmpLinkedHand.IsSwingEnd) return JumpContinuous;

        float share = m_cmpLinkedPizza.m_fSpreadPoint / MG146_Pizza.c_fSpreadMax;
        m_iJumpOkCounter = Math.Min((int)(share * c_iJumpOkCntMax) + 1, c_iJumpOkCntMax);
        m_cmpLinkedPizza.SetSpreadNowMax(Math.Min((float)m_iJumpOkCounter / c_iJumpOkCntMax, c_fJumpNowMaxLimit));
        m_cmpLinkedYaji_Tmg00.Change(INST_OUT);
        ReleaseSwipe();
        Caption.Say(_isEarly ? Tip.Early : Tip.Late);
        _isEarly = false;
        return EndToss();
    }

    MG146_PROC TakeSwipe()
    {
        m_cmpLinkedYaji_Tmg00.Change(INST_OUT);
        m_cmpLinkedYaji_Tmg01.AnimFrame(0, stopF: false);
        task_AnimEndCallBack.Entry(Object, m_cmpLinkedYaji_Tmg01.mdl, _ =>
        {
            m_cmpLinkedYaji_Tmg01.Change(INST_OUT);
            AnnounceSwipe();
        }, null);
        m_cmpLinkedPizza.AddJumpBonus();
        eff_PT_ox.EntryEff_Heart(m_resEfGood, m_cmpLinkedPizza.Object, PraiseOffset);
        ReleaseSwipe();
        _isEarly = false;
        return JumpContinuousWait;
    }

    MG146_PROC TossAgain()
    {
        m_cmpLinkedPizza.SetProc_JumpOK(false);
        return JumpOK;
    }

    /// <summary>Shows where the next swipe must come, before it is time for it.</summary>
    void AnnounceSwipe()
    {
        if (!m_cmpLinkedPizza.IsFull) m_cmpLinkedYaji_Tmg00.AnimFrame(0, stopF: true);
    }

    void ReleaseSwipe()
    {
        m_cmpContinuousInput!.qzReleaseLineCommandTask();
        m_cmpContinuousInput = null;
    }

    MG146_PROC WatchCeiling()
    {
        ReleaseCamera();
        var now = qzMoveCamera.GetCameraData(m_objCamera3D);
        qzMoveCamera.Entry_Kill(
            m_objCamera3D, now.m_fDistance * c_fFlyAwayCameraRatio, now.m_Vec3Pos, c_vec3Rot_JumpNGCamera, FlyAwayCameraFrames);
        return JumpNG_Direction;
    }

    MG146_PROC BreakCeiling()
    {
        keluKitchen.Set_TenjyoBomb();
        qzMoveCamera.Entry_DivRatio(m_objCamera3D, c_fFlyAwayCameraRatioRet, FlyAwayCameraFramesRet);
        return JumpNG_PenetrateWait;
    }

    MG146_PROC Celebrate()
    {
        m_cmpLinkedCircleKira.SetDispStart();
        m_fDirectionCounter = 0;
        return LastDirection;
    }

    void ReleaseCamera()
    {
        m_cmpMoveCamera?.Release();
        m_cmpMoveCamera = null;
    }
}
