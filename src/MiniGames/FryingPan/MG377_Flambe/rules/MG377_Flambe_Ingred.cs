using static Kelu.MiniGames.MG377.MG377_Flambe_Ingred.MOVE_INGRED;

namespace Kelu.MiniGames.MG377;

/// <summary>
/// A piece of meat. Tongs hop onto it and grip for a moment, and longer once they are touched. A swipe while they grip turns the
/// piece; while they are open, it only makes them jump off. All the while the meat gets browner.
/// </summary>
sealed partial class MG377_Flambe_Ingred : Component
{
    public enum MOVE_INGRED
    {
        FALL, WAIT, BURN_COMMAND, ONE_NG_ANIM_HOP, ONE_NG_ANIM_WAIT, RETURN_ANIM, NG_ANIM, NG_FADE_ANIM, END,
    }

    const int ANIM_NO_RETURN = 0;
    const float FALL_CNT = 30, TONG_FADE_CNT = 10, TOUCH_MINUS_CNT = 120, ONE_NG_ANIM_HOP_CNT = 20, ONE_NG_ANIM_WAIT_CNT = 60;
    const float NG_ANIM_CNT = 60, GOOD_CHANGE_CNT = 12, PRE_KOGE_SMOKE_CNT_MIN = 20, PRE_KOGE_SMOKE_CNT_MAX = 30;
    const float s_TongMoveCnt = 30, s_TongOpenCnt = 20, BOFUN_ANIM_CNT = 0.2f;

    /// <summary>Who reacts to the grip only touches the tongs when they have just let go. They grip again.</summary>
    const float LateFrames = 12;

    const float IN_COMMAND_ANGLE = 90, P_Y_FALL_START = 50, P_Y_BASE = 0;
    const float DIV_Y_2D_TONG_MOVE = 32, DIV_Y_2D_TONG_NG_MOVE = 64, P_Z_2D_TONG = 30, DIV_SMOKE = 16;

    /// <summary>Larger puffs would hide the meat.</summary>
    const float SmokeScale = 0.45f;

    /// <summary>Black smoke rises from the piece itself; beside the pan it would look like dirt in the air.</summary>
    const float BurntSmokeRadius = 5;

    /// <summary>Over the meat, which would cut the puffs.</summary>
    static readonly Vector3 SmokePlace = new(0, BeefChunk.Height + 1.5f, 0);

    static readonly Vector3 BOFUN_MAX_SCALE = new(1.1f), BOFUN_MIN_SCALE = Vector3.One;

    /// <summary>How long a piece may wait for its turn, by difficulty: none, easy, normal, hard.</summary>
    static readonly float[] KOGE_ALL_CNT = [600, 600, 420, 210];

    /// <summary>Where the tongs grip.</summary>
    public SceneObject p_CommandLocator = null!;

    public BeefChunk Colour = null!;

    MOVE_INGRED s_MoveFlag;
    float s_Cnt, s_AnimCnt, s_BaseY, s_KogeCnt, s_KogeMaxCnt;
    bool s_GoodChangeFlag, s_PreKogeFlag;
    SceneObject s_GushaData = null!, s_TongObj = null!;
    eff_PT_MGNormalSmoke s_SmokeTask = null!;
    qzTouchCheck_Line? s_LineCommand;
    bool s_CommandOKFlag, s_CommandNGFlag, _hasOpened;

    /// <summary>Now is the moment to swipe.</summary>
    public bool IsGripped { get; private set; }

    public bool IsFumbled => s_MoveFlag is ONE_NG_ANIM_HOP or ONE_NG_ANIM_WAIT;

    /// <summary>The tongs come and go on it.</summary>
    public bool IsAwaitingSwipe => s_MoveFlag == BURN_COMMAND;

    Vector3 GripPlace => qzModel_Matrix.Get_ScreenTranse(p_CommandLocator);

    public static MG377_Flambe_Ingred SetInit(SceneObject template, SceneObject place, SceneObject gusha)
    {
        var piece = template.Copy(place).At(0, P_Y_FALL_START, 0).Get<MG377_Flambe_Ingred>()!;
        piece.s_GushaData = gusha;
        return piece;
    }

