/*
 * Registers the restaurant's scene and builds it on demand: camera, field, buttons, and the one
 * Menu_Restaurant component that receives them all. The floor and wall objects are made without
 * anything to show; they only give the component places under the field. Pictures that serve this
 * screen alone are painted by the properties below, and Tile and Round give its buttons a common
 * look.
 */
namespace Kelu.Game;

/// <summary>Builds the restaurant's screen. The room itself comes from the asset.</summary>
sealed class RestaurantScene : IContent
{
    const float Pitch = -33;

    public void Register(Catalogue catalogue) => catalogue.Scene(Menu_Restaurant.SceneName, Build);

    static void Build()
    {
        // The camera is framed for the first entry of FIELD_MAX.
        var (target, distance) = Menu_Restaurant.ViewOf(Menu_Restaurant_Tbl.FIELD_MAX[0]);
        SceneCameras.BuildMain(target, new(Pitch, 0, 0), distance);
        // The camera keeps a yaw of 0 and the field is turned instead, so that the room is seen
        // along its diagonal. The floor and both walls are its children and turn with it.
        var field = new SceneObject("Field").Turned(0, -45, 0);
        var root = Ui.Group(null, "Restaurant");
        // Buttons placed in a corner count from there, hence the negative offsets under the right
        // one: -230, -310 and -390 stand 80 apart. Those placed in the root, at -350 and 350, do
        // not go by the corners.
        var (left, right) = (FrontStage.Corner(root, qzAnchor.Side.TopLeft), FrontStage.Corner(root, qzAnchor.Side.TopRight));
        // Most templates come from a property of their own class. The one for m_task_DispTimeUp is
        // looked up by its path, so it has to be registered before this scene is built.
        root.Add(new Menu_Restaurant
        {
            m_Field = field,
            m_Base_Floor = field.AddChild("Floor"),
            m_Base_Wall_L = field.AddChild("Wall_L"),
            m_Base_Wall_R = field.AddChild("Wall_R"),
            m_compMenuRoot = FrontStage.ReturnBar(root),
            StockButton = Tile(root, "Stock", -350, -245, Pictures.Shadowed("fork_and_knife_with_plate", 60)),
            DesignButton = Tile(root, "Furnish", 350, -245, FurniturePictures.TableAndChair(0, 62)),
            ZoomUpButton = Round(right, Symbol.Plus, -60, -230, "ZoomIn"),
            ZoomDownButton = Round(right, Symbol.Minus, -60, -310, "ZoomOut"),
            TipsButton = Round(right, Symbol.Question, -60, -390, "Tips"),
            FoodonButton = Tile(right, "Ingredients", -60, -140, Pictures.Shadowed("basket", 60)),
            AutoSwitchCorner = left,
            m_spMake = MakeBadge,
            m_spAutoLv = AutoLevel,
            m_spSoldOut = SoldOut,
            m_prefabExp = task_Restaurant_Exp.Template,
            m_prefabLvUp = Menu_Restaurant_LvUp.Template,
            m_prefab_RcpStock = Menu_RecipeStockBoard.Template,
            m_task_PopUp_Info = task_PopUp_Restaurant_Info.Template,
            m_task_PopUp_OpenClose = task_PopUp_Restaurant_OpenClose.Template,
            m_task_DailyBonus = task_PopUp_Restaurant_DailyBonus.Template,
            m_task_HaveCoinBoard = task_HaveCoinBoard.Template,
            m_prefabViewTime = task_ViewTime.Template,
            m_prefab_SwitchBtn = task_SwitchButton.Template,
            m_task_OkyakuFukidashi = task_OkyakuFukidashi.Template,
            m_task_DispTimeUp = Resources.Template(task_DispTimeUp.TemplatePath)!,
            m_PopUp_FoodonInfo = task_PopUp_FoodonInfo.Template,
            m_prefabMessageBoard = task_keluDialog_2DCom.Template,
            m_prefab_DispTips = task_DispTips.Template,
            m_prefab_TtlTag = task_TitleTag.Template,
            m_keluCoinGetBoard = keluCoinGetBoard.Template,
            m_prefabIconBoard = task_CustomBoardTabs.Template,
            m_prefabIconBase = IconBoardTemplates.Slot,
            m_prefabStorePop = PopUp_ItemStore_Check.Template,
            m_prefabFewCoin = PopUp_ItemStore_FewCoin.Template,
            m_CoinDispData = task_DispCoin.Template,
        });
    }

    /// <summary>
    /// The label is one more than AUTO_TOUCH_LV: a value of 4 would read 5.
    /// </summary>
    static Sprite AutoLevel => Painter.Sprite("AutoLevel", 96, 40, static p =>
        p.Slab(Figure.Pill(84, 30), Slabs.Pink, lip: 3).At(-22, 0, () => p.Fill(Figure.Heart(20), Color.White))
            .Text($"{Menu_Restaurant_Tbl.AUTO_TOUCH_LV + 1}", TextStyles.On(Slabs.Pink, 22), x: 14));

    /// <summary>In the corner of the button that it decorates.</summary>
    static Sprite MakeBadge => Painter.Sprite("MakeBadge", 110, 110, static p =>
        p.Slab(Figure.Circle(19).At(34, 32), Slabs.Good, lip: 3).Fill(Symbols.Shape(Symbol.Plus, 22).At(34, 32), Color.White));

    /// <summary>
    /// Ring and bar are joined into one figure and filled in one go. The bar reaches 44 to either
    /// side, so its ends run into the ring.
    /// </summary>
    static Sprite SoldOut => Painter.Sprite("SoldOut", 110, 110, static p =>
        p.Picture("fork_and_knife_with_plate", 84, shadow: true)
            .Fill(Figure.Ring(48, 9) + Figure.Box(88, 9).Turned(-45), Palette.Cherry));

    /// <summary>
    /// The picture goes into the button's Content, not beside it under the parent.
    /// </summary>
    static task_SpriteButton Tile(SceneObject parent, string name, float x, float y, Sprite picture)
    {
        var button = Buttons.Tile(parent, name, 84, 82, x, y, corner: 28).Staying();
        Ui.Image(button.Content, picture);
        return button;
    }

    static task_SpriteButton Round(SceneObject parent, Symbol symbol, float x, float y, string name) =>
        Buttons.Round(parent, symbol, x, y, 62, Slabs.Violet, name).Staying();
}
