namespace Kelu.MiniGames.MG384;

/// <summary>A long board between two rails, from a crate of tomatoes down to the edge of the counter.</summary>
sealed class MG384_Scene : IContent
{
    public const string Name = "MG384_CutStem";

    /// <summary>To the player's left, where the picked ones fly.</summary>
    public static readonly Vector3 BowlPlace = new(26.5f, 0, 6);

    /// <summary>The board's end lies at the edge of the counter.</summary>
    static readonly Vector3 GamePlace = new(0, 3.15f, 6);

    /// <summary>On the right rail.</summary>
    static readonly Vector3 ChickPlace = new(-18.6f, 2.5f, 12);

    const int Planks = 5;
    const float PlankWidth = 6.8f, Length = 36;

    /// <summary>Planks whose grain runs towards the player.</summary>
    static readonly Tool Board = Tools.Board with
    {
        Name = "long board",
        Painted = () => Shape.Many(Planks, i => Shape.Box(PlankWidth - 0.12f, 1, Length, 0.25f)
            .Map(point => new(0.5f + point.Z / 40, (i * 0.37f + point.X / 36) % 1))
            .Paint(i % 2 == 0 ? Color.White : Color.White.Darker(0.16f)).Move(PlankWidth * (i - 2), 0.5f, 0))
            .Add(Shape.Box(Planks * PlankWidth - 0.4f, 0.8f, Length - 0.4f).Move(0, 0.4f, 0).Paint(Color.White.Darker(0.5f))),
    };

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        float distance = float.Lerp(132, 114, MiniGameStage.RoomAtSides);
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 0, 4.5f), pitch: 42, distance);
        stage.Root.Add(new RoomWithout { Appliances = ["Crock", "Bottles"] });
        Board.Build(stage.Root).At(0, 0, 11);
        stage.Root.Part("Rails", Materials.Enamel, Rails).At(0, 0, 11);
        CherryTomatoes.Toothpicks(stage.Root).At(-21.5f, 0, 3);
        var bowl = Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl)!.Copy(stage.Root).At(BowlPlace).Scaled(0.85f);
        var game = stage.Add(new MG384_CutStem
        {
            p_Ingred = SceneObject.Template(CherryTomatoes.Rolling),
            Supply = CherryTomatoes.Crate(stage.Root).At(0, 0, -7.5f),
            Onlooker = Onlooker.Build(stage.Root, ChickPlace),
            Harvest = CherryTomatoes.InBowl(bowl, MG384_CutStem.CLEAR_MAX),
        });
        game.Object.LocalPosition = GamePlace;
        Caption<Tip>.Build(stage.Root2D, game: 384, () => game.Advice, warnings: [Tip.Away, Tip.Late]);
    }

    /// <summary>They keep the tomatoes on the board, and end in knobs.</summary>
    static Shape Rails() => Shape.Box(1.3f, 2.6f, Length, 0.6f).Move(0, 1.3f, 0).Paint(Palette.Sunshine)
        .Add(Shape.Ball(1.3f).Move(0, 2.2f, Length / 2 - 0.6f).Paint(Palette.Coral))
        .Move(Planks * PlankWidth / 2 + 0.6f, 0, 0).AndMirrored();
}
