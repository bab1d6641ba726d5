/*
 * Brings the stand and its mould in, winds the mould while strokes count, and sends both out
 * again. The move in starts with the component and ends in EndApp, where the tool rests until
 * SetProcWait allows winding. SetProcWaitEscape starts the move out, which ends in End. Both moves
 * share one field, and each is released when it is over.
 */
namespace Kelu.MiniGames.MG326;

/// <summary>The stand with its mould, which comes in by itself.</summary>
sealed class MG326_RollTool : MG326_Winding
{
    /// <summary>Fingers may stroke well beside the slim mould.</summary>
    static readonly Vector3 TouchRoom = new(5, 1, 5);

    Step m_iProc;
    Animator m_cmpAnimator = null!;
    MG_IngredMove m_cmpMove = null!;
    SceneObject? m_resIngredMove;

    enum Step { WaitApp = 0, EndApp = 1, Wait = 10, WaitEscape = 20, End = 99 }

    public static MG326_RollTool Entry(SceneObject res, SceneObject parent, SceneObject resTool, Vector3 pos)
    {
        var tool = res.Copy(parent).At(pos).Get<MG326_RollTool>()!;
        var mould = resTool.Copy(tool.Object).At(0, 0, 0);
        // Widens the mould's own box sideways only: one of 5.2 by 5.2, as HornMould builds it,
        // becomes 26 by 26 at the same height.
        mould.Get<BoxCollider>()!.Size *= TouchRoom;
        // OnStarted and Wind both work on this animator, so a tool has to be made through Entry.
        tool.m_cmpAnimator = mould.GetInTree<Animator>()!;
        return tool;
    }

    public void Initialize(SceneObject? resIngredMove) => m_resIngredMove = resIngredMove;

    public void SetProcWait() => m_iProc = Step.Wait;

    /// <param name="success">Lets it leave with the sparkles of a food that is done.</param>
    public void SetProcWaitEscape(bool success)
    {
        m_cmpMove = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.OUT, success ? m_resIngredMove : null)!;
        m_iProc = Step.WaitEscape;
    }

    public bool IsEndApp() => m_iProc == Step.EndApp;

    public bool IsEnd() => m_iProc == Step.End;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        m_cmpMove = MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.IN)!;
        qzModelAnim_Mecanim.SetStop(m_cmpAnimator);
    }

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.WaitApp when m_cmpMove.Get_End(): EndMove(Step.EndApp); break;
            case Step.Wait: Wind(m_cmpAnimator); break;
            case Step.WaitEscape when m_cmpMove.Get_End(): EndMove(Step.End); break;
        }
    }

    void EndMove(Step next)
    {
        m_cmpMove.Release();
        m_iProc = next;
    }
}
