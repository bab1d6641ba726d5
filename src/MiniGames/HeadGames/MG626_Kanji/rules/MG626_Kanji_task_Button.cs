namespace Kelu.MiniGames.MG626;

/// <summary>A tile with a character. It gets a flower if it was right, and a cross if not.</summary>
sealed class MG626_Kanji_task_Button : Component
{
    const float F_TIME_FADE = 15;

    /// <summary>The stamp comes down, is pressed twice and stays.</summary>
    const float StampFrames = 34;

    // A guide is small and stands at a corner, so that the character can be seen.
    const float GuideSize = 0.8f;
    static readonly Vector3 GuidePlace = new(18, 17, 0);

    ClickPlace _click = null!;
    MG_Line? m_compYaji;
    float m_fWaitTime;
    bool _isStamping;

    /// <summary>The index of its character.</summary>
    public int m_eType { get; private set; }

    /// <summary>It has been clicked, and can't be again.</summary>
    public bool m_bIsTouch { get; private set; }

    public static MG626_Kanji_task_Button Entry(SceneObject parent, Vector3 place, float size, int kanji, bool fadesIn)
    {
        var button = Ui.Group(parent, "Kanji").At(place);
        button.LocalScale = new(size, size, 1);
        KanjiArt.BuildTile(button, KanjiTable.All[kanji].Kanji);
        if (fadesIn) Fade(button, eCELLFADE_MODE.IN);
        var click = ClickPlace.BuildBox(button, KanjiArt.TileSize);
        return button.Add(new MG626_Kanji_task_Button { m_eType = kanji, _click = click });
    }

    /// <summary>Whether it is clicked; to be asked while a question is open.</summary>
    public bool IsTouch()
    {
        if (m_bIsTouch) return false;
        var step = _click.Watch();
        if (step == ClickStep.Begun) SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        if (step != ClickStep.None) KanjiArt.Act(Object, step == ClickStep.Begun ? KanjiArt.Pressed : KanjiArt.Released);
        m_bIsTouch = step == ClickStep.Done;
        return m_bIsTouch;
    }

    public void Forget()
    {
        if (_click.IsPressed) KanjiArt.Act(Object, KanjiArt.Released);
        _click.Forget();
    }

    public void Stamp(bool isRight)
    {
        KanjiArt.Stamp(Object, isRight);
        SoundManager.playSE(SE.SE_PAN_KIJI_TATAKITSUKERU, delay: KanjiArt.StampSeconds);
        (_isStamping, m_fWaitTime) = (true, 0);
    }

    /// <summary>To be asked in every frame from the stamping on.</summary>
    public bool IsStamped()
    {
        if (_isStamping && FrameCounter.Reaches(ref m_fWaitTime, StampFrames)) _isStamping = false;
        return !_isStamping;
    }

    public void PointAt(SceneObject parent)
    {
        m_compYaji ??= MG_Line.PointAt(parent, Object.PointToWorld(GuidePlace));
        m_compYaji.CellLineScale(new(GuideSize));
    }

    public void ReleaseYaji()
    {
        m_compYaji?.Release();
        m_compYaji = null;
    }

    public void SetEndFade()
    {
        ReleaseYaji();
        Fade(Object, eCELLFADE_MODE.OUT);
    }

    static void Fade(SceneObject button, eCELLFADE_MODE mode) => task_CellFade.EntryTask_Kill(
        button, eCELLFADE_TYPE.ALPHA, mode, F_TIME_FADE, useBase: true, killObject: mode == eCELLFADE_MODE.OUT);
}
