namespace Kelu.Game;

/// <summary>Kitchen scales whose digits run to the weight, faster and faster until it is near.</summary>
public sealed class tool_hakari_00 : Component
{
    // The frames that a gram takes.
    const float c_fInterval = 0.75f;
    const float c_fIntervalNear = 2;

    /// <summary>From the hundreds down. Each clip is blank at 0 seconds and shows a digit d at d + 1.</summary>
    public Animator[] m_cmpLinkedNumbers = [];

    /// <summary>Hides the digits until something is weighed.</summary>
    public SceneObject m_objLinkedCover = null!;

    bool _counting;
    int m_iTarget;
    int m_iNow;
    float m_fCounter;

    public static tool_hakari_00 Entry(SceneObject template, SceneObject? parent, Vector3 position) =>
        Prop.Entry<tool_hakari_00>(template, parent, position);

    public static tool_hakari_00? GetComponentSub(SceneObject obj) => obj.Get<tool_hakari_00>();

    /// <summary>Scales that are still counting just take the new weight.</summary>
    public void SetTarget(int target)
    {
        m_objLinkedCover.Active = false;
        (m_iTarget, _counting) = (target, true);
    }

    protected override void OnCreated()
    {
        foreach (var digit in m_cmpLinkedNumbers) digit.Speed = 0;
    }

    protected override void OnUpdate()
    {
        if (!_counting) return;
        m_fCounter += qzSysDef.qzCOUNT_UP();
        float interval = Math.Abs(m_iTarget - m_iNow) <= 1 ? c_fIntervalNear : c_fInterval;
        int steps = (int)(m_fCounter / interval);
        if (steps < 1) return;

        // What is left over makes the next steps larger.
        m_fCounter -= interval;
        m_iNow = (int)Maths.MoveTowards(m_iNow, m_iTarget, steps);
        ShowWeight();
        if (m_iNow == m_iTarget) (m_fCounter, _counting) = (0, false);
    }

    void ShowWeight()
    {
        int unit = 100;
        bool shown = false;
        for (int i = 0; i < m_cmpLinkedNumbers.Length; i++, unit /= 10)
        {
            int digit = unit > 0 ? m_iNow / unit % 10 : 0;
            shown |= digit > 0 || i == m_cmpLinkedNumbers.Length - 1;
            qzModelAnim_Mecanim.ChangeAnim_Second(m_cmpLinkedNumbers[i], 0, 0, shown ? digit + 1 : 0);
        }
    }
}
