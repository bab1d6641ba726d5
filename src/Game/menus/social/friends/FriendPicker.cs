namespace Kelu.Game;

/// <summary>The friends on a <see cref="FriendBoard"/>: who there are, how many may get a letter, and what it says.</summary>
public abstract class FriendPicker : Component
{
    /// <summary>For letters that need not be counted.</summary>
    protected const int NoLimit = int.MaxValue;

    static readonly Vector3 CountPlace = new(262, -242, -1);

    qzFontText? m_compFontText_Page;
    int _shownCount = -1;

    public int ChosenCount => List.Chosen.Count;

    protected FriendList List { get; private set; } = null!;

    /// <summary>How many letters there may be in all.</summary>
    protected abstract int Most { get; }

    /// <summary>Those that were sent earlier and still count.</summary>
    protected abstract int Earlier { get; }

    /// <summary>Fetches the friends, unless the player has meanwhile given up.</summary>
    public abstract IEnumerator<Wait> Load(Func<bool> isGivenUp);

    /// <summary>Writes to everybody who is ticked. Whether that has failed, the network tells.</summary>
    public IEnumerator<Wait> Send()
    {
        Write([.. List.Chosen]);
        yield return Wait.Until(static () => !keluFacebook.FB_IsFbProcessRun());
    }

    public virtual void SetTouchOn(bool on) => List.SetTouchOn(on);

    protected abstract void Write(IReadOnlyList<string> friends);

    protected virtual bool CanChoose(qzFriendData friend) => Earlier + ChosenCount < Most;

    /// <summary>Says why, should there be nobody.</summary>
    protected void Explain() =>
        List.Hint = keluTextTable.Get(keluFacebook.FB_IsError() ? eKELU_TEXT.FB_CONNECT_ERROR : eKELU_TEXT.FB_NOBODY);

    protected virtual void Build(float listY)
    {
        List = FriendList.Build(Object, listY);
        List.CanChoose = CanChoose;
        if (Most == NoLimit) return;
        m_compFontText_Page = FontTextTemplates.Build(Object, "", FONTTEXT_COLOR.W_PINK, size: 30, width: 84);
        m_compFontText_Page.SetPosition(CountPlace);
        Ui.Picture(Object, "love_letter", 40, CountPlace.X - 62, CountPlace.Y);
    }

    protected override void OnUpdate()
    {
        if (m_compFontText_Page == null || _shownCount == Earlier + ChosenCount) return;
        _shownCount = Earlier + ChosenCount;
        m_compFontText_Page.SetText($"{_shownCount}/{Most}");
    }
}
