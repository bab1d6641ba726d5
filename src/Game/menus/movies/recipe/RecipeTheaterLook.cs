/*
 * Makes the recipe theater's television set, message strip and partner button, each under the
 * parent it is given. The strip's text and the button are returned, because the screen goes on to
 * change the one and poll the other.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>The smaller pieces of the recipe theater.</summary>
static class RecipeTheaterLook
{
    static readonly Vector3 MESS_BOARD_POS = new(0, -270, -1);

    /// <summary>A large television set, on which the films lie.</summary>
    static Sprite Set => Painter.Sprite("TelevisionSet", 890, 430, static p =>
    {
        var (shell, glass) = (Box(846, 370, 54), Box(808, 332, 36));
        p.Slab(shell, Slabs.Cream, lip: 9).Fill(glass, (Slabs.Low.Top.Lighter(0.35f), Slabs.Low.Bottom)).Sunk(glass, depth: 5)
            .Inside(glass, () =>
            {
                // Two slanted streaks of light, 50 wide at -290 and 18 wide at -210. At 600 they
                // are long enough to cross the glass, 332 high, even when turned.
                foreach (float x in (float[])[-290, -210])
                    p.Fill(Box(x < -250 ? 50 : 18, 600).Turned(-28).At(x, 0), Color.White.WithAlpha(0.16f));
            });
    }, pixelsPerUnit: 1);

    /// <summary>
    /// Adds to the position instead of setting it, which keeps the y given to Ui.Image. A higher z
    /// lies further back.
    /// </summary>
    public static void BuildSet(SceneObject hall) => Ui.Image(hall, Set, y: -42).Object.LocalPosition += new Vector3(0, 0, 20);

    /// <summary>The strip at the bottom that says what to do next.</summary>
    public static qzFontText Message(SceneObject screen)
    {
        var strip = Ui.Image(screen, UiSprites.Flat(460, 46), name: "Message").Object.At(MESS_BOARD_POS);
        return Texts.Body(strip, eKELU_TEXT.MOVIE_KELU_SELECT, 27, width: 420);
    }

    /// <summary>
    /// The theater's scale of 1.5 makes the 56 unit tile 84 units wide.
    /// </summary>
    public static task_SpriteButton PartnerButton(SceneObject anchor, Vector3 place, Vector3 scale)
    {
        var button = Buttons.Tile(anchor, "zorvelli", 56, 56, colors: Slabs.Low, corner: 18).Shown();
        (button.Object.LocalPosition, button.Object.LocalScale) = (place, scale);
        Ui.Picture(button.Content, "globe_with_meridians", 42);
        return button;
    }
}
