/*
 * Swings an object's scale by a sine around the value it had at SetInit, LOOP_NUM times, and then
 * removes itself so that SetInit can start it again.
 */
namespace Kelu.Game;

/// <summary>The double wobble with which a thing answers that can't be chosen yet.</summary>
public sealed class task_QuestionTouchAnim : Component
{
    const int LOOP_NUM = 2;
    const float MOVE_SIZE = 0.25f;

    static readonly float ONE_ANIM_CNT = qzSysDef.qzCHG_FPS60(10);

    float s_AnimCnt;
    Vector3 s_BaseScale;
    bool s_MoveFlag = true;
    int s_NowLoopNum;

    /// <summary>Null while the object is still wobbling.</summary>
    public static task_QuestionTouchAnim? SetInit(SceneObject in_SetObj) => in_SetObj.Get<task_QuestionTouchAnim>() != null
        ? null
        : in_SetObj.Add(new task_QuestionTouchAnim { s_BaseScale = in_SetObj.LocalScale });

    protected override void OnUpdate()
    {
        if (!s_MoveFlag) return;
        s_AnimCnt += qzSysDef.qzCOUNT_UP();
        // The count returns to 0 after the last wobble too, so the sine below is 0 and the object
        // is back at its base scale before Remove.
        if (s_AnimCnt >= ONE_ANIM_CNT) (s_AnimCnt, s_MoveFlag) = (0, ++s_NowLoopNum < LOOP_NUM);
        Object.LocalScale =
            s_BaseScale * (1 + MOVE_SIZE * qzMath_Def.QZ_MATH_SIN_DEG(qzSysDef.QZ_ROT_ONE * s_AnimCnt / ONE_ANIM_CNT));
        if (!s_MoveFlag) Remove();
    }
}
