/*
 * Writes the restaurant's furniture into the save data, either as a new game has it or fully
 * opened. One table lists what the player owns, the other what stands in which slot. setFullOpen
 * builds on setDefSaveData, which first calls checkDefSaveData to top up the stock.
 */
using static Kelu.Game.Menu_Restaurant_Parts;
using static Kelu.Game.Menu_Restaurant_Parts._CATEGORY;

namespace Kelu.Game;

// The furniture that a new restaurant starts with.
public static partial class Menu_Restaurant_Tbl
{
    const int Designs = 20;
    const byte FullFurnitureCount = 20;

    // Where each further row of chair, table, table and chair begins in a fully opened restaurant.
    static readonly (int X, int Y)[] s_fullRoomRows = [(1, 3), (1, 5), (1, 6), (6, 2), (6, 3), (6, 4), (6, 5), (6, 6)];

    /// <summary>
    /// The counts cover s_starterRoom: nine W_ITEM of design 0 hang there, so 9 are owned. A single
    /// WALL serves both wall slots.
    /// </summary>
    static readonly (_CATEGORY Category, int Design, byte Count)[] s_starterStock =
    [
        (FLOOR, 0, 1), (WALL, 0, 1), (TABLE, 0, 4), (CHAIR, 0, 4),
        (W_ITEM, 0, 9), (W_ITEM, 1, 2), (W_ITEM, 2, 1), (W_ITEM, 3, 1), (W_ITEM, 4, 2),
    ];

    /// <summary>
    /// The highest slot must stay last, since setFullOpen goes on counting from it. Slots 5 to 9
    /// are left out.
    /// </summary>
    static readonly (int Slot, _CATEGORY Category, int Design, int X, int Y, int Rotation)[] s_starterRoom =
    [
        (0, FLOOR, 0, 0, 0, 0), (1, WALL, 0, 0, 0, 0), (2, WALL, 0, 0, 0, 0), (3, ENTRANCE, 0, 1, 0, 0), (4, COUNTER, 0, 0, 0, 0),
        (10, W_ITEM, 0, 0, 0, 1), (11, W_ITEM, 0, 2, 0, 1), (12, W_ITEM, 3, 3, 0, 1), (13, W_ITEM, 0, 4, 0, 1),
        (14, W_ITEM, 0, 6, 0, 1), (15, W_ITEM, 1, 7, 0, 1), (16, W_ITEM, 0, 8, 0, 1), (17, W_ITEM, 4, 9, 0, 1),
        (18, W_ITEM, 0, 0, 3, 0), (19, W_ITEM, 2, 0, 4, 0), (20, W_ITEM, 0, 0, 5, 0), (21, W_ITEM, 4, 0, 6, 0),
        (22, W_ITEM, 0, 0, 7, 0), (23, W_ITEM, 1, 0, 8, 0), (24, W_ITEM, 0, 0, 9, 0),
        (25, CHAIR, 0, 1, 4, 3), (26, TABLE, 0, 2, 4, 3), (27, TABLE, 0, 4, 4, 1), (28, CHAIR, 0, 5, 4, 1),
        (29, CHAIR, 0, 1, 2, 3), (30, TABLE, 0, 2, 2, 3), (31, TABLE, 0, 4, 2, 1), (32, CHAIR, 0, 5, 2, 1),
    ];

    /// <summary>
    /// Overwrites the slots listed in s_starterRoom and leaves others as they are.
    /// </summary>
    public static void setDefSaveData()
    {
        checkDefSaveData();
        foreach (var (slot, category, design, x, y, rotation) in s_starterRoom)
        {
            keluSaveData.SET_SAVE_RESTAURANT_PARTS(slot, (int)category, design, x, y, rotation);
            if (category is FLOOR or WALL)
                keluSaveData.SET_SAVE_RESTAURANT_PARTS_ATTR_ON(slot, _LOCAL_DATA.ATTR_BIT_ONE_KIND);
        }
    }

    public static void setFullOpen()
    {
        for (int recipe = 1; recipe < keluRecipeTbl.Get_RecipeMax(); recipe++)
            keluSaveData.SET_SAVE_RESTAURANT_RECIPE_STOCK((RECIPE_NO_DEF)recipe, keluSaveData.RESTAURANT_RECIPE_STOCK_MAX);

        setDefSaveData();
        // Sets the counts outright, unlike checkDefSaveData, so a larger number would drop to 20,
        // or to 1 for floors and walls.
        foreach (var category in (_CATEGORY[])[FLOOR, WALL, TABLE, CHAIR, F_ITEM, W_ITEM])
        {
            for (int design = 0; design < Designs; design++)
                keluSaveData.SET_SAVE_RESTAURANT_ITEM(category, design, category is FLOOR or WALL ? (byte)1 : FullFurnitureCount);
        }

        // Starts at 33, after starter slot 32; eight rows of four pieces fill slots 33 to 64.
        int slot = s_starterRoom[^1].Slot + 1;
        foreach (var (x, y) in s_fullRoomRows)
        {
            // Row (6, 2) puts chairs at x 6 and 9 and tables at 7 and 8. With the starter room
            // that makes 20 tables and 20 chairs, just what FullFurnitureCount grants.
            keluSaveData.SET_SAVE_RESTAURANT_PARTS(slot++, (int)CHAIR, 0, x, y, 3);
            keluSaveData.SET_SAVE_RESTAURANT_PARTS(slot++, (int)TABLE, 0, x + 1, y, 3);
            keluSaveData.SET_SAVE_RESTAURANT_PARTS(slot++, (int)TABLE, 0, x + 2, y, 1);
            keluSaveData.SET_SAVE_RESTAURANT_PARTS(slot++, (int)CHAIR, 0, x + 3, y, 1);
        }
    }

    /// <summary>
    /// Only raises counts that are too low, so it can run repeatedly without taking furniture away.
    /// </summary>
    public static void checkDefSaveData()
    {
        foreach (var (category, design, count) in s_starterStock)
        {
            if (keluSaveData.GET_SAVE_RESTAURANT_ITEM(category, design) < count)
                keluSaveData.SET_SAVE_RESTAURANT_ITEM(category, design, count);
        }
    }
}
