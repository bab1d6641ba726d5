/*
 * Describes each variant as a Serving: the food at the start, the layers to spread in order, what
 * drops on each, the tool and the camera. For picks the recipe, and MG115_Main works through its
 * layers from first to last. Heights are measured from the food's own origin and are worked out by
 * hand from the thickness of sheets and pastes, so a change to one shape often means changing the
 * numbers of its recipe too. The shapes at the end are shared building blocks.
 */
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;
using static Kelu.Game.MG_INGRED_DISP_TBL_NO_;
using static Kelu.MiniGames.MG115._eMG115_PARA_DEF;

namespace Kelu.MiniGames.MG115;

/// <summary>The foods of all variants, and what is spread on them.</summary>
static class Servings
{
    static readonly Color Pasta = Color.Lerp(Butter, Flour, 0.35f);
    static readonly Color PizzaSauce = Color.Hex(0xE23A28);
    static readonly Color Custard = Color.Lerp(Butter, Yolk, 0.35f), PinkRice = Color.Lerp(Cream, Rose, 0.55f);

    /// <summary>
    /// Any variant without a case of its own, _KELUSUSHI among them, gets the sushi cake.
    /// </summary>
    public static Serving For(_eMG115_PARA_DEF variant) => variant switch
    {
        _PIZZA => Pizza(),
        _FRUIT => StrawberryCake(),
        _CHOCO => ChocolateSponge(),
        _CRAPE => CrepeCake(),
        _BAGELS => Bagels(),
        _LASAGNA => Lasagne(),
        _CHERRYPIE => CherryPie(),
        _ => SushiCake(),
    };

    /// <summary>
    /// One layer and nothing to drop or finish with, so the game celebrates as soon as the sauce is
    /// spread. The dough is widened by 1.2 but keeps its height, so the sauce's 0.6 does not depend
    /// on that scale.
    /// </summary>
    static Serving Pizza() => new(
        Model("Dough", Materials.Vegetable, () => PizzaDough().Scale(1.2f, 1, 1.2f)),
        new Spread(
            new(PizzaSauce, Color.Lerp(PizzaSauce, Dough, 0.62f))
                { Thickness = 0.9f, Ridges = 0.34f, Bits = 90, BitColor = DarkLeaf, BitSize = new(0.42f, 0.16f, 0.2f) },
            PasteGround.Round(9.3f), 0.6f) { Name = _AUTO })
    {
        Table = Pizzeria.Build,
        Tool = Spreaders.Spoon,
        Contact = Spreaders.SpoonContact,
        TraySize = new(1.25f, 0.5f, 1.6f),
        Distance = 94,
    };

    static Serving StrawberryCake()
    {
        // One level is a sponge and its filling, 3.05 in all. The sheet must equal the thickness
        // in SpongeRound.
        const float sheet = 1.7f, filling = 1.35f, level = sheet + filling;
        var cream = new Paste(Cream, Color.Lerp(Cream, SpongeDough, 0.6f));
        var ground = PasteGround.Round(9.1f);
        // The height of 0 is only a placeholder in these two: each layer takes a copy with its own
        // height.
        var berries = new Topping(Model("Berries", Materials.Wet, BerrySlices), 0);
        var next = new Topping(Model("Sponge", Materials.Vegetable, SpongeRound), 0);
        // Creams lie at 1.7, 4.75 and 7.8. On the first, berries land at 2.25 and the next sponge
        // at 3.05; the last cream gets no topping, so it stays the top of the cake.
        return new(
            Model("Sponge", Materials.Vegetable, SpongeRound),
            [.. Enumerable.Range(0, 3).Select(i => new Spread(cream, ground, sheet + level * i,
                i == 2 ? [] : [berries with { Height = sheet + level * i + 0.55f }, next with { Height = level * (i + 1) }]))])
        {
            Tool = Spreaders.Knife,
            Contact = Spreaders.KnifeContact,
            TraySize = new(1.15f, 0.5f, 1.5f),
            Beside = () => Trio(Foods.Strawberry.Whole().Turn(0, 0, 104).Scale(0.85f).Move(0, 2.2f, 0)),
            Distance = 92,
            Pitch = 52,
        };
    }

