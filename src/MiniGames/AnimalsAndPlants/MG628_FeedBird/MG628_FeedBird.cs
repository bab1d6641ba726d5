using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG628;

enum Tip { Flick, TooGentle, TooHard, NobodyThere }

/// <summary>
/// Hungry birds look out of nine houses on a hill. The player flicks berries out of three baskets: the faster, the farther up
/// they fly.
/// </summary>
sealed partial class MG628_FeedBird : ScoreGame
{
    const int I_FOOD_MAX = 3, I_HOUSE_MAX = 9, I_SECOND_BIRD_LIMIT = 1, I_THIRD_BIRD_LIMIT = 15, GuidedFeedings = 4;
    const float HeartSize = 0.36f, RatingBelow = 46, CallFrames = 75;

    /// <summary>In the world.</summary>
    static readonly Vector3 BerriesAbove = new(0, 3, 0);

    static readonly Vector3 HeartOffset = new(52, 62, 0);

    readonly MG628_FeedBird_House[] m_compHouseData = new MG628_FeedBird_House[I_HOUSE_MAX];
    readonly Basket[] m_objFoodCup = new Basket[I_FOOD_MAX];
    readonly List<MG628_FeedBird_Food> m_compFoodTaskList = [];

    SceneObject? m_objEffHeart, m_objGushaData;
    MG_Line _gently = null!, _fast = null!;
    MG_Line? _guide;
    MG628_FeedBird_House? _guided;
    float _callFrames;

    /// <summary>What the rules measure in, with its middle at the foot of the hill.</summary>
    public SceneObject Hill { get; set; } = null!;

    public SceneObject FoodTemplate { get; set; } = null!;

    /// <summary>Templates of those that fly about, by row.</summary>
    public SceneObject[] Feathers { get; set; } = [];

    public IReadOnlyList<MG628_FeedBird_House> Houses => m_compHouseData;

    /// <summary>Birds that have been fed.</summary>
    public int m_iEatNum { get; private set; }

    public Tip? Advice => m_iEatNum < GuidedFeedings ? Tip.Flick : null;

    protected override bool HasLongCombos => true;

    protected override bool IsBusy => HasTimeRunOut && (m_compFoodTaskList.Count > 0
        || Array.Exists(m_objFoodCup, static basket => basket.IsLocked)
        || Array.Exists(m_compHouseData, static house => house.Bird is { IsWaiting: false }));

    /// <summary>Whether a berry could be flicked out of the basket below a house now.</summary>
    public bool CanThrowAt(MG628_FeedBird_House house) => !HasTimeRunOut && !m_objFoodCup[house.Column].IsLocked && !house.IsUsed;

    public Vector3 BasketBelow(MG628_FeedBird_House house) => m_objFoodCup[house.Column].Object.Position;

    protected override void Load()
    {
        base.Load();
        m_objEffHeart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_objGushaData = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha);
        SoundManager.loadSE(SE_FOOD_JUMP, MG628_FeedBird_Bird.SE_BIRD_IN, MG628_FeedBird_Bird.SE_BIRD_OUT,
            MG628_FeedBird_Bird.SE_EAT_START);
    }

    protected override void InitSet()
    {
        for (int i = 0; i < I_HOUSE_MAX; i++) m_compHouseData[i] = MG628_FeedBird_House.Entry(Hill, i);
        m_iRandList.AddRange(m_compHouseData);
        for (int i = 0; i < I_FOOD_MAX; i++) m_objFoodCup[i] = Basket.Entry(Hill, i);
        // Traced, the one is slow enough for the nearest houses, and the other fast enough for the rest.
        _gently = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_DRAG);
        _fast = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_SPEED);
    }

    protected override void StartSet()
    {
        base.StartSet();
        qzGesture.EntryGesture();
    }

    protected override void JustStart() => Settle(m_compHouseData[1], turn: 0);

    protected override void Play()
    {
        SetBirds();
        foreach (var basket in m_objFoodCup)
        {
            if (HasTimeRunOut) basket.ForgetFlick();
            else if (basket.TakeFlick() is { } speed) ThrowFood(basket, speed);
        }
        ReleaseBirds();
        FlyFood();
        foreach (var basket in m_objFoodCup) basket.Refill();
        Call();
        PointAtBird();
    }

    /// <summary>The waiting birds chirp now and then.</summary>
    void Call()
    {
        if (!Array.Exists(m_compHouseData, static house => house.Bird is { IsWaiting: true })) _callFrames = 0;
        else if (FrameCounter.Reaches(ref _callFrames, CallFrames))
            SoundManager.playSEone(MG628_FeedBird_Bird.SE_BIRD_IN, vol: 0.4f, pitch: 1.15f);
    }

    /// <summary>From the basket to a waiting bird, until the player has got the knack of it.</summary>
    void PointAtBird()
    {
        var wanted = m_iEatNum >= GuidedFeedings ? null
            : Array.Find(m_compHouseData, house => house.Bird is { IsWaiting: true } && CanThrowAt(house));
        if (wanted == _guided) return;
        _guided = wanted;
        _guide?.Change(INST_CHANGE_COMMAND.INST_OUT);
        _guide = wanted is null ? null : wanted.Row == 0 ? _gently : _fast;
        if (wanted != null) _guide!.PointAcross(BasketBelow(wanted) + BerriesAbove, wanted.Object.Position);
    }
}
