/*
 * Takes each ball through a cycle of steps: swipe a portion from the bowl, swipe a topping if the
 * variant has one, roll it with five strokes, carry it off and bring the hand back. Play looks at
 * s_MoveFlag, and the method that starts a step returns the flag for it. Steps share s_MoveTask
 * for hand or dish, s_JunpTask for what flies into the hand, and s_Cnt for the time since a stroke
 * and the wait after the last. PreMainFunc must have built the hand before SetBowlCommand begins
 * the cycle.
 */
using static Kelu.Game.eINGRED_MOVE_MODE;
using static Kelu.Game.LINE_MOVE_FLAG_;
using static Kelu.MiniGames.MG048.MG048_MOVE;

namespace Kelu.MiniGames.MG048;

enum MG048_MOVE { BOWL_COMMAND, BOWL_ANIM, DISH_COMMAND, DISH_ANIM, ROLL_COMMAND, END_WAIT, OUT_MOVE, NEXT_IN, END }

// The way of one ball, from the bowl to the plate.
sealed partial class MG048_MakeBall
{
    const int ROLL_COMMAND_MAX = 5;
    const float BOFUN_CNT = 5, INGRED_MOVE_CNT = 20, END_WAIT_CNT = 60, WAVE_CNT = 10;
    const float DIV_Y_LAST_JUNP = 9, DIV_Z_ROLL_YAJI = 4, DIV_WAVE = 0.5f, PLUS_COLLIDER_SIZE = 1;

    /// <summary>Beside the ball, which is to be seen.</summary>
    static readonly Vector3 PraiseOffset = new(-150, 60, 0);

    static readonly Vector3 BOFUN_SIZE_MIN = new(1.1f, 0.9f, 1.1f), BOFUN_SIZE_MAX = new(0.9f, 1.1f, 0.9f);

    /// <summary>The second of the supply's animation before the first portion is taken.</summary>
    public float BOWL_INGRED_START_FRAME;

    /// <summary>
    /// Null means that no topping is waiting, which is how BOWL_ANIM decides between the dish and
    /// rolling.
    /// </summary>
    SceneObject? s_OnIngredObj;
    qzTouchCheck_Line? s_LineCommand;
    qzTouchCheck_Roll? s_RollCommand;
    task_ModelCircleJump? s_JunpTask;
    task_ModelWarning? s_WaveTask;
    int s_CommandNum, s_ClearNum;
    float s_Cnt;

    public MG048_MOVE s_MoveFlag { get; private set; }

    /// <summary>Balls done.</summary>
    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    /// <summary>
    /// The steps that wait for the player, and the end, are not busy; during the others something
    /// moves or is being waited for.
    /// </summary>
    protected override bool IsBusy => s_MoveFlag is not (BOWL_COMMAND or DISH_COMMAND or ROLL_COMMAND or END);

    /// <summary>The portion in the hand.</summary>
    public SceneObject? s_IngredObj { get; private set; }

    public Tip? Advice => s_MoveFlag switch
    {
        BOWL_COMMAND => Tip.Take,
        DISH_COMMAND => Tip.Top,
        ROLL_COMMAND => Tip.Roll,
        _ => null,
    };

    protected override void Play()
    {
        // The flag is assigned after the chosen arm has run, so methods called from here still
        // read the old step; HasLanded relies on that.
        s_MoveFlag = s_MoveFlag switch
        {
            BOWL_COMMAND when IsSwiped() => TakePortion(),
            BOWL_ANIM when HasLanded(s_IngredObj!) => s_OnIngredObj == null ? SetRollCommand() : SetDishCommand(s_OnIngredObj),
            DISH_COMMAND when IsSwiped() => TakeTopping(s_OnIngredObj!),
            DISH_ANIM when HasLanded(s_OnIngredObj!) => SetRollCommand(),
            ROLL_COMMAND => Roll(s_IngredObj!, s_RollCommand!),
            END_WAIT when FrameCounter.Reaches(ref s_Cnt, END_WAIT_CNT) => CarryAway(),
            OUT_MOVE when HasMoved() => Serve(),
            NEXT_IN when HasMoved() => SetBowlCommand(),
            _ => s_MoveFlag,
        };
    }

    MG048_MOVE SetBowlCommand()
    {
        AwaitSwipe(p_BowlObj);
        // The arrow's start is shifted by the same height at which TakePortion lets the portion
        // appear.
        s_LineCommand!.qzPointOffset(0, s_GameData.p_BowlCommandDivY);
        s_LineCommand.qzSetLineCommandYaji(s_YajiData);
        return BOWL_COMMAND;
    }

    MG048_MOVE SetDishCommand(SceneObject topping)
    {
        AwaitSwipe(topping);
        s_LineCommand!.qzSetLineCommandYaji(s_YajiData);
        return DISH_COMMAND;
    }

