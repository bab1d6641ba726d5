namespace Kelu.MiniGames.MG059;

/// <summary>What lies in the measuring bowl. It rises with each portion that lands, and leaves when the bowl is tipped.</summary>
sealed class MG059_Ingred_Measure : Component
{
    const float c_fFrm_AppParticle = 10, c_fFrm_DisAppIngred = 15, c_fFrm_DisAppParticle = 35;

    /// <summary>Out of the tipped bowl.</summary>
    static readonly Vector3 Push = new(14, 0, -4);

    /// <summary>In the dish.</summary>
    const float LandingHeight = 3;

    /// <summary>Levels a second.</summary>
    const float RisingSpeed = 9;

    /// <summary>The levels of the right amount, and of too much.</summary>
    public const int Full = 4, TooFull = 5;

    readonly List<MG059_Ingred_Fall> m_cmpListFallIngreds = [];
    Ingredient _kind = null!;
    HeapInBowl _heap = null!;
    PouredStream? m_objParticle;
    int m_iInCountMax, m_iInCount;
    float m_fCounter = -1, _level;

    public bool IsFalling => m_cmpListFallIngreds.Count > 0;

    /// <param name="portions">So many are the right amount.</param>
    public static MG059_Ingred_Measure Entry(Ingredient kind, SceneObject bowl, int portions)
    {
        var heap = HeapInBowl.Build(bowl, kind);
        return heap.Object.Add(new MG059_Ingred_Measure { _kind = kind, _heap = heap, m_iInCountMax = portions });
    }

    public void SetFallIngred() => m_cmpListFallIngreds.Add(MG059_Ingred_Fall.Entry(Object));

    /// <summary>It runs out over the lip of its bowl into a dish.</summary>
    public void SetPour(SceneObject lip, SceneObject dish)
    {
        m_objParticle = PouredStream.Build(dish, lip, _kind, dish.Position.Y + LandingHeight, Push);
        m_fCounter = 0;
    }

    /// <summary>Makes a mess of too much.</summary>
    public void Spoil() => _heap.Burst();

    public void Release()
    {
        if (m_objParticle != null) m_objParticle.Object.Destroy();
        Object.Destroy();
    }

    /// <summary>From 0, empty, to 5.</summary>
    public static int LevelOf(int portions, int enough) =>
        portions > enough ? TooFull : portions == enough ? Full : Math.Min(portions, Full - 1);

    protected override void OnUpdate()
    {
        if (m_fCounter >= 0) RunOut();
        else if (IsFalling && m_cmpListFallIngreds.RemoveAll(Landed) > 0) _heap.Squash();
        float goal = m_fCounter >= 0 ? 0 : LevelOf(m_iInCount, m_iInCountMax);
        if (m_fCounter is >= 0 and < c_fFrm_AppParticle || _level == goal) return;

        _level = Maths.MoveTowards(_level, goal, RisingSpeed * Time.Delta * (m_fCounter >= 0 ? 5 : 1));
        _heap.Level = _level;
    }

    bool Landed(MG059_Ingred_Fall portion)
    {
        if (!portion.IsEnd) return false;
        portion.Release();
        m_iInCount++;
        return true;
    }

    void RunOut()
    {
        float before = m_fCounter;
        m_fCounter += qzSysDef.qzCOUNT_UP();
        if (Passes(c_fFrm_AppParticle)) m_objParticle!.Runs = true;
        if (Passes(c_fFrm_DisAppIngred)) _heap.Level = _level = 0;
        if (Passes(c_fFrm_DisAppParticle)) m_objParticle!.Runs = false;

        bool Passes(float frame) => before < frame && m_fCounter >= frame;
    }
}
