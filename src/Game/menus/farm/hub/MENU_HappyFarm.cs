/*
 * Runs the village menu from opening to closing curtain. OnStarted builds the places and starts
 * Visit, which welcomes a new player or shows the title, then loops: touch on, wait for an answer,
 * touch off. HasAnswered leaves its result in m_eNextScene, where HAPPY_FARM means that the player
 * stays. Staying after an answer means that the ingredients were asked for; anything else ends the
 * loop and changes the scene.
 */
using static Kelu.Game._MenuSystem;
using FarmMode = Kelu.Game.qzSaveData.KELU_SAVE_HAPPY_FARM._MODE;

namespace Kelu.Game;

/// <summary>The village of the happy farm, from which the player goes fishing or to the restaurant.</summary>
public sealed class MENU_HappyFarm : Component
{
    public const string SceneName = "Menu_HappyFarm";

    static readonly Vector3 POPUP_POS = new(0, 0, -40), FOODONLIST_POS = new(0, 13, -40);

    public qzMenu_Root m_cmpLinkedMenuRoot = null!;
    public task_SpriteButton FoodButton = null!;

    /// <summary>Shows a new player where the farm leads to.</summary>
    public Sprite FirstVisitPicture = null!;

    /// <summary>Builds the places of the village, as the save has them now.</summary>
    internal Func<SceneObject, HappyFarmBuilding[]> BuildVillage = null!;

    HappyFarmBuilding[] _buildings = [];
    MENUCHOICE_MODE m_eNextScene = MENUCHOICE_MODE.HAPPY_FARM;
    /// <summary>
    /// Null after the welcome, which brings no tag of its own. Refuse puts up its board only while
    /// this is null.
    /// </summary>
    task_TitleTag? m_cmpToast;

    protected override void OnCreated() => SoundManager.loadSE(SE.KELU4_MGCOM_FUKU);

    protected override void OnStarted()
    {
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_VILLAGE);
        // Must come before Visit is started, which switches the touch of these buttons.
        _buildings = BuildVillage(Object);
        StartRoutine(Visit());
    }

    IEnumerator<Wait> Visit()
    {
        yield return Curtains.Open();
        // The welcome has the same title.
        if (!keluSaveData.IS_SAVE_HAPPY_FARM_OPEN()) yield return Wait.For(StartRoutine(Introduce()));
        else m_cmpToast = task_TitleTag.SetInit(task_TitleTag.Template, Object, MENUCHOICE_MODE.HAPPY_FARM);

        m_cmpLinkedMenuRoot.Set_ButtonAnimIn();
        while (m_eNextScene == MENUCHOICE_MODE.HAPPY_FARM)
        {
            SetTouch(true);
            yield return Wait.Until(HasAnswered);
            // Off before anything is shown or closed, so that a second press can't get in under
            // the list or the curtain.
            SetTouch(false);
            // An answer without a new scene can only have come from FoodButton.
            if (m_eNextScene == MENUCHOICE_MODE.HAPPY_FARM) yield return Wait.For(StartRoutine(ShowIngredients()));
        }
        yield return Curtains.Close();
        if (m_eNextScene == MENUCHOICE_MODE.MAIN) SET_MM_SAVE_ON();
        // Comes last, once the curtain hides the village and, on the way to the main menu, the
        // save has been asked for.
        SetMenuChoiceMode(MENUCHOICE_MODE.HAPPY_FARM, m_eNextScene);
    }

    /// <summary>Welcomes a player who has never been here.</summary>
    IEnumerator<Wait> Introduce()
    {
        var board = keluDialog.Entry_HappyFarm_First(task_keluDialog_2DCom.Template, Object, POPUP_POS, true,
            FirstVisitPicture);
        yield return Wait.Until(board.IsEnd);
        yield return board.Dismiss();
        // Marked only after the board is gone, so a player who leaves during the welcome sees it
        // again.
        keluSaveData.SET_SAVE_HAPPY_FARM_OPEN();
    }

    /// <summary>Whether a touch leads away, or to the list of ingredients. What can't be entered only wobbles.</summary>
    bool HasAnswered()
    {
        // Called again and again by Visit until it returns true, and it acts as it looks: a
        // refused press wobbles here and the waiting goes on. All places are asked, so of two
        // pressed at once the later in the list wins.
        foreach (var building in _buildings)
        {
            if (building.Button.IsButtonTouchError()) Refuse(building);
            else if (building.Button.IsButtonTouch()) m_eNextScene = building.Destination;
        }
        // Asked after the places, so returning outranks a place pressed at the same time.
        if (m_cmpLinkedMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN) m_eNextScene = MENUCHOICE_MODE.MAIN;
        // Marks fishing as visited on the way there, which ends its NEW status the next time the
        // village is built.
        if (m_eNextScene == MENUCHOICE_MODE.AREA_FISHING)
            keluSaveData.SET_SAVE_HAPPY_FARM_MODE_OPEN(FarmMode._FISHING, qzSaveData.OPEN_FLG.ON);
        return m_eNextScene != MENUCHOICE_MODE.HAPPY_FARM || FoodButton.IsButtonTouch();
    }

    void Refuse(HappyFarmBuilding building)
    {
        task_QuestionTouchAnim.SetInit(building.Object);
        // A refused restaurant also explains itself on a board, unless a tag or board is already
        // held.
        if (building.Destination == MENUCHOICE_MODE.RESTAURANT && m_cmpToast == null)
            m_cmpToast = task_TitleTag.SetInit_Board(task_TitleTag.Template, Object, keluTextTable.Get(eKELU_TEXT.REST_TUTO_08),
                TOAST_BORD_TYPE.RESTAURANT);
    }

    IEnumerator<Wait> ShowIngredients()
    {
        // Nothing waits for this call; the routine goes straight on to the list.
        SDKManager.ShowInterstitial("level_fail", null);
        // Title or board is taken away before the list opens.
        if (m_cmpToast != null) m_cmpToast.Object.Destroy();
        var board = task_PopUp_FoodonInfo.SetInit(task_PopUp_FoodonInfo.Template, Object, FOODONLIST_POS,
            keluFunc_Menu.ReadKelu_WhiteBoard());
        yield return Wait.Until(board.CheckEnd);
        board.Release();
    }

    void SetTouch(bool on)
    {
        foreach (var building in _buildings) building.Button.SetButtonTouchOn(on);
        FoodButton.SetButtonTouchOn(on);
        m_cmpLinkedMenuRoot.SetButtonTouch(on);
    }
}
