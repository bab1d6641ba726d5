namespace Kelu.MiniGames.MG071;

/// <summary>One portion of food: it falls into the pot, dances in the boiling water and is gathered by the basket.</summary>
sealed class MG071_Ingred : Component
{
    /// <summary>The name of the parts that only an overcooked portion shows.</summary>
    public const string Spoilt = "Spoilt";

    const float c_fFrm_Fall = 60, c_fFrm_FallDelay = 0.9f * 60, c_fFrm_Shake = 30, c_fLen_Shake = 0.05f;
    const float Rocking = 3, Drift = 14, BoilingSpeed = 1.1f, SpoilingSpeed = 7, GatheringSpeed = 5;
    const SE c_seFall = SE.SE_KYOTSU_OTOSU_HANNYOU, c_seIn = SE.SE_KYOTSU_NABE_SHOKUZAI_IRERU;

    static readonly Vector3 c_vec3InitPosition = new(0, 50, 0), c_vec3MovePosition = new(0, 2, 0);
    static readonly Vector3 c_vec3EfBubblePosition = new(0, 7, 0), Slumped = new(1.12f, 0.62f, 1.12f);

    /// <summary>Its poses: spread in the water at 0, gathered in the basket at the end.</summary>
    public Animator m_cmpLinkedAnimator = null!;
    public SceneObject Food = null!;

    /// <summary>Raw, boiled and overcooked.</summary>
    public Material[] Looks = [];

    SceneObject m_resPtShibuki = null!;
    Liquid _water = null!;
    Material _shown = null!;
    task_ModelCircleJump? m_cmpMove;
    float m_fCounter_Shake, _gathered;
    bool _isSpread = true, _isOvercooked;

    /// <summary>Whether it has landed in the pot.</summary>
    public bool IsWait { get; private set; }

    /// <summary>Whether it is in boiling water.</summary>
    public bool Shakes { get; set; }

    public static MG071_Ingred Entry(SceneObject res, SceneObject parent, Liquid water, SceneObject splash)
    {
        var ingredient = res.Copy(parent).At(c_vec3InitPosition).Get<MG071_Ingred>()!;
        (ingredient._water, ingredient.m_resPtShibuki) = (water, splash);
        return ingredient;
    }

    /// <summary>Lets it spread in the water, or lie gathered in the basket.</summary>
    public void SetSpread(bool isSpread) => _isSpread = isSpread;

    /// <summary>Shows it overcooked: discoloured, slumped and burst.</summary>
    public void SetFailTexture()
    {
        _isOvercooked = true;
        foreach (var piece in Food.Children) piece.Child(Spoilt)?.Active = true;
    }

    protected override void OnStarted()
    {
        _shown = Looks[0].Clone();
        foreach (var piece in Food.Children) piece.Get<MeshRenderer>()!.SharedMaterial = _shown;
        m_cmpLinkedAnimator.Speed = 0;
        m_cmpMove = task_ModelCircleJump.Entry(Object, c_vec3MovePosition, 0, c_fFrm_Fall);
        SoundManager.playSEone(c_seFall);
        task_Func.Entry_Frame(Object, c_fFrm_FallDelay, _ => Splash(), null);
    }

    protected override void OnUpdate()
    {
        if (m_cmpMove != null && m_cmpMove.IsEnd())
        {
            m_cmpMove.Release();
            (m_cmpMove, IsWait) = (null, true);
        }
        if (Shakes && IsWait) Dance();
        if (_isOvercooked)
        {
            _shown.Approach(Looks[2], Share(SpoilingSpeed));
            Food.LocalScale = Vector3.Lerp(Food.LocalScale, Slumped, Share(SpoilingSpeed));
        }

        _gathered = Maths.MoveTowards(_gathered, _isSpread ? 0 : 1, GatheringSpeed * Time.Delta);
        m_cmpLinkedAnimator.Play(0, start: _gathered);
    }

    static float Share(float speed) => 1 - MathF.Exp(-speed * Time.Delta);

    void Splash()
    {
        SoundManager.playSEone(c_seIn);
        effPT_Sibuki_EX.Entry(m_resPtShibuki, Object.Parent, eEFF_SIBUKI_TYPE._07_00, eEFF_SIBUKI_COLOR.BOIL_WATER,
            eEFF_SIBUKI_MOVE_PAT.SPREAD_BIG, c_vec3EfBubblePosition, true);
        _water.Plop(0, 0, force: 2);
    }

    void Dance()
    {
        m_fCounter_Shake = Maths.Repeat(m_fCounter_Shake + qzSysDef.qzCOUNT_UP(), c_fFrm_Shake);
        float lift = c_fLen_Shake * Maths.Sin(360 * m_fCounter_Shake / c_fFrm_Shake);
        Object.LocalPosition = c_vec3MovePosition + lift * Vector3.UnitY;
        float time = Time.Now;
        Food.LocalAngles = new(Rocking * MathF.Sin(5.1f * time), Drift * time % 360, Rocking * MathF.Sin(3.7f * time));
        _shown.Approach(Looks[1], Share(BoilingSpeed));
    }
}
