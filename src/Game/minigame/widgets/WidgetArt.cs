using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>
/// What the widgets' templates are made of. Their rules scale them by fixed factors, so each picture is painted at the size at
/// which it is seen and hung, shrunk by that factor, under the object that the rules scale.
/// </summary>
internal static class WidgetArt
{
    /// <summary>The looks of a verdict's face.</summary>
    public enum Smiley { Delighted, Calm, Worried, Cold, Dizzy }

    public static SceneObject Shrunk(string name, Sprite sprite, float factor, SceneObject? parent = null)
    {
        var holder = Ui.Group(parent, name);
        Ui.Image(holder, sprite, name: "Picture").Object.LocalScale = new Vector3(1 / factor, 1 / factor, 1);
        return holder;
    }

    public static SceneObject Template(string name, Sprite sprite, float factor = 1) =>
        SceneObject.Template(() => Shrunk(name, sprite, factor));

    /// <summary>
    /// A sprite that is painted 100 units across and shown at <paramref name="size"/>, with room for its shadow.
    /// </summary>
    public static Sprite Badge(string name, float size, Action<Painter> paint, object? variant = null) =>
        Painter.Sprite(name, size * 1.5f, size * 1.5f, p =>
            p.At(0, 0, () => paint(p), scale: size / 100), (paint.Method, variant));

    public static Sprite Face(Smiley mood, float size) => Badge($"{mood}Face", size, p =>
    {
        var colors =
            mood switch { Smiley.Delighted => Slabs.Good, Smiley.Cold => Slabs.Low, Smiley.Dizzy => Slabs.Over, _ => Slabs.Fair };
        var cheeks = Oval(17, 11).At(-28, -9) + Oval(17, 11).At(28, -9);
        p.Sticker(Circle(44), colors, border: 7).Soft(cheeks, Slabs.Pink.Top.WithAlpha(0.85f), blur: 1.5f)
            .Fill(Eye(mood).At(-17, 8) + Eye(mood).Scaled(-1, 1).At(17, 8) + Mouth(mood).At(0, -16), Palette.Text);
    }, mood);

    static Figure Eye(Smiley mood) => mood switch
    {
        Smiley.Delighted => Line(7, (-8, -2), (-4, 4), (0, 6), (4, 4), (8, -2)),
        Smiley.Cold => Line(7, (-8, 0), (8, 0)),
        Smiley.Dizzy => Line(7, (-7, 8), (7, 0), (-7, -8)),
        _ => Oval(11, 15),
    };

    static Figure Mouth(Smiley mood) => mood switch
    {
        Smiley.Delighted => (Circle(14).At(0, 6) & Box(40, 20).At(0, -4)).Grown(1.5f),
        Smiley.Calm => Line(6, (-10, 2), (-4, -2), (4, -2), (10, 2)),
        Smiley.Worried => Oval(13, 16),
        Smiley.Cold => Line(6, (-7, 0), (7, 0)),
        _ => Line(6, (-14, -3), (-7, 2), (0, -3), (7, 2), (14, -3)),
    };
}
