/*
 * Lists which food, in which setting, pictures each variant of the cooking steps. A Step row takes
 * the game's number, a setting such as With, In, Before or Alone, and then one food per variant,
 * by position. MiniGameIcons groups the pictures by game, registers each under its variant and
 * uses a group's first picture for the game itself, so the order of rows matters as well. The
 * methods at the end make foods that the rows use. Names that both Foods and Palette offer, such
 * as Carrot and Tomato, are ambiguous without their class.
 */
using static Kelu.Art.Foods;
using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;
using static Kelu.Game.StepScenes;

namespace Kelu.Game;

// The foods stand in the order of the variants.
static partial class StepPictures
{
    /// <summary>
    /// A null holds the place of a variant without a food here, so that the later ones keep their
    /// numbers: in the row of game 39 the lemon is third because of it. Removing a null shifts the
    /// pictures after it. Lambdas put off the building of a shape, such as the four leaves of game
    /// 15, which shrink from 6.4 to 1.9 while each lies 0.9 higher and 50° further round.
    /// </summary>
    static IEnumerable<StepPicture> Cutting =>
    [
        .. Step(160, With(Tools.Knife), Sliced(Onion), Of(Potato, Foods.Carrot), Sliced(Avocado), null, null, Of(SweetPotato),
            Sliced(Strawberry),
            null, null, null, Of(Leek), Sliced(Foods.Tomato), Sliced(GreenPumpkin), null, Of(Pepper, Garlic), null,
            null, null, null,
                null, null,
            null, Sliced(Apple), Of(Garlic, Onion), Sliced(Foods.Tomato), Sliced(Foods.Tomato), Sliced(Apple),
            Of(Onion, Bacon), Of(Bacon),
                Sliced(BoiledEgg),
            Sliced(Kiwi), Of(Cucumber, Foods.Carrot)),
        .. Step(17, With(Tools.Knife), Of(Leek), Of(Foods.Strawberry)),
        .. Step(21, With(Tools.Knife), Meat(Steak), null, Of(Ham), Heap(Chunk, 5), null, null, Of(() => RoastSlice().Row(3, 2)),
            Meat(Steak), Of(Octopus), Of(TunaBlock), Of(Leek), Dish(71)),
        .. Step(25, With(Tools.Cleaver), Of(Leek, RedPepper), Of(Cucumber), Of(ChocolateBar)),
        .. Step(39, With(Tools.Grater), Of(CheeseBlock), null, Sliced(Foods.Lemon)),
        .. Step(42, With(Tools.ParingKnife), Meat(Steak), Meat(Steak)),
        .. Step(43, With(Tools.Mallet), Meat(Steak), Meat(Steak), Heap(Chunk, 4), Meat(Steak)),
        .. Step(8, With(Tools.Grater), Of(() => TinLoaf()), Of(() => RadishEnd())),
        .. Step(141, Grated, Of(Cheese), Of(Ginger), Of(Garlic)),
        .. Step(26, With(Tools.Peeler), Of(Potato), Of(Potato, Foods.Carrot), Of(Kiwi)),
        .. Step(58, With(Tools.ParingKnife), Of(Potato)),
        .. Step(267, Before(eRES_TOOL_COMMON.tool_p_cutter_00_00), Of(() => FryHeap(16, 6, 2))),
        .. Step(310, Before(eRES_TOOL_COMMON.tool_wagiri_00), Of(Pineapple)),
        .. Step(306, Before(eRES_TOOL_COMMON.tool_scissors_00), Of(Sausage)),
        .. Step(366, With(Tools.StripKnife), Of(() => HalfInStrips(Buckwheat)), Of(() => HalfInStrips(Sunshine))),
        .. Step(241, With(Tools.HamKnife), Of(RawHamSlices)),
        .. Step(384, With(Tools.Skewer), Of(() => CherryTomato().Strewn(4, 4))),
        .. Step(357, Before(eRES_TOOL_COMMON.tool_Mezzaluna_00_00), Of(() => Sprig().Scale(2).Strewn(6, 5, 1))),
        .. Step(31, With(Tools.Knife), Of(() => Fillet())),
        .. Step(504, With(Tools.FishKnife), Of(() => RawFish.Tuna.Whole())),
        .. Step(521, With(Tools.Knife), Of(() => RawFish.Cod.Whole())),
        .. Step(102, With(Tools.FishScaler), Of(() => RawFish.Cod.Whole().Add(RawFish.Cod.Scales(0, 1)))),
        .. Step(510, With(Tools.Knife), Of(() => BoiledCrab.Whole().Scale(0.8f))),
        .. Step(511, Alone, null, Of(() =>
            Shape.Many(3, i => BoiledCrab.LooseLeg(i == 1).Turn(0, 14 * i, 0).Move(-4, 1, 3 * i - 3)))),
        .. Step(520, Alone, Of(() => Shrimp().Row(2, 4)), Of(() => Shrimp().Row(2, 4))),
        .. Step(15, Alone, Of(Cabbage), Of(() =>
            Shape.Many(4, i => Lettuce(6.4f - 1.5f * i).Move(0, 0.9f * i, 0).Turn(0, 50 * i, 0)))),
    ];

