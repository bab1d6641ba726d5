namespace Kelu.MiniGames.MG017;

/// <summary>Behind the board gathers what was halved, the way its recipe needs it. Each dish has room for all cuts.</summary>
static class Platter
{
    const int Room = MG017_DivideCut.CLEAR_MAX, Sticks = 5;

    /// <summary>The trays are tipped, so that all is seen.</summary>
    const float Slope = 25;
    const float SkewerSize = 0.42f, SkewersApart = 2.8f, PieceLength = 3.3f * SkewerSize;

    static readonly Func<SceneObject, SceneObject>[] ForSkewers =
        [SkewerPieces.Leek, SkewerPieces.Pepper, SkewerPieces.Chicken];

    /// <param name="foods">The variant's, in the order of their coming.</param>
    public static Gathering Build(SceneObject parent, SceneObject[] foods, int variant) => variant switch
    {
        0 => Skewers(Tray(parent, 15.5f, 9)),
        1 => Wreath(Tools.Plate.Build(parent, Palette.Rose).At(0, 1.8f, 0).Turned(5, 0, 0).Scaled(0.6f), foods),
        _ => Rows(Tray(parent, 16.5f, 9.4f), foods),
    };

    static SceneObject Tray(SceneObject parent, float width, float depth) =>
        LinedTray.Build(parent, width, depth, Palette.Sky.Lighter(0.45f)).At(0, 1.9f, 0).Turned(Slope, 0, 0);

    /// <summary>Each skewer gets a piece in turn.</summary>
    static Gathering Skewers(SceneObject tray) => Detail.ShownAt(SkewerSize, () =>
    {
        for (int i = 0; i < Sticks; i++)
        {
            tray.Part("Stick", Materials.Clay, static () => SkewerPieces.Stick(3)).At(Place(i, 3.2f)).Scaled(0.4f);
        }

        return Gathering.In(tray, Enumerable.Range(0, Room).Select(i =>
            ForSkewers[i * ForSkewers.Length / Room](tray).At(Place(i, PieceLength * (i / Sticks - 1.2f))).Scaled(SkewerSize)));
    });

    static Vector3 Place(int number, float z) => new(SkewersApart * (Sticks / 2 - number % Sticks), 2, z);

    /// <summary>Orange halves around cream with strawberries.</summary>
    static Gathering Wreath(SceneObject plate, SceneObject[] foods)
    {
        plate.Part("Cream", Materials.Clay, static () => Foods.CreamDollop(Garnish.Cream).Scale(1.7f, 0.9f, 1.7f)).At(0, 1, 0);
        return Gathering.In(plate, Enumerable.Range(0, Room).Select(i =>
        {
            bool isOuter = i < Room / 2;
            var place = new Vector2(isOuter ? 7.2f : 3.4f - 2.2f * (i % 2), 0).Rotated(720f * i / Room);
            return Half(plate, foods[isOuter ? 0 : 1], new(place.X, isOuter ? 2.4f : 3.6f + i % 2, place.Y), 0.74f);
        }));
    }

    /// <summary>A row of each food.</summary>
    static Gathering Rows(SceneObject tray, SceneObject[] foods)
    {
        int ofEach = Room / foods.Length;
        return Gathering.In(tray, Enumerable.Range(0, Room).Select(i => Half(tray, foods[i / ofEach],
            new(2.8f * (foods.Length / 2 - i / ofEach), 1.6f, 1.8f * (i % ofEach - 1.3f)), 0.42f)));
    }

    /// <summary>One that shows its cut face.</summary>
    static SceneObject Half(SceneObject parent, SceneObject food, Vector3 place, float size)
    {
        var half = parent.AddChild("Half", place).Turned(20, 0, 0).Scaled(size);
        var model = food.Get<MG017_DivideCut_Ingred>()!.p_DividePart[0].Copy(half);
        // A long one stands in the tray, or its cut face would seem to hang above it.
        var bounds = model.Get<MeshRenderer>()!.Mesh!.Bounds.Size;
        model.At(0, -Math.Max(bounds.X - bounds.Y, 0), 0).Turned(0, 0, -90);
        return half;
    }
}
