using static Kelu.Game.Menu_Fishing_Tbl.FISH_TYPE;
using static Kelu.Game.qzSaveData;
using FISH_TYPE = Kelu.Game.Menu_Fishing_Tbl.FISH_TYPE;

namespace Kelu.Game;

/// <summary>
/// The fish book: a page of ordinary and a page of rare catches, dark where nothing was caught yet, and beside them the chosen
/// one with its record. To look at a new catch takes its mark away, in the save too.
/// </summary>
public sealed partial class task_FishingCollection : Component
{
    public enum TAB_TYPE { FISH_NORMAL, FISH_RARE, MAX }

    static readonly float EXIT_FRAME = qzSysDef.qzCHG_FPS60(10);

    /// <summary>The catches of each page, in the order in which they are shown.</summary>
    static readonly FISH_TYPE[][] LineUps =
    [
        [BURI_BLUE, BURI_PURPLE, BURI_BLACK, BURI_YELLOW, BURI_BROWN, TAI_RED, TAI_NAVY, TAI_PINK, TAI_LIGHTBLUE, TAI_YELLOWGREEN,
            NAGAGUTU, AKIKAN],
        [BLACKBUS, NISHIKIGOI, NAMAZU, KOINOBORI, TAKO, OMAR_EBI, SHIRAKANSU, TAIYAKI, AROWANA, KING_SAMON, DORADO, KAPPA, MAGURO,
            KAJIKI, MANBOU, SYATIHOKO],
    ];

    /// <summary>Gives the pictures of the catches.</summary>
    public SceneObject m_prefabFish = null!;

    public SceneObject m_prefabNew = null!;

    readonly task_SpriteButton[] m_cmpButton_Tab = new task_SpriteButton[(int)TAB_TYPE.MAX];
    readonly List<FISH_LIST> m_clsFishList = [];

    TAB_TYPE m_eTabNo;
    SceneObject m_objParent = null!, _frame = null!;
    SceneObject? m_objPage, m_objDetail;
    task_SpriteButton m_cmpButton_Close = null!;
    bool _isOpen, _isEnd;

    public static SceneObject Template => SceneObject.Template(static () =>
        Ui.Group(null, "FishBook").Add(new task_FishingCollection
        {
            m_prefabFish = Menu_Fishing_Prefab_Tbl.Template,
            m_prefabNew = task_NewDisp.Template,
        }).Object);

    /// <summary>Whether the player wants to close the book. It waits for <see cref="SetExit"/>.</summary>
    public bool m_bTouchClose { get; private set; }

    public static task_FishingCollection Entry(
        SceneObject oParent, SceneObject oPrefab, Vector3 v3Pos, Vector3 v3Rot, Vector3 v3Sca)
    {
        var book = oPrefab.Copy(oParent).At(v3Pos);
        (book.LocalAngles, book.LocalScale) = (v3Rot, v3Sca);
        return book.Get<task_FishingCollection>()!;
    }

    public bool IsTouchClose() => m_bTouchClose;

    public void SetExit()
    {
        SetButtonTouchOK(false);
        _isOpen = false;
        StartRoutine(Leave());
    }

    public void SetButtonTouchOK(bool bFlag)
    {
        m_cmpButton_Close.SetButtonTouchOn(bFlag);
        foreach (var tab in m_cmpButton_Tab) tab.SetButtonTouchOn(bFlag);
        foreach (var entry in m_clsFishList) entry.Button.SetButtonTouchOn(bFlag);
    }

    public bool IsEnd() => _isEnd;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        Build();
        StartRoutine(Appear());
    }

    protected override void OnUpdate()
    {
        // Its close button can't answer yet while it springs in, and the way out stays open.
        BackKey.IsFor(this);
        if (!_isOpen) return;
        if (m_cmpButton_Close.IsButtonTouch()) m_bTouchClose = true;
        else if (Array.FindIndex(m_cmpButton_Tab, static tab => tab.IsButtonTouch()) is >= 0 and var tab) TurnTo((TAB_TYPE)tab);
        else if (m_clsFishList.Find(static entry => entry.Button.IsButtonTouch()) is { } touched) Select(touched);
    }

    IEnumerator<Wait> Appear()
    {
        var effect = task_ModelEffect_In.Entry(m_objParent, eME_IN_MODE._001_002);
        yield return Wait.Until(effect.IsAnimEnd);
        effect.Release();
        SetButtonTouchOK(true);
        _isOpen = true;
    }

    IEnumerator<Wait> Leave()
    {
        task_CellFade.EntryTask_Kill(m_objParent, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, EXIT_FRAME, useBase: true);
        yield return FrameCounter.MoreThan(EXIT_FRAME);
        _isEnd = true;
    }

    void TurnTo(TAB_TYPE page)
    {
        if (page == m_eTabNo) return;
        m_eTabNo = page;
        ShowPage();
        SetButtonTouchOK(true);
    }

    void Select(FISH_LIST entry)
    {
        int type = (int)entry.Type;
        if (keluSaveData.GET_SAVE_FISHING_COLLECTION_OPEN(type) == OPEN_FLG.NEW)
            keluSaveData.SET_SAVE_FISHING_COLLECTION_OPEN(type, OPEN_FLG.ON);
        entry.NewMark?.Destroy();
        entry.NewMark = null;
        _frame.LocalPosition = entry.Button.Object.LocalPosition;
        ShowDetail(entry.Type);
    }

    /// <summary>A catch on the shown page.</summary>
    sealed class FISH_LIST(FISH_TYPE type, task_SpriteButton button)
    {
        public readonly FISH_TYPE Type = type;
        public readonly task_SpriteButton Button = button;
        public SceneObject? NewMark;
    }
}
