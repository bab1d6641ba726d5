using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.MiniGames.MG636.MG636_PANEL_COL;

namespace Kelu.MiniGames.MG636;

enum Tip { Deliver, Crashed, HitCone, Passed }

/// <summary>
/// A road comes towards the player, with children who wait beside their mats. The player slides two hands with a present across
/// it, and each mat that they reach gets one. What stands in the way costs time, points or the combo.
/// </summary>
sealed partial class MG636_ScrollDeliver : ScoreGame
{
    const int NORMAL_SCORE = 1000, CAN_PASS_NUM = 2;
    const float CLEAR_LENGTH = 15, PANEL_CLEAR_Z_DIS = 15, GreenFrom = 11, SCROLL_SPD_STEP = 0.1f, SCROLL_SPD_MAX = 2;
    const float HeartSize = 0.5f;

    /// <summary>So many deliveries need the caption and the guide.</summary>
    const int DeliveriesToLearn = 2;

    readonly List<ThrownPresent> _thrown = [];

    MG636_ScrollDeliver_Map m_tkMap = null!;
    MG636_ScrollDeliver_Player m_tkPlayer = null!;
    MG_Line m_tkMark = null!;

    Panel? _guidedTo;
    SceneObject? m_oHeartSpread, m_oFailed;
    int m_nPassNum, _delivered;

    /// <summary>The template of what goes along with a stretch of road.</summary>
    public SceneObject p_oBG { get; set; } = null!;

    public MG636_ScrollDeliver_Player Hands => m_tkPlayer;

    /// <summary>That of the road, in units a frame.</summary>
    public float Speed => m_tkMap.m_fSpeed;

    public IReadOnlyList<Panel> Panels => m_tkMap.Panels;

    public Tip? Advice => _delivered < DeliveriesToLearn ? Tip.Deliver : null;

    protected override bool IsBusy => m_tkPlayer.IsFailed;

