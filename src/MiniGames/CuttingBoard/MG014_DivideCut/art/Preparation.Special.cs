/*
 * Prepares the steps that plain cuts can't express: fanning an aubergine, crushing garlic, stoning
 * an avocado and scooping out a yolk. Each method models its parts and clips at once, then adds a
 * row whose lambda builds them under the row's model and, for all but the fan, attaches the script
 * that plays the step. Parts that appear later are built hidden and shown by a clip, which finds
 * them by name. Crush and Stone call Rest to leave food for the next cut; Fan and ScoopYolk don't,
 * so they end a recipe.
 */
using static Kelu.MiniGames.MG014.eMG014_CUT_TYPE;

namespace Kelu.MiniGames.MG014;

// The cuts that belong to one food each.
sealed partial class Preparation
{
    /// <summary>On the screen. Wide enough that a turn may begin at either end of the food.</summary>
    const float TurningRadius = 240;

    /// <summary>
    /// Shared with the painted face of the egg in Pantry, so that the yolk keeps its colour when it
    /// comes out.
    /// </summary>
    public static readonly Color ScoopedYolk = Palette.Yolk.Lighter(0.15f);

    /// <summary>The inside of a skin from which all flesh is gone: dark at the bottom.</summary>
    static readonly (float, Color)[] EmptySkin =
    [
        (0.3f, Palette.Leaf.Darker(0.35f)), (0.85f, Palette.Leaf), (0.93f, Palette.PaleLeaf), (1, Palette.DarkLeaf.Darker(0.4f)),
    ];

    /// <summary>Where the hand waits while it has nothing to hold: out of the picture, also in a close-up.</summary>
    static readonly Vector3 HandAside = new(17, 4, 30);

    /// <summary>Slits half an aubergine up to its shoulder, and spreads it.</summary>
    public Preparation Fan(int count)
    {
        // The stalk points to -z, so all that lies beyond z = -2 stays whole as the shoulder. The
        // other three are angles in degrees.
        const float shoulder = -2, slit = -2.5f, spread = 17, lean = 38;
        var (extent, cuts) = (Extent, EvenCuts(Extent.Min.X, Extent.Max.X, count));
        var top = Morsel.Of(Current.Below(Vector3.UnitZ, shoulder));
        // Each blade turns about its own middle at the shoulder, where it stays attached.
        var blades = Current.Above(Vector3.UnitZ, shoulder).Divided(Vector3.UnitX, cuts)
            .Select(blade => Morsel.Of(blade, new(blade.Bounds.Center.X, 0, shoulder))).ToArray();
        // A blade swings by 2.5 degrees for each cut made at or after its own number. After the 3
        // cuts of a fan of 4, the blades stand at -7.5, -5, -2.5 and 0.
        float Parted(int blade, int cutsMade) => slit * Math.Max(cutsMade - blade, 0);
        var slits = Enumerable.Range(0, count - 1).Select(cut => Clip.Once($"Slit {cut}", 0.2f, Ease.OutBack)).ToArray();
        var fanning = Clip.Once("Fan", 0.6f, Ease.OutBack);
        for (var i = 0; i < count; i++)
        {
            foreach (var (cut, clip) in slits.Index())
            {
                // Starts where the clip of the cut before left the blade, so the slits add up.
                clip.TurnY(PieceName(i), Parted(i, cut), Parted(i, cut + 1));
            }

            // Centred on the middle of the fan: 4 blades end at -25.5, -8.5, 8.5 and 25.5 degrees.
            var spreadOut = new Vector3(0, spread * (i - (count - 1) / 2f), lean);
            fanning.Turn(PieceName(i), new Vector3(0, Parted(i, count - 1), 0), spreadOut);
        }

        MG014_PIECE_DATA[] Blades(SceneObject model, Clip[] clips)
        {
            top.Build(model, "Shoulder");
            Animate(model, clips);
            return AimKnife(InRow(model, blades, cuts, extent), cuts, extent);
        }

        // Two rows from the same morsels. The second builds the blades afresh, and its clip starts
        // from the angles that the last slit left.
        return Add(new(ANIM, model => LastStays(Blades(model, slits))))
            .Add(new(NASU_OPEN, model => SwipeRight(Blades(model, [fanning]), new(extent.Max.X - 1, extent.Max.Y, 2))));
    }

