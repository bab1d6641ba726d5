namespace Kelu.MiniGames.MG008;

/// <summary>A grater on the worktop, seen from the front.</summary>
sealed class MG008_Scene : IContent
{
    public const string Name = "MG008_Suriorosu";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        GraterBox.Register(catalogue);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, MG008_Suriorosu.BASE_CAMERA);
        stage.Root.Add(new RoomWithout { Appliances = ["Shelf"] });
        var game = stage.Add(new MG008_Suriorosu
        {
            p_ToolOyaObj = stage.Root.AddChild("Grater"),
            p_FileData = Gratables.BuildAll(),
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 8, () => game.Advice, cues: [Tip.LetGo], warnings: [Tip.Slower, Tip.Back],
            opening: () => game.Rubbing);
    }
}
