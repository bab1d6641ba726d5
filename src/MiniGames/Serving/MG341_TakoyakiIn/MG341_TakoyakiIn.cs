using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG341;

enum Tip { Flick, LetGo, TooWeak, TooHard }

/// <summary>
/// Serving octopus balls (takoyaki): flicked out of a long pan, they land on a boat dish beside it, if they are neither too
/// slow nor too fast. Line by line the pan slides on, and each full boat makes way for an empty one. This file sets the stage.
/// </summary>
sealed partial class MG341_TakoyakiIn : CookingGame
{
    public const int CLEAR_MAX = 5;

    const int CHALLENGE_TIME = 3600;

    /// <summary>Where the mark of a ball that has bounced off appears.</summary>
    static readonly Vector3 GushaPlace = new(19, 26, 0);

    public static readonly Vector3 BoatPlace = new(10, 12, 0);

    public SceneObject p_IngredData = null!;
    public SauceBottles Sauces = null!;
    public int p_TimeLimit = 10800;

    /// <summary>The ring of sparkles around a full boat.</summary>
    public float END_KIRA_W, END_KIRA_H;

    SceneObject p_PickData = null!, p_BoatData = null!, p_PlateData = null!, s_YajiObj = null!;
    SceneObject p_KiraParticle = null!, p_BackSmokeData = null!;
    SceneObject? p_IngredMoveEffect, _item;
    SceneObject? s_pBoatModel;

    /// <summary>The last full boat.</summary>
    [NullIfNeverSet] SceneObject? _served;

    MG_IngredMove s_MoveTask = null!;

    /// <summary>The marks of balls that fell short or landed, and the place for those that bounced off.</summary>
    public SceneObject p_GushaData { get; private set; } = null!;

    public SceneObject p_MaruData { get; private set; } = null!;

    public SceneObject s_GushaPosObj { get; private set; } = null!;

    protected override SceneObject[] Pictured =>
        [_served ?? (s_Landed.Count > 0 ? s_pBoatModel! : s_PlateTask[s_PlateNo]!.Object)];

    protected override void Load()
    {
        s_YajiObj = MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_SPEED)!;
        MG_Count.Load(m_objMainParent2D);
        MG_NumberScore.LoadAndEntry(m_objMainParent2D);
        p_PickData = Tool_Common.Load(tool_pick_00)!;
        p_BoatData = Tool_Common.Load(tool_hune_00)!;
        p_PlateData = Tool_Common.Load(tool_takoyaki_00)!;
        p_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!;
        p_MaruData = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_BackSmokeData = eff_PT_Common.LoadCustomEffect(pPT_MGNormalSmoke)!;
        p_IngredMoveEffect = MG_IngredMove.Load();
    }

    protected override void InitSet()
    {
        s_GushaPosObj = Object.AddChild("GushaPosObj", GushaPlace);
        SetPlate(0, 0);
        _item = PutOutItem(ItemName(keluGameInfo.MG_GET_GAMEPARANUM()), s_PlateTask[0]!.Object);
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet()
    {
        qzGesture.EntryGesture();
        TimeSystem.setLimit(IsChallenge ? CHALLENGE_TIME : p_TimeLimit);
    }

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        if (s_pBoatModel == null)
        {
            BringBoat();
            for (int place = 1; place < TAKOYAKI_IN_PLATE_NUM; place++) SetPlate(place, place);
        }

        return HasBoatMoved();
    }

    void BringBoat()
    {
        s_pBoatModel = p_BoatData.Copy(Object);
        MoveBoat(eINGRED_MOVE_MODE.IN, -MG_IngredMove.MOVE_WIDTH, null);
    }

    void MoveBoatOut() => MoveBoat(eINGRED_MOVE_MODE.OUT, MG_IngredMove.MOVE_WIDTH, p_IngredMoveEffect);

    void MoveBoat(eINGRED_MOVE_MODE mode, float width, SceneObject? effect) =>
        s_MoveTask = MG_IngredMove.Entry(s_pBoatModel!.At(BoatPlace), mode, effect, width,
            changeAt: Object.PointToWorld(BoatPlace))!;

    bool HasBoatMoved() => s_MoveTask.Finish();
}
