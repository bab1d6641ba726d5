namespace Kelu.MiniGames.MG653;

/// <summary>A flower garden, with one bed after another.</summary>
sealed class MG653_Scene : IContent
{
    public const string Name = "MG653_PlantFlower";

    public void Register(Catalogue catalogue)
    {
        MiniGameIcons.Add(catalogue, 653, Icon);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(Garden.Pitch);
        var game = stage.Add(new MG653_PlantFlower { Garden = Garden.Build(stage.Place, stage.Root) });
        var beforeBed = Ui.Group(stage.Root2D, "BeforeBed", z: -20);
        Caption<Tip>.Build(beforeBed, game: 653, () => game.Advice, warnings: [Tip.Crooked, Tip.TooLate], y: Caption.Lowest);
    }

    static void Icon(Painter p)
    {
        p.Pen(Figure.Curve("M0 -30 Q3 -14 0 4"), Palette.Rgb(0x58B35C), 7)
            .Clay(Figure.Oval(78, 24).At(0, -32), Palette.Rgb(0x9A6248));
        p.At(0, 12, () => LivingFlower.Paint(p, 2), scale: 0.78f);
        p.Pen(Figure.Arc(43, 150, -50, 1) + Figure.Arc(43, 80, -50, 1), Palette.Tangerine, 5);
    }
}
