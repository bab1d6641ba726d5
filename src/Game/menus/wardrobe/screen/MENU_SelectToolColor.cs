using static Kelu.Game._MenuSystem;
using static Kelu.Game.eKELUCOMMENT;
using Level = Kelu.Game.MENU_SelectToolColor_OneKindData;

namespace Kelu.Game;

/// <summary>
/// The wardrobe. The player walks down a tree of kinds, whose way so far the menu system remembers, and at its end chooses
/// colours. What is chosen is kept at once; leaving writes the save.
/// </summary>
public sealed partial class MENU_SelectToolColor : Component
{
    public const string SceneName = "Menu_SelectToolColor";

    const float BUTTON_IN_CNT = 10, BUTTON_OUT_CNT = 2;
    const float KELU_MESSAGE_X = -254, KELU_MESSAGE_Y = -215;

    public SceneObject p_TitleTagData = null!, p_BoardBaseObj = null!, p_TabletObj = null!;
    public task_SpriteButton BatuButton = null!;
    public task_SpriteButton PresentButton = null!, ItemStoreButton = null!;
    public qzMenu_Root m_cmpLinkedMenuRoot = null!;

    readonly List<task_SpriteButton> _kinds = [];
    Level _root = null!;
    task_ColorChangeOne? s_ColorChangeTask;
    KeluMessageEx? m_clsKeluMessage;

    /// <summary>The icons that were chosen on the way, the first on the top level. The last one may be an item.</summary>
    static List<int> Path => GET_SELET_TOOL_COLOR_SELICT_KIND_LIST();

