/*
 * Turns the finger's way over the grater into pieces and counts them up to the goal. Play does one
 * step of the state in s_MoveFlag: touching starts a rub, and each ten units of way make a piece,
 * which lands at once or first falls into the bowl. When enough are grated, the game waits for
 * those in the air, shows hearts and ends. Too many quick strokes lead instead through
 * PRE_NG_RECOVERY and NG_RECOVERY back to TOUCH_COMMAND, with the count kept.
 */
using static Kelu.MiniGames.MG141.MOVE_OROSI_GANE_;

namespace Kelu.MiniGames.MG141;

// Rubbing: the way of the food over the grater becomes pieces.
public sealed partial class MG141_OrosiGane
{
    /// <summary>The way for a piece.</summary>
    const float ANIM_IN_COMMAND_CNT_MAX = 10;
    const float DIV_Y_FALL_START = -1, BOWL_EDGE_X = 5, INGRED_SIZE_MIN = 0.5f, END_WAIT_CNT = 60;

    /// <summary>The most pieces in the air.</summary>
    const int INGRED_ANIM_MAX = 20;

    /// <summary>How far the grater shakes, at first and just before the food flies off.</summary>
    const float WAVE_DIV = 1, WAVE_NG_DIV = 2;

    /// <summary>
    /// The pieces in the air. Their number is s_AnimSetNum minus s_AnimEndNum, as Drop follows a
    /// count of the first, and CollectPieces lands each piece it removes.
    /// </summary>
    readonly List<MG141_OrosiGane_FallIngred> s_IngredAnimTask = [];
    task_ModelWarning? s_WaveTask;
    Vector3 s_PrePos;

    /// <summary>From the finger to the food, which stays where it was taken hold of.</summary>
    Vector3 _grip;
    int s_AnimEndNum;
    /// <summary>
    /// s_AnimInCommandCnt is the way not yet turned into pieces. It outlasts a lifted finger, since
    /// TakeFood leaves it alone.
    /// </summary>
    float s_Cnt, s_AnimInCommandCnt;

    /// <summary>The pieces grated, and those that have landed.</summary>
    public int s_AnimSetNum { get; private set; }

    public override int Done => s_AnimEndNum;

    protected override int Goal => INGRED_IN_MAX;

    /// <summary>
    /// While the food is still flying off, Lost is null and this is true; once the food waits to be
    /// dragged back, it is false again.
    /// </summary>
    protected override bool IsBusy => !IsOnGrater && s_MoveFlag != NONE && Lost is null;

    /// <summary>The food lies on the grater and can be rubbed.</summary>
    public bool IsOnGrater => s_MoveFlag is TOUCH_COMMAND or MOVE_COMMAND;

    /// <summary>How to grate the food of this variant.</summary>
    public Tip Rubbing => (Tip)VariantUpTo(Graters.Variants - 1);

    public Tip? Advice => s_MoveFlag switch
    {
        TOUCH_COMMAND or MOVE_COMMAND => s_FastNGNum >= FAST_NG_ANIM_START_NUM ? Tip.Slower : Rubbing,
        NG_RECOVERY when Lost is not null => Tip.Back,
        _ => null,
    };

    protected override void Play()
    {
        // Counted before the switch, so that a stroke judged in this step includes the frames that
        // have just passed.
        CountStrokes();
        switch (s_MoveFlag)
        {
            case TOUCH_COMMAND when qzCommon.chkTPcellHeld(s_IngredObj): TakeFood(); break;
            case MOVE_COMMAND: Rub(); break;
            // Rub can overshoot the goal when one frame gives several pieces, hence the comparison
            // by at least. The last piece is collected after this switch, so the hearts come a
            // step later.
            case INGRED_FALL_END_WAIT when s_IngredAnimTask.Count == 0 && s_AnimEndNum >= INGRED_IN_MAX:
                eff_PT_ox.SpreadHearts(p_Part_Maru, p_OKPosObj);
                s_MoveFlag = END_WAIT;
                break;
            case END_WAIT when FrameCounter.Reaches(ref s_Cnt, END_WAIT_CNT):
                s_MoveFlag = NONE;
                break;
            case PRE_NG_RECOVERY when FrameCounter.Reaches(ref s_Cnt, PRE_NG_RECOVERY_CNT): FlyOff(); break;
            case NG_RECOVERY when s_RescveryTask!.IsEnd(): TakeBack(); break;
        }

        // Taken after the food has moved, so that Tremble can measure the next step's direction on
        // the screen from it.
        s_Pre2DPos = qzModel_Matrix.Get_ScreenTranse(s_IngredObj);
        CollectPieces();
    }

    void TakeFood()
    {
        s_FastCommandCnt = s_BuruEffectCnt = 0;
        SoundManager.playSE(SE.SE_1ST_FINGER_TEST);
        s_PrePos = s_IngredObj.LocalPosition;
        // With the food at 2 and the finger at 3 the grip is -1, so a finger at 5 puts the food at
        // 4. If the finger misses the grater, the grip is zero.
        _grip = s_PrePos - (UnderFinger() ?? s_PrePos);
        s_MoveFlag = MOVE_COMMAND;
    }

    void Rub()
    {
        if (!qzInput.IsTpDat())
        {
            SoundManager.playSE(SE.SE_WD1_KYOTSU_SCROLL_IDO);
            s_MoveFlag = TOUCH_COMMAND;
            return;
        }

        if (!qzCommon.chkTPcell_Camera(s_ToolObj, p_Camera)) return;

        if (UnderFinger() is { } point) MoveFood(point + _grip);
        // MoveFood may have ended the rub through IsStrokeTooMuch.
        if (s_MoveFlag != MOVE_COMMAND) return;

        s_PrePos = s_IngredObj.LocalPosition;
        if (s_AnimSetNum >= INGRED_IN_MAX) s_MoveFlag = INGRED_FALL_END_WAIT;
    }

