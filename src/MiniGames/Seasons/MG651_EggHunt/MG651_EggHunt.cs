using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.MiniGames.MG651.MG651_EGG_TYPE;

namespace Kelu.MiniGames.MG651;

enum Tip { ClickEggs, Golden, NothingThere, RolledAway }

/// <summary>
/// Painted eggs lie hidden on a grassy hill that turns towards the player. Each one clicked makes the hill turn faster; a click
/// beside them, or an egg that rolls away, slows it down and ends the combo. After every 18 eggs comes a golden one, which brings
/// time.
/// </summary>
sealed class MG651_EggHunt : ScoreGame
{
    const int I_PLUS_TIME_COUNT = 180, I_SCORE_NORMAL = 600, I_SCORE_GOLD = 400, EggsToGold = 18;
    const float F_SPEED_BG_FIRST = 2000, F_SPEED_BG_LIMIT = 900, F_SPEED_UP = 20, F_TIME_PREPRODUCTION = 120;
    const int EggsToLearn = 4;

    /// <summary>The next eggs stay in sight.</summary>
    const float BurstSize = 0.6f;

    /// <summary>Those that are there from the start: their row, lane and colour.</summary>
    static readonly (int Row, int Lane, MG651_EGG_TYPE Color)[] FirstEggs = [(55, 1, RED), (56, 3, BLUE), (59, 0, GREEN)];

    readonly HidingPlaces _hiding = new();
    readonly List<Egg> m_compEgg = [];
    readonly List<Plant> _plants = [];

    MG651_EggHunt_task_BG m_compField = null!;
    eff_PT_LightEx m_objKira = null!, m_compSpread = null!;
    SceneObject? m_objToouchEff;
    int? m_iUseLocateNum;
    int m_iGetCount;
    bool m_bIsMakeGold;
    float m_fRollSpeed = F_SPEED_BG_FIRST, m_fPreTime;

    public Onlookers Onlookers { get; set; } = null!;

    public IReadOnlyList<Egg> Eggs => m_compEgg;

    public Tip? Advice => m_iGetCount < EggsToLearn ? Tip.ClickEggs
        : !HasTimeRunOut && m_compEgg.Exists(static egg => egg.GetEggColor == GOLD) ? Tip.Golden : null;

    protected override bool IsBusy => m_compEgg.Exists(static egg => egg.IsFlying);

