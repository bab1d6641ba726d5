namespace Kelu.MiniGames.MG007;

/// <summary>The places on the tray, with a piece at each.</summary>
sealed class MG007_Locator : Component
{
    /// <summary>By variant, the height in the kitchen at which mashed food lies.</summary>
    static readonly float[] m_fEndWorldPosY = [0, 0, 0, 0.7f];

    public SceneObject[] m_objLocates = [];

    MG007_Ingred?[] m_cmpIngreds = [];
    int m_nIncNo;

    public static MG007_Locator Entry(SceneObject template, SceneObject parent, Vector3 position, float rot)
    {
        var places = template.Copy(parent).At(position);
        places.LocalAngles = places.LocalAngles.WithY(rot);
        return places.Get<MG007_Locator>()!;
    }

    public void AddIngred(SceneObject template, int index, SceneObject powder, SceneObject steam)
    {
        if (index >= GetLocatesLength() || m_cmpIngreds[index] != null) return;
        m_cmpIngreds[index] = MG007_Ingred.Entry(template, m_objLocates[index], Vector3.Zero, powder, steam);
    }

    public int GetLocatesLength() => m_objLocates.Length;

    public int GetMashLevel(int index) => m_cmpIngreds[index]!.GetMashLevel();

    public int GetNowMashLevelAll()
    {
        int sum = 0;
        foreach (var piece in m_cmpIngreds) sum += piece!.GetMashLevel();
        return sum;
    }

    public int GetMaxMashLevelAll() => m_cmpIngreds.Length * MG007_Ingred.c_iMathLevelMax;

    /// <summary>The first piece that is not yet mashed, or -1.</summary>
    public int GetNotEndIngredIndex() => Array.FindIndex(m_cmpIngreds, static piece => !piece!.IsEnd());

    public bool IsAllIngredEnd() => GetNotEndIngredIndex() < 0;

    protected override void OnCreated() => m_cmpIngreds = new MG007_Ingred?[GetLocatesLength()];

    protected override void OnStarted() =>
        m_nIncNo = Math.Min(keluGameInfo.MG_GET_GAMEPARANUM(), m_fEndWorldPosY.Length - 1);

    /// <summary>What is mashed lies flat, however it lay before.</summary>
    protected override void OnUpdate()
    {
        for (int i = 0; i < m_cmpIngreds.Length; i++)
        {
            if (m_cmpIngreds[i] is not { } piece || !piece.IsEnd()) continue;
            var place = m_objLocates[i];
            place.Position = place.Position.WithY(m_fEndWorldPosY[m_nIncNo]);
            place.LocalAngles = new(0, place.LocalAngles.Y, 0);
        }
    }
}
