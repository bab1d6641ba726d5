/*
 * Takes each lump through its steps: drop, bounce, hands in, rolling, praise, hands out, and the
 * move to the tray. Play runs the handler of the current step once per call, and the handler calls
 * Enter when it is finished. The steps share the counter s_Cnt, which Enter sets back to 0.
 * s_ClearCnt picks the lump and the rope: it is the index of the lump while that is being rolled,
 * and one more than the index once it is done. Replace closes the loop by calling SetIngred for
 * the next lump, or stops in NONE.
 */
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG177.MG177_MOVE;

namespace Kelu.MiniGames.MG177;

/// <summary>
/// INIT_SET has to stay first: as the value 0 it is what s_MoveFlag starts with, and so what begins
/// the first lump.
/// </summary>
enum MG177_MOVE { INIT_SET, FALL_ANIM, BOFUN_ANIM, HAND_IN, COMMAND, END_ANIM_WAIT, END_EFFECT_WAIT, OUT_ANIM, NONE }

// The way of a lump, from its drop onto the board until it makes room for the next one.
sealed partial class MG177_HandNobasu
{
    const float FALL_ANIM_CNT = 30, BOFUN_ANIM_CNT = 0.1f, HAND_IN_CNT = 10, ONE_COMMAND_ANIM_CNT = 5, LAST_END_WAIT_CNT = 60;
    const float P_Y_INGRED_FALL_START = 50, P_Y_INGRED_FALL_END = 0.4f;
    const float P_Y_HAND = 5.4f, P_Z_HAND_START = 60, P_Z_HAND_END = 45;
    const float PraiseDistance = 130, LeapHeight = 34, LeapSeconds = 0.25f;

    static readonly Vector3 BOFUN_MAX_SCALE = new(1.2f), BOFUN_MIN_SCALE = new(0.9f);

    MG177_HandNobasu_Ingred s_IngredTask = null!;
    task_Bofun m_scrBofun = null!;
    MG_IngredMove s_MoveTask = null!;
    MG177_MOVE s_MoveFlag;
    float s_Cnt, s_StartZ;

    public SceneObject s_IngredObj { get; private set; } = null!;

    /// <summary>Lumps done.</summary>
    public int s_ClearCnt { get; private set; }

    public bool IsRolling => s_MoveFlag == COMMAND;

    protected override void Play()
    {
        // A case whose condition is not met yet does nothing, and the step is tried again at the
        // next call.
        switch (s_MoveFlag)
        {
            case INIT_SET: SetIngred(); break;
            case FALL_ANIM: Fall(); break;
            case BOFUN_ANIM when m_scrBofun.isEnd(): BringHands(); break;
            case HAND_IN: LayHandsOn(); break;
            case COMMAND: Roll(); break;
            case END_ANIM_WAIT when FrameCounter.Reaches(ref s_Cnt, ONE_COMMAND_ANIM_CNT): Praise(); break;
            case END_EFFECT_WAIT: TakeHandsOff(); break;
            case OUT_ANIM when s_MoveTask.Get_End(): Replace(); break;
        }
    }

    /// <summary>
    /// Change steps only through here; a counter left over from the step before would cut the next
    /// one short.
    /// </summary>
    void Enter(MG177_MOVE step) => (s_MoveFlag, s_Cnt) = (step, 0);

