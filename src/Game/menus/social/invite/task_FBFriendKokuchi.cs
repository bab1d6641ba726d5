/*
 * Asks the player to log in or, in friend mode, to go on to the invitations, and keeps the outcome
 * as a status for the owner. Show leads through it: it asks if needed, logs in if that is wanted,
 * fades the board out and may then run the log-in present. The answer travels from Ask to Show in
 * _goesOn, which the owner can set beforehand to skip the question. The mode setters must
 * therefore be called before Show starts.
 */
using static Kelu.Game.task_FBLogin;

namespace Kelu.Game;

/// <summary>
/// A notice that asks the player to log in to the social network, and does that. To somebody who is logged in it suggests to
/// invite friends instead. Its owner waits for the end, asks for the status and releases it.
/// </summary>
public sealed class task_FBFriendKokuchi : ShownOnce
{
    public enum eSTATE { NONE, LOGIN, CLOSE, CANCEL, ERROR, MAX }

    const float Width = 600, Height = 440;

    static readonly float FRAME_ANIM = qzSysDef.qzCHG_FPS60(10);
    static readonly Vector3 VEC_POS_LETSGO_ICON = new(142, -184, -1);

    SceneObject m_objMain = null!;
    task_SpriteButton _close = null!, _goOn = null!;
    bool m_bFriendMode, m_bSkipLoginPressent, _goesOn;
    /// <summary>
    /// CLOSE is the starting value, so closing the board needs no assignment; the other outcomes
    /// overwrite it.
    /// </summary>
    eSTATE _status = eSTATE.CLOSE;

    public static SceneObject Template =>
        SceneObject.Template(static () => Ui.Group(null, nameof(task_FBFriendKokuchi)).Add<task_FBFriendKokuchi>().Object);

    public static task_FBFriendKokuchi EntryFBFriendKokuchi(SceneObject template, SceneObject? objOya, Vector3 vec3Pos)
    {
        var notice = Placing.Copy<task_FBFriendKokuchi>(template, objOya);
        // Only the Main group is placed and hidden. The log-in is entered under Object itself, so
        // it can be seen even when the board is never built.
        notice.m_objMain = Ui.Group(notice.Object, "Main").At(vec3Pos).Hidden();
        return notice;
    }

    /// <summary>The player is logged in. The notice ends at once if friends can't earn any more recipes.</summary>
    public void SetFBFriendMode() => m_bFriendMode = true;

    /// <summary>The owner has given the present for logging in.</summary>
    public void SetSkipLoginPressent() => m_bSkipLoginPressent = true;

    /// <summary>Logs in without a question, because the owner has asked it.</summary>
    public void SetStart_PushLoginButton() => _goesOn = true;

    public eSTATE GetStatus() => _status;

    Wait Run(IEnumerator<Wait> steps) => Wait.For(StartRoutine(steps));

    protected override IEnumerator<Wait> Show()
    {
        // NONE means no recipe is left to earn. LOGIN then tells the owner to go on, without
        // board, fade or present.
        if (m_bFriendMode && GameSecret.Get_FB_RecipeOpen() == RECIPE_NO_DEF.NONE)
        {
            _status = eSTATE.LOGIN;
            yield break;
        }

        if (!_goesOn) yield return Run(Ask());
        // In friend mode LOGIN stands for agreeing to go on; no log-in takes place, as the player
        // already is logged in.
        if (_goesOn && m_bFriendMode) _status = eSTATE.LOGIN;
        else if (_goesOn) yield return Run(LogIn());
        // If the question was skipped, Main is still an empty group, and the fade merely lets its
        // frames pass.
        m_objMain.Pop(eCELLFADE_MODE.OUT, FRAME_ANIM);
        yield return FrameCounter.Frames(FRAME_ANIM);
        if (m_bSkipLoginPressent) yield break;

        // This is reached after a closed board or a failed log-in too. The present task checks for
        // itself whether anything is due and otherwise ends at once.
        var present = task_FB_PresentFunc.SetInit(task_FB_PresentFunc.Template, Object.Parent!, in_FirstLoginNowVerFlag: true);
        yield return Wait.Until(present.CheckEnd);
        present.Release();
    }

    IEnumerator<Wait> Ask()
    {
        // Build comes first because it creates both buttons, which SetTouchOn and the wait below
        // use, and the content that the entrance moves.
        Build();
        SoundManager.playSE(SE.MENU_WIPE_IN);
        var entrance = task_ModelEffect_In.EntrySingle(m_objMain, eME_IN_MODE._001_002, Object);
        entrance.SetSpeedPer(0.7f);
        yield return Wait.Until(entrance.Finish);
        SetTouchOn(true);
        // The close button is tested first. If both are touched in the same frame, the assignment
        // is skipped, _goesOn stays false and the notice closes.
        yield return Wait.Until(() => _close.IsButtonTouch() || (_goesOn = _goOn.IsButtonTouch()));
        SetTouchOn(false);
    }

    IEnumerator<Wait> LogIn()
    {
        var task = EntryFBLogin(task_FBLogin.Template, Object);
        yield return Wait.Until(task.IsFBLoginEnd);
        // A status other than SUCCESS or CANCEL counts as an error, and it is read before the
        // log-in task is released.
        _status = task.GetStatus() switch
        {
            eSTATUS.SUCCESS => eSTATE.LOGIN,
            eSTATUS.CANCEL => eSTATE.CANCEL,
            _ => eSTATE.ERROR,
        };
        task.ReleaseFBLogin();
    }

    void Build()
    {
        Ui.Board(m_objMain, Width, Height, keluTextTable.Get(eKELU_TEXT.FB_INVITE_FRIENDS), band: Slabs.Low);
        Ui.Image(m_objMain, task_PresentNewsDisp.Friends, y: 76).Object.Scaled(1.35f, 1.35f, 1);
        FontTextTemplates.Build(m_objMain, keluTextTable.Get(eKELU_TEXT.FB_INVITE_KOKUCHI_CAVAS),
            FONTTEXT_COLOR.W_PINK, y: -50, size: 30, width: Width - 80, height: 90);
        Words caption = m_bFriendMode ? eKELU_TEXT.BTN_INVITE : keluFacebook.FB_GetText_Login(true);
        _goOn = Buttons.Pill(m_objMain, m_bFriendMode ? "Friend" : "LogIn", caption, 0, -150, 236, 68).Shown();
        if (m_bFriendMode) _goOn.SetButtonAnimAction();
        _close = Buttons.Close(m_objMain, Width / 2 - 12, Height / 2 - 12, 62).Shown();
        var hand = Ui.Image(m_objMain, Pictures.Shadowed("backhand_index_pointing_up", 64), turn: 40)
            .Object.At(VEC_POS_LETSGO_ICON);
        task_CellFade.EntryTask_DefInOut(hand, useBase: true);
    }

    void SetTouchOn(bool on)
    {
        _close.SetButtonTouchOn(on);
        _goOn.SetButtonTouchOn(on);
    }
}
