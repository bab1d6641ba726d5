using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG065;

enum Tip { Mix, Fan, MixOn, LetGo }

/// <summary>
/// Sushi rice: vinegar is poured over hot rice, and the player rubs through it with a paddle. A third of the way it is too hot
/// to go on, and from then on each spell with the paddle must be earned by swinging a fan. This file sets the stage.
/// </summary>
sealed partial class MG065_Sumeshi : CookingGame
{
    /// <summary>22.5 seconds.</summary>
    const int s_OneScond = 1350;

    const float FramesToRice = 18;

    static readonly Vector3 s_StartRicePosition = new(0, 1.4f, 0), SMOKE_VECTOR = new(0, 3, 0);
    static readonly Vector3 VINEGAR_POSITION = new(-3.5f, 15, 2), VINEGAR_SCALE = new(0.75f);

    SceneObject s_TaraiObj = null!, s_SyamojiObj = null!, s_RiceFragments = null!, s_CircleKira = null!, s_SmokeObj = null!;
    SceneObject? s_objTool_Tarai_MENU;
    SushiRice s_RiceObj = null!;
    MG_InIngredAnim s_BinAnim = null!;
    MG_Line s_YajiData = null!, s_YajiUD = null!;
    MG_Meter s_MeterTask = null!;
    eff_PT_MGNormalSmoke s_Smoke = null!;
    bool s_VinegarFlag;

    /// <summary>The rice, for a hand to find.</summary>
    public SceneObject Rice => s_RiceObj.Object;

    public HandFan s_Uchiwa { get; private set; } = null!;

    protected override void Load()
    {
        VariantUpTo(0);
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_ZIGZAG)
            .When(() => s_StageFlag == MG065_STAGE.NONE && !s_StopRiceFlag && s_Touch != MG065_TOUCH.SYAMOJI);
        s_YajiUD = MG_Line.EntryWithObject(Object, MG_LINE_PAT_SLIDE)
            .When(() => s_StageFlag == MG065_STAGE.NONE && s_StopRiceFlag).PaleWhen(() => s_Touch == MG065_TOUCH.UCHIWA);
        // Who waves more slowly only makes up for the time that passes meanwhile.
        s_YajiUD.Haste = 3;
        s_MeterTask = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        s_RiceFragments = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_powder_22_00)!;
        s_CircleKira = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        s_SmokeObj = eff_PT_Common.LoadCustomEffect(pPT_MGNormalSmoke)!;
    }

    protected override void InitSet()
    {
        s_TaraiObj = Tool_Common.Load(eRES_TOOL_COMMON.tool_tarai_00)!.Copy(Object).At(0, 0, 0);
        s_RiceObj = SushiRice.Build(s_TaraiObj.AddChild("Rice", s_StartRicePosition), RiceBed.InTub);
        s_RiceObj.Object.Add(new CylinderCollider { Center = new(0, 1.5f, 0), Radius = 11.9f, Height = 3, IsTrigger = true });
        s_objTool_Tarai_MENU = PutOutItem(ItemName(0), s_TaraiObj);

        s_BinAnim = MG_InIngredAnim.Hold(
            MG_InIngredAnim.Load(IN_INGRED_TYPE.ingred_tool_wine_01_00)!, Object, VINEGAR_POSITION);
        s_BinAnim.Object.LocalScale = VINEGAR_SCALE;
        s_BinAnim.FallFrames = FramesToRice;
        s_BinAnim.Set_Active(false);

        s_SyamojiObj = Object.AddChild("Paddle").Hidden();
        var paddle = Tool_Common.Load(eRES_TOOL_COMMON.tool_syamoji_00)!.Copy(s_SyamojiObj).At(0, 0, 0);
        StirringHand.Hold(s_SyamojiObj, paddle, Tools.RicePaddle, s_TaraiObj, Tools.RiceTub.Hollow!).Object.Add<ReachingHand>();
        s_Uchiwa = HandFan.Build(Object, UCHIWA_ROTATION);
        s_Uchiwa.Object.At(UCHIWA_F_POSITION).Hidden();
    }

    protected override void StartSet()
    {
        s_Smoke = eff_PT_MGNormalSmoke.Entry(s_SmokeObj, m_objMainParent, SMOKE_VECTOR, _EFF_MG_NORMAL_SMOKE_MODE._TOOL_NABE_03);
        s_Smoke.SetUseSingleSmoke(false);
        s_MeterTask.SetMaxAndBlink(CLEAR_MAX);
        TimeSystem.setLimit(s_OneScond);
    }

    /// <summary>The vinegar goes in.</summary>
    protected override bool PreMainFunc()
    {
        if (!HasArrived(s_objTool_Tarai_MENU)) return false;
        if (!s_BinAnim.m_bAnimStart)
        {
            s_BinAnim.Set_Active(true);
            s_BinAnim.Set_AnimStart(true);
        }

        if (s_BinAnim.Poured > 0 && !s_VinegarFlag)
        {
            s_VinegarFlag = s_RiceObj.IsSoaked = true;
            ChangeAnim();
            MG_IngredName.SetIngredName_RecpeTbl(MG_INGRED_DISP_TBL_NO_._1);
        }

        if (!s_BinAnim.IsEnd_IntoIngred()) return false;
        s_BinAnim.Release();
        s_Smoke.SetStart();
        return true;
    }

    protected override void JustStart()
    {
        s_YajiData.Line360_3D(Object.PointToWorld(RICE_CENTER.WithY(RiceTop)), MG_LINE_PAT_ZIGZAG, Vector3.Zero);
        s_YajiData.CellLineScale_Per(ArrowSize, 1, ArrowSize);
    }

    protected override SceneObject[] Pictured => [s_TaraiObj];
}