    /// <summary>Crushes a bulb of garlic, whose papery skin flies off.</summary>
    public Preparation Crush()
    {
        const int scales = 6;
        // Taken before Rest puts the crushed bulb in the place of the whole one, because the
        // height of the knife depends on the uncrushed bulb.
        var (bulb, height) = (Morsel.Of(Current, Vector3.Zero), Extent.Max.Y);
        var flat = _food with { Name = "crushed garlic", Length = 3, Radius = 5.2f, Crown = null, Skin = Palette.Enamel };
        // The flattened food becomes the current one, so the strips that follow cut this shape and
        // not the bulb.
        Rest([Carving.Of(flat)], Posture.Stay);
        var crushed = Morsel.Of(Current, Vector3.Zero);
        var scale = Shape.Ball(1.5f, 0.12f, 0.9f).Paint(Palette.Enamel).Turn(20, 0, 25).Move(3, 0, 0);
        var husk = Morsel.Of(scale.Around(scales), new(0, 2, 0));
        // Bulb and crushed bulb change places at 0.01, when the husk appears too. It is hidden
        // again at 0.38, before the clip ends.
        var crushing = Clip.Once("Crush", 0.4f, Ease.OutQuad)
            .Show("Bulb", true, (0.01f, false)).Show("Crushed", false, (0.01f, true))
            .Squash("Crushed", 0.6f, (0.15f, 1.2f), 1)
            .Show("Husk", false, (0.01f, true), (0.38f, false))
            .Scale("Husk", 1, 2.6f).MoveY("Husk", 0, (0.2f, 3), 0).TurnY("Husk", 0, 40);
        return Add(new(ONION_CRASH, model =>
        {
            crushed.Build(model, "Crushed").Hidden();
            husk.Build(model, "Husk").Hidden();
            Animate(model, crushing);
            model.Add(new scr014_OnionCrash { P_Y_BEAT_START = BoardTop + height + 2, HOUCHOU_ANGLE = new(0, 320, 68) });
            return [Piece(bulb.Build(model, "Bulb"), HandAside)];
        }));
    }

    /// <summary>Opens an avocado, takes out its stone and scoops out the flesh.</summary>
    public Preparation Stone(Food inside)
    {
        const float stoneRadius = 2.1f;
        var (level, extent) = (Extent.Center.Y, Extent);
        var halves = Current.Divided(Vector3.UnitY, level);
        var (lower, upper) = (Morsel.Of(halves[0]), Morsel.Of(halves[1]));
        var middle = new Vector3(0, level, 0.5f);
        var stone = Morsel.Of(Shape.Ball(stoneRadius, stoneRadius, 1.15f * stoneRadius).Paint(Palette.MeatDone), middle);
        // The pit is built as a child of the shell, so its place is taken relative to the shell's.
        var pit = Morsel.Of(Dimple(stoneRadius, 1.15f * stoneRadius, Palette.Butter), middle - lower.Place);
        var empty = Morsel.Of(halves[0].Peeled(_food with { Face = EmptySkin }));
        var scooped = halves[0].Peeled(inside);
        var flesh = Morsel.Of(scooped);
        // The flesh comes to rest upside down. Its clip must end in the same pose, hence the half
        // turn and the move to landing.Place below.
        var landing = Rest([scooped], new(0, 0, 180), flesh.Place);
        var popping = Clip.Once("Pop", 0.7f)
            .Show("Flesh", false, (0.01f, true)).TurnZ("Flesh", 0, (0.1f, 0), (0.55f, 180), 180)
            .Move("Flesh", Vector3.Zero, (0.3f, new Vector3(0, 9, 0), Ease.OutQuad),
                (0.6f, landing.Place - flesh.Place, Ease.InQuad))
            .Show("Empty", false, (0.01f, true)).Show("Pit", true, (0.01f, false))
            .MoveX("Shell", 0, (0.1f, 0), (0.5f, 50, Ease.InQuad));
        return Add(new(AVOCADO, model =>
        {
            // Pit and empty skin hang on the shell and fly off with it, while the flesh belongs to
            // the model and stays behind.
            var shell = lower.Build(model, "Shell");
            pit.Build(shell, "Pit");

            // Just outside the half with its flesh.
            empty.Build(shell, "Empty").At(0, 0.06f, 0).Scaled(1.01f).Hidden();
            flesh.Build(model, "Flesh").Hidden();
            Animate(model, popping);
            // Heights in the model count from the top of the board, so BoardTop is added for the
            // script. The beat starts stoneRadius + 2 = 4.1 above where it ends.
            model.Add(new scr014_AvocadoCut
            {
                p_UnderObj = shell,
                p_SkinObj = upper.Build(model, "Lid"),
                p_SeedObj = stone.Build(model, "Stone"),
                p_SkinToolData = Spoon(level, extent.Extents * 0.8f),
                TOUCH_CHECK_R = TurningRadius,
                P_X_FIRST_HOUCHOU_END = -extent.Max.X - 1.5f,
                P_X_FIRST_ROLL_AFTER = -extent.Max.X - 6,
                P_Y_FIRST_HOUCHOU_END = BoardTop + level,
                P_Y_BEAT_START = BoardTop + level + stoneRadius + KnifeLift + 2,
                P_Y_BEAT_END = BoardTop + level + KnifeLift,
            });
            return [Piece(shell, HandAside)];
        }));
    }

