/*
 * Plays a social network in memory, with made-up friends, an inbox and scores. Talks that involve
 * the player (login, letters, sharing, invitations) go through Converse, which either opens a Page
 * with two buttons or answers with End. Connect, Read and Post go straight to Answer, which
 * replies at once, after Delay, or never. Read builds its reply from the path, in the shape of the
 * JSON a server would return. What the game sends is kept in Letters, Posts and Shared for later
 * inspection.
 */
using System.Text.Json;
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>
/// A social network for the gallery and the tests, full of animals. What it is to answer, and how soon, can be set at any time.
/// </summary>
sealed class SampleFriends : SocialNetwork
{
    public const string Me = "me-1", YesButton = "AgreeToNetwork", NoButton = "CloseNetwork";

    /// <summary>
    /// A friend's place in this list is the number in their id, so friend-1 has the second name.
    /// Players cuts the list in two: those before the cut play the game, and those after it are
    /// strangers who can be invited.
    /// </summary>
    static readonly string[] Names =
    [
        "Anna Lindqvist", "Ben", "美咲", "Chloé Dubois", "Александра Константинова", "Diego", "Emma", "Finn",
        "Giulia Bianchi", "Hugo",
        "Ingrid", "지우", "Jonas", "Kofi Mensah", "Laura", "Maximilian von Hohenstein", "Noor", "Olivia", "Pedro", "Quinn", "Rosa",
        "Sami", "Tara", "Ulla", "Victor", "Wanda", "Xenia", "Yusuf", "Zoe", "Ada", "Bruno", "Carla",
    ];

    /// <summary>
    /// Handed out in turn by the friend's number: with nine pictures, friend-9 gets the bear again,
    /// as friend-0 does.
    /// </summary>
    static readonly string[] Pictures =
        ["bear", "cat_face", "fox", "koala", "panda", "lion", "monkey_face", "dog_face", "hatching_chick"];

    /// <summary>How each conversation ends. Only those with the player can be cancelled.</summary>
    public SocialEnd End = SocialEnd.Done;

    /// <summary>How long an answer takes, in seconds; infinity for none at all.</summary>
    public float Delay;

    /// <summary>Opens a page where the player agrees or closes it, and does not answer in their place.</summary>
    public bool AsksPlayer;

    /// <summary>How many friends play the game; the others can be invited.</summary>
    public int Players = 3;

    /// <summary>
    /// Scores by the id of the person. Person turns each key into a name and a picture, so a key
    /// must be Me or an id that IdOf could have made.
    /// </summary>
    public readonly Dictionary<string, int> Scores = [];

    readonly List<(string Id, string Data, string From)> _inbox = [];

    public override string Root => "https://friends.example/v1";

    /// <summary>What the game has sent, and posted with its fields.</summary>
    public List<SocialLetter> Letters { get; } = [];

    public List<string> Posts { get; } = [];

    public List<(string Address, string Picture)> Shared { get; } = [];

    static IEnumerable<string> Everybody => Enumerable.Range(0, Names.Length).Select(IdOf);

    /// <summary>
    /// Worked out afresh at each use, so a change to Players takes effect at once.
    /// </summary>
    IEnumerable<string> Strangers => Everybody.Skip(Players);

    /// <summary>Goes online, with a network that has friends.</summary>
    public static SampleFriends Attach()
    {
        var network = new SampleFriends();
        Current = network;
        Servers.Current.Set("friends", "http://localhost/");
        return network;
    }

    /// <summary>The same, with the player logged in as after the board for that.</summary>
    public static SampleFriends AttachLoggedIn()
    {
        var network = Attach();
        keluFacebook.FB_Login();
        keluSaveData.SET_SAVE_FB_USERID(Me);
        return network;
    }

    public static string IdOf(int friend) => $"friend-{friend}";

    /// <summary>
    /// The player has to be told apart before the list is used, since the number in "me-1" would
    /// otherwise pick the second friend's name.
    /// </summary>
    public static string NameOf(string id) => id == Me ? "Kim" : Names[Number(id)];

