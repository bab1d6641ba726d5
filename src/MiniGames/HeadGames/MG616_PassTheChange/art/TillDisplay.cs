using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG616;

/// <summary>The till's display: what was paid, less the price, is the change.</summary>
sealed class TillDisplay : Component
{
    const float Width = 252, Height = 232, NumberSize = 50, FruitSize = 46, SlowFade = 1800, QuickFade = 10;

    static readonly Vector3 VEC_POS_PAY = new(-186, 120, 0), VEC_POS_PRICE = new(-186, 45, 0), VEC_POS_CHANGE = new(-186, -32, 0);
    static readonly Vector2 FruitPlace = new(-376, 45);
    static readonly Vector3 Place = new(-292, 45, 5);

    TextRenderer _pay = null!, _price = null!, _change = null!, _question = null!;
    SpriteRenderer _fruit = null!;

    public static TillDisplay Build(SceneObject flat)
    {
        var display = Ui.Group(flat, "Till display");
        Ui.Image(display, Painter.Sprite("TillDisplay", Width + 20, Height + 20, PaintScreen)).Object.LocalPosition = Place;
        return display.Add(new TillDisplay
        {
            _fruit = Ui.Group(display, "Fruit", FruitPlace.X, FruitPlace.Y).Add<SpriteRenderer>(),
            _pay = Number(VEC_POS_PAY, Palette.Rgb(0x9BF08A)),
            _price = Number(VEC_POS_PRICE, Palette.Rgb(0x8FE6FF)),
            _change = Number(VEC_POS_CHANGE, Color.White),
            _question = Number(VEC_POS_CHANGE, Palette.Sunshine),
        });

        TextRenderer Number(Vector3 place, Color color)
        {
            var number = Ui.Label(display, "", new TextStyle(NumberSize, color), anchor: TextAnchor.MiddleRight);
            number.Object.LocalPosition = place;
            return number;
        }
    }

    public void SetPay(int money) => Show(_pay, $"{money}");

    public void SetPrice(int money, int fruit)
    {
        _fruit.Sprite = Photos.Of("Fruit", FruitSize, FruitSize, place => Fruits.Build(place, fruit, out _), variant: fruit);
        Show(_price, $"−{money}");
    }

    /// <summary>A hint for who takes long, so it comes slowly; or what has been found.</summary>
    public void SetChange(int money, bool atOnce = false)
    {
        _question.Text = "";
        _change.Text = $"{money}";
        // A hint may still be on its way.
        _change.Object.GetAll<task_CellFade>().ForEach(static fade => fade.ReleaseTask());
        float frames = atOnce ? QuickFade : SlowFade;
        task_CellFade.EntryTask_Kill(_change.Object, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, frames);
    }

    public void Clear()
    {
        _pay.Text = _price.Text = _change.Text = _question.Text = "";
        _fruit.Sprite = null;
    }

    public void Ask() => Show(_question, "?");

    static void Show(TextRenderer number, string text)
    {
        number.Text = text;
        number.Object.Animate(Clip.Once("Pop", 0.2f).Scale("", 1.3f, 0.95f, 1));
    }

    static void PaintScreen(Painter p)
    {
        var screen = Box(Width, Height, 22);
        p.Slab(screen, new(Palette.Rgb(0xB5EBDD), Palette.Rgb(0x8FD6C4), Palette.Rgb(0x5FA596)), lip: 6, shadow: false);
        var glass = Box(Width - 22, Height - 22, 14);
        p.Fill(glass, (Palette.Rgb(0x55508E), Palette.Rgb(0x3F3B70))).Sunk(glass, depth: 4, strength: 0.4f);
        p.Fill(Pill(Width - 50, 5).At(0, -37), Color.White.WithAlpha(0.85f));
        p.Picture("coin", 44, -84, 75).Picture("raised_hand", 42, -84, -76);
        p.Soft(Polygon((-112, 104), (-40, 104), (-100, -104), (-112, -104)), Color.White.WithAlpha(0.07f), blur: 3);
    }
}
