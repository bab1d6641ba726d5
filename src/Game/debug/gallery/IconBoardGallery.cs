/*
 * Registers one scene whose component builds a tabbed icon board at the start, then polls it in
 * every update and brings it in again when a close is reported. Icons supplies both the tab
 * pictures and the four sets on the board, and EveryState answers the board when it asks whether
 * an icon is open.
 */
namespace Kelu.Game;

/// <summary>Shows the tabbed icon board with icons in every state. Close it, and it comes back.</summary>
sealed class IconBoardGallery : Component, IContent
{
    static readonly string[] Wares = ["carrot", "tomato", "strawberry", "shortcake", "cooking", "egg", "crown", "trophy"];

    task_CustomBoardTabs _board = null!;

    public void Register(Catalogue catalogue) =>
        catalogue.Scene("Gallery_IconBoard", () => Ui.Group(null, "Page").Add<IconBoardGallery>());

    protected override void OnStarted()
    {
        Launch.StartServices();
        Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Mint);
        _board = task_CustomBoardTabs.SetInit(task_CustomBoardTabs.Template, Object, -30, 4, Icons(4, 40),
            task_CustomBoardTabs._TAB_TYPE._00, true, false);
        _board.setButton_X();
        _board.setBoardColor(task_CustomBoardTabs.BOARD_COLOR.RESTAURANT);
        _board.setIconBoardOnIcon([Icons(20, 64), Icons(8, 64), Icons(9, 64), Icons(3, 64)], IconBoardTemplates.Slot,
            new EveryState());
        _board.setCoinDisp(0, 0, 0, 120);
        _board.setStockDisp(0, 0, 1, 3);
    }

    protected override void OnUpdate()
    {
        // The same board object is brought back in after a delay, so nothing in OnStarted runs
        // again.
        if (_board.isButtonTouch() == task_CustomBoardTabs.RESULT_CLOSE) After(1, () => _board.SetReInAnim());
    }

    /// <summary>
    /// The wares repeat when count exceeds eight: of 20 icons, numbers 0, 8 and 16 are carrots.
    /// </summary>
    static task_CustomBoardTabs.ICON_DATA Icons(int count, float size) => new()
    {
        SpriteData = [.. Enumerable.Range(0, count).Select(i => Pictures.Shadowed(Wares[i % Wares.Length], size))],
    };

    sealed class EveryState : task_CustomBoardTabs.ICON_OPEN_CHECK
    {
        /// <summary>
        /// On tab 0 the first icon is open and the others take their state from the remainder: if
        /// _MAX were 4, icon 5 would get state 1. Later tabs are wholly open.
        /// </summary>
        public override RSLT isOpenIcon(SceneObject oya, int tab, int page, int ino) =>
            tab > 0 || ino == 0 ? RSLT._OK : (RSLT)(ino % (int)RSLT._MAX);
    }
}
