namespace Kelu.MiniGames.MG031;

/// <summary>
/// A piece of salmon on the board, of which the first slices are loose already. They lie aslant, as the knife cuts.
/// </summary>
static class SalmonBlock
{
    public const string Name = "Salmon";
    public const int Slices = 5;

    /// <summary>How far the knife leans, in degrees.</summary>
    const float Lean = 32;

    /// <summary>Where the knife first meets the board.</summary>
    const float FirstCut = 5.5f, LeftEnd = 7.4f;

    static readonly Vector3 Across = new(Maths.Cos(Lean), Maths.Sin(Lean), 0);

    static readonly Carving[] Pieces = Cut();

    public static SceneObject Build()
    {
        var block = new SceneObject(Name);
        for (int i = 0; i < Slices; i++)
            block.AddChild(MG031_CutFish_IncNo.PieceName(Name, i)).Showing(Pieces[i].ToMesh(), Pieces[i].Material);
        block.AddChild("Rest").Showing(Pieces[Slices].ToMesh(), Pieces[Slices].Material);
        return block;
    }

    /// <summary>Where a slice would have to be to look like the piece that it was.</summary>
    public static SceneObject PlaceIn(SceneObject piece, int number)
    {
        var (bounds, back) = (LaidFlat(number).Bounds, Rotations.Euler(0, 0, 270 - Lean).Inverted);
        var place = piece.AddChild("Place", back * bounds.Center.WithY(bounds.Min.Y));
        place.LocalRotation = back;
        return place;
    }

    /// <summary>A slice that lies flat, with the face up where it was cut off.</summary>
    public static SceneObject BuildSlice(SceneObject parent, int number)
    {
        var slice = LaidFlat(number).Grounded();
        return parent.AddChild("Slice").Showing(slice.ToMesh(), slice.Material);
    }

    static Carving LaidFlat(int number) => Pieces[number].Turned(0, 0, 270 - Lean);

    /// <summary>From the player's left to the right.</summary>
    static Carving[] Cut()
    {
        float[] levels = [.. Enumerable.Range(0, Slices).Select(i => (FirstCut - Slices + 1 + i) * Across.X)];
        var whole = Meats.Salmon.Grounded();
        var pieces = whole.Moved(new(LeftEnd - whole.Bounds.Max.X, 0, 0)).Divided(Across, levels);
        Array.Reverse(pieces);
        return pieces;
    }
}
