/*
 * Builds the models for chopping herbs: the heap, the garden behind the board and the bowl that
 * takes the herbs at the end. Build makes the tufts under one root and hands them to a HerbHeap,
 * which later tells each one through Tuft.Show which look to wear. BuildTuft therefore makes the
 * looks of a tuft beforehand, with only the whole sprig in sight, and changing a look is just a
 * matter of switching children on and off.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG357;

/// <summary>Basil, parsley, mint and rosemary for a roast, from the sprig to the finest cut.</summary>
static class Herbs
{
    const int Tufts = 12;
    const float HalfWidth = 7.4f, HalfDepth = 4.4f, SprigSize = 1.5f, CutSize = 1.2f;

    /// <summary>By the cut, the number and the length of the pieces in a tuft.</summary>
    static readonly (int Count, float Length)[] Cuts = [(16, 1.35f), (28, 1), (38, 0.82f), (50, 0.66f)];

    /// <summary>
    /// Picked by tuft number modulo the length, so twelve tufts give four each of basil and
    /// parsley, and two each of mint and rosemary.
    /// </summary>
    static readonly Func<Shape>[] Sprigs =
    [
        KitchenHerbs.Basil, KitchenHerbs.Parsley, KitchenHerbs.Mint,
        KitchenHerbs.Basil, KitchenHerbs.Parsley, KitchenHerbs.Rosemary,
    ];

    /// <summary>What stands behind the board. In a narrow window the clock takes the place of one pot.</summary>
    public static void Garden(SceneObject root)
    {
        const float size = 0.74f;
        root.Part("Seasoning", Materials.Vegetable, static () =>
            Foods.Lemon.Piece(0, 0.5f).Turn(35, 0, 0).Scale(0.9f).Move(6.4f, 2.6f, -14.6f)
                .Add(Foods.Garlic.Whole().Scale(0.85f).Move(1.6f, 1.8f, -15))
                .Add(Foods.Garlic.Whole().Scale(0.7f).Turn(0, 30, 72).Move(-2.2f, 1.4f, -14)));
        KitchenHerbs.Potted(root, KitchenHerbs.BasilBush, Brick, Mood.Laughing)
            .At(-15.4f, 0, -15.2f).Turned(0, -5, 0).Scaled(size);
        KitchenHerbs.Potted(root, KitchenHerbs.ParsleyBush, Sunshine).At(-21.9f, 0, -14.4f).Turned(0, -12, 0).Scaled(size);
        if (MiniGameStage.RoomAtSides > 0.5f)
            KitchenHerbs.Potted(root, KitchenHerbs.MintBush, Sky).At(15.5f, 0, -15.5f).Turned(0, 8, 0).Scaled(size);
    }

    /// <summary>The bowl in which the herbs end. It waits out of sight.</summary>
    public static SceneObject Bowl(SceneObject root)
    {
        // HerbHeap.Jump shows the bowl and moves it to the board. It also fetches the Jelly and
        // the child named "Sprig" without a check, so both have to be here.
        var bowl = root.AddChild("Bowl", new(34, 6, -4)).AsMover().Hidden();
        Tools.Bowl.Build(bowl, Rose).Scaled(0.86f);
        bowl.Add<Jelly>();
        bowl.Part("Sprig", Materials.Vegetable, KitchenHerbs.Basil)
            .At(-1.6f, 8.6f, 0.5f).Turned(20, 205, 0).Scaled(1.3f).Hidden();
        return bowl;
    }

    public static SceneObject Build()
    {
        var root = new SceneObject("Herbs").AsMover();
        root.Add(new HerbHeap { Tufts = [.. Enumerable.Range(0, Tufts).Select(i => BuildTuft(root, i))] });
        return root;
    }

    /// <summary>
    /// Tuft.Show maps looks 0 and 1 to the sprig and looks 2 to 5 to the four cuts. Adding a cut to
    /// the table means raising Tuft.Looks too, or the last one won't be reached.
    /// </summary>
    static Tuft BuildTuft(SceneObject root, int i)
    {
        // The first tuft stands highest, at 0.9, and the twelfth at 0.075. Without the cast the
        // division would be one of integers and leave them all at 0.9.
        float height = 0.9f * (1 - (float)i / Tufts);
        // Tuft.Stand works out every later position from this place, so it is stored in the tuft
        // as well.
        var place = (Shape.Spread(i, Tufts, 1) * new Vector3(HalfWidth, 0, HalfDepth)).WithY(height);
        var model = root.AddChild($"Tuft {i}", place).Turned(0, 137 * i, 0);
        return model.Add(new Tuft
        {
            Place = place,
            Cuts =
            [
                model.Part("Sprig", Materials.Vegetable, Sprigs[i % Sprigs.Length]).Scaled(SprigSize, 1, SprigSize),
                .. Cuts.Select((_, cut) =>
                    model.Part($"Cut {cut}", Materials.Vegetable, Meshes.Of(("chopped herbs", cut, i % 3), Chopped))
                        .Scaled(CutSize).Hidden()),
            ],
            Seasoning = model.Part("Seasoning", Materials.Clay, Salt).Scaled(CutSize).Hidden(),
        });
    }

    static Shape Chopped((string, int Cut, int Seed) key)
    {
        var (count, length) = Cuts[key.Cut];
        return Shape.Ball(2.7f, 0.8f, 2.7f, segments: 10).Paint(Pea.Darker(0.2f)).Move(0, 0.1f, 0).Add(Shape.Many(count, i =>
        {
            // Differs for each pair of cut and seed: cuts 0 to 3 give 0 to 3 for the first seed, 7
            // to 10 for the second and 14 to 17 for the third.
            int seed = 7 * key.Seed + key.Cut;
            // The pieces lie on a dome, 1.2 high in the middle and down to 0.15 at a distance of
            // about 3.16. Further out Max keeps the root from a negative number.
            var place = Shape.Spread(i, count, 3.1f);
            return Bit(i, length * float.Lerp(0.75f, 1.1f, Shape.Jitter(i, seed)))
                .Paint((_, color) => color.Lighter(0.2f * Shape.Jitter(i, seed + 5)))
                .Turn(50 * Shape.Jitter(i, seed + 2) - 25, 360 * Shape.Jitter(i, seed + 3), 50 * Shape.Jitter(i, seed + 4) - 25)
                .Move(place.WithY(1.05f * MathF.Sqrt(Math.Max(1 - place.LengthSquared() / 10, 0)) + 0.15f));
        }));
    }

    /// <summary>A needle of rosemary, a piece of a stalk, or a shred of a leaf.</summary>
    static Shape Bit(int number, float length) => (number % 8) switch
    {
        3 => Shape.Ball(1.1f * length, 0.15f, 0.17f, segments: 4).Paint(KitchenHerbs.RosemaryGreen),
        6 => Shape.Ball(0.8f * length, 0.17f, 0.19f, segments: 4).Paint(PaleLeaf),
        0 or 4 => KitchenHerbs.Shred(KitchenHerbs.BasilGreen, length, 0.7f * length),
        1 or 7 => KitchenHerbs.Shred(KitchenHerbs.MintGreen, 0.9f * length, 0.5f * length),
        _ => KitchenHerbs.Shred(KitchenHerbs.ParsleyGreen, 0.8f * length, 0.7f * length),
    };

    /// <summary>
    /// The grains get lower with their number, from 1.5 to 1.14.
    /// </summary>
    static Shape Salt() => Shape.Many(7, i =>
        Shape.Ball(0.17f, 0.17f, 0.17f, segments: 4).Paint(Enamel).Move(Shape.Spread(i, 7, 2.3f).WithY(1.5f - 0.06f * i)));
}
