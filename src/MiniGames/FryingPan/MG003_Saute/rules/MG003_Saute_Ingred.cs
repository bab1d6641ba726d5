namespace Kelu.MiniGames.MG003;

/// <summary>
/// One ingredient in the pan, with all its pieces. It cooks by a point a frame, and counts the frames since it was stirred.
/// </summary>
sealed class MG003_Saute_Ingred : Component
{
    public const SE StirSound = SE.SE_KYOTSU_YAKU_ONESHOT_CHU;

    /// <summary>It scorches after so many frames without a stir.</summary>
    public const float c_fScorchLimit = 5 * qzSysDef._FPS_UPDATE;

    const float c_fAutoSautePoint = 1, c_fAutoScorchPoint = 1;
    const float c_fRaidus = 8.5f;
    const float PieceMass = 10, PieceDrag = 5, ShrunkCollider = 0.75f;
    const float FallSpeed = 20;
    const int BurntLevel = 4;

    static readonly Vector3 c_vec3InitPosition = new(0, 5, 0);

    /// <summary>By level, for food that shows its doneness by colour alone: from which share of its time, and how.</summary>
    static readonly (float From, Color Color)[] Tints =
    [
        (0, Color.White), (1f / 6, new(1, 1, 0.9f)), (1f / 3, new(1, 0.95f, 0.8f)), (2f / 3, new(1, 0.9f, 0.7f)),
        (1, new(0.2f, 0.2f, 0.2f)),
    ];

    SceneObject m_objIngred = null!;
    MG003_Saute_Resource m_cmpResourceInfo = null!;
    float m_fScorchPoint, m_fSauteYellow, m_fSauteBlue;
    bool m_bScorchState;

    public float m_fSautePoint { get; private set; }

    public float m_fSauteMax { get; private set; }

    /// <summary>From 0 for raw over 3 for done to 4 for burnt.</summary>
    public int m_iSauteLevel { get; private set; }

    public bool IsBurnt => m_fSautePoint >= m_fSauteMax;

    public bool IsDone => !IsBurnt && HasReached(m_fSauteBlue);

    /// <summary>It has lain still for so long that the player should be warned: longer than it takes to add the next.</summary>
    public bool IsSticking => !IsBurnt && m_fScorchPoint > c_fScorchLimit * 0.4f;

    /// <summary>It has lain still for so long that it smokes.</summary>
    public bool IsSmoking => !IsBurnt && m_fScorchPoint > c_fScorchLimit / 2;

    public static MG003_Saute_Ingred GetComponentSub(SceneObject obj) => obj.Get<MG003_Saute_Ingred>()!;

    /// <summary>Lets the pieces of a model fall into the pan.</summary>
    /// <param name="colliderAdjust">For curled food, whose boxes are mostly air.</param>
    public void SetIngred(SceneObject template, eColliderType colliderType, bool colliderAdjust)
    {
        m_objIngred = template.Copy(Object).At(c_vec3InitPosition).Turned(0, Chance.Range(0f, 360f), 0);
        m_cmpResourceInfo = MG003_Saute_Resource.GetComponentSub(m_objIngred);
        qzModelUtil.SetColliderAll(m_objIngred, colliderType, bTrigger: false);
        qzModelUtil.SetRigidbodyAll(
            m_objIngred, new RigidBody { Mass = PieceMass, Drag = PieceDrag, Interpolation = Interpolation.Interpolate });

        foreach (var piece in m_objIngred.GetAllInTree<MeshRenderer>())
        {
            if (colliderAdjust) piece.Object.Get<BoxCollider>()?.Size *= ShrunkCollider;
            MG003_Saute_IngredGrain.AddComponentSub(piece.Object, c_fRaidus);
        }
        FallIntoPicture.Entry(m_objIngred, FallSpeed);
    }

    public void SetSautePointMax(float max) => m_fSauteMax = max;

    /// <summary>Where the zones begin, in shares of the maximum.</summary>
    public void SetSauteYellowAndBlue(float yellow, float blue) => (m_fSauteYellow, m_fSauteBlue) = (yellow, blue);

    public float GetScorchPoint() => m_fScorchPoint;

    public bool IsScorchState() => m_bScorchState;

    public void SetForceScorch() => (m_bScorchState, m_fSautePoint) = (true, m_fSauteMax);

    /// <summary>A stir. Despite the name it cooks nothing: it only puts off the scorching.</summary>
    public void AddSautePoint()
    {
        SoundManager.playSEoneShot(StirSound);
        m_fScorchPoint = 0;
    }

    /// <summary>The grade of a dish that has no other ingredient.</summary>
    public MINIGAMESCORE GradeAlone()
    {
        if (IsBurnt || !HasReached(m_fSauteYellow / 2)) return MINIGAMESCORE.BAD_ZERO;
        if (IsDone) return MINIGAMESCORE.GOOD;
        return HasReached(m_fSauteYellow) ? MINIGAMESCORE.NORMAL : MINIGAMESCORE.BAD;
    }

    protected override void OnUpdate()
    {
        if (!_GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE)) return;

        qzDebug_Font.Entry($"{m_objIngred.Name}: level {m_iSauteLevel}, done {m_fSautePoint}, scorched {m_fScorchPoint}");
        float frames = qzSysDef.qzCOUNT_UP();
        if (!IsBurnt) m_fSautePoint += c_fAutoSautePoint * frames;
        if (!m_bScorchState) m_fScorchPoint += c_fAutoScorchPoint * frames;
        if (m_iSauteLevel == BurntLevel || !HasReached(StartOf(m_iSauteLevel + 1))) return;

        m_iSauteLevel = m_bScorchState ? BurntLevel : m_iSauteLevel + 1;
        if (m_cmpResourceInfo.m_bColor) qzModel_Material.SetColor_AllRenders(m_objIngred, Tints[m_iSauteLevel].Color);
        else m_cmpResourceInfo.SetMaterial(m_iSauteLevel);
    }

    bool HasReached(float share) => m_fSautePoint >= share * m_fSauteMax;

    float StartOf(int level) => level switch
    {
        _ when m_cmpResourceInfo.m_bColor => Tints[level].From,
        1 => m_fSauteYellow / 2,
        2 => m_fSauteYellow,
        3 => m_fSauteBlue,
        _ => 1,
    };
}
