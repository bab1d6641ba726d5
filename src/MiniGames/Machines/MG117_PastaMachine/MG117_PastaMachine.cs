using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.MiniGames.MG117.MG117_MOVE;

namespace Kelu.MiniGames.MG117;

enum Tip { Cut, Over, Short, Long }

enum MG117_MOVE
{
    INIT, FIRST_CAMERA, START_ITEM_IN, PRE_START_ANIM_WAIT, START_ANIM, COMMAND, ONE_OK_ANIM, NG_ANIM, END_WAIT,
}

/// <summary>
/// The machine presses out pasta. Each piece must be cut off when it is as long as the flags show; with every good cut the next
/// one comes faster.
/// </summary>
sealed partial class MG117_PastaMachine : CookingGame
{
    const int CLEAR_MAX = 8, SPD_MAX_NUM = 4;
    const float P_X_COMMAND = -14.5f, P_Y_COMMAND = 0.9f, P_X_GUIDE = -32, GUIDE_SIZE_Z = 0.7f;

    static readonly Vector3 TOOL_POS = new(27, 1, 0), MANAITA_POS = new(-2.6f, 0, 0);

    public int p_TimeLimit;

    /// <summary>The length to cut at, as a stretch of the sheet.</summary>
    public float p_IngredOKLen;
    public float P_Y_GUIDE;
    public SceneObject p_EffectPosObj = null!;

    /// <summary>Chops down at every cut.</summary>
    public Animator Knife = null!;

    readonly MG_Guide[] s_GuideObj = new MG_Guide[Marks.Kinds.Length];
    Camera p_Camera = null!;
    MG117_PastaMachine_Data s_GameData = null!;
    SceneObject p_ToolObj = null!, s_CommandPosObj = null!;

    /// <summary>Out of sight, with all that was cut well, in two rows of four.</summary>
    SceneObject _tray = null!;
    SceneObject p_MaruData = null!, p_GushaData = null!, p_CutData = null!;
    SceneObject? _item;
    MG_Line s_YajiData = null!;
    MG117_MOVE s_MoveFlag;
    float s_Cnt;

    public SceneObject CutPlace => s_CommandPosObj;

    public bool CanCut => s_MoveFlag == COMMAND && s_CommandTask != null;

    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy => s_MoveFlag != COMMAND || s_CutEndCheckCnt > 0;

    /// <summary>How many frames are left until the sheet is exactly right.</summary>
    public float FramesToGo => (p_IngredOKLen - s_IngredTask.GetNowSize()) / s_IngredTask.s_MoveSizeSpd;

    public Tip? Advice => s_MoveFlag switch
    {
        COMMAND when _overFrames > FramesToSwipe => Tip.Over,
        COMMAND or ONE_OK_ANIM => Tip.Cut,
        NG_ANIM => !_wasLong ? Tip.Short : IsStuck ? Tip.Cut : Tip.Long,
        _ => null,
    };

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        int variant = keluGameInfo.MG_GET_GAMEPARANUM();
        s_GameData = qzFileIO.LoadObjectOne(new(MG117_PastaMachine_Data.Path(variant)))!.Get<MG117_PastaMachine_Data>()!;
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_HASEN_01)
            .When(() => CanCut).PaleWhen(() => qzInput.IsTpDat() || !IsTimeToSwipe);
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        p_MaruData = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_CutData = eff_PT_Common.LoadCustomEffect(pPT_EF_Cut_00)!;
        MG_Count.Load(m_objMainParent2D);
        SoundManager.loadSE(SE.SE_PASTA_MACHINE);
    }

    protected override void InitSet()
    {
        p_ToolObj = Tool_Common.Load(eRES_TOOL_COMMON.tool_pastaM_00)!.Copy(Object).At(TOOL_POS);
        _item = PutOutItem(ItemName(keluGameInfo.MG_GET_GAMEPARANUM()), p_ToolObj);
        var board = Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!.Copy(Object).At(MANAITA_POS);
        Marks.LayMat(board);
        PutOutItem(StepItems.Board, board);
        MG_Count.SetInit(CLEAR_MAX);
        _tray = LinedTray.Build(Object, 31, 18, Palette.Sky.Lighter(0.3f)).Hidden();
    }

    protected override void StartSet() => TimeSystem.setLimit(p_TimeLimit);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        s_MoveFlag = RunIntro();
        return s_MoveFlag == COMMAND;
    }

    protected override void JustStart()
    {
        s_CommandPosObj = p_ToolObj.AddChild("CommandPosObj", new(P_X_COMMAND, P_Y_COMMAND, 0));
        BringSheet();
        AskForCut();
        RunMachine(true);
    }

    protected override void Play()
    {
        s_MoveFlag = RunStep();
        ShowLength();
        if (HasTimeRunOut && s_MoveFlag == COMMAND) Stop();
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        Stop();
        ClearAway();
    }

    protected override SceneObject[] Pictured => [s_ClearNum > 0 ? _tray : p_ToolObj];

    void Stop()
    {
        RunMachine(false);
        s_IngredTask.SetStop();
    }

    /// <summary>They stand there during the count-down already, so that one knows what to wait for.</summary>
    void SetUpMarks()
    {
        for (int i = 0; i < s_GuideObj.Length; i++)
        {
            s_GuideObj[i] = MG_Guide.Entry(
                MG_Guide.Load(Marks.Kinds[i])!, Marks.Kinds[i], p_ToolObj, new(P_X_GUIDE, P_Y_GUIDE, 0), new(1, 1, GUIDE_SIZE_Z));
            s_GuideObj[i].SetSkipMGProc();
            s_GuideObj[i].Object.GetInTree<Animator>()!.Speed = 0;   // its moments are what the pasta's length can be
        }
    }

    bool HasPassed(float frames)
    {
        if ((s_Cnt += qzSysDef.qzCOUNT_UP()) < frames) return false;
        s_Cnt = 0;
        return true;
    }
}
