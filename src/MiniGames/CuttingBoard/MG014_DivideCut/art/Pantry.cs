/*
 * Pairs each food with a size, a starting posture and a chain of cuts. Nothing is carved while
 * these fields are set: Ingredient runs the posture and the recipe when its Preparation is first
 * read, and keeps the result. Each step works on what the step before it left, so the order of a
 * chain matters, and so does the posture given to a cut. Slices, strips and rounds are divided
 * along x: a food whose axis lies along x falls into rounds, one whose axis lies along z into
 * lengthwise pieces.
 */
using static Kelu.Art.Foods;
using static Kelu.MiniGames.MG014.Posture;

namespace Kelu.MiniGames.MG014;

/// <summary>Every food of the game with what is done to it, in the words of a recipe. Ends are shares of a half length.</summary>
static class Pantry
{
    /// <summary>The usual onion has the colour of the board.</summary>
    static readonly Color Copper = Color.Lerp(Palette.Tangerine, Palette.MeatDone, 0.5f);

    /// <summary>
    /// Static fields are set in the order of the text, so Copper must stay above this, and this
    /// above the ingredients that use it.
    /// </summary>
    public static readonly Food CopperOnion =
        Onion with { Skin = Copper, Ribs = 18, Furrow = 0, Crown = OnionNeck };

    static readonly Food StoutLeek = Leek with { Length = 14, Skin = Palette.PaleLeaf };

    /// <summary>
    /// StandUp sets the trimmed onion upright, so that Halve splits it through its axis, and
    /// FaceDownTurned then lays that axis along z. The 5 strips run with the axis and are turned,
    /// so that the 6 rows of Mince cross them.
    /// </summary>
    public static readonly Ingredient MincedOnion = new(1, CopperOnion, 1.3f, Lying, onion => onion
        .Trim(0.74f, 0.74f, StandUp).Peel(PeeledOnion).Halve(FaceDownTurned).Strips(5).Mince(6).IntoBowl());

    public static readonly Ingredient FineOnion = new(2, PeeledOnion with { Crown = null }, 1.3f, Standing, onion => onion
        .Halve(FaceDownTurned).Strips(6).Mince(8, finely: true).IntoBowl());

    /// <summary>
    /// Wedges turns its cutting planes about z, so the half needs its axis there: FaceDownTurned,
    /// not FaceDown.
    /// </summary>
    public static readonly Ingredient OnionWedges = new(3, CopperOnion, 1.3f, Lying, onion => onion
        .Trim(0.74f, 0.74f, StandUp).Peel(PeeledOnion).Halve(FaceDownTurned).Wedges());

    /// <summary>
    /// FaceDown tips the upright axis onto x, so these slices cross it.
    /// </summary>
    public static readonly Ingredient OnionSlices = new(4, CopperOnion, 1.3f, Lying, onion => onion
        .Trim(0.74f, 0.74f, StandUp).Peel(PeeledOnion).Halve(FaceDown).Slices(6));

    public static readonly Ingredient PotatoChunks = new(5, PeeledPotato, 1.35f, Lying, potato => potato
        .Turn(new(0, 90, 0)).Strips(2).Chunks(4));

    public static readonly Ingredient CarrotRounds = new(6, Carrot, 1.3f, Lying, carrot => carrot
        .Trim(0.85f, 0.5f, StayTurned).Rounds(8));

    /// <summary>
    /// The cuts at -0.85 and 0.15 leave exactly one half length. Across then turns the axis to z,
    /// so Halve and Slices both cut lengthwise.
    /// </summary>
    public static readonly Ingredient CarrotSticks = new(7, Carrot, 1.4f, Lying, carrot => carrot
        .Trim(0.85f, 0.15f, Across).Halve(FaceDown).Slices(4));

    /// <summary>Its round end comes to lie towards the player.</summary>
    public static readonly Ingredient CucumberSticks = new(8, Cucumber, 1.5f, Lying, cucumber => cucumber
        .Portion([-0.8f, 0], -Across).Halve(FaceDown).Slices(4));

    /// <summary>
    /// The leek is turned round before the first cut, so Trim starts at the end away from the
    /// stalk. Its half length is 14 * 1.7 / 2 = 11.9, which puts the cuts at -8.33 and 7.14.
    /// </summary>
    public static readonly Ingredient LeekRounds = new(9, StoutLeek, 1.7f, leek => Lying(leek).Turned(StayTurned), leek => leek
        .Trim(0.7f, 0.6f, StayTurned).Rounds(10).IntoBowl());

