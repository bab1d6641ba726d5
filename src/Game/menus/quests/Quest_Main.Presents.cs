using static Kelu.Game._MenuSystem;
using Tool = Kelu.Game.eTOOL_CHG_COLOR_DEF;

namespace Kelu.Game;

// Choosing a main quest's reward, and loading its model.
public partial class Quest_Main
{
    internal const string NoPresentWarning = "Quest is cleared but present is nothing!!!";

    /// <summary>One of the utensils with the fewest colours; MAX when none lacks any.</summary>
    public static Tool SearchTool()
    {
        const int Tools = ToolColorTbl.c_iQUEST_TOOL_COLOR_MAX;
        int start = qzRand.qzGetRand(Tools);
        var poorest = Enumerable.Range(start, Tools).Select(number => (Tool)(number % Tools)).MinBy(OpenColours);
        if (OpenColours(poorest) < ToolColorTbl.c_iHaveColorMax) return poorest;
        qzDebug.Warning("color is all open!!!");
        return Tool.MAX;
    }

    /// <summary>The model of what the last play has earned, or null.</summary>
    public static QZ_FILE_SERVER_DATA?[]? LoadPresent()
    {
        if (GET_NEW_QUEST_CLEARNO() < 0) return null;
        var present = Load(GET_NEW_QUEST_RECIPENO(), GET_NEW_QUEST_TOOLTYPE());
        if (present == null && Quest_PatternTbl.IsClear()) qzDebug.Warning(NoPresentWarning);
        return present;
    }

    /// <summary>The model of what is handed over today, or null.</summary>
    public static QZ_FILE_SERVER_DATA?[]? LoadPresent_AfterMode() => Load(GET_MM_NEW_HAKKEN(), GET_MM_NEW_TOOL());

    internal static int OpenColours(Tool tool) =>
        GameSecret_Item.GetItem_ToolColorMax(tool) is not GameSecret_Item.SECRET_ITEM_END and var count
            ? count
            : ToolColorTbl.c_iHaveColorMax;

    /// <summary>A packaged template in the form of a finished download.</summary>
    internal static QZ_FILE_SERVER_DATA?[]? AsLoaded(SceneObject? template) =>
        template == null ? null : [new() { m_eLoadState = QZ_FILEIO_SERVER_STATE.SUCCESS, m_objAssetBundle_One = template }];

    static QZ_FILE_SERVER_DATA?[]? Load(RECIPE_NO_DEF recipe, Tool tool)
    {
        if (recipe != RECIPE_NO_DEF.NONE) return task_GetPresent.Load(recipe);
        return PropOf(tool) is { } prop ? AsLoaded(Tool_Common.Load(prop)) : null;
    }

    static eRES_TOOL_COMMON? PropOf(Tool tool) => tool switch
    {
        Tool._FRYPAN => eRES_TOOL_COMMON.tool_frypan_00_00,
        Tool._NABE => eRES_TOOL_COMMON.tool_nabe_00_00,
        Tool._HOUCHOU => eRES_TOOL_COMMON.tool_hotyo_00,
        Tool._MANAITA => eRES_TOOL_COMMON.tool_manaita_00,
        Tool._BOWL => eRES_TOOL_COMMON.tool_bowl,
        Tool._MAT => eRES_TOOL_COMMON.tool_cloth_00_00,
        _ => null,
    };
}
