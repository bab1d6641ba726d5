/*
 * Runs the mixing game as a sequence of steps held in m_iProc. Load fetches the resources, InitSet
 * places the mixer and the two items, and StartSet sets up meter, arrows and time limit, each
 * using what the one before has stored. PreMainFunc then takes the game through the two Pre steps
 * until the ingredient is in place. From there Play makes whatever RunStep returns the current
 * step. Arrows, tips and IsBusy are worked out from that step, so a change to the steps has to be
 * checked against them all.
 */
using static Kelu.Game._TOOL_BLENDER_00_MODE;
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG024;

enum Tip { Switch, Wait, Now, Lamps, Splash }

/// <summary>
/// A mixer whose power goes up and down. The ingredients come one after another, and each must be poured while the mixer runs at
/// its lowest power, or everything splashes out of the bowl and the same ingredient comes again.
/// </summary>
sealed partial class MG024_Main : CookingGame
{
    const int c_iRollPower_All = 3, c_iDifficultyMax = 3;
    const float c_fPreChangeTime = 60, c_fEffectWaitTime = 72, c_fClearDelayTime = 30;
    const float c_fRotInputLine = 180, c_fTimingPitch = 2;
    const int MeterSpeed = 2;
    const float NameX = 270, NameY = -105;
    const SE c_seSwitch = SE.SE_KYOTSU_RANGE_SWITCH, c_seMixer = SE.SE_MIXER_DOUSA, c_seTiming = SE.KELU4_MGCOM_TOBU;
    const SE c_seJoint = SE.SE_KATA_OTOSU_OTOSU;
    const string BlenderItem = "MENU_GameSelect_Blender_00";

    /// <summary>The frames between two changes of power, by difficulty. Success raises that, and a splash lowers it.</summary>
    static readonly float[] s_fDifficultyTimeTbl = [120, 90, 60];

    static readonly Vector3 c_vec3Pos_Yaji = new(-14.5f, 12, -1), c_vec3Rot_Yaji = new(0, 90, 0);
    static readonly Vector3 c_vec3ItemPosition = new(-60, 3, 0), c_vec3ToolPosition = new(0, 3, 0);

    /// <summary>
    /// Set by the scene when it creates the game; MG024_Player also starts its swipe from this
    /// hand's position.
    /// </summary>
    public MG024_Hand m_cmpLinkedHand = null!;

    readonly int[] m_iRollTbl = [1, 2, 3];
    MG024_Tbl _table = null!;
    SceneObject?[] m_resInIngreds = [], m_resBicha = [];
    SceneObject m_resIngred = null!, m_resTool = null!, m_resToolBowl = null!, m_resEffestGood = null!, m_resEffectGusha = null!;
    SceneObject? _blenderItem;
    tool_blender_00 m_cmpTool = null!;
    MG024_Ingred m_cmpIngred = null!;
    MG_Line m_cmpLinkedYaji = null!, m_cmpLinkedYaji_Push = null!;
    MG_Meter m_cmpLinkedMeter = null!;
    Proc m_iProc;

    internal enum Proc
    {
        /// <summary>
        /// The first step has the value 0, so a new game begins there without m_iProc being set.
        /// SuccessWaitEnd is 8, and after the jump to 10 WaitHandReturn is 11 and CompDirection 12.
        /// </summary>
        PreEntryIngred, PreWaitIngredIn, WaitPushSwitch, WaitRollMax, WaitHandIn, RandomRoll, WaitArrivePourPosition, SuccessIn,
        SuccessWaitEnd, FailureWaitEnd = 10, WaitHandReturn, CompDirection, End = 99,
    }

    public Proc Step => m_iProc;

    /// <summary>
    /// A plain cast: the speed numbers have to agree with the mode's values, because Advice and
    /// MG024_Player compare the result with _POWER_MIN.
    /// </summary>
    public _TOOL_BLENDER_00_MODE Power => (_TOOL_BLENDER_00_MODE)m_iNowRollSpd;

    public SceneObject Switch => m_cmpTool.GetObject_SwitchColliderObject();

    public override int Done => m_iInIngredCount;

    public int PoursNeeded => _table.Pours.Length;

    protected override int Goal => PoursNeeded;

    /// <summary>
    /// Lists the steps that are not busy, so a newly added step counts as busy until it is named
    /// here.
    /// </summary>
    protected override bool IsBusy =>
        m_iProc is not (Proc.WaitPushSwitch or Proc.WaitRollMax or Proc.RandomRoll or Proc.End);

    /// <summary>
    /// The guarded RandomRoll arm must stay ahead of the plain one. At difficulty 0 the guard
    /// fails, and the tip changes between Now at _POWER_MIN and Wait at other powers; from
    /// difficulty 1 on it is Lamps throughout.
    /// </summary>
    public Tip? Advice => m_iProc switch
    {
        Proc.WaitPushSwitch => Tip.Switch,
        Proc.WaitHandIn => HelpsWithTiming ? Tip.Wait : Tip.Lamps,
        Proc.RandomRoll when !HelpsWithTiming => Tip.Lamps,
        Proc.RandomRoll => Power == _POWER_MIN ? Tip.Now : Tip.Wait,
        Proc.FailureWaitEnd => Tip.Splash,
        _ => null,
    };

