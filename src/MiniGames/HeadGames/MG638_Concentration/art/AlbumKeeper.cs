/*
 * Builds the two onlookers and passes on to them what happens in the game. Build places them on
 * the shelf of the study; the hedgehog is left out where the stage has no room at its sides, so
 * each reaction checks for him first. The game turns their eyes to the cards through Watch, while
 * Rejoice and Wonder give both a gesture and a mood. The sprites are painted back to front, with y
 * growing upwards.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG638;

/// <summary>
/// The old mole, who can't find his photographs without help, and a hedgehog, who puts them into the album where the window
/// leaves room for him.
/// </summary>
sealed class AlbumKeeper : Component
{
    static readonly Color Velvet = Palette.Rgb(0x7C6A9C), Spines = Palette.Rgb(0x9A6B54);

    LivingFigure _mole = null!;
    LivingFigure? _hedgehog;

    public static AlbumKeeper Build(SceneObject parent)
    {
        var keeper = Ui.Group(parent, "Keeper", z: 350);
        var mole = LivingFigure.Build(
            keeper, "Mole", MolesBody, height: 62, MolesHead, neck: new(0, 64), face: new(0, 32), faceSize: 1.05f);
        // The same x as the game's BOARD_POS, so that the raised arms end at the sign. If one
        // moves, the other has to follow.
        mole.Object.LocalPosition = new(-330, Study.Shelf, 0);
        LivingFigure? hedgehog = null;
        if (MiniGameStage.HasRoomAtSides)
        {
            hedgehog = LivingFigure.Build(
                keeper, "Hedgehog", HedgehogsBody, height: 40, HedgehogsHead, neck: new(0, 66), face: new(0, 22))
                .WithNose(Palette.Cocoa.Darker(0.4f));
            hedgehog.Object.LocalPosition = new(492, Study.Shelf, 0);
        }
        return keeper.Add(new AlbumKeeper { _mole = mole, _hedgehog = hedgehog });
    }

    /// <summary>
    /// Expects a Position, as the game passes for the card centre, and not a LocalPosition.
    /// </summary>
    public void Watch(Vector3 place)
    {
        _mole.Face.LooksAt = place;
        if (_hedgehog != null) _hedgehog.Face.LooksAt = place;
    }

    /// <summary>A pair is found.</summary>
    public void Rejoice()
    {
        _mole.Do(Gesture.Munch, Mood.Laughing, 1.2f);
        if (_hedgehog != null) _hedgehog.Do(Gesture.Cheer, Mood.Proud, 1.2f);
    }

    /// <summary>That was somebody else.</summary>
    public void Wonder()
    {
        _mole.Do(Gesture.Refuse, Mood.Surprised, 1.3f);
        if (_hedgehog != null) _hedgehog.Do(Gesture.Startle, Mood.Surprised, 1.3f);
    }

    /// <summary>Both arms reach up to the sign.</summary>
    static Sprite MolesBody => Painter.Sprite("MolesBody", 200, 230, p =>
    {
        p.Soft(Oval(120, 18).At(4, -60), Palette.Shadow.WithAlpha(0.4f), blur: 5);
        foreach (int side in (int[])[-1, 1])
        {
            // Drawn for the right side and mirrored by side. The dark stroke is 5 wider than the
            // light one over it, which leaves a rim. The shift by (-1, 1) comes after the
            // mirroring, so both arms are lit from the same side.
            var arm = Curve("M34 -8 Q66 20 56 84").Scaled(side, 1);
            p.Pen(arm, Velvet.Darker(0.3f), 25).Pen(arm.At(-1, 1), Velvet, 20);
            p.Clay(Oval(30, 13).At(22 * side, -55), Palette.Rose);
            p.Clay(Oval(30, 27).At(56 * side, 92), Palette.Rose);
            // On the right hand the fingers stand at x 47, 56 and 65, spread evenly over the palm
            // at 56.
            for (int finger = -1; finger <= 1; finger++)
                p.Clay(Oval(9, 17).At(56 * side + 9 * finger, 104), Palette.Rose, shine: 0.2f);
        }
        // The body covers the roots of the arms, so it has to come after them.
        p.Clay(Oval(102, 100).At(0, -12), Velvet);
        var waistcoat = Oval(94, 80).At(0, -18);
        // The shirt front reaches up to y 24, but the waistcoat only to 22, so & cuts it to the
        // waistcoat's outline.
        p.Clay(waistcoat, Palette.Tangerine).Fill(Polygon((-16, 24), (16, 24), (0, -12)) & waistcoat, Palette.Linen);
        for (int button = 0; button < 3; button++) p.Clay(Circle(4).At(0, -18 - 13 * button), Palette.Brass);
    });

    static Sprite MolesHead => Painter.Sprite("MolesHead", 170, 150, p =>
    {
        p.Clay(Oval(106, 88), Velvet);
        foreach (int side in (int[])[-1, 1])
        {
            p.Clay(Circle(8).At(49 * side, 12), Velvet);
            // A radius of 17 around x 17 brings both lenses to the middle, where their rims meet
            // without a bridge. No eyes are painted, as the figure has a Face of its own that can
            // look around.
            var lens = Circle(17).At(17 * side, 2);
            p.Fill(lens, (Color.White, Palette.Glass)).Pen(lens, Palette.Brass.Darker(0.15f), 4.5f);
        }
        p.Clay(Oval(27, 19).At(0, -15), Palette.Rose).Soft(Oval(10, 5).At(-4, -10), Color.White.WithAlpha(0.8f), blur: 1);
        p.Pen(Curve("M-8 44 Q-12 56 -4 60 M0 45 Q0 58 8 60 M7 44 Q12 52 18 53"), Velvet.Lighter(0.35f), 4);
    });

    static Sprite HedgehogsBody => Painter.Sprite("HedgehogsBody", 170, 130, p =>
    {
        p.Soft(Oval(110, 18).At(4, -38), Palette.Shadow.WithAlpha(0.4f), blur: 5);
        // The belly is painted over the spines, which leaves them as a fringe around it.
        p.Clay(Star(58, points: 17, waist: 0.84f).At(0, 4), Spines);
        p.Clay(Oval(66, 74).At(0, -4), Palette.EggCream);
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(26, 12).At(19 * side, -35), Palette.Rose);
        var album = Box(84, 44, 7).At(0, -12);
        p.Slab(album, Slabs.Good, lip: 5).Fill(Box(5, 44).At(0, -12), Slabs.Good.Lip).Fill(Heart(15).At(-20, -11), Color.White);
        // The album ends at x 42 on either side, so paws at 43 lie over its edges. They come last
        // to hold it from the front.
        foreach (int side in (int[])[-1, 1]) p.Clay(Circle(8).At(43 * side, -12), Palette.EggCream);
    });

    static Sprite HedgehogsHead => Painter.Sprite("HedgehogsHead", 170, 150, p =>
    {
        p.Clay(Star(62, points: 19, waist: 0.84f).At(0, 10), Spines);
        foreach (int side in (int[])[-1, 1]) p.Clay(Circle(12).At(37 * side, 25), Palette.EggCream.Darker(0.15f));
        p.Clay(Oval(84, 70).At(0, -4), Palette.EggCream).Cheeks(31, -12);
    });
}
