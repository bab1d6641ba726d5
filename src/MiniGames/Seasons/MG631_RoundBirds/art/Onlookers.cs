/*
 * Builds the snowman beside the sack and passes the game's events on to him. Play hands Watch the
 * place of the oldest chick in every frame, Receive calls Cheer for an arrival and CountLanded
 * calls Regret for a failure. Body, Head and Arm are modelled about their own origins, and Build
 * tells where they join.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG631;

/// <summary>A snowman who looks after the sack and follows the chicks with his eyes.</summary>
sealed class Onlookers : Component
{
    const float Size = 1.85f, Nearness = 0.5f;

    static readonly Color Snow = Rgb(0xFBFCFF), SnowShade = Rgb(0xC9D3F5);

    LivingModel _snowman = null!;

    public static Onlookers Build(SceneObject parent, Vector3 place)
    {
        var snowman = Detail.ShownAt(Nearness, () => LivingModel.Build(parent, "Snowman", new()
        {
            Body = Meshes.Of("snowman", static _ => Detail.Coarse(Body)),
            Head = Meshes.Of("snowman", static _ => Detail.Coarse(Head)),
            Arm = Arm,
            Neck = new(0, 11.4f, 0), Shoulder = new(4.4f, 9.4f, 0), Eye = new(1.5f, 4, 3.5f), EyeSize = 0.6f,
            Mouth = new(0, 1.6f, 3.9f),
        }));
        snowman.Object.At(place).Turned(0, 8, 0).Scaled(Size);
        snowman.HoldsStill = true;
        return parent.Add(new Onlookers { _snowman = snowman });
    }

    /// <summary>
    /// With null, when no chick is under way, he is given nothing to look at.
    /// </summary>
    public void Watch(Vector3? chick) => _snowman.LooksAt = chick;

    public void Cheer() => _snowman.Do(Gesture.Cheer, Mood.Laughing, 1.2f);

    public void Regret() => _snowman.Do(Gesture.Startle, Mood.Surprised, 1.4f);

    /// <summary>
    /// The shading from foot to chest is painted before the buttons and the scarf are added, so
    /// that it covers the two balls of snow alone.
    /// </summary>
    static Shape Body() => Shape.Ball(6.4f, 5.6f, 6).Move(0, 5, 0).Add(Shape.Ball(4.9f, 4.3f, 4.6f).Move(0, 10, 0))
        .Paint(static point => Color.Lerp(SnowShade, Snow, Maths.SmoothStep(0, 8, point.Y)))
        .Add(Shape.Many(3, static i => Shape.Ball(0.6f, 0.6f, 0.35f).Move(0, 4.5f + 2.9f * i, 5.9f - 0.65f * i * i)).Paint(Text))
        .Add(Shape.Torus(3.6f, 1, 24).Scale(1, 1, 0.95f).Move(0, 12.6f, 0)
            .Add(Shape.Box(1.9f, 5, 1, 0.45f).Turn(-8, 0, 10).Move(2.5f, 10, 4.6f)).Paint(Rgb(0x3FB58C)));

    /// <summary>
    /// The hat's radius is 3.5 where its path begins and 0.6 where it ends. The bobble sits near
    /// the path's last point and has to move with it.
    /// </summary>
    static Shape Head() => Shape.Ball(4, 3.7f, 3.9f).Move(0, 3, 0).Paint(Snow)
        .Add(Shape.Lathe(12, (0, 0), (0.75f, 0, 0.2f), (0.12f, 3.4f, 0.1f), (0, 3.5f)).Turn(90, 0, 0).Move(0, 2.8f, 3.7f)
            .Paint(Carrot))
        .Add(Shape.Ball(0.85f, 0.55f, 0.3f).Turn(0, 30, 0).Move(2.5f, 2, 3.1f).AndMirrored().Paint(Rose))
        .Add(Shape.Sweep([new(0, 5, 0), new(0, 8, -0.4f), new(1.7f, 10, -0.8f), new(4, 9, -0.8f)],
            static along => 3.5f - 2.9f * along).Paint(Cherry))
        .Add(Shape.Torus(3.2f, 1, 24).Move(0, 5.7f, 0).Add(Shape.Ball(1.25f).Move(4.5f, 8.5f, -0.8f)).Paint(Enamel));

    /// <summary>
    /// It begins at its origin, which is the point that Build places at the shoulder; the capsule
    /// is a twig that branches off near the hand.
    /// </summary>
    static Shape Arm() => Detail.Coarse(static () =>
        Shape.Sweep([new(0, 0, 0), new(2.6f, -0.8f, 0.6f), new(5, 0.4f, 1)], static along => 0.5f - 0.2f * along)
            .Add(Shape.Capsule(new(4, -0.3f, 0.8f), new(5.3f, -1.3f, 1.6f), 0.28f)).Paint(Cocoa.Darker(0.3f)));
}
