/*
 * Builds the cats as jointed figures out of painted basic shapes. Build picks a Coat by kind,
 * hands LivingModel the body, the head and the coat's Arm along with the places of the joints,
 * then scales the figure and sets it behind the fence. Shapes are made in the figure's own units,
 * before scaling, so whatever must end at a fixed place in the scene has the coat's size divided
 * out first. Face reuses the same figure and hides all but the head.
 */
namespace Kelu.MiniGames.MG613;

/// <summary>
/// Three cats: a ginger kitten, a cream one with a dark mask, and a stout grey tomcat. They stand behind a fence with their
/// paws on it, and however large they are, their mouths are at the same height.
/// </summary>
static class CatArt
{
    /// <summary>
    /// Measured in the parent's units, after scaling, unlike Mouth, Crown, Neck and Shoulder, which
    /// are in the figure's own units.
    /// </summary>
    const float MouthHeight = -7.8f, PawHeight = -14.4f, BehindFence = 8, FenceDistance = 17.4f;

    /// <summary>On the figure, as is the place above its head.</summary>
    public static readonly Vector3 Mouth = new(0, 11.15f, 5.25f), Crown = new(0, 18, 0);

    static readonly Vector3 Neck = new(0, 9.2f, 0.2f), Shoulder = new(3.6f, 7.8f, 0.4f);

    /// <summary>
    /// Looked up by the number of the CatKind, so the rows must stay in the order Easy, Normal,
    /// Hard.
    /// </summary>
    static readonly Coat[] Coats =
    [
        new(2.05f, Palette.Rgb(0xFFB054), Palette.Rgb(0xFFF0D6), Palette.Rgb(0xEE8436), Palette.Mint, 0, 4),
        new(2.35f, Palette.Rgb(0xFFEFD9), Palette.Rgb(0xC98F78), Palette.Rgb(0xA87062), Palette.Sky, 0.25f, 3.8f),
        new(2.6f, Palette.Rgb(0x9C96CF), Palette.Rgb(0xF4EFFF), Palette.Rgb(0x7068AC), Palette.Coral, 0.85f, 3),
    ];

    public static LivingModel Build(SceneObject parent, CatKind kind)
    {
        var coat = Coats[(int)kind];
        var cat = LivingModel.Build(parent, $"{kind} cat", new()
        {
            Body = Meshes.Of(coat, Body),
            Head = Meshes.Of(coat, Head),
            Arm = coat.Arm,
            Neck = Neck,
            Shoulder = Shoulder,
            Eye = new(2, 4.8f, 4.25f),
            EyeSize = kind == CatKind.Easy ? 0.84f : 0.72f,
            Mouth = Mouth - Neck + new Vector3(0, 0, 0.2f),
            HeadTilt = -4,
        });
        // Scaling moves the mouth away from the figure's origin, so the origin is lowered by just
        // as much: at size 2.05 it goes to -7.8 - 2.05 * 11.15, about -30.7, and at 2.6 to about
        // -36.8. Both mouths end at -7.8.
        cat.Object.WithoutShadow().Scaled(coat.Size).At(0, MouthHeight - coat.Size * Mouth.Y, -BehindFence);
        return cat;
    }

    /// <summary>A face alone, for the game's icon.</summary>
    public static void Face(SceneObject parent)
    {
        var cat = Build(parent, CatKind.Easy).Object;
        foreach (string part in (string[])["Trunk", "LeftArm", "RightArm"]) cat.Descendant(part)!.Active = false;
    }

    static Shape Body(Coat coat) => Shape.Ball(4.4f + coat.Cheeks, 5.2f, 3.6f, squareness: 2.3f).Move(0, 5, 0)
        .Add(Shape.Ball(3.9f + coat.Cheeks, 6, 3.3f, squareness: 2.3f).Move(0, 1, 0)).Paint(coat.Fur)
        .Add(Shape.Ball(2.5f, 1.7f, 1.2f).Move(0, 7.5f, 2.5f).Paint(coat.Muzzle))
        .Add(Shape.Torus(2.9f, 0.6f).Scale(1, 1, 0.95f).Move(0, 9, 0.2f).Paint(coat.Collar))
        .Add(Shape.Ball(0.85f).Move(0, 8.2f, 3.5f).Paint(Palette.Sunshine));

