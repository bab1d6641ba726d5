namespace Kelu.Art;

/// <summary>
/// Colours an emitter from the pair of colours by which the game describes a food. Multiplied, such a pair would come out
/// muddy or black, so the two are mixed like paint and lifted into the clay palette.
/// </summary>
public sealed class ParticleDye : Component
{
    static readonly Color Lift = Palette.Rgb(0x38202A);

    ParticleEmitter? _emitter;
    Color _body = Color.White;
    Color _tint = Color.White;

    public Color Body
    {
        get => _body;
        set => Apply(value, _tint);
    }

    /// <summary>Its alpha also reaches the particles that are already flying.</summary>
    public Color Tint
    {
        get => _tint;
        set => Apply(_body, value);
    }

    public static ParticleDye Of(ParticleEmitter emitter)
    {
        foreach (var component in emitter.Object.Components)
            if (component is ParticleDye dye && dye._emitter == emitter) return dye;
        return emitter.Object.Add(new ParticleDye { _emitter = emitter, _body = emitter.Color });
    }

    /// <summary>White is no paint at all, and a black body leaves the colour to the tint.</summary>
    public static Color Mix(Color body, Color tint)
    {
        float bodyPaint = Strongest(body) == 0 ? 0 : 1 - Weakest(body);
        float tintPaint = 1 - Weakest(tint);
        var mixed = tintPaint == 0 ? body : Color.Lerp(body, tint, tintPaint / (bodyPaint + tintPaint));
        return Clay(mixed).WithAlpha(body.A);
    }

    static Color Clay(Color color)
    {
        var lifted = Color.White - (Color.White - color) * (Color.White - Lift);
        var insteadOfGrey = Color.Lerp(Palette.PanInside, Color.White, MathF.Sqrt(Strongest(color)));
        return Color.Lerp(insteadOfGrey, lifted, Maths.SmoothStep(0, 0.12f, Strongest(color) - Weakest(color)));
    }

    static float Strongest(Color color) => Math.Max(color.R, Math.Max(color.G, color.B));

    static float Weakest(Color color) => Math.Min(color.R, Math.Min(color.G, color.B));

    void Apply(Color body, Color tint)
    {
        if (_emitter == null) return;
        if (tint.A != _tint.A) _emitter.Material.Tint = Color.White.WithAlpha(tint.A);
        (_body, _tint) = (body, tint);
        _emitter.Color = Mix(body, tint);
    }
}
