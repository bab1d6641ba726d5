namespace Kelu.Game;

/// <summary>
/// A category of items with unlockable colours. TOOL to SEAL open their colours in order and save a count; the others
/// open them in any order and save one bit a colour.
/// </summary>
public enum SECRET_ITEM_CATEGORY
{
    NONE,
    TOOL,
    TOOL_KEY,
    KITCHEN,
    KELUISHOU_HEAD, // ishou: costume
    KELUISHOU_BODY,
    KELUISHOU_HAIR,
    TABLET,
    SEAL,
    EVENT_SEASON_KELUISHOU,
    EVENT_SEASON_KITCHEN,
    EVENT_SEASON_TABLET,
    EVENT_SEASON_SEAL,
    KELUISHOU_02,
    KELUISHOU_ACCEHEAD,
    KELU_ACCE_EARRING,
    KELU_ACCE_NECK,
    KELU_ACCE_RING,
    KELU_ACCE_KAMIKAZARI, // hair ornament
    MAX,
}
