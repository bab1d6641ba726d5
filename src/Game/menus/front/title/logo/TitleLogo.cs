/*
 * Builds the logo from a LogoDesign: the doily at the bottom, then the treats, the letters with
 * the hat on the first, and the ribbon with the motto. Set and Drawn make the sprite of a letter,
 * from the game's font or from strokes. Bob then moves letters and treats by the names they were
 * given on the way.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>
/// The game's logo: candy letters that bob on a doily, the first in Kelu's hat, with treats tucked in around. Languages with
/// another script have their own.
/// </summary>
static class TitleLogo
{
    const float Beat = 2.4f;

    /// <summary>
    /// The sines make one full turn in a Beat, so the loop closes without a jump.
    /// </summary>
    static Clip Bob(LogoDesign design) => Clip.Loop("Bob", Beat).Computed((pose, t) =>
    {
        for (var i = 0; i < design.Letters.Length; i++)
        {
            // Each letter runs 60 degrees behind the one before it, a sixth of the Beat or 0.4
            // seconds, which sends a wave through the word.
            pose.Move(design.Letters[i].Letter, new(0, 4 * Maths.Sin(360 * t / Beat - 60 * i), 0));
        }

        for (var i = 0; i < design.Treats.Length; i++)
        {
            // The treats are 100 degrees apart, so neighbours do not sway together.
            pose.Turn(design.Treats[i].Picture, 0, 0, 7 * Maths.Sin(360 * t / Beat + 100 * i));
        }
    });

    static Sprite Doily(Ink ground) => Painter.Sprite("Doily", 420, 270, p =>
    {
        const int Scallops = 26;
        var lace = Oval(340, 190);
        for (var i = 0; i < Scallops; i++)
        {
            // The middles lie just inside the oval's edge, 166 against 170 across, so that the
            // circles merge with it and stick out as scallops.
            lace += Circle(22).At(166 * Maths.Cos(360f * i / Scallops), 92 * Maths.Sin(360f * i / Scallops));
        }

        p.Slab(lace, Slabs.Secondary, lip: 6).Fill(Oval(330, 180), ground);
        for (var i = 0; i < Scallops; i++)
        {
            // Uses the same angles as the scallops, 9 units further out, which puts one dot in
            // each.
            p.Fill(Circle(4).At(175 * Maths.Cos(360f * i / Scallops), 101 * Maths.Sin(360f * i / Scallops)), Palette.Rose);
        }
    }, variant: ground);

    static Sprite Hat => Painter.Sprite("LogoHat", 130, 130, p =>
    {
        var cream = Curve("M-38 -26 C-54 -14 -44 8 -26 12 C-26 26 -12 30 -4 34 C2 38 2 44 0 50 C16 46 24 34 22 22 "
            + "C44 16 56 -12 38 -26Z").Grown(2);
        p.Sticker(cream, Slabs.Secondary, border: 3)
            .Fill(Curve("M-26 12 C-10 2 14 2 34 10 C14 -3 -12 -3 -26 12Z").Grown(0.8f), Palette.Lilac.Lighter(0.45f))
            .Sticker(Pill(84, 15).At(0, -28), Slabs.Fair, border: 3);
    });

    /// <summary>The logo that goes with the language of the run.</summary>
    public static SceneObject Build() => Build(LogoDesign.Of(qzLanguage.GetSysLanguage_Title()));

    public static SceneObject Build(LogoDesign design)
    {
        var root = Ui.Group(null, "Logo");
        Ui.Image(root, Doily(design.Ground));
        foreach (var (picture, x, y, size, turn) in design.Treats)
        {
            // Bob looks the treat up by this name.
            Ui.Picture(root, picture, size, x, y, turn).Object.Name = picture;
        }

        foreach (var (letter, strokes, x, size, turn, colors) in design.Letters)
        {
            var sprite = strokes is null ? Set(letter, size, colors) : Drawn(letter, strokes, size, colors);
            var image = Ui.Image(root, sprite, x, 6, turn, letter);
            // Tells the first letter by its X, so a second letter at the same X would get a hat
            // too.
            if (x == design.Letters[0].X)
            {
                var (hatX, hatY, hatTurn, scale) = design.Hat;
                Ui.Image(image.Object, Hat, hatX, hatY, hatTurn).Object.Scaled(scale, scale, 1);
            }
        }

        var ribbon = Ui.Image(root, UiSprites.Band(236, 40), y: -92).Object;
        Ui.Label(ribbon, keluMgNameText.Shared("Motto"), TextStyles.Title with { Size = 20 }, width: 210);
        root.Animate(Bob(design));
        return root;
    }

    static Sprite Set(string letter, float size, SlabColors colors)
    {
        var style = TextStyles.Shout(colors, size) with { Outline = new(Color.White, 0.05f), Rim = new(colors.Lip, 0.085f) };
        return Painter.Sprite($"Logo {letter}", 150, 170, p => p.Text(letter, style), variant: letter);
    }

    /// <summary>
    /// Strokes are drawn in a square of 100 units: size 122 scales them by 1.22 on a canvas of
    /// about 165, which leaves room for rim and shadow. Strokes and colours make up the variant
    /// because both Chinese logos use the same letters with different ones.
    /// </summary>
    static Sprite Drawn(string letter, DrawnLetter strokes, float size, SlabColors colors) =>
        Painter.Sprite($"Logo {letter}", 1.35f * size, 1.35f * size,
            p => p.At(0, 0, () => strokes.Paint(p, colors), scale: size / 100), variant: (strokes, colors));
}
