using static Kelu.Game.INST_CHANGE_COMMAND;

namespace Kelu.MiniGames.MG123;

/// <summary>
/// What catches: buns on a tray, or an éclair. It rises into sight, slides along with the finger, and keeps what falls into one
/// of its empty places. A full one hops for joy and leaves.
/// </summary>
sealed class MG123_Catcher : Component
{
    /// <summary>The names of the colliders with which it feels.</summary>
    public const string Body = "CatcherBody", Slot = "CatcherCorrect";

    const float c_fFrm_App = 30, c_fFrm_AppFirst = 90, c_fHeight_Move2Direction = 10, c_fFrm_Move2Direction = 30;
    const float c_fFrm_Direction = 30, c_fMoveLimit = 22, c_fPosY_Decorate = 40, NameY = 60;
    const float c_fDuration_Bofun = 0.1f, c_fDuration_BofunMove = 0.3f, FaintAlpha = 0.2f;
    const int c_iNum_DirectionLoop = 3;

    /// <summary>What is less far aside falls into a place anyway.</summary>
    const float ShortestLead = 2;

    const SE c_seTouch = SE.SE_1ST_FINGER_TEST, c_seArrive = SE.SE_WD1_KYOTSU_BOFUN, c_seFall = SE.SE_KYOTSU_OTOSU_HANNYOU;

    static readonly Vector3 c_vec3InitPosition = new(0, 5, 0), c_vec3DirectionPosition = new(0, 26, 0);
    static readonly Vector3 c_vec3ScaleColliderAfter = new(0.7f, 2, 1), c_vec3AppKiraAdjust = new(0, 50, 0);
    static readonly Vector3 c_vec3Scl_BofunFirst = new(1.2f, 0.8f, 1.2f), c_vec3Scl_BofunLast = new(0.8f, 1.2f, 0.8f);

    /// <summary>By variant, where it is during play.</summary>
    static readonly Vector3[] c_vec3AppPosition = [new(0, 17.5f, 0), new(0, 17.5f, 0), new(0, 18.5f, 0)];

    /// <summary>What shows in each place once that is filled, and what feels there.</summary>
    public SceneObject[] m_objLinkedCatchIngreds = [], m_objLinkedCatchColliders = [];

    public SceneObject m_objLinkedTouchCollider = null!;

    /// <summary>Falls into the first one while it is shown to the player.</summary>
    public SceneObject[] m_objLinkedDecorateIngreds = [];

    SceneObject? m_resIngredMove, m_objTpCollider;
    Camera m_objCamera = null!;
    eff_PT_LightEx m_cmpLightEx = null!;
    MG_Line m_cmpLine = null!;
    MG123_Ingred? _ledUnder;
    task_ModelCircleJump m_cmpMove = null!;
    task_Bofun? m_cmpBofun;
    MG_IngredMove m_cmpIngredMove = null!;
    SceneObject[] _ghosts = [];
    task_CellFade[] m_cmpFades = [];
    Step m_iProc;
    bool m_bFirst, m_bTouchFlag, m_AppSE;
    float m_fCounter, m_fTpDifference;
    int m_iGameParaNo;

    enum Step { App, AppFirst, AppEnd, AppDirection, EndDirection, Play, Move2Direction, MoveEnd, Escape, End }

    public bool IsAppEnd => m_iProc == Step.AppEnd;

    public bool IsEndDirection => m_iProc == Step.EndDirection;

    public bool IsMoveEnd => m_iProc == Step.MoveEnd;

    public bool IsEnd => m_iProc == Step.End;

    public bool IsSetAll => Array.TrueForAll(m_objLinkedCatchIngreds, static food => food.Active);

    /// <summary>The places that are still empty, from the middle of the catcher.</summary>
    public IEnumerable<float> EmptyPlaces => m_objLinkedCatchIngreds.Where(static food => !food.Active)
        .Select(static food => food.LocalPosition.X);

