/*
 * Runs one visit to the water from start to end. OnStarted builds the scene and starts Visit,
 * which opens the curtains and then goes round: GetReady brings in the buttons, and Choose names
 * the routine to follow, such as Cast, a board or Leave. These routines share the rod, the boards
 * and m_Mode as fields, so Build must have run before Visit starts. Leave stores the time and sets
 * _isLeaving, which ends the round.
 */
using static Kelu.Game._MenuSystem;

namespace Kelu.Game;

/// <summary>
/// Fishing. The player holds the button to swing the rod and lets go to cast, strikes when the float dips, fights the fish on a
/// target against the clock and, if it is landed, sees it weighed and recorded. There are fifteen minutes for it a day.
/// </summary>
public sealed partial class Menu_FishingGame : Component
{
    public const string SceneName = "Menu_FishingGame";

    public enum MODE { DEF, TODAY_CATCH, COLLECTION, FISHING_ON, FISHING_WAIT, FISHING_SINK, RESULT, AD, AD2, MAX }

    const MENUCHOICE_MODE BaseReturnChoiceMode = MENUCHOICE_MODE.AREA_FISHING;

    // The smaller the depth, the nearer.
    const float BOARD_Z = -30, BLACK_BOARD_Z = -20, WGOOD_SMILE_Z = -10, CAST_METER_Z = 5, BLACK_BOARD_Z3 = 10, OBJ_ROD_Z = 100,
        ROD_FIGHT_Z = 260, ROD_LANDING_Z = 580;
    const float TGT_RESULT_Z = 190, TGT_GAUGE_Z = 200, BG_SINK_Z = 400, OBJ_UKI_Z = 520, FISH_GET_Z = 550, PT_MAKIE_Z = 600;

    static readonly Vector3 VEC_POS_EXP = new(204, 274, 0), VEC_SCA_EXP = new(0.9f, 0.9f, 1), VEC_POS_COIN = new(0, 273, 0);
    static readonly Vector3 VEC_POS_TIME = new(204, 218, 0), VEC_POS_ITEM = new(164, -120, 5);

    /// <summary>
    /// In the same order as m_BG, since m_bgNo indexes both: a water added there needs its name
    /// here, or Visit reads past the end.
    /// </summary>
    static readonly eKELU_TEXT[] AreaNames =
        [eKELU_TEXT.FISHING_POS_LAKE, eKELU_TEXT.FISHING_POS_SEA, eKELU_TEXT.FISHING_POS_RIVER, eKELU_TEXT.FISHING_POS_BOAT];

    public qzMenu_Root m_compMenuRoot = null!;
    public SceneObject Anchor_TopLeft = null!;

    /// <summary>Each builds one of the waters, and answers who sits beside it.</summary>
    public Func<SceneObject, LivingModel>[] m_BG = [];

    /// <summary>
    /// Must be set before OnStarted, where Build makes the boards and the rod from them.
    /// </summary>
    public SceneObject m_prefabExp = null!, m_prefabLvUp = null!, m_prefabViewTime = null!, m_prefab_ItemInfo = null!;
    public SceneObject m_prefabRod = null!, m_prefFishIcon = null!, m_prefab_FishGet = null!;
    public Sprite m_sprtUki = null!, m_sprtExc = null!, m_sprtMark = null!, m_sprtScope = null!;
    public Sprite[] m_sprtHook = [];

    MODE m_Mode;
    int m_bgNo;
    /// <summary>
    /// Set by Leave. It ends the loop in Visit and tells SettleAtTheEnd that the time is already
    /// stored.
    /// </summary>
    bool _isLeaving;
    LivingModel _company = null!;
    Menu_FishingGame_Rod m_compRod = null!;
    task_Restaurant_Exp m_expDsp = null!;
    task_HaveCoinBoard m_CoinBoardTask = null!;
    task_FishingViewTime m_ViewTime = null!;
    task_FishingItemInfo m_compItemInfo = null!;
    VisitRecording _recording = null!;

    /// <summary>Whether the scene waits for the player to cast.</summary>
    public bool IsReady { get; private set; }

    protected override void OnCreated()
    {
        LoadSounds();
        keluEveryPlay.SetStatusSaveCombin();
    }

