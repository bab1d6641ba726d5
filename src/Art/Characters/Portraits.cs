/*
 * Paints two heads in flat layers, from back to front. Kelu and Brom wrap PaintKelu and PaintBrom
 * in square sprites, while other code can call these on a painter of its own, as ProgramIcon does.
 * Each lays down Border first, fills its pieces, calls Features, and last adds what must cover the
 * face. Coordinates are in head units with y upwards, scaled by size / Extent.
 */
using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>The two faces as flat stickers, for icons and badges. The size is the height with hat or hair.</summary>
public static class Portraits
{
    /// <summary>The height of either head with all that is on it, in the characters' units.</summary>
    const float Extent = 74;

    /// <summary>
    /// An open path from (-22, 4) to (22, 4). PaintKelu appends the cheeks and chin, which lead
    /// back to the start, so both ends must stay where they are.
    /// </summary>
    const string Hairline = "M-22 4 Q-21 11 -15 12.5 Q-10 10 -4 13.5 Q5 9.5 13 13 Q21 11 22 4";

    public static Sprite Kelu(float size, EyeLook eyes = EyeLook.Bright, MouthLook mouth = MouthLook.Happy) =>
        Painter.Sprite("Kelu", 1.25f * size, 1.25f * size, p => PaintKelu(p, size, eyes, mouth), (eyes, mouth));

    public static Sprite Brom(float size) =>
        Painter.Sprite("Brom", 1.25f * size, 1.25f * size, p => PaintBrom(p, size, EyeLook.Bright, MouthLook.Smile));

    /// <summary>
    /// The chin is at -21.5 and the hat ends near 49, so the middle lies about 13.7 above the
    /// origin; moving down by 0.18 × 74 = 13.3 units nearly centres the head.
    /// </summary>
    public static Painter PaintKelu(Painter p, float size, EyeLook eyes, MouthLook mouth) => p.At(0, -0.18f * size, () =>
    {
        var hair = Box(55, 44, 21).At(0, 2);
        var hat =
            Curve("M-21 17 C-29 27 -19 35 -8 38 C-2 40 -2 47 4 49 C8 50 12 49 13 46.5 C9 45 9 41 12 37 C22 34 28 26 21 17Z");
        Figure[] buns = [Circle(7.6f).At(-27, -11.5f), Circle(7.6f).At(27, -11.5f)];
        Border(p, [hair, hat, Box(50, 40, 19).At(0, -1.5f), .. buns]);
        foreach (var piece in buns.Append(hair)) p.Fill(piece, Lit(Palette.KeluHair));
        p.Fill(Curve(Hairline + " C28 -16 14 -21.5 0 -21.5 C-14 -21.5 -28 -16 -22 4Z"), Lit(Palette.KeluSkin));
        p.Fill(hat, (Color.White, Palette.Hob)).Pen(Curve("M-17 27 Q-2 25 12 34 M-3 23 Q10 22 19 28"), Palette.HollowEdge, 0.9f);
        // The darker stroke is wider and 0.8 lower, so about 1 unit of it shows under the band and
        // none above.
        p.Pen(Curve("M-21.5 15.6 Q0 20.5 21.5 15.6"), Palette.Grain, 4.8f)
            .Pen(Curve("M-21.5 16.4 Q0 21.3 21.5 16.4"), Palette.KeluApron, 4.4f);
        Features(p, FaceStyle.Kelu, eyes, mouth);
        p.Fill(Oval(3.4f, 2.5f).At(0, -5), Palette.KeluSkin.Darker(0.3f));
    }, scale: size / Extent);

    public static Painter PaintBrom(Painter p, float size, EyeLook eyes, MouthLook mouth) => p.At(0, -0.08f * size, () =>
    {
        var face = Box(62, 47, 21);
        var moustache = Curve("M0 -4 C8 0 24 -5 35 8 C34 -10 12 -18 0 -10 C-12 -18 -34 -10 -35 8 C-24 -5 -8 0 0 -4Z");
        Figure[] rolls = [Oval(28, 20).Turned(22).At(-19, 21), Oval(28, 20).Turned(-22).At(19, 21), Oval(28, 21).At(0, 26)];
        Border(p, [face, moustache, .. rolls]);
        p.Fill(face, Lit(Palette.BromSkin));
        foreach (var roll in rolls) p.Fill(roll, Lit(Palette.BromHair));
        Features(p, FaceStyle.Brom, eyes, mouth);
        // Comes after the features so that the moustache lies over them and the nose over the
        // moustache's middle.
        p.Fill(moustache, Lit(Palette.BromMoustache)).Fill(Oval(11, 9).At(0, -2), Lit(Palette.BromNose));
    }, scale: size / Extent);

    static Ink Lit(Color color) => (color.Lighter(0.16f), color.Darker(0.16f));

    static void Border(Painter p, Figure[] pieces)
    {
        // The shadows of all pieces come before the first outline, or one piece's shadow would
        // darken its neighbour's white edge.
        foreach (var piece in pieces) p.Soft(piece.At(0, -3.5f), Palette.Shadow.WithAlpha(0.3f), blur: 2.2f);
        foreach (var piece in pieces) p.Pen(piece, Color.White, 4.5f);
    }

    /// <summary>Eyes, mouth and cheeks on a head as wide as Kelu's, for others who look like her.</summary>
    public static void PaintFeatures(Painter p, EyeLook eyes, MouthLook mouth) => Features(p, FaceStyle.Kelu, eyes, mouth);

    static void Features(Painter p, FaceStyle style, EyeLook eyes, MouthLook mouth)
    {
        foreach (int side in (int[])[-1, 1])
        {
            p.Soft(Oval(7.4f, 5).At(side * style.Cheek.X, style.Cheek.Y), Palette.Blush.WithAlpha(0.6f), blur: 1.2f);
            p.At(side * style.EyeCentre.X, style.EyeCentre.Y - 2.6f, () => new EyeArt(p, style, side).Draw(eyes));
        }
        p.At(0, style.MouthCentre.Y - 1.2f, () => MouthArt.Draw(p, mouth));
    }
}
