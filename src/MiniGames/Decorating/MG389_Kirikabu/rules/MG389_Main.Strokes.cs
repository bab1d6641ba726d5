namespace Kelu.MiniGames.MG389;

// Stroke after stroke: the tool waits on the log, the player drags it along, and it leaves again.
sealed partial class MG389_Main
{
    public const int c_iPaintNumMax = 12;

    const float c_fLen_PaintMax = 22.8f, LongGuideWithKnife = c_fLen_PaintMax / 10, LongGuideWithFork = c_fLen_PaintMax * 0.25f;
    const float GuideLength = 1.12f * c_fLen_PaintMax, GuideWidth = 1.6f;
    const int c_iPaintLocateMax = 6;
    const float c_fHeight_ToolKnifeIn = 10, c_fFrm_ToolKnifeIn = 30, c_fFrm_ToolKnifeOut = 30, c_fFrm_EffectKira = 30;
    const float c_fFrm_SeFade = 0.3f;
    const SE c_seToolIn = SE.SE_KYOTSU_TOBUOTO_HANYOU, c_sePaintLoop = SE.SE_NAGASHIIRERU_NENDO_AFURERU;
    const SE c_seTouch = SE.SE_1ST_FINGER_TEST;

    /// <summary>Dragged back so far, the tool is pulled the wrong way.</summary>
    const float Backwards = 2;

    /// <summary>Who lets go here has done the stroke: the tool is at the end of the log.</summary>
    const float NearlyDone = 0.92f;

    static readonly Vector3 c_vec3Adjust_EffectKira = new(0, 100, 0);

    float m_fPaintStart, m_fAddMove, m_fTmpMove;
    int m_iNowPaint;
    bool _isDragged;
    Routine _strokes = null!;

    /// <summary>The tool was pulled the wrong way, and hasn't got on since.</summary>
    bool _isPulledBack;

    /// <summary>The stroke that is under way; in the end, the number of all.</summary>
    public override int Done => m_iNowPaint;

    protected override int Goal => c_iPaintNumMax;

    protected override bool IsBusy => !IsAwaitingStroke && !_strokes.IsDone;

    protected override MINIGAMESCORE Grade => Grades.ByThirds(Done, Goal);

    public bool IsAwaitingStroke { get; private set; }

    public Tip? Advice =>
        m_iNowPaint == c_iPaintNumMax ? null
        : _isPulledBack ? Tip.WrongWay
        : IsScratching ? Tip.Scratch
        : Tip.Spread;

    /// <summary>What the stroke is made with.</summary>
    public SceneObject Tool => IsScratching ? m_cmpTool_Fork : m_cmpTool_Knife;

    bool IsScratching => m_iNowPaint >= c_iPaintNumMax / 2;

    /// <summary>How much of the stroke is done.</summary>
    float StrokeShare => MathF.Min(-m_fAddMove / c_fLen_PaintMax, 1);

    SceneObject Track => m_cmpIngred.GetToolStartLocator(m_iNowPaint % c_iPaintLocateMax);

    Vector3 StrokeStart => Track.Position + MG389_Tbl.s_vec3PaintStartAdjustTbl_00[m_iNowPaint];

    Vector3 GuidePlace => Track.Position + m_fAddMove * Vector3.UnitX;

    /// <summary>Once the tool is well under way, its arrow has done its work.</summary>
    bool NeedsGuide =>
        IsAwaitingStroke && (!_isDragged || -m_fTmpMove < (IsScratching ? LongGuideWithFork : LongGuideWithKnife));

    IEnumerator<Wait> Strokes()
    {
        while (true)
        {
            yield return Wait.For(StartRoutine(Stroke()));
            yield return Fly(Tool, Outside, height: 0, c_fFrm_ToolKnifeOut);
            if (m_iNowPaint == c_iPaintNumMax - 1) break;

            m_cmpLinkedPtLight.EntryPTLightEx(m_cmpIngred.Object, c_vec3Adjust_EffectKira);
            yield return FrameCounter.Frames(c_fFrm_EffectKira);
            m_iNowPaint++;
            m_cmpIngred.SetPaintNext();
            bool turnsOver = m_iNowPaint % (c_iPaintNumMax / 4) == 0;
            if (turnsOver) yield return TurnOver();
            yield return BringTool(sounds: !turnsOver);
        }

        m_iNowPaint++;
        yield return Wait.For(StartRoutine(Finish()));
    }

