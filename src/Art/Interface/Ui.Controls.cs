namespace Kelu.Art;

public static partial class Ui
{
    /// <summary>
    /// A pill with a caption and perhaps a picture. Its object is called <paramref name="name"/>, for hands to find.
    /// </summary>
    public static ButtonLook Button(
        SceneObject? parent, string name, string? caption, float x = 0, float y = 0, float width = 188, float height = 54,
        SlabColors? colors = null, string? picture = null)
    {
        var look = Pressable(Group(parent, name, x, y), new Vector2(width, height), state =>
            UiSprites.Button(width, height, colors, state));
        float iconRoom = picture == null ? 0 : height * 0.7f;
        if (picture != null)
            look.Icon = Image(look.Content, Pictures.Sprite(picture, iconRoom), x: height * 0.63f - width / 2);
        look.LabelStyle = TextStyles.On(colors ?? Slabs.Primary, height * 0.42f);
        look.Label = Label(look.Content, caption, look.LabelStyle, x: iconRoom / 2, width: width - iconRoom - height * 0.55f,
            height: height - 12);
        return look;
    }

    /// <summary>A round button whose object is called after its symbol.</summary>
    public static ButtonLook RoundButton(
        SceneObject? parent, Symbol symbol, float x = 0, float y = 0, float diameter = 64, SlabColors? colors = null) =>
        Pressable(Group(parent, $"{symbol}", x, y), new Vector2(diameter), state =>
            UiSprites.RoundButton(symbol, diameter, colors, state));

    public static ClockLook Clock(SceneObject? parent, float x = 0, float y = 0, float radius = 46)
    {
        var body = Image(parent, UiSprites.ClockBody(radius), x, y).Object;
        var look = body.Add<ClockLook>();
        look.Pies = [UiSprites.ClockPie(radius, Slabs.Good), UiSprites.ClockPie(radius, Slabs.Fair),
            UiSprites.ClockPie(radius, Slabs.Over)];
        look.Pie = Image(body, look.Pies[0]);
        look.Pie.Fill = SpriteFill.CounterClockwise;
        look.Hand = Image(body, UiSprites.ClockHand(radius)).Object;
        return look;
    }

    /// <summary>A gauge with a marker; without zones of its own it has the five usual verdicts.</summary>
    public static GaugeLook Gauge(
        SceneObject? parent, float x = 0, float y = 0, float width = 436, float height = 34, GaugeZone[]? zones = null)
    {
        var trough = Image(parent, UiSprites.Gauge(width, height, zones ?? GaugeZone.Verdicts()), x, y).Object;
        return trough.Add(
            new GaugeLook { Width = width, Marker = Image(trough, UiSprites.GaugeMarker(height)).Object, Value = 0 });
    }

    /// <summary>A gauge that fills from the left.</summary>
    public static GaugeLook ProgressBar(
        SceneObject? parent, float x = 0, float y = 0, float width = 300, float height = 22, SlabColors? colors = null)
    {
        var trough = Image(parent, UiSprites.Gauge(width, height), x, y).Object;
        return trough.Add(
            new GaugeLook { Width = width, Bar = Image(trough, UiSprites.GaugeFill(width, height, colors)), Value = 0 });
    }

    /// <summary>Three hollows, 290 units wide together, into which the stars that were won pop one after another.</summary>
    public static SceneObject Stars(SceneObject? parent, int won, float x = 0, float y = 0, float delay = 0)
    {
        var row = Group(parent, "Stars", x, y);
        for (int i = 0; i < 3; i++)
        {
            int side = i - 1;
            float size = side == 0 ? 106 : 90;
            var hollow = Image(row, UiSprites.Star(size, won: false), 100 * side, side == 0 ? 6 : -6, -10 * side, $"Hollow{i}");
            if (i < won)
                Image(hollow.Object, UiSprites.Star(size), name: $"Star{i}").Object.Popping(delay + i * PopIn.Stagger);
        }
        return row;
    }

    /// <summary>Score digits; set them with <see cref="TextRenderer.SetNumber"/> as often as they change.</summary>
    public static TextRenderer Score(SceneObject? parent, float x = 0, float y = 0, TextAnchor anchor = TextAnchor.MiddleRight) =>
        Label(parent, "0", TextStyles.Score, x, y, anchor: anchor);

    /// <summary>A number on a pill with a badge at its left end, as for coins; the pill is the returned text's parent.</summary>
    public static TextRenderer Counter(SceneObject? parent, Sprite badge, float x = 0, float y = 0, float width = 150)
    {
        const float Height = 42;
        var pill = Image(parent, UiSprites.Card(width, Height, corner: Height), x, y, name: "Counter").Object;
        Image(pill, badge, x: 14 - width / 2);
        return Label(pill, "0", TextStyles.Heading, x: width / 2 - 16, width: width - 62, anchor: TextAnchor.MiddleRight);
    }

    /// <summary>Makes an object the face of a button, with a sprite for each state.</summary>
    public static ButtonLook Pressable(SceneObject button, Vector2 size, Func<ButtonState, Sprite> spriteOf)
    {
        Sprite[] sprites = [.. Enum.GetValues<ButtonState>().Select(spriteOf)];
        return button.Add(new ButtonLook
        {
            Size = size,
            Sprites = sprites,
            Face = button.Add(new SpriteRenderer { Sprite = sprites[0] }),
            Content = button.AddChild("Content"),
        });
    }
}
