namespace Kelu.Tests;

/// <summary>What a player's hand can do that knows the game's buttons.</summary>
static class HandOnButtons
{
    /// <summary>The buttons that close a board.</summary>
    static readonly string[] Answers = ["OK", "Close", "Button_Close", "Open", "Next", "Exchange", "Receive"];

    /// <summary>The names of all buttons that can be pressed.</summary>
    public static string Offers => string.Join(", ", RecipePlayer.OfferedButtons.Select(static button => button.Object.Name));

    public static bool IsOffered(string name) => RecipePlayer.OfferedButtons.Exists(button => button.Object.Name == name);

    /// <summary>Taps a button once it is at rest and listens, and lets things settle.</summary>
    public static void TapWhenOffered(this Hand hand, string name)
    {
        task_SpriteButton? Offered() => RecipePlayer.OfferedButtons.FindLast(button => button.Object.Name == name);
        hand.WaitUntil(() => Offered() != null, what: name);
        hand.Frames(12);
        hand.Tap(Offered()!.Object);
        hand.Wait(0.8f);
    }

    /// <summary>Answers whatever board comes, until something has happened.</summary>
    public static void PassBoards(this Hand hand, Func<bool> isOver)
    {
        for (int tries = 0; tries < 240 && !hand.TryWaitUntil(isOver, 0.5f); tries++) hand.AnswerBoard();
        Assert.True(isOver(), $"No board leads on in {Scenes.Current}. On offer: {Offers}.");
    }

    /// <summary>Answers the board that is open, and says whether there was one.</summary>
    public static bool AnswerBoard(this Hand hand)
    {
        var button = RecipePlayer.OfferedButtons.Find(static button => Answers.Contains(button.Object.Name));
        if (button != null) hand.Tap(button.Object);
        else if (Scenes.Find<task_keluDialog_2DCom>() != null) hand.Tap(Screen.Area.At(new(0.98f, 0.03f)));
        else return false;
        return true;
    }

    /// <summary>Taps one of the eight icons on the restaurant's furniture board, once it has slid in.</summary>
    public static void TapFurniture(this Hand hand, int slot)
    {
        hand.Wait(1.5f);
        hand.Tap(Hand.PlaceOf(new Vector3(100 * slot - 350, -236, 0), Ui.Layer));
    }
}