    void AwaitSwipe(SceneObject from) =>
        s_LineCommand = qzTouchCheck_Line.qzSetCheckLineCommandTask_ModelPosRot(Object, from, p_HandObj!, true);

    /// <summary>
    /// A success uses up the command: it is released and the sound is played, so ask once and leave
    /// the step when this is true.
    /// </summary>
    bool IsSwiped()
    {
        if (s_LineCommand!.qzCheckLineCommand() != LINE_MOVE_FLAG_COMMAND) return false;
        s_LineCommand.qzReleaseLineCommandTask();
        SoundManager.playSE(SE.SE_KYOTSU_TOBUOTO_HANYOU);
        return true;
    }

    MG048_MOVE TakePortion()
    {
        // The portion becomes a child of the hand, so the bowl's place is first converted to the
        // hand's space. The jump to the local origin then ends on the palm.
        var start = func_HeslipLocal.GetObj_ParentWorldTrans(p_BowlObj, p_HandObj!);
        s_IngredObj = s_GameData.p_IngredData.Copy(p_HandObj).At(start + s_GameData.p_BowlCommandDivY * Vector3.UnitY);
        task_ModelDispChange.GetComponet(s_IngredObj)!.SetChangeCnt(s_GameData.p_ChangeFadeCnt);
        s_JunpTask = JumpToOrigin(s_IngredObj);
        if (s_BowlInObj.Get<func_SaveAnimID>() != null)
        {
            // s_ClearNum rises only after rolling, hence the + 1: with two balls done, the third
            // portion moves the supply on by three seconds from its start, where three portions
            // are gone.
            qzModelAnim_Mecanim.ChangeAnim_Second(
                s_BowlInObj.GetInTree<Animator>(), iLayer: 0, fFade: 0, BOWL_INGRED_START_FRAME + s_ClearNum + 1);
        }

        // With a topping the camera keeps its view of the bowl until TakeTopping; without one it
        // turns to the hand now.
        if (s_GameData.p_OnIngredData is { } topping) BringDish(topping);
        else qzMoveCamera.Entry_Kill(p_Camera, BASE_CAMERA_DATA, INGRED_MOVE_CNT);
        return BOWL_ANIM;
    }

    void BringDish(SceneObject topping)
    {
        p_DishObj.At(DISH_SET_POS).Active = true;
        s_MoveTask = MG_IngredMove.Entry(p_DishObj, IN);
        s_OnIngredObj = topping.Copy(p_DishObj).At(0, 0, 0);
        // The touch area grows by 1 in width and depth but not in height, which makes a small
        // topping easier to catch.
        if (qzModelUtil.SetColliderOne(s_OnIngredObj, eColliderType.BOX, bTrigger: false) is BoxCollider box)
            box.Size += new Vector3(PLUS_COLLIDER_SIZE, 0, PLUS_COLLIDER_SIZE);
    }

    static task_ModelCircleJump JumpToOrigin(SceneObject food) => task_ModelCircleJump.Entry(
        food, Vector3.Zero, DIV_Y_LAST_JUNP, INGRED_MOVE_CNT);

    /// <summary>Lets what has jumped into the hand plop down.</summary>
    bool HasLanded(SceneObject food)
    {
        if (!s_JunpTask!.IsEnd()) return false;

        // The dish stops as well, which is before it would slip under the hand.
        s_JunpTask.Release();
        // The finished or stopped move must also be forgotten, or a later HasMoved would ask about
        // it.
        s_MoveTask?.Release();
        s_MoveTask = null;
        // This method serves both landings. The dish goes only after the topping's, as it is still
        // needed when the portion lands.
        if (s_MoveFlag == DISH_ANIM) p_DishObj.Active = false;
        task_Bofun.Entry_Relative(
            Object, food, BOFUN_SIZE_MIN, BOFUN_SIZE_MAX, BOFUN_CNT / qzSysDef._FPS_UPDATE, SE.SE_NONE, 1, true);
        SoundManager.playSE(SE.SE_KYOTSU_CHAKUCHI1);
        return true;
    }

    MG048_MOVE TakeTopping(SceneObject topping)
    {
        // The world pose is kept so that the jump starts from the dish. Leaving the dish also
        // keeps the topping visible when the dish is switched off.
        topping.SetParent(s_IngredObj, keepWorldPose: true);
        s_JunpTask = JumpToOrigin(topping);
        s_MoveTask = MG_IngredMove.Entry(p_DishObj, OUT, null, -MG_IngredMove.MOVE_WIDTH);
        qzMoveCamera.Entry_Kill(p_Camera, BASE_CAMERA_DATA, INGRED_MOVE_CNT);
        return DISH_ANIM;
    }

