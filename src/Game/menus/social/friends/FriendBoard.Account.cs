/*
 * Runs the log-in and log-out steps of the board as routines. Visit starts LogIn when nobody is
 * logged in and checks the log-in state again afterwards, so LogIn reports nothing itself and
 * simply stops early when a step fails. LogOut is started from the loop in PickFriends and ends it
 * through m_bEnd.
 */
namespace Kelu.Game;

// Logging in, without which there are no friends, and logging out.
public abstract partial class FriendBoard
{
    static readonly Vector3 VEC_PRESENT_KOKUCHI = new(0, 0, -10);

    /// <summary>The player has already seen what a log-in brings.</summary>
    protected bool m_bPresentNewsDispOff;

    /// <summary>After the log-in that the board has asked for.</summary>
    protected virtual IEnumerator<Wait> AfterLogIn()
    {
        yield break;
    }

    /// <summary>Nothing comes after this.</summary>
    protected void Leave() => m_bEnd = true;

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
            // Declining the news skips the log-in, so Visit goes on to close the board.
            if (!isTaken) yield break;
        }

        var logIn = task_FBLogin.EntryFBLogin(task_FBLogin.Template, Object);
        yield return Wait.Until(logIn.IsFBLoginEnd);
        // The status is read before the task is released.
        bool isLoggedIn = logIn.GetStatus() == task_FBLogin.eSTATUS.SUCCESS;
        logIn.ReleaseFBLogin();
        if (!isLoggedIn) yield break;

        var present = task_FB_PresentFunc.SetInit(task_FB_PresentFunc.Template, Object, in_FirstLoginNowVerFlag: true);
        present.SetSkipBlackBoard();
        yield return Wait.Until(present.CheckEnd);
        present.Release();
        // AfterLogIn may call Leave, in which case Visit skips the picking of friends.
        yield return Run(AfterLogIn());
    }

    IEnumerator<Wait> LogOut()
    {
        yield return Run(ShowLoading(GoOffline()));
        // The log-in state is read only after GoOffline has finished waiting.
        yield return Run(keluFacebook.ShowOutcome(Object, keluFacebook.FB_IsLogin(), isError: false));
        Leave();

        static IEnumerator<Wait> GoOffline()
        {
            keluFacebook.FB_Logout();
            yield return FrameCounter.Frames(defineApl.FRAME_FB_LOGINWAIT);
        }
    }
}
