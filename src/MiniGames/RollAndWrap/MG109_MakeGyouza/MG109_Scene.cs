/*
 * Builds the wrapping scene for dumplings or pies. Build asks the game for the variant, takes the
 * matching data record, and sets up board, plate, bowl and finished row to suit it before adding
 * the game and its caption. The records hold the templates the game copies, the number of pieces,
 * the time and the camera.
 */
using static Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG109;

/// <summary>The wrapper in the middle, seen from above, and the filling beside it.</summary>
sealed class MG109_Scene : IContent
{
    public const string Name = "MG109_MakeGyouza";

    static readonly MOVE_CAMERA_PARA NEAR_CAMERA_DATA = new(75, new(0, 0, 0), new(280, 0, 0));
    /// <summary>
    /// Same distance and angle as for dumplings, but aimed 2.2 further along z, because the pie
    /// itself lies at 2.
    /// </summary>
    static readonly MOVE_CAMERA_PARA PAI_CAMERA_DATA = new(75, new(0, 0, 2.2f), new(280, 0, 0));

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var data = MG109_MakeGyouza.ChosenVariant() == MG109_MakeGyouza.GYOUZA_GAME_KIND_PAI ? Pies() : Dumplings();
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, data.Camera);
        // The same test as the game's IsPie, so scenery and rules cannot disagree.
        bool isPie = data.p_PushItemData is not null;
        FlouredBoard.Build(stage.Root, hasHands: !isPie).At(data.Place.WithY(0));
        // Follows the piece: z is -3.3 for dumplings and -1.3 for pies.
        var plate = stage.Root.AddChild("Plate", new(12.7f, 0.25f, data.Place.Z - 3.3f));
        Ware.Plate(isPie ? Palette.Sky : Palette.Coral).Tinted.Build(plate, "Plate").Scaled(0.26f);
        Detail.ShownAt(3, () => plate.Part("Rounds", Materials.Clay, isPie ? HandPie.Rounds : Dumpling.Rounds))
            .At(0, 0.25f, 0).Scaled(0.6f, 1, 0.6f);
        var bowl = stage.Root.AddChild("Filling", new(-14, 0, data.Place.Z)).Scaled(0.82f);
        Detail.ShownAt(3, () => Tools.SmallBowl.Build(bowl, isPie ? Palette.Cherry : Palette.Sky));
        float width = isPie ? 0.84f : 0.97f;
        bowl.Part("Filling", Materials.Wet, isPie ? HandPie.Apples : Dumpling.Filling).At(0, 1.6f, 0).Scaled(width, 1, width);
        var game = stage.Add(new MG109_MakeGyouza
        {
            s_GameData = data,
            p_StartBowl = bowl,
            Finished = isPie ? FinishedPieces.Tray(stage.Root) : FinishedPieces.Steamer(stage.Root),
            p_WaterData = SceneObject.Template(Drop),
        });
        // The opening line has its own source, because Advice is null as long as no step runs.
        Caption<Tip>.Build(
            stage.Root2D, game: 109, () => game.Advice, warnings: [Tip.Strayed, Tip.Broken, Tip.Hold],
            opening: () => game.Opening);
    }

    /// <summary>
    /// Has no p_PushItemData, which is what makes the game treat these as dumplings. It also adds
    /// 180 frames to the time limit given here.
    /// </summary>
    static MG109_MakeGyouza_Data Dumplings() => new(PlayNum: 3, TimeLimit: 2220)
    {
        p_IngredData = SceneObject.Template(Dumpling.Build),
        p_OnIngredData = SceneObject.Template(Dumpling.Shiso),
        p_OnMeatData = SceneObject.Template(() => Model(Dumpling.Filling)),
        Place = new(0, 0.4f, 0),
        OnIngredY = Dumpling.SkinThickness + 0.1f,
        Camera = NEAR_CAMERA_DATA,
    };

    /// <summary>
    /// p_PushItemData makes this a pie: the game loads the fork, fills by the pie's steps and takes
    /// the time limit as it stands. EndEffectY moves the closing sparkle by -40 from the pie's
    /// place on screen.
    /// </summary>
    static MG109_MakeGyouza_Data Pies() => new(PlayNum: 3, TimeLimit: 2520)
    {
        p_IngredData = SceneObject.Template(HandPie.Build),
        p_OnIngredData = SceneObject.Template(() => Model(HandPie.Lid)),
        p_OnMeatData = SceneObject.Template(() => Model(HandPie.Apples)),
        p_PushItemData = tool_fork_01,
        Place = new(0, 0.4f, 2),
        OnIngredY = 0,
        EndEffectY = -40,
        Camera = PAI_CAMERA_DATA,
    };

    /// <summary>
    /// Wraps a bare shape as an object that can serve as a template. Dumpling.Shiso is passed
    /// without it.
    /// </summary>
    static SceneObject Model(Func<Shape> shape) => new SceneObject("Dropped").Showing(Meshes.Of(shape), Materials.Wet);

    static SceneObject Drop()
    {
        var drop = new SceneObject("Wet");
        // A ball flattened to a third of its width, so that it lies as a wet spot.
        return drop.Showing(Meshes.Of(() => Shape.Ball(0.6f, 0.2f, 0.6f).Paint(Palette.Water)), Materials.Liquid).WithoutShadow();
    }
}