    protected override void Load()
    {
        base.Load();
        MG_NumberScore.SetSeasonBaseScore(I_SCORE_GOLD + I_SCORE_NORMAL);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_objKira = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.COLORFUL_01);
        m_compSpread = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        m_compSpread.BurstSize = BurstSize;
        m_objToouchEff = eff_PT_Common.LoadCustomEffect(pPT_EF_touch_00);
        SoundManager.loadSE(SE.KELU4_MGCOM_FUKU, SE.SE_JYOUCHU_NIJYU_MARU_HYOUJI, SE.MGCOM_KIRAKIRA, SE.SE_1ST_FINGER_TEST,
            SE.MG12_RAINBOW);
    }

    protected override void InitSet()
    {
        m_compField = MG651_EggHunt_task_BG.Entry(Object);
        foreach (var (row, lane, color) in FirstEggs)
            m_compEgg.Add(Egg.Entry(m_compField.GetFirstLocate(row), lane, color, isUpright: true));
        qzInput.TakeDoubleClickForOne(this, unless: IsOnEgg);
    }

    protected override bool Introduce()
    {
        if (m_fPreTime == 0) foreach (var egg in m_compEgg.SkipLast(1)) egg.SetYaji(Object);
        if (!FrameCounter.Reaches(ref m_fPreTime, F_TIME_PREPRODUCTION)) return false;
        m_compEgg.ForEach(static egg => egg.ReleaseYaji());
        return true;
    }

    protected override void Play()
    {
        RollHill();
        if (qzCommon.chkTP_NoColliderObj()) Touch();
        RunEggs();
    }

    /// <summary>The hill rolls on; what happens there no longer matters.</summary>
    protected override void EndWait()
    {
        RollHill();
        foreach (var egg in m_compEgg) egg.Run();
    }

    void RollHill()
    {
        m_compField.Roll(m_fRollSpeed);
        if (m_compField.NearRow != m_iUseLocateNum) FillRow(m_compField.NearRow);
        RunPlants();
    }

    void FillRow(int number)
    {
        m_iUseLocateNum = number;
        var row = m_compField.GetFirstLocate(number);
        var (egg, plant) = _hiding.NextRow();
        if (egg is { } eggLane)
        {
            m_compEgg.Add(Egg.Entry(row, eggLane, m_bIsMakeGold ? GOLD : _hiding.DrawColor()));
            m_bIsMakeGold = false;
        }
        if (plant is { } plantLane) _plants.Add(Plant.Entry(row, plantLane));
    }

    void Touch()
    {
        eff_EF_touch_00.SetInit(m_objToouchEff);
        if (qzCommon.chkTPcellJustSort(Egg.ModelName, SceneCameras.Main) is not { } model)
        {
            SoundManager.playSEone(SE.KELU4_MGCOM_FUKU);
            Caption.Say(Tip.NothingThere);
            Lose();
        }
        else if (m_compEgg.Find(egg => egg.IsModel(model)) is { m_bIsTouch: false } found) Find(found);
    }

    /// <summary>While the pointer rests, the hill brings the next one there.</summary>
    bool IsOnEgg(Vector2 place) => m_compEgg.Exists(egg => !egg.m_bIsTouch
        && qzCommon.chkPointCellIn(place.WithZ(0), egg.Object, SceneCameras.Main, MGMULTI_NO_DEF.MAX));

    void Find(Egg egg)
    {
        m_compSpread.EntryPTLightEx_Se(egg.Object, bSe: false);
        Onlookers.Watch(egg.Middle);
        egg.FlyTo(Object, Onlookers.Basket);
        m_fRollSpeed = MathF.Max(m_fRollSpeed - F_SPEED_UP, F_SPEED_BG_LIMIT);
        bool isGolden = egg.GetEggColor == GOLD;
        Reward(I_SCORE_NORMAL + PointsFor(egg.GetEggColor), GAME_HOUSE_GOOD_DISP_KIND.NONE, default);
        if (++m_iGetCount % EggsToGold == 0) m_bIsMakeGold = true;
        if (!isGolden) return;
        SoundManager.playSEone(SE.SE_JYOUCHU_NIJYU_MARU_HYOUJI);
        WinFrames(I_PLUS_TIME_COUNT);
    }

    static int PointsFor(MG651_EGG_TYPE color) => color switch { RED => 300, GREEN => 200, BLUE => 100, _ => I_SCORE_GOLD };

    void RunPlants()
    {
        for (int i = _plants.Count - 1; i >= 0; i--)
        {
            _plants[i].Run();
            if (!_plants[i].IsReleaseOK) continue;
            _plants[i].Object.Destroy();
            _plants.RemoveAt(i);
        }
    }

    void RunEggs()
    {
        for (int i = m_compEgg.Count - 1; i >= 0; i--)
        {
            var egg = m_compEgg[i];
            egg.Run();
            egg.Glitter(m_objKira);
            if (!egg.IsReleaseOK) continue;
            if (egg.m_bIsTouch) Onlookers.Receive(egg.GetEggColor);
            else
            {
                Onlookers.Regret();
                // Until then the caption says what to do.
                if (m_iGetCount > 0) Caption.Mention(Tip.RolledAway);
                Lose();
            }
            egg.Object.Destroy();
            m_compEgg.RemoveAt(i);
        }
    }

    void Lose()
    {
        task_ChallengeCombo.ResetComboNum();
        m_fRollSpeed = MathF.Min(m_fRollSpeed + F_SPEED_UP, F_SPEED_BG_FIRST);
    }
}