    /// <summary>Scoops the yolk out of half an egg that lies face up.</summary>
    public Preparation ScoopYolk()
    {
        var (white, extent) = (Morsel.Of(Current), Extent);
        var (size, middle) = (extent.Extents * 0.57f, new Vector3(0, extent.Max.Y, 0));
        // Makes a low cap of 0.35 above the rim and a deep bowl as round as the yolk is wide below
        // it.
        var dome = Shape.Ball(size.X, 1, size.Z).Deform(point => point.WithY(point.Y * (point.Y > 0 ? 0.35f : size.X)));
        var yolk = Morsel.Of(dome.Paint(ScoopedYolk), middle);
        // A little smaller than the yolk, which hides it until it pops out. At 0.57 * 0.98 = 0.56
        // of the half's extents it still covers the painted yolk, which ends at 0.55.
        var hollow = Morsel.Of(Dimple(size.X * 0.98f, size.Z * 0.98f, Palette.EggCream), middle);
        // An offset from the yolk's place. Turned over, the yolk lies on its cap, so its rim must
        // end 0.35 above the board.
        var beside = new Vector3(-9, 0.35f - middle.Y, 1);
        var popping = Clip.Once("Pop", 0.7f)
            .Move("Yolk", Vector3.Zero, (0.28f, new Vector3(-4, 7, 0), Ease.OutQuad), (0.55f, beside, Ease.InQuad))
            .TurnZ("Yolk", 0, (0.5f, 180)).Squash("Yolk", 1, (0.53f, 1), (0.6f, 0.75f), 1);
        return Add(new(KIMITORI, model =>
        {
            var half = white.Build(model, "White");
            hollow.Build(model, "Hollow");
            var scooped = yolk.Build(model, "Yolk");
            Animate(model, popping);
            var spoon = Spoon(middle.Y, extent.Extents);
            model.Add(new scr014_Kimitori { p_UnderObj = scooped, p_SkinToolData = spoon, TOUCH_CHECK_R = TurningRadius });
            return [Piece(half, HandAside)];
        }, CloseUp));
    }

    /// <summary>A hollow, painted: shaded on the side away from the light.</summary>
    static Shape Dimple(float x, float z, Color color) => Shape.Lathe(24, (1, 0.03f), (0.88f, 0.05f), (0.5f, 0.05f), (0, 0.05f))
        .Paint(point => color.Darker(0.12f + 0.3f * point.WithY(0).LengthSquared() * (0.6f - 0.5f * point.Z))).Scale(x, 1, z);

    /// <summary>A spoon in a hand. Its first animation goes around an oval, the second around one of half the size.</summary>
    static SceneObject Spoon(float height, Vector3 oval) => SceneObject.Template(() =>
    {
        // Starts on the player's right, is nearest to the player at time 0.25 and is back at time
        // 1. The height of the oval plays no part, as y stays 0.
        Clip Round(string name, float share) => Clip.Once(name).Computed((pose, time) =>
            pose.Move("Spoon", new Vector3(-Maths.Cos(360 * time), 0, Maths.Sin(360 * time)) * oval * share));
        var tool = new SceneObject("Scoop");
        var spoon = Tools.Spoon.Build(tool).At(0, height + 0.5f, 0).Turned(-24, -25, 0).AsMover();
        // The clips move the part of this name.
        spoon.Name = "Spoon";
        PlayerHand.Gripping(spoon, Tools.Spoon);
        Animate(tool, Round("Wide", 1), Round("Small", 0.5f));
        return tool;
    });

    /// <summary>
    /// Gives the last blade its present place as its goal, so that it doesn't move when the cut is
    /// done.
    /// </summary>
    static MG014_PIECE_DATA[] LastStays(MG014_PIECE_DATA[] pieces)
    {
        pieces[^1].m_vec3Pos = pieces[^1].m_objPiece.LocalPosition;
        return pieces;
    }

    /// <summary>
    /// The swipe is read from the first piece alone, so only that one gets a start, an angle of 0
    /// and a hand out of the way.
    /// </summary>
    static MG014_PIECE_DATA[] SwipeRight(MG014_PIECE_DATA[] pieces, Vector3 from)
    {
        (pieces[0].m_vec3CutPos, pieces[0].m_fCommandR, pieces[0].m_vec3PosHand) = (from, 0, HandAside);
        return pieces;
    }
}
