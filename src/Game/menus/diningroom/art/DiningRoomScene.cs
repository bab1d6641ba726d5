/*
 * Registers the numbered furniture templates, the floor and wall textures and the scene in which
 * the room is furnished. Register walks through Pieces, Floors and Walls, and Icons goes through
 * the same arrays in the same order, which is what makes icon number i show template number i.
 * Build sets up the camera and hands Menu_DesignGochiRoom its buttons, sprites and the template of
 * the room. Room lays out the named places, each with an empty holder for a model, under two
 * parents: one at the floor and one at the table top.
 */
using static Kelu.Game.Menu_GochiRoom.KIND;

namespace Kelu.Game;

/// <summary>Builds the dining room with its places, and the screen on which it is furnished.</summary>
sealed class DiningRoomScene : IContent
{
    /// <summary>
    /// Except for FloorY, these are measured within the room, whose origin lies on the floor. The
    /// wall therefore reaches from -88 to 52 in the scene, and the floor from z = -78 to 262.
    /// </summary>
    const float FloorY = -88, WallZ = -78, WallHeight = 140, RoomWidth = 700, RoomDepth = 340, TableZ = -4;

    const float IconSize = 74, PlaceSize = 84;

    const string Plate = "fork_and_knife_with_plate";

    /// <summary>How much of the room one picture of its floor or wall covers.</summary>
    const float FloorPicture = 74, WallPicture = 104;

    /// <summary>
    /// The models of each part, whose templates are called Dining_chair_00 and so on. What stands on the table stands so far
    /// behind its place, since its button lies there.
    /// </summary>
    static readonly (Menu_GochiRoom.KIND Kind, string Name, Action<SceneObject>[] Models, float Behind)[] Pieces =
    [
        (_CHAIR, "chair", DiningPieces.Chairs, 0), (_CEILING, "cling", DiningPieces.Ceilings, 0),
        (_F_ITM_L, "f_itm", DiningPieces.FloorItems, 0), (_TABLE, "table", DiningPieces.Tables, 0),
        (_W_ITM_L, "w_itm", DiningPieces.WallItems, 0), (_CLOTH, "cloth", DiningPieces.Cloths, 0),
        (_DISH, "dish", DiningPieces.Dishes, 19), (_PUT_POS, "put_on", DiningPieces.OnTheTable, 8),
    ];

    /// <summary>
    /// The position here, not the one in Surfaces, numbers the texture: tex_Dining_floor_00 is
    /// Surfaces.Floors[4]. The first entry is also the one a newly built room shows.
    /// </summary>
    static readonly Texture[] Floors = [Surfaces.Floors[4], .. Surfaces.Floors[..2]];

    /// <summary>
    /// Numbered by position like the floors, so tex_Dining_wall_01 is Surfaces.Walls[0].
    /// </summary>
    static readonly Texture[] Walls = [Surfaces.Walls[3], Surfaces.Walls[0]];

    /// <summary>
    /// The sprite is 4 larger than its disc, which leaves a margin of 2 all around for the soft
    /// edge.
    /// </summary>
    static Sprite FreePlace => Painter.Sprite(Menu_DesignGochiRoom.RingName, PlaceSize + 4, PlaceSize + 4, static p =>
    {
        const int Dashes = 14;
        p.Fill(Figure.Circle(PlaceSize / 2), Color.White.WithAlpha(0.42f));
        // Dashes start every 360 / 14 = 25.7 degrees and are 200 / 14 = 14.3 long, which leaves
        // gaps of 11.4. The f matters: without it both divisions would drop their fractions and
        // the ring would not close evenly.
        for (int i = 0; i < Dashes; i++)
            p.Fill(Figure.Arc(PlaceSize / 2 - 3, 360f * i / Dashes, 200f / Dashes, 4), Palette.TextViolet.WithAlpha(0.75f));
    });

    public void Register(Catalogue catalogue)
    {
        foreach (var (_, name, models, behind) in Pieces)
        {
            // Each round has its own i and model, so every lambda keeps the pair it was made with.
            foreach (var (i, model) in models.Index())
                catalogue.Template($"{_dulo_Folder.DINING}Dining_{name}_{i:00}", () =>
                {
                    var piece = new SceneObject(name);
                    // The model goes into a child that is moved back, while the piece itself stays
                    // at the place where the button lies. A dish is moved by 19, so from its place
                    // at z = 20.5 it ends at 1.5, near the middle of the table.
                    model(piece.AddChild("Model", new(0, 0, -behind)));
                    return piece;
                });
        }
        foreach (var (i, floor) in Floors.Index()) catalogue.Asset($"{_dulo_Folder.DINING}tex_Dining_floor_{i:00}", () => floor);
        foreach (var (i, wall) in Walls.Index()) catalogue.Asset($"{_dulo_Folder.DINING}tex_Dining_wall_{i:00}", () => wall);
        catalogue.Scene(Menu_DesignGochiRoom.SceneName, Build);
    }

