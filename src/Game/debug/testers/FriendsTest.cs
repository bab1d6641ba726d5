namespace Kelu.Game;

/// <summary>Logs in to a sample network that asks the player, and tells how that goes. It stays, to try the game with.</summary>
sealed class FriendsTest : Component
{
    task_SpriteButton _logIn = null!, _logOut = null!;

    protected override void OnStarted()
    {
        SampleFriends.Attach().AsksPlayer = true;
        _logIn = Buttons.Pill(Object, "LogIn", "Log in", -110).Ready();
        _logOut = Buttons.Pill(Object, "LogOut", "Log out", 110, colors: Slabs.Secondary).Ready();
    }

    protected override void OnUpdate()
    {
        if (_logIn.IsButtonTouch()) keluFacebook.FB_Login();
        if (_logOut.IsButtonTouch()) qzFB.Logout();
        qzDebug_Font.Entry($"busy {qzFB.IsFbProcessRun()}, logged in {qzFB.isLogin()}, as {qzFB.GetUserID()}");
    }
}
