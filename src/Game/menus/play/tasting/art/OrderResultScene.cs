/*
 * Registers and builds the dining room for Menu_OrderResult, and hands it the camera, the table,
 * the templates and the effects as fields. The table hangs in a stage lowered to TableTop, and its
 * children pos_food_00 and pos_chara_00 tell the menu where dish and eater go. Eater, CoveredDish,
 * Surroundings and Hearts supply templates. Other classes look up some parts by name or by place
 * in an array, so a change of either here needs one there too.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>
/// Builds the scene of the verdict: the dining room, a laid table with a covered dish, and a chair for Brom or for Kelu.
/// </summary>
sealed class OrderResultScene : IContent
{
    /// <summary>
    /// TableTop is a height, the others are depths. The table tilts about its back edge at -28, so
    /// heights on its surface are reckoned from there.
    /// </summary>
    const float TableTop = -33, TableBack = -28, DishZ = 7, ChairZ = -40;
    /// <summary>
    /// Menu_OrderResult_Kannseizu scales the hole by 1.8, and the mark rests at 0.8 of its height,
    /// so from its middle a bite reaches about 104 sideways and 84 up and down.
    /// </summary>
    const float BiteRadius = 58;

    /// <summary>The table slopes towards the player, like a stage, so that one sees into the dish from the front.</summary>
    const float Slope = 10;

    static Color Silver => Steel.Darker(0.1f);

    /// <summary>Kelu sits on a pile of cookery books, and so sees as much of the dish as Brom does.</summary>
    const float KeluRaised = 33;

    public void Register(Catalogue catalogue) => catalogue.Scene(Menu_OrderResult.SceneName, Build);

    static void Build()
    {
        var start = Menu_OrderResult.m_clsMoveCameraPara_Start;
        var camera = SceneCameras.BuildMain(start.m_Vec3Pos, start.m_Vec3Rot, start.m_fDistance).GetInTree<Camera>()!;
        var stage = new SceneObject("Stage").At(0, TableTop, 0);
        // The floor for the shadows lies as low as the table's front edge, which the slope brings
        // below TableTop.
        stage.AddChild("Front edge", new(0, -DiningRoom.TableDepth * Maths.Sin(Slope), 0)).Add<ShadowFloor>();
        DiningRoom.Build(stage);

        var root = new SceneObject(Menu_OrderResult.SceneName);
        root.Add(new Menu_OrderResult
        {
            m_compCamera3D = camera,
            m_compButtonNext = TastingButtons.Next(root),
            m_objTable = Table(stage),
            m_objOkyaku_Prefab = SceneObject.Template(Eater),
            m_objKannseizu_Prefab = SceneObject.Template(CoveredDish),
            m_prefab_Obj = SceneObject.Template(Surroundings),
            m_prefab_Heart = SceneObject.Template(Hearts),
            m_prefab_KeluCoin = task_DispCoin.Template,
            Sparkles = FrontEffects.AreaSparkle(Ui.Group(null, "Sparkles")),
        });
    }

    static SceneObject Table(SceneObject stage)
    {
        var table = stage.AddChild("Table");
        DiningRoom.BuildTable(table, "msh_table_00").At(0, 0, TableBack).Turned(Slope, 0, 0);
        // The drop grows with the distance from the back edge: 35 × sin 10° is about 6.1, so the
        // dish stands at -6.1 within the stage and at about -39.1 in the room.
        table.AddChild("pos_food_00", new(0, -(DishZ - TableBack) * Maths.Sin(Slope), DishZ));
        table.AddChild("pos_chara_00", new(0, -10.6f, -27));
        return table;
    }

    static SceneObject Eater()
    {
        // The raise sits on a child, as Menu_OrderResult_Brom sets the position of the outer
        // object and would overwrite it there. The menu's scale of 0.5 turns the 33 into 16.5.
        var kelu = new SceneObject("Kelu");
        qzModelUtil.SetParent(Characters.SceneKelu().Object.At(0, KeluRaised, 0), kelu);
        return new SceneObject(nameof(Menu_OrderResult_Brom)).Add(new Menu_OrderResult_Brom
        {
            m_prefabKeluControl_Array = [SceneObject.Template(() => kelu), SceneObject.Template(() => Characters.Brom().Object)],
        }).Object;
    }

    static SceneObject CoveredDish()
    {
        var root = new SceneObject(nameof(Menu_OrderResult_Kannseizu));
        var icon = root.AddChild("Icon").Turned(Slope, 0, 0);
        // Tray, lid and food all hang here, so Set_FoodRot turns them together.
        var served = icon.AddChild("Served").At(0, 2.4f, -2);
        var tray = served.Part("Tray", Materials.Steel, static () =>
            Shape.Lathe((0, 0, 0, Silver), (13, 0, 0.3f), (15, 0.7f, 0.3f, Brass), (14.3f, 1, 0.2f, Silver),
                (12.6f, 0.4f), (0, 0.4f)));
        // The rim of 13.4 stands inside the tray's raised edge at 14.3, and the knob, a ball of
        // 1.7 at height 14, sinks a little into the top at 12.6.
        var lid = served.Part("Lid", Materials.Steel, static () =>
            Shape.Lathe((13.4f, 0.5f, 0, Silver), (13.2f, 5, 4), (8.6f, 11, 5), (0, 12.6f))
                .Add(Shape.Torus(13.4f, 0.5f).Move(0, 0.9f, 0).Paint(Brass))
                .Add(Shape.Ball(0.8f).Paint(Brass).Move(0, 4, 13.1f).Around(18))
                .Add(Shape.Ball(1.7f).Paint(Brass).Move(0, 14, 0)));
        // On its slope, the shadow of a bowl would fall too far forward, as if the bowl hovered.
        tray.Get<MeshRenderer>()!.ReceivesShadow = false;
        // The lid has to be at index 2, where Set_ClocheFuta_Open looks for it. Hole and mark
        // share one object, so that the mark's scaling opens and narrows the hole.
        return root.Add(new Menu_OrderResult_Kannseizu
        {
            m_objIcon_Oya = icon,
            m_objCloche_FoodPos = served,
            m_objCloche_Array = [tray, null, lid],
            m_objMask_Prefab = SceneObject.Template(() =>
                Ui.Group(null, "Bite").Add(new FoodHole { Radius = BiteRadius }).Object.Add<Menu_RResult_Mask>().Object),
        }).Object;
    }

    static SceneObject Surroundings()
    {
        var root = new SceneObject("Surroundings");
        // LayTable finds the two sets by the names "Brom" and "Kelu" and switches on just one, so
        // both start hidden.
        var brom = root.AddChild("Brom").Hidden();
        DiningRoom.BuildChair(brom, 46, 40, Cherry).At(0, TableTop + 2, ChairZ);
        // The served tray reaches 15 × 1.5 = 22.5 to each side, so things stand further out than
        // that. OnTable reckons their height in the room: z = 8 gives -33 - 36 × sin 10°, about
        // -39.3.
        Tools.Shaker.Build(OnTable(brom, 33, 8));
        Tools.Shaker.Build(OnTable(brom, 27.5f, 13), Cocoa);
        Tableware.Juice(OnTable(brom, -31, 9));
        var kelu = root.AddChild("Kelu").Hidden();
        Tableware.Juice(OnTable(kelu, 31, 9));
        Card.Build(OnTable(kelu, -31, 9), "cupcake", Vector3.Zero, 9);
        DiningRoom.BuildChair(kelu, 36, 34, Mint.Darker(0.15f)).At(0, TableTop + 2, ChairZ);
        return root;
    }

    /// <summary>A place beside the plate.</summary>
    static SceneObject OnTable(SceneObject parent, float x, float z) =>
        parent.AddChild("Place", new(x, TableTop - (z - TableBack) * Maths.Sin(Slope), z)).Turned(Slope, 0, 0).Scaled(1.3f);

    /// <summary>The usual row, hung over the eater's head.</summary>
    static SceneObject Hearts()
    {
        var hearts = task_ResultHeart.Template.Copy();
        // Moved on a copy, so the shared template keeps its own place.
        hearts.Get<task_ResultHeart>()!.m_objStarBigBase_Oya.LocalPosition += new Vector3(0, 205, 0);
        return hearts;
    }
}
