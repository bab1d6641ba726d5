/*
 * Photographs the clay shapes of Furniture for the board's icons and tabs, and turns floor and
 * wall textures into sprites of one size. A design number indexes the shape lists directly, so it
 * must lie within them. It is also passed on as the variant, because the designs share one picture
 * name.
 */
namespace Kelu.Game;

/// <summary>The pictures on the furniture board, taken of the furniture itself.</summary>
static class FurniturePictures
{
    const float SurfaceSize = 66, TabSurfaceSize = 42;

    public static Sprite TableAndChair(int design, float size) => Photos.Of("Table", size, size, place =>
    {
        place.Turned(0, 128, 0);
        place.Part("Table", Materials.Clay, Furniture.TableShapes[design]).At(5, 0, 0);
        place.Part("Chair", Materials.Clay, Furniture.ChairShapes[design]).At(-5, 0, 0);
    }, variant: design);

    public static Sprite FloorItem(int design, float size) => Photos.Of("FloorItem", size, size, place =>
    {
        place.Turned(0, 24, 0);
        place.Part("Item", Materials.Clay, Furniture.FloorItemShapes[design]);
    }, variant: design);

    /// <summary>A sample of a floor or a wall.</summary>
    public static Sprite Surface(Texture surface) => new(surface.Name, surface, new Vector2(SurfaceSize));

    /// <summary>
    /// Rows other than 0, 1 and 2 all show the first floor item, which is how row 4 gets its
    /// picture.
    /// </summary>
    public static Sprite Tab(int row) => row switch
    {
        0 => Surface(Surfaces.Floors[1]) with { Size = new(TabSurfaceSize) },
        1 => Surface(Surfaces.Walls[2]) with { Size = new(TabSurfaceSize) },
        2 => TableAndChair(0, 52),
        _ => FloorItem(0, 52),
    };
}
