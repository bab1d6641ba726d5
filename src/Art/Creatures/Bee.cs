/*
 * Builds a bee from painted parts and moves it on two levels: a looping clip flaps the wings and
 * bobs Body, while the component sits on Body's parent and turns that, so neither overwrites the
 * other. Build hands over the parts that change, and OnStarted makes the blinking that OnUpdate
 * needs. GetCross only sets a countdown, from which OnUpdate derives the face and the shaking.
 */
using static Kelu.Art.Palette;

namespace Kelu.Art;

/// <summary>A bee that hovers around its place, 7 long, and looks towards +z. It buzzes, blinks and can get cross.</summary>
public sealed class Bee : Component
{
    const float Wingbeat = 0.1f, LidsDown = 0.12f, ShakesASecond = 7, ShakeAngle = 16;

    /// <summary>
    /// Six beats last 0.6 s, in which the bob's sine runs through 60 × 6 = 360 degrees, so the loop
    /// closes without a jump. The wings swing between 28 - 32 = -4 and 60 degrees.
    /// </summary>
    static readonly AnimationController Flying = new(Clip.Loop("Fly", 6 * Wingbeat).Computed(static (pose, t) =>
    {
        float beat = 28 + 32 * Maths.Sin(360 * t / Wingbeat);
        // The names must match those given to the parts in Build.
        pose.Turn("Left wing", 0, 0, beat);
        pose.Turn("Right wing", 0, 0, -beat);
        pose.Move("", new(0, 0.35f * Maths.Sin(60 * t / Wingbeat), 0));
    }));

    SceneObject _eyes = null!, _smile = null!, _temper = null!;
    Blinking _blinking = null!;
    float _crossSeconds;

    public static Bee Build(SceneObject parent)
    {
        var body = parent.AddChild("Bee").AddChild("Body");
        body.Part("Trunk", Materials.Vegetable, Trunk);
        body.Part("Left wing", Materials.Vegetable, Wing).At(0.9f, 2, -0.3f);
        body.Part("Right wing", Materials.Vegetable, static () => Wing().Scale(-1, 1, 1)).At(-0.9f, 2, -0.3f);
        body.Animate(Flying);
        return body.Parent!.Add(new Bee
        {
            _eyes = body.Part("Eyes", Materials.Wet, static () => Creatures.Eyes(1.05f, 0, 0, 0.68f)).At(0, 0.55f, 2.5f),
            _smile = body.Part("Smile", Materials.Clay, Smile),
            _temper = body.Part("Temper", Materials.Clay, Temper).Hidden(),
        });
    }

    /// <summary>Something has run into it.</summary>
    public void GetCross(float seconds = 1.5f) => _crossSeconds = seconds;

    /// <summary>
    /// The number comes from the place, so that bees in different places need not blink together:
    /// (2, 1) gives 13.
    /// </summary>
    protected override void OnStarted() => _blinking = new((int)MathF.Abs(5 * Object.Position.X + 3 * Object.Position.Y));

    protected override void OnUpdate()
    {
        _crossSeconds = MathF.Max(_crossSeconds - Time.Delta, 0);
        bool isCross = _crossSeconds > 0;
        (_temper.Active, _smile.Active) = (isCross, !isCross);
        _eyes.LocalScale = new(1, _blinking.Advance(Time.Delta) ? LidsDown : 1, 1);
        // The sine runs on the time left, so it reaches 0 as that runs out and the bee ends up
        // straight. The default 1.5 s is 10.5 shakes and starts near 0 too. This replaces any turn
        // set on the object; turn its parent instead.
        Object.LocalAngles = new(0, isCross ? ShakeAngle * Maths.Sin(360 * ShakesASecond * _crossSeconds) : 0, 0);
    }

    /// <summary>
    /// The second stripe has a radius of 1.94 against 2.22, to follow the trunk as it narrows
    /// towards the back.
    /// </summary>
    static Shape Trunk() => Shape.Ball(2.5f, 2.4f, 3).Paint(Sunshine)
        .Add(Shape.Many(2, static i => Stripe(2.22f - 0.28f * i, -0.5f - 1.35f * i)).Paint(Text))
        .Add(Shape.Capsule(new(0, 0, -2.8f), new(0, 0, -3.9f), 0.42f, 0.06f).Paint(Text))
        .Add(Shape.Sweep([new(0.7f, 1.7f, 1.8f), new(1.1f, 3, 2.3f), new(1.8f, 3.5f, 2.9f)], 0.16f)
            .Add(Shape.Ball(0.42f).Move(1.8f, 3.5f, 2.9f)).AndMirrored().Paint(Text))
        .Add(Shape.Ball(0.5f, 0.3f, 0.2f).Turn(0, 35, 0).Paint(Rose).Move(1.8f, -0.4f, 1.95f).AndMirrored());

    /// <summary>Hinged at the origin, reaching to +x.</summary>
    static Shape Wing() => Shape.Ball(1.9f, 0.22f, 1.25f).Paint(Enamel).Move(1.9f, 0, -0.2f)
        .Add(Shape.Ball(1.15f, 0.2f, 0.8f).Paint(Glass).Move(1.3f, -0.1f, -1.5f));

    static Shape Smile() => Detail.Coarse(static () =>
        Shape.Sweep([new(-0.75f, -0.42f, 2.78f), new(0, -0.95f, 2.82f), new(0.75f, -0.42f, 2.78f)], 0.16f)).Paint(Text);

    /// <summary>Knitted brows and a pout.</summary>
    static Shape Temper() => Detail.Coarse(static () =>
        Shape.Capsule(new(0.35f, 1.25f, 2.75f), new(1.75f, 1.85f, 2.15f), 0.2f).AndMirrored()
            .Add(Shape.Sweep([new(-0.6f, -0.95f, 2.72f), new(0, -0.6f, 2.88f), new(0.6f, -0.95f, 2.72f)], 0.16f)).Paint(Text));

    static Shape Stripe(float radius, float z) => Detail.Coarse(() => Shape.Torus(radius, 0.42f)).Turn(90, 0, 0).Move(0, 0, z);
}
