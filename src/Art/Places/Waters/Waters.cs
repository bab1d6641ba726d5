/*
 * Builds four complete scenes under a given parent. Each method sets up a Waterside with its sky
 * and water colours, hangs scenery on it from the far distance to the near shore, adds an animal
 * that moves in a loop, and lets Seat place the bystander, which is what the caller gets back.
 * Distance runs towards -z, and the ground under the angler lies at positive z. Clips find what
 * they move by name, so the name of a part and the name in its clip must stay the same.
 */
using static Kelu.Art.Palette;
using static Kelu.Art.Scenery;

namespace Kelu.Art;

/// <summary>The four waters in which to fish, each a place of its own at its own time of the day.</summary>
public static class Waters
{
    /// <summary>Where a scene's camera looks from: its target, its pitch and its distance.</summary>
    public static (Vector3 Target, float Pitch, float Distance) Eye => Waterside.Eye;

    /// <summary>The place in the water where a float lands, by how far it was cast: from 0 to 1.</summary>
    public static Vector3 PlaceOf(float power) => new(0, 0, float.Lerp(-17, -158, power));

    /// <summary>A lake in the woods, early in the morning.</summary>
    public static LivingModel Lake(SceneObject parent)
    {
        // The trees are mixed with the colour of the air, the pines by 18 to 38 %, so that they
        // look far away.
        var (air, pine) = (Rgb(0xBFE8DA), Rgb(0x4FAE7C));
        // The Waterside isn't kept: it is made for what it hangs under the parent.
        new Waterside(parent, "Lake", Rgb(0x9ADCF0), Rgb(0xFFF3CF), Rgb(0x3FAFA6), Rgb(0x9BE0CC))
            .Behind("Mountains", Waterside.Hills(Rgb(0xA9DCCB), Rgb(0x9CC3E6), -420, 14, 26, 38, 24, 46, 30, 20, 34, 16))
            .Behind("Hills", Waterside.Hills(Rgb(0x93D6A6), Rgb(0x84C99E), -300, 16, 11, 8, 14, 9, 7, 12, 18))
            .Beyond("Bank", Waterside.Bank(Rgb(0xF2DDA4), Rgb(0x9ADB7A)))
            .Beyond("Woods", Waterside.Along(13, -118, 118, -218,
                i => Pine(Color.Lerp(pine, air, 0.18f + 0.2f * Shape.Jitter(i)), i).Scale(0.72f + 0.34f * Shape.Jitter(i, 2)))
                .Add(Waterside.Along(5, -90, 100, -214, i => Tree(Color.Lerp(Leaf, air, 0.25f), i).Scale(0.7f))))
            .Beyond("Cabin", House(Wood, Coral).Scale(0.95f).Turn(0, -16, 0).Move(-27, 2, -213))
            .Rippled(Rgb(0xE6FBEE), Rgb(0x5CC3B4), 70)
            .With("Jetty", Jetty(Wood, Grain)).With("Lilies", Lilies()).With("Reeds",
                Shape.Many(3, i => Reeds(i).Move(33 + 5 * i, -0.6f, -44 + 11 * i))
                .Add(Shape.Many(2, i => Reeds(i + 5).Scale(0.9f).Move(-38 - 6 * i, -0.6f, -60 + 10 * i))));
        // One part for all three, so that a single clip moves the family. The ducks look towards
        // -x, and the small ones lie at +x, behind the big one.
        parent.Part("Ducks", Materials.Clay, () => Duck(1).Add(Duck(0.62f).Move(6.4f, 0, 1))
            .Add(Duck(0.62f).Move(10.6f, 0, -1.5f))).At(0, 0.2f, -150).WithoutShadow();
        // The ducks are modelled looking towards -x, so a turn of 180 makes them face +x for the
        // way out and 360 faces them back. The last turn ends at 540 rather than 180, so that they
        // keep turning the same way and the loop closes without a visible jump in direction.
        parent.Animate(Clip.Loop("Living", 44).MoveX("Ducks", -52, (22, 52), 0)
            .TurnY("Ducks", 180, (21.5f, 180), (22.5f, 360), (43.5f, 360), 540));
        // The figure is the only handle the caller gets; the rest of the scene hangs on the
        // parent.
        return Seat(Bystanders.Beaver(parent), Bystanders.Log());
    }

