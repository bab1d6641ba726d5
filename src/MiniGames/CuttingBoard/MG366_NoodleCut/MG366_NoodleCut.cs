using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG366.MG366_NoodleCut_Data.ITEM_TYPE;

namespace Kelu.MiniGames.MG366;

enum Tip { Cut, GoOn, Again, Beside }

enum MG366_MOVE
{
    PRE_INGRED_IN, PRE_HOTYO_IN, DOWN_COMMAND, DOWN_ANIM, UP_ANIM, NEXT_MOVE_ANIM, END_MOVE_UP_ANIM, END_CAMERA_ANIM,
    END_EFFECT_WAIT, END_WAIT, END,
}

/// <summary>
/// Cutting a sheet into noodles: every swipe down takes one strip off, and the blade goes on by itself. There are two cutting
/// places: a cutter whose blade tilts, and a board with a knife. This file sets the stage.
/// </summary>
sealed partial class MG366_NoodleCut : CookingGame
{
    /// <summary>The strips of a sheet.</summary>
    public const int NOODLE_CUT_PLAY_MAX = 49;

    const string s_MENUGameSelectName_Hotyo = "MENU_GameSelect_hotyo_03", s_MENUGameSelectName_Manaita = StepItems.Board;

    static readonly MOVE_CAMERA_PARA[] START_CAMERA_DATA =
    [
        new(95.8f, new(0, 13, 0), new(341.6798f, 11.88084f, 358.0775f)),
        new(72.4043f, new(-5.577693f, 5.092207f, 2.56225f), new(341.6798f, 11.88084f, 358.0775f)),
    ];

    static readonly MOVE_CAMERA_PARA[] END_CAMERA_DATA =
        [new(80, new(0, 7, 0), new(323.4f, 0, 0)), new(80, new(0, 1.5f, 0), new(323.4f, 0, 0))];

    /// <summary>By variant.</summary>
    public MG366_NoodleCut_Data[] p_FileData = [];

    /// <summary>What the sheet is made of, beside the cutting place; the item from step select turns into it.</summary>
    public SceneObject[] p_StartBowl = [];

    /// <summary>The knife's depth over the board.</summary>
    public float P_Z_HOTYO;

    public int p_TimeLimit = 10800;

    Camera p_Camera = null!;
    SceneObject p_ToolObj = null!, s_Ingred = null!;
    SceneObject? s_objTool_Bowl_MENU;
    MG366_NoodleCut_Data s_GameData = null!;
    MG_Line s_YajiData = null!;
    MG_Meter p_MeterTask = null!;
    eff_PT_AreaKira p_AreaKiraData = null!;
    int s_Variant, s_PlayCnt;

    public MG366_MOVE s_MoveFlag { get; private set; }

    /// <summary>The strips cut so far.</summary>
    public override int Done => s_PlayCnt;

    protected override int Goal => NOODLE_CUT_PLAY_MAX;

    protected override bool IsBusy => s_MoveFlag is not (MG366_MOVE.DOWN_COMMAND or MG366_MOVE.END);

    /// <summary>The strips lie where they were cut; the blade and its rail would stand before them.</summary>
    protected override SceneObject[] Pictured =>
        IsMachine ? [p_ToolObj.Child("Bed")!, p_ToolObj.Child("Flour")!, s_Ingred] : [p_ToolObj];

    /// <summary>The blade of the cutter, or the knife.</summary>
    public SceneObject Blade { get; private set; } = null!;

    /// <summary>Where the guide starts, and with it a good swipe.</summary>
    public SceneObject Edge { get; private set; } = null!;

    bool IsMachine => s_GameData.p_ItemType == MACHINE;

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
        s_Variant = VariantUpTo(p_FileData.Length - 1);
        s_GameData = p_FileData[s_Variant];
        s_GameData.Load();
        p_AreaKiraData = eff_PT_AreaKira.Entry(eff_PT_Common.LoadCustomEffect(pPT_PT_AreaKira), m_objMainParent2D, Vector3.Zero)!;
        p_MeterTask = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        SoundManager.loadSE(SE.SE_SLIDE_GIRI_SLIDE);
        qzModel_CameraMain.Set_MoveCameraInfo_MG(START_CAMERA_DATA[s_Variant]);
    }

    protected override void InitSet()
    {
        p_ToolObj = s_GameData.p_BaseToolObj.Copy(Object).At(0, 0, 0);
        if (p_ToolObj.Get<tool_hotyo_03>() is { } machine)
        {
            (Blade, Edge) = (machine.GetHotyoObj(), machine.GetHotyoEdgeObj());
        }
        else
        {
            Blade = s_GameData.p_HouchoToolObj!.Copy(Object).Hidden();
            Edge = Blade.Get<tool_hotyo_11>()!.GetHotyoEdgeObj();
        }

        for (int i = 0; i < p_StartBowl.Length; i++) p_StartBowl[i].Active = i == s_Variant;
        s_objTool_Bowl_MENU = PutOutItem(ItemName(s_Variant), p_StartBowl[s_Variant]);
        PutOutItem(IsMachine ? s_MENUGameSelectName_Hotyo : s_MENUGameSelectName_Manaita, p_ToolObj);
    }

    protected override void StartSet()
    {
        TimeSystem.setLimit(p_TimeLimit);
        p_MeterTask.SetMaxAndBlink(NOODLE_CUT_PLAY_MAX);
    }
}