    protected override void Load()
    {
        base.Load();
        MG_NumberScore.SetSeasonBaseScore(NORMAL_SCORE);
        m_oHeartSpread = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_oFailed = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha);
        _smoke = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_NG_01_00);
        SoundManager.loadSE(SE.SE_TOKOROTEN_LEVER_OSU, SE.SE_WD1_MG517_TSUBO_DON, SE.SE_WD1_KYOTSU_SCROLL_IDO,
            SE.SE_WD1_KYOTSU_BOFUN, SE.SE_PAN_KIJI_TATAKITSUKERU, SE.SE_GOCHISOU_DRUM_CRASH, SE.SE_CHANTOKIROU_FAIL,
            SE.SE_1ST_FINGER_TEST, SE.SE_KYOTSU_TOBUOTO_HANYOU, SE.KELU4_MGCOM_BOYON, SE.SE_EVENT_CHARA_TOBIDASU,
            SE.SE_EVENT_KOROBU_2, SE.SE_KYOTSU_EXCLAMATION, SE.SE_WD1_MG519_HACHI, SE.MENU_TOUCH);
    }

    protected override void InitSet()
    {
        m_tkMap = MG636_ScrollDeliver_Map.Entry(Object, p_oBG);
        m_tkPlayer = MG636_ScrollDeliver_Player.Entry(Object);
        m_tkPlayer.m_oFailed = m_oFailed;
        m_tkMark = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_DRAG)
            .When(() => _guidedTo != null && !m_tkPlayer.IsTouched, isReminder: true)
            .PaleWhen(IsChildBesideHands);
        qzQualitySettings.SetVSyncCount(qzQualitySettings.V_SYNC_TYPE.DONT_SYNC);
    }

    protected override bool Introduce()
    {
        SetScrollStop(false);
        return true;
    }

    protected override void JustStart() => m_tkPlayer.CanMove = true;

    protected override void Play()
    {
        RunRoad();
        Guide();
        CountPassed();
        Deliver();
        CheckContact();
        RunBullets();
        LandPresents();
    }

    protected override bool Leave()
    {
        SetScrollStop(true);
        return true;
    }

    /// <summary>Only the road and the hands stand. A thrown present arrives, and what flies goes on.</summary>
    protected override void EndWait()
    {
        RunRoad();
        if (_bullet is { IsEnd: false }) _bullet.Run(m_tkPlayer);
        LandPresents();
    }

    /// <summary>The road is moving during the count-down already.</summary>
    protected override void OnUpdate()
    {
        if (IsIntroducing && keluGameInfo.GET_MG_STATE() < MG_STATE_DEF.RUN) RunRoad();
    }

    void RunRoad()
    {
        m_tkMap.Run(m_tkPlayer.Place);
        m_tkPlayer.Run();
    }

    void SetScrollStop(bool stops) => (m_tkMap.m_bStopOn, m_tkPlayer.m_bScroll) = (stops, !stops);

    /// <summary>
    /// Leads the hands to the next mat, unless that comes to them. Later on, it would lead into whatever stands in the way.
    /// </summary>
    void Guide()
    {
        var next = _delivered >= DeliveriesToLearn || m_bFailed ? null
            : Panels.Where(panel => !panel.IsClear && panel.Object.Position.Z < m_tkPlayer.Place.Z)
                .MaxBy(static panel => panel.Object.Position.Z);
        if (next != null && MathF.Abs(next.Object.Position.X - m_tkPlayer.Place.X) <= CLEAR_LENGTH) next = null;
        bool isPlaced = next == _guidedTo && !m_tkPlayer.IsTouched;
        _guidedTo = next;
        if (next != null && !isPlaced)
            m_tkMark.PointAcross(m_tkPlayer.Place, m_tkPlayer.Place with { X = next.Object.Position.X });
    }

    /// <summary>Who moved now might run into it.</summary>
    bool IsChildBesideHands() =>
        Panels.Any(panel => MathF.Abs(panel.Object.Position.Z - m_tkPlayer.GetJudgePos.Z) < CLEAR_LENGTH);

    /// <summary>A second mat without a present in between breaks the combo.</summary>
    void CountPassed()
    {
        for (int i = 0; i < Panels.Count; i++)
        {
            var panel = Panels[i];
            if (panel.IsClear || panel.IsPass || panel.Object.Position.Z - m_tkPlayer.Place.Z <= PANEL_CLEAR_Z_DIS) continue;
            panel.IsPass = true;
            panel.Child.BeSad();
            m_nPassNum++;
        }
        if (m_nPassNum < CAN_PASS_NUM) return;
        m_nPassNum = 0;
        if (task_ChallengeCombo.GetNowCombo() > 0) Caption.Say(Tip.Passed);
        task_ChallengeCombo.ResetComboNum();
    }

    void Deliver()
    {
        if (m_tkPlayer.GetClearPanel(Panels, CLEAR_LENGTH) is not { IsClear: false } panel) return;
        float ahead = m_tkPlayer.GetJudgePos.Z - panel.Object.Position.Z;
        Evaluation(panel, ahead < 0 ? ORANGE : ahead < GreenFrom ? YERROW : GREEN);
        m_tkMap.m_fSpeed = MathF.Min(m_tkMap.m_fSpeed + SCROLL_SPD_STEP, SCROLL_SPD_MAX);
        HurryBullets();
        m_nPassNum = 0;
        _delivered++;
    }

    void Evaluation(Panel panel, MG636_PANEL_COL rating)
    {
        var (points, hundredths) = rating switch { GREEN => (1200, 60), YERROW => (1000, 30), _ => (800, 0) };
        Reward(points, GAME_HOUSE_GOOD_DISP_KIND.NONE, Vector3.Zero);
        if (hundredths > 0) WinTime(hundredths);
        panel.SetColor(rating);
        SoundManager.playSEone(SE.MENU_TOUCH);
        _thrown.Add(ThrownPresent.Throw(Object, m_tkPlayer.GiftPlace, panel.Child));
        m_tkPlayer.HideGift();
    }

    void LandPresents()
    {
        for (int i = _thrown.Count - 1; i >= 0; i--)
        {
            var present = _thrown[i];
            present.Run();
            if (!present.IsThere) continue;
            SpreadHearts(present.Receiver.Crown);
            _thrown.RemoveAt(i);
        }
    }

    /// <summary>They go along with the child, so that they don't look meant for the next one.</summary>
    void SpreadHearts(SceneObject crown)
    {
        if (eff_PT_ox.SpreadHearts(m_oHeartSpread, crown, size: HeartSize) is { } hearts)
            task_ModelParent.Entry(hearts.Object, crown);
    }
}
