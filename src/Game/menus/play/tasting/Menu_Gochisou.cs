/*
 * Runs the tasting from loading the dish to leaving the scene. OnCreated works out what to load,
 * OnStarted begins the loading and starts Feast, and Feast serves the dish, opens the curtain and
 * then waits for EatUp, Rate and Celebrate in turn. OnUpdate watches the exits beside it: once
 * _canLeave is set, a click on one of them stops those routines and starts Leave, which stores the
 * recipes and the result where they count and picks the next menu.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.FrameCounter;

namespace Kelu.Game;

/// <summary>
/// The tasting: the player bites into the dish, click by click, and then tells Kelu how good it was by clicking a heart against
/// the clock. It can be left at any time.
/// </summary>
public sealed partial class Menu_Gochisou : Component
{
    public const string SceneName = "Menu_Gochisou";

    const float FRAME_ANIM_IN = 10, FRAME_BOARD_IN = 10, FRAME_RECIPEBOARD_IN = 20, FRAME_MESSAGE_STARTWAIT = 60;

    static readonly Vector3 VEC_SCA_RECIPEBOARD_01 = new(1, 0.55f, 1), VEC_SCA_RECIPEBOARD_02 = Vector3.One;

    public qzMenu_Root m_compMenuRoot = null!;
    public task_SpriteButton m_compButtonNext = null!;

    /// <summary>The board with the dish's name, or with two of them, and the word at the beginning.</summary>
    public SceneObject m_objBoardRecipe = null!, m_objMessage = null!, RecipeBoardFace = null!;

    public qzFontText m_compFontText_RecipeName = null!, m_compMessage = null!;
    public SceneObject m_prefabTitleTag = null!;

    RECIPE_NO_DEF m_eRecipeNo_Main, m_eRecipeNo_Sub;
    COMBI_LOAD_DATA m_clsCombiLoad = null!;
    MG_Line m_compMG_Line_Hand = null!;
    /// <summary>
    /// True from the moment the exit takes clicks until the first click on it.
    /// </summary>
    bool _canLeave;

    /// <summary>
    /// Decides which of the two exits is used: m_compButtonNext after cooking, m_compMenuRoot
    /// otherwise.
    /// </summary>
    static bool IsFromCooking => GET_MENU_MODE_CALLME() == MENUCHOICE_MODE.RESULT;

    protected override void OnCreated()
    {
        (m_eRecipeNo_Main, m_eRecipeNo_Sub) = Menu_RecipeResult_Hyouka2.CookedRecipes;
        Menu_RecipeFood_Combi.Load_CombiTableFile();
        // Null becomes an empty table. The same table passes through the next two calls, so their
        // order matters.
        var pairs = Menu_RecipeFood_Combi.Make_CombiTable() ?? new();
        Menu_RecipeFood_Combi.Get_CombiTable(pairs, m_eRecipeNo_Main, m_eRecipeNo_Sub);
        m_clsCombiLoad = Menu_RecipeFood_Combi.Get_CombiLoadData(pairs);
    }

    protected override void OnStarted()
    {
        SoundManager.playBGM(BGM.MGRESULT);
        m_objMoguOya = Ui.Group(Object, "Mogu_Oya");
        HideKelu();
        setTokuten();
        // Only begins the loading; Feast waits for its end.
        Menu_RecipeFood_Combi.LoadUnlessLoaded(m_clsCombiLoad);
        m_compMG_Line_Hand =
            MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_compMG_Line_Hand.UseFreePass();
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_GOCHISOU);
        m_compButtonNext.SetEscKeyOn(in_SEChange: false);
        if (IsFromCooking) m_compMenuRoot.Object.Active = false;
        else m_compButtonNext.Object.Active = false;
        StartRoutine(Feast());
    }

    protected override void OnUpdate()
    {
        bool isLeft = m_compButtonNext.IsButtonTouch() || m_compMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN;
        if (!_canLeave || !isLeft) return;
        // Cleared at once, so that a second click can't start Leave again.
        _canLeave = false;
        // Must come before Leave is started, or it would stop Leave too.
        StopRoutines();
        StartRoutine(Leave());
    }

    protected override void OnDestroyed()
    {
        Menu_RecipeFood_Combi.Release_CombiTableFile();
        Menu_RecipeFood_Combi.DelLoadAssetBundle_Recipe();
    }

    IEnumerator<Wait> Feast()
    {
        // Any state but LOAD ends the wait.
        yield return Wait.Until(static () => Menu_RecipeFood_Combi.IsLoadAssetBundle_Recipe() != QZ_FILEIO_SERVER_STATE.LOAD);
        m_compRecipeFood_Combi = Menu_RecipeFood_Combi.Serve(m_clsCombiLoad, Object);
        yield return Wait.Until(m_compRecipeFood_Combi.Is_StartEnd);
        m_compRecipeFood_Combi.SetLayer(eSYS_LAYER_DEF.eL_DEFALUT, eSYS_LAYER_DEF.eL_DEFALUT, eSYS_LAYER_DEF.eL_LAYER00);
        yield return Curtains.OpenAtOnce();

        task_TitleTag.SetInit(m_prefabTitleTag, Object, MENUCHOICE_MODE.GOCHISOU_MODE);
        entryRecipeBoard();
        if (IsFromCooking) m_compButtonNext.SetButtonAnimIn();
        else m_compMenuRoot.Set_ButtonAnimIn();
        yield return Frames(FRAME_MESSAGE_STARTWAIT);
        // Whichever takes longer counts, the 60 frames or the button's entrance, which must be
        // over before the button takes clicks.
        yield return Wait.Until(() => IsFromCooking ? m_compButtonNext.IsButtonAnimEnd() : m_compMenuRoot.Is_ButtonAnimEnd());
        entryMessage();
        m_compMG_Line_Hand.Line_MdlPosOfs(m_compRecipeFood_Combi.GetObj_Main()!, Vector3.Zero, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        if (IsFromCooking) m_compButtonNext.SetButtonTouchOn(true);
        else m_compMenuRoot.SetButtonTouch(true);
        _canLeave = true;
        // As long as the message's fade-in, since the first bite starts a fade-out on the same
        // object's scale.
        yield return Frames(FRAME_BOARD_IN);
        // Each part needs what the one before it left: Rate the number of bites, Celebrate the
        // result in m_eResult.
        yield return Wait.For(StartRoutine(EatUp()));
        yield return Wait.For(StartRoutine(Rate()));
        yield return Wait.For(StartRoutine(Celebrate()));
    }

    IEnumerator<Wait> Leave()
    {
        yield return Curtains.Close();
        var caller = GET_MENU_MODE_CALLME();
        // Nothing is stored when the tasting was opened from MAIN or while IsPlayIgnored is set.
        if (caller != MENUCHOICE_MODE.MAIN && !Quest_Main.IsPlayIgnored)
        {
            SET_NEW_PLAY_RECIPENO_MAIN_GOCHI(m_eRecipeNo_Main);
            SET_NEW_PLAY_RECIPENO_SUB_GOCHI(m_eRecipeNo_Sub);
            // MAX stands for no verdict, when the player left before Rate had set one.
            SET_NEW_PLAY_GOCHISOUMODE(m_eResult ?? MINIGAMESCORE.MAX);
        }
        SetMenuChoiceMode(MENUCHOICE_MODE.GOCHISOU_MODE, caller switch
        {
            MENUCHOICE_MODE.MAIN => MENUCHOICE_MODE.MAIN,
            MENUCHOICE_MODE.RESULT => MENUCHOICE_MODE.JISSEKI,
            _ => MENUCHOICE_MODE.MN_COMBI,
        });
    }

    void entryRecipeBoard()
    {
        // With a second recipe the names go on two lines and the board's face gets its full
        // height; a single name needs only 0.55 of it.
        bool isPair = m_eRecipeNo_Sub != RECIPE_NO_DEF.NONE;
        string? name = RecipeTbl.GetName((int)m_eRecipeNo_Main);
        m_compFontText_RecipeName.SetText(isPair ? $"{name}\n{RecipeTbl.GetName((int)m_eRecipeNo_Sub)}" : name);
        RecipeBoardFace.LocalScale = isPair ? VEC_SCA_RECIPEBOARD_02 : VEC_SCA_RECIPEBOARD_01;
        m_objBoardRecipe.Active = true;
        m_objBoardRecipe.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, FRAME_RECIPEBOARD_IN);
    }

    void entryMessage()
    {
        m_compMessage.SetText(keluTextTable.Get(eKELU_TEXT.GHI_WHO));
        m_objMessage.Active = true;
        m_objMessage.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, FRAME_BOARD_IN);
    }

    void closeMessage()
    {
        m_objMessage.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, FRAME_BOARD_IN);
        // The hand goes with the message; PointAtHeart brings it back for the heart if no click
        // comes.
        m_compMG_Line_Hand.Change(INST_CHANGE_COMMAND.INST_OUT);
    }
}
