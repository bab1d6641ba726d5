using static Kelu.MiniGames.MG105.MG105_MOVE;

namespace Kelu.MiniGames.MG105;

enum Tip { Hold, Pour, More, LetGo, TooLittle, TooMuch }

enum MG105_MOVE
{
    START_CAMERA_ANIM, TOUCH_COMMAND, MOVE_COMMAND, NG_ANIM, RETRY_ANIM, OK_ANIM, NEXT_POINT_MOVE, END_CAMERA_ANIM, END_FUNC,
    END_WAIT, END,
}

/// <summary>
/// Piping: hold the tool over each pastry, and let go when there is enough on it. One with too little or too much is taken away
/// and begun again.
/// </summary>
sealed partial class MG105_Whip : CookingGame
{
    const int COLOR_TYPE_NUM = 5;
    const float PRE_ANIM_CNT = 40, NG_ANIM_CNT = 90, RETRY_ANIM_CNT = 20, OK_ANIM_CNT = 60, NEXT_POINT_MOVE_CNT = 20;
    const float END_CAMERA_ANIM_CNT = 30, END_WAIT_CNT = 60;
    const float DIV_Y_ITEM_MOVE = 20, DIV_Y_ITEM_END_ANIM = 3, ITEM_UP_CNT = 10;
    const float END_KIRA_H = 200, END_KIRA_W = 300;
    const int END_KIRA_NUM = 20;
    const float OUT_WIDTH = -60, OUT_HEIGHT = 10, OUT_CNT = 26;
    const SE CREAM_PLAY_SE = SE.SE_CREAM_IRERU_ONE;
    const string s_MENUGameSelectName_Tool = "MENU_GameSelect_takoyaki_00";

    static readonly MOVE_CAMERA_PARA[] NEAR_BASE_CAMERA_DATA =
    [
        new(45.3372f, new(0, 7.7f, -4.9f), new(318, 0.4f, 0)),
        new(45.69971f, new(10.2f, 2.4f, -7.1f), new(318, 0.4f, 0)),
        new(90.41f, new(10, 16, -10), new(335.1f, 0.4f, 0)),
        new(70, new(0, 7.7f, -4.9f), new(300, 0.4f, 0)),
    ];

    public static readonly MOVE_CAMERA_PARA[] END_CAMERA_DATA =
    [
        new(96, new(0, 6.1f, -2.7f), new(336.3f, 0, 0)),
        new(97.05705f, new(0.2f, -3, -5), new(317.4f, 0.4f, 0)),
        new(94.26099f, new(0, 3.9f, 6.9f), new(318, 0.4f, 0)),
        new(100, new(0, 9, 0), new(311, 0, 0)),
        new(96, new(0, 9.2f, -2.7f), new(336.3f, 0, 0)),
    ];

    public SceneObject p_MaruData = null!, p_GushaData = null!, p_KiraParticle = null!, p_BackSmokeData = null!;

    Camera p_Camera = null!;
    MG105_Whip_Data s_BaseModelData = null!;
    SceneObject s_BaseModelObj = null!;
    SceneObject?[] s_IngredObj = [];
    SceneObject? s_Item, s_ItemPlate;
    MG_IngredMove? s_BaseMove, s_ItemMove;
    MG105_Whip_FallIngred? s_FallIngredTask;
    MG_Line s_YajiData = null!;
    MG105_MOVE s_MoveFlag;
    int s_ClearNum;
    float s_Cnt;
    bool s_PreMoveFlag;

    public SceneObject s_ItemObj { get; private set; } = null!;

    public Vector3 TouchPlace => s_Tool.TouchYajiPos.Position;

    public int CLEAR_MAX => s_BaseModelData.p_PlayMaxNum;

    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy => s_MoveFlag is not (TOUCH_COMMAND or MOVE_COMMAND or END);

    public bool IsWaitingForTouch => s_MoveFlag == TOUCH_COMMAND;

