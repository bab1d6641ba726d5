/*
 * Registers the sample's scene and builds it on demand: a stage, a board with three ripe and two
 * green tomatoes, and a bowl. The lists handed to Sample_Main alone decide which tomatoes count as
 * ripe.
 */
namespace Kelu.MiniGames.Sample;

/// <summary>A board of tomatoes beside a bowl.</summary>
sealed class SampleScene : IContent
{
    public const string Name = "MG_Sample";

    static readonly Food GreenTomato = Foods.Tomato with { Name = "green tomato", Skin = Palette.PaleLeaf };

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 2, 1), pitch: 50, distance: 145);
        var board = Tools.Board.Build(stage.Root).At(10, 0, 4).Turned(0, -5, 0);
        stage.Add(new Sample_Main
        {
            Bowl = Tools.Bowl.Build(stage.Root).At(-20, 0, -1),
            Ripe = [Tomato(Foods.Tomato, 12, 4), Tomato(Foods.Tomato, -1, -4), Tomato(Foods.Tomato, -11, 4)],
            Unripe = [Tomato(GreenTomato, 9, -5), Tomato(GreenTomato, 1, 5)],
        });

        // Places are measured on the board, so they shift and turn with it.
        SceneObject Tomato(Food kind, float x, float z)
        {
            var tomato = board.AddChild(kind.Name, new(x, 1, z)).AsMover();
            Foods.Whole(tomato, kind);
            tomato.Add(new SphereCollider { Center = new(0, 3, 0), Radius = 4 });
            return tomato;
        }
    }
}
