/*
 * Runs a board that slides between its places, with a button and up to three bodies of different
 * size. SetInit copies the board, lets Build put it off the screen and make the button, and starts
 * the first slide at once. Each slide begins in Slide; OnUpdate then moves the board frame by
 * frame, and reads the button only while the board rests. s_PosFlag names the destination from the
 * moment a slide starts, so it takes s_MoveFlag as well to know whether the board has arrived.
 */
using static Kelu.Game.DIARY_CUSTOM_BOARD_POS;
using static Kelu.Game.DIARY_CUSTOM_BOARD_SIZE;

namespace Kelu.Game;

/// <summary>Where a sliding board is or slides to: in its place, tucked out of the way, or off the screen.</summary>
public enum DIARY_CUSTOM_BOARD_POS { NONE, IN, OUT, OUT_ALL }

/// <summary>Which of its bodies a sliding board shows.</summary>
public enum DIARY_CUSTOM_BOARD_SIZE { S, M, L }

public enum MOVE_DIARY_CUSTOM_BOARD { WAIT, MOVE_ANIM }

/// <summary>
/// A board that slides in and out from an edge, with a button by which the player tucks it away and brings it back.
/// </summary>
public sealed class task_DiaryCustomBoard : Component
{
    const float ClickVolume = 0.5f;

    static readonly float MOVE_CNT = qzSysDef.qzCHG_FPS60(10);

    /// <summary>
    /// Build and the first slide read these straight after the copy, so they must already be filled
    /// on the object given to SetInit. Their Z has no lasting effect, as s_BaseZ replaces it.
    /// </summary>
    public Vector3 SET_BASE_POS, SET_BASE_OUT_POS, SET_OUT_ALL_POS;

    public Vector3 INOUT_BUTTON_POS;

    /// <summary>
    /// How far the button's sign is turned while the board is in. While it is out, the sign points the other way.
    /// </summary>
    public float INOUT_BUTTON_RZ;

    public SceneObject p_ButtonData = null!;
    public SceneObject? p_BaseBoardObj;
    public SceneObject? p_BigBoardData, p_LBoardData;

    /// <summary>How much higher the contents lie, by size.</summary>
    public float[]? p_DivBoardBaseY;

    task_SpriteButton s_InOutButton = null!;
    SceneObject? s_BigBoardObj, s_LBoardObj;
    Vector3 s_StartPos, s_EndPos;
    float s_MoveCnt, s_BaseZ;
    MOVE_DIARY_CUSTOM_BOARD s_MoveFlag;
    DIARY_CUSTOM_BOARD_POS s_PosFlag, s_PrePosFlag;
    DIARY_CUSTOM_BOARD_SIZE s_BoardSize;
    /// <summary>
    /// Whether the player may use the button at all. Touch is also off during a slide, and Advance
    /// looks here before it turns touch on again.
    /// </summary>
    bool s_PushOKFlag = true;

    public static task_DiaryCustomBoard SetInit(SceneObject in_DataObj, SceneObject? in_OyaObj, float in_Z, bool in_InFlag)
    {
        var board = Placing.Copy<task_DiaryCustomBoard>(in_DataObj, in_OyaObj);
        // Must come before the slide, which starts from the position set here and switches the
        // button made here.
        board.Build(in_Z);
        if (in_InFlag) board.SetInAnim();
        else board.SetAllOutAnim();
        SDKManager.ShowInterstitial("level_fail", null);
        return board;
    }

    public void SetInAnim() => SetInAnim(SET_BASE_POS);

    /// <summary>
    /// Does nothing if the board is already IN or on its way there, even for another place. The
    /// place is not kept: the button and SetInReset bring the board back to SET_BASE_POS.
    /// </summary>
    public void SetInAnim(Vector3 in_InPos) => SlideTo(IN, in_InPos);

    public void SetOutAnim() => SlideTo(OUT, SET_BASE_OUT_POS);

    public void SetAllOutAnim() => SlideTo(OUT_ALL, SET_OUT_ALL_POS);

    /// <summary>Goes back to where the board was before it was last sent somewhere.</summary>
    public void SetInReset()
    {
        // Set before Slide, which turns the sign by it. s_PrePosFlag stays: after IN and then
        // OUT_ALL this returns to IN, and a second call slides to IN again.
        s_PosFlag = s_PrePosFlag;
        Slide(s_PosFlag switch { IN => SET_BASE_POS, OUT => SET_BASE_OUT_POS, _ => SET_OUT_ALL_POS });
    }

    /// <summary>Lets the player move the board.</summary>
    public void SetButtonOn()
    {
        s_PushOKFlag = true;
        // During a slide the touch stays off, and Advance turns it on at the end.
        if (CheckWait()) s_InOutButton.SetButtonTouchOn(true);
    }

    public void SetButtonOff()
    {
        s_PushOKFlag = false;
        s_InOutButton.SetButtonTouchOn(false);
    }

