/*
 * Paints letters as iced biscuits and gives the movable ones their animations. Build nests two
 * groups: Lean shifts the outer one while the clips change the inner one, so a letter can lean and
 * move at once. Of paints a single biscuit at any size, and the game's icon uses the same
 * painting.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG611;

/// <summary>Letter biscuits with icing. On the tray they are larger than on the cards.</summary>
static class LetterArt
{
    public const string Lifts = "Lift", Lands = "Land", Hops = "Hop", Leaves = "Leave";

    /// <summary>
    /// The path from the letter to the group that the clips change; it must match the names given
    /// in Build.
    /// </summary>
    const string Looks = "Leaning/Looks";
    /// <summary>
    /// Room exceeds Face by 12 on each side, which leaves space for the shadow side and the turned
    /// edge.
    /// </summary>
    const float WORD_SCA = 1.6f, Face = 60, Room = 84;

    static readonly Color[] Icings =
        [Palette.Cherry, Palette.KnifeGrip, Palette.DarkLeaf, Palette.Rgb(0xE87B2A), Palette.Rgb(0x9A5CC8)];

    /// <summary>
    /// Land starts at the 1.1 with which Lift ends, so a dropped letter doesn't jump in size.
    /// </summary>
    static readonly AnimationController Moves = new AnimationController(
        Clip.Once("Appear", 5f / 60).Scale(Looks, 0.4f, 1.08f, 1),
        Clip.Once(Lifts, 0.1f).Stretch(Looks, Vector3.One, new Vector3(0.84f, 1.3f, 1), new Vector3(1.1f, 1.1f, 1)),
        Clip.Once(Lands, 0.2f).Scale(Looks, 1.1f, 0.92f, 1.03f, 1),
        Clip.Once(Hops, 0.45f).MoveY(Looks, 0, (0.18f, 26, Ease.OutQuad), (0.34f, 0, Ease.InQuad), 0)
            .Squash(Looks, 0.86f, (0.12f, 1.1f), (0.34f, 0.84f), 1),
        Clip.Once(Leaves, 5f / 60).Scale(Looks, 1, 0.02f));

    /// <summary>A biscuit to be moved about.</summary>
    public static void Build(SceneObject letter, char text)
    {
        var looks = Ui.Group(Ui.Group(letter, "Leaning"), "Looks");
        Ui.Image(looks, Of(text, WORD_SCA));
        letter.Animate(Moves);
    }

    /// <summary>
    /// The letter must have gone through Build, or there is no Animator to play the move.
    /// </summary>
    public static void Act(SceneObject letter, string move) => letter.Get<Animator>()!.Play(move);

    /// <summary>
    /// Relies on Build having made "Leaning" the letter's first child. A zero vector sets it
    /// straight again.
    /// </summary>
    public static void Lean(SceneObject letter, Vector2 way) => letter.Children[0].LocalPosition = new(way, 0);

    public static Sprite Of(char text, float size = 1) => Painter.Sprite("Letter", Room * size, Room * size,
        p => p.At(0, 0, () => Paint(p, text), scale: size), (text, size));

    /// <summary>Three letters that stand for the game.</summary>
    public static void Icon(Painter p)
    {
        p.At(21, 16, () => Paint(p, 'B'), turn: 9, scale: 0.72f);
        p.At(-19, 12, () => Paint(p, 'A'), turn: -10, scale: 0.72f);
        p.At(4, -20, () => Paint(p, 'C'), turn: 4, scale: 0.72f);
    }

    static void Paint(Painter p, char text)
    {
        // Five bumps on each side, turned by quarters, reach 24.4 + 5.6 = 30 from the centre, so
        // the biscuit is exactly Face wide.
        var biscuit = Box(Face - 8, Face - 8, 11);
        for (int i = 0; i < 4; i++)
            for (int bump = -2; bump <= 2; bump++)
                biscuit += Circle(5.6f).At(10.2f * bump, Face / 2 - 5.6f).Turned(90 * i);
        var icing = Box(Face - 15, Face - 15, 11);
        // Colours repeat after five letters: 'A' and 'F' both get the first. Characters before 'A'
        // can give a negative index, as '0' does with -2, and would throw.
        var color = Icings[(text - 'A') % Icings.Length];
        var style = new TextStyle(41, color.Lighter(0.12f)) { FillFoot = color.Darker(0.15f), Outline = new(Color.White, 0.04f) };
        p.Slab(biscuit, new SlabColors(Palette.Rgb(0xFFDDA0), Palette.Rgb(0xF4B767), Palette.Rgb(0xC98443)), lip: 3.5f)
            .Soft(icing.At(0, -1.2f), Palette.Rgb(0xB0703A).WithAlpha(0.6f), blur: 1)
            .Fill(icing, (Color.White, Palette.Rgb(0xFFF1E4)))
            .Text($"{text}", style);
    }
}
