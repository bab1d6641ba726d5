using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG002;

/// <summary>What the pieces share: the heat of the oil, the piece in the hand, and where the guide points.</summary>
sealed partial class MG002_Ageru_Sub : Component
{
    const int NABE_ONDO_PAT_DIV_CNT = 5;
    const float NABE_ONDO_FRAME_FAST = 1, NABE_ONDO_FRAME_NORMAL = 0.3f, NABE_ONDO_FRAME_SLOW = 0.1f;

    /// <summary>Above the far half of the pot, where it hides no food.</summary>
    static readonly Vector3 SmokePlace = new(0, 1, -6);

    public MG002_DATA Data = null!;

    /// <summary>A template for each kind of food.</summary>
    public SceneObject[] m_objFood_Array = [];

    /// <summary>The parent of the pieces, and the trays.</summary>
    public SceneObject m_objFoodOya = null!, RawTray = null!, ServingTray = null!;

    public Liquid Oil = null!;
    public MG_Meter m_compMeter22_00 = null!;

    /// <summary>Whether play has begun.</summary>
    public bool m_bStrat;

    /// <summary>Held by the finger.</summary>
    public MG002_Ageru_Food? m_objTouch_Food;

    /// <summary>How many have been served, and cook.</summary>
    public int m_iFoodSuccessCnt, m_sFoodNabeCnt;

    public SceneObject Heart = null!, NgSmoke = null!;
    public object?[] Powder = [];
    public eff_PT_LightEx Light = null!;

    int m_iSeLoop_Abura;

    public List<MG002_Ageru_Food> m_listFood { get; } = [];

    /// <summary>How fast things cook at present.</summary>
    public float m_fFrameAdd_Nabe { get; private set; } = 1;

    public bool AreAllJudged => m_listFood.TrueForAll(static food => food.IsEnd_OK() || food.IsEnd_NG());

    /// <summary>Why a piece was lost comes before the next one that is golden.</summary>
    public Tip? Advice =>
        m_objTouch_Food is { } held ? held.IsOverdone ? null : held.IsGolden ? Tip.Serve
            : !IsPotFull ? Tip.Fry : IsCrowded || held.IsHalfDone ? Tip.Cool : Tip.Cook
        : Caption.Said is Tip.TooEarly or Tip.Dropped ? null
        : m_listFood.Exists(static food => food.IsRipe) ? Tip.TakeOut
        : IsCrowded ? Tip.Cool
        : !IsPotFull && m_listFood.Exists(static food => food.IsRaw) ? Tip.Fry
        : m_listFood.Exists(static food => food.IsFrying && !food.IsOverdone) ? Tip.Cook
        : null;

    int HotUpTo => Crowds(m_listFood.Count).Fast;

    /// <summary>Too many cook, and one of them can be taken out to go on later.</summary>
    bool IsCrowded => m_sFoodNabeCnt > HotUpTo && m_listFood.Exists(static food => food.IsUp && !food.IsOverdone);

    /// <summary>One more would cool the oil. Golden pieces are about to leave it.</summary>
    bool IsPotFull => m_listFood.Count(static food => food.IsInPot && !food.IsGolden) >= HotUpTo;

    /// <summary>Up to how many pieces the oil stays hot, and up to how many lukewarm.</summary>
    public static (int Fast, int Normal) Crowds(int pieces) => pieces > NABE_ONDO_PAT_DIV_CNT ? (4, 8) : (2, 4);

    public IEnumerable<SceneObject> Pieces(Func<MG002_Ageru_Food, bool> which) =>
        m_listFood.Where(which).Select(static food => food.Object);

    public void SetSeLoopAburaVol(float volume) => SoundManager.setVolume(m_iSeLoop_Abura, volume);

    protected override void OnStarted()
    {
        MakeGuide();
        Heart = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        NgSmoke = eff_PT_Common.LoadCustomEffect(pPT_NG_SMOKE_00_00)!;
        Powder = effPT_Powder_EX.LoadEx(eEFF_POWDER_TYPE._26_00);
        for (int i = 0; i < Data.Foods.Length; i++)
        {
            var (kind, place) = (Data.Foods[i].m_iIndex, RawTray.Position + Data.Foods[i].m_vec3Pos);
            m_listFood.Add(MG002_Ageru_Food.EntryFood(i, this, m_objFood_Array[kind], m_objFoodOya, place));
        }

        var surface = new Vector3(0, MG002_Ageru.SUIMEN_Y - Stove.PanHeight, 0);
        effPT_Bubble_EX.Entry(effPT_Bubble_EX.Load(eEFF_BUBBLE_TYPE._COM_00_00), Oil.Object, eEFF_BUBBLE_TYPE._COM_00_00,
            eEFF_BUBBLE_COLOR.DEF, eEFF_BUBBLE_MOVE_PAT.DEF, surface, false);
        eff_PT_MGNormalSmoke.Entry(eff_PT_MGNormalSmoke.Load()!, Oil.Object, surface + SmokePlace,
            _EFF_MG_NORMAL_SMOKE_MODE._TOOL_NABE_00_00).SetStart();
        m_iSeLoop_Abura = SoundManager.playLoopSE(SE.SE_AGERU_LOOP_AGERU);
    }

    protected override void OnUpdate()
    {
        if (!m_bStrat || AreAllJudged) return;

        var (fast, normal) = Crowds(m_listFood.Count);
        m_fFrameAdd_Nabe = m_sFoodNabeCnt <= fast ? NABE_ONDO_FRAME_FAST
            : m_sFoodNabeCnt <= normal ? NABE_ONDO_FRAME_NORMAL : NABE_ONDO_FRAME_SLOW;
        m_compMeter22_00.SetTarget(m_listFood.Count - m_sFoodNabeCnt, 0);
        FollowGuide();
    }
}
