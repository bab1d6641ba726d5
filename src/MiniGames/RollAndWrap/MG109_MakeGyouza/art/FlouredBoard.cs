/*
 * Makes the round board as one lathed shape with a raised rim, and paints its picture in code.
 * Build only chooses between two materials, with or without prints of hands; both are static, so
 * boards share them. The picture is as wide as the board, so Paint works in the board's own units
 * around its middle.
 */
using static Kelu.Art.Figure;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG109;

/// <summary>A round board of dark wood, on which floury hands have left their traces.</summary>
static class FlouredBoard
{
    public const float Height = 0.35f;

    const float Radius = 9.7f;

    static readonly Color Wood = Color.Lerp(Grain, Cocoa, 0.62f);

    /// <summary>
    /// Stands below Wood because static fields are set from top to bottom, and Paint reads Wood.
    /// </summary>
    static readonly Material Floured = Painted("Floured board", hasHands: false),
        Touched = Painted("Touched board", hasHands: true);

    /// <param name="hasHands">Below a large round only parts of them would show, like stains.</param>
    public static SceneObject Build(SceneObject parent, bool hasHands) =>
        parent.Part("Board", hasHands ? Touched : Floured, static () => Shape
            .Lathe(96, (0, 0), (Radius, 0, 0.2f), (Radius, 0.55f, 0.2f), (Radius - 0.6f, 0.55f, 0.1f),
                (Radius - 0.75f, Height, 0.1f),
                (0, Height))
            .Map(static point => new Vector2(0.5f - point.X / (2 * Radius), 0.5f - point.Z / (2 * Radius))));

    static Material Painted(string name, bool hasHands) => Materials.Clay.Pictured(Painter.Texture(
        name, 2 * Radius, 2 * Radius, p => Paint(p, hasHands), pixelsPerUnit: 26, mipmaps: true));

    static void Paint(Painter p, bool hasHands)
    {
        p.Fill(p.Whole, Wood);
        // The streaks lie 0.57 apart, from -9.5 to 9.31, which spans the board. Every third is
        // dark.
        for (int i = 0; i < 34; i++)
        {
            p.Soft(Oval(5 + 7 * Shape.Jitter(i), 0.16f).At(18 * Shape.Jitter(i, 1) - 9, 0.57f * i - 9.5f),
                (i % 3 == 0 ? Wood.Darker(0.3f) : Wood.Lighter(0.16f)).WithAlpha(0.6f), 0.06f);
        }

        // Comes after the streaks, so that they don't run across the rim, and before the flour,
        // which lies on both.
        p.Fill(Ring(Radius, 0.72f), Grain);
        PastryMat.Dust(p, 1.7f);
        if (!hasHands) return;
        Hand(p, -4.6f, -5.6f, 24, mirrored: false);
        Hand(p, 4.8f, -5.4f, -28, mirrored: true);
    }

    static void Hand(Painter p, float x, float y, float turn, bool mirrored) => p.At(x, y, () =>
    {
        var flour = Enamel.WithAlpha(0.5f);
        // Only the thumb depends on the side; palm and fingers are laid out alike for both hands.
        float side = mirrored ? -1 : 1;
        p.Soft(Oval(2.5f, 2.3f).At(0, -0.3f), flour, 0.14f);
        for (int i = 0; i < 4; i++)
        {
            var finger = Pill(0.64f, 1.6f - 0.15f * MathF.Abs(i - 1.3f)).Turned(9 * (1.5f - i));
            p.Soft(finger.At(0.66f * (i - 1.5f), 1.45f), flour, 0.1f);
        }

        p.Soft(Pill(0.56f, 1.4f).Turned(-48 * side).At(1.5f * side, 0.1f), flour, 0.1f);
    }, turn);
}
