/*
 * Registers and builds the scene for Menu_Gochisou. Build lays the place, sets up two cameras with
 * the same view, and makes the menu component with its touch area, templates and buttons.
 * AddBoards and AddRating then fill in further fields of the menu with parts of the screen,
 * several of which start hidden. Mouth makes the bite that Menu_RResult_Mask_Mouth plays.
 */
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>
/// Builds the scene of the tasting: a laid place seen from the chair, and what Kelu brings when she asks how it was.
/// </summary>
sealed class GochisouScene : IContent
{
    /// <summary>
    /// BiteRadius stays a little under the 64 of the jaws, so the hole is no wider than the mouth
    /// that leaves it.
    /// </summary>
    const float ViewHeight = 29, RatingSeconds = 12, BiteRadius = 56;

    /// <summary>Right behind the main camera, so that nothing but the plate hides the steam.</summary>
    const float SteamDepth = 1;

    static readonly Vector3 Eye = new(0, 1.4f, 0.4f), Pitch = new(-46, 0, 0);

    static Sprite Heart => Painter.Sprite("RatingHeart", 260, 250, p => p.Slab(Figure.Heart(200), Slabs.Pink, lip: 12));

    static Sprite Jaw => Painter.Sprite("Jaw", 148, 90, p =>
    {
        p.Slab(Figure.Pie(64, 0, 180), Slabs.Over, lip: 0);
        // The teeth are 21 wide and stand 23 apart, which leaves gaps of 2. The outer ones sit
        // lower to follow the curve: x = -46 gets y = 6, x = -23 gets 8, and the middle one gets
        // 10.
        for (int i = -2; i <= 2; i++)
            p.Fill(Figure.Box(21, 24, corner: 6).At(i * 23, 10 - 2 * Math.Abs(i)), Slabs.White.Face);
    });

    public void Register(Catalogue catalogue) => catalogue.Scene(Menu_Gochisou.SceneName, Build);

    static void Build()
    {
        KitchenTemplates.PlaceForMenu().Object.At(0, 0, 3);
        Tableware.LayPlace(new SceneObject("Place"));
        // The distance follows from the height that should fit into the view, and both cameras
        // share it.
        float distance = Characters.CameraDistance(ViewHeight);
        var camera = SceneCameras.BuildMain(Eye, Pitch, distance).GetInTree<Camera>()!;
        camera.Object.Get<qzModel_Camera>()!.m_bCopy_3D_01 = false;
        var steamCamera = SceneCameras.Perspective("Scene_3D_Steam_Camera", eL_LAYER00, SteamDepth);
        // Needs the same eye, pitch and distance as the main camera, or the steam wouldn't line up
        // with the dish.
        qzModel_Camera.SetCamera_Transform(steamCamera, Eye, Pitch, distance);
        Characters.Kelu(eL_3D_01);

        var root = new SceneObject(Menu_Gochisou.SceneName);
        var screen = Ui.Group(null, "TastingScreen");
        // The touch area is a box 24 wide and 24 deep. With its centre at 3.5 and a height of 7,
        // it stands on y = 0 and reaches up to 7.
        var menu = root.Add(new Menu_Gochisou
        {
            m_camera3D = camera,
            m_objFoodEatCollider = root.AddChild("TouchArea", new(0, 3.5f, 0))
                .Add(new BoxCollider { Size = new(24, 7, 24) }).Object,
            m_objMask_Prefab = SceneObject.Template(Mouth),
            m_prefabTitleTag = task_TitleTag.Template,
            m_prefab_ResultStar = task_ResultStar.Template,
            StarPlace = root.AddChild("StarPlace", new(0, 370, 0)),
            m_prefab_KeluCoin = task_DispCoin.Template,
            m_compHeartMove = CustomEffectTemplates.FlyingHearts(screen),
            m_compMenuRoot = FrontStage.ReturnBar(screen),
            m_compButtonNext = TastingButtons.Next(root, Slabs.Violet),
        });
        // The menu already hangs on root here, so code that runs while it is being added can't see
        // the fields that these two calls fill.
        AddBoards(menu, screen);
        AddRating(menu, screen);
    }

    static void AddBoards(Menu_Gochisou menu, SceneObject screen)
    {
        var place = Ui.Group(screen, "DishPlace", y: 274);
        AfterTitleTag.Show(place, MENUCHOICE_MODE.GOCHISOU_MODE);
        // Hidden apart from its parent, so showing DishPlace doesn't yet show the name.
        var board = menu.m_objBoardRecipe = Ui.Group(place, "DishName").Hidden();
        menu.RecipeBoardFace = Ui.Image(board, UiSprites.Board(460, 96)).Object;
        // Smaller than its board of 460 by 96, which leaves 30 at each side and 8 above and below.
        menu.m_compFontText_RecipeName = Texts.Body(board, "", size: 28, width: 400, height: 80);
        var message = menu.m_objMessage = Ui.Group(screen, "Message", y: -262).Hidden();
        Ui.Image(message, UiSprites.Band(560, 64, Slabs.Violet));
        menu.m_compMessage = Texts.On(message, "", Slabs.Violet, 28, width: 510);
        var enough = menu.m_compSpButtonCom = Buttons.Round(screen, Symbol.Heart, 0, 0, 96, Slabs.Primary, "Enough");
        enough.Object.Active = false;
    }

    static void AddRating(Menu_Gochisou menu, SceneObject screen)
    {
        var heart = menu.m_objHeart = Ui.Image(screen, Heart, name: "Heart").Object.At(270, -130, 0).Hidden();
        // The touch box is 200 by 190 on a picture of 260 by 250, so touches at the picture's
        // outer edge miss it.
        heart.Add(new BoxCollider { Size = new(200, 190, 10) });
        var board = menu.m_objTokutenBoard = Ui.Group(screen, "Score", 270, 44).Hidden();
        Ui.Image(board, UiSprites.Band(170, 76, Slabs.Title));
        menu.m_compFontText_Tokuten = Texts.On(board, "0", Slabs.Title, 48, width: 130);
        var timer = menu.m_compTimer = keluTimer.Build(screen);
        timer.Object.At(-270, 60, 0).Scaled(1.3f);
        timer.m_Frm = RatingSeconds;
        timer.AnimationCancel();
    }

    /// <summary>Two rows of teeth that snap shut, and the hole that they leave.</summary>
    static SceneObject Mouth()
    {
        const float Open = 40, Shut = 5;
        var root = Ui.Group(null, "Mouth");
        var mouth = Ui.Group(root, "Jaws");
        Ui.Image(mouth, Jaw, name: "Upper").Object.At(0, Open, 0);
        // The same picture upside down, so that the two rows face each other.
        Ui.Image(mouth, Jaw, name: "Lower").Object.At(0, -Open, 0).Scaled(1, -1, 1);
        // Each row first opens 10 further, to 50 from the middle, then snaps to 5 at 0.22 seconds
        // and rests there until the clip ends at 0.3. The tracks go by name, so "Upper" and
        // "Lower" have to match the two children above.
        mouth.Animate(Clip.Once("Bite", 0.3f)
            .MoveY("Upper", Open, (0.12f, Open + 10), (0.22f, Shut), Shut)
            .MoveY("Lower", -Open, (0.12f, -Open - 10), (0.22f, -Shut), -Shut));
        // Stays hidden until the jaws have closed and Bite switches it on.
        var mark = Ui.Group(root, "Mark").Add(new FoodHole { Radius = BiteRadius }).Object.Hidden();
        return root.Add(new Menu_RResult_Mask_Mouth { m_objMouth = mouth, m_objMogu = mark }).Object;
    }
}
