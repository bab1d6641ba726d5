/*
 * Translates between the item numbers that name packs outside the game logic and the
 * GAME_SECRET_PACK values used inside it, and sorts packs into default, season and event packs.
 * PackOfItem is the one link between the numberings: Chg_SecretNo indexes it in one direction and
 * searches it in the other. The item-number forms of Is_PackSeason and IsPackEvent convert first
 * and then ask the pack form. The numeric values differ, PACK_06 being 6 but _006 being 8, so a
 * cast from one enumeration to the other picks the wrong pack.
 */
using static Kelu.Game.GAME_SECRET_PACK;
using static Kelu.Game.GameSecret.ePack_ItemIdx;

namespace Kelu.Game;

// The kinds of packs, and their two numberings.
public static partial class GameSecret
{
    /// <summary>
    /// Counts _001 to _005; the base pack _000 is not among them.
    /// </summary>
    public const int DEF_PACK_MAX = 5;
    public const GAME_SECRET_PACK LOGINBONUS_PACK = _999;

    /// <summary>The restaurant's exclusive (gentei) recipes.</summary>
    public const GAME_SECRET_PACK GENTEI_PACK = _997;

    /// <summary>
    /// These item numbers pair with the _SECRET constants below through PackOfItem, so a change to
    /// one side needs the same change in the other and in that table. The digits need not agree:
    /// PACK_15 pairs with _998.
    /// </summary>
    public const ePack_ItemIdx PACK_EVENT_HALLOWEEN = PACK_06;
    public const ePack_ItemIdx PACK_EVENT_CHRISTMAS = PACK_07;
    public const ePack_ItemIdx PACK_EVENT_NEWYEAR = PACK_08;
    public const ePack_ItemIdx PACK_EVENT_VALENTINE = PACK_09;
    public const ePack_ItemIdx PACK_EVENT_SPRING = PACK_11;
    public const ePack_ItemIdx PACK_EVENT_MOTHERS_DAY = PACK_12;
    public const ePack_ItemIdx PACK_EVENT_FATHERS_DAY = PACK_13;
    public const ePack_ItemIdx PACK_EVENT_SUMMER_FESTIVAL = PACK_14;
    public const ePack_ItemIdx PACK_FBPACK = PACK_15;
    public const ePack_ItemIdx PACK_WASHOKU01 = PACK_17;
    public const ePack_ItemIdx PACK_SWEETS01 = PACK_19;
    /// <summary>
    /// A second name for whichever pack is the newest; it must move together with
    /// PACK_EVENT_NEWPACK_SECRET.
    /// </summary>
    public const ePack_ItemIdx PACK_EVENT_NEWPACK = PACK_SWEETS01;

    /// <summary>
    /// OpenEventSecret of keluEvent_Season compares against the eight season packs, from this one
    /// to the summer festival, and uses the position of the match as the colour number.
    /// </summary>
    public const GAME_SECRET_PACK PACK_EVENT_HALLOWEEN_SECRET = _006;
    public const GAME_SECRET_PACK PACK_EVENT_CHRISTMAS_SECRET = _007;
    public const GAME_SECRET_PACK PACK_EVENT_NEWYEAR_SECRET = _008;
    public const GAME_SECRET_PACK PACK_EVENT_VALENTINE_SECRET = _009;
    public const GAME_SECRET_PACK PACK_EVENT_SPRING_SECRET = _011;
    public const GAME_SECRET_PACK PACK_EVENT_MOTHERS_DAY_SECRET = _012;
    public const GAME_SECRET_PACK PACK_EVENT_FATHERS_DAY_SECRET = _013;
    public const GAME_SECRET_PACK PACK_EVENT_SUMMER_FESTIVAL_SECRET = _014;
    public const GAME_SECRET_PACK PACK_FBPACK_SECRET = _998;
    public const GAME_SECRET_PACK PACK_WASHOKU01_SECRET = _017;
    public const GAME_SECRET_PACK PACK_SWEETS01_SECRET = _019;
    public const GAME_SECRET_PACK PACK_EVENT_NEWPACK_SECRET = PACK_SWEETS01_SECRET;

    // By item number. PACK_16 and PACK_18 are second names of the first two default packs.
    static readonly GAME_SECRET_PACK[] PackOfItem =
    [
        GAME_SECRET_PACK.NONE, _001, _002, _003, _004, _005, _006, _007, _008, _009, _010,
        _011, _012, _013, _014, _998, _001, _017, _002, _019, _999,
    ];

    /// <summary>The number by which saves, servers and notices name a pack. 10, 16 and 18 have no pack of their own.</summary>
    public enum ePack_ItemIdx
    {
        /// <summary>
        /// The values are indexes into PackOfItem, so a new member needs an entry at the same
        /// position there. PACK_01 to PACK_05 must stay consecutive, because the log-in bonus adds
        /// a slot offset to PACK_01: slot 6 waits for PACK_01 + 4, which is PACK_05.
        /// </summary>
        NONE, PACK_01, PACK_02, PACK_03, PACK_04, PACK_05, PACK_06, PACK_07, PACK_08, PACK_09, PACK_10,
        PACK_11, PACK_12, PACK_13, PACK_14, PACK_15, PACK_16, PACK_17, PACK_18, PACK_19, PACK_999, MAX,
    }

