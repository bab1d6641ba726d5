/*
 * Runs the game: brings in the bins, deals the rubbish, and turns what becomes of each piece into
 * points, combo and tips. Introduce makes the bins, JustStart opens them and deals the first
 * piece, and Play then runs the pieces and has Judge ask each what has happened to it. A flick
 * brings the next piece one pass later, so several can be under way at once. Judge also tells
 * RubbishDeck of hits and misses, by which it chooses the next kind and place.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG654;

enum Tip { DragToItsBin, CansAreRed, BottlesAreBlue, PaperIsGreen, TooSlow }

/// <summary>
/// After a picnic three hungry bins take the rubbish: one likes cans, one bottles and one paper. The player flicks each piece
/// into its bin, the faster the better.
/// </summary>
sealed class MG654_RecycleBox : ScoreGame
{
    const float F_TIME_BOX_IN = 15, F_TIME_EXCELLENT = 50, F_TIME_NICE = 90, F_TIME_AD_FIRST = 10;

    /// <summary>By the frames since the last success.</summary>
    static readonly (float Frames, GAME_HOUSE_GOOD_DISP_KIND Kind, int Points)[] Ratings =
        [(F_TIME_EXCELLENT, EXCELLENT, 1000), (70, GREAT, 900), (F_TIME_NICE, NICE, 800), (float.MaxValue, NONE, 700)];

    /// <summary>In the order in which the bins come.</summary>
    static readonly DUST_POS[] Arrivals = [DUST_POS.CENTER, DUST_POS.LEFT, DUST_POS.RIGHT];

    readonly List<MG654_RecycleBox_task_DustBox> m_compBoxArray = [];
    readonly List<MG654_RecycleBox_task_Dust> m_compDustList = [];

    DUST_TYPE[] m_eBoxColorArray = null!;
    RubbishDeck _deck = null!;
    SceneObject? m_prefabHeart, m_prefabGusha;
    eff_PT_LightEx m_objKira = null!;
    MG654_RecycleBox_task_DustBox? m_compBadDustBox;
    int m_iComboNum;
    float m_fTime, m_fScoreTime;
    /// <summary>
    /// m_bComboReset holds from the moment the player was too slow until the next success, so that
    /// LoseCombo runs once. _isMoving holds from a flick until time is up and everything has
    /// settled.
    /// </summary>
    bool m_bTouchOn, m_bFirst = true, m_bComboReset, _isMoving, _isNextDue;

    public IReadOnlyList<MG654_RecycleBox_task_DustBox> Bins => m_compBoxArray;

    /// <summary>What can be flicked now.</summary>
    public MG654_RecycleBox_task_Dust? Waiting => m_bTouchOn ? m_compDustList.Find(static piece => piece.IsWaiting) : null;

    public Tip? Advice => _deck.Level == 0 ? Tip.DragToItsBin : null;

    protected override bool IsBusy => _isMoving;

    bool IsSettled => m_compBadDustBox == null && m_compDustList.TrueForAll(static piece => piece.IsWaiting);

    /// <summary>The first one may take longer.</summary>
    float Allowance => m_bFirst ? F_TIME_AD_FIRST : 0;

    /// <summary>
    /// LEFT gives -280 and RIGHT 280, the opposite sign to the x at which bins and pieces stand.
    /// </summary>
    public static Vector3 RatingPlace(DUST_POS place) => new(280 * ((int)place - 1), 2, 80);

    protected override void Load()
    {
        base.Load();
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_DRAG);
        m_prefabHeart = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_prefabGusha = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha);
        m_objKira = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        MG654_RecycleBox_task_Dust.LoadSounds();
        MG654_RecycleBox_task_DustBox.LoadSounds();
        SoundManager.loadSE(SE.SE_REIZOUKO_CLOSE);
    }

    protected override void InitSet()
    {
        // Colours and Arrivals share an index. Arrivals begins with CENTER, so colour 0 is that of
        // the middle bin, with which the deck has to start.
        m_eBoxColorArray = RubbishDeck.Shuffled<DUST_TYPE>();
        _deck = new(m_eBoxColorArray[0]);
    }

    /// <summary>The bins drop in, one after the other.</summary>
    protected override bool Introduce()
    {
        // Each time the count is reached one bin is made; once there are three, the answer is
        // whether all have landed.
        if (!FrameCounter.Reaches(ref m_fTime, F_TIME_BOX_IN)) return false;
        if (m_compBoxArray.Count == Arrivals.Length) return m_compBoxArray.TrueForAll(static bin => bin.HasLanded);
        int number = m_compBoxArray.Count;
        var bin = MG654_RecycleBox_task_DustBox.Entry(Object, m_eBoxColorArray[number], Arrivals[number]);
        (bin.Heart, bin.CrushMark, bin.Sparkle) = (m_prefabHeart, m_prefabGusha, m_objKira);
        m_compBoxArray.Add(bin);
        return false;
    }

    protected override void JustStart()
    {
        m_compBoxArray.ForEach(static bin => bin.Open());
        SoundManager.playSEone(SE.SE_REIZOUKO_CLOSE);
        m_bTouchOn = true;
        MakeDust(isFirst: true);
    }

    protected override void Play()
    {
        // Else who flicks fast enough could go on for ever.
        if (HasTimeRunOut && m_bTouchOn) SetDustTouchOn(false);
        // Copied and cleared before judging, because Judge may raise it again in this very pass. A
        // flick judged in one pass therefore brings its successor at the end of the next.
        bool isNextDue = _isNextDue;
        _isNextDue = false;
        foreach (var piece in m_compDustList) piece.Run();
        // Backwards, because Judge may remove the piece that it is given.
        for (int i = m_compDustList.Count - 1; i >= 0; i--) Judge(m_compDustList[i]);
        if (m_compBadDustBox is { IsUpset: false })
        {
            m_compBadDustBox = null;
            // If time has run out meanwhile, the start of the next pass turns touch off again
            // before any piece runs.
            SetDustTouchOn(true);
        }
        m_fScoreTime += qzSysDef.qzCOUNT_UP();
        if (!m_bComboReset && m_compBadDustBox == null && m_fScoreTime > F_TIME_NICE + Allowance) LoseCombo();
        if (isNextDue) MakeDust();
        // Pieces in flight when time runs out are still judged and scored, because IsBusy holds
        // until then.
        if (HasTimeRunOut && IsSettled) _isMoving = false;
    }

    void MakeDust(bool isFirst = false)
    {
        var type = _deck.Draw();
        // The bins' colours are a shuffle of all kinds, so there is exactly one bin to find.
        var place = _deck.DrawPlace(m_compBoxArray.Find(bin => bin.Type == type)!.Place);
        var piece = MG654_RecycleBox_task_Dust.Entry(Object, type, place, m_compBoxArray, m_iComboNum, isFirst);
        // It may be dealt while a wrong piece is still in the air, and must then not be flicked
        // either.
        piece.SetTouch(m_bTouchOn);
        m_compDustList.Add(piece);
    }

    void SetDustTouchOn(bool isOn)
    {
        m_bTouchOn = isOn;
        foreach (var piece in m_compDustList) piece.SetTouch(isOn);
    }

    void Judge(MG654_RecycleBox_task_Dust piece)
    {
        if (piece.TakeOff())
        {
            _isMoving = _isNextDue = true;
            // The deck is told at take-off and not on landing, so that the next draw already goes
            // by the new level.
            if (piece.Fits) _deck.Hit();
            else
            {
                // Touch stays off during the flight and the refusal, until Play sees that the bin
                // is no longer upset.
                SetDustTouchOn(false);
                _deck.Miss();
            }
        }
        if (piece.IsTaken)
        {
            // The model is handed over before the piece is destroyed below, or it would go with
            // it. Sparkles and points both need m_fScoreTime, so it is set to 0 only after them.
            piece.Target!.Take(piece.Model, sparkles: m_fScoreTime < F_TIME_EXCELLENT);
            AddScore(piece.Target.Place);
            (m_fScoreTime, m_bComboReset) = (0, false);
        }
        if (piece.TakeThrowOut())
        {
            m_compBadDustBox = piece.Target!;
            m_compBadDustBox.Refuse();
            ResetCombo();
            Caption.Say(piece.Type switch
            {
                DUST_TYPE.CAN => Tip.CansAreRed,
                DUST_TYPE.BOTTLE => Tip.BottlesAreBlue,
                _ => Tip.PaperIsGreen,
            });
        }
        if (!piece.IsTaken && !piece.IsGone) return;
        piece.Object.Destroy();
        m_compDustList.Remove(piece);
    }

    void AddScore(DUST_POS place)
    {
        // The first rating whose limit isn't reached counts, so the limits have to ascend, and
        // float.MaxValue catches the rest. After 55 frames the very first piece is EXCELLENT, as
        // 55 < 60, but a later one is GREAT.
        var (_, kind, points) = Array.Find(Ratings, rating => m_fScoreTime < rating.Frames + Allowance);
        points += _deck.Bonus;
        if (kind == NONE)
        {
            AddPoints(points);
            // That it was too slow is still worth reading.
            if (Caption.Said is not Tip.TooSlow) Caption.ReportSuccess();
        }
        else
        {
            Reward(points, kind, RatingPlace(place));
            m_iComboNum++;
        }
        _deck.Score();
        m_bFirst = false;
    }

    void LoseCombo()
    {
        // Without a combo there is nothing to lose, so only the arrow of the oldest piece appears.
        if (m_iComboNum > 0) Caption.Say(Tip.TooSlow);
        ResetCombo();
        m_bComboReset = true;
        if (m_compDustList.Count > 0) m_compDustList[0].SetYajiIn();
    }

    void ResetCombo()
    {
        m_iComboNum = 0;
        task_ChallengeCombo.ResetComboNum();
        foreach (var piece in m_compDustList) piece.Combo = 0;
    }
}