    /// <summary>
    /// Game 22 has two rows because a row has one setting: oil for the second to fourth variant,
    /// pale water for the first and fifth. Where one has a food the other has null; filling a place
    /// in both would give two pictures the same path. The grill of game 30 is a changed copy made
    /// by the with expression, so Tools.Grill itself keeps its Hollow.
    /// </summary>
    static IEnumerable<StepPicture> Frying =>
    [
        .. Step(1, In(Tools.Pan), Meat(Patty, 0.6f), Dish(33), Meat(Steak, 0.6f), Meat(Steak, 0.8f)),
        .. Step(3, In(Tools.Pan), Heap(() => Onion.Dice(2.2f)), Heap(Mixed(Onion, Foods.Carrot, PeeledPotato), 4),
            Heap(Mixed(PeeledPotato, Sausage, Onion), 4), Heap(() => Blob(Grain, 0.8f, 0.7f, 1.3f), 14),
                Heap(Mixed(Bacon, Onion), 5),
            Meat(() => Meatball().Strewn(6, 4.6f), 0.7f), Both(Of(Shrimp), Of(Rings)), Meat(Mince, 0.5f),
                Both(Meat(Mince, 0.5f), Of(Garlic)),
            Both(Heap(Chunk, 4), Heap(() => Onion.Dice(2.2f), 4)), Meat(Mince, 0.7f),
                Heap(Mixed(Foods.Carrot, Onion, Cucumber), 4),
            Of(Rings), Of(() => Shrimp().Row(2, 5)
                .Add(Clam(PanInside).Row(2, 5).Move(0, 0, 4.4f))), Heap(Mixed(PeeledPotato, Foods.Carrot, Onion), 4)),
        .. Step(49, In(Tools.Pan), Dish(43), Dish(50), Dish(31), Dish(78)),
        .. Step(90, In(Tools.Pan), Of(() => Disc(Golden, 6, 1.2f).Add(Disc(Crust, 5, 1.3f))), Of(FriedEgg), Meat(Patty, 0.7f)),
        .. Step(230, In(Tools.Pan), Dish(3), Dish(75)),
        .. Step(18, In(Tools.Pan), Of(() => ButterPat().Add(Pool(Butter, 2.6f)))),
        .. Step(337, In(Tools.Pan), Dish(5)),
        .. Step(139, In(Tools.CrepePan), Of(() => Disc(Palette.Dough, 8, 0.5f).Add(Pool(Golden, 5).Move(0, 0.1f, 0))), Dish(49)),
        .. Step(2, In(Tools.Pot, Oil), Fried(Fritter.Cutlet, Fritter.Cutlet),
            Fried(Fritter.Mushroom, Fritter.SweetPotato, Fritter.Aubergine, Fritter.Shrimp),
            Fried(Fritter.Shrimp, Fritter.Shrimp)),
        .. Step(22, In(Tools.Pot, Oil), null, Fried(FourOf(Fritter.Chicken)), Fried(FourOf(Fritter.SesameBall)),
            Fried(FourOf(Fritter.Chicken))),
        .. Step(22, In(Tools.Pot, Sky.Lighter(0.5f)), Heap(() => Foods.Pumpkin.Dice(3), 6), null, null, null,
            Heap(() => Blob(Cream, 1.6f, 1.5f, 1.6f), 6)),
        .. Step(311, In(Tools.Fryer, Oil), Of(() => Shape.Torus(2.6f, 1.5f).Paint(Golden).Ring(3, 4.6f, 1.5f)),
             Of(() => FryHeap(24, 6, 3).Paint(Golden))),
        .. Step(30, In(Tools.Grill with { Hollow = new(7, 13, 8, 14) }), Dish(23)),
        .. Step(377, In(Tools.Pan), Both(Of(Flames), Heap(Chunk, 6))),
    ];

