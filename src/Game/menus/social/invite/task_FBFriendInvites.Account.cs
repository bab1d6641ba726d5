/*
 * Takes the player from logged out to the invitations, or logs out and ends the board. LogIn runs
 * its dialogs strictly in turn, each waited for and released before the next starts: the news of
 * the present, the log-in, the present and the notice about friends. Declining the news, a log-in
 * without SUCCESS or a notice without LOGIN stops the chain before InviteFriends.
 */
namespace Kelu.Game;

// Logging in, without which nobody can be invited, and logging out.
public sealed partial class task_FBFriendInvites
{
    static readonly Vector3 VEC_PRESENT_KOKUCHI = new(0, 0, -10), VEC_POS_FBFRIENDKOKUCHI = new(0, -15, -10);

    IEnumerator<Wait> LogIn()
    {
        if (!GameSecret_Item.IsSecret_FBLoginPresent() && !m_bPresentNewsDispOff)
        {
            var news = task_PresentNewsDisp.SetInit(task_PresentNewsDisp.Template, Object, VEC_PRESENT_KOKUCHI);
            news.SetFadeOutOn();
            news.SetMode_FBLogin();
            yield return Wait.Until(news.CheckEnd);
            bool isTaken = news.CheckOKEnd();
            news.Release();
            if (!isTaken) yield break;
        }

        var logIn = task_FBLogin.EntryFBLogin(task_FBLogin.Template, Object);
        yield return Wait.Until(logIn.IsFBLoginEnd);
        bool isLoggedIn = logIn.GetStatus() == task_FBLogin.eSTATUS.SUCCESS;
        logIn.ReleaseFBLogin();
        if (!isLoggedIn) yield break;

        var present = task_FB_PresentFunc.SetInit(task_FB_PresentFunc.Template, Object, in_FirstLoginNowVerFlag: true);
        present.SetSkipBlackBoard();
        yield return Wait.Until(present.CheckEnd);
        present.Release();

        var notice = task_FBFriendKokuchi.EntryFBFriendKokuchi(task_FBFriendKokuchi.Template, Object, VEC_POS_FBFRIENDKOKUCHI);
        notice.SetFBFriendMode();
        // The present was dealt with just above, so the notice must not start task_FB_PresentFunc
        // a second time.
        notice.SetSkipLoginPressent();
        yield return Wait.Until(notice.IsEnd);
        bool goesOn = notice.GetStatus() == task_FBFriendKokuchi.eSTATE.LOGIN;
        notice.Release();
        if (goesOn) yield return Run(InviteFriends());
    }

    IEnumerator<Wait> LogOut()
    {
        yield return Run(ShowLoading(Leave()));
        yield return Run(keluFacebook.ShowOutcome(Object, keluFacebook.FB_IsLogin(), isError: false));
        m_bEnd = true;

        static IEnumerator<Wait> Leave()
        {
            keluFacebook.FB_Logout();
            // The pause is a fixed number of frames, and FB_IsLogin is read for the outcome only
            // after it.
            yield return FrameCounter.Frames(defineApl.FRAME_FB_LOGINWAIT);
        }
    }
}
