/*
 * Registers five counter pages of cooking ingredients. The main page is put together from row
 * methods that each fill one depth of a shared, scaled table; the others lay out a list in a grid
 * or in rows. Positions come from GalleryPage.InRow, which centres a row on x = 0, and a larger z
 * is nearer to the camera.
 */
namespace Kelu.Art;

/// <summary>The gallery pages of eggs, meat, coats, noodles, cream and powder, and of what is tossed into a pan.</summary>
sealed class IngredientGallery : IContent
{
    static readonly Color[] Powders =
        [Coat.Flour.Color, Palette.Cocoa.Darker(0.3f), Palette.Leaf.Darker(0.15f), Palette.Yolk, Palette.Rose.Lighter(0.3f)];

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Ingredients", IngredientsPage);
        catalogue.Scene("Gallery_Handfuls", HandfulsPage);
        catalogue.Scene("Gallery_Fritters", FrittersPage);
        catalogue.Scene("Gallery_Pantry", PantryPage);
        catalogue.Scene("Gallery_Herbs", HerbsPage);
    }

    static void IngredientsPage()
    {
        // The rows sit under a scaled child, so their positions and spacings shrink with the
        // models: z = -30 ends up at -19.8 on the counter.
        var table = GalleryPage.Counter("Ingredients", pitch: 45, distance: 150).AddChild("Table").Scaled(0.66f);
        EggRow(table, z: -30);
        MeatRow(table, z: -16);
        CoatRow(table, z: -2);
        SoftRow(table, z: 11);
        // The last argument falls by 0.17 from heap to heap, from 1 to 0.32 for the fifth colour.
        for (int i = 0; i < Powders.Length; i++)
            PowderHeap.Build(table, Powders[i], 4.5f, 1 - 0.17f * i).Object.At(GalleryPage.InRow(i, Powders.Length, 14, 24));
    }

    static void PantryPage()
    {
        // Fifteen entries fill three rows of five. Lambdas wrap the makers that need arguments,
        // since the list holds functions without any.
        Func<Shape>[] things =
        [
            Pantry.MilkJug, Pantry.Eggs, Pantry.ButterDish, static () => Pantry.Strawberries(Palette.Sky), Pantry.Vanilla,
            Pantry.Lemons, Pantry.ChocolateBar, Pantry.CocoaTin, Pantry.OliveOil, Pantry.Honey, Pantry.Ginger,
            Pantry.Garlic, Pantry.Corn, static () => Pantry.BowlOf(Palette.EggCream, Palette.Mint, Palette.Wood),
            static () => Pantry.Strawberry(),
        ];
        var table = GalleryPage.Counter("Pantry", pitch: 38, distance: 128);
        // Integer division gives the row, so the entries lie at z = -12, 0 and 12 from back to
        // front.
        for (int i = 0; i < things.Length; i++)
            table.Part("Thing", Materials.Vegetable, things[i]).At(GalleryPage.InRow(i % 5, 5, 10, 12 * (i / 5) - 12));
    }

    /// <summary>From raw at the back to burnt in front.</summary>
    static void FrittersPage()
    {
        var table = GalleryPage.Counter("Fritters", pitch: 50, distance: 118);
        for (int i = 0; i < Fritter.All.Count; i++)
        {
            for (int row = 0; row < 4; row++)
            {
                // The four rows pass 0, 0.5, 1 and 1.5 to Build, at z = -9, -2, 5 and 12. The
                // added unit vector lifts each piece by 2, because InRow returns y = 0.
                Fritter.All[i].Build(table, 0.5f * row)
                    .At(GalleryPage.InRow(i, Fritter.All.Count, 7.5f, 7 * row - 9) + 2 * Vector3.UnitY).Turned(0, 20, 0);
            }
        }
    }

    static void HerbsPage()
    {
        var table = GalleryPage.Counter("Herbs", pitch: 38, distance: 120);
        Func<Shape>[] bushes = [KitchenHerbs.BasilBush, KitchenHerbs.MintBush, KitchenHerbs.ParsleyBush];
        Func<Shape>[] sprigs = [KitchenHerbs.Basil, KitchenHerbs.Mint, KitchenHerbs.Parsley];
        Color[] pots = [Palette.Brick, Palette.Sky, Palette.Sunshine];
        // One index picks the bush, its pot, its sprig and the Mood with that number, so the three
        // arrays must keep the same order and length. A bush without a matching pot or sprig would
        // run past the end of an array.
        for (int i = 0; i < bushes.Length; i++)
        {
            KitchenHerbs.Potted(table, bushes[i], pots[i], (Mood)i).At(GalleryPage.InRow(i, 3, 14, -7));
            table.Part("Sprig", Materials.Vegetable, sprigs[i]).At(GalleryPage.InRow(i, 3, 14, 10));
        }
    }

    /// <summary>
    /// Fills ten places with the states of an egg: whole, cracked a little and fully, two shell
    /// halves, raw, a lone yolk, half peeled, peeled and cut.
    /// </summary>
    static void EggRow(SceneObject table, float z)
    {
        var shell = Palette.EggBrown;
        Whole(0);
        Eggs.Crack(Whole(1), 0.4f);
        Eggs.Crack(Whole(2), 1);
        Eggs.ShellHalf(table, shell, isUpper: true).At(Place(3) + new Vector3(0, 1.6f, 0)).Turned(-125, 20, 0);
        Eggs.ShellHalf(table, shell, isUpper: false).At(Place(4) + new Vector3(0, 2.2f, 0)).Turned(20, 0, 10);
        Eggs.Raw(table).Object.At(Place(5));
        Eggs.Yolk(table).At(Place(6));
        var boiled = table.Part("Boiled egg", Materials.Wet, Meshes.Of(Palette.Enamel, Foods.Egg))
            .At(Place(7) + new Vector3(0, 2.6f, 0));
        var pieces = EggShell.InPieces(12).Build(boiled, shell);
        // Hiding three of the twelve shell pieces bares the egg beneath, and moving piece 6 makes
        // it look fallen off. Both rely on the fixed piece numbers.
        foreach (int i in (int[])[1, 3, 4]) pieces[i].Hidden();
        pieces[6].LocalPosition += new Vector3(3.5f, -1.5f, 3);
        Foods.Whole(table, Foods.BoiledEgg).At(Place(8));
        // The cut runs through the middle and the quarter turn brings it level. Grounding comes
        // last because the turn changes which point is lowest.
        Carving.Of(Foods.BoiledEgg).Above(Vector3.UnitZ, 0).Turned(90, 0, 0).Grounded().Show(table).At(Place(9));

        Vector3 Place(int index) => GalleryPage.InRow(index, 10, 9.4f, z);
        SceneObject Whole(int index) =>
            table.Part("Egg", Materials.Clay, Meshes.Of(shell, Foods.Egg)).At(Place(index) + new Vector3(0, 2.6f, 0));
    }

    static void MeatRow(SceneObject table, float z)
    {
        Carving[] meats = [Meats.Beef, Meats.Pork, Meats.Chicken];
        for (int i = 0; i < meats.Length; i++)
        {
            // The shift of 5 to the left makes room for the slices on the right: the joints stand
            // at x = 37, 5 and -27.
            var place = GalleryPage.InRow(i, 3, 32, z) + new Vector3(5, 0, 0);
            meats[i].Below(Vector3.UnitX, 4).Grounded().Show(table).At(place).Turned(0, 200, 0);
            meats[i].Slice().Show(table).At(place + new Vector3(-11, 0, -1)).Turned(0, 25, 0);
            // The second slice is raised by 0.7 and tilted a little, so that it rests on the
            // first.
            meats[i].Slice().Show(table).At(place + new Vector3(-13, 0.7f, 2)).Turned(6, 70, 0);
        }

        // Starts from the third place and goes 17 further right, to x = -49, which clears the last
        // joint's slices at -38 and -40.
        table.Part("Steak", RawSteak.Beef.Material, RawSteak.Beef.ToMesh(0.6f))
            .At(GalleryPage.InRow(2, 3, 32, z) + new Vector3(-17, 0, 0));
    }

    static void CoatRow(SceneObject table, float z)
    {
        Coat[] coats = [Coat.Flour, Coat.Batter, Coat.Crumbed, Coat.Sugar];
        for (int i = 0; i < coats.Length; i++)
        {
            // Each coat takes two of the eight places, 2i and 2i + 1: a patty with half the
            // amount, then a mushroom with all of it. Crumbed, at i = 2, has places 4 and 5.
            var half = Foods.Meat(table, Foods.Patty).Object.At(GalleryPage.InRow(2 * i, 8, 12, z)).Scaled(0.85f);
            Coating.On(half, coats[i], amount: 0.5f);
            var whole = Foods.Whole(table, Foods.Mushroom).At(GalleryPage.InRow(2 * i + 1, 8, 12, z));
            Coating.On(whole, coats[i], amount: 1);
            if (coats[i] == Coat.Crumbed) Cooking.Of(whole, Cooking.HalfDone);
        }
    }

    static void SoftRow(SceneObject table, float z)
    {
        var cream = Liquids.WhippedCream.Color;
        Func<Shape>[] shapes =
        [
            () => Foods.CreamRosette(cream), () => Foods.CreamDollop(cream), () => Foods.CreamLayer(cream, 5),
            () => SoftSwirl.Whole(Palette.Rose),
        ];
        for (int i = 0; i < shapes.Length; i++)
            table.Part("Soft", Materials.Clay, shapes[i]).At(GalleryPage.InRow(i, shapes.Length, 14.5f, z));
    }

    static void HandfulsPage()
    {
        Handful[] all =
        [
            Handfuls.Onion, Handfuls.OnionStrips, Handfuls.Potato, Handfuls.PotatoSticks, Handfuls.Carrot, Handfuls.DicedCarrot,
            Handfuls.Pepper, Handfuls.Garlic, Handfuls.MixedVegetables, Handfuls.Nuts, Handfuls.Bacon, Handfuls.PorkBelly,
            Handfuls.Sausage, Handfuls.Meatballs, Handfuls.Mince, Handfuls.Beef, Handfuls.Chicken, Handfuls.Squid,
            Handfuls.Shrimps, Handfuls.Clams,
        ];
        var table = GalleryPage.Counter("Handfuls", pitch: 55, distance: 160).AddChild("Table").Scaled(0.62f);
        for (int i = 0; i < all.Length; i++)
        {
            var pieces = all[i].Build(table).At(GalleryPage.InRow(i % 7, 7, 16, 22 * (i / 7) - 22));
            // Squashes the pile without changing its outline from above: x and z stay, and a
            // height of 10 becomes 10 * 0.12 + 1 = 2.2.
            foreach (var piece in pieces.Children) piece.At(piece.LocalPosition * new Vector3(1, 0.12f, 1) + Vector3.UnitY);
        }
    }
}
