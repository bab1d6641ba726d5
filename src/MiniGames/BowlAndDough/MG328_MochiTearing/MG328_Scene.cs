namespace Kelu.MiniGames.MG328;

/// <summary>A floured tray for the rice cake, and behind it a rabbit that waits for the pieces.</summary>
sealed class MG328_Scene : IContent
{
    public const string Name = "MG328_MochiTearing";

    const float BoardTop = 1;

    static Vector3 RabbitPlace => new(float.Lerp(-8.9f, -10.4f, MiniGameStage.RoomAtSides), 0, -12.6f);

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        catalogue.Template(MG_Guide.Path(eKELU_GUIDE_FILE_NO.Guide_22_00), RiceCakeBoard.SizeMark);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(4, 1, -5.4f), pitch: 58, distance: 96);
        LacquerTray.Build(stage.Root).At(4, 0, 0);
        var rabbit = LivingModel.Build(stage.Root, "Rabbit", Animals.Rabbit(Palette.Sky));
        rabbit.Object.At(RabbitPlace).Scaled(0.42f);
        var game = stage.Add(new MG328_MochiTearing
        {
            p_BaseIngredData = SceneObject.Template(RiceCakeBoard.Block),
            p_IngredData = SceneObject.Template(PulledPiece.Build),
            p_NGIngredData = SceneObject.Template(RiceCakeBoard.Failed),
            Served = RiceCakeBoard.Tray(stage.Root.AddChild("Tray", new(7.2f, 0, -13.6f)), MG328_MochiTearing.CLEAR_MAX),
            Rabbit = rabbit,
        });
        game.Object.At(0, BoardTop, 0);
        (rabbit.HoldsStill, rabbit.LooksAt) = (true, game.Object.PointToWorld(RiceCakeBoard.PiecePlace));
        game.p_CommandPosData = game.Object.AddChild("Touch", RiceCakeBoard.PiecePlace.WithY(2));
        game.p_CommandPosData.Add(new BoxCollider { Center = new(-5, 0, 0), Size = new(26, 4, 17), IsTrigger = true });
        Caption<Tip>.Build(
            stage.Root2D, game: 328, () => game.Advice, cues: [Tip.Tear], warnings: [Tip.Careful, Tip.Torn]);
    }
}
