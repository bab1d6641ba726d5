/*
 * Builds five fish as painted shapes. A method first fills in a FishForm, whose Skin gives a
 * colour for a place on the body: along runs from 0 at the head to 1 at the tail, and height is
 * positive towards the back. Spots, fins and prickles are then measured on that same form, so they
 * follow it when its outline changes. Build makes the body, and the chain of Add calls joins the
 * rest to it and returns the whole.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

// The ordinary fish of deep build, from the largest to the smallest.
public static partial class Catches
{
    /// <summary>
    /// These are made from Rgb alone and not from colours in another part of the class: between the
    /// files of a partial class the order in which static fields are set is not defined.
    /// </summary>
    public static readonly Color Red = Rgb(0xF5564C), Navy = Rgb(0x4159BE), Pink = Rgb(0xFF83C0), LightBlue = Rgb(0x49CBE0),
        YellowGreen = Rgb(0x86CC4A);

    /// <summary>A sea bream: a steep forehead, a long comb and blue specks.</summary>
    public static Shape RedFish()
    {
        var fish = new FishForm
        {
            Length = 12.5f, Thickness = 1.9f, Eye = 0.95f, EyeAt = new(0.2f, 0.3f), Blunt = 0.16f,
            Back = [1.4f, 3.2f, 3.9f, 3.6f, 2.6f, 1.3f, 0.6f], Belly = [1.6f, 2.4f, 2.7f, 2.6f, 2, 1.1f, 0.6f],
            Skin = static (along, height) => Shaded(Red, Fat, height, -0.45f),
        };
        // Twelve specks run from 0.34 to 0.78 of the length; only their height is jittered, so
        // they keep an even spacing.
        var specks = Shape.Many(12, i => fish.Spot(Sky.Lighter(0.3f), 0.34f + 0.04f * i, 0.1f + 0.55f * Shape.Jitter(i), 0.17f));
        return fish.Build().Add(specks).Add(ForkedTail(fish, Red, 3, 3.2f, 0.5f))
            .Add(Comb(fish, Red.Darker(0.1f), 0.26f, 0.84f, 9, 2))
            .Add(Sail(fish, Red, 0.62f, 0.82f, -1.6f)).Add(Sail(fish, Red, 0.32f, 0.42f, -2.2f))
            .Add(fish.Flipper(Coral, 0.38f, -0.2f, 3.4f, 1.4f));
    }

    /// <summary>An oval one with a yellow tail and a curved band.</summary>
    public static Shape NavyFish()
    {
        var fish = new FishForm
        {
            Length = 12, Thickness = 1.4f, Eye = 0.8f, EyeAt = new(0.17f, 0.42f), Mouth = 0.05f,
            Back = [0.8f, 2.3f, 3.1f, 3.2f, 2.8f, 1.7f, 0.6f], Belly = [0.8f, 2.2f, 3, 3.1f, 2.7f, 1.6f, 0.6f],
            Skin = static (along, height) =>
            {
                // The band's middle follows a parabola: highest at 0.42 where along is 0.575, and
                // down to about 0.14 where along is 0.2. The second factor hides it on the head.
                float hook = Band(height, 0.42f - 0.5f * MathF.Pow(2 * along - 1.15f, 2), 0.16f)
                    * Maths.SmoothStep(0.2f, 0.26f, along);
                // The yellow starts at 0.8 on the middle line but at 0.86 where height is 1 or -1,
                // which bends its edge. It is mixed in last and so covers the band.
                float end = Maths.SmoothStep(0.8f, 0.86f, along - 0.06f * MathF.Abs(height));
                return Color.Lerp(Color.Lerp(Shaded(Navy, Sky, height, -0.75f), Iron.Darker(0.35f), 0.85f * hook), Sunshine, end);
            },
        };
        return fish.Build().Add(FanTail(fish, Sunshine, 2.5f, 2.2f))
            .Add(Sail(fish, Navy.Darker(0.25f), 0.2f, 0.9f, 1.1f, 0.6f, 1))
            .Add(Sail(fish, Navy.Darker(0.25f), 0.36f, 0.9f, -1, 0.6f, 1))
            .Add(fish.Flipper(Sunshine, 0.34f, 0, 2.3f, 1.2f));
    }

    /// <summary>An angelfish, taller than long, with trailing fins.</summary>
    public static Shape PinkFish()
    {
        // Max takes the stronger of the two stripes instead of their sum, so the mix cannot go
        // past 0.75 of the darker colour as long as Band stays within 1.
        var fish = new FishForm
        {
            Length = 8, Thickness = 1.1f, Eye = 0.8f, EyeAt = new(0.2f, 0.25f), Mouth = 0.06f,
            Back = [0.6f, 1.9f, 2.8f, 3, 2.5f, 1.5f, 0.6f], Belly = [0.6f, 1.9f, 2.8f, 3, 2.5f, 1.5f, 0.6f],
            Skin = static (along, height) => Color.Lerp(Pink.Lighter(0.15f), Aubergine.Lighter(0.15f),
                0.75f * MathF.Max(Band(along, 0.44f, 0.05f), Band(along, 0.74f, 0.045f))),
        };
        // Drawn once, above the body; a height scale of -1 makes the lower fin from the same
        // outline.
        var sail = FishForm.Flat(Pink, 0.55f, FinThickness, (1.7f, 1.9f), (0.2f, 4.4f, 1), (-3, 8, 0.3f), (-2.6f, 4.6f, 1),
            (-3.2f, 1, 0.3f), (0, 1));
        return fish.Build().Add(FanTail(fish, Rose.Lighter(0.2f), 1.9f, 2.4f)).Add(sail.Copy()).Add(sail.Scale(1, -1, 1))
            .Add(Shape.Sweep([new(0.9f, -2.5f, 0.6f), new(0.2f, -4.6f, 0.9f), new(-1.5f, -6.9f, 0.9f)],
                along => 0.2f - 0.12f * along, steps: 12)
                .Paint(Rose)).Add(fish.Flipper(Rose.Lighter(0.3f), 0.42f, -0.1f, 1.7f, 1));
    }

    /// <summary>A disc with a pointed snout; a false eye sits at its tail.</summary>
    public static Shape SkyBlueFish()
    {
        // The remainder repeats the pale stripe nine times along the body, with middles at 0.5,
        // 0.611 and so on; those before 0.36 are masked. The dark band at 0.25 is mixed in last
        // and runs through the eye.
        var fish = new FishForm
        {
            Length = 9.5f, Thickness = 1.1f, Eye = 0.72f, EyeAt = new(0.25f, 0.2f), Blunt = 0.02f, Mouth = 0,
            Back = [0.32f, 0.55f, 2.1f, 3.3f, 3.5f, 3.1f, 1.9f, 0.6f], Belly = [0.32f, 0.5f, 1.9f, 3.1f, 3.4f, 3, 1.9f, 0.6f],
            Skin = static (along, height) =>
                Color.Lerp(Color.Lerp(LightBlue, Enamel, Band(along * 9 % 1, 0.5f, 0.16f) * Maths.SmoothStep(0.36f, 0.4f, along)),
                    Iron, 0.8f * Band(along, 0.25f, 0.045f)),
        };
        // The dark spot of the false eye has the same place as the white one, so it is stretched
        // by 1.08 in depth to stand out in front of it.
        return fish.Build().Add(FanTail(fish, Sunshine, 1.5f, 1.7f))
            .Add(Comb(fish, Sunshine, 0.34f, 0.88f, 8, 1.35f)).Add(Sail(fish, Sunshine, 0.56f, 0.92f, -1.2f, 0.4f, 0.9f))
            .Add(fish.Spot(Enamel, 0.8f, 0.35f, 0.75f)).Add(fish.Spot(Iron.Darker(0.2f), 0.8f, 0.35f, 0.5f).Scale(1, 1, 1.08f))
            .Add(fish.Flipper(Glass, 0.42f, -0.15f, 1.7f, 0.9f));
    }

    /// <summary>A puffer: a ball with prickles and tiny fins.</summary>
    public static Shape GreenFish()
    {
        var fish = new FishForm
        {
            Length = 8, Thickness = 3, Eye = 1.1f, EyeAt = new(0.2f, 0.45f), Blunt = 0.34f, Mouth = 0.08f,
            Back = [2.6f, 3.1f, 3.2f, 2.9f, 2.2f, 1.1f, 0.6f], Belly = [2.9f, 3.6f, 3.8f, 3.5f, 2.6f, 1.2f, 0.6f],
            Skin = static (along, height) => Shaded(YellowGreen, EggCream, height, -0.1f),
        };
        var prickles = Shape.Many(30, i =>
        {
            // Six columns by five rows, with odd rows set back by 0.04. For i = 8 the column is 2
            // and the row 1: along is 0.56 and height -0.465.
            float along = 0.36f + 0.4f * (i % 6) / 5f + 0.04f * (i / 6 % 2), height = -0.93f + 1.86f * (i / 6) / 4f;
            var foot = fish.On(along, height);
            // Outwards from the middle of the body, with little of the lengthwise part, so that
            // prickles near the ends do not lean far forwards or back.
            var way = Vector3.Normalize(new(0.12f * foot.X, foot.Y, foot.Z * 1.4f));
            // The root goes 0.2 below the skin, which leaves no gap under the slanting prickle.
            var prickle = Shape.Capsule(foot - 0.2f * way, foot + 0.5f * way, 0.34f, 0.1f)
                .Paint(foot.Y > 0 ? YellowGreen.Lighter(0.4f) : Custard);
            return prickle.Add(prickle.Copy().Scale(1, 1, -1));
        });
        var spots = Shape.Many(5, i => fish.Spot(DarkLeaf, 0.4f + 0.1f * i, 0.45f + 0.3f * (i % 2), 0.4f));
        return fish.Build().Add(prickles).Add(spots).Add(FanTail(fish, Sunshine, 1.2f, 1.7f))
            .Add(Sail(fish, Sunshine, 0.72f, 0.84f, 1.1f))
            .Add(fish.Flipper(Sunshine, 0.52f, 0.05f, 2, 1.7f));
    }
}
