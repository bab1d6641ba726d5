/*
 * Builds catches that have no FishForm body: they are put together from balls, capsules, sweeps
 * and outlines, with FishForm lending only eyes, fins and flat pieces. X runs along the picture, y
 * upwards and z towards the viewer. Most figures make a part around the origin, turn or scale it
 * there, and only then move it into place, so the order of those calls matters. What occurs on two
 * sides is often made once and mirrored. Angles given to Maths and Turn are in degrees, those
 * given to MathF in radians.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

// What bites without being a fish.
public static partial class Catches
{
    /// <summary>
    /// The golden fish of the castle roofs: it stands on its chin, with a tiger's face and its tail in the air.
    /// </summary>
    public static Shape RoofFish()
    {
        // From the chin at the lower right, round the bend and up to the root of the tail. Body,
        // scales and spikes all follow this one curve.
        Vector3[] spine = [new(3.2f, -4.6f, 0), new(0.4f, -4.9f, 0), new(-2.6f, -3.2f, 0), new(-3.2f, 0.2f, 0),
            new(-1.6f, 3.2f, 0), new(-0.6f, 5.2f, 0)];
        // The radius shrinks from 2.35 at the chin to 0.6 at the tail. Scales and spikes repeat
        // this formula to find the surface, so a change here must be made there too.
        var body = Shape.Sweep(spine, along => 2.35f - 1.75f * along, steps: 40, segments: 26).Paint(Gold);
        var scales = Shape.Many(27, i =>
        {
            // Nine rows of three, from 0.2 to 0.9 of the curve. For i = 4 the row is 1, along is
            // 0.2875 and the radius about 1.85.
            float along = 0.2f + 0.7f * (i / 3) / 8f, radius = 2.35f - 1.75f * along;
            // The direction of the curve, taken from two points close by on either side. Along
            // stays far enough from 0 and 1 for both to lie on the curve.
            var way = Vector3.Normalize(Shape.CurveAt(spine, along + 0.02f) - Shape.CurveAt(spine, along - 0.02f));
            var aside = new Vector3(-way.Y, way.X, 0);
            // Degrees round the body from the side facing the viewer: -32, 0 and 32, or -16, 16
            // and 48 in odd rows. As a row has three scales, the alternating paint also changes
            // from row to row.
            float turn = 32 * (i % 3 - 1) + 16 * (i / 3 % 2);
            return Shape.Ball(0.34f * radius + 0.14f, 0.34f * radius + 0.14f, 0.22f, segments: 12)
                .Paint(i % 2 == 0 ? Bronze.Lighter(0.2f) : Gold.Lighter(0.4f))
                .Move(Shape.CurveAt(spine, along) + radius * (aside * Maths.Sin(turn) + new Vector3(0, 0, Maths.Cos(turn))));
        });
        var spikes = Shape.Many(7, i =>
        {
            float along = 0.22f + 0.1f * i, radius = 2.35f - 1.75f * along;
            var way = Vector3.Normalize(Shape.CurveAt(spine, along + 0.02f) - Shape.CurveAt(spine, along - 0.02f));
            // With the sign turned this is the same sideways direction as for the scales. The foot
            // goes against it, to the inner side of the bend, and at 0.8 of the radius it is
            // buried in the body.
            var aside = new Vector3(way.Y, -way.X, 0) * -1;
            var foot = Shape.CurveAt(spine, along) - 0.8f * radius * aside;
            return Shape.Capsule(foot, foot - aside * 1.6f + 0.5f * way, 0.5f, 0.1f).Paint(Bronze);
        });
        // The outline begins and ends at height 4.6, below the end of the spine at 5.2, so the
        // tail overlaps the body.
        var tail = FishForm.Flat(Gold, 0.5f, 0.5f, (-1.1f, 4.6f), (-3.6f, 6.6f, 0.6f), (-4, 8.8f, 0.3f), (-1.9f, 7.6f, 0.5f),
            (-0.6f, 9.6f, 0.3f), (0.6f, 7.6f, 0.5f),
            (2.9f, 8.4f, 0.3f), (2, 6.2f, 0.6f), (0.1f, 4.6f));
        var head = Shape.Ball(2.9f, 2.6f, 2.5f, squareness: 2.4f).Paint(Gold)
            .Add(Shape.Ball(1.5f, 1, 1.9f).Paint(Gold.Lighter(0.3f)).Move(2.1f, -0.5f, 0))
            .Add(Shape.Ball(0.6f, 0.5f, 0.8f).Paint(Bronze).Move(3.4f, 0.1f, 0));
        // One half of the face, at positive depth and around the head's own middle. It is mirrored
        // when it is added to the head, and the whole head is then moved to the chin.
        var side = FishForm.EyeOf(0.85f).Move(1, 0.9f, 2.2f)
            .Add(Shape.Capsule(new(0, 2, 2.2f), new(2, 1.55f, 2.3f), 0.3f, 0.22f).Paint(Bronze))
            .Add(Shape.Sweep([new(3.3f, -0.9f, 1), new(2.2f, -1.3f, 2), new(0.8f, -0.8f, 2.5f)], _ => 0.17f).Paint(Text))
            .Add(Shape.Capsule(new(2.5f, -1, 2), new(2.6f, -1.9f, 2), 0.3f, 0.08f).Paint(Enamel))
            .Add(Shape.Ball(0.8f, 1.5f, 0.3f).Paint(Bronze.Lighter(0.2f)).Turn(0, 0, 40).Move(-1.8f, 1.2f, 2));
        return body.Add(scales).Add(spikes).Add(tail).Add(head.Add(side.AddMirroredInDepth()).Move(3.6f, -3.6f, 0))
            .Add(FishForm.Flat(Bronze.Lighter(0.15f), 0.4f, 0.4f, (0.8f, -4), (-0.4f, -1.6f, 0.5f), (-1.9f, -1, 0.4f),
                (-1.8f, -3.2f, 0.5f)).Move(0, 0, 2));
    }

    public static Shape Octopus()
    {
        var skin = Coral;
        var arms = Shape.Many(8, i =>
        {
            // Starting at 22.5 degrees keeps the arms clear of the straight front and the straight
            // sides. Odd arms are shorter: their widest point lies at 7.2 * 0.86, about 6.2,
            // instead of 7.2.
            float turn = 22.5f + 45 * i, reach = i % 2 == 0 ? 1 : 0.86f;
            // Turns a distance from the middle and a height into a point on this arm. Depth is
            // pressed to 0.75, and since reach is applied by the callers, to distances only, short
            // arms hang as low as long ones.
            Vector3 Along(float distance, float height) => new(distance * Maths.Cos(turn), height,
                0.75f * distance * Maths.Sin(turn));
            // The last point lies nearer the middle than the one before and higher, which curls
            // the tip. The four suckers shrink from 0.42 to 0.24 and use the same Along, so they
            // stay on their arm.
            return Shape.Sweep([Along(1.4f, -1), Along(3.6f * reach, -2.6f), Along(6 * reach, -3.3f), Along(7.2f * reach, -2.2f),
                Along(6.6f * reach, -1.3f)],
                along => 1.05f - 0.8f * along, steps: 26, segments: 12).Paint(skin)
                .Add(Shape.Many(4, k => Shape.Ball(0.42f - 0.06f * k, 0.2f, 0.42f - 0.06f * k, segments: 10).Paint(Fat)
                    .Move(Along((4.6f + 0.75f * k) * reach, -2.35f + 0.1f * k))));
        });
        // The six flecks span -2 to 2, and the outer ones lie further back, 2.05 deep against 2.29
        // near the middle, as the head curves away. The second eye is turned over in x before it
        // is moved, which makes it a mirror image. The dark disc reaches 4.55, just past the
        // mouth's rounded end at 4.45, and so remains visible.
        return Shape.Ball(3.5f, 3.9f, 3.2f).Move(0, 2.6f, 0).Paint(skin)
            .Add(Shape.Ball(2.7f, 2, 2.5f).Move(0, -0.6f, 0).Paint(skin)).Add(arms)
            .Add(Shape.Many(6, i => Shape.Ball(0.4f + 0.25f * Shape.Jitter(i), 0.4f, 0.2f).Paint(Rose.Lighter(0.2f))
                .Move(-2 + 0.8f * i, 4.6f + 0.7f * Maths.Sin(36 * i), 2.35f - 0.12f * MathF.Abs(i - 2.5f))))
            .Add(FishForm.EyeOf(0.85f).Move(1.4f, 1.3f, 2.85f)).Add(FishForm.EyeOf(0.85f).Scale(-1, 1, 1)
                .Move(-1.4f, 1.3f, 2.85f))
            .Add(Shape.Capsule(new(0, -0.3f, 2.3f), new(0, -0.4f, 3.7f), 0.62f, 0.75f).Paint(skin.Lighter(0.2f)))
            .Add(Shape.Ball(0.46f, 0.46f, 0.2f).Paint(Cherry.Darker(0.4f)).Move(0, -0.4f, 4.35f));
    }

    /// <summary>Seen from above, as it is held up.</summary>
    public static Shape Lobster()
    {
        var shell = Rgb(0xE8513F);
        // A tail ring is painted after its move, so the point has to be brought back by the same
        // 1.6 + 1.15 * i to find the ring's light rear edge. The five blades of the fan are
        // shifted off the origin before they are turned by -68 to 68 degrees: this makes them
        // spread from one pivot, which the last move takes to the end of the tail.
        var body = Shape.Ball(4, 2.9f, 2.2f).Move(2.2f, 0, 0).Paint(shell)
            .Add(Shape.Many(6, i => Shape.Ball(1.1f, 2.6f - 0.22f * i, 1.8f - 0.14f * i).Move(-1.6f - 1.15f * i, 0, 0)
                .Paint(point => Color.Lerp(shell.Lighter(0.35f), shell, Maths.SmoothStep(-0.9f, 0, point.X + 1.6f + 1.15f * i)))))
            .Add(Shape.Many(5, i => Shape.Ball(1.8f, 0.85f, 0.4f).Move(-1.6f, 0, 0).Turn(0, 0, 34 * (i - 2)).Move(-7.9f, 0, 0))
                .Paint(shell.Lighter(0.15f)));
        // Legs, claw, feeler and eye of one side. The roots of the legs step back by 1.3 and their
        // tips by 1.9, so the legs spread towards the tail.
        var side = Shape.Many(4, i =>
            Shape.Sweep([new(3.8f - 1.3f * i, 2, 0), new(3.9f - 1.6f * i, 3.9f, 0.5f), new(3.3f - 1.9f * i, 5.4f, -0.2f)],
                along => 0.48f - 0.28f * along, steps: 10).Paint(shell.Darker(0.1f)))
            .Add(Shape.Sweep([new(4.4f, 1.6f, 0), new(5.2f, 3.6f, 0.3f), new(6.2f, 4.4f, 0.3f)], _ => 0.8f).Paint(shell))
            .Add(Shape.Ball(2.8f, 2, 1.2f).Turn(0, 0, -10).Move(8.2f, 4.6f, 0.3f).Paint(shell))
            .Add(Shape.Sweep([new(9.2f, 5.8f, 0.3f), new(11.2f, 5.7f, 0.3f), new(12.6f, 4.4f, 0.3f)],
                along => 1.15f - 0.8f * along).Paint(shell))
            .Add(Shape.Sweep([new(9.2f, 3.6f, 0.3f), new(11, 2.7f, 0.3f), new(12.4f, 3.3f, 0.3f)], along => 0.95f - 0.65f * along)
                .Paint(shell.Lighter(0.25f)))
            .Add(Shape.Sweep([new(5.8f, 0.7f, 0.5f), new(9, 1.5f, 1), new(12.5f, 0.9f, 1), new(14.6f, 1.6f, 1)],
                along => 0.2f - 0.1f * along, steps: 20).Paint(Tangerine))
            .Add(FishForm.EyeOf(0.85f).Move(4.6f, 1.25f, 1.75f));
        // Since the animal is seen from above, its other side is found by mirroring in y and not
        // in depth.
        return body.Add(side.Copy()).Add(side.Scale(1, -1, 1));
    }

    /// <summary>A cake baked in a fish-shaped iron; somebody has taken a bite out of its tail.</summary>
    public static Shape FishCake()
    {
        var (crust, dark) = (Rgb(0xEBA452), Rgb(0xC07434));
        // The notch of the tail is the corner at (-6.4, 0) between two tips at -7.4. The paint
        // goes by depth: dark up to 0.5 from the middle plane, full crust from 1.3, which browns
        // the rim and leaves the faces light.
        var cake = FishForm.Upright(Shape.Extrude(
            [(7, -0.2f, 1.4f), (5.2f, 2.9f, 1.6f), (1.6f, 3.9f, 1.6f), (-2.4f, 2.6f, 1.6f), (-4, 1.2f, 0.8f),
                (-7.4f, 3.3f, 0.7f), (-6.4f, 0, 0.9f), (-7.4f, -3.3f, 0.7f),
                (-4, -1.2f, 0.8f), (-2.4f, -2.8f, 1.6f), (1.6f, -3.9f, 1.6f), (5.2f, -3, 1.6f)], 2.6f, 0.9f))
            .Paint(point => Color.Lerp(dark, crust, Maths.SmoothStep(0.5f, 1.3f, MathF.Abs(point.Z))));
        // Columns of four, with odd ones raised by 0.6. The last column gets only two, where the
        // cake grows narrow: i = 13 lands at x = -2.3, y = -0.1.
        var scales = Shape.Many(14, i => Arc(0.62f).Move(1.7f - 1.3f * (i / 4) - 0.1f,
            -1.95f + 1.25f * (i % 4) + 0.6f * (i / 4 % 2), 1.3f));
        var ribs = Shape.Many(3, i => Shape.Capsule(new(-4.8f, 0.55f * (i - 1), 1.25f), new(-6.3f, 1.5f * (i - 1), 1.25f), 0.17f)
            .Paint(dark));
        // These lines lie at depths of 1.1 to 1.35, about the level of the face, so they show as
        // ridges. If the cake is made thicker they must come forward with it.
        return cake.Add(scales).Add(ribs)
            .Add(Shape.Sweep([new(3.2f, 2.6f, 1.25f), new(2.6f, 0, 1.35f), new(3.2f, -2.6f, 1.25f)], _ => 0.22f).Paint(dark))
            .Add(Shape.Torus(0.72f, 0.17f).Turn(90, 0, 0).Move(4.6f, 0.9f, 1.3f).Paint(dark))
            .Add(Shape.Ball(0.34f, 0.34f, 0.2f).Move(4.6f, 0.9f, 1.3f).Paint(dark))
            .Add(Shape.Sweep([new(6.5f, -0.5f, 1.1f), new(5.6f, -0.8f, 1.3f), new(5, -0.5f, 1.3f)], _ => 0.17f).Paint(dark))
            .Add(FishForm.Fin(dark, 0.7f, (1, -0.6f, 0.2f), (-1, 0.2f, 0.5f), (-0.8f, -1.4f, 0.5f)).Move(1.6f, -0.2f, 1.2f));

        // An open bow that bulges towards the tail, drawn around its own middle so that the caller
        // can move it.
        Shape Arc(float radius) => Shape.Sweep([new(0.2f, radius, 0), new(-0.75f * radius, 0.6f * radius, 0), new(-radius, 0, 0),
            new(-0.75f * radius, -0.6f * radius, 0), new(0.2f, -radius, 0)],
            _ => 0.15f, steps: 12, segments: 6).Paint(dark);
    }

    /// <summary>A flag: a sleeve of cloth with a ring for a mouth.</summary>
    public static Shape CarpStreamer()
    {
        var cloth = Cherry;
        var sleeve = Shape.Surface(90, 90, (u, v) =>
        {
            // u runs from the mouth at x = 6 to the end at -7. The wave is multiplied by u, so it
            // is nothing at the mouth, where the sleeve has to meet the ring.
            float x = 6 - 13 * u, wave = 0.9f * u * MathF.Sin(5 * u + 0.6f), half = 2.3f - 0.5f * u;
            // v goes once round, starting and closing at the bottom edge. The sleeve also
            // flattens, from 1.5 deep on either side to 0.6.
            return new(x, wave - half * Maths.Cos(360 * v), 1.5f * (1 - 0.6f * u) * Maths.Sin(360 * v));
        }).PaintAcross(at =>
        {
            // The blend to cloth is complete at 0.19, so the change of branch at 0.2 leaves no
            // edge.
            if (at.X < 0.2f) return Color.Lerp(Enamel, cloth, Maths.SmoothStep(0.16f, 0.19f, at.X));
            // Printed scales, row after row.
            float column = at.X * 8, row = at.Y * 10 + 0.5f * ((int)column % 2);
            // Distance from the middle of a cell: light below 0.24, cloth from 0.36. At (0.55,
            // 0.35) column is 4.4 and row 3.5, which gives 0.1 and so a scale. Ten whole rows go
            // round, which makes the pattern meet where v closes.
            float scale = Vector2.Distance(new(column % 1, row % 1), new(0.5f, 0.5f));
            return at.X < 0.42f ? cloth : Color.Lerp(Rose.Lighter(0.5f), cloth, Maths.SmoothStep(0.24f, 0.36f, scale));
        });
        // Its root at -6.4 lies inside the sleeve. It is drawn lower than the middle because the
        // wave has pulled the cloth down by about 0.57 at the end.
        var tail = FishForm.Flat(cloth, 0.2f, 0.4f, (-6.4f, 1.4f), (-6.4f, -2.2f), (-8.6f, -3.8f, 0.4f), (-10.6f, -3, 0.3f),
            (-9, -0.6f, 0.5f), (-10.8f, 1.9f, 0.3f), (-8.4f, 2.9f, 0.4f));
        var eye = Shape.Ball(1.15f, 1.15f, 0.25f, segments: 26).Paint(Enamel)
            .Add(Shape.Ball(0.92f, 0.92f, 0.25f, segments: 24).Paint(Sunshine).Move(0, 0, 0.08f))
            .Add(Shape.Ball(0.6f, 0.6f, 0.25f, segments: 20).Paint(Text).Move(0, 0, 0.17f)).Move(3.7f, 0.5f, 1.25f);
        // The ring is turned to face along x first and stretched after, to fit the mouth's 2.3 by
        // 1.5. The two rods start at its top and bottom and meet at 8.6, where the ball covers the
        // joint.
        return sleeve.Add(Shape.Torus(1, 0.16f, segments: 36).Paint(Sunshine).Turn(0, 0, 90).Scale(1, 2.3f, 1.55f)
            .Move(6.05f, 0, 0)).Add(tail.Move(0, -0.1f, 0))
            .Add(eye.AddMirroredInDepth())
            .Add(FishForm.Fin(Sunshine, 0.3f, (2, 1.9f), (0.2f, 3.6f, 0.4f), (-1.6f, 3, 0.4f), (-1, 1.6f)))
            .Add(FishForm.Fin(Sunshine, 0.3f, (0.8f, -0.3f, 0.3f), (-1.8f, 0.2f, 0.5f), (-1.8f, -1.5f, 0.5f))
                .Move(0.4f, -0.6f, 1.55f))
            .Add(Shape.Many(2, i => Shape.Sweep([new(6, 2.1f - 4.2f * i, 0), new(7.6f, 1 - 2 * i, 0), new(8.6f, 0, 0)],
                _ => 0.11f).Paint(Wood)))
            .Add(Shape.Ball(0.36f).Paint(Brass).Move(8.7f, 0, 0));
    }

    /// <summary>A river sprite with a dish of water on its head and a shell on its back.</summary>
    public static Shape Kappa()
    {
        var skin = Rgb(0x7CCB6A);
        // Arm, leg, foot, eye and cheek of one side; the other is this one scaled by -1 in x. The
        // middle finger reaches 3.5, its neighbours 3.34.
        var side = Shape.Sweep([new(1.9f, -0.6f, 0.3f), new(3.5f, 0.4f, 0.8f), new(4.2f, 2.2f, 0.9f)], _ => 0.62f).Paint(skin)
            .Add(Shape.Many(3, i => Shape.Capsule(new(4.2f, 2.4f, 0.9f),
                new(3.6f + 0.65f * i, 3.5f - 0.16f * MathF.Abs(i - 1), 1), 0.3f, 0.24f)).Paint(skin))
            .Add(Shape.Capsule(new(1, -3.2f, 0.2f), new(1.3f, -5.1f, 0.3f), 0.85f, 0.7f).Paint(skin))
            .Add(Shape.Ball(1.15f, 0.5f, 1.5f).Paint(Tangerine).Move(1.4f, -5.6f, 0.8f))
            .Add(FishForm.EyeOf(0.8f).Move(1.15f, 3.9f, 2.4f)).Add(Shape.Ball(0.5f, 0.3f, 0.15f).Paint(Rose)
                .Move(2, 2.9f, 2.35f));
        // The fringe is one lock turned about the upright axis in fourteen steps; 360f keeps the
        // division from dropping fractions. The water lies at 6.1, the floor of the dish (5.7 +
        // 0.4), and below its rim at 6.45. Dish, water and fringe have to move together with the
        // head.
        return Shape.Ball(2.3f, 2.7f, 1.8f).Move(0, -1.7f, 0).Paint(skin)
            .Add(Shape.Ball(2.9f, 2.6f, 2.6f).Move(0, 3.5f, 0).Paint(skin))
            .Add(Shape.Ball(2.9f, 3, 1.5f).Move(0, -1.4f, -1.5f).Paint(DarkLeaf.Darker(0.1f)))
            .Add(Shape.Ball(1.6f, 1.9f, 0.6f).Move(0, -1.9f, 1.4f).Paint(PaleLeaf.Lighter(0.3f)))
            .Add(side.Copy()).Add(side.Scale(-1, 1, 1))
            .Add(Shape.Ball(1.15f, 0.5f, 1).Move(0, 2.75f, 2.8f).Paint(Sunshine))
            .Add(Shape.Ball(0.9f, 0.36f, 0.8f).Move(0, 2.35f, 2.7f).Paint(Tangerine))
            .Add(Shape.Many(14, i => Shape.Capsule(new(0, 5.7f, 1.3f), new(0, 4.6f, 2.7f), 0.55f, 0.14f)
                .Turn(0, 360f * i / 14, 0)).Paint(DarkLeaf.Darker(0.35f)))
            .Add(Shape.Lathe((0, 0), (1.9f, 0.1f, 0.3f), (2.1f, 0.75f, 0.15f), (1.7f, 0.6f, 0.1f), (1.5f, 0.4f), (0, 0.4f))
                .Move(0, 5.7f, 0).Paint(Enamel))
            .Add(Shape.Cylinder(1.65f, 0.2f).Move(0, 6.1f, 0).Paint(Sky.Lighter(0.2f)));
    }

    /// <summary>A wellington that has lost its fellow; water runs out of it.</summary>
    public static Shape Boot()
    {
        var rubber = Rgb(0x5E8FB8);
        // Along the leg the radius dips from 2.15 to 1.9 at 0.275 and returns by 0.55, which gives
        // an ankle; beyond that the foot takes over at about 1.85. The dark flat ball inside the
        // ring makes the opening look deep. The two strands over the rim are in leaf greens and
        // grow thicker towards their ends.
        return Shape.Sweep([new(-2.2f, 5.4f, 0), new(-2.2f, 2, 0), new(-2, -1.6f, 0), new(-1, -3.6f, 0), new(1.4f, -4.2f, 0),
            new(4, -4.4f, 0)],
                along => along < 0.55f ? 2.15f - 0.25f * Maths.Sin(180 * along / 0.55f) : 1.9f - 0.1f * along, steps: 40,
                    segments: 26).Paint(rubber)
            .Add(Shape.Ball(2.1f, 2.3f, 1.9f, squareness: 2.6f).Move(-1.9f, -3.8f, 0).Paint(rubber))
            .Add(Shape.Ball(4.2f, 1.5f, 1.8f, squareness: 3).Move(1.6f, -4.7f, 0).Paint(rubber))
            .Add(Shape.Box(9.6f, 0.9f, 3.9f, 0.4f).Move(1, -6, 0).Paint(Cocoa.Darker(0.2f)))
            .Add(Shape.Box(3, 1.4f, 3.7f, 0.4f).Move(-2.2f, -6.4f, 0).Paint(Cocoa.Darker(0.2f)))
            .Add(Shape.Torus(2.2f, 0.45f).Move(-2.2f, 6.3f, 0).Paint(Coral))
            .Add(Shape.Ball(1.9f, 0.5f, 1.9f).Move(-2.2f, 6.5f, 0).Paint(Iron.Darker(0.2f)))
            .Add(Shape.Box(2.2f, 2.2f, 0.5f, 0.25f).Turn(0, 0, 12).Move(-2, 1.4f, 1.85f).Paint(Sunshine))
            .Add(Shape.Sweep([new(-0.4f, 6.4f, 0.8f), new(0.5f, 5.6f, 1), new(0.6f, 3.6f, 1.1f)], along => 0.35f + 0.16f * along)
                .Paint(DarkLeaf))
            .Add(Shape.Sweep([new(-3.4f, 6.7f, 0.6f), new(-4.6f, 6.2f, 0.9f), new(-4.9f, 4.4f, 0.9f)],
                along => 0.3f + 0.12f * along).Paint(Leaf));
    }

    /// <summary>An opened tin with a dent, and a label that nobody can read any more.</summary>
    public static Shape Can()
    {
        // The extra points at -1, 0.2 and 1.4 do not change the straight wall; they give it
        // corners in between, which the dent can move. Deform runs before lid and label are added,
        // so these keep their shape.
        var tin = Shape.Lathe(44, (0, -4.6f, 0, SteelShade), (3, -4.6f, 0.3f), (3.1f, -4.2f, 0.2f), (2.95f, -3.7f, 0.1f),
            (2.95f, -3.6f, 0, Coral), (2.95f, -1, 0), (2.95f, 0.2f, 0),
                (2.95f, 1.4f, 0), (2.95f, 3.4f, 0), (2.95f, 3.5f, 0, SteelShade), (3.1f, 4.1f, 0.2f), (3, 4.5f, 0.2f),
                    (2.7f, 4.4f, 0.1f), (2.65f, 3.4f, 0, Iron), (0, 3.2f))
            .Deform(static point =>
            {
                // The edges are given in falling order, so the first factor is 1 within 0.2 of the
                // centre, a half at 1.4 and 0 from 2.6. The second spares the back: 0 at z = -1.5,
                // 1 from z = 0.5.
                float dent = Maths.SmoothStep(2.6f, 0.2f, Vector2.Distance(new(point.X, point.Y), new(2.6f, 0.6f)))
                    * Maths.SmoothStep(-0.5f, 1.5f, point.Z + 1);
                return point with { X = point.X - 1.1f * dent, Z = point.Z - 0.3f * dent };
            });
        // The lid is turned about its own middle before it is moved behind the rim. The last Turn
        // ends the whole chain and so tilts the tin with all that was added.
        return tin.Add(Shape.Cylinder(2.75f, 0.35f, 0.12f).Paint(Steel)
            .Add(Shape.Torus(1.9f, 0.12f).Move(0, 0.35f, 0).Paint(SteelShade)).Turn(52, 0, 30).Move(-1.4f, 6.9f, -1.4f))
            .Add(Shape.Ball(1.35f, 1.1f, 0.3f).Move(-0.7f, -0.3f, 2.8f).Paint(EggCream))
            .Add(FishForm.Fin(Tangerine, 0.3f, (0.5f, 0, 0.3f), (-0.3f, 0.55f, 0.3f), (-1.1f, 0.1f), (-1.7f, 0.5f, 0.1f),
                (-1.7f, -0.5f, 0.1f), (-1.1f, -0.1f), (-0.3f, -0.55f, 0.3f)).Move(-0.2f, -0.3f, 3.05f))
            .Add(Shape.Sweep([new(1.6f, 4.4f, 1.8f), new(2.6f, 4, 2.4f), new(2.9f, 2.2f, 2.2f)], along => 0.3f + 0.14f * along)
                .Paint(DarkLeaf)).Turn(0, 0, -14);
    }
}
