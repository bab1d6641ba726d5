/*
 * Registers the challenge scene and builds it from its wall, board, title band and corner buttons.
 * Build makes the shared parts first and then hands them to one MENU_SelectChallenge component,
 * which owns the behaviour from there on. The groups for games, categories and the category's icon
 * are left empty, and so is the title; the component fills them once it knows its category.
 */
namespace Kelu.Game;

/// <summary>Builds the challenge screen: a board full of games, with the other categories below it.</summary>
sealed class ChallengeSelectScene : IContent
{
    /// <summary>
    /// TitleWidth also places what goes with the band: the group of the category's icon stands at
    /// 290 / 2 + 20 = 165, and the title may take 290 - 44 = 246.
    /// </summary>
    const float BoardWidth = 624, BoardHeight = 470, TitleWidth = 290, TopBar = 266;

    /// <summary>Brings the places of the buttons, which the challenge table fixes, onto the board.</summary>
    const float ListScale = 0.9f, ListY = 31;

    /// <summary>Before the darkness that lies behind an open panel.</summary>
    const float Front = -10;

    public void Register(Catalogue catalogue) => catalogue.Scene(MENU_SelectChallenge.SceneName, Build);

    static void Build()
    {
        var wall = FrontStage.WallWithKelu(
            Backdrops.Wallpaper(Palette.Sky, "trophy", "admission_tickets", "star", "circus_tent"));
        var root = Ui.Group(null, "ChallengeScreen");
        var frame = FacingCamera.Group(root, "Frame");
        var board = Ui.Group(frame, "Board");
        Boards.Body(board, BoardWidth, BoardHeight);
        Boards.Band(frame, TitleWidth, TopBar);
        var back = FrontStage.ReturnBar(root);
        var arrow = back.m_clsButton.m_compSpriteButton_Array[0].Object;
        // Only the arrow is moved, not its whole bar. The darkness of a panel lies at Z -8, so at
        // -10 the arrow still shows before it, as it must: the return button also serves while a
        // panel is open.
        arrow.LocalPosition = arrow.LocalPosition.WithZ(Front);
        // The initialiser fills the fields before Add receives the component, so OnCreated finds
        // its groups and buttons in place.
        root.Add(new MENU_SelectChallenge
        {
            Wall = wall,
            Frame = frame,
            TitlePlace = Ui.Group(root, "Kind", TitleWidth / 2 + 20, TopBar, -2),
            p_BoadBase = board,
            p_ScrollParentObj = Ui.Group(root, "Games", y: ListY).Scaled(ListScale, ListScale, 1),
            rect = AdvertArea.Reserve(root, 420, 66, new(0, -282, Front)),
            CategoryPlace = Ui.Group(root, "Categories", y: -278),
            p_FontTask = Texts.On(root, "", Slabs.Title, 30, y: TopBar, width: TitleWidth - 44),
            m_cmpLinkedMenuRoot = back,
            StoreButton = StoreButton(FrontStage.Corner(root, qzAnchor.Side.TopRight)),
            SkillTestButton = SkillTestButton(root),
            Purse = AddPurse(FrontStage.Corner(root, qzAnchor.Side.TopLeft)),
        });
    }

    static task_SpriteButton StoreButton(SceneObject corner)
    {
        var button = Buttons.Tile(corner, "Store", 76, 72, -58, -54, Slabs.Secondary, corner: 36).Staying();
        Ui.Picture(button.Content, "shopping_bags", 50);
        return button;
    }

    static task_SpriteButton SkillTestButton(SceneObject root)
    {
        var button = Buttons.Tile(root, "SkillTest", 100, 112, -366, 150, Slabs.Fair).Staying();
        button.Object.LocalPosition = button.Object.LocalPosition.WithZ(Front);
        // The picture comes from the template of the explanation that this button opens, so that
        // template must carry its component.
        Ui.Image(button.Content, task_PopUp_UdedameshiExp.Template.Get<task_PopUp_UdedameshiExp>()!.m_spManaita, y: 12).Object
            .Scaled(0.8f, 0.8f, 1);
        return button.Captioned(eKELU_TEXT.CHA_UDEDAMESHI, y: -38, size: 18);
    }

    static task_HaveCoinBoard AddPurse(SceneObject corner)
    {
        var purse = task_HaveCoinBoard.SetInit(task_HaveCoinBoard.Template, corner);
        purse.SetPos(192, -54, Front);
        return purse;
    }
}