    /// <summary>
    /// The colour given to In goes with the pot and not with the food, so a variant that needs
    /// another liquid needs a row of its own. Game 171 uses a copy of the strainer with the
    /// colander's Hollow, and therefore follows any change to the colander.
    /// </summary>
    static IEnumerable<StepPicture> Boiling =>
    [
        .. Step(4, In(Tools.Pot, Crust, Tools.Ladle), Vegetables, Vegetables, Dish(18), Pasta(Buckwheat), Vegetables, Vegetables,
            Heap(() => PeeledPotato.Dice(3)),
            Heap(() => Blob(Cream, 2, 1, 1.6f), 5), Vegetables, Of(() => Shrimp().Row(2, 4)), Pasta(MeatHalf), Vegetables),
        .. Step(20, In(Tools.Pot, Golden, Tools.Spatula), Of(Leek),
            Heap(() => Apple.Wedge(30, 150).Turn(90, 0, 0).Scale(0.85f), 6), Of(ChocolateBar),
            Heap(() => Foods.Tomato.Dice(2.4f)),
            Of(() => Blob(Yolk, 3, 1, 3)), Heap(() => Blob(Cherry, 1.2f, 1.2f, 1.2f)), Of(ChocolateBar), Dish(82)),
        .. Step(32, In(Tools.Pot, Crust, Tools.Ladle), Heap(() => Blob(Cherry.Darker(0.6f), 0.8f, 0.7f, 1), 16), Vegetables),
        .. Step(71, In(Tools.Pot, Sky.Lighter(0.5f)), Of(Cabbage), Of(() => Frankfurter().Row(3, 3)), null,
            Of(() => Broccoli().Strewn(4, 4))),
        .. Step(113, In(Tools.Pot, Sky.Lighter(0.5f)), Dish(50), Of(() => Egg(EggShell).Strewn(3, 3)), Flat(Butter),
            Of(() => Rice(Yolk, 6, 1.5f)),
            Pasta(Sunshine), Of(() => Potato.Whole().Scale(0.6f).Strewn(4, 4)), Of(() => Potato.Whole().Scale(0.6f).Strewn(4, 4)),
                Pasta(Cream)),
        .. Step(27, In(Tools.Steamer), Of(() => Clam(Palette.Mushroom).Strewn(5, 5)), Dish(55), Of(() => Rice(Cream, 6, 2))),
        .. Step(34, In(Tools.Colander), Dish(50), Pasta(Buckwheat), Pasta(Cream), Pasta(MeatHalf)),
        .. Step(171, In(Tools.Strainer with { Hollow = Tools.Colander.Hollow }), Pasta(Sunshine)),
    ];

