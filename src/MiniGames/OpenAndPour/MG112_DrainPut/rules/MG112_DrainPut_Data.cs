namespace Kelu.MiniGames.MG112;

/// <summary>One variant: what is poured into which mould.</summary>
/// <param name="p_ToolData">The mould.</param>
/// <param name="p_GuideData">Its fill line.</param>
/// <param name="p_MainIngredData">A new filling for it.</param>
/// <param name="Liquid">What is in the bowl.</param>
sealed record MG112_DrainPut_Data(
    eRES_TOOL_COMMON p_ToolData, eKELU_GUIDE_FILE_NO p_GuideData, Func<Filling> p_MainIngredData, LiquidLook Liquid) : IShared
{
    /// <summary>The frames for five moulds.</summary>
    public const int p_TimeLimit = 2700;

    /// <summary>What is poured in a frame at full power, and the share of it once there is enough.</summary>
    public const float p_MaxPlusAnimFrame = 0.035f, p_WaterPower_OK_Ratio = 0.1f;

    public eRES_TOOL_COMMON p_BowlData { get; init; } = eRES_TOOL_COMMON.tool_bowl;

    /// <summary>What goes into each mould first, if anything does.</summary>
    public Func<SceneObject>? p_StartFallIngred { get; init; }

    /// <summary>It lies in the mould already, instead of dropping in.</summary>
    public bool IsStartIngredInside { get; init; }
}
