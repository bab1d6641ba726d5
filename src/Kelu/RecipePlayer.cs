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

    /// <summary>
    /// A mini-game that is left alone may last six minutes on easy, and one more for what is still under way then.
    /// </summary>
    const int MostLooksAtOneScene = 700;

    const int MostLooks = 1500, MostCards = 3, MostPages = 20;

    /// <summary>The buttons that lead on, in the order in which a player would choose them.</summary>
    static readonly string[] WaysOn =
    [
        "OK", "StartRain", "Collect", "Exchange", "Receive", "Next", "Start", "Accept", "Cook", "Confirm", "Button_Close",
        "Close", "No", "Quit", "Continue", "Restart", "Resume", "Return", "Open", "Exit",
    ];

    /// <summary>The buttons that give up a game or a recipe.</summary>
    static readonly string[] WaysOut = ["Exit", "Back", "TrialBack"];

    readonly Hand _hand = new(runFrame) { FramesPerSecond = framesPerSecond };

    /// <summary>The button of whoever is to eat the finished dishes, such as "Brom tastes".</summary>
    public string? Guest { get; set; }

    /// <summary>The buttons that are on the screen and listen.</summary>
    public static List<task_SpriteButton> OfferedButtons => Scenes.FindAll<task_SpriteButton>()
        .FindAll(button => button.IsButtonWait() && button.GetButtonTouchOn() && Hand.CanSee(button.Object));

    static bool IsAtTheBook => Scenes.Find<Menu_Combi>() is { IsIdle: true } && !IsAskedToQuit;

    static bool IsAskedToQuit => Scenes.Find<SystemBoard>() != null;

    /// <summary>Where the player may be invited into the restaurant, and goes on cooking.</summary>
    static bool IsAtTheResult => Scenes.Current == Menu_RecipeResult.SceneName;

    static bool IsAtStepSelect => Scenes.Current == _MenuSystem.SceneOf(MENUCHOICE_MODE.MGSELECT);

    /// <summary>A place without a button, for the screens that go on at any touch.</summary>
    static Vector2 Anywhere => Screen.Area.At(new(0.98f, 0.4f));

    /// <summary>Goes to the book from any screen, giving up what is being cooked.</summary>
    public void GoToTheBook() => GoOnUntil(() => IsAtTheBook, givingUp: true);

    /// <summary>Cooks a recipe, aiming at so many stars in every step.</summary>
    /// <param name="action">The button of the recipe's card that starts it.</param>
    public void Cook(RECIPE_NO_DEF recipe, int stars, string action = "Make")
    {
        OpenCard(recipe);
        LeaveTheBookBy(action);
        CookToTheEnd(stars);
    }

    /// <summary>Closes whatever card is open, and opens that of a recipe.</summary>
    public void OpenCard(RECIPE_NO_DEF recipe)
    {
        GoToTheBook();
        for (int cards = 0; TryPressInTheBook("Close"); cards++)
        {
            if (cards > MostCards) throw new TimeoutException("The book's card doesn't close.");
        }
        LeafTo(recipe);
    }

    /// <summary>Chooses a recipe from the pages that the book shows.</summary>
    public void LeafTo(RECIPE_NO_DEF recipe)
    {
        foreach (string arrow in (string[])["Next page", "Previous page"])
        {
            for (int page = 0; page < MostPages; page++)
            {
                if (TryPressInTheBook($"Recipe{recipe}")) return;
                if (!TryPressInTheBook(arrow)) break;
            }
        }
        throw new TimeoutException($"The book doesn't offer {recipe}.");
    }

    /// <summary>Presses a button if the book offers it, and gets past the notices that follow.</summary>
    public bool TryPressInTheBook(string button)
    {
        _hand.Wait(ReadingSeconds / 2);
        if (!TryPress(button)) return false;
        _hand.Wait(ReadingSeconds);
        GoOnUntil(() => IsAtTheBook);
        return true;
    }

    public void LeaveTheBookBy(string button)
    {
        _hand.WaitUntil(() => TryPress(button), what: $"the button {button}");
        _hand.WaitUntil(() => Scenes.Current != Menu_Combi.SceneName);
    }

    /// <summary>Goes on to the next mini-game and plays it.</summary>
    public void PlayTheNextStep(int stars)
    {
        GoOnUntil(() => Launch.IsMiniGame(Scenes.Current));
        string scene = Scenes.Current;
        GameContent.PlayerOf(scene)?.PlayThrough(stars, runFrame, framesPerSecond);
        GoOnUntil(() => Scenes.Current != scene);
        GoOnUntil(() => IsAtTheBook || IsAtStepSelect || Launch.IsMiniGame(Scenes.Current));
    }

    public void CookToTheEnd(int stars)
    {
        while (!IsAtTheBook) PlayTheNextStep(stars);
    }

    /// <summary>Takes whatever leads on from one board or screen to the next, until something is so.</summary>
    public void GoOnUntil(Func<bool> arrived, bool givingUp = false)
    {
        var (scene, looksBefore) = (Scenes.Current, 0);
        for (int looks = 0; !_hand.TryWaitUntil(arrived, ReadingSeconds); looks++)
        {
            if (Scenes.Current != scene) (scene, looksBefore) = (Scenes.Current, looks);
            if (looks - looksBefore > MostLooksAtOneScene || looks > MostLooks)
                throw new TimeoutException($"There is no way on in {scene}.");
            TakeAWayOn(givingUp && Scenes.Current != Menu_Combi.SceneName);
        }
    }

    void TakeAWayOn(bool givingUp)
    {
        if (IsAskedToQuit) _hand.Strike(Key.Back);
        else if (Guest != null && TryPress(Guest)) return;
        else if (IsAtTheResult && TryPress(nameof(task_keluDialog_2DCom.eBUTTON_SELECT.NG))) return;
        else if (givingUp && TryGivingUp()) return;
        else if (!WaysOn.Any(TryPress) && !TryPress($"MGIconOya{keluGameInfo.GET_MGCURNO()}")) _hand.Tap(Anywhere);
    }

    // A practice has no time-up to wait for, but an exit on its pause board.
    bool TryGivingUp() => WaysOut.Any(TryPress) || (keluGameInfo.CHK_MENU_MODE_PRACTICE() && TryPress("Pause"));

    bool TryPress(string name)
    {
        var button = OfferedButtons.FindLast(button =>
            button.Object.Name == name && button.GetButtonSE() != BUTTON_SE_DEF.ERROR);
        if (button != null) _hand.Tap(button.Object);
        return button != null;
    }
}
