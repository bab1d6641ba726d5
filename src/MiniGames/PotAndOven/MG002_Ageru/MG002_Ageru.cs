using static Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG002;

enum Tip { Fry, Cook, TakeOut, Serve, Cool, TooEarly, Burnt, Dropped }

/// <summary>
/// Deep-frying: pieces are dragged into the oil, and out of it onto the other tray while they are golden. The more of them are in
/// it, the cooler the oil. This file sets the stage; <see cref="MG002_Ageru_Sub"/> keeps the state, and each piece judges itself.
/// </summary>
sealed class MG002_Ageru : CookingGame
{
    /// <summary>The height of the oil.</summary>
    public const float SUIMEN_Y = 11.50831f;

    const float FRAME_SUIMEN_MOVE = 40, FRAME_BAT_MOVE = 30, BAT_Z = 9, F_METER_SCA = 0.3f;
    const float OilLevel = 0.84f;
    const string PotItem = "MENU_GameSelect_nabe00";

    /// <summary>Clear of the caption.</summary>
    static readonly Vector3 VEC_POS_METER = new(-220, -222, 0);

    public SceneObject m_objNabeOya = null!;
    public MG002_Ageru_Sub Sub = null!;

    SceneObject? _trayItem, _potItem;
    Liquid _oil = null!;
    SceneObject _depth = null!;
    float m_fFrame;
    bool _isIntroUnderWay;

    public Tip? Advice => Sub.Advice;

    public override int Done => Sub.m_iFoodSuccessCnt;

    protected override int Goal => Sub.m_listFood.Count;

    protected override bool IsBusy => Sub.m_listFood.Exists(static food => food.IsLetGo);

    protected override bool IsOver => Sub.AreAllJudged;

    /// <summary>What has been served, or else what there is to fry.</summary>
    protected override SceneObject[] Pictured => Done > 0
        ? [Sub.ServingTray, .. Sub.Pieces(static food => food.IsEnd_OK())]
        : [Sub.RawTray, m_objNabeOya, .. Sub.Pieces(static food => food.IsRaw || food.IsFrying || food.IsEnd_NG())];

    /// <summary>The chosen variant.</summary>
    public static int getGameParamNo() => VariantUpTo(MG002_AgeruTbl.s_strMG002Tbl.Length - 1);

    protected override void Load()
    {
        MG_Count.Load(m_objMainParent2D);
        SoundManager.loadSE(SE.SE_AGERU_LOOP_AGERU);
    }

    protected override void InitSet()
    {
        var surface = Tool_Common.Load(tool_nabe_suimen_00a)!.Copy(m_objNabeOya).At(0, Stove.PanHeight, 0);
        _oil = surface.GetInTree<Liquid>()!;
        _oil.Fill = 0;
        Sub.Oil = _oil;
        _depth = Liquid.Deepen(surface, Tools.Pot, OilLevel, Palette.Oil).Hidden();

        var data = MG002_AgeruTbl.s_strMG002Tbl[getGameParamNo()];
        _trayItem = PutOutItem($"MENU_GameSelect_002_{(int)data.m_eGameMode - 1:00}", Sub.Object);
        _potItem = PutOutItem(PotItem, m_objNabeOya);
        Sub.m_compMeter22_00 = HeatMeter(data.GetFoodMax());
        MG_Count.SetInit(data.GetFoodMax());
    }

    protected override void StartSet()
    {
        keluKitchen.Get_SwitchComponent()!.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_MIDDLE);
        TimeSystem.setLimit(MG002_AgeruTbl.s_strMG002Tbl[getGameParamNo()].m_sTime);
    }

    /// <summary>The pot fills with oil, and the second tray comes.</summary>
    protected override bool PreMainFunc()
    {
        if (!HasArrived(_trayItem) || !Menu_GameSelect_Item.IsObjItem_End(_potItem))
            return false;

        if (!_isIntroUnderWay)
        {
            var tray = Sub.ServingTray;
            task_ModelCircleJump.Entry(tray, tray.LocalPosition.WithZ(BAT_Z), 0, FRAME_BAT_MOVE, in_bAutoRelease: true);
            _isIntroUnderWay = true;
        }

        bool isOver = FrameCounter.Reaches(ref m_fFrame, FRAME_SUIMEN_MOVE);
        float share = isOver ? 1 : Maths.Sin(90 * m_fFrame / FRAME_SUIMEN_MOVE);
        _oil.Fill = OilLevel * share;
        _depth.At(0, (1 - share) * Tools.Pot.Hollow!.Floor, 0).Scaled(1, share, 1).Active = true;
        return isOver;
    }

    protected override void JustStart() => Sub.m_bStrat = true;

    /// <summary>Full while few pieces cook; each one takes a part of it away.</summary>
    MG_Meter HeatMeter(int most)
    {
        var (x, y, z) = (VEC_POS_METER.X, VEC_POS_METER.Y, VEC_POS_METER.Z);
        var meter = MG_Meter.EntryScale(eSYS_LAYER_DEF.eL_2D_COM, MG_Meter.Load(eMeterNo.MG_Meter_22_00),
            MG_METER_PAT_NO.MG_METER_PAT_9, most, 0, x, y, z, MG_Meter.METER_FADE_DEF, F_METER_SCA, blinkF: true);
        meter.Object.SetParent(m_objMainParent2D);
        meter.UseMeterIcon();
        meter.SetMaxAndBlink(most);
        var (fast, normal) = MG002_Ageru_Sub.Crowds(most);
        meter.SetYellow((most - normal - 0.5f) / most, (normal - fast + 0.5f) / most);
        meter.SetBlue((most - fast - 0.5f) / most, (fast + 0.5f) / most);
        meter.SetTarget(most, 0);
        return meter;
    }
}
