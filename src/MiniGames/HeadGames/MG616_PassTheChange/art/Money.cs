using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG616;

/// <summary>Coins and a note. Each kind has its own size, metal and rim.</summary>
static class Money
{
    public const string Lands = "Land";

    const float Radius = 3.6f, Thickness = 0.7f, PictureSize = 100;

    static readonly (string Number, float Size, Color Metal)[] Coins =
    [
        ("1", 0.86f, Palette.Rgb(0xE9E4F6)), ("10", 0.93f, Palette.Rgb(0xE99A63)), ("50", 0.96f, Palette.Rgb(0x9FD8D2)),
        ("100", 1.04f, Palette.Rgb(0xB4B8EE)), ("500", 1.12f, Palette.Rgb(0xFFCF4F)),
    ];

    static readonly AnimationController Moves = new(
        Clip.Once("Rest", 0.1f),
        Clip.Once(Lands, 0.3f).Stretch("msh_Coin01", new Vector3(1.2f, 1, 1.2f), new Vector3(0.94f, 1, 0.94f), Vector3.One));

    /// <summary>Lies on y = 0 with its number up.</summary>
    public static SceneObject Build(SceneObject? parent, MG616_COIN kind)
    {
        var piece = new SceneObject($"{kind}", parent);
        if (kind == MG616_COIN.THOUSAND)
        {
            piece.Part("Note", Materials.Clay.Pictured(Note.Texture), static () => Shape.Box(12, 0.3f, 6.4f, 0.12f)
                .Map(static point => new Vector2(0.5f - point.X / 12, 0.5f - point.Z / 6.4f)));
            return piece;
        }
        float size = Coins[(int)kind].Size;
        piece.Part("msh_Coin01", Materials.Enamel.Pictured(Face(kind).Texture), static () =>
            Shape.Cylinder(Radius, Thickness, 0.2f)
            .Map(static point => new Vector2(0.5f - point.X / (2 * Radius),
                0.5f - (point.Y < Thickness / 2 ? -point.Z : point.Z) / (2 * Radius))))
            .Scaled(size, 1, size);
        piece.Animate(Moves);
        return piece;
    }

    public static void Act(SceneObject piece, string move) => piece.Get<Animator>()?.Play(move);

    static Sprite Face(MG616_COIN kind) => Painter.Sprite("CoinFace", PictureSize, PictureSize, p =>
    {
        var (number, _, metal) = Coins[(int)kind];
        p.Fill(p.Whole, metal.Darker(0.12f)).Fill(Circle(45), (metal.Lighter(0.35f), metal));
        Rim(p, kind, metal.Darker(0.4f));
        var style = new TextStyle(number.Length < 3 ? 54 : 41, Palette.Text) { Outline = new(Color.White.WithAlpha(0.8f), 0.1f) };
        p.Text(number, style);
    }, kind);

    /// <summary>Tells the kinds apart where their colours don't.</summary>
    static void Rim(Painter p, MG616_COIN kind, Color ink)
    {
        switch (kind)
        {
            case MG616_COIN.ONE: p.Outline(Circle(40), ink, 2); break;
            case MG616_COIN.TEN: for (int i = 0; i < 30; i++) p.Pen(Line(1, (0, 39), (0, 45)).Turned(12 * i), ink, 2.2f); break;
            case MG616_COIN.FIFTY: for (int i = 0; i < 16; i++) p.Fill(Circle(2.6f).At(0, 41).Turned(22.5f * i), ink); break;
            case MG616_COIN.HUNDRED: p.Outline(Star(45, points: 14, waist: 0.88f), ink, 2.4f); break;
            default: p.Outline(Circle(42), ink, 2).Outline(Circle(36), ink, 2); break;
        }
    }

    static Sprite Note => Painter.Sprite("Note", 190, 100, p =>
    {
        p.Fill(p.Whole, (Palette.Rgb(0xBFEBC8), Palette.Rgb(0x8FD3A6)));
        p.Outline(Box(174, 84, 8), Palette.Rgb(0x4E9C74), 3).Fill(Circle(30).At(-54, 0), Color.White.WithAlpha(0.7f));
        p.Fill(Heart(36).At(-54, 0), Palette.Rgb(0x5FB487));
        p.Text("1000", new TextStyle(46, Palette.Rgb(0x2F6B55)) { Outline = new(Color.White, 0.08f) }, 30, 0);
    });
}
