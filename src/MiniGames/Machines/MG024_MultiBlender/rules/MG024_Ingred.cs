namespace Kelu.MiniGames.MG024;

/// <summary>
/// What is in the bowl. It slides in, then it turns and shakes with the mixer's power, takes up what is poured in, and changes
/// from one look to the next.
/// </summary>
sealed class MG024_Ingred : Component
{
    const float c_fFrm_FadeOut = 30, c_fFrm_InitMove = 30, c_fRotAcc = 0.2f, c_fShakeAcc = 5;
    const SE c_seIn = SE.SE_KYOTSU_TOBUOTO_HANYOU;

    static readonly Vector3 c_vec3InitPosition = new(-65, 0, 0), c_vec3MovePosition = new(0, 3, 0);

    /// <summary>By power: how far it turns in a frame, and how far it shakes to either side.</summary>
    static readonly (float Turn, float Shake)[] Speeds = [(0, 0), (4, 0.05f), (8, 0.125f), (12, 0.2f)];

    public MixtureModel Mixture = null!;

    task_ModelCircleJump? m_cmpMove;
    int _look;
    float m_fRotSpd, m_fRotSpdTarget, m_fShakeRotNow, m_fShakeLength;

    public static string Path(int variant) => $"{_heslip_Folder.MG}MG024_{variant:00}";

    public static MG024_Ingred Entry(SceneObject template, SceneObject parent) =>
        template.Copy(parent, copy => copy.LocalPosition = c_vec3InitPosition).Get<MG024_Ingred>()!;

    public bool IsWait() => m_cmpMove == null;

    public void SetModelChange(int no) => _look = no;

    public void SetRollSpd(int level) => (m_fRotSpdTarget, m_fShakeLength) = Speeds[level];

    /// <summary>What is poured lies on top at first, and then it is mixed in. A liquid mixes at once.</summary>
    public void Receive(MG_InIngredAnim ingredient) => Mixture.Receive(
        ingredient.CLS_INGRED.m_ePartLife == eEFF_LIFE.WATER_DEF ? null : ingredient.CLS_INGRED.m_resFood);

    /// <param name="share">How much of all that is poured in is now in the bowl.</param>
    public void Mix(float share) => Mixture.Poured = share;

    public void Spatter() => Mixture.Spatter();

    protected override void OnCreated()
    {
        SoundManager.playSEone(c_seIn);
        m_cmpMove = task_ModelCircleJump.Entry(Object, c_vec3MovePosition, 0, c_fFrm_InitMove);
    }

    protected override void OnUpdate()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        Mixture.Look = Maths.MoveTowards(Mixture.Look, _look, frames / c_fFrm_FadeOut);
        if (m_cmpMove != null)
        {
            if (!m_cmpMove.Finish()) return;
            m_cmpMove = null;
        }

        m_fRotSpd = Maths.MoveTowards(m_fRotSpd, m_fRotSpdTarget, c_fRotAcc * frames);
        Mixture.Turn(m_fRotSpd * frames);
        Shake(frames);
    }

    void Shake(float frames)
    {
        float most = Math.Max(m_fRotSpdTarget - 1, 0);
        m_fShakeRotNow = (m_fShakeRotNow + c_fShakeAcc * most * frames) % 360;
        float share = most > 0 ? (m_fRotSpd - 1) / most : 0;
        Object.LocalPosition = Object.LocalPosition.WithX(share * m_fShakeLength * Maths.Sin(m_fShakeRotNow));
    }
}
