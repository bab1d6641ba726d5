using static Kelu.Game.qzAnchor.Side;

namespace Kelu.Game;

/// <summary>
/// A developers' scene that shows one page at a time. Buttons or the arrow keys leaf through them, and Escape leads back to the
/// debug menu. It opens again on the page that was seen last.
/// </summary>
abstract class DebugViewer : Component
{
    const float Margin = 42, TitleWidth = 640;

    /// <summary>By scene.</summary>
    static readonly Dictionary<string, int> s_lastPages = [];

    task_SpriteButton _back = null!, _previous = null!, _next = null!;
    qzFontText _title = null!;
    SceneObject? _content;
    bool _isLeaving;

    protected abstract int PageCount { get; }

    protected int Page { get; private set; }

    /// <summary>Builds a page under an empty object, and answers its title.</summary>
    protected abstract string Show(SceneObject content);

    protected virtual void Hide()
    {
    }

    /// <summary>Closes the curtain, and then leaves the scene.</summary>
    protected void LeaveFor(MENUCHOICE_MODE target)
    {
        if (_isLeaving) return;
        _isLeaving = true;
        StartRoutine(Leave(target));
    }

    protected override void OnStarted()
    {
        _back = Buttons.Round(Corner(TopLeft), Symbol.Back, Margin, -Margin, 60, Slabs.Violet).Ready();
        _back.SetEscKeyOn(true);
        _title = Texts.On(Corner(Top), "", Slabs.Title, 26, 0, -Margin, TitleWidth);
        if (PageCount > 1)
        {
            _previous = Buttons.Round(Corner(BottomLeft), Symbol.Back, Margin, Margin, 60, name: "Previous").Ready();
            _next = Buttons.Round(Corner(BottomRight), Symbol.Next, -Margin, Margin, 60).Ready();
        }
        Open(s_lastPages.GetValueOrDefault(Scenes.Current));
        _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.OPEN);
    }

    protected override void OnUpdate()
    {
        if (_isLeaving) return;
        if (_back.IsButtonTouch()) LeaveFor(MENUCHOICE_MODE.DEBUGMENU);
        else if (_next == null) return;
        else if (_next.IsButtonTouch() || Input.WasPressed(Key.Right)) Open(Page + 1);
        else if (_previous.IsButtonTouch() || Input.WasPressed(Key.Left)) Open(Page - 1);
    }

    SceneObject Corner(qzAnchor.Side side) => DebugLayer.Corner(side, Object);

    void Open(int page)
    {
        if (_content != null)
        {
            Hide();
            _content.Destroy();
        }
        s_lastPages[Scenes.Current] = Page = (page + PageCount) % PageCount;
        _content = Ui.Group(Object, "Content");
        _title.SetText(Show(_content));
    }

    static IEnumerator<Wait> Leave(MENUCHOICE_MODE target)
    {
        yield return Curtains.Close();
        _MenuSystem.SetMenuChoiceMode(_MenuSystem.GET_MENU_CHOICE_MODE(), target);
    }
}