    /// <summary>
    /// Also the bounds check for PackOfItem; it leaves out NONE and MAX.
    /// </summary>
    public static bool Is_UseSecretNo(ePack_ItemIdx eItemIdx) => eItemIdx is >= PACK_01 and <= PACK_999;

    /// <summary>
    /// The pack of an item number. An unknown number gives NONE if the caller will warn, else a warning and _001.
    /// </summary>
    public static GAME_SECRET_PACK Chg_SecretNo(ePack_ItemIdx eItemIdx, bool bWarning = true)
    {
        if (Is_UseSecretNo(eItemIdx))
            return PackOfItem[(int)eItemIdx];
        // The default argument takes this silent path, so a caller that omits bWarning has to
        // handle NONE itself.
        if (bWarning)
            return GAME_SECRET_PACK.NONE;

        qzDebug.Warning($"サポートしていない番号です。{eItemIdx}");
        return _001;
    }

    public static ePack_ItemIdx Chg_SecretNo(GAME_SECRET_PACK ePackNo)
    {
        // The first match wins, so second names do not survive a round trip: PACK_16 becomes _001,
        // which comes back as PACK_01.
        int item = Array.IndexOf(PackOfItem, ePackNo);
        if (item > 0)
            return (ePack_ItemIdx)item;

        // Reached by NONE, which is found at 0, and by packs without an item number, such as _000
        // and _997. The caller then gets PACK_01, which looks like a real answer.
        qzDebug.Warning($"サポートしていない番号です。{ePackNo}");
        return PACK_01;
    }

    /// <summary>
    /// Relies on _001 to _005 standing next to each other in GAME_SECRET_PACK.
    /// </summary>
    public static bool IsPackDefault(GAME_SECRET_PACK ePackNo) => ePackNo is >= _001 and <= _005;
    /// <summary>
    /// Compares the item number without converting it, so the second names PACK_16 and PACK_18 do
    /// not count as default.
    /// </summary>
    public static bool IsPackDefault(ePack_ItemIdx eItemIdx) => eItemIdx is >= PACK_01 and <= PACK_05;

    /// <summary>
    /// A single range from _006 to _014 would be wrong: in the order of the enumeration _998 stands
    /// between _006 and _007, and _010 between _009 and _011.
    /// </summary>
    public static bool Is_PackSeason(GAME_SECRET_PACK ePackNo) =>
        ePackNo is _006 or _007 or _008 or _009 or (>= _011 and <= _014);

    /// <summary>
    /// An unknown item number converts to NONE without a warning, and so gives false.
    /// </summary>
    public static bool Is_PackSeason(ePack_ItemIdx eItemIdx) => Is_PackSeason(Chg_SecretNo(eItemIdx));

    /// <summary>
    /// The log-in bonus and restaurant packs are not event packs.
    /// </summary>
    public static bool IsPackEvent(GAME_SECRET_PACK ePackNo) =>
        Is_PackSeason(ePackNo) || ePackNo is PACK_FBPACK_SECRET or PACK_WASHOKU01_SECRET or PACK_SWEETS01_SECRET;

    public static bool IsPackEvent(ePack_ItemIdx eItemIdx) => IsPackEvent(Chg_SecretNo(eItemIdx));

    /// <summary>A pack's display name. The packs from PACK_15 on only have working titles.</summary>
    public static string GetPakcNameString(ePack_ItemIdx eItemIdx)
    {
        // PACK_999 lies above PACK_19, so the log-in bonus pack has no name here and logs an
        // error.
        if (eItemIdx is < PACK_01 or > PACK_19)
        {
            qzDebug.Error($"GameSecret: no name for pack {eItemIdx}");
            return "";
        }

        // Within the checked range only PACK_16 and PACK_18 reach the last arm. A null from the
        // text table becomes an empty string, so callers never receive null.
        return eItemIdx switch
        {
            PACK_01 => keluTextTable.Get(eKELU_TEXT.RTL_PACK_1),
            PACK_02 => keluTextTable.Get(eKELU_TEXT.RTL_PACK_2),
            PACK_03 => keluTextTable.Get(eKELU_TEXT.RTL_PACK_3),
            PACK_04 => keluTextTable.Get(eKELU_TEXT.RTL_PACK_4),
            PACK_05 => keluTextTable.Get(eKELU_TEXT.RTL_PACK_5),
            PACK_06 => keluTextTable.Get(eKELU_TEXT.TTL_HALLOWEEN),
            PACK_07 => keluTextTable.Get(eKELU_TEXT.MERRY_CHRISTMAS),
            PACK_08 => keluTextTable.Get(eKELU_TEXT.TTL_HAPPY_NEW_YEAR),
            PACK_09 => keluTextTable.Get(eKELU_TEXT.TTL_HAPPY_VALENTINE),
            PACK_10 => keluTextTable.Get(eKELU_TEXT.RESERVED_112),
            PACK_11 => keluTextTable.Get(eKELU_TEXT.TTL_SPRING_COME),
            PACK_12 => keluTextTable.Get(eKELU_TEXT.TTL_MOTHERS_DAY),
            PACK_13 => keluTextTable.Get(eKELU_TEXT.TTL_FATHERS_DAY),
            PACK_14 => keluTextTable.Get(eKELU_TEXT.TTL_SUMMER_FES),
            PACK_15 => "仮_FBパック",
            PACK_17 => "仮_わしょくミニパック１",
            PACK_19 => "仮_スイーツミニパック１",
            _ => "仮_パック",
        } ?? "";
    }
}
