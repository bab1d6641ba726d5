using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG112.MOVE_DRAIN_PUT_;

namespace Kelu.MiniGames.MG112;

enum Tip { Tilt, Watch, More, Stop, Spilt }

enum MOVE_DRAIN_PUT_ { PRE_ITEM_IN, PRE_INGRED_IN, COMMAND, NG_ANIM, END_WAIT, OUT_MOVE, NEXT_IN_MOVE, NEXT_IN_FALL, END }

/// <summary>
/// Filling moulds: turn the bowl to pour, and let go between the line and the rim. What has left the bowl takes half a second
/// to land. This file sets the stage.
/// </summary>
sealed partial class MG112_DrainPut : CookingGame
{
    public const int CLEAR_MAX = 5;

    /// <summary>As far as one has to drag the bowl up until it pours.</summary>
    const float GuideLength = 13;

    static readonly Vector3 ITEM_SET_POS = new(-11, 10, 0), ITEM_CENTER_POS_DIV = new(8.4f, 7.8f, 0);
    static readonly Vector3 WaterPlace = new(-0.6f, 0.6f, 0);

    /// <summary>By variant; null where there is none.</summary>
    public MG112_DrainPut_Data?[] p_FileData = [];

    public float P_X_INGRED_BASE;

    Camera p_Camera = null!;
    MG112_DrainPut_Data s_GameData = null!;
    SceneObject p_MaruData = null!, p_GushaData = null!;
    SceneObject? p_IngredMoveData, _item;
    MG_Line s_YajiData = null!;
    SceneObject _pivot = null!, _lean = null!, _bowl = null!, _mould = null!, s_WaterTaskObj = null!;
    MG_Guide _guide = null!;
    FillLine _line = null!;
    Liquid _bowlLiquid = null!;
    LiquidStream s_WaterObj = null!;
    Filling _filling = null!;
    OtherMoulds _others = null!;
    MOVE_DRAIN_PUT_ s_MoveFlag;

    protected override void Load()
    {
        int variant = VariantUpTo(p_FileData.Length - 1);
        if (p_FileData[variant] is not { } data)
        {
            qzDebug.Warning($"MG In No {variant} Load Data None!!!");
            data = p_FileData[0]!;
        }

        s_GameData = data;
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        MG_Count.Load(m_objMainParent2D);
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_DRAG)
            .When(() => CanPour && !s_WaterInFlag && !s_GuideColorFlag, isReminder: true)
            .PaleWhen(() => s_CommandFlag == MG112_MOVE_COMMAND_FLAG.MOVE_COMMAND);
        p_IngredMoveData = MG_IngredMove.Load();
        p_MaruData = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        SoundManager.loadSE(SE.SE_KYOTSU_WINE_SOSOGU);
    }

    protected override void InitSet()
    {
        var pivotBase = Object.AddChild("ItemBase", ITEM_SET_POS + ITEM_CENTER_POS_DIV);
        _pivot = pivotBase.AddChild("ItemRoll").AsMover();
        _lean = _pivot.AddChild("Lean").AsMover();
        _bowl = Tool_Common.Load(s_GameData.p_BowlData)!.Copy(_lean).At(-ITEM_CENTER_POS_DIV).AsMover();
        _bowl.Get<tool_bowl>()?.SetBowl_ColliderActive(true);
        _bowl.Get<tool_bowl_10>()?.SetActive_BoxCollider(true);
        PlayerHand.Carrying(_lean.AddChild("Hand", -ITEM_CENTER_POS_DIV));
        _bowlLiquid = Liquid.In(_bowl, Tools.Bowl, FullBowl, s_GameData.Liquid);
        _turn = new(p_Camera, _pivot, _bowl.AddChild("TouchEndPos", new(0, ITEM_CENTER_POS_DIV.Y, 0)));
        s_WaterTaskObj = Object.AddChild("WaterTaskObj");
        s_WaterObj = LiquidStream.Build(pivotBase, s_GameData.Liquid);
        s_WaterObj.Object.At(WaterPlace);
        s_WaterObj.Push = StreamPush;

        var mould = Tool_Common.Load(s_GameData.p_ToolData)!;
        _mould = mould.Copy(Object).At(P_X_INGRED_BASE, 0, 0).AsMover();
        _others = OtherMoulds.Build(Object, mould, CLEAR_MAX - 1);
        _guide = MG_Guide.Entry(MG_Guide.Load(s_GameData.p_GuideData)!, s_GameData.p_GuideData, _mould,
            Vector3.Zero, Vector3.One);
        _line = _guide.Object.GetInTree<FillLine>()!;
        _guide.Object.Active = false;
        SetIngredModel();
        _mould.Active = false;
        _item = PutOutItem(ItemName(keluGameInfo.MG_GET_GAMEPARANUM()), _pivot);
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet() => TimeSystem.setLimit(MG112_DrainPut_Data.p_TimeLimit);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        s_MoveFlag = s_MoveFlag switch
        {
            PRE_ITEM_IN => BringFirst(),
            PRE_INGRED_IN when DropStartIngred() => COMMAND,
            _ => s_MoveFlag,
        };
        return s_MoveFlag == COMMAND;
    }

    protected override void JustStart()
    {
        _guide.Object.Active = true;
        s_YajiData.Line360_MdlPos_3D(_bowl, MG_LINE_PAT_DRAG, new(270, 180, 0));
        s_YajiData.StretchTo(_bowl.Position + GuideLength * Vector3.UnitY);
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        StopWater();
    }

    /// <summary>The last mould stays where it is filled.</summary>
    protected override SceneObject[] Pictured => IsOver ? [_others.Object, _mould] : [Done > 0 ? _others.Object : _mould];

    MOVE_DRAIN_PUT_ BringFirst()
    {
        if (s_IngredMove == null)
        {
            _mould.Active = true;
            BringMould();
            return PRE_ITEM_IN;
        }

        if (!s_IngredMove.Get_End()) return PRE_ITEM_IN;
        ReleaseMove();
        if (s_GameData.p_StartFallIngred == null) return COMMAND;
        MG_IngredName.SetIngredName_RecpeTbl();
        return PRE_INGRED_IN;
    }

    void SetIngredModel()
    {
        _filling = s_GameData.p_MainIngredData();
        _filling.Object.SetParent(_mould);
        _filling.Object.At(0, 0, 0);
        if (!s_GameData.IsStartIngredInside) return;
        var first = s_GameData.p_StartFallIngred!();
        first.SetParent(_filling.Object);
        first.At(0, _filling.Floor, 0);
    }
}
