/*
 * Holds the data that sets the dishes apart, and the lookups that turn it into files, icons and
 * cooking times. A row names an ingredient and a number in the table of times; SauteMaxOf turns
 * that number into frames, and FilesOf turns the ingredient into a model and an icon.
 * ChosenVariant goes up to the last member before _MAX, so a new dish needs both an enum member
 * there and a row at the same position in the table.
 */
using static Kelu.MiniGames.MG003._MG003_USE_INGRED_DEF;

namespace Kelu.MiniGames.MG003;

// All that differs from dish to dish.
sealed partial class MG003_Saute_Main
{
    /// <summary>
    /// Dish.IsInPot compares with this same pot, so the choice here also decides which hollow the
    /// dish gets.
    /// </summary>
    const eRES_TOOL_COMMON Pan = eRES_TOOL_COMMON.tool_frypan_00_00, Pot = eRES_TOOL_COMMON.tool_nabe_00_00;
    const int t_fMgTimeLimit = 2400;
    /// <summary>
    /// Loaded only for dishes that have puddles; the one model serves all their colours.
    /// </summary>
    const string s_sInIngredAfter_01 = "ingred_in_after_42_00_00";

    /// <summary>The frames after which an ingredient is burnt. The first is the scale of all meters.</summary>
    static readonly float[] t_eIngredSauteMaxTbl = [2160, 2016, 1800, 1656, 1584, 1440, 1296, 1080];

    static readonly string[] s_sInIngredPara_00 = ["ingred_tool_bin_000_Sio", "ingred_tool_bin_001_Kosho"];
    static readonly string[] s_sInIngredPara_01 = ["ingred_in_11_00_Shoyu", "ingred_in_02_00_Water"];
    /// <summary>
    /// Matched by position with the containers above: the first colour goes with the first
    /// container, the second with the second.
    /// </summary>
    static readonly Color32[] s_sInAfterCol_01 = [new(133, 58, 25), new(220, 243, 247)];

    /// <summary>In the order of <see cref="_MG003_SAUTE_PARA_DEF"/>.</summary>
    public static readonly Dish[] t_SauteInfoTbl =
    [
        new(Pan, Row(_ONION, 0)),
        new(Pot, Row(_ONION_02, 0), Row(_CARROT, 4), Row(_POTETO, 7)),
        new(Pan, Row(_STICK_POTETO, 0), Row(_SAUSAGE, 2), Row(_ONION_02, 5)) { Containers = s_sInIngredPara_00 },
        new(Pan, Row(_NUTS, 0)),
        new(Pot, Row(_BACON, 0), Row(_ONION, 4), Row(_CARROT_02, 7)),
        new(Pan, Row(_MEAT_BALL, 0)),
        new(Pan, Row(_NINNIKU, 0), Row(_EBI, 3), Row(_IKA, 5), Row(_PAPRIKA, 7)),
        new(Pot, Row(_NINNIKU, 0), Row(_ONION, 4), Row(_HIKINIKU, 7)),
        new(Pot, Row(_NINNIKU, 0), Row(_CUT_VEGE, 3), Row(_BEEF, 6)) { Containers = s_sInIngredPara_00 },
        new(Pot, Row(_TORINIKU, 0), Row(_ONION, 3)),
        new(Pan, Row(_HIKINIKU_01, 0)) { Containers = s_sInIngredPara_01, Puddles = s_sInAfterCol_01 },
        new(Pan, Row(_CUT_VEGE, 0)),
        new(Pan, Row(_ONION, 0), Row(_NINNIKU, 2), Row(_IKA, 4)),
        new(Pot, Row(_EBI_01, 0), Row(_IKA, 2), Row(_ASARI, 4)),
        new(Pot, Row(_BUTA_BARA, 0), Row(_POTETO, 3), Row(_CARROT, 5), Row(_ONION_02, 7)),
    ];

