using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG637;

enum Tip { Remember, BehindDoors, NotOrdered, TooSlow }

/// <summary>
/// The cake shop: a showcase of six compartments, and customers with trays. The first one is served from the open showcase. Then
/// its doors close, and the player must remember which of them hides which cake.
/// </summary>
sealed class MG637_TakeCake : ScoreGame
{
    const float F_LIMIT_WATCH = 120, F_LIMIT_GOOD_EFFECT = 20;

    static readonly Vector3 VEC_POS_SCORE_TEXT = new(0, 62, -30), HeartPlace = new(0, 136, -20);

    /// <summary>From the quickest to the slowest service, with the frames that each may take.</summary>
    static readonly (GAME_HOUSE_GOOD_DISP_KIND Kind, float Frames, int Points)[] Ratings =
        [(EXCELLENT, 120, 3300), (GREAT, 240, 3080), (NICE, 360, 2860), (NONE, 480, 2400)];

    public Staff Staff = null!;

    readonly MG637_TakeCake_Door[] m_compDoorData = new MG637_TakeCake_Door[(int)MG637_INGRED.MAX];
    readonly CakeOrders _orders = new();
    readonly List<MG_Line> _guides = [];

    MG637_TakeCake_Tray m_objTray = null!;
    SceneObject? _heart, _smoke;
    CakeLevel _level;
    Step m_iProc;
    int m_iSuccessCount;
    float m_fTime, m_fScoreCnt;

    enum Step { Watch, FirstTray, Serve, Enjoy, TrayLeaves, TrayComes }

    public Tip? Advice =>
        m_iProc != Step.Serve ? null
        : HasOpenDoors ? Tip.Remember
        : _level.Cakes == 1 ? Tip.BehindDoors : null;

    /// <summary>The doors stay open until the first customer has been served.</summary>
    public bool HasOpenDoors => m_iSuccessCount == 0;

    /// <summary>Whether a door may be clicked: one for each cake that is still missing, but none beside a wrong one.</summary>
    public bool MayChoose => m_iProc == Step.Serve && !Array.Exists(m_compDoorData, static door => door.IsRefused)
        && m_compDoorData.Count(static door => !door.IsIdle) < m_objTray.Order.Length;

    /// <summary>A compartment whose cake is still missing on the tray; null while none can be clicked.</summary>
    public MG637_TakeCake_Door? Wanted => MayChoose ? Array.Find(m_compDoorData, door => door.IsIdle && Wants(door)) : null;

    protected override bool HasLongCombos => true;

    /// <summary>A cake on its way arrives, and a served tray is followed by the next one, even when the time is up.</summary>
    protected override bool IsBusy => m_iProc != Step.Serve || Array.Exists(m_compDoorData, static door => door.IsBusy);

    public bool Wants(MG637_TakeCake_Door door) => m_objTray.Order.Contains(door.Cake);

    /// <summary>A door or an open compartment was clicked.</summary>
    public void Choose(MG637_TakeCake_Door door)
    {
        ReleaseGuides();
        Staff.Watch(door.Object.Position);
        m_objTray.Guest.Face.LooksAt = door.Object.Position;
    }

    /// <summary>Where the cake of a right compartment has to go on the tray.</summary>
    public SceneObject PlaceFor(MG637_TakeCake_Door door) => m_objTray.PlaceOf(door.Cake);

    public void Refuse(MG637_TakeCake_Door door)
    {
        task_ChallengeCombo.ResetComboNum();
        eff_PT_ox.EntryEff_Heart(_smoke, door.Object.Position.WithZ(defineApl.Z_EFF));
        Staff.Wince();
        Caption.Say(Tip.NotOrdered);
        m_objTray.Guest.Do(Gesture.Refuse, Mood.Grumpy, 1.4f);
    }

