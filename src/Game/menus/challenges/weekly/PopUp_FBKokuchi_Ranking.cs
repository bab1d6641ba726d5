/*
 * Shows a board with a log-in button and a close button, and polls each frame until one of them is
 * pushed. The window's progress is kept by task_PopUpCom under the scene object, so SetInit
 * returns that object and not the component. Closing goes through SetOut, while the log-in runs as
 * a routine that ends with SetEnd.
 */
namespace Kelu.Game;

/// <summary>
/// Invites the player to log in to the social network, so that friends can be seen in the ranking, and shows what the log-in
/// brings. Its owner asks the pop-up's object for the end and releases it.
/// </summary>
public sealed class PopUp_FBKokuchi_Ranking : Component
{
    /// <summary>
    /// Out of 100: a draw of 49 lets the notice appear, a draw of 50 doesn't.
    /// </summary>
    const int POP_UP_IN_RAND = 50;
    const float LeavingFrames = 6;

    static readonly Vector3 POS_KOKUHI = Vector3.Zero, TextPlace = new(0, 50, -3), PresentMarkPlace = new(-104, 22, -2);

    public SceneObject p_BoardData = null!, p_OKButtonData = null!, p_CancelButtonData = null!, p_prefabFBFriendKokuchi = null!;
    public qzFontText p_InfoFont_00 = null!;
    public Vector3 p_OKButtonPos, p_CancelButtonPos;

    /// <summary>
    /// Needed only after a log-in, for the loading of the friends; may be null.
    /// </summary>
    SceneObject? s_prefabLoading;
    /// <summary>
    /// Set at the first push, so that later frames can't start a second log-in or closing.
    /// </summary>
    bool _isAnswered;

    public static SceneObject Template => UiTemplates.Of<PopUp_FBKokuchi_Ranking>();

    /// <summary>Whether chance will have the notice this time.</summary>
    public static bool CheckPopUpInRand() => qzRand.qzGetRand(100) < POP_UP_IN_RAND;

    public static SceneObject SetInit(SceneObject template, SceneObject? parent, Vector3 vec3Pos, SceneObject? prefabLoading)
    {
        var notice = Placing.Copy<PopUp_FBKokuchi_Ranking>(template, parent, vec3Pos);
        notice.s_prefabLoading = prefabLoading;
        task_PopUpCom.SetInAnimPattarn(notice.Object, POP_UP_ANIM_PATTARN.SHOP);
        return notice.Object;
    }

    protected override void OnCreated() => task_PopUpCom.AddInit(Object);

    protected override void OnStarted()
    {
        p_BoardData.Copy(Object);
        p_InfoFont_00.SetText(keluTextTable.Get(eKELU_TEXT.CHA_FACEBOOK_LOGIN));
        p_InfoFont_00.SetColor(FONTTEXT_COLOR.TOPMENU);
        p_InfoFont_00.SetPosition(TextPlace);

        var login = task_SpriteButton.EntrySpriteButton(p_OKButtonData, Object, p_OKButtonPos, Vector3.One).Shown();
        login.SetText(keluFacebook.FB_GetText_Login(true));
        login.SetButtonAnimAction();
        task_FB_PresentIcon.SetPresentON(login, PresentMarkPlace);
        task_PopUpCom.SetOKButton(Object, login);
        var cancel = task_SpriteButton.EntrySpriteButton(p_CancelButtonData, Object, p_CancelButtonPos, Vector3.One).Shown();
        cancel.SetTouch_FreeArea(true);
        task_PopUpCom.SetCancelButton(Object, cancel);
        LogInRewards.Show(Object, y: -225);
    }

    // The effect with which the notice opens would stop a routine of its own.
    protected override void OnUpdate()
    {
        if (_isAnswered || !task_PopUpCom.CheckWait(Object) || !task_PopUpCom.CheckPush(Object)) return;
        _isAnswered = true;
        if (task_PopUpCom.CheckPushOK(Object)) StartRoutine(LogIn());
        else task_PopUpCom.SetOut(Object);
    }

    /// <summary>
    /// The routine runs on this notice, so the owner must keep the object until SetEnd, though it
    /// is no longer seen.
    /// </summary>
    IEnumerator<Wait> LogIn()
    {
        task_PopUpCom.SetButtonOFF(Object);
        task_CellFade.EntryTask(Object, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, LeavingFrames, useBase: true);
        // Placed beside the notice, not under it, because the notice is shrinking and would shrink
        // a child too.
        var board = task_FBFriendKokuchi.EntryFBFriendKokuchi(p_prefabFBFriendKokuchi, Object.Parent, POS_KOKUHI);
        board.SetStart_PushLoginButton();
        yield return Wait.Until(board.IsEnd);
        board.Release();
        // The board also ends without a log-in; the friends are then skipped, but the notice still
        // has to end.
        if (keluFacebook.FB_IsLogin())
        {
            var friends = task_FBFrendLoad.SetInit(s_prefabLoading, Object, Vector3.Zero);
            yield return Wait.Until(friends.CheckEnd);
            friends.Release();
        }
        task_PopUpCom.SetEnd(Object);
    }
}
