using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>The kitchen as the front menus show it: from eye level, with a feast on the table and the cooks in front.</summary>
static class FrontStage
{
    const float Pitch = -9;
    const float TableWidth = 420;

    /// <summary>The size of the cooks beside a board.</summary>
    const float CookScale = 0.7f;

    /// <summary>From left to right, in little groups around what is raised on a cake stand.</summary>
    static readonly (string Picture, float X, float Z, float Height, float Stand)[] Feast =
    [
        ("pizza", 138, 4, 15, 7), ("spaghetti", 116, 15, 15, 0),
        ("cupcake", 95, 14, 12, 0), ("pancakes", 80, 0, 17, 9), ("strawberry", 68, 18, 7, 0),
        ("croissant", 51, 8, 12, 0), ("croissant", 41, 17, 11, 0),
        ("custard", 26, 16, 11, 0), ("strawberry", 13, 18, 7, 0), ("strawberry", 8, 15, 6, 0), ("birthday_cake", -7, 0, 18, 5),
        ("doughnut", -24, 16, 11, 0), ("doughnut", -38, 0, 13, 10), ("cupcake", -50, 15, 12, 0),
        ("bubble_tea", -63, 8, 16, 0), ("shortcake", -82, 0, 17, 7), ("strawberry", -71, 18, 7, 0), ("cupcake", -97, 14, 12, 0),
        ("ice_cream", -113, 8, 17, 0), ("pancakes", -132, 2, 16, 7),
    ];

    static readonly Color[] StandColors = [Mint, Rose.Lighter(0.2f), Sky, Sunshine];

    /// <summary>Places the kitchen and a camera that looks at a point above the counter.</summary>
    public static SceneObject Room(Vector3 target, float distance)
    {
        SceneCameras.BuildMain(target, new(Pitch, 0, 0), distance);
        KitchenTemplates.Place();
        return new SceneObject("Stage");
    }

    /// <summary>Wallpaper for a screen with a board, and Kelu at its right side where there is room.</summary>
    public static SceneObject WallWithKelu(Sprite wallpaper, float scale = CookScale)
    {
        AtTheSides(right: Characters.Kelu(eSYS_LAYER_DEF.eL_3D_01), scale: scale);
        return Wall(wallpaper);
    }

    /// <summary>Has the cooks stand beside the boards of a screen, where there is room, and a camera look at them.</summary>
    public static void AtTheSides(keluControl right, keluControl? left = null, float scale = CookScale)
    {
        const float ViewHeight = 160, Edge = 137.8f, HalfWidth = 34, Y = -74, Turn = 16;
        float x = Edge - HalfWidth * scale;
        right.Object.At(-x, Y, 0).Turned(0, Turn, 0).Scaled(scale).Add<KeepsToWideScreens>();
        left?.Object.At(x - 6, Y, 0).Turned(0, -Turn, 0).Scaled(scale).Add<KeepsToWideScreens>();
        SceneCameras.BuildMain(Vector3.Zero, new(-4, 0, 0), Characters.CameraDistance(ViewHeight));
    }

    /// <summary>Wallpaper behind everything else.</summary>
    public static SceneObject Wall(Sprite wallpaper)
    {
        var wall = FacingCamera.Group(null, "Wall", eSYS_LAYER_DEF.eL_2D_BEFORE);
        Ui.Backdrop(wall, wallpaper);
        return wall;
    }

    /// <summary>Kelu is glad with the player, and then looks on as before.</summary>
    public static void CheerOfKelu()
    {
        const float Frames = 120;
        keluControl.Get_compKeluControl()?.SetKeluAnim_RetAnim_Restart(eKELU_ANIM_BODY_DEF.BROM_GOOD,
            eKELU_ANIM_EYE_DEF.RECOVRY_SUCCESS, eKELU_ANIM_MOUTH_DEF.RESULT_VERYGOOD, true, Frames);
    }

    /// <summary>A long table full of dishes, for the scenes that take the kitchen's counters away.</summary>
    public static void LayTable(SceneObject stage)
    {
        stage.Part("Table", Materials.Clay, () => Shape.Box(TableWidth, 90, 56, 1).Paint(Trim).Move(0, -45, 2)).WithoutShadow();
        stage.Part("Valance", Materials.Clay, Valance).WithoutShadow();
        foreach (var (i, (picture, x, z, height, stand)) in Feast.Index())
        {
            Card.Build(stage, picture, new(x, stand, z), height);
            if (stand > 0) stage.Part("CakeStand", Materials.Enamel, Meshes.Of((height, stand, i), CakeStand)).At(x, 0, z);
        }
    }

