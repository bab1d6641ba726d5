using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG640;

/// <summary>A hedgehog who walks on bars.</summary>
sealed record Hedgehog(LivingFigure Figure, SceneObject LeftArm, SceneObject RightArm)
{
    /// <summary>It stands on top of the bar, whose middle is its place.</summary>
    const float FeetHeight = 27, Size = 0.84f;

    const float PixelsPerUnit = 3.5f;

    static readonly Color Spines = Palette.Rgb(0xA06A4E), Skin = Palette.Rgb(0xFFE3C2), Shirt = Palette.Rgb(0x5BB9E8);

    public static Hedgehog Build(SceneObject parent)
    {
        var figure = LivingFigure.Build(
            parent, "Hedgehog", Body, height: 30, Head, neck: new(0, 48), face: new(0, 24), faceSize: 0.95f);
        figure.WithNose(Palette.Rgb(0x7A4560));
        figure.Object.LocalPosition = new(0, FeetHeight, 0);
        figure.Object.LocalScale = new(Size, Size, 1);
        return new(figure, Arm("LeftArm", 1), Arm("RightArm", -1));

        // Seen from behind, the left arm is the right one.
        SceneObject Arm(string name, int side)
        {
            var shoulder = Ui.Group(figure.Object.Child("Body"), $"{name}Joint", 20 * side, 40);
            shoulder.LocalAngles = new(0, side > 0 ? 0 : 180, 0);
            return Ui.Image(shoulder, ArmSprite, name: name).Object;
        }
    }

    static Sprite Body => Painter.Sprite("HedgehogBody", 110, 100, p =>
    {
        p.Clay(Spiny(34).At(0, 2), Spines);
        foreach (int side in (int[])[-1, 1]) p.Clay(Oval(24, 15).At(13 * side, -29), Skin.Darker(0.15f));
        p.Clay(Oval(48, 48).At(0, 1), Shirt).Fill(Box(44, 6, 3).At(0, 4) + Box(44, 6, 3).At(0, -9), Color.White);
    }, pixelsPerUnit: PixelsPerUnit);

    static Sprite Head => Painter.Sprite("HedgehogHead", 130, 120, p =>
    {
        p.Clay(Spiny(47).At(0, 6), Spines);
        foreach (int side in (int[])[-1, 1]) p.Clay(Circle(10).At(31 * side, 21), Skin.Darker(0.15f));
        p.Clay(Oval(74, 60).At(0, -4), Skin);
        p.Cheeks(26, -9, width: 14);
    }, pixelsPerUnit: PixelsPerUnit);

    static Sprite ArmSprite => Painter.Sprite("HedgehogArm", 70, 30, p =>
        p.Clay(Pill(24, 13).At(9, 0), Shirt).Clay(Circle(7.5f).At(23, 0), Skin), pixelsPerUnit: PixelsPerUnit);

    static Figure Spiny(float radius) => Star(radius, points: 17, waist: 0.86f);
}
