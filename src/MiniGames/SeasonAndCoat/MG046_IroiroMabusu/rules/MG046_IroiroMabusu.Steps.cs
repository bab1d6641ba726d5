/*
 * Takes one piece of food after another through the stations, as a state machine. Play runs the
 * step for s_MoveFlag and stores the state it returns, so each step also prepares the one that
 * follows. A piece falls, is coated, jumps and is coated again for each further station, then
 * rises, waits and is carried off. BringNext then starts the next piece or ends the game. The
 * timed steps share s_Cnt, and s_EndY is the height that Fall ends at and Rise starts from.
 */
using static Kelu.MiniGames.MG046.MG046_MOVE;

namespace Kelu.MiniGames.MG046;

enum MG046_MOVE { IN_ANIM, COMMAND, NEXT_MOVE, UP_ANIM, END_WAIT, OUT_ANIM, END }

// The way of one piece of food, from its fall onto the first station to its hop off the last.
sealed partial class MG046_IroiroMabusu
{
    /// <summary>The seconds of the coating animation for each station.</summary>
    public const float ONE_COMMAND_ANIM_FRAME = 4;

    /// <summary>
    /// Counted in frames; where a call wants seconds they are divided by _FPS_UPDATE.
    /// </summary>
    const float NEXT_MOVE_CNT = 30, UP_ANIM_CNT = 10, END_WAIT_CNT = 60, BOFUN_CNT = 10;
    const float DIV_Y_NEXT_JUMP = 20, DIV_Y_UP_ANIM = 5;

    static readonly Vector3 BOFUN_SIZE_MIN = new(1.1f), BOFUN_SIZE_MAX = new(1);

    /// <summary>Beside the food, which is to be seen.</summary>
    static readonly Vector3 PraiseOffset = new(-230, 30, 0);

    MG046_MOVE s_MoveFlag;
    float s_Cnt, s_EndY;
    /// <summary>
    /// s_PlayKindNum is the number of stations this piece has finished, and so also the index of
    /// the next one. s_IngredKindNo picks the food and s_ClearNum counts finished pieces.
    /// </summary>
    int s_PlayKindNum, s_IngredKindNo, s_ClearNum;

    public SceneObject s_IngredObj { get; private set; } = null!;

    /// <summary>Null for pieces that are patted, which have their own.</summary>
    Animator? s_ModelAnimator;

    MG_IngredMove s_IngredMove = null!;
    task_ModelCircleJump s_JumpTask = null!;

    public override int Done => s_ClearNum;

    protected override int Goal => s_GameData.p_PlayMax;

    protected override bool IsBusy => s_MoveFlag is not (COMMAND or END);

    public MG046_IroiroMabusu_Command s_NowCommandObj { get; private set; } = null!;

    /// <summary>
    /// Three states have a guard and stay as they are, by the last arm, until it holds. OUT_ANIM
    /// waits for both the food and the camera; without a camera task the comparison is null !=
    /// false, which is true, so it doesn't block.
    /// </summary>
    protected override void Play() => s_MoveFlag = s_MoveFlag switch
    {
        IN_ANIM => Fall(),
        COMMAND => Coat(),
        NEXT_MOVE when s_JumpTask.IsEnd() => Arrive(),
        UP_ANIM => Rise(),
        END_WAIT when FrameCounter.Reaches(ref s_Cnt, END_WAIT_CNT) => CarryAway(),
        OUT_ANIM when s_IngredMove.Get_End() && s_CameraTask?.Get_End() != false => BringNext(),
        _ => s_MoveFlag,
    };

    /// <summary>Of the last station with all of the plate beside it.</summary>
    MOVE_CAMERA_PARA ViewOfPlate
    {
        get
        {
            // The plate lies at lower x, so half of Aside is taken off to look midway between
            // station and plate.
            var view = s_NowCommandObj.View;
            return new(view.m_fDistance, view.m_Vec3Pos - DonePlate.Aside / 2 * Vector3.UnitX, view.m_Vec3Rot);
        }
    }

    void BringIngredient()
    {
        s_IngredObj = s_GameData.InitIngredObj(s_IngredKindNo, Object);
        bool hasPieces = s_IngredObj.Get<MG046_IroiroMabusu_IngredData>()!.p_OnPartData.Length > 0;
        s_ModelAnimator = hasPieces ? null : s_IngredObj.GetInTree<Animator>();
        s_IngredObj.Position = s_CommandObjTbl[0].PlaceFor(s_IngredObj);
        // The resting height must be read after the food is placed and before it is raised, as
        // Fall brings it down to this value.
        s_EndY = s_IngredObj.LocalPosition.Y;
        s_IngredObj.LocalPosition += new Vector3(0, s_GameData.p_DivStartIngredY, 0);
        Waiting.Take();
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
        // A name is announced for the first food and for one named differently from the food
        // before it. The test for 0 has to come first, or the name at -1 would be asked for.
        if (s_IngredKindNo == 0 || s_GameData.GetIngredName(s_IngredKindNo) != s_GameData.GetIngredName(s_IngredKindNo - 1))
            MG_IngredName.SetIngredName_RecpeTbl();
    }

