using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>
/// Builds step select: the kitchen, Kelu in front of it, and a checked cloth along the bottom on which the steps lie.
/// </summary>
sealed class StepSelectScene : IContent
{
    /// <summary>Over the kitchen, under the picture of the last dish.</summary>
    const float KeluDepth = 3;
    const float ClothWidth = 2000, ClothHeight = 150, Scallop = 40;

    /// <summary>Items stand just above the counter, because a cloth lies on it.</summary>
    const float ClothTop = 0.3f;

    /// <summary>The spots for items, from the first ingredient's to the last utensil's, on the counter tops.</summary>
    static readonly Vector2[] Spots =
    [
        new(0, 4), new(26, 16), new(-26, 16), new(26, 0), new(-26, 0), new(14, -12), new(-14, -12), new(0, -12), new(0, 20),
        new(-46, 8), new(44, 18),
        new(0, 0), new(74, 0), new(-28, -8), new(30, -8), new(-50, -10), new(104, 10),
    ];

    static Sprite Cloth => Painter.Sprite("StepCloth", ClothWidth, ClothHeight + 60, p =>
    {
        var hem = Enumerable.Range(0, (int)(ClothWidth / Scallop) + 1)
            .Aggregate(Box(ClothWidth, ClothHeight + 20).At(0, -26),
                (cloth, i) => cloth + Circle(Scallop * 0.6f).At(i * Scallop - ClothWidth / 2, 52));
        var check = Palette.Coral.WithAlpha(0.3f);
        p.Shadow(hem, drop: -2, blur: 8).Fill(hem, Color.White).Inside(Box(ClothWidth, ClothHeight).At(0, -25), () =>
        {
            p.Fill(p.Whole, Slabs.Cream.Face);
            for (float x = -ClothWidth / 2; x < ClothWidth / 2; x += Scallop) p.Fill(Box(Scallop / 2, 200).At(x, 0), check);
            for (float y = 40; y > -100; y -= Scallop) p.Fill(Box(ClothWidth, Scallop / 2).At(0, y), check);
        });
        for (float x = -ClothWidth / 2; x < ClothWidth / 2; x += Scallop) p.Fill(Circle(4).At(x, 62), check);
        p.Fill(Box(ClothWidth, 34).At(0, -50), Slabs.Cream.Top);
    }, pixelsPerUnit: 1);

    public void Register(Catalogue catalogue) => catalogue.Scene(_MenuSystem.SceneOf(MENUCHOICE_MODE.MGSELECT), Build);

    static void Build()
    {
        var last = qzModel_CameraMain.Get_CameraInfoMove();
        var lastView = qzScreenShot.IsRenderScreenOBJ() ? new QZ_CAMERA_INFO(last.m_vec3Pos, last.m_vec3Rot, last.m_fLen) : null;
        SceneCameras.BuildMain(new(0, 9, 0), new(-17, 0, 0), distance: 290);
        KitchenTemplates.Place();
        Characters.KeluInFront(KeluDepth, viewHeight: 150, height: 61, screenX: 226);
        // This layer lies between Kelu and the picture of the last dish.
        Ui.Image(FacingCamera.Group(null, "Cloth", eSYS_LAYER_DEF.eL_2D), Cloth, y: -254);
        BuildSpots();

        var root = Ui.Group(null, "Menu_GameSelect");
        var corner = Ui.Group(root, "Corner").Add(new qzAnchor { side = qzAnchor.Side.TopLeft, bPosZ_Zero = true }).Object;
        root.Add(new Menu_GameSelect
        {
            LastView = lastView,
            m_prefab_Menu_GameSelect_Icon = Menu_GameSelect_Icon.Template,
            m_compMenuRoot = MenuBar(corner),
            m_compSpButtonKey = Buttons.Round(corner, Symbol.Back, 58, -54, 72, Slabs.Violet, name: "TrialBack"),
            m_comp_keluMGName = TextBoardTemplates.NameLabel(root, y: 266),
            m_prefabError = task_ServerError.Template,
            m_prefab_DiffIcon = DifficultyTemplates.Board(),
            AboveHand = Ui.Group(root, "AboveHand", y: 76),
            DifficultyHolder = Ui.Group(root, "Difficulty", -4, -22),
            m_sprite_Retry = BoardTemplates.RetryMark,
            m_prefabButton = Buttons.Template(() => Buttons.Pill(null, "Dojo", "", width: 260, height: 66, colors: Slabs.Good)),
        });
    }

    static qzMenu_Root MenuBar(SceneObject corner)
    {
        var bar = corner.AddChild("MenuRoot");
        var back = Buttons.Round(bar, Symbol.Back, 58, -54, 72, Slabs.Violet);
        back.m_eButton_SeNo = BUTTON_SE_DEF.CANCEL;
        return bar.Add(new qzMenu_Root { m_clsButton = new() { m_compSpriteButton_Array = [back] } });
    }

    static void BuildSpots()
    {
        var holder = new SceneObject("Locators");
        var marks = Spots.Select((spot, i) => holder.AddChild($"{RECIPE_LC_MG_DEF.IN_LC00 + i}", new(spot.X, ClothTop, spot.Y)));
        holder.Add(new Menu_GameSelect_Locator { m_objItem_Locator_Array = [null, .. marks] });
    }
}
