using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG305;

enum Tip { Shake, Stop, TooWeak, TooMuch }

/// <summary>
/// Shaking a chilled cake out of its ring: swipe down again and again, and stop in time. After too few swipes the cake only
/// sags, after too many it flies off with its ring. This file sets the stage.
/// </summary>
sealed partial class MG305_PutOut : CookingGame
{
    public const int CLEAR_MAX = 3;

    const int s_TimeLimit = 1320;
    const float DishSize = 1.2f, PutDownSeconds = 0.4f;

    public static readonly MOVE_CAMERA_PARA Normal = new(28, new(0, 24.5f, 70), new(348, 0, 0));

    static readonly Vector3 HAND_POS = new(0, 4, 40), HAND_POS_STANDBY = new(0, 9.5f, 0), HAND_EXIT = new(0, 40, 0);
    static readonly Vector3 DISH_POS = new(0, 0, 0), DISH_POS_ON = new(0, 1.7f, 0), RING_POS = new(0, 5, 0);

    public SceneObject p_PutIn = null!, Mess = null!, LineRocate = null!;
    public FinishedRow Finished = null!;

    Camera MainCamera = null!;
    SceneObject _hand = null!, _dish = null!, _ring = null!, _food = null!, _mess = null!;
    SceneObject LineRocateObj = null!;
    SceneObject SpredHeart = null!, MojyaMojya = null!, s_ChargeCommandEffectData = null!;
    SceneObject? MoveObjEff, _item;
    MG_Line Drag_Charge = null!, Drag_Slide2 = null!, Drag_Yubi = null!;
    Routine? _pickUp;
    Routine _play = null!;

    /// <summary>The dish with the last cake that stands on it.</summary>
    SceneObject? _served;

    protected override SceneObject[] Pictured => _served is { } served ? [served] : [_dish, _ring];

    public SceneObject Ring => _ring;

    public SceneObject Arrow => LineRocateObj;

    protected override void Load()
    {
        MainCamera = qzModel_CameraMain.Get_clsCamera()!;
        MoveObjEff = MG_IngredMove.Load();
        SpredHeart = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        MojyaMojya = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        s_ChargeCommandEffectData = task_ChargeCommand.LoadCommandEffect();
        Drag_Charge = MG_Line.EntryWithObject(Object, MG_LINE_PAT_CHARGE_00);
        Drag_Slide2 = MG_Line.EntryWithObject(Object, MG_LINE_PAT_SLIDE_2);
        Drag_Yubi = MG_Line.EntryWithObject(Object, MG_LINE_PAT_TOUCH);
        MG_Count.Load(m_objMainParent2D);
        SoundManager.loadSE(SE.SE_EVENT_CHARA_TOBIDASU);
    }

    protected override void InitSet()
    {
        LineRocateObj = LineRocate.Copy(Object);
        _hand = Hand_Common.Load(eKELU_HAND_FILE_NO.Hand_56)!.Copy(Object).AsMover();
        Cakes.HoldRing(_hand);
        _hand.Active = false;
        _dish = Object.AddChild("Dish", DISH_POS).AsMover();
        Tool_Common.Load(eRES_TOOL_COMMON.tool_dish_01_02)!.Copy(_dish).At(0, 0, 0).Scaled(DishSize);
        _ring = Tool_Common.Load(eRES_TOOL_COMMON.tool_kata_04)!.Copy(_dish).AsMover();
        _food = p_PutIn.Copy(_ring);
        _mess = Mess.Copy(_dish).At(DISH_POS_ON);
        FillRing();
        _item = PutOutItem(ItemName(VariantUpTo(0)), _dish);
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet() => TimeSystem.setLimit(s_TimeLimit);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        _pickUp ??= StartRoutine(PickUpRing());
        return _pickUp.IsDone;
    }

    protected override void JustStart() => _play = StartRoutine(PutOutCakes());

    /// <summary>The hand puts down what it still holds.</summary>
    protected override void ResultSet()
    {
        base.ResultSet();
        Tween.MoveToLocal(_hand, new(0, RING_POS.Y, 0), PutDownSeconds, Ease.InOutSine);
    }
}
