using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.Game;

/// <summary>How well an action of a game-house game went.</summary>
public enum GAME_HOUSE_GOOD_DISP_KIND { NICE, GREAT, EXCELLENT, MISS, NONE }

/// <summary>
/// The score of a challenge: the only way to add points, and the owner of the smaller displays around it. Outside challenge
/// play nothing here has an effect, so games call it without asking.
/// </summary>
public sealed class MG_NumberScore : Component
{
    internal const string TemplatePath = _Morvane_Folder.COM_PROP + nameof(MG_NumberScore);

    const float SCORE_ANIM_CNT = 6, ANIM_SCALE = 1.5f;
    const eNUMBER_LAYOUT_DEF c_eLayout_Number = eNUMBER_LAYOUT_DEF._CENTER;

    static readonly Vector3 c_vec3Pos_Init = new(0, 240, 0);
    static readonly Vector3 c_vec3Pos_Init_GameHouse = new(0, 280, 0), c_vec3Pos_Init_Season = new(0, 200, 0);
    static readonly Vector3 POS_SEASON_COMBO_DISP = new(0, 48, 10);

    static MG_NumberScore? s_cmpNumberScore;

    // In front of effects, but behind what dims a pause.
    public Vector3 c_vec3Pos_Number = new(0, 0, 27), c_vec3Scl_Number = new(0.75f, 0.75f, 1);
    public SceneObject m_resNumber = null!;
    public task_SpriteButton m_cmpLinkedButton = null!;
    public SceneObject p_task_ChallengeComboDisp = null!, p_task_DispClearNum = null!, p_task_DispSeasonChallengeCombo = null!;
    public SceneObject p_task_DeductionDisp = null!, p_task_DispShopChallengeScore = null!;

    task_Number? m_cmpNumber;
    task_ChallengeComboDisp? s_ComboDispTask;
    task_DispClearNum? s_DispClearNumTask;
    task_DispSeasonChallengeCombo? s_DispSeasonChallengeCombo;
    task_DispShopChallengeScore? s_DispShopChallengeScore;
    int s_SeasonBaseScore;

    public static int c_NowScore { get; private set; }

    static MG_NumberScore? Shown =>
        s_cmpNumberScore != null && keluGameInfo.CHK_MENU_MODE_CHALLENGE() ? s_cmpNumberScore : null;

    static bool IsShop => _MenuSystem.CHK_CHALLENGE_GAME_NOW_PLAY_SHOP();

    static bool IsGameHouse => _MenuSystem.GET_CHALLENGE_GAME_HOUSE() || IsShop;

    static bool IsSeason =>
        keluChallenge_Tbl.GetSelectKind(keluGameInfo.MG_GET_GAMENUM()) == CHALLENGE_SELECT_KIND.SEASON;

    /// <summary>Whether the game shows the letters that pay a bonus when all are lit.</summary>
    public static bool HasLetters => keluGameInfo.CHK_MENU_MODE_CHALLENGE() && IsSeason;

    public static void LoadAndEntry(SceneObject? parent)
    {
        if (!keluGameInfo.CHK_MENU_MODE_CHALLENGE())
            return;
        Release();
        if (IsShop)
        {
            task_DispShopChallengeScore.LoadSE();
            task_ChallengeComboDisp.LoadSE();
        }
        var place = IsGameHouse ? c_vec3Pos_Init_GameHouse : IsSeason ? c_vec3Pos_Init_Season : c_vec3Pos_Init;
        s_cmpNumberScore = Widget.Put(Widget.Load(TemplatePath), parent, place with { Z = defineApl.LAST_Z_NORMA_ICON })
            .Get<MG_NumberScore>();
        StoreScore(0);
    }

    public static void Release()
    {
        s_cmpNumberScore?.Object.Destroy();
        s_cmpNumberScore = null;
    }

    /// <summary>Lets the score stay in sight when the game's other flat objects are put away.</summary>
    public static void Detach() => s_cmpNumberScore?.Object.SetParent(null);

    /// <summary>Puts score and combo away while a board that names the score would lie on them.</summary>
    public static void SetVisible(bool on) => s_cmpNumberScore?.Object.Active = on;