    public SceneObject GetCommandLocator() => p_CommandLocator;

    public bool CheckWait() => s_MoveFlag == WAIT;

    public bool CheckNowCommand() => s_MoveFlag is BURN_COMMAND or ONE_NG_ANIM_HOP or ONE_NG_ANIM_WAIT;

    public bool CheckEnd() => s_MoveFlag == END;

    public bool CheckCommandOK() => s_CommandOKFlag;

    public bool CheckCommandNG() => s_CommandNGFlag;

    public void SetSmoke(SceneObject template)
    {
        s_SmokeTask = eff_PT_MGNormalSmoke.Entry(
            template, Object, SmokePlace, _EFF_MG_NORMAL_SMOKE_MODE._ONLY_SINGLE_AND_RANDOM);
        s_SmokeTask.Object.Scaled(SmokeScale);
        s_SmokeTask.SetSingleCntRandom(DIV_SMOKE);
        s_SmokeTask.SetBillboardFlag(true);
        s_SmokeTask.SetAppImmediately();
    }

    public void SetBurnStart(SceneObject tongs, SceneObject parent, MG_Line arrow)
    {
        s_TongObj = tongs.Copy(parent).At(GripPlace.WithZ(P_Z_2D_TONG));
        SetBurnCommand();
        arrow.Line360_MdlFollowOfs_3D(
            p_CommandLocator, Vector3.Zero, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S, new(270, IN_COMMAND_ANGLE + 90, 0));
        s_TongObj.Add<ReachingHand>();
        s_Cnt = 0;
        s_MoveFlag = BURN_COMMAND;
    }

    protected override void OnCreated() =>
        s_KogeMaxCnt = KOGE_ALL_CNT[Math.Min((int)keluGameInfo.GET_MG_RANK(), KOGE_ALL_CNT.Length - 1)];

    protected override void OnUpdate() => s_MoveFlag = s_MoveFlag switch
    {
        FALL => Fall(),
        BURN_COMMAND => Grip(),
        ONE_NG_ANIM_HOP => JumpOff(),
        ONE_NG_ANIM_WAIT => TryAgain(),
        RETURN_ANIM => TurnOver(),
        NG_ANIM when FrameCounter.Reaches(ref s_Cnt, NG_ANIM_CNT) => LetGo(NG_FADE_ANIM),
        NG_FADE_ANIM when FrameCounter.Reaches(ref s_Cnt, TONG_FADE_CNT) => END,
        _ => s_MoveFlag,
    };

    MOVE_INGRED Fall()
    {
        s_Cnt = MathF.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), FALL_CNT);
        Object.LocalPosition = Object.LocalPosition.WithY(float.Lerp(P_Y_FALL_START, P_Y_BASE, s_Cnt / FALL_CNT));
        if (s_Cnt < FALL_CNT) return FALL;
        s_Cnt = 0;
        task_Bofun.Entry_Relative(
            Object, Object, BOFUN_MAX_SCALE, BOFUN_MIN_SCALE, BOFUN_ANIM_CNT, SE.SE_MAX, cnt: 0, bKill: false);
        return WAIT;
    }

    /// <summary>The turn that the swipe has begun, until the piece lies again.</summary>
    MOVE_INGRED TurnOver()
    {
        s_TongObj.LocalPosition = GripPlace.WithZ(P_Z_2D_TONG);
        s_Cnt += qzSysDef.qzCOUNT_UP();
        if (!s_GoodChangeFlag && s_Cnt >= GOOD_CHANGE_CNT)
        {
            s_GoodChangeFlag = true;
            Colour.Sear(Cooking.Done);
        }

        if (!qzModelAnim_Mecanim.IsEnd(Animations.GetModelAnimator(), 0)) return RETURN_ANIM;
        SoundManager.playSE(SE.SE_KYOTSU_YAKU_ONESHOT_KYOU);
        return LetGo(END);
    }

    MOVE_INGRED LetGo(MOVE_INGRED next)
    {
        s_TongObj.Active = false;
        return next;
    }
}
