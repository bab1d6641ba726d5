using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG295;

enum Tip { Spin, Hold, LetGo, Stopped, TooFast, Splat }

/// <summary>
/// Icing a cake's side: drags spin the turntable, and a knife that is held to the cake spreads cream on all that passes. Each
/// spin gives each part one layer. A cake that is pushed too often at full speed takes off.
/// </summary>
sealed partial class MG295_Main : CookingGame
{
    public const int c_iIngredMax = 18;

    const int c_fTimeLimit = 960;

    public SceneObject m_resIngredBase = null!;

    /// <summary>Where a drag that spins the table may begin.</summary>
    public SceneObject m_objLinkedTpCollider = null!;

    public MG295_PaintTool m_cmpLinkedPaintTool = null!;
    public eff_PT_AreaKira m_cmpLinkedAreaKira = null!;

    SceneObject m_resBicha = null!, m_resEfGusha = null!, m_resEfBuru = null!, m_resEfMove = null!;
    SceneObject m_objIngredBase = null!, _table = null!;
    SceneObject? _item;
    MG295_Ingred[] m_cmpIngreds = [];
    MG_Meter m_cmpLinkedMGMeter = null!;
    task_ModelRolling m_cmpRoll = null!;
    task_ModelTpNearest m_cmpModelNearest = null!;
    MG_Line m_cmpLinkedMGLine_Roll = null!, m_cmpLinkedMGLine_Touch = null!;

    int m_iClearCount;

    /// <summary>Layers of cream, on all parts together.</summary>
    public override int Done => m_iClearCount;

    protected override int Goal => c_iIngredMax * MG295_Ingred.c_iPaintLvMax;

    protected override bool IsBusy => m_iProc is not (Step.Wait or Step.WaitRollInput or Step.End);

    protected override void Load()
    {
        VariantUpTo(1);
        m_resBicha = MG_RecoveryWipe.Load(BICHA_TYPE_.B24)!;
        m_resEfGusha = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        m_resEfBuru = eff_PT_Common.LoadCustomEffect(pPT_EF_BuruBuru)!;
        m_resEfMove = eff_PT_Common.LoadEfSprite(eRES_EFF_EFS.EFS_move_00_00)!;
        m_cmpLinkedMGMeter = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        SoundManager.loadSE(c_seSpread);
    }

    protected override void InitSet()
    {
        var table = tool_table_08.Entry(Tool_Common.Load(eRES_TOOL_COMMON.tool_table_08)!, m_objMainParent, Vector3.Zero);
        _table = table.Object;
        m_objIngredBase = m_resIngredBase.Copy(table.GetDishObject()).At(c_vec3BasePosition);
        m_cmpIngreds = [.. m_objIngredBase.GetAllInTree<MG295_Ingred>()];
        _item = PutOutItem(ItemName(keluGameInfo.MG_GET_GAMEPARANUM()), _table);
        m_cmpRoll = task_ModelRolling.Entry(table.GetDishObject(), 1);
    }

    protected override void StartSet()
    {
        m_cmpModelNearest = task_ModelTpNearest.Entry(SceneCameras.Main, Object);
        foreach (var part in m_cmpIngreds) m_cmpModelNearest.AddObject(part.Object);
        m_cmpLinkedMGMeter.SetMaxAndBlink(Goal);
        m_cmpLinkedMGMeter.Set(0, 0);
        m_cmpLinkedMGLine_Roll = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_SLIDE_CURVE)
            .When(() => !IsBusy && !_isFast)
            .PaleWhen(() => m_iProc == Step.WaitRollInput);
        m_cmpLinkedMGLine_Touch = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_PRESS)
            .When(() => m_iProc == Step.Wait && !m_bFirstTouch && _isFast);
        TimeSystem.setLimit(c_fTimeLimit);
    }

    protected override bool PreMainFunc() => Menu_GameSelect_Item.IsObjItem_End(_item);

    protected override void JustStart()
    {
        m_cmpLinkedMGLine_Touch.Line3D(m_objMainParent.Position + c_vec3Pos_InstTouch);
        m_cmpLinkedMGLine_Roll.Line360_3D(
            m_objMainParent.Position + c_vec3Pos_InstRoll, MG_LINE_PAT_NO.MG_LINE_PAT_SLIDE_CURVE, c_vec3Rot_InstRoll);
        m_cmpLinkedMGLine_Roll.CellLineScale_Per(c_vec3Scl_InstRoll.X, c_vec3Scl_InstRoll.Y, c_vec3Scl_InstRoll.Z);
    }

    protected override void Play()
    {
        m_iProc = RunStep();
        _isFast = SpeedShare > (!_isFast ? EnoughSpeed : m_bFirstTouch ? SpentSpeed : FadingSpeed);
        CalcScore();
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        m_cmpLinkedPaintTool.SetAppPaintTool(false);
    }

    protected override SceneObject[] Pictured => [_table];

    void CalcScore()
    {
        m_iClearCount = 0;
        foreach (var part in m_cmpIngreds) m_iClearCount += part.m_iPaintLevel;
        m_cmpLinkedMGMeter.Set(m_iClearCount, 0);
    }
}
