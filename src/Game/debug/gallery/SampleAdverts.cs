/*
 * Stands in for an advert network without any real connection. Attach makes an instance the
 * current network, stores a server address, advert settings and a player's age, and only then
 * initialises the advert manager. Load answers at once from the two flags given to Attach. Show
 * either puts up an Advert, which reports its result when it goes, or, while Hangs is set, keeps
 * the callback until AnswerLate is called.
 */
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>
/// An advert network for the gallery and the tests. Each advert is a snack's little dance and goes by itself. A film that is
/// closed before earns nothing.
/// </summary>
sealed class SampleAdverts : AdvertNetwork
{
    public const string CloseButton = "CloseAdvert";

    const float Seconds = 4;

    /// <summary>What a version file says about adverts.</summary>
    const string Settings = """
        { "ADS_Info": { "Google": { "OneDayItemStore": [5],
            "Priority": { "Adult": [0, 1, 2, 3, 4], "Child": [0, 1, 2, 3, 4] },
            "Priority_Chirashi": { "Adult011202": [0, 1, 2, 3, 4, 5], "Child011202": [0, 1, 2, 3, 4, 5] } } } }
        """;

    /// <summary>Shows nothing, and tells the end only when it is too late.</summary>
    public bool Hangs;

    readonly bool _hasFilms, _hasPictures;

    /// <summary>
    /// Holds the callback of the latest Show made while Hangs was set; an earlier one that is still
    /// waiting is replaced.
    /// </summary>
    Action<bool>? _late;

    SampleAdverts(bool hasFilms, bool hasPictures) => (_hasFilms, _hasPictures) = (hasFilms, hasPictures);

    /// <summary>
    /// Reports success to the held callback, and does nothing if no Show has been held back.
    /// </summary>
    public void AnswerLate() => _late?.Invoke(true);

    /// <summary>Goes online, with a player whose age is known.</summary>
    public static SampleAdverts Attach(bool hasFilms = true, bool hasPictures = true)
    {
        var network = new SampleAdverts(hasFilms, hasPictures);
        Current = network;
        Servers.Current.Set("adverts", "http://localhost/");
        var file = new keluJSON.KELU_JSON_DATA();
        // The settings are wrapped in the structure of a loaded file, so they go in through the
        // same setter as a file's content.
        file.m_clsFileDataJSON_Array[0] = new() { m_clsJSONObject = JsonTree.Parse(Settings) };
        keluJSON.SetJSON_ADSInfo(file);
        _MenuSystem.CLR_MM_ADSKIP_OTAMESHI_JSON();
        _MenuSystem.SET_MM_AGE(30);
        qzAdManager.Init(_MainSystem.GetObj_MainSystem());
        return network;
    }

    public override void Load(eAdType type, string unit, bool isForChild, Action<bool> done) =>
        done(type == eAdType.MOVIE ? _hasFilms : _hasPictures);

    public override void Show(eAdType type, Action<bool> done)
    {
        if (Hangs) _late = done;
        else FacingCamera.Group(null, "Advert", eL_2D_LAST, z: 5).Add(new Advert { Type = type, Done = done });
    }

    sealed class Advert : Component
    {
        public eAdType Type;
        public Action<bool> Done = null!;

        protected override void OnStarted() => StartRoutine(Run());

        IEnumerator<Wait> Run()
        {
            keluFunc_Menu.EntryKelu_BlackBoardEx_Direct(Object, Vector3.Zero, eL_2D_LAST);
            var page = Ui.Group(Object, "Page", z: -1);
            Ui.Image(page, UiSprites.Board(820, 560));
            Ui.Image(page, UiSprites.Rays(500));
            Ui.Picture(page, Type == eAdType.MOVIE ? "doughnut" : "shortcake", 260).Object.Sway();
            var bar = Ui.ProgressBar(page, y: -230, width: 600);
            var close = Buttons.Round(page, Symbol.Close, 400, 270, colors: Slabs.Over, name: CloseButton).Ready();
            page.SetLayerOfTree((int)eL_2D_LAST);
            float start = Time.Now;
            yield return Wait.Until(() =>
            {
                // The bar doubles as the clock: after 2 of the 4 seconds it stands at 0.5, and at
                // 1 the advert ends by itself.
                bar.Value = (Time.Now - start) / Seconds;
                return close.IsButtonTouch() || bar.Value >= 1;
            });
            Object.Destroy();
            // A picture counts as seen however it was closed. A film needs a full bar: closed
            // after 3 of its 4 seconds it stands at 0.75 and reports false.
            Done(Type == eAdType.PICTURE || bar.Value >= 1);
        }
    }
}
