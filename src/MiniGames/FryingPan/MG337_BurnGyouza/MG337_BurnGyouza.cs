using static Kelu.Game._ePPT_SMOKE_00_STRENGTH_DEF;
using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG337.MG337_MOVE;

namespace Kelu.MiniGames.MG337;

enum Tip { Fry, Pour, Close, Wait, UntilDone, Open, TooEarly, Burnt }

/// <summary>The steps of the game.</summary>
enum MG337_MOVE
{
    IN_COMMAND, IN_END_WAIT, IN_AFTER_CAMERA, IN_INGRED_COMMAND, IN_INGRED_ANIM, FUTA_FIRST_IN_ANIM, FUTA_IN_COMMAND,
    FUTA_IN_ANIM, FUTA_OUT_COMMAND, FUTA_OUT_ANIM, FUTA_OUT_FAST_WAIT, FUTA_OUT_RETURN, END_WAIT, END,
}

/// <summary>
/// Frying dumplings: the player clicks them into the pan, pours starch water over them and shuts the lid (futa), and takes that
/// off when they are done. Whoever looks too early only loses time; whoever waits too long burns them.
/// </summary>
sealed partial class MG337_BurnGyouza : CookingGame
{
    /// <summary>Carries the tray.</summary>
    public SceneObject p_StartBowl = null!;

    /// <summary>The places in the pan, one for each dumpling.</summary>
    public SceneObject p_PanLocatorData = null!;

    /// <summary>The dumplings on the tray, and all of them once they are done.</summary>
    public SceneObject[] p_IngredObj = [];
    public SceneObject p_GoodIngredData = null!;

    /// <summary>The starch water, from when it is in the pan.</summary>
    public SceneObject s_KatakuriData = null!;

    public SceneObject p_SmokeData = null!, p_KogeSmokeData = null!, p_FallSetSmokeParticle = null!, p_KiraParticle = null!;
    public int p_TimeLimit = 10800;
    public float DIV_2D_DROP_MODEL_EFFECT_HEIGHT, DIV_2D_DROP_MODEL_EFFECT_WIDTH;

    MG337_MOVE s_MoveFlag;
    float s_Cnt;
    int s_IngredInNum;
    bool s_IngredMoveFlag;
    SceneObject? _trayItem;
    SceneObject _pan = null!, _center = null!, _places = null!;
    MG337_BurnGyouza_Ingred[] _dumplings = [];
    eff_PT_Smoke_00 s_SmokeTask = null!;
    task_DekitayoIconAnim s_DekitayoTask = null!;
    MG_Line _tapArrow = null!, _swipeArrow = null!;
    qzTouchCheck_Line? s_CommandTask;
    MG_IngredMove? s_ItemMove;

    /// <summary>What the player is to do now, or has done wrong.</summary>
    public Tip? Advice => s_MoveFlag switch
    {
        IN_COMMAND => Tip.Fry,
        IN_INGRED_COMMAND => Tip.Pour,
        FUTA_IN_COMMAND => Tip.Close,
        FUTA_OUT_COMMAND when IsDone => Tip.Open,
        FUTA_OUT_COMMAND => HasThumbsUp ? Tip.Wait : Tip.UntilDone,
        FUTA_OUT_ANIM or END_WAIT or END when IsBurnt => Tip.Burnt,
        FUTA_OUT_FAST_WAIT or FUTA_OUT_RETURN => Tip.TooEarly,
        _ => null,
    };

    public MG337_MOVE Step => s_MoveFlag;

    /// <summary>Those still on the tray.</summary>
    public IEnumerable<SceneObject> Waiting => _dumplings.Where(it => it.IsOnTray).Select(it => it.Object);

    /// <summary>What the player is to trace now.</summary>
    public MG_Line SwipeArrow => _swipeArrow;

    /// <summary>Hard play has none: its arrow is there all along, with a question mark until they are done.</summary>
    static bool HasThumbsUp => task_DekitayoIconAnim.ComesInGames;

    /// <summary>The dumplings that are in the pan.</summary>
    public override int Done => s_IngredInNum;

    protected override int Goal => _dumplings.Length;

    protected override bool IsBusy => s_MoveFlag == IN_COMMAND
        ? s_IngredMoveFlag
        : s_MoveFlag is not (IN_INGRED_COMMAND or FUTA_IN_COMMAND or FUTA_OUT_COMMAND or END);

    protected override bool IsOver => s_MoveFlag == END;

    protected override MINIGAMESCORE Grade =>
        _isClear ? MINIGAMESCORE.GOOD
        : IsBurnt || s_MoveFlag == IN_COMMAND ? MINIGAMESCORE.BAD_ZERO
        : s_MoveFlag <= IN_INGRED_COMMAND ? MINIGAMESCORE.BAD
        : MINIGAMESCORE.NORMAL;

    static Camera? MainCamera => qzModel_CameraMain.Get_clsCamera();

    protected override void Load()
    {
        _swipeArrow = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
        _tapArrow = MG_Line.EntryWithObject(Object, MG_LINE_PAT_TOUCH);
        SoundManager.loadSE(FryingSound);
    }

