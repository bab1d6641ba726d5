/*
 * Prepares the boiling game and brings it to the point where the player's counting can start. Load
 * picks the variant's template and fetches effects and sound, InitSet sets out the arrow, pot,
 * water and basket, and StartSet creates the smoke that Boil later starts. PreMainFunc drops the
 * first portion and returns true once it is in and the water boils; m_iProc carries the progress
 * between its calls. JustStart sets the watch going.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.MiniGames.MG071.MG071_Main.Proc;

namespace Kelu.MiniGames.MG071;

enum Tip { Count, GoOn, Good, TooSoon, TooLate }

/// <summary>
/// Boiling for just as long as it takes: a stopwatch counts down and vanishes, and the player counts on and sends the basket into
/// the pot at zero. This file sets the stage.
/// </summary>
sealed partial class MG071_Main : MiniGame
{
    const int c_fTimeLimit = 10800;
    const string PotItem = "MENU_GameSelect_nabe00";
    const SE c_seSugoi = SE.SE_BOUNAS_SHUTOKU, c_seYakuLoop_Kyo = SE.SE_KYOTSU_LOOP_NIRU_KYOU;

    static readonly Vector3 c_vec3EfBubblePosition = new(0, 7, 0);
    static readonly Vector3 c_vec3Pos_Yaji = new(-15, 15, 0), c_vec3Rot_Yaji = new(0, 90, 0);
    static readonly Vector3 c_vec3ItemPosition = new(74.04176f, 50, 0), c_vec3ToolPosition_pan = new(74.04176f, 4.3f, 0);

    /// <summary>By variant, the template of a portion.</summary>
    public SceneObject[] m_resPfbIngreds = [];

    SceneObject m_resIngred = null!, m_resTimeWatch = null!, m_resEfGood = null!, m_resEfBad = null!, m_resPtShibuki = null!;
    SceneObject m_objNabe = null!;
    MG071_Nabe m_cmpToolNabe = null!;
    MG071_Reserver m_cmpToolReserver = null!;
    MG_Line m_cmpLinkedYaji = null!;
    eff_PT_MGNormalSmoke m_cmpLinkedMGNormalSmoke = null!;

    protected override int GameStatusFlag => GAME_COMMON_TASK_TBL.F_GAME_STATUS_NO_TIMER;

    /// <summary>
    /// Asked for afresh at each use and may be null, in which case the burner is left out.
    /// </summary>
    static task_KitchenSwitch? m_cmpLinkedConroSwitch => keluKitchen.Get_SwitchComponent();

    protected override void Load()
    {
        // m_resPfbIngreds starts out empty and must be filled before Load; its last index is the
        // upper bound for the variant.
        m_resIngred = m_resPfbIngreds[VariantUpTo(m_resPfbIngreds.Length - 1)];
        m_resTimeWatch = task_TimeWatch.Load();
        m_resEfGood = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        m_resEfBad = eff_PT_Common.LoadCustomEffect(pPT_NG_SMOKE_00_00)!;
        m_resPtShibuki = effPT_Sibuki_EX.Load(eEFF_SIBUKI_TYPE._07_00)!;
        MG_Count.Load(m_objMainParent2D);
        SoundManager.loadSE(c_seYakuLoop_Kyo);
    }

    protected override void InitSet()
    {
        // The burner stays off until Boil turns it to the maximum.
        m_cmpLinkedConroSwitch?.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_NONE);
        m_cmpLinkedYaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S);
        m_cmpLinkedYaji.Line360_3D(m_objMainParent.Position + c_vec3Pos_Yaji, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S, c_vec3Rot_Yaji);
        m_cmpLinkedYaji.Change(INST_CHANGE_COMMAND.INST_OUT);

        m_objNabe = Tool_Common.Load(eRES_TOOL_COMMON.tool_nabe_00_00)!.Copy(m_objMainParent);
        var surface = Tool_Common.Load(eRES_TOOL_COMMON.tool_nabe_suimen_03a_02)!.Copy(m_objNabe).GetInTree<Liquid>()!;
        surface.Object.Get<Animator>()!.Enabled = false;
        surface.Object.NeverShaded();
        m_cmpToolNabe = m_objNabe.Add(new MG071_Nabe { Water = surface });
        m_objNabe.Add(new RoomWith());
        // The arrow must already exist, since BuildBasket hands it to the basket.
        m_cmpToolReserver = BuildBasket();

        PutOutItem(ItemName(keluGameInfo.MG_GET_GAMEPARANUM()), c_vec3ItemPosition);
        // Pot and basket travel as one item with two slots, and both are put in before it is run.
        var pot = Menu_GameSelect_Item.EntryObjItem(PotItem, 2, Menu_GameSelect_Item.LoadObjItem(PotItem));
        Menu_GameSelect_Item.SetObjItem_Start(pot, 0, m_objNabe);
        Menu_GameSelect_Item.SetObjItem_Start(pot, 1, m_cmpToolReserver.Object);
        Menu_GameSelect_Item.RunObjItem(pot, c_vec3ToolPosition_pan);
        // ResultSet grades against the same c_iPlayNum, so the two must stay in step.
        MG_Count.SetInit(c_iPlayNum);
    }

    protected override void StartSet()
    {
        m_cmpLinkedMGNormalSmoke = eff_PT_MGNormalSmoke.Entry(
            eff_PT_MGNormalSmoke.Load()!, m_objMainParent, Vector3.Zero, _EFF_MG_NORMAL_SMOKE_MODE._TOOL_NABE_00_00);
        m_cmpLinkedMGNormalSmoke.SetUseSingleSmoke(false);
        TimeSystem.setLimit(c_fTimeLimit);
    }

    /// <summary>The pot fills with water, the first portion falls in, and the water boils up.</summary>
    protected override bool PreMainFunc()
    {
        // m_iProc lets the portion drop just once, and not before the curtain rests and the pot is
        // active.
        if (m_iProc == PreEntryIngred && IsCurtainAtRest && m_objNabe.Active)
        {
            DropIngred();
            m_cmpToolNabe.SetProcWaterFloat();
            m_iProc = PreWaitIngredIn;
        }
        // The step is tested first, so m_cmpIngred is not touched here before DropIngred has run.
        if (m_iProc != PreWaitIngredIn || !m_cmpIngred.IsWait) return false;

        // Boil starts a loop sound and bubbles, so it belongs in the call that returns true; run
        // during the wait, it would start them again and again.
        Boil();
        return true;
    }

    protected override void JustStart()
    {
        m_cmpLinkedYaji.setIcon_3D(0, 35, 0, 0);
        StartWatch();
    }

    protected override void ResultSet() => _GameMainCommon.GameResult(Grades.ByHalf(MG_Count.getMgCntMaru(), c_iPlayNum));

    /// <summary>
    /// While the portion lies in the basket, the picture takes the basket with it; otherwise the
    /// portion alone.
    /// </summary>
    protected override SceneObject[] Pictured =>
        [m_cmpIngred.Object.IsWithin(m_cmpToolReserver.Object) ? m_cmpToolReserver.Object : m_cmpIngred.Object];

    MG071_Reserver BuildBasket()
    {
        // The trigger box added next runs from -11 to 29 along z, so it reaches much further to
        // one side, where the handle is.
        var basket = new SceneObject(nameof(MG071_Reserver), m_objMainParent).AsMover();
        // It can be taken by its handle, too.
        basket.Add(new BoxCollider { Center = new(0, 5, 9), Size = new(22, 10, 40), IsTrigger = true });
        var model = Tool_Common.Load(eRES_TOOL_COMMON.tool_zaru_02)!.Copy(basket);
        return basket.Add(new MG071_Reserver { m_cmpYaji = m_cmpLinkedYaji, Model = model });
    }

    void Boil()
    {
        // The portion must have been dropped and StartSet must have made the smoke before this
        // runs.
        m_cmpIngred.Shakes = true;
        m_cmpToolNabe.Boil();
        m_cmpLinkedConroSwitch?.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_MAXIMUM);
        SoundManager.playLoopSE(c_seYakuLoop_Kyo);
        m_cmpLinkedMGNormalSmoke.SetStart();
        effPT_Bubble_EX.Entry(effPT_Bubble_EX.Load(eEFF_BUBBLE_TYPE._COM_00_00), m_objMainParent, eEFF_BUBBLE_TYPE._COM_00_00,
            eEFF_BUBBLE_COLOR.DEF, eEFF_BUBBLE_MOVE_PAT.DEF, c_vec3EfBubblePosition, false);
        MG_IngredName.SetIngredName_RecpeTbl();
    }
}
