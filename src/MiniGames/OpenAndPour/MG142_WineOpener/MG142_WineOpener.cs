using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.eRES_TOOL_COMMON;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG142.MG142_MOVE;

namespace Kelu.MiniGames.MG142;

enum Tip { Cut, Peel, Screw, Pull, CutOn, Further }

/// <summary>Whether the player is to make a gesture, or watches what comes of it.</summary>
enum MG142_MOVE { COMMAND, ANIM, NEXT }

/// <summary>
/// Opening a bottle of wine: cut the foil, peel it off, screw the corkscrew in and pull the cork. The grade is how far one gets.
/// This file sets the stage.
/// </summary>
sealed partial class MG142_WineOpener : CookingGame
{
    public const int CLEAR_MAX = 4;

    const int s_TimeLimit = 1020;

    static readonly Vector3 CUTTER_START_VEC = new(0, 20.9f, 0);

    /// <summary>By variant.</summary>
    static readonly (eRES_TOOL_COMMON Bottle, eRES_TOOL_COMMON Foil)[] Bottles =
        [(eRES_TOOL_COMMON.tool_wine_00_03, tool_wine_20_00), (tool_wine_00_04, tool_wine_20_01)];

    /// <summary>The parent of all models, which hops when the cork is pulled.</summary>
    SceneObject p_AllModel = null!;

    Camera p_Camera = null!;
    SceneObject _bottle = null!, _foil = null!, _cutter = null!;
    SceneObject? _item;
    MG_Line s_Yaji = null!, s_RollYaji = null!, s_QuarterYaji = null!;
    MG_Line s_ChargeYaji = null!, s_SlideChargeYaji = null!, s_YubiYaji = null!;
    eff_PT_AreaKira s_AreaKira = null!;
    eff_PT_LightEx p_EffectTask = null!;
    MG_IngredMove? s_ToolMove;
    Routine _play = null!;
    int s_GameProcess;
    MG142_MOVE s_MoveFlag = NEXT;
    Tip? _tip = Tip.Cut;

    /// <summary>The stages that are done: the foil cut, the foil off, the corkscrew in, the cork out.</summary>
    public override int Done => s_GameProcess;

    protected override int Goal => CLEAR_MAX;

    protected override bool IsBusy => !_play.IsDone && (!IsAwaitingGesture || IsHopping);

    protected override MINIGAMESCORE Grade => s_GameProcess switch
    {
        >= CLEAR_MAX => MINIGAMESCORE.GOOD,
        3 => MINIGAMESCORE.NORMAL,
        2 => MINIGAMESCORE.BAD,
        _ => MINIGAMESCORE.BAD_ZERO,
    };

    /// <summary>The next stage is explained while the camera still goes there, for the clock goes on.</summary>
    public Tip? Advice => s_MoveFlag == ANIM ? null : _tip;

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_Yaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
        s_RollYaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_ROLL);
        s_QuarterYaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_QUARTER);
        s_ChargeYaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_CHARGE_TOP);
        s_SlideChargeYaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_SLIDE_2);
        s_YubiYaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_TOUCH);
        // Who pulls more slowly runs out of time.
        s_YubiYaji.Haste = 2;
        s_AreaKira = eff_PT_AreaKira.Entry(eff_PT_Common.LoadCustomEffect(pPT_PT_AreaKira), m_objMainParent2D, Vector3.Zero)!;
        p_EffectTask = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
    }

    protected override void InitSet()
    {
        int variant = VariantUpTo(Bottles.Length - 1);
        p_AllModel = Object.AddChild("All models").AsMover();
        _bottle = Tool_Common.Load(Bottles[variant].Bottle)!.Copy(p_AllModel).At(0, 0, 0).Scaled(WineTools.Size).AsMover();
        _foil = Tool_Common.Load(Bottles[variant].Foil)!.Copy(Mouth).At(0, 0, 0).AsMover();
        _cutter = Tool_Common.Load(tool_Wopener_01_01)!.Copy(p_AllModel).At(CUTTER_START_VEC).AsMover();
        _cutter.Active = false;
        _item = PutOutItem(ItemName(variant), _bottle);
    }

    protected override void StartSet() => TimeSystem.setLimit(s_TimeLimit);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        if (s_ToolMove == null)
        {
            _cutter.Active = true;
            s_ToolMove = MG_IngredMove.Entry(_cutter, eINGRED_MOVE_MODE.IN, null, MG_IngredMove.MOVE_WIDTH * 0.125f,
                -MG_IngredMove.MOVE_HEIGHT * 0.125f, s_CutterFrame);
            SoundManager.playSE(SE.SE_WD1_MG088_BALLOON_BOYON);
        }

        return s_ToolMove!.Finish();
    }

    protected override void JustStart() => _play = StartRoutine(OpenBottle());

    protected override SceneObject[] Pictured => Done is 2 or 3 ? [_bottle, _cork] : [_bottle];
}
