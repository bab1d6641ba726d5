using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.MiniGames.MG022.MG022_SE_TYPE;

namespace Kelu.MiniGames.MG022;

/// <summary>The tips for hot oil, then those for boiling water, and what a wrong click is answered with.</summary>
enum Tip { Fry, Boil, Raw, Deep, Burnt, Mushy }

/// <summary>
/// Several pieces cook at once. Each is raw for a while, then floats up and sinks in a steady rhythm, and is clicked out of the
/// pot while it is up. This file sets the stage.
/// </summary>
sealed partial class MG022_Ageru3 : CookingGame
{
    const float DIV_Y_SUIMEN_WAVE = 0.2f, IdleBoil = 0.15f, BusyBoil = 0.6f;
    const string PotItem = "MENU_GameSelect_nabe00";

    public int p_TimeLimit;
    public MG022_Ageru3_Data s_GameData = null!;
    public SceneObject p_NabeModel = null!;
    public Liquid Liquid = null!;

    /// <summary>What is still to go in.</summary>
    public Supply p_StartBowl = null!;

    /// <summary>The plate for what came out well.</summary>
    public Gathering Plate = null!;

    SceneObject _taken = null!, _burnt = null!, _ring = null!, _bubbles = null!;
    SceneObject? _bowlItem;
    MG_Line s_YajiData = null!;

    public Tip? Advice => !IsAnyLeft ? null : s_GameData.p_AgeSEType == AGE ? Tip.Fry : Tip.Boil;

    /// <summary>How many have been taken out in time.</summary>
    public override int Done => s_ClearNum;

    protected override int Goal => s_GameData.Norma;

    protected override bool IsBusy => !s_IngredTask.TrueForAll(static piece => piece.CheckCommandTiming());

    protected override bool IsOver => s_CommandEndIngredNum >= Goal;

    /// <summary>What has been served, or else all that there was to cook.</summary>
    protected override SceneObject[] Pictured => s_ClearNum > 0 ? [Plate.Object] : [p_StartBowl.Object, .. p_StartBowl.Pieces];

    protected override bool EndsAside => true;

    (SE Idle, SE Cooking) Loops => s_GameData.p_AgeSEType == AGE
        ? (SE.SE_AGERU_LOOP_ABURA, SE.SE_AGERU_LOOP_AGERU)
        : (SE.SE_KYOTSU_LOOP_NIRU_JYAKU, SE.SE_KYOTSU_LOOP_NIRU_CHU);

    /// <summary>The variant whose food is cooked: the fourth has the second one's chicken again.</summary>
    public static int ChosenFood() => VariantUpTo(4) is var variant and not 3 ? variant : 1;

    protected override void Load()
    {
        _taken = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        _burnt = eff_PT_Common.LoadCustomEffect(pPT_NG_SMOKE_00_00)!;
        _ring = eff_PT_Common.LoadCustomEffect(pPT_EF_touch_00)!;
        _bubbles = effPT_Bubble_EX.Load(eEFF_BUBBLE_TYPE._COM_00_00)!;
        MG_Count.Load(m_objMainParent2D);
        s_YajiData = MG_Line.EntryWithObject(m_objMainParent2D, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        SoundManager.loadSE(Loops.Idle, Loops.Cooking);
    }

    protected override void InitSet()
    {
        var smoke = eff_PT_Common.LoadCustomEffect(pPT_Smoke_00)!.Copy(p_NabeModel).At(0, s_GameData.p_WaterY + 2, -8);
        var steam = eff_PT_Smoke_00.GetComponentSub(smoke)!;
        steam.SetParticlePower(_ePPT_SMOKE_00_TYPE_DEF._ePPT_SMOKE_00_TYPE_WHITE, 1);
        steam.SetParticlePower(_ePPT_SMOKE_00_TYPE_DEF._ePPT_SMOKE_00_TYPE_BLACK, 0);
        Bob(Liquid.Object.Parent!);

        PutOutItem(PotItem, p_NabeModel);
        _bowlItem = PutOutItem(ItemName(ChosenFood()), p_StartBowl.Object);
        MG_Count.SetInit(s_GameData.Norma);
    }

    protected override void StartSet()
    {
        keluKitchen.Get_SwitchComponent()!.SetNowPowerDirect(_EFF_CONRO_POW_DEF._EFF_CONRO_POW_HIGH);
        SoundManager.playLoopSE(Loops.Idle);
        TimeSystem.setLimit(p_TimeLimit);
    }

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_bowlItem)) return false;

        effPT_Bubble_EX.Entry(_bubbles, p_NabeModel, eEFF_BUBBLE_TYPE._COM_00_00, eEFF_BUBBLE_COLOR.DEF,
            eEFF_BUBBLE_MOVE_PAT.HIROGARU, new(0, s_GameData.p_WaterY, 0), false);
        return true;
    }

    static void Bob(SceneObject surface)
    {
        var wave = task_ModelWarning.EntryPlay(
            surface, DIV_Y_SUIMEN_WAVE * Vector3.UnitY, in_eMode: eMODELWARNING_MODE.LOOP);
        wave.Set_SE(SE.SE_NONE);
    }
}