    MG046_MOVE Fall()
    {
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), NEXT_MOVE_CNT);
        // At 15 of 30 frames half the height is left. The Min above keeps a long frame from
        // overshooting, so the last step lands on s_EndY.
        SetHeight(s_EndY + s_GameData.p_DivStartIngredY * (1 - s_Cnt / NEXT_MOVE_CNT));
        if (s_Cnt < NEXT_MOVE_CNT) return IN_ANIM;

        ReleaseCamera();
        if (s_NowCommandObj.p_CommandType != MG046_COMMAND_TYPE.ROLL)
        {
            task_Bofun.Entry_Relative(s_IngredObj, s_IngredObj, BOFUN_SIZE_MIN, BOFUN_SIZE_MAX,
                BOFUN_CNT / qzSysDef._FPS_UPDATE, SE.SE_NONE, 1, bKill: true);
            SoundManager.playSE(SE.SE_WD1_KYOTSU_BOFUN);
        }

        return StartStation();
    }

    MG046_MOVE StartStation()
    {
        s_Cnt = 0;
        s_NowCommandObj.SetCommandStart(
            p_Camera, s_IngredObj, ArrowFor(s_NowCommandObj.p_CommandType), p_MabusiCommandLenMax);
        s_NowCommandObj.s_LineYajiObj = s_LineYajiObj;
        return COMMAND;
    }

    MG046_MOVE Coat()
    {
        if (s_ModelAnimator != null)
        {
            // The animation is set to a time and not left to run, so the coat follows the player's
            // progress. Halfway through the second station that is 4 * (1 + 0.5) = 6 seconds,
            // which covers one and a half coats.
            qzModelAnim_Mecanim.ChangeAnim_Second(s_ModelAnimator, iLayer: 0, fFade: 0,
                ONE_COMMAND_ANIM_FRAME * (s_PlayKindNum + s_NowCommandObj.GetCommandRatio()));
        }

        if (!s_NowCommandObj.s_CommandEndFlag) return COMMAND;

        s_PlayKindNum++;
        s_NowCommandObj.SetRollAnimStop();
        // Back under the game's own object before anything is measured, because the jump's target
        // and s_EndY are both in its space.
        s_IngredObj.SetParent(Object);
        if (s_PlayKindNum < s_CommandObjTbl.Length)
        {
            s_NowCommandObj = s_CommandObjTbl[s_PlayKindNum];
            return JumpOn();
        }

        (s_Cnt, s_EndY) = (0, s_IngredObj.LocalPosition.Y);
        return UP_ANIM;
    }

    MG046_MOVE JumpOn()
    {
        s_Cnt = 0;
        MoveCamera(s_NowCommandObj.View, NEXT_MOVE_CNT);
        s_JumpTask = task_ModelCircleJump.Entry(
            s_IngredObj, Object.PointFromWorld(s_NowCommandObj.PlaceFor(s_IngredObj)), DIV_Y_NEXT_JUMP, NEXT_MOVE_CNT);
        s_JumpTask.SetRotate(Vector3.Zero);
        SoundManager.playSE(SE.SE_KYOTSU_TOBUOTO_HANYOU);
        return NEXT_MOVE;
    }

    MG046_MOVE Arrive()
    {
        s_JumpTask.Release();
        ReleaseCamera();
        return StartStation();
    }

    MG046_MOVE Rise()
    {
        s_Cnt = Math.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), UP_ANIM_CNT);
        SetHeight(s_EndY + DIV_Y_UP_ANIM * s_Cnt / UP_ANIM_CNT);
        if (s_Cnt < UP_ANIM_CNT) return UP_ANIM;

        s_Cnt = 0;
        // Done goes up here, before the food is carried off, so whoever watches it needn't wait
        // for that.
        s_ClearNum++;
        MG_Count.plusMgCnt();
        eff_PT_ox.EntryEff_Heart(p_MaruData, qzModel_Matrix.Get_ScreenTranse(s_IngredObj) + PraiseOffset);
        return END_WAIT;
    }

    MG046_MOVE CarryAway()
    {
        // The food comes from the left and leaves to the right, where the plate is.
        Plate.Add(s_IngredObj, MG_IngredMove.MOVE_FRAME / qzSysDef._FPS_UPDATE);
        // Hides the parts only; the object itself must last, as the move still works on it until
        // BringNext destroys it.
        foreach (var part in s_IngredObj.Children) part.Active = false;
        s_IngredMove = MG_IngredMove.Entry(s_IngredObj, eINGRED_MOVE_MODE.OUT, p_IngredMoveEffctData, -MG_IngredMove.MOVE_WIDTH,
            changeAt: s_CommandObjTbl[0].Object.Position)!;
        // Has to come before s_NowCommandObj goes back to the first station, since ViewOfPlate
        // reads the last one from it. With a single station and more food to come, the camera
        // stays where it is.
        if (IsOver) MoveCamera(ViewOfPlate, MG_IngredMove.MOVE_FRAME);
        else if (s_GameData.HasSeveralStations) MoveCamera(s_GameData.p_StartCameraTbl, MG_IngredMove.MOVE_FRAME);
        s_PlayKindNum = 0;
        s_NowCommandObj = s_CommandObjTbl[0];
        return OUT_ANIM;
    }

    MG046_MOVE BringNext()
    {
        ReleaseCamera();
        // The move is released before the food it was started on is destroyed.
        s_IngredMove.Release();
        s_IngredObj.Destroy();
        if (IsOver) return END;

        // Comes before BringIngredient, which picks the food by this number.
        if (s_GameData.Check_IngredTypeChange()) s_IngredKindNo++;
        BringIngredient();
        if (s_GameData.HasSeveralStations) MoveCamera(s_NowCommandObj.View, NEXT_MOVE_CNT);
        return IN_ANIM;
    }

    void SetHeight(float y) => s_IngredObj.LocalPosition = s_IngredObj.LocalPosition.WithY(y);
}