    public Tip? Advice => s_MoveFlag switch
    {
        // Who has spoilt one and holds on must lift the finger before the next.
        TOUCH_COMMAND => qzInput.IsTouchSelect() ? Tip.LetGo : s_BaseModelData.Opening,
        MOVE_COMMAND => s_CommandCnt > OK_COMMAND_CNT ? Tip.LetGo : Tip.More,
        NG_ANIM or RETRY_ANIM => s_CommandCnt > OK_COMMAND_CNT ? Tip.TooMuch : Tip.TooLittle,
        _ => null,
    };

    /// <summary>What the variant that is to be played consists of.</summary>
    public static MG105_Whip_Data LoadData() =>
        qzFileIO.LoadObjectOne(new(DataPath(keluGameInfo.MG_GET_GAMEPARANUM())))!.Get<MG105_Whip_Data>()!;

    public static string DataPath(int variant) => $"{_heslip_Folder.MG}MG105_{variant:00}";

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_BaseModelData = LoadData();
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_PRESS).When(() => IsWaitingForTouch);
        SoundManager.loadSE(CREAM_PLAY_SE);
    }

    protected override void InitSet()
    {
        s_IngredObj = new SceneObject?[CLEAR_MAX];
        s_BaseModelObj = s_BaseModelData.p_BaseData.Copy(Object);
        string name = ItemName(keluGameInfo.MG_GET_GAMEPARANUM());
        s_Item = Menu_GameSelect_Item.EntryObjItem(name, 1, Menu_GameSelect_Item.LoadObjItem(name));
        if (s_BaseModelData.p_StartBaseAnimFlag)
        {
            s_BaseModelObj.Active = false;
            Menu_GameSelect_Item.RunObjItem(s_Item, new(-50, 0, 0));
        }
        else HandOver(s_Item);

        if (s_BaseModelData.p_UseKonatsugiFlag)
        {
            s_ItemPlate = Menu_GameSelect_Item.EntryObjItem(
                s_MENUGameSelectName_Tool, 1, Menu_GameSelect_Item.LoadObjItem(s_MENUGameSelectName_Tool));
            HandOver(s_ItemPlate);
            eff_PT_MGNormalSmoke.Entry(
                p_BackSmokeData, s_BaseModelObj, new(0, 2, -18), _EFF_MG_NORMAL_SMOKE_MODE._TOOL_NABE_00_00).SetAppImmediately();
        }

        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet() => TimeSystem.setLimit(s_BaseModelData.p_TimeLimit);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(s_Item)) return false;
        if (!s_PreMoveFlag)
        {
            s_PreMoveFlag = true;
            if (!s_BaseModelData.p_StartBaseAnimFlag) return true;
            s_BaseModelObj.Active = true;
            s_BaseMove = MG_IngredMove.Entry(s_BaseModelObj, eINGRED_MOVE_MODE.IN);
        }

        if (s_BaseMove?.Get_End() != true) return false;
        s_BaseMove.Release();
        return true;
    }

    protected override void JustStart()
    {
        s_ItemObj = s_BaseModelData.p_ItemData.Copy(Object).Turned(0, 0, s_BaseModelData.p_ItemRotZ);
        s_Tool = s_ItemObj.Get<PipingTool>()!;
        s_NowItemPos = GetItemPos(0);
        if (Rides) SetIngred(0);
        else s_NowCommandPos = s_BaseModelData.GetIngredPos(0);
        s_ItemObj.LocalPosition = s_NowItemPos;
        PaintTool();
        s_ItemMove = MG_IngredMove.Entry(s_ItemObj, eINGRED_MOVE_MODE.IN);
        SoundManager.playSEone(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        SetPointCamera(PRE_ANIM_CNT);
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        StopFlow();
        s_ItemObj.SetParent(Object);
        if (s_FallIngredTask != null || s_BaseModelData.p_FallIngredData is not { } topping) return;

        // The time ran out before the toppings fell, and those that lay there from the start have theirs.
        foreach (var pastry in s_IngredObj.AsSpan(0, s_ClearNum)) MG105_Whip_FallIngred.SetInit(topping, pastry!);
    }

    protected override SceneObject[] Pictured => [s_BaseModelObj];

    void HandOver(SceneObject? item)
    {
        Menu_GameSelect_Item.SetObjItem_Start(item, 0, s_BaseModelObj);
        Menu_GameSelect_Item.RunObjItem(item, s_BaseModelObj.LocalPosition);
    }
}
