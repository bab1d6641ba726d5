/*
 * Draws the coin displays in code and registers them as templates. Each builder hangs pictures and
 * texts under the root it is given and returns the component with its fields set to those parts.
 * The components work on their parts through these fields, so a changed layout has to keep them
 * filled.
 */
namespace Kelu.Game;

/// <summary>Builds the coin counter, the purse, the price tag and the window of the daily coins.</summary>
sealed class CoinTemplates : IContent
{
    const float CoinSize = 68, AmountSize = 34, AmountWidth = 60;

    static Sprite Thanks => Painter.Sprite("Thanks", 90, 60, p => p
        .Sticker(Figure.Heart(40).Turned(12).At(-12, -6), Slabs.Over)
        .Sticker(Figure.Heart(24).Turned(-16).At(24, 10), Slabs.Pink, border: 3));

    internal static Sprite SaleMark => Painter.Sprite("Sale", 90, 90, p => p
        .Sticker(Figure.Star(36, points: 12, waist: 0.8f), Slabs.Over)
        .Text("%", TextStyles.On(Slabs.Over, 40)));

    public void Register(Catalogue catalogue)
    {
        UiTemplates.Register(catalogue, Counter);
        UiTemplates.Register(catalogue, Purse);
        UiTemplates.Register(catalogue, PriceTag);
    }

    static task_DispCoin Counter(SceneObject root)
    {
        // The counter takes the parent of p_BaseObj as its stage and puts the moving number and
        // the thanking figure there, so the group that faces the camera has to stay the direct
        // parent of this one.
        var body = Ui.Group(FacingCamera.Group(root, "Stage"), "Base");
        // Stays hidden until a gain, when ShowCheerer makes it active. HideCheerer goes by that
        // same state.
        var cheerer = KeluFace.Place(body, 54, 46, 2, turn: -14).Object.Hidden();
        // ShowThanks reads the coin's picture back from the SpriteRenderer on this object, so the
        // picture can't move to a child.
        var coin = Ui.Image(body, Symbols.Coin(CoinSize), name: "Coin").Object;
        return new()
        {
            p_BaseObj = body,
            p_CharaObj = cheerer,
            p_CoinObj = coin,
            p_FontObj = FontTextTemplates.Build(coin, "", size: AmountSize, width: AmountWidth),
            p_FontData = FontTextTemplates.Boxed(AmountWidth, size: AmountSize),
            p_TicketSprite = Pictures.Shadowed("admission_tickets", 80),
            p_CharaObj2 = Pictures.Shadowed("hatching_chick", 70),
            p_ThanQ = Thanks,
        };
    }

    static task_HaveCoinBoard Purse(SceneObject root)
    {
        var board = Ui.Group(root, "Board");
        var face = FacingCamera.Group(board, "Face");
        Ui.Image(face, UiSprites.Card(170, 54, Slabs.White, corner: 54));
        Ui.Image(face, Symbols.Coin(), x: -58);
        Texts.Body(face, "×", size: 20, x: -16);
        return new() { m_objCoinBoard = board, m_compFontTex_CoinBoard = Texts.Body(face, "0", size: 30, x: 34, width: 76) };
    }

    static task_PriceTag PriceTag(SceneObject root)
    {
        var face = FacingCamera.Group(root, "Face");
        Ui.Image(face, UiSprites.Card(120, 42, Slabs.Cream, corner: 42));
        return new()
        {
            p_CoinObj = Ui.Image(face, Symbols.Coin(48), x: -44).Object,
            p_CoinNumFont = FontTextTemplates.Build(face, "", x: 17, size: 26, width: 66),
            p_SaleObjData = SaleMark with { Pivot = new(0.8f, 0.1f) },
        };
    }
}
