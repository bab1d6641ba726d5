/*
 * Builds the static stage and hands the game its data. The number of the chosen food picks the
 * balls on the plate, while templates of all foods go to the game, which picks its own by variant.
 * The plate's hidden balls become Served, which the game uses in order as balls are finished.
 */
namespace Kelu.MiniGames.MG048;

/// <summary>The table with a plate for what is done. Bowl, hand and dish come with the game.</summary>
sealed class MG048_Scene : IContent
{
    public const string Name = "MG048_MakeBall";

    const float PlateSize = 0.56f, ServedSize = 0.74f;

    static readonly Vector3 PlatePlace = new(12.4f, 0, -5.4f);

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG048_MakeBall.BOWL_CAMERA_DATA);
        Tools.Cloth.Build(stage.Root, Palette.Lilac).At(0, 0, -3).Scaled(1.2f);
        // A number past the end takes the last food: with three foods, 7 gives index 2.
        var food = Balls.All[Math.Min(keluGameInfo.MG_GET_GAMEPARANUM(), Balls.All.Length - 1)];
        var game = stage.Add(new MG048_MakeBall
        {
            p_FileData = Array.ConvertAll(Balls.All, it => SceneObject.Template(it.Build)),
            Served = Plate(stage.Root, food),
        });
        Caption<Tip>.Build(stage.Root2D, game: 48, () => game.Advice);
    }

    static Shape Leaf() => Shape.Extrude(Outline.Polar(72, angle => 4.5f + 0.22f * Maths.Cos(12 * angle)), 0.12f)
        .Paint(point => Color.Lerp(Palette.Leaf, Palette.PaleLeaf, 0.35f + 0.1f * point.WithY(0).Length()));

    static SceneObject[] Plate(SceneObject root, Ball food)
    {
        var plate = root.AddChild("Done", PlatePlace);
        Tools.Plate.Build(plate, Palette.Mint).Scaled(PlateSize);

        // Pale dough would be lost on a white plate.
        plate.Part("Leaf", Materials.Clay, Leaf).At(0, 0.42f, 0);
        // Five places, 72 degrees apart on a circle of radius 2.9, each with the last stage of the
        // food. The height follows the scaled radius, so a ball of radius 2.3 has its middle at
        // about 2.0.
        return
        [
            .. Enumerable.Range(0, MG048_MakeBall.CLEAR_MAX).Select(i => Rotations.Euler(0, 72 * i, 0) * new Vector3(0, 0, 2.9f))
                .Select(place => food.Stage(plate, Ball.Stages - 1).At(place.WithY(0.3f + ServedSize * food.Radius))
                    .Turned(0, 50 * place.X, 0).Scaled(ServedSize).Hidden()),
        ];
    }
}