    /// <summary>Lets so many friends play whom the player has invited, and has received no recipes for.</summary>
    public void Recruit(int friends)
    {
        // Takes the same first friends for Players and for the list of the invited, so each one
        // added there also turns up among those who play. The recipes and the pack mark are set
        // back to 0 so that the rewards are still open.
        Players = friends;
        foreach (var recipe in GameSecret.FB_RECIPE_TBL) keluGameInfo.SetSave_RecipeOpen(recipe, 0);
        keluSaveData.getKeluSAVEdata()?.m_strFacebook.m_ucFBPackGet = 0;
        keluSaveData.GET_SAVE_FB_INVITE_FREIND()?.AddRange(Everybody.Take(friends));
    }

    /// <summary>Leaves a request for the player to find.</summary>
    public void Ask(string data, int friend) => _inbox.Add(($"request-{_inbox.Count}", data, IdOf(friend)));

    /// <summary>
    /// Only Failed counts as no connection; with End at Cancelled this still reports true.
    /// </summary>
    public override void Connect(Action<bool> done) => Answer(() => done(End != SocialEnd.Failed));

    /// <summary>
    /// An account is handed over only with Done; for any other end it is null.
    /// </summary>
    public override void LogIn(IReadOnlyList<string> permissions, Action<SocialEnd, SocialAccount?> done) =>
        Converse("bust_in_silhouette", end => done(end, end == SocialEnd.Done ? new(Me, "en_GB", "token") : null));

    public override void LogOut() { }

    /// <summary>
    /// End and the reply are looked up when the answer falls due, not when the question is asked,
    /// so changes made during the delay show in it.
    /// </summary>
    public override void Read(string path, Action<JsonTree?> done) =>
        Answer(() => done(End == SocialEnd.Failed ? null : Reply(path)));

    public override void Post(string path, WebForm form, Action<bool> done)
    {
        // Noted at once, even if the answer is later a failure. A field "score" of 5 posted to
        // "me/scores" is kept as "me/scores score=5".
        Posts.Add(path + string.Concat(form.Fields.Select(field => $" {field.Key}={field.Value}")));
        Answer(() => done(End != SocialEnd.Failed));
    }

    /// <summary>
    /// The path is compared with whole request ids, and a path that matches none changes nothing.
    /// </summary>
    public override void Delete(string path) => _inbox.RemoveAll(request => request.Id == path);

    public override void Send(SocialLetter letter, Action<SocialEnd, SocialDelivery?> done) => Converse("love_letter", end =>
    {
        if (end != SocialEnd.Done)
        {
            done(end, null);
            return;
        }

        Letters.Add(letter);
        // Named receivers are taken as they are. Otherwise the first strangers are chosen, three
        // at most: a Most of 2 gives two, 0 gives nobody, and a negative one sets no limit of its
        // own and gives three.
        string[] chosen = [.. letter.To ?? Strangers.Take(letter.Most < 0 ? 3 : Math.Min(letter.Most, 3))];
        // The letter is already in the list, so the first one is numbered letter-1.
        done(end, new($"letter-{Letters.Count}", chosen));
    });

    public override void Share(string address, string title, string description, string picture, Action<SocialEnd> done) =>
        Converse("framed_picture", end =>
        {
            if (end == SocialEnd.Done) Shared.Add((address, picture));
            done(end);
        });

    public override void Invite(Action<SocialEnd> done) => Converse("love_letter", done);

    /// <summary>
    /// Reads what follows the first hyphen: "friend-12" gives 12. An id without a number there
    /// throws.
    /// </summary>
    static int Number(string id) => int.Parse(id[(id.IndexOf('-') + 1)..]);

    static object Person(string id) => new
    {
        id,
        name = NameOf(id),
        picture = new { data = new { url = AssetFiles.Find($"pictures/{Pictures[Number(id) % Pictures.Length]}.webp") } },
    };

    /// <summary>Speaks with the player.</summary>
    void Converse(string picture, Action<SocialEnd> done)
    {
        // With a page open, the player's button decides the end; End and Delay play no part.
        if (AsksPlayer) FacingCamera.Group(null, "Network", eL_2D_LAST, z: 5).Add(new Page { Picture = picture, Done = done });
        else Answer(() => done(End));
    }