    static void Build()
    {
        // The camera starts at the first entry of the menu's own camera table, so the first view
        // is changed there and not here.
        var start = Menu_DesignGochiRoom.movCamDat[0];
        SceneCameras.BuildMain(start.m_Vec3Pos, start.m_Vec3Rot, start.m_fDistance);
        var root = Ui.Group(null, "DesignGochiRoom");
        var corner = FrontStage.Corner(root, qzAnchor.Side.TopRight);
        // Buttons with a null parent are templates. The views stand 86 apart at x = -226, -140 and
        // -54, and the last lies exactly where ViewButton does, so showing both at once would
        // stack them.
        root.Add(new Menu_DesignGochiRoom
        {
            m_compMenuRoot = FrontStage.ReturnBar(root),
            m_prefabGochiRoom = SceneObject.Template(Room),
            m_prefabButton_pos = Buttons.Template(static () =>
                Buttons.Tile(null, "Part", 68, 68, colors: Slabs.Cream, corner: 34)),
            m_prefabButton_Place = Buttons.Template(static () =>
                Buttons.Of(null, "Place", FreePlace, size: new(PlaceSize, PlaceSize))),
            PaletteBadge = Pictures.Shadowed("artist_palette", 27),
            Change = Painter.Sprite("Change", 80, 80, static p => p
                .Slab(Figure.Circle(29), Slabs.Cream, lip: 5).Picture("artist_palette", 38)),
            PlusBadge = Symbols.Sticker(Symbol.Plus, 30),
            m_prefabButton_Table = Buttons.Template(static () => Pictured(null, "Table", Plate, 70, Slabs.Primary)),
            m_prefabButton_X = Buttons.Template(static () =>
                Buttons.Round(null, Symbol.Close, diameter: 54, colors: Slabs.Over, name: "Remove")),
            m_prefabIconBoard = task_CustomBoardTabs.Template,
            m_prefabIconBase = IconBoardTemplates.Slot,
            m_spriteIcon = Icons(),
            ViewButton = Pictured(corner, "View", "magnifying_glass_tilted_left", 72, Slabs.Violet, -54),
            Views =
            [
                Pictured(corner, "ViewRoom", "house_with_garden", 72, Slabs.Violet, -54 - 2 * 86).Staying(),
                Pictured(corner, "ViewTable", Plate, 72, Slabs.Violet, -54 - 86).Staying(),
                Pictured(corner, "ViewFeast", "face_savoring_food", 72, Slabs.Violet, -54).Staying(),
            ],
            ShareCorner = FrontStage.Corner(root, qzAnchor.Side.BottomRight),
        });
    }

    /// <summary>
    /// Without a parent the button is a template and sits at y = 0; in a corner it is set 54 below
    /// it. A corner radius of half the size makes the tile a circle.
    /// </summary>
    static task_SpriteButton Pictured(
        SceneObject? parent, string name, string picture, float size, SlabColors colors, float x = 0)
    {
        var button = Buttons.Tile(parent, name, size, size, x, parent == null ? 0 : -54, colors, size / 2);
        Ui.Picture(button.Content, picture, 0.66f * size);
        return button;
    }

    static Dictionary<Menu_GochiRoom.KIND, Sprite[]> Icons()
    {
        // Has to come first, as the lines below replace or copy its entries. A kind listed twice
        // in Pieces would make ToDictionary throw.
        var icons = Pieces.ToDictionary(static piece => piece.Kind, static piece => Photographed(piece.Name, piece.Models));
        // Replaces the photos of the real ceilings by those of the samples. Both arrays need the
        // same order and length, or an icon would stand for another ceiling.
        icons[_CEILING] = Photographed("cling", DiningPieces.CeilingSamples);
        (icons[_F_ITM_R], icons[_W_ITM_R]) = (icons[_F_ITM_L], icons[_W_ITM_L]);
        icons[_FLOOR] = Array.ConvertAll(Floors, FurniturePictures.Surface);
        icons[_WALL] = Array.ConvertAll(Walls, FurniturePictures.Surface);
        return icons;
    }

    /// <summary>
    /// All photos of a kind share its name, and the index tells them apart as the variant.
    /// </summary>
    static Sprite[] Photographed(string name, Action<SceneObject>[] models) =>
        [.. models.Select((model, i) => Photos.Of(name, IconSize, IconSize, model, variant: i, pitch: 20))];