    /// <summary>A breakwater before a harbour, at noon.</summary>
    public static LivingModel Pier(SceneObject parent)
    {
        // Both arrays must keep five entries, as the town picks with a fixed remainder of 5. The
        // roofs shift by one after each round: house 0 has wall 0 and roof 0, house 5 has wall 0
        // and roof 1, so no two of the nine houses are alike.
        Color[] walls = [EggCream, Butter, Rose.Lighter(0.45f), Glass, Enamel],
            roofs = [Coral, Tangerine, Sky, Cherry.Lighter(0.2f), Mint];
        // The town ends at x = 44 to leave room for the lighthouse at 60. The rocks shrink towards
        // the viewer, from 3.6 to 2.1; their formula would fall below zero from the sixteenth rock
        // on.
        new Waterside(parent, "Pier", Rgb(0x58B8F4), Rgb(0xD5F2FF), Rgb(0x1F8FD6), Rgb(0x7FD6F2))
            .Behind("Clouds", Cloud(1).Move(-66, 41, -500).Add(Cloud(4).Scale(0.8f).Move(44, 56, -500))
                .Add(Cloud(7).Scale(1.1f).Move(110, 36, -510)))
            .Behind("Hills", Waterside.Hills(Rgb(0xA6E0A2), Rgb(0x8CCFB4), -290, 8, 17, 12, 20, 26, 15, 9, 13, 7))
            .Beyond("Quay", Waterside.Bank(Rgb(0xE9D8C4), Rgb(0xF7EAD6), 3))
            .Beyond("Town", Waterside.Along(9, -86, 44, -216, i => House(walls[i % 5], roofs[(i + i / 5) % 5])
                .Scale(0.86f + 0.25f * Shape.Jitter(i))))
            .Beyond("Lighthouse", Rock(9, Rgb(0xD9C7BC), 3).Add(Lighthouse().Scale(0.92f).Move(0, 5, 0)).Move(60, 0, -213))
            .Beyond("Boats", SailingBoat(Coral).Scale(0.8f).Move(24, 0.4f, -170)
                .Add(SailingBoat(Sunshine).Scale(0.62f).Move(-46, 0.4f, -190)))
            .Rippled(Rgb(0xDDF6FF), Rgb(0x3AA7E2), 110, 4)
            .With("Breakwater", Breakwater())
            .With("Rocks", Shape.Many(7, i => Rock(3.6f - 0.25f * i, Rgb(0xCDBFC8), i)
                .Move(36 + 3.4f * (i % 3) - 1.2f * i, 0.2f, -84 + 10 * i)));
        // An object of its own, because two loops of different length work on it: its wings beat
        // every 0.9, while the parent carries it across every 26.
        var gull = parent.AddChild("Gull", new(0, 15, -160)).Turned(0, 40, 0);
        gull.Part("Body", Materials.Clay, Gull).WithoutShadow();
        // Apart from the body so that the clip can squash the wings alone.
        gull.Part("Wings", Materials.Clay, GullWings).At(0, 0.4f, 0).WithoutShadow();
        // The wings are rooted at their own y = 0, so squashing their height to 0.3 brings the
        // tips down and the roots stay in place, which looks like a beat.
        gull.Animate(Clip.Loop("Flapping", 0.9f).Stretch("Wings", Vector3.One, new Vector3(1, 0.3f, 1), Vector3.One));
        // The moves count from the gull's own place, so it flies around y = 15. It has crossed by
        // 17 and waits at -95 for the rest of the loop, before it starts again from 95.
        parent.Animate(Clip.Loop("Living", 26).MoveX("Gull", 95, (17, -95), -95).MoveY("Gull", 0, (4, 3), (9, -1), (14, 4), 0));
        return Seat(Bystanders.Cat(parent), Bystanders.Stone(Rgb(0xCDBFC8)));
    }

