/*
 * Runs one visit to a web page as a routine that starts with the component. It prepares the view
 * behind the closed curtains, shows it once they are open, and waits for the return button before
 * it leaves for the scene that GetReturnScene names.
 */
using static Kelu.Game._MenuSystem;

namespace Kelu.Game;

/// <summary>Shows the page of the menu's choice: how to play, the news, the privacy policy or the terms of use.</summary>
public sealed class MENU_WebDisp : Component
{
    public const string SceneName = "Menu_WebDisp";

    public SceneObject TitleIcon = null!;
    public qzMenu_Root m_cmpLinkedMenuRoot = null!;

    public static MENUCHOICE_MODE GetReturnScene(MENUCHOICE_MODE choice) =>
        choice == MENUCHOICE_MODE.INFORMATION ? MENUCHOICE_MODE.MAIN : MENUCHOICE_MODE.OPTION;

    protected override void OnStarted()
    {
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(TitleIcon, bRand: false);
        StartRoutine(Visit(GET_MENU_CHOICE_MODE()));
    }

    IEnumerator<Wait> Visit(MENUCHOICE_MODE choice)
    {
        var view = WebView.Entry(Object, qzWebUrlTable.getWebURL(qzWebUrlTable.chg_CHOICEToWEBPAGE(choice)));
        m_cmpLinkedMenuRoot.Set_ButtonAnimIn();
        // Both must be done, the bar's animation and the fade, before the curtains may open.
        yield return Wait.Until(() => m_cmpLinkedMenuRoot.Is_ButtonAnimEnd() && Curtains.HasFadedIn);
        yield return Curtains.OpenAtOnce();
        yield return Wait.For(StartRoutine(view.Show()));

        // Touches are allowed only from here, so the player can't leave while the page is still
        // being shown.
        m_cmpLinkedMenuRoot.SetButtonTouch(true);
        yield return Wait.Until(() => m_cmpLinkedMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN);
        m_cmpLinkedMenuRoot.SetButtonTouch(false);
        view.MakeWay();
        yield return Curtains.Close();

        if (choice == MENUCHOICE_MODE.INFORMATION)
        {
            // Leaving the news stores the current version in the save data, and the call below
            // asks for saving.
            keluSaveData.SET_SAVE_VERSION_JSON(GET_MM_VERSION_JSON());
            SET_MM_SAVE_ON();
        }
        SetMenuChoiceMode(choice, GetReturnScene(choice));
    }
}