    public static readonly Ingredient SweetPotatoSlices = new(10, SweetPotato, 1.3f, Lying, potato => potato
        .Trim(0.6f, 0.6f, StayTurned).Slices(6));

    public static readonly Ingredient PumpkinWedges = new(11, GreenPumpkin, 1, Standing, pumpkin => pumpkin
        .Halve(FaceDownTurned).Wedges().IntoBowl());

    public static readonly Ingredient PepperStrips = new(12, Pepper, 1.45f, Lying, pepper => pepper
        .Trim(0.7f, StandUp).Halve(FaceDownTurned).Slices(6));

    public static readonly Ingredient AubergineFan = new(13, Aubergine, 1.2f, Pointing, aubergine => aubergine
        .Halve(FaceDown).Fan(4));

    public static readonly Ingredient TomatoSlices = new(14, Tomato, 1.4f, Lying, tomato => tomato
        .Trim(0.7f, Stay).Slices(5));

    public static readonly Ingredient TomatoDice = new(15, Tomato, 1.45f, Lying, tomato => tomato
        .Trim(0.7f, StandUp).Halve(FaceDownTurned).Strips(4).Chunks(4).IntoBowl());

    public static readonly Ingredient MincedGarlic = new(16, Garlic, 1.8f, Standing, garlic => garlic
        .Crush().Strips(4).Mince(5));

    public static readonly Ingredient HamSlices = new(17, Ham, 1.15f, Lying, ham => ham.Trim(0.8f, 0.45f, StayTurned).Slices(6));

    /// <summary>
    /// With no Strips before it, Mince leaves each piece as long as the slab is deep.
    /// </summary>
    public static readonly Ingredient BaconStrips = new(18, Bacon, 1.3f, Slab, bacon => bacon.Mince(8));

    public static readonly Ingredient BaconDice = new(19, Bacon, 1.2f, Slab, bacon => bacon
        .Turn(new(0, 90, 0)).Strips(4).Mince(8).IntoBowl());

    public static readonly Ingredient StrawberrySlices = new(20, Strawberry, 1.5f, Lying, berry => berry
        .Trim(0.72f, Across).Slices(4));

    public static readonly Ingredient KiwiSlices = new(21, Kiwi, 1.5f, Lying, kiwi => kiwi
        .Trim(0.78f, 0.78f, StayTurned).Peel(PeeledKiwi).Slices(6));

    public static readonly Ingredient AvocadoDice = new(22, Avocado, 1.25f, Pointing, avocado => avocado
        .Stone(PeeledAvocado).Strips(5).Chunks(5).IntoBowl());

    /// <summary>Its yolk looks the same as when it is out.</summary>
    public static readonly Ingredient HollowEgg = new(23, BoiledEgg with { Face = YolkAndWhite }, 2.1f, Pointing, egg => egg
        .Halve(FaceUp).ScoopYolk());

    public static readonly Ingredient AppleWedges = new(24, Apple, 1.3f, Standing, apple => apple
        .Halve(FaceDownTurned).Wedges().IntoBowl());

    /// <summary>
    /// The second Halve leaves a quarter, and SkinUp rolls it by 45 degrees to bring the middle of
    /// its skin on top, as Rabbit needs.
    /// </summary>
    public static readonly Ingredient AppleRabbit = new(42, Apple, 1.7f, Standing, apple => apple
        .Halve(FaceDownTurned).Halve(SkinUp).Rabbit());

    /// <summary>
    /// A property, because a static field down here would still be unset when HollowEgg is made.
    /// </summary>
    static (float, Color)[] YolkAndWhite => [(0.55f, Preparation.ScoopedYolk), (0.58f, Palette.Enamel), (1, Palette.Enamel)];

    /// <summary>The dry end, without which an onion on its side looks like a pumpkin.</summary>
    static Shape OnionNeck() => Shape.Lathe(14, (2.75f, -1.05f, 0, Copper), (1.25f, 0, 0.6f), (0.5f, 0.9f, 0.5f),
            (0.34f, 1.5f, 0.2f, Copper.Lighter(0.35f)), (0, 1.6f))
        .Add(Shape.Many(5, i => Shape.Sweep([new(0.1f, 1, 0), new(0.3f, 1.8f, 0), new(0.8f, 2.3f + 0.5f * Shape.Jitter(i), 0)],
            static along => 0.22f - 0.18f * along, flatness: 0.4f).Turn(0, 72 * i, 0)).Paint(Copper.Lighter(0.45f)));
}