    /// <summary>Whether arrow and sound still tell the right moment.</summary>
    bool HelpsWithTiming => m_iDifficulty == 0;

    protected override void Load()
    {
        // One number picks both the table row and the ingredient template, so MG024_Tbl.All and
        // Mixtures.All must keep the same order.
        int variant = VariantUpTo(MG024_Tbl.All.Length - 1);
        _table = MG024_Tbl.All[variant];
        m_resTool = Tool_Common.Load(eRES_TOOL_COMMON.tool_blender_00)!;
        m_resToolBowl = Tool_Common.Load(_table.Bowl)!;
        m_resIngred = qzFileIO.LoadObjectOne(new(MG024_Ingred.Path(variant)))!;
        m_resInIngreds = Array.ConvertAll(_table.PutIn, MG_InIngredAnim.Load);
        m_resBicha = MG_RecoveryWipe.Load(_table.Splashes);
        m_resEffestGood = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        m_resEffectGusha = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        m_cmpLinkedMeter = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        SoundManager.loadSE(c_seMixer);
    }

    protected override void InitSet()
    {
        var tool = m_resTool.Copy(m_objMainParent).At(c_vec3ToolPosition);
        m_cmpTool = tool_blender_00.GetComponentSub(tool)!;
        MixingPlace.Lay(m_objMainParent, _table.Variant);
        if (MixingPlace.BeaterOf(_table.Variant) is { } beater) m_cmpTool.SetBeater(Meshes.Of(beater));
        string contents = ItemName(_table.Variant);
        var item = Menu_GameSelect_Item.EntryObjItem(contents, 0, Menu_GameSelect_Item.LoadObjItem(contents));
        Menu_GameSelect_Item.RunObjItem(item, m_objMainParent.PointToWorld(c_vec3ItemPosition));
        // Kept in a field because PreMainFunc lets the ingredient enter only when this item has
        // ended.
        _blenderItem = Menu_GameSelect_Item.EntryObjItem(BlenderItem, 1, Menu_GameSelect_Item.LoadObjItem(BlenderItem));
        Menu_GameSelect_Item.SetObjItem_Start(_blenderItem, 0, tool);
        Menu_GameSelect_Item.RunObjItem(_blenderItem, tool.Position);
    }

    protected override void StartSet()
    {
        m_cmpLinkedMeter.SetMaxAndBlink(PoursNeeded, PoursNeeded, true);
        m_cmpLinkedMeter.Set(0, MeterSpeed);
        // The condition reads live fields, so this arrow goes with the first rise in difficulty,
        // while the one for the switch depends on the step alone.
        m_cmpLinkedYaji = MG_Line.EntryWithObject(m_objMainParent, MG_LINE_PAT_YAJI_TMG_00)
            .When(() => m_iProc == Proc.RandomRoll && HelpsWithTiming);
        m_cmpLinkedYaji_Push =
            MG_Line.EntryWithObject(m_objMainParent, MG_LINE_PAT_TOUCH).When(() => m_iProc == Proc.WaitPushSwitch);
        TimeSystem.setLimit(_table.Time);
    }

    /// <summary>
    /// Answers true just once, in the call that finds the ingredient waiting. While a guard fails,
    /// the default arm answers false and the same step is tried again; each case moves m_iProc on,
    /// so its work isn't repeated.
    /// </summary>
    protected override bool PreMainFunc()
    {
        switch (m_iProc)
        {
            case Proc.PreEntryIngred when Menu_GameSelect_Item.IsObjItem_End(_blenderItem):
                m_cmpIngred = MG024_Ingred.Entry(m_resIngred, m_objMainParent);
                // The bowl is copied under the ingredient's object, so it moves along with it.
                m_resToolBowl.Copy(m_cmpIngred.Object);
                m_iProc = Proc.PreWaitIngredIn;
                return false;
            case Proc.PreWaitIngredIn when m_cmpIngred.IsWait():
                m_iProc = Proc.WaitPushSwitch;
                ShowName();
                m_cmpTool.SetJointIn();
                SoundManager.playSE(c_seJoint);
                return true;
            default:
                return false;
        }
    }

    /// <summary>Below the hand, where it leaves switch and lamps free.</summary>
    static void ShowName() => MG_IngredName.SetIngredName_RecpeTbl(x: NameX, y: NameY);

    protected override void JustStart()
    {
        m_cmpTool.InitAnimator();
        m_cmpTool.SetActive_SwitchColliderObject(true);
        // Needs the tool from InitSet, which owns the switch, and the arrow from StartSet.
        m_cmpLinkedYaji_Push.Line360_MdlFollow_3D(Switch, MG_LINE_PAT_TOUCH, new(90, 0, 0));
    }

    /// <summary>
    /// The result overwrites m_iProc, so RunStep has to return the next step: one that it only
    /// wrote to the field would be lost.
    /// </summary>
    protected override void Play() => m_iProc = RunStep();

    protected override void ResultSet()
    {
        base.ResultSet();
        StopMixer();
        // Undoes the SetJointIn with which PreMainFunc ended the preparation.
        m_cmpTool.SetJointOut();
    }

    /// <summary>
    /// Usable only after PreEntryIngred, which creates the ingredient.
    /// </summary>
    protected override SceneObject[] Pictured => [m_cmpIngred.Object];
}
