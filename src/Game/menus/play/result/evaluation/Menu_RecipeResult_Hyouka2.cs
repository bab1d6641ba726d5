/*
 * Drives the result screen as a chain of routines, each waiting for the one it started. OnStarted
 * reads the recipe and the dojo flag, and InitRecipeResultHyouka sets the look mode;
 * StartRecipeResultHyouka needs both, then starts either the dojo's ceremony or Evaluation. Play
 * notes the current step in m_iProc, from which IsRecipeResultEnd tells callers that the screen is
 * done. Skipping only sets a flag that Pause and Sound consult, so the sequence still passes
 * through its steps in order.
 */
using static Kelu.Game.BookPieces;
using static Kelu.Game.KELU_GAI_ACTION;
using static Kelu.Game.KELU_GAI_CATEGORY;
using static Kelu.Game.KELU_GAI_LABEL;

namespace Kelu.Game;

/// <summary>
/// The evaluation ("hyouka") of a cooked recipe: it unveils the dish, grades the steps, awards the medal, pays and praises.
/// A touch skips the show but none of the rewards. It lies on the last 2D layer, where +x is left and +z in front.
/// </summary>
public sealed partial class Menu_RecipeResult_Hyouka2 : Component
{
    const eSYS_LAYER_DEF Layer = eSYS_LAYER_DEF.eL_2D_LAST;
    const float FRAME_TEXT_RESULT_OUT = 15, FRAME_BOARD_IN = 10, FRAME_MOVE_IN = 15, F_MOVE_OUT_ADD = -512;
    /// <summary>
    /// The voice limit counts from the start of the call, so it includes the 15 frames in which the
    /// curtain moves.
    /// </summary>
    const float FRAME_MOVE_CURATIN = 15, FRAME_KELU_VOICE_LIMIT = 300, DrumRollFrames = 45, CallDelayFrames = 30;

    static readonly Vector3 VEC_POS_CURTAIN = Vector3.Zero, VEC_POS_CURTAIN_OUT = new(0, 680, 0);

    public SceneObject m_prefab_Curtain = null!;

    Step m_iProc;
    bool m_bLookMode, m_bMode_Doujyou, m_bSkip_Effect, m_bWindowOut;

    RECIPE_NO_DEF m_eRecipeNo;
    RECIPE_RANK_DEF m_eScore;
    int m_iScore, m_iRecipeMGMax;
    /// <summary>
    /// For Evaluation, m_eDiffOpen is NONE when there is no news, MAX when the hardest level was
    /// cleared, and otherwise the difficulty to announce.
    /// </summary>
    MG_RANK_DEF m_eRankNow, m_eDiffOpen;
    /// <summary>
    /// The place of rest, noted once in OnStarted. Slide reckons from it and not from the current
    /// position, so repeated or interrupted slides do not add up.
    /// </summary>
    Vector3 m_vec3Pos_base;
    keluControl m_compKeluControl = null!;
    Camera m_camera_3DMGResult = null!;
    task_ModelCircleJump? m_compCircleJump_Board;
    SceneObject? m_objCurtain, _sparkleTemplate;
    Sprite[] m_spriteRecipeIcon_Array = [];

    /// <summary>
    /// The numbers do not rise in playing order: with rewards, Stock (100) comes before Praise
    /// (40). Comparing steps by size is meaningful only against Closing, which must stay above all
    /// steps of the show.
    /// </summary>
    enum Step
    {
        Idle = 0,
        Unveil = 1,
        Board = 5,
        Grades = 10,
        Coins = 25,
        StatusCard = 35,
        Praise = 40,
        DifficultyOpened = 50,
        HardCleared = 60,
        Ingredients = 70,
        Stock = 100,
        RestaurantOffer = 110,
        CatchUp = 200,
        Closing = 800,
        Ended = 999,
    }