    /// <summary>A river through autumn woods, in the afternoon.</summary>
    public static LivingModel River(SceneObject parent)
    {
        // Four colours, picked with a remainder of 4 for trees and floating leaves alike.
        Color[] leaves = [Rgb(0xFF9A3D), Rgb(0xF26A48), Rgb(0xFFC94F), Rgb(0xE85A5A)];
        var haze = Rgb(0xFFE2B8);
        // The woods are two groups that leave the middle open for the bridge, whose ends are at x
        // = 38 and -38. The second group starts two colours later, so the sides don't mirror each
        // other. The stones alternate between the banks and reach from z = -26 to -138.
        new Waterside(parent, "River", Rgb(0x8FD0F2), Rgb(0xFFE7C2), Rgb(0x2E9CA8), Rgb(0x8EDFD2))
            .Behind("Mountains", Waterside.Hills(Rgb(0xF6C79A), Rgb(0xC9A6CF), -420, 34, 48, 30, 18, 14, 24, 44, 56, 38))
            .Behind("Slopes", Waterside.Hills(Rgb(0xF2B469), Rgb(0xE79A62), -290, 30, 22, 13, 7, 6, 8, 15, 25, 32))
            .Beyond("Bank", Waterside.Bank(Rgb(0xE5D3BF), Rgb(0xD9C865)))
            .Beyond("Woods", Waterside.Along(6, 42, 122, -218, i => Tree(Color.Lerp(leaves[i % 4], haze, 0.2f), i)
                .Scale(0.95f + 0.4f * Shape.Jitter(i)))
                .Add(Waterside.Along(6, -122, -40, -218, i => Tree(Color.Lerp(leaves[(i + 2) % 4], haze, 0.2f), i + 7)
                    .Scale(0.95f + 0.4f * Shape.Jitter(i, 2)))))
            .Beyond("Bridge", Bridge())
            .Rippled(Rgb(0xEFFCF4), Rgb(0x4DB9BE), 90, 8)
            .With("Bank", Meadow()).With("Stones", Shape.Many(9, i => Rock(1.6f + 2.2f * Shape.Jitter(i), Rgb(0xC9B8C4), i)
                .Move((i % 2 == 0 ? 1 : -1) * (31 + 11 * Shape.Jitter(i, 4)) - 0.5f * i, 0, -26 - 14 * i)))
            .With("Leaves", Shape.Many(16, i => Shape.Ball(0.55f, 0.12f, 0.4f, segments: 8).Paint(leaves[i % 4])
                .Turn(0, 50 * i, 0)
                .Move(46 * Shape.Jitter(i, 1) - 23, 0.14f, 14 - 90 * Shape.Jitter(i, 2))));
        // Waits at y = -6, under the surface, until its leap.
        parent.Part("Trout", Materials.Wet, () => Catches.KingSalmon().Scale(0.36f)).At(-27, -6, -120).WithoutShadow();
        // One leap per loop, from 11.6 to 12.6. Even speed sideways together with slowing on the
        // way up and gaining on the way down makes the arc of a thrown body; its top is 13 above
        // the start, so at y = 7. The fish tips from 50 to -50 degrees to follow the arc, and is
        // shown only from 11.5 to 12.7, which hides its return to the start.
        parent.Animate(Clip.Loop("Living", 13).MoveX("Trout", 0, (11.6f, 0), (12.6f, 15, Ease.Linear), 15)
            .MoveY("Trout", 0, (11.6f, 0), (12.1f, 13, Ease.OutQuad), (12.6f, 0, Ease.InQuad), 0)
            .TurnZ("Trout", 50, (11.6f, 50), (12.6f, -50), -50)
            .Show("Trout", false, (11.5f, true), (12.7f, false)));
        return Seat(Bystanders.BearCub(parent), Bystanders.Stone(Rgb(0xC9B8C4)));
    }

    /// <summary>Out at sea in the evening, from the stern of a boat.</summary>
    public static LivingModel OpenSea(SceneObject parent)
    {
        // Shared by the sun and its glitter on the water, so that the two match.
        var sun = Rgb(0xFFE9A8);
        // The clouds are flattened and then painted anew, which replaces their own colours with
        // those of the evening.
        new Waterside(parent, "Open sea", Rgb(0x8E7BD8), Rgb(0xFFB98A), Rgb(0x3D4FA8), Rgb(0xF2A2A0))
            .Behind("Sun", Shape.Ball(17, 17, 1).Paint(sun).Move(26, -17, -600))
            .Behind("Clouds", Cloud(2).Scale(1.3f, 0.6f, 1).Paint(Rgb(0xFFCFC0)).Move(-62, 40, -520)
                .Add(Cloud(5).Scale(1, 0.5f, 1).Paint(Rgb(0xFFDDB4)).Move(74, 29, -520))
                .Add(Cloud(9).Scale(0.8f, 0.4f, 1).Paint(Rgb(0xE9A9CF)).Move(18, 60, -520)))
            .Beyond("Islands", Island(-52, 1).Add(Island(88, 0.7f)))
            .Rippled(Rgb(0xFFC7A8), Rgb(0x5B66C0), 130, 5)
            .Glittering(sun, 11)
            .With("Stern", Stern());
        // Starts under water like the trout, but looks and leaps towards -x.
        parent.Part("Dolphin", Materials.Wet, Dolphin).At(-10, -6, -140).WithoutShadow();
        // The same arc as the trout's, mirrored: 26 towards -x from 12.4 to 14, with its top
        // halfway at 13.2. The angles run from -48 to 48 because the head points to -x. Keep the
        // times of all four tracks together when changing one.
        parent.Animate(Clip.Loop("Living", 15).MoveX("Dolphin", 0, (12.4f, 0), (14, -26, Ease.Linear), -26)
            .MoveY("Dolphin", 0, (12.4f, 0), (13.2f, 14, Ease.OutQuad), (14, 0, Ease.InQuad), 0)
            .TurnZ("Dolphin", -48, (12.4f, -48), (14, 48), 48)
            .Show("Dolphin", false, (12.3f, true), (14.1f, false)));
        return Seat(Bystanders.Penguin(parent), Bystanders.Buoy());
    }

