using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>
/// A board on which the player picks friends of the social network, who then get a letter. Whoever isn't logged in is asked to do
/// that first. The player may close the board at any time.
/// </summary>
public abstract partial class FriendBoard : Component
{
    protected const float Width = 640, Height = 572;

    static readonly Vector3 VEC_OFF_MAIN = new(0, 0, -5);
    static readonly float FRAME_ANIM = qzSysDef.qzCHG_FPS60(10);

    FriendPicker _friends = null!;
    task_SpriteButton? _close;
    task_SpriteButton _send = null!, _logOut = null!;

    /// <summary>The player has closed the board, or has nothing left to do there.</summary>
    bool m_bEnd;

    Routine? _visit;

    /// <summary>Where the board's owner wants it.</summary>
    protected Vector3 Place { get; set; }

    protected abstract eKELU_TEXT Title { get; }

    /// <summary>What the button says that sends the letters.</summary>
    protected abstract eKELU_TEXT Action { get; }

    public bool IsEnd() => _visit is { IsDone: true };

    public void Release() => Object.Destroy();

    protected override void OnStarted() => _visit = StartRoutine(Visit());

    protected override void OnUpdate() => m_bEnd |= _close != null && _close.IsButtonTouch();

    protected Wait Run(IEnumerator<Wait> steps) => Wait.For(StartRoutine(steps));

    protected virtual IEnumerator<Wait> Visit()
    {
        var dark = keluFunc_Menu.EntryKelu_BlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard(), Object, new(0, 0, Place.Z), eL_2D_COM);
        yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        if (!keluFacebook.FB_IsLogin()) yield return Run(LogIn());
        if (keluFacebook.FB_IsLogin() && !m_bEnd) yield return Run(PickFriends());
        keluFunc_Menu.CloseKelu_BlackBoard(dark);
        yield return FrameCounter.Frames(Math.Max(FRAME_ANIM, keluFunc_Menu.FRAME_BLACK_ANIM));
    }

    /// <summary>Puts the friends on the board, and whatever else lies there.</summary>
    protected abstract FriendPicker Furnish(SceneObject board);

    /// <summary>Once the friends are there.</summary>
    protected virtual IEnumerator<Wait> BeforeChoice()
    {
        yield break;
    }

    /// <summary>Once the letters have gone out.</summary>
    protected abstract void NoteLetters();

    /// <summary>The icon shows from before the steps begin until they have ended.</summary>
    protected IEnumerator<Wait> ShowLoading(IEnumerator<Wait> steps)
    {
        var loading = task_Loading.EntryLoading(null, Object);
        yield return Wait.Until(loading.IsEnd);
        yield return Run(steps);
        loading.SetFadeOut();
        yield return Wait.Until(loading.IsEnd);
        loading.Release();
    }

    IEnumerator<Wait> PickFriends()
    {
        var board = Build();
        yield return Run(Appear(board));
        _close!.SetButtonTouchOn(true);
        yield return Run(ShowLoading(_friends.Load(() => m_bEnd)));
        if (!m_bEnd) yield return Run(BeforeChoice());
        while (!m_bEnd)
        {
            SetTouchOn(true);
            yield return Wait.Until(IsAsked);
            SetTouchOn(false);
            if (_send.IsButtonTouch()) yield return Run(SendLetters());
            else if (_logOut.IsButtonTouch()) yield return Run(LogOut());
        }

        SetTouchOn(false);
        SoundManager.playSE(SE.MENU_WIPE_OUT);
        board.Pop(eCELLFADE_MODE.OUT, FRAME_ANIM);
    }

    SceneObject Build()
    {
        var board = Ui.Group(Object, "Main").At(Place + VEC_OFF_MAIN);
        Ui.Board(board, Width, Height, keluTextTable.Get(Title), band: Slabs.Low);
        _friends = Furnish(board);
        _send = Buttons.Pill(board, "Send", Action, 0, -240, 216, 60, Slabs.Good).Staying();
        _send.SetButtonTouchOn_Col(false);
        _logOut = Buttons.Pill(board, "LogOut", keluFacebook.FB_GetText_Login(false), -216, -240, 168, 46, Slabs.Low).Staying();
        _close = Buttons.Close(board, 300, 285, 62).Staying();
        return board;
    }

    IEnumerator<Wait> Appear(SceneObject board)
    {
        SoundManager.playSE(SE.MENU_WIPE_IN);
        var entrance = task_ModelEffect_In.EntrySingle(board, eME_IN_MODE._001_002, Object);
        entrance.SetSpeedPer(0.7f);
        yield return Wait.Until(entrance.Finish);
        foreach (var button in (task_SpriteButton[])[_close!, _send, _logOut]) button.SetButtonAnimIn();
    }

    /// <summary>Whether the player wants something. While nobody is ticked, there are no letters to send.</summary>
    bool IsAsked()
    {
        _send.SetButtonTouchOn_Col(_friends.ChosenCount > 0);
        return m_bEnd || _send.IsButtonTouch() || _logOut.IsButtonTouch();
    }

    protected void SetTouchOn(bool on)
    {
        _friends.SetTouchOn(on);
        _close!.SetButtonTouchOn(on);
        _logOut.SetButtonTouchOn(on);
        _send.SetButtonTouchOn(on && _friends.ChosenCount > 0);
    }

    IEnumerator<Wait> SendLetters()
    {
        yield return Run(ShowLoading(Send()));
        if (!keluFacebook.FB_IsError())
        {
            yield return Run(PostLetters());
            m_bEnd = true;
        }
        // Everybody stays ticked, for another try.
        else if (!keluFacebook.FB_IsLetterCancelled())
            yield return Run(keluFacebook.ShowOutcome(Object, isLoggedIn: true, isError: true));

        IEnumerator<Wait> Send()
        {
            yield return Run(_friends.Send());
            // The letters are out, and must not be forgotten with the program.
            if (!keluFacebook.FB_IsError()) NoteLetters();
        }
    }

    /// <summary>For each friend who gets a letter, one flies off.</summary>
    IEnumerator<Wait> PostLetters()
    {
        const float FlightSeconds = 0.8f, TurnSeconds = 0.09f, Reach = 260;
        SoundManager.playSE(SE.SHOP_JINGLE_SOSO);
        int count = _friends.ChosenCount;
        for (int i = 0; i < count; i++)
        {
            var letter = Ui.Picture(_send.Object.Parent!, "love_letter", 96).Object.At(_send.Object.LocalPosition.WithZ(-8));
            Tween.MoveToLocal(letter, new(Reach * (2 * (i + 0.5f) / count - 1), 420), FlightSeconds, Ease.InSine)
                .Then(() => letter.Destroy());
            yield return Wait.Seconds(TurnSeconds);
        }

        yield return Wait.Seconds(FlightSeconds);
    }
}
