namespace Kelu.MiniGames.MG014;

/// <summary>The cutting board in the kitchen, and the foods of each variant.</summary>
sealed class MG014_Scene : IContent
{
    public const string Name = "MG160_Vegetables";

    /// <summary>At the kitchen's size, this lets a slice fall as briskly as a real one.</summary>
    const float Gravity = 90;
    const float BoardTop = 1;

    /// <summary>Half the width of the lane between the board's walls, which is about a blade's length.</summary>
    const float Lane = 6.8f;
    const float WallThickness = 2;

    /// <summary>Onions have the colour of the board, and peeled ones hardly any.</summary>
    public static readonly Color MatColor = Palette.Sky.Lighter(0.3f);

    static readonly Clip Flash = Clip.Once("Flash", 0.24f, Ease.OutQuad)
        .Stretch("Streak", new Vector3(1.6f, 0.3f, 1.6f), (0.07f, Vector3.One), new Vector3(0, 1.25f, 0));

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        foreach (var variant in Variant.All)
        {
            catalogue.Template($"{MG014_DivideCut.DataPrefix}{variant.Number:00}", variant.BuildData);
        }
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, Preparation.BoardView);
        stage.Root.Add(new SceneGravity { Strength = Gravity });
        Block(stage.Root, "Counter", new(0, -5, 0), new(200, 10, 120));
        var board = Board(stage.Root);
        var light = stage.Root.Add<eff_PT_LightEx>();
        light.LoadLightType(EFF_PT_LIGHT_EX.COLORFUL_00);
        var game = stage.Add(new MG014_DivideCut
        {
            OBJ_MANAITA = board.Object,
            OBJ_MANAITA_MODEL = board.OBJ_MANAITA,
            RES_HOTYO = SceneObject.Template(Knife),
            RES_HAND = SceneObject.Template(SteadyingHand),
            RES_EFF_CUT = SceneObject.Template(CutFlash),
            RES_EFF_OK = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00),
            RES_EFF_C_KIRA = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira),
            SCR_EFF_KIRA = light,
            Scraps = ScrapDish.Build(stage.Root, new(-10.3f, 0, -15)),
            CAMERA_ZOOM_PARA = new(90, new(0, 4, 0), new(295, 0, 0)),
        });
        var tips = new Tips(game);
        Caption<Tip>.Build(stage.Root2D, game: 160, tips.Choose, warnings: [Tip.OtherWay], opening: () => tips.Opening);
    }

    static scr014_Manaita Board(SceneObject root)
    {
        var board = root.AddChild("Manaita");
        Block(board, "Top", new(0, BoardTop - 2, 0), new(40, 4, 22));
        var floor = Block(board, "Touch floor", new(0, BoardTop + 0.5f, 0), new(90, 1, 60));
        floor.Get<BoxCollider>()!.IsTrigger = true;
        var model = Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!.Copy(board);
        TableMat.Scalloped(model, 32, 15.4f, MatColor).At(0, BoardTop, 0);
        return board.Add(new scr014_Manaita
        {
            OBJ_MANAITA = model,
            LOCATER_LINE = board.AddChild("Sweep from", new(-11, BoardTop, 0)),
            TOUCH_FLOOR = floor,
            COLLIDER_XWALL = Wall("Side wall", -14, 0, WallThickness, 22),
            COLLIDER_WALL =
            [
                Wall("Far wall", 0, -Lane - WallThickness / 2, 44, WallThickness),
                Wall("Near wall", 0, Lane + WallThickness / 2, 44, WallThickness),

                // These lead what slides off the end into the middle of the bowl.
                Wall("Far funnel", 20, -6.7f, 11, WallThickness).Turned(0, -14, 0),
                Wall("Near funnel", 20, 6.7f, 11, WallThickness).Turned(0, 14, 0),
                Wall("Backstop", 36.5f, 0, WallThickness, 22),
            ],
        });

        SceneObject Wall(string name, float x, float z, float length, float depth)
        {
            var wall = Block(board, name, new(x, 8, z), new(length, 18, depth));
            wall.Get<BoxCollider>()!.Material = new(Friction: 0) { FrictionRule = CombineRule.Minimum };
            return wall;
        }
    }

    static SceneObject Block(SceneObject parent, string name, Vector3 centre, Vector3 size) =>
        parent.AddChild(name, centre).Scaled(size.X, size.Y, size.Z).Add(new BoxCollider { Size = Vector3.One }).Object;

    /// <summary>
    /// Newcomers start their stroke on the food rather than on the blade, so the knife is touched from far around.
    /// It also sweeps more than it covers: the whole lane, up to the top of any heap.
    /// </summary>
    static SceneObject Knife()
    {
        var knife = Tool_Common.Load(eRES_TOOL_COMMON.tool_hotyo_00)!.Copy();
        var prop = knife.Get<tool_hotyo_00>()!;
        var blade = prop.COLLIDER.Get<BoxCollider>()!;
        (blade.Center, blade.Size) = (new(0, 2, 0), new(2, 12, 22));
        var touch = prop.Get_Locater(eTOOL_HOTYO_00_LOCATER.TOUCH).At(0, 0, -3).Get<SphereCollider>()!;
        (touch.Radius, touch.Center) = (9, new(0, -2, 2));
        return knife.Add<ReachingHand>().Object;
    }

    static SceneObject SteadyingHand()
    {
        var hand = new SceneObject("Steadying hand");
        PlayerHand.Left(hand, HandPose.Claw).Object.Turned(0, 26, 0).Scaled(0.76f);
        return hand;
    }

    /// <summary>A white streak along y that darts out and thins away.</summary>
    static SceneObject CutFlash()
    {
        var flash = new SceneObject("Cut flash");
        flash.Part("Streak", Materials.Glow, () => Shape.Lathe(6, (0, -3.2f), (0.17f, 0.4f, 1), (0, 3.2f)))
            .At(0, 0, 0.9f).WithoutShadow().AsMover();
        flash.Animate(Flash);
        return flash;
    }
}