    // What the angler stands on, along the lower edge of the picture.
    static Shape Jetty(Color light, Color dark) => Shape.Many(12, i => Shape.Box(8.6f, 1.1f, 16, 0.35f)
        .Turn(0, 1.6f * (Shape.Jitter(i) - 0.5f), 0)
            .Move(8.9f * (i - 5.5f), 1.4f, 33).Paint(Color.Lerp(light, dark, 0.7f * Shape.Jitter(i, 1))))
        .Add(Shape.Box(110, 1, 1.4f, 0.3f).Move(0, 0.3f, 25.8f).Paint(dark.Darker(0.2f)))
        .Add(Shape.Many(4, i => Shape.Cylinder(1.1f, 4.4f).Move(26 * (i - 1.5f), -0.6f, 24.6f).Paint(dark)));

    /// <summary>
    /// The two bollards stand at x = 19 and -19, and their foot at 1.8 is just inside the block,
    /// whose top is at 1.9.
    /// </summary>
    static Shape Breakwater() => Shape.Box(110, 3.2f, 16, 0.9f).Move(0, 0.3f, 33.4f).Paint(Rgb(0xF1E4DA))
        .Add(Shape.Box(110, 0.5f, 1.6f, 0.2f).Move(0, 2, 27).Paint(Sunshine))
        .Add(Shape.Many(2, i => Shape.Lathe(20, (1.5f, 0, 0.2f), (1.1f, 1, 0.3f), (1.1f, 2.3f, 0.4f), (1.9f, 2.9f, 0.4f),
            (1.7f, 3.6f, 0.3f), (0, 3.7f)).Move(19 - 38 * i, 1.8f, 28.6f).Paint(Iron)));

    /// <summary>
    /// The root makes a bank that is nearly level at first and drops steeply at the water: 3.4 high
    /// at v = 0, still 1.7 at v = 0.75 and 0 at v = 1. Going past v = 1 would take the root of a
    /// negative number. The paint goes by v rather than by height, from grass at 0.6 to sand at
    /// 0.95. Two waves of different length keep the edge uneven.
    /// </summary>
    static Shape Meadow() => Shape.Surface(50, 6, static (u, v) =>
        new(55 - 110 * u, 3.4f * MathF.Sqrt(1 - v) + 0.3f * MathF.Sin(40 * u), 46 - 22 * v + 0.9f * MathF.Sin(29 * u)))
        .PaintAcross(static at => Color.Lerp(Rgb(0xC9CC58), Rgb(0xEBD9A6), Maths.SmoothStep(0.6f, 0.95f, at.Y)))
        .Add(Shape.Many(26, static i =>
            Shape.Many(3, k => Shape.Capsule(new(0, 0, 0), new(0.5f * (k - 1), 1.6f + Shape.Jitter(k, i), 0), 0.24f, 0.05f))
            .Paint(Color.Lerp(Rgb(0xA8B84A), Rgb(0xE8B24C), Shape.Jitter(i))).Scale(0.8f)
            .Move(52 - 4.1f * i, 1.1f, 26.5f + 2.4f * Shape.Jitter(i, 3))));