    MG048_MOVE SetRollCommand()
    {
        s_CommandNum = 0;
        s_RollCommand = qzTouchCheck_Roll.SetTask_Model(Object, s_IngredObj!, false);
        s_RollCommand.qzSetRollCommandRecordFlag(true);
        // The two arrows lie on opposite sides of the ball, 4 away, and the second is turned by
        // 180 degrees, so both lead the same way round.
        var aside = DIV_Z_ROLL_YAJI * Vector3.UnitZ;
        s_RollYajiData.Line360_MdlPosOfs_3D(s_IngredObj!, -aside, MG_LINE_PAT_NO.MG_LINE_PAT_SLIDE_CURVE, Vector3.Zero);
        s_RollYajiData_D.Line360_MdlPosOfs_3D(s_IngredObj!, aside, MG_LINE_PAT_NO.MG_LINE_PAT_SLIDE_CURVE, new(0, 180, 0));
        s_WaveTask = task_ModelWarning.Entry(p_HandObj)!;
        s_WaveTask.Set_Frame(WAVE_CNT, 1);
        s_WaveTask.Set_SE(SE.SE_MAX);
        return ROLL_COMMAND;
    }

    MG048_MOVE Roll(SceneObject food, qzTouchCheck_Roll strokes)
    {
        // The ball follows the fingers at each call, whether or not a stroke has been completed.
        food.LocalAngles = food.LocalAngles.WithY(strokes.qzGetRollCommandPicAngle(0));
        s_Cnt += qzSysDef.qzCOUNT_UP();
        if (!strokes.qz_CheckRollCommand()) return ROLL_COMMAND;

        // Restarts the time without a stroke, which the arrows watch. After the fifth stroke it
        // also lets the wait of END_WAIT begin at 0.
        s_Cnt = 0;
        s_CommandNum++;
        SoundManager.playSE(SE.SE_KYOTSU_DANGO_MARUKUSURU);
        // The hand sways in a random level direction, by 0.5 in all: 90 degrees gives (0, 0, 0.5).
        float way = Chance.Range(0f, 360f);
        s_WaveTask!.Set_MoveLen(DIV_WAVE * Maths.Cos(way), 0, DIV_WAVE * Maths.Sin(way));
        s_WaveTask.Set_Mode(eMODELWARNING_MODE.START);
        // Shares run 0.2, 0.4 and so on to 1. Without the cast, whole-number division would give 0
        // until the last stroke.
        ShowStage(food, s_CommandNum / (float)ROLL_COMMAND_MAX);
        return s_CommandNum < ROLL_COMMAND_MAX ? ROLL_COMMAND : Praise(food);
    }

    void ShowStage(SceneObject food, float share)
    {
        var stages = task_ModelDispChange.GetComponet(food)!;
        stages.SetDispAnimModelNo_Ratio(share);
        food.GetInTree<Jelly>()?.Slap(0.22f);
        // The topping has to stay while the first stage is shown. Later stages of the wrapper
        // bring their own beans or have closed over them.
        if (stages.GetRatioModelNo(share) == 0 || s_OnIngredObj == null) return;

        // It is rolled in by now.
        s_OnIngredObj.Destroy();
        s_OnIngredObj = null;
    }

    MG048_MOVE Praise(SceneObject ball)
    {
        s_RollCommand!.qzReleaseRollCommandTask();
        // Counted before the ball is carried off, so CarryAway finds its place on the plate at
        // s_ClearNum - 1.
        s_ClearNum++;
        eff_PT_ox.EntryEff_Heart(p_MaruData, qzModel_Matrix.Get_ScreenTranse(ball) + PraiseOffset);
        MG_Count.plusMgCnt();
        return END_WAIT;
    }

    /// <summary>The ball hops onto the plate, and the hand goes back to the player.</summary>
    MG048_MOVE CarryAway()
    {
        s_WaveTask!.Release(true);
        if (s_ClearNum <= Served.Length) Gathering.Hop(Served[s_ClearNum - 1], s_IngredObj!);
        // Only hidden for now, since the ball on the plate takes over; Serve destroys it when the
        // hand is out.
        s_IngredObj!.Active = false;
        s_MoveTask = MG_IngredMove.Entry(p_HandObj, OUT_Z, p_IngredMoveEffect, HandsWayOut);
        qzMoveCamera.Entry_Kill(p_Camera, BOWL_CAMERA_DATA, INGRED_MOVE_CNT);
        return OUT_MOVE;
    }

    MG048_MOVE Serve()
    {
        s_IngredObj!.Destroy();
        if (s_ClearNum >= CLEAR_MAX) return END;

        // Going out has displaced the hand, so it is put back to its recorded place before the
        // same entrance as at the start.
        p_HandObj!.LocalPosition = s_HandBasePos;
        s_MoveTask = BringHandIn();
        return NEXT_IN;
    }
}
