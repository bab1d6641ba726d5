/*
 * Models the pipe and the sack that MG631_Scene registers as templates, from which the game takes
 * its three pipes and its sack. Both keep their looks in a child scaled up to the rules' units, so
 * the root's origin stays the place that the rules know. Chicks start level with the pipe's origin
 * and end their flight just inside the sack's rim.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG631;

/// <summary>The pipes, striped like candy, and the sack, made for the rules' field, whose z leads away from the player.</summary>
static class SantaProps
{
    const float PipeRadius = 4.4f, MouthRadius = 5.6f, MouthLength = 2.6f, Hole = 4.5f, PipeReach = 10, PipeFoot = -27;

    static readonly Color Cloth = Rgb(0xD9473F), Fluff = Rgb(0xFFFBF4);

    /// <summary>
    /// Up from the foot and round towards the sack. The last two points lie at y 0, the height at
    /// which a chick starts.
    /// </summary>
    static readonly Vector3[] Bend =
        [new(-3, PipeFoot, 0), new(-3, -16, 0), new(-3, -7, 0), new(-0.5f, -1.4f, 0), new(5, 0, 0), new(PipeReach, 0, 0)];

    public static void Pipe(SceneObject root)
    {
        // The player sees a little of what is in its mouth.
        var looks = root.AddChild("Looks").Turned(0, 30, 0).Scaled(GiftBird.ModelSize);
        // 42 hundredths of each stripe are white and the rest pale grey, as the colour comes from
        // the tinted materials below. The factor 9 winds the stripes around the pipe.
        var pipe = looks.Part("Pipe", Materials.Clay, static () => Shape
            .Sweep(Bend, static _ => PipeRadius, steps: 30, segments: 20)
            .PaintAcross(static uv => (uv.X + 9 * uv.Y) % 1 < 0.42f ? Rgb(0xFFFFFF) : Rgb(0xD8D8D8)));
        var mouth = looks.AddChild("Mouth", new(PipeReach, 0, 0));
        // Turned about z so that its open end faces along the pipe's last stretch. The dark disc
        // inside closes the hole.
        mouth.Part("Rim", Materials.Clay, static () => Shape.Lathe(28, (Hole, -MouthLength), (MouthRadius, -MouthLength, 0.6f),
                (MouthRadius, MouthLength, 0.8f), (Hole, MouthLength, 0.5f))
            .Add(Shape.Lathe(28, (Hole, MouthLength - 0.1f), (Hole - 0.2f, 0.6f), (0, 0.6f)).Paint(Rgb(0x7A5A70)))
            .Turn(0, 0, -90));
        root.Add(new tool_pipe
        {
            p_oPipe = pipe, p_oMouse = mouth, p_oRed = Materials.Clay.Tinted(Rgb(0xFF5F5A)),
            p_oYellow = Materials.Clay.Tinted(Rgb(0xFFC83F)), p_oGreen = Materials.Clay.Tinted(Rgb(0x4CC477)),
        });
    }

    /// <summary>It opens around the place at which the chicks come down.</summary>
    public static void Sack(SceneObject root)
    {
        const float RimHeight = 26.5f, Middle = 3.4f;
        // The rim is 26.5 * 4 = 106 high, just above the 100 at which the chicks' flights end.
        var looks = root.AddChild("Looks", new(GiftBird.ModelSize * Middle, 0, 0)).Scaled(GiftBird.ModelSize);
        looks.Part("Cloth", Materials.Clay, static () => Shape.Lathe(56, (0, 0), (10, 0, 3), (13.2f, 4.5f, 6), (13.4f, 12, 9),
                (10.8f, 20, 8), (10.4f, RimHeight, 0.4f), (9.6f, RimHeight, 0.4f), (9.6f, 14), (0, 13))
            .Deform(static point => Folded(point)).Paint(static point => point.Y < 1 ? Cloth.Darker(0.3f)
                : Color.Lerp(Cloth.Darker(0.25f), Cloth, Maths.SmoothStep(0, 12, point.Y))));
        // 18 balls at steps of 20 degrees close the ring.
        looks.Part("Fluff", Materials.Clay, static () => Shape.Many(18, static i => Shape.Ball(2.1f, 1.8f, 2.1f, segments: 12)
            .Move(10.2f * Maths.Cos(20 * i), RimHeight, 10.2f * Maths.Sin(20 * i))).Paint(Fluff));
        looks.Part("Star", Materials.Clay, static () => Shape.Extrude(Outline.Star(5, 4.4f, 2.1f, 0.6f), 1.6f, bevel: 0.5f)
            .Turn(90, 0, 0).Paint(Sunshine)).At(0, 10, -14.2f);
    }

    static Vector3 Folded(Vector3 point)
    {
        // Seven folds, a whole number, so that they meet where the angle wraps round. They change
        // the radius by up to 4.5 percent and fade out towards the foot, which stays round.
        float fold = 1 + 0.045f * Maths.Sin(7 * Maths.Atan2(point.Z, point.X)) * Maths.SmoothStep(0, 6, point.Y);
        return new(fold * point.X, point.Y, fold * point.Z);
    }
}
