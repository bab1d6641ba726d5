namespace Kelu.Game;

// A page turn: one column slides onto the other and both fold away to the side; the next page unfolds the other way round.
public sealed partial class task_CombiPage
{
    const float PAGE_MOVE_LEN = 190, PAGE_MOVE_LEN2 = 105;
    const float RECIPEICON_Z_MAIN = -8, RECIPEICON_Z_SUB = 0;

    static readonly float FRAME_PAGE_MOVE = qzSysDef.qzCHG_FPS60(3);
    static readonly Vector3 VEC_POS_PAGE = new(95, 135, 0);

    eCM_PAGE_ANIM_DEF m_ePageAnim;

    /// <summary>The way in which the columns travel along x.</summary>
    float Travel => m_ePageAnim == eCM_PAGE_ANIM_DEF.RIGHT ? -1 : 1;

    /// <summary>The column on the side to which they travel, and the other one.</summary>
    (SceneObject Ahead, SceneObject Behind) Columns => Travel < 0 ? (m_objLeft, m_objRight) : (m_objRight, m_objLeft);

    public void SetMoveAnim(eCM_PAGE_ANIM_DEF ePageAnim)
    {
        SoundManager.playSE(SE.SE_JYOUCHU_PANEL_HYOUJI);
        m_ePageAnim = ePageAnim;
        Go(Step.Leave);
    }

    /// <summary>Despite its name: true once the page has arrived or has turned away.</summary>
    public bool IsMoveAnim() => m_iProc is Step.Idle or Step.TurnedAway;

    static task_ModelCircleJump Move(SceneObject column, float distance, float width = 1)
    {
        var move = task_ModelCircleJump.Entry(column, column.LocalPosition + new Vector3(distance, 0, 0), 0, FRAME_PAGE_MOVE,
            in_bAutoRelease: true)!;
        move.SetScale(new(width, 1, 1));
        return move;
    }

    static Wait EndOf(task_ModelCircleJump move) => Wait.Until(() => move == null);

    void PlaceColumns()
    {
        m_objLeft.LocalPosition = VEC_POS_PAGE.WithX(-VEC_POS_PAGE.X);
        m_objRight.LocalPosition = VEC_POS_PAGE;
        if (m_ePageAnim != eCM_PAGE_ANIM_DEF.NONE) Run(Step.Arriving, Arrive());
    }

    IEnumerator<Wait> Arrive()
    {
        var (ahead, behind) = Columns;
        var start = VEC_POS_PAGE.WithX(-Travel * (VEC_POS_PAGE.X + PAGE_MOVE_LEN2));
        (ahead.LocalPosition, behind.LocalPosition) = (start.WithZ(RECIPEICON_Z_SUB), start.WithZ(RECIPEICON_Z_MAIN));
        ahead.LocalScale = behind.LocalScale = new(0, 1, 1);
        Move(behind, Travel * PAGE_MOVE_LEN2);
        yield return EndOf(Move(ahead, Travel * PAGE_MOVE_LEN2));
        yield return EndOf(Move(ahead, Travel * PAGE_MOVE_LEN));
        Go(Step.Idle);
    }

    IEnumerator<Wait> TurnAway()
    {
        var (ahead, behind) = Columns;
        ahead.LocalPosition = ahead.LocalPosition.WithZ(RECIPEICON_Z_MAIN);
        behind.LocalPosition = behind.LocalPosition.WithZ(RECIPEICON_Z_SUB);
        yield return EndOf(Move(behind, Travel * PAGE_MOVE_LEN));
        Move(ahead, Travel * PAGE_MOVE_LEN2, width: 0);
        yield return EndOf(Move(behind, Travel * PAGE_MOVE_LEN2, width: 0));
        Go(Step.TurnedAway);
    }
}
