/*
 * Makes the food in the pot and the looks of its liquid. Build chooses beans or stew by the dish
 * and makes two layers of either: a crowded Mass further down and a sparse Float near the surface.
 * Both go to MG032_Ingred, which raises them together and turns each at its own speed.
 */
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG032;

/// <summary>What simmers under the foam: red beans, or the meat and vegetables of a stew.</summary>
static class PotContents
{
    public static readonly LiquidLook BeanWater = new(Color.Hex(0xB8503F), Color.Hex(0xD98468))
        { Opacity = 0.6f, Gloss = 0.9f, Foam = Enamel };
    public static readonly LiquidLook StewBroth = new(Golden, Butter) { Opacity = 0.5f, Gloss = 0.9f };

    /// <summary>
    /// The scene hangs the food under its root, not under the scaled pot, so a change of PotSize
    /// there does not carry over to this.
    /// </summary>
    const float Radius = 9.2f;

    static readonly Color Bean = Color.Hex(0x9C2F3C), StewedOnion = Color.Hex(0xEFC98C);

    public static MG032_Ingred Build(SceneObject parent, _MG032_PARA_DEF dish, float surface)
    {
        bool isBeans = dish == _MG032_PARA_DEF._000;
        // The origin lies on the surface, so the negative heights of the layers below are depths
        // under it.
        var root = parent.AddChild("Contents", new(0, surface, 0)).AsMover().Hidden();
        return root.Add(new MG032_Ingred
        {
            m_objLinkedMass = isBeans
                ? root.Part("Mass", Materials.Wet, () => Beans(160, Radius, 0)).At(0, -1.4f, 0).AsMover()
                : root.Part("Mass", Materials.Wet, () => Stew(26, Radius, 0)).At(0, -1.6f, 0).AsMover(),
            m_objLinkedFloat = isBeans
                ? root.Part("Float", Materials.Wet, () => Beans(14, 7.2f, 5)).At(0, -0.15f, 0).AsMover()
                : root.Part("Float", Materials.Wet, () => Stew(7, 5.8f, 3)).At(0, -0.4f, 0).AsMover(),
        });
    }

    /// <summary>
    /// The cream spot is painted by the bean's own Z, near its side at 0.52, so Paint must come
    /// before Turn and Move.
    /// </summary>
    static Shape Beans(int count, float radius, int seed) => Shape.Many(count, i =>
        Shape.Ball(0.74f, 0.48f, 0.52f, segments: 10)
            .Paint(point => Color.Lerp(Bean, Cream, Maths.SmoothStep(0.42f, 0.5f, point.Z)))
            .Turn(0, 360 * Shape.Jitter(i, seed), 0)
            .Move(Shape.Spread(i, count, radius).WithY(0.5f * Shape.Jitter(i, seed + 1))));

    /// <summary>
    /// The seed also shifts which ingredient comes first: with seed 3, seven pieces run pork,
    /// potato, carrot, onion, pork, potato, carrot.
    /// </summary>
    static Shape Stew(int count, float radius, int seed) => Shape.Many(count, i => (((i + seed) % 4) switch
    {
        0 => Handfuls.Potato.Pieces[0]().Scale(1.25f),
        1 => Handfuls.Carrot.Pieces[0]().Scale(1.1f),
        2 => Handfuls.OnionStrips.Pieces[0]().Paint(StewedOnion),
        _ => Handfuls.PorkBelly.Pieces[0]().Scale(0.85f).Paint(MeatHalf),
    }).Turn(0, 360 * Shape.Jitter(i, seed), 0).Move(Shape.Spread(i, count, radius).WithY(0.6f * Shape.Jitter(i, seed + 1))));
}
