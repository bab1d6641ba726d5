using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>Builds the scene of the recipe result: a place laid on the kitchen counter, Kelu, and the buttons.</summary>
sealed class RecipeResultScene : IContent
{
    /// <summary>Kelu stands in front of the steam and behind the boards.</summary>
    const float KeluDepth = 25;

    /// <summary>Leaves no room for Kelu beside the next button, so she stands smaller and above it.</summary>
    static bool IsNarrow => Screen.Width < 960;

    public void Register(Catalogue catalogue) => catalogue.Scene(Menu_RecipeResult.SceneName, Build);

    static void Build()
    {
        KitchenTemplates.PlaceForMenu().Object.At(0, 0, 8);
        Tableware.LayPlace(new SceneObject("Place"), cutlery: false);
        SceneCameras.BuildMain(new(0.9f, 0.2f, 0.6f), new(-34, 0, 0), Characters.CameraDistance(viewHeight: 36));
        Characters.Kelu(eL_3D_MGRESULT).Object.At(Menu_RecipeResult.VEC_POS_KELU).Turned(0, 16, 0);
        AddButtons(new SceneObject(Menu_RecipeResult.SceneName).Add(new Menu_RecipeResult
        {
            m_camera_3DMGResult = KeluCamera(),
            m_prefab_Hyouka = SceneObject.Template(EvaluationTemplate.Build),
            m_prefabError = task_ServerError.Template,
            m_prefab_ButtonRestaurant = taskButton_Restaurant.Template,
            HandTemplate = BookTemplates.PointingHand(),
        }));
    }

    static Camera KeluCamera()
    {
        var (target, viewHeight) = keluGameInfo.CHK_MENU_MODE_DOUJYOU() ? (new Vector3(-4, 52, 0), 150)
            : IsNarrow ? (new Vector3(27, 104, 0), 230) : (new Vector3(-12, 112, 0), 168);
        var camera = SceneCameras.Perspective("Scene_3D_MGResult_Camera", eL_3D_MGRESULT, KeluDepth);
        qzModel_Camera.SetCamera_Transform(camera, target, Vector3.Zero, Characters.CameraDistance(viewHeight));
        return camera;
    }

    static void AddButtons(Menu_RecipeResult result)
    {
        var topLeft = result.m_objButton_Gochi_Anchor = Anchor(result.Object, qzAnchor.Side.TopLeft);
        var bar = FacingCamera.Group(topLeft, "MenuRoot");
        result.m_compMenuRoot = bar.Add(new qzMenu_Root
        {
            m_clsButton = { m_compSpriteButton_Array = [Buttons.Round(bar, Symbol.Back, 46, -46, 68, Slabs.Violet)] },
        });
        result.m_compButtonGochisou = Guest(bar, "Brom tastes", Portraits.Brom(54));
        result.m_compButtonGochisouKelu = Guest(bar, "Kelu tastes", KeluFace.Now(54));
        result.m_compButtonGochisouMode = Tile(bar, "Taste", Pictures.Sprite("face_savoring_food", 52));
        result.m_compButtonDiary =
            Tile(Anchor(result.Object, qzAnchor.Side.TopRight), "Diary", Stickers.Album(54));
        result.m_compButtonNext =
            Buttons.Round(Anchor(result.Object, qzAnchor.Side.BottomRight), Symbol.Next, diameter: 80, colors: Slabs.Primary);

        var middle = Anchor(result.Object, qzAnchor.Side.Center);
        result.m_compButtonWindow00 = Buttons.Round(middle, Symbol.Down, diameter: 54, colors: Slabs.Low, name: "Hide board");
        result.m_compButtonWindow01 = Buttons.Round(middle, Symbol.Up, diameter: 54, colors: Slabs.Low, name: "Show board");
    }

    static SceneObject Anchor(SceneObject root, qzAnchor.Side side) =>
        new SceneObject($"Anchor_{side}", root) { Layer = (int)eL_2D_LAST }
        .Add(new qzAnchor { side = side, bCamera_Use2DLast = true, bPosZ_Zero = true }).Object;

    static task_SpriteButton Guest(SceneObject parent, string name, Sprite face)
    {
        var button = Buttons.Tile(parent, name, 100, 68);
        Ui.Image(button.Content, face, x: -17);
        Ui.Image(button.Content, Pictures.Sprite("fork_and_knife", 34), x: 29);
        return button;
    }

    static task_SpriteButton Tile(SceneObject parent, string name, Sprite picture)
    {
        var button = Buttons.Tile(parent, name, 72, 68);
        Ui.Image(button.Content, picture);
        return button;
    }
}
