namespace Kelu.MiniGames.MG090;

/// <summary>The food from the side, above its flame: each half stands by the gauge of its side and browns as that does.</summary>
sealed class SidePicture : Component
{
    const float Width = 92, Height = 62, Corner = 24, Seam = 3, Rim = 5;

    SceneObject _food = null!;
    SpriteRenderer _upper = null!, _lower = null!;
    Color _raw, _done;

    public static SidePicture Build(SceneObject panel, float x, float y, bool isPatty)
    {
        var place = Ui.Group(panel, "Food", x, y);
        Ui.Image(place, Pictures.Sprite("fire", 52), 0, -0.5f * Height - 22);
        var food = Ui.Group(place, "Halves");
        Ui.Image(food, Painter.Sprite("Side rim", Width + 40, Height + 40, painter => painter
            .Shadow(Whole.Grown(Rim), drop: 3, blur: 3).Fill(Whole.Grown(Rim), Color.White)));
        var picture = new SidePicture
        {
            _food = food, _upper = Half(food, 0), _lower = Half(food, 180),
            _raw = isPatty ? Palette.MeatRaw : Palette.Butter.Lighter(0.35f),
            _done = isPatty ? Palette.MeatDone : Garnish.Crust,
        };
        picture.Show(0, 0);
        return place.Add(picture);
    }

    static Figure Whole => Figure.Box(Width, Height, Corner);

    /// <summary>How brown the sides are, from 0 over 1, done, to 2, burnt.</summary>
    public void Show(float upper, float lower) => (_upper.Color, _lower.Color) = (ColorAt(upper), ColorAt(lower));

    /// <param name="share">0 as it came into the pan, 1 upside down.</param>
    public void Turn(float share) => _food.LocalAngles = new(0, 0, 180 * share);

    Color ColorAt(float brown) => brown <= 1
        ? Color.Lerp(_raw, _done, brown)
        : Color.Lerp(_done, Palette.MeatBurnt, brown - 1);

    static SpriteRenderer Half(SceneObject food, float turn) => Ui.Image(food, Painter.Sprite("Side half", Width, Height,
        painter => painter.Fill(Whole - Figure.Box(Width, Height).At(0, (Seam - Height) / 2), Color.White)), turn: turn);
}
