using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>
/// The board on which the player invites friends of the social network to the game, after a log-in. It shows what that earns, and
/// hands it out once invited friends play. The player may close it at any time.
/// </summary>
public sealed partial class task_FBFriendInvites : Component
{
    const float Width = 640, Height = 572;

    static readonly Vector3 VEC_OFF_MAIN = new(0, 0, -5);
    static readonly float FRAME_ANIM = qzSysDef.qzCHG_FPS60(10);

    SceneObject m_objMain = null!;
    task_FBFriendInvites_Com m_compFBFriendInvites_Com = null!;
    task_SpriteButton? _close;
    task_SpriteButton _invite = null!, _logOut = null!;
    Vector3 m_vec3Pos_Base;
    bool m_bFriendListOff, m_bPresentNewsDispOff, _onlyGivesRecipe;

    /// <summary>The player has closed the board, or has nothing left to do there.</summary>
    bool m_bEnd;

    Routine? _visit;

    /// <summary>Null without a social network, and then nothing offers this board.</summary>
    public static SceneObject? Template => qzFB.HasNetwork
        ? SceneObject.Template(static () => Ui.Group(null, nameof(task_FBFriendInvites)).Add<task_FBFriendInvites>().Object)
        : null;

    public static task_FBFriendInvites EntryFBFriendInvites(SceneObject template, SceneObject objOya, Vector3 vec3Pos)
    {
        var board = Placing.Copy<task_FBFriendInvites>(template, objOya);
        board.m_vec3Pos_Base = vec3Pos;
        return board;
    }

    /// <summary>Shows no board: only hands out a recipe if one is due.</summary>
    public static task_FBFriendInvites EntryFBFriendInvites_RecipeGet(SceneObject template, SceneObject objOya, Vector3 vec3Pos)
    {
        var board = EntryFBFriendInvites(template, objOya, vec3Pos);
        board._onlyGivesRecipe = true;
        return board;
    }

    public void SetFriendListOff() => m_bFriendListOff = true;

    /// <summary>The player has already seen what a log-in brings.</summary>
    public void SetPresentNewsDispOff() => m_bPresentNewsDispOff = true;

    public bool IsEnd() => _visit is { IsDone: true };

    public void Release() => Object.Destroy();

    protected override void OnStarted() => _visit = StartRoutine(_onlyGivesRecipe ? GiveOneRecipe() : Visit());

    protected override void OnUpdate() => m_bEnd |= _close != null && _close.IsButtonTouch();

    Wait Run(IEnumerator<Wait> steps) => Wait.For(StartRoutine(steps));

    IEnumerator<Wait> Visit()
    {
        var dark = keluFunc_Menu.EntryKelu_BlackBoard(
            keluFunc_Menu.ReadKelu_WhiteBoard(), Object, new(0, 0, m_vec3Pos_Base.Z), eL_2D_COM);
        yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        if (keluFacebook.FB_IsLogin()) yield return Run(InviteFriends());
        else yield return Run(LogIn());
        keluFunc_Menu.CloseKelu_BlackBoard(dark);
        yield return FrameCounter.Frames(Math.Max(FRAME_ANIM, keluFunc_Menu.FRAME_BLACK_ANIM));
    }

    IEnumerator<Wait> InviteFriends()
    {
        Build();
        yield return Run(Appear());
        _close!.SetButtonTouchOn(true);
        yield return Run(ShowLoading(m_compFBFriendInvites_Com.Load(() => m_bEnd)));
        ShowFriendsWhoPlay();
        if (Is_FB_RecipeGetTiming() && !m_bEnd) yield return Run(GiveRecipes());
        while (!m_bEnd)
        {
            SetTouchOn(true);
            yield return Wait.Until(IsAsked);
            SetTouchOn(false);
            if (_invite.IsButtonTouch()) yield return Run(SendInvitations());
            else if (_logOut.IsButtonTouch()) yield return Run(LogOut());
        }

        SoundManager.playSE(SE.MENU_WIPE_OUT);
        m_objMain.Pop(eCELLFADE_MODE.OUT, FRAME_ANIM);
    }