    /// <summary>The recipe that was cooked and NONE, or the two of a combination.</summary>
    internal static (RECIPE_NO_DEF Main, RECIPE_NO_DEF Sub) CookedRecipes => keluGameInfo.MG_GET_RECIPENO() == RECIPE_NO_DEF.COMBI
        ? (keluGameInfo.MG_GET_RECIPENO_MAIN(), keluGameInfo.MG_GET_RECIPENO_SUB())
        : (keluGameInfo.MG_GET_RECIPENO(), RECIPE_NO_DEF.NONE);

    bool GivesRewards => Rewards != null;

    public void Load()
    {
        m_compSelectIcon = Menu_GameSelect_Icon.Entry(m_prefab_Menu_GameSelect_Icon, StepsPlace, Vector3.Zero);
        m_compSelectIcon.LoadIcon();
        m_clsLoadObject_StatusCard = Menu_StatusCard.Load(Object, Menu_StatusCard.MODE.COIN_GET);
        m_spriteRecipeIcon_Array = keluFunc_Menu.ReadKelu_RecipeIconAll();
    }

    public void InitRecipeResultHyouka(keluControl kelu, bool bLookMode, SceneObject? sparkleTemplate, Camera resultCamera)
    {
        (m_compKeluControl, m_bLookMode, _sparkleTemplate, m_camera_3DMGResult) =
            (kelu, bLookMode, sparkleTemplate, resultCamera);
        kelu.SetAnim_KeluControl(eCHARA_POSE_CATEGORY_DEF.WAIT, eCHARA_POSE_TYPE_DEF.NO1);
    }

    /// <summary>
    /// Rank and score must come from the same side: both from the records in look mode, both from
    /// the game just played otherwise. Mixing them could show a medal that does not fit the score.
    /// </summary>
    public void StartRecipeResultHyouka()
    {
        m_iRecipeMGMax = keluGameInfo.GetRecipeMGCnt(m_eRecipeNo);
        m_eScore = keluGameInfo.getRecipeRankNo(m_bLookMode ? GRRANK_MODE_DEF.RMENU : GRRANK_MODE_DEF.MODE_R4, (int)m_eRecipeNo);
        m_iScore = m_bLookMode ? keluGameInfo.getRecipeScore_Save(m_eRecipeNo) : keluGameInfo.getRecipeScore();
        // Viewing a recorded result is no completion and must not be counted as one.
        if (!m_bLookMode) LogCompletion();
        StartRoutine(m_bMode_Doujyou ? DojoCeremony() : Evaluation());
    }

    /// <summary>
    /// Nothing is stopped here; running waits notice the flag at their next check, and later ones
    /// end at once.
    /// </summary>
    public void SetSkip_Effect() => m_bSkip_Effect = true;

    public bool GetSkip_Effect() => m_bSkip_Effect;

    /// <summary>
    /// Meaningful only after StartRecipeResultHyouka, which reads the rank; until then it is the
    /// enum's default.
    /// </summary>
    public RECIPE_RANK_DEF GetResult() => m_eScore;

    /// <summary>True while the icons are still loading.</summary>
    public bool IsLoadIconEnd() => m_compSelectIcon.IsLoadIconEnd();

    /// <summary>
    /// True from Closing (800) on, so Ended (999) counts as well.
    /// </summary>
    public bool IsRecipeResultEnd() => m_iProc >= Step.Closing;

    public void SetRecipeResultHyoukaAnim_Out() => Slide(away: true);

    public void SetRecipeResultHyoukaAnim_In() => Slide(away: false);

    /// <summary>
    /// A board that has never been slid counts as being at rest.
    /// </summary>
    public bool IsRecipeResultHyoukaAnimEnd() => m_compCircleJump_Board == null || m_compCircleJump_Board.IsEnd();

    /// <summary>
    /// Tells the direction of the last slide, from the moment it starts. To know that the board has
    /// really gone, check IsRecipeResultHyoukaAnimEnd too.
    /// </summary>
    public bool IsRecipeResultHyoukaAnimOut() => m_bWindowOut;

