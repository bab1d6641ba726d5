/*
 * Assembles the kitchen from its room, stove and switch, and registers its pictures and templates.
 * Place and PlaceForMenu both start from NamedRoom, which gives the parts the names that
 * keluKitchen finds them by. Place then adds colliders, the ceiling's hole and the templates and
 * places for stove, switch and cloth, while PlaceForMenu builds a fixed stove and no switch. The
 * room begins with picture 0 of table and wall, so these must be registered before a room is
 * built.
 */
using static Kelu.Art.Palette;

namespace Kelu.Game;

/// <summary>Builds the kitchen for scenes, and registers the pictures of its colours.</summary>
public sealed class KitchenTemplates : IContent
{
    /// <summary>Where the ceiling breaks, in front of the table.</summary>
    public const float HoleZ = 50;

    /// <summary>
    /// Shared by the part and the clip that scales it; the clip finds the part by this name.
    /// </summary>
    const string HoleName = "Hole";

    /// <summary>
    /// By colour number: six to choose from, then Halloween, Christmas, New Year, Valentine, spring, Mother's Day, Father's
    /// Day and the summer festival.
    /// </summary>
    static readonly (Color Cupboards, Color Tiles)[] Designs =
    [
        (Cupboard, TileBottom), (Sky, Rose.Lighter(0.5f)), (Mint, Sunshine.Lighter(0.45f)), (Sunshine, Sky.Lighter(0.5f)),
        (Rose, Lilac.Lighter(0.5f)), (Lilac, Tangerine.Lighter(0.5f)), (Burner, Tangerine.Lighter(0.15f)),
        (Cherry, DarkLeaf.Lighter(0.45f)), (Brass, Cherry.Lighter(0.5f)), (Cocoa, Rose.Lighter(0.2f)),
        (Leaf.Lighter(0.3f), Rose.Lighter(0.7f)), (Rose, Coral.Lighter(0.45f)), (KnifeGrip.Lighter(0.3f), Butter),
        (Coral, KnifeGrip.Lighter(0.5f)),
    ];

    /// <summary>
    /// The hole grows from nothing to 1.2 times its size at 0.25 seconds and settles at full size
    /// by 0.4.
    /// </summary>
    static readonly Clip CeilingBreaks = Clip.Once(keluKitchen.CeilingState, 0.4f).Scale(HoleName, 0, (0.25f, 1.2f), 1);

    /// <summary>
    /// Places the kitchen in the scene that is being built; change its records for the scene's colliders and ceiling.
    /// </summary>
    public static keluKitchen Place()
    {
        var room = NamedRoom();
        // Subtracting the counter's own x turns the sink's x in the room into one relative to the
        // counter.
        var sink = new Vector3(Kitchen.SinkPlace.X - room.SinkCounter.LocalPosition.X, 0, 0);
        AddTopCollider(room.TableCounter, Vector3.Zero);
        AddTopCollider(room.StoveCounter, new Vector3(0, Stove.DeckHeight, 0));
        // The sink's collider has its top 9 below the counter's origin, so that it lies in the
        // basin rather than across it.
        AddTopCollider(room.SinkCounter, sink.WithY(-9));
        room.Ceiling.Part(HoleName, Materials.Glow, Hole).At(0, Kitchen.CeilingY - 0.3f, HoleZ);
        // Speed 0 holds the clip at its start, with the hole at size 0, until
        // keluKitchen.Set_TenjyoBomb sets the speed to 1.
        room.Ceiling.Animate(CeilingBreaks).Speed = 0;
        return room.Root.Add(new keluKitchen
        {
            g_clsOya_Arry = [room.Furniture, room.Walls, room.Floor, room.Ceiling],
            g_resConro = SceneObject.Template(StoveTop),
            g_resSwitch = SceneObject.Template(SwitchTemplates.OnStove),
            g_resToolCloth = Tool_Common.Load(eRES_TOOL_COMMON.tool_cloth_00_00),
            g_objLinkedConro = room.Furniture.AddChild("Stove place", Kitchen.StovePlace),
            g_objLinkedSwitch = room.Furniture.AddChild("Switch place",
                Kitchen.StovePlace + new Vector3(-10.5f, Stove.DeckHeight, 13.5f)),
            g_objLinkedToolCloth = room.Furniture.AddChild("Cloth place", new(0, 0.5f, 0)),
        });
    }

    /// <summary>Places a kitchen that is only a backdrop and goes with its scene.</summary>
    public static keluKitchen_Menu PlaceForMenu()
    {
        var room = NamedRoom();
        Stove.Build(room.Furniture).At(Kitchen.StovePlace);
        return room.Root.Add(new keluKitchen_Menu
        {
            m_objTable = room.Furniture,
            m_objWall = room.Walls,
            m_objFloor = room.Floor,
        });
    }

