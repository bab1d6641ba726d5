/*
 * Runs the transfer screen from fading in to choosing the next menu. OnStarted creates the
 * transfer task and starts Visit, which loops until the task ends or the return button is pushed,
 * and meanwhile shows or hides that button as the task demands. OnUpdate runs beside it and
 * watches for a finished takeover.
 */
using static Kelu.Game._MenuSystem;

namespace Kelu.Game;

/// <summary>
/// The screen on which a game moves to another device. A device that has sent its game starts here until the other one has it.
/// </summary>
public sealed class MENU_BackUp : Component
{
    static readonly Vector3 TK_TAKEOVER_POS = new(0, 0, 7);

    public qzMenu_Root p_cmpLinkedMenuRoot = null!;
    public SceneObject p_pfbDataTakeOver = null!;

    task_DataTakeOver m_tkTakeOcer = null!;
    bool _canGoBack;

    protected override void OnStarted()
    {
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_BACKUP);
        m_tkTakeOcer = task_DataTakeOver.Entry(Object, p_pfbDataTakeOver, TK_TAKEOVER_POS, Vector3.Zero, Vector3.One);
        if (keluSaveData.IS_SAVE_DATA_HIKITGI_UPLOAD_INFO()) m_tkTakeOcer.SetStart_CheckInit();
        StartRoutine(Visit());
    }

    protected override void OnUpdate()
    {
        if (!m_tkTakeOcer.IsTakeOver()) return;
        // The ID and password are read from the task and passed on to Entry_Done, which takes over
        // from here.
        m_tkTakeOcer.GetIDPass(out string id, out string password);
        task_DataTakeOver.Entry_Done(id, password);
    }

    IEnumerator<Wait> Visit()
    {
        yield return Wait.Until(static () => Curtains.HasFadedIn);
        yield return Curtains.OpenAtOnce();

        while (!m_tkTakeOcer.IsEnd() && p_cmpLinkedMenuRoot.Get_ButtonTouch() != QZ_MENU_ROOT_BUTTON.RETURN)
        {
            // Equal values mean that the button is in the wrong state. As _canGoBack starts false,
            // the first pass brings the button in if the task allows touching. The loop waits for
            // the slide to end before it looks at the button again.
            if (_canGoBack == m_tkTakeOcer.IsNotTouchRootBtn()) yield return Wait.For(StartRoutine(SwitchReturnButton()));
            else yield return Wait.Frame;
        }

        p_cmpLinkedMenuRoot.SetButtonTouch(false);
        yield return Curtains.Close();
        // A task that reports IsInit leads to the title, any other way out back to the options.
        SetMenuChoiceMode(MENUCHOICE_MODE.BACKUP, m_tkTakeOcer.IsInit() ? MENUCHOICE_MODE.TITLE : MENUCHOICE_MODE.OPTION);
    }

    /// <summary>The way back is hidden while the game is on its way.</summary>
    IEnumerator<Wait> SwitchReturnButton()
    {
        _canGoBack = !_canGoBack;
        if (_canGoBack) p_cmpLinkedMenuRoot.Set_ButtonAnimIn();
        else
        {
            // Touch goes off before the button slides out and comes on only after it has slid in,
            // so it cannot be pushed while moving.
            p_cmpLinkedMenuRoot.SetButtonTouch(false);
            p_cmpLinkedMenuRoot.Set_ButtonAnimOut();
        }

        yield return Wait.Until(p_cmpLinkedMenuRoot.Is_ButtonAnimEnd);
        if (_canGoBack) p_cmpLinkedMenuRoot.SetButtonTouch(true);
    }
}
