using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG649;

enum Tip { ToItsCrate, FewClicks, WrongCrate }

/// <summary>
/// Three belts carry vegetables out of a barn to three crates, one for each kind. On their way lie three rows of bars, which push
/// them onto the next belt, and each row has a lever that turns it round.
/// </summary>
sealed partial class MG649_SortVege : ScoreGame
{
    public const int MAIN_LANE_NUM = 3, ASSORT_LANE_NUM_Z = 3;

    const int NORMAL_SCORE = 2777, BeginnersLevel = 2;
    const float MAIN_LANE_POS = 100, ROW_POS_Z = -55, ROWS_APART = 55, IN_GOAL_POS_Z = 95, MAIN_LANE_ANIM_SPD = 0.75f;
    const float FIRST_ANIM_FRAME = 120, END_ANIM_FRAME = 30;
    const float SmokeSize = 7 * SortingYard.Scale, HeartSize = 0.45f;

    static readonly Vector3 GOAL_POS = new(0, 3.5f, 130), SmokeOffset = new(0, 0, -40), RatingOffset = new(0, 138, 0);

    /// <summary>By how often levers were clicked on a vegetable's way.</summary>
    static readonly (GAME_HOUSE_GOOD_DISP_KIND Kind, float Factor)[] Ratings =
        [(EXCELLENT, 1.5f), (EXCELLENT, 1.5f), (GREAT, 1.366f), (NICE, 1.1667f), (NONE, 1)];

    readonly SortingPace _pace = new();

    SceneObject? m_oHeartSpread, m_oBadSmoke;
    float m_fEndSpd, m_fFirstCnt;
    bool _isEnding, _hasTurnedOne;

    /// <summary>The row whose lever a hand points at.</summary>
    int? _pointedAt;

    /// <summary>Where the belts, levers and crates are; all lengths of the rules are its.</summary>
    public SortingYard Yard { get; set; } = null!;

    public Tip? Advice =>
        _pace.Level == 0 || !_hasTurnedOne ? Tip.ToItsCrate : _pace.Level <= BeginnersLevel ? Tip.FewClicks : null;

    protected override bool HasLongCombos => true;

    public static float LaneX(int lane) => MAIN_LANE_POS * (1 - lane);

    public static float RowZ(int row) => ROW_POS_Z + ROWS_APART * row;

    protected override void Load()
    {
        base.Load();
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_oHeartSpread = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_oBadSmoke = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_NG_01_00);
        MG649_SortVege_Lever.LoadSounds();
        MG649_SortVege_Stuff.LoadSounds();
        SoundManager.loadSE(SE.SE_JYOUCHU_BATSU_HYOUJI);
    }

    protected override void InitSet()
    {
        foreach (int row in Enumerable.Range(0, m_tkLever.Length))
        {
            m_tkLever[row] = MG649_SortVege_Lever.Entry(Yard.Object, row);
            var hand = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH).When(() => _pointedAt == row);
            hand.Line_MdlFollow(m_tkLever[row].Knob, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
            hand.UseFreePass();
        }
    }

    /// <summary>A hand points at one lever after the other.</summary>
    protected override bool Introduce()
    {
        _pointedAt = (int)(m_fFirstCnt / FIRST_ANIM_FRAME * m_tkLever.Length);
        if (!FrameCounter.Reaches(ref m_fFirstCnt, FIRST_ANIM_FRAME)) return false;
        _pointedAt = null;
        return true;
    }

    protected override void JustStart()
    {
        qzInput.TakeDoubleClickForOne(this);
        foreach (var lever in m_tkLever) lever.SetStart();
    }

    protected override void Play()
    {
        qzDebug_Font.Entry(
            $"Level: {_pace.Level}   Stuff No: {m_liStuff.Count}   Stuff Max: {_pace.Most}   Make Frame: {_pace.Frames}");
        float travel = MAIN_LANE_ANIM_SPD * m_fSpdMagn * qzSysDef.qzCOUNT_UP();
        Yard.Run(travel);
        foreach (var lever in m_tkLever) lever.Run(travel);
        foreach (var vegetable in m_liStuff)
        {
            vegetable.Run();
            vegetable.Feel(m_tkLever);
        }
        MakeStuff();
        foreach (var vegetable in m_liStuff) Guide(vegetable);
        RemoveGone();
        if (!_isEnding) LeverFunc();
        _pointedAt = _pace.Level < BeginnersLevel && !_isEnding ? RowToTurn() : null;
        LetFriendsWatch();
    }

    /// <summary>Everything comes to a standstill.</summary>
    protected override bool Leave()
    {
        if (!_isEnding)
        {
            (_isEnding, m_fEndSpd) = (true, m_fSpdMagn / END_ANIM_FRAME);
            return false;
        }
        SetMagnification(MathF.Max(m_fSpdMagn - m_fEndSpd * qzSysDef.qzCOUNT_UP(), 0));
        return m_fSpdMagn == 0;
    }

    /// <summary>At the end of its lane.</summary>
    void Evaluation(MG649_SortVege_Stuff vegetable)
    {
        vegetable.IsJudged = true;
        var goal = GOAL_POS with { X = LaneX(vegetable.Lane) };
        if (!vegetable.IsInItsLane) vegetable.SetFailed(goal);
        if (_isEnding) return;

        var place = MGMaker.GetScreenPos(Yard.Object.PointToWorld(goal)).WithZ(0);
        Yard.Answer(vegetable.Lane, (int)vegetable.Type);
        if (vegetable.IsInItsLane)
        {
            _pace.Rise();
            eff_PT_ox.SpreadHearts(m_oHeartSpread, place.WithZ(defineApl.Z_EFF), HeartSize);
            var (rating, factor) = Ratings[Math.Min(vegetable.Clicks, Ratings.Length - 1)];
            Reward((int)(factor * NORMAL_SCORE), rating, place + RatingOffset);
            return;
        }
        _pace.Fall();
        if (qzParticle.Entry(m_oBadSmoke, Yard.Object.PointToWorld(goal + SmokeOffset), in_bAutoKill: true) is { } smoke)
            qzParticle.SetScaleAll(smoke, SmokeSize);
        task_ChallengeCombo.ResetComboNum();
        SoundManager.playSEone(SE.SE_JYOUCHU_BATSU_HYOUJI);
        // Who hasn't turned a row yet reads how instead.
        if (_hasTurnedOne) Caption.Say(Tip.WrongCrate);
    }
}
