/*
 * Feeds random input to the running game. Act draws a number below 100, picks a weighted action by
 * it, carries it out through one lasting Hand and returns a short text for the caller's log. The
 * chance comes from the dice handed in, which a caller may go on using itself, so an added,
 * dropped or reordered draw changes what a seed replays. Actions on buttons take their target from
 * AButton, others a point from Anywhere.
 */
namespace Kelu.Tests;

/// <summary>Does whatever a player's hands and a desktop can do to the game, without any sense. A seed repeats it all.</summary>
sealed class Monkey(Random dice, int framesPerSecond)
{
    static readonly (int, int)[] WindowSizes = [(1136, 640), (852, 640), (2100, 900), (640, 480), (960, 900), (700, 900)];

    readonly Hand _hand = new() { FramesPerSecond = framesPerSecond };

    /// <summary>
    /// Each read draws a new point, so a place that is needed twice must be kept in a local.
    /// </summary>
    Vector2 Anywhere => Screen.Area.At(new(dice.NextSingle(), dice.NextSingle()));

    /// <summary>The usual seeds, or the range that is asked for as in KELU_SEEDS=100-199.</summary>
    public static IEnumerable<int> Seeds(int[] usual) =>
        Environment.GetEnvironmentVariable("KELU_SEEDS")?.Split('-').Select(int.Parse).ToList() is [int first, ..] ends
            ? Enumerable.Range(first, ends[^1] - first + 1)
            : usual;

    /// <summary>Does one thing, and tells what.</summary>
    public string Act() => dice.Next(100) switch
    {
        < 36 => PressButton(),
        < 44 => DoubleClick(),
        < 52 => PressTwoButtons(),
        < 56 => PressButtonAndBackKey(),
        < 64 => Do("tap", () => _hand.Tap(Anywhere)),
        < 71 => Do("swipe", () => _hand.Swipe(AButton().Place, Anywhere, dice.NextSingle() / 2)),
        < 75 => Do("back key", () => _hand.Strike(Key.Back)),
        < 77 => Do("resize", () => World.Current.WindowSize = WindowSizes[dice.Next(WindowSizes.Length)]),
        < 80 => Do("lose focus", LookAway),
        < 82 => Do("stall", () => World.Current.Step(seconds: 2 * dice.NextSingle())),
        < 90 => Do("scribble", Scribble),
        _ => Do("wait", () => _hand.Wait(2 * dice.NextSingle())),
    };

    /// <summary>
    /// Lets an arm of the switch run an action and still yield its name.
    /// </summary>
    static string Do(string what, Action action)
    {
        action();
        return what;
    }

    (string Name, Vector2 Place) AButton()
    {
        // By name first, or the many slots and page marks of the book would crowd out the rest.
        var kinds = RecipePlayer.OfferedButtons.GroupBy(button => button.Object.Name.Split('_')[0]).ToList();
        if (kinds.Count == 0) return ("nothing", Anywhere);
        // One draw picks the kind, a second the button within it. With 30 buttons of one kind and
        // a single other, that other one is hit half the time instead of once in 31.
        var kind = kinds[dice.Next(kinds.Count)].ToList();
        var chosen = kind[dice.Next(kind.Count)].Object;
        return (chosen.Name, Hand.PlaceOf(chosen));
    }

    string PressButton()
    {
        var (name, place) = AButton();
        _hand.Tap(place);
        // At 30 frames per second this waits 0 to 14 frames, so the next act may fall into
        // whatever the tap set off.
        _hand.Frames(dice.Next(framesPerSecond / 2));
        return name;
    }

    string DoubleClick()
    {
        var (name, place) = AButton();
        _hand.Tap(place);
        _hand.Frames(dice.Next(framesPerSecond / 5));
        // The place is kept from the first tap, so this one lands there even if the button has
        // moved or gone.
        _hand.Tap(place);
        return $"{name} twice";
    }

    string PressTwoButtons()
    {
        var (first, second) = (AButton(), AButton());
        _hand.Place(first.Place);
        _hand.Frames(dice.Next(3));
        // Half the time the first finger stays down while the second presses, which makes the two
        // touches overlap.
        if (dice.Next(2) == 0) _hand.Release();
        _hand.Press(second.Place, finger: 1);
        _hand.Release();
        _hand.Release(finger: 1);
        return $"{first.Name} and {second.Name}";
    }

    string PressButtonAndBackKey()
    {
        var (name, place) = AButton();
        _hand.Press(place);
        if (dice.Next(2) == 0) _hand.Release();
        _hand.Strike(Key.Back);
        _hand.Release();
        return $"{name} and back key";
    }

    /// <summary>Circles, shakes and holds around the middle, where the games have their food.</summary>
    void Scribble()
    {
        var middle = Vector2.Lerp(Screen.Middle, Anywhere, 0.4f);
        var reach = Anywhere / 4;
        // Whole turns from -4 to 4, drawn for each axis. Equal numbers trace an ellipse, differing
        // ones a knotted curve, and two zeros hold the finger still.
        var degrees = new Vector2(dice.Next(-4, 5), dice.Next(-4, 5)) * 360;
        _hand.Trace(
            share => middle + reach * new Vector2(Maths.Cos(share * degrees.X), Maths.Sin(share * degrees.Y)),
            seconds: 2 * dice.NextSingle());
        _hand.Release();
    }

    void LookAway()
    {
        // The finger goes down before the focus is lost and comes up while it is away, so a press
        // is cut in two by the change.
        _hand.Press(AButton().Place);
        World.Current.SetFocus(false);
        World.Current.SetPaused(dice.Next(2) == 0);
        _hand.Release();
        _hand.Wait(dice.NextSingle());
        World.Current.SetPaused(false);
        World.Current.SetFocus(true);
    }
}
