/*
 * Takes a filled leaf to a pinned roll, as coroutines that Steps waits for. Wrap asks for the
 * folds in a fixed order; each Fold waits for its swipe, then starts animation, sound and camera
 * together and ends with the animation. The number of the animation value picks both the swipe's
 * locater and the camera's distance, so the enum's order and LOCATER_LINE must be changed
 * together.
 */
using static Kelu.Game.LINE_MOVE_FLAG_;
using static Kelu.MiniGames.MG233.eMG233_FOOD_ANIM;

namespace Kelu.MiniGames.MG233;

// The leaf is folded over the filling, rolled up and pinned, a swipe for each.
sealed partial class MG233_Main
{
    const float AFTER_CAMERA_DIS = 70;
    const int INPUT_LINE_ROT_UP = 90, INPUT_LINE_ROT_RIGHT = 0, INPUT_LINE_ROT_LEFT = 180, INPUT_LINE_ROT_DOWN = 270;

    MG_Line m_scrLine_YAJI_S = null!;

    IEnumerator<Wait> Wrap()
    {
        yield return Wait.For(StartRoutine(Fold(UP, INPUT_LINE_ROT_UP, Tip.FoldUp)));
        yield return Wait.For(StartRoutine(Fold(RIGHT, INPUT_LINE_ROT_RIGHT, Tip.FoldRight)));
        yield return Wait.For(StartRoutine(Fold(LEFT, INPUT_LINE_ROT_LEFT, Tip.FoldLeft)));
        yield return Wait.For(StartRoutine(Fold(ROLL, INPUT_LINE_ROT_UP, Tip.Roll)));

        // PIN is started twice: the first run is followed only to Get_AnimStop, where the swipe is
        // asked for, and the second to Get_AnimEnd.
        m_scrFood.Set_AnimStart(PIN);
        yield return Wait.Until(m_scrFood.Get_AnimStop);
        yield return Swipe(PIN, INPUT_LINE_ROT_DOWN, Tip.Pin);
        m_scrFood.Set_AnimStart(PIN);
        SoundManager.playSEone(SE.SE_TOKOROTEN_LEVER_OSU);
        yield return Wait.Until(m_scrFood.Get_AnimEnd);
    }

    IEnumerator<Wait> Fold(eMG233_FOOD_ANIM fold, int direction, Tip tip)
    {
        yield return Swipe(fold, direction, tip);

        // By now the leaf hides the filling from all sides.
        if (fold == ROLL) m_scrFood.OBJ_INGREDIENTS.Active = false;
        m_scrFood.Set_AnimStart(fold);
        SoundManager.playSEone(SE.SE_KYOTSU_KOSURI_ARAI);
        SetNearCameraAnim(fold);
        yield return Wait.Until(m_scrFood.Get_AnimEnd);
    }

    Wait Swipe(eMG233_FOOD_ANIM fold, int direction, Tip tip)
    {
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(
            m_scrFood.Object, m_scrFood.LOCATER_LINE[(int)fold], direction, StartJustTouchFlag: true);
        swipe.s_pCamera = MAIN_CAMERA;
        swipe.qzSetLineCommandYaji(m_scrLine_YAJI_S);
        return Command(tip, () =>
        {
            // The step stays open until the line command is made, and the call that reports
            // success also releases the task.
            if (swipe.qzCheckLineCommand() != LINE_MOVE_FLAG_COMMAND) return false;
            swipe.qzReleaseLineCommandTask();
            return true;
        });
    }

    /// <summary>With each fold the camera comes a quarter of its way closer.</summary>
    void SetNearCameraAnim(eMG233_FOOD_ANIM in_No)
    {
        float distance = BASE_CAMERA_DATA.m_fDistance;
        // Reckoned from the base distance, not from where the camera is, so repeats don't add up:
        // number 2 gives 90 + (70 - 90) * 2 * 0.25 = 80, number 4 the full 70.
        distance += (AFTER_CAMERA_DIS - distance) * (int)in_No * 0.25f;
        qzMoveCamera.Entry_Kill(
            MAIN_CAMERA, distance, BASE_CAMERA_DATA.m_Vec3Pos, BASE_CAMERA_DATA.m_Vec3Rot, m_scrFood.FramesOf(in_No));
    }
}
