/*
 * Shows a pop-up with a copy of a mode's top menu button, an explanation and an OK button. Entry
 * copies the template and notes what to show; OnStarted then runs Show, which builds the board,
 * lets it come in, adds the sparkles and waits for OK. The setters for the caption, the sparkles
 * and the game house have to be called before Show reads them. The owner can poll isEnd, and has
 * to call Release itself unless bAutoRelease was given.
 */
using static Kelu.Game.eKELU_TEXT;
using static Kelu.Game.Menu_TopMenu_Button.eTOP_SELECT_BUTTON_EX;
using Mode = Kelu.Game.Menu_TopMenu_Button.eTOP_SELECT_BUTTON_EX;

namespace Kelu.Game;

/// <summary>Presents a mode of the game: the button that leads there, and what it is about.</summary>
public sealed class task_PopUp_NewButton : Component
{
    const float Width = 660, Height = 460;
    const float CIRCLE_STAR_CIRCLE_HEIGHT = 80, CIRCLE_STAR_CIRCLE_WIDTH = 200, CIRCLE_STAR_FRAME = 30, CIRCLE_STAR_MAX = 15;
    const float CIRCLE_STAR_SCALE_OBO = 0.8f;

    static readonly Color BOARD_COLOR = new Color32(255, 175, 210);
    static readonly Vector3 BUTTON_POS = new(0, 142, -2), KELU_ICON_POS = new(-238, 150, -5);

    Menu_TopMenu_Button m_compTopMenu_Button = null!;
    Mode m_eButtonEx;
    /// <summary>
    /// Without it the pop-up comes with neither sparkles nor their sound.
    /// </summary>
    PP_NEW_BUTTON_PFB? m_cPrefab;
    /// <summary>
    /// Null gives the button the caption BTN_YES.
    /// </summary>
    string? _okCaption;
    bool m_bAutoRelease, m_bGamePark, m_bModeSelectTextActiveOff;
    qzFontText? m_txText;
    SceneObject? m_oBBoard;
    Routine? _show;

    public static SceneObject Template =>
        SceneObject.Template(static () => Ui.Group(null, nameof(task_PopUp_NewButton)).Add<task_PopUp_NewButton>().Object);

    /// <summary>What makes the pop-up sparkle and ring; a screen loads it once.</summary>
    public static PP_NEW_BUTTON_PFB Load()
    {
        var sparkle = new PP_NEW_BUTTON_PFB(eff_PT_Common.LoadCustomEffect_SeLoad(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira));
        // Show plays this sound by the same p_eOpenSe, so it is loaded along with the effect.
        SoundManager.loadSE(sparkle.p_eOpenSe);
        return sparkle;
    }

    public static task_PopUp_NewButton Entry(
        SceneObject template, SceneObject? oParent, Vector3 in_Pos, Menu_TopMenu_Button compTopMenu_Button, Mode eButtonEx,
        bool bAutoRelease)
    {
        var popUp = Placing.Copy<task_PopUp_NewButton>(template, oParent, in_Pos);
        (popUp.m_compTopMenu_Button, popUp.m_eButtonEx, popUp.m_bAutoRelease) = (compTopMenu_Button, eButtonEx, bAutoRelease);
        return popUp;
    }

    public void SetPrefab(PP_NEW_BUTTON_PFB cPrefab) => m_cPrefab = cPrefab;

    /// <summary>The news is a game of the game house, not a mode.</summary>
    public void SetGamePark() => m_bGamePark = true;

    /// <summary>Leaves out the line that says what is new.</summary>
    public void SetModeSelectTextActiveOff()
    {
        // The flag keeps Build from adding the line; the next statement hides one that is already
        // there. The call therefore works before and after the board is built.
        m_bModeSelectTextActiveOff = true;
        m_txText?.Object.Active = false;
    }

    public void SetText_ButtonOK(eKELU_TEXT eText) => _okCaption = keluTextTable.Get(eText);

    public void SetText_ButtonOK(keluText_EnglishTbl.eTEXT eText) => _okCaption = keluText_EnglishTbl.GetTextName(eText);

    /// <summary>
    /// False before the routine has started as well as while it runs.
    /// </summary>
    public bool isEnd() => _show is { IsDone: true };

    public void Release()
    {
        // The backdrop hangs under the parent, not under this object, so destroying the object
        // alone would leave it behind.
        keluFunc_Menu.ReleaseKelu_BlackBoard(m_oBBoard);
        Object.Destroy();
    }

    protected override void OnStarted() => _show = StartRoutine(Show());

    /// <summary>
    /// A mode that isn't listed gives null, and its board has no explanation.
    /// </summary>
    static eKELU_TEXT? ExplanationOf(Mode mode) => mode switch
    {
        DESIGN => DES_EXP,
        CHALLENGE => GPA_EXP,
        RESTAURANT => REST_TUTO_08,
        RECIPEMOVIE => MOVIE_RECIPE_INFO_01,
        KELUMOVIE => MOVIE_KELU_OPEN,
        _ => null,
    };

