using static Kelu.MiniGames.MG171.MG171_Main.Proc;

namespace Kelu.MiniGames.MG171;

enum Tip { Shake, Faster, Flick, Served, Lost, Boil }

/// <summary>
/// Draining noodles: a portion is lifted out of the pot, shaken dry up and down, and flicked into its bowl. This file sets the
/// stage.
/// </summary>
sealed partial class MG171_Main : CookingGame
{
    const int c_fTimeLimit = 2400, c_iClearCntMax = 5;
    const float c_fFrm_SuimenFloat = 30, LowLevel = 0.1f;
    const string PotItem = "MENU_GameSelect_nabe03";
    const SE c_seBoil = SE.SE_KYOTSU_LOOP_NIRU_KYOU;

    static readonly Vector3 c_vec3Pos_NormalSmoke = new(0, 16, 0), c_vec3EfBubblePosition = new(0, 13, 0);

    /// <summary>The templates of a portion, and of a bowl with one.</summary>
    public SceneObject m_resIngred = null!, m_resIngredSub = null!;

    /// <summary>The upright plane in which the strainer is shaken.</summary>
    public SceneObject m_objLinkedTpCollider = null!;

    SceneObject m_resTool_Yukiri = null!, m_resTool_Dish = null!, m_resPtKira = null!, m_objTool_Nabe = null!, _served = null!;
    SceneObject? _potItem;
    tool_nabe_suimen_Common m_cmpTool_Suimen = null!;
    Liquid _water = null!;
    eff_PT_MGNormalSmoke m_cmpNormalSmoke = null!;
    eff_PT_LightEx m_cmpLinkedLightEx = null!;
    MG_Line m_cmpLinkedMGLine_Swing = null!, m_cmpLinkedMGLine_Into = null!;
    float _waterLevel;

    public override int Done => MG_Count.getMgCntNow();

    protected override int Goal => c_iClearCntMax;

    protected override bool IsBusy => m_iProc is >= WaitThrowDirection and <= WaitFailureEscape;

    /// <summary>A portion that still boils is shown in its pot, and not in the flames.</summary>
    protected override SceneObject[] Pictured =>
        Done > 0 ? [_served]
        : m_cmpIngred.m_iProc <= MG171_Ingred.Proc.Into ? [m_objTool_Nabe, m_cmpTool_Suimen.Object, m_cmpIngred.Object]
        : [m_cmpIngred.Object];

    protected override void Load()
    {
        VariantUpTo(0);
        m_resTool_Yukiri = Tool_Common.Load(eRES_TOOL_COMMON.tool_yukiri_00a)!;
        m_resTool_Dish = Tool_Common.Load(eRES_TOOL_COMMON.tool_dish_27_00)!;
        m_resPtKira = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira)!;
        m_cmpLinkedLightEx = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.ORANGE_00);
        MG_Count.Load(m_objMainParent2D);
        SoundManager.loadSE(c_seBoil);
    }

    protected override void InitSet()
    {
        m_objTool_Nabe = Tool_Common.Load(eRES_TOOL_COMMON.tool_nabe_03)!.Copy(m_objMainParent);
        _served = RamenKitchen.Serve(m_objMainParent).At(c_vec3Pos_IngredSub).Hidden();
        PutOutItem(ItemName(0), Vector3.Zero);
        _potItem = PutOutItem(PotItem, m_objTool_Nabe);
    }

    protected override void StartSet()
    {
        m_cmpNormalSmoke = eff_PT_MGNormalSmoke.Entry(
            eff_PT_MGNormalSmoke.Load()!, m_objMainParent, c_vec3Pos_NormalSmoke, _EFF_MG_NORMAL_SMOKE_MODE._TOOL_NABE_03);
        m_cmpNormalSmoke.SetUseSingleSmoke(false);
        MG_Count.SetInit(c_iClearCntMax);
        m_cmpLinkedMGLine_Swing = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_SLIDE)
            .When(() => m_cmpIngred.m_iProc == MG171_Ingred.Proc.Swing_WaitTouch);
        m_cmpLinkedMGLine_Swing.Haste = 3;
        m_cmpLinkedMGLine_Into = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S);
        m_cmpLinkedMGLine_Into.Line360_3D(
            m_objMainParent.Position + c_vec3Pos_InstInto, MG_LINE_PAT_NO.MG_LINE_PAT_YAJI_S, c_vec3Rot_InstInto);
        m_cmpLinkedMGLine_Into.Change(INST_CHANGE_COMMAND.INST_OUT);
        TimeSystem.setLimit(c_fTimeLimit);
    }

    /// <summary>The pot fills and boils up, and the first portion is hung into it.</summary>
    protected override bool PreMainFunc()
    {
        switch (m_iProc)
        {
            case PreSuimenFloat when HasArrived(_potItem):
                FillPot();
                m_iProc = PreEntryIngred;
                break;
            case PreEntryIngred:
                bool isFull = FrameCounter.Reaches(ref m_fCounter, c_fFrm_SuimenFloat);
                _water.Fill = float.Lerp(LowLevel, _waterLevel, isFull ? 1 : m_fCounter / c_fFrm_SuimenFloat);
                if (!isFull) break;
                Boil();
                m_iProc = PreWaitIngredIn;
                break;
        }
        return m_iProc == PreWaitIngredIn && m_cmpIngred.m_iProc == MG171_Ingred.Proc.Into;
    }

    protected override void JustStart() => ScoopUp();

    void FillPot()
    {
        m_cmpTool_Suimen = Tool_Common.Load(eRES_TOOL_COMMON.tool_nabe_suimen_02a)!.Copy(m_objMainParent)
            .Get<tool_nabe_suimen_Common>()!;
        m_cmpTool_Suimen.Initialize();
        m_cmpTool_Suimen.GetAnimator()!.Speed = 0;
        _water = m_cmpTool_Suimen.Object.GetInTree<Liquid>()!;
        (_waterLevel, _water.Fill) = (_water.Fill, LowLevel);
    }

    void Boil()
    {
        keluKitchen.Get_SwitchComponent()?.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_MIDDLE);
        SoundManager.playLoopSE(c_seBoil);
        m_cmpNormalSmoke.SetStart();
        effPT_Bubble_EX.Entry(effPT_Bubble_EX.Load(eEFF_BUBBLE_TYPE._COM_00_00), m_objTool_Nabe, eEFF_BUBBLE_TYPE._COM_00_00,
            eEFF_BUBBLE_COLOR.DEF, eEFF_BUBBLE_MOVE_PAT.DEF, c_vec3EfBubblePosition, false);
        m_cmpTool_Suimen.GetAnimator()!.Speed = 1;
        NewPortion();
        NewDish();
    }
}