    protected override void OnStarted()
    {
        _root = WardrobeTree.Template;
        MENU_SelectToolColor_Tbl.SetCol_Tablet(p_TabletObj);
        keluKitchen.SetActive_Table(false);
        // The dressing room's own floor lies on it.
        keluKitchen.SetActive_Parts(PARTS_KITCHEN._FLOOR, false);
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_DESIGN);
        // The store and the book lead here, too.
        keluSaveData.SET_TOPMENU_BUTTON_BIT(keluSaveData.TUTORIAL_SAVE_INDEX.DESIGN);
        RestoreWay();
        StartRoutine(Run());
    }

    /// <summary>The level on which the so-many-th icon of the way was chosen.</summary>
    Level LevelAt(int depth) => Path.Take(depth).Aggregate(_root, static (level, icon) => level.GetCallKindData(icon)!);

    bool LeadsToItem() => Path.Count > 0 && LevelAt(Path.Count - 1).CheckButtonColorChange(Path[^1]);

    void RestoreWay()
    {
        for (int depth = 0; depth < Path.Count; depth++) AddToTrail(depth);
        m_cmpLinkedMenuRoot.Set_ButtonAnimIn();
        if (!ComesFromStore)
        {
            PresentButton.SetButtonAnimIn();
            ItemStoreButton.SetButtonAnimIn();
        }
        BuildSeasonButtons();
        if (LeadsToItem()) OpenPanel().SetStop();
        else BuildKinds();
        ShowDepth();
    }

    /// <summary>The seasons belong to the top level. Below it the back key leads one level up.</summary>
    void ShowDepth()
    {
        bool isTop = Path.Count == 0;
        Show(BatuButton, !isTop);
        foreach (var button in _seasons) Show(button, isTop);
        if (_seasonTray != null) _seasonTray.Active = isTop;

        static void Show(task_SpriteButton button, bool on)
        {
            if (on) button.SetButtonAnimIn();
            else button.SetButtonAnimOut();
        }
    }

    IEnumerator<Wait> Run()
    {
        yield return Curtains.Open();
        task_TitleTag.SetInit(p_TitleTagData, Object, MENUCHOICE_MODE.TOOL_COLOR_CHANGE);
        Say(s_ColorChangeTask is { OffersColors: true } ? MESS_KELU_U310 : MESS_KELU_U040);
        SetTouch(true);

        var next = MENUCHOICE_MODE.NONE;
        while (next == MENUCHOICE_MODE.NONE)
        {
            yield return Wait.Frame;
            next = WayOut();
            if (next == MENUCHOICE_MODE.NONE && React() is { } act) yield return Wait.For(StartRoutine(act));
        }
        yield return Wait.For(StartRoutine(Leave(next)));
    }

    /// <summary>What the player has asked for since the last frame, if it takes time.</summary>
    IEnumerator<Wait>? React()
    {
        if (TouchedTrail() is >= 0 and var depth) return GoBackTo(depth);
        if (s_ColorChangeTask != null) return WatchPanel(s_ColorChangeTask);
        if (BatuButton.IsButtonTouch()) return GoBackTo(Path.Count - 1);
        if (TouchedSeason() is { } season) return Change(season);
        int icon = _kinds.FindIndex(static button => button.IsButtonTouch());
        return icon < 0 ? null : Choose(icon);
    }

    IEnumerator<Wait>? Choose(int icon)
    {
        var level = LevelAt(Path.Count);
        if (level.GetCallKindData(icon) == null && !level.CheckButtonColorChange(icon))
        {
            TakeOrnamentOff();
            return null;
        }
        return Descend(icon);
    }

    static void TakeOrnamentOff()
    {
        keluUseItem.SetKeluIshouAcce(eKELU_SAVE_USE_ITEM_ACCE_CATEGORY._KAMIKAZARI, keluUseItem.USE_ITEM_NO_EQUIP, 0);
        MENU_SelectToolColor_Common.ResetDispData(null);
    }

    IEnumerator<Wait> Descend(int icon)
    {
        SetTouch(false);
        ADD_SELET_TOOL_COLOR_SELICT_KIND_NO(icon);
        AddToTrail(Path.Count - 1);
        ShowDepth();
        bool isItem = LeadsToItem();
        if (isItem) m_clsKeluMessage?.Close();
        var gone = LetKindsGo(isItem ? BUTTON_OUT_CNT : BUTTON_IN_CNT);
        if (!isItem) ReadyKinds();
        yield return gone;
        if (isItem)
        {
            var panel = OpenPanel();
            Say(panel.OffersColors ? MESS_KELU_U310 : MESS_KELU_U040);
            yield return Wait.Until(() => !panel.CheckNowAnim());
        }
        else yield return GrowKinds();
        SetTouch(true);
    }

    /// <summary>Back to the level on which an icon of the trail was chosen.</summary>
    IEnumerator<Wait> GoBackTo(int depth)
    {
        SetTouch(false);
        if (s_ColorChangeTask is { } panel)
        {
            panel.SetReset();
            panel.SetOut();
            m_clsKeluMessage?.Close();
            yield return Wait.Until(panel.CheckEnd);
            panel.Release();
            s_ColorChangeTask = null;
            Say(MESS_KELU_U040);
        }
        else yield return LetKindsGo(BUTTON_OUT_CNT);
        while (Path.Count > depth)
        {
            REMOVE_SELET_TOOL_COLOR_SELICT_KIND_LAST_NO();
            RemoveFromTrail();
        }
        MarkSeason();
        ShowDepth();
        BuildKinds();
        yield return GrowKinds();
        SetTouch(true);
    }

    void Say(eKELUCOMMENT comment)
    {
        m_clsKeluMessage = KeluMessageEx.SetKeluMessageEx(m_clsKeluMessage, Object, comment, KELU_MESSAGE_X, KELU_MESSAGE_Y);
        m_clsKeluMessage.useBackBelowKelu();
        m_clsKeluMessage.SetNoClosed();
    }

    void SetTouch(bool on)
    {
        task_SpriteButton?[] buttons = [.. _kinds, .. _trail, .. _seasons, BatuButton, PresentButton, ItemStoreButton];
        foreach (var button in buttons) button?.SetButtonTouchOn(on);
        m_cmpLinkedMenuRoot.SetButtonTouch(on);
        if (on) s_ColorChangeTask?.SetRestart();
        else s_ColorChangeTask?.SetStop();
    }
}
