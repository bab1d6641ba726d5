/*
 * Registers four counter pages that show the building blocks for models. Each page goes through
 * lists of shapes, tools, foods or hand poses and places them in centred rows, with the far rows
 * at a smaller z. Exhibit does this for the tools, while the other pages have loops of their own.
 */
namespace Kelu.Art;

/// <summary>The gallery pages that lay out the modelling kit: shapes, tools, foods and hands.</summary>
sealed class KitGallery : IContent
{
    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Shapes", ShapesPage);
        catalogue.Scene("Gallery_Tools", ToolsPage);
        catalogue.Scene("Gallery_Foods", FoodsPage);
        catalogue.Scene("Gallery_Hands", HandsPage);
    }

    static void ShapesPage()
    {
        // Most entries are moved up by about their lower half, so that they stand on the counter,
        // whose top is at y = 0.
        Func<Shape>[] shapes =
        [
            () => Shape.Ball(3.5f).Move(0, 3.5f, 0).Paint(Palette.Coral),
            () => Shape.Ball(4, 2.5f, 4, squareness: 4).Move(0, 2.5f, 0).Paint(Palette.Sunshine),
            () => Shape.Box(7, 5, 6).Turn(0, 20, 0).Move(0, 2.5f, 0).Paint(Palette.Mint),
            () => Shape.Lathe((0, 0, 0, Palette.Sky), (4.5f, 0, 3), (1.5f, 6, 1), (2.6f, 8, 0.3f, Palette.Enamel), (0, 7.5f)),
            () => Shape.Torus(3, 1.4f).Move(0, 1.4f, 0).Paint(point => point.Y > 1.5f ? Palette.Rose : Palette.Dough),
            () => Shape.Sweep([new(4, 1, 2), new(2, 5, 0), new(-2, 2, 0), new(-4, 6, 0)], along => 1.4f - along)
                .Paint(Palette.Lilac),
            () => Shape.Extrude(Outline.Star(5, 5, 2.6f, 0.5f), 1.5f).Move(0, 0.75f, 0).Paint(Palette.Brass),
            () => Shape.CutPiece(y => 4 - y * y / 9, 0, 3, Palette.DarkLeaf, Foods.Cucumber.Face),
            () => Shape.Ball(3.5f).Wobble(0.09f).Move(0, 3.3f, 0).Paint(Palette.PotatoSkin),
            () => Shape.Ball(0.9f).Paint(Palette.Cherry).Heap(24, 3.6f, 3).Move(0, 0.9f, 0),
        ];
        var counter = GalleryPage.Counter("Shapes", distance: 135);
        for (var i = 0; i < shapes.Length; i++)
        {
            counter.Part("Shape", Materials.Enamel, shapes[i]).At(GalleryPage.InRow(i % 5, 5, 10.5f, i < 5 ? -8 : 12));
        }
    }

    static void ToolsPage()
    {
        var counter = GalleryPage.Counter("Tools", pitch: 42, distance: 165);
        // The first eight vessels fill the back row and the rest the next one, with a wider
        // spacing. A list of eight or fewer would leave the second row empty.
        Exhibit(counter, [.. Tools.Vessels.Take(8)], 8.8f, -21, 0.33f);
        Exhibit(counter, [.. Tools.Vessels.Skip(8)], 10, -8, 0.33f);
        Exhibit(counter, Tools.Specials, 11.5f, 2, 0.27f);
        Exhibit(counter, Tools.Containers, 7, 12, 0.36f);
        Exhibit(counter, Tools.Utensils, 3.9f, 18, 0.42f, lift: 1.3f);
    }

    static void Exhibit(SceneObject counter, IReadOnlyList<Tool> tools, float spacing, float z, float scale, float lift = 0)
    {
        for (var i = 0; i < tools.Count; i++)
        {
            // Chopsticks are turned further than other tools to lie at a slant, and knives are
            // rolled by 75 degrees to show the side of the blade.
            tools[i].Build(counter).At(GalleryPage.InRow(i, tools.Count, spacing, z).WithY(lift)).Scaled(scale)
                .Turned(0, tools[i] == Tools.Chopsticks ? 30 : -8, IsKnife(tools[i]) ? 75 : 0);
        }
    }

    static bool IsKnife(Tool tool) => tool == Tools.Knife || tool == Tools.Cleaver || tool == Tools.ParingKnife;

    static void FoodsPage()
    {
        var counter = GalleryPage.Counter("Foods", pitch: 45, distance: 150);
        // The scale applies to offsets too, so the distances below are larger than they appear on
        // the counter.
        var pantry = counter.AddChild("Pantry").Scaled(0.42f);
        for (var i = 0; i < Foods.All.Count; i++)
        {
            var food = Foods.All[i];
            // Twelve foods stand in the back row and the rest in the one before it. The cut pieces
            // lie up to 21 in front of their food, which fits in the 38 between the rows.
            var place = pantry.AddChild(food.Name, GalleryPage.InRow(i % 12, 12, 13.5f, i < 12 ? -38 : 0));
            Foods.Whole(place, food).Turned(0, food.IsLong ? 50 : 0, 0);
            place.Part("Slice", food.Material, Meshes.Of(food, it => it.Slice())).At(2, 0.3f, 12);
            place.Part("Dice", food.Material, Meshes.Of(food, it => it.Dice().Heap(7, 1.8f, 1))).At(-4, 0.5f, 19);
            place.Part("Wedge", food.Material, Meshes.Of(food, it => it.Wedge(0, 70).Turn(90, 0, 0).Scale(0.6f))).At(3, 2, 21);
        }

        Func<Shape>[] meats = [Foods.Mince, Foods.MeatChunk, Foods.Steak, Foods.Patty, Foods.Meatball, Foods.Patty];
        Func<Shape>[] others = [Foods.FriedEgg, Foods.ButterPat, Foods.Rice, Foods.Fillet];
        for (var i = 0; i < meats.Length; i++)
        {
            // The last argument is 0 for the first two meats and then climbs by 0.36 to 1.44, so
            // the two patties show different values, 0.72 and 1.44.
            Foods.Meat(pantry, meats[i], MathF.Max(0, i - 1) * 0.36f).Object.At(GalleryPage.InRow(i, 12, 11.5f, 40));
        }

        for (var i = 0; i < others.Length; i++)
        {
            // Continues the twelve places of the meat row: the meats take 0 to 5, these take 6 to
            // 9, and the dough stands at 11.
            pantry.Part("Food", Materials.Vegetable, others[i]).At(GalleryPage.InRow(meats.Length + i, 12, 11.5f, 40));
        }

        pantry.Part("Dough", Materials.Dough, Foods.DoughBall).At(GalleryPage.InRow(11, 12, 11.5f, 40));
    }

    static void HandsPage()
    {
        var counter = GalleryPage.Counter("Hands", pitch: 50, distance: 140);
        // Grip is left out of this row; the hands that hold tools are built at the end.
        var poses = Enum.GetValues<HandPose>().Where(pose => pose != HandPose.Grip).ToArray();
        for (var i = 0; i < poses.Length; i++)
        {
            // The far row reaches in from behind, so that no sleeve covers the near one.
            PlayerHand.Right(counter, poses[i]).Object.At(GalleryPage.InRow(i, poses.Length, 9, -10).WithY(4))
                .Turned(10, 190, -35);
        }

        PlayerHand.Left(counter, HandPose.Claw).Object.At(24, 4, 12);
        Tool[] held = [Tools.Knife, Tools.Turner, Tools.Whisk];
        for (var i = 0; i < held.Length; i++)
        {
            // Starts at the second of four places, x = 7, -7 and -21, because the left hand lies
            // near the first at x = 24.
            var model = held[i].Build(counter).At(GalleryPage.InRow(i + 1, 4, 14, 5).WithY(3)).Turned(0, -15, 20);
            // The hand is built on the tool's model, so the tool has to exist and be placed first.
            PlayerHand.Gripping(model, held[i]);
        }
    }
}
