using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG612;

enum Tip { Click, Sank }

/// <summary>How well a bite was prepared: the deeper a fish swims and the more it has eaten, the better.</summary>
enum MG612_EXCE { NONE, NORMAL, NORMAL2, GOOD, GREAT, EXCELLENT, EXCELLENT_BONUS }

/// <summary>
/// Goldfish swim across a tank at three depths. Each of five icons drops a biscuit, which must sink past the mouth of a fish. The
/// better they are fed, the more of them come.
/// </summary>
sealed partial class MG612_Aquarium : ScoreGame
{
    const float START_WAIT_FRM = 120, ICON_W = 130;
    const int Icons = 5, FISH_LV_MAX = 20, FirstLevel = 6;

    /// <summary>How large the icons are, so that five of them stand side by side.</summary>
    const float IconSize = 0.63f;

    /// <summary>In frames.</summary>
    const float ReviveTime = 180;

    const float GuideAbove = 16, GuideSize = 0.62f, RatingAbove = 64, HighestRating = 110, HeartSize = 0.45f;

    static readonly Vector3 ICON_POS = new(0, -265, 0);

    static readonly (float Factor, GAME_HOUSE_GOOD_DISP_KIND Rating)[] Bites =
        [(1, NONE), (1, NONE), (1.25f, NONE), (1.5f, NICE), (1.75f, GREAT), (2, EXCELLENT), (1, EXCELLENT)];

    readonly MG_Icon[] m_objIcon = new MG_Icon[Icons];
    readonly MG_Line[] m_YajiData = new MG_Line[Icons];
    readonly List<Esa> m_esa_List = [];

    eff_EF_bubble_00 m_cmp_bubble = null!;
    eff_PT_LightEx m_tkSpread = null!;
    SceneObject? m_oHeart;
    float m_frm;
    int _eaten;

    /// <summary>The middle of the tank, where x grows to the left and y downwards.</summary>
    public SceneObject p_oField { get; set; } = null!;

    public SceneObject p_resIcon { get; set; } = null!;

    public SceneObject p_oEsa { get; set; } = null!;

    public SceneObject[] p_weed { get; set; } = [];

    /// <summary>Somebody who looks on, and would like to eat too.</summary>
    public LivingModel Onlooker { get; set; } = null!;

    /// <summary>The more, the sooner the next fish comes.</summary>
    public int m_fishLv { get; private set; } = FirstLevel;

    public IReadOnlyList<MG_Icon> IconsToClick => m_objIcon;

    public Fish School { get; private set; } = null!;

    public Tip? Advice => _eaten == 0 ? Tip.Click : null;

    protected override bool HasLongCombos => true;

    // As long as something sinks, somebody may eat it.
    protected override bool Leave() => m_esa_List.Count == 0;

    protected override void Load()
    {
        base.Load();
        m_oHeart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_tkSpread = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        SoundManager.loadSE(SE.SE_KYOTSU_OTOSU_HANNYOU, SE.SE_GOCHISOU_EAT);
    }

    protected override void InitSet()
    {
        School = Fish.entry(this);
        m_cmp_bubble = eff_EF_bubble_00.SetInit(Object, eff_PT_Common.LoadEfSprite(eRES_EFF_EFS.EFS_Bubble_00_00)!);
        m_cmp_bubble.entryScreen(0, 3);
        for (int i = 0; i < Icons; i++) m_objIcon[i] = MakeIcon(ICON_POS + new Vector3(ICON_W * (i - Icons / 2), 0, 0));
        foreach (var weed in p_weed)
            task_ModelEffect_Yureru.Change_Yureru(weed, eMODELEFFECT_MODE_DEF.ROT_Z, 10, -10, 10, bRand: true, bInit: true);
    }

    MG_Icon MakeIcon(Vector3 place)
    {
        var icon = MG_Icon.GetComponentSub(MG_Icon.Entry(p_resIcon, Object, place));
        icon.SetIntoIconScale(IconSize, IconSize);
        icon.SetIntoIconBodyScale(2);
        icon.SetRevivalModeFrame(ReviveTime);
        icon.SetIntoIconExpandEnable(false);
        // They are there from the start, so that the guides point at something. Nobody asks them before play.
        icon.m_ifreepassF = 1;
        return icon;
    }

    protected override void StartSet()
    {
        base.StartSet();
        for (int i = 0; i < Icons; i++)
        {
            m_YajiData[i] = MG_Line.PointAt(Object, m_objIcon[i].Object.Position + new Vector3(0, GuideAbove, 0));
            m_YajiData[i].CellLineScale_Per(GuideSize, GuideSize, GuideSize);
            m_YajiData[i].UseFreePass();
        }
    }

    protected override bool Introduce()
    {
        if (!FrameCounter.Reaches(ref m_frm, START_WAIT_FRM)) return false;
        foreach (var guide in m_YajiData) guide.Change(INST_CHANGE_COMMAND.INST_OUT);
        return true;
    }

    protected override void Play()
    {
        FallFunc();
        Onlooker.LooksAt = m_esa_List.Count > 0 ? m_esa_List[^1].Object.Position : null;
    }

    void FallFunc()
    {
        for (int i = 0; i < Icons; i++)
        {
            if (!m_objIcon[i].pCheckIntoIcon()) continue;
            Esa.entry(this, i);
            SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
        }
    }

    void setScore(MG612_EXCE grade, int points, Vector3 place)
    {
        _eaten++;
        m_fishLv = Math.Min(m_fishLv + 1, FISH_LV_MAX);
        var (factor, rating) = Bites[(int)grade];
        var seen = MGMaker.GetScreenPos(place).WithZ(0);
        // Near the surface, the word would come into the way of the score.
        Reward((int)(points * factor), rating, seen + new Vector3(0, seen.Y > HighestRating ? -RatingAbove : RatingAbove, 0));
    }

    void setMiss()
    {
        m_fishLv = Math.Max(m_fishLv - 1, 0);
        task_ChallengeCombo.ResetComboNum();
        Caption.Say(Tip.Sank);
        Onlooker.Do(Gesture.Refuse, Mood.Grumpy);
    }
}
