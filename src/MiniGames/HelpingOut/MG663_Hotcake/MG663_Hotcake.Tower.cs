/*
 * Keeps the camera, the swinging target and the height meter in step with the tower, and serves a
 * full one. Play calls FollowTower, which takes the height from Highest and passes it on. Once the
 * tower is full and at rest, Play starts Crown, which runs over many frames. Meanwhile s_MoveFlag
 * keeps Play from taking taps, and s_CamDontMov keeps it from judging the cakes until they are
 * destroyed.
 */
namespace Kelu.MiniGames.MG663;

// The tower: how high it is, what follows its height, and how it is served.
sealed partial class MG663_Hotcake
{
    const float CAM_POS_DST_MIN = 150, CAM_POS_DST_MAX = 265, CAM_MOV_FRM = 15;
    /// <summary>
    /// The upper bound is also the height at which a tower is full: 40 makes ten thicknesses of 4,
    /// which light the last of the meter's eleven cakes.
    /// </summary>
    const int CAM_MOV_Y_MIN = 16, CAM_MOV_Y_MAX = 40, FirstHeightToFollow = 17;
    const float COMBO_YURE_SPEED = 1.5f, TOWER_YURE_SPEED = 1.5f, COMBO_CUT_MAX = 30;
    const float FALL_PLS_Y = 10, TOP_PLS_Y = 4, TOP_FALL_FRM = 10, BOFUN_FRM = 0.1f;

    /// <summary>As far as the widest view reaches.</summary>
    const float PlateWay = 85;

    /// <summary>How the camera stands at first, before a low tower, and before the highest.</summary>
    public static readonly MOVE_CAMERA_PARA FirstView = new(CAM_POS_DST_MIN, new(0, 18, 0), new(-5, 0, 0));

    static readonly MOVE_CAMERA_PARA LastView = new(CAM_POS_DST_MAX, new(0, 34, 0), new(-5, 0, 0));

    static readonly Vector3 BasePlace = new(0, 1, 0);

    SceneObject? m_CircleKiraData, p_IngMoveData;
    DropTarget _target = null!;
    HeightMeter _meter = null!;

    /// <summary>In whole units.</summary>
    int s_CamY;

    bool s_CamDontMov;

    /// <summary>What may crown a tower.</summary>
    public SceneObject[] Toppings { get; set; } = [];

    bool IsFull => Highest is { Height: >= CAM_MOV_Y_MAX };

    bool AreAtRest => s_ListTask.TrueForAll(static cake => cake.CheckStop);

    /// <summary>The highest cake that rests on others.</summary>
    MG663_Hotcake_task? Highest
    {
        get
        {
            MG663_Hotcake_task? highest = null;
            // A comparison with null is false, so the negated test lets the first cake in; of two
            // equally high ones the older stays.
            foreach (var cake in s_ListTask)
                if (cake.CheckItemHit != Hold.None && !(cake.Height <= highest?.Height)) highest = cake;
            return highest;
        }
    }

    void FollowTower()
    {
        float top = Highest is { } highest ? MathF.Max(highest.Height, 0) : 0;
        int height = (int)top;
        // Heights from 1 to 16 move nothing, so a tower that shrinks from 20 to 10 keeps its view,
        // while 0 brings back the first one.
        if (height != s_CamY && height is 0 or >= FirstHeightToFollow)
        {
            s_CamY = height;
            int seen = Math.Clamp(height, CAM_MOV_Y_MIN, CAM_MOV_Y_MAX);
            // At height 28 the share is 12 / 24 = 0.5, the distance 207.5 and the target's height
            // 38. With a combo of 15 the speed is 1 + 0.75 + 0.75 = 2.5.
            float share = (seen - CAM_MOV_Y_MIN) / (float)(CAM_MOV_Y_MAX - CAM_MOV_Y_MIN);
            qzMoveCamera.Entry_Kill(SceneCameras.Main, float.Lerp(CAM_POS_DST_MIN, CAM_POS_DST_MAX, share),
                Vector3.Lerp(FirstView.m_Vec3Pos, LastView.m_Vec3Pos, share), FirstView.m_Vec3Rot, CAM_MOV_FRM);
            _target.RiseTo(seen + FALL_PLS_Y);
            float combo = MathF.Min(task_ChallengeCombo.GetNowCombo(), COMBO_CUT_MAX) / COMBO_CUT_MAX;
            _target.SetSpeed(1 + share * TOWER_YURE_SPEED + combo * COMBO_YURE_SPEED);
        }
        _meter.Show((int)(height / HotcakeArt.Thickness));
    }

    /// <summary>A topping falls onto the tower, the plate goes out, and comes back empty.</summary>
    IEnumerator<Wait> Crown()
    {
        (s_MoveFlag, s_CamDontMov) = (Step.Crowning, true);
        foreach (var cake in s_ListTask) cake.SetKinema();
        _target.Hide();

        SoundManager.playSEone(MG663_SE_KAZARI);
        var top = Highest!.Object.LocalPosition;
        // It starts at the X of the highest cake, so that it comes straight down on a crooked
        // tower too.
        var topping = Toppings[qzRand.qzGetRand(Toppings.Length)].Copy(Plate).At(_target.Place with { X = top.X });
        var fall = task_ModelCircleJump.Entry(topping, top + new Vector3(0, TOP_PLS_Y, 0), -5, TOP_FALL_FRM,
            eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_D_Y);
        yield return Wait.Until(fall.IsEnd);

        var squash = task_Bofun.Entry(
            Plate, Plate, new(1.4f, 0.8f, 1), new(0.8f, 1.1f, 1), BOFUN_FRM, SE.SE_NONE, 0, bKill: false);
        eff_PT_CircleKira.Entry(m_CircleKiraData, 0, 0, 200, 180, 10, 15)?.SetScale(0.5f);
        LetGuests(Gesture.Cheer, Mood.Loving);
        yield return Wait.Until(squash.isEnd);
        squash.Release();

        yield return Move(eINGRED_MOVE_MODE.OUT);
        foreach (var cake in s_ListTask) cake.Object.Destroy();
        // Emptied before s_CamDontMov is cleared, or LoseFallen and FollowTower would go through
        // destroyed cakes.
        s_ListTask.Clear();
        topping.Destroy();
        Plate.LocalPosition = Vector3.Zero;
        // Cleared before the plate returns: the empty list gives height 0, which brings view and
        // target down meanwhile.
        s_CamDontMov = false;
        yield return Move(eINGRED_MOVE_MODE.IN);

        _target.Show();
        s_MoveFlag = Step.Aim;
    }

    Wait Move(eINGRED_MOVE_MODE way)
    {
        var move = MG_IngredMove.Entry(Plate, way, p_IngMoveData, PlateWay)!;
        return Wait.Until(move.Finish);
    }
}
