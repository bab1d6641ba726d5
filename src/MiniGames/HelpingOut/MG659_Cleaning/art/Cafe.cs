using static Kelu.Game.FlatStage;

namespace Kelu.MiniGames.MG659;

/// <summary>The café behind the tables, seen from above: a tiled floor and a long bench for the guests.</summary>
static class Cafe
{
    public const float Pitch = 52;

    const float Width = 90, SeatHeight = 3.4f, SeatDepth = 5, BackHeight = 7.4f, CushionWidth = 6, GuestSize = 0.44f;

    static readonly Color Tiles = Palette.Rgb(0x5CB5AA), Velvet = Palette.Rgb(0xF0687A), Oak = Palette.Rgb(0xC98050),
        Wall = Palette.Rgb(0xFFD9A8);

    /// <summary>Hangs on both sides, beyond those of 16:9: tables come from behind one and go behind the other.</summary>
    public static Sprite Curtain => Painter.Sprite("CafeCurtain", 230, 680, static p =>
    {
        var cloth = Figure.Box(212, 700);
        p.Shadow(cloth, drop: 3, blur: 5, strength: 0.3f).Fill(cloth, Wall.Lighter(0.35f));
        p.Inside(cloth, () =>
        {
            for (int i = -3; i <= 3; i++) p.Soft(Figure.Box(15, 720).At(35.3f * i, 0), Wall.Darker(0.12f), blur: 7);
        });
    });

    /// <returns>Its guests, of whom one sees what is above the table.</returns>
    public static Visitors Build(SceneObject place)
    {
        place.Part("Floor", Materials.Clay.Patterned(Patterns.Checks, Tiles), static () =>
            Shape.Ground(Width, 60, cells: 8).MapFromAbove(9));
        Indoors.Sunlight(place, size: 22).At(Under(-300, -190, Pitch));
        Indoors.Sunlight(place, size: 22).At(Under(330, -190, Pitch));
        place.Part("Bench", Materials.Clay, Bench).At(Under(0, 104, Pitch));
        place.WithoutShadow();
        return Visitors.Build(place, GuestSize);
    }

    /// <summary>Where a guest sits who is seen at that x of the screen.</summary>
    public static Vector3 SeatAt(float x) => Under(x, 95, Pitch).WithY(0.5f);

    /// <summary>Padded with cushions, one beside the other; its front is at z = 0.</summary>
    static Shape Bench() => Shape.Many((int)(Width / CushionWidth), static i =>
    {
        float x = (i + 0.5f) * CushionWidth - Width / 2;
        var velvet = i % 2 == 0 ? Velvet : Velvet.Lighter(0.14f);
        return Shape.Box(CushionWidth, 2, SeatDepth, 0.9f).Paint(velvet.Lighter(0.12f)).Move(x, SeatHeight, -SeatDepth / 2)
            .Add(Shape.Box(CushionWidth, BackHeight, 2.2f, 1).Paint(velvet).Turn(-10, 0, 0)
                .Move(x, SeatHeight + BackHeight / 2, -SeatDepth - 1));
    })
        .Add(Shape.Box(Width, SeatHeight, SeatDepth, 0.4f).Paint(Oak).Move(0, SeatHeight / 2 - 0.6f, -SeatDepth / 2 - 0.4f))
        .Add(Shape.Box(Width, BackHeight, 1, 0.3f).Paint(Velvet.Darker(0.3f)).Turn(-10, 0, 0)
            .Move(0, SeatHeight + BackHeight / 2 - 0.5f, -SeatDepth - 1))
        .Add(Shape.Box(Width, 1.2f, 3.4f, 0.5f).Paint(Oak).Move(0, SeatHeight + BackHeight + 0.2f, -SeatDepth - 2.4f))
        .Add(Shape.Box(Width, 12, 1, 0.3f).Paint(Wall).Move(0, SeatHeight + BackHeight + 4, -SeatDepth - 4.6f));
}
