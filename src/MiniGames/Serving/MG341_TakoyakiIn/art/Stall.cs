using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG341;

/// <summary>
/// The stall: the long pan comes out from under one counter and goes in under the other, on which the boat stands.
/// </summary>
static class Stall
{
    /// <summary>A ball in the pan gets no further to the left: there it touches the counter.</summary>
    public static float End => Left - Tools.TakoyakiRadius;

    /// <summary>The pan shows between the two counters.</summary>
    const float Left = -0.8f, Right = -33;

    const float Width = 64, Depth = 40, Stripe = 4, Thickness = 1.2f;

    static float Height => MG341_TakoyakiIn.BoatPlace.Y;

    public static void Build(SceneObject parent)
    {
        parent.Part("Left counter", Materials.Clay, Counter).At(Left + Width / 2, 0, 0);
        parent.Part("Right counter", Materials.Clay, Counter).At(Right - Width / 2, 0, 0);
    }

    /// <summary>It throws a shadow only once it flies: in the dark pan none would show, and so many cost time.</summary>
    public static SceneObject Ball()
    {
        var root = new SceneObject("Ball");
        root.Add(new SphereCollider { Radius = Tools.TakoyakiRadius, IsTrigger = true });
        var soft = root.AddChild("Soft");
        var rolling = soft.AddChild("Rolling");
        rolling.Part("Ball", Materials.Wet, OctopusBall.Turned);
        var dressing = rolling.Part("Dressing", Materials.Wet, OctopusBall.Dressing);
        return root.WithoutShadow().Add(new MG341_TakoyakiIn_Ingred
        {
            s_pChildModel = rolling, Softness = soft.Add<Jelly>(), Dressing = dressing.Hidden(),
        }).Object;
    }

    /// <summary>A table with a striped front.</summary>
    static Shape Counter()
    {
        const float Front = Depth / 2 - 1.4f, Border = 17;
        float wall = Height - Thickness;
        return Shape.Box(Width, Thickness, Depth, 0.4f).Paint(Lilac.Lighter(0.62f)).Move(0, wall + Thickness / 2, 0)
            .Add(Shape.Many(2, i => Shape.Box(Width - 0.4f, 0.1f, 1.4f, 0.04f).Paint(Coral.Lighter(0.35f))
                .Move(0, Height, Border * (2 * i - 1))))
            .Add(Shape.Many((int)(Width / Stripe), i => Shape.Box(Stripe, wall, 0.8f, 0.1f)
                .Paint(i % 2 == 0 ? Coral.Lighter(0.15f) : Enamel).Move((i + 0.5f) * Stripe - Width / 2, wall / 2, Front)));
    }
}
