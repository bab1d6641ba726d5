using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG107;

/// <summary>A jar of jam with a mark on its label. It can hop over a macaron, pour and hop back.</summary>
sealed class JamJar : Component
{
    const float Mouth = 7.4f, Above = 8.8f, Tilt = 112, HopSeconds = 0.2f, PourSeconds = 0.24f, BackSeconds = 0.3f;

    /// <summary>Until the last of the jam has left.</summary>
    const float DripSeconds = 0.27f;

    public SceneObject Model = null!;
    public LiquidStream Stream = null!;

    public static SceneObject Build(int kind)
    {
        var root = new SceneObject("Jar").AsMover();
        var model = root.AddChild("Model").AsMover();
        model.Part("Glass", Materials.Wet, Meshes.Of(("jam jar", kind), static it => Detail.Coarse(() => Jar(it.kind))));
        root.Add(new BoxCollider { Center = new(0, 4, 0), Size = new(6.9f, 9.5f, 6.4f), IsTrigger = true });
        var color = FilledMacaron.JamColors[kind];
        var stream = LiquidStream.Build(model, new LiquidLook(color, color.Lighter(0.3f)));
        stream.Object.At(0, Mouth, 0);
        stream.Radius = 0.8f;
        return root.Add(new JamJar { Model = model, Stream = stream }).Object;
    }

    /// <param name="place">What the jam falls on, in the world.</param>
    public void PourOn(Vector3 place) => StartRoutine(Pour(place));

    IEnumerator<Wait> Pour(Vector3 place)
    {
        // In its shadow, yellow jam would look brown.
        var glass = Model.GetInTree<MeshRenderer>()!;
        glass.CastsShadow = false;

        // It leans in from its own side of the table.
        float side = Object.LocalPosition.X < 0 ? -1 : 1;
        Tween.MoveTo(Model, place + new Vector3(side * Mouth * Maths.Sin(Tilt), Above, 0), HopSeconds, Ease.OutCubic);
        Tween.TurnToLocal(Model, new Vector3(0, 0, side * Tilt), HopSeconds, Ease.InOutSine);
        yield return Wait.Seconds(HopSeconds);

        Stream.AimAt(place);
        Stream.Flow = 1;
        yield return Wait.Seconds(PourSeconds);

        Stream.Flow = 0;
        yield return Wait.Seconds(DripSeconds);
        Tween.MoveToLocal(Model, Vector3.Zero, BackSeconds, Ease.InOutSine);
        Tween.TurnToLocal(Model, Vector3.Zero, BackSeconds, Ease.OutBack);
        yield return Wait.Seconds(BackSeconds);

        glass.CastsShadow = true;
    }

    static Shape Jar(int kind)
    {
        var jam = FilledMacaron.JamColors[kind];
        return Shape.Lathe(26, (0, 0, 0, Glass), (2.7f, 0, 0.9f), (3, 0.5f, 0.5f, jam), (3, 5, 1.1f), (2.4f, 6, 0.3f, Glass),
                (2.4f, 6.5f, 0.2f), (2.75f, 6.7f, 0.2f), (2.75f, 7.3f, 0.25f), (2.25f, 7.3f, 0.25f),
                (2.1f, 6.2f, 0.2f, jam), (0, 6))
            .Add(Shape.Cylinder(2.05f, 0.5f, 0.2f, 24).Paint(Enamel)
                .Add(FilledMacaron.Mark(kind, jam).Scale(1.1f).Move(0, 0.42f, 0))
                .Turn(90, 0, 0).Move(0, 3, 2.75f));
    }
}
