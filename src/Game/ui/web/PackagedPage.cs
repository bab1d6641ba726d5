/*
 * Finds the text of a packaged page and shows it as a scrolling column of cards. Find turns a web
 * address into a text, and Build lays out the cards, the touch area, the buttons and the scroll
 * bar, then adds the component that moves them. In each update the buttons and the drag feed one
 * task_ScrollCommand, whose result shifts Cards between 0 and Way.
 */
namespace Kelu.Game;

/// <summary>
/// A page that comes with the game: a text file in the folder of its language, shown as a column of cards that scrolls by
/// dragging, by the mouse wheel and by two buttons.
/// </summary>
sealed class PackagedPage : Component
{
    const float Gap = 12, BarWidth = 64, ButtonSize = 52, PageShare = 0.8f;

    public SceneObject Cards = null!, TouchArea = null!;
    public task_SpriteButton Up = null!, Down = null!;
    public float Way;

    task_ScrollCommand _scroll = null!;
    bool? _isAtTop, _isAtEnd;

    static string English => qzLanguage.GetSysLanguage_FileName(LANGUAGE_CODE.ENGLISH);

    /// <summary>
    /// The text of a page of the game's web folder, in the player's language or else in English; null for any other address.
    /// </summary>
    public static string? Find(string address)
    {
        if (!address.StartsWith(qzServerPath_Def.SERVER_WEB_URL, StringComparison.Ordinal)) return null;
        // The query is dropped and the part after the last underscore is cut off, as the language
        // comes from the settings: "shop_info_en.html?v=2" becomes "shop_info". A name without an
        // underscore is no packaged page.
        string name = Path.GetFileNameWithoutExtension(address.Split('?')[0]);
        int split = name.LastIndexOf('_');
        return split < 0 ? null : Read(name[..split], qzLanguage.GetSysLanguage_FileName_Text()) ?? Read(name[..split], English);
    }

    public static void Build(SceneObject place, string text, Vector2 size)
    {
        var area = Rect.Around(Vector2.Zero, size);
        Ui.Image(place, UiSprites.Well(size.X, size.Y, Palette.Hollow));
        var window = Ui.Group(place, "Window");
        window.Add(new ClipArea { Area = Rect.Around(Vector2.Zero, size - new Vector2(0, 6)) });
        var cards = Ui.Group(window, "Cards");
        float height = PageLayout.Build(cards, text, new(area.X + Gap, area.Max.Y - Gap), size.X - 2 * Gap - BarWidth);
        // This is how far the cards can move up. Cards 900 high in a window of 600 give 900 + 24 -
        // 600 = 324; a page that fits gives 0, which turns both buttons off.
        float way = MathF.Max(0, height + 2 * Gap - size.Y);

        var touchArea = Ui.Group(place, "TouchArea");
        // The area is centred, so it loses BarWidth on both sides to keep clear of the buttons on
        // the right.
        touchArea.Add(new FlatBoxCollider { Size = size - new Vector2(2 * BarWidth, 0) });
        float x = area.Max.X - BarWidth / 2 - 2, y = area.Max.Y - ButtonSize / 2 - Gap;
        place.Add(new PackagedPage
        {
            Cards = cards,
            TouchArea = touchArea,
            Up = Buttons.Round(place, Symbol.Up, x, y, ButtonSize, Slabs.Good).Ready(),
            Down = Buttons.Round(place, Symbol.Down, x, -y, ButtonSize, Slabs.Good).Ready(),
            Way = way,
        });
        task_DispScrollBar.SetInit(task_DispScrollBar.Template, place, new(x, 0, 0), cards, 0, way).SetScale(new(1, 0.8f, 1));
    }

    protected override void OnStarted() => _scroll = task_ScrollCommand.SetInit(Object, TouchArea);

    protected override void OnUpdate()
    {
        float page = PageShare * TouchArea.Get<FlatBoxCollider>()!.Size.Y;
        // The requests must come before SetUpDate, and GetScrollY is read after it. In a window
        // 600 high, one press asks for 480, so a fifth of the old view stays in sight.
        if (Up.IsButtonTouch()) _scroll.ScrollBy(-page);
        if (Down.IsButtonTouch()) _scroll.ScrollBy(page);
        _scroll.SetUpDate();
        float y = Math.Clamp(Cards.LocalPosition.Y + _scroll.GetScrollY(), 0, Way);
        Cards.LocalPosition = Cards.LocalPosition.WithY(y);
        Offer(Up, ref _isAtTop, y <= 0);
        Offer(Down, ref _isAtEnd, y >= Way);
    }

    static string? Read(string page, string language) => qzFileIO.Load<string>($"{_Qv_Folder.TEXT}{language}/{page}{language}");

    static void Offer(task_SpriteButton button, ref bool? isAtLimit, bool isNow)
    {
        // The button is touched only on a change. The state starts as null, which equals neither
        // value, so the first update sets it in any case.
        if (isAtLimit == isNow) return;
        isAtLimit = isNow;
        button.SetButtonTouchOn_Col(!isNow);
    }
}