    /// <summary>
    /// Finish adds nine bars of lighter chocolate, 2.05 apart, from -8.2 to 8.2 across the cake. It
    /// fades in once the only layer is spread.
    /// </summary>
    static Serving ChocolateSponge() => new(
        Model("Sponge", Materials.Vegetable, () => Layers(Outline.Rectangle(20.6f, 20.6f, 1.4f), (SpongeDough, 1.3f))),
        new Spread(
            new(Chocolate, Color.Lerp(Chocolate, SpongeDough, 0.5f)) { Ridges = 0.16f },
            PasteGround.Rectangle(19.6f, 19.6f), 1.3f))
    {
        Tool = Spreaders.Knife,
        Contact = Spreaders.KnifeContact,
        Finish = Model("Cream", Materials.Wet, () => Shape.Many(9, i =>
            Blob(Chocolate.Lighter(0.07f), 9.5f, 0.5f, 1.25f, 3.5f).Move(0, 1.6f, 2.05f * (i - 4)))),
        TraySize = new(1.25f, 0.5f, 1.62f),
        Beside = () =>
            Trio(Block(Chocolate, 3.4f, 1.3f, 3.4f).Add(Block(Chocolate.Lighter(0.12f), 2.4f, 0.4f, 2.4f).Move(0, 1.1f, 0))),
        Distance = 102,
    };

    /// <summary>Three layers of each colour.</summary>
    static Serving CrepeCake()
    {
        // A crepe of 0.4 and a paste of 0.55 make one level of 0.95, so each new crepe comes to
        // lie right on the paste. Change Thickness or CrepeRound and these must follow.
        const float level = 0.95f, sheet = 0.4f;
        Color[] creams = [Cream, Rose.Lighter(0.25f), MintCream];
        var ground = PasteGround.Round(6.25f);
        // Crepe 0 is the base and layer i is covered by crepe i + 1, which makes ten crepes for
        // nine pastes. Dividing i by 3 gives layers 0 to 2 the first cream, 3 to 5 the second and
        // 6 to 8 the third.
        return new(
            () => Crepe(0),
            [.. Enumerable.Range(0, 9).Select(i => new Spread(
                new(creams[i / 3], Color.Lerp(creams[i / 3], SpongeDough, 0.5f)) { Thickness = 0.55f, Ridges = 0.08f },
                ground, sheet + level * i, new Topping(() => Crepe(i + 1), level * (i + 1), Arc: 10)))])
        {
            Tool = Spreaders.Knife,
            Contact = Spreaders.KnifeContact,
            TraySize = new(0.85f, 0.5f, 1.1f),
            Beside = () => Trio(Foods.ButterPat().Scale(1.3f)),
            Distance = 64,
            Pitch = 48,
        };
    }

    static Serving Bagels()
    {
        // One Spread can serve all three bagels, because BeginLayer makes new places and a new
        // paste each time. As the height stays the same, the camera does not rise between them.
        var cheese = new Spread(
            new(Cream, Color.Lerp(Cream, SpongeDough, 0.5f))
                { Thickness = 0.6f, Bits = 46, BitColor = Leaf, BitSize = new(0.26f, 0.12f, 0.12f) },
            PasteGround.Round(4.3f, hole: 1.5f), 1.75f);
        // Three layers here mean three bagels. PutAside counts on that number: it sets them at
        // 10.5, 0 and -10.5, centred on the tray.
        return new(Model("Bagel", Materials.Vegetable, BagelHalf), cheese, cheese, cheese)
        {
            HasOneEach = true,
            Tool = Spreaders.Spoon,
            Contact = Spreaders.SpoonContact,
            Finish = Model("Cheese", Materials.Wet, () => Shape.Torus(2.9f, 1.2f).Scale(1, 0.6f, 1).Paint(Cream).Move(0, 2, 0)
                .Add(Chive().Ring(13, 2.4f, 2.72f)).Add(Chive().Ring(17, 3.3f, 2.7f))),
            TraySize = new(0.57f, 0.5f, 0.8f),
            Beside = () => Trio(CherryTomato().Scale(1.5f)),
            Distance = 41,
        };
    }

