using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG660;

/// <summary>The worktop from above: a cutting board on tiles, and a sponge that hopes for a clean one.</summary>
sealed class Worktop : Component
{
    static readonly Color Tile = Palette.Rgb(0xD6F0EE), Board = Palette.Rgb(0xFFE9CC);
    static readonly Color Linen = Palette.Rgb(0xFFF6EA), Stripe = Palette.Rgb(0xFF9C8E);

    static readonly (float X, float Y, float Turn)[] Cuts = [(-60, 60, 30), (190, -90, -24), (250, 150, 50), (20, -190, 12)];

    static readonly (float X, float Y, float Size)[]
        Drops = [(-300, 130, 26), (-262, 96, 12), (-330, 60, 9), (470, -60, 20), (500, -96, 9)],
        Pores = [(-34, 4, 5), (-30, -22, 4), (34, -20, 5), (36, 6, 3.5f), (6, -27, 3.5f)];

    LivingFace _sponge = null!;
    Animator _motion = null!;

    public static Sprite Ground => FlatStage.Ground("Worktop", p =>
    {
        p.Fill(p.Whole, (Tile.Lighter(0.2f), Tile));
        for (float x = -700; x <= 700; x += 112)
            for (float y = -280; y <= 320; y += 112)
                p.Shine(Box(104, 104, 12).At(x, y), 0.8f, inset: 3)
                    .Outline(Box(106, 106, 12).At(x, y), Color.White.WithAlpha(0.8f), 5);
        var board = Box(610, 590, 54).At(86, -22);
        p.Shadow(board, drop: 10, blur: 12, strength: 0.25f)
            .Slab(board, new SlabColors(Board.Lighter(0.35f), Board, Board.Darker(0.32f)), lip: 8);
        p.Inside(board, () =>
        {
            for (int i = 0; i < 15; i++)
            {
                var grain = Curve("M-130 0 Q-20 9 140 -3").At(-110 + i * 157 % 400, 250 - 38 * i);
                p.Pen(grain, Board.Darker(0.16f).WithAlpha(0.5f), 3);
            }
            foreach (var (x, y, turn) in Cuts)
                p.Pen(Line(1, (-26, 0), (26, 0)).Turned(turn).At(x, y), Board.Darker(0.28f).WithAlpha(0.5f), 3);
        });
        p.Sunk(Pill(90, 26).At(86, 246), depth: 4, strength: 0.25f);
        foreach (var (x, y, size) in Drops)
            p.Soft(Circle(size).At(x, y), Color.White.WithAlpha(0.75f), blur: 2)
                .Soft(Circle(size * 0.6f).At(x, y - 2), Tile, blur: 3);
        p.At(484, 120, () => Towel(p), turn: -5);
    });

    public static Worktop Build(SceneObject root)
    {
        float x = float.Lerp(-372, -476, MiniGameStage.RoomAtSides);
        var sponge = Ui.Group(root, "Sponge", x, 40, 310);
        var looks = Ui.Group(sponge, "Looks");
        Ui.Image(looks, Sponge);
        return sponge.Add(new Worktop
        {
            _sponge = LivingFace.Build(looks, 0, 2, 1.1f),
            _motion = sponge.Animate(new AnimationController(
                Clip.Loop("Rest", 2.6f).Squash("Looks", 1, 1.03f, 1),
                Clip.Once("Hop", 0.7f).MoveY("Looks", 0, (0.25f, 40), (0.45f, 0), 0).Squash("Looks", 0.8f, 1.15f, 0.85f, 1))
                .Then("Hop", "Rest")),
        });
    }

    public void Celebrate()
    {
        _motion.Play("Hop");
        _sponge.Feel(Mood.Singing, 1.5f);
    }

    /// <summary>Folded, in the room that wide windows have beside the board.</summary>
    static void Towel(Painter p)
    {
        var (towel, fold) = (Box(100, 168, 12), Box(100, 84, 12).At(0, -42));
        p.Shadow(towel, drop: 6, blur: 7, strength: 0.25f).Clay(towel, Linen);
        p.Inside(towel, () =>
        {
            foreach (float y in (float[])[62, 44, -50, -68]) p.Fill(Box(120, y % 4 == 0 ? 5 : 9).At(0, y), Stripe);
        });
        p.Soft(Box(96, 7, 3).At(0, 3), Palette.Shadow.WithAlpha(0.25f), blur: 3).Outline(fold.Grown(-2), Linen.Darker(0.08f), 3);
    }

    static Sprite Sponge => Painter.Sprite("Sponge", 130, 110, p =>
    {
        var sponge = Box(92, 70, 20);
        p.Shadow(sponge, drop: 6, blur: 6, strength: 0.28f).Clay(sponge, Palette.Rgb(0xFFD95E))
            .Clay(Box(92, 22, 9).At(0, 29), Palette.Rgb(0x6FCF8E), shine: 0.3f);
        foreach (var (x, y, size) in Pores)
            p.Fill(Circle(size).At(x, y), Palette.Rgb(0xE5AC36));
    });
}