    /// <summary>
    /// A food is a delegate that is handed the place to fill. Most come from helpers such as Of and
    /// Heap, but a plain lambda does as well, as for the chicken of game 161, and Both joins two of
    /// them, as for the boiled egg and shell of game 33.
    /// </summary>
    static IEnumerable<StepPicture> Mixing =>
    [
        .. Step(16, In(Tools.Bowl), Of(() => Egg(EggShell).Turn(0, 0, 70).Move(2, 2, 0).Add(FriedEgg().Move(-2, 0, 2)))),
        .. Step(37, In(Tools.Bowl), Of(() => Blob(Yolk, 2.6f, 1.6f, 2.6f).Add(Pool(Cream, 5)))),
        .. Step(33, Alone, Both(place => Whole(place, BoiledEgg), Of(() => Egg(EggShell).Move(0, 2.4f, 0)))),
        .. Step(5, In(Tools.Bowl, Sunshine, Tools.Whisk), Of(FriedEgg), Batter(Butter), Batter(Butter), Of(FriedEgg), null,
            Batter(Grain), Of(FriedEgg)),
        .. Step(6, In(Tools.Bowl), Meat(Mince), null, Heap(Chunk, 7), Tuna),
        .. Step(12, In(Tools.Bowl), Meat(Mince), Meat(Mince), DoughOf(Cream), DoughOf(Buckwheat), null, DoughOf(Golden)),
        .. Step(45, In(Tools.Bowl), Batter(Rose), Tuna, Heap(() => Blob(Yolk, 1.6f, 1.2f, 1.6f), 6)),
        .. Step(24, BelowWhisk, Of(FriedEgg), DoughOf(Flour), Batter(Cream), Of(GreenPumpkin), Of(FriedEgg), Of(Octopus),
            Of(ButterPat), Of(Ginger),
            Of(ChocolateBar), Of(Foods.Lemon)),
        .. Step(128, Blended(Rose), Of(Garlic), DoughOf(Flour), Of(Onion, Foods.Carrot), Of(() => Sprig().Scale(3)), Of(FriedEgg),
            Of(Cheese)),
        .. Step(61, In(Tools.Bowl, Cream, Tools.Whisk), Batter(Cream), Batter(Cocoa), Batter(Butter), Batter(Cream)),
        .. Step(7, In(Tools.Bowl, Tangerine, Tools.Masher), Heap(() => Foods.Pumpkin.Dice(3), 6),
            Heap(() => PeeledPotato.Dice(3), 6), Heap(() => Berry().Scale(1.2f), 7),
            Heap(() => Disc(Crust, 1.6f, 0.7f), 8)),
        .. Step(97, In(Tools.Sieve), Powder(Cream), Powder(Color.White), Powder(Buckwheat), Powder(Flour)),
        .. Step(184, In(Tools.FlourSifter), Powder(Cream)),
        .. Step(59, Weighed, Powder(Flour, Cream),
            Both(Powder(Cream, Butter), Of(() => Blob(Yolk, 2.6f, 1.6f, 2.6f).Move(0, 2, 4))),
            Powder(Cream, MeatBurnt), Of(() => Pool(Cream, 7)), Powder(Palette.Tomato, Tangerine)),
        .. Step(46, In(Tools.Tray with { Hollow = new(0.6f, 10, 2, 11) }), Of(() => Shrimp().Row(2, 4)),
            Of(() => RawFish.Cod.LowerFillet()), Heap(Chunk, 6), Dish(36), Dish(24), Meat(Steak),
            Of(() => Shrimp().Row(2, 4))),
        .. Step(161, With(Tools.Shaker), Of(() => RawFish.Cod.LowerFillet()), place => Meats.Chicken.Show(place)),
        .. Step(96, With(Tools.Shaker), Meat(Steak), Dish(52)),
        .. Step(131, Bagged, Of(() => FryHeap(24, 5, 4))),
        .. Step(65, In(Tools.RiceTub), Of(() => Rice(Cream, 7, 2)
            .Add(Tools.RicePaddle.ToShape().Scale(0.7f).Turn(22, -38, 0).Move(0, 2.4f, 0)))),
        .. Step(108, With(Tools.Brush), Dish(71)),
        .. Step(334, Before(eRES_TOOL_COMMON.tool_tubo_00), Dish(23)),
    ];

