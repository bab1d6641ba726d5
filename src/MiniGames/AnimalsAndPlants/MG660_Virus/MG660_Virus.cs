/*
 * Runs the round: it fills the worktop with germs, lets the spray damage them, and turns what was
 * hit often enough into points, smaller germs or room for new ones. Play runs germs and spray each
 * frame and then acts by m_eGameFlag, which goes from COMMAND to CLEAR and back for each cleaned
 * level, and to TIME_END and END when the time is up. The list _germs is shared by all steps;
 * germs that are done stay in it until RemoveGone ends the frame.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using Enemy = Kelu.MiniGames.MG660.MG660_Virus_task_Enemy;

namespace Kelu.MiniGames.MG660;

enum Tip { HoldToSpray, TheyMerge, Empty }

/// <summary>
/// Germs on the worktop: hold the button and spray them. Large ones fall apart into smaller ones, and two of a kind that are left
/// alone grow together. A clean worktop is followed by more of them.
/// </summary>
sealed partial class MG660_Virus : ScoreGame
{
    const float F_TIME_YAJI = 90, F_TIME_COMBO = 150, F_TIME_AREA_KIRA = 45;

    /// <summary>The last level on which the player is told of merging.</summary>
    const int LastToldLevel = 2;

    /// <summary>The word stands before the smoke, and hearts or stars burst below it.</summary>
    const float HeartSize = 0.5f, LowestHearts = -225, LowestWord = -145, WordHeight = 16, WordDepth = -90;

    static readonly Vector3 VEC_OFFSET_HEART = new(0, -70, 0);

    readonly List<Enemy> _germs = [];
    readonly List<MG_Line> m_compYaji = [];

    public Worktop Worktop = null!;

    SceneObject m_objEnemyParent = null!;
    SceneObject? m_prefabHeart, m_prefabAreaKira;
    eff_PT_LightEx m_compKira = null!;
    eff_PT_AreaKira? m_compAreaKira;
    List<GermKind> m_clsQuestionList = [];
    GAMEMODE m_eGameFlag;
    int m_eLevel;
    /// <summary>
    /// m_fTime first counts the frames of the introduction, and in play those that are left of the
    /// combo.
    /// </summary>
    float m_fTime, m_fAreaKiraTime;
    bool m_bComboNow;

    enum GAMEMODE { COMMAND, CLEAR, TIME_END, END }

    public MG660_Virus_task_Spray Spray { get; private set; } = null!;

    /// <summary>Those that can be sprayed.</summary>
    public IEnumerable<Enemy> Germs => _germs.Where(static germ => germ.IsOpen);

    /// <summary>
    /// The first case that holds wins. Level 0 has only orange germs, which don't merge, so merging
    /// is told on levels 1 and 2, while a pair is on its way.
    /// </summary>
    public Tip? Advice =>
        Spray.IsEmpty ? Tip.Empty
        : m_eLevel == 0 ? Tip.HoldToSpray
        : m_eLevel <= LastToldLevel && _germs.Exists(static germ => germ.Partner != null) ? Tip.TheyMerge : null;

    protected override bool IsBusy => m_eGameFlag != GAMEMODE.END;

    GermLevel Level => GermLevel.All[m_eLevel];

    protected override void Load()
    {
        base.Load();
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_prefabHeart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_prefabAreaKira = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_PT_AreaKira);
        m_compKira = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        SoundManager.loadSE(SE.KELU4_MG308_BUSYU, SE.SE_WD1_KYOTSU_BOFUN, SE.SE_KYOTSU_TOBUOTO_HANYOU);
    }

    protected override void InitSet()
    {
        Spray = MG660_Virus_task_Spray.Entry(Object);
        m_objEnemyParent = Ui.Group(Object, "Enemy", z: -3);
        FillLevel(GermEntry.First);
    }

    protected override bool Introduce()
    {
        // The guides are made on the first call only; later calls just count until the 90 frames
        // are over.
        if (m_compYaji.Count == 0)
        {
            foreach (var germ in _germs)
            {
                m_compYaji.Add(MG_Line.PointAt(Object, germ.Object.Position));
                m_compYaji[^1].UseFreePass();
            }
        }
        if (!FrameCounter.Reaches(ref m_fTime, F_TIME_YAJI)) return false;
        m_compYaji.ForEach(static guide => guide.Release());
        return true;
    }

    protected override void JustStart()
    {
        Spray.IsOn = true;
        // Ratings count from the start of play, not from when the germs were made.
        _germs.ForEach(static germ => germ.SetTimeReset());
    }

    protected override void Play()
    {
        // Germs move before the spray runs, so it meets them where they are in this frame, and
        // what it wipes out is dealt with by Fight in the same frame.
        foreach (var germ in _germs) germ.Run();
        Spray.Run(_germs);
        switch (m_eGameFlag)
        {
            case GAMEMODE.COMMAND: Fight(); break;
            // The guard is evaluated only in CLEAR, so the 45 frames of celebration don't run down
            // in other modes.
            case GAMEMODE.CLEAR when FrameCounter.Reaches(ref m_fAreaKiraTime, F_TIME_AREA_KIRA): StartNextLevel(); break;
            case GAMEMODE.TIME_END: Settle(); break;
        }
        RemoveGone();
    }

    /// <summary>The last puffs fade.</summary>
    protected override void EndWait() => Spray.Run(_germs);

    void Fight()
    {
        // The time goes down only while a combo runs. Each kill sets it back to 150 frames.
        if (m_bComboNow && (m_fTime -= qzSysDef.qzCOUNT_UP()) <= 0)
        {
            task_ChallengeCombo.ResetComboNum();
            m_bComboNow = false;
        }
        // Merging comes before the kills and passes over pairs of which one is wiped out; Kill
        // then sets the other one free.
        MergeArrived();
        // Backwards, because Kill appends new germs to the list; they aren't visited in this pass.
        for (int i = _germs.Count - 1; i >= 0; i--)
            if (_germs[i].IsDestroy) Kill(_germs[i]);
        // After the kills, so a partner that was just set free can be paired again at once.
        PairUp();
        int alive = CountAlive();
        bool isClean = alive == 0 && m_clsQuestionList.Count == 0;
        if (!isClean && alive <= Level.Most) BringOne();
        if (!HasTimeRunOut)
        {
            if (isClean) CelebrateLevel();
            return;
        }
        Spray.IsOn = false;
        m_eGameFlag = GAMEMODE.TIME_END;
        // Travelling germs must be halted, or Settle would wait for a merge that Fight no longer
        // carries out.
        _germs.ForEach(static germ => germ.SetEnemyStop());
    }

    void Kill(Enemy germ)
    {
        var (kind, points) = germ.Rate();
        var place = germ.Object.Position;
        Reward(points, kind, new(place.X, MathF.Max(place.Y + WordHeight, LowestWord), WordDepth));
        (m_bComboNow, m_fTime) = (true, F_TIME_COMBO);
        Worktop.Watch(place.XY);

        var below = place + VEC_OFFSET_HEART;
        // Keeps the effect off the lower edge: a germ at y = -200 would have it at -270, but gets
        // it at -225, and its word at -145 instead of -184.
        below.Y = MathF.Max(below.Y, LowestHearts);
        if (kind == GAME_HOUSE_GOOD_DISP_KIND.EXCELLENT)
            eff_PT_ox.SpreadHearts(m_prefabHeart, below.WithZ(defineApl.Z_EFF), HeartSize);
        else m_compKira.EntryPTLightEx(germ.Object, below - place);

        // Die clears the link, so the partner is fetched first. It goes back to idling, whether it
        // waited or travelled.
        var partner = germ.Partner;
        germ.Die();
        partner?.SetFusionOut();
        // Only a germ of size 1 makes room for one from the list. A larger one leaves the next
        // smaller kind on the same spot, which inherits the time so far: a huge one has to be
        // beaten four times.
        if (germ.Kind.Size == 1) BringOne();
        else Make(germ.Kind.Smaller, germ.Place, germ.Block, GermEntry.Split).Inherit(germ);
    }

    void CelebrateLevel()
    {
        Spray.IsOn = false;
        Worktop.Celebrate();
        m_compAreaKira = eff_PT_AreaKira.Entry(m_prefabAreaKira, Object, Vector3.Zero);
        m_compAreaKira?.SetExecute();
        m_compAreaKira?.SetMugen();
        m_eGameFlag = GAMEMODE.CLEAR;
    }

    void StartNextLevel()
    {
        m_compAreaKira?.Release();
        m_compAreaKira = null;
        // The last level repeats from then on.
        m_eLevel = Math.Min(m_eLevel + 1, GermLevel.All.Length - 1);
        FillLevel(GermEntry.Normal);
        Spray.IsOn = true;
        // The combo gets its full time again, since the player couldn't spray during the
        // celebration.
        m_fTime = F_TIME_COMBO;
        m_eGameFlag = GAMEMODE.COMMAND;
    }

    /// <summary>The time is up: what is under way comes to its end.</summary>
    void Settle()
    {
        // Germs that still fade in or out aren't at rest, so the game ends only after them and the
        // last puff.
        if (Spray.Smoke == null && _germs.TrueForAll(static germ => germ.IsAtRest)) m_eGameFlag = GAMEMODE.END;
    }

    void RemoveGone()
    {
        // Backwards, so that a removal doesn't shift those still to be checked.
        for (int i = _germs.Count - 1; i >= 0; i--)
        {
            if (!_germs[i].IsGone) continue;
            _germs[i].Object.Destroy();
            _germs.RemoveAt(i);
        }
    }

    int CountAlive()
    {
        int count = 0;
        foreach (var germ in _germs)
            if (germ.IsAlive) count++;
        return count;
    }
}
