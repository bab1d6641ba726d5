namespace Kelu.MiniGames.MG054;

// Where the cutter finds room between the holes.
sealed partial class MG054_DieDrawing
{
    /// <summary>
    /// As a share of its diameter, how near the edge the middle of the cutter can come down without tearing the dough.
    /// </summary>
    const float NearestToEdge = 0.58f;

    /// <summary>How many design units a unit of the kitchen is at a distance of 1.</summary>
    const float DesignUnitsAt1 = 2400;

    /// <summary>In diameters, how far apart shapes are easily stamped.</summary>
    const float Spacing = 1.1f;

    /// <summary>Half the places where the search looks from one edge to the other, across and down.</summary>
    const int HalfColumns = 24, HalfRows = 12;

    readonly List<Vector3> _holes = [];

    /// <summary>How far from the middle of the sheet the cutter can come down.</summary>
    Vector2 Reach => (s_GameData.SheetSize / 2) - new Vector2(NearestToEdge * s_GameData.p_ItemDiv);

    /// <summary>Who clicks near the edge of the dough has the cutter come down just inside it.</summary>
    Vector3 OntoSheet(Vector3 place)
    {
        var most = Reach;
        return new(Math.Clamp(place.X, -most.X, most.X), place.Y, Math.Clamp(place.Z, -most.Y, most.Y));
    }

    /// <summary>
    /// Lets the cutter come down a little beside where it would spoil the dough for the shapes that are still to come.
    /// </summary>
    Vector3 SparingTheRest(Vector3 place)
    {
        int needed = DIE_DRAWING_PLAY_MAX - s_GoodHoleNum - 1;
        return !HasRoom(place) || ShapesLeftBy(place) >= needed ? place
            : PlacesOnSheet().Where(other => HasRoom(other, Spacing)).OrderBy(other => Vector3.DistanceSquared(other, place))
                .FirstOrDefault(other => ShapesLeftBy(other) >= needed, place);
    }

    /// <summary>How many more shapes find room after a stamp here, one beside the other.</summary>
    int ShapesLeftBy(Vector3 place)
    {
        int before = _holes.Count;
        _holes.Add(place);
        foreach (var other in PlacesOnSheet())
            if (HasRoom(other, Spacing)) _holes.Add(other);

        int left = _holes.Count - before - 1;
        _holes.RemoveRange(before, left + 1);
        return left;
    }

    /// <summary>Whether the cutter is so many diameters away from every hole.</summary>
    bool HasRoom(Vector3 place, float diameters = 1)
    {
        float least = diameters * s_GameData.p_ItemDiv;
        return _holes.TrueForAll(hole => Vector3.DistanceSquared(hole, place.WithY(hole.Y)) > least * least);
    }

    /// <summary>
    /// One of the places that the hints mark or, if stamps between these have used them up, any other; or null.
    /// </summary>
    Vector3? FreePlace()
    {
        foreach (float spacing in (float[])[Spacing, 1])
            foreach (var place in HintedPlaces().Concat(PlacesOnSheet()))
                if (HasRoom(place, spacing)) return place;

        return null;
    }

    IEnumerable<Vector3> PlacesOnSheet()
    {
        var step = Reach / new Vector2(HalfColumns, HalfRows);
        for (int row = -HalfRows; row <= HalfRows; row++)
            for (int column = -HalfColumns; column <= HalfColumns; column++)
                yield return new(step.X * column, 0, step.Y * row);
    }

    IEnumerable<Vector3> HintedPlaces()
    {
        float unit = BASE_CAMERA_DATA[_variant].m_fDistance / DesignUnitsAt1;
        for (int i = 0; i < DIE_DRAWING_YAJI_MAX; i++)
        {
            var (row, column) = Math.DivRem(i, DIE_DRAWING_YAJI_X_LINE_MAX);
            float across = FirstArrowOffset + DIV_X_DIE_DRAWING_YAJI * (column - (DIE_DRAWING_YAJI_X_LINE_MAX - 1) / 2f);
            float up = DIV_Y_DIE_DRAWING_YAJI_CENTER + DIV_Y_DIE_DRAWING_YAJI * (row - 0.5f);
            yield return unit * new Vector3(across, 0, -up);
        }
    }
}
