/*
 * Sets up the cherry and clam game: Register hands Build to the catalogue, and Build makes the
 * stage, the block and plate, the game with its templates, and the caption. The templates are only
 * models; MG302_Main copies those of the chosen kind into the play. Places here have to agree with
 * the fixed positions in MG302_Main.
 */
namespace Kelu.MiniGames.MG302;

/// <summary>A bowl behind a wooden block, on which the food is served on a tray.</summary>
sealed class MG302_Scene : IContent
{
    public const string Name = "MG302_PickCherry";

    /// <summary>Its top is the level of the tray.</summary>
    const float BlockHeight = 3.5f;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 4, 9.8f), pitch: 45, distance: 105);
        // Moved up by half its height, the block stands on 0 with its top at 3.5, the height at
        // which MG302_Main brings in the tray.
        stage.Root.Part("Block", Materials.Clay.Patterned(Patterns.WoodGrain, Palette.Grain),
            () => Shape.Extrude(Outline.Rectangle(40, 32, 2.5f), BlockHeight, 0.6f).Move(0, BlockHeight / 2, 26));
        stage.Root.Part("Plate", Materials.Enamel, Plate).At(0, BlockHeight - 0.3f, 15.6f);
        // In each list cherries come first and clams second, because MG302_Main picks by Kind, 0
        // or 1. The touch level lies at 6, as high as the base position of the ingredients.
        var game = stage.Add(new MG302_Main
        {
            m_resIngred = [SceneObject.Template(Cherries.Pair), SceneObject.Template(Clams.Clam)],
            m_resIngredShell = [SceneObject.Template(Cherries.Stalks), SceneObject.Template(Clams.OpenShell)],
            m_resIngredMass =
            [
                SceneObject.Template(() => Contents(Cherries.InBowl)), SceneObject.Template(() => Contents(Clams.InBowl)),
            ],
            Supplies = [SceneObject.Template(Cherries.Supply), SceneObject.Template(Clams.Supply)],
            m_objLinkedTpCollider = stage.Root.AddChild("Touch level", new(0, 6, 0))
                .Add(new BoxCollider { Size = new(300, 0.02f, 300), IsTrigger = true }).Object,
        });
        // The tips are passed as functions, so the variant is looked up when the caption asks and
        // not while the scene is built.
        Caption<Tip>.Build(stage.Root2D, game: 302, () => game.Advice, warnings: [Tip.Slow, Tip.Fast],
            opening: () => MG302_Main.AreCherries ? Tip.Cherry : Tip.Clam);
    }

    /// <summary>On which three at a time are served.</summary>
    static Shape Plate() => Shape.Extrude(Outline.Rectangle(29, 9.4f, 3.6f), 0.9f, 0.3f).Move(0, 0.45f, 0).Paint(Palette.Enamel)
        .Add(Shape.Extrude(Outline.Rectangle(27.4f, 7.8f, 3), 0.2f, 0.05f).Move(0, 0.85f, 0).Paint(Palette.Sky.Darker(0.25f)));

    /// <summary>Three layers that fill the bowl.</summary>
    static SceneObject Contents(Func<Shape> piece)
    {
        // Makes 30 pieces, 6, 10 and 14 from the bottom up, in rings that widen with the height.
        var contents = new SceneObject("Contents");
        return Gathering.In(contents, [.. Layer(6, 2.7f, 1.8f), .. Layer(10, 4.3f, 3.3f), .. Layer(14, 5.3f, 4.9f)]).Object;

        // Jitter gets the index but not the layer, so the same index has the same tilt and turn in
        // each layer; count, radius and height set the layers apart.
        IEnumerable<SceneObject> Layer(int count, float radius, float height) => Enumerable.Range(0, count).Select(i =>
            contents.Part("Piece", Materials.Wet, Meshes.Of(piece, make => make()))
                .At(Shape.Spread(i, count, radius).WithY(height + 0.3f * Shape.Jitter(i))).Scaled(1.1f)
                .Turned(20 * Shape.Jitter(i, 1), 360 * Shape.Jitter(i, 2), 0).WithoutShadow());
    }
}
