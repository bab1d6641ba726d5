/*
 * Lays a wooden board under the stations and sets two props beside the last one, at the back and
 * at the front. Build sizes the board by the places of the first and last station and chooses the
 * props by the variant's number. The cases must therefore keep the order of the recipes in
 * Variants. The helpers below give the props their scale and build the small heaps and bowls.
 */
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG046;

/// <summary>The board below the row, and at its end what else the recipe needs. Only a wide window shows it all.</summary>
static class Worktop
{
    public const float BoardHeight = 0.12f;

    const float BoardDepth = 24, Margin = 27, Back = -9, Front = 8.8f;

    public static void Build(SceneObject parent, int variant, Vector3 first, Vector3 last)
    {
        // The first station has the highest x, so the difference isn't negative. A single station
        // gives 54, three give 42.8 + 54 = 96.8. As the row is centred on 0, the board needs no
        // move sideways.
        float width = first.X - last.X + 2 * Margin;
        var wood = Materials.Clay.Patterned(Patterns.WoodGrain, Color.Lerp(Wood, Cocoa, 0.3f));
        parent.Part("Board", wood, Meshes.Of(width, static it => Shape
            .Extrude(Outline.Rectangle(it, BoardDepth, 2), BoardHeight, 0.04f).Move(0, BoardHeight / 2, 0).MapFromAbove(22)))
            .WithoutShadow();
        // Aside is taken off, as the row runs towards lower x; this lines the props up with the
        // plate for finished food.
        var back = parent.AddChild("Back", last + new Vector3(-DonePlate.Aside, BoardHeight, Back));
        var front = parent.AddChild("Front", last + new Vector3(1.2f - DonePlate.Aside, BoardHeight, Front));
        switch (variant)
        {
            case 0:
                FlourBag.Cake.Build(back).Scaled(0.6f);
                Add(front, Pantry.Lemons);
                break;
            case 1:
                Add(back, Pantry.ButterDish);
                Add(front, Pantry.Lemons);
                break;
            case 2:
                Tools.Bottle.Build(back, Sauce).Scaled(0.6f);
                Add(front, Pantry.Garlic);
                break;
            case 3:
                Add(back, Pantry.Eggs);
                Whole(front, Foods.Tomato);
                break;
            case 4:
                Add(back, static () => Pantry.BowlOf(Color.Lerp(Cocoa, Cherry, 0.35f), Sky, Wood.Lighter(0.3f)).Turn(0, -50, 0));
                Bowl(front, Sunshine, Sesame);
                break;
            case 5:
                Tools.WineBottle.Build(back).Scaled(0.6f);
                Add(front, Carrots);
                break;
            // Takes variant 6, the shrimp in flour and batter, and would also take a new one that
            // has no case yet.
            default:
                Tools.Bottle.Build(back, Sauce).Scaled(0.6f);
                Bowl(front, Coral, Udon);
                break;
        }
    }

    static void Add(SceneObject place, Func<Shape> thing) => place.Part("Thing", Materials.Vegetable, thing).Scaled(0.72f);

    /// <summary>
    /// Two rounds of seeds over one dome, light and then dark. The second is turned by 70 degrees
    /// so that it doesn't cover the first.
    /// </summary>
    static Shape Sesame()
    {
        var heap = new Vector3(3.7f, 1.2f, 3.7f);
        return Dome(Golden.Lighter(0.4f), heap.X, heap.Y).Add(Shape.Many(2, i =>
            Bit(i == 0 ? Cream : Cocoa.Darker(0.45f), 0.34f, 0.16f, 0.2f).OverBall(46, heap, lowest: 0.2f).Turn(0, 70 * i, 0)));
    }

    static Shape Carrots() => Shape.Many(2, static i =>
        Foods.Carrot.Whole().Scale(0.5f).Turn(0, 0, -90).Turn(0, 60 + 28 * i, 0).Move(2.4f * i - 1.2f, 1.2f, 0.4f * i - 1));

    static Shape Udon() => Dome(Golden, 3.7f, 0.3f)
        .Add(Preparations.Noodles(Flour, 3, 0.6f, 0.26f)).Add(Preparations.SpringOnion(1.9f).Scale(1.2f).Move(0, 0.9f, 0));

    /// <summary>
    /// The content hangs in the scaled bowl, so its height of 2.4 shrinks along to about 1.6.
    /// </summary>
    static void Bowl(SceneObject place, Color paint, Func<Shape> content)
    {
        var bowl = Tools.SmallBowl.Build(place, paint).Scaled(0.66f);
        bowl.Part("Content", Materials.Wet, Meshes.Of(content)).At(0, 2.4f, 0);
    }

    static void Whole(SceneObject place, Food food) =>
        Foods.Whole(place, food).At(-0.6f, 0.5f * food.Radius, 0).Turned(0, 20, 0).Scaled(0.55f);
}
