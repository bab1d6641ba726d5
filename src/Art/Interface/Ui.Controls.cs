/*
 * Assembles buttons, a stop watch and a progress bar from sprites. Both button builders go through
 * Pressable, which paints the sprites of all states up front and makes the Content child that
 * Button fills with picture and caption. Clock and ProgressBar hand their renderers to a ClockLook
 * or GaugeLook, through which the caller sets the share shown.
 */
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
        // At 188 by 54 a picture is 37.8 wide and centred at 34 - 94 = -60; the caption shifts
        // right by 18.9 and gets 120.5, so it starts near -41, where the picture ends.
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
        // The order matters: ClockLook.Left picks index 0 from a half up, 1 from a quarter up,
        // else 2.
        look.Pies = [UiSprites.ClockPie(radius, Slabs.Good), UiSprites.ClockPie(radius, Slabs.Fair),
            UiSprites.ClockPie(radius, Slabs.Over)];
        look.Pie = Image(body, look.Pies[0]);
        // Has to run the same way as the hand, which Left turns by 360 times the share, so 90
        // degrees at 0.25.
        look.Pie.Fill = SpriteFill.CounterClockwise;
        look.Hand = Image(body, UiSprites.ClockHand(radius)).Object;
        return look;
    }

    /// <summary>A gauge that fills from the left.</summary>
    public static GaugeLook ProgressBar(
        SceneObject? parent, float x = 0, float y = 0, float width = 300, float height = 22, SlabColors? colors = null)
    {
        var trough = Image(parent, UiSprites.Gauge(width, height), x, y).Object;
        // Bar is set before Value because initializers run in order and Value's setter writes to
        // Bar.
        return trough.Add(
            new GaugeLook { Bar = Image(trough, UiSprites.GaugeFill(width, height, colors)), Value = 0 });
    }

    /// <summary>Makes an object the face of a button, with a sprite for each state.</summary>
    public static ButtonLook Pressable(SceneObject button, Vector2 size, Func<ButtonState, Sprite> spriteOf)
    {
        // GetValues sorts by number, so an index equals its state only while ButtonState counts
        // from 0 without gaps.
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
