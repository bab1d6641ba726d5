/*
 * Assembles the object tree of the exchange pop-up and hands its parts to the fields of a new
 * Menu_Foodon_Exchange, which fills in texts, item, icons and buttons when it starts. Texts and
 * pictures are built at once, while the answer buttons and the icon table are templates that the
 * pop-up copies from.
 */
namespace Kelu.Game;

/// <summary>Builds the pop-up: the item on rays of light, and below it what it costs.</summary>
static class ExchangeTemplate
{
    const float Width = 680, Height = 520, ItemY = 86;

    public static SceneObject Build()
    {
        var root = Ui.Group(null, "IngredientExchange");
        var board = Boards.Tinted(root, Width, Height, Board_Common.BOARD_COL_DEF.PANEL_BROMPRESENT);
        Ui.Image(board, UiSprites.Rays(230), y: ItemY);
        Ui.Image(board, UiSprites.Card(Width - 50, 128, Slabs.Cream, corner: 30), y: -112);
        return root.Add(new Menu_Foodon_Exchange
        {
            m_objBoard = board,
            m_objItemPlace = Ui.Group(board, "ItemPlace", y: ItemY, z: -70),
            m_compFont_Title = FontTextTemplates.Build(board, y: Height / 2, size: 30, width: Boards.BandShare * Width - 40),
            m_compFont_Mess = FontTextTemplates.Build(board, y: -204, size: 28, width: Width - 60, height: 56),
            m_compFont_Cnt = Counter(board),
            m_prefabButtonOk = Answer("Yes", Slabs.Good),
            m_prefabButtonNg = Answer("No", Slabs.Over),
            m_prefabData_Foodon = Data_Foodon.Template,
            m_sprtMaru = Symbols.Sticker(Symbol.Check, 26, Slabs.Good),
        }).Object;
    }

    static qzFontText Counter(SceneObject board)
    {
        var counter = FontTextTemplates.Build(board, size: 20, width: 60);
        // Only a pattern: the pop-up copies it below each icon and activates the copy, so this one
        // must stay hidden.
        counter.Object.Active = false;
        return counter;
    }

    /// <summary>
    /// The caption is left empty because AddButton in the pop-up sets it from the text table.
    /// </summary>
    static SceneObject Answer(string name, SlabColors colors) =>
        Buttons.Template(() => Buttons.Pill(null, name, "", width: 220, height: 64, colors: colors));
}