    IEnumerator<Wait> Show()
    {
        // One unit further back than the pop-up, and beside it in the tree.
        m_oBBoard = keluFunc_Menu.EntryKelu_BlackBoardEx(
            Object.Parent, new(0, 0, Object.LocalPosition.Z + 1), eSYS_LAYER_DEF.eL_2D_COM);
        var main = Ui.Group(Object, "Main");
        task_PopUpCom.AddInit(main);
        task_PopUpCom.SetInAnimPattarn(main, POP_UP_ANIM_PATTARN.SHOP);
        var ok = Build(main);
        task_PopUpCom.SetOKButton(main, ok);
        // Together with SetEscKeyOn(false) below, this leaves pressing OK as the way to close the
        // pop-up.
        task_PopUpCom.SetEscOFF(main);
        ok.SetEscKeyOn(false);
        SoundManager.playSEone(SE.SE_GOCHISOU_DRUM_CRASH);
        // The sparkles wait for the entrance, since AddSparkles places them by where main is at
        // that moment.
        yield return Wait.Until(() => task_PopUpCom.CheckWait(main));
        if (m_cPrefab is { } sparkle)
        {
            AddSparkles(main, sparkle.p_pfbCircleStar);
            SoundManager.playSEone(sparkle.p_eOpenSe);
        }

        yield return Wait.Until(() => task_PopUpCom.CheckPushOK(main));
        task_PopUpCom.SetOut(main);
        // The backdrop fades while the board leaves; only the board is waited for.
        keluFunc_Menu.CloseKelu_BlackBoard(m_oBBoard);
        yield return Wait.Until(() => task_PopUpCom.CheckEnd(main));
        if (m_bAutoRelease) Release();
    }

    /// <summary>Lays out the board, and gives its button.</summary>
    task_SpriteButton Build(SceneObject main)
    {
        var board = Boards.Tinted(main, Width, Height, band: false);
        Board_Common.SetBoardColor(board, BOARD_COLOR, BOARD_COLOR);
        ShowModeButton(board);
        var kelu = KeluFace.Place(board, 100).Object.At(KELU_ICON_POS);
        task_ModelEffect_Yureru.Entry(kelu, eMODELEFFECT_MODE_DEF.ROT_Z, 60, 15);

        bool hasNews = !m_bModeSelectTextActiveOff;
        // Without the line of news below it, the explanation moves down from 12 to -20 to fill the
        // room.
        if (ExplanationOf(m_eButtonEx) is { } explanation)
            Texts.Body(board, explanation, 29, y: hasNews ? 12 : -20, width: Width - 90, height: 120);
        if (hasNews)
            m_txText = Texts.On(board, m_bGamePark ? GPA_OPEN : RES_CLEARHARD, Slabs.Title, 36, y: -108,
                width: Width - 90, height: 90);
        // Centred on the board's lower edge at -230, so half of its 68 units hang below.
        return Buttons.Pill(board, "OK", _okCaption ?? keluTextTable.Get(BTN_YES), 0, -Height / 2, 240, 68, Slabs.Good).Shown();
    }

    void ShowModeButton(SceneObject board)
    {
        // A mode without a button template gets a board without a button.
        if (m_compTopMenu_Button.GetButtonPrefab(m_eButtonEx) is not { } template) return;
        var copy = template.Copy(board).At(BUTTON_POS);
        // The copy brings its template's layer along, so the whole tree is moved to the board's.
        copy.SetLayerOfTree(board.Layer);
        copy.Get<task_SpriteButton>()!.Shown();
        Menu_TopMenu_Button.SetButtonPara(m_eButtonEx, copy);
        if (copy.Get<taskButton_Restaurant>() is { } restaurant) restaurant.SetButton_SkipError();
    }

    static void AddSparkles(SceneObject main, SceneObject? template)
    {
        // Takes main's world position and adds the button's height, so the ring surrounds the
        // button and not the middle of the board.
        var ring = eff_PT_CircleKira.Entry(template, main.Position.X, main.Position.Y + BUTTON_POS.Y, CIRCLE_STAR_CIRCLE_HEIGHT,
            CIRCLE_STAR_CIRCLE_WIDTH, CIRCLE_STAR_FRAME, CIRCLE_STAR_MAX);
        // The effect may give nothing, and the pop-up then goes on without sparkles.
        if (ring == null) return;
        ring.SetScale(CIRCLE_STAR_SCALE_OBO);
        // It leaves with the pop-up, however early that is.
        ring.Object.SetParent(main);
    }
}

/// <summary>What makes a new button sparkle, and the sound with which it does.</summary>
public sealed record PP_NEW_BUTTON_PFB(SceneObject? p_pfbCircleStar, SE p_eOpenSe = SE.SHOP_JINGLE_MANY) : IShared;
