/*
 * Builds five fish as finished shapes with their noses towards +x. Every method first fills a
 * FishForm with measures and a skin function, then calls Build for the body and face, and adds a
 * tail and fins to it. The form has to come first, because the fin helpers ask it for places on
 * the skin; a new length or outline therefore carries the fins along. Nothing is kept between
 * calls.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

// The ordinary fish of slender build, from the largest to the smallest.
public static partial class Catches
{
    public static readonly Color Blue = Rgb(0x4C8DF5), Purple = Rgb(0x9A6BE0), Black = Rgb(0x5B5080), Yellow = Rgb(0xF5BD38),
        Brown = Rgb(0xB87A50);

    /// <summary>A fast one with a yellow stripe and a forked tail.</summary>
    public static Shape BlueFish()
    {
        // The stripe is full within 0.09 of height 0.12 and gone about 0.14 away from it. The
        // SmoothStep over along keeps it off the face: it begins at 0.14 of the length and is full
        // from 0.2.
        var fish = new FishForm
        {
            Length = 14, Thickness = 1.9f, Eye = 0.72f,
            Back = [1.1f, 1.9f, 2.3f, 2.2f, 1.7f, 1, 0.45f], Belly = [1, 1.8f, 2.2f, 2.1f, 1.6f, 0.95f, 0.45f],
            Skin = static (along, height) =>
                Color.Lerp(Shaded(Blue, Enamel, height, -0.05f), Sunshine, Band(height, 0.12f, 0.12f)
                    * Maths.SmoothStep(0.14f, 0.2f, along)),
        };
        return fish.Build().Add(ForkedTail(fish, Sunshine, 3.3f, 3))
            .Add(Sail(fish, Blue.Darker(0.15f), 0.4f, 0.82f, 1.3f, 1, 0.45f))
            .Add(Sail(fish, Sunshine, 0.56f, 0.84f, -1.1f, 1, 0.4f))
            .Add(fish.Flipper(Sunshine, 0.3f, -0.25f, 2.6f, 1.1f));
    }

    /// <summary>It flies: its side fins are wings.</summary>
    public static Shape PurpleFish()
    {
        var fish = new FishForm
        {
            Length = 13, Thickness = 1.4f, Eye = 0.82f,
            Back = [0.9f, 1.4f, 1.55f, 1.45f, 1.2f, 0.8f, 0.4f], Belly = [0.9f, 1.4f, 1.6f, 1.5f, 1.2f, 0.8f, 0.4f],
            Skin = static (along, height) => Shaded(Purple, Glass.Lighter(0.5f), height, -0.15f),
        };
        var wing = FishForm.Flat(Lilac.Lighter(0.1f), 0.5f, 0.26f,
            (0, 0), (-1.2f, 3.6f, 0.9f), (-4.6f, 5.3f, 0.7f), (-4.2f, 3.8f, 0.4f), (-5.4f, 3.2f, 0.5f), (-4.4f, 2, 0.4f),
                (-4.8f, 0.9f, 0.5f),
            (-1.4f, -0.3f, 0.4f));
        // The near wing is a copy, so that shrinking the wing itself for the far side leaves it at
        // full size. On gives places on the near side, so Z is replaced by -1.2 to bring the far
        // wing behind the middle plane.
        return fish.Build().Add(ForkedTail(fish, Purple, 2.5f, 2.6f)).Add(Sail(fish, Purple.Darker(0.1f), 0.72f, 0.92f, 0.9f))
            .Add(wing.Copy().Move(fish.On(0.26f, 0.2f, 0.1f))).Add(wing.Scale(0.8f, 0.85f, 1)
                .Move(fish.On(0.2f, 0.5f) with { Z = -1.2f }))
            .Add(Sail(fish, Lilac, 0.62f, 0.76f, -1.5f));
    }

    /// <summary>A long hunter with a pointed snout and pale bars.</summary>
    public static Shape BlackFish()
    {
        // Blunt rounds off just the first 0.03 of the length, about half a unit, which keeps the
        // snout pointed. along * 12 % 1 runs from 0 to 1 twelve times, with a bar in the middle of
        // each run. The SmoothSteps fade the bars out on the head and belly, so the first clear
        // one is centred at 4.5 / 12 = 0.375.
        var fish = new FishForm
        {
            Length = 16.5f, Thickness = 1.15f, Eye = 0.62f, EyeAt = new(0.2f, 0.4f), Blunt = 0.03f, Mouth = 0.14f,
            Back = [0.3f, 0.75f, 1.25f, 1.4f, 1.4f, 1.3f, 1, 0.45f], Belly = [0.42f, 0.85f, 1.2f, 1.3f, 1.3f, 1.15f, 0.85f,
                0.45f],
            Skin = static (along, height) => Color.Lerp(Shaded(Black, SteelShade.Lighter(0.4f), height, -0.3f),
                Lilac.Lighter(0.35f),
                0.85f * Band(along * 12 % 1, 0.5f, 0.2f) * Maths.SmoothStep(0.3f, 0.34f, along)
                    * Maths.SmoothStep(-0.1f, 0.15f, height)),
        };
        return fish.Build().Add(ForkedTail(fish, Black, 2.4f, 2.3f)).Add(Sail(fish, Black.Darker(0.1f), 0.7f, 0.84f, 1.5f))
            .Add(Sail(fish, Black, 0.7f, 0.84f, -1.4f)).Add(fish.Flipper(Lilac, 0.34f, -0.4f, 1.8f, 0.8f));
    }

    /// <summary>A perch with a spiny comb.</summary>
    public static Shape YellowFish()
    {
        var fish = new FishForm
        {
            Length = 11, Thickness = 1.5f, Eye = 0.9f,
            Back = [1, 2, 2.6f, 2.4f, 1.8f, 1, 0.55f], Belly = [1, 1.6f, 1.9f, 1.8f, 1.4f, 0.9f, 0.55f],
            Skin = static (along, height) => Color.Lerp(Shaded(Yellow, EggCream, height, -0.35f), DarkLeaf.Darker(0.15f),
                0.75f * Band(along * 6.5f % 1, 0.5f, 0.22f) * Maths.SmoothStep(0.26f, 0.32f, along)
                    * Maths.SmoothStep(-0.35f, 0.05f, height)),
        };
        // A notch of 0.8 makes the fork shallow: its middle lies 1.84 behind the root and its tips
        // 2.3. The Comb ends at 0.66, clear of the Sail that starts at 0.7.
        return fish.Build().Add(ForkedTail(fish, Tangerine, 2.1f, 2.3f, 0.8f)).Add(Comb(fish, Tangerine, 0.26f, 0.66f, 6, 2.3f))
            .Add(Sail(fish, Tangerine, 0.7f, 0.86f, 1.1f)).Add(Sail(fish, Coral, 0.64f, 0.82f, -1.4f))
            .Add(Sail(fish, Coral, 0.36f, 0.46f, -1.6f)).Add(fish.Flipper(Tangerine, 0.34f, -0.2f, 2, 1.1f));
    }

    /// <summary>A goby, mostly head, with its eyes on top.</summary>
    public static Shape BrownFish()
    {
        // Multiplying a Band along the body by one across it leaves colour just where both are
        // high, which gives a row of blotches around height 0.3 instead of bars.
        var fish = new FishForm
        {
            Length = 10, Thickness = 2, Eye = 1.15f, EyeAt = new(0.17f, 0.78f), Blunt = 0.2f, Mouth = 0.17f,
            Back = [1.7f, 2, 1.9f, 1.5f, 1.2f, 1, 0.8f], Belly = [1.7f, 1.9f, 1.6f, 1.3f, 1.1f, 0.9f, 0.75f],
            Skin = static (along, height) => Color.Lerp(Shaded(Brown, Flour, height, -0.3f), Brown.Darker(0.5f),
                0.7f * Band(along * 9 % 1, 0.5f, 0.28f) * Band(height, 0.3f, 0.28f) * Maths.SmoothStep(0.3f, 0.35f, along)),
        };
        return fish.Build().Add(FanTail(fish, Grain, 1.7f, 2.3f)).Add(Comb(fish, Grain, 0.36f, 0.5f, 3, 1.7f))
            .Add(Sail(fish, Grain, 0.58f, 0.9f, 1.2f, 1, 0.8f)).Add(Sail(fish, Grain, 0.6f, 0.88f, -0.8f, 1, 0.8f))
            .Add(fish.Flipper(Tangerine.Lighter(0.2f), 0.38f, -0.35f, 3, 2.6f, 40));
    }
}
