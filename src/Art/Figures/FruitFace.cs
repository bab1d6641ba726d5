/*
 * Builds a face from two objects, the eyes and an expression mesh that depends on the mood, or
 * gives the same face as one motionless shape. Setting Mood swaps the mesh, while OnUpdate
 * squashes the eyes as long as Blinking reports them shut, for which OnStarted must have run.
 */
namespace Kelu.Art;

/// <summary>
/// A little face for fruit and other round things. It looks towards +z, blinks, and shows a <see cref="Mood"/>: happy, laughing,
/// surprised or grumpy.
/// </summary>
public sealed class FruitFace : Component
{
    const float LidsDown = 0.12f;

    SceneObject _eyes = null!, _expression = null!;
    Blinking _blinking = null!;

    public Mood Mood
    {
        get;
        set
        {
            field = value;
            // The laughing expression draws its own closed eyes, so the open ones have to go.
            _eyes.Active = value != Mood.Laughing;
            _expression.Get<MeshRenderer>()!.Mesh = MeshOf(value);
        }
    }

    /// <param name="place">Between the eyes, which are 1.9 apart.</param>
    public static FruitFace Build(SceneObject parent, Vector3 place, Mood mood = Mood.Happy)
    {
        var root = parent.AddChild("Face", place);
        // Mood comes last because an initializer assigns in order and the setter already uses
        // _eyes and _expression, which would still be null.
        return root.Add(new FruitFace
        {
            _eyes = root.Part("Eyes", Materials.Wet, static () => Creatures.Eyes(0.95f, 0, 0, 0.38f)),
            _expression = root.Part("Expression", Materials.Clay, MeshOf(mood)),
            Mood = mood,
        });
    }

    /// <summary>As one shape, for what never changes.</summary>
    public static Shape ToShape(Mood mood) =>
        mood == Mood.Laughing ? Laugh() : Creatures.Eyes(0.95f, 0, 0, 0.38f).Add(Expression(mood));

    /// <summary>
    /// The place decides the first blinks, so that neighbours differ: (1, 2, 0) gives 3 + 10 = 13.
    /// The fraction is dropped.
    /// </summary>
    protected override void OnStarted() =>
        _blinking = new((int)MathF.Abs(3 * Object.Position.X + 5 * Object.Position.Y + 7 * Object.Position.Z));

    protected override void OnUpdate() => _eyes.LocalScale = new(1, _blinking.Advance(Time.Delta) ? LidsDown : 1, 1);

    static Mesh MeshOf(Mood mood) => Meshes.Of((nameof(FruitFace), mood), static key => Expression(key.mood));

    static Shape Expression(Mood mood) => mood switch
    {
        Mood.Laughing => Laugh(),
        Mood.Surprised => Shape.Ball(0.36f, 0.48f, 0.2f, segments: 16).Paint(Palette.Text).Move(0, -1.1f, 0),
        Mood.Grumpy => Line((0.35f, 0.55f), (0.9f, 0.75f), (1.5f, 1)).AndMirrored()
            .Add(Line((-0.5f, -1.1f), (0, -0.8f), (0.5f, -1.1f))),
        _ => Line((-0.46f, -0.62f), (-0.27f, -0.85f), (0, -0.94f), (0.27f, -0.85f), (0.46f, -0.62f)),
    };

    /// <summary>
    /// Replaces the eyes as well as the mouth, which is why ToShape adds no eyes to it.
    /// </summary>
    static Shape Laugh() => Line((0.55f, -0.15f), (0.95f, 0.3f), (1.35f, -0.15f)).AndMirrored()
        .Add(Shape.Ball(0.62f, 0.5f, 0.2f, segments: 16).Paint(Palette.Cherry.Darker(0.5f)).Move(0, -0.75f, 0));

    static Shape Line(params (float X, float Y)[] points) => Detail.Coarse(() =>
        Shape.Sweep([.. points.Select(static point => new Vector3(point.X, point.Y, 0.05f))], 0.12f)).Paint(Palette.Text);
}
