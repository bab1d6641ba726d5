using static Kelu.MiniGames.MG014.eMG014_CUT_TYPE;

namespace Kelu.MiniGames.MG014;

// The plain cuts. The knife always works from the player's right, which is −x.
sealed partial class Preparation
{
    const float Crumb = 0.45f;

    /// <summary>Takes off the stalk end.</summary>
    public Preparation Trim(float end, Vector3 then)
    {
        var parts = Current.Divided(Vector3.UnitX, -end * halfLength);
        return Trim([parts[0]], parts[1], [-end * halfLength], then);
    }

    /// <summary>Takes off the stalk end, turns the food round and takes off the other.</summary>
    public Preparation Trim(float end, float otherEnd, Vector3 then)
    {
        var parts = Current.Divided(Vector3.UnitX, -end * halfLength, otherEnd * halfLength);
        return Trim([parts[0], parts[2]], parts[1], [-end * halfLength, -otherEnd * halfLength], then);
    }

    /// <summary>Cuts the food into lengths, and keeps the last.</summary>
    public Preparation Portion(float[] shares, Vector3 then)
    {
        var (extent, cuts) = (Extent, Array.ConvertAll(shares, share => share * halfLength));
        var parts = Current.Divided(Vector3.UnitX, cuts);
        var morsels = Model(parts);
        var landing = Rest([parts[^1]], then, morsels[^1].Place);
        return Add(new(TATEGIRI_LAST_ANIM, model =>
        {
            var pieces = InRow(model, morsels, cuts, extent);
            pieces[^1] = Piece(pieces[^1].m_objPiece, Vector3.Zero, landing);
            return AimKnife(pieces, cuts, extent);
        }));
    }

    /// <summary>Slices by strokes, which topple like dominoes. Only as a food's last cut.</summary>
    public Preparation Slices(int count) => Slice(TATEGIRI, count);

    /// <summary>The same by taps.</summary>
    public Preparation Rounds(int count) => Slice(TAP, count);

    /// <summary>Cuts strips that stay side by side, and turns them across the knife.</summary>
    public Preparation Strips(int count)
    {
        var (extent, cuts) = (Extent, EvenCuts(Extent.Min.X, Extent.Max.X, count));
        var strips = Current.Divided(Vector3.UnitX, cuts);
        var morsels = Model(strips);
        var landing = Rest([.. strips.Select((strip, i) => strip.Moved(new(-_gap * (count - 1 - i), 0, 0)))], Posture.Across);
        return Add(new(TATEGIRI, model => InRow(model, morsels, cuts, extent, landing with { Height = 1.5f })));
    }

    /// <summary>Chops strips into small dice, by taps.</summary>
    public Preparation Mince(int count, bool finely = false) => Add(Dice(count, layer: 2) with { ThinsOut = finely });

    /// <summary>Cuts strips into large dice, by strokes.</summary>
    public Preparation Chunks(int count) => Add(Dice(count, layer: 3.4f) with { ByStrokes = true });

    /// <summary>Cuts a half that lies face down, its axis towards the player, into wedges.</summary>
    public Preparation Wedges()
    {
        // Thinner ones lie on top of one another in the bowl, and look like two.
        const int Count = 4;
        Vector3 Onwards(int cut) => new(Maths.Sin(cut * 180f / Count), Maths.Cos(cut * 180f / Count), 0);
        Carving After(int cut) => cut == 0 ? Current : Current.Above(Onwards(cut), 0);
        var morsels = Model(Enumerable.Range(0, Count)
            .Select(i => i == Count - 1 ? After(i) : After(i).Below(Onwards(i + 1), 0)));
        var (radius, hand) = (Extent.Size.Y, HandBeside(Extent.Max.X - 2, Extent));
        _gap = 1.1f;
        return Add(new(KUSHIGIRI, model =>
            [.. morsels.Select((wedge, i) => Piece(wedge.Build(model, PieceName(i)), hand, new() { Height = radius }))],
            FromFront));
    }

    /// <summary>Splits the food down the middle. Both halves roll open, and one of them stays.</summary>
    public Preparation Halve(Vector3 then)
    {
        var (extent, middle) = (Extent, Extent.Center.X);
        var halves = Current.Divided(Vector3.UnitX, middle);
        var morsels = Model(halves);
        var opening = Clip.Once("Open", 1.05f);
        RollOpen(opening, 0, halves[0].Bounds, side: -1);
        RollOpen(opening, 1, halves[1].Bounds, side: 1);
        var landing = Rest([halves[1]], then, morsels[1].Place);
        return Add(new(ANIM, model =>
        {
            Animate(model, opening);
            return AimKnife(
            [
                Piece(morsels[0].Build(model, PieceName(0)), HandBeside(extent.Max.X - 3, extent)),
                Piece(morsels[1].Build(model, PieceName(1)), Vector3.Zero, landing),
            ], [middle], extent);
        }));
    }

