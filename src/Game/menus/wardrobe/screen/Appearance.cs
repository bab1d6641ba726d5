using static Kelu.Game.keluUseItem;
using BodyKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;
using HeadKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;
using KitchenPart = Kelu.Game.eKELU_SAVE_USE_ITEM_KITCHEN_DEF;
using Slot = Kelu.Game.eKELU_SAVE_USE_ITEM_ACCE_CATEGORY;

namespace Kelu.Game;

/// <summary>
/// All that a season's set can change: costume, hair ornament, kitchen and recipe book. The default is that of a new player.
/// </summary>
readonly record struct Appearance(
    HeadKind Head, int HeadColor, BodyKind Body, int BodyColor, int Ornament, int OrnamentColor, int Book, int Table, int Wall,
    int Clock)
{
    public static Appearance Now
    {
        get
        {
            GetKeluIshouAcce(Slot._KAMIKAZARI, out int ornament, out int ornamentColor);
            return new(GetKeluIshouHead_Type(), GetKeluIshouHead_Col(), GetKeluIshouBody_Type(), GetKeluIshouBody_Col(), ornament,
                ornamentColor, GetTablet_Col(), GetKitchen_Col(KitchenPart._TABLE), GetKitchen_Col(KitchenPart._WALL),
                GetKitchen_Col(KitchenPart._CLOCK));
        }
    }

    /// <summary>As the save keeps it.</summary>
    public List<int> Numbers => [(int)Head, HeadColor, (int)Body, BodyColor, Ornament, OrnamentColor, Book, Table, Wall, Clock];

    public static Appearance Of(List<int> numbers) => numbers is
        [var head, var headColor, var body, var bodyColor, var ornament, var ornamentColor, var book, var table, var wall, var clock]
            ? new((HeadKind)head, headColor, (BodyKind)body, bodyColor, ornament, ornamentColor, book, table, wall, clock)
            : default;

    public int ColorOf(KitchenPart part) => part switch
    {
        KitchenPart._TABLE => Table,
        KitchenPart._WALL => Wall,
        _ => Clock,
    };
}