    /// <summary>A penalty is added as negative points.</summary>
    public static void AddScore(int num)
    {
        if (Shown is not { } display)
            return;
        StoreScore((int)Math.Clamp((long)keluGameInfo.GET_CHALLENGE_SCORE() + num, 0, keluGameInfo.CHALLENGE_SCORE_MAX));
        Scaling.Once(display.DrawScore(), eCELLFADE_MODE.INOUT, SCORE_ANIM_CNT, ANIM_SCALE, display.c_vec3Scl_Number.X);
        if (num < 1)
            return;
        display.s_DispClearNumTask?.SetAddCnt();
        display.s_DispShopChallengeScore?.SetScoreDisp(num);
    }

    /// <summary>Takes back the points of a success that was undone, and its heart.</summary>
    public static void TakeBack(int points)
    {
        AddScore(-points);
        Shown?.s_DispClearNumTask?.TakeBack();
    }

    public static void SetSeasonBaseScore(int score)
    {
        Shown?.s_SeasonBaseScore = score;
        Shown?.s_DispSeasonChallengeCombo?.SetSeasonBaseScore(score);
    }

    public static task_ChallengeComboDisp? GetComboDispTask() => Shown?.s_ComboDispTask;

    /// <summary>Shows a penalty without taking it from the score. The pop-up is returned only if it has a board.</summary>
    public static task_DeductionDisp? SetDeductionDisp(
        SceneObject? parent, Vector3 position, int in_MinusScore, bool bDispBoard = false,
        eSYS_LAYER_DEF layer = eSYS_LAYER_DEF.eL_2D_COM)
    {
        if (Shown is not { } display)
            return null;
        var (template, penalty) = (display.p_task_DeductionDisp, Math.Abs(in_MinusScore));
        if (bDispBoard)
            return task_DeductionDisp.Entry(template, parent, position, penalty, display.m_cmpLinkedButton.m_objSprite, layer);
        task_DeductionDisp.Entry(template, parent, position, penalty);
        return null;
    }

    /// <summary>
    /// The extra points of a shop order for being faster than its rating asks: they grow towards the next rating's.
    /// </summary>
    public static float GetShopPlusScore(
        GAME_HOUSE_GOOD_DISP_KIND eType, float nowCnt, float exceCnt, float greatCnt, float niceCnt, float normalCnt,
        float excePoint, float greatPoint, float nicePoint, float normalPoint) => Shown is null || !IsShop ? 0 : eType switch
        {
            EXCELLENT => excePoint * (exceCnt - nowCnt) / exceCnt,
            GREAT => (excePoint - greatPoint) * (greatCnt - nowCnt) / (greatCnt - exceCnt),
            NICE => (greatPoint - nicePoint) * (niceCnt - nowCnt) / (niceCnt - greatCnt),
            NONE when nowCnt <= normalCnt => (nicePoint - normalPoint) * (normalCnt - nowCnt) / (normalCnt - niceCnt),
            _ => 0,
        };

    protected override void OnStarted()
    {
        DrawScore();
        s_ComboDispTask = task_ChallengeComboDisp.SetInit(p_task_ChallengeComboDisp, Object);
        if (IsGameHouse)
            s_DispClearNumTask = task_DispClearNum.SetInit(p_task_DispClearNum, Object);
        if (IsSeason)
        {
            s_DispSeasonChallengeCombo = task_DispSeasonChallengeCombo.SetInit(p_task_DispSeasonChallengeCombo, Object,
                POS_SEASON_COMBO_DISP, keluChallenge_Tbl.GetSeasonComboName(keluGameInfo.MG_GET_GAMENUM()));
            s_DispSeasonChallengeCombo.SetSeasonBaseScore(s_SeasonBaseScore);
        }
        else if (IsShop)
        {
            s_DispShopChallengeScore = task_DispShopChallengeScore.SetInit(p_task_DispShopChallengeScore, Object);
        }
    }

    static void StoreScore(int score) => keluGameInfo.SET_CHALLENGE_SCORE(c_NowScore = score);

    SceneObject DrawScore()
    {
        m_cmpNumber?.Release();
        m_cmpNumber = task_Number.EntryAuto(c_NowScore, m_resNumber, Object, c_vec3Pos_Number, c_eLayout_Number)!;
        m_cmpNumber.SetScale(c_vec3Scl_Number);
        m_cmpNumber.SetLayer(qzModelUtil.GetLayer(Object));
        return m_cmpNumber.Object;
    }
}
