namespace Kelu.MiniGames.MG374;

/// <summary>What the food is treated on: a cutting board, a tray, or for what is filled from a ladle a turntable.</summary>
static class Places
{
    const float BoardTop = 1, TrayFloor = 0.4f, RackTop = 1.7f, TurntableTop = 4.2f, RackSize = 1.15f;

    /// <summary>The height at which the food rests.</summary>
    public static float TopOf(int variant) => variant switch
    {
        0 or 1 or 10 => BoardTop,
        2 or 9 => TrayFloor,
        3 => RackTop,
        4 or 5 or 8 => TurntableTop,
        _ => 0,
    };

    public static void Build(SceneObject parent, int variant)
    {
        switch (TopOf(variant))
        {
            case BoardTop: Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!.Copy(parent).Scaled(0.75f, 1, 0.75f); break;
            case TrayFloor: Tools.BakingTray.Build(parent).Scaled(0.9f, 1, 0.8f); break;
            case RackTop: Tools.DrainingTray.Build(parent).Scaled(RackSize); break;
            case TurntableTop: Tool_Common.Load(eRES_TOOL_COMMON.tool_table_08)!.Copy(parent).Scaled(0.72f, TurntableTop / 3, 0.72f); break;
        }
    }
}
