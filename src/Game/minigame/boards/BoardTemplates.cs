/*
 * Builds the boards, signs and buttons that appear over a mini-game: countdown, bonus, time up,
 * pause, end and the cover for wide screens. Register files the bonus and the time-up board under
 * their paths, while the others are had by calling their public methods. Most methods hang a
 * component on a root and hand it its pieces, many as nested templates. The countdown and the
 * bonus stand at FrontDepth on the common layer; the rest of the roots belong to the last layer,
 * where what is to be read must be turned round.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>The looks of the boards that frame every mini-game.</summary>
sealed class BoardTemplates : IContent
{
    /// <summary>On the common layer, in front of all that a game shows.</summary>
    const float FrontDepth = -40;

    /// <summary>
    /// What is shown at twice its size is built at full size within a child of this scale, so that it stays sharp.
    /// </summary>
    const float Half = 0.5f;

    // Turned over, because it is seen from behind on the last layer.
    public static Sprite RetryMark => Painter.Sprite("RetryMark", 110, 110, p => p
        .Sticker(Symbols.Shape(Symbol.Retry, 84).Scaled(-1, 1), Slabs.Primary), pixelsPerUnit: 4);

    public void Register(Catalogue catalogue)
    {
        catalogue.Template(MG_Bonus.TemplatePath, Bonus);
        catalogue.Template(task_DispTimeUp.TemplatePath, () =>
            LastLayer.Group("TimeUp").Add(new task_DispTimeUp { p_crFontText = FontTextTemplates.Boxed(240) }).Object);
    }

    public static SceneObject CountDown()
    {
        var root = Ui.Group(null, "CountDown", z: FrontDepth);
        // The discs run 3, 2, 1, in the order of counting, and are hidden children of the root;
        // the sign and the call are templates instead.
        return root.Add(new MG_CountDown
        {
            s_clsCountDown_Sprite = [Count(root, 3, Slabs.Low), Count(root, 2, Slabs.Good), Count(root, 1, Slabs.Violet)],
            m_sprite_ShopOpen = SceneObject.Template(() => ShopSign(Fixed(keluText_EnglishTbl.eTEXT.OPEN), Slabs.Good, 1)),
            m_spDoujouText_Hajime = SceneObject.Template(() => DojoCall(Fixed(keluText_EnglishTbl.eTEXT.START))),
        }).Object;
    }

    public static SceneObject End() => LastLayer.Group("EndBoard").Add(new MG_End
    {
        m_prefab_Board = SceneObject.Template(() => EndBoard("star", "star")),
        BoardOfSuccess = SceneObject.Template(() => EndBoard("party_popper", "star")),
        BoardOfFailure = SceneObject.Template(() => EndBoard("tulip", "cherry_blossom")),
        m_prefab_TextFont = FontTextTemplates.Boxed(170),
        m_prefab_ShopClose = SceneObject.Template(() => ShopSign(keluTextTable.Get(eKELU_TEXT.MG_OSHIMAI), Slabs.Over, 0.7f)),
        m_spDoujouEnd = SceneObject.Template(() => DojoCall(keluTextTable.Get(eKELU_TEXT.MG_OSHIMAI))),
    }).Object;

    public static SceneObject Pause()
    {
        const float VeilSize = 8000;
        var root = LastLayer.Group("PauseBoard");
        // The veil starts disabled, so the game stays clear until it is switched on. Resume and
        // Exit are drawn at half scale: a diameter of 190 measures 95 here and 190 again when
        // shown at twice its size.
        return root.Add(new MG_keluPause
        {
            p_StartButtonData = RoundButton("Pause", Symbol.Pause, 48, Slabs.Secondary, scale: 1, offset: new(-8, 12)),
            p_PauseButtonData =
            [
                RoundButton("Resume", Symbol.Play, 190, Slabs.Primary, Half),
                RoundButton("Exit", Symbol.Back, 100, Slabs.Violet, Half),
            ],
            p_AnchorTopLeft = SceneObject.Template(() => LastLayer.Corner(qzAnchor.Side.TopLeft)),
            Veil = root.AddChild("Veil", new(0, 0, defineApl.LAST_Z_PAUSE_BOARD)).Add(
                new SpriteRenderer { Sprite = Sprite.White, Size = new(VeilSize), Color = Palette.Dusk, Enabled = false }),
        }).Object;
    }

    /// <summary>
    /// A quilt like the curtain's that begins at its origin and hides what lies further out on a very wide screen.
    /// </summary>
    public static SceneObject WideCover()
    {
        const float Height = 700, Trim = 14, Patch = 160;
        const int Columns = 7, Rows = 5;
        var cover = LastLayer.Group("WideCover");
        // Both divisions are meant to drop the remainder. Piece 9 is in column 2 and row 1, so it
        // sits at x = 400, y = -160. Rows must be odd for the quilt to be centred on y = 0. The
        // extra unit of size lets neighbours overlap, so that no gap shows.
        for (int i = 0; i < Columns * Rows; i++)
            Piece(new(Patch + 1, Patch + 1), Patch * (i % Columns + 0.5f), Patch * (i / Columns - Rows / 2),
                CurtainArt.PlainPanel);
        // Centred at 7, the strip covers x from 0 to 14 and so edges the side at the origin.
        Piece(new(Trim, Height), Trim / 2, 0, Sprite.White, Palette.Trim);
        return cover;

        void Piece(Vector2 size, float x, float y, Sprite sprite, Color? color = null) => cover.AddChild("Piece", new(x, y, 0))
            .Add(new SpriteRenderer { Sprite = sprite, Size = size, Color = color ?? Color.White });
    }

    static string Fixed(keluText_EnglishTbl.eTEXT text) => keluText_EnglishTbl.GetTextName(text);

    static SceneObject Count(SceneObject root, int number, SlabColors colors)
    {
        // The three discs share one sprite name, so the number is the variant that tells them
        // apart.
        var disc = Painter.Sprite("Count", 210, 210, p => p
            .Slab(Circle(80), Slabs.Cream, lip: 8)
            .Fill(Circle(69), colors.Face)
            .Shine(Circle(69))
            .Text($"{number}", TextStyles.On(colors, 104)), variant: number, pixelsPerUnit: 3);
        return Ui.Image(root, disc, name: $"Count{number}").Object.Hidden();
    }

    /// <summary>
    /// The pictures lie in the turned child, where a negative x is on the left as usual. The
    /// unturned root is returned, for callers to place.
    /// </summary>
    static SceneObject EndBoard(string large, string small)
    {
        var board = LastLayer.Group("Board");
        var look = LastLayer.Facing(board);
        Ui.Board(look, 470, 150);
        Ui.Picture(look, large, 84, -226, 58, turn: 16);
        Ui.Picture(look, small, 62, 228, -54, turn: -14);
        Ui.Picture(look, small, 40, 244, 8, turn: 10);
        return board;
    }

    static SceneObject ShopSign(string words, SlabColors colors, float scale)
    {
        var sign = Ui.Group(null, "ShopSign");
        // The scale sits on the child, so that a scale set on the sign itself does not undo it.
        var look = sign.AddChild("Look").Scaled(scale, scale, 1);
        // The cord is painted first: its ends at y = 50 vanish behind the slab, whose top is at
        // 65.
        Ui.Image(look, Painter.Sprite("ShopSign", 380, 300, p => p
            .Fill(Line(7, (-110, 50), (0, 128), (110, 50)), Palette.Grain)
            .Slab(Circle(13).At(0, 128), Slabs.Gold, lip: 3)
            .Slab(Box(330, 130, 30), Slabs.Cream, lip: 8)
            .Fill(Box(308, 108, 22), colors.Face), variant: colors));
        Ui.Label(look, words, TextStyles.On(colors, 62), width: 280);
        return sign;
    }

    static SceneObject DojoCall(string words)
    {
        var call = Ui.Group(null, "DojoCall");
        // Undoes what DojoWord.Slam does to the word. The child's x of -50 / 3, times 3 and turned
        // by 180 degrees, becomes +50, which cancels the word's own -50; the scales 3 and 1/3 make
        // 1.
        var look = Ui.Group(call, "Look", x: -DojoWord.Offset / DojoWord.Scale).Scaled(1 / DojoWord.Scale);
        Ui.Label(look, words, TextStyles.Shout(Slabs.Over, 120), width: 700);
        return call;
    }

    // Staying, or it would vanish after its first press.
    static SceneObject RoundButton(
        string name, Symbol symbol, float diameter, SlabColors colors, float scale, Vector2 offset = default) =>
        Buttons.Template(() =>
        {
            var button = Buttons.Round(null, symbol, diameter: diameter, colors: colors, name: name).Staying();
            button.m_eButton_SeNo = BUTTON_SE_DEF.NONE;
            // Offset and scale go to the visible part, which leaves the button's own position and
            // scale to whoever places it.
            button.m_objSprite.At(offset.WithZ(0)).Scaled(scale, scale, 1);
            return button;
        });

    static SceneObject Bonus() => Ui.Group(null, "MG_Bonus", z: FrontDepth).Add(new MG_Bonus
    {
        m_sprBoard =
        [
            Burst(Slabs.Cream, Slabs.Fair), Burst(Slabs.Gold, Slabs.Primary, "star"),
            Burst(Slabs.Low, Slabs.Violet), Burst(Slabs.Gold, Slabs.Over),
        ],
        m_prefab_TextFont = FontTextTemplates.Boxed(150, 72),
    }).Object;

    static SceneObject Burst(SlabColors inside, SlabColors rim, string? picture = null) => SceneObject.Template(() =>
    {
        var board = Ui.Group(null, "Burst");
        // The picture is a child of this halved object too, so its 150 measures 75. Both colours
        // are in the variant, because all bursts share one name.
        var look = Ui.Image(board, Painter.Sprite("Burst", 460, 300, p =>
        {
            // Growing comes after stretching, or the 7 would be stretched as well. The two factors
            // differ to keep the rim even: half the width is 110 * 1.75 + 7 = 199.5, of which 7%
            // is about 14, and half the height is about 117, of which 12% is also about 14.
            var burst = Star(110, points: 14, waist: 0.8f).Scaled(1.75f, 1).Grown(7);
            p.Slab(burst, rim).Fill(burst.Scaled(0.93f, 0.88f), inside.Face);
        }, variant: (inside, rim))).Object.Scaled(Half, Half, 1);
        if (picture != null) Ui.Picture(look, picture, 150);
        return board;
    });
}