    /// <summary>Cooking under way on the kitchen's own counters.</summary>
    public static void StartCooking(SceneObject stage)
    {
        var stove = stage.AddChild("Stove", Kitchen.StovePlace);
        Flames.Build(stove, heat: 0.7f);
        var pan = PropTemplates.Shown(eTOOL_CHG_COLOR_DEF._FRYPAN, Tools.Pan, stove).At(0, Stove.PanHeight, 0).Turned(0, -60, 0);
        Foods.Meat(pan, Foods.Patty, 2 * Cooking.HalfDone).Object.At(0, 0.6f, 0).Scaled(1.5f);
        var pot = PropTemplates.Shown(eTOOL_CHG_COLOR_DEF._NABE, Tools.Pot, stove).At(-21, Stove.DeckHeight, -6).Scaled(0.8f);
        Liquid.In(pot, Tools.Pot, fill: 0.85f, Liquids.Soup);
        Foods.Whole(stage, Foods.Tomato).At(84, 0, 26);
        Foods.Whole(stage, Foods.Pepper).At(20, 0, 24);
        Foods.Whole(stage, Foods.Onion).At(13, 0, 20);
        Card.Build(stage, "birthday_cake", new(-44, 0, 14), 15);
        Card.Build(stage, "pancakes", new(-33, 0, 24), 11);
    }

    public static keluControl Kelu(SceneObject stage, Vector3 place, float scale, float turn = 0) =>
        Stand(Characters.SceneKelu(), stage, place, scale, turn);

    public static keluControl Brom(SceneObject stage, Vector3 place, float scale, float turn = 0) =>
        Stand(Characters.Brom(), stage, place, scale, turn);

    /// <summary>An empty object that keeps to an edge or a corner of the screen.</summary>
    public static SceneObject Corner(SceneObject parent, qzAnchor.Side side, float z = 0)
    {
        var anchor = Ui.Group(parent, $"{side}").Add(new qzAnchor { side = side });
        anchor.SetPos_Z(z);
        return anchor.Object;
    }

    /// <summary>The arrow at the top left that leads back, as does the back key.</summary>
    public static qzMenu_Root ReturnBar(SceneObject parent, float z = 0)
    {
        var corner = Corner(parent, qzAnchor.Side.TopLeft, z);
        var back = Buttons.Round(corner, Symbol.Back, 58, -54, diameter: 72, Slabs.Violet, "Return");
        back.m_eButton_SeNo = BUTTON_SE_DEF.CANCEL;
        return corner.Add(new qzMenu_Root { m_clsButton = new() { m_compSpriteButton_Array = [back] } });
    }

    static keluControl Stand(keluControl figure, SceneObject stage, Vector3 place, float scale, float turn)
    {
        qzModelUtil.SetParent(figure.Object, stage);
        figure.Object.At(place).Turned(0, turn, 0).Scaled(scale);
        return figure;
    }

    static Shape CakeStand((float Height, float Stand, int Color) kind)
    {
        float radius = 0.56f * kind.Height, top = kind.Stand;
        return Shape.Lathe((0, 0), (0.55f * radius, 0, 0.4f), (1.5f, 1.4f, 1), (1.3f, top - 2.4f, 1), (radius, top - 1.4f, 0.3f),
            (radius, top - 0.1f, 0.3f), (0, top - 0.1f)).Paint(StandColors[kind.Color % StandColors.Length]);
    }

    static Shape Valance()
    {
        const float Flap = 14;
        var flaps = Shape.Box(TableWidth, 2.4f, 2, 0.6f).Paint(Wood).Move(0, -1, 31.5f);
        for (var i = 0; i < TableWidth / Flap; i++)
        {
            var flap = Shape.Ball(Flap / 2, 9, 1.2f, segments: 12).Paint(i % 2 == 0 ? Coral : Sunshine);
            var fold = Shape.Sheet(Flap, 90).Paint(i % 2 == 0 ? Rose.Lighter(0.55f) : Trim);
            float x = (i + 0.5f) * Flap - TableWidth / 2;
            flaps = flaps.Add(flap.Deform(BelowEdge).Move(x, -1, 30.4f)).Add(fold.Move(x, -47, 30.2f));
        }

        return flaps;
    }

    static Vector3 BelowEdge(Vector3 point) => point.WithY(MathF.Min(point.Y, 0));

    /// <summary>On a narrow screen she would stand half outside it.</summary>
    sealed class KeepsToWideScreens : Component
    {
        const float LeastWidth = 1100;

        protected override void OnLateUpdate()
        {
            bool hasRoom = Screen.Width >= LeastWidth;
            foreach (var child in Object.Children) child.Active = hasRoom;
        }
    }
}
