/*
 * Draws the logo and keeps it moving. Build sets the doily, treats, letters, hat and ribbon under
 * one root and then starts the looping clip Bob on it. The clip finds its parts by name, so the
 * tables Letters and Treats serve both: Build names each object after its entry, and Bob moves the
 * object of that name.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>
/// The game's logo: four candy letters that bob on a doily, the first in Kelu's hat, with treats tucked in around.
/// </summary>
static class TitleLogo
{
    /// <summary>
    /// The length of the loop. Both sines below make one full turn in it, so its end joins its
    /// start without a jump.
    /// </summary>
    const float Beat = 2.4f;

    /// <summary>
    /// The letter is also the object's name and the sprite's variant, so no two entries may share
    /// one.
    /// </summary>
    static readonly (string Letter, float X, float Size, float Turn, SlabColors Colors)[] Letters =
    [
        ("K", -104, 142, 6, Slabs.Title), ("e", -12, 132, -4, Slabs.Gold), ("l", 50, 132, 3, Slabs.Good),
            ("u", 112, 132, -5, Slabs.Low),
    ];

    static readonly (string Picture, float X, float Y, float Size, float Turn)[] Treats =
    [
        ("carrot", 168, 70, 70, 0), ("strawberry", 112, 98, 52, -14), ("broccoli", -180, -18, 60, 22),
        ("tomato", -160, -72, 54, 10), ("shortcake", 170, -62, 66, -8), ("lemon", 56, 106, 42, 10),
    ];

    static readonly Clip Bob = Clip.Loop("Bob", Beat).Computed((pose, t) =>
    {
        for (var i = 0; i < Letters.Length; i++)
        {
            // Each letter follows 60 degrees behind the one before, which sends a wave through the
            // word. At t = 0.6 the first is at its top, 4 * sin 90 = 4, and the second at 4 * sin
            // 30 = 2.
            pose.Move(Letters[i].Letter, new(0, 4 * Maths.Sin(360 * t / Beat - 60 * i), 0));
        }

        for (var i = 0; i < Treats.Length; i++)
        {
            // Steps of 100 degrees keep neighbouring treats from swinging together; none turns
            // more than 7 either way.
            pose.Turn(Treats[i].Picture, 0, 0, 7 * Maths.Sin(360 * t / Beat + 100 * i));
        }
    });

    static Sprite Doily => Painter.Sprite("Doily", 420, 270, p =>
    {
        const int Scallops = 26;
        var lace = Oval(340, 190);
        for (var i = 0; i < Scallops; i++)
        {
            // The circles' centres lie just inside the oval's edge, 166 against 170 across, so
            // they melt into it and only their outer parts show as scallops.
            lace += Circle(22).At(166 * Maths.Cos(360f * i / Scallops), 92 * Maths.Sin(360f * i / Scallops));
        }

        p.Slab(lace, Slabs.Secondary, lip: 6).Fill(Oval(330, 180), (Palette.Butter.Lighter(0.7f), Palette.Rose.Lighter(0.62f)));
        for (var i = 0; i < Scallops; i++)
        {
            // The same angles as above put one dot in each scallop, 9 further out than its centre.
            p.Fill(Circle(4).At(175 * Maths.Cos(360f * i / Scallops), 101 * Maths.Sin(360f * i / Scallops)), Palette.Rose);
        }
    });

    static Sprite Hat => Painter.Sprite("LogoHat", 130, 130, p =>
    {
        var cream = Curve("M-38 -26 C-54 -14 -44 8 -26 12 C-26 26 -12 30 -4 34 C2 38 2 44 0 50 C16 46 24 34 22 22 "
            + "C44 16 56 -12 38 -26Z").Grown(2);
        // The band at y = -28 comes last and covers the hat's lower edge at -26.
        p.Sticker(cream, Slabs.Secondary, border: 3)
            .Fill(Curve("M-26 12 C-10 2 14 2 34 10 C14 -3 -12 -3 -26 12Z").Grown(0.8f), Palette.Lilac.Lighter(0.45f))
            .Sticker(Pill(84, 15).At(0, -28), Slabs.Fair, border: 3);
    });

    public static SceneObject Build()
    {
        var root = Ui.Group(null, "Logo");
        Ui.Image(root, Doily);
        foreach (var (picture, x, y, size, turn) in Treats)
        {
            // Bob looks for this name; without it the treat would not swing.
            Ui.Picture(root, picture, size, x, y, turn).Object.Name = picture;
        }

        foreach (var (letter, x, size, turn, colors) in Letters)
        {
            var style = TextStyles.Shout(colors, size) with { Outline = new(Color.White, 0.05f), Rim = new(colors.Lip, 0.085f) };
            var sprite = Painter.Sprite($"Logo {letter}", 150, 170, p => p.Text(letter, style), variant: letter);
            var image = Ui.Image(root, sprite, x, 6, turn, letter).Object;
            // The first letter is known by its x, so no other entry may have the same one. The hat
            // is the letter's child and therefore bobs and tilts with it.
            if (x == Letters[0].X) Ui.Image(image, Hat, -20, 82, turn: 14);
        }

        var ribbon = Ui.Image(root, UiSprites.Band(236, 40), y: -92).Object;
        Ui.Label(ribbon, keluMgNameText.Shared("Motto"), TextStyles.Title with { Size = 20 }, width: 210);
        // Started last, when the parts that the clip names are all in place.
        root.Animate(Bob);
        return root;
    }
}