    Vector3? UnderFinger()
    {
        var touch = qzInput.GetTpDat().m_vec3Touch;
        var hit = qzScreenUtil.qzGetPointOnSquare(p_Camera, touch.X, touch.Y, s_ToolObj);
        return hit.m_bResult ? s_ToolObj.PointFromWorld(hit.m_vec3HitPosition) : null;
    }

    void MoveFood(Vector3 point)
    {
        var (min, max) = (s_ToolTask.p_MinPosObj.LocalPosition, s_ToolTask.p_MaxPosObj.LocalPosition);
        var place = Vector3.Clamp(point, min, max).WithY(s_IngredObj.LocalPosition.Y);
        s_IngredObj.LocalPosition = place;
        var way = (place - s_PrePos).WithY(0);
        // Measured after clamping, so pushing against the edge of the area adds nothing.
        s_AnimInCommandCnt += way.Length();
        if (s_AnimInCommandCnt < ANIM_IN_COMMAND_CNT_MAX) return;

        SoundManager.playSEone(SE.SE_SURIOROSU1);
        // The grater must be back at rest before Drop turns places on it into world positions, and
        // before the next shake starts.
        EndShake();
        Grate(place, way);
        Shrink(s_IngredObj);
        Shrink(s_ReturnPointObj);
        // This reads the frames since the last piece, so the reset below has to come after it. On
        // true, TakeFood does the reset later.
        if (IsStrokeTooMuch()) return;

        Shake(way);
        s_FastCommandCnt = 0;
    }

    /// <summary>A long way within a frame gives several pieces, spread along it.</summary>
    void Grate(Vector3 place, Vector3 way)
    {
        // A way of 34 gives 3 pieces and leaves 4 for the next.
        int count = (int)(s_AnimInCommandCnt / ANIM_IN_COMMAND_CNT_MAX);
        s_AnimInCommandCnt -= count * ANIM_IN_COMMAND_CNT_MAX;
        if (!s_BowlIngredTask.p_FallAnimFlag)
            effPT_Sibuki_EX.Entry(
                _spray, s_IngredObj, eEFF_SIBUKI_TYPE._16_00, eEFF_SIBUKI_COLOR.SHOUGA, eEFF_SIBUKI_MOVE_PAT.DEF, Vector3.Zero,
                in_AutReleaseFlag: true);

        for (int i = 0; i < count; i++)
        {
            if (!s_BowlIngredTask.p_FallAnimFlag)
            {
                s_AnimSetNum++;
                Land();
            }
            else if (s_IngredAnimTask.Count < INGRED_ANIM_MAX)
            {
                // Counted only if there is room in the air. Beyond INGRED_ANIM_MAX the way is used
                // up without a piece, and the goal comes no nearer.
                s_AnimSetNum++;
                Drop(place + way * i / count);
            }
        }
    }

    void Drop(Vector3 place)
    {
        var start = s_ToolObj.PointToWorld(place.WithY(DIV_Y_FALL_START));
        float middle = p_BowlObj.Position.X;
        // Keeps the piece over the bowl: with its middle at 0, a start at 7 becomes 5.
        start.X = Maths.Clamp(start.X, middle - BOWL_EDGE_X, middle + BOWL_EDGE_X);
        var piece = s_BowlIngredTask.p_FallModelObj!.Copy(p_Parent3D).At(p_Parent3D.PointFromWorld(start).WithZ(0));
        s_IngredAnimTask.Add(piece.Get<MG141_OrosiGane_FallIngred>()!);
    }

    void CollectPieces()
    {
        for (int i = 0; i < s_IngredAnimTask.Count; i++)
        {
            if (!s_IngredAnimTask[i].s_EndFlag) continue;
            s_IngredAnimTask[i].Object.Destroy();
            // Stepping back keeps the piece that moves into this slot from being skipped.
            s_IngredAnimTask.RemoveAt(i--);
            Land();
        }
    }

    void Land()
    {
        s_AnimEndNum++;
        p_MeterTask.Set(Math.Min(s_AnimEndNum, INGRED_IN_MAX), 2);
        s_BowlIngredTask.Show(s_AnimEndNum / (float)INGRED_IN_MAX);
    }

    void Shrink(SceneObject food)
    {
        // Worked out from the total, not from the present size, so repeated calls do no harm. Half
        // of the goal gives a height of 0.75, the whole 0.5.
        float share = Math.Min(s_AnimSetNum / (float)INGRED_IN_MAX, 1);
        food.LocalScale = food.LocalScale.WithY(1 + share * (INGRED_SIZE_MIN - 1));
    }

    /// <summary>Puts the grater back where it belongs, and the food's home with it.</summary>
    void EndShake()
    {
        if (s_WaveTask != null) s_WaveTask.Release(true);
    }

    /// <summary>The grater shakes along the stroke, the more the hastier it is.</summary>
    void Shake(Vector3 way)
    {
        // Runs from 1 without haste to 1.9 at nine quick strokes; the tenth returns from MoveFood
        // before shaking.
        float strength = float.Lerp(WAVE_DIV, WAVE_NG_DIV, s_FastNGNum / (float)FAST_NG_NUM);
        s_WaveTask = task_ModelWarning.EntryPlay(
            s_ToolObj, strength * (s_ToolObj.LocalRotation * way).WithY(0).Normalized, FAST_RESET_CNT);
        s_WaveTask.Set_SE(SE.SE_MAX);
    }
}
