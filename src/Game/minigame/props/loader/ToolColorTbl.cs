namespace Kelu.Game;

/// <summary>The colour numbers of one utensil, in the order in which the customisation screen lists them.</summary>
public sealed class ToolColorInfoTbl(params int[] colors) : IShared
{
    public readonly int[] m_iHaveColors = colors;

    public int GetColor(int idx) => m_iHaveColors[idx];
}

/// <summary>Maps the colour that the player chose for a utensil to the number in the name of its texture.</summary>
public static class ToolColorTbl
{
    public const int c_iHaveColorMax = 8;
    public const int c_iQUEST_TOOL_COLOR_MAX = 6;
    public const int c_iKEY_TOOL_COLOR_MAX = 6;

    /// <summary>By <see cref="eTOOL_CHG_COLOR_DEF"/>.</summary>
    public static readonly ToolColorInfoTbl[] s_clsToolColorInfoTbls =
    [
        new(1, 0, 2, 3, 4, 5, 9, 7),
        new(0, 1, 2, 3, 4, 5, 9, 7),
        new(0, 1, 2, 3, 4, 5, 8, 7),
        new(1, 2, 3, 4, 5, 6, 7, 0),
        new(3, 1, 2, 4, 5, 7, 9, 6),
        new(4, 1, 2, 3, 5, 7, 8, 6),
        new(1, 0, 2, 3, 4, 5, 7, 8),
        new(7, 0, 1, 3, 4, 5, 6, 9),
        new(2, 0, 1, 3, 4, 5, 7, 8),
        new(2, 0, 1, 3, 4, 5, 7, 8),
        new(1, 0, 2, 3, 4, 5, 6, 8),
        new(1, 0, 3, 4, 5, 6, 7, 8),
    ];

    /// <summary>−1 for a utensil or an index outside the table.</summary>
    public static int GetColorNumberFromIndex(eTOOL_CHG_COLOR_DEF e, int idx)
    {
        if ((uint)e >= (uint)eTOOL_CHG_COLOR_DEF.MAX)
        {
            qzDebug.Warning("e is Over!!!");
            return -1;
        }

        if ((uint)idx >= c_iHaveColorMax)
        {
            qzDebug.Warning("idx is Over!!!");
            return -1;
        }

        return s_clsToolColorInfoTbls[(int)e].GetColor(idx);
    }

    public static int GetTool_Col(eTOOL_CHG_COLOR_DEF e) => keluUseItem.GetTool_Col(e);

    public static void SetTool_Col(eTOOL_CHG_COLOR_DEF e, int iColNo) => keluUseItem.SetTool_Col(e, iColNo);

    public static void SetToolColorFullOpen()
    {
        for (eTOOL_CHG_COLOR_DEF tool = 0; tool < eTOOL_CHG_COLOR_DEF.MAX; tool++)
        {
            for (var i = 0; i < c_iHaveColorMax && !AllOpen(tool); i++)
            {
                GameSecret_Item.SetItem_ToolColor(tool);
            }
        }
    }

    static bool AllOpen(eTOOL_CHG_COLOR_DEF tool) =>
        GameSecret_Item.GetItem_ToolColorMax(tool) == GameSecret_Item.SECRET_ITEM_END;
}
