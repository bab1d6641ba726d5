/*
 * Runs the picture puzzle's screen from opening to leaving, and answers from the save which
 * pictures are open or new. OnStarted builds the board, the small pictures, the category button
 * and perhaps a store button, then starts Visit. Visit loops: it allows touching, waits for a
 * picture or a way out, and hands an open picture to Solve, while a locked one is refused. A way
 * out ends the loop, closes the curtains and sets the next menu. The static checks need no
 * instance, and the small pictures use them too.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.keluSaveData;

namespace Kelu.Game;

/// <summary>
/// The picture puzzle's screen: the player chooses one of the pictures, which opens on a board of its own. The first picture is
/// everybody's, the others come from the item store.
/// </summary>
public sealed partial class Menu_PicsPuzzle : Component
{
    public const string SceneName = "Menu_PicsPuzzle";

    const int PUZZLE_KIND_MAX = 4;
    const float MAIN_BOARD_SCA = 0.9f;

    static readonly float FRAME_OUT = qzSysDef.qzCHG_FPS60(10);
    static readonly Vector3 VEC_POS_BUTTON_TOP = new(-48, -48, 10), StoreButtonScale = new(1.5f, 1.5f, 1);
    static readonly Vector3 s_SelCate_Pos = new(0, -300, 1);

    public qzMenu_Root m_compMenuRoot = null!;

    /// <summary>The small pictures; there are as many puzzles.</summary>
    public Sprite[] m_objPicsSumb = [];

    public SceneObject m_ObjPuzzle = null!, m_ObjFst_Info = null!, m_prefabButtonX = null!, m_prefabBlackBoard = null!;
    public SceneObject m_prefabMainBoard = null!, m_prefabNewDisp = null!, m_prefabLoading = null!, m_prefabError = null!;
    public SceneObject m_prefabButtonStore = null!;
    public SceneObject StorePlace = null!;
    public Sprite m_sprite_Rock = null!, m_sprite_Store = null!;

    SceneObject? m_fileError;
    SceneObject _mainBoard = null!;
    Menu_PicsPuzzle_thumb m_cmpThumb = null!;
    MENU_SelectChallengeCategory s_SelCategory = null!;
    task_SpriteButton? m_compButtonStore;

    /// <summary>Whether a picture can be played.</summary>
    /// <param name="defpass">Whether the first picture is open whatever the save says.</param>
    public static bool checkCoinOpen(int picNo, bool defpass) =>
        (defpass && picNo == 0) || GET_SAVE_EAWASE_PIECE_CLEAR(picNo, 0) == EAWASE_SAVE_ON;

    /// <summary>Whether a picture was bought and has not been put together yet.</summary>
    public static bool CheckNew(int picNo)
    {
        // Picture 0 is never new, since it is not bought.
        if (picNo == 0 || !checkCoinOpen(picNo, true)) return false;
        for (int size = 0; size < SAVE_EAWASE_TIME_MAX; size++)
        {
            // One saved time at any size means the picture was solved: 0 h 1 min 5 s adds up to 6,
            // so it is no longer new.
            GET_SAVE_EAWASE_TIME(picNo, size, out int hours, out int minutes, out int seconds);
            if (hours + minutes + seconds > 0) return false;
        }
        return true;
    }

    /// <summary>
    /// Goes through pictures 0 to 3, of which 0 answers false.
    /// </summary>
    public static bool CheckNew() => Enumerable.Range(0, PUZZLE_KIND_MAX).Any(CheckNew);

    /// <summary>The first picture belongs to every new player.</summary>
    public static void setDefSaveData() => SET_SAVE_EAWASE_PIECE_CLEAR(0, 0);

    /// <summary>
    /// Sets piece 0 of every picture, the piece by which checkCoinOpen judges the whole picture.
    /// </summary>
    public static void setFullOpen()
    {
        for (int picture = 0; picture < SAVE_EAWASE_PIC_MAX; picture++) SET_SAVE_EAWASE_PIECE_CLEAR(picture, 0);
    }

    /// <summary>
    /// Loaded ahead, so that Apologise has it when a model fails to arrive.
    /// </summary>
    protected override void OnCreated() => m_fileError = task_ServerError.LoadError();

    protected override void OnStarted()
    {
        // The board comes first because the small pictures and the category button are hung on it.
        _mainBoard = m_prefabMainBoard.Copy(Object);
        _mainBoard.LocalScale = new(MAIN_BOARD_SCA, MAIN_BOARD_SCA, 1);
        m_cmpThumb = Menu_PicsPuzzle_thumb.Entry(_mainBoard, m_objPicsSumb, m_sprite_Rock, m_sprite_Store, m_prefabNewDisp);
        s_SelCategory = MENU_SelectChallengeCategory.entryCategoryJumpBtn(_mainBoard, s_SelCate_Pos,
            CHALLENGE_SELECT_KIND.PAZZLE);
        // A player who came from the store gets no store button, as the return button leads back
        // there. The field then stays null, which the other methods allow for.
        if (!CHK_COME_ITEM_STORE())
            m_compButtonStore = task_SpriteButton.EntrySpriteButton(
                m_prefabButtonStore, StorePlace, VEC_POS_BUTTON_TOP, StoreButtonScale, eSYS_LAYER_DEF.eL_2D_COM);
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_SLIDEP);
        StartRoutine(Visit());
    }

    IEnumerator<Wait> Visit()
    {
        yield return Curtains.Open();
        if (GET_SAVE_EAWASE_POPUP_OK() != EAWASE_SAVE_ON) yield return Wait.For(StartRoutine(Explain()));
        ShowButtons(true);
        // A missing store button counts as finished, because null != false is true.
        yield return Wait.Until(() => m_compMenuRoot.Is_ButtonAnimEnd() && m_compButtonStore?.IsButtonAnimEnd() != false);
        var next = MENUCHOICE_MODE.NONE;
        while (next == MENUCHOICE_MODE.NONE)
        {
            SetTouch(true);
            int picture = -1;
            // The condition also stores what it finds. A way out is read first and cuts the test
            // short, so picture is still −1 when next is set.
            yield return Wait.Until(() =>
                (next = ReadWay()) != MENUCHOICE_MODE.NONE || (picture = m_cmpThumb.getTouchNo(false)) >= 0);
            if (next != MENUCHOICE_MODE.NONE) break;
            if (!checkCoinOpen(picture, true))
            {
                // The next round calls SetTouch(true), which forgets this touch and listens again.
                m_cmpThumb.setRockError();
                continue;
            }
            // Everything stays deaf until Solve has brought the screen back and the loop allows
            // touching again.
            SetTouch(false);
            yield return Wait.For(StartRoutine(Solve(picture)));
        }

        SetTouch(false);
        yield return Curtains.Close();
        SetMenuChoiceMode(MENUCHOICE_MODE.PICS_PUZZLE, next);
    }

    /// <summary>Where the player has just chosen to go, or NONE.</summary>
    MENUCHOICE_MODE ReadWay()
    {
        if (m_compMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN)
            return CHK_COME_ITEM_STORE() ? MENUCHOICE_MODE.ITEM_STORE : MENUCHOICE_MODE.GAME_HOUSE;
        if (m_compButtonStore != null && m_compButtonStore.IsButtonTouch()) return MENUCHOICE_MODE.ITEM_STORE;
        // A picture already touched wins over the category button, so that one round does not
        // yield both.
        return m_cmpThumb.getTouchNo(false) >= 0 ? MENUCHOICE_MODE.NONE : s_SelCategory.getCategoryChangeScene();
    }

    /// <summary>
    /// Starts the animations without waiting for them; whoever needs them finished has to wait, as
    /// Visit does.
    /// </summary>
    void ShowButtons(bool on)
    {
        if (on)
        {
            m_compMenuRoot.Set_ButtonAnimIn();
            m_compButtonStore?.SetButtonAnimIn();
        }
        else
        {
            m_compMenuRoot.Set_ButtonAnimOut();
            m_compButtonStore?.SetButtonAnimOut();
        }
    }

    /// <summary>
    /// Switches all the controls together. Turning them on also clears the picture touched last.
    /// </summary>
    void SetTouch(bool on)
    {
        m_compMenuRoot.SetButtonTouch(on);
        m_compButtonStore?.SetButtonTouchOn(on);
        m_cmpThumb.setTouch(on);
        s_SelCategory.setCategoryChangeBtnOn(on);
    }
}