    public static MG123_Catcher Entry(
        SceneObject template, SceneObject parent, eff_PT_LightEx light, MG_Line line, SceneObject? leaving, bool isFirst,
        int variant)
    {
        var catcher = template.Copy(parent).At(c_vec3InitPosition).Get<MG123_Catcher>()!;
        (catcher.m_cmpLightEx, catcher.m_cmpLine, catcher.m_resIngredMove) = (light, line, leaving);
        (catcher.m_bFirst, catcher.m_iGameParaNo) = (isFirst, variant);
        return catcher;
    }

    public static void LoadSe() => SoundManager.loadSE(c_seTouch, c_seArrive, c_seFall);

    public static _MG123_HIT_KIND_DEF KindOf(SceneObject feeler) =>
        feeler.Name == Body ? _MG123_HIT_KIND_DEF._CATCHER
        : feeler.Name.StartsWith(Slot, StringComparison.Ordinal) ? _MG123_HIT_KIND_DEF._CORRECT
        : _MG123_HIT_KIND_DEF._NONE;

    /// <summary>Shows by faint pictures what belongs into its places.</summary>
    public void SetProcDirection()
    {
        _ghosts = [.. m_objLinkedCatchIngreds.Select(static food => food.Copy(food.Parent))];
        m_cmpFades = [.. _ghosts.Select(Blink)];
        m_iProc = Step.AppDirection;
    }

    public void SetProcPlay(Camera camera, SceneObject plane)
    {
        (m_objCamera, m_objTpCollider) = (camera, plane);
        m_iProc = Step.Play;
    }

    /// <summary>The hop of a full one.</summary>
    public void SetProcMove2Direction()
    {
        m_cmpLine.Change(INST_OUT);
        m_cmpBofun = task_Bofun.Entry(
            Object, Object, c_vec3Scl_BofunFirst, c_vec3Scl_BofunLast, c_fDuration_BofunMove, SE.SE_NONE, 1, bKill: false);
        MoveTo(c_vec3DirectionPosition, c_fHeight_Move2Direction, c_fFrm_Move2Direction);
        m_iProc = Step.Move2Direction;
    }