    protected override void OnStarted()
    {
        (m_eRecipeNo, m_eRankNow) = (keluGameInfo.MG_GET_RECIPENO(), keluGameInfo.GET_MG_RANK());
        // Copied before it is cleared, because Evaluation needs the value only much later, after
        // the grades and rewards.
        m_eDiffOpen = _MenuSystem.GET_MM_NEW_DIFFOPEN();
        _MenuSystem.CLR_MM_NEW_DIFFOPEN();
        m_bMode_Doujyou = keluGameInfo.CHK_MENU_MODE_DOUJYOU();
        m_vec3Pos_base = Object.LocalPosition;
        PrepareDifficultyBoards();
        if (!m_bMode_Doujyou)
        {
            m_objCurtain = m_prefab_Curtain.Copy(Object).At(VEC_POS_CURTAIN);
            // The cloth is stretched but never shrunk: a screen 1.5 times as wide as the sprite
            // gives 1.5, one half as wide gives 1.
            m_objCurtain.Child(EvaluationTemplate.CurtainCloth)!.Scaled(
                Math.Max(1, Screen.Width / ResultSprites.Curtain.Size.X), 1, 1);
        }
        After(1, static () => SDKManager.ShowInterstitial("game_win", null));
    }

    /// <summary>
    /// With removesItself false, the caller has to keep the glide and release it, as Slide does.
    /// </summary>
    static task_ModelCircleJump? Glide(SceneObject? piece, Vector3 place, float frames, bool removesItself) =>
        task_ModelCircleJump.Entry(piece, place, 0, frames, in_bAutoRelease: removesItself);

    /// <summary>Waits so many frames at most.</summary>
    static Wait FramesOrUntil(float frames, Func<bool> condition)
    {
        // Each call captures a counter of its own, so waits that run side by side do not shorten
        // one another.
        float passed = 0;
        return Wait.Until(() => condition() || CountPast(ref passed, frames));
    }

    IEnumerator<Wait> Evaluation()
    {
        yield return Play(Step.Unveil, Unveil());
        yield return Play(Step.Board, ShowBoard());
        yield return Play(Step.Grades, GradeUnlessSkipped());
        // Money and stock come before the praise; a viewed result goes straight from the grades to
        // the praise.
        if (GivesRewards)
        {
            yield return Play(Step.Coins, GiveRewards());
            yield return Play(Step.Stock, ShowStock());
        }
        yield return Play(Step.Praise, Praise());
        if (m_eDiffOpen == MG_RANK_DEF.MAX) yield return Play(Step.HardCleared, CelebrateHardClear());
        else if (m_eDiffOpen != MG_RANK_DEF.NONE) yield return Play(Step.DifficultyOpened, AnnounceDifficulty());
        yield return Play(Step.RestaurantOffer, OfferRestaurant());
        if (!m_bGoRestaurant) Sound(SE.SHOP_JINGLE_SOSO);
        // Set directly because no sequence follows; from here on IsRecipeResultEnd is true.
        m_iProc = Step.Ended;
    }

    /// <summary>
    /// Unskipped, the call sounds and the curtain starts at frame 75 (45 + 30), the curtain is away
    /// at 90, and the voice is cut at 375 at the latest. Skipping shortens each of these waits but
    /// leaves out no step except the sounds.
    /// </summary>
    IEnumerator<Wait> Unveil()
    {
        const VOICE Call = SoundManagerTable.eKELU_VOICE_RESULT_CALL;
        Sound(SE.SE_JIN_EVENT_SUCCESS);
        yield return Pause(DrumRollFrames);
        Sound(SE.SE_GOCHISOU_DRUM_CRASH);
        yield return Pause(CallDelayFrames);
        if (!m_bSkip_Effect) keluSound.KeluVoicePlay(Call);
        Glide(m_objCurtain, VEC_POS_CURTAIN_OUT, FRAME_MOVE_CURATIN, removesItself: true);
        Sound(SE.MENU_WIPE_IN);
        yield return Pause(FRAME_MOVE_CURATIN);
        // The curtain has already used 15 of the voice's 300 frames, so at most 285 remain.
        yield return FramesOrUntil(FRAME_KELU_VOICE_LIMIT - FRAME_MOVE_CURATIN,
            () => m_bSkip_Effect || !keluSound.KeluIsVoicePlay(Call));
        // Needed even if the voice ended by itself, since this also removes the task that moves
        // the mouth.
        Hush(Call);
        // After a skip the curtain may still be gliding; destroying it uncovers the dish at once.
        m_objCurtain?.Destroy();
    }