    public void Register(Catalogue catalogue)
    {
        for (var number = 0; number < Designs.Length; number++)
        {
            RegisterDesign(catalogue, number, number, Designs[number]);
        }

        // LoadColor swaps any chosen colours for these two numbers in the dojo, so they need
        // pictures too. They are separate constants, hence the two number parameters.
        RegisterDesign(catalogue, keluUseItem.DOUJYOU_NO_TABLE, keluUseItem.DOUJYOU_NO_WALL, (Cocoa, Dough));
        catalogue.Template(keluKitchen.TemplatePath, () => Place().Object);
        catalogue.Template(task_KitchenSwitch.FlatTemplatePath, SwitchTemplates.OnScreen);
    }

    static void RegisterDesign(Catalogue catalogue, int tableNumber, int wallNumber, (Color Cupboards, Color Tiles) design)
    {
        var (table, wall) = (keluKitchen.TablePicturePath(tableNumber), keluKitchen.WallPicturePath(wallNumber));
        // The picture takes the last part of its path as its name: colour 3 gives
        // tex_kit_table_10_03. That begins with TablePictureName, which SetTexture_Kitchen passes
        // along when it changes the table's picture.
        catalogue.Asset(table, () => Kitchen.CounterPicture(Path.GetFileName(table), design.Cupboards));
        catalogue.Asset(wall, () => Kitchen.WallPicture(Path.GetFileName(wall), design.Tiles));
    }

    /// <summary>Splintered boards, and behind them the sky with what flew away, as seen from below.</summary>
    static Shape Hole()
    {
        static Shape Cloud() => Shape.Ball(2.2f, 0.1f, 1.1f, segments: 16)
            .Add(Shape.Ball(1.3f, 0.1f, 1.2f, segments: 16).Move(0.3f, 0, -0.8f)).Paint(Color.White);
        // Seen from below, a lower layer is nearer: boards at 0, sky at -0.4, clouds at -0.7. The
        // sky's star is smaller than the boards' star, which leaves a splintered rim.
        return Shape.Extrude(Outline.Star(11, 11.5f, 8.4f, 0), 0.2f).Paint(Grain)
            .Add(Shape.Extrude(Outline.Star(11, 10.2f, 7.2f, 0), 0.2f).Paint(Daylight).Move(0, -0.4f, 0))
            .Add(Cloud().Move(3.4f, -0.7f, 2.6f)).Add(Cloud().Scale(0.8f).Move(-3.6f, -0.7f, -3.4f))
            .Add(Shape.Ball(1.1f, 0.1f, 0.6f, segments: 16).Paint(Dough).Turn(0, 20, 0).Move(-1.6f, -0.7f, 2))
            .Scale(0.86f, 1, 0.86f);
    }

    static Kitchen NamedRoom()
    {
        var room = new Kitchen(Resources.Load<Texture>(keluKitchen.TablePicturePath(0)),
            Resources.Load<Texture>(keluKitchen.WallPicturePath(0)));
        room.Furniture.Name = keluKitchen.TableBlockName;
        // The order must match CounterNames followed by WallNames, where PartOf counts centre,
        // left, right. So _TABLE_L is the stove's counter and _TABLE_R the sink's. Zip stops at
        // the shorter list without an error, so a missing name would leave a part unnamed.
        SceneObject[] parts = [room.TableCounter, room.StoveCounter, room.SinkCounter, room.BackWall, room.LeftWall,
            room.RightWall];
        foreach (var (part, name) in parts.Zip(keluKitchen.CounterNames.Concat(keluKitchen.WallNames)))
        {
            part.Name = name;
        }

        return room;
    }

    /// <summary>On a child, because games know the table by the name of the parent of what was hit.</summary>
    static void AddTopCollider(SceneObject counter, Vector3 top)
    {
        const float thickness = 10;
        // The box hangs down from the given top: its centre is 5 below and it is 10 thick. In
        // depth it reaches from the wall to the counter's front. It starts disabled, like the
        // collider flags in KELU_KITCHEN_BASE.
        counter.AddChild("Top", top).Add(new BoxCollider
        {
            Center = new(0, -thickness / 2, (Kitchen.CounterFrontZ + Kitchen.WallZ) / 2),
            Size = new(Kitchen.CounterWidth, thickness, Kitchen.CounterFrontZ - Kitchen.WallZ),
            Enabled = false,
        });
    }

    static SceneObject StoveTop()
    {
        var stove = Stove.Build();
        // Flames start hidden because eff_Conro acts only on a change of heat, and its heat starts
        // at none. The second ring has the same three heats, turned by 8 to burn between the
        // flames of the first.
        SceneObject Fire(float heat, float turn = 0) => Flames.Build(stove, heat).Object.Turned(0, turn, 0).Hidden();
        const float low = 0.3f, middle = 0.65f, high = 1, between = 8;
        stove.Add(new eff_Conro
        {
            m_objConroFire_Low = Fire(low),
            m_objConroFire_Middle = Fire(middle),
            m_objConroFire_High = Fire(high),
            m_objConroFire_Low_Rev = Fire(low, between),
            m_objConroFire_Middle_Rev = Fire(middle, between),
            m_objConroFire_High_Rev = Fire(high, between),
        });
        return stove;
    }
}
