using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>The times of the year that have decorations of their own.</summary>
public enum Season { None, Halloween, Christmas, NewYear, Valentine, Spring, MothersDay, FathersDay, SummerFestival }

/// <summary>
/// The pictures of the curtain between scenes: a patchwork quilt with a treat on every other patch, and the dojo's doors.
/// </summary>
public static class CurtainArt
{
    /// <summary>
    /// A patch is 64 units and is shown 2.5 times as large; the rest overlaps its neighbours, so that no seam shows.
    /// </summary>
    const float Side = 64.5f;
    const float PixelsPerUnit = 4;

    public static Sprite PlainPanel => Patch(Palette.Coral, null);

    /// <summary>Kelu's face on a plate.</summary>
    public static Sprite Badge => Painter.Sprite("KeluBadge", 124, 124, p =>
    {
        p.Slab(Circle(47), Slabs.Title, lip: 3).Fill(Circle(42), Slabs.Cream.Face);
        Portraits.PaintKelu(p, 72, EyeLook.Laughing, MouthLook.Happy);
    }, pixelsPerUnit: 3);

    /// <summary>Three dots say "wait" in every language.</summary>
    public static Sprite Caption => Painter.Sprite("LoadingDots", 300, 130, p =>
    {
        p.Slab(Pill(230, 72), Slabs.Title, lip: 10);
        for (int i = -1; i <= 1; i++)
            p.Fill(Circle(14).At(54 * i, -3), Slabs.Title.Lip).Fill(Circle(14).At(54 * i, 1), Color.White);
    }, pixelsPerUnit: 1);

    /// <summary>A paper door in a wooden frame, 424 wide.</summary>
    public static Sprite SlidingDoor => Painter.Sprite("SlidingDoor", 425, Backdrops.Height, p =>
    {
        var wood = Palette.Cocoa.Lighter(0.15f);
        p.Fill(p.Whole, (Palette.Enamel, Palette.Flour));
        for (int i = 0; i < 14; i++)
        {
            var (x, y) = (340 * Shape.Jitter(i, 1) - 170, 36 * i - 160);
            p.Fill(Cloth.Flower(14 + 12 * Shape.Jitter(i, 2)).Turned(40 * i).At(x, y), Palette.Rose.WithAlpha(0.5f));
        }
        for (int i = -1; i <= 1; i++) p.Slab(Box(9, 900).At(102 * i, 0), Palette.Wood, lip: 2);
        for (int i = -1; i <= 4; i++) p.Slab(Box(440, 9).At(0, 102 * i - 10), Palette.Wood, lip: 2);
        p.Slab(Box(440, 240).At(0, -324), Palette.Grain).Slab(Box(440, 18).At(0, -204), wood, lip: 4);
        foreach (int side in (int[])[-1, 1]) p.Slab(Box(20, 900, 4).At(202 * side, 0), wood, lip: 3);
    }, pixelsPerUnit: 1);

    /// <summary>Patches with and without a picture in turn.</summary>
    public static Sprite[] Panels(Season season)
    {
        var (colors, pictures) = Design(season);
        return [.. pictures.SelectMany((picture, i) => new[] { Patch(colors[i + 1], picture), Patch(colors[0], null) })];
    }

    // The first colour is that of the checked patches.
    static (Color[] Colors, string[] Pictures) Design(Season season) => season switch
    {
        Season.Halloween =>
            ([Palette.Lilac, Palette.Sunshine, Palette.Tangerine, Palette.Mint], ["jack_o_lantern", "ghost", "candy"]),
        Season.Christmas =>
            ([Palette.Cherry, Palette.Sunshine, Palette.Sky, Palette.Mint], ["christmas_tree", "snowman", "wrapped_gift"]),
        Season.NewYear =>
            ([Palette.Coral, Palette.Sunshine, Palette.Sky, Palette.Mint], ["pine_decoration", "party_popper", "tangerine"]),
        Season.Valentine =>
            ([Palette.Rose, Palette.Sunshine, Palette.Coral, Palette.Lilac],
            ["heart_with_ribbon", "chocolate_bar", "love_letter"]),
        Season.Spring =>
            ([Palette.Mint, Palette.Sky, Palette.Sunshine, Palette.Rose], ["cherry_blossom", "tulip", "hatching_chick"]),
        Season.MothersDay =>
            ([Palette.Rose, Palette.Sunshine, Palette.Mint, Palette.Lilac], ["bouquet", "shortcake", "wrapped_gift"]),
        Season.FathersDay =>
            ([Palette.Sky, Palette.Sunshine, Palette.Mint, Palette.Tangerine], ["necktie", "hot_beverage", "trophy"]),
        Season.SummerFestival =>
            ([Palette.Sky, Palette.Sunshine, Palette.Mint, Palette.Rose], ["watermelon", "red_paper_lantern", "shaved_ice"]),
        _ => ([Palette.Coral, Palette.Mint, Palette.Sky, Palette.Sunshine, Palette.Lilac],
            ["strawberry", "carrot", "cooking", "shortcake"]),
    };

    static Sprite Patch(Color color, string? picture) => Painter.Sprite(picture ?? "Checks", Side, Side, p =>
    {
        var cushion = Box(61, 61, 9);
        p.Fill(p.Whole, Palette.Joint).Lip(cushion, color.Lighter(0.1f), 1)
            .Fill(cushion, (color.Lighter(0.6f), color.Lighter(0.36f)));
        if (picture is null)
        {
            p.Inside(cushion, () =>
                p.At(0, 0, () => new Cloth(Palette.Enamel, Print.Checks, color.Lighter(0.2f)).Paint(p, p.Whole), scale: 3.2f));
            return;
        }

        for (int i = 0; i < 24; i++)
            p.Fill(Pill(4, 1.2f).At(i % 6 * 7.6f - 19, 26).Turned(i / 6 * 90), Color.White.WithAlpha(0.85f));
        p.Soft(Circle(17), Color.White.WithAlpha(0.55f), blur: 4).Picture(picture, 38, turn: -8, shadow: true);
    }, color, PixelsPerUnit);
}
