using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>Builds the status card, 500 by 280 units, and the page that explains it.</summary>
static class StatusCardTemplate
{
    const float Width = 500, Height = 280, StarSize = 76;

    static readonly string[] RankEmblems = ["hatching_chick", "egg", "cooking", "sports_medal", "trophy", "crown"];

    static Sprite Sheen => Painter.Sprite("CardSheen", Width, Height, p =>
    {
        var face = Box(Width, Height, 34);
        p.Fill(face, (Color.White.WithAlpha(0.25f), Color.White.WithAlpha(0))).Inside(face, () => p
            .Fill(Box(70, 600).Turned(-30).At(90, 0) + Box(22, 600).Turned(-30).At(164, 0), Color.White.WithAlpha(0.1f)));
    }, pixelsPerUnit: 1);

    public static SceneObject Card() => SceneObject.Template(() =>
    {
        var root = FacingCamera.Group(null, "StatusCard");
        var main = Ui.Group(root, "main", z: -2);
        var board = Ui.Board(main, 600, 380, keluTextTable.Get(eKELU_TEXT.STA_TITLE), y: 10);
        var card = root.Add(new Menu_StatusCard
        {
            Main = main,
            m_ObjBoard = board,
            Title = Ui.Image(main, UiSprites.Card(400, 58, Slabs.Violet, corner: 29), y: -178, name: "Title").Object.Hidden(),
            m_objCard = Ui.Group(main, "Card", z: -1),
            IconBadge = Ui.Group(root, "IconBadge", z: -11).Hidden(),
            m_StarCoinBase = SceneObject.Template(Star),
            EndButton = Buttons.Close(Ui.Group(board, "Buttons", z: -10), 286, 176).Shown(),
            m_compButtonInfo = Buttons.Round(board.Child("Buttons"), Symbol.Info, 280, -166, colors: Slabs.Low).Shown(),
        });
        Texts.On(card.Title, eKELU_TEXT.STA_TITLE, Slabs.Violet, 28, width: 360);
        Ui.Image(card.IconBadge, Symbols.Coin());
        card.UpArrow = Ui.Image(card.IconBadge, Symbols.Sticker(Symbol.Up, 36, Slabs.Good), x: 28).Object;
        card.CoinPlace = Ui.Group(card.m_objCard, "CoinPlace", Width / 2 + 64, -30);
        PaintFace(card, card.m_objCard);
        return root;
    });

    /// <summary>The card in miniature, for the button that opens it.</summary>
    public static SceneObject Miniature() => SceneObject.Template(() =>
    {
        const float W = 390, H = 280;
        var root = Ui.Group(null, "SmallStatusCard");
        return root.Add(new func_ButtonStatusCardDispBoard
        {
            m_objStarData = UiSprites.Star(),
            m_objCol_main = Ui.Image(root, UiSprites.Card(W, H, Slabs.White, corner: 60)).Object,
            m_objCol_insBD = Ui.Image(root, UiSprites.Flat(W - 60, H - 60, corner: 40)).Object,
            m_objCol_starL = Ui.Image(root, UiSprites.Flat(230, 230)).Object,
            m_objCol_starS = Ui.Image(root, UiSprites.Flat(W - 130, 22), y: -92).Object,
            m_objCol_light = Ui.Image(root, Painter.Sprite("SmallCardFrame", W, H, p => p
                .Fill(Box(W - 18, H - 18, 52).Stroked(14), Color.White))).Object,
            m_objLight = [Ui.Image(root, Symbols.Sparkle(110), 140, 90).Object],
        }).Object;
    });

    /// <summary>A board with the way from stars to coins between its lines.</summary>
    public static SceneObject Explanation(SceneObject parent, eKELU_TEXT deed, params eKELU_TEXT[] rest)
    {
        var page = Ui.Board(parent, 700, 480, keluTextTable.Get(eKELU_TEXT.STA_TITLE));
        if (rest.Length > 0) Texts.Body(page, eKELU_TEXT.STA_EXP_00, size: 26, y: 150, width: 600);
        Texts.On(page, deed, Slabs.Primary, 34, y: 90, width: 600);
        var strip = Ui.Image(page, UiSprites.Well(540, 130, corner: 40), y: -20).Object;
        Ui.Picture(strip, deed == eKELU_TEXT.STA_EXP_PAT_PACK ? "books" : "open_book", 96, -200);
        Ui.Image(strip, UiSprites.Star(96));
        Ui.Image(strip, Symbols.Coin(84), 200);
        foreach (float x in (float[])[-100, 100]) Ui.Image(strip, Symbols.Sticker(Symbol.Next, 44), x);
        for (int line = 0; line < rest.Length; line++) Texts.Body(page, rest[line], size: 26, y: -116 - 38 * line, width: 600);
        return page;
    }

    static void PaintFace(Menu_StatusCard card, SceneObject face)
    {
        card.m_objCol_main = Ui.Image(face, UiSprites.Card(Width, Height, Slabs.White, corner: 34)).Object;
        card.m_objCol_insBD = Ui.Image(face, UiSprites.Flat(Width - 40, 58, corner: 26), y: -88).Object;
        card.m_objCol_starL = Hollows(face, Menu_StatusCard.STAR_L_MAX, StarSize + 6, spacing: 90, y: 4);
        card.m_objCol_starS = Hollows(face, Menu_StatusCard.STAR_S_MAX, StarSize / 2, spacing: 40, y: -88);
        Ui.Image(face, Sheen);
        card.m_objCol_light = Ui.Image(face, Painter.Sprite("CardFrame", Width, Height,
            p => p.Fill(Box(Width - 18, Height - 18, 27).Stroked(4), Color.White))).Object;
        card.m_objLight =
            [Ui.Image(face, Symbols.Sparkle(44), 130, 104).Object, Ui.Image(face, Symbols.Sparkle(28), -110, 76).Object];
        card.m_objLnkName = [.. RankEmblems.Select(emblem => Ui.Picture(face, emblem, 76, y: 90).Object)];
        card.m_txtMul = Texts.On(face, "", Slabs.Primary, 28, 214, -54);
        card.Mark = KeluFace.Place(face, 110, -206, 112).Object;
    }

    static SceneObject Hollows(SceneObject face, int count, float size, float spacing, float y)
    {
        var row = Ui.Group(face, "Hollows");
        for (int i = 0; i < count; i++)
            Ui.Image(row, UiSprites.Flat(size, size), spacing * (i - (count - 1) / 2f), y, name: $"coinCard_starBase_{i:00}_00");
        return row;
    }

    static SceneObject Star()
    {
        var root = Ui.Group(null, "StarCoin");
        var main = Ui.Image(root, UiSprites.Star(StarSize)).Object;
        return root.Add(new Menu_StatusCard_StarCoin { m_objMain = main,
            m_txtNum = Texts.On(main, "", Slabs.Primary, 28, y: -4) }).Object;
    }
}
