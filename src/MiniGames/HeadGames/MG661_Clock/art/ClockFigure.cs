/*
 * Assembles the clock from the sprites of ClockArt into a tree of objects and hands out those that
 * are to move. Build nests the parts in Base, whose origin is at the feet, under Body, which
 * doubles the size. Board, Index and the two clock hands share the case's centre, so that they can
 * turn about it. Show swaps both pupils and Ring plays the bells; other movement is left to the
 * holder of the record.
 */
namespace Kelu.MiniGames.MG661;

/// <summary>What the clock's eyes show.</summary>
enum ClockEyes { Open, Shut, Dizzy }

/// <summary>Twin parts of the clock. They turn towards each other.</summary>
readonly record struct ClockPair(SceneObject Left, SceneObject Right)
{
    /// <summary>
    /// Hands and feet get opposite turns from one angle, as the right twin hangs under a parent
    /// turned by 180 degrees about y. The eyes have a common, unmirrored parent, so both turn the
    /// same way.
    /// </summary>
    public void Turn(float angle) => Left.LocalAngles = Right.LocalAngles = new(0, 0, angle);
}

/// <summary>
/// The alarm clock's parts. Its dial, and what turns with it, can be read from both sides; light, case and eyeballs stay upright.
/// </summary>
sealed record ClockFigure(
    SceneObject Body, SceneObject Base, ClockPair Eyes, ClockPair Hands, ClockPair Feet, SceneObject Board, SceneObject Index,
    SceneObject Hour, SceneObject Minute, SceneObject[] NumPos, Animator Bells)
{
    const string Resting = "Rest", Ringing = "Ring";
    const float FeetBelowBody = 79, CaseHeight = 90, NumberRadius = 55;

    static readonly Vector3 CLOCK_SCL = new(2, 2, 1);

    /// <summary>
    /// Left and Right are the names of the groups that Bell makes, and must match them. The right
    /// values are the left ones negated, so the bells swing against each other.
    /// </summary>
    static readonly AnimationController BellMoves = new AnimationController(
        Clip.Once(Resting, 0.1f),
        Clip.Once(Ringing, 0.6f).TurnZ("Left", 0, 16, -12, 16, -12, 10, -8, 0).TurnZ("Right", 0, -16, 12, -16, 12, -10, 8, 0))
        .Then(Ringing, Resting);

    /// <summary>
    /// Plays on the group that holds both eyes, so they blink together. The scale starts and ends
    /// at one, so the loop has no jump.
    /// </summary>
    static readonly Clip Blinking = Clip.Loop("Blink", 3.4f)
        .Stretch("", Vector3.One, (3.1f, Vector3.One), (3.17f, new(1, 0.1f, 1)), (3.26f, Vector3.One), Vector3.One);

    /// <summary>Of the numbers 12, 1 and 2, and so on around the dial.</summary>
    public static readonly Color[] NumberColors =
        Array.ConvertAll<Color32, Color>([new(0, 115, 255, 255), new(255, 80, 0, 255), new(20, 175, 20, 255)],
            c => Harmony.Ink(c));

    public static ClockFigure Build(SceneObject parent)
    {
        var body = Ui.Group(parent, "Body");
        body.LocalScale = CLOCK_SCL;
        var stand = Ui.Group(body, "Base", y: -FeetBelowBody);
        var bells = Ui.Group(stand, "Bells", y: CaseHeight);
        Bell("Left", 1);
        Bell("Right", -1);
        var hands = Pair("Hand", ClockArt.Arm, x: 80, y: 84);
        var feet = Pair("Foot", ClockArt.Foot, x: 40, y: 20);
        Ui.Image(stand, ClockArt.Case, y: CaseHeight);
        var lids = Ui.Group(stand, "Eyes", y: 177);
        var eyes = new ClockPair(Eye(-1), Eye(1));
        lids.Animate(Blinking);
        var board = Ui.Image(stand, ClockArt.Dial, y: CaseHeight, name: "Board").Object;
        var index = Ui.Group(stand, "Index", y: CaseHeight);
        var center = Ui.Group(stand, "Center", y: CaseHeight);
        var hour = Ui.Image(center, ClockArt.HourHand, name: "Hour").Object;
        var minute = Ui.Image(center, ClockArt.MinuteHand, name: "Minute").Object;
        Ui.Image(center, ClockArt.Hub);
        Ui.Image(stand, ClockArt.Glass, y: CaseHeight);
        // Order matters: Board, Index, Hour and Minute share a type, so an exchange would compile
        // unnoticed.
        return new(body, stand, eyes, hands, feet, board, index, hour, minute,
            [.. Enumerable.Range(0, 12).Select(NumberPlace)], bells.Animate(BellMoves));

        void Bell(string name, int side)
        {
            // The group's origin is the case's centre and only its image is offset, so ringing
            // swings the bell around the case. A side of 1 is the left, at x -64.
            var bell = Ui.Group(bells, name);
            Ui.Image(bell, ClockArt.Bell, -64 * side, 70, turn: 42 * side);
        }

        // The right twin is the left one seen from behind.
        ClockPair Pair(string name, Sprite sprite, float x, float y)
        {
            var mirror = Ui.Group(stand, $"{name}Mirror", x, y);
            mirror.LocalAngles = new(0, 180, 0);
            return new(Ui.Image(stand, sprite, -x, y, name: name).Object, Ui.Image(mirror, sprite, name: name).Object);
        }

        SceneObject Eye(int side)
        {
            Ui.Image(lids, ClockArt.Eyeball, 20 * side);
            return Ui.Image(lids, ClockArt.Pupil(ClockEyes.Open), 20 * side, name: "Eye").Object;
        }

        SceneObject NumberPlace(int i)
        {
            // Clockwise from the top, so i is the hour, with 0 for twelve: i = 3 gives an angle of
            // 90 degrees and the place (55, 0).
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 6);
            return Ui.Group(index, $"{i}", NumberRadius * sin, NumberRadius * cos);
        }
    }

    public void Show(ClockEyes eyes) =>
        Eyes.Left.Get<SpriteRenderer>()!.Sprite = Eyes.Right.Get<SpriteRenderer>()!.Sprite = ClockArt.Pupil(eyes);

    public void Ring() => Bells.Play(Ringing);
}
