using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG622;

enum Tip { ClickTheHand, TooEarly, TooLate, FellPast }

/// <summary>
/// One banana after the other falls past the player's hand, and a click at the right moment grabs it for a gorilla, who grows and
/// grows.
/// </summary>
sealed class MG622_Banana : ScoreGame
{
    const float FIRST_ANIM_FRAME = 120, HeartSize = 0.3f, HeartGrowth = 0.3f;

    /// <summary>What is clicked on the screen is so old by the time that the click arrives.</summary>
    const float LateFrames = 5;

    /// <summary>So many catches need the caption.</summary>
    const int CatchesToLearn = 2;

    static readonly Vector3 FAILED_SHAKE_RANGE = new(7, 0, 0), GIRILLA_MOUSE_POS_FIX = new(0, 5, 0);

    /// <summary>Above the hand, which must stay in sight.</summary>
    static readonly Vector3 RatingOffset = new(0, 112, 0);

    /// <summary>
    /// Beside the face, which must stay in sight too: so far from it, and so much further for a gorilla of size 1.
    /// </summary>
    static readonly Vector3 RewardOffset = new(76, 20, 0), FurtherOffset = new(66, 40, 0);

    MG622_Banana_Gorilla m_tkGorilla = null!;
    MG622_Banana_Hand m_tkHand = null!;
    MG622_Banana_Banana? m_tkBanana;
    eff_PT_LightEx m_tkStarLine = null!, m_tkStarSpread = null!;
    SceneObject? m_oHeartSpread, m_oFailed, m_oBanana;
    MG_Line? m_tkMark;
    Routine? _caught, _lost;
    Pace _pace;
    float m_fFirstCnt;
    int _catches;

    /// <summary>The hand has closed long before the banana was there.</summary>
    bool _wasHasty;

    /// <summary>The space in which all places are reckoned.</summary>
    public SceneObject Clearing { get; set; } = null!;

    public SceneObject Hand => m_tkHand.Object;

    /// <summary>How far the banana that falls now is above the hand.</summary>
    public float? Height => IsIdle && m_tkBanana is { IsGone: false, HasFallenPast: false } banana
        ? banana.Object.LocalPosition.Y - Hand.LocalPosition.Y : null;

    public Tip? Advice => _catches < CatchesToLearn ? Tip.ClickTheHand : null;

    protected override bool HasLongCombos => true;

    protected override bool IsBusy => !m_tkHand.IsAtRest || IsUnderWay(_lost);

    /// <summary>Nothing is being made of the last banana any more.</summary>
    bool IsIdle => !IsUnderWay(_caught) && !IsUnderWay(_lost);

