namespace Kelu.Game;

/// <summary>
/// The restaurant's furniture, in the order of its designs. A cell is 10 wide. Chairs look towards +x, and their tables stand
/// there; floor items look towards +z; what hangs on a wall stands out from it towards +z.
/// </summary>
static partial class Furniture
{
    public static readonly Func<Shape>[] TableShapes =
        [RoundTable, GinghamTable, TreeStump, Barrel, Doughnut, MarbleTable, Drum, Cloud];

    public static readonly Func<Shape>[] ChairShapes =
        [WoodenChair, Stool, Toadstool, Crate, Macaron, IronChair, Cushion, StarChair];

    public static readonly Func<Shape>[] FloorItemShapes =
    [
        Palm, Tulips, FloorLamp, Signboard, Aquarium, Jukebox, Fountain, Piano, Bookcase, CoatStand, IceCreamCart, Cactus,
        CatBasket, GumballMachine, CakeTower, RockingHorse,
    ];

    public static readonly Func<Shape>[] WallItemShapes = [Window, Painting, WallClock, MenuBoard, WallLamp];

    /// <param name="shapes">One for each design.</param>
    /// <param name="hang">Whether they hang so high that their shadows would lie on the floor like stains.</param>
    public static SceneObject[] Templates(Func<Shape>[] shapes, bool hang = false) => Array.ConvertAll(shapes, shape =>
        SceneObject.Template(() =>
        {
            var piece = new SceneObject("Furniture").Showing(Meshes.Of(shape), Materials.Clay);
            return hang ? piece.WithoutShadow() : piece;
        }));

    /// <summary>Legs at the corners of a rectangle.</summary>
    static Shape Legs(float x, float z, float height, float radius) => Shape.Many(4, i => Shape.Capsule(
        new(i < 2 ? x : -x, radius, i % 2 == 0 ? z : -z), new(0.9f * (i < 2 ? x : -x), height, 0.9f * (i % 2 == 0 ? z : -z)),
            radius));
}
