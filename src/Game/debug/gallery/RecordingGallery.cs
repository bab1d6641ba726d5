/*
 * Registers scenes that show recording with a sample recorder attached, and one for signing in.
 * Way prepares the saved values and opens another scene by name, SignInWay puts in a sample game
 * service and opens the top menu, and Page shows the recording boards themselves. All three start
 * the services first and attach their samples next, so that what they open finds them in place.
 */
namespace Kelu.Game;

/// <summary>
/// The recording's boards and the screens that record, with a service that does; and the top menu with one to sign in to.
/// </summary>
sealed class RecordingGallery : IContent
{
    const int Coins = 60;

    static readonly (string Name, string Scene)[] Ways =
    [
        ("Challenges", MENU_SelectChallenge.SceneName), ("Restaurant", "Gallery_Restaurant_Full"),
        ("Fishing", Menu_FishingGame.SceneName), ("Game", "MG016_EggCrack"), ("Result", "MG_MiniGameResult"),
    ];

    public void Register(Catalogue catalogue)
    {
        // The loop variables are new in each pass, so each scene keeps its own target although it
        // is opened later.
        foreach (var (name, scene) in Ways)
            catalogue.Scene($"Gallery_Recording_{name}", () => Ui.Group(null, "Page").Add(new Way { Scene = scene }));
        catalogue.Scene("Gallery_SignIn", static () => Ui.Group(null, "Page").Add(new SignInWay()));
        catalogue.Scene("Gallery_Recording", static () => Ui.Group(null, "Page").Add(new Page()));
    }

    sealed class Way : Component
    {
        public string Scene = null!;

        protected override void OnStarted()
        {
            Launch.StartServices();
            SampleRecorder.Attach();
            // Saved before the scene opens, so that it starts out with these values.
            keluSaveData.SET_SAVE_EVERYPLAY_ON(true);
            keluSaveData.SET_SAVE_UDEDAMESHI_REBORN_OPEN(1);
            keluSaveData.SET_SAVE_PLAY_KELUCOIN(Coins);
            // The result screen comes after a game, so a recording is started for it first. The
            // other scenes open directly, in challenge mode if they are mini-games and in recipe
            // mode if not.
            if (Scene == "MG_MiniGameResult") StartRoutine(RecordFirst());
            else Launch.Open(Scene, new() { Mode = Launch.IsMiniGame(Scene) ? PlayMode.Challenge : PlayMode.Recipe });
        }

        IEnumerator<Wait> RecordFirst()
        {
            task_Everyplay.MakeThumbnail();
            // The backdrop and the picture go up before recording starts, so there is something to
            // see in the film and its thumbnail. The film then runs for a second before the result
            // opens.
            Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Mint);
            Ui.Picture(Object, "shortcake", 300);
            task_Everyplay.StartRecording(null);
            task_Everyplay.SetThumbnail();
            yield return Wait.Seconds(1);
            Launch.Open(Scene, new() { Mode = PlayMode.Challenge });
        }
    }

    sealed class SignInWay : Component
    {
        protected override void OnStarted()
        {
            Launch.StartServices();
            // Has to come before Init, which would otherwise meet whatever platform was current
            // until then.
            DevicePlatform.Current = new SampleGameService { AnswersAtOnce = true };
            qzAchieveIF.Init(_MainSystem.GetObj_MainSystem());
            Launch.Open("Menu_TopMenu2");
        }
    }

    sealed class Page : Component
    {
        protected override void OnStarted()
        {
            Launch.StartServices();
            SampleRecorder.Attach();
            Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Mint);
            var board = task_EveryplayButton_Board.SetInit(Object, new(-364, -24, -8), task_EveryplayButton_Board.TYPE_.TATE);
            var level = task_EveryplayButton_Board.SetInit(Object, new(0, 0, -8), task_EveryplayButton_Board.TYPE_.YOKO);
            board.SetStartFunc(keluFunc_Menu.ReadKelu_WhiteBoard());
            level.SetStartFunc(keluFunc_Menu.ReadKelu_WhiteBoard());
            // Each board has its own routine, so waiting for one does not hold up the other.
            StartRoutine(Follow(board));
            StartRoutine(Follow(level));
        }

        /// <summary>
        /// Opens the settings when CheckNowAnim turns true and allows touches again when it turns
        /// false. Without the second wait the loop would come round at once and call OpenSettings
        /// again during the same animation.
        /// </summary>
        static IEnumerator<Wait> Follow(task_EveryplayButton_Board board)
        {
            while (true)
            {
                yield return Wait.Until(board.CheckNowAnim);
                board.OpenSettings();
                yield return Wait.Until(() => !board.CheckNowAnim());
                board.SetButtonTouchOn();
            }
        }
    }
}