    public void ChangeBoardDisp(bool in_BigFlag)
    {
        // Ignored unless both bodies exist, so that a board with a single body is not left empty.
        if (p_BaseBoardObj != null && s_BigBoardObj != null) ChangeBoardDisp(in_BigFlag ? M : S);
    }

    public void ChangeBoardDisp(DIARY_CUSTOM_BOARD_SIZE in_SizeFlag)
    {
        s_BoardSize = in_SizeFlag;
        qzModelUtil.SetActive(p_BaseBoardObj, in_SizeFlag == S);
        qzModelUtil.SetActive(s_BigBoardObj, in_SizeFlag == M);
        qzModelUtil.SetActive(s_LBoardObj, in_SizeFlag == L);
        // Only the L body lifts the button: with heights 0, 10 and 40 it rises by 40 for L, and by
        // nothing for S or M.
        s_InOutButton.Object.LocalPosition = INOUT_BUTTON_POS + new Vector3(0, in_SizeFlag == L ? GetButtonBaseY(L) : 0, 0);
    }

    public float GetButtonBaseY() => GetButtonBaseY(s_BoardSize);

    public float GetButtonBaseY(DIARY_CUSTOM_BOARD_SIZE in_BoardSize) =>
        p_DivBoardBaseY?.ElementAtOrDefault((int)in_BoardSize) ?? 0;

    public bool CheckWait() => s_MoveFlag == MOVE_DIARY_CUSTOM_BOARD.WAIT;

    public bool IsPosStatus(DIARY_CUSTOM_BOARD_POS in_stat) => s_PosFlag == in_stat;

    public bool IsInMove() => !CheckWait() && s_PosFlag == IN;

    public bool IsInWait() => CheckWait() && s_PosFlag == IN;

    protected override void OnUpdate()
    {
        if (!CheckWait()) Advance();
        else if (s_InOutButton.IsButtonTouch()) Turn();
        // Slides interpolate Z too, so the board's own depth is put back after each step.
        Object.LocalPosition = Object.LocalPosition.WithZ(s_BaseZ);
    }

    void Build(float z)
    {
        s_BaseZ = z;
        Object.LocalPosition = SET_OUT_ALL_POS.WithZ(z);
        s_BigBoardObj = Hidden(p_BigBoardData, 0);
        s_LBoardObj = Hidden(p_LBoardData, GetButtonBaseY(L));
        s_InOutButton = task_SpriteButton.EntrySpriteButton(p_ButtonData, Object, INOUT_BUTTON_POS, Vector3.One,
            eSYS_LAYER_DEF.eL_2D_COM);
        s_InOutButton.SetButtonSE_Ex(BUTTON_SE_DEF.CANCEL, false, SE.SE_NONE, SE.SE_NONE);
    }

    SceneObject? Hidden(SceneObject? body, float y) => body?.Copy(Object).At(0, y, 0).Hidden();

    void SlideTo(DIARY_CUSTOM_BOARD_POS state, Vector3 target)
    {
        // A repeated request neither restarts a running slide nor overwrites the state to return
        // to.
        if (s_PosFlag == state) return;
        (s_PrePosFlag, s_PosFlag) = (s_PosFlag, state);
        Slide(target);
    }

    void Slide(Vector3 target)
    {
        (s_StartPos, s_EndPos, s_MoveCnt) = (Object.LocalPosition, target, 0);
        s_InOutButton.SetButtonTouchOn(false);
        // With INOUT_BUTTON_RZ at 90, the sign stands at 90 on the way in and at 270 otherwise.
        s_InOutButton.Content.LocalAngles = new(0, 0, INOUT_BUTTON_RZ + (s_PosFlag == IN ? 0 : 180));
        s_MoveFlag = MOVE_DIARY_CUSTOM_BOARD.MOVE_ANIM;
    }

    void Advance()
    {
        // Capped so that the last step has a fraction of exactly 1 and ends on the target.
        s_MoveCnt = Math.Min(s_MoveCnt + qzSysDef.qzCOUNT_UP(), MOVE_CNT);
        Object.LocalPosition = Vector3.Lerp(s_StartPos, s_EndPos, s_MoveCnt / MOVE_CNT);
        if (s_MoveCnt < MOVE_CNT) return;
        if (s_PushOKFlag) s_InOutButton.SetButtonTouchOn(true);
        s_MoveFlag = MOVE_DIARY_CUSTOM_BOARD.WAIT;
    }

    void Turn()
    {
        s_InOutButton.RestartButton();
        s_InOutButton.SetButtonTouch_DirectOnOff(false);
        if (s_PosFlag == OUT_ALL) return;
        if (s_PosFlag == OUT) SetInAnim();
        else SetOutAnim();
        SoundManager.playSEOneVol(SE.SE_HOTDOG_TE_UGOKASU, ClickVolume);
    }
}
