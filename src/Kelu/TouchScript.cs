/*
 * Turns text lines or a ready-made player into a list of steps, and plays them against the game
 * frame by frame. Parse converts the whole text before anything runs, so a mistake in the last
 * line shows before the first touch. Play hands the steps, in order, one shared hand for gestures
 * and the frame runner for those that make frames themselves. Describe writes the very line that
 * ParseFrame reads, so the two must change together.
 */
namespace Kelu;

/// <summary>
/// Touches written as text, one command a line, by hand or by <c>--record</c>; docs/drawing.md lists the commands.
/// Places are those of <see cref="Screen"/>, times are seconds.
/// </summary>
public sealed class TouchScript
{
    /// <summary>
    /// Seconds for a swipe that names none: "swipe 0 0 100 0" plays like "swipe 0 0 100 0 0.25".
    /// </summary>
    const float DefaultStroke = 0.25f;

    /// <summary>
    /// Filled while the script is built; Play only reads it, in the order of the lines.
    /// </summary>
    readonly List<Step> _steps = [];

    delegate void Step(Hand hand, Action<FrameInput, float> runFrame);

    /// <summary>
    /// Worked out when the log step runs, after the player is through, as the score isn't known
    /// when the script is built.
    /// </summary>
    static string Outcome => Game.keluGameInfo.CHK_MENU_MODE_CHALLENGE()
        ? $"{Game.keluGameInfo.GET_CHALLENGE_SCORE()} points"
        : $"{Game.Grades.Stars(Game.keluGameInfo.GET_GAME_SCORE())} stars";

    /// <summary>Whether the touches go through an <see cref="Game.OrdinaryHand"/>.</summary>
    public bool IsByOrdinaryHand { get; set; }

    /// <exception cref="FormatException">The message names the line.</exception>
    public static TouchScript Parse(IEnumerable<string> lines)
    {
        var script = new TouchScript();
        bool isDown = false;
        foreach (var (index, line) in lines.Select(line => line.Trim()).Index())
        {
            if (line is "" or ['#', ..]) continue;
            string command = line.Split(' ')[0];
            if (command == "move" && !isDown)
                throw new FormatException($"Line {index + 1} of the touches moves a finger that is not down: \"{line}\".");
            // A circle leaves the finger down, so a move may follow it. Commands such as "wait"
            // keep the state, and "frame" does too, whatever fingers it holds.
            isDown = command switch
            {
                "press" or "circle" => true,
                "release" or "tap" or "swipe" => false,
                _ => isDown,
            };
            // ParseStep throws without saying where, an unknown key in a frame gives an
            // ArgumentException, and a finger's number that is too large an OverflowException. All
            // become one message with the line in it.
            try
            {
                script._steps.Add(ParseStep(line));
            }
            catch (Exception mistake) when (mistake is FormatException or ArgumentException or OverflowException)
            {
                throw new FormatException($"Line {index + 1} of the touches can't be read: \"{line}\".");
            }
        }
        return script;
    }

    /// <summary>A mini-game played by its player, and then the end board.</summary>
    public static TouchScript Of(Game.MiniGamePlayer player, int stars) => new()
    {
        _steps =
        {
            (_, runFrame) => player.PlayThrough(stars, runFrame),
            (_, _) => Log.Info($"{player.Scene}: {Outcome} after {Time.Frame} frames."),
            (hand, _) => hand.WaitUntil(() => Game.keluGameInfo.GET_MG_STATE() >= Game.MG_STATE_DEF.REP_BEF),
        },
    };

    /// <summary>The first recipe, from the start of the game to the book.</summary>
    public static TouchScript OfANewPlayer(int stars) => new()
    {
        _steps = { (_, runFrame) => new RecipePlayer(runFrame).Cook(Game.RECIPE_NO_DEF._001, stars) },
    };

    /// <summary>The recipe that step select shows, from there to the book.</summary>
    public static TouchScript OfTheRecipe(int stars) => new()
    {
        _steps = { (_, runFrame) => new RecipePlayer(runFrame).CookToTheEnd(stars) },
    };

