using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG123;

/// <summary>A stall: an awning from behind which things fall, and a counter behind which they vanish.</summary>
static class Stall
{
    const int Strips = 22, Pennants = 13;
    const float StripWidth = 6, Width = Strips * StripWidth, Front = 9, Back = -14;
    const float AwningY = 46, AwningHeight = 16, CounterY = 10.6f, CounterHeight = 14, WallHeight = 70, StringY = 42;
    const float ShelfX = 28, ShelfY = 28;

    public static void Build(SceneObject root, bool isEclair)
    {
        var color = isEclair ? Rose : Cherry;
        root.Part("Awning", Materials.Clay, Meshes.Of(color, Awning)).At(0, AwningY, Front).NeverShaded();
        root.Part("Counter", Materials.Clay, Meshes.Of(color, Counter)).At(0, CounterY, Front).NeverShaded();
        root.Part("Wall", Materials.Clay, Meshes.Of(isEclair ? Mint.Lighter(0.45f) : Sky.Lighter(0.5f), Wall)).At(0, 0, Back)
            .NeverShaded();
        root.Part("Shelves", Materials.Enamel, Meshes.Of(isEclair, Shelves)).At(0, ShelfY, Back + 3.8f).NeverShaded();
        root.Part("Pennants", Materials.Clay, Bunting).At(0, StringY, Back + 1).NeverShaded();
    }

    static Shape Awning(Color color) => Shape.Many(Strips, i => Shape.Extrude(
            [
                (-StripWidth / 2, 0, 2.9f), (StripWidth / 2, 0, 2.9f),
                (StripWidth / 2, AwningHeight), (-StripWidth / 2, AwningHeight),
            ], 0.8f).Turn(-90, 0, 0)
        .Paint(i % 2 == 0 ? color : Enamel).Move(StripWidth * (i - Strips / 2 + 0.5f), 0, 0));

    static Shape Counter(Color color) => Shape.Box(Width, CounterHeight, 1.5f, 0.3f).Paint(color.Lighter(0.15f))
        .Move(0, -CounterHeight / 2, 0)
        .Add(Shape.Box(Width, 1.4f, 4, 0.5f).Paint(Enamel).Move(0, -0.3f, 0));

    static Shape Wall(Color color) => Shape.Box(Width, WallHeight, 1, 0.2f).Paint(color).Move(0, WallHeight / 2, 0)
        .Add(Shape.Many(Strips / 2, i => Shape.Box(0.4f, WallHeight, 1, 0.1f).Paint(color.Darker(0.08f))
            .Move(2 * StripWidth * (i - Strips / 4 + 0.5f), WallHeight / 2, 0.2f)));

    /// <summary>Two of them, beside the lanes in which things fall.</summary>
    static Shape Shelves(bool isEclair)
    {
        (Tool Tool, Color Color)[] things = isEclair
            ? [(Tools.Jar, Cherry.Lighter(0.2f)), (Tools.Cup, Lilac), (Tools.Cup, Sky), (Tools.Jar, Butter)]
            : [(Tools.SqueezeBottle, Palette.Tomato), (Tools.SqueezeBottle, Sunshine), (Tools.Cup, Rose), (Tools.Jar, Pea)];
        float[] places = [ShelfX + 3, ShelfX - 3, 3 - ShelfX, -ShelfX - 3];
        return Shape.Box(14, 1.2f, 5, 0.5f).Paint(Wood).Move(ShelfX, -0.6f, 0).AndMirrored().Add(Shape.Many(things.Length, i =>
            things[i].Tool.ToShape(things[i].Color).Scale(0.9f).Move(places[i], 0, 0)));
    }

    static Shape Bunting()
    {
        Color[] colors = [Coral, Sunshine, Mint, Lilac];
        var cord = Enumerable.Range(-Pennants / 2, Pennants)
            .Select(static i => new Vector3(6 * i, -2.4f * MathF.Cos(0.55f * i), 0)).ToArray();
        return Shape.Sweep(cord, 0.22f).Paint(Cocoa.Lighter(0.4f)).Add(Shape.Many(Pennants, i => Shape
            .Extrude([(-2, 0, 0.2f), (0, -4.4f, 0.3f), (2, 0, 0.2f)], 0.3f).Turn(-90, 0, 0)
            .Paint(colors[i % colors.Length]).Move(cord[i])));
    }
}
