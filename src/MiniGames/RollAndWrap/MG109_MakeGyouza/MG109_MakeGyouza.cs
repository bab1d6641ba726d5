/*
 * Wraps one piece after the other until the goal is met. PreMainFunc lets the first wrapper hop
 * in; Steps then fills it, has its edge pressed, praises, hands it to Finished and brings the
 * next. Dumplings and pies share this loop, and s_GameData decides between them: a piece with a
 * pressing tool is a pie. Wrapper is the piece in work, and s_PlayCnt, behind Done, counts those
 * handed over.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;
using static Kelu.MiniGames.MG109.MG109_MOVE;

namespace Kelu.MiniGames.MG109;

enum Tip { Fill, Wet, Strayed, Broken, Fold, Pinch, Apples, Cover, Fork, Hold }

enum MG109_MOVE { SISO_COMMAND, MEAT_COMMAND, WATER_COMMAND, FOLD_COMMAND, EDGE_COMMAND }

/// <summary>
/// Wrapping food, one piece after the other. Dumplings (gyouza) are filled, wetted along the edge, folded and pinched shut; pies
/// (pai) get a lid, and their edge is pressed with a fork. The grade is how many are closed in time.
/// </summary>
sealed partial class MG109_MakeGyouza : StepwiseGame<MG109_MOVE>
{
    public const int GYOUZA_GAME_KIND_GYOUZA = 0, GYOUZA_GAME_KIND_PAI = 1;

    const int ExtraTimeForDumplings = 180, CIRCLE_KIRA_NUM = 20;
    const float GYOUZA_END_WAIT_CNT = 60, ENTRANCE_CNT = 26;

    public MG109_MakeGyouza_Data s_GameData = null!;

    /// <summary>Holds what goes into them.</summary>
    public SceneObject p_StartBowl = null!;

    /// <summary>A wet spot.</summary>
    public SceneObject p_WaterData = null!;

    /// <summary>Takes those that are closed.</summary>
    public FinishedRow Finished = null!;

    Camera p_Camera = null!;
    SceneObject? _item, _hopEffect, _fork;
    SceneObject p_KiraParticle = null!;
    eff_PT_LightEx SpreadTask = null!;
    MG_Line _tapYaji = null!, _swipeYaji = null!, _waterYaji = null!, _pressYaji = null!;
    MG_IngredMove? s_IngredMove;

    public MG109_MakeGyouza_Ingred Wrapper { get; private set; } = null!;

    int s_PlayCnt;

    /// <summary>How many are closed.</summary>
    public override int Done => s_PlayCnt;

    protected override int Goal => s_GameData.PlayNum;

    public Tip Opening => IsPie ? Tip.Apples : Tip.Fill;

    /// <summary>
    /// Null between steps. During EDGE_COMMAND the reminder to hold goes before the tip on how to
    /// press.
    /// </summary>
    public Tip? Advice => Step switch
    {
        SISO_COMMAND => IsPie ? Tip.Cover : Tip.Fill,
        MEAT_COMMAND => Tip.Apples,
        WATER_COMMAND => Tip.Wet,
        FOLD_COMMAND => Tip.Fold,
        EDGE_COMMAND => _hasLetGo ? Tip.Hold : IsPie ? Tip.Fork : Tip.Pinch,
        _ => null,
    };

    /// <summary>
    /// Decided by the data and not by the variant number, so adding a tool to other data would
    /// switch its steps, tips and time limit to those of a pie.
    /// </summary>
    bool IsPie => s_GameData.p_PushItemData is not null;

    /// <summary>
    /// Static because the scene needs it to choose the data before the game exists. Both ask here,
    /// so an unknown number such as 5 gives dumplings in the scene and in the item's name alike.
    /// </summary>
    public static int ChosenVariant()
    {
        int variant = keluGameInfo.MG_GET_GAMEPARANUM();
        if (variant is GYOUZA_GAME_KIND_GYOUZA or GYOUZA_GAME_KIND_PAI) return variant;
        qzDebug.Warning($"MG In No {variant} Load Data None!!!");
        return GYOUZA_GAME_KIND_GYOUZA;
    }

    protected override void Load()
    {
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        // The conditions tie these guides to Step, so they follow the step without being switched
        // by hand. The swipe arrow has no such condition.
        _tapYaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_TOUCH).When(() => Step is SISO_COMMAND or MEAT_COMMAND);
        _swipeYaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
        _waterYaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_HANEN).When(() => Step == WATER_COMMAND && !_isWetting);
        _pressYaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_PRESS).When(() => Step == EDGE_COMMAND);
        MG_Count.Load(m_objMainParent2D);
        p_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        _hopEffect = MG_IngredMove.Load();
        SpreadTask = eff_PT_Common.LoadCustomEffect(pPT_LightEx)!.Copy(m_objMainParent2D).Get<eff_PT_LightEx>()!;
        SpreadTask.LoadLightType(EFF_PT_LIGHT_EX.SPREAD_00);
    }

    protected override void InitSet()
    {
        _item = PutOutItem(ItemName(ChosenVariant()), p_StartBowl);
        MG_Count.SetInit(s_GameData.PlayNum);
    }

    protected override void StartSet()
    {
        // Dumplings get 2220 + 180 = 2400 frames with the scene's data, pies their 2520 unchanged.
        TimeSystem.setLimit(s_GameData.TimeLimit + (IsPie ? 0 : ExtraTimeForDumplings));
        if (s_GameData.p_PushItemData is not { } tool) return;
        _fork = Tool_Common.Load(tool)!.Copy(Object).AsMover();
        // Loaded ahead but inactive. Dumplings return above, so for them _fork stays null.
        _fork.Active = false;
    }

    /// <summary>The first wrapper hops in.</summary>
    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        // The null check brings the wrapper only once, although this runs until the move has
        // finished.
        if (s_IngredMove == null) BringWrapper();
        return s_IngredMove!.Finish();
    }

    /// <summary>
    /// The finished row once it holds a piece, before that the bowl.
    /// </summary>
    protected override SceneObject[] Pictured => [s_PlayCnt > 0 ? Finished.Object : p_StartBowl];

    protected override bool EndsAside => true;

    static Wait Frames(float count) => FrameCounter.Frames(count);

    protected override IEnumerator<Wait> Steps()
    {
        while (true)
        {
            // Expects Wrapper to be in place already: PreMainFunc sees to it for the first piece,
            // the end of this loop for the others.
            yield return Wait.For(StartRoutine(IsPie ? FillPie() : FillDumpling()));
            yield return Wait.For(StartRoutine(PressEdge()));
            Praise();
            yield return Frames(GYOUZA_END_WAIT_CNT);
            // Counted before the piece travels to the row, and after the praise has had its 60
            // frames.
            s_PlayCnt++;
            yield return Wait.Until(Finished.Take(Wrapper.Object, _hopEffect).Finish);
            // Leaves before another wrapper is brought. With three to make, BringWrapper runs
            // three times in all, the first from PreMainFunc.
            if (s_PlayCnt == s_GameData.PlayNum) yield break;

            BringWrapper();
            yield return Wait.Until(s_IngredMove!.Get_End);
            s_IngredMove.Release();
        }
    }

    void BringWrapper()
    {
        // Replaces Wrapper, so the piece before it must already have been handed to Finished. The
        // template has to carry an MG109_MakeGyouza_Ingred.
        Wrapper = s_GameData.p_IngredData.Copy(Object).At(s_GameData.Place).Get<MG109_MakeGyouza_Ingred>()!;
        s_IngredMove = MG_IngredMove.Entry(
            Wrapper.Object, eINGRED_MOVE_MODE.IN, null, -MG_IngredMove.MOVE_WIDTH, MG_IngredMove.MOVE_HEIGHT, ENTRANCE_CNT);
    }

    void Praise()
    {
        var place = qzModel_Matrix.Get_ScreenTranse(Wrapper.Object);
        eff_PT_CircleKira.Entry(p_KiraParticle, place.X, place.Y + s_GameData.EndEffectY, s_GameData.EndEffectH,
            s_GameData.EndEffectW, GYOUZA_END_WAIT_CNT, CIRCLE_KIRA_NUM).SetDispFace();
        // The counter on screen goes up here, 60 frames before s_PlayCnt.
        MG_Count.plusMgCnt();
    }
}