    /// <summary>Has the skin rubbed off, in four patches.</summary>
    public Preparation Peel(Food inside)
    {
        var middle = Extent.Center;
        var skin = Current.Hollowed().Moved(-middle).Scaled(1.025f).Moved(middle);
        var patches = skin.Divided(Vector3.UnitX, 0).SelectMany(side => side.Divided(Vector3.UnitZ, 0))
            .Select(patch => Morsel.Of(patch.Hollowed(), middle)).ToArray();
        _parts = [Current.Peeled(inside)];
        var flesh = Morsel.Of(Current);
        return Add(new(KAWAMUKI, model =>
        {
            flesh.Build(model, "Flesh");
            return [.. patches.Select((patch, i) => Piece(patch.Build(model, PieceName(i)), Vector3.Zero))];
        }, CloseUp));
    }

    static Morsel[] Model(IEnumerable<Carving> parts) => [.. parts.Select(part => Morsel.Of(part))];

    static MG014_PIECE_DATA[] InRow(SceneObject model, Morsel[] morsels, float[] cuts, Bounds food, Landing landing = default) =>
    [
        .. morsels.Select((morsel, i) =>
            Piece(morsel.Build(model, PieceName(i)), HandBeside(cuts[Math.Min(i, cuts.Length - 1)], food), landing)),
    ];

    /// <summary>For pieces whose colliders don't tell where the cut is.</summary>
    static MG014_PIECE_DATA[] AimKnife(MG014_PIECE_DATA[] pieces, float[] cuts, Bounds food)
    {
        foreach (var (piece, cut) in pieces.Zip(cuts))
        {
            piece.m_vec3CutPos = new(cut, BoardTop + food.Max.Y + KnifeLift, -0.5f);
        }

        return pieces;
    }

    static void RollOpen(Clip clip, int number, Bounds half, int side)
    {
        var open = new Vector3(side * (half.Size.Y / 2 + 0.5f) - half.Center.X, half.Size.X / 2 - half.Center.Y, 0);
        clip.TurnZ(PieceName(number), 0, (0.22f, -102 * side, Ease.InQuad), (0.36f, -84 * side), (0.5f, -90 * side), -90 * side);
        if (side > 0)
        {
            clip.Move(PieceName(number), Vector3.Zero, (0.22f, open), open);
            return;
        }

        clip.Move(PieceName(number), Vector3.Zero, (0.22f, open), (0.7f, open),
            (1.05f, open + new Vector3(-50, 12, 0), Ease.InQuad));
    }

    Preparation Trim(Carving[] ends, Carving rest, float[] cuts, Vector3 then)
    {
        var (extent, morsels) = (Extent, Model([.. ends, rest]));
        var landing = Rest([rest], then, morsels[^1].Place);
        return Add(new(KIRIOTOSI, model =>
        {
            var pieces = InRow(model, morsels, cuts, extent, new(Vector3.Zero, Posture.StayTurned, HopHeight));
            pieces[^1] = Piece(pieces[^1].m_objPiece, Vector3.Zero, landing);
            return pieces;
        }));
    }

    Preparation Slice(eMG014_CUT_TYPE type, int count)
    {
        var (extent, cuts) = (Extent, EvenCuts(Extent.Min.X, Extent.Max.X, count));
        var morsels = Model(Current.Divided(Vector3.UnitX, cuts));
        return Add(new(type, model => InRow(model, morsels, cuts, extent)));
    }

    Row Dice(int count, float layer)
    {
        var (extent, cuts) = (Extent, EvenCuts(Extent.Min.X, Extent.Max.X, count));
        var layers = EvenCuts(0, extent.Max.Y, Math.Max((int)(extent.Max.Y / layer), 1));
        var slabs = _parts.SelectMany(strip => strip.Divided(Vector3.UnitY, layers))
            .Select(stick => stick.Divided(Vector3.UnitX, cuts)).ToList();

        // The knife is placed by a piece's first part, which must therefore reach the cut.
        var dice = Enumerable.Range(0, count)
            .Select(i => Model(slabs.Select(slab => slab[i]).Where(IsWorthKeeping).OrderByDescending(die => die.Bounds.Max.X)))
            .ToArray();
        return new(MIJINGIRI, model => [.. dice.Select((parts, i) =>
        {
            var piece = model.AddChild(PieceName(i));
            Array.ForEach(parts, die => die.Build(piece, "Die"));
            return Piece(piece, HandBeside(cuts[Math.Min(i, count - 2)], extent), new() { Height = BoardTop + extent.Max.Y });
        })]);
    }

    static bool IsWorthKeeping(Carving die) =>
        !die.IsEmpty && Math.Min(die.Bounds.Size.X, Math.Min(die.Bounds.Size.Y, die.Bounds.Size.Z)) > Crumb;
}