    static Serving Lasagne()
    {
        // One level holds a pasta sheet of 0.3, meat of 0.4 and white sauce of 0.36, with a little
        // room to spare. The sheet must equal the thickness in PastaSheet.
        const float sheet = 0.3f, level = 1.12f, floor = 0.5f;
        var ground = PasteGround.Rectangle(15.1f, 10.3f);
        var meat = new Paste(Tomato.Darker(0.3f), Color.Lerp(Tomato, Pasta, 0.4f))
        {
            Thickness = 0.4f,
            Depth = 0.6f,
            Bits = 130,
            BitColor = Color.Lerp(MeatDoneSpots, Tomato, 0.25f),
            BitSize = new(0.45f, 0.3f, 0.36f),
        };
        var white = new Paste(Cream, Color.Lerp(Cream, Tomato, 0.35f)) { Thickness = 0.36f, Depth = 0.6f };
        var pasta = new Topping(Model("Pasta", Materials.Vegetable, PastaSheet), 0);
        var grated = Model("Cheese", Materials.Vegetable, () => Bakery.CheeseTop(15.6f, 10.6f, 0));
        // Comes to 3.46, the same height as the last white sauce, so the cheese sinks into it
        // instead of lying on top.
        var cheese = new Topping(grated, floor + 3 * level - 0.4f, Arc: 10) { Name = _3 };
        // Each round gives two layers, meat and then white sauce: 0.8 and 1.22 in the first, with
        // pasta dropping at 1.62. Only white sauce gets a topping, which is pasta twice and cheese
        // at the end. The first sheet has the floor height built into its mesh, because the food
        // itself is placed without an offset.
        return new(
            Model("Pasta", Materials.Vegetable, () => PastaSheet().Move(0, floor, 0)),
            [.. Enumerable.Range(0, 3).SelectMany(i => new[]
            {
                new Spread(meat, ground, floor + sheet + level * i) { Name = _1 },
                new Spread(
                    white, ground, floor + sheet + 0.42f + level * i,
                    i == 2 ? cheese : pasta with { Height = floor + level * (i + 1) }) { Name = _2 },
            })])
        {
            IsNamed = true,
            Tool = Spreaders.Spoon,
            Contact = Spreaders.SpoonContact,
            Tray = eRES_TOOL_COMMON.tool_dish_25_00,
            HasWalls = true,
            Beside = () => Trio(Foods.Tomato.Whole().Scale(0.75f).Move(0, 2.2f, 0)),
            Distance = 64,
        };
    }

    static Serving CherryPie()
    {
        // Widens the shell only sideways, so the paste heights of 2.7 and 3.3 hold whatever the
        // size.
        const float size = 1.18f;
        var ground = PasteGround.Round(8.6f);
        return new(
            Model("Pie", Materials.Vegetable, () => Bakery.PieShell(Golden.Lighter(0.25f)).Scale(size, 1, size)),
            new Spread(new(Custard, Color.Lerp(Custard, Crust, 0.4f)), ground, 2.7f),
            new Spread(
                new(Cherry, Color.Lerp(Cherry, Custard, 0.4f))
                    { Thickness = 0.5f, Depth = 1, Bits = 60, BitColor = Cherry.Darker(0.3f), BitSize = new(0.5f) },
                ground, 3.3f))
        {
            Tool = Spreaders.Knife,
            Contact = Spreaders.KnifeContact,
            TraySize = new(1.15f, 0.5f, 1.5f),
            Beside = () => Trio(Foods.WholeCherry().Scale(1.6f).Move(0, 1.8f, 0)),
            Distance = 90,
        };
    }

