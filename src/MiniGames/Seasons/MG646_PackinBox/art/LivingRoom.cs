using static Kelu.Game.FlatStage;
using Present = Kelu.Art.GiftBox;

namespace Kelu.MiniGames.MG646;

/// <summary>The table at which Dad's present is packed, seen from above, with a felt mat at each side for the pieces.</summary>
static class LivingRoom
{
    public const float Pitch = 62;

    const float FloorY = -13, TableHalf = 18.3f, TableBack = -10.4f, TableDepth = 40, TopThickness = 1.6f;

    static readonly Color Oak = Palette.Rgb(0xE79A5C), Felt = Palette.Rgb(0x3F8F97), Boards = Palette.Rgb(0x8F86CF),
        Carpet = Palette.Rgb(0xF28A7E);

    public static void Build(SceneObject place)
    {
        place.Part("Floor", Materials.Clay.Patterned(Patterns.Boards, Boards), static () =>
            Shape.Ground(110, 80, cells: 8).MapFromAbove(26)).At(0, FloorY, 0).WithoutShadow();
        place.Part("Carpet", Materials.Clay, static () => Shape.Cylinder(27, 0.3f, 0.1f).Paint(Carpet)
            .Add(Shape.Cylinder(25, 0.36f, 0.1f).Paint(Carpet.Lighter(0.55f))).Add(Shape.Cylinder(24, 0.42f, 0.1f).Paint(Carpet)))
            .At(0, FloorY, -2).WithoutShadow();
        place.Part("Table", Materials.Clay.Patterned(Patterns.Boards, Oak), static () =>
            Shape.Extrude(Outline.Rectangle(2 * TableHalf, TableDepth, 3), TopThickness, 0.7f).MapFromAbove(19))
            .At(0, -TopThickness / 2, TableBack + TableDepth / 2).WithoutShadow();
        foreach (int side in (int[])[-1, 1])
            TableMat.Build(place, 8.4f, 22.6f, Felt).At(Under(325 * side, -56, Pitch));
        Presents(place);
    }

    static void Presents(SceneObject place)
    {
        float side = MiniGameStage.RoomAtSides;
        place.Part("Presents", Materials.Clay, static () => Present.Wrapped(Palette.Sky, Palette.Sunshine)
            .Add(Present.Wrapped(Palette.Sunshine, Palette.Cherry).Scale(0.72f).Turn(0, 24, 0).Move(9.5f, 0, 2)))
            .At(float.Lerp(13, 18, side), FloorY, -17).WithoutShadow();
    }
}