    protected override void OnStarted()
    {
        SoundManager.playBGM(BGM.BGM_REST);
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_FISH_GAME);
        SDKManager.HideBanner();
        Build();
        StartRoutine(Visit());
    }

    protected override void OnUpdate() => m_TimeCount_Ad += qzSysDef.qzGetDeltaTime();

    protected override void OnDestroyed()
    {
        // Clears only its own entry: another scene may have been built and have taken s_Current
        // before this one is destroyed.
        if (s_Current == this) s_Current = null;
    }

    static void Log(KELU_GAI_ACTION action) => keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_FISH_GAME, action,
        KELU_GAI_LABEL.eLABEL_NONE);

    void Build()
    {
        s_Current = this;
        // A number out of range falls back to the first water: with four of them, -1 and 4 both
        // give 0. m_BG must hold at least one, or the next line fails.
        m_bgNo = GET_HAPPY_FARM_FISHING_AREA_NO() is var area && area >= 0 && area < m_BG.Length ? area : 0;
        _company = m_BG[m_bgNo](new SceneObject("BG", Object) { Layer = 0 });
        m_compRod = Menu_FishingGame_Rod.Entry(m_prefabRod, Object, new(0, 0, OBJ_ROD_Z));
        // The line is tied to the rod's tip, so the rod must be made first.
        _line = FishingLine.Build(Object, m_compRod.Tip);
        m_expDsp = task_Restaurant_Exp.Entry(m_prefabExp, Object, VEC_POS_EXP, VEC_SCA_EXP, task_Restaurant_Exp.EXP_MODE.FISHING);
        m_CoinBoardTask = task_HaveCoinBoard.SetInit(task_HaveCoinBoard.Template, Object);
        m_CoinBoardTask.SetPos(VEC_POS_COIN.X, VEC_POS_COIN.Y, VEC_POS_COIN.Z);
        m_ViewTime = task_FishingViewTime.Entry(m_prefabViewTime, Object, VEC_POS_TIME);
        m_compItemInfo = task_FishingItemInfo.Entry(m_prefab_ItemInfo, Anchor_TopLeft, VEC_POS_ITEM);
        _hints = FishingHints.Build(this);
        _recording = new(Object, Anchor_TopLeft);
        // On a narrow screen the recording's buttons would hide a face.
        if (keluEveryPlay.IsRecordingSupported()) _company.Object.LocalPosition -= new Vector3(4.2f, 0, 0);
        entryCastingMeter();
    }

    IEnumerator<Wait> Visit()
    {
        yield return Curtains.Open();
        task_TitleTag.SetInit(task_TitleTag.Template, Object, keluTextTable.Get(AreaNames[m_bgNo]));
        _recording.Begin();
        while (!_isLeaving)
        {
            yield return Wait.For(StartRoutine(GetReady()));
            yield return this.Answer(Choose, on => IsReady = on);
        }
    }

    IEnumerator<Wait> GetReady()
    {
        m_Mode = MODE.DEF;
        entryCastingMeter();
        setButtonAnimIn();
        // Touch comes on only when the buttons have arrived, so the player can't press one that is
        // still moving.
        yield return Wait.Until(isButtonAnimEnd);
        setButtonTouchOn(true);
        _hints.Show(TOUCH.CASTING);
    }

    /// <summary>What comes next while the rod rests; null while nothing does.</summary>
    IEnumerator<Wait>? Choose()
    {
        // The order is the priority. Once the time is up the day ends, even if a button is pressed
        // at the same moment; a recording request and a due offer also go before the buttons.
        if (m_ViewTime.m_bEnd) return EndDay();
        if (_recording.IsAsked) return ChangeRecording();
        if (IsAdTime()) return OfferChum();
        // The chum offer can come by itself, above, or by its button, here. With no button touched
        // the result is null and the scene goes on waiting.
        return isButtonTouch() switch
        {
            eFISHING_BUTTON.MODORU => Leave(),
            eFISHING_BUTTON.FISHING_ON => Cast(),
            eFISHING_BUTTON.COLLECTION => ShowCollection(),
            eFISHING_BUTTON.TODAY_CATCH => ShowTodaysCatch(),
            eFISHING_BUTTON.AD => OfferChum(),
            _ => null,
        };
    }

    IEnumerator<Wait> Leave()
    {
        // The time is stored and the flag set before the first yield, so SettleAtTheEnd finds both
        // done or neither, and the time is neither lost nor stored twice.
        m_ViewTime.SetSaveTime();
        _isLeaving = true;
        setButtonTouchOn(false);
        setButtonAnimOut(all: true);
        _recording.End();
        // The return to the menu is set only once the curtains are closed.
        yield return Curtains.Close();
        SetMenuChoiceMode_Return(MENUCHOICE_MODE.FISHING_GAME, BaseReturnChoiceMode);
        SET_MM_SAVE_ON();
    }

    /// <summary>Scales the boards at the top in or out.</summary>
    void ShowBoards(bool on, bool withCoins)
    {
        m_expDsp.SetDispInOut(on);
        m_ViewTime.SetDispInOut(on);
        m_compItemInfo.SetDispInOut(on);
        // Without withCoins the coin board stays as it is, whether the others go in or out.
        if (withCoins) m_CoinBoardTask.SetDispInOut(on);
    }
}
