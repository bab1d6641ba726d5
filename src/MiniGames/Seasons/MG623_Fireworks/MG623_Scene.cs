namespace Kelu.MiniGames.MG623;

/// <summary>The sky over a snowy village on New Year's Eve.</summary>
sealed class MG623_Scene : IContent
{
    public const string Name = "MG623_Fireworks";

    /// <summary>All balls start below the lower edge of the picture.</summary>
    const float SkySize = 0.8f, SkyHeight = -36, Depth = 300;

    public void Register(Catalogue catalogue)
    {
        MiniGameIcons.Add(catalogue, 623, Icon);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(NewYearNight.Ground);
        var game = stage.Add(new MG623_Fireworks { Festival = Festival.Build(stage.Root) });
        (game.Object.LocalPosition, game.Object.LocalScale) = (new(0, SkyHeight, Depth), new(SkySize, SkySize, 1));
        Caption<Tip>.Build(stage.Root2D, game: 623, () => game.Advice, warnings: [Tip.Smoke, Tip.FellBack]);
    }

    static void Icon(Painter p)
    {
        var disc = Figure.Circle(40);
        p.Slab(disc.Grown(3), new SlabColors(Color.White, Palette.Rgb(0xD9D2FA), Palette.Rgb(0x8E7FD0)), lip: 5)
            .Inside(disc, () => Outdoors.Night.Sky(p));
        for (int i = 0; i < 12; i++)
        {
            var color = i % 2 == 0 ? Palette.Rgb(0xFFC93C) : Palette.Rgb(0xFF7C9E);
            p.At(8, 8, () => p.Fill(Figure.Pill(i % 2 == 0 ? 16 : 10, 4.5f).At(20, 0), color)
                .Fill(Figure.Circle(2.4f).At(i % 2 == 0 ? 31 : 28, 0), Palette.Rgb(0xFFF3B8)), turn: 30 * i);
        }
        p.At(-20, -20, () => BallLooks.Paint(p, MG623_SIZE.LARGE), turn: 12, scale: 0.42f)
            .Face(Mood.Laughing, -20, -22, 0.5f, turn: 12);
    }
}
