using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG389;

/// <summary>What lies on the board: gilt paper lace for the log, its cream, and what will decorate it.</summary>
static class FestiveBoard
{
    const float Top = 1, HalfWidth = 13, HalfDepth = 7.6f;

    public static void Lay(SceneObject board)
    {
        board.Part("Lace", Materials.Clay, Lace).At(0, Top, 0).WithoutShadow();
        board.Part("Cream", Materials.Wet, static () => Pantry.BowlOf(Chocolate, Sky, Sunshine))
            .At(17.4f, Top, -4.6f).Turned(0, 200, 0).Scaled(0.8f);
        var plate = board.AddChild("Decorations", new(-16, Top, -6));
        Tools.Plate.Build(plate, Mint).Scaled(0.42f);
        plate.Part("Food", Materials.Wet, static () => Pantry.Strawberry(0.55f).Turn(0, -35, 0).Move(1.6f, 0, 1.6f)
            .Add(Pantry.Strawberry(0.5f).Turn(0, 25, 0).Move(1.4f, 0, -1.9f))
            .Add(YuleLog.Mushroom().Move(-2, 0, -1.6f)).Add(YuleLog.Mushroom().Scale(0.8f).Move(-2.6f, 0, 1.2f))).At(0, 0.4f, 0);
        board.Part("Holly", Materials.Vegetable, static () => YuleLog.Holly().Scale(1.5f).Move(16.6f, 0, 5.4f)
            .Add(YuleLog.Holly().Scale(1.3f).Turn(0, 40, 0).Move(-16.8f, 0, 5.8f))).At(0, Top, 0);
    }

    static Shape Lace()
    {
        const float Step = 1.9f;
        int across = (int)(2 * HalfWidth / Step), deep = (int)(2 * HalfDepth / Step);
        var dot = Disc(Brass, 1.1f, 0.1f);
        return Shape.Many(2 * (across + deep), i => dot.Copy().Move(i < 2 * across
                ? new((i / 2 + 0.5f) * 2 * HalfWidth / across - HalfWidth, 0, i % 2 == 0 ? HalfDepth : -HalfDepth)
                : new(i % 2 == 0 ? HalfWidth : -HalfWidth, 0, ((i - 2 * across) / 2 + 0.5f) * 2 * HalfDepth / deep - HalfDepth)))
            .Add(Sheet(0, Enamel, 0.14f)).Add(Sheet(1.3f, Cherry.Lighter(0.12f), 0.2f));
    }

    static Shape Sheet(float inset, Color color, float height) =>
        Shape.Extrude(Outline.Rectangle(2 * (HalfWidth - inset), 2 * (HalfDepth - inset), 1), height, 0.02f)
            .Paint(color).Move(0, height / 2, 0);
}
