/*
 * Runs the buttons around the game selection. The two entry methods put the buttons they create or
 * activate into _buttons; showing, hiding, touch and the test for rest then go to the menu's bar
 * and to that whole list. IsBackPressed and ChosenDojoStep are polled for the player's choice. A
 * new button has to join _buttons, or it will neither move nor obey SetButtonsTouch.
 */
namespace Kelu.Game;

// The way back ("modoru"), and the dojo's two ways to begin.
public sealed partial class Menu_GameSelect
{
    static readonly Vector3 VEC_POS_BUTTON_DOUJOU_FIRST = new(220, -117, 0), VEC_POS_BUTTON_DOUJOU_CONTINUE = new(220, -25, 0);

    public qzMenu_Root m_compMenuRoot = null!;

    /// <summary>Stands in place of the back button while a recipe is on trial.</summary>
    public task_SpriteButton m_compSpButtonKey = null!;
    public SceneObject m_prefabButton = null!;

    /// <summary>
    /// Both stay null until entryButtonDoujou runs, which ChosenDojoStep takes as not pressed.
    /// </summary>
    task_SpriteButton? m_compButtonDoujouFirst, m_compButtonDoujouContinue;

    /// <summary>The step at which the dojo was left.</summary>
    int m_iDoujyou_MGCurNo;

    /// <summary>The buttons in use beside the menu's bar.</summary>
    readonly List<task_SpriteButton> _buttons = [];

    static bool IsTrial => keluGameInfo.CHK_OTAMESHI_RECIPE();

    void entryButtonModoru()
    {
        // Exactly one of the bar and the key button is active, and IsBackPressed asks the matching
        // one.
        m_compMenuRoot.Object.Active = !IsTrial;
        m_compSpButtonKey.Object.Active = IsTrial;
        if (!IsTrial) return;

        m_compSpButtonKey.SetButtonSE_Ex(BUTTON_SE_DEF.ERROR, true, SE.KELU4_MGCOM_FUKU, SE.SE_NONE);
        task_Guage.GetComponent(m_compSpButtonKey.Object)?.SetDisp(false);
        _buttons.Add(m_compSpButtonKey);
    }

    void entryButtonDoujou()
    {
        m_iDoujyou_MGCurNo = keluSaveData.GET_SAVE_DOUJYOU_RECIPE_CLEAR_CNT(keluGameInfo.MG_GET_RECIPENO());
        // Of five steps, 1 to 4 cleared count as begun; 0 and 5 do not, so the dojo then offers a
        // plain start and Continue is disabled.
        bool hasBegun = m_iDoujyou_MGCurNo > 0 && m_iDoujyou_MGCurNo < keluGameInfo.GET_MGCURMAX();
        m_compButtonDoujouFirst =
            Entry("Restart", hasBegun ? eKELU_TEXT.BTN_RESTART : eKELU_TEXT.REQ_TEXT_HAJIMERU, VEC_POS_BUTTON_DOUJOU_FIRST);
        m_compButtonDoujouContinue = Entry("Continue", eKELU_TEXT.BTN_CONTINUE, VEC_POS_BUTTON_DOUJOU_CONTINUE);
        if (!hasBegun) m_compButtonDoujouContinue.Staying().Disable(keluMgNameText.Shared("ClickStart"));

        task_SpriteButton Entry(string name, eKELU_TEXT caption, Vector3 place)
        {
            var button = task_SpriteButton.EntrySpriteButton(m_prefabButton, AboveHand, place, Vector3.One);
            button.Object.Name = name;
            button.SetText(keluTextTable.Get(caption));
            _buttons.Add(button);
            return button;
        }
    }

    /// <summary>
    /// The dojo's buttons are created here, so a second call would add a second pair to _buttons.
    /// </summary>
    void ShowButtons()
    {
        if (m_bDoujouMode) entryButtonDoujou();
        if (!IsTrial) m_compMenuRoot.Set_ButtonAnimIn();
        foreach (var button in _buttons) button.SetButtonAnimIn();
    }

    void HideButtons()
    {
        m_compMenuRoot.Set_ButtonAnimOut();
        foreach (var button in _buttons) button.SetButtonAnimOut();
    }

    void SetButtonsTouch(bool on)
    {
        m_compMenuRoot.SetButtonTouch(on);
        foreach (var button in _buttons) button.SetButtonTouchOn(on);
    }

    bool AreButtonsAtRest() =>
        m_compMenuRoot.Is_ButtonAnimEnd() && _buttons.TrueForAll(static button => button.IsButtonAnimEnd());

    bool IsBackPressed() =>
        IsTrial ? m_compSpButtonKey.IsButtonTouch() : m_compMenuRoot.m_eButton_Select != QZ_MENU_ROOT_BUTTON.NONE;

    /// <summary>
    /// Step 0 is a real answer, the start from the beginning, so callers must compare with NoStep.
    /// With three steps cleared, Continue gives 3, the index of the fourth.
    /// </summary>
    int ChosenDojoStep() =>
        m_compButtonDoujouFirst?.IsButtonTouch() == true ? 0
            : m_compButtonDoujouContinue?.IsButtonTouch() == true ? m_iDoujyou_MGCurNo : NoStep;
}
