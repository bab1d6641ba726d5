namespace Kelu.MiniGames.MG007;

/// <summary>A piece of food. It takes three hits, and looks different after each.</summary>
sealed class MG007_Ingred : Component, ITriggerListener
{
    public const string c_sMashName = "MG007_MashHand_";
    public const int c_iMathLevelMax = 3;

    const SE c_seMash = SE.SE_TSUBUSU_JYAGAIMO;

    static readonly Vector3 c_vec3Pos_EfPowder = new(0, 2, 0);

    /// <summary>Steam through which the food is seen.</summary>
    static readonly Color Thin = Color.White.WithAlpha(0.4f);

    /// <summary>Its animation shows the food after each hit at that second.</summary>
    public Animator m_cmpAnimator = null!;
    public Jelly Jelly = null!;
    public Color Crumbs;

    SceneObject m_resEffectBohun = null!, m_resEffectSmoke = null!;
    int m_iMashLevel, m_iSaveMashLevel;

    public static MG007_Ingred Entry(
        SceneObject template, SceneObject parent, Vector3 position, SceneObject powder, SceneObject steam)
    {
        var piece = template.Copy(parent).At(position).Turned(0, 0, 0).Get<MG007_Ingred>()!;
        (piece.m_resEffectBohun, piece.m_resEffectSmoke) = (powder, steam);
        return piece;
    }

    public bool IsEnd() => m_iMashLevel >= c_iMathLevelMax;

    public int GetMashLevel() => m_iMashLevel;

    /// <summary>Several mashers at once count as one hit, and one more on what is mashed is no miss.</summary>
    public void OnTriggerEnter(Collider other)
    {
        if (other.Object.Name.Contains(c_sMashName) && !IsEnd()) m_iSaveMashLevel = m_iMashLevel + 1;
    }

    protected override void OnStarted() => qzModelAnim_Mecanim.SetStop(m_cmpAnimator);

    protected override void OnUpdate()
    {
        if (m_iSaveMashLevel == m_iMashLevel) return;

        m_iMashLevel = m_iSaveMashLevel;
        qzModelAnim_Mecanim.ChangeAnim_Second(m_cmpAnimator, iLayer: 0, fFade: 0, m_iMashLevel);
        Jelly.Slap(0.45f);
        SoundManager.playSEone(c_seMash);
        var crumbs = effPT_Powder_EX.Entry(m_resEffectBohun, Object, eEFF_POWDER_TYPE._11_10, eEFF_POWDER_COLOR.DEF,
            eEFF_POWDER_MOVE_PAT.SCALE_BIG_WIDE, c_vec3Pos_EfPowder, true)!;
        foreach (var emitter in crumbs.GetAllInTree<ParticleEmitter>()) ParticleDye.Of(emitter).Body = Crumbs;
        if (MG007_Main.IsSmoke())
        {
            var steam = effPT_Smoke_EX.Entry(m_resEffectSmoke, Object, eEFF_SMOKE_TYPE._13_00, eEFF_SMOKE_APP_COLOR._DEF,
                eEFF_SMOKE_APP_PAT._NORMAL, Vector3.Zero)!;
            foreach (var emitter in steam.GetAllInTree<ParticleEmitter>()) ParticleDye.Of(emitter).Tint = Thin;
        }
    }
}
