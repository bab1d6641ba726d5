/*
 * Holds the state of the slicing game and sets up its pieces. Load fetches the templates, InitSet
 * and StartSet put copies of them into the scene, PreMainFunc plays the intro until strokes are
 * accepted, and Play then advances the game. The phase is in s_MoveFlag, which RunIntro and
 * MainFunc_Pcoc change by what they return. SlideTbl, which comes with the food, supplies the
 * number of slices, the time limit and the starting places.
 */
using static Kelu.Game.eKELU_HAND_FILE_NO;
using static Kelu.Game.eRES_TOOL_COMMON;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG021.MOVE_SLIDE_;

namespace Kelu.MiniGames.MG021;

enum Tip { Saw, Next, Push, Pull, Across }

enum MOVE_SLIDE_ { PRE_FALL, PRE_BOFUN, PRE_ANIM, COMMAND, COMMAND_SET, ANIM, ITEM_UP_MOVE, HAND_MOVE, END_ANIM, END }

/// <summary>
/// Slicing with a drawn cut: the knife is pushed away and pulled back in turn, and sinks a little with each stroke until the
/// slice falls off. The grade is the share of the slices.
/// </summary>
sealed partial class MG021_Slide : CookingGame
{
    public const string DataPrefix = "MG021_Slide/MG021_";

    const string s_MENUGameSelectManaitaName = "MENU_GameSelect_Manaita00";
    const int LongVariant = 9;
    const float LongFactor = 1.5f;

    /// <summary>The view, by the food's <see cref="MG021_Slide_IngredData.SlideCameraNo"/>.</summary>
    static readonly MOVE_CAMERA_PARA[] BASE_CAMERA =
        [new(69.52383f, new(0, 7.7f, 1.8f), new(297.6f, 0, 0)), new(59.52383f, new(0, 7.7f, 1.8f), new(297.6f, 0, 0))];

    Camera p_Camera = null!;
    SceneObject p_HandLData = null!, p_ManaitaData = null!, s_AreaKiraData = null!;
    SceneObject? s_objTool_Bowl_MENU;
    SceneObject s_Food = null!, s_HandL = null!, s_Knife = null!, s_PosDummy = null!, _tray = null!;
    MG_Line s_YajiData = null!;
    MOVE_SLIDE_ s_MoveFlag;
    float s_Cnt, s_NowCameraX;
    int s_SubNo, s_PlayNum;

    public MG021_Slide_IngredData SlideTbl { get; private set; } = null!;

    /// <summary>The slices so far, and the strokes of the present one.</summary>
    public override int Done => s_PlayNum;
    /// <summary>
    /// Even before a push and odd before a pull, as IsPush reads it, so a new slice that starts
    /// from 0 starts with a push.
    /// </summary>
    public int s_OneSlideCnt { get; private set; }

    protected override int Goal => SlideTbl.PlayNum;

    protected override bool IsBusy => s_MoveFlag is not (COMMAND or END);

    /// <summary>
    /// The cast keeps the fraction: 3 of 6 slices give 0.5, where whole numbers would give 0.
    /// </summary>
    protected override MINIGAMESCORE Grade => _GameMainCommon.GetScore_Ratio(Done / (float)Goal);

    protected override SceneObject[] Pictured => [_tray, s_Food, .. SlideTbl.p_ModelObj, SlideTbl.p_EndObj];

    public bool IsWaitingForStroke => s_MoveFlag == COMMAND;

    /// <summary>Whether the next stroke goes away from the player.</summary>
    public bool IsPush => s_OneSlideCnt % 2 == 0;

    public SceneObject Knife => s_Knife;

    /// <summary>
    /// The first match wins: being stuck outranks a stroke that went across, and both outrank the
    /// general advice, which changes after the first slice.
    /// </summary>
    public Tip? Advice => s_MoveFlag switch
    {
        not (COMMAND or COMMAND_SET) => null,
        _ when IsStuck => IsPush ? Tip.Push : Tip.Pull,
        _ when _wasAcross => Tip.Across,
        _ => s_PlayNum == 0 ? Tip.Saw : Tip.Next,
    };

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_SLIDE);
        s_SubNo = keluGameInfo.MG_GET_GAMEPARANUM();
        // The number is padded to two digits, as in the name under which the scene registers the
        // food: variant 3 is MG021_Slide/MG021_03.
        s_Food = qzFileIO.LoadObjectOne(new QZ_FILE_PARA($"{DataPrefix}{s_SubNo:00}"))!;
        p_HandLData = Hand_Common.Load(Hand_31)!;
        p_ManaitaData = Tool_Common.Load(tool_manaita_00)!;
        s_AreaKiraData = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_PT_AreaKira)!;
        // Taken from the template for now, because the camera's start is needed before the food is
        // copied.
        SlideTbl = s_Food.Get<MG021_Slide_IngredData>()!;
        s_NowCameraX = SlideTbl.p_StartCutPos.X;
        qzModel_CameraMain.Set_MoveCameraInfo_MG(View);
    }

    protected override void InitSet()
    {
        s_Food = s_Food.Copy(Object).At(0, P_Y_FALL_START, 0);
        // From here on the table must be the copy's, since its slices are the ones in the scene.
        // s_Food is replaced too, so this can't run before Load.
        SlideTbl = s_Food.Get<MG021_Slide_IngredData>()!;
        s_objTool_Bowl_MENU = PutOutItem(ItemName(s_SubNo), s_Food);
        var board = p_ManaitaData.Copy(Object).At(0, 0, 0);
        BoardSide.Mat(board, 36);
        BoardSide.Seasoning(board).At(-13, 0, -8.4f).Turned(0, 90, 0);
        PutOutItem(s_MENUGameSelectManaitaName, board);
        // Lowered by the height of its own floor, so that this floor lies level with P_Y_FALL_END.
        _tray = LinedTray.Build(Object, 31, 14).At(-2.5f, P_Y_FALL_END - LinedTray.Floor, -1.2f).Hidden();
    }

    protected override void StartSet()
    {
        s_Knife = SlicingKnife.Build(Object);
        s_PosDummy = s_Knife.AddChild("PosDummy", new(0, 0, DIV_Z_SLIDE_COMMAND_3D));
        s_HandL = p_HandLData.Copy(Object);
        SlicingKnife.Steady(s_HandL);
        MoveIn(0);
        // Variant 9 has seven slices where the others have five or six, and gets half as much time
        // again. The fraction is dropped: a limit of 25 becomes 37.
        TimeSystem.setLimit((int)(SlideTbl.p_TimeLimit * (s_SubNo == LongVariant ? LongFactor : 1)));
    }

    protected override bool PreMainFunc()
    {
        // The intro waits until the food's item has arrived; until then the phase stays as it was.
        if (!HasArrived(s_objTool_Bowl_MENU)) return false;
        s_MoveFlag = RunIntro();
        return s_MoveFlag == COMMAND;
    }

    protected override void JustStart() => SetSlideCommandTask();

    protected override void Play() => s_MoveFlag = MainFunc_Pcoc();
}
