using static Kelu.Game._MenuSystem;

namespace Kelu.Game;

/// <summary>
/// A theater's scene: it opens the curtain, closes the way out while a film is
/// chosen and watched, and saves when the player leaves.
/// </summary>
public abstract class MovieTheater : Component
{
    public qzMenu_Root m_compMenuRoot = null!;
    public SceneObject m_prefab_TtlTag = null!;

    /// <summary>Those who watch with the player.</summary>
    internal CinemaGuests Guests = null!;

    SceneObject? m_fileError;

    private protected abstract MENUCHOICE_MODE Choice { get; }

    private protected abstract KELU_GAI_SCENE ScreenName { get; }

    private protected abstract MovieScreen BuildScreen(SceneObject? errorFile);

    /// <summary>Called when the top of the screen is free of the theater's name, which shows once in a run.</summary>
    private protected virtual void OnTitleGone() { }

    protected override void OnCreated() => m_fileError = task_ServerError.LoadError();

    protected override void OnStarted() => StartRoutine(Visit(BuildScreen(m_fileError)));

    IEnumerator<Wait> Visit(MovieScreen screen)
    {
        screen.Applause = Guests.Cheer;
        keluGAI.LogScreen(ScreenName);
        yield return Curtains.OpenAtOnce();
        if (task_TitleTag.SetInit(m_prefab_TtlTag, Object, Choice) is { } title) title.SetCallBack(OnTitleGone);
        else OnTitleGone();
        if (!screen.isSceneLock()) screen.Resume();

        bool isLeaving = false;
        while (!isLeaving)
        {
            yield return Wait.Until(() => !screen.isSceneLock());
            m_compMenuRoot.Set_ButtonAnimIn();
            m_compMenuRoot.SetButtonTouch(true);
            yield return Wait.Until(() =>
                screen.isSceneLock() || (isLeaving = m_compMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN));
            m_compMenuRoot.SetButtonTouch(false);
            m_compMenuRoot.Set_ButtonAnimOut();
        }

        screen.Close();
        yield return Curtains.Close();
        SET_MM_SAVE_ON();
        SetMenuChoiceMode_Return(Choice, MENUCHOICE_MODE.MAIN);
    }
}
