/*
 * Draws the templates from which the store's pop-ups and their sale badges are copied. Register
 * ties each builder to the catalogue. Question and Refusal go through Priced, which calls Furnish
 * for the board, texts and picture place and then adds what a price needs; Handover calls Furnish
 * directly. Positions are given as empty marker objects, which the pop-ups read when they start.
 */
namespace Kelu.Game;

/// <summary>Builds the store's pop-ups.</summary>
sealed class StorePopUpTemplates : IContent
{
    const float Width = 560;

    // Behind the badge and the frame of a picture, and before the screen's darkening.
    const float BoardDepth = 1.5f;

    static readonly Vector2 UsualStretch = new(0.75f), WideStretch = new(0.9f, 0.75f);

    static SceneObject GreenButton => Pill("OK", Slabs.Good);

    static SceneObject RedButton => Pill("Close", Slabs.Over);

    public void Register(Catalogue catalogue)
    {
        UiTemplates.Register(catalogue, Badges);
        UiTemplates.Register(catalogue, Question);
        UiTemplates.Register(catalogue, Refusal);
        UiTemplates.Register(catalogue, Handover);
        UiTemplates.Register(catalogue, NameLabel);
    }

    /// <summary>
    /// The order sets the index of each badge in p_PicData: 0% is at 0, 25% at 1, 50% at 2 and 70%
    /// at 3. A new discount put between them shifts the later ones.
    /// </summary>
    static MENU_ItemStore_SaleDisp Badges(SceneObject root) =>
        new() { p_PicData = [.. ((int[])[0, 25, 50, 70]).Select(Badge)] };

    /// <summary>
    /// The badges share one name and size, so the percentage also goes in as the variant to tell
    /// them apart.
    /// </summary>
    static Sprite Badge(int percent) => Painter.Sprite("SaleBadge", 92, 92, p => p
        .Sticker(Figure.Star(39, points: 12, waist: 0.86f), Slabs.Over, border: 4)
        .Text($"-{percent}%", TextStyles.On(Slabs.Over, 24), maxWidth: 62), variant: percent);

    static PopUp_ItemStore_Check Question(SceneObject root)
    {
        var popUp = Priced(root, new PopUp_ItemStore_Check(), height: 380, goodsY: 62, wordsY: -66);
        popUp.p_OKButtonPos = Place(root, "OKPlace", 122, -136);
        popUp.p_NGButtonPos = Place(root, "NGPlace", -122, -136, 0.9f);
        (popUp.p_OKButtonData, popUp.p_NGButtonData) = (GreenButton, Pill("NG", Slabs.Over));
        return popUp;
    }

    static PopUp_ItemStore_FewCoin Refusal(SceneObject root)
    {
        var popUp = Priced(root, new PopUp_ItemStore_FewCoin(), height: 500, goodsY: 70, wordsY: -100);
        // There is one place for a button, in the middle. The pop-up puts either the red or the
        // green one there, so the green template under NG is no second button.
        popUp.p_OKButtonPos = Place(root, "OKPlace", 0, -209, 0.85f);
        (popUp.p_OKButtonData, popUp.p_NGButtonData) = (RedButton, GreenButton);
        popUp.p_FontData = FontTextTemplates.Common;
        popUp.p_ViewTimeData = task_ViewTime.Template;
        return popUp;
    }

    static PopUp_ItemStore_Buy Handover(SceneObject root)
    {
        const float Height = 526, GoodsY = 84;
        // Depth 1 lies between the board's face at 1.5 and the picture's place at -1, so the rays
        // shine over the board but behind the goods.
        Ui.Image(root, UiSprites.Rays(250), y: GoodsY).Object.LocalPosition = new(0, GoodsY, 1);
        var popUp = Furnish(root, new PopUp_ItemStore_Buy(), Width, Height, 0, GoodsY, 1.5f, -76, WideStretch);
        popUp.p_OKButtonPos = Place(root, "ClosePlace", 0, -228, 0.72f);
        popUp.p_OKButtonData = RedButton;
        popUp.p_SceneButtonObj = [SceneButton("artist_palette"), SceneButton("circus_tent"), SceneButton("puzzle_piece")];
        return popUp;
    }

