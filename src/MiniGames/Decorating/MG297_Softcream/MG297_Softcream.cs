using static Kelu.MiniGames.MG297.MOVE_SOFTCREAM_;

namespace Kelu.MiniGames.MG297;

enum Tip { Swirl, GoOn, OtherWay, Hurry, TooFast, TooSlow }

enum MOVE_SOFTCREAM_
{
    ITEM_IN_ANIM, ROLL_COMMAND, ROLL_NG_ANIM, ROLL_NG_FUTTOBI_ANIM, ROLL_OK_ANIM, STAND_SET_ANIM, END_WAIT, INGRED_OUT,
    INGRED_NEXT_IN, END,
}

/// <summary>
/// Swirling cream: lead the piping bag round and round, turn upon turn up to the peak. It must be led evenly: who rushes loses
/// the bag, and who stops gets a blot.
/// </summary>
sealed partial class MG297_Softcream : CookingGame
{
    public const int s_iClearMax = 3, COLOR_PATTERN_NUM = 3;

    const float SOFTCREAM_CLEAR_CAMERA_ANIM_CNT = 20, SOFTCREAM_END_WAIT_CNT = 60, SOFTCREAM_INGRED_OUT_CNT = 30;
    const float SOFTCREAM_END_ANIM_CNT = 70, SOFTCREAM_ONE_MAKE_AFTER_DOWN_SPD = 0.25f;
    const float DIV_Y_SOFTCREAM_ITEM = 1, DIV_Y_2D_SOFTCREAM_OK = 121;

    public static readonly MOVE_CAMERA_PARA BASE_CAMERA_DATA = new(64.27256f, new(0, 14.4f, 1.5f), new(283.5f, 0, 0));

    static readonly MOVE_CAMERA_PARA NEAR_CAMERA_DATA = new(87.2f, new(0.2f, 7.9f, 1.7f), new(336.2f, 359.6f, 0));

    public SceneObject p_MaruData = null!, p_GushaData = null!, p_IngredMoveEffctData = null!;

    readonly List<SceneObject> s_Layers = [];
    Camera p_Camera = null!;
    MG297_Softcream_Data s_IngredData = null!;
    SceneObject s_Corn = null!, s_Locator = null!, s_Item = null!, s_Nozzle = null!, s_Drip = null!;
    SceneObject? s_MenuItem;
    OtherServings _others = null!;
    MG_IngredMove? s_ItemMove, s_IngredMove;
    MG_Line s_YajiData = null!;
    float s_Cnt, s_ItemBaseY;
    int s_ClearNum;

    public MOVE_SOFTCREAM_ s_MoveFlag { get; private set; }

    public override int Done => s_ClearNum;

    protected override int Goal => s_iClearMax;

    protected override bool IsBusy => s_MoveFlag is not (ROLL_COMMAND or END);

    /// <summary>The middle of the swirl.</summary>
    public Vector3 Middle => s_Locator.Position;

    public Tip? Advice => s_MoveFlag switch
    {
        ROLL_COMMAND when s_CommandTask.TurnsWrongWay => Tip.OtherWay,
        ROLL_COMMAND when _heldStill > NotMoveLimit / 3 => Tip.Hurry,
        ROLL_COMMAND => s_RollStartFlag && s_NotMoveCnt <= NotMoveLimit / 3 ? Tip.GoOn : Tip.Swirl,
        ROLL_NG_FUTTOBI_ANIM => Tip.TooFast,
        ROLL_NG_ANIM => _failure,
        END_WAIT or INGRED_OUT when _failure is { } failure => failure,
        _ => null,
    };

    public static string DataPath(int variant) => $"{_heslip_Folder.MG}MG297_{variant:00}";

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_IngredData =
            qzFileIO.LoadObjectOne(new(DataPath(keluGameInfo.MG_GET_GAMEPARANUM())))!.Get<MG297_Softcream_Data>()!;
        s_YajiData = MG_Line.EntryWithObject(Object.AddChild("Guide").Scaled(GuideSize), MG_LINE_PAT_NO.MG_LINE_PAT_ROLL)
            .When(() => s_MoveFlag == ROLL_COMMAND && (!IsTouched || s_NotMoveCnt >= NotMoveLimit / 2))
            .PaleWhen(() => IsTouched);
        SoundManager.loadSE(SE.SE_PIZZA_KIJI_NOBASU_MAWASU);
    }

    protected override void InitSet()
    {
        s_Corn = s_IngredData.IngredBaseData.Copy(Object);
        s_Locator = s_Corn.Descendant(s_IngredData.p_FoodLocatorName)!;
        s_ItemBaseY = DIV_Y_SOFTCREAM_ITEM + s_Locator.LocalPosition.Y;
        string name = ItemName(keluGameInfo.MG_GET_GAMEPARANUM());
        s_MenuItem = Menu_GameSelect_Item.EntryObjItem(name, 1, Menu_GameSelect_Item.LoadObjItem(name));
        Menu_GameSelect_Item.SetObjItem_Start(s_MenuItem, 0, s_Corn);
        Menu_GameSelect_Item.RunObjItem(s_MenuItem, s_Corn.LocalPosition);
        s_IngredData.LayTable(Object);
        _others = OtherServings.Build(Object, s_IngredData);
        MG_Count.SetInit(s_iClearMax);
    }

    protected override void StartSet()
    {
        s_Item = s_IngredData.ItemData.Copy(Object).At(0, s_ItemBaseY, 0).Hidden();
        s_Nozzle = s_Item.Child(Squeezer.Nozzle)!;
        s_Drip = s_IngredData.IngredSlowNGData.Copy(Object).Scaled(0);
        ChangeFilling();
        TimeSystem.setLimit(s_IngredData.p_TimeLimit);
    }

    protected override bool PreMainFunc() => HasArrived(s_MenuItem);

    protected override void JustStart() => BringSqueezer();

    protected override void Play()
    {
        MainFunc_Main();
        PointMoveFunc();
    }

    protected override SceneObject[] Pictured => s_ClearNum > 0 ? _others.Done[..s_ClearNum] : [s_Corn];

    protected override float? PictureAngle => NEAR_CAMERA_DATA.m_Vec3Rot.X;

    /// <summary>The bag rises with the cream.</summary>
    void PointMoveFunc()
    {
        if (s_MoveFlag is not (ROLL_COMMAND or ROLL_OK_ANIM)) return;
        float goal = s_ItemBaseY + s_IngredData.DivY * s_OneMakeNum;
        float y = Maths.MoveTowards(s_Item.LocalPosition.Y, goal, SOFTCREAM_ONE_MAKE_AFTER_DOWN_SPD * qzSysDef.qzCOUNT_UP());
        s_Item.LocalPosition = s_Item.LocalPosition.WithY(y);
    }
}