    /// <summary>
    /// The table top is a sibling of the room and not its child, so it repeats the floor's height:
    /// its places count from y = -88 + 36 and z = -4. Menu_GochiRoom gets the two parents and not
    /// the single places, so check it before renaming or moving a place.
    /// </summary>
    static SceneObject Room()
    {
        var root = new SceneObject("GochiRoom");
        var room = root.AddChild("Room", new(0, FloorY, 0));
        var table = root.AddChild("TableTop", new(0, FloorY + DiningPieces.TableHeight, TableZ));
        Place(room, "chair", new(0, 0, -54), icon: new(0, 53, 0));
        Place(room, "ceiling", new(0, 98, TableZ));
        Place(room, "floor_item_l", new(77, 0, -48), icon: new(0, 22, 0));
        Place(room, "floor_item_r", new(-77, 0, -48), icon: new(0, 22, 0));
        Place(room, "table", new(0, 0, TableZ), icon: new(-40, 26, 30));
        // One unit in front of the wall, so that what hangs there doesn't lie in the same plane.
        Place(room, "wall_item_l", new(60, 64, WallZ + 1));
        Place(room, "wall_item_r", new(-60, 64, WallZ + 1));
        Place(room, "put_on", new(0, DiningPieces.TableHeight - 2, TableZ + 44));
        Place(room, "floor", new(51, 0, -70));
        Place(room, "wall", new(52, 38, WallZ));
        Place(table, "cloth", Vector3.Zero, icon: new(13.5f, 0, 24));
        Place(table, "cutlery", new(0, 0.8f, 4), icon: new(-18, 0, 4));
        Place(table, "dish", new(0, 0.8f, 20.5f));
        // The index becomes the name, pos_0 to pos_6. 0 and 3, 1 and 2, 4 and 5 mirror each other
        // across the table; 6 lies alone at the front.
        Vector3[] around =
            [new(36, 0, 8), new(25, 0, -10), new(-25, 0, -10), new(-36, 0, 8), new(27, 0, 27), new(-27, 0, 27), new(0, 0, 36)];
        foreach (var (i, place) in around.Index()) Place(table, $"pos_{i}", place);
        // Lifted slightly so that it doesn't flicker against the floor. With a radius of 74 around
        // z = -4 its edge just reaches the wall at -78.
        room.Part("Rug", Materials.Clay, Rug).At(0, 0.2f, TableZ).WithoutShadow();
        return root.Add(new Menu_GochiRoom
        {
            m_locator = room,
            m_locator2 = table,
            m_Mdl_Floor = Floor(room),
            m_Mdl_Wall = Wall(room),
        }).Object;
    }

    /// <param name="icon">Where its button lies, if not in the same place.</param>
    static void Place(SceneObject parent, string name, Vector3 place, Vector3? icon = null)
    {
        // The child "model" starts out empty. Where no icon offset is given there is no "pos_icon"
        // either, so whoever looks for it must fall back on the place itself.
        var holder = parent.AddChild(name, place);
        holder.AddChild("model");
        if (icon is { } offset) holder.AddChild("pos_icon", offset);
    }

    /// <summary>
    /// Each smaller disc is 0.2 higher than the one around it, so that it shows on top and leaves a
    /// ring of the larger one, 6, 10 and 4 wide from the outside in.
    /// </summary>
    static Shape Rug() => Shape.Cylinder(74, 0.7f, 0.4f).Paint(Palette.Trim)
        .Add(Shape.Cylinder(68, 0.9f, 0.4f).Paint(Palette.Coral.Lighter(0.35f)))
        .Add(Shape.Cylinder(58, 1.1f, 0.4f).Paint(Palette.Trim))
        .Add(Shape.Cylinder(54, 1.3f, 0.4f).Paint(Palette.Rose.Lighter(0.45f)));

    /// <summary>
    /// Moved by -78 + 170 = 92, so that the back edge meets the wall and the rest reaches towards
    /// the viewer. It is mapped after the move, one picture for every 74 units.
    /// </summary>
    static SceneObject Floor(SceneObject room) => room.Part("FloorSurface", Materials.Clay.Pictured(Floors[0]), static () =>
        Shape.Ground(RoomWidth, RoomDepth).Move(0, 0, WallZ + RoomDepth / 2).MapFromAbove(FloorPicture));

    /// <summary>
    /// Across the wall a picture covers 104 units; upwards it is stretched to the full height, so
    /// it appears exactly once between floor and top edge.
    /// </summary>
    static SceneObject Wall(SceneObject room) => room.Part("WallSurface", Materials.Clay.Pictured(Walls[0]), static () =>
        Shape.Sheet(RoomWidth, WallHeight).Move(0, WallHeight / 2, WallZ)
            .Map(static point => new(-point.X / WallPicture, point.Y / WallHeight))).WithoutShadow();
}
