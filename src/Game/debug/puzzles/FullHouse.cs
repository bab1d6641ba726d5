/*
 * Furnishes a dining room and seats a visitor with a dish at each table. Build lays floor and
 * wall, lets Hang decorate them, and then goes through the tables with a running number that picks
 * the furniture, the visitor and the dish. Whatever belongs to a table is its child, so moving the
 * table moves the whole group.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>The restaurant at noon, with a guest at every table and Kelu between them.</summary>
static class FullHouse
{
    /// <summary>
    /// The decoration and the lanterns hang 5 in front of this, so they follow when the wall is
    /// moved.
    /// </summary>
    const float WallZ = -42;

    static readonly Color[] Lanterns = [Sunshine, Coral, Mint, Sky, Rose];
    /// <summary>
    /// One dish for each of the twelve tables, read by the table's number; a further table needs a
    /// further entry or the read runs past the end.
    /// </summary>
    static readonly int[] Menu = [31, 2, 59, 67, 42, 22, 19, 46, 30, 37, 40, 1];

    public static void Build(SceneObject place)
    {
        place.Part("Floor", Materials.Clay.Pictured(Surfaces.Floors[1]), static () =>
            Shape.Ground(240, 200, cells: 12).MapFromAbove(26)).WithoutShadow();
        place.Part("Wall", Materials.Glow.Pictured(Surfaces.Walls[3]), static () => Shape.Sheet(240, 60).Move(0, 30, WallZ)
            .Map(static point => new Vector2(-point.X / 26, point.Y / 35))).WithoutShadow();
        Hang(place);

        int guest = 0;
        (float X, float Z)[] tables =
        [
            (32, -26), (11, -28), (-11, -26), (-33, -28), (38, -3), (16, -4), (-38, -4), (27, 20), (-3, 22), (-31, 19), (13, 43),
            (-18, 42),
        ];
        foreach (var (x, z) in tables)
        {
            var table = place.AddChild($"Table {guest}", new(x, 0, z));
            // Steps of 3 modulo 8 go 0, 3, 6, 1, 4, 7, 2, 5, so eight tables pass before a shape
            // returns. The chair uses the same number and must change along with the top.
            table.Part("Top", Materials.Clay, Meshes.Of(Furniture.TableShapes[guest * 3 % 8])).Scaled(1.55f, 1.2f, 1.55f);
            table.Part("Chair", Materials.Clay, Meshes.Of(Furniture.ChairShapes[guest * 3 % 8])).At(0, 0, -9.5f).Scaled(1.5f)
                .Turned(0, -90, 0);
            PictureProps.Visitor(table, guest, 0, -8.6f, 0.92f, 12 * (guest % 3 - 1), y: 2.6f);
            PictureProps.Dish(table, Menu[guest], 0, 7.7f, 0.4f, 0.46f, 30 * guest);
            guest++;
        }
        Figurines.Kelu(place, Acts.OneThumb, 1, EyeLook.Bright, MouthLook.Laugh).At(-13.5f, 0, 1).Scaled(0.23f).Turned(-20, -10, 0);
    }

    static void Hang(SceneObject place)
    {
        // Steps of 2 modulo 5 give 0, 2, 4, 1, 3, 0, 2, so like pieces hang five places apart.
        for (int i = 0; i < 7; i++)
            place.Part($"Wall item {i}", Materials.Clay, Meshes.Of(Furniture.WallItemShapes[i * 2 % 5]))
                .At(42 - 14 * i, -2, WallZ + 5)
                .Scaled(1.1f);
        place.Part("Lanterns", Materials.Clay, static () => PictureProps.Garland(
            new(50, 35, WallZ + 5), new(-50, 35, WallZ + 5), sag: 3, count: 10, static i =>
                Shape.Ball(2.6f, 2.2f, 2.6f, squareness: 2.4f).Move(0, -2.6f, 0).Paint(Lanterns[i / 2]))).WithoutShadow();
        foreach (var (item, x, z) in ((int, float, float)[])
            [(1, 45, -15), (0, -46, -18), (2, 46, 13), (8, -47, 8), (11, 29, 40), (12, -3, 43)])
            place.Part($"Item {item}", Materials.Clay, Meshes.Of(Furniture.FloorItemShapes[item])).At(x, 0, z).Scaled(0.95f);
    }
}
