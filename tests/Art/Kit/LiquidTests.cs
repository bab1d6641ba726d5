/*
 * Exercises liquids in kitchen vessels: a surface that swirls and tilts, pouring from one vessel
 * into another, copies of a template, and pieces floating in soup. A test builds its vessel in the
 * empty scene of the base class, changes angles or fill, and lets time pass through World.Step or
 * Hand.Wait. It then reads the outcome from HeightAt, Fill or the mesh that Surface finds under
 * the liquid's object.
 */
namespace Kelu.Tests;

public class LiquidTests : GameTest
{
    [Fact]
    public void TurningItWindsUpItsStreaksAndDigsADip()
    {
        var soup = Liquid.In(new SceneObject("Pot"), Tools.Pot, fill: 0.5f, Liquids.Soup);
        float rest = soup.HeightAt(0, 0);

        for (int frame = 0; frame < 120; frame++)
        {
            // At 4 degrees a frame, the 120 frames turn the pot by 480 degrees in two seconds.
            soup.Object.LocalAngles += new Vector3(0, 4, 0);
            World.Step(seconds: 1 / 60f);
        }

        // The dip must be at least 0.5 deep without passing the floor, while the soup 8 units from
        // the axis climbs above its level at rest.
        Assert.InRange(soup.HeightAt(0, 0), Tools.Pot.Hollow!.Floor, rest - 0.5f);
        Assert.True(soup.HeightAt(8, 0) > rest);
    }

    [Fact]
    public void ACopyOfATemplateLeavesTheTemplateAlone()
    {
        var template = SceneObject.Template(() =>
        {
            var bowl = new SceneObject("Bowl");
            Liquid.In(bowl, Tools.Bowl, fill: 0.2f, Liquids.Milk, Liquids.Batter);
            return bowl;
        });
        // Parts of a template only turn up when inactive ones are included; the copy is searched
        // without that, so it must be active.
        var original = template.GetInTree<Liquid>(includeInactive: true)!;
        var copy = template.Copy().GetInTree<Liquid>()!;
        (copy.Fill, copy.Stage, copy.Boil) = (1, 1, 1);
        Hand.Wait(0.1f);

        Assert.Equal(Top(original), original.HeightAt(0, 0), 0.5f);
        Assert.True(Top(copy) > Top(original) + 3);
        // Differing colours show that the copy does not write into a material it shares with the
        // template.
        Assert.NotEqual(Surface(copy).SharedMaterial.Color, Surface(original).SharedMaterial.Color);
    }

    [Fact]
    public void ATiltedVesselRunsOutIntoTheOtherAndNothingIsLost()
    {
        var cup = new SceneObject("Cup") { LocalPosition = new(0, 20, 0) };
        var (milk, bowl) = (Liquid.In(cup, Tools.Cup, 0.9f, Liquids.Milk), Liquid.In(new("Bowl"), Tools.Bowl, 0.1f, Liquids.Egg));
        Pouring.Between(milk, bowl);
        // Fill is a share of the vessel's Room, so amounts in vessels of different size only add
        // up after multiplying the two.
        float before = milk.Fill * milk.Room + bowl.Fill * bowl.Room;

        Hand.Wait(1);
        // Compared without tolerance: an upright cup may not lose even a trace.
        Assert.Equal(0.9f, milk.Fill);
        cup.LocalAngles = new(0, 0, 50);
        Hand.Wait(3);
        Assert.InRange(milk.Fill, 0.2f, 0.8f);
        cup.LocalAngles = new(0, 0, 120);
        Hand.Wait(5);

        Assert.Equal(0, milk.Fill, 0.001f);
        Assert.Equal(before, bowl.Fill * bowl.Room, before * 0.01f);
    }

    [Fact]
    public void ItStillFillsItsVesselWhenThatStandsAlmostUpright()
    {
        var bowl = new SceneObject("Bowl");
        var milk = Liquid.In(bowl, Tools.Bowl, 0.5f, Liquids.Milk);
        // The tilt shrinks to exactly zero, past angles so small that the direction of the slope
        // is barely defined; the surface must keep its width throughout.
        foreach (float tilt in new[] { 30, 0.1f, 0.0001f, 0 })
        {
            bowl.LocalAngles = new(0, 0, tilt);
            Hand.Wait(2);
            Assert.InRange(Surface(milk).Bounds.Size.X, 14, 20);
        }
    }

    /// <summary>
    /// Includes inactive objects, so that it also works on a template.
    /// </summary>
    static MeshRenderer Surface(Liquid liquid) => liquid.Object.GetInTree<MeshRenderer>(includeInactive: true)!;

    static float Top(Liquid liquid) => Surface(liquid).Mesh!.Bounds.Max.Y;

    [Fact]
    public void ASpoonStirsPiecesApartButNotOutOfThePot()
    {
        const int Pieces = 20;
        const float Radius = 1.2f;
        var pot = new SceneObject("Pot");
        var food = Floating.In(pot, Tools.Pot.Hollow!);
        food.Liquid = Liquid.In(pot, Tools.Pot, fill: 0.7f, Liquids.Soup);
        food.Spoon = pot.AddChild("Spoon");
        // The peas start 0.1 apart with a radius of 1.2, so they overlap heavily and have to be
        // pushed apart.
        for (int i = 0; i < Pieces; i++) food.Add(new SceneObject("Pea") { LocalPosition = new(0.1f * i, 1, 0) }, Radius);

        for (int frame = 0; frame < 600; frame++)
        {
            food.Liquid.Object.LocalAngles += new Vector3(0, 2, 0);
            food.Spoon.LocalPosition = new(5 * Maths.Sin(6 * frame), 6, 5 * Maths.Cos(6 * frame));
            World.Step(seconds: 1 / 60f);
        }

        var places = food.Object.Children.ToArray().Select(piece => piece.LocalPosition).ToArray();
        // Dropping Y leaves the distance from the pot's axis, and a centre must stay one radius
        // inside the rim.
        Assert.All(places, place => Assert.InRange(place.WithY(0).Length(), 0, Tools.Pot.Hollow!.RimRadius - Radius));
        Assert.All(places, place => Assert.InRange(place.Y, food.Liquid.HeightAt(0, 0) - 1, Tools.Pot.Hollow!.Rim));
        // Each place finds itself at distance 0, so a single match means that no other centre is
        // nearer than 1.2. Touching peas would be 2.4 apart, so some overlap is allowed.
        Assert.All(places, place => Assert.Single(places, other => Vector3.Distance(place, other) < Radius));
    }
}
