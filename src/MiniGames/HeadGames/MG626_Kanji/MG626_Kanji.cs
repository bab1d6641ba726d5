/*
 * Runs the kanji search as a chain of steps kept in m_iProc. InitSet draws the first question,
 * Introduce brings and opens the scroll, JustStart begins the search, and Play carries it on from
 * frame to frame. A right click leads through Right, RightShown, ScrollCloses and ScrollOpens to a
 * new search; a wrong one leads to Wrong and back to the same tiles. _question holds the index of
 * the answer and the level from which tiles, scroll and meaning are made, so its Next must come
 * before LayTiles and SetKanji.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG626;

enum Tip { FindSame, LooksLike }

/// <summary>
/// Kanji for those who know none: a little scroll shows one, and the player clicks the tile with the same. Right answers bring
/// more tiles, mistakes fewer.
/// </summary>
sealed class MG626_Kanji : ScoreGame
{
    /// <summary>
    /// In frames. The second wait starts only when the stamp's own 34 frames are over.
    /// </summary>
    const float F_TIME_PRE_WAIT = 15, F_TIME_SUCCESS_WAIT = 20;

    static readonly Vector3 VEC_POS_BIG_SCROLL = new(0, -50, 0), VEC_POS_ENGLISH = new(182, 154, -2);
    static readonly Vector3 VEC_POS_SCORE_TEXT = new(0, -30, 0), InFront = new(0, 0, -20);

    readonly KanjiQuestion _question = new();
    readonly List<MG626_Kanji_task_Button> m_compButtonList = [];

    public Calligraphers Calligraphers = null!;

    SceneObject m_objBigScroll = null!, m_objButtonParent = null!;
    SmallScroll _scroll = null!;
    TextRenderer m_compText = null!;
    SceneObject? m_prefabGusha, m_prefabHeartEff;
    eff_PT_ox? _hearts;
    eff_PT_LightEx m_compKira = null!;
    eff_Gusha? m_compGusha;
    /// <summary>
    /// Search sets it in each frame, to null without a click. The steps Right and Wrong are entered
    /// only after a click, so they may rely on it.
    /// </summary>
    MG626_Kanji_task_Button? _clicked;
    Step m_iProc;
    float m_fScoreTime, m_fWaitTime;

    /// <summary>Nothing has been clicked yet; until then the player is not hurried.</summary>
    bool _isFirst = true;

    /// <summary>
    /// Allows one hint a question. It also tells Wrong to bring the arrow back, since a click takes
    /// the arrows off all tiles.
    /// </summary>
    bool _isHinted;

    enum Step { Begin, ScrollComes, Pause, FirstOpens, Ready, Search, Right, RightShown, ScrollCloses, ScrollOpens, Wrong }

    /// <summary>The tile to click; null while no question is open.</summary>
    public MG626_Kanji_task_Button? Right =>
        m_iProc == Step.Search ? m_compButtonList.Find(button => button.m_eType == _question.Answer) : null;

    /// <summary>Any tile that would be a mistake.</summary>
    public MG626_Kanji_task_Button? Other =>
        m_iProc == Step.Search ? m_compButtonList.Find(button => button.m_eType != _question.Answer && !button.m_bIsTouch) : null;

    public int Tiles => m_compButtonList.Count;

    /// <summary>
    /// Comes back after a mistake with fewer than ten right answers, because Fail then sets the
    /// count to 0.
    /// </summary>
    public Tip? Advice => _question.m_iClearNum < 2 ? Tip.FindSame : null;

    protected override bool IsBusy => m_iProc != Step.Search;

    protected override void Load()
    {
        base.Load();
        m_prefabGusha = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_Gusha);
        m_prefabHeartEff = eff_PT_Common.LoadCustomEffect_SeLoad(pPT_OK_HEART_00_00);
        m_compKira = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.SPREAD_00);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        SoundManager.loadSE(SE.SE_WD1_MG088_BALLOON_TOBU, SE.SE_GOCHISOU_DRUM_CRASH, SE.KELU4_MGCOM_GETTIME,
            SE.SE_1ST_FINGER_TEST, SE.SE_PAN_KIJI_TATAKITSUKERU);
    }

    protected override void InitSet()
    {
        m_objBigScroll = ScrollArt.BuildBig(Object).At(VEC_POS_BIG_SCROLL);
        m_objButtonParent = Ui.Group(m_objBigScroll, "Button");
        _scroll = SmallScroll.Build(Object);
        m_compText = ScrollArt.BuildMeaning(m_objBigScroll, VEC_POS_ENGLISH);
        _question.Next();
        _scroll.SetKanji(_question.Answer);
        LayTiles();
    }

    protected override bool Introduce()
    {
        switch (m_iProc)
        {
            case Step.Begin:
                _scroll.FlyIn();
                SoundManager.playSE(SE.SE_WD1_MG088_BALLOON_TOBU);
                m_iProc = Step.ScrollComes;
                break;
            case Step.ScrollComes when _scroll.HasArrived: m_iProc = Step.Pause; break;
            case Step.Pause when FrameCounter.Reaches(ref m_fWaitTime, F_TIME_PRE_WAIT):
                SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);
                m_iProc = Step.FirstOpens;
                break;
            case Step.FirstOpens when _scroll.IsOpenScroll():
                ShowMeaning();
                m_iProc = Step.Ready;
                return true;
        }
        return false;
    }

    protected override void JustStart()
    {
        m_iProc = Step.Search;
        // Right is null outside Step.Search, so the step must be set first.
        Right!.PointAt(Object);
    }

    protected override void Play()
    {
        // The time spent on a mistake counts too, but not the stamp of a right answer nor the
        // change of scroll.
        if (m_iProc is Step.Search or Step.Wrong) m_fScoreTime += qzSysDef.qzCOUNT_UP();
        switch (m_iProc)
        {
            case Step.Search: Search(); break;
            case Step.Right when _clicked!.IsStamped(): Reward(_clicked); break;
            case Step.RightShown when FrameCounter.Reaches(ref m_fWaitTime, F_TIME_SUCCESS_WAIT): AskNext(); break;
            // The character is changed while the scroll is closed, so that nobody sees it change.
            // The clock starts anew only when the scroll is open again.
            case Step.ScrollCloses when _scroll.IsCloseScroll():
                _scroll.SetKanji(_question.Answer);
                SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH);
                m_iProc = Step.ScrollOpens;
                break;
            case Step.ScrollOpens when _scroll.IsOpenScroll():
                ShowMeaning();
                (m_fScoreTime, _isHinted, m_iProc) = (0, false, Step.Search);
                break;
            // IsStamped counts frames, so it is asked first, in each frame. A missing effect gives
            // null, which is not false and so counts as ended.
            case Step.Wrong when _clicked!.IsStamped() && m_compGusha?.IsEnd() != false:
                m_compGusha?.Release();
                (m_compGusha, m_iProc) = (null, Step.Search);
                if (_isHinted) Right!.PointAt(Object);
                break;
        }
    }

    protected override bool Leave()
    {
        // The arrows are built under the game's object, not under their tiles, and have to be
        // released by themselves.
        m_compButtonList.ForEach(static button => button.ReleaseYaji());
        return true;
    }

    void Search()
    {
        if (!_isHinted && !_isFirst && m_fScoreTime >= _question.HintTime) Hint();
        _clicked = m_compButtonList.Find(static button => button.IsTouch());
        if (_clicked == null) return;

        _isFirst = false;
        // Another tile may be half pressed at this moment. Forgetting lets it up, so that its
        // press isn't carried into the next search.
        foreach (var button in m_compButtonList)
        {
            button.ReleaseYaji();
            button.Forget();
        }
        bool isRight = _clicked.m_eType == _question.Answer;
        _clicked.Stamp(isRight);
        Calligraphers.Watch(_clicked.Object.Position);
        if (isRight) m_iProc = Step.Right;
        else Refuse(_clicked);
    }

    void Hint()
    {
        _isHinted = true;
        Right!.PointAt(Object);
        task_ChallengeCombo.ResetComboNum();
        Calligraphers.Yawn();
    }

    /// <summary>
    /// Rate must come before Succeed, as the bonus depends on the count. With 4 right answers, 100
    /// frames give GREAT and 3800 + 400 = 4200 points; only then does the count reach 5, where the
    /// next level begins.
    /// </summary>
    void Reward(MG626_Kanji_task_Button button)
    {
        var (kind, points) = _question.Rate(m_fScoreTime);
        var place = Object.PointFromWorld(button.Object.Position);
        _hearts = eff_PT_ox.SpreadHearts(m_prefabHeartEff, button.Object.Position + InFront);
        if (kind == EXCELLENT) m_compKira.EntryPTLightEx(button.Object);
        Caption.ReportSuccess();
        if (kind == NONE) AddPoints(points);
        else Reward(points, kind, place + VEC_POS_SCORE_TEXT + InFront);
        Calligraphers.Praise(kind == EXCELLENT);
        _question.Succeed();
        m_iProc = Step.RightShown;
    }

    void AskNext()
    {
        // Kept to compare after LayTiles: the levels have 6, 12 and 15 tiles, and the sound marks
        // a change in either direction.
        int before = Tiles;
        m_compButtonList.ForEach(static button => button.SetEndFade());
        m_compButtonList.Clear();
        // They would lie on the next tile.
        _hearts?.Object.Destroy();
        m_compText.Text = "";
        _question.Next();
        LayTiles(fadesIn: true);
        if (Tiles != before) SoundManager.playSE(SE.KELU4_MGCOM_GETTIME);
        m_iProc = Step.ScrollCloses;
    }

    /// <summary>
    /// The question and its tiles stay, but the count falls at once, and with it the bonus: from 12
    /// right answers it goes to 5, and the bonus from 1200 to 800. Fewer tiles come only with the
    /// next question.
    /// </summary>
    void Refuse(MG626_Kanji_task_Button button)
    {
        // From the upper rows it would reach the little scroll.
        var way = button.Object.LocalPosition.Y > 0 ? eEF_GUSHA_DIRECT.DL : eEF_GUSHA_DIRECT.UL;
        m_compGusha = eff_Gusha.Entry(m_prefabGusha, button.Object.Position + InFront, eff_Gusha.EFF_FRAME_DEF, way);
        // The step Wrong still has to ask whether the effect has ended, and releases it then.
        m_compGusha?.Set_AutoRelease(false);
        Calligraphers.Frown();
        _question.Fail();
        task_ChallengeCombo.ResetComboNum();
        Caption.Say(Tip.LooksLike);
        m_iProc = Step.Wrong;
    }

    /// <summary>
    /// The index in the drawn array is also the place, row by row: with four columns, tile 7 is in
    /// column 3 of row 1, at (225, -50).
    /// </summary>
    void LayTiles(bool fadesIn = false)
    {
        int[] tiles = _question.DrawTiles();
        var level = _question.Level;
        for (int i = 0; i < tiles.Length; i++)
            m_compButtonList.Add(
                MG626_Kanji_task_Button.Entry(m_objButtonParent, level.PlaceOf(i), level.Size, tiles[i], fadesIn));
    }

    void ShowMeaning() => m_compText.Text = KanjiTable.All[_question.Answer].Meaning;
}
