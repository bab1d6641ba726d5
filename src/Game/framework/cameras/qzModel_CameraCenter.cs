namespace Kelu.Game;

/// <summary>Records at which station of the kitchen the current game takes place.</summary>
public sealed class qzModel_CameraCenter : Component
{
    /// <summary>The station in force.</summary>
    public static GAMECTRL_CENTER_DEF s_eCenter = GAMECTRL_CENTER_DEF._TABLE;

    static GAMECTRL_CENTER_DEF s_eCenter_Bk = GAMECTRL_CENTER_DEF._TABLE;
    static GAMECTRL_CENTER_DEF s_eCenter_Now = GAMECTRL_CENTER_DEF._TABLE;

    public GAMECTRL_CENTER_DEF m_eCenter = GAMECTRL_CENTER_DEF._TABLE;

    /// <summary>Leaves the station in force as it is.</summary>
    public bool m_bKeep;

    public static Vector3 GetCenterPos(GAMECTRL_CENTER_DEF eCenter) => eCenter switch
    {
        GAMECTRL_CENTER_DEF._CONRO => new(74.04176f, 4.3f, 0),
        GAMECTRL_CENTER_DEF._CONRO_CENTER_ZERO => new(74.04176f, 0, 0),
        GAMECTRL_CENTER_DEF._SINK => new(-78.105f, 0, 0),
        GAMECTRL_CENTER_DEF._REIZOUKO => new(-150, -78, 0),
        GAMECTRL_CENTER_DEF._KAMA => new(205, -70, 40),
        GAMECTRL_CENTER_DEF._OVEN => new(-140, 17, 0),
        _ => Vector3.Zero,
    };

    public static GAMECTRL_CENTER_DEF GetCenterMode() => s_eCenter;

    /// <summary>The station that an object was last moved to.</summary>
    public static GAMECTRL_CENTER_DEF GetCenterMode_Bk() => s_eCenter_Bk;

    /// <summary>The station of the component that was created last.</summary>
    public static GAMECTRL_CENTER_DEF GetCenterMode_Now() => s_eCenter_Now;

    public static qzModel_CameraCenter? GetComp()
    {
        var center = qzModel_CameraMain.s_objCamera_Parent?.Get<qzModel_CameraCenter>();
        return qzModelUtil.IsMissing(center) ? null : center;
    }

    /// <summary>Names the station without moving anything.</summary>
    public void SetCenter(GAMECTRL_CENTER_DEF eCenter)
    {
        m_eCenter = s_eCenter = s_eCenter_Bk = s_eCenter_Now = eCenter;
        m_bKeep = true;
    }

    protected override void OnCreated()
    {
        s_eCenter_Now = m_eCenter;
        if (m_bKeep || m_eCenter == GAMECTRL_CENTER_DEF.NONE || m_eCenter == s_eCenter_Bk) return;
        s_eCenter = s_eCenter_Bk = m_eCenter;
        Object.LocalPosition = GetCenterPos(m_eCenter);
    }
}
