namespace Kelu.MiniGames.MG611;

/// <summary>
/// The tray on which the letters of a word lie scattered. A letter that is held glides after the pointer from slot to slot; when
/// it is let go, the tray is read. Its game runs it frame by frame, so that it rests in pauses.
/// </summary>
sealed class MG611_Vocablary_Panel : Component
{
    public const float BUTTON_SIZE = 125;

    const float WORD_MOVE_FRAME = 6.5f;

    const int None = -1;

    /// <summary>How far a held letter leans towards the pointer, which the slots follow only in steps.</summary>
    const float Leaning = 16;

    static readonly Vector3 PANEL_POS = new(0, -95, -1), PANEL_SCA = new(0.85f, 0.85f, 1), WORD_POS_FIX = new(0, 0, -1);

    readonly List<SceneObject> m_oWord = [];
    readonly SceneObject[] _lights = new SceneObject[Slots.Count];

    /// <summary>The rest of the way of the held letter.</summary>
    readonly Queue<int> m_nRoot = new();

    string m_strAnswer = "";
    task_ModelCircleJump? m_tkMove;
    int _held = None, _leftAt;

    /// <summary>The present press has had its chance to pick up a letter. One that comes early keeps it.</summary>
    bool _isPressUsed;

    bool _isLetGo;
    Vector2 _pointer;

    /// <summary>The slot of each letter.</summary>
    public int[] m_nWordPosNo { get; private set; } = [];

    /// <summary>What the tray spelled when a letter was last let go; empty if the letters don't stand side by side.</summary>
    public string m_strNow { get; private set; } = "";

    public bool isTouch => _held != None;

    /// <summary>Other letters are in the way of the held one.</summary>
    public bool IsBlocked { get; private set; }

    public static MG611_Vocablary_Panel Entry(SceneObject parent)
    {
        var tray = Ui.Group(parent, "Panel").At(PANEL_POS);
        tray.LocalScale = PANEL_SCA;
        TrayArt.AddTray(tray);
        var panel = tray.Add<MG611_Vocablary_Panel>();
        for (int slot = 0; slot < Slots.Count; slot++) panel._lights[slot] = TrayArt.AddLight(tray, PlaceOf(slot)).Hidden();
        return panel;
    }

    public Vector3 WorldPlaceOf(int slot) => Object.PointToWorld(PlaceOf(slot) + WORD_POS_FIX);

    /// <summary>The middle of the finished row.</summary>
    public Vector3 GetAnswerPos() => Object.PointToWorld((PlaceOf(m_nWordPosNo.Min()) + PlaceOf(m_nWordPosNo.Max())) / 2);

    /// <summary>Scatters the letters of a word, but never as they should be.</summary>
    public void SetInit(string answer)
    {
        m_oWord.ForEach(static letter => letter.Destroy());
        m_oWord.Clear();
        (m_strAnswer, m_strNow, m_nWordPosNo) = (answer, "", new int[answer.Length]);
        do
        {
            var free = Enumerable.Range(0, Slots.Count).ToList();
            for (int i = 0; i < answer.Length; i++)
            {
                int drawn = qzRand.qzGetRand(free.Count);
                m_nWordPosNo[i] = free[drawn];
                free.RemoveAt(drawn);
            }
        } while (Slots.Read(answer, m_nWordPosNo) == answer);
        for (int i = 0; i < answer.Length; i++)
        {
            var letter = Ui.Group(Object, $"{answer[i]}").At(PlaceOf(m_nWordPosNo[i]) + WORD_POS_FIX);
            LetterArt.Build(letter, answer[i]);
            m_oWord.Add(letter);
        }
    }

    /// <summary>The slots of the finished word light up, and its letters hop.</summary>
    public void Celebrate()
    {
        foreach (int slot in m_nWordPosNo) _lights[slot].Active = true;
        foreach (var letter in m_oWord) LetterArt.Act(letter, LetterArt.Hops);
    }

    public void SetAlphaOut()
    {
        foreach (var light in _lights) light.Active = false;
        foreach (var letter in m_oWord) LetterArt.Act(letter, LetterArt.Leaves);
    }

    /// <summary>Every frame in which letters may be moved.</summary>
    public void Run()
    {
        (m_strNow, IsBlocked) = ("", false);
        WatchPointer();
        if (m_tkMove != null) Glide();
        else if (_held == None) PickUp();
        // A letter that is let go in haste still glides to where the pointer was.
        else if (!Follow() && _isLetGo) LetGo();
        if (_held != None) Lean();
    }

