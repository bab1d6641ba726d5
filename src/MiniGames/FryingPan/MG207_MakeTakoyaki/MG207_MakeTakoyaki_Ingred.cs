/*
 * Runs one ball as a state machine that OnUpdate moves on. SetInit copies the ball into its
 * hollow, and SetYaji has to give it its arrow before it is done, because BeDone uses that arrow.
 * In COMMAND, a finished stroke leads to Turn and any other update to Bake. Turn and Burn only
 * report, through OK_CHECK or NG_CHECK and _mistake. The game reads these, counts, and answers
 * with SetCommandOKFunc or SetCommandNGFunc; without that answer the ball would stay where it is
 * and CheckEnd would not come true.
 */
using static Kelu.MiniGames.MG207.MG207_INGRED_MOVE;
using static Kelu.MiniGames.MG207.MG207_INGRED_STATUS;

namespace Kelu.MiniGames.MG207;

/// <summary>What a ball is doing.</summary>
enum MG207_INGRED_MOVE { PRE_WAIT, COMMAND, OK_CHECK, OK_ANIM, NG_CHECK, NG_ANIM, NONE }

/// <summary>Raw (nama), done or burnt (koge).</summary>
enum MG207_INGRED_STATUS { NAMA, OK, KOGE }

/// <summary>One ball: it bakes by itself until the player turns it, and burns if nobody does.</summary>
sealed partial class MG207_MakeTakoyaki_Ingred : Component
{
    const float P_Y_YAJI_ICON = 50, STATUS_OK_START_CNT_MIN = 300, STATUS_OK_START_CNT_DIV = 180, NG_END_WAIT_CNT = 60;
    const float GoldenAngle = 137;

    /// <summary>The frames from done to burnt, by difficulty: none, easy, normal, hard.</summary>
    static readonly float[] KOGE_CNT = [0, 300, 180, 72];

    /// <summary>As it is at first, after one turn too early, and after a second.</summary>
    public BallLook p_BaseIngredObj = null!, p_FirstNGIngredObj = null!;
    public SceneObject p_NGIngredObj = null!;

    /// <summary>The pick that shows up at each turn.</summary>
    public SceneObject p_ItemData = null!;

    MG207_INGRED_MOVE s_MoveFlag;
    MG207_INGRED_STATUS s_StatusFlag;
    /// <summary>
    /// s_KogeCnt serves twice: it counts up to s_OKStartCntMax while the ball is raw, then from 0
    /// again up to BurningFrames once it is done.
    /// </summary>
    float s_KogeCnt, s_OKStartCntMax, s_Cnt;
    Tip? _mistake;
    BallLook _look = null!;
    SceneObject s_OyaObj = null!;
    MG207_MakeTakoyaki s_TaskData = null!;
    eff_PT_MGNormalSmoke s_SmokeTask = null!;

    /// <summary>Shows before play what will be asked for, and comes back when the ball is about to burn.</summary>
    public MG_Line Arrow { get; private set; } = null!;

    /// <summary>It is neither turned nor lost.</summary>
    public bool IsLeft => s_MoveFlag == COMMAND;

    public bool IsReady => IsLeft && s_StatusFlag == OK;

    /// <summary>
    /// True from half of the burning time on: with the 180 frames of normal, from a count of 90
    /// until the ball is turned or burns.
    /// </summary>
    public bool IsAboutToBurn => IsReady && s_KogeCnt >= BurningFrames * 0.5f;

    /// <summary>
    /// One early turn is remembered only by the look on show.
    /// </summary>
    public bool IsTorn => _look == p_FirstNGIngredObj;

    static float BurningFrames => KOGE_CNT[(int)keluGameInfo.GET_MG_RANK()];

    public static MG207_MakeTakoyaki_Ingred SetInit(
        SceneObject in_ObjData, SceneObject in_OyaObj, int in_OrderNo, SceneObject in_SmokeData, MG207_MakeTakoyaki in_TaskData)
    {
        var ball = in_ObjData.Copy(in_OyaObj).At(0, 0, 0).Get<MG207_MakeTakoyaki_Ingred>()!;
        (ball.s_OyaObj, ball.s_TaskData) = (in_OyaObj, in_TaskData);
        // Staggers the balls: rank 0 is done at a count of 300, rank 1 at 480 and rank 8 at 1740.
        ball.s_OKStartCntMax = STATUS_OK_START_CNT_MIN + STATUS_OK_START_CNT_DIV * in_OrderNo;
        ball.s_SmokeTask = eff_PT_MGNormalSmoke.Entry(
            in_SmokeData, ball.Object, Vector3.Zero, _EFF_MG_NORMAL_SMOKE_MODE._ONLY_SINGLE_SMOKE);
        ball.s_SmokeTask.SetAppImmediately();
        // Both looks share one yaw, so swapping them doesn't spin the ball. Rank 1 stands at 137
        // degrees, rank 2 at 274.
        ball.p_BaseIngredObj.Yaw = ball.p_FirstNGIngredObj.Yaw = GoldenAngle * in_OrderNo;
        ball.Show(ball.p_BaseIngredObj);
        return ball;
    }