    /// <summary>The line that plays one frame again exactly.</summary>
    public static string Describe(FrameInput input, float seconds) =>
        $"frame {seconds}"
        + string.Concat(input.Fingers.Select(finger => $" {finger.Id}:{finger.Position.X},{finger.Position.Y}"))
        + string.Concat(input.Keys.Select(key => $" {key}"))
        + (input.Wheel == 0 ? "" : $" wheel:{input.Wheel}")
        + (input.TypedText == "" ? "" : $" '{Uri.EscapeDataString(input.TypedText)}");

    /// <summary>
    /// An exception from runFrame passes through here and skips the remaining steps; a session ends
    /// a script early that way.
    /// </summary>
    public void Play(Action<FrameInput, float> runFrame)
    {
        // Must come before the hand is made, so that its gestures and the steps that call runFrame
        // themselves both go through the wrapper.
        if (IsByOrdinaryHand) runFrame = new Game.OrdinaryHand(runFrame).RunFrame;
        var hand = new Hand(runFrame);
        foreach (var step in _steps) step(hand, runFrame);
    }

    static Step ParseStep(string line)
    {
        string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // Cut from the line instead of joined from the words, so that several spaces within a text
        // survive.
        string rest = line[words[0].Length..].TrimStart();
        // One word that isn't a number empties the list, which tells places from texts: "tap 10
        // 20" taps a point, "tap 2 players" looks for those words.
        float[] numbers = words[1..].All(word => float.TryParse(word, out _)) ? [.. words[1..].Select(float.Parse)] : [];
        // A wrong count of numbers matches no case and ends in the exception. "type" ignores the
        // numbers, so "type 42" types the digits.
        return (words[0], numbers) switch
        {
            ("wait", [var seconds]) => (hand, _) => hand.Wait(seconds),
            ("see", []) when rest != "" => (hand, _) => hand.WaitToSee(rest),
            ("scene", []) when rest != "" => (hand, _) => hand.WaitUntil(() => Scenes.Current == rest, what: $"scene {rest}"),
            ("tap", [var x, var y]) => (hand, _) => hand.Tap(new Vector2(x, y)),
            ("tap", []) when rest != "" => (hand, _) => hand.Tap(rest),
            ("press", [var x, var y]) => (hand, _) => hand.Press(new(x, y)),
            ("move", [var x, var y, var seconds]) => (hand, _) => hand.MoveTo(new(x, y), seconds),
            ("release", []) => (hand, _) => hand.Release(),
            ("swipe", [var x, var y, var toX, var toY]) => (hand, _) => hand.Swipe(new(x, y), new(toX, toY), DefaultStroke),
            ("swipe", [var x, var y, var toX, var toY, var seconds]) => (hand, _) =>
                hand.Swipe(new(x, y), new(toX, toY), seconds),
            ("circle", [var x, var y, var radius, var turns, var seconds]) => (hand, _) =>
                hand.Circle(new(x, y), radius, turns, seconds),
            ("key", []) when Enum.TryParse(rest, ignoreCase: true, out Key key) => (hand, _) => hand.Strike(key),
            ("wheel", [var notches]) => (hand, _) => hand.TurnWheel(notches),
            ("type", _) => (hand, _) => hand.Type(rest),
            ("frame", _) when words.Length > 1 => ParseFrame(float.Parse(words[1]), words[2..]),
            _ => throw new FormatException(),
        };
    }

    static Step ParseFrame(float seconds, string[] words)
    {
        var input = new FrameInput();
        foreach (string word in words)
        {
            // Typed text comes first; its escaping turns spaces into %20, which keeps it one word.
            // Then the count of pieces decides: "wheel:1" has two, "0:120,-40" has three and puts
            // finger 0 at (120, -40). Anything else must be a key.
            if (word[0] == '\'') input.TypedText = Uri.UnescapeDataString(word[1..]);
            else if (word.Split(':') is ["wheel", var notches]) input.Wheel = float.Parse(notches);
            else if (word.Split(':', ',') is [var id, var x, var y])
                input.Fingers.Add(new(int.Parse(id), new(float.Parse(x), float.Parse(y))));
            else input.Keys.Add(Enum.Parse<Key>(word));
        }
        return (_, runFrame) => runFrame(input, seconds);
    }
}