    /// <summary>
    /// Several rows may share a line, but the count of variants starts again with each Step. Game
    /// 121 has two rows, one for the mincer and one for the ice shaver; the leading null of the
    /// second makes the ice the second variant instead of another first.
    /// </summary>
    static IEnumerable<StepPicture> Shaping =>
    [
        .. Step(121, Before(Tools.Mincer), Meat(Steak)),
            .. Step(121, Before(Tools.IceShaver), null, Of(() => Block(Sky.Lighter(0.5f), 5, 5, 5))),
        .. Step(10, Alone, Meat(Patty)),
        .. Step(48, In(Tools.Plate), Meat(() => Meatball().Strewn(5, 4)), Dish(24), Heap(() => Blob(Cream, 1.7f, 1.6f, 1.7f), 6)),
        .. Step(52, With(Tools.RollingPin), Flat(Flour), Flat(Palette.Dough), Flat(Buckwheat), Flat(Cream), Flat(Cocoa)),
        .. Step(120, Alone, DoughOf(Palette.Dough)), .. Step(146, Alone, Of(() => PizzaDough())),
        .. Step(54, Alone, Of(() => RolledDough().Paint(Palette.Dough).Scale(0.5f).Strewn(3, 5)), Dish(40), Dish(64), Dish(68)),
        .. Step(60, In(Tools.Mortar, RiceCake, Tools.Pestle), Of(() => Rice(RiceCake, 7, 3))),
        .. Step(328, Alone, Of(() => Blob(RiceCake, 5, 2.6f, 4.4f).Add(Blob(RiceCake, 1.9f, 1.3f, 1.7f).Move(5.4f, 0, 3.4f)))),
        .. Step(246, Alone, Of(() => BowTies.Strewn(7, 5, 1.6f))), .. Step(109, Alone, Dish(5), Dish(12)),
            .. Step(233, Alone, Dish(4)),
        .. Step(93, Alone, Dish(23), null, Dish(82)),
        .. Step(117, Before(Tools.PastaMachine), Pasta(Sunshine), Flat(PaleLeaf)),
        .. Step(105, Piped, Of(() => Swirl(Tangerine)), Dish(8), Of(() => Swirl(Cream)), Dish(10), Dish(11), Dish(25), Dish(45),
            Dish(86)),
        .. Step(297, Piped, Dish(19), Dish(8), Dish(65)),
        .. Step(126, Alone, Of(() => SpongeRoll(4, 16).Turn(0, 35, 0))),
            .. Step(125, In(Tools.RollingMat with { Hollow = Tools.Plate.Hollow }), Of(() => Maki(Cherry).Row(3, 3.6f))),
        .. Step(177, Alone, Of(() => Shape.Capsule(new(-8, 1.2f, 0), new(8, 1.2f, 0), 1.2f).Paint(Palette.Dough).Turn(0, 25, 0))),
            .. Step(326, Alone, Dish(45)),
        .. Step(207, With(Tools.TakoyakiPick), Of(() => OctopusBall.Turned().Move(0, OctopusBall.Crown, 0).Row(2, 8.4f))),
            .. Step(206, Alone, Dish(67)), .. Step(278, Alone, Dish(83)),
        .. Step(321, With(Tools.Brush), Dish(62), Dish(65), Dish(75), Dish(83)),
        .. Step(389, With(Tools.Fork), Dish(9)), .. Step(368, With(Tools.Knife), Of(PumpkinShape.Whole)),
    ];

    /// <summary>
    /// The number given to Dish is the dish's own and says nothing about the variant: the first
    /// variant of game 78 shows dish 7. Adding a dish in the middle renumbers those behind it, so
    /// new variants belong at the end unless the game's own order says otherwise.
    /// </summary>
    static IEnumerable<StepPicture> Baking =>
    [
        .. Step(78, Before(Tools.Oven), Dish(7), Dish(8), Dish(12), Dish(10), Dish(57), Dish(53), Dish(45), Dish(38), Dish(61),
            Dish(62), Dish(64),
            Dish(68), Dish(85), Dish(86)),
        .. Step(216, Before(eRES_TOOL_COMMON.tool_paddle_00), Dish(2)),
        .. Step(118, Before(Tools.Fridge), Dish(58), Dish(20), Dish(11), Dish(40), Dish(69), Dish(72), Dish(85)),
    ];

    /// <summary>
    /// The same dishes can stand at different places in different games: dish 86 is third for game
    /// 123 but fourth for game 316, which has one more null before it. Rows therefore cannot be
    /// copied from game to game without checking the positions.
    /// </summary>
    static IEnumerable<StepPicture> Serving =>
    [
        .. Step(262, In(Tools.Plate), Dish(4), Dish(59), Dish(9), null, Dish(35), Dish(30), Dish(65), Dish(71), Dish(73),
            Dish(75)),
        .. Step(115, With(Tools.Spatula), Dish(2), Dish(42), Dish(9), Dish(13), Dish(15), Dish(38), Dish(61), Dish(73)),
        .. Step(202, Alone, Dish(2), Dish(37), Dish(11), Dish(69)),
        .. Step(114, With(Tools.Shaker), Dish(42), Dish(8), Dish(68), Dish(76), Dish(86)),
        .. Step(112, With(Tools.Ladle), Dish(55), Dish(69), Dish(72), null, Dish(53), Dish(85)),
        .. Step(80, In(Tools.Plate), Dish(55)), .. Step(305, In(Tools.Plate), Dish(72)),
            .. Step(295, With(Tools.Spatula), Dish(42)),
        .. Step(277, Alone, Dish(22), Dish(15), Dish(79)), .. Step(123, Alone, null, Dish(6), Dish(86)),
            .. Step(316, With(Tools.SqueezeBottle), null, Dish(6), null, Dish(86)),
        .. Step(107, Alone, Dish(10)), .. Step(136, With(Tools.Ladle), Dish(46)),
        .. Step(341, With(Tools.TakoyakiPick), Dish(25)),
        .. Step(302, Alone, Heap(() => Blob(Cherry, 1.3f, 1.3f, 1.3f)), Clams, Clams),
        .. Step(304, Before(eRES_TOOL_COMMON.tool_tanenuki_00), Heap(() => Blob(Cherry, 1.3f, 1.3f, 1.3f), 6)),
        .. Step(317, Alone, Dish(61)),
        .. Step(359, With(Tools.IcePick), Of(() => Block(Sky.Lighter(0.5f), 6, 6, 6))),
        .. Step(374, With(Tools.Brush), Dish(6), Dish(15), Dish(12), Dish(40), Dish(62), Dish(66), Dish(70), Dish(76), Dish(80),
            Dish(82), Dish(86)),
    ];

