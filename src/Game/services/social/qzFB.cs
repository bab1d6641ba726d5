namespace Kelu.Game;

/// <summary>
/// Turns the wishes of the game into questions to the <see cref="SocialNetwork"/>, and keeps what is under way and what has
/// arrived. The game polls the busy flags, so every question ends: with an answer, or with the error flag of
/// <see cref="qzFBManager"/>.
/// </summary>
public sealed partial class qzFB : Component
{
    const float SecondsToAnswer = 30, SecondsForPlayer = 300;

    static readonly string[] FB_LOGIN_PARAM = ["public_profile", "email", "user_friends"];

    static qzFB? instance;

    /// <summary>What the network still has to answer.</summary>
    readonly List<Question> _open = [];

    public bool m_sbIsInit;
    public string? UserID;

    /// <summary>Whether a social network is attached at all; what only it could give is free without one.</summary>
    public static bool HasNetwork => SocialNetwork.Current is not null;

    /// <summary>Made on first use, and kept for the run.</summary>
    public static qzFB Instance => instance ??= new SceneObject(nameof(qzFB)) { KeptAcrossScenes = true }.Add<qzFB>();

    /// <summary>A request is running for which the game waits.</summary>
    public bool m_bFbProcess => _open.Exists(static question => question.KeepsBusy);

    /// <summary>Connects, and then logs the player in.</summary>
    public static void Init() => Connect(Login);

    public static void InitOnly() => Connect(static () => { });

    public static bool isInit() => Instance.m_sbIsInit;

    public static bool isLogin() => HasNetwork && !string.IsNullOrEmpty(GetUserID());

    public static void Login() => Ask<(SocialEnd End, SocialAccount? Account)>(
        static (network, done) => network.LogIn(FB_LOGIN_PARAM, (end, account) => done((end, account))),
        static answer =>
        {
            if (answer is (SocialEnd.Done, { Id.Length: > 0 } account)) OnLoggedIn(account);
            else if (answer.End == SocialEnd.Cancelled) qzFBManager.SetLoginCancel();
            else qzFBManager.SetFbError();
        },
        SecondsForPlayer);

    /// <summary>Answers to what was asked before count no more.</summary>
    public static void Logout()
    {
        Instance._open.Clear();
        Instance.m_bFbFriendListProcess = Instance.m_bAppFriendListProcess = false;
        Instance.UserID = null;
        qzFBManager.SetAppAccessToken(null);
        SocialNetwork.Current?.LogOut();
    }

    public static string? GetUserID() => Instance.UserID;

    public static bool IsFbProcessRun() => Instance.m_bFbProcess;

    /// <summary>Takes the address by which the game was opened.</summary>
    public static void OnUrlRecived(string? url) => qzFBManager.SetAppScheme(url);

    protected override void OnUpdate()
    {
        for (int i = _open.Count - 1; i >= 0; i--)
        {
            if (i >= _open.Count) continue;
            if (Time.UnscaledNow > _open[i].Deadline) _open[i].GiveUp();
            else if (_open[i].Cancel is { } cancel && BackKey.IsFor(this)) cancel();
        }
    }

    static void Connect(Action connected)
    {
        if (isInit()) return;
        Instance.m_sbIsInit = true;
        Ask<bool>(static (network, done) => network.Connect(done), isConnected =>
        {
            Instance.m_sbIsInit = isConnected;
            if (isConnected) connected();
            else qzFBManager.SetFbError();
        });
    }

    static void OnLoggedIn(SocialAccount account)
    {
        Instance.UserID = account.Id;
        qzFBManager.SetAppAccessToken(account.GameToken);
        qzFBManager.SetUserLocale(account.Locale);
        keluSaveData.SET_SAVE_FB_LOGIN_EXPRESS(true);
        if (qzFBManager.GetInitToFriendListOnApp()) GetFriendListOnApp();
    }

    /// <summary>Puts a question to the network. Without a network or an answer in time, the answer is the default.</summary>
    /// <param name="cancelled">The answer of a player who presses the back key, because the network's page is gone.</param>
    static void Ask<T>(
        Action<SocialNetwork, Action<T?>> ask, Action<T?> answered, float patience = SecondsToAnswer, bool keepsBusy = true,
        Func<T>? cancelled = null)
    {
        var open = Instance._open;
        Question question = null!;
        question = new(Time.UnscaledNow + patience, keepsBusy, () => Answer(default))
        {
            Cancel = cancelled == null ? null : () => Answer(cancelled()),
        };
        open.Add(question);
        if (SocialNetwork.Current is { } network) ask(network, Answer);
        else Answer(default);

        void Answer(T? answer)
        {
            // Only after that may the question go: the game stays busy while one thing leads to another.
            if (!open.Contains(question) || question.IsAnswered) return;
            question.IsAnswered = true;
            try
            {
                answered(answer);
            }
            finally
            {
                open.Remove(question);
            }
        }
    }

    sealed class Question(float deadline, bool keepsBusy, Action giveUp)
    {
        public readonly float Deadline = deadline;
        public readonly bool KeepsBusy = keepsBusy;
        public readonly Action GiveUp = giveUp;
        public Action? Cancel;
        public bool IsAnswered;
    }
}
