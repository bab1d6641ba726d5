using static Kelu.Art.Palette;
using static Kelu.Game.IN_INGRED_TYPE;

namespace Kelu.Game;

/// <summary>
/// What lies in the bowls, so that a player knows it at a glance: pieces by their shape, eggs by their yolks.
/// </summary>
static class PouringContents
{
    const float Depth = 2.6f;

    /// <summary>Null for what looks like any other powder or liquid of its colour.</summary>
    public static Func<Shape>? Of(IN_INGRED_TYPE kind) => kind switch
    {
        ingred_in_00_00_FriedOnions => FriedOnions,
        ingred_in_24_00_Lemon => LemonJuice,
        ingred_in_27_01_Shouga => () => Gratings(Butter.Lighter(0.1f), length: 0.75f),
        ingred_in_79_00_Cheese => () => Gratings(Sunshine, length: 1.25f),
        ingred_in_30_00_Avocado => () => Blocks(Leaf.Lighter(0.35f), 10).Add(Blocks(Pea, 6).Scale(0.8f, 1.1f, 0.8f)),
        ingred_in_31_00_Wasabi => Wasabi,
        ingred_in_01_00_BreadCrumbs => Crumbs,
        ingred_in_07_00_Egg => Eggs,
        ingred_in_12_00_Laurier => () => Leaves(DarkLeaf.Lighter(0.1f), 7, 2.1f),
        ingred_in_75_00_Basil => Pesto,
        ingred_in_84_00_Oregano => () => Leaves(Pea, 22, 0.9f),
        ingred_in_14_00_Asari => () => Pile(Handfuls.Clams with { Pieces = [Handfuls.Clams.Pieces[^1]] }, 9, 0.95f),
        ingred_in_17_00_FryVege => () => Pile(Handfuls.MixedVegetables, 20, 0.95f),
        ingred_in_74_00_CutVege => CrabAndLeek,
        ingred_in_20_01_Curry => () => Blocks(MeatDone, 6),
        ingred_in_58_00_Buiyon or ingred_in_59_00_Konsome => () => Blocks(Sunshine, 5),
        ingred_in_125_00_Ingen => Beans,
        _ => null,
    };

    static Shape Mound(Color color) => Shape.Ball(3.6f, 0.9f, 3.6f).Paint(color).Move(0, Depth - 0.4f, 0);

    static Shape Crumbs() => Mound(Coat.Crumbed.Color).Add(Garnish.BreadCrumbs(170, 3.4f, 0.7f).Move(0, Depth + 0.1f, 0));

    /// <summary>Diced, as they fall and lie in the bowl.</summary>
    static Shape FriedOnions() => Mound(OnionSkin).Add(Shape.Many(44, i =>
        Shape.Ball(0.42f, 0.36f, 0.42f, squareness: 4, segments: 8).Paint(Color.Lerp(OnionSkin, Butter, 0.7f * Shape.Jitter(i)))
            .Turn(20 * Shape.Jitter(i, 1), 137 * i, 0).Move(0.9f * OnMound(i, 44) + 0.35f * Vector3.UnitY)));

    static Shape LemonJuice() => Shape.Cylinder(3.8f, 0.2f, 0, 18).Paint(Lemon.Lighter(0.45f)).Move(0, Depth + 0.1f, 0)
        .Add(Foods.Lemon.Slice().Scale(0.72f).Move(0.5f, Depth + 0.4f, 0.3f));

    static Shape Gratings(Color color, float length) => Mound(color).Add(Shape.Many(46, i =>
        Shape.Ball(length, 0.16f, 0.17f, segments: 6).Paint(color.Lighter(0.1f + 0.4f * Shape.Jitter(i)))
            .Turn(0, 137 * i, 0).Move(0.88f * OnMound(i, 46) + 0.35f * Vector3.UnitY)));

    /// <summary>A paste, piled up with a spoon.</summary>
    static Shape Wasabi() => Garnish.Swirl(Leaf.Lighter(0.15f)).Scale(2, 1.2f, 2).Move(0, Depth - 0.5f, 0);

    static Shape Eggs() => Shape.Cylinder(3.8f, 0.2f, 0, 18).Paint(EggCream).Move(0, Depth + 0.1f, 0)
        .Add(Shape.Ball(1.45f, 0.85f, 1.45f, segments: 14).Paint(Yolk).Move(0, Depth + 0.25f, 1.75f).Around(3));

    static Shape Pesto() => Mound(Pea.Darker(0.25f)).Add(Shape.Many(30, i => Shape.Ball(0.36f, 0.2f, 0.3f, segments: 6)
        .Paint(i % 4 == 0 ? Butter : Leaf.Lighter(0.2f * Shape.Jitter(i))).Move(0.95f * OnMound(i, 30) + 0.35f * Vector3.UnitY)));

    static Shape CrabAndLeek() => Mound(Leaf.Lighter(0.2f)).Add(Shape.Many(24, i =>
        (i % 2 == 0 ? Preparations.CrabMeat() : Shape.Torus(0.6f, 0.24f, 10).Paint(Leaf))
            .Turn(20 * Shape.Jitter(i, 1), 137 * i, 0).Move(0.85f * OnMound(i, 24) + 0.7f * Vector3.UnitY)));

    static Shape Leaves(Color color, int count, float length) => Mound(color.Darker(0.3f)).Add(Shape.Many(count, i =>
        Shape.Ball(length, 0.14f, 0.42f * length, segments: 8).Paint(color.Lighter(0.3f * Shape.Jitter(i)))
            .Turn(20 * Shape.Jitter(i, 1), 360 * Shape.Jitter(i), 20 * Shape.Jitter(i, 2))
            .Move(0.8f * OnMound(i, count) + 0.5f * Vector3.UnitY)));

    static Shape Blocks(Color color, int count) => Shape.Many(count, i =>
        Shape.Box(2.1f, 1.5f, 2.1f, 0.35f).Paint(color.Lighter(0.2f * Shape.Jitter(i))).Turn(8, 70 * i, 6)
            .Move(Shape.Spread(i, count, 2.5f).WithY(Depth + 0.2f + 0.5f * (i % 2))));

    static Shape Beans() => Shape.Many(14, i => Shape.Capsule(new(-1.5f, 0, 0), new(1.5f, 0, 0.3f), 0.4f)
        .Paint(Pea.Lighter(0.25f * Shape.Jitter(i))).Turn(0, 50 * Shape.Jitter(i), 0)
        .Move(new Vector3(0, Depth + 0.1f * i, 2.4f * (Shape.Jitter(i, 3) - 0.5f) * 2)));

    static Shape Pile(Handful food, int count, float size) => Shape.Many(count, i =>
        food.Pieces[i % food.Pieces.Length]().Scale(size).Turn(15, 137 * i, 10).Move(OnMound(i, count) + 0.2f * Vector3.UnitY));

    static Vector3 OnMound(int index, int count)
    {
        var place = Shape.Spread(index, count, 3.3f);
        return place.WithY(Depth + 0.55f * (1 - place.LengthSquared() / 12));
    }
}
