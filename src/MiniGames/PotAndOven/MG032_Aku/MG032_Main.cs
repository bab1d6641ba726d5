/*
 * Sets up the skimming game and plays its intro. Load fetches what the dish needs, InitSet puts
 * out the items, and StartSet fixes the goal and creates the trail, meter, guide and effects.
 * PreMainFunc then moves m_iProc from Curtain through Rise and Sugar to Playing, and returns true
 * once play may begin. FillPot, Simmer and FinishIntro do the work at each change and return the
 * step that follows. Simmer relies on the smoke from StartSet, and FinishIntro on the lump that
 * Simmer has made.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG032.MG032_Main.Proc;

namespace Kelu.MiniGames.MG032;

enum Tip { Circle, Long, Rim, Spilt }

/// <summary>"Aku" is the foam that rises from beans and meat.</summary>
enum _MG032_PARA_DEF { _000, _001 }

/// <summary>
/// Skimming a simmering pot: lumps of foam drift to the rim, and a loop drawn around one takes it out. Too many at the rim boil
/// over. This file sets the stage and runs the intro.
/// </summary>
sealed partial class MG032_Main : CookingGame
{
    /// <summary>
    /// The intro uses the first three in this order. Curtain is 0, so a new component starts there
    /// without being told.
    /// </summary>
    internal enum Proc { Curtain, Rise, Sugar, Playing = 10, Complete = 80, Sparkle, End = 99 }

    const int c_iClearCntMax = 40, c_iClearCntMax_Easy = 30, c_iClearCntMax_Hard = 60, c_fTimeLimit = 2820;
    const float c_fLen_TouchDisp = 300, c_fFrm_WaitAppName = 90, c_fFrm_AppKira = 90;

    /// <summary>A loop of the guide's size must fit into the trail.</summary>
    const float CircleSize = 1.12f;

    const SE c_seOver = SE.SE_KYOTSU_FUKIKOBORERU, c_seBoil = SE.SE_KYOTSU_LOOP_NIRU_KYOU;
    const string PotItem = "MENU_GameSelect_nabe00";

    static readonly Vector3 c_vec3Pos_PtBubble = new(0, 7, 0), c_vec3Pos_InstAdjust = new(0, 7, 0);
    static readonly Vector3 c_vec3Pos_InstHide = new(0, 7, -100), c_vec3Pos_InIngred = new(-5, 20, 0);
    static readonly Vector3 c_vec3ItemPosition = new(74.04176f, 30, -35);

    /// <summary>
    /// Has to be set before InitSet, which puts the pot's item on it.
    /// </summary>
    public SceneObject m_objPot = null!;

    /// <summary>The template of a lump.</summary>
    public SceneObject m_resAku01 = null!;

    public MG032_Ingred Contents = null!;
    public MG032_Aku_00 RimPatch = null!;
    public MG032_Suimen Surface = null!;
    public ScumBowl Bowl = null!;

    /// <summary>Lies over the liquid; a loop is measured on it.</summary>
    public SceneObject m_objLinkedTpCollider = null!;

    /// <summary>
    /// _sugar stays null unless dish _000 is chosen, and that alone decides whether the intro has a
    /// pouring step.
    /// </summary>
    SceneObject? _foodItem, _sugar;
    MG_Meter _progress = null!;
    MG_Line _circle = null!;
    qzTouchDisp _trail = null!;
    eff_PT_LightEx _light = null!;
    eff_PT_MGNormalSmoke _smoke = null!;
    eff_PT_AreaKira _sparkle = null!;
    /// <summary>
    /// Stays null for a dish without sugar, which the Sugar step takes as already poured.
    /// </summary>
    MG_InIngredAnim? _container;
    float m_fCounter;

    public Proc m_iProc { get; private set; }

    /// <summary>What is in the pot.</summary>
    public static _MG032_PARA_DEF ChosenDish() => (_MG032_PARA_DEF)VariantUpTo((int)_MG032_PARA_DEF._001);

    protected override void Load()
    {
        // The sugar is fetched for dish _000 only. Simmer later tests for null instead of asking
        // for the dish again.
        if (ChosenDish() == _MG032_PARA_DEF._000) _sugar = MG_InIngredAnim.Load(IN_INGRED_TYPE.ingred_in_04_00_Sugar);
        MG032_Aku_01.LoadSe();
        SoundManager.loadSE(c_seBoil);
        _progress = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        _light = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.ORANGE_00);
    }

    protected override void InitSet()
    {
        _foodItem = PutOutItem(ItemName((int)ChosenDish()), c_vec3ItemPosition);
        PutOutItem(PotItem, m_objPot);
    }

    protected override void StartSet()
    {
        // The goal must be known before the meter is set up below, since it is the meter's
        // maximum: 30 on easy, 60 on hard and 40 otherwise.
        m_iClearCntMax = keluGameInfo.GET_MG_RANK() switch
        {
            MG_RANK_DEF.EASY => c_iClearCntMax_Easy,
            MG_RANK_DEF.HARD => c_iClearCntMax_Hard,
            _ => c_iClearCntMax,
        };
        _trail = qzTouchDisp.SetTask(Object, qzTouchDisp.Load(), 0, c_fLen_TouchDisp);
        _trail.SetTouchOff(true);
        _progress.SetMaxAndBlink(m_iClearCntMax);
        _progress.SetTarget(0, ProgressMode);
        _circle = MG_Line.EntryWithObject(m_objMainParent, MG_LINE_PAT_CIRCLE);
        // The guide starts 100 units away along z, at the height of 7 that c_vec3Pos_InstAdjust
        // also has.
        _circle.Line360_3D(m_objMainParent.Position + c_vec3Pos_InstHide, MG_LINE_PAT_CIRCLE, Vector3.Zero);
        // The loop lies flat, so it grows by 1.12 along x and z, and y stays as it is.
        _circle.CellLineScale_Per(CircleSize, 1, CircleSize);
        _circle.Change(INST_OUT);
        _smoke = eff_PT_MGNormalSmoke.Entry(eff_PT_MGNormalSmoke.Load()!, m_objMainParent, new(0, 9, -11),
            _EFF_MG_NORMAL_SMOKE_MODE._TOOL_NABE_00_00);
        _smoke.SetUseSingleSmoke(false);
        _sparkle = eff_PT_AreaKira.Entry(eff_PT_Common.LoadCustomEffect(pPT_PT_AreaKira), m_objMainParent2D, Vector3.Zero)!;
        TimeSystem.setLimit(c_fTimeLimit);
    }

    protected override bool PreMainFunc()
    {
        // Makes at most one change per call, and a step whose condition fails stays. In Rise the
        // order of the two tests matters: the 90 frames are counted only once Contents.IsWait
        // holds, so the other way round they would run while the food is still moving. In Sugar a
        // missing container passes at once, and otherwise its animation has to end.
        m_iProc = m_iProc switch
        {
            Curtain when HasArrived(_foodItem) => FillPot(),
            Rise when Contents.IsWait && FrameCounter.Reaches(ref m_fCounter, c_fFrm_WaitAppName) => Simmer(),
            Sugar when _container is not { } container || container.IsEnd() => FinishIntro(),
            _ => m_iProc,
        };
        return m_iProc == Playing;
    }

    protected override SceneObject[] Pictured => [m_objPot, Contents.Object];

    Proc FillPot()
    {
        // Liquid and food are shown together, before Rise starts asking Contents whether it has
        // come to rest.
        Surface.Object.Active = Contents.Object.Active = true;
        MG_IngredName.SetIngredName_RecpeTbl();
        return Rise;
    }

    Proc Simmer()
    {
        _smoke.SetStart();
        keluKitchen.Get_SwitchComponent()!.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_MIDDLE);
        SoundManager.playLoopSE(c_seBoil);
        // The first lump is made now but kept hidden and disabled during the pouring. FinishIntro
        // only makes its object active; Enabled is still false then.
        _first = NewLump();
        _first.Enabled = _first.Object.Active = false;
        effPT_Bubble_EX.Entry(effPT_Bubble_EX.Load(eEFF_BUBBLE_TYPE._COM_00_00), m_objMainParent, eEFF_BUBBLE_TYPE._COM_00_00,
            eEFF_BUBBLE_COLOR.DEF, eEFF_BUBBLE_MOVE_PAT.DEF, c_vec3Pos_PtBubble, false);
        // Returns Sugar even without sugar, so that both dishes leave the intro through
        // FinishIntro. Whatever both need has to stand above this line.
        if (_sugar == null) return Sugar;

        // The container appears 20 above the stage's origin and 5 to the side.
        _container = MG_InIngredAnim.Entry(_sugar, m_objMainParent.Position + c_vec3Pos_InIngred)!;
        _container.SetSimulationSpace(isLocal: true);
        _container.Set_ParticleSortingLayer();
        // Called a second time, after FillPot, and only if there is sugar to pour.
        MG_IngredName.SetIngredName_RecpeTbl();
        return Sugar;
    }

    Proc FinishIntro()
    {
        // Reached only when the container is missing or its animation has ended, so releasing it
        // cuts nothing short.
        _container?.Release();
        _first!.Object.Active = true;
        return Playing;
    }
}
