namespace Kelu.Game;

/// <summary>The three counters (conro: stove).</summary>
public enum KITCHEN_CENTER_DEF { _TABLE, _CONRO, _SINK, MAX }

/// <summary>What can be shown or hidden on its own: centre, left and right as the player sees them (tenjyo: ceiling).</summary>
public enum PARTS_KITCHEN { _TABLE, _TABLE_C, _TABLE_L, _TABLE_R, _WALL, _WALL_C, _WALL_L, _WALL_R, _FLOOR, _TENJYO, MAX }

/// <summary>A scene's settings for the counters.</summary>
public sealed class KELU_KITCHEN_BASE
{
    public KITCHEN_CENTER_DEF m_eCenter = KITCHEN_CENTER_DEF._TABLE;
    public bool m_bTable = true;
    public bool m_bConro = true;
    public bool m_bSink = true;
    public bool m_bTable_Colider;
    public bool m_bConro_Colider;
    public bool m_bSink_Colider;
}

public sealed class KELU_KITCHEN_WALL
{
    public bool m_bBack = true;
    public bool m_bRight = true;
    public bool m_bLeft = true;
}

public sealed class KELU_KITCHEN_FLOOR
{
    public bool m_bFloor = true;
}

public sealed class KELU_KITCHEN_TENJYO
{
    public bool m_bTenjyo;
}