    protected override void Load()
    {
        base.Load();
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        m_oHeartSpread = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_oFailed = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha);
        m_tkStarLine = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.COLORFUL_00);
        m_tkStarSpread = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        task_ModelWarning.LoadSEDef();
        SoundManager.loadSE(SE.SE_KYOTSU_OTOSU_HANNYOU, SE.SE_1ST_FINGER_TEST, SE.SE_WD1_KYOTSU_SCROLL_IDO,
            SE.SE_KYOTSU_OTOSU_BECHA, SE.SE_WD1_KYOTSU_BOFUN, SE.SE_KATA_OTOSU_BOUND, SE.SE_GOCHISOU_EAT,
            SE.SE_WD1_MG517_TSUBO_DON, SE.SE_TSUBUSU_JYAGAIMO, SE.SE_CHANTOKIROU_FAIL);
    }

    protected override void InitSet()
    {
        m_tkGorilla = MG622_Banana_Gorilla.Entry(Clearing);
        m_tkHand = MG622_Banana_Hand.Entry(Clearing);
    }

    protected override void StartSet()
    {
        base.StartSet();
        m_tkGorilla.WalkIn();
    }

    /// <summary>Shows a banana in the hand, and that the hand is to be clicked.</summary>
    protected override bool Introduce()
    {
        if (!m_tkGorilla.IsWaiting) return false;
        if (m_tkMark == null)
        {
            m_oBanana = BananaArt.Ghost(Clearing, m_tkHand.Object.LocalPosition);
            m_tkMark = MG_Line.PointAt(Object, MGMaker.GetScreenPos(m_oBanana));
            m_tkMark.UseFreePass();
        }
        if (!FrameCounter.Reaches(ref m_fFirstCnt, FIRST_ANIM_FRAME)) return false;
        m_tkMark.Release();
        return true;
    }

    protected override void Play()
    {
        qzDebug_Font.Entry($"catches: {_catches}   gorilla: {m_tkGorilla.Size}   banana above the hand: {Height}");
        if (!IsIdle) return;
        if (m_tkBanana == null || m_tkBanana.IsGone) MakeBanana();
        else if (qzCommon.chkTPcellJust_Camera(Hand, SceneCameras.Main)) GrabIt();
        else if (m_tkBanana.HasFallenPast) _lost = StartRoutine(Lose(Miss.FellPast));
    }

    protected override void OnUpdate()
    {
        if (m_tkBanana != null) m_tkGorilla.Watch(m_tkBanana.IsGone ? null : m_tkBanana.Object.Position);
    }

    static bool IsUnderWay(Routine? routine) => routine is { IsDone: false };

    void MakeBanana()
    {
        if (m_tkBanana != null) m_tkBanana.Object.Destroy();
        m_tkBanana = MG622_Banana_Banana.Entry(Clearing, _pace);
        m_tkGorilla.Pace = m_tkHand.Pace = _pace;
        _wasHasty = false;
    }

    void GrabIt()
    {
        m_tkHand.Close();
        if (Height is not { } height) return;
        var grab = new Grab(height, LateFrames * m_tkBanana!.FallAFrame);
        if (!grab.Counts)
        {
            _wasHasty |= height > 0;
            return;
        }
        if (grab.Miss is { } miss) _lost = StartRoutine(Lose(miss));
        else _caught = StartRoutine(Catch(grab));
    }

    IEnumerator<Wait> Catch(Grab grab)
    {
        _catches++;
        _pace = _pace.After(isCaught: true);
        m_oBanana!.Active = false;
        m_tkHand.IsHolding = true;
        m_tkGorilla.SetPreEat();
        var mouth = Clearing.PointFromWorld(m_tkGorilla.Mouth.Position) + GIRILLA_MOUSE_POS_FIX;
        m_tkBanana!.Serve(mouth, grab.Rating == NONE ? null : m_tkStarLine);
        ShowRating(grab.Rating, MGMaker.GetScreenPos(Hand) + RatingOffset, isSilent: true);
        yield return Wait.Until(() => m_tkBanana.IsEaten && m_tkHand.IsClosed);

        m_tkGorilla.SetEat();
        Evaluation(grab);
        m_tkHand.IsHolding = false;
        yield return Wait.Until(() => m_tkHand.IsAtRest && m_tkGorilla.IsWaiting && m_tkBanana.IsGone);
    }

    void Evaluation(Grab grab)
    {
        Reward(grab.Points, NONE, Vector3.Zero);
        var aside = RewardOffset + FurtherOffset * m_tkGorilla.Size;
        var left = MGMaker.GetScreenPos(m_tkGorilla.Mouth) + aside * new Vector3(-1, 1, 1);
        if (grab.Rating != NONE) eff_PT_ox.SpreadHearts(m_oHeartSpread, left.WithZ(defineApl.Z_EFF),
            HeartSize + HeartGrowth * m_tkGorilla.Size);
        if (grab.Rating is EXCELLENT or GREAT or NONE) m_tkStarSpread.EntryPTLightEx_Se(m_tkGorilla.Mouth, bSe: true, aside);
    }

    IEnumerator<Wait> Lose(Miss miss)
    {
        task_ChallengeCombo.ResetComboNum();
        _pace = _pace.After(isCaught: false);
        // Who is still learning reads when to click instead.
        if (miss != Miss.FellPast || _wasHasty || Advice is null) Caption.Say(miss switch
        {
            Miss.TooEarly => Tip.TooEarly,
            Miss.TooLate => Tip.TooLate,
            _ => _wasHasty ? Tip.TooEarly : Tip.FellPast,
        });
        m_oBanana!.Active = false;
        m_tkHand.IsHolding = miss != Miss.FellPast;
        m_tkGorilla.SetFailed();
        m_tkBanana!.Lose(miss, m_oFailed);
        if (miss == Miss.TooEarly) task_ModelWarning.EntryPlay(Hand, FAILED_SHAKE_RANGE);
        yield return Wait.Until(() => m_tkBanana.IsGone);

        m_tkGorilla.SetWait();
        m_tkHand.IsHolding = false;
        yield return Wait.Until(() => m_tkHand.IsAtRest);
        m_oBanana.Active = true;
    }
}
