namespace Kelu.MiniGames.MG202;

/// <summary>Where the pieces of one stage go, by their place on the tray.</summary>
sealed record MG202_PUT_DATA(SceneObject[] m_Locater);

/// <summary>The dish that is topped.</summary>
sealed class scr202_Put : Component
{
    /// <summary>What is topped, without its tool.</summary>
    public SceneObject m_objPut = null!;

    /// <summary>By stage.</summary>
    public MG202_PUT_DATA[] CLS_PUT = [];

    int m_iFoodNo;

    public static scr202_Put Entry(SceneObject parent, SceneObject template) => template.Copy(parent).Get<scr202_Put>()!;

    public void Set_Resources(int stage) => m_iFoodNo = stage;

    public SceneObject Get_Locater(int place) => CLS_PUT[m_iFoodNo].m_Locater[place];

    public int GetLocateNum() => CLS_PUT.Length;

    public SceneObject GetPutModel() => m_objPut;
}