    protected override void InitSet()
    {
        _trayItem = PutOutItem(ItemName(0), p_StartBowl);

        _pan = Tool_Common.Load(eRES_TOOL_COMMON.tool_frypan_00_00)!.Copy(Object).At(POS_FRYPAN);
        var tool = tool_frypan_00_00.GetComponentSub(_pan)!;
        _center = tool.GetCenterObj();
        tool.SetObjLinkedMakuActive(true);
        tool.SetMakuDispAnim();
        PutOutItem("MENU_GameSelect_Frypan00", _pan);

        SoundManager.playLoopSE(FryingSound);
        keluKitchen.Get_SwitchComponent()?.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_HIGH);
    }

    protected override void StartSet()
    {
        _places = p_PanLocatorData.Copy(_center).At(0, 0, 0);
        _dumplings = [.. p_IngredObj.Select(it => MG337_BurnGyouza_Ingred.SetInit(it, _places, p_FallSetSmokeParticle))];
        s_SmokeTask = p_SmokeData.Copy(_places).At(0, 0, 0).Scaled(SMOKE_SIZE, 1, SMOKE_SIZE).Get<eff_PT_Smoke_00>()!;
        SetSmoke(white: 1, black: 0, _MIN);
        TimeSystem.setLimit(p_TimeLimit);
    }

    protected override bool PreMainFunc() => HasArrived(_trayItem);

    protected override void JustStart()
    {
        _tapArrow.Line_MdlPosOfs(p_StartBowl, OntoDumpling, MG_LINE_PAT_TOUCH);
        foreach (var dumpling in _dumplings) dumpling.SetBoxCollider();
        s_DekitayoTask = task_DekitayoIconAnim.SetInit(task_DekitayoIconAnim.Load(), m_objMainParent2D, 0, P_Y_DEKITAYO, 0);
    }

    protected override void Play() => s_MoveFlag = s_MoveFlag switch
    {
        IN_COMMAND => PutIn(),
        IN_END_WAIT when _dumplings.All(it => it.CheckMoveEnd()) => TakeTrayAway(),
        IN_AFTER_CAMERA when HasPassed(BURN_GYOUZA_IN_AFTER_CAMERA_CNT) => BringWater(),
        IN_INGRED_COMMAND => OfferWater(),
        IN_INGRED_ANIM => FollowPour(),
        >= FUTA_FIRST_IN_ANIM and <= FUTA_IN_ANIM => FollowClosing(),
        >= FUTA_OUT_COMMAND and <= FUTA_OUT_RETURN => FollowOpening(),
        END_WAIT when HasPassed(BURN_GYOUZA_END_WAIT_CNT) => END,
        _ => s_MoveFlag,
    };

    protected override void ResultSet()
    {
        base.ResultSet();
        ReleaseRattle();
        s_DekitayoTask.SetOutAnim();
    }

    protected override SceneObject[] Pictured => [s_IngredInNum > 0 ? _pan : p_StartBowl];

    MG337_MOVE PutIn()
    {
        s_IngredMoveFlag = false;
        foreach (var dumpling in _dumplings)
        {
            s_IngredMoveFlag |= dumpling.CheckMove();
            if (!dumpling.CheckTouchJust(MainCamera)) continue;
            s_IngredMoveFlag = true;
            dumpling.SetJunpStart(s_IngredInNum++);
            SoundManager.playSEone(SE.SE_KYOTSU_TOBUOTO_HANYOU);
            PointAtNext();
        }

        return s_IngredInNum < _dumplings.Length ? IN_COMMAND : IN_END_WAIT;
    }

    /// <summary>After a while the guide shows one that is still on the tray.</summary>
    void PointAtNext()
    {
        var waiting = Array.FindAll(_dumplings, static dumpling => dumpling.IsOnTray);
        if (waiting.Length == 0) _tapArrow.Change(INST_OUT);
        else _tapArrow.LineWait_MdlPosOfs(waiting[waiting.Length / 2].Object, OntoDumpling, MG_LINE_PAT_TOUCH);
    }

    MG337_MOVE TakeTrayAway()
    {
        qzMoveCamera.Entry_Kill(MainCamera, BURN_CAMERA_DATA, BURN_GYOUZA_IN_AFTER_CAMERA_CNT);
        s_ItemMove = MG_IngredMove.Entry(p_StartBowl, eINGRED_MOVE_MODE.OUT, null, -MG_IngredMove.MOVE_WIDTH);
        return IN_AFTER_CAMERA;
    }

    bool HasPassed(float frames) => FrameCounter.Reaches(ref s_Cnt, frames);

    bool IsSwiped()
    {
        if (s_CommandTask?.qzCheckLineCommand() != LINE_MOVE_FLAG_.LINE_MOVE_FLAG_COMMAND) return false;
        ReleaseSwipe();
        return true;
    }

    void ReleaseSwipe()
    {
        s_CommandTask?.qzReleaseLineCommandTask();
        s_CommandTask = null;
    }

    void SetSmoke(float white, float black, _ePPT_SMOKE_00_STRENGTH_DEF? strength = null)
    {
        Set(_ePPT_SMOKE_00_TYPE_DEF._ePPT_SMOKE_00_TYPE_WHITE, white);
        Set(_ePPT_SMOKE_00_TYPE_DEF._ePPT_SMOKE_00_TYPE_BLACK, black);

        void Set(_ePPT_SMOKE_00_TYPE_DEF type, float power)
        {
            if (strength is { } thickness) s_SmokeTask.SetStrength(type, thickness);
            s_SmokeTask.SetParticlePower(type, power);
        }
    }
}