    /// <summary>
    /// The step is noted before the sequence starts, so that a nested Play inside it has the last
    /// word. The outer step is not restored afterwards.
    /// </summary>
    Wait Play(Step step, IEnumerator<Wait> sequence)
    {
        m_iProc = step;
        return Play(sequence);
    }

    Wait Play(IEnumerator<Wait> sequence) => Wait.For(StartRoutine(sequence));

    /// <summary>A wait that skipping ends.</summary>
    Wait Pause(float frames) => FramesOrUntil(frames, GetSkip_Effect);

    /// <summary>A sound that skipping silences.</summary>
    void Sound(SE se)
    {
        if (!m_bSkip_Effect) SoundManager.playSE(se);
    }

    void Hush(VOICE voice)
    {
        keluSound.KeluVoiceStop(voice);
        m_compKeluControl.DelTask_KeluControl_Mouth();
    }

    /// <summary>
    /// Moves the board between its base and 512 below it: a base height of 20 gives -492 when away.
    /// </summary>
    void Slide(bool away)
    {
        m_bWindowOut = away;
        // The previous glide must go first, or two of them would pull the same object to different
        // places.
        if (m_compCircleJump_Board != null) m_compCircleJump_Board.Release();
        m_compCircleJump_Board =
            Glide(Object, m_vec3Pos_base + new Vector3(0, away ? F_MOVE_OUT_ADD : 0, 0), FRAME_MOVE_IN, false);

        // The medal hangs too high to leave the screen with the board.
        Tween.ScaleTo(Medal.Object, away ? Vector3.UnitZ : Vector3.One, FRAME_MOVE_IN / qzSysDef._FPS_UPDATE, Ease.OutSine);
    }

    /// <summary>
    /// One completion is logged by mode: the dojo and the foodon mode return early, so neither
    /// touches the login stamp nor logs a trial.
    /// </summary>
    void LogCompletion()
    {
        bool isSingle = m_eRecipeNo != RECIPE_NO_DEF.COMBI;
        if (m_bMode_Doujyou)
        {
            keluGAI.LogEvent(eCATEGORY_DOJO, eACTION_COMPLETE, eLABEL_NONE);
            return;
        }
        if (keluGameInfo.CHK_MENU_MODE_FOODON())
        {
            if (isSingle) keluGAI.LogEvent(eCATEGORY_RECIPE, eACTION_SHORT, eLABEL_NONE);
            return;
        }
        keluGAI.LogEvent(eCATEGORY_RECIPE, eACTION_COMPLETE, eLABEL_NONE);
        if (_MenuSystem.CHK_MM_LOGINSTAMP_ON()) keluGAI.LogEvent(eCATEGORY_RECIPE, eACTION_COMPLETE, eLABEL_YES);
        // Cleared only after the test above, so the stamp is credited to this completion and not
        // to the next.
        _MenuSystem.CLR_MM_LOGINSTAMP_ON();
        // A trial by ticket is logged with its recipe, but only for a single dish, since COMBI
        // names no recipe. A trial without a ticket is logged without naming one.
        bool byTicket = keluGameInfo.CHK_OTAMESHI_RECIPE_TICKET();
        if (byTicket && isSingle) keluGAI.LogEvent_Recipe(eCATEGORY_TICKET, eACTION_RECIPE, m_eRecipeNo);
        if (!byTicket && keluGameInfo.CHK_OTAMESHI_RECIPE()) keluGAI.LogEvent(eCATEGORY_O_RECIPE, eACTION_COMPLETE, eLABEL_NONE);
    }
}
