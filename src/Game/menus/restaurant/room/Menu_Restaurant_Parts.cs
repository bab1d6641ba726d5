namespace Kelu.Game;

/// <summary>
/// The restaurant's furniture: as an asset, the pieces to choose from; in the room, what stands there and which chairs are free.
/// A cell's x runs along the room's z axis, and its y along the x axis.
/// </summary>
public sealed partial class Menu_Restaurant_Parts : Component
{
    public enum _CATEGORY { NONE, FLOOR, WALL, TABLE, CHAIR, F_ITEM, W_ITEM, ENTRANCE, COUNTER, MAX, ENTDOOR }

    /// <summary>One piece and its place in the room.</summary>
    public sealed class _LOCAL_DATA
    {
        public const byte ATTR_BIT_ROT = 3;
        public const byte ATTR_BIT_ROT_0 = 0, ATTR_BIT_ROT_90 = 1, ATTR_BIT_ROT_180 = 2, ATTR_BIT_ROT_270 = 3;

        /// <summary>One design covers the whole surface.</summary>
        public const byte ATTR_BIT_ONE_KIND = 4;

        // The slots of the save that always hold the same kind of piece, and the first of the player's own.
        public const int _FLOOR_ALL_LIST_ID = 0, _WALL_L_ALL_LIST_ID = 1, _WALL_R_ALL_LIST_ID = 2, _DEF_ENTRANCE_LIST_ID = 3,
            _DEF_COUNTER_LIST_ID = 4, _USER_LIST_ID_TOP = 10;

        public byte category;
        public byte indexNo;
        public byte x;
        public byte y;

        /// <summary>In quarter turns.</summary>
        public byte rot;

        public byte attr;

        public _CATEGORY Category => (_CATEGORY)category;
    }

    /// <summary>Leads from a piece in the room to its record; a slot of -1 stands for a piece that is not saved yet.</summary>
    public sealed class ObjDat : Component
    {
        public int bno = -1;
        public _LOCAL_DATA bfDat = new();
    }

    public const float GRID_SIZE = 10;

    public Texture[] m_tex_Floor = [], m_tex_Wall = [];
    public SceneObject[] m_obj_Entrance = [], m_obj_EntDoor = [], m_obj_Counter = [], m_obj_Table = [], m_obj_Chair = [],
        m_obj_F_Item = [], m_obj_W_Item = [];

    /// <summary>The furniture that the room is made of.</summary>
    public Menu_Restaurant_Parts m_Asset = null!;

    /// <summary>How many tables and floor items stand in the room.</summary>
    public int m_buf_setNum;

    /// <summary>Whether the restaurant's level lets in another table.</summary>
    public static bool HasRoomForTable => GetItemCount(_CATEGORY.TABLE, -1)
        < Menu_Restaurant_Tbl.ENABLE_SET_TABLE[keluSaveData.GET_SAVE_RESTAURANT_LV()];

    public static Menu_Restaurant_Parts EntryComponent_Parts(SceneObject Oya, Menu_Restaurant_Parts Asset) =>
        Oya.AddChild("Parts").Add(new Menu_Restaurant_Parts { m_Asset = Asset });

    public int GetSetPartsCount() => m_buf_setNum;

    public Texture getData_Floor(int no) => getData(m_Asset.m_tex_Floor, no);
    public Texture getData_Wall(int no) => getData(m_Asset.m_tex_Wall, no);
    public SceneObject getData_Entrance(int no) => getData(m_Asset.m_obj_Entrance, no);
    public SceneObject getData_EntDoor(int no) => getData(m_Asset.m_obj_EntDoor, no);
    public SceneObject getData_Counter(int no) => getData(m_Asset.m_obj_Counter, no);
    public SceneObject getData_Table(int no) => getData(m_Asset.m_obj_Table, no);
    public SceneObject getData_Chair(int no) => getData(m_Asset.m_obj_Chair, no);
    public SceneObject getData_F_Item(int no) => getData(m_Asset.m_obj_F_Item, no);
    public SceneObject getData_W_Item(int no) => getData(m_Asset.m_obj_W_Item, no);

    public static Vector3 PlaceOf(int x, int y) => new(y * GRID_SIZE, 0, x * GRID_SIZE);

    /// <summary>How many pieces of a design stand in the room; of any design for -1.</summary>
    public static int GetItemCount(_CATEGORY cate, int ino) =>
        SavedParts().Count(part => part.Data.Category == cate && (ino == -1 || part.Data.indexNo == ino));

    public static bool isItemDataMatch(ObjDat dat, _CATEGORY cate, int x, int y, int rot) =>
        dat.bfDat.Category == cate && (dat.bfDat.x, dat.bfDat.y, dat.bfDat.rot) == (x, y, rot);

    /// <summary>Whether two pieces are a table and the chair in front of it.</summary>
    public static bool IsGetPosObjDat(ObjDat baseDat, ObjDat chkDat)
    {
        if (baseDat.bno == -1 != (chkDat.bno == -1)) return false;
        var (own, other) = (baseDat.bfDat, chkDat.bfDat);
        int side = (own.Category, other.Category) switch
        {
            (_CATEGORY.TABLE, _CATEGORY.CHAIR) => 1,
            (_CATEGORY.CHAIR, _CATEGORY.TABLE) => -1,
            _ => 0,
        };
        var (x, y) = own.rot switch { 0 => (0, -side), 1 => (side, 0), 2 => (0, side), _ => (-side, 0) };
        return side != 0 && own.rot == other.rot && (own.x + x, own.y + y) == (other.x, other.y);
    }

    /// <summary>The player's pieces in the save, with their slots.</summary>
    static IEnumerable<(int Slot, _LOCAL_DATA Data)> SavedParts()
    {
        for (int slot = _LOCAL_DATA._USER_LIST_ID_TOP; slot < keluSaveData.RESTAURANT_SAVE_SET_PARTS_MAX; slot++)
        {
            if (keluSaveData.GET_SAVE_RESTAURANT_PARTS(slot) is { category: not 0 } data) yield return (slot, data);
        }
    }

    static T getData<T>(T[] list, int no)
    {
        if (no < list.Length) return list[no];
        qzDebug.Warning($"get no over! {no}>={list.Length}");
        return list[0];
    }
}