    static PopUp_ItemStore_NameDisp NameLabel(SceneObject root) => new()
    {
        p_BoardData = UiTemplates.Picture(UiSprites.Card(460, 72, Slabs.White, corner: 36)),
        p_NameFont = FontTextTemplates.Build(Ui.Group(root, "Words", z: -1), size: 32, width: 410, height: 64, name: "Name"),
    };

    /// <summary>
    /// Sets the picture left of the middle, at -126, and the price tag right of it, at 134, both at
    /// the height goodsY.
    /// </summary>
    static T Priced<T>(SceneObject root, T popUp, float height, float goodsY, float wordsY) where T : PopUp_ItemStore_Priced
    {
        Furnish(root, popUp, Width, height, -126, goodsY, 1.4f, wordsY, UsualStretch);
        popUp.p_TagPos = Place(root, "TagPlace", 134, goodsY, 1.2f);
        popUp.p_task_PriceTagData = task_PriceTag.Template;
        popUp.p_SaleDispData = MENU_ItemStore_SaleDisp.Template;
        return popUp;
    }

    static T Furnish<T>(
        SceneObject root, T popUp, float width, float height, float iconX, float iconY, float iconScale, float wordsY,
        Vector2 stretch)
        where T : PopUp_ItemStore
    {
        popUp.p_BoardData = Board(width, height, stretch);
        // Without a title the board ends 72 times iconScale above the picture's centre. For the
        // question this cuts 190 - 62 - 100.8 = 27.2 from the top.
        popUp.UntitledBoard = Board(width, height, stretch, cut: height / 2 - iconY - 72 * iconScale);
        popUp.p_TitleFont = FontTextTemplates.Build(root, y: height / 2, size: 30, width: Boards.BandShare * width - 40,
            name: "Title");
        popUp.p_CheckFont = FontTextTemplates.Build(root, y: wordsY, size: 30, width: width - 60, height: 60, name: "Message");
        popUp.p_IconPosObj = Place(root, "IconPlace", iconX, iconY, iconScale);
        // The colour spot starts hidden, which hides its child as well. The inner square of 32 on
        // a card of 44 leaves a rim of 6 on each side.
        popUp.p_ColorObj =
            Ui.Image(root, UiSprites.Card(44, 44, Slabs.White, corner: 22)).Object.At(iconX + 62, iconY - 44, -2).Hidden();
        popUp.p_ColorOnObj = Ui.Image(popUp.p_ColorObj, UiSprites.Flat(32, 32)).Object;
        return popUp;
    }

    /// <param name="cut">How much lower its upper edge is without a title.</param>
    static SceneObject Board(float width, float height, Vector2 stretch, float cut = 0) => SceneObject.Template(() =>
    {
        var board = Ui.Group(null, "Board");
        // Painted at the size at which it will be seen.
        var face = Ui.Group(board, "Face", z: BoardDepth);
        // Undoes the stretch that the board is meant to be shown with: for 0.75 the face is
        // enlarged by 1.33, and the two together give 1. The stretch must match the scale used
        // when showing it.
        face.LocalScale = (Vector2.One / stretch).WithZ(1);
        // Losing cut in height and moving down by half of it keeps the lower edge in place. A
        // height of 380 cut by 27.2 gives 352.8 around -13.6, which still ends at -190. The
        // title's band is drawn only when nothing is cut.
        Boards.Tinted(Ui.Group(face, "Sheet", y: -cut / 2), width, height - cut, band: cut == 0);
        return board;
    });

    /// <summary>
    /// Makes an empty marker, slightly in front, whose position and scale stand for those of the
    /// thing put there later.
    /// </summary>
    static SceneObject Place(SceneObject root, string name, float x, float y, float scale = 1)
    {
        var place = Ui.Group(root, name, x, y, -1);
        place.LocalScale = new(scale, scale, 1);
        return place;
    }

    /// <summary>
    /// The caption stays empty here, since the pop-up writes it when it makes the button.
    /// </summary>
    static SceneObject Pill(string name, SlabColors colors) =>
        Buttons.Template(() => Buttons.Pill(null, name, "", width: 220, height: 64, colors: colors));

    static SceneObject SceneButton(string picture) => Buttons.Template(() =>
    {
        var button = Buttons.Tile(null, "GoScene", 330, 74, colors: Slabs.Primary, corner: 30)
            .Captioned("", size: 34, width: 290, on: Slabs.Primary);
        Ui.Picture(button.Content, picture, 52, -128);
        return button;
    });
}
