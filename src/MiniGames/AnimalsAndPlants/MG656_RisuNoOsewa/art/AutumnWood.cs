/*
 * Paints the wood in two layers: Ground is one picture with sky, hills, trees and trunks, while
 * AddHoles sets the entrances as images of their own at a given depth. Both take their places from
 * SquirrelHole, as the squirrels do, so trunks, entrances and squirrels move together when it
 * changes. Within a picture the order of calls counts, because later shapes cover earlier ones.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG656;

/// <summary>The wood, and the nine entrances in its three old trees.</summary>
static class AutumnWood
{
    static readonly Outdoors Autumn = Outdoors.Day with
    {
        Zenith = Palette.Rgb(0xBFE6F2), Horizon = Palette.Rgb(0xFFF3D2), Grass = Palette.Rgb(0xC6DD88),
        Leaf = Palette.Rgb(0xF7C268), Needles = Palette.Rgb(0x8CC9A0),
    };

    static readonly Color Bark = Palette.Rgb(0xD2B4A0), Wood = Palette.Rgb(0xE9B98A), Dark = Palette.Rgb(0x5B3A4A);

    /// <summary>
    /// Indexed by the number of a HOLE_TYPE, so the order must follow that enum. The first entry
    /// only fills index 0.
    /// </summary>
    static readonly Color[] Colors = [default, Palette.Rgb(0x5DB5E8), Palette.Rgb(0x6FC46B), Palette.Rgb(0xF0586A)];

    public static Sprite Ground => FlatStage.Ground("AutumnWood", p =>
    {
        Autumn.Sky(p).Cloud(p, -130, 150, 0.8f).Cloud(p, 130, 60, 0.6f).Cloud(p, 560, 170)
            .Hill(p, Oval(1300, 420).At(-420, -230), far: 0.7f).Hill(p, Oval(1300, 400).At(460, -240), far: 0.6f);
        // Seventeen trees, 90 apart, from x = -720 to 720. The remainders vary them without
        // chance: i = 5 gives a fir at x = -270, y = -124 with far = 0.44.
        for (int i = 0; i < 17; i++)
        {
            float x = -720 + 90 * i, far = 0.6f - i % 3 * 0.08f;
            if (i % 4 == 1) Autumn.Fir(p, x, -112 - i % 2 * 12, 0.85f, far);
            else Autumn.Tree(p, x, -108 - i % 2 * 14, 0.9f + i % 4 * 0.09f, i, far);
        }
        Autumn.Hill(p, Oval(2400, 420).At(0, -400));
        // Strews tufts and leaves without chance. The remainder keeps y between -214 and -303: i =
        // 1 gives -251, i = 2 gives -288, i = 3 gives -235. Every third is a tuft.
        for (int i = 0; i < 40; i++)
        {
            float x = -740 + 37.3f * i, y = -214 - i * 37 % 90;
            if (i % 3 == 0) Autumn.Tuft(p, x, y);
            else p.Clay(Oval(8, 16).Turned(67 * i).At(x, y), i % 2 == 0 ? Palette.Rgb(0xF2A23C) : Palette.Rgb(0xE8795A));
        }
        // Comes after the meadow, so the trunks stand in front of it. A trunk is centred on hole 0
        // of its tree.
        for (int tree = 0; tree < SquirrelHole.Trees; tree++) Trunk(p, SquirrelHole.PlaceOf(tree, 0).X, tree);
        Autumn.Toadstool(p, -130, -300, 0.8f).Toadstool(p, -108, -308, 0.5f).Toadstool(p, 134, -304, 0.7f)
            .Bush(p, 440, -306, 1.2f);
    });

    public static void AddHoles(SceneObject root, float depth)
    {
        var holes = Ui.Group(root, "Holes", z: depth);
        for (int tree = 0; tree < SquirrelHole.Trees; tree++)
        {
            for (int hole = 0; hole < SquirrelHole.I_MAX_HOLE; hole++)
            {
                var place = SquirrelHole.PlaceOf(tree, hole);
                Ui.Image(holes, Entrance(SquirrelHole.TypeOf(hole)), place.X, place.Y);
            }
        }
    }

    static void Trunk(Painter p, float x, int kind) => p.At(x, 0, () =>
    {
        var trunk = Curve(
            "M-118 -330 Q-84 -306 -80 -230 Q-76 -60 -84 120 Q-90 260 -120 340 "
            + "L120 340 Q88 260 82 120 Q76 -60 82 -230 Q86 -306 124 -330Z");
        p.Soft(Oval(290, 44).At(10, -318), Autumn.Grass.Darker(0.7f).WithAlpha(0.5f), blur: 8);
        p.Fill(trunk, (Bark.Lighter(0.14f), Bark)).Shine(trunk, 0.5f, inset: 6);
        p.Inside(trunk, () =>
        {
            // The shade reaches past the right edge of the bark; Inside cuts it off there.
            p.Soft(Box(46, 700).At(74, 0), Bark.Darker(0.45f).WithAlpha(0.35f), blur: 16);
            for (int i = 0; i < 12; i++)
            {
                float side = i % 2 == 0 ? -1 : 1;
                // Cracks climb in steps of 56, left and right by turns, 45 to 66 from the middle:
                // i = 3 lies at x = 49, y = -122.
                var crack = Curve("M0 -28 Q6 0 0 30").At(side * (66 - i * 13 % 22), -290 + 56 * i);
                p.Pen(crack, Bark.Darker(0.35f).WithAlpha(0.5f), 4);
            }
        });
        Leaves(p, kind);
    });

    /// <summary>The crown begins above the picture; some twigs hang into it.</summary>
    static void Leaves(Painter p, int kind)
    {
        // Each tree is redder than the one before: tree 0 keeps the leaf colour, tree 1 goes 40 %
        // of the way, tree 2 goes 80 %.
        var leaf = Color.Lerp(Autumn.Leaf, Palette.Rgb(0xF08A5A), kind * 0.4f);
        var crown = Circle(70).At(-110, 352) + Circle(78).At(0, 366) + Circle(70).At(112, 350);
        p.Soft(crown.At(0, -8), Bark.Darker(0.7f).WithAlpha(0.35f), blur: 7).Clay(crown, leaf, shine: 0.3f);
    }

    static Sprite Entrance(HOLE_TYPE type) => Painter.Sprite("SquirrelEntrance", 200, 220, p =>
    {
        var color = Colors[(int)type];
        if (type == HOLE_TYPE.RED) House(p, color);
        else Doorway(p, color);
        var ledge = Box(142, 20, 9).At(0, -50);
        p.Shadow(ledge, drop: 5, blur: 4, strength: 0.3f).Clay(ledge, type == HOLE_TYPE.RED ? color : Wood);
        // The sign is only paint. The points come from SquirrelHole.Rate, so the two must be
        // changed together.
        if (type == HOLE_TYPE.RED) p.Text("×2", TextStyles.On(Slabs.Good, 34), 0, -50);
    }, type, pixelsPerUnit: 2);

    static void Doorway(Painter p, Color color)
    {
        var hole = Oval(112, 116).At(0, 4);
        p.Shadow(hole.Grown(9), drop: 4, blur: 5, strength: 0.3f).Clay(hole.Grown(9), color)
            .Fill(hole, (Dark, Dark.Lighter(0.18f))).Sunk(hole, depth: 6, strength: 0.4f);
        // Eight dots, 45 degrees apart. Each is turned about the origin first and only then moved
        // up by 4 to the middle of the hole; the other way round the ring would sit askew. A
        // radius of 62 keeps them on the coloured rim.
        for (int i = 0; i < 8; i++) p.Fill(Circle(3).At(0, 62).Turned(45 * i + 22).At(0, 4), Color.White.WithAlpha(0.8f));
    }

    static void House(Painter p, Color color)
    {
        var wall = Box(138, 112, 10).At(0, 0);
        var hole = Box(100, 96, 46).At(0, -4);
        p.Shadow(wall, drop: 5, blur: 6, strength: 0.3f).Clay(wall, Palette.Rgb(0xFFE2B4))
            .Fill(hole, (Dark, Dark.Lighter(0.18f))).Sunk(hole, depth: 6, strength: 0.4f);
        var roof = Polygon((-86, 46), (0, 98), (86, 46), (74, 36), (0, 78), (-74, 36)).Grown(4);
        // The gable is filled before the roof and ends under its beams: its tip at 84 lies between
        // their lower edge at 78 and their upper edge at 98, so no gap shows.
        p.Fill(Polygon((-66, 44), (0, 84), (66, 44)), Palette.Rgb(0xFFE2B4)).Shadow(roof, drop: 4, blur: 4).Clay(roof, color);
    }
}
