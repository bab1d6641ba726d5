/*
 * Keeps one heat value for each heap and shows it through the coals' burn level and the flames.
 * AddHeatCounter raises the value, OnUpdate lowers it and refreshes the looks, and GetHeatLevel
 * tells the game how fast the skewer in that slot cooks.
 */
namespace Kelu.MiniGames.MG030;

/// <summary>The grill with its four heaps of charcoal. Fanning heats one, and it cools by itself.</summary>
sealed class MG030_Grill : Component
{
    const float c_fNum_HeatDecrease = 0.5f, c_fNum_OneLevel = 150;

    public tool_grill_00 Prop = null!;

    /// <summary>
    /// Runs parallel to _blazes and m_fHeatCounters: one index means the same heap in all three.
    /// </summary>
    tool_grill_01[] _coals = [];
    Blaze[] _blazes = [];

    /// <summary>By slot.</summary>
    public float[] m_fHeatCounters { get; private set; } = [];

    public static MG030_Grill Entry(SceneObject parent)
    {
        var prop = tool_grill_00.Entry(Tool_Common.Load(eRES_TOOL_COMMON.tool_grill_00)!, parent, Vector3.Zero);
        var coal = Tool_Common.Load(eRES_TOOL_COMMON.tool_grill_01)!;
        return prop.Object.Add(new MG030_Grill
        {
            Prop = prop,
            _coals = Array.ConvertAll(prop.m_objLocates_Sumi, place => tool_grill_01.Entry(coal, place, Vector3.Zero)),
            _blazes = Array.ConvertAll(prop.m_objLocates_Sumi, Blaze.Over),
            m_fHeatCounters = new float[prop.GetLocateNum_Sumi()],
        });
    }

    /// <summary>
    /// With four levels of 150 the heat stops at 600. There the division in GetHeatLevel gives 4,
    /// which it cuts to 3.
    /// </summary>
    public void AddHeatCounter(int slot, float heat) => m_fHeatCounters[slot] =
        Math.Min(m_fHeatCounters[slot] + heat, c_fNum_OneLevel * tool_grill_01.c_iBurnLevelMax);

    /// <summary>From 0 to 3.</summary>
    public int GetHeatLevel(int slot) =>
        Math.Min((int)(m_fHeatCounters[slot] / c_fNum_OneLevel), tool_grill_01.c_iBurnLevelMax - 1);

    protected override void OnUpdate()
    {
        for (int slot = 0; slot < _coals.Length; slot++)
        {
            // Cooling takes 0.5 a frame and stops at 0, so a full heap stays at level 3 for 300
            // frames, from 600 down to 450.
            m_fHeatCounters[slot] = Math.Max(m_fHeatCounters[slot] - c_fNum_HeatDecrease * qzSysDef.qzCOUNT_UP(), 0);
            int level = GetHeatLevel(slot);
            // Burn levels of the coals count from 1, heat levels from 0.
            if (_coals[slot].m_iBurnLevel != level + 1) _coals[slot].SetBurnLevel(level + 1);
            _blazes[slot].Level = level;
        }
    }
}
