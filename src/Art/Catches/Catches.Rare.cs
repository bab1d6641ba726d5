/*
 * Builds the rare fish and holds the colours and the mirroring helper that other catches use as
 * well. A method describes the body in a FishForm, adds details measured on it by Spot, Sail, Comb
 * and Flipper, and draws in plain coordinates what the form does not offer: swords, jaws, whiskers
 * and unusual tails. Such pieces do not follow the form, so a change of Length or of the outline
 * means moving them by hand. A Skin that uses a method's own colour captures it and therefore
 * cannot be static.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

// The rare fish.
public static partial class Catches
{
    static readonly Color Gold = Rgb(0xFFC53D), Bronze = Rgb(0xD98A35), Ocean = Rgb(0x3D6FC4), Silver = Rgb(0xE9EDF8);

    /// <summary>A head with two long fins and no tail.</summary>
    public static Shape Sunfish()
    {
        // The border between dark and light is tilted: at the head it lies at a height of about
        // -0.4 and at the tail at about 0.1. Back and Belly stay at 3.6 to the end, which leaves
        // the body cut off where other fish narrow to a tail.
        var fish = new FishForm
        {
            Length = 10, Thickness = 1.7f, Eye = 0.8f, EyeAt = new(0.22f, 0.28f), Blunt = 0.2f, Mouth = 0.05f,
            Back = [1.4f, 3.2f, 4.3f, 4.6f, 4.5f, 4.1f, 3.6f], Belly = [1.4f, 3.1f, 4.2f, 4.5f, 4.4f, 4.1f, 3.6f],
            Skin = static (along, height) => Shaded(SteelShade.Darker(0.18f), Silver, height - 0.5f * (along - 0.5f), -0.15f),
        };
        // One outline serves above and below, by a height scale of -1. The frill needs no such
        // copy, since its own outline already goes from 3.9 to -3.9.
        var fin = FishForm.Flat(Iron.Lighter(0.35f), 0.35f, 0.5f, (-0.6f, 3), (-1.6f, 7, 1), (-3.6f, 9.6f, 0.5f),
            (-4.7f, 6.4f, 1), (-4.8f, 2.8f));
        var frill = FishForm.Flat(Iron.Lighter(0.4f), 0.3f, 0.5f, (-4.2f, 3.9f), (-5.9f, 3, 0.7f), (-5.5f, 1.8f, 0.4f),
            (-6.5f, 0.9f, 0.7f),
            (-5.9f, 0, 0.4f), (-6.5f, -0.9f, 0.7f), (-5.5f, -1.8f, 0.4f), (-5.9f, -3, 0.7f), (-4.2f, -3.9f));
        // Height and size call Jitter with different arguments, so that a higher spot need not be
        // a larger one.
        var spots = Shape.Many(9, i => fish.Spot(Silver, 0.4f + 0.06f * i, 0.25f + 0.6f * Shape.Jitter(i),
            0.2f + 0.22f * Shape.Jitter(i, 3)));
        return fish.Build().Add(fin.Copy()).Add(fin.Scale(1, -1, 1)).Add(frill).Add(spots)
            .Add(fish.Flipper(Iron.Lighter(0.4f), 0.46f, 0, 1.8f, 1.7f));
    }

    /// <summary>The heavy one, with a tail like a moon and little yellow fins.</summary>
    public static Shape Tuna()
    {
        var fish = new FishForm
        {
            Length = 14, Thickness = 2.6f, Eye = 0.72f, EyeAt = new(0.13f, 0.2f),
            Back = [1.1f, 2.6f, 3.4f, 3.3f, 2.4f, 1.1f, 0.35f], Belly = [1.1f, 2.5f, 3.3f, 3.2f, 2.3f, 1, 0.35f],
            Skin = static (along, height) => Shaded(Ocean.Darker(0.15f), Silver, height, 0),
        };
        var moon = FishForm.Fin(Ocean.Darker(0.2f), 0.45f, (-6.4f, 0.3f), (-7.6f, 2, 0.8f), (-9.4f, 4.5f, 0.3f), (-8.3f, 1.6f, 1),
            (-8, 0, 1), (-8.3f, -1.6f, 1), (-9.4f, -4.5f, 0.3f), (-7.6f, -2, 0.8f), (-6.4f, -0.3f));
        // Five pairs, above and below, each 0.02 of the length long with 0.03 between them. The
        // first starts at 0.69, behind the long yellow fins that end at 0.65, and the last ends at
        // 0.91.
        var finlets = Shape.Many(5, i => Sail(fish, Sunshine, 0.69f + 0.05f * i, 0.71f + 0.05f * i, 0.62f)
            .Add(Sail(fish, Sunshine, 0.69f + 0.05f * i, 0.71f + 0.05f * i, -0.62f)));
        return fish.Build().Add(moon).Add(finlets).Add(Sail(fish, Ocean.Darker(0.2f), 0.34f, 0.5f, 1.7f, 1, 0.25f))
            .Add(Sail(fish, Sunshine, 0.54f, 0.64f, 2.5f, 2.4f, 0.9f)).Add(Sail(fish, Sunshine, 0.56f, 0.65f, -2.5f, 2.4f, 0.9f))
            .Add(fish.Flipper(Ocean.Darker(0.1f), 0.3f, 0, 3.8f, 1.1f, 12));
    }

    /// <summary>A sword for a nose and a sail for a back fin.</summary>
    public static Shape Swordfish()
    {
        // The remainder repeats the stripe eleven times along the body. The two masks keep it to
        // the upper flank and off the head, so the first full stripe is the one at 0.318. At most
        // 0.7 of the stripe's colour is mixed in.
        var fish = new FishForm
        {
            Length = 13, Thickness = 1.7f, Eye = 0.72f, EyeAt = new(0.12f, 0.2f), Mouth = 0.08f,
            Back = [0.9f, 1.9f, 2.2f, 2, 1.5f, 0.9f, 0.35f], Belly = [0.8f, 1.7f, 2, 1.8f, 1.4f, 0.85f, 0.35f],
            Skin = static (along, height) => Color.Lerp(Shaded(Ocean, Silver, height, -0.1f), Sky,
                0.7f * Band(along * 11 % 1, 0.5f, 0.16f) * Maths.SmoothStep(0.05f, 0.2f, height)
                    * Maths.SmoothStep(0.25f, 0.3f, along)),
        };
        var sail = FishForm.Flat(Purple.Darker(0.12f), 0.3f, FinThickness, (4.2f, 1.2f), (4, 4, 0.8f), (1.8f, 5.7f, 0.8f),
            (0.2f, 4.6f, 0.6f),
            (-1.8f, 4.3f, 0.6f), (-3.4f, 2.4f, 0.4f), (-3.2f, 0.7f));
        // The sword starts at 5.6, inside the head, and thins from 0.48 to 0.07, so the thick end
        // is hidden and no joint shows.
        return fish.Build().Add(sail).Add(ForkedTail(fish, Ocean.Darker(0.15f), 3.8f, 2.7f, 0.3f))
            .Add(Shape.Capsule(new(5.6f, 0.25f, 0), new(12.4f, 0.9f, 0), 0.48f, 0.07f).Paint(Ocean.Darker(0.1f)))
            .Add(Sail(fish, Ocean, 0.6f, 0.72f, -1.6f)).Add(fish.Flipper(Ocean, 0.3f, -0.4f, 3, 0.9f));
    }

    /// <summary>Old, heavy and blue, with fins on stalks.</summary>
    public static Shape Coelacanth()
    {
        var skin = Rgb(0x4A6BA8);
        var fish = new FishForm
        {
            Length = 12.5f, Thickness = 2, Eye = 0.8f, EyeAt = new(0.14f, 0.35f), Blunt = 0.16f, Mouth = 0.12f,
            Back = [1.5f, 2.4f, 2.7f, 2.6f, 2.3f, 1.9f, 1.6f], Belly = [1.5f, 2.4f, 2.7f, 2.6f, 2.3f, 1.9f, 1.6f],
            Skin = (along, height) => Shaded(skin, skin.Lighter(0.3f), height, -0.5f),
        };
        // Place, height and size take three different Jitter series; with a single one the flecks
        // would line up along a slanting line.
        var flecks = Shape.Many(20, i => fish.Spot(Glass, 0.3f + 0.66f * Shape.Jitter(i, 5), -0.7f + 1.5f * Shape.Jitter(i, 2),
            0.17f + 0.2f * Shape.Jitter(i)));
        var tail = FishForm.Flat(skin.Darker(0.1f), 0.35f, 0.4f, (-5.4f, 1.7f), (-5.4f, -1.7f), (-7.6f, -3, 0.7f),
            (-9, -1.5f, 0.7f), (-8.3f, -0.8f, 0.3f),
            (-10.3f, 0, 0.5f), (-8.3f, 0.8f, 0.3f), (-9, 1.5f, 0.7f), (-7.6f, 3, 0.7f));
        return fish.Build().Add(flecks).Add(tail).Add(Comb(fish, skin.Darker(0.2f), 0.36f, 0.52f, 4, 2.2f))
            .Add(Stalked(0.66f, 0.9f, 62)).Add(Stalked(0.7f, -0.9f, -62)).Add(Stalked(0.48f, -0.92f, -70))
            .Add(Stalked(0.3f, -0.6f, -48));

        // The fin is made at the origin pointing to the tail, then turned and moved to its place
        // on the body. A positive turn lifts the tip: with 62 the ball at -2.2 comes to about
        // (-1.0, 1.9). The stalk begins 0.4 ahead of the origin and so is rooted in the body.
        // Depth is chosen by height: at -0.6 the fin sits on the near flank at 1.6, while those at
        // 0.9 and beyond stand on the middle plane.
        Shape Stalked(float along, float height, float turn) => Shape.Capsule(new(0.4f, 0, 0), new(-1.2f, 0, 0), 0.62f, 0.5f)
            .Paint(skin)
            .Add(Shape.Ball(1.25f, 0.95f, 0.2f).Paint(skin.Lighter(0.25f)).Move(-2.2f, 0, 0)).Turn(0, 0, -turn)
            .Move(fish.On(along, height) with { Z = MathF.Abs(height) < 0.7f ? 1.6f : 0 });
    }

    /// <summary>A straight back, an upturned mouth with two feelers, and scales like coins.</summary>
    public static Shape Arowana()
    {
        var skin = Rgb(0xF08A5A);
        // Belly starts at 0.1 against 0.7 for Back, so the underside rises to the tip of the snout
        // and the mouth looks turned up.
        var fish = new FishForm
        {
            Length = 15, Thickness = 1.2f, Eye = 0.7f, EyeAt = new(0.11f, 0.42f), Blunt = 0.05f, Mouth = 0,
            Back = [0.7f, 1.25f, 1.4f, 1.4f, 1.35f, 1.15f, 0.6f], Belly = [0.1f, 1.7f, 2.2f, 2.2f, 1.9f, 1.3f, 0.6f],
            Skin = (along, height) => Shaded(skin, Gold.Lighter(0.3f), height, -0.2f),
        };
        // Twelve columns of three, with odd columns lowered by 0.25 so that the scales interlock.
        // For i = 4 column and row are both 1: along is 0.306 and height -0.13.
        var scales = Shape.Many(36, i => fish.Spot(Gold.Lighter(0.2f), 0.25f + 0.056f * (i / 3),
            0.62f - 0.5f * (i % 3) - 0.25f * (i / 3 % 2), 0.36f));
        // Both end at the same depth of 0.5; the second stays lower, with its tip at 1.3 against
        // 2.1, so that the two remain apart when seen from the side.
        var feelers = Shape.Many(2, i =>
            Shape.Sweep([new(7.2f, 0.6f, 0.3f - 0.6f * i), new(8.5f, 1 - 0.2f * i, 0.5f), new(9.5f, 2.1f - 0.8f * i, 0.5f)],
            _ => 0.13f, steps: 10).Paint(Red));
        return fish.Build().Add(scales).Add(feelers).Add(FanTail(fish, Red, 1.4f, 1.9f))
            .Add(Sail(fish, Red, 0.68f, 0.93f, 1.4f, 1, 0.8f)).Add(Sail(fish, Red, 0.58f, 0.93f, -1.6f, 1, 0.8f))
            .Add(fish.Flipper(Red, 0.26f, -0.6f, 3.2f, 0.9f, 42));
    }

    /// <summary>Red-flanked and speckled, with a hooked jaw.</summary>
    public static Shape KingSalmon()
    {
        var back = Rgb(0x6E8F6A);
        // The red is centred just below the middle line and fades in between 0.24 and 0.34 of the
        // length, which leaves the head in the colours of back and belly.
        var fish = new FishForm
        {
            Length = 14, Thickness = 1.9f, Eye = 0.66f, EyeAt = new(0.16f, 0.3f), Blunt = 0.06f, Mouth = 0.15f,
            Back = [0.75f, 1.6f, 2.7f, 2.5f, 2, 1.3f, 0.8f], Belly = [0.8f, 1.5f, 2, 2.1f, 1.7f, 1.1f, 0.8f],
            Skin = (along, height) => Color.Lerp(Shaded(back, Fat, height, 0.1f), Tomato.Lighter(0.1f),
                Band(height, -0.1f, 0.5f) * Maths.SmoothStep(0.24f, 0.34f, along)),
        };
        var specks = Shape.Many(14, i => fish.Spot(back.Darker(0.55f), 0.24f + 0.05f * i, 0.5f + 0.38f * Shape.Jitter(i), 0.15f));
        // The upper jaw bends down at its last two points to make the hook. It is painted before
        // the lower jaw is added, so that its colour does not spread to that one.
        var hook = Shape.Sweep([new(5.9f, 0.3f, 0), new(7, 0.25f, 0), new(7.75f, -0.2f, 0), new(7.6f, -0.95f, 0)],
            along => 0.6f - 0.36f * along)
            .Paint(back).Add(Shape.Sweep([new(5.8f, -0.9f, 0), new(6.9f, -1.15f, 0), new(7.4f, -0.75f, 0)],
                along => 0.5f - 0.28f * along).Paint(Fat));
        return fish.Build().Add(specks).Add(hook).Add(FanTail(fish, back, 2.4f, 2.1f))
            .Add(Sail(fish, back.Darker(0.1f), 0.42f, 0.58f, 1.8f))
            .Add(Sail(fish, back, 0.8f, 0.84f, 0.8f)).Add(Sail(fish, Tomato, 0.7f, 0.82f, -1.5f))
            .Add(Sail(fish, Tomato, 0.5f, 0.58f, -1.3f))
            .Add(fish.Flipper(Tomato, 0.28f, -0.6f, 2.3f, 1));
    }

    /// <summary>All gold, with a high brow and one fin along its whole back.</summary>
    public static Shape Dorado()
    {
        // The first values of Back are the largest, which makes the brow. In the last SmoothStep
        // the edges fall, so the pale gold belongs to the belly: none above -0.4, half at -0.6,
        // all below -0.8.
        var fish = new FishForm
        {
            Length = 14, Thickness = 1.4f, Eye = 0.78f, EyeAt = new(0.13f, -0.1f), Blunt = 0.1f, Mouth = 0.07f,
            Back = [3, 3.4f, 3, 2.4f, 1.7f, 1, 0.4f], Belly = [1.2f, 1.9f, 2, 1.8f, 1.3f, 0.8f, 0.4f],
            Skin = static (along, height) => Color.Lerp(Shaded(Mint, Gold, height, 0.55f), Gold.Lighter(0.45f),
                Maths.SmoothStep(-0.4f, -0.8f, height)),
        };
        // Dots are spaced evenly from 0.26 to 0.89 of the length, and only their height is
        // jittered.
        var dots = Shape.Many(16, i => fish.Spot(Ocean, 0.26f + 0.042f * i, -0.35f + 0.75f * Shape.Jitter(i, 4), 0.16f));
        return fish.Build().Add(dots).Add(ForkedTail(fish, Gold, 4, 3.4f, 0.25f))
            .Add(Sail(fish, Ocean.Lighter(0.1f), 0.1f, 0.93f, 1.7f, 0.7f, 0.35f))
            .Add(Sail(fish, Gold, 0.52f, 0.92f, -0.9f, 0.7f, 0.5f))
            .Add(fish.Flipper(Gold.Lighter(0.2f), 0.28f, -0.2f, 2.6f, 1));
    }

    /// <summary>White with red patches, and with fins like veils.</summary>
    public static Shape Koi()
    {
        var fish = new FishForm
        {
            Length = 12, Thickness = 2, Eye = 0.62f, EyeAt = new(0.15f, 0.25f), Blunt = 0.16f,
            Back = [1.2f, 1.9f, 2.3f, 2.2f, 1.8f, 1.2f, 0.7f], Belly = [1.2f, 1.9f, 2.3f, 2.2f, 1.8f, 1.2f, 0.7f],
            Skin = static (along, height) =>
            {
                // Two waves of different length, in radians, make patches without a plain rhythm.
                // On the middle line along = 0.1 gives about -0.30 and stays white; along = 0.3
                // gives about 1.20 and is red.
                float wave = MathF.Sin(19 * along + 2) + 0.5f * MathF.Sin(7 * height + 9 * along);
                // The second factor keeps the belly white below -0.55, whatever the wave says.
                return Color.Lerp(Enamel, Rgb(0xFF6A3D), Maths.SmoothStep(0.05f, 0.2f, wave)
                    * Maths.SmoothStep(-0.55f, -0.35f, height));
            },
        };
        // The lower lobe reaches further down than the upper one goes up, -4 against 3.6, so the
        // veil seems to hang. Its root at -5.2 overlaps the body.
        var veil = FishForm.Flat(Color.Lerp(Enamel, Tangerine, 0.35f), 0.7f, 0.3f, (-5.2f, 0.7f), (-5.2f, -0.7f),
            (-7.4f, -2.7f, 1), (-10.4f, -4, 0.6f), (-10, -1.6f, 1),
            (-8.4f, 0, 0.6f), (-10.6f, 1.2f, 1), (-10.2f, 3.6f, 0.6f), (-7.2f, 2.5f, 1));
        var feelers = Shape.Sweep([new(5.6f, -0.8f, 0.8f), new(6.2f, -1.7f, 1.1f), new(5.7f, -2.5f, 1.2f)], _ => 0.12f, steps: 8)
            .Paint(Tangerine);
        return fish.Build().Add(veil).Add(feelers).Add(Sail(fish, Enamel, 0.36f, 0.7f, 2, 1.6f, 0.7f))
            .Add(Sail(fish, Enamel, 0.66f, 0.78f, -1.8f, 1.4f))
            .Add(fish.Flipper(Enamel, 0.3f, -0.55f, 3.6f, 1.8f, 34));
    }

    /// <summary>A green one that is mostly mouth.</summary>
    public static Shape BlackBass()
    {
        var skin = Rgb(0x7E9F4A);
        // The middle of the dark band swings by 0.07 in radians of 46 * along, one wave for about
        // 0.14 of the length, which gives it a ragged look. Belly starts at only 0.4 because the
        // separate jaw fills the place below the snout.
        var fish = new FishForm
        {
            Length = 12.5f, Thickness = 1.9f, Eye = 0.78f, EyeAt = new(0.2f, 0.5f), Blunt = 0.05f, Mouth = 0,
            Back = [0.9f, 2.1f, 2.8f, 2.7f, 2.1f, 1.3f, 0.8f], Belly = [0.4f, 2, 2.7f, 2.6f, 2, 1.2f, 0.8f],
            Skin = (along, height) => Color.Lerp(Shaded(skin, EggCream, height, -0.3f), skin.Darker(0.65f),
                Band(height, 0.02f + 0.07f * MathF.Sin(46 * along), 0.16f) * Maths.SmoothStep(0.28f, 0.34f, along)),
        };
        // The pieces are tilted about their own middles and then moved. The dark ball lies between
        // jaw and head and shows as the inside of the mouth. The lip is drawn on one side from the
        // middle plane, mirrored, and painted last so that both halves get the colour.
        var jaw = Shape.Ball(2.2f, 1.5f, 1.35f).Paint(skin.Lighter(0.25f)).Turn(0, 0, 30).Move(5.4f, -1.7f, 0)
            .Add(Shape.Ball(1.9f, 1.1f, 1.1f).Paint(Cherry.Darker(0.35f)).Turn(0, 0, 14).Move(5.9f, -0.45f, 0))
            .Add(Shape.Sweep([new(7.3f, 0.75f, 0), new(5.8f, 0.5f, 1.3f), new(4, -0.5f, 1.7f)], _ => 0.34f).AddMirroredInDepth()
                .Paint(skin));
        return fish.Build().Add(jaw).Add(FanTail(fish, skin.Darker(0.1f), 2, 2.1f))
            .Add(Comb(fish, skin.Darker(0.2f), 0.32f, 0.56f, 5, 1.6f))
            .Add(Sail(fish, skin.Darker(0.1f), 0.6f, 0.8f, 1.9f, 1, 0.8f)).Add(Sail(fish, skin, 0.66f, 0.8f, -1.7f))
            .Add(fish.Flipper(skin.Lighter(0.1f), 0.36f, -0.3f, 2.3f, 1.3f));
    }

    /// <summary>A broad head with long whiskers, and a body that only grows thinner.</summary>
    public static Shape Catfish()
    {
        var skin = Rgb(0x7C6A8E);
        // Only the crests of the wave darken the skin: nothing below 0.5, full effect from 0.9,
        // and even then half of the darker colour. The last factor fades the marks out towards the
        // middle line and keeps the belly plain.
        var fish = new FishForm
        {
            Length = 14.5f, Thickness = 2.4f, Eye = 0.52f, EyeAt = new(0.13f, 0.62f), Blunt = 0.14f, Mouth = 0.15f,
            Back = [1.6f, 1.9f, 1.9f, 1.6f, 1.3f, 1, 0.6f], Belly = [1.7f, 2.3f, 2.1f, 1.5f, 1.2f, 0.9f, 0.6f],
            Skin = (along, height) => Color.Lerp(Shaded(skin, Flour, height, -0.35f), skin.Darker(0.4f),
                0.5f * Maths.SmoothStep(0.5f, 0.9f, MathF.Sin(23 * along + 4 * height)) * Maths.SmoothStep(0, 0.2f, height)),
        };
        // Three whiskers from the near side of the head, one rising and two hanging. They start at
        // depths of 1 to 1.2, within the head, and swing out to about 2.
        var whiskers = Whisker(new(6.8f, 0.2f, 1), new(9, 1.9f, 1.8f), new(11.2f, 1.3f, 2))
            .Add(Whisker(new(6.6f, -0.7f, 1.2f), new(8.3f, -1.9f, 2), new(9.4f, -3.8f, 2.2f)))
            .Add(Whisker(new(6, -1.3f, 1.2f), new(6.4f, -2.9f, 1.8f), new(5.6f, -4.4f, 2)));
        return fish.Build().Add(whiskers).Add(FanTail(fish, skin, 1.1f, 1.8f))
            .Add(Sail(fish, skin.Darker(0.1f), 0.3f, 0.37f, 1.7f))
            .Add(Sail(fish, skin.Lighter(0.1f), 0.5f, 0.96f, -1.2f, 0.5f, 0.9f))
            .Add(fish.Flipper(skin, 0.28f, -0.5f, 2.4f, 1.3f));

        // Takes any number of points, from the root to the tip; the radius halves on the way, from
        // 0.2 to 0.1.
        Shape Whisker(params Vector3[] points) => Shape.Sweep(points, along => 0.2f - 0.1f * along, steps: 14)
            .Paint(skin.Darker(0.25f));
    }

    /// <summary>
    /// Adds to a shape its own copy turned over through the plane z = 0. Give the shape its depth
    /// before the call: a part moved forward only afterwards would take its mirror image along
    /// instead of having it on the far side. What lies on the plane itself is doubled, so middle
    /// pieces are better added separately.
    /// </summary>
    static Shape AddMirroredInDepth(this Shape shape) => shape.Add(shape.Copy().Scale(1, 1, -1));
}
