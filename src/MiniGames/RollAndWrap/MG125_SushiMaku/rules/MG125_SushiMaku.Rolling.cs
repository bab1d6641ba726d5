using static Kelu.Game.LINE_MOVE_FLAG_;

namespace Kelu.MiniGames.MG125;

// Both hands roll the mat up and press it, twice.
sealed partial class MG125_SushiMaku
{
    const int ROLL_COMMAND_MAX = 2, ONE_ROLL_ANIM_MAX = 3, HAND_COMMAND_ANGLE = 90;
    const float HAND_PUSH_ANIM_CNT = 6, HAND_PUSH_STOP_ANIM_CNT = 10, PUSH_ANIM_SPD = 0.4f;
    const float CAMERA_NEAR_RATIO = 0.8f, DIV_Z_PUSH_WAVE = 0.5f;

    static readonly Vector3 POS_HAND_START = new(0, 0, 100), POS_HAND_END = default;
    static readonly Vector3 POS_MAKU_COMMAND = new(0, 0, 8), SCALE_MAKU_COMMAND = new(24, 10, 10);
    static readonly Vector3 SCALE_PUSH_COMMAND = new(24, 10, 3.6f);
    static readonly Vector3[] POS_PUSH_COMMAND = [new(0, 0, -1.5f), new(0, 0, -2.8f)];

    static readonly MOVE_CAMERA_PARA PUSH_CAMERA_DATA = new(94.2725f, new(0, 1.507851f, -4.994245f), new(286.8f, 0, 0));

    SceneObject s_HandL = null!, s_HandR = null!, s_MakuPos = null!, s_PushPos = null!;
    MG125_SushiMaku_RecipeData s_RecipeTask = null!;

    public SceneObject MakuPos => s_MakuPos;

    public SceneObject PushPos => s_PushPos;

    Animator MatAnimator => s_Mat.Get<Animator>()!;

    IEnumerator<Wait> Roll()
    {
        MoveCamera(ROLL_CAMERA_DATA);
        Animate(0, speed: 0);
        foreach (var hand in (ReadOnlySpan<SceneObject>)[s_HandL, s_HandR])
        {
            hand.At(POS_HAND_START).Active = true;
            Jump(hand, POS_HAND_END, height: 0, releases: true);
        }

        yield return Frames(MOVE_ANIM_CNT);
        for (int pass = 0; pass < ROLL_COMMAND_MAX; pass++)
        {
            yield return Swipe();
            if (pass == 0) WrapFood();
            yield return Wait.For(StartRoutine(RollUp(pass)));
            yield return Wait.For(StartRoutine(Press(pass)));
            Animate(ONE_ROLL_ANIM_MAX * pass + 2, speed: 1);
            yield return Wait.Until(IsMatAtRest);
        }

        foreach (var hand in (ReadOnlySpan<SceneObject>)[s_HandL, s_HandR])
            task_ModelCircleJump.Entry(
                hand, POS_HAND_START, 0, END_ANIM_CNT, eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y, in_bAutoRelease: true);
    }

    Wait Swipe()
    {
        s_MakuPos.Active = true;
        var swipe = qzTouchCheck_Line.qzSetCheckLineCommandTask_Model(
            s_MakuPos, s_MakuPos, HAND_COMMAND_ANGLE, StartJustTouchFlag: false);
        swipe.s_pCamera = p_Camera;
        swipe.qzSetLineCommandYaji(s_LineYajiData);
        return Command(Tip.Roll, () =>
        {
            if (swipe.qzCheckLineCommand() != LINE_MOVE_FLAG_COMMAND) return false;
            swipe.qzReleaseLineCommandTask();
            s_MakuPos.Active = false;
            return true;
        });
    }

    /// <summary>From here on all that lies on the mat is one.</summary>
    void WrapFood()
    {
        s_RecipeTask = p_RecipeData[s_ClearNum].Copy(s_MakisuTask.GetLocator(0)).At(0, 0, 0).Get<MG125_SushiMaku_RecipeData>()!;
        s_RecipeTask.Wrap([s_NoriObj[s_ClearNum], s_RiceObj.Object, .. _onMat]);
        _onMat.Clear();
    }

    IEnumerator<Wait> RollUp(int pass)
    {
        int animation = ONE_ROLL_ANIM_MAX * pass;
        SoundManager.playSEone(SE.SE_IKA_KIRU_DOU_NUKU);
        Animate(animation, speed: 1);
        MoveCamera(PUSH_CAMERA_DATA, SushiMat.SecondsOf(animation) * qzSysDef._FPS_UPDATE);
        yield return Wait.Until(() =>
        {
            s_RecipeTask.Follow(s_Mat);
            return IsMatAtRest();
        });

        // Under the mat, where nobody sees it.
        if (pass == ROLL_COMMAND_MAX - 1) s_RecipeTask.SetDispChange();
    }

    IEnumerator<Wait> Press(int pass)
    {
        s_PushPos.At(POS_PUSH_COMMAND[pass]).Active = true;
        s_PressYajiData.Line_MdlPos(s_PushPos, MG_LINE_PAT_NO.MG_LINE_PAT_PRESS);
        yield return Command(Tip.Press, () => qzCommon.chkTPcellJust_Camera(s_PushPos, p_Camera));

        s_PushPos.Active = false;
        SoundManager.playSEone(SE.SE_ONIGIRI_NIGIRU);
        Animate(ONE_ROLL_ANIM_MAX * pass + 1, PUSH_ANIM_SPD);
        qzMoveCamera.Entry_DivRatioF(p_Camera, CAMERA_NEAR_RATIO, HAND_PUSH_ANIM_CNT / PUSH_ANIM_SPD);
        yield return Wait.Until(() => qzModelAnim_Mecanim.GetNowNormalizeTime(MatAnimator, 0) >= 0.5f);

        SoundManager.playSEone(SE.SE_GNOCCHI_TSUKURU_TSUBUSU);
        SetSpeed(0);
        for (float count = 0; count < HAND_PUSH_STOP_ANIM_CNT; count += qzSysDef.qzCOUNT_UP())
        {
            s_Mat.LocalPosition = POS_MAKISU_END.WithZ(DIV_Z_PUSH_WAVE * Maths.Sin(360 * count / HAND_PUSH_STOP_ANIM_CNT));
            yield return Wait.Frame;
        }

        s_Mat.LocalPosition = POS_MAKISU_END;
        SetSpeed(PUSH_ANIM_SPD);
        MoveCamera(pass == 0 ? ROLL_CAMERA_DATA : PUSH_CAMERA_DATA, HAND_PUSH_ANIM_CNT / PUSH_ANIM_SPD);
        yield return Wait.Until(IsMatAtRest);
    }

    bool IsMatAtRest() => qzModelAnim_Mecanim.IsEnd(MatAnimator, 0);

    void Animate(int animation, float speed)
    {
        foreach (var model in (ReadOnlySpan<SceneObject>)[s_Mat, s_HandL, s_HandR])
            model.Get<Animator>()!.Play(SushiMat.States[animation], start: 0);
        SetSpeed(speed);
    }

    void SetSpeed(float speed)
    {
        foreach (var model in (ReadOnlySpan<SceneObject>)[s_Mat, s_HandL, s_HandR]) model.Get<Animator>()!.Speed = speed;
    }
}