    static Vector3 PlaceOf(int slot) => new(
        BUTTON_SIZE * (slot % Slots.VARIABLE_X - (Slots.VARIABLE_X - 1) / 2f),
        BUTTON_SIZE * ((Slots.VARIABLE_Y - 1) / 2f - slot / Slots.VARIABLE_X), 0);

    void WatchPointer()
    {
        if (!qzInput.IsTpDat()) (_isPressUsed, _isLetGo) = (false, true);
        else if (!_isLetGo || _held == None) _pointer = Object.PointFromWorld(
            MGMaker.GetTouchWorldPos(qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM)!, Object.Position.Z)).XY;
    }

    void PickUp()
    {
        if (_isPressUsed || !qzInput.IsTpDat()) return;
        (_isPressUsed, _isLetGo) = (true, false);
        if (SlotAt(_pointer) is not { } slot || Array.IndexOf(m_nWordPosNo, slot) is not (>= 0 and var letter)) return;
        _held = letter;
        _leftAt = slot;
        _lights[slot].Active = true;
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        LetterArt.Act(m_oWord[letter], LetterArt.Lifts);
    }

    /// <returns>Whether the letter sets out.</returns>
    bool Follow()
    {
        int from = m_nWordPosNo[_held], taken = 0, corner = None;
        foreach (int place in m_nWordPosNo) taken |= 1 << place;
        int goal = SlotAt(_pointer) ?? NearestFree(_pointer, taken & ~(1 << from));
        if (goal == from) return false;
        int to = CanReach(goal) ? goal : FurthestOnTheWay();
        IsBlocked = to == from;
        if (IsBlocked) return false;
        if (corner != to) m_nRoot.Enqueue(corner);
        m_nRoot.Enqueue(to);
        GlideOn();
        return true;

        bool CanReach(int slot) => (taken & (1 << slot)) == 0 && Slots.HasRoot(from, slot, taken, out corner);

        // A quick drag against another letter gets as far as a slow one.
        int FurthestOnTheWay()
        {
            for (float share = 0.9f; share > 0; share -= 0.1f)
                if (SlotAt(Vector2.Lerp(PlaceOf(from).XY, _pointer, share)) is { } slot && CanReach(slot)) return slot;
            return from;
        }
    }

    void GlideOn()
    {
        int next = m_nRoot.Dequeue();
        _lights[m_nWordPosNo[_held]].Active = false;
        _lights[next].Active = true;
        m_nWordPosNo[_held] = next;
        SoundManager.playSEone(SE.SE_KIJI_NOBASU);
        m_tkMove = task_ModelCircleJump.Entry(m_oWord[_held], PlaceOf(next) + WORD_POS_FIX, 0, WORD_MOVE_FRAME);
    }

    void Glide()
    {
        if (!m_tkMove!.Finish()) return;
        m_tkMove = null;
        if (m_nRoot.Count > 0) GlideOn();
    }

    void LetGo()
    {
        var letter = m_oWord[_held];
        LetterArt.Lean(letter, Vector2.Zero);
        LetterArt.Act(letter, LetterArt.Lands);
        if (m_nWordPosNo[_held] != _leftAt) SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
        _lights[m_nWordPosNo[_held]].Active = false;
        _held = None;
        m_strNow = Slots.Read(m_strAnswer, m_nWordPosNo);
    }

    void Lean()
    {
        var way = _pointer - m_oWord[_held].LocalPosition.XY;
        float length = way.Length();
        LetterArt.Lean(m_oWord[_held], length < 1 ? Vector2.Zero : way * (Leaning / MathF.Max(length, BUTTON_SIZE)));
    }

    static int? SlotAt(Vector2 point)
    {
        float column = point.X / BUTTON_SIZE + Slots.VARIABLE_X / 2f, row = Slots.VARIABLE_Y / 2f - point.Y / BUTTON_SIZE;
        return column is >= 0 and < Slots.VARIABLE_X && row is >= 0 and < Slots.VARIABLE_Y
            ? (int)row * Slots.VARIABLE_X + (int)column
            : null;
    }

    static int NearestFree(Vector2 point, int taken) => Enumerable.Range(0, Slots.Count)
        .Where(slot => (taken & (1 << slot)) == 0).MinBy(slot => Vector2.Distance(PlaceOf(slot).XY, point));
}
