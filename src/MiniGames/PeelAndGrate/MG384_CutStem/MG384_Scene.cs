namespace Kelu.MiniGames.MG384;

/// <summary>A long board from a crate of tomatoes down to the edge of the counter.</summary>
sealed class MG384_Scene : IContent
{
    public const string Name = "MG384_CutStem";

    /// <summary>To the player's left, where the picked ones fly.</summary>
    public static readonly Vector3 BowlPlace = new(36, 0, 4);

    /// <summary>The board's end lies at the edge of the counter.</summary>
    static readonly Vector3 GamePlace = new(0, 3.15f, 6);

    /// <summary>Its grain runs towards the player.</summary>
    static readonly Tool Board = Tools.Board with
    {
        Name = "long board",
        Painted = () => Shape.Extrude(Outline.Rectangle(34, 36, 3), 1, 0.4f).Move(0, 0.5f, 0)
            .Map(point => new(0.5f + point.Z / 40, 0.5f + point.X / 36)),
    };

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 0, 4.6f), pitch: 46, distance: 133);
        stage.Root.Add(new RoomWithout { Appliances = ["Crock", "Bottles"] });
        Board.Build(stage.Root).At(0, 0, 11);
        var bowl = Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl)!.Copy(stage.Root).At(BowlPlace).Scaled(0.85f).Hidden();
        var game = stage.Add(new MG384_CutStem
        {
            p_Ingred = SceneObject.Template(CherryTomatoes.Rolling),
            Supply = CherryTomatoes.Crate(stage.Root).At(0, 0, -10.5f),
            Bowl = bowl,
            Harvest = CherryTomatoes.InBowl(bowl, MG384_CutStem.CLEAR_MAX),
        });
        game.Object.LocalPosition = GamePlace;
        Caption<Tip>.Build(stage.Root2D, game: 384, () => game.Advice, warnings: [Tip.Away, Tip.Lost]);
    }
}
