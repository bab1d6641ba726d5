/*
 * Lays out the screen of presents and adds the MENU_GetPresent that runs it. Register enters Build
 * under the scene's name. Build creates backdrop, title, cards, buttons and counter, and hands
 * them to the component, which works only on what it is given here. The cards come from Examples
 * and take their captions from MENU_GetPresent.Presents by the same index.
 */
using static Kelu.Game.SECRET_ITEM_CATEGORY;

namespace Kelu.Game;

/// <summary>Builds the screen of the presents: five wrapped choices, and how many of them are free.</summary>
sealed class PresentListScene : IContent
{
    static readonly Vector2 CardSize = new(180, 176);

    /// <summary>
    /// Must keep the order and length of MENU_GetPresent.Presents, because a card's index picks
    /// both its caption and the present that a touch opens. The upper three stand 204 apart,
    /// leaving gaps of 24 between cards 180 wide, and the lower two are centred under those gaps.
    /// </summary>
    static readonly (SECRET_ITEM_CATEGORY, int Type, int Color, Vector2 Place)[] Examples =
    [
        (KELUISHOU_BODY, 1, 3, new(-204, 78)), (KELUISHOU_HAIR, 0, 2, new(0, 78)), (TOOL_KEY, 1, 4, new(204, 78)),
        (KITCHEN, 0, 4, new(-102, -122)), (TABLET, 0, 2, new(102, -122)),
    ];

    public void Register(Catalogue catalogue) => catalogue.Scene(MENU_GetPresent.SceneName, Build);

    static void Build()
    {
        var root = Ui.Group(null, "Presents");
        Ui.Backdrop(root, BackdropPattern.Rays, Palette.Rose);
        var sparkle = FrontEffects.AreaSparkle(root);
        var title = Ui.Title(root, keluTextTable.Get(eKELU_TEXT.TTL_GIFT_FOR_YOU), 400, y: 276, colors: Slabs.Violet);
        var corner = FrontStage.Corner(root, qzAnchor.Side.BottomRight);
        // Take and Close belong to the board that opens later at depth -3. This group lies at -12,
        // nearer to the viewer, so the board does not cover them.
        var front = Ui.Group(root, "Front", z: -12);
        root.Add(new MENU_GetPresent
        {
            Icons = [.. Examples.Select((example, number) => Card(root, number, example))],
            Take = Buttons.Pill(front, "Take", eKELU_TEXT.BTN_PRE_GET, 0, -238, 230, 62, picture: "wrapped_gift").Staying(),
            Close = Buttons.Close(front, 312, 160, 60).Staying(),
            Shop = Wardrobe(corner),
            Points = Counter(root),
            Title = title,
            Invitation = Texts.Body(root, eKELU_TEXT.PRE_SETSUMEI, 23, y: 221, width: 500, height: 30).Object,
            Sparkle = sparkle.Object,
            m_cmpLinkedMenuRoot = FrontStage.ReturnBar(root),
        });
    }

    static task_SpriteButton Card(SceneObject root, int number, (SECRET_ITEM_CATEGORY, int, int, Vector2) example)
    {
        var (category, type, color, place) = example;
        // Picture and backing go on the card's Content, where MENU_GetPresent also puts its mark
        // for an owned present.
        var card = Buttons.Tile(root, $"Present_{number}", CardSize.X, CardSize.Y, place.X, place.Y, corner: 34).Shown();
        Ui.Image(card.Content, UiSprites.Flat(122, 122), y: 18).Color = Palette.Rose.Lighter(0.72f);
        var picture = Ui.Image(card.Content, WardrobePictures.Of(category, type, color, 112), y: 18).Object;
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(picture);
        return card.Captioned(MENU_GetPresent.Presents[number].Title, y: -62, size: 22, on: Slabs.Secondary);
    }

    /// <summary>Leads back to the wardrobe, where the presents can be worn.</summary>
    static task_SpriteButton Wardrobe(SceneObject corner)
    {
        var button = Buttons.Tile(corner, "Wardrobe", 96, 94, -70, 72, corner: 32).Shown();
        Ui.Image(button.Content, WardrobePictures.Of(KELUISHOU_BODY, 0, 0, 70));
        return button;
    }

    /// <summary>How many presents are still to be chosen.</summary>
    static qzFontText Counter(SceneObject root)
    {
        var corner = FrontStage.Corner(root, qzAnchor.Side.TopRight);
        var pill = Ui.Image(corner, UiSprites.Card(124, 54, corner: 27), -82, -50).Object;
        Ui.Picture(pill, "wrapped_gift", 58, -46, 4);
        // The "0" only holds the place: MENU_GetPresent writes the real number into this text when
        // it starts.
        return Texts.Body(pill, "0", 32, 22);
    }
}
