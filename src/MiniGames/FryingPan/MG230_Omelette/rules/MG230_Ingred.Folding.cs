using static Kelu.MiniGames.MG230.MG230_Ingred.Proc;

namespace Kelu.MiniGames.MG230;

// From the flat cake to the roll.
sealed partial class MG230_Ingred
{
    const float c_fFrm_RollHalf = 0.5f * qzSysDef._FPS_UPDATE, c_fFrm_FoldUp = 0.5f * qzSysDef._FPS_UPDATE;
    const float c_fFrm_ShiftBack = 0.4f * qzSysDef._FPS_UPDATE;
    const float c_fFrm_SubRollHalf = 0.15f * qzSysDef._FPS_UPDATE, c_fFrm_SubFoldUp = 0.5f * qzSysDef._FPS_UPDATE;
    const float c_fLen_RollToolBack = -17.5f;
    const float c_fSecond_PlayTonTon00 = 0.2f;
    const float c_fScl_RelativeX00 = -0.15f, c_fScl_RelativeY00 = 0.4f, c_fScl_RelativeZ00 = -0.4f;
    const int c_iTonTonMax = 10;
    const float c_fLen_TonTonJump = 2, c_fFrm_TonTonJump = 0.3f * qzSysDef._FPS_UPDATE;

    /// <summary>How far the far half is lifted before the player folds it over.</summary>
    const float HalfFolded = 0.1f;

    /// <summary>How far it is pushed back when it lies in the middle of the pan as a roll.</summary>
    const float MiddleOfPan = -0.6f;

    static readonly Vector3 c_vec3SubRollHalfPosition = new(0, 1, 3.25f), c_vec3SubRollHalfScale = new(0.75f);
    static readonly Vector3 c_vec3SubFoldUpPosition = new(0, 1, 5), c_vec3SubFoldUpScale = new(0.75f, 0.75f, 0.5f);

    int m_iTonTon;
    float _foldedBefore;
    bool m_bTweenEnd;
    SceneObject? m_objRollTool;
    task_ModelCircleJump? m_cmpMove;

    /// <summary>The far half is lifted, and the omelette turns square to the pan.</summary>
    public void SetProcRollHalf(SceneObject tool)
    {
        m_objRollTool = tool;
        tool.Active = true;
        var turn = task_ModelCircleJump.Entry(Object, Object.LocalPosition, 0, c_fFrm_RollHalf, in_bAutoRelease: true);
        turn.SetRotate_Quaternion(Object.LocalAngles.Y >= 180 ? qzSysDef.QZ_ROT_ONE : 0, eCIRCLE_JUMP_AXIS._eY);
        MoveCurds(c_vec3SubRollHalfPosition, c_vec3SubRollHalfScale, c_fFrm_SubRollHalf);
        m_iProc = RollHalf;
    }

    /// <summary>Nobody holds the far half up any longer.</summary>
    public void LetDown()
    {
        if (m_iProc == RollHalfEnd) Model.Folded = 0;
    }

    public void SetProcFoldUp()
    {
        _foldedBefore = HalfFolded;
        MoveCurds(c_vec3SubFoldUpPosition, c_vec3SubFoldUpScale, c_fFrm_SubFoldUp);
        m_iProc = FoldUp;
    }

    public void SetProcShiftBack()
    {
        var goal = m_objRollTool!.LocalPosition + new Vector3(0, 0, c_fLen_RollToolBack);
        task_ModelCircleJump.Entry(m_objRollTool, goal, 0, c_fFrm_ShiftBack, in_bAutoRelease: true);
        m_objRollTool = null;
        m_iProc = ShiftBack;
    }

    /// <summary>A knock on the pan: it hops, is squashed and rolls up a tenth further.</summary>
    /// <param name="para">The share of the usual time that it takes.</param>
    public void SetProcPlayTonTon(float para)
    {
        m_bTweenEnd = false;
        var squash = qzTween.Initialize(m_objLinkedScaleNode, bReset: false, bRelease: false)!;
        squash.InOutTime(c_fSecond_PlayTonTon00 * para);
        squash.ScaleRelative(c_fScl_RelativeX00, c_fScl_RelativeY00, c_fScl_RelativeZ00);
        squash.CallBack((tween, _) => CallBack_TweenEnd01(tween), null);
        squash.LoopCount(1);
        squash.Execute();
        m_cmpMove = task_ModelCircleJump.Entry(Object, Object.LocalPosition, c_fLen_TonTonJump, c_fFrm_TonTonJump);
        float half = c_fSecond_PlayTonTon00 * para * qzSysDef._FPS_UPDATE * 0.5f;
        task_Func.Entry_Frame(Object, half, _ => CallBack_ChangeModel(), null);
        m_iProc = PlayTonTon;
    }

    /// <summary>Where the player sees it best.</summary>
    public void SlideToMiddle(float frames) =>
        Tween.Value(Object, 1, MiddleOfPan, frames / qzSysDef._FPS_UPDATE, Ease.InOutQuad, back => Model.PushedBack = back);

    void CallBack_TweenEnd01(qzTween squash)
    {
        squash.Remove();
        m_bTweenEnd = true;
    }

    void CallBack_ChangeModel()
    {
        float before = Model.Rolled;
        float after = ++m_iTonTon / (float)c_iTonTonMax;
        Tween.Value(Object, before, after, 0.18f, Ease.OutQuad, rolled => Model.Rolled = rolled);
    }

    void MoveCurds(Vector3 place, Vector3 size, float frames) =>
        task_ModelCircleJump.Entry(m_cmpIngredSub.Object, place, 0, frames, in_bAutoRelease: true).SetScale(size);

    bool HasFoldedTo(float folded, float frames)
    {
        bool isOver = FrameCounter.Reaches(ref m_fCounter, frames);
        float share = isOver ? 1 : m_fCounter / frames;
        Model.Folded = float.Lerp(_foldedBefore, folded, share * share * (3 - 2 * share));
        m_objRollTool!.Position = Model.FoldPoint.Position;
        return isOver;
    }

    Proc CoverCurds()
    {
        m_cmpIngredSub.DisApp();
        return FoldUpEnd;
    }

    bool HasMovedBack()
    {
        bool isOver = FrameCounter.Reaches(ref m_fCounter, c_fFrm_ShiftBack);
        Model.PushedBack = isOver ? 1 : m_fCounter / c_fFrm_ShiftBack;
        return isOver;
    }

    bool HasSettled()
    {
        if (!m_bTweenEnd || !m_cmpMove!.IsEnd()) return false;
        m_cmpMove.Release();
        m_objLinkedScaleNode.LocalScale = Vector3.One;
        return true;
    }
}
