namespace Kelu.MiniGames.MG262;

/// <summary>The table, or for what still has to cook the stove, seen from above.</summary>
sealed class MG262_Scene : IContent
{
    public const string Name = "MG262_Piece2";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        int variant = MG262_Piece2.ChosenVariant();
        var view = MG262_Tbl.All[variant];
        // The tray at the side must fit into a narrow window, too.
        float distance = view.FirstCameraLen * float.Lerp(1.12f, 1, MiniGameStage.RoomAtSides);
        var stage = new MiniGameStage(view.Station, view.FirstCamera, 360 - view.FirstCameraRot, distance);
        // The caption would cover the switch, and from above the kettle looks like a creature with one eye.
        if (view.IsOnStove)
        {
            stage.Root.Add(new RoomWithout { Appliances = ["Kettle", "Switch place"] });
            TeaTowel.Build(stage.Root).At(-21.5f, -1.2f, 2).Turned(0, 4, 0);
        }
        var game = stage.Add(new MG262_Piece2 { p_Obj = Arrangements.Template(variant), PUT_RANGE = 66 });
        Caption<Tip>.Build(stage.Root2D, game: 262, () => game.Advice, warnings: [Tip.Missed, Tip.OtherPick]);
    }
}