    static Serving SushiCake()
    {
        var ground = PasteGround.Round(8.2f);
        // Both rices differ in colour alone; their grains are a lighter shade of the same colour.
        Paste Rice(Color color) => new(color, Color.Lerp(color, Sky, 0.25f))
            { Thickness = 1.5f, Ridges = 0.12f, Bits = 330, BitColor = color.Lighter(0.3f), BitSize = new(0.5f, 0.24f, 0.24f) };
        // The food is the tin itself, and the first rice goes straight into it. That rice reaches
        // from 0.4 to 1.9, where the cucumber lands. Its Arc of 0 is not the same as none: Drop
        // then starts the piece from behind and above rather than straight overhead. HasWalls
        // keeps the tool's middle within 0.8 of the paste's reach.
        return new(
            () => Tool_Common.Load(eRES_TOOL_COMMON.tool_kata_24)!.Copy(),
            new Spread(Rice(Cream), ground, 0.4f, new Topping(Model("Cucumber", Materials.Wet, Cucumber), 1.9f, Arc: 0)),
            new Spread(Rice(PinkRice), ground, 2.6f))
        {
            Tool = Spreaders.Paddle,
            Contact = Spreaders.PaddleContact,
            HasWalls = true,
            Finish = Model("Egg", Materials.Vegetable, () => Disc(Sunshine, 7.6f, 0.5f)
                .Add(EggStrips(7).Move(0, 0.6f, 0)).Move(0, 4, 0)),
            TraySize = new(1.1f, 0.5f, 1.35f),
            Beside = () => Trio(Detail.ShownAt(3, () => Foods.Cucumber.Slice(1.4f)).Scale(1.5f).Move(0, 1, 0)),
            Distance = 88,
            Pitch = 64,
        };
    }

    /// <summary>
    /// Sets three copies in a loose bend, at (0, -4.2), (2.6, 0) and (-0.8, 4.2), each turned 70
    /// further than the one before.
    /// </summary>
    static Shape Trio(Shape piece) => Shape.Many(3, i => piece.Copy().Turn(0, 70 * i, 0)
        .Move(i == 1 ? 2.6f : -0.4f * i, 0, 4.2f * (i - 1)));

    static Shape SpongeRound() => Layers(Round(9.5f), (SpongeDough, 1.7f));

    /// <summary>
    /// One heart in the middle, then rings of 6 and 12 at 3.9 and 7.8, which keeps them all within
    /// the sponge's radius of 9.5.
    /// </summary>
    static Shape BerrySlices() => Shape.Many(3, ring => Layers(Heart(1.5f), (Tomato, 0.5f))
        .Add(Layers(Heart(0.95f), (Rose.Lighter(0.2f), 0.12f)).Move(0, 0.46f, 0))
        .Add(Blob(Cream, 0.22f, 0.05f, 0.5f).Move(0, 0.56f, 0)).Ring(ring switch { 0 => 1, 1 => 6, _ => 12 }, 3.9f * ring));

    /// <summary>Each is browned elsewhere.</summary>
    static SceneObject Crepe(int number)
    {
        var crepe = new SceneObject("Crepe");
        // The turn makes the browning of neighbouring crepes differ: number 1 stands at 137
        // degrees, number 3 at 411, which is 51.
        crepe.Part("Sheet", Spreaders.Crepe, CrepeRound).Turned(0, 137 * number, 0);
        return crepe;
    }

    static Shape CrepeRound() => Shape.Cylinder(6.6f, 0.4f, 0.15f, 40).Wobble(0.02f)
        .Map(static point => CrepePicture.UvAt(point, 6.65f));

    static Shape Chive() => Bit(Leaf, 0.22f, 0.1f, 0.12f);

    static Shape PastaSheet() => Layers(Outline.Rectangle(15.2f, 10.3f, 2.4f), (Pasta, 0.3f));

    static Shape Cucumber() => Disc(Leaf, 8, 0.5f).Add(Block(PaleLeaf, 0.9f, 0.6f, 0.9f).Strewn(50, 7.3f).Move(0, 0.25f, 0));

    static Func<SceneObject> Model(string name, Material material, Func<Shape> shape)
    {
        // The mesh is requested once, outside the returned function, so all objects built from it
        // share it. Each call still gives a new object, which matters where a food or topping is
        // put out several times, as with the bagels.
        var mesh = Meshes.Of(shape);
        return () => new SceneObject(name).Showing(mesh, material);
    }
}
