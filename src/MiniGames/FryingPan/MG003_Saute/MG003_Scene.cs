namespace Kelu.MiniGames.MG003;

/// <summary>The stove seen from above, with the chopsticks at hand and the ingredients lined up on the right.</summary>
sealed class MG003_Scene : IContent
{
    public const string Name = "MG003_Saute";

    /// <summary>The pieces have much drag, so it takes this much for them to fall briskly.</summary>
    const float Gravity = 120;

    /// <summary>The height above the grate of the middle of a layer of food.</summary>
    const float FoodHeight = 1.2f;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        foreach (var (kind, food) in Ingredients.All)
        {
            catalogue.Template(MG003_Saute_Main.GetUseIngredResourcePath(kind).FileName, () => Ingredients.Build(food));
        }
    }

    static void Build()
    {
        var dish = MG003_Saute_Main.t_SauteInfoTbl[MG003_Saute_Main.ChosenVariant()];
        var stage = Stage(dish);
        stage.Root.Add(new RoomWithout { Appliances = ["KitchenSwitch"] });
        stage.Root.Add(new SceneGravity { Strength = Gravity });

        var column = IconColumn(stage.Root2D, dish);
        var game = stage.Add(new MG003_Saute_Main
        {
            m_resIngredMain = SceneObject.Template(() =>
                new SceneObject(nameof(MG003_Saute_Ingred)).AsMover().Add<MG003_Saute_Ingred>().Object),
            m_resIcon = MG_Icon.LoadMGIconBase(eRES_MG_ICON_BASE_PROP.MG_Icon),
            m_resIconObjSprite = IngredientIcons.All(),
            m_resPtEffectOK = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00)!,
            m_cmpLinkedSaibashi = ChopstickTips(stage.Root),
            m_cmpPtSmoke = eff_PT_MGNormalSmoke.Entry(
                eff_PT_MGNormalSmoke.Load()!, stage.Root, new(0, 3, -6), _EFF_MG_NORMAL_SMOKE_MODE._TOOL_NABE_00_00),
            m_cmpLinkedMeters = [.. dish.Rows.Select(_ => MeterTemplates.Small(column))],
            m_objAnchor = column,
            m_objCoating = dish.IsInPot ? stage.Root.Part("Coating", Materials.Enamel, Coating).WithoutShadow() : null,
        });
        game.m_resIconEnd = EndSign.Template(game);
        game.m_cmpLinkedSaibashi.Sticks = HeldChopsticks.Build(stage.Root, dish.Hollow);
        PanLife.Build(stage.Root.AddChild("Sizzle", new(0, FoodHeight, 0)), game);
        Caption<Tip>.Build(stage.Root2D, game: 3, () => Tips.For(game),
            cues: [Tip.Done], warnings: [Tip.Hurry, Tip.Late, Tip.Burnt]);
    }

    /// <summary>It takes a steep look to see the floor of the pot, and room above the pan to see what is poured in.</summary>
    static MiniGameStage Stage(Dish dish)
    {
        var (lookAt, pitch, distance) = dish switch
        {
            { IsInPot: true } => (new Vector3(0, 4, -0.5f), 70, 102),
            { Containers: [] } => (new(0, 2, -1), 48, 96),
            _ => (new(0, 4.5f, -1.5f), 58, 114),
        };
        // In a narrow window the icons would cover the right side of the food.
        float nearer = 1 - MiniGameStage.RoomAtSides;
        return new(GAMECTRL_CENTER_DEF._CONRO, lookAt - 1.6f * nearer * Vector3.UnitX, pitch, distance * (1 + 0.08f * nearer));
    }

    /// <summary>A dark floor for the pot, on whose pale enamel onions and garlic could not be seen.</summary>
    static Shape Coating()
    {
        var pot = Tools.Pot.Hollow!;
        return Shape.Lathe((pot.FloorRadius, 0.9f), (pot.FloorRadius - 1.2f, 0.03f, 1), (0, 0.03f))
            .Paint(Palette.PanInside.Lighter(0.08f)).Move(0, pot.Floor, 0);
    }

    /// <summary>The fewer the icons, the larger they are shown.</summary>
    static SceneObject IconColumn(SceneObject parent, Dish dish)
    {
        var (scale, y) = dish.Rows.Length switch
        {
            1 => (1.5f, -130),
            2 => (1.25f, -110),
            3 => (1.15f, -30),
            _ => (0.94f, -12),
        };
        var edge = Ui.Group(parent, "Right edge");
        edge.Add(new qzAnchor { side = qzAnchor.Side.Right, bPosZ_Zero = true });
        return Ui.Group(edge, "Icons", x: -98 * scale, y).Scaled(scale, scale, 1);
    }

    static MG003_Saute_Saibashi ChopstickTips(SceneObject root)
    {
        var touchArea = root.AddChild("Touch area", new(0, FoodHeight, 0));
        touchArea.Add(new CylinderCollider { Radius = 14, Height = 0.1f, IsTrigger = true });

        var tips = root.AddChild("Tips", new(0, 50, 0));
        tips.Add(new RigidBody { IsKinematic = true });
        tips.Add(new CylinderCollider { Radius = 1.7f, Height = 5, Center = new(0, -2.7f, 0), IsTrigger = true });
        return tips.Add(new MG003_Saute_Saibashi { c_objTpChecker = touchArea });
    }
}