    /// <summary>The name of each ingredient's model, and the number of its icon.</summary>
    static readonly Dictionary<_MG003_USE_INGRED_DEF, (string Model, int Icon)> IngredientFiles = new()
    {
        [_ONION] = ("Onion", 0),
        [_POTETO] = ("Potato", 2),
        [_CARROT] = ("Carrot", 4),
        [_STICK_POTETO] = ("StickPotato", 2),
        [_ONION_02] = ("Onion_02", 0),
        [_CARROT_02] = ("Carrot_02", 4),
        [_BACON] = ("Bacon", 1),
        [_IKA] = ("Ika", 6),
        [_SAUSAGE] = ("Sausage", 9),
        [_NUTS] = ("Nuts", 10),
        [_MEAT_BALL] = ("MeatBall", 11),
        [_EBI] = ("Ebi", 12),
        [_PAPRIKA] = ("Paprika", 13),
        [_NINNIKU] = ("Ninniku", 5),
        [_HIKINIKU] = ("Hikiniku", 8),
        [_HIKINIKU_01] = ("Hikiniku_01", 14),
        [_BEEF] = ("Beef", 14),
        [_CUT_VEGE] = ("CutVege", 3),
        [_TORINIKU] = ("Toriniku", 7),
        [_EBI_01] = ("Ebi_01", 12),
        [_ASARI] = ("Asari", 15),
        [_BUTA_BARA] = ("ButaBara", 16),
    };

    /// <summary>The variant that is being played.</summary>
    public static int ChosenVariant() => VariantUpTo((int)_MG003_SAUTE_PARA_DEF._MAX - 1);

    /// <summary>
    /// A kind without an entry gets the onion's model, so that there is still something to put into
    /// the pan.
    /// </summary>
    public static QZ_FILE_PARA GetUseIngredResourcePath(_MG003_USE_INGRED_DEF kind) =>
        new($"{_Morvane_Folder.MG003_INGRED}MG003_Saute_{FilesOf(kind, fallback: _ONION).Model}");

    static QZ_FILE_PARA GetUseToolResourcePath(Dish dish) => new($"{_Morvane_Folder.COM_TOOL_PROP}{dish.Vessel}");

    /// <summary>
    /// The number is a position in m_resIconObjSprite, so the sprites must keep their order.
    /// Several kinds share one, as both onions do with 0. A kind without an entry gets the
    /// carrot's, 4.
    /// </summary>
    Sprite GetUseIcon(_MG003_USE_INGRED_DEF kind) => m_resIconObjSprite[FilesOf(kind, fallback: _CARROT).Icon];

    /// <summary>
    /// Kinds such as _NONE have no entry; they cause a warning and take the fallback's files. The
    /// fallback itself must have an entry, or the lookup throws.
    /// </summary>
    static (string Model, int Icon) FilesOf(_MG003_USE_INGRED_DEF kind, _MG003_USE_INGRED_DEF fallback)
    {
        if (IngredientFiles.TryGetValue(kind, out var found)) return found;
        qzDebug.Warning("eDef Resource is nothing!!!");
        return IngredientFiles[fallback];
    }

    /// <summary>
    /// In the curry the potato has number 7 and so burns after 1080 frames, half the onion's 2160.
    /// Numbers run from 0 to 7; others throw.
    /// </summary>
    static float SauteMaxOf(_clsMG003_SAUTE_INFO row) => t_eIngredSauteMaxTbl[row.m_iTimeMaxTblNum];

    /// <summary>
    /// A higher number is a shorter time. In each dish the first row takes 0 and the numbers rise
    /// from there. CreateIconColumn relies on this: it delays each icon by its difference from the
    /// first row, so a longer time further down would open that icon too early to finish together
    /// with the first.
    /// </summary>
    static _clsMG003_SAUTE_INFO Row(_MG003_USE_INGRED_DEF kind, int time) => new(kind, time);
}
