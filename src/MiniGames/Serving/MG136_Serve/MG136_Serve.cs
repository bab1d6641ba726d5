using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG136;

enum Tip { Dip, Enough, More, Spilt }

/// <summary>
/// Serving curry: each plate shows how much it wants. The deeper the ladle is dipped into the pot, the more it takes, and serves
/// once it is let go. This file sets the stage.
/// </summary>
sealed partial class MG136_Serve : CookingGame
{
    public const int CLEAR_MAX = 5;

    /// <summary>The largest scoop, and the largest wish.</summary>
    public const int SERVE_KIND_NUM = 3;

    const string s_MENUGameSelectName_Dish = "MENU_GameSelect_dish_19_10";

    static readonly Vector3 BASE_INGRED_POS = new(14, 0, 0), Downwards = new(90, 0, 0);

    /// <summary>The holders of pot, ladle and plate, which has its rice.</summary>
    public SceneObject p_NabeObj = null!, p_OtamaObj = null!, p_Ingred = null!;
    public int p_TimeLimit;

    Camera p_Camera = null!;
    SceneObject p_Part_Maru = null!, p_GushaData = null!, p_KiraParticle = null!;
    SceneObject? p_IngredMoveData, s_objTool_Bowl_MENU;
    SceneObject[] p_OtamaObj_Ingred = [];
    Liquid _curry = null!;
    LiquidStream _stream = null!;
    MG136_Serve_Ingred s_IngredTask = null!;

    /// <summary>Out of sight, the last plate that was served right.</summary>
    MG136_Serve_Ingred _served = null!;

    MG_IngredMove? s_IngredMove, _ladleMove;
    MG_Line s_YajiTask = null!;

    protected override SceneObject[] Pictured => [Done > 0 ? _served.Object : p_Ingred];

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_YajiTask = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_DRAG).When(() => CanScoop);
        p_Part_Maru = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        p_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        p_IngredMoveData = MG_IngredMove.Load();
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        var pot = Tool_Common.Load(eRES_TOOL_COMMON.tool_nabe_00_00)!.Copy(p_NabeObj).At(0, 0, 0);
        _curry = Curry.FillPot(pot, p_OtamaObj);
        var steam = eff_PT_Smoke_00.GetComponentSub(eff_PT_Common.LoadCustomEffect(pPT_Smoke_00)!.Copy(p_NabeObj).At(0, 8, -4))!;
        steam.SetParticlePower(_ePPT_SMOKE_00_TYPE_DEF._ePPT_SMOKE_00_TYPE_WHITE, 1);
        steam.SetParticlePower(_ePPT_SMOKE_00_TYPE_DEF._ePPT_SMOKE_00_TYPE_BLACK, 0);

        var ladle = HeldLadle.Build(p_OtamaObj, Tool_Common.Load(eRES_TOOL_COMMON.tool_otama_00_03)!);
        ladle.SetActive_BoxCollider(true);
        p_OtamaObj_Ingred = [.. Enumerable.Range(1, SERVE_KIND_NUM).Select(units => Curry.InLadle(ladle.GetFoodPos_01(), units))];
        _stream = LiquidStream.Build(ladle.GetFoodPos_00(), Curry.Look);

        Tool_Common.Load(eRES_TOOL_COMMON.tool_dish_19_00)!.Copy(p_Ingred).At(0, 0, 0);
        s_IngredTask = p_Ingred.Add(new MG136_Serve_Ingred
        {
            p_IngredObj_Main = CurryPool.Build(p_Ingred, Curry.Look.Color),
            p_IngredObj_Shadow = CurryPool.Build(p_Ingred, Palette.Tangerine.Lighter(0.2f)),
        });
        _served = p_Ingred.Copy(Object).At(BASE_INGRED_POS).Hidden().Get<MG136_Serve_Ingred>()!;
        p_Ingred.At(BASE_INGRED_POS + MG_IngredMove.MOVE_WIDTH * Vector3.UnitX);
        MG_Count.SetInit(CLEAR_MAX);

        s_objTool_Bowl_MENU = PutOutItem(ItemName(keluGameInfo.MG_GET_GAMEPARANUM()), p_NabeObj);
        PutOutItem(s_MENUGameSelectName_Dish, BASE_INGRED_POS);
        p_OtamaObj.Active = false;
    }

    protected override void StartSet() => TimeSystem.setLimit(p_TimeLimit);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(s_objTool_Bowl_MENU)) return false;
        if (s_IngredMove == null)
        {
            p_OtamaObj.Active = true;
            _ladleMove = MG_IngredMove.Entry(p_OtamaObj, eINGRED_MOVE_MODE.IN);
            BringDish();
        }

        if (!s_IngredMove!.Get_End() || !_ladleMove!.Get_End()) return false;
        _ladleMove.Release();
        ReleaseMove();
        return true;
    }

    protected override void JustStart()
    {
        s_YajiTask.Line360_MdlFollow_3D(p_OtamaObj, MG_LINE_PAT_NO.MG_LINE_PAT_DRAG, Downwards);
        Invite();
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        s_IngredTask.SetBlinkAnim(false);
        s_IngredTask.SetIngredShadow(0);
    }

    /// <summary>A plate with a new wish slides in.</summary>
    void BringDish()
    {
        s_IngredTask.SetBlinkAnim(true);
        p_Ingred.At(BASE_INGRED_POS);
        MoveDish(eINGRED_MOVE_MODE.IN, null, -MG_IngredMove.MOVE_WIDTH);
    }

    void MoveDish(eINGRED_MOVE_MODE mode, SceneObject? effect, float width) =>
        s_IngredMove = MG_IngredMove.Entry(p_Ingred, mode, effect, width, in_fHeight: 0, changeAt: p_Ingred.Position);

    void ReleaseMove()
    {
        s_IngredMove!.Release();
        s_IngredMove = null;
    }

    /// <summary>The arrow reaches as deep as the ladle must go, from wherever that is now. Hidden, it hasn't followed.</summary>
    void PointDown()
    {
        int missing = s_IngredTask.s_AnsIngredNum - s_IngredTask.s_NowIngredNum;
        s_YajiTask.Move_Scale(p_OtamaObj.Position);
        s_YajiTask.StretchTo(p_OtamaObj.Position.WithY(m_objMainParent.Position.Y + DepthFor(missing)));
    }

    void Invite()
    {
        PointDown();
        s_IngredTask.SetBlinkAnimStart();
    }
}
