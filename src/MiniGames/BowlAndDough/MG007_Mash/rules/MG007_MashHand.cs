namespace Kelu.MiniGames.MG007;

/// <summary>One blow of the masher: it falls onto the place that was tapped, until it meets something.</summary>
sealed class MG007_MashHand : Component, ITriggerListener
{
    public const string AreaName = "TpCollider";

    const SE c_seMiss = SE.KELU4_MGCOM_FUKU;

    /// <summary>The physics notice a contact one step after it comes about, and a slow frame may hold all of a fall.</summary>
    const int LastSteps = 2;

    task_ModelCircleJump? m_cmpMove;
    Vector3 m_vec3Pos_Arrive;
    float m_fFrm_Arrive;
    int _stepsOnArrival;

    /// <summary>Whether it met the tray and no food.</summary>
    public bool HasMissed { get; private set; }

    public bool HasHit { get; private set; }

    public static MG007_MashHand Entry(SceneObject template, SceneObject parent, Vector3 start, Vector3 arrive, float frames)
    {
        var blow = template.Copy(parent).At(start).Get<MG007_MashHand>()!;
        (blow.m_vec3Pos_Arrive, blow.m_fFrm_Arrive) = (arrive, frames);
        return blow;
    }

    public void OnTriggerEnter(Collider other)
    {
        if (HasHit || HasMissed || m_cmpMove == null) return;
        if (other.Object.Name == AreaName) Miss();
        else HasHit = true;
        m_cmpMove.Release();
    }

    protected override void OnStarted() => m_cmpMove = task_ModelCircleJump.Entry(Object, m_vec3Pos_Arrive, 0, m_fFrm_Arrive);

    protected override void OnFixedStep()
    {
        if (m_cmpMove != null && m_cmpMove.IsEnd()) _stepsOnArrival++;
    }

    protected override void OnUpdate()
    {
        if (!HasHit && !HasMissed && _stepsOnArrival > LastSteps) Miss();
        if (HasHit || HasMissed) Object.Destroy();
    }

    void Miss()
    {
        HasMissed = true;
        SoundManager.playSEone(c_seMiss);
    }
}
