using static Kelu.MiniGames.MG139.MG139_Main.Proc;

namespace Kelu.MiniGames.MG139;

// Spreading the batter in almost two turns, the first of which only goes clockwise.
sealed partial class MG139_Main
{
    /// <summary>How far the finger must go round, in degrees.</summary>
    public const float c_fRollMax = 2 * 360 - 30;

    const float c_fRollFirst = 360 - 30;
    const float c_fLen_RollInputLimit = 1;

    /// <summary>
    /// Nobody goes so far the wrong way by a tremble of the hand, or in small circles beside the middle. Only every other frame
    /// of it is counted.
    /// </summary>
    const float TurnedBack = 45;

    const float c_fHeight_ToolTonboMove = 5, c_fFrm_ToolTonboMove = 0.25f * qzSysDef._FPS_UPDATE;
    const SE c_seTonboArrive = SE.SE_WD1_KYOTSU_SCROLL_IDO, c_seRolling = SE.SE_WD1_MG088_BALLOON_BOYON;

    static readonly Vector3 c_vec3Pos_ToolTonboInit = new(-35, 3, 0), c_vec3Pos_ToolTonboMove = new(0, 3, 0);

    tool_tonbo_00? m_cmpTool_Tonbo;

    /// <summary>The finger's angle in the frame before, and how far it has gone round.</summary>
    float m_fSaveRot, m_fAddRot;

    /// <summary>Where the spreader began, in degrees about y.</summary>
    float _start;

    /// <summary>How far the finger has gone the wrong way since it last went the right one.</summary>
    float _wayBack;

    /// <summary>How long it had waited when the spreader was set in motion; null until that is touched.</summary>
    float? _begunAt;

    /// <summary>At this pace it is spread before it burns. The first half second doesn't show the pace yet.</summary>
    bool IsFastEnough => _begunAt is { } begun && (m_fScorchTimer < begun + 0.5f * qzSysDef._FPS_UPDATE
        || m_fAddRot * (c_fFrm_ScorchLimit - begun) > c_fRollMax * (m_fScorchTimer - begun));

    Proc BringSpreader()
    {
        m_cmpIngredSub.Release();
        m_cmpTool_Tonbo = tool_tonbo_00.Entry(
            Prop(eRES_TOOL_COMMON.tool_tonbo_00), m_objMainParent, Outside(c_vec3Pos_ToolTonboInit));
        m_cmpMove = Jump(m_cmpTool_Tonbo, c_vec3Pos_ToolTonboMove, c_fHeight_ToolTonboMove, c_fFrm_ToolTonboMove);
        return WaitAppTonbo;
    }

    Proc FollowSpreading() => m_iProc switch
    {
        WaitAppTonbo when HasMoved(ref m_cmpMove) => AskForCircles(),
        RollTonboWaitTouch => AwaitTouch(RollTonboTouched),
        RollTonboTouched => FollowFirstTurn(),
        RollTonboWaitTouch_After => AwaitTouch(RollTonboTouched_After),
        RollTonboTouched_After => FollowSecondTurn(),
        WaitSpreadEndDirection => AwaitPraise(),
        _ => m_iProc,
    };

    Proc AskForCircles()
    {
        SoundManager.playSEone(c_seTonboArrive);
        m_fAddRot = 0;
        _wayBack = 0;
        _begunAt = null;
        return RollTonboWaitTouch;
    }

    Proc AwaitTouch(Proc next)
    {
        if (!qzCommon.chkTPcell(m_cmpTool_Tonbo!.Object) || TouchAngle() is not { } angle) return m_iProc;

        if (m_fAddRot == 0)
        {
            _begunAt = m_fScorchTimer;
            _start = 90 - angle;
            m_cmpTool_Tonbo.Object.LocalAngles = new(0, _start, 0);
            m_cmpIngred.SetProcRollSpread(_start);
        }

        m_fSaveRot = angle;
        return next;
    }

    /// <summary>Of the finger about the middle of the pan, from 0 to 360; null while it isn't on the pan.</summary>
    float? TouchAngle()
    {
        var touch = qzInput.GetTpDat();
        if (!touch.m_bTouchOn) return null;

        var hit = qzScreenUtil.qzGetPointOnSquare(
            qzModel_CameraMain.Get_clsCamera()!, touch.Point.X, touch.Point.Y, m_objTpCollider);
        var offset = hit.m_vec3HitPosition - m_objTpCollider.Position;
        return hit.m_bResult && offset.WithY(0).Length() >= c_fLen_RollInputLimit
            ? Maths.Repeat(Maths.Atan2(offset.Z, offset.X), 360)
            : null;
    }

    Proc FollowFirstTurn()
    {
        if (TouchAngle() is not { } angle) return RollTonboWaitTouch;

        float way = Maths.DeltaAngle(m_fSaveRot, angle);
        // Who rests to read that it was the wrong way still has to turn round.
        _wayBack = way < 0 ? 0 : _wayBack + way;
        if (way > 0) return RollTonboWaitTouch;

        Turn(angle, way);
        float share = Math.Min(m_fAddRot / c_fRollFirst, 1);
        m_cmpTool_Tonbo!.SetAnimNormalizeTime(share);
        return share == 1 ? RollTonboTouched_After : RollTonboTouched;
    }

    Proc FollowSecondTurn()
    {
        if (TouchAngle() is not { } angle) return RollTonboWaitTouch_After;

        Turn(angle, Maths.DeltaAngle(m_fSaveRot, angle));
        m_cmpTool_Tonbo!.Object.LocalAngles = new(0, _start + m_fAddRot - c_fRollFirst, 0);
        return m_fAddRot < c_fRollMax ? RollTonboTouched_After : PraiseSpreading();
    }

    void Turn(float angle, float way)
    {
        m_fAddRot = Math.Min(m_fAddRot + MathF.Abs(way), c_fRollMax);
        m_fSaveRot = angle;
        m_cmpIngred.SetSpreadLevel(m_fAddRot);
        SoundManager.playSEoneShot(c_seRolling);
    }

    Proc PraiseSpreading()
    {
        m_iClearCount++;
        m_fScorchTimer = 0;
        m_cmpPtLightEx.EntryPTLightEx(m_cmpIngred.Object, EFF_PT_LIGHT_EX_TYPE.BIG);
        SendSpreaderAway();
        m_fCounter = 0;
        return WaitSpreadEndDirection;
    }

    void SendSpreaderAway() => m_cmpMove =
        Jump(m_cmpTool_Tonbo!, Outside(c_vec3Pos_ToolTonboInit), c_fHeight_ToolTonboMove, c_fFrm_ToolTonboMove);

    Proc AwaitPraise()
    {
        if (!FrameCounter.Reaches(ref m_fCounter, c_fFrm_PtGood) || !HasMoved(ref m_cmpMove)) return WaitSpreadEndDirection;

        m_cmpTool_Tonbo!.Object.Destroy();
        m_cmpTool_Tonbo = null;
        if (!IsGalette) return BringKnife();

        m_cmpIngred.SetProcBakeFront();
        return MoveCameraFallIngredEx;
    }
}
