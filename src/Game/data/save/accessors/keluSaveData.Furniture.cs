/*
 * Keeps the number owned of each furniture design as one byte in a list per category, and packs a
 * placed piece into two 16-bit numbers and a byte. The setters for design, place and rotation go
 * through SET_SAVE_RESTAURANT_PARTS, with KeepValue for what must stay.
 * GET_SAVE_RESTAURANT_PARTS_DATA unpacks a slot again. GET_SAVE_RESTAURANT_PARTS_BUF checks the
 * slot number for both directions, and its null makes a setter do nothing.
 */
using static Kelu.Game.Menu_Restaurant_Parts;
using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

// The restaurant's furniture: what the player owns, and the slots of what stands in the room.
public static partial class keluSaveData
{
    const int KeepValue = -1;

    public static byte GET_SAVE_RESTAURANT_ITEM(_CATEGORY cate, int idNo) => OwnedFurniture(cate).EntryAt(idNo);

    public static void SET_SAVE_RESTAURANT_ITEM(_CATEGORY cate, int idNo, byte num)
    {
        if (num > RESTAURANT_SAVE_PARTS_HAVE_MAX)
            qzDebug.Warning($"num > RESTAURANT_SAVE_PARTS_HAVE_MAX :{RESTAURANT_SAVE_PARTS_HAVE_MAX}");
        OwnedFurniture(cate).SetEntry(idNo, Math.Min(num, (byte)RESTAURANT_SAVE_PARTS_HAVE_MAX));
    }

    public static void SET_SAVE_RESTAURANT_ITEM_PLS(_CATEGORY cate, int idNo)
    {
        // Stopping below the maximum here keeps a full count from raising the warning in
        // SET_SAVE_RESTAURANT_ITEM.
        if (GET_SAVE_RESTAURANT_ITEM(cate, idNo) is < RESTAURANT_SAVE_PARTS_HAVE_MAX and var owned)
            SET_SAVE_RESTAURANT_ITEM(cate, idNo, (byte)(owned + 1));
    }

    /// <summary>Places a piece in a slot; -1 for its design, place or rotation keeps what the slot has.</summary>
    public static void SET_SAVE_RESTAURANT_PARTS(int no, int category, int indexNo, int x, int y, int rot)
    {
        if (GET_SAVE_RESTAURANT_PARTS_BUF(no) is not { } part)
            return;
        // A design at the limit would spill into the category when packed, and read back as design
        // 0 of the next one. KeepValue passes this test.
        if (indexNo >= RESTAURANT_PARTS_KIND_LIMIT)
        {
            qzDebug.Error("RESTAURANT_PARTS_KIND_LIMIT over!");
            return;
        }

        if (indexNo != KeepValue)
            part.usIno = (ushort)(category * RESTAURANT_PARTS_KIND_LIMIT + indexNo);
        // Both coordinates share usPos, so they are replaced together or not at all.
        if (x != KeepValue && y != KeepValue)
            part.usPos = (ushort)(x + y * RESTAURANT_GRID_LIMIT);
        // The mask clears the old rotation and spares the flags. The new value is merged unmasked,
        // so rot has to fit within ATTR_BIT_ROT.
        if (rot != KeepValue)
            part.bAttr = (byte)(part.bAttr & ~_LOCAL_DATA.ATTR_BIT_ROT | rot);
    }

    public static void SET_SAVE_RESTAURANT_PARTS_ID(int no, int category, int indexNo, byte attr = 0) =>
        SET_SAVE_RESTAURANT_PARTS(no, category, indexNo, KeepValue, KeepValue, KeepValue);

    public static void SET_SAVE_RESTAURANT_PARTS_POS(int no, int x, int y) =>
        SET_SAVE_RESTAURANT_PARTS(no, KeepValue, KeepValue, x, y, KeepValue);

    public static void SET_SAVE_RESTAURANT_PARTS_ROT(int no, int rot) =>
        SET_SAVE_RESTAURANT_PARTS(no, KeepValue, KeepValue, KeepValue, KeepValue, rot);

    /// <summary>
    /// Zero is a real value here, unlike KeepValue: the slot becomes design 0 of category 0 at 0,0.
    /// Flags outside the rotation bits stay on.
    /// </summary>
    public static void CLR_SAVE_RESTAURANT_PARTS(int no) => SET_SAVE_RESTAURANT_PARTS(no, 0, 0, 0, 0, 0);

    /// <summary>
    /// Any value but exactly ATTR_BIT_ONE_KIND is ignored, so the rotation bits in the same byte
    /// can't be changed this way.
    /// </summary>
    public static void SET_SAVE_RESTAURANT_PARTS_ATTR_ON(int no, byte attr)
    {
        if (attr == _LOCAL_DATA.ATTR_BIT_ONE_KIND)
            GET_SAVE_RESTAURANT_PARTS_BUF(no)?.bAttr |= attr;
    }

    public static void SET_SAVE_RESTAURANT_PARTS_ATTR_OFF(int no, byte attr)
    {
        if (attr == _LOCAL_DATA.ATTR_BIT_ONE_KIND)
            GET_SAVE_RESTAURANT_PARTS_BUF(no)?.bAttr &= (byte)~attr;
    }

    public static _LOCAL_DATA? GET_SAVE_RESTAURANT_PARTS(int no) =>
        GET_SAVE_RESTAURANT_PARTS_BUF(no) is { } part ? GET_SAVE_RESTAURANT_PARTS_DATA(part) : null;

    /// <summary>
    /// Undoes the packing by division and remainder: x 3, y 2 is stored as 2 *
    /// RESTAURANT_GRID_LIMIT + 3. The result is a new object, so changes to it don't reach the
    /// save.
    /// </summary>
    public static _LOCAL_DATA GET_SAVE_RESTAURANT_PARTS_DATA(KELU_SAVE_RESTAURANT._PARTS_DATA dat) => new()
    {
        category = (byte)(dat.usIno / RESTAURANT_PARTS_KIND_LIMIT),
        indexNo = (byte)(dat.usIno % RESTAURANT_PARTS_KIND_LIMIT),
        x = (byte)(dat.usPos % RESTAURANT_GRID_LIMIT),
        y = (byte)(dat.usPos / RESTAURANT_GRID_LIMIT),
        rot = (byte)(dat.bAttr & _LOCAL_DATA.ATTR_BIT_ROT),
        attr = (byte)(dat.bAttr & ~_LOCAL_DATA.ATTR_BIT_ROT),
    };

    /// <summary>The stored record of a slot itself.</summary>
    public static KELU_SAVE_RESTAURANT._PARTS_DATA? GET_SAVE_RESTAURANT_PARTS_BUF(int no)
    {
        if (no is >= 0 and < RESTAURANT_SAVE_SET_PARTS_MAX)
            return Restaurant?.clsParts.EntryAt(no);
        qzDebug.Error("RESTAURANT_SAVE_SET_PARTS_MAX over!");
        return null;
    }

    static List<byte>? OwnedFurniture(_CATEGORY category) => category switch
    {
        _CATEGORY.FLOOR => Restaurant?.bFloor,
        _CATEGORY.WALL => Restaurant?.bWall,
        _CATEGORY.TABLE => Restaurant?.bTable,
        _CATEGORY.CHAIR => Restaurant?.bChair,
        _CATEGORY.F_ITEM => Restaurant?.bFItm,
        _CATEGORY.W_ITEM => Restaurant?.bWItm,
        _ => null,
    };
}
