using Kelu.Game;

namespace Kelu;

/// <summary>
/// Somebody who cooks a whole recipe by touching the screen, from wherever the game stands: through title, menus and
/// notices to the book, then step by step with the players of the mini-games, and back to the book.
/// </summary>
/// <param name="runFrame">Runs one frame of the given length.</param>
public sealed class RecipePlayer(Action<FrameInput, float> runFrame, int framesPerSecond = 60)
{
    const float ReadingSeconds = 0.7f;
    const int MostLooksAtOneScene = 200;

    /// <summary>The buttons that lead on, in the order in which a player would choose them.</summary>
    static readonly string[] WaysOn = ["OK", "Next", "Start", "Accept", "Cook", "Button_Close", "Close"];

    readonly Hand _hand = new(runFrame) { FramesPerSecond = framesPerSecond };

    static bool IsAtTheBook => Scenes.Find<Menu_Combi>() is { IsIdle: true };

    /// <summary>A place without a button, for the screens that go on at any touch.</summary>
    static Vector2 Anywhere => Screen.Size * new Vector2(0.98f, 0.4f);

    public void GoToTheBook() => GoOnUntil(() => IsAtTheBook);

    /// <summary>Cooks a recipe of the book's first page, aiming at so many stars in every step.</summary>
    public void Cook(RECIPE_NO_DEF recipe, int stars)
    {
        GoToTheBook();
        while (Scenes.Current == Menu_Combi.SceneName)
        {
            if (!IsAtTheBook) TakeAWayOn();
            else if (!TryPress("Make") && !TryPress($"Recipe{recipe}")) throw new TimeoutException($"The book doesn't offer {recipe}.");
            _hand.Wait(ReadingSeconds);
        }

        do
        {
            GoOnUntil(() => Launch.IsMiniGame(Scenes.Current));
            PlayTheStep(stars);
            GoOnUntil(() => IsAtTheBook || Scenes.Current == _MenuSystem.SceneOf(MENUCHOICE_MODE.MGSELECT));
        }
        while (!IsAtTheBook);
    }

    void PlayTheStep(int stars)
    {
        string scene = Scenes.Current;
        GameContent.PlayerOf(scene)?.PlayThrough(stars, runFrame, framesPerSecond);
        GoOnUntil(() => Scenes.Current != scene);
    }

    void GoOnUntil(Func<bool> arrived)
    {
        string scene = Scenes.Current;
        for (int looks = 0; !_hand.TryWaitUntil(arrived, ReadingSeconds); looks++)
        {
            if (Scenes.Current != scene) (scene, looks) = (Scenes.Current, 0);
            if (looks > MostLooksAtOneScene) throw new TimeoutException($"There is no way on in {scene}.");
            TakeAWayOn();
        }
    }

    void TakeAWayOn()
    {
        if (!WaysOn.Any(TryPress) && !TryPress($"MGIconOya{keluGameInfo.GET_MGCURNO()}")) _hand.Tap(Anywhere);
    }

    bool TryPress(string name)
    {
        var button = Scenes.FindAll<task_SpriteButton>().FindLast(button =>
            button.Object.Name == name && button.IsButtonWait() && button.GetButtonTouchOn() && Hand.CanSee(button.Object));
        if (button != null) _hand.Tap(button.Object);
        return button != null;
    }
}