    /// <summary>
    /// The lifebuoy is turned upright first, which is why its stripes are measured from X and Y,
    /// and moved only after painting, so that the angle is taken around its own middle.
    /// </summary>
    static Shape Stern() => Shape.Box(110, 1, 12, 0.4f).Move(0, 0.2f, 34).Paint(Rgb(0xC9876A))
        .Add(Shape.Box(110, 0.9f, 1.5f, 0.4f).Move(0, 3.5f, 26.5f).Paint(Rgb(0xFFE9DC)))
        .Add(Shape.Many(9, static i => Shape.Cylinder(0.6f, 3.4f).Move(12.4f * (i - 4), 0.2f, 26.5f).Paint(Rgb(0xE8C6BE))))
        .Add(Shape.Torus(2, 0.62f).Turn(90, 0, 0)
            .Paint(static point => (int)(4 + 4 * MathF.Atan2(point.X, point.Y) / MathF.PI) % 2 == 0 ? Coral : Enamel)
            .Move(9.5f, 1.9f, 27.7f));

    /// <summary>Puts somebody on a seat in the water, left of where the float falls.</summary>
    static LivingModel Seat(LivingModel figure, Shape seat)
    {
        // Makes a figure of 18 about 10 high.
        const float Size = 0.56f;
        // The seat's top is the figure's y = 0, so this 3 is also how far the seat rises above the
        // water's level. The float's line is x = 0, well clear of the figure.
        figure.Object.At(23.5f, 3, -52).Turned(0, -24, 0).Scaled(Size);
        // The seat hangs on the figure and so shares its place, size and turn. Turning it back by
        // the same 24 degrees leaves it square to the scene; change both angles together.
        figure.Object.Part("Seat", Materials.Clay, seat.ToMesh()).Turned(0, 24, 0);
        return figure;
    }

    /// <summary>
    /// Scaled last and around y = 0, so big and small ducks float at the same level.
    /// </summary>
    static Shape Duck(float size) => Detail.Coarse(() => Shape.Ball(3, 1.7f, 1.9f, squareness: 2.3f).Move(0, 1, 0)
        .Add(Shape.Capsule(new(2.4f, 1.6f, 0), new(3.6f, 2.5f, 0), 0.8f, 0.3f)).Paint(Cocoa.Lighter(0.3f))
        .Add(Shape.Ball(1.35f).Move(-2.4f, 3.7f, 0).Paint(DarkLeaf))
        .Add(Shape.Cylinder(1, 0.5f).Move(-2.2f, 2.3f, 0).Paint(Enamel))
        .Add(Shape.Ball(0.9f, 0.35f, 0.6f).Move(-3.9f, 3.5f, 0).Paint(Sunshine))
        .Add(Shape.Ball(0.25f).Move(-2.9f, 4, 1.15f).Paint(Text)).Scale(size));

    /// <summary>
    /// Looks towards -x, the way it flies.
    /// </summary>
    static Shape Gull() => Detail.Coarse(() => Shape.Ball(2.6f, 1, 1).Paint(Enamel)
        .Add(Shape.Ball(0.9f).Move(-2.5f, 0.5f, 0).Paint(Enamel))
        .Add(Shape.Capsule(new(-3.2f, 0.4f, 0), new(-4.2f, 0.2f, 0), 0.3f, 0.1f).Paint(Tangerine)));

    /// <summary>
    /// Two wings from one formula: i = 0 reaches to z = 5 and i = 1 to z = -5. They thin out from
    /// 0.95 to 0.2.
    /// </summary>
    static Shape GullWings() => Detail.Coarse(() => Shape.Many(2, static i => Shape.Sweep(
        [Vector3.Zero, new(0.4f, 2.5f, 2.4f - 4.8f * i), new(2, 2.6f, 5 - 10 * i)], static along => 0.95f - 0.75f * along,
        flatness: 0.4f)).Paint(Steel));

    static Shape Dolphin()
    {
        // The skin is white below a height of -0.35 and blue from 0 up, with a soft change
        // between.
        var fish = new FishForm
        {
            Length = 11, Thickness = 1.5f, Eye = 0.4f, Blunt = 0.06f, Mouth = 0.1f,
            Back = [0.4f, 1.2f, 1.6f, 1.5f, 1.1f, 0.7f, 0.3f], Belly = [0.4f, 1, 1.4f, 1.3f, 1, 0.6f, 0.3f],
            Skin = static (_, height) => Color.Lerp(Enamel, Rgb(0x5F74C4), Maths.SmoothStep(-0.35f, 0, height)),
        };
        // The tail fin is turned by 70 degrees to lie almost flat, as a dolphin's does, and the
        // negative x scale makes the animal look towards -x, the way it leaps.
        return fish.Build().Add(FishForm.Fin(Rgb(0x5F74C4), 0.4f, (0.8f, 1.3f), (-1.6f, 3.2f, 0.5f), (-1.3f, 1)))
            .Add(FishForm.Fin(Rgb(0x5F74C4), 0.4f, (-5, 0.3f), (-7.2f, 2, 0.4f), (-6.4f, 0, 0.3f), (-7.2f, -2, 0.4f), (-5, -0.3f))
                .Turn(70, 0, 0)).Scale(-0.8f, 0.8f, 0.8f);
    }

