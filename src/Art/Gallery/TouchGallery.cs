/*
 * Lets fingers drag fruit about and type a name that is kept. One instance serves as content and
 * registers the scene; Page adds another as a component, with its field and label set, and that
 * one handles the input. Each frame it passes the touches to Follow, which moves fruit or opens
 * the keyboard, and while a keyboard is open ShowTyping copies its text.
 */
namespace Kelu.Art;

/// <summary>
/// The gallery page of the engine's input: fingers, flat colliders and typing, with a name that is kept in the preferences.
/// The game's own screens read touches through their recognisers instead; see docs/gestures.md.
/// </summary>
sealed class TouchGallery : Component, IContent
{
    const string NameKey = "Gallery.Name";
    const int LongestName = 16;

    static readonly string[] Fruits = ["strawberry", "lemon", "red_apple", "watermelon", "banana"];

    /// <summary>
    /// FingerId is the index, so several fingers can carry fruit at once; null means that the
    /// finger holds nothing.
    /// </summary>
    readonly SceneObject?[] _carried = new SceneObject?[Input.MaxFingers];
    FlatCollider _field = null!;
    TextRenderer _name = null!;
    Keyboard? _keyboard;

    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Touch", Page);

    protected override void OnUpdate()
    {
        foreach (var touch in Input.Touches) Follow(touch, ref _carried[touch.FingerId]);
        if (_keyboard is not null) ShowTyping(_keyboard);
    }

    static void Page()
    {
        var page = GalleryPage.Flat("Touch and keys", Palette.TileTop);
        Ui.Backdrop(page, BackdropPattern.Dots, Palette.Sky);
        Ui.Image(page, UiSprites.Card(820, 500), y: -10);
        Ui.Label(page, "Drag the fruit. The right button presses with two fingers.", y: 190, width: 760);
        Ui.Label(page, "Tap the field, type a name and press Enter.", y: -110, width: 760);

        var field = Ui.Image(page, UiSprites.Well(420, 64), y: -180, name: "Field").Object;
        page.Add(new TouchGallery
        {
            _field = field.Add<FlatBoxCollider>(),
            _name = Ui.Label(field, Preferences.GetString(NameKey) ?? "Kelu", width: 390),
        });
        foreach (var (i, fruit) in Fruits.Index())
            Ui.Picture(page, fruit, 110, (i - 2) * 150, 45).Object.Add(new FlatCircleCollider { Radius = 55 });
    }

    void Follow(Touch touch, ref SceneObject? carried)
    {
        var point = Camera.Showing(Object.Layer)!.ScreenToWorld(touch.Position.WithZ(0));
        // The last collider in the list is taken. An empty list doesn't match, so a touch on bare
        // ground picks up nothing.
        if (touch.Phase == TouchPhase.Began && Physics.FlatCollidersAt(new(point.X, point.Y)) is [.., var touched])
        {
            if (touched == _field) _keyboard = Keyboard.Open(_name.Text, LongestName);
            else carried = touched.Object;
        }
        if (carried != null) carried.Position = point.WithZ(0);
        // Clearing comes after the move, so the fruit still reaches the point where the finger was
        // lifted.
        if (!touch.IsDown) carried = null;
    }

    void ShowTyping(Keyboard keyboard)
    {
        _name.Text = keyboard.Text;
        // The label is set before this check and so shows the final text too. Clearing _keyboard
        // below ends the calls, so a name is stored once.
        if (!keyboard.IsDone) return;
        Preferences.SetString(NameKey, keyboard.Text);
        Preferences.Save();
        _keyboard = null;
    }
}
