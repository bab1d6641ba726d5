/*
 * Registers two groups of scenes for looking at the coin board with sample adverts. A Page opens
 * the board directly, in the variant that its entry in Offers names, and opens it again each time
 * it ends. A Way sets up the same adverts and then goes on to a real scene from which the board
 * can be reached. Both start the services themselves before they touch adverts or the save.
 */
using static Kelu.Game.keluCoinGetBoard;

namespace Kelu.Game;

/// <summary>
/// Shows the coin board as each place offers it, with a network that has adverts; and the scenes that lead to it.
/// </summary>
sealed class AdvertGallery : IContent
{
    const int Coins = 60;

    /// <summary>
    /// The name is a suffix to Gallery_CoinBoard, so the empty one gives the plain scene name and
    /// no two entries may share a suffix.
    /// </summary>
    static readonly (string Name, Func<SceneObject, keluCoinGetBoard> Open)[] Offers =
    [
        ("", static page => Bonus(page, PROC_MODE._DEFAULT)),
        ("_Picture", static page => Entry(Template, page, eOTAMESHI_KOUKOKU.CHIRASHI)),
        ("_Chance", static page => Bonus(page, PROC_MODE._TYPE01)),
        ("_CountDown", static page => Bonus(page, PROC_MODE._TYPE02)),
        ("_Roulette", static page => Bonus(page, PROC_MODE._TYPE03)),
        ("_Ticket", static page => Bonus(page, PROC_MODE._TYPE04)),
        ("_Store", static page => EntryItemStore(Template, page)),
        ("_Restaurant", static page => EntryRestaurant(Template, page, eAdType.MOVIE)),
        ("_Fishing", static page => EntryFishing(Template, page)),
        ("_Theater", static page => EntryMovieTheater(Template, page, eAdType.MOVIE, THEATER_TYPE.KELU_FOOD)),
    ];

    static readonly (string Name, string Scene)[] Ways =
    [
        ("Store", MENU_ItemStore.SceneName), ("Restaurant", "Gallery_Restaurant_Full"), ("Fishing", Menu_FishingGame.SceneName),
        ("Recipes", Menu_Combi.SceneName), ("Options", "Menu_OptMenu"), ("TopMenu", "Menu_TopMenu2"),
        ("Result", "MG_MiniGameResult"),
    ];

    public void Register(Catalogue catalogue)
    {
        foreach (var (name, scene) in Ways)
            catalogue.Scene($"Gallery_Adverts_{name}", () => Ui.Group(null, "Page").Add(new Way { Scene = scene }));
        foreach (var (name, open) in Offers)
            catalogue.Scene("Gallery_CoinBoard" + name, () => Ui.Group(null, "Page").Add(new Page { Open = open }));
    }

    /// <summary>
    /// Opens the film offer and then sets the variant on the board it got back. The ticket kind is
    /// set for all five variants, so one method serves them.
    /// </summary>
    static keluCoinGetBoard Bonus(SceneObject page, PROC_MODE variant)
    {
        var board = Entry(Template, page, eOTAMESHI_KOUKOKU.MOVIE);
        (board.m_ePrcoMode, board.m_eTicketItem) = (variant, keluGameInfo.KELU_TICKET_ITEM.TICKET);
        return board;
    }

    sealed class Way : Component
    {
        public string Scene = null!;

        protected override void OnStarted()
        {
            // The sample setup and the save change are done at once, while the scene opens 0.2
            // seconds later, so it starts with them in place.
            Launch.StartServices();
            SampleAdverts.Attach();
            PublisherPlatform.Current = new SamplePublisher { Channel = "oppo" };
            keluSaveData.SET_SAVE_ITEM_STORE_NOT_BUY_GROUP_NO(MENU_ItemStore_OneKindData.BUY_GROUP_ALL_OPEN_NO);
            // The first adverts have to load.
            After(0.2f, () => Launch.Open(Scene, new() { Stars = 0 }));
        }
    }

    sealed class Page : Component
    {
        public Func<SceneObject, keluCoinGetBoard> Open = null!;

        protected override void OnStarted()
        {
            Launch.StartServices();
            SampleAdverts.Attach();
            // Sets the coins before the coin display is created, so the display starts with a
            // known amount on each visit.
            keluSaveData.SET_SAVE_PLAY_KELUCOIN(Coins);
            Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Coral);
            task_HaveCoinBoard.SetInit(task_HaveCoinBoard.Template, Object).SetPos(-320, 285, 10);
            StartRoutine(Show());
        }

        IEnumerator<Wait> Show()
        {
            // Runs without end: half a second after one board is released the next opens, so a
            // board can be closed and seen again without leaving the page. Each pass makes a new
            // board and releases it only after IsProcEnd turns true.
            while (true)
            {
                yield return Wait.Seconds(0.5f);
                var board = Open(Object);
                // Both settings are made before the next yield, in the same step that opened the
                // board.
                board.SetItemStoreDispCheckSkip();
                board.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
                yield return Wait.Until(board.IsProcEnd);
                board.Release();
            }
        }
    }
}
