/*
 * Registers the builder of the achievements screen under the menu's scene name. Build lays out
 * backdrop, board and sparkle and then adds Menu_JissekiMenu with its links filled in. Button and
 * Window only make templates; the menu copies them at run time through the Entry methods, which
 * supply the icon.
 */
namespace Kelu.Game;

/// <summary>Builds the screen of the achievements: a board for all badges, and the window that explains one.</summary>
sealed class AchievementsScene : IContent
{
    const float BoardWidth = 664, BoardHeight = 530;
    /// <summary>
    /// IconHeight is the shared centre of the window's well, rays and icon place, so that they move
    /// together.
    /// </summary>
    const float WindowWidth = 636, WindowHeight = 430, IconHeight = 66;

    public void Register(Catalogue catalogue) => catalogue.Scene(Menu_JissekiMenu.SceneName, Build);

    static void Build()
    {
        var root = Ui.Group(null, "AchievementsScreen");
        Ui.Backdrop(root, Backdrops.Wallpaper(Palette.Sunshine, "trophy", "star", "sports_medal", "crown"));
        var board = Ui.Board(root, BoardWidth, BoardHeight, keluTextTable.Get(eKELU_TEXT.GMC_MIDASHI), y: -3, band: Slabs.Violet);
        // Relies on the board naming its title band "Band"; the tag and the trophy are hung on it
        // and so move with the board.
        var title = board.Child("Band")!;
        AfterTitleTag.Show(title, MENUCHOICE_MODE.JISSEKI);
        Ui.Image(board, UiSprites.Well(616, 400, corner: 30), y: -14);

        // Between the backdrop and the board, so that it covers nothing.
        var sparkle = FrontEffects.AreaSparkle(root);
        sparkle.SetSortingOrder(0);

        // The initialiser runs before Add is called, so the component already has all its links
        // when it joins the scene.
        root.Add(new Menu_JissekiMenu
        {
            m_resButton = SceneObject.Template(Button),
            m_resWindow = SceneObject.Template(Window),
            m_prefabTitleTag = task_TitleTag.Template,
            m_objLinkedTitleIcon = Ui.Picture(title, "trophy", 84, -222, 6).Object,
            m_cmpGoButton = Buttons.Pill(Ui.Group(root, "Go", z: -10), "Next",
                keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.NEXT), y: -216, width: 220, height: 66),
            m_cmpLinkedAreaKira = sparkle,
            m_cmpLinkedMenuRoot = FrontStage.ReturnBar(root),
        });
    }

    static SceneObject Button()
    {
        var root = Ui.Group(null, "Achievement");
        var check = Ui.Image(root, Symbols.Sticker(Symbol.Check, 24), 34, 24, name: "Checker").Object;
        // Brought forward, as smaller z values are nearer here, so that the picture which Entry
        // adds later does not cover the mark.
        check.LocalPosition = check.LocalPosition.WithZ(-1);
        return root.Add(new Menu_JissekiButton { m_objLinkedChecker = check.Hidden() }).Object;
    }

    static SceneObject Window()
    {
        var root = Ui.Group(null, "AchievementWindow");
        Ui.Image(root, UiSprites.Board(WindowWidth, WindowHeight));
        // The well spans heights 186 to -54 and the text below it -70 to -154, so a taller well
        // would run into the text.
        Ui.Image(root, UiSprites.Well(WindowWidth - 60, 240, corner: 30), y: IconHeight);
        Ui.Image(root, UiSprites.Rays(236), y: IconHeight);
        var place = Ui.Group(root, "IconLocate", y: IconHeight);
        var check = Ui.Image(place, Symbols.Sticker(Symbol.Check, 36), 62, 40, name: "Checker").Object;
        check.LocalPosition = check.LocalPosition.WithZ(-1);
        // The text starts empty and the check mark and close sign hidden; the menu fills or shows
        // them for each opening. The close sign is only shown, since any touch closes the window.
        return root.Add(new Menu_JissekiWindow
        {
            m_cmpFontExplanation = Texts.Body(root, "", size: 34, y: -112, width: WindowWidth - 80, height: 84),
            m_objIconLocate = place,
            m_objLinkedChecker = check.Hidden(),
            CloseSign = Ui.RoundButton(root, Symbol.Close, WindowWidth / 2 - 8, WindowHeight / 2 - 8, 58, Slabs.Over)
                .Object.Hidden(),
        }).Object;
    }
}
