/*
 * Paints tiles, stamps and single characters, and animates a tile's press and its stamp. BuildTile
 * must run first: it makes the group and the image that Act and Stamp later look up by name. The
 * tile button calls all three, while Ink serves the little scroll and Icon the game's icon. Tiles
 * and icon share PaintTile, so they look alike.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG626;

/// <summary>Tiles with characters, and a teacher's stamps: a flower for right, a cross for wrong.</summary>
static class KanjiArt
{
    public const string Pressed = "Press", Released = "Release";

    /// <summary>When a stamp meets the tile.</summary>
    public const float StampSeconds = 5.6f / 60;

    /// <summary>
    /// Looks is what the clips scale, as the button's own scale already holds the size of the tile.
    /// The stamp lies beside Tile, not in it, and so doesn't fade with it.
    /// </summary>
    const string Looks = "Looks", Face = "Tile";
    const float F_SCA_STAMP = 1.2f, F_TIME_FADE = 15, F_TIME_FADE_EFF = 7, PulseSize = 1.2f;

    /// <summary>Of a tile that has its stamp, so that the stamp shows.</summary>
    const float StampedAlpha = 0.5f;

    /// <summary>Tiles are shown up to 2.5 times as large.</summary>
    const float PixelsPerUnit = 5;

    /// <summary>
    /// Also the area that can be clicked. The sprite of 66 leaves 8 free on the left and right, 9
    /// above and below.
    /// </summary>
    public static readonly Vector2 TileSize = new(50, 48);

    static readonly Color Wrong = Palette.Rgb(0x5E78D8);

    /// <summary>
    /// Releasing starts at 0.88, where pressing ends, so the tile doesn't jump.
    /// </summary>
    static readonly AnimationController Moves = new AnimationController(
        Clip.Once("Rest", 0.1f), Clip.Once(Pressed, 0.05f).Scale(Looks, 1, 0.88f),
        Clip.Once(Released, 0.18f).Scale(Looks, 0.88f, 1.08f, 1));

    /// <summary>
    /// Falls from 2.4 times its size, and lands after about 0.09 seconds, when the button's sound
    /// is due too. Then come two small presses.
    /// </summary>
    static readonly Clip Stamping = Clip.Once("Stamp", 0.42f).Fade("", 0, (StampSeconds, 1), 1)
        .Scale("", 2 * F_SCA_STAMP, (StampSeconds, 1), (0.2f, 1.12f), (0.28f, 1), (0.35f, 1.08f), 1);

    public static void BuildTile(SceneObject button, char kanji)
    {
        var looks = Ui.Group(button, Looks);
        Ui.Image(looks, Tile(kanji), name: Face);
        button.Animate(Moves);
    }

    public static void Act(SceneObject button, string move) => button.Get<Animator>()!.Play(move);

    public static void Stamp(SceneObject button, bool isRight)
    {
        var looks = button.Child(Looks)!;
        var face = looks.Child(Face)!;
        task_CellFade.EntryTask_Kill(face, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUTIN, F_TIME_FADE_EFF, 1, 1, PulseSize);
        task_CellFade.EntryTask_Kill(face, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, F_TIME_FADE, 1, 1, StampedAlpha);
        var stamp = Ui.Image(looks, isRight ? Flower : Cross).Object;
        stamp.LocalPosition = new(0, 0, -1);
        stamp.Animate(Stamping);
    }

    public static void Icon(Painter p)
    {
        p.At(15, 8, () => PaintTile(p, '火'), turn: 11, scale: 1.06f);
        p.At(-12, -4, () => PaintTile(p, '魚'), turn: -7, scale: 1.24f);
    }

    /// <summary>The character alone, for the little scroll.</summary>
    public static Sprite Ink(char kanji) =>
        Painter.Sprite("Ink", 60, 60, p => Write(p, kanji, 47), kanji, PixelsPerUnit);

    static Sprite Tile(char kanji) => Painter.Sprite("Tile", 66, 66, p => PaintTile(p, kanji), kanji, PixelsPerUnit);

    static Sprite Flower => Painter.Sprite("Flower", 64, 64, p =>
    {
        var red = Palette.Cherry;
        // Each petal is moved up first and then turned about the middle, so eight steps of 45
        // degrees close the ring.
        for (int petal = 0; petal < 8; petal++) p.Pen(Arc(6.5f, -20, 220, 0.1f).At(0, 17).Turned(45 * petal), red, 2.8f);
        p.Pen(Curve("M1 1 C-3 4 -7 0 -5 -5 C-2 -11 8 -10 10 -2 C12 8 3 14 -5 12 C-12 10 -15 2 -13 -5"), red, 2.8f);
    }, pixelsPerUnit: PixelsPerUnit);

    /// <summary>
    /// The same strokes twice, 9 and 5.5 wide, which leaves a white edge of 1.75 on either side.
    /// </summary>
    static Sprite Cross => Painter.Sprite("Cross", 64, 64, p => p
        .Pen(Curve("M-16 16 L16 -16 M-16 -16 L16 16"), Color.White, 9).Pen(Curve("M-16 16 L16 -16 M-16 -16 L16 16"), Wrong, 5.5f),
        pixelsPerUnit: PixelsPerUnit);

    static void PaintTile(Painter p, char kanji)
    {
        var tile = Box(TileSize.X, TileSize.Y, 8);
        p.Slab(tile, new SlabColors(Color.White, Palette.Rgb(0xFFF3E0), Palette.Rgb(0x6CB98F)), lip: 4);
        Write(p, kanji, 37);
    }

    static void Write(Painter p, char kanji, float size) =>
        p.Text($"{kanji}", new TextStyle(size, Palette.Rgb(0x6B3F66)) { FillFoot = Palette.Text.Darker(0.25f) });
}
