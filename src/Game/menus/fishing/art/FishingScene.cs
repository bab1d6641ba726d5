namespace Kelu.Game;

/// <summary>Builds the scene of the fishing game around its water.</summary>
sealed class FishingScene : IContent
{
    /// <summary>How far the buttons keep from the screen's edges.</summary>
    internal const float EdgeDistance = 76;

    const float RodHeight = 225, RodWidth = 84, ButtonSize = 104;

    /// <summary>So high that the reel shows over the strip with the hints.</summary>
    static readonly Vector3 Grip = new(-158, -276, 0);

    const float Stoutness = 1.5f;

    public void Register(Catalogue catalogue) => catalogue.Scene(Menu_FishingGame.SceneName, Build);

    static void Build()
    {
        var (target, pitch, distance) = Waters.Eye;
        SceneCameras.BuildMain(target, new(-pitch, 0, 0), distance);
        var root = Ui.Group(null, "FishingGame");
        var (left, right) = (FrontStage.Corner(root, qzAnchor.Side.Left), FrontStage.Corner(root, qzAnchor.Side.Right));
        root.Add(new Menu_FishingGame
        {
            m_compMenuRoot = FrontStage.ReturnBar(root),
            Anchor_TopLeft = FrontStage.Corner(root, qzAnchor.Side.TopLeft),
            m_BG = [Waters.Lake, Waters.Pier, Waters.River, Waters.OpenSea],
            m_prefabExp = task_Restaurant_Exp.Template,
            m_prefabLvUp = task_FishingLevelUp.Template,
            m_prefabViewTime = task_FishingViewTime.Template,
            m_prefab_ItemInfo = task_FishingItemInfo.Template,
            m_prefabRod = SceneObject.Template(Rod),
            m_prefFishIcon = FishIcon.Template,
            m_prefab_FishGet = task_FishingGetEffect.Template,
            m_sprtUki = FishingPictures.Float(200),
            m_sprtExc = TargetArt.Exclamation,
            m_sprtMark = TargetArt.Mark,
            m_sprtScope = TargetArt.Scope,
            m_sprtHook = FishingPictures.Icons(FishingPictures.Hook, 40),
            FishingButton = FishingButton(right),
            TodayButton = Basket(left),
            CollectionButton = FishBook(right),
            m_compButtonAd = Bait(right),
        });
        // Painted while the curtain is closed, though the boards open later.
        _ = (task_PopUp_Fishingdaily.Ground, task_FishingCollection.Ground);
    }

    static task_SpriteButton FishingButton(SceneObject root)
    {
        var button = Buttons.Of(root, "Fish", static state => UiSprites.Button(ButtonSize, ButtonSize, Slabs.Primary, state),
            new(ButtonSize), -EdgeDistance, -245).Staying();
        Ui.Image(button.Content, FishingPictures.Float(66));
        button.SetButtonSE(BUTTON_SE_DEF.NONE, false, SE.SE_1ST_FINGER_TEST, SE.SE_NONE);
        button.SetButtonSE_Protect();
        button.SetButton_SelectFrame(1);
        return button;
    }

    internal static task_SpriteButton Basket(SceneObject left) =>
        PictureButton(left, "TodaysCatch", "basket", EdgeDistance, -245, Slabs.Fair);

    internal static task_SpriteButton FishBook(SceneObject right)
    {
        var button = PictureButton(right, "FishBook", "open_book", -EdgeDistance, 96, Slabs.Violet);
        button.Object.Add(new task_ButtonFishingCollection { m_prefabNewDisp = task_NewDisp.Template });
        return button;
    }

    internal static task_SpriteButton PictureButton(
        SceneObject root, string name, string picture, float x, float y, SlabColors colors)
    {
        var button = Buttons.Tile(root, name, 88, 82, x, y, colors).Staying();
        Ui.Picture(button.Content, picture, 62);
        return button;
    }

    static task_SpriteButton Bait(SceneObject root)
    {
        var button = Buttons.Tile(root, "MakieBtn", 84, 76, -EdgeDistance, -16, Slabs.Good).Staying();
        Ui.Image(button.Content, FishingPictures.Bait).Object.Scaled(0.56f);
        return button;
    }

    /// <summary>Its butt is below the lower edge. At rest it is seen from behind, and therefore short.</summary>
    static SceneObject Rod()
    {
        var root = Ui.Group(null, "Rod");
        var lean = Ui.Group(root, "Lean").At(Grip).Turned(0, 0, 11);
        SceneObject blank = Ui.Group(lean, "Blank"), grip = Ui.Group(lean, "Grip");
        Sprite[] rods = Pictures("long rod", RodWidth, 2 * RodHeight, Tackle.Rod, Stoutness);
        Sprite[] butts = Pictures("rod butt", RodWidth, 96, Tackle.Butt, Stoutness);
        Sprite[] reels = Pictures("rod reel", 74, 74, Tackle.Reel);
        Sprite[] handles = [.. Pictures("rod handle", 26, 47, Tackle.Handle)
            .Select(static handle => handle with { Pivot = new(0.5f, 0.16f) })];
        var rod = Ui.Image(blank, rods[0], y: RodHeight / 2);
        rod.Object.Scaled(1, 0.5f, 1);
        var butt = Ui.Image(grip, butts[0], y: -40);
        var reel = Ui.Image(grip, reels[0], y: 74);
        var handle = Ui.Image(grip, handles[0], y: 74, name: "Handle");
        return root.Add(new Menu_FishingGame_Rod
        {
            m_objRod = blank, Grip = grip, Tip = Ui.Group(blank, "Tip", y: RodHeight), m_pRod = rod, m_pButt = butt,
            m_pReel = reel, m_pRHandleR = handle,
            m_pRodTex = rods, m_pButtTex = butts, m_pReelTex = reels, m_pRHndRTex = handles,
        }).Object;
    }

    /// <summary>One of each level.</summary>
    static Sprite[] Pictures(string name, float width, float height, Func<int, Shape> model, float stoutness = 1) =>
        [.. Enumerable.Range(0, 3).Select(level => Photos.Of(name, width, height, place =>
            place.Part("Tackle", Materials.Wet, Meshes.Of(level, model)).Scaled(stoutness, 1, stoutness), level, pitch: 0))];
}
