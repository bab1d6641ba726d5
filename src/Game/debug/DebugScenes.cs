/*
 * Registers the debug scenes under their names, each with a callback that fills a new page.
 * Register hands these to the catalogue through its local Add, and the helpers below build the
 * usual contents: Gallery shows existing gallery scenes, and Testers offers a list of titled
 * actions. FishingBoard and Thing make such titled entries for one board or object each, so a
 * scene can list several of them.
 */
using static Kelu.Game.TestBexo_Prefab;
using static Kelu.Game.TestJorn_Object;

namespace Kelu.Game;

/// <summary>The scenes that only the debug menu leads to: viewers and tests.</summary>
sealed class DebugScenes : IContent
{
    public void Register(Catalogue catalogue)
    {
        Add("keluDB_MG_Viewer", static page => page.Add<MiniGameViewer>());
        Add("keluDB_RecipesViewer", static page => page.Add<RecipeViewer>());
        // Looks up the names when the page is filled, not while Register runs, so dish galleries
        // that are registered after this class are found too. This is why the lambda captures the
        // catalogue and can't be static.
        Add("taskTest_Fenk_RecipeFood", page => Gallery(page,
            [.. catalogue.SceneNames.Where(static name => name.StartsWith("Gallery_Dishes_", StringComparison.Ordinal))]));
        Add("taskTest_Fenk_KeluViewer", static page => Gallery(page, "Gallery_Kelu", "Gallery_Faces", "Gallery_Costumes"));
        Add("keluDB_TipsViewer", static page => Gallery(page, "Gallery_Tips"));
        Add("testRanking", static page => Gallery(page, "Gallery_Contest"));
        Add("DebugTest_Heslip_Touch", static page => Gallery(page, "Gallery_Touch"));
        Add("DebugTest_Heslip_Bicha", static page => Gallery(page, "Gallery_Effects_Screen"));
        Add("DebugTest_Heslip_Spd", static page => Testers(page, ("Speed of a flick", static page => page.Add<SpeedTest>())));
        Add("DebugTest_Heslip_DebugFuncMenu", static page => page.Add<task_DebugFuncMenu>());
        Add("testFB01", static page => Testers(page, ("Social network", static page => page.Add<FriendsTest>())));
        Add("testADS", static page => Testers(page, ("Advert networks", static page =>
        {
            // Attaches the sample adverts before AdsDebug is loaded and started, so they are in
            // place when its Init runs.
            SampleAdverts.Attach();
            AdsDebug.Init(page, AdsDebug.Load()!);
        })));
        Add("taskTest_Fenk", TestCamera);
        Add("taskTest_Fenk_FoodEat", static page => page.Add(new Passage { Target = Menu_Gochisou.SceneName }));
        Add("taskTestFenk_Prefab", static page => Testers(page,
            FishingBoard(POPUP_NO.FISHINGVIEWTIME), FishingBoard(POPUP_NO.POPUPFISHINGDAILY),
            FishingBoard(POPUP_NO.FISHINGLEVELUP)));
        Add("taskTest_Porlund", static page => Testers(page, Thing(Test_ObjctNo.BOARD), Thing(Test_ObjctNo.CHARA_MESS),
            Thing(Test_ObjctNo.GET_CHARA), Thing(Test_ObjctNo.BONUS), Thing(Test_ObjctNo.FISHING_GET)));

        catalogue.Template(_Qv_Folder._DEBUG + nameof(AdsDebug), static () =>
        {
            // One button template serves all three network fields, so a change to its look or size
            // shows in each of them.
            var button = Buttons.Template(static () => Buttons.Pill(null, "Network", "", width: 260, height: 70));
            return Ui.Group(null, nameof(AdsDebug))
                .Add(new AdsDebug { btnAppLovin = button, btnAdColony = button, btnEngixAds = button }).Object;
        });

        // The group is made inside the callback, so each run of it fills a page of its own, named
        // after the scene.
        void Add(string scene, Action<SceneObject> fill) => catalogue.Scene(scene, () => fill(Ui.Group(null, scene)));
    }

    static void Gallery(SceneObject page, params string[] pages) => page.Add(new GalleryViewer { Pages = pages });

    static void Testers(SceneObject page, params (string Title, Action<SceneObject> Fill)[] testers) =>
        page.Add(new TesterViewer { Testers = testers });

    /// <summary>The kitchen, to walk through with the debug camera.</summary>
    static void TestCamera(SceneObject page)
    {
        // Places the kitchen and the main camera before the viewer is added, so the debug camera,
        // which a tester adds later, has a scene to move through.
        KitchenTemplates.PlaceForMenu();
        SceneCameras.BuildMain(new(0, 20, 0), new(-20, 0, 0), 400);
        page.Add(new TesterViewer
        {
            IsOverScene = true,
            Testers =
            [
                ("Debug camera", static page =>
                {
                    page.Add<qzDebug_Camera>();
                    qzDebug_Camera.Set_DebugButton(true);
                }),
            ],
        });
    }

    /// <summary>
    /// The title is the enum member's name. Each entry passes the same array, with null at index 0
    /// and the templates from index 1; only m_ePopupNo tells the boards apart. The lambda makes a
    /// new component on each run.
    /// </summary>
    static (string, Action<SceneObject>) FishingBoard(POPUP_NO board) => ($"{board}", page => page.Add(new TestBexo_Prefab
    {
        m_ePopupNo = board,
        p_oPrefab = [null, task_FishingViewTime.Template, task_PopUp_Fishingdaily.Template, task_FishingLevelUp.Template],
    }));

    /// <summary>
    /// All kinds get the same templates, and p_eTestObjNo alone says which one is wanted. The bonus
    /// template is fetched when the entry runs, not when the list is built, and has to be
    /// registered by then.
    /// </summary>
    static (string, Action<SceneObject>) Thing(Test_ObjctNo kind) => ($"{kind}", page => page.Add(new TestJorn_Object
    {
        p_eTestObjNo = kind,
        p_2DMain = page,
        m_PrefabTask = [task_FishingItemInfo.Template, task_Character_Message.Template, task_FishingGetEffect.Template],
        m_BonusPrefab = Resources.Template(MG_Bonus.TemplatePath)!,
    }));
}