    public void SetYaji()
    {
        Arrow = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_ROLL_SMALL)
            .When(() => s_TaskData.IsIntroducing || IsAboutToBurn).PaleWhen(() => IsTouched);
        Arrow.Line360_MdlPos_3D(Object, MG_LINE_PAT_NO.MG_LINE_PAT_ROLL_SMALL, Vector3.Zero);
        Arrow.UseFreePass();
        Arrow.setIcon_3D(0, P_Y_YAJI_ICON, 0, 0);
    }

    public bool CheckEnd() => s_MoveFlag == NONE;

    public bool CheckCommandOK() => s_MoveFlag == OK_CHECK;

    public void SetCommandOKFunc() => s_MoveFlag = OK_ANIM;

    public bool CheckCommandNG() => s_MoveFlag == NG_CHECK;

    public void SetCommandNGFunc()
    {
        // A ball can burn under the finger. RollCommandFunc no longer runs for it then, so Touched
        // would stay set and no other ball could be taken hold of.
        LetGo();
        s_MoveFlag = NG_ANIM;
    }

    /// <summary>What the player has just done wrong with it, once.</summary>
    public Tip? TakeMistake()
    {
        var mistake = _mistake;
        _mistake = null;
        return mistake;
    }

    /// <summary>
    /// The chosen arm runs while s_MoveFlag still holds the old move, so IsLeft is true inside Turn
    /// and Bake.
    /// </summary>
    protected override void OnUpdate() => s_MoveFlag = s_MoveFlag switch
    {
        PRE_WAIT when _GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE) => COMMAND,
        COMMAND => RollCommandFunc() ? Turn() : Bake(),
        OK_ANIM when _look.IsTurned => NONE,
        NG_ANIM when FrameCounter.Reaches(ref s_Cnt, NG_END_WAIT_CNT) => NONE,
        _ => s_MoveFlag,
    };

    MG207_INGRED_MOVE Turn()
    {
        MG341_TakoyakiIn_Pick.SetInit(p_ItemData, s_OyaObj, Vector3.Zero);
        SoundManager.playSEone(SE.SE_KYOTSU_FRYING_PAN_KAESU);
        // A done ball counts even if it was torn once before.
        if (s_StatusFlag == OK)
        {
            _look.Turn();
            return OK_CHECK;
        }

        if (IsTorn)
        {
            _mistake = Tip.FellApart;
            // Show(null) hides both whole looks but keeps _look, so there is still one to call
            // Burn on.
            Show(null);
            _look.Burn(p_NGIngredObj);
            return NG_CHECK;
        }

        _mistake = Tip.TooEarly;
        SoundManager.playSEone(SE.KELU4_MGCOM_FUKU);
        Show(p_FirstNGIngredObj);
        // Otherwise a finger that goes on circling could finish a second stroke at once and lose
        // the ball.
        _mustLift = true;
        return COMMAND;
    }

    MG207_INGRED_MOVE Bake()
    {
        s_KogeCnt += qzSysDef.qzCOUNT_UP();
        if (s_StatusFlag == NAMA)
        {
            _look.Doneness = MathF.Min(s_KogeCnt / s_OKStartCntMax, 1) * BallLook.AlmostDone;
            if (s_KogeCnt >= s_OKStartCntMax) BeDone();
            return COMMAND;
        }

        if (IsAboutToBurn) s_SmokeTask.SetPreScorch();
        return s_KogeCnt >= BurningFrames ? Burn() : COMMAND;
    }

    /// <summary>
    /// The count restarts at 0 for the burning time, and clearing _mustLift lets a finger that is
    /// still down from an early turn begin a new stroke.
    /// </summary>
    void BeDone()
    {
        (s_StatusFlag, s_KogeCnt, _mustLift) = (OK, 0, false);
        _look.PuffUp();
        Arrow.ReleaseIcon();
        SoundManager.playSEone(SE.SE_KYOTSU_YAKU_ONESHOT_CHU);
    }

    MG207_INGRED_MOVE Burn()
    {
        (s_StatusFlag, s_KogeCnt, _mistake) = (KOGE, 0, Tip.Burnt);
        s_SmokeTask.SetScorch();
        _look.Burn();
        SoundManager.playSEone(SE.SE_KYOTSU_YAKU_ONESHOT_KYOU);
        return NG_CHECK;
    }

    /// <param name="look">Null once it has fallen apart.</param>
    void Show(BallLook? look)
    {
        // Doneness is read from the old look before _look is replaced, so a torn ball bakes on
        // from where it was. The first call finds no look and starts raw.
        look?.Doneness = _look?.Doneness ?? OctopusBall.Raw;
        _look = look ?? _look!;
        p_BaseIngredObj.Object.Active = look == p_BaseIngredObj;
        p_FirstNGIngredObj.Object.Active = look == p_FirstNGIngredObj;
        p_NGIngredObj.Active = look == null;
    }
}