    public void SetProcEscape()
    {
        m_cmpIngredMove = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.OUT, m_resIngredMove)!;
        m_iProc = Step.Escape;
    }

    /// <summary>Out of sight, where the kitchen is behind it.</summary>
    public void PutAside() => Object.At(c_vec3DirectionPosition).Hidden();

    /// <summary>Fills the place whose feeler was touched. False if it was full already.</summary>
    public bool SetCorrect(SceneObject? feeler)
    {
        int place = Array.IndexOf(m_objLinkedCatchColliders, feeler);
        if (place < 0 || m_objLinkedCatchIngreds[place].Active) return false;

        var food = m_objLinkedCatchIngreds[place];
        food.Active = true;
        feeler!.LocalScale = c_vec3ScaleColliderAfter;
        m_cmpLightEx.EntryPTLightEx(food, c_vec3AppKiraAdjust);
        SoundManager.playSEone(c_seArrive);
        task_Bofun.Entry(food, food, c_vec3Scl_BofunFirst, c_vec3Scl_BofunLast, c_fDuration_Bofun, SE.SE_NONE, 1, bKill: true);
        return true;
    }

    protected override void OnStarted()
    {
        if (m_bFirst) ShowDecoration(false);
        MoveTo(c_vec3AppPosition[m_iGameParaNo], 0, c_fFrm_App);
    }

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.App when HasArrived(): Arrive(); break;
            case Step.AppFirst: PresentItself(); break;
            case Step.AppDirection when Array.TrueForAll(m_cmpFades, static fade => fade.Get_End()): EndDirection(); break;
            case Step.Play when m_objTpCollider != null: Slide(m_objTpCollider); break;
            case Step.Move2Direction when m_cmpMove.IsEnd() && m_cmpBofun!.isEnd():
                m_cmpMove.Release();
                m_cmpBofun.Release();
                m_iProc = Step.MoveEnd;
                break;
            case Step.Escape when m_cmpIngredMove.Get_End(): m_iProc = Step.End; break;
        }
    }

    static task_CellFade Blink(SceneObject ghost)
    {
        ghost.Active = true;
        qzModel_Material.SetShaderAuto_Alpha(ghost, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));
        return task_CellFade.EntryTask(
            ghost, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.INOUT, c_fFrm_Direction, c_iNum_DirectionLoop, FaintAlpha, 1);
    }

    void Arrive()
    {
        if (!m_bFirst)
        {
            m_iProc = Step.AppEnd;
            return;
        }

        ShowDecoration(true);
        foreach (var decoration in m_objLinkedDecorateIngreds)
        {
            var place = decoration.LocalPosition;
            decoration.LocalPosition = place.WithY(c_fPosY_Decorate);
            task_ModelCircleJump.Entry(decoration, place, 0, c_fFrm_App, in_bAutoRelease: true);
        }

        Announce(c_seFall);
        m_iProc = Step.AppFirst;
    }

    void PresentItself()
    {
        m_fCounter += qzSysDef.qzCOUNT_UP();
        if (m_fCounter >= c_fFrm_App && !m_AppSE)
        {
            m_AppSE = true;
            Announce(c_seArrive);
        }

        if (m_fCounter >= c_fFrm_AppFirst) m_iProc = Step.AppEnd;
    }

    /// <summary>Names the next ingredient. An éclair was named before.</summary>
    void Announce(SE sound)
    {
        if (m_iGameParaNo == 2) return;
        MG_IngredName.SetIngredName_RecpeTbl(MG_INGRED_DISP_TBL_NO_._AUTO, 0, NameY);
        SoundManager.playSE(sound);
    }

    void EndDirection()
    {
        foreach (var ghost in _ghosts) ghost.Destroy();
        m_iProc = Step.EndDirection;
    }

    void Slide(SceneObject plane)
    {
        if (!m_bTouchFlag)
        {
            if (!qzCommon.chkTPcell(m_objLinkedTouchCollider) || HitOn(plane) is not { m_bResult: true } start) return;
            m_fTpDifference = Object.LocalPosition.X - start.m_vec3HitPosition.X;
            m_cmpLine.Change(INST_OUT);
            m_bTouchFlag = true;
            SoundManager.playSEone(c_seTouch);
        }
        else if (!qzInput.IsTpDat())
        {
            (m_bTouchFlag, _ledUnder) = (false, null);
        }
        else if (HitOn(plane) is { m_bResult: true } hit)
        {
            float x = Math.Clamp(hit.m_vec3HitPosition.X + m_fTpDifference, -c_fMoveLimit, c_fMoveLimit);
            Object.LocalPosition = c_vec3AppPosition[m_iGameParaNo].WithX(x);
        }
    }

    ScreenUtilResult HitOn(SceneObject plane)
    {
        var touch = qzInput.GetTpDat().Point;
        return qzScreenUtil.qzGetPointOnSquare(m_objCamera, touch.X, touch.Y, plane);
    }

    /// <summary>An arrow leads the nearest empty place under what falls next.</summary>
    public void LeadUnder(MG123_Ingred? next)
    {
        if (next == _ledUnder || m_bTouchFlag) return;
        _ledUnder = next;
        float way = next is null || !EmptyPlaces.Any() ? 0
            : EmptyPlaces.Select(place => next.Object.LocalPosition.X - place - Object.LocalPosition.X).MinBy(MathF.Abs);
        if (MathF.Abs(way) < ShortestLead) m_cmpLine.Change(INST_OUT);
        else m_cmpLine.PointAcross(Object.Position, Object.Position + way * Vector3.UnitX);
    }

    void ShowDecoration(bool isShown)
    {
        foreach (var decoration in m_objLinkedDecorateIngreds) decoration.Active = isShown;
    }

    void MoveTo(Vector3 place, float height, float frames) => m_cmpMove =
        task_ModelCircleJump.Entry(Object, place, height, frames)!;

    bool HasArrived() => m_cmpMove.Finish();
}