    protected override void Load()
    {
        base.Load();
        _heart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        _smoke = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_NG_SMOKE_00_00);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        MG637_TakeCake_Tray.Load();
        SoundManager.loadSE(SE.SE_MOYACHI_CHIGIRI_UGOKASU, SE.SE_WD1_KYOTSU_BOFUN, SE.SE_SASAGAKI, SE.SE_KYOTSU_RANGE_SWITCH,
            SE.SE_1ST_FINGER_TEST);
    }

    protected override void InitSet()
    {
        for (var cake = MG637_INGRED.MACAROON; cake < MG637_INGRED.MAX; cake++)
            m_compDoorData[(int)cake] = MG637_TakeCake_Door.Entry(this, cake);
        Lay();
    }

    protected override bool Introduce()
    {
        switch (m_iProc)
        {
            case Step.Watch when FrameCounter.Reaches(ref m_fTime, F_LIMIT_WATCH / 2):
                m_objTray.Come(MG637_TakeCake_Tray.F_FRAME_TRAY_INIT);
                m_iProc = Step.FirstTray;
                break;
            case Step.FirstTray when FrameCounter.Reaches(ref m_fTime, F_LIMIT_WATCH / 2) && m_objTray.HasStopped:
                m_iProc = Step.Serve;
                return true;
        }
        return false;
    }

    protected override void JustStart() => PointOut();

    protected override void Play()
    {
        foreach (var door in m_compDoorData) door.Run();
        switch (m_iProc)
        {
            case Step.Serve: Serve(); break;
            case Step.Enjoy when FrameCounter.Reaches(ref m_fTime, F_LIMIT_GOOD_EFFECT):
                m_objTray.Leave();
                foreach (var door in m_compDoorData) door.Close();
                m_iProc = Step.TrayLeaves;
                break;
            case Step.TrayLeaves when m_objTray.HasStopped && Array.TrueForAll(m_compDoorData, static door => door.IsIdle):
                m_objTray.Object.Destroy();
                Lay();
                m_objTray.Come(MG637_TakeCake_Tray.F_FRAME_TRAY);
                m_iProc = Step.TrayComes;
                break;
            case Step.TrayComes when m_objTray.HasStopped: m_iProc = Step.Serve; break;
        }
    }

    void Lay()
    {
        _level = CakeLevel.Of(m_iSuccessCount);
        m_objTray = MG637_TakeCake_Tray.Entry(Object, _orders.Draw(_level.Cakes), (Guest)(m_iSuccessCount % Guests.Count));
        m_fScoreCnt = 0;
    }

    void Serve()
    {
        m_fScoreCnt += qzSysDef.qzCOUNT_UP();
        if (m_compDoorData.Count(static door => door.HasDelivered) == m_objTray.Order.Length) Sell();
        else if (m_fScoreCnt > Ratings[2].Frames + _level.MoreTime) Help();
    }

    void Sell()
    {
        ReleaseGuides();
        eff_PT_ox.SpreadHearts(_heart, HeartPlace);
        AddScore();
        Staff.Celebrate();
        m_objTray.Guest.Do(Gesture.Cheer, Mood.Laughing, 1.5f);
        m_iSuccessCount++;
        m_iProc = Step.Enjoy;
    }

    void AddScore()
    {
        var (more, time) = (_level.MoreTime, m_fScoreCnt);
        var (kind, _, points) = Array.Find(Ratings, rating => rating.Kind == NONE || time <= rating.Frames + more);
        int haste = (int)MG_NumberScore.GetShopPlusScore(
            kind, time, Ratings[0].Frames + more, Ratings[1].Frames + more, Ratings[2].Frames + more, Ratings[3].Frames + more,
            Ratings[0].Points, Ratings[1].Points, Ratings[2].Points, Ratings[3].Points);
        int sum = points * _level.Cakes + haste;
        if (kind == NONE) AddPoints(sum);
        else Reward(sum, kind, VEC_POS_SCORE_TEXT);
    }

    /// <summary>Who takes too long loses the combo, and is shown the way as soon as no door is busy.</summary>
    void Help()
    {
        if (task_ChallengeCombo.GetNowCombo() > 0)
        {
            task_ChallengeCombo.ResetComboNum();
            Caption.Say(Tip.TooSlow);
        }
        if (_guides.Count == 0 && !IsBusy) PointOut();
    }

    void PointOut()
    {
        foreach (var door in m_compDoorData)
            if (door.IsIdle && Wants(door)) _guides.Add(door.PointAt());
    }

    void ReleaseGuides()
    {
        _guides.ForEach(static guide => guide.Release());
        _guides.Clear();
    }
}