    Wait TurnOver()
    {
        if (m_iNowPaint == c_iPaintNumMax / 2)
        {
            m_cmpIngred.SetProcRollReturn();
            return Wait.Until(() => m_cmpIngred.IsPaintFront);
        }

        m_cmpIngred.SetProcRolling();
        return Wait.Until(() => m_cmpIngred.IsPaintBack);
    }

    Wait BringTool(bool sounds)
    {
        Tool.LocalAngles = MG389_Tbl.s_vec3PaintStartRotateTbl_00[m_iNowPaint];
        if (sounds) SoundManager.playSEone(c_seToolIn);
        return Fly(Tool, StrokeStart - m_objMainParent.Position, c_fHeight_ToolKnifeIn, c_fFrm_ToolKnifeIn);
    }

    static Wait Fly(SceneObject tool, Vector3 place, float height, float frames)
    {
        var jump = task_ModelCircleJump.Entry(tool, place, height, frames);
        return Wait.Until(jump.Finish);
    }

    IEnumerator<Wait> Stroke()
    {
        m_fAddMove = 0;
        m_cmpLinkedMGLine.Line360_3D(
            GuidePlace, MG_LINE_PAT_NO.MG_LINE_PAT_DRAG, MG389_Tbl.s_vec3MGLineRotateTbl_00[m_iNowPaint]);
        PlaceGuide();
        IsAwaitingStroke = true;
        while (IsAwaitingStroke)
        {
            yield return Wait.Until(TakeTool);
            yield return Wait.Until(() => !IsAwaitingStroke || HasLetGo());
            _isDragged = false;
            Rub(false);
        }
    }

    bool TakeTool()
    {
        if (!qzInput.IsTpDat()) return false;
        if ((!qzCommon.chkTPcellJust(Tool) && !qzCommon.chkTPcell(Tool)) || FingerOnTrack() is not { } finger)
            return false;

        SoundManager.playSEone(c_seTouch);
        (m_fTmpMove, m_fPaintStart) = (0, finger);
        return true;
    }

    /// <summary>Lets the tool follow the finger to the right, but never back, until it is let go.</summary>
    bool HasLetGo()
    {
        bool hasLetGo = !qzInput.IsTpDat();
        float? finger = hasLetGo ? null : FingerOnTrack();
        _isDragged = finger != null;
        if (finger is { } place) Drag(place);
        else Rub(false);
        if (hasLetGo && StrokeShare >= NearlyDone) MoveTool(-c_fLen_PaintMax);
        return hasLetGo;
    }

    void Drag(float finger)
    {
        float way = finger - m_fPaintStart;
        Rub(way < 0);
        if (way >= 0)
        {
            // Who rubs to and fro gets on, too.
            if (way > Backwards && m_fTmpMove == 0) _isPulledBack = true;
            return;
        }

        _isPulledBack = false;
        m_fPaintStart = finger;
        m_fTmpMove += way;
        MoveTool(m_fAddMove + way);
        Tool.Get<ParticleEmitter>()?.Emit(1);
    }

    /// <param name="way">From the stroke's start.</param>
    void MoveTool(float way)
    {
        m_fAddMove = way;
        Tool.Position = Tool.Position.WithX(StrokeStart.X + way);
        PlaceGuide();
        m_cmpIngred.SetAnimNormalize(StrokeShare);
        IsAwaitingStroke = StrokeShare < 1;
    }

    /// <summary>From the tool to the end of the log.</summary>
    void PlaceGuide()
    {
        m_cmpLinkedMGLine.Move_Scale(GuidePlace);
        m_cmpLinkedMGLine.StretchTo(Track.Position - GuideLength * Vector3.UnitX);
        m_cmpLinkedMGLine.CellLineScale_Per(GuideWidth, 1, m_cmpLinkedMGLine.m_vec3Sca_Plus.Z);
    }

    /// <summary>How far along the log the finger is.</summary>
    float? FingerOnTrack()
    {
        var touch = qzInput.GetTpDat();
        var hit = qzScreenUtil.qzGetPointOnSquare(SceneCameras.Main!, touch.Point.X, touch.Point.Y, Track);
        return hit.m_bResult ? hit.m_vec3HitPosition.X : null;
    }

    static void Rub(bool on)
    {
        if (on == SoundManager.IsPlay(c_sePaintLoop)) return;
        if (on) SoundManager.playLoopSE(c_sePaintLoop);
        else SoundManager.stopSE(c_sePaintLoop, c_fFrm_SeFade);
    }
}
