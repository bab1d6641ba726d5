using static Kelu.Game.eCIRCLE_JUMP_DIR;

namespace Kelu.MiniGames.MG306;

// The swipes, and what comes of them.
sealed partial class MG306_Main
{
    const float c_fRot_LineLeftMin = 315, c_fRot_LineLeftMax = 45, c_fRot_LineRightMin = 135, c_fRot_LineRightMax = 225;
    const float c_fLen_LineRadius = 4, c_fLineApp_Limit = 250, LowestGuide = -200;
    const float c_fCutPositionX = 0, c_fCutPositionX_Fail = 5, c_fFrm_CutMove = 6, c_fFrm_CutWait = 30, c_fFrm_Effect = 60;
    const float c_fHeight_FallDown = -5, c_fFrm_FallDown = 30, GoodMarkMaxY = 70, BadMarkMinY = -180;
    const float c_fOneWaveRatio = 0.8f, c_fOneWaveCount = 20, MissDelay = 0.1f;
    const int c_fOneWaveNum = 3;
    const SE c_seCut = SE.SE_WD1_MG030_HASAMI, c_seHit = SE.SE_WD1_KYOTSU_BOFUN;
    const SE c_seOver = SE.SE_CHANTOKIROU_FAIL, c_seMiss = c_seOver;

    /// <summary>How fast the string sinks, by level.</summary>
    static readonly float[] s_fIngredFallSpeedTbl = [0.15f, 0.2f, 0.25f, 0.35f, 0.5f];

    static readonly Vector3 c_vec3Position_FallDown = new(-8, 0, 0), c_vec3Rotation_FallDown = new(360, 270, 0);
    static readonly Vector3 c_vec3Rot_EfCut = new(0, 0, 90), c_vec3Scl_EfCut = new(3);

    /// <summary>Where the scissors last hit a sausage, on the screen.</summary>
    Vector3 _struck;

    qzMoveCamera? m_cmpMoveCamera;
    Step m_iProc;
    Vector2 m_vec3SaveTp;
    int m_iGameLevel;
    float m_fCounter;

    /// <summary>Whether the swipe began on the left of the string.</summary>
    bool m_iLineFlag;

    enum Step { TouchWait, Touched, Over, Cutting, Falling, Praising, Opening, Striking, Dropping, Blaming, Fetching, End }

    /// <summary>Whether a swipe counts now, and the link to cut is well in sight.</summary>
    public bool CanCut => m_iProc <= Step.Touched && IsInSight && IsAboveTray;

    public Tip? Advice => m_iProc switch
    {
        <= Step.Touched when !IsInSight => Tip.Wait,
        <= Step.Touched => IsAboveTray ? Tip.Cut : Tip.TooLate,
        Step.Praising or Step.Opening when Done < Goal => Tip.Wait,
        Step.Over => Tip.TooLate,
        >= Step.Striking and < Step.End => Tip.Struck,
        _ => null,
    };

    bool IsInSight => qzModel_Matrix.Get_ScreenTranse(CutPoint).Y <= c_fLineApp_Limit;

    /// <summary>Further down, a guide would lie over tray and caption.</summary>
    bool IsAboveTray => qzModel_Matrix.Get_ScreenTranse(CutPoint).Y >= LowestGuide;

    protected override void JustStart() => SinkOn(level: 0);

    protected override void Play()
    {
        var next = RunStep();
        if (next != m_iProc) (m_iProc, m_fCounter) = (next, 0);
        if (m_cmpIngred!.CutOff is { } sausage) Tray.Catch(sausage);
        m_cmpLinkedMGLine.Move_Scale(CutPoint.Position);
    }

    Step RunStep() => m_iProc switch
    {
        Step.TouchWait or Step.Touched when m_cmpIngred!.IsOver => SinkTooFar(),
        Step.TouchWait => AwaitTouch(),
        Step.Touched => AwaitSwipe(),
        Step.Over when m_cmpIngred!.IsOverDirectionEnd => SinkOn(m_iGameLevel - 1),
        Step.Cutting when HasArrived() => Cut(),
        Step.Falling when Passes(c_fFrm_CutWait) => Praise(),
        Step.Praising when Passes(c_fFrm_Effect) && m_cmpIngred!.IsCutEnd => GoOn(),
        Step.Opening when HasArrived() => SinkOn(m_iGameLevel + 1),
        Step.Striking when HasArrived() => Strike(),
        Step.Dropping when m_cmpMove.IsEnd() && m_cmpMoveCamera?.Get_End() != false => Blame(),
        Step.Blaming when Passes(c_fFrm_Effect) && m_cmpIngred!.IsSwingDirectionEnd => FetchScissors(),
        Step.Fetching when HasArrived() => SinkOn(m_iGameLevel - 1),
        _ => m_iProc,
    };

    Step SinkOn(int level)
    {
        m_iGameLevel = Math.Clamp(level, 0, s_fIngredFallSpeedTbl.Length - 1);
        m_cmpIngred!.SetProcMove(s_fIngredFallSpeedTbl[m_iGameLevel]);
        return Step.TouchWait;
    }