    /// <summary>Whether the player wants something. While nobody is ticked, there are no invitations to send.</summary>
    bool IsAsked()
    {
        _invite.SetButtonTouchOn_Col(m_compFBFriendInvites_Com.ChosenCount > 0);
        return m_bEnd || _invite.IsButtonTouch() || _logOut.IsButtonTouch();
    }

    void SetTouchOn(bool on)
    {
        m_compFBFriendInvites_Com.SetTouchOn(on);
        _close!.SetButtonTouchOn(on);
        _logOut.SetButtonTouchOn(on);
        _invite.SetButtonTouchOn(on && m_compFBFriendInvites_Com.ChosenCount > 0);
    }

    void Build()
    {
        m_objMain = Ui.Group(Object, "Main").At(m_vec3Pos_Base + VEC_OFF_MAIN);
        Ui.Board(m_objMain, Width, Height, keluTextTable.Get(eKELU_TEXT.FB_INVITE_FRIENDS), band: Slabs.Low);
        if (GameSecret.Get_FB_RecipeOpen() != RECIPE_NO_DEF.NONE)
            Texts.Body(m_objMain, eKELU_TEXT.TIPS_FB_INVITE, 22, y: 234, width: Width - 80);
        BuildSlots();
        m_compFBFriendInvites_Com = task_FBFriendInvites_Com.EntryFBICom(m_objMain, !m_bFriendListOff);
        _invite = Buttons.Pill(m_objMain, "Invite", eKELU_TEXT.BTN_INVITE, 0, -240, 216, 60, Slabs.Good).Staying();
        _invite.SetButtonTouchOn_Col(false);
        _logOut = Buttons.Pill(m_objMain, "LogOut", keluFacebook.FB_GetText_Login(false), -232, -240, 130, 46, Slabs.Low).Staying();
        _close = Buttons.Round(m_objMain, Symbol.Close, 300, 285, 62, Slabs.Over, "Button_Close").Staying();
    }

    IEnumerator<Wait> Appear()
    {
        SoundManager.playSE(SE.MENU_WIPE_IN);
        var entrance = task_ModelEffect_In.EntrySingle(m_objMain, eME_IN_MODE._001_002, Object);
        entrance.SetSpeedPer(0.7f);
        yield return Wait.Until(entrance.IsAnimEnd);
        entrance.Release();
        foreach (var button in (task_SpriteButton[])[_close!, _invite, _logOut]) button.SetButtonAnimIn();
    }

    IEnumerator<Wait> SendInvitations()
    {
        yield return Run(ShowLoading(m_compFBFriendInvites_Com.Send()));
        // After a failure everybody stays ticked, for another try.
        if (keluFacebook.FB_IsError()) yield break;
        keluSaveData.memCardChkWrite();
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_FB_FRIEND, KELU_GAI_ACTION.eACTION_START, KELU_GAI_LABEL.eLABEL_NONE);
        yield return Run(PostLetters());
        m_bEnd = true;
    }

    /// <summary>For each friend who was invited, a letter flies off.</summary>
    IEnumerator<Wait> PostLetters()
    {
        const float FlightSeconds = 0.8f, TurnSeconds = 0.09f, Reach = 260;
        SoundManager.playSE(SE.SHOP_JINGLE_SOSO);
        int count = m_compFBFriendInvites_Com.ChosenCount;
        for (int i = 0; i < count; i++)
        {
            var letter = Ui.Picture(m_objMain, "love_letter", 96).Object.At(_invite.Object.LocalPosition.WithZ(-8));
            Tween.MoveToLocal(letter, new(Reach * (2 * (i + 0.5f) / count - 1), 420), FlightSeconds, Ease.InSine)
                .Then(() => letter.Destroy());
            yield return Wait.Seconds(TurnSeconds);
        }

        yield return Wait.Seconds(FlightSeconds);
    }

    /// <summary>The icon shows from before the steps begin until they have ended.</summary>
    IEnumerator<Wait> ShowLoading(IEnumerator<Wait> steps)
    {
        var loading = task_Loading.EntryLoading(null, Object);
        yield return Wait.Until(loading.IsEnd);
        yield return Run(steps);
        loading.SetFadeOut();
        yield return Wait.Until(loading.IsEnd);
        loading.Release();
    }
}
