namespace Kelu.MiniGames.MG230;

/// <summary>The loose curds on the omelette. They wobble while the player stirs.</summary>
sealed class MG230_Ingred_Sub : Component
{
    const float c_fLen_Move = 1, c_fCountMax = 100, c_fStopTimerMax = 0.5f * qzSysDef._FPS_UPDATE;
    const float MostTurned = 45, SecondsToAppear = 0.5f;

    public SceneObject[] m_objLinkedChildren00 = [];

    float m_fStopTimer, m_fCounter;
    int _shown;
    Vector3[] m_vec3InitPosition00 = [], _sizes = [];
    float[] m_vec3ShakeRotate00 = [];

    /// <summary>They wobble a little longer.</summary>
    public void AddCount() => m_fStopTimer = c_fStopTimerMax;

    /// <summary>From the middle outwards, so that one sees how much is left to stir.</summary>
    /// <param name="share">Of all of them.</param>
    public void App(float share)
    {
        Object.Active = true;
        for (; _shown < share * m_objLinkedChildren00.Length; _shown++)
            Tween.ScaleTo(m_objLinkedChildren00[_shown], _sizes[_shown], SecondsToAppear, Ease.OutBack);
    }

    public void DisApp() => Object.Active = false;

    protected override void OnCreated()
    {
        m_vec3InitPosition00 = Array.ConvertAll(m_objLinkedChildren00, bit => bit.LocalPosition);
        _sizes = Array.ConvertAll(m_objLinkedChildren00, bit => bit.LocalScale);
        foreach (var bit in m_objLinkedChildren00) bit.Scaled(0);
        m_vec3ShakeRotate00 = Array.ConvertAll(m_objLinkedChildren00, _ => Chance.Range(-MostTurned, MostTurned));
    }

    protected override void OnUpdate()
    {
        m_fStopTimer = Math.Max(m_fStopTimer - qzSysDef.qzCOUNT_UP(), 0);
        if (m_fStopTimer == 0) return;

        m_fCounter = (m_fCounter + 2 * qzSysDef.qzCOUNT_UP()) % c_fCountMax;
        float offset = c_fLen_Move * Maths.Sin(360 * m_fCounter / c_fCountMax);
        for (int i = 0; i < m_objLinkedChildren00.Length; i++)
        {
            var way = new Vector3(Maths.Sin(m_vec3ShakeRotate00[i]), 0, Maths.Cos(m_vec3ShakeRotate00[i]));
            m_objLinkedChildren00[i].LocalPosition = m_vec3InitPosition00[i] + offset * way;
        }
    }
}