    /// <summary>
    /// A delay of zero answers before the caller's own call returns. A finite one hangs a Messenger
    /// on an object kept across scenes, so that a change of scene does not swallow the answer. With
    /// infinity nothing is created and the caller waits for good.
    /// </summary>
    void Answer(Action answer)
    {
        if (Delay == 0) answer();
        else if (float.IsFinite(Delay))
            new SceneObject("Answer") { KeptAcrossScenes = true }.Add(new Messenger { Delay = Delay, Answer = answer });
    }

    JsonTree Reply(string path)
    {
        // The path falls apart at each of the three signs:
        // "me/invitable_friends?limit=10&after=20" becomes the name, "limit", "10", "after" and
        // "20", which asks for ten people from place 20. Without the last two the page starts at
        // 0. A path that begins with "?ids=" has an empty first part and gives an object keyed by
        // id. A bare request id gives that request, and anything else an empty object.
        object reply = path.Split('?', '&', '=') switch
        {
            ["me/invitable_friends", "limit", var limit, .. var rest] =>
                PageOf(Strangers, int.Parse(limit), rest is [_, var start] ? int.Parse(start) : 0),
            ["me/friends", ..] => new { data = Everybody.Take(Players).Select(Person) },
            ["", "ids", var ids, ..] => ids.Split(',').ToDictionary(id => id, Person),
            ["me/apprequests", ..] => new { data = _inbox.Select(Written) },
            ["app/scores", ..] => new { data = Scores.Select(row => new { user = Person(row.Key), score = row.Value }) },
            [var id] when _inbox.Exists(request => request.Id == id) => Written(_inbox.Find(request => request.Id == id)),
            _ => new { },
        };
        // Written out as JSON and read back, so that the game receives a parsed tree and not these
        // anonymous objects.
        return JsonTree.Parse(JsonSerializer.Serialize(reply));

        static object Written((string Id, string Data, string From) request) =>
            new { id = request.Id, data = request.Data, from = Person(request.From) };
    }

    object PageOf(IEnumerable<string> ids, int length, int start)
    {
        // A link exists only if its start lies within the list. With 29 strangers and pages of 10,
        // the page at 0 has no previous one, and the page at 20 has no next one, since 30 is past
        // the end.
        string? LinkTo(int place) =>
            place >= 0 && place < ids.Count() ? $"{Root}/me/invitable_friends?limit={length}&after={place}" : null;

        return new
        {
            data = ids.Skip(start).Take(length).Select(Person),
            paging = new { previous = LinkTo(start - length), next = LinkTo(start + length) },
        };
    }

    sealed class Messenger : Component
    {
        public float Delay;
        public Action Answer = null!;

        protected override void OnStarted() => StartRoutine(Run());

        IEnumerator<Wait> Run()
        {
            // Counted in unscaled time, so slowing the game down does not stretch the delay.
            yield return Wait.UnscaledSeconds(Delay);
            Object.Destroy();
            Answer();
        }
    }

    sealed class Page : Component
    {
        public string Picture = "";
        public Action<SocialEnd> Done = null!;

        task_SpriteButton _yes = null!, _no = null!;

        protected override void OnStarted()
        {
            keluFunc_Menu.EntryKelu_BlackBoardEx_Direct(Object, Vector3.Zero, eL_2D_LAST);
            var page = Ui.Group(Object, "Page", z: -1);
            Ui.Image(page, UiSprites.Board(560, 420));
            Ui.Picture(page, Picture, 200, y: 40);
            _yes = Buttons.Round(page, Symbol.Check, 0, -130, name: YesButton).Ready();
            _no = Buttons.Round(page, Symbol.Close, 270, 200, colors: Slabs.Over, name: NoButton).Ready();
            // Comes after the last picture and button, so that the whole tree below the page is
            // moved to the layer.
            page.SetLayerOfTree((int)eL_2D_LAST);
        }

        protected override void OnUpdate()
        {
            // Should both buttons be touched in the same update, agreement wins, and the page is
            // closed only once.
            if (_yes.IsButtonTouch()) Close(SocialEnd.Done);
            else if (_no.IsButtonTouch()) Close(SocialEnd.Cancelled);
        }

        void Close(SocialEnd end)
        {
            Object.Destroy();
            Done(end);
        }
    }
}
