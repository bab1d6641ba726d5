namespace Kelu.MiniGames.MG059;

/// <summary>What a measuring bowl holds, from nothing at 0 over the right amount at 4 to far too much at 5.</summary>
sealed class HeapInBowl : Component
{
    /// <summary>By level, the share of the largest heap, and how full the bowl is with a liquid.</summary>
    static readonly float[] Heaps = [0, 0.12f, 0.26f, 0.45f, 0.72f, 1.15f], Fills = [0, 0.24f, 0.42f, 0.6f, 0.78f, 1];

    const float LargestHeap = 8.8f;

    PowderHeap? _powder;
    Liquid? _liquid;
    ParticleEmitter _splash = null!;
    Jelly _jelly = null!;
    Color _color;

    public float Level
    {
        set
        {
            int below = Math.Min((int)value, Heaps.Length - 2);
            if (_liquid != null)
            {
                _liquid.Fill = float.Lerp(Fills[below], Fills[below + 1], value - below);
                _liquid.Overflow = value - 4;
                return;
            }

            float amount = float.Lerp(Heaps[below], Heaps[below + 1], value - below);
            _powder!.Amount = amount;
            _powder.Object.At(0, FootOf(_powder.Object.LocalScale.X), 0);
        }
    }

    public static HeapInBowl Build(SceneObject bowl, Ingredient kind)
    {
        var root = bowl.AddChild("Heap").AsMover();
        var heap = root.Add(new HeapInBowl { _color = kind.Color });
        if (kind.Liquid is { } look)
        {
            heap._liquid = Liquid.In(root, Tools.Bowl, 0, look);
            heap._splash = Particles.Splash(look.Color, count: 9, size: 1.3f, speed: 22);
        }
        else
        {
            heap._powder = PowderHeap.Build(root.AddChild("Powder"), kind.Color, LargestHeap, amount: 0, isStrewn: false);
            heap._splash = Particles.Puffs(count: 5, size: 3, speed: 9).Colored(kind.Color.Lighter(0.3f));
            if (kind.Grain != null)
            {
                heap._powder.Object.Part("Grains", Materials.Vegetable, Meshes.Of(kind, Grains)).WithoutShadow();
            }
        }

        heap._splash.PlaysAtOnce = false;
        root.AddChild("Splash", new(0, 4, 0)).Add(heap._splash);
        heap._jelly = root.Add<Jelly>();
        return heap;
    }

    /// <summary>A portion has landed.</summary>
    public void Squash()
    {
        _splash.Play();
        // Liquid would swell through the wall.
        if (_liquid != null) _liquid.Plop(0, 0, 1.5f);
        else _jelly.Slap(0.25f);
    }

    /// <summary>It is far too much: a cloud rises, or a wave goes over the rim.</summary>
    public void Burst()
    {
        if (_liquid == null) _jelly.Slap(0.3f);
        var mess = _liquid != null
            ? Particles.Splash(_liquid.Looks[0].Color, count: 26, size: 2, speed: 34, angle: 60)
            : Particles.Puffs(count: 16, size: 7, speed: 22, angle: 70).Colored(_color.Lighter(0.3f));
        Object.AddChild("Mess", new(0, 9, 0)).Add(mess);
    }

    /// <summary>The height at which a heap so wide meets the wall of the bowl.</summary>
    static float FootOf(float radius)
    {
        var hollow = Tools.Bowl.Hollow!;
        float share = Maths.Clamp01((radius - hollow.FloorRadius) / (hollow.RimRadius - hollow.FloorRadius));
        return hollow.HeightAt(1 - MathF.Cbrt(1 - share));
    }

    /// <summary>Strewn over the slopes of a heap as large as 1.</summary>
    static Shape Grains(Ingredient kind) => Shape.Many(kind.Grains, i =>
    {
        var place = Shape.Spread(i, kind.Grains, 0.95f);
        float height = 0.36f * (1 + MathF.Cos(MathF.PI * place.Length()));
        return kind.Grain!().Turn(60 * Shape.Jitter(i), 360 * Shape.Jitter(i, 1), 0).Move(place.WithY(height + 0.02f));
    });
}