    /// <summary>Counts up to a number of frames, and tells the share of them that has passed.</summary>
    float Count(float frames)
    {
        // The limit makes the share end at exactly 1, which the callers test for. At 29.5 of 30,
        // one more frame gives 30 and not 30.5.
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), frames);
        return s_Cnt / frames;
    }

    void SetIngred()
    {
        // The start height is set at once, so the copy is never seen lying on the board before it
        // falls.
        s_IngredObj = _dough.Copy(p_Parent3D).At(0, P_Y_INGRED_FALL_START, 0);
        s_IngredTask = MG177_HandNobasu_Ingred.GetTask(s_IngredObj);
        (s_CommandCnt, s_CommandMaxLen) = (0, s_IngredTask.GetCommandMaxLen());
        Leap(Waiting[s_ClearCnt]);
        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
        Enter(FALL_ANIM);
    }

    /// <summary>The lump on the cloth jumps up, to come down on the board.</summary>
    static void Leap(SceneObject lump) =>
        Tween.MoveToLocal(lump, new(Y: LeapHeight), LeapSeconds, Ease.OutQuad).Then(() => lump.Active = false);

    void Fall()
    {
        float share = Count(FALL_ANIM_CNT);
        // Falls at an even pace: after 15 of the 30 frames it is at 25.2.
        s_IngredObj.At(0, float.Lerp(P_Y_INGRED_FALL_START, P_Y_INGRED_FALL_END, share), 0);
        if (share < 1) return;

        m_scrBofun = task_Bofun.Entry_Relative(
            s_IngredObj, s_IngredObj, BOFUN_MAX_SCALE, BOFUN_MIN_SCALE, BOFUN_ANIM_CNT, SE.SE_NONE, 0, false);
        SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
        Enter(BOFUN_ANIM);
    }

    void BringHands()
    {
        // The bounce ends before the hands become children of the dough, so that its scaling does
        // not carry over to them.
        m_scrBofun.Release(true);
        foreach (var hand in _hands)
        {
            // As children of the dough the hands follow each stroke without being moved
            // themselves, and their positions count from the dough.
            hand.SetParent(s_IngredObj, keepWorldPose: false);
            hand.Active = true;
        }

        PlaceHands(DIV_X_HAND_SET_MID, P_Z_HAND_START);
        Enter(HAND_IN);
    }

    void LayHandsOn()
    {
        float share = Count(HAND_IN_CNT);
        PlaceHands(DIV_X_HAND_SET_MID, float.Lerp(P_Z_HAND_START, P_Z_HAND_END, share));
        if (share < 1) return;

        // The arrow and the step that accepts the finger come only once the hands have arrived.
        s_YajiData.Line360_MdlFollow_3D(s_IngredObj, MG_LINE_PAT_SLIDE, Vector3.Zero);
        Enter(COMMAND);
    }

    void Praise()
    {
        // Towards the picture's middle, where there is room, and off the rope, which is to be seen.
        float side = s_IngredObj.LocalPosition.Z > 0 ? PraiseDistance : -PraiseDistance;
        eff_PT_ox.EntryEff_Heart_2DLast(p_Part_Maru, s_IngredObj)!.Object.LocalPosition += new Vector3(0, side, 0);
        MG_Count.plusMgCnt();
        Baker.Do(Gesture.Cheer, Mood.Laughing);
        // Kept because TakeHandsOff moves the hands each frame and needs the depth where they
        // began.
        s_StartZ = p_HandLModel.LocalPosition.Z;
        Enter(END_EFFECT_WAIT);
    }

    /// <summary>As fast as they came, and on until they are out of sight.</summary>
    void TakeHandsOff()
    {
        float share = Count(LAST_END_WAIT_CNT);
        // Dividing by the 10 frames of the way in, not by the 60 of this step, keeps the hands
        // going: from 45 they are at 60 after 10 frames and at 135 after 60. The left hand's x is
        // negative, hence the absolute value, which keeps their distance as it was.
        PlaceHands(MathF.Abs(p_HandLModel.LocalPosition.X), s_StartZ + (P_Z_HAND_START - s_StartZ) * s_Cnt / HAND_IN_CNT);
        if (share < 1) return;

        foreach (var hand in _hands)
        {
            hand.Active = false;
            // The hands serve for the next lump too, so they must leave the dough before Replace
            // destroys it.
            hand.SetParent(Object, keepWorldPose: false);
        }

        // This lump is already counted, so its rope is one below the count: after the first lump
        // the count is 1 and the rope is 0.
        s_MoveTask = MG_IngredMove.Entry(s_IngredObj, eINGRED_MOVE_MODE.OUT, p_FoodChangeEffect)!
            .EndAt(Ropes[s_ClearCnt - 1]);
        Enter(OUT_ANIM);
    }

    void Replace()
    {
        s_MoveTask.Release();
        s_IngredObj.Destroy();
        // The finished rope on the tray takes the place of the dough that has just been destroyed.
        Ropes[s_ClearCnt - 1].Active = true;
        // Calling SetIngred directly lets the next lump drop without waiting for another call of
        // Play.
        if (s_ClearCnt < s_LumpMax) SetIngred();
        else Enter(NONE);
    }

    /// <summary>
    /// Mirrors the hands about the middle of their parent: 7 aside puts them at -7 and 7.
    /// </summary>
    void PlaceHands(float aside, float depth)
    {
        p_HandLModel.LocalPosition = new(-aside, P_Y_HAND, depth);
        p_HandRModel.LocalPosition = new(aside, P_Y_HAND, depth);
    }
}