    /// <summary>
    /// Repaints the common meat chunk in one colour. Rows for cutting, frying and mixing pass it to
    /// Heap by name, so a change here shows in all of them.
    /// </summary>
    static Shape Chunk() => MeatChunk().Paint(Chicken);

    /// <summary>
    /// One item of the heap is a pair, a red cube and a pale green one. The second is 2.2 along
    /// where the cubes are 2 wide, which leaves a gap of 0.2 and keeps their faces from flickering
    /// against each other.
    /// </summary>
    static StepFood Tuna => Heap(() => Block(Cherry, 2, 1.8f, 2)
        .Add(Block(Leaf.Lighter(0.4f), 2, 1.8f, 2).Move(2.2f, 0, 0.6f)), 6);

    /// <summary>
    /// The streaks are turned singly before Row repeats them; turned afterwards, the whole row
    /// would swing out of line. At 24° a streak of 5.4 covers about 4.9 of the block's depth of 6.
    /// It starts at 3.37, a little under the surface at 3.4, so that it does not float.
    /// </summary>
    static Shape TunaBlock() => Block(TunaRed, 11, 3.4f, 6)
        .Add(Block(TunaRed.Lighter(0.5f), 0.35f, 0.1f, 5.4f).Turn(0, 24, 0).Row(4, 2.2f).Move(0, 3.37f, 0));

    /// <summary>
    /// Gives the soups of games 4 and 32 one common food, so that they are changed in one place.
    /// </summary>
    static StepFood Vegetables => Of(SoupVegetables);

    /// <summary>
    /// Strewn a little closer than the clams in the steamer of game 27, which have their own call
    /// and do not follow a change made here.
    /// </summary>
    static StepFood Clams => Of(() => Clam(Palette.Mushroom).Strewn(5, 4));

    /// <summary>
    /// Forty bits in a second colour are strewn over the heap. Their 6 and 4.2 stay just under the
    /// heap's 7 and 4.6; if the heap is made smaller, reduce them too, or bits end up beside it.
    /// </summary>
    static StepFood Powder(Color color, Color specks) =>
        Of(() => PowderHeap(7, 4.6f, color).Add(Bit(specks, 0.5f, 0.3f, 0.4f).Strewn(40, 6, 4.2f)));

    /// <summary>
    /// Shared by the boiling and the mixing rows, so that whole eggs look alike. As a property it
    /// is worked out at each use and does not depend on the order in which static fields are set.
    /// </summary>
    static Color EggShell => Color.Hex(0xF2B27C);

    /// <summary>
    /// Adds its part itself instead of going through Of, in order to choose the wet material. The
    /// noodles are built when the delegate runs, not when the table is read.
    /// </summary>
    static StepFood Pasta(Color color) => place => place.Part("Pasta", Materials.Wet, Noodles(color, 6, 2.4f).ToMesh());

    /// <summary>
    /// Returns a builder for one cluster with a die of each food, spread evenly around the middle:
    /// three foods stand at 0°, 120° and 240°, two at 0° and 180°. Heap then repeats whole
    /// clusters, so its count is not the number of dice. 360f comes first to make the division one
    /// of floats; 360 / 7 in integers would be cut off.
    /// </summary>
    static Func<Shape> Mixed(params Food[] foods) => () =>
        Shape.Many(foods.Length, i => foods[i].Dice(2.2f).At(0, 2.2f).Turn(0, 360f * i / foods.Length, 0));

    /// <summary>
    /// One flame is a drop that is widest near its foot and pointed at 4.6; Ring sets five of them
    /// 72° apart. Ten segments suffice for something so small.
    /// </summary>
    static Shape Flames() =>
        Shape.Lathe(10, (0, 0), (1.2f, 0.9f, 0.9f), (0, 4.6f)).Baked(Palette.Carrot, FlameTip, 4).Ring(5, 2.6f);

