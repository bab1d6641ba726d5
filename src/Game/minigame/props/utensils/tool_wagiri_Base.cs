/*
 * Moves the press down and up and keeps its state in s_MoveFlag for games to poll. A press goes
 * from DOWN to DOWN_END and waits there; a lift goes from UP to STOP. Move starts either one, and
 * OnUpdate notes when the animation is over. OnStarted must have run before any move is asked for,
 * as it fetches the animations.
 */
namespace Kelu.Game;

public enum WAGIRI_BASE_MOVE { STOP, DOWN, DOWN_END, UP }

/// <summary>A press that cuts food into rings ("wagiri"). Its first animation presses it down, its second lifts it.</summary>
public sealed class tool_wagiri_Base : Component
{
    const int Press = 0, Lift = 1;

    public SceneObject p_CutObj = null!, p_IngredSetObj = null!, p_YajiPosObj = null!;

    func_SaveAnimID _animations = null!;
    WAGIRI_BASE_MOVE s_MoveFlag;
    /// <summary>
    /// False until one update has passed since the last Move.
    /// </summary>
    bool _started;

    public static tool_wagiri_Base? GetComponentSub(SceneObject obj) => obj.Get<tool_wagiri_Base>();

    public SceneObject GetIngredSetObj() => p_IngredSetObj;

    public SceneObject GetCutObj() => p_CutObj;

    public SceneObject GetYajiPosObj() => p_YajiPosObj;

    public void SetColliderON()
    {
        qzModel_Colider.SetActive(Object, eCOLIDER_TYPE_DEF.eBOX, true);
        qzModel_Colider.SetActive(Object, eCOLIDER_TYPE_DEF.eMESH, true);
    }

    public void SetDownAnim() => Move(WAGIRI_BASE_MOVE.DOWN, Press, 0);

    public void SetUpAnim() => Move(WAGIRI_BASE_MOVE.UP, Lift, 0);

    /// <summary>Lifts it from where a press that was broken off has got to.</summary>
    public void SetUpAnim_PreCancel() =>
        Move(WAGIRI_BASE_MOVE.UP, Lift, qzModelAnim_Mecanim.GetNowNormalizeTime(_animations.GetModelAnimator(), 0));

    /// <summary>
    /// True before the first press as well as after a finished lift.
    /// </summary>
    public bool CheckStop() => s_MoveFlag == WAGIRI_BASE_MOVE.STOP;

    public bool CheckDownAnim() => s_MoveFlag == WAGIRI_BASE_MOVE.DOWN;

    public bool CheckDownAnimEnd() => s_MoveFlag == WAGIRI_BASE_MOVE.DOWN_END;

    protected override void OnStarted()
    {
        _animations = func_SaveAnimID.GetObj(Object)!;
        // Keeps the animation from shifting the object itself from where the game has placed it.
        qzModelAnim_Mecanim.SetApplyRootMotion(_animations.GetModelAnimator(), false);
        if (CheckStop()) qzModelAnim_Mecanim.SetStop(_animations.GetModelAnimator());
    }

    protected override void OnUpdate()
    {
        if (s_MoveFlag is not (WAGIRI_BASE_MOVE.DOWN or WAGIRI_BASE_MOVE.UP)) return;
        // The first update after Move does not ask for the end, so the finished state of the
        // animation before cannot be taken for that of the new one.
        if (!_started) _started = true;
        else if (qzModelAnim_Mecanim.IsEnd(_animations.GetModelAnimator(), 0))
            s_MoveFlag = CheckDownAnim() ? WAGIRI_BASE_MOVE.DOWN_END : WAGIRI_BASE_MOVE.STOP;
    }

    /// <summary>
    /// The last argument is the share to start from: 0 for a full move, or the present share when a
    /// press is broken off.
    /// </summary>
    void Move(WAGIRI_BASE_MOVE move, int animation, float from)
    {
        var animator = _animations.GetModelAnimator();
        (s_MoveFlag, _started) = (move, false);
        // The animator may have been stopped in OnStarted, and the new animation would then stand
        // still.
        qzModelAnim_Mecanim.SetResume(animator);
        qzModelAnim_Mecanim.SetTime(animator, _animations.GetModelAnimID(animation), 0, 0, from);
    }
}
