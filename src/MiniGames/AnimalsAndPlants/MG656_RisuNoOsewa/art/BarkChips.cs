/*
 * Throws nine chips and leaves once from where a squirrel stands, and clears them away by itself.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG656;

/// <summary>Chips of bark that fly when a squirrel stamps its feet.</summary>
static class BarkChips
{
    const float Seconds = 0.9f;

    static Sprite[] Chips =>
    [
        Painter.Sprite("BarkChip", 24, 24, static p =>
            p.Clay(Polygon((-7, -4), (6, -5), (8, 3), (-3, 6)).Grown(1), Palette.Rgb(0x9C6B50))),
        Painter.Sprite("BarkLeaf", 24, 24, p => p.Clay(Oval(8, 17), Palette.Rgb(0xF2A23C))),
    ];

    public static void Burst(SceneObject squirrel)
    {
        // Hung on the parent, because the squirrel is destroyed about ten frames later, while the
        // chips still fly.
        var chips = Ui.Group(squirrel.Parent, "BarkChips");
        chips.LocalPosition = squirrel.LocalPosition - Vector3.UnitZ;
        chips.Add(new ParticleEmitter
        {
            Sprites = Chips, Loops = false, Bursts = [new(9)], Lifetime = (0.5f, 0.8f), Shape = EmitterShape.Cone(60),
            Speed = (120, 240), Gravity = 500, Size = (16, 26), Spin = (-300, 300), AlphaOverLife = [1, 1, 0],
        });
        // Seconds must exceed the longest Lifetime, 0.8, or chips would vanish in flight.
        chips.Destroy(Seconds);
    }
}
