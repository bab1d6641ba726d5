/*
 * Registers three flat pages that show the parts screens are made of. Each starts with Page, which
 * sets up the flat camera and a backdrop, and then places its pieces in units around the middle of
 * the screen. Symbols, patterns and button states are placed by their enum numbers, so renumbering
 * an enum moves its samples.
 */
namespace Kelu.Art;

/// <summary>Shows how screens are built: the pieces, the symbols and backdrops, and the picture set.</summary>
internal sealed class InterfaceGallery : IContent
{
    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Interface", BuildPieces);
        catalogue.Scene("Gallery_Symbols", BuildSymbols);
        catalogue.Scene("Gallery_Pictures", BuildPictures);
    }

    /// <summary>The root of a flat page with a backdrop.</summary>
    internal static SceneObject Page(Sprite backdrop)
    {
        var page = GalleryPage.Flat("", Palette.Trim);
        Ui.Backdrop(page, backdrop);
        return page;
    }

    static void BuildPieces()
    {
        var page = Page(Backdrops.Of(BackdropPattern.Tiles, Palette.Mint));
        Ui.Clock(page, -496, 242).Left = 0.68f;
        Ui.Label(page, "1280", TextStyles.Score, 536, 258, anchor: TextAnchor.MiddleRight);
        Ui.Label(page, "+50", TextStyles.Bonus, 536, 204, anchor: TextAnchor.MiddleRight);

        var board = Ui.Board(page, 430, 276, "Hamburger Steak", 309, 4).Popping();
        Ui.Image(board, UiSprites.Star(), y: 52);
        Ui.Label(board, "Juicy! Turn it a little earlier for the third star.", y: -32, width: 300, height: 56);
        Ui.Button(board, "Again", "Again", -100, -94, 180, 48, Slabs.Secondary);
        Ui.Button(board, "Next", "Next", 100, -94, 180, 48);

        AddShop(page);
        Ui.Picture(page, "woman_cook", 188, -470, -236);
        Ui.Label(Ui.Image(page, UiSprites.Bubble(250, 86, tip: new(-152, -22)), -247, -215).Object,
            "Slice the carrot\nwith long strokes!", width: 218, height: 66);
        // One column for each state, 211 apart from x = 12. The state is set after building, so
        // the buttons of a column otherwise differ only by their own settings.
        foreach (var state in Enum.GetValues<ButtonState>())
        {
            float x = 12 + 211 * (int)state;
            Ui.Label(page, $"{state}", TextStyles.Caption with { Size = 15 }, x, -172);
            Ui.Button(page, $"Cook{state}", "Cook", x, -213, picture: "cooking").State = state;
            Ui.Button(page, $"Recipe{state}", "Recipe", x, -280, height: 48, colors: Slabs.Secondary).State = state;
        }
    }

    static void AddShop(SceneObject page)
    {
        var shop = Ui.Board(page, 520, 250, "Market", -250, 17, band: Slabs.Good);
        Ui.RoundButton(shop, Symbol.Close, 244, 112, 52, Slabs.Over);
        string[] wares = ["carrot", "tomato", "strawberry", "shortcake"];
        for (int i = 0; i < wares.Length; i++)
        {
            // The four slots show different looks: the first gets a raised card, the others wells,
            // and only the last shows a hollow picture. Their centres run from x = -177 to 177.
            var ground = i == 0 ? UiSprites.Card(104, 100, Slabs.Fair) : UiSprites.Well(104, 100);
            var slot = Ui.Image(shop, ground, 118 * i - 177, 22).Object;
            Ui.Image(slot, i < 3 ? Pictures.Shadowed(wares[i], 76) : Pictures.Hollow(wares[i], 76));
        }
        // This badge and the lock below are placed by hand on slots: at the upper right of the
        // second, centred on -59, and at the lower right of the fourth, centred on 177.
        Ui.Image(shop, Symbols.New("NEW", 50), -16, 62);
        Ui.Image(shop, Symbols.Sticker(Symbol.Lock, 36), 208, -8);
        Ui.Image(shop, Symbols.Coin(48), -146, -76);
        Ui.ProgressBar(shop, 92, -76, 256).Value = 0.6f;
    }

    static void BuildSymbols()
    {
        var page = Page(Backdrops.Wallpaper(Palette.Tangerine, "carrot", "cooking", "strawberry", "shortcake"));
        SlabColors[] colors =
            [Slabs.Primary, Slabs.Secondary, Slabs.Good, Slabs.Low, Slabs.Violet, Slabs.Pink, Slabs.Fair, Palette.Mint];
        foreach (var symbol in Enum.GetValues<Symbol>())
        {
            int i = (int)symbol;
            // Eleven symbols fill a row, and the colours repeat after eight. Symbol 13 is column 2
            // of row 1, at x = -288 and y = 180, in colour 5. A third row would come at y = 96,
            // where the stickers begin, so the page has room for 22.
            Ui.RoundButton(page, symbol, i % 11 * 96 - 480, 264 - i / 11 * 84, colors: colors[i % colors.Length]);
            Ui.Image(page, Symbols.Sticker(symbol), i % 11 * 96 - 480, 92 - i / 11 * 76);
        }
        Sprite[] badges = [Symbols.Medal(1), Symbols.Medal(2), Symbols.Medal(3), Symbols.Medal(12), Symbols.Coin(),
            Symbols.New("NEW"), Symbols.Sparkle()];
        Ui.Image(page, UiSprites.Rays(260), 340, -84);
        Ui.Label(page, "Perfect!", TextStyles.Shout(Slabs.Pink), 340, -84);
        foreach (var (i, badge) in badges.Index())
            Ui.Image(page, badge, i * 96 - 480, -84);
        Color[] paints = [Palette.Rose, Palette.Sky, Palette.Coral, Palette.Mint, Palette.Sunshine, Palette.Lilac];
        foreach (var pattern in Enum.GetValues<BackdropPattern>())
        {
            // The copy made by "with" leaves the backdrop itself unchanged. It shows a 360 by 320
            // cutout at 172 by 153, nearly the same proportions, so the pattern is not stretched.
            var sample = Backdrops.Of(pattern, paints[(int)pattern])
                with { Rect = new Rect(600, 270, 360, 320), Size = new Vector2(172, 153) };
            Ui.Image(page, sample, (int)pattern * 184 - 460, -230);
        }
    }

    static void BuildPictures()
    {
        var page = Page(Backdrops.Of(BackdropPattern.Dots, Palette.Sky));
        string[] names = [.. Pictures.Names];
        // The factor 2.2 is the width 1100 over a height of about 500, so square cells fill that
        // area. With 100 names, the root of 220 rounds up to 15 columns, cells are 73.3 wide and 7
        // rows take 513. At least 8 columns keep a short list from growing huge.
        int columns = Math.Max(8, (int)MathF.Ceiling(MathF.Sqrt(names.Length * 2.2f)));
        float cell = 1100f / columns;
        foreach (var (i, name) in names.Index())
        {
            // The added half puts the group at the middle of its cell, and the picture and label
            // are then placed as fractions of the cell.
            var place = Ui.Group(page, name, (i % columns + 0.5f) * cell - 550, 310 - (i / columns + 0.5f) * cell);
            Ui.Image(place, Pictures.Sprite(name, cell * 0.7f), y: cell * 0.1f);
            Ui.Label(place, name, TextStyles.Body with { Size = 15 }, y: -cell * 0.37f, width: cell - 4);
        }
    }
}
