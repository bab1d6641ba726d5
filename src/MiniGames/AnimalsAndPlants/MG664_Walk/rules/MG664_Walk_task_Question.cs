/*
 * Keeps a queue of nine suits, of which the first is asked for, and times each answer. MoveOn
 * takes the first one away, adds a newly drawn suit at the far end and restarts the clock. Run
 * then slides the marks into place and, once they stand, lets the clock run until the combo
 * lapses. Ten marks are reused throughout: _marks[0] to _marks[8] are the queue, and _marks[9] is
 * the one just answered.
 */
using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG664;

/// <summary>The queue of suits that leads up to the pair, and the time that an answer takes.</summary>
sealed class MG664_Walk_task_Question : Component
{
    const int I_QUESTION_MAX = 9, I_SAME_MAX = 2;
    const float F_TIME_CHANGE = 5, F_TIME_RESET = 180, F_TIME_EXCE = 42, F_TIME_GOOD = 84, F_TIME_NICE = 126;

    static readonly Vector2[] VEC_POS_QUESTION_ARRAY =
        [new(0, 0), new(-130, -11), new(-234, -22), new(-317.2f, -33), new(-383.8f, -44), new(-450.4f, -44), new(-517, -44),
        new(-583.6f, -44), new(-650.2f, -44)];

    static readonly float[] VEC_SCA_QUESTION_ARRAY = [1.2f, 1, 0.8f, 0.6f, 0.4f, 0.4f, 0.4f, 0.4f, 0.4f];

    /// <summary>The one to be answered first. The last has been answered, and shrinks away.</summary>
    readonly List<Mark> _marks = [];

    WalkLevel _level = null!;
    Suit? m_ePrevType;
    int m_iSameCount;
    /// <summary>
    /// _moved goes from 0, just after an answer, to 1, when the marks stand in their places.
    /// </summary>
    float m_fScoreTime, _moved = 1;

    /// <summary>The clock stands, as it does until the first answer.</summary>
    bool m_bComboReset = true;

    public Suit First => _marks[0].Suit;

    /// <summary>The suit that has just been answered is the next one, too.</summary>
    public bool AsksAgain => First == _marks[^1].Suit;

    /// <summary>
    /// The bounds belong to the slower rating: 41 is EXCELLENT, 42 is GREAT, 126 is NONE. Before
    /// the first MoveOn the time is 0.
    /// </summary>
    public GAME_HOUSE_GOOD_DISP_KIND Rating => m_fScoreTime switch
    {
        < F_TIME_EXCE => EXCELLENT,
        < F_TIME_GOOD => GREAT,
        < F_TIME_NICE => NICE,
        _ => NONE,
    };

    public static MG664_Walk_task_Question Entry(SceneObject parent, Vector3 place, WalkLevel level)
    {
        var question = Ui.Group(parent, "Question", place.X, place.Y, place.Z)
            .Add(new MG664_Walk_task_Question { _level = level });
        question.Build();
        return question;
    }

    public static void LoadSounds() => SoundManager.loadSE(SE.SE_HOTDOG_TE_UGOKASU);

    public void Run()
    {
        if (_moved < 1)
        {
            _moved = MathF.Min(_moved + qzSysDef.qzCOUNT_UP() / F_TIME_CHANGE, 1);
            Place();
        }
        else if (!m_bComboReset && (m_fScoreTime += qzSysDef.qzCOUNT_UP()) > F_TIME_RESET)
        {
            m_bComboReset = true;
            // The combo has to be read before it is reset, or the tip would never be given.
            if (task_ChallengeCombo.GetNowCombo() > 0) Caption.Say(Tip.Faster);
            task_ChallengeCombo.ResetComboNum();
        }
    }

    /// <summary>
    /// Leaves m_fScoreTime as it is, so Rating still holds; MoveOn starts the clock again.
    /// </summary>
    public void StopClock() => m_bComboReset = true;

    /// <summary>The first has been answered: the others come nearer, and another one joins them.</summary>
    public void MoveOn()
    {
        SoundManager.playSEone(SE.SE_HOTDOG_TE_UGOKASU);
        (m_fScoreTime, m_bComboReset, _moved) = (0, false, 0);
        // From m0 to m8 and x the order becomes m1 to m8, x, m0: the mark that had shrunk away
        // comes back as the newcomer with a new suit, and the one just answered takes its place at
        // the end.
        var last = _marks[^1];
        _marks.RemoveAt(_marks.Count - 1);
        _marks.Add(_marks[0]);
        _marks.RemoveAt(0);
        _marks.Insert(I_QUESTION_MAX - 1, last);
        Draw(last);
        Place();
    }

    void Build()
    {
        var frame = Ui.Group(Object, "Frame");
        Ui.Image(frame, SuitArt.Frame);
        frame.Animate(Clip.Loop("Breathe", 1.2f).Scale("", 1, 1.07f, 1));
        for (int i = 0; i <= I_QUESTION_MAX; i++) _marks.Add(new(Ui.Image(Object, SuitArt.Mark(default), name: "Question")));
        // The tenth mark gets no suit drawn. Place gives it the size 1.2 * (1 - 1) = 0, so it
        // stays unseen until MoveOn brings it in.
        for (int i = 0; i < I_QUESTION_MAX; i++) Draw(_marks[i]);
        Place();
    }

    void Place()
    {
        for (int i = 0; i < I_QUESTION_MAX; i++)
        {
            // Each mark comes from the place behind its own; the ninth has none behind it and
            // stands still. Halfway, the first mark is at x = -65 with size 1.1.
            int before = Math.Min(i + 1, I_QUESTION_MAX - 1);
            Put(_marks[i],
                Vector2.Lerp(VEC_POS_QUESTION_ARRAY[before], VEC_POS_QUESTION_ARRAY[i], _moved),
                float.Lerp(VEC_SCA_QUESTION_ARRAY[before], VEC_SCA_QUESTION_ARRAY[i], _moved));
        }
        Put(_marks[I_QUESTION_MAX], VEC_POS_QUESTION_ARRAY[0], VEC_SCA_QUESTION_ARRAY[0] * (1 - _moved));
    }

    static void Put(Mark mark, Vector2 place, float size)
    {
        mark.Looks.Object.LocalPosition = new(place, 0);
        mark.Looks.Object.LocalScale = new(size, size, 1);
    }

    void Draw(Mark mark)
    {
        mark.Suit = DrawSuit();
        mark.Looks.Sprite = SuitArt.Mark(mark.Suit);
    }

    /// <summary>At most three times in a row the same.</summary>
    Suit DrawSuit()
    {
        int drawn = qzRand.qzGetRand(Enum.GetValues<Suit>().Length);
        // A suit that the level does not have yet becomes a heart. At level 1, with two suits,
        // both 2 and 3 turn into hearts, so hearts come more often early on.
        var suit = drawn < _level.Suits ? (Suit)drawn : Suit.Heart;
        m_iSameCount = suit == m_ePrevType ? m_iSameCount + 1 : 0;
        // The count is 0 for the first of a run, so 2 means three alike. A fourth is swapped for
        // Spade or Heart, which every level has, and begins a new run.
        if (m_iSameCount > I_SAME_MAX)
        {
            suit = suit == Suit.Heart ? Suit.Spade : Suit.Heart;
            m_iSameCount = 0;
        }
        m_ePrevType = suit;
        return suit;
    }

    sealed class Mark(SpriteRenderer looks)
    {
        public SpriteRenderer Looks => looks;

        public Suit Suit { get; set; }
    }
}