    /// <summary>
    /// Scaled before it is moved, so that x is the real place: the island at 88 would otherwise
    /// land at 61.6. The palms keep their own colours but are mixed with 45 % violet for the dusk,
    /// and the second is mirrored so that they lean apart.
    /// </summary>
    static Shape Island(float x, float size) => Shape.Ball(22, 5, 8)
        .Paint(point => Color.Lerp(Rgb(0xB07C8E), Rgb(0x8E86B8), Maths.SmoothStep(1, 3.5f, point.Y)))
        .Add(Palm().Paint((_, color) => Color.Lerp(color, Rgb(0x9A7FC0), 0.45f)).Move(-3, 4, 0))
        .Add(Palm().Scale(-0.8f, 0.8f, 0.8f).Paint((_, color) => Color.Lerp(color, Rgb(0x9A7FC0), 0.45f)).Move(4, 4, 2))
        .Scale(size).Move(x, 0, -222);

    static Shape Lilies() => Shape.Many(9, i =>
    {
        // Five pads go to one side around x = 25 and four to the other around -25, each up to 6.5
        // off, which keeps the middle free for the float.
        float x = (i < 5 ? 25 : -25) + 13 * (Shape.Jitter(i, 1) - 0.5f), z = 6 - 17 * (i % 5) - 5 * Shape.Jitter(i, 2),
            size = 1.5f + 0.9f * Shape.Jitter(i, 3);
        // The radius drops to a quarter for angles below 0.35, about 20 degrees, which cuts the
        // notch of a lily pad. The turn points each notch another way.
        var pad = Shape.Extrude([.. Outline.Polar(18, angle => size * (angle < 0.35f ? 0.25f : 1))], 0.24f)
            .Paint(Color.Lerp(DarkLeaf, Leaf, 0.3f + 0.5f * Shape.Jitter(i)))
            .Turn(0, 77 * i, 0);
        // Pads 0, 3 and 6 carry a flower. Add must extend the pad itself here too, as its result
        // is dropped. The 360f keeps the division from being cut to whole degrees.
        if (i % 3 == 0)
            pad.Add(Shape.Many(7, k => Shape.Ball(0.34f, 0.75f, 0.18f).Move(0, 0.6f, 0.5f).Turn(30, 360f * k / 7, 0))
                .Paint(Rose.Lighter(0.35f)).Add(Shape.Ball(0.42f).Move(0, 0.5f, 0).Paint(Sunshine)));
        // Moved last, so that the flower goes along with its pad.
        return pad.Move(x, 0.15f, z);
    });

    static Shape Bridge()
    {
        // A point on the arch: along runs from 0 to 1 and gives a height of 2.5 at the ends and
        // 11.5 in the middle, to which above is added. Deck, rail and posts all use it and so stay
        // together.
        Vector3 At(float along, float above) => new(float.Lerp(38, -38, along), 2.5f + 9 * Maths.Sin(180 * along) + above, -204);
        var red = Rgb(0xE8604F);
        // The f in 8f matters: with whole numbers each point but the last would fall on the first.
        // The first and last posts are golden, as only 0 and 8 leave no remainder.
        return Shape.Sweep([.. Enumerable.Range(0, 9).Select(i => At(i / 8f, 0))], _ => 1.1f, segments: 8)
            .Paint(red.Darker(0.15f))
            .Add(Shape.Sweep([.. Enumerable.Range(0, 9).Select(i => At(i / 8f, 4))], _ => 0.55f, segments: 7).Paint(red))
            .Add(Shape.Many(9, i => Shape.Capsule(At(i / 8f, 0), At(i / 8f, 5), 0.6f).Add(Shape.Ball(0.8f).Move(At(i / 8f, 5.3f)))
                .Paint(i % 8 == 0 ? Sunshine : red)))
            .Add(Shape.Many(2, i => Shape.Capsule(new(13 - 26 * i, -3, -204), new(13 - 26 * i, 9, -204), 0.9f)
                .Paint(red.Darker(0.3f))));
    }
}
