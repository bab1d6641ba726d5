/*
 * Draws the badges and registers them as the icon sheet that Menu_JissekiMenu loads. Kinds ties
 * each kind's counts to its motifs, All flattens that into one numbered row, and Badge paints a
 * single sprite. The menu uses a sprite's index as the value of its eJISSEKI_LIST, so the order of
 * the kinds and of the motifs in them has to match that enum.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>
/// The twenty badges of the achievements. Each kind has its own shape and colour, and a motif that grows with the count
/// on the ribbon.
/// </summary>
sealed class AchievementPictures : IContent
{
    /// <summary>The width of a badge's face.</summary>
    public const float Size = 78;

    /// <summary>
    /// Both have to stand above Kinds: static fields are initialised in the order of the text, and
    /// Kinds reads these two while it is built.
    /// </summary>
    static readonly Figure Seal = Star(43, points: 14, waist: 0.88f), Blossom = Star(42, points: 8, waist: 0.84f).Grown(1);

    /// <summary>
    /// Counts and motifs are paired by position, and Zip stops at the shorter list. A count without
    /// a motif would get no badge and shift the index of each badge after it.
    /// </summary>
    static readonly (int[] Counts, Figure Shape, SlabColors Colors, Action<Painter>[] Motifs)[] Kinds =
    [
        (Menu_JissekiTbl.c_iJissekiTbl_RECIPETYPE, Box(Size, Size, 24), Slabs.Good,
            [Recipe("pancakes"), Recipe("hamburger"), Recipe("pizza"), Recipe("bento_box")]),
        (Menu_JissekiTbl.c_iJissekiTbl_RECIPEGOLD, Seal, Slabs.Gold,
            [p => Medals(p, 1), p => Medals(p, 2), p => Medals(p, 3), p => p.Picture("trophy", 54, y: 4, shadow: true)]),
        (Menu_JissekiTbl.c_iJissekiTbl_RECIPEMAKE, Circle(Size / 2), Slabs.Primary,
            [Cooking("cooking"), Cooking("pot_of_food"), Cooking("steaming_bowl"),
                p => p.At(0, 5, () => Portraits.PaintKelu(p, 56, EyeLook.Starry, MouthLook.Delighted))]),
        (Menu_JissekiTbl.c_iJissekiTbl_COMBITYPE, Blossom, Slabs.Violet,
            [Pair("hamburger", "ice_cream"), Pair("spaghetti", "shortcake"), Pair("sushi", "dango"), Pair("pizza", "shaved_ice"),
                Pair("bento_box", "birthday_cake")]),
        (Menu_JissekiTbl.c_iJissekiTbl_HAKKENCLEAR, Circle(Size / 2), Slabs.Low,
            [Brom(EyeLook.Bright, MouthLook.Smile), Brom(EyeLook.Starry, MouthLook.Delighted),
                Brom(EyeLook.BigHeart, MouthLook.Laugh)]),
    ];

    /// <summary>The badges by their achievements.</summary>
    public static Sprite[] All =>
        [.. Kinds.SelectMany(kind => kind.Counts.Zip(kind.Motifs, (count, motif) => (kind, count, motif)))
            .Select((badge, index) => Badge(index, badge.kind.Shape, badge.kind.Colors, badge.motif, badge.count))];

    /// <summary>
    /// Hands over a function rather than finished sprites, so registering paints nothing by itself.
    /// </summary>
    public void Register(Catalogue catalogue) =>
        catalogue.Asset(_Morvane_Folder.MENU_JISSEKI_ICON_SP + Menu_JissekiMenu.IconSheet, () => All);

    /// <summary>
    /// The canvas is 78 + 26 = 104 wide, which leaves 13 on each side of the face for the lip, the
    /// seal's points and the ribbon, which reaches below the face.
    /// </summary>
    static Sprite Badge(int index, Figure shape, SlabColors colors, Action<Painter> motif, int count) =>
        Painter.Sprite($"Achievement_{index:00}", Size + 26, Size + 26, p =>
        {
            p.Slab(shape, colors, lip: 4).Fill(Circle(31), Color.White.WithAlpha(0.5f));
            // Painted after the pale disc and before the ribbon, so the motif stands out from the
            // face and never hides the count.
            motif(p);
            // The ribbon widens from 42 to 50 at a count of 100, to make room for the third digit.
            p.At(0, -30, () => p.Slab(Pill(count < 100 ? 42 : 50, 22), Slabs.White, lip: 2)
                .Text($"{count}", new TextStyle(19, Palette.TextViolet)));
        }, pixelsPerUnit: 3);

    static Action<Painter> Recipe(string dish) => p =>
        p.Picture("open_book", 58, y: -8, shadow: true).Picture(dish, 46, y: 12, shadow: true);

    static Action<Painter> Cooking(string vessel) => p => p.Picture(vessel, 54, y: 5, shadow: true);

    static Action<Painter> Pair(string main, string side) => p =>
        p.Picture(main, 38, -15, 10, 8, shadow: true).Picture(side, 38, 15, 2, -8, shadow: true);

    static Action<Painter> Brom(EyeLook eyes, MouthLook mouth) => p =>
        p.At(0, 5, () => Portraits.PaintBrom(p, 54, eyes, mouth));

    static void Medals(Painter p, int count)
    {
        for (int medal = 0; medal < count; medal++)
        {
            // The medal's distance from the middle of the row: -1, 0 and 1 for three medals, -0.5
            // and 0.5 for two, 0 for one. Dividing by 2f keeps the halves.
            float side = medal - (count - 1) / 2f;
            // More medals are drawn smaller, at 48, 42 or 36, and the outer ones sit lower and
            // tilt. Three of them stand at x -17, 0 and 17, at heights 2, 5 and 2.
            p.Picture("sports_medal", 54 - 6 * count, 17 * side, 5 - 3 * Math.Abs(side), -10 * side, shadow: true);
        }
    }
}
