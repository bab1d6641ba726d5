namespace Kelu.MiniGames.MG614;

/// <summary>A pumpkin that has grown legs and runs away.</summary>
static class PumpkinArt
{
    const float Size = 1.75f, SecondsAStep = 0.72f;

    /// <summary>From where the game puts it down to the lawn.</summary>
    const float Lawn = -10;

    public static LivingModel Build(SceneObject parent)
    {
        var pumpkin = LivingModel.Build(parent, "Pumpkin", new()
        {
            Body = Meshes.Of(Body),
            Head = Meshes.Of(Head),
            Arm = static () => Shape.Capsule(Vector3.Zero, new(2.2f, -1.6f, 1), 0.95f, 0.8f).Paint(Palette.DarkLeaf)
                .Add(Shape.Ball(1.1f).Move(2.6f, -1.9f, 1.2f).Paint(Palette.Enamel)),
            Leg = static () => Shape.Capsule(Vector3.Zero, new(0, -2.6f, 0), 0.9f, 0.8f).Paint(Palette.DarkLeaf)
                .Add(Shape.Ball(1.3f, 0.9f, 1.9f).Move(0, -3.1f, 0.6f).Paint(Palette.Witch)),
            Hip = new(1.7f, 4, 0),
            Neck = new(0, 5, 0),
            Shoulder = new(3, 5.6f, 0.6f),
            Eye = new(2.2f, 6.4f, 5.6f),
            EyeSize = 0.85f,
            Mouth = new(0, 3.6f, 6.2f),
            HeadTilt = -10,
        });
        pumpkin.Object.At(0, Lawn, 0).Scaled(Size);
        pumpkin.Object.Add(new Running { Figure = pumpkin });
        return pumpkin;
    }

    static Shape Body() => Shape.Ball(3.2f, 2.6f, 2.8f, squareness: 2.3f).Move(0, 4.8f, 0).Paint(Palette.DarkLeaf);

    static Shape Head() => PumpkinShape.Whole().Scale(0.68f)
        .Add(Shape.Ball(1.2f, 0.75f, 0.35f).Turn(0, 34, 0).Move(4.1f, 4, 4.6f).AndMirrored().Paint(Palette.Coral));

    sealed class Running : Component
    {
        public LivingModel Figure = null!;

        float _seconds;

        protected override void OnUpdate()
        {
            if ((_seconds -= Time.Delta) > 0) return;
            _seconds = SecondsAStep;
            Figure.Do(Gesture.Run, Mood.Cheeky);
        }
    }
}