    /// <summary>
    /// A tube of 0.5 around a circle of 1.4 leaves a hole of 0.9. Frying uses the rings alone and,
    /// through Both, together with shrimps.
    /// </summary>
    static Shape Rings() => Shape.Torus(1.4f, 0.5f).Paint(Cream).Strewn(6, 4, 0.8f);

    /// <summary>
    /// The axis is at 1.2, equal to the radius, so the sausage rests on the ground. Game 71 sets
    /// three at steps of 3, which leaves 0.6 between them; a thicker sausage needs wider steps
    /// there.
    /// </summary>
    static Shape Frankfurter() => Shape.Capsule(new(0, 1.2f, -4), new(0, 1.2f, 4), 1.2f).Paint(Palette.Tomato.Darker(0.3f));

    /// <summary>
    /// Three rows of four tiles. Tiles of 1.9 at steps of 2.1 leave grooves of 0.2 and cover 8.2 by
    /// 6.1 of the 9 by 7 slab, so a border remains. They start at 0.8 in a slab 1 high, which sinks
    /// them by 0.2 and closes the joint.
    /// </summary>
    static Shape ChocolateBar() => Block(Chocolate, 9, 1, 7)
        .Add(Block(Chocolate.Lighter(0.08f), 1.9f, 0.8f, 1.9f).Row(4, 2.1f).Move(0, 0.8f, -2.1f))
        .Add(Block(Chocolate.Lighter(0.08f), 1.9f, 0.8f, 1.9f).Row(4, 2.1f).Move(0, 0.8f, 0))
        .Add(Block(Chocolate.Lighter(0.08f), 1.9f, 0.8f, 1.9f).Row(4, 2.1f).Move(0, 0.8f, 2.1f));

    /// <summary>
    /// The holes are flat blobs in a darker yellow and not cut out. They sit at 3.8 in a wedge 4
    /// high, so that just their tops show.
    /// </summary>
    static Shape Cheese() => Layers(Sector(8, 50), (Sunshine, 4))
        .Add(Blob(Yolk, 0.9f, 0.3f, 0.9f).Strewn(4, 1.6f).At(0, -5, 3.8f));

    /// <summary>
    /// The root is tilted about the origin first and moved afterwards; in the other order the turn
    /// would carry the offset along.
    /// </summary>
    static Shape Ginger() => Foods.GingerRoot().Turn(-50, 0, 0).Move(0, 0.5f, 2);

    /// <summary>
    /// The thickness depends on how far along the arm a point is, from 1.7 at the start through 1.1
    /// halfway to 0.5 at the tip. The suckers follow a straight row and not the curve, so a
    /// stronger bend would leave them in the air.
    /// </summary>
    static Shape Octopus() =>
        Shape.Sweep([new(-6, 1.4f, 1), new(-2, 1.5f, -1), new(2, 1.3f, 1), new(5, 1, -1), new(6, 1, -3)], along =>
            1.7f - 1.2f * along).Paint(Cherry)
        .Add(Blob(Rose, 0.5f, 0.3f, 0.5f).Row(6, 1.7f).Move(-1, 2.3f, 0.4f));

    /// <summary>
    /// The product of two sines gives the chequered rind, scaled to lie between 0 and 1 for the
    /// mix. The factor 8 on the angle must stay whole, or a seam appears where the angle jumps from
    /// π to −π. The pattern is painted before the fruit is raised. The leaves lean from 20° to 53°
    /// and advance by 137°, so that they do not line up: 0°, 137°, 274°, then 51°. They start at 9,
    /// inside the fruit that ends at 9.6.
    /// </summary>
    static Shape Pineapple() =>
        Shape.Ball(3.4f, 5, 3.4f).Paint(point =>
            Color.Lerp(Yolk, Crust, 0.5f + 0.5f * MathF.Sin(3 * point.Y) * MathF.Sin(8 * MathF.Atan2(point.Z, point.X))))
        .Move(0, 4.6f, 0)
        .Add(Shape.Many(12, i =>
            Shape.Ball(0.5f, 2.4f, 0.3f, segments: 8).Paint(DarkLeaf).Move(0, 1.8f, 0).Turn(20 + 3 * i, 0, 0).Turn(0, 137 * i, 0))
                .Move(0, 9, 0));
}
