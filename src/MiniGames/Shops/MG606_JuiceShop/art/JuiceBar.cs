namespace Kelu.MiniGames.MG606;

/// <summary>A juice bar: a belt brings the fruit over the counter's edge to four juicers.</summary>
static class JuiceBar
{
    /// <summary>So many rows find room on the belt.</summary>
    public const int Rows = 4;

    public const float RowsApart = 13;

    const float CounterEdge = 33, BeltHeight = 21.8f, BeltStart = -62, BeltEnd = 36.5f;
    const float FrontRow = 30.5f, FirstColumn = 30, ColumnsApart = 20;

    static readonly ShopLook Look = new(Palette.Rgb(0xFFF3CF), Palette.Leaf, Palette.Rgb(0xD9EEC2));

    /// <param name="behind">How many rows are before it; those that wait to come have <see cref="Rows"/>.</param>
    public static Vector3 PlaceOnBelt(int column, int behind) =>
        new(FirstColumn - ColumnsApart * column, 0, FrontRow - BeltStart - RowsApart * behind - (behind == Rows ? RowsApart : 0));

    public static Vector3 PlaceOfJuicer(int column) => new(FirstColumn - ColumnsApart * column, 0, 45);

    public static Vector3 RimOf(Juicer juicer) => juicer.Object.PointToWorld(new(0, JuicerArt.Rim, 0));

    public static ConveyorBelt Build(SceneObject parent)
    {
        Shop.Build(parent, Look, CounterEdge);
        var belt = ConveyorBelt.Build(parent, 4 * ColumnsApart - 2, BeltEnd - BeltStart, Palette.Mint);
        belt.Object.LocalPosition = new(0, BeltHeight, BeltStart);
        return belt;
    }
}
