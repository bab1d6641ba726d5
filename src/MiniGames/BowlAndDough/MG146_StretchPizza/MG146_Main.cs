/*
 * Prepares the tossing game and tells the base class how it stands. Load fetches the resources,
 * InitSet makes hand and pizza from them, and StartSet adds arrows and meters and initializes the
 * pizza, so they have to run in this order. PreMainFunc then holds the start back until the
 * entrance is over and both hand and pizza roll, and JustStart asks for the first stirring. The
 * step m_iProc links all this: it opens the game and, at End, closes it. The score is the pizza's
 * own spread, so no second count is kept.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG146.MG146_PROC;

namespace Kelu.MiniGames.MG146;

enum Tip { Spin, SameWay, Charge, LetGo, Again, Early, Late, TooSoon, TooSlow, Ceiling }

/// <summary>
/// Tossing pizza dough: stirring makes it spin, and gathers strength for a toss. A good toss stretches it, and a swipe as it
/// lands does so again. Too strong a toss ends in the ceiling. This file sets the stage.
/// </summary>
sealed partial class MG146_Main : CookingGame
{
    const int c_fTimeLimit = 1440;
    const int c_iJumpOkCntMax = 4;
    const int c_iMax_Meter_10_00 = 30;
    const float c_fScl_Meter_10_00 = 2;

    static readonly Vector3 c_vec3Pos_Pizza = new(0, 60, 0), c_vec3Scl_Pizza = new(0.25f, 0.5f, 0.25f);
    static readonly Vector3 c_vec3Pos_Hand = new(1.6f, -10, 0), c_vec3Pos_Meter_10_00 = new(-300, 0, 0);
    static readonly Vector3 c_vec3Rot_InstRoll = new(5, 0, 0), c_vec3Rot_InstS = new(-90, -180, 0);

    /// <summary>
    /// The scene has to fill both before InitSet runs, which makes the pizza from them.
    /// </summary>
    public SceneObject m_resIngred = null!, m_resWind = null!;

    SceneObject m_resPtSmoke = null!, m_resEfGood = null!, m_resEfBuruBuru = null!, m_resCircleKira = null!;
    SceneObject m_resHand = null!, m_resHandAnim = null!;
    SceneObject? _item;
    Camera m_objCamera3D = null!;
    MG_Line m_cmpLinkedYaji_Roll = null!, m_cmpLinkedYaji_S = null!, m_cmpLinkedYaji_Tmg00 = null!, m_cmpLinkedYaji_Tmg01 = null!;
    MG_Meter m_cmpLinkedMeter = null!, m_cmpLinkedMeterSpread = null!;
    eff_PT_CircleKira m_cmpLinkedCircleKira = null!;
    MG146_Hand m_cmpLinkedHand = null!;

    public MG146_Pizza m_cmpLinkedPizza { get; private set; } = null!;

    /// <summary>
    /// Fractions are dropped, so a spread of 14.9 counts as 14. Goal is cut in the same way.
    /// </summary>
    public override int Done => (int)m_cmpLinkedPizza.m_fSpreadPoint;

    protected override int Goal => (int)MG146_Pizza.c_fSpreadMax;

    /// <summary>
    /// Busy means that the player is asked for neither stirring nor a swipe, as while the dough
    /// flies. At End it is false, so that a finished game doesn't count as busy.
    /// </summary>
    protected override bool IsBusy => !IsStirringAsked && !IsSwipeAsked && m_iProc != End;

    protected override bool IsOver => m_iProc == End;

    /// <summary>
    /// Dough that has flown away gets BAD_ZERO, however far it was stretched before.
    /// </summary>
    protected override MINIGAMESCORE Grade => m_bFlyAway ? MINIGAMESCORE.BAD_ZERO : base.Grade;

    protected override void Load()
    {
        m_objCamera3D = qzModel_CameraMain.Get_clsCamera()!;
        m_resPtSmoke = effPT_Smoke_EX.Load(eEFF_SMOKE_TYPE._12_00)!;
        m_resEfGood = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        m_resEfBuruBuru = eff_PT_Common.LoadCustomEffect(pPT_EF_BuruBuru)!;
        m_resCircleKira = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        m_resHand = Hand_Common.Load(eKELU_HAND_FILE_NO.Hand_02)!;
        m_resHandAnim = Hand_Common.LoadAnim(eKELU_HAND_ANIM_NO.hand_02_MG146)!;
        MG146_Pizza.LoadSe();
        m_cmpLinkedMeterSpread = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        // The hand comes first because the pizza is given a part of it on entry.
        m_cmpLinkedHand = MG146_Hand.Entry(m_resHand, m_resHandAnim, m_objMainParent, c_vec3Pos_Hand);
        m_cmpLinkedPizza = MG146_Pizza.Entry(
            m_resIngred, m_objMainParent, c_vec3Pos_Pizza, c_vec3Scl_Pizza, m_cmpLinkedHand.GetLefth02(), m_resWind);
        // The item brings both in: the pizza takes its place 0 and the hand its place 1. It is
        // kept in a field because PreMainFunc asks when its run has ended.
        string name = ItemName(VariantUpTo(0));
        _item = Menu_GameSelect_Item.EntryObjItem(name, 2, Menu_GameSelect_Item.LoadObjItem(_Fenk_Folder.MGSELECT_ITEM + name));
        Menu_GameSelect_Item.SetObjItem_Start(_item, 0, m_cmpLinkedPizza.Object);
        Menu_GameSelect_Item.SetObjItem_Start(_item, 1, m_cmpLinkedHand.Object);
        Menu_GameSelect_Item.RunObjItem(_item, c_vec3Pos_Pizza);
    }

    protected override void StartSet()
    {
        m_cmpLinkedYaji_Roll = Arrow(MG_LINE_PAT_ROLL, c_vec3Rot_InstRoll);
        // Who circles more slowly doesn't make the dough spin.
        m_cmpLinkedYaji_Roll.Haste = 2;
        // The condition is a lambda, so CanLetGo is asked again while the game runs and not just
        // once here.
        m_cmpLinkedYaji_S = Arrow(MG_LINE_PAT_YAJI_S, c_vec3Rot_InstS).When(() => CanLetGo);
        m_cmpLinkedYaji_Tmg00 = Arrow(MG_LINE_PAT_YAJI_TMG_00, c_vec3Rot_InstS);
        m_cmpLinkedYaji_Tmg01 = Arrow(MG_LINE_PAT_YAJI_TMG_01, c_vec3Rot_InstS);
        m_cmpLinkedCircleKira = eff_PT_CircleKira.Entry(m_resCircleKira, null, 0, -50, 0, 150, 300, 30, 15, false)!;
        m_cmpLinkedCircleKira.Object.SetParent(m_objMainParent2D);
        m_cmpLinkedCircleKira.SetPosion(new(0, -50, 20));

        m_cmpLinkedMeter = MG_Meter.EntryScale(
            eSYS_LAYER_DEF.eL_2D_COM, MG_Meter.Load(eMeterNo.MG_Meter_10_00), MG_METER_PAT_NO.MG_METER_PAT_0,
            c_iMax_Meter_10_00, 0, 0, 0, 0, MG_Meter.METER_FADE_DEF, c_fScl_Meter_10_00, true);
        // The parent is set before the position, since a local position is measured from the
        // parent.
        m_cmpLinkedMeter.Object.SetParent(m_objMainParent2D);
        m_cmpLinkedMeter.Object.LocalPosition = c_vec3Pos_Meter_10_00;
        m_cmpLinkedMeter.SetMaxAndBlink(c_iMax_Meter_10_00, (int)c_fJumpPowMax, true);
        // Fading out in no time keeps the meter out of sight from the start.
        m_cmpLinkedMeter.FadeOut(0);
        m_cmpLinkedMeterSpread.SetMaxAndBlink((int)MG146_Pizza.c_fSpreadMax);

        // The second value is one part in c_iJumpOkCntMax, here 0.25.
        m_cmpLinkedPizza.Initialize(m_resPtSmoke, 1f / c_iJumpOkCntMax);
        keluKitchen.Set_TenjyoDisp();
        keluKitchen.Set_TenjyoInit();
        TimeSystem.setLimit(c_fTimeLimit);
    }

    protected override bool PreMainFunc()
    {
        // There is no return after this change, so a pizza and hand that already roll can start
        // the game in the same call.
        if (m_iProc == Pre00 && Menu_GameSelect_Item.IsObjItem_End(_item)) m_iProc = Pre01;
        if (m_iProc != Pre01 || !m_cmpLinkedPizza.IsRolling || !m_cmpLinkedHand.IsRolling) return false;

        // Leaving Pre01 makes the guard above fail from now on, so true is returned just once.
        m_iProc = Stir;
        return true;
    }

    protected override void JustStart()
    {
        AskForStirring();
        m_cmpLinkedHand.SetPause(false);
        m_cmpMoveCamera = qzMoveCamera.Entry_WatchModel(m_objCamera3D, m_cmpLinkedPizza.Object);
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        // LieDown runs first, as its result tells the hand how to sink.
        m_cmpLinkedHand.Sink(m_cmpLinkedPizza.LieDown());
    }

    protected override SceneObject[] Pictured => [m_cmpLinkedPizza.Dough.Object];

    /// <summary>From above, even if the camera has just followed the dough through the ceiling.</summary>
    protected override float? PictureAngle => 315;

    MG_Line Arrow(MG_LINE_PAT_NO pattern, Vector3 angles)
    {
        var arrow = MG_Line.EntryWithObject(Object, pattern);
        arrow.Line360_3D(Vector3.Zero, pattern, angles);
        // An arrow is sent out as soon as it is made, so none shows before the game asks for it.
        arrow.Change(INST_CHANGE_COMMAND.INST_OUT);
        return arrow;
    }
}
