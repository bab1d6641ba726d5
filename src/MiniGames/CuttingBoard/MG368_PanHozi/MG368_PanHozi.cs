using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG368.MG368_MOVE;

namespace Kelu.MiniGames.MG368;

enum Tip { Saw, Across, Scoop, Beside }

/// <summary>The steps of play: sawing the top off, its way out, scooping, and the end.</summary>
enum MG368_MOVE { OPEN_CUT_COMMAND, OPEN_ANIM, HOZI_COMMAND, END_WAIT }

/// <summary>
/// Hollowing a pumpkin out (hojikuru): saw its top off, and rub until all of the inside is out. This file sets the stage.
/// </summary>
sealed partial class MG368_PanHozi : CookingGame
{
    const int TIME_LIMIT = 480;
    const float PRE_ITEM_IN_CNT = 30, DIV_X_ITEM_OUT = -30, P_Y_INGRED_BASE = -0.35f, P_Y_ITEM = 12.45f, BAT_SIZE_Z = 1.1f;
    const float CutAbove = 0.45f;

    static readonly Vector3 ITEM_ROT = new(0, 0, 90), ZIG_YAJI_POS = new(0, 14, 0);

    /// <summary>The food, with its <see cref="MG368_PanHozi_Ingred"/>.</summary>
    public SceneObject p_FileData = null!;

    /// <summary>Scoops the inside out.</summary>
    public SceneObject Spoon = null!;

    Camera p_Camera = null!;
    SceneObject? _item, _knife;
    SceneObject _food = null!, _tray = null!;
    MG368_PanHozi_Ingred s_IngredData = null!;
    MG_Line s_YajiData = null!, s_YajiZigData = null!;
    SceneObject? s_PowderParticle, s_SibukiParticle;
    eff_PT_AreaKira s_AreaKira = null!;
    eff_PT_LightEx p_EffectTask = null!;
    float s_Cnt;
    int s_HozikuriNum;
    Routine? _finish;

    public MG368_MOVE s_MoveFlag { get; private set; }

    /// <summary>The scoops so far.</summary>
    public override int Done => s_HozikuriNum;

    protected override int Goal => HOZIKURI_MAX;

    protected override bool IsBusy => s_MoveFlag == OPEN_ANIM || _finish is { IsDone: false };

    protected override MINIGAMESCORE Grade =>
        s_MoveFlag == OPEN_CUT_COMMAND ? MINIGAMESCORE.BAD_ZERO : Grades.ByHalf(Done, Goal);

    protected override SceneObject[] Pictured => [_tray, _food];

    public SceneObject Food => _food;

    public SceneObject Knife => _knife!;

    public Tip? Advice => s_MoveFlag switch
    {
        OPEN_CUT_COMMAND => _isAcross ? Tip.Across : Tip.Saw,
        HOZI_COMMAND => _besideFrames > FramesBeside ? Tip.Beside : Tip.Scoop,
        _ => null,
    };

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_SLIDE)
            .When(() => s_MoveFlag == OPEN_CUT_COMMAND && (!s_TouchFlag || Knife.LocalPosition.X == ITEM_START_X), isReminder: true)
            .PaleWhen(() => s_TouchFlag);
        s_YajiZigData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_ZIGZAG)
            .When(() => s_MoveFlag == HOZI_COMMAND && !s_TouchFlag, isReminder: true);
        s_AreaKira = eff_PT_AreaKira.Entry(eff_PT_Common.LoadCustomEffect(pPT_PT_AreaKira), m_objMainParent2D, Vector3.Zero)!;
        p_EffectTask = eff_PT_Common.LoadCustomEffect(pPT_LightEx)!.Copy(m_objMainParent2D).Get<eff_PT_LightEx>()!;
        p_EffectTask.LoadLightType(EFF_PT_LIGHT_EX.SPREAD_00);
        s_PowderParticle = effPT_Powder_EX.Load(eEFF_POWDER_TYPE._26_00);
        s_SibukiParticle = effPT_Sibuki_EX.Load(eEFF_SIBUKI_TYPE._03_00);
    }

    protected override void InitSet()
    {
        _tray = Tool_Common.Load(eRES_TOOL_COMMON.tool_bat_00)!.Copy(Object).Scaled(1, 1, BAT_SIZE_Z);
        _food = p_FileData.Copy(Object).At(0, P_Y_INGRED_BASE, 0).AsMover();
        s_IngredData = _food.Get<MG368_PanHozi_Ingred>()!;
        _item = PutOutItem(ItemName(0), _food);
    }

    protected override void StartSet() => TimeSystem.setLimit(TIME_LIMIT);

    /// <summary>The knife slides in.</summary>
    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        if (_knife == null)
        {
            _knife = Tool_Common.Load(eRES_TOOL_COMMON.tool_hotyo_00)!.Copy(Object).AsMover();
            _knife.LocalAngles = ITEM_ROT;
            _knife.Get<tool_hotyo_00>()!.Set_Hand(false);

            // Level with the cut: it leans for those who see it upright from above.
            _knife.Children[0].At(CutAbove, 0, 0).Turned(0, 0, 0);

            // People take it by its handle, too.
            _knife.Add(new BoxCollider { Center = new(0, -0.5f, 3), Size = new(5, 7, 24), IsTrigger = true });
        }

        bool isThere = FrameCounter.Reaches(ref s_Cnt, PRE_ITEM_IN_CNT);
        float share = isThere ? 1 : s_Cnt / PRE_ITEM_IN_CNT;
        _knife.LocalPosition = new(ITEM_START_X + DIV_X_ITEM_OUT * (1 - share), P_Y_ITEM, s_IngredData.GetItemStartPos().Z);
        return isThere;
    }

    protected override void JustStart()
    {
        s_YajiData.Line360_MdlFollow_3D(Knife, MG_LINE_PAT_SLIDE, new(0, 180, 0));
        Knife.Get<tool_hotyo_00>()!.Set_Collider(true);
    }

    /// <summary>What the finger completes in the last frame still counts.</summary>
    protected override void Play()
    {
        if (s_MoveFlag == OPEN_CUT_COMMAND && Saw()) StartRoutine(Open());
        else if (s_MoveFlag == HOZI_COMMAND && Scoop()) _finish = StartRoutine(Finish());
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        Spoon.Active = false;
    }

    IEnumerator<Wait> Finish()
    {
        s_MoveFlag = END_WAIT;
        Spoon.Active = false;
        s_AreaKira.SetExecute();
        yield return FrameCounter.Frames(eff_PT_AreaKira.c_fDefaultAppCountMax);
    }
}
