/*
 * Builds the template of the food that turns, one of five kinds, with six places for toppings.
 * Build sets six holders in a circle, lets the method for the variant dress them or the root, and
 * gets back one place per holder from Seats. Each place then gets a trigger low in the food, and
 * the places go in the same order to MG114_Ingred_Base, which addresses them by index. A place has
 * to be a direct child of its holder, because MG114_Ingred_Base.SetBofun bounces the place's
 * parent.
 */
using static Kelu.Art.Bakery;
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.MiniGames.MG114;

/// <summary>The foods on the turntable, by variant. Six places lie around each; their z axis points outwards.</summary>
static class Servings
{
    const int Places = 6;
    /// <summary>
    /// Variants 0 and 2 have a BasePosition.Y of 3 in the table and are built up from 0. The others
    /// have 0 there, so their food is lifted here, by this height or, for the ices, by 3.3.
    /// </summary>
    const float Disc = 3;

    public static SceneObject Build(int variant)
    {
        var root = new SceneObject(MG114_Tbl.BaseName(variant)).AsMover();
        var holders = Holders(root, MG114_Tbl.Variants[variant].Radius);
        // The last arm is reached only by variant 4, since a number outside the table has already
        // thrown at the lookup of the radius.
        var places = variant switch
        {
            0 => StrawberryCake(root, holders),
            1 => Cupcakes(holders),
            2 => HeartCookies(holders),
            3 => Ices(root, holders),
            _ => Eclairs(holders),
        };
        foreach (var place in places) place.Add(Bump(MG114_Tbl.Variants[variant].Guide.Y));
        return root.Add(new MG114_Ingred_Base
        {
            m_resGuide = SceneObject.Template(Ring), m_objLinkedPutLocators = places,
        }).Object;
    }

    /// <summary>
    /// Holder i stands at 60° times i and is turned by the same angle. With radius 7.4, holder 1
    /// lies at about x 6.4, z 3.7.
    /// </summary>
    static SceneObject[] Holders(SceneObject root, float radius) =>
    [
        .. Enumerable.Range(0, Places).Select(i => 360f / Places * i).Select(angle =>
            root.AddChild("Holder", Rotations.Euler(0, angle, 0) * new Vector3(0, 0, radius)).Turned(0, angle, 0)),
    ];

    /// <summary>Iced all over, with a rosette beside each place for a berry.</summary>
    static SceneObject[] StrawberryCake(SceneObject root, SceneObject[] holders)
    {
        const float Top = 5.4f;
        // The rosettes share the places' radius of 7.4 and are turned by 180 / 6 = 30°, half the
        // step between places, so they stand between the berries.
        root.Part("Cake", Materials.Vegetable, () => Shape.Lathe(64,
                (0, 0, 0, Cream), (10.4f, 0, 0.4f), (10.4f, Top, 0.9f), (0, Top))
            .Add(Swirl(Cream).Scale(0.95f).Ring(Places, 7.4f, Top - 0.1f).Turn(0, 180f / Places, 0))
            .Add(Swirl(Cream).Scale(1.7f, 1.4f, 1.7f).Move(0, Top - 0.1f, 0))
            .Add(Swirl(Rose.Lighter(0.45f)).Scale(1.25f, 0.95f, 1.25f).Ring(18, 10.6f)));
        return Seats(holders, Top);
    }

    static SceneObject[] Cupcakes(SceneObject[] holders)
    {
        for (int i = 0; i < holders.Length; i++)
        {
            holders[i].Part("Cupcake", Materials.Vegetable, Meshes.Of(i % 3, CreamCupcake))
                .At(0, Disc, 0).Scaled(1.25f, 0.95f, 1.25f);
        }

        return Seats(holders, 6.8f);
    }

    /// <summary>Of raw dough, with their tips outwards: the one in front is upright.</summary>
    static SceneObject[] HeartCookies(SceneObject[] holders)
    {
        foreach (var holder in holders)
            holder.Part("Cookie", Materials.Vegetable, () => HeartBiscuit(0)).Scaled(1.2f, 1, 1.2f);
        return Seats(holders, 0.85f);
    }

    static SceneObject[] Ices(SceneObject root, SceneObject[] holders)
    {
        const float Size = 0.7f;
        for (int i = 0; i < holders.Length; i++)
        {
            // Lifting the holder itself also lifts the place and the dish that SetInit later
            // copies into it.
            holders[i].LocalPosition += new Vector3(0, 3.3f, 0);
            holders[i].Part("Ice", Materials.Wet, Meshes.Of(i % 3, flavour => Detail.Coarse(() =>
                IceWithSyrup(flavour switch { 0 => Cherry, 1 => Lemon, _ => Pea })))).At(0, 1.8f, 0).Scaled(0.63f, 0.66f, 0.63f);
        }

        root.Add(new MG114_Ingred_Base_Kakigoori { p_IngredObj = holders, DishSize = Size });
        return Seats(holders, 0.3f);
    }

    /// <summary>The lower halves, filled with cream and strawberries.</summary>
    static SceneObject[] Eclairs(SceneObject[] holders)
    {
        foreach (var holder in holders)
        {
            holder.Part("Half", Materials.Vegetable, () => Detail.Coarse(() =>
                Eclair(1).Deform(point => point.WithY(MathF.Min(point.Y, 1.2f)))
                    .Add(Shape.Ball(1, 0.5f, 0.9f, segments: 10).Paint(Enamel).Row(8, 1.4f).Move(0, 1.35f, 0.75f))
                    .Add(Shape.Capsule(new(-5, 1.2f, -0.75f), new(5, 1.2f, -0.75f), 0.8f).Paint(Custard))
                    .Add(Berry().Scale(0.9f, 0.5f, 0.9f).Row(3, 3.8f).Move(0, 1.3f, 0))
                    .Turn(0, 90, 0).Scale(Toppings.EclairSize))).At(0, Disc, 0);
        }

        // Eclair(1) is cut at 1.2 and the place lies at 1.45 before scaling, so the upper half
        // rests 0.25 * 0.9 = 0.225 above the cut.
        return Seats(holders, Disc + 1.45f * Toppings.EclairSize);
    }

    static SceneObject[] Seats(SceneObject[] holders, float height) =>
        [.. holders.Select(holder => holder.AddChild("Place", new(0, height, 0)))];

    /// <summary>Lies so deep that a stray topping, whose own collider is generous, bumps where the food seems to be.</summary>
    static SphereCollider Bump(float top) => new() { Center = new(0, top - 3.2f, 0), Radius = 1.6f, IsTrigger = true };

    static SceneObject Ring()
    {
        var ring = new SceneObject("Ring");
        ring.Part("Mark", Materials.Glow, () => Shape.Lathe(24, (2.02f, 0.1f), (1.48f, 0.12f)).Paint(Aubergine)
            .Add(Shape.Lathe(24, (2.17f, 0), (1.33f, 0.02f)).Paint(Enamel))).WithoutShadow();
        // ShowGuides stops this clip halfway, at the middle one of the three sizes, which is 1.
        ring.Animate(Clip.Loop("Pulse", 1).Scale("Mark", 0.8f, 1, 0.8f));
        return ring;
    }
}
