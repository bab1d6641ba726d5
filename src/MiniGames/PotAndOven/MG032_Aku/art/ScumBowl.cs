namespace Kelu.MiniGames.MG032;

/// <summary>The bowl of water beside the pot into which the foam goes. It gets fuller and fuller.</summary>
sealed class ScumBowl : Component
{
    const float HopSeconds = 0.38f, HopHeight = 9, Dwindles = 0.5f;

    /// <summary>So many swim there when all is out of the pot.</summary>
    const int Clumps = 12;

    const int Bubbles = 9;

    static readonly Color BetweenBubbles = Color.Hex(0xA9C8EE);

    Liquid _water = null!;
    SceneObject[] _foam = [];

    public static ScumBowl Build(SceneObject place, float size, float level)
    {
        var hollow = Tools.Bowl.Hollow!;
        var model = Tools.Bowl.Build(place, Palette.Sky).Scaled(size);
        float height = hollow.HeightAt(level), reach = 0.9f * hollow.FloorRadius;
        return place.Add(new ScumBowl
        {
            _water = Liquid.In(model, Tools.Bowl, level, Liquids.Water),
            _foam = [.. Enumerable.Range(0, Clumps).Select(i => model.Part("Foam", Materials.Wet, Clump)
                .At(Shape.Spread(i, Clumps, reach).WithY(height)).Turned(0, 77 * i, 0).Hidden())],
        });
    }

    static Shape Clump() => Shape.Many(Bubbles, i =>
    {
        float radius = 0.55f + 0.4f * Shape.Jitter(i);
        return Shape.Ball(radius, 0.8f * radius, radius, segments: 10)
            .Paint(point => Color.Lerp(BetweenBubbles, Color.White, Maths.SmoothStep(0, 0.75f * radius, point.Y)))
            .Move(Shape.Spread(i, Bubbles, 1.5f));
    });

    /// <summary>Takes a lump over from the pot.</summary>
    /// <param name="share">How much of all the foam is out of the pot now.</param>
    public void Take(SceneObject foam, float share)
    {
        foam.WithoutShadow().SetParent(Object);
        var (from, size) = (foam.Position, foam.LocalScale);
        Tween.Value(foam, 0, 1, HopSeconds, Ease.Linear, way =>
        {
            foam.Position = Vector3.Lerp(from, Object.Position + 2 * Vector3.UnitY, way)
                + HopHeight * Maths.Sin(180 * way) * Vector3.UnitY;
            foam.LocalScale = size * (1 - Dwindles * way);
        }).Then(() =>
        {
            _water.Plop(0, 0);
            foreach (var clump in _foam.Take((int)MathF.Ceiling(share * Clumps)))
                if (!clump.Active) Gathering.Pop(clump);
            foam.Destroy();
        });
    }
}
