using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG306;

/// <summary>Boiled sausages that hang on a string, one below the other.</summary>
static class Sausages
{
    const int Count = 6, Flecks = 12;
    const float Length = MG306_Ingred.c_fLen_Cut, Radius = 2.3f;

    /// <summary>So much higher than its origin the string begins, so that the link comes into sight from the top.</summary>
    const float Hanging = 6;

    /// <summary>The link lies between the last two.</summary>
    static readonly Vector3 Last = new(0, -Length * (Count - 1), 0), Link = Last + new Vector3(0, Length / 2, 0);

    public static SceneObject BuildString()
    {
        var root = new SceneObject("Sausages").AsMover();
        var hanger = root.AddChild("Hanger", new(0, Hanging, 0));
        var bodies = new RigidBody[Count];
        for (int i = 0; i < Count; i++)
        {
            var sausage = Build(hanger.AddChild($"Sausage {i}", new(0, -Length * i, 0)));
            sausage.Add(new CapsuleCollider { Radius = 4.5f, Height = Length - 1 });
            bodies[i] = sausage.Add(new RigidBody
            {
                IsKinematic = true, Drag = 1.6f, AngularDrag = 1.6f, Interpolation = Interpolation.Interpolate,
                Frozen = Freeze.PositionZ | Freeze.RotationX | Freeze.RotationY,
            });
            if (i > 0) sausage.Add(new BallJoint { Holder = bodies[i - 1], Anchor = new(0, Length / 2, 0), Enabled = false });
        }

        var cut = hanger.AddChild("Cut", Link);
        cut.Add(new BoxCollider { Size = new(22, 7, 8), IsTrigger = true });
        root.Add(new MG306_Ingred
        {
            m_rbLinkedIngreds = bodies,
            m_resIngredSub = SceneObject.Template(BuildCutOff),
            m_objConnectPoint = hanger.AddChild("Connection", Last - new Vector3(0, Length, 0)),
            m_objCutPoint = cut,
        });
        return root;
    }

    /// <summary>One sausage across the string, around the origin.</summary>
    public static SceneObject Build(SceneObject parent, bool isTied = true)
    {
        parent.Part("Skin", Materials.Wet, Sausage);
        if (isTied) parent.Part("String", Materials.Clay, Tie);
        return parent;
    }

    /// <summary>Bent like a smile, with flecks of herbs and gathered ends.</summary>
    static Shape Sausage()
    {
        const float End = 6.4f, Arc = 6;
        var end = Shape.Sweep(
            [new(0, End - 1.4f, 0), new(0, End + 0.3f, 0)], along => 0.8f - 0.35f * along, steps: 4, segments: 8);
        return Shape.Sweep([new(0, -End, 0), new(0, End, 0)], RadiusAt, steps: 28, segments: 24)
            .Add(end.Copy().Scale(1, -1, 1)).Add(end)
            .Paint(point => Foods.SausageSkin.Darker(0.012f * point.Y * point.Y))
            .Add(Shape.Many(Flecks, i => Shape.Ball(0.28f, 0.1f, 0.16f, segments: 4).Turn(90, 0, 60 * Shape.Jitter(i))
                .Paint(i % 3 == 0 ? Foods.SausageSkin.Darker(0.6f) : Pea.Darker(0.35f)).Move(0, 0, Radius).Turn(0, 137 * i, 0)
                .Move(0, End * ((i + 0.5f) / Flecks - 0.5f), 0)))
            .Deform(static point =>
            {
                var (sin, cos) = MathF.SinCos(point.Y / Arc);
                return new((Arc + point.X) * sin, Arc - 1 - (Arc + point.X) * cos, point.Z);
            });

        // Round towards both ends, and hardly thinner in between.
        static float RadiusAt(float along) =>
            Radius * MathF.Sqrt(MathF.Max(1 - MathF.Pow(MathF.Abs(2 * along - 1), 3.2f), 0.02f));
    }

    /// <summary>Its piece of the string, with a bow where the next one is tied on.</summary>
    static Shape Tie() => Shape.Cylinder(0.3f, Length, 0.1f, 8).Move(0, -Length / 2, 0).Paint(Garnish.Cream)
        .Add(Bow().Move(0, Length / 2, 0));

    static Shape Bow()
    {
        var loop = Shape.Sweep(
            [new(0, 0, 1), new(1.6f, 1.1f, 1.3f), new(2.4f, 0.2f, 1.3f), new(1.4f, -0.4f, 1.2f), new(0, 0, 1)], _ => 0.24f,
            steps: 12, segments: 5);
        var tail = Shape.Sweep([new(0, 0, 1.1f), new(1.3f, -1.9f, 1.5f)], _ => 0.22f, steps: 1, segments: 5);
        return Shape.Cylinder(1.15f, 0.9f, 0.3f, 12).Move(0, -0.45f, 0).Add(loop.Add(tail).AndMirrored()).Paint(Garnish.Cream);
    }

    /// <summary>The player's hand on the scissors.</summary>
    public static void Hold(SceneObject scissors)
    {
        // Seen from the front they would otherwise be as thin as a line.
        var pair = scissors.Child(scissors.Name)!.Turned(0, 0, -48);
        PlayerHand.Right(pair, HandPose.Fist).Object.At(0, 0.8f, 15).Scaled(1.3f);
    }

    static SceneObject BuildCutOff()
    {
        var root = new SceneObject("Cut off").AsMover();
        root.Add(new MG306_Ingred_Sub { Model = Build(root.AddChild("Model")) });
        return root;
    }
}
