using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG107;

enum Tip { Match, Wrong }

/// <summary>
/// Filling macarons: each drops in open, and wants the jam of its own colour and mark out of five jars. A lid that meets the
/// wrong jam bounces off. This half sets the game up; the other plays it.
/// </summary>
sealed partial class MG107_JamInsert : StepwiseGame<Tip>
{
    public const int CLEAR_MAX = 5, KIND_NUM = FilledMacaron.Kinds;

    const int CHALLENGE_TIME = 1800;
    const float P_Z_BIN = -10, DIV_X_BIN_SET = 7, JarHopWidth = 60, JarHopHeight = 10, JarHopFrames = 26;

    public int p_TimeLimit = 10800;

    public MG107_JamInsert_Ingred p_FileData = null!;

    /// <summary>What the macarons drop onto.</summary>
    public SceneObject p_StartBowl = null!;

    public SceneObject p_LastDishData = null!;

    readonly SceneObject[] s_ItemObj = new SceneObject[KIND_NUM];
    readonly MG_IngredMove[] s_StartMove = new MG_IngredMove[KIND_NUM];
    MG_Line s_YajiData = null!;
    SceneObject p_MaruData = null!, p_KiraParticle = null!, p_GushaData = null!, s_DishData = null!;
    SceneObject? p_MoveEffect, _item;
    eff_PT_LightEx? s_EffectTask;
    bool s_InitFlag;

    protected override void Load()
    {
        MG_Count.Load(m_objMainParent2D);
        MG_NumberScore.LoadAndEntry(m_objMainParent2D);
        // Only to show what is meant: finding the jar is the game.
        s_YajiData = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH)
            .When(() => IsAwaitingTouch && (Done == 0 || s_OneMissFlag));
        p_MaruData = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_KiraParticle = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_CircleKira)!;
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        p_MoveEffect = MG_IngredMove.Load();
        s_DishData = Tool_Common.Load(eRES_TOOL_COMMON.tool_dish_01_02)!;
        SoundManager.loadSE(FallSound, PopSound, PourSound, BounceSound);
        if (IsChallenge) s_EffectTask = eff_PT_LightEx.Build(null, EFF_PT_LIGHT_EX.SPREAD_00);
    }

    protected override void InitSet()
    {
        _item = PutOutItem(ItemName(0), p_StartBowl);
        _plate = p_LastDishData.Copy(Object).At(0, P_Y_LAST_DISH, 0).Get<MG107_JamInsert_LastDish>()!;
        _plate.SetDish(s_DishData);
        _plate.Object.Active = false;
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet() => TimeSystem.setLimit(IsChallenge ? CHALLENGE_TIME : p_TimeLimit);

    /// <summary>The jars hop in from both sides, and the first macaron drops between them.</summary>
    protected override bool PreMainFunc()
    {
        if (!s_InitFlag)
        {
            if (!HasArrived(_item)) return false;

            s_InitFlag = true;
            for (int i = 0; i < KIND_NUM; i++) BringJar(i);
            StartRoutine(Drop());
        }

        if (!s_StartMove[0].Get_End()) return false;

        foreach (var move in s_StartMove) move.Release();
        return true;
    }

    protected override SceneObject[] Pictured => [Done > 0 ? _plate.Object : s_FallIngredObj];

    void BringJar(int color)
    {
        float x = DIV_X_BIN_SET * (color - (KIND_NUM - 1) / 2f);
        s_ItemObj[color] = p_FileData.p_BinIngredData[color].Copy(Object).At(x, 0, P_Z_BIN);
        s_StartMove[color] = MG_IngredMove.Entry(
            s_ItemObj[color], eINGRED_MOVE_MODE.IN, null, x < 0 ? JarHopWidth : -JarHopWidth, JarHopHeight, JarHopFrames)!;
    }
}
