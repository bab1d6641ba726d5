/*
 * Runs a visit to the map from the first frame to the change of scene. OnStarted builds the boards
 * and the waters, lets BeginDay settle the day, and starts Visit, which opens the curtains, plays
 * what Welcome returns and then keeps answering touches. React turns a touch into a routine, and
 * SetTouch switches the buttons on or off around it. BeginDay alone sets _harvest and m_bTimeEnd,
 * which the greeting, the waters and the exchange rely on. Leave ends the loop through _isLeaving.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.KELU_GAI_ACTION;

namespace Kelu.Game;

/// <summary>
/// The map of the waters, where the player chooses or buys a place to fish. On a new day yesterday's catch is exchanged first.
/// </summary>
public sealed partial class Menu_Area_Fishing : Component
{
    public const string SceneName = "Menu_Area_Fishing";

    const string Advert = "level_fail";

    static readonly Vector3 VEC_POS_COIN_BOARD = new(0, 280, -22), VEC_POS_TIME = new(204, 218, -19),
        VEC_POS_LEVEL_BOARD = new(204, 274, -19);
    static readonly Vector3 VEC_SCA_LEVEL_BOARD = new(0.9f, 0.9f, 1), VEC_POS_ITEM_LEVEL = new(164, -130, -19);
    /// <summary>
    /// The darkness at -25 lies between the coin, time and level boards, at -19 to -22, and the
    /// pop-ups at -30.
    /// </summary>
    static readonly Vector3 VEC_POS_POPUP = new(0, 0, -30), VEC_POS_BLACK_BOARD = new(0, 0, -25);

    public qzMenu_Root m_cmpLinkedMenuRoot = null!;
    /// <summary>
    /// Map and the pictures must be set before OnStarted, which builds the waters from them.
    /// </summary>
    public SceneObject m_prefabAnchorTopLeft = null!, Map = null!;

    /// <summary>For the fish book, today's catch and the ingredients.</summary>
    public task_SpriteButton CollectionButton = null!, HarvestButton = null!, FoodButton = null!;

    /// <summary>The waters, on the map and as they are sold.</summary>
    public Sprite[] m_spAreaIconArray = [];

    /// <summary>
    /// The index of a water here is also its Area.
    /// </summary>
    FishingSpot[] _spots = [];
    /// <summary>
    /// Null when there is nothing to exchange.
    /// </summary>
    Menu_Fishing_Tbl.Harvest? _harvest;
    task_HaveCoinBoard m_cmpCoinBoard = null!;
    task_FishingViewTime? m_cmpTime;
    task_TitleTag? _toast;
    SceneObject? m_prefabKira;
    /// <summary>
    /// m_bTimeEnd holds from one BeginDay to the next; it isn't read anew for each touch.
    /// </summary>
    bool _isLeaving, m_bTimeEnd;

    /// <summary>
    /// Collected anew at each call, so it follows _spots, which is empty until OnStarted.
    /// </summary>
    task_SpriteButton[] ButtonsOfAll =>
        [.. _spots.Select(static spot => spot.Button), CollectionButton, HarvestButton, FoodButton];

    protected override void OnCreated()
    {
        task_PopUp_FishingDailyResult.Load();
        m_prefabKira = eff_PT_Common.LoadCustomEffect_SeLoad(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira);
        SoundManager.loadSE(SE.KELU4_MGCOM_FUKU);
    }

    protected override void OnStarted()
    {
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_FISH_SPOT);
        // The saved level counts from zero, so level 0 is logged as 1, just as LevelWanted adds
        // one for the player.
        Log(eACTION_OPEN, keluSaveData.GET_SAVE_FISHING_LV() + 1);
        // BUY doesn't put the first water up for sale: IsForSale asks for an Area above 0. It is
        // open and marked as new until GoFishing sets it to ON.
        if (keluSaveData.IS_SAVE_FISHING_AREA_OPEN(0, qzSaveData._FISHING.STATE.NONE))
            keluSaveData.SET_SAVE_FISHING_AREA_OPEN(0, qzSaveData._FISHING.STATE.BUY);

        // Made before yesterday's coins are in the purse, which the player has yet to see.
        m_cmpCoinBoard = task_HaveCoinBoard.SetInit(task_HaveCoinBoard.Template, Object);
        m_cmpCoinBoard.SetPos(VEC_POS_COIN_BOARD.X, VEC_POS_COIN_BOARD.Y, VEC_POS_COIN_BOARD.Z);
        // The position of a picture becomes the Area, which indexes tables of four entries in
        // FishingSpot, so a fifth picture would fail in Build.
        _spots = [.. m_spAreaIconArray.Select((picture, area) => FishingSpot.Build(Map, area, picture))];
        BeginDay();
        task_Restaurant_Exp.Entry(task_Restaurant_Exp.Template, Object, VEC_POS_LEVEL_BOARD, VEC_SCA_LEVEL_BOARD,
            task_Restaurant_Exp.EXP_MODE.FISHING);
        if (GET_MENU_MODE_CALLME() == MENUCHOICE_MODE.FISHING_GAME) SoundManager.playBGM(BGM.TITLE);
        StartRoutine(Visit());
    }

    /// <summary>
    /// Needs _spots, and m_bTimeEnd has to be read before the waters are shown with it. It runs
    /// again at midnight, hence the old clock is destroyed before a new one is made.
    /// </summary>
    void BeginDay()
    {
        _harvest = Menu_Fishing_Tbl.BeginDay();
        m_bTimeEnd = Menu_Fishing_Tbl.IsTimeEnd();
        foreach (var spot in _spots) spot.Show(m_bTimeEnd);
        if (m_cmpTime != null) m_cmpTime.Object.Destroy();
        m_cmpTime = task_FishingViewTime.Entry(task_FishingViewTime.Template, Object, VEC_POS_TIME);
        m_cmpTime.SetTimeCountStop();
    }

    /// <summary>Midnight has passed while the player looks at the map.</summary>
    IEnumerator<Wait> PassMidnight()
    {
        BeginDay();
        if (_harvest != null) yield return Wait.For(StartRoutine(Exchange(_harvest)));
    }

    static void Log(KELU_GAI_ACTION action, int label) =>
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_FISH_SPOT, action, label);

    IEnumerator<Wait> Visit()
    {
        yield return Curtains.Open();
        task_TitleTag.SetInit(task_TitleTag.Template, Object, MENUCHOICE_MODE.AREA_FISHING);
        if (Welcome() is { } welcome) yield return Wait.For(StartRoutine(welcome));

        task_FishingItemInfo.Entry(task_FishingItemInfo.Template, m_prefabAnchorTopLeft, VEC_POS_ITEM_LEVEL);
        m_cmpLinkedMenuRoot.Set_ButtonAnimIn();
        while (!_isLeaving) yield return this.Answer(React, SetTouch);
    }

    /// <summary>What there is to say or to show before the player may choose.</summary>
    IEnumerator<Wait>? Welcome()
    {
        // The first case that fits wins, so once the day's fishing is over neither the exchange
        // nor the greeting follows.
        if (m_bTimeEnd) return Say(eKELU_TEXT.VILLAGE_MESS_TIME_UP_01);
        if (_harvest != null) return Exchange(_harvest);
        // Since && binds tighter than ||, coming back from the fishing game is enough by itself to
        // skip the greeting.
        bool isGreeted = GET_MENU_MODE_CALLME() == MENUCHOICE_MODE.FISHING_GAME
            || IS_MM_MODE_FISHING_AREA_IN() && !IS_MM_MODE_FISHING_AREA_CHARA_TIME();
        if (isGreeted) return null;
        SET_MM_MODE_FISHING_AREA_IN();
        SET_MM_MODE_FISHING_AREA_CHARA_TIME();
        return Say(keluSaveData.GET_SAVE_FISHING_DAYLY_WEIGHT_TOTAL() > 0
            ? eKELU_TEXT.VILLAGE_MESS_GET_FOOD_02 : eKELU_TEXT.VILLAGE_MESS_GET_FOOD_01);
    }

    /// <summary>What the player's touch leads to; null while there is none.</summary>
    IEnumerator<Wait>? React()
    {
        // Asked before any button, so that no touch is answered with the waters and the harvest of
        // the day before.
        if (Menu_Fishing_Tbl.IsNextDay()) return PassMidnight();
        foreach (var spot in _spots)
        {
            // A refused touch shows its toast at once and the loop goes on, as there is no routine
            // to wait for.
            if (spot.Button.IsButtonTouchError()) Refuse(spot);
            if (!spot.Button.IsButtonTouch()) continue;
            return spot.IsForSale ? Buy(spot) : GoFishing(spot.Area);
        }
        if (CollectionButton.IsButtonTouch()) return ShowCollection();
        if (HarvestButton.IsButtonTouch()) return ShowTodaysCatch();
        if (FoodButton.IsButtonTouch()) return ShowIngredients();
        return m_cmpLinkedMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN ? Leave(MENUCHOICE_MODE.HAPPY_FARM) : null;
    }

    /// <summary>A locked water says what opens it, any other that today's fishing is over.</summary>
    void Refuse(FishingSpot spot)
    {
        task_QuestionTouchAnim.SetInit(spot.Object);
        Hush();
        _toast = task_TitleTag.SetInit_Board(task_TitleTag.Template, Object, spot.IsLocked
            ? string.Format(keluMgNameText.Shared("WaterOpensAt"), spot.LevelWanted)
            : keluTextTable.Get(eKELU_TEXT.FISHING_MESS_TIME_UP), TOAST_BORD_TYPE.RESTAURANT);
    }

    void Hush()
    {
        if (_toast != null) _toast.Object.Destroy();
    }

    /// <summary>
    /// No iterator itself: the save, the area number and the log are done as soon as React calls
    /// it, while the body of Leave waits for its first step.
    /// </summary>
    IEnumerator<Wait> GoFishing(int area)
    {
        keluSaveData.SET_SAVE_FISHING_AREA_OPEN(area, qzSaveData._FISHING.STATE.ON);
        SET_HAPPY_FARM_FISHING_AREA_NO(area);
        Log(eACTION_START, area);
        return Leave(MENUCHOICE_MODE.FISHING_GAME);
    }

    IEnumerator<Wait> Leave(MENUCHOICE_MODE next)
    {
        // Set before the first wait, so that Visit doesn't ask React again once this routine is
        // through.
        _isLeaving = true;
        m_cmpLinkedMenuRoot.Set_ButtonAnimOut();
        yield return Curtains.Close();
        SET_MM_SAVE_ON();
        // The farm is reached as a return, with MAIN as the second argument; the fishing game is
        // an ordinary step forward.
        if (next == MENUCHOICE_MODE.HAPPY_FARM)
            SetMenuChoiceMode_Return(MENUCHOICE_MODE.AREA_FISHING, MENUCHOICE_MODE.MAIN);
        else SetMenuChoiceMode(MENUCHOICE_MODE.AREA_FISHING, next);
    }

    void SetTouch(bool on)
    {
        // Whatever turns the touch off also takes the toast away, so it doesn't linger over a
        // pop-up.
        if (!on) Hush();
        foreach (var button in ButtonsOfAll) button.SetButtonTouchOn(on);
        m_cmpLinkedMenuRoot.SetButtonTouch(on);
    }
}