    Step SinkTooFar()
    {
        var place = qzModel_Matrix.Get_ScreenTranse(CutPoint);
        eff_Gusha.Entry(m_resEfGusha, place.WithY(Math.Max(place.Y, BadMarkMinY)));
        m_cmpIngred!.SetProcOverDirection();
        SoundManager.playSE(c_seOver);
        return Step.Over;
    }

    Step AwaitTouch()
    {
        if (!qzInput.IsTpDat()) return Step.TouchWait;

        m_vec3SaveTp = qzInput.GetTpDat().Point;
        m_iLineFlag = m_vec3SaveTp.X < m_objCamera.WorldToScreen(m_cmpIngred!.Object.Position).X;
        return Step.Touched;
    }

    Step AwaitSwipe()
    {
        if (!qzInput.IsTpDat()) return Step.TouchWait;

        // Who begins on the link itself may go on either way.
        if (!IsSwiped(toRight: m_iLineFlag) && !(m_cmpIngred!.m_bTouchCutPoint && IsSwiped(toRight: !m_iLineFlag)))
            return Step.Touched;

        if (m_cmpIngred!.m_bTouchCutPoint)
        {
            m_cmpIngred.SetProcWait();
            m_cmpTool.SetClose();
            return MoveScissors(c_fCutPositionX, CutPoint.Position.Y, Step.Cutting);
        }

        if (!m_cmpIngred.m_bTouchIngreds) return Step.Touched;

        m_cmpIngred.SetProcSwingDirectionHitWait();
        return MoveScissors(c_fCutPositionX_Fail, HeightOf(qzInput.GetTpDat().Point), Step.Striking);
    }

    bool IsSwiped(bool toRight)
    {
        var (from, to) = toRight ? (c_fRot_LineLeftMin, c_fRot_LineLeftMax) : (c_fRot_LineRightMin, c_fRot_LineRightMax);
        return qzTouchCheck.qzCheckTpLine(
            m_vec3SaveTp.X, m_vec3SaveTp.Y, c_fLen_LineRadius, from, to) >= 1;
    }

    float HeightOf(Vector2 touch) => qzScreenUtil.qzGetPointOnSquare(
        m_objCamera, touch.X, touch.Y, Vector3.Zero, Vector3.UnitX, Vector3.UnitY).m_vec3HitPosition.Y;

    Step MoveScissors(float x, float y, Step next)
    {
        var scissors = m_cmpTool.Object;
        scissors.LocalPosition = scissors.LocalPosition.WithY(y);
        m_cmpMove = task_ModelCircleJump.Entry(scissors, scissors.LocalPosition.WithX(x), 0, c_fFrm_CutMove)!;
        return next;
    }

    Step Cut()
    {
        var flash = func_Effect.Entry_TRS(m_resEfCut, CutPoint.Position, c_vec3Rot_EfCut, c_vec3Scl_EfCut);
        func_Effect.Set_Layer(flash, eSYS_LAYER_DEF.eL_3D_01);
        SoundManager.playSE(c_seCut);
        m_cmpIngred!.SetProcCut();
        return Step.Falling;
    }

    Step Praise()
    {
        var place = qzModel_Matrix.Get_ScreenTranse(m_cmpTool.Object);
        eff_PT_ox.EntryEff_Heart(m_resEfGood, place.WithY(Math.Min(place.Y, GoodMarkMaxY)));
        MG_Count.plusMgCnt();
        return Step.Praising;
    }

    Step GoOn()
    {
        if (Done >= Goal) return Step.End;

        m_cmpTool.SetOpen();
        return MoveScissors(c_vec3InitPosition.X, m_cmpTool.Object.LocalPosition.Y, Step.Opening);
    }

    Step Strike()
    {
        var scissors = m_cmpTool.Object;
        m_cmpIngred!.Strike(scissors.Position.Y);
        _struck = qzModel_Matrix.Get_ScreenTranse(scissors);
        eff_EF_Shock_00.SetInit_NotStar(m_resEfShock, _struck);
        SoundManager.playSE(c_seHit);
        SoundManager.playSE(c_seMiss, delay: MissDelay);
        m_cmpMove = task_ModelCircleJump.Entry(
            scissors, c_vec3Position_FallDown, c_fHeight_FallDown, c_fFrm_FallDown, eCIRCLE_JUMP_DIR_U_X)!;
        m_cmpMove.SetRotate(c_vec3Rotation_FallDown);
        m_cmpMoveCamera = qzMoveCamera.Entry_Shake_DivRatio(m_objCamera, c_fOneWaveRatio, c_fOneWaveCount, c_fOneWaveNum);
        return Step.Dropping;
    }

    Step Blame()
    {
        m_cmpMove.Release();
        m_cmpMoveCamera?.Release();
        eff_Gusha.Entry(m_resEfGusha, _struck.WithY(Math.Max(_struck.Y, BadMarkMinY)));
        return Step.Blaming;
    }

    Step FetchScissors()
    {
        BringScissors();
        return Step.Fetching;
    }

    bool HasArrived() => m_cmpMove.Finish();

    /// <summary>Whether so many frames have passed since the step began.</summary>
    bool Passes(float frames)
    {
        m_fCounter += qzSysDef.qzCOUNT_UP();
        return m_fCounter >= frames;
    }
}