    static Shape Head(Coat coat)
    {
        var head = Shape.Ball(5.2f, 4.3f, 4.4f, squareness: 2.2f).Move(0, 4, 0.2f);
        // Tufts at the cheeks, and the fuller ones of a tomcat.
        head.Add(Shape.Ball(2.2f + coat.Cheeks, 1.7f + 0.6f * coat.Cheeks, 2.2f).Turn(0, 0, 14).Move(3.8f, 2.6f, 0.7f)
            .AndMirrored());
        // Paint colours what the shape holds so far, the skull and cheeks. The parts added after
        // it bring their own colours, so they must stay behind this call.
        return head.Paint(coat.Fur)
            .Add(Ear(coat).AndMirrored())
            .Add(Shape.Many(3, i => Shape.Capsule(new(0, 0, -0.8f), new(0, 0, i == 1 ? 1.6f : 1), 0.36f).Turn(28, 0, 0)
                .Move(1.25f * (i - 1), 7.75f - 0.25f * Math.Abs(i - 1), 2.4f)).Paint(coat.Marks))
            .Add(Shape.Ball(1.55f, 1.3f, 1.2f).Move(1.1f, 2.75f, 4.2f).AndMirrored().Paint(coat.Muzzle))
            .Add(Shape.Ball(1.3f, 1.1f, 1).Move(0, 1.8f, 4.1f).Paint(coat.Muzzle))
            .Add(Shape.Ball(0.72f, 0.5f, 0.45f).Move(0, 3.7f, 5.3f).Paint(Palette.Rgb(0xF0607E)))
            .Add(Shape.Many(3, static i => Shape.Capsule(new(2.3f, 2.9f - 0.25f * i, 4.9f), new(6.6f, 4 - 0.95f * i, 4), 0.09f))
                .AndMirrored().Paint(Palette.Text.Lighter(0.25f)));
    }

    static Shape Ear(Coat coat) => Shape
        .Lathe(20, (0, 0), (2.1f, 0, 0.5f), (0, coat.Ears, 0.5f)).Scale(1, 1, 0.6f).Paint(coat.Marks)
        .Add(Shape.Ball(1.05f, 0.36f * coat.Ears, 0.3f).Move(0, 0.33f * coat.Ears, 0.85f).Paint(Palette.Rose.Lighter(0.25f)))
        .Turn(0, 0, -24).Move(3.2f, 6.6f, 0);

    /// <param name="Cheeks">How stout it is.</param>
    /// <param name="Ears">How high they are.</param>
    sealed record Coat(float Size, Color Fur, Color Muzzle, Color Marks, Color Collar, float Cheeks, float Ears)
    {
        /// <summary>It reaches over the fence.</summary>
        public Shape Arm()
        {
            // Turns the fixed place of the paws back into figure units, measured from the
            // shoulder. At size 2.05 the reach is 17.4 / 2.05 - 0.4, about 8.1, and the rise -6.6
            // / 2.05 + 3.35, about 0.13. The larger tomcat gets 6.3 and 0.8, so its paws land on
            // the same line.
            float reach = FenceDistance / Size - Shoulder.Z, up = (PawHeight - MouthHeight) / Size + Mouth.Y - Shoulder.Y;
            return Shape.Capsule(Vector3.Zero, new(0.5f, up, reach - 0.6f), 1.2f, 1.15f).Paint(Fur)
                .Add(Shape.Ball(1.5f, 1.25f, 1.4f).Move(0.6f, up - 0.1f, reach).Paint(Muzzle))
                .Add(Shape.Many(2, static i =>
                        Shape.Capsule(new(0, -0.5f, 0), new(0, 0.4f, 0.1f), 0.12f).Move(0.7f * i - 0.35f, 0, 0))
                    .Move(0.6f, up - 0.3f, reach + 1.3f).Paint(Marks));
        }
    }
}
