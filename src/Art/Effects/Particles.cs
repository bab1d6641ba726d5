namespace Kelu.Art;

/// <summary>
/// Ready emitters. Those in this file are for the kitchen and measured in its units; they are pale unless given a colour.
/// <code>pan.Add(Particles.Steam());   Particles.Effect("Plop", Particles.Splash(Palette.Soup), Particles.Ripple());</code>
/// </summary>
public static partial class Particles
{
    /// <summary>Makes falling things as quick as the eye expects at the kitchen's size.</summary>
    const float KitchenGravity = 6;

    static readonly Curve<float> Swelling = [0.5f, (0.3f, 0.9f), 1.1f];
    static readonly Curve<float> Billowing = [0.3f, (0.25f, 1, Ease.OutCubic), (0.55f, 0.95f), (1, 0, Ease.InQuad)];
    static readonly Curve<float> Lasting = [1, (0.75f, 1), 0];
    static readonly Curve<float> Popping = [0, (0.22f, 1, Ease.OutBack), (0.6f, 0.9f), (1, 0, Ease.InQuad)];

    /// <summary>An object that carries the first emitter, with a child for each further one.</summary>
    public static SceneObject Effect(string name, params ReadOnlySpan<ParticleEmitter> emitters)
    {
        var root = new SceneObject(name) { Moving = true };
        for (int i = 0; i < emitters.Length; i++) (i == 0 ? root : root.AddChild($"Emitter {i}")).Add(emitters[i]);
        return root;
    }

    /// <summary>Rises for ever from a disc.</summary>
    public static ParticleEmitter Steam(float radius = 4, float size = 5.5f) => new()
    {
        Sprites = [ParticleSprites.Mist], Rate = 5, MaxParticles = 12, Shape = EmitterShape.Cone(8, radius),
        Lifetime = (1.5f, 2), Speed = (4, 6), Size = (0.7f * size, size), Sway = size / 8, Rotation = (-40, 40), Spin = (-20, 20),
        SizeOverLife = Swelling, AlphaOverLife = [0, (0.15f, 0.75f), (0.55f, 0.55f), 0],
    };

    /// <summary>The plum clouds of something that burns, for ever.</summary>
    public static ParticleEmitter Smoke(float radius = 4, float size = 5.5f) => new()
    {
        Sprites = [ParticleSprites.Soot], Rate = 5, MaxParticles = 12,
        Shape = EmitterShape.Cone(12, radius), Lifetime = (1.1f, 1.5f), Speed = (6, 9), Size = (0.65f * size, size), Sway =
            size / 8,
        Rotation = (-25, 25), SizeOverLife = Swelling, AlphaOverLife = [0, (0.12f, 0.85f), (0.6f, 0.7f), 0],
    };

    /// <summary>The soot that an oven or a pot coughs out, once.</summary>
    public static ParticleEmitter Cough()
    {
        var soot = Puffs(count: 16, size: 9, speed: 34, angle: 60);
        (soot.Sprites, soot.Lifetime) = ([ParticleSprites.Soot], (0.9f, 1.5f));
        return soot;
    }

    /// <summary>Little clouds that are thrown out once; <paramref name="angle"/> 90 keeps them on the ground.</summary>
    public static ParticleEmitter Puffs(int count = 8, float size = 3, float speed = 12, float angle = 75) => new ParticleEmitter
    {
        Sprites = [ParticleSprites.Puff], Shape = EmitterShape.Cone(angle, radius: 1) with { Hollow = angle > 45 }, Drag = 3,
        Lifetime = (0.5f, 0.8f), Speed = (0.7f * speed, speed), Size = (0.65f * size, size), Gravity = -0.5f, Rotation =
            (-25, 25),
        SizeOverLife = Billowing, AlphaOverLife = [0.92f],
    }.Once(count);

    public static ParticleEmitter Splash(Color color, int count = 10, float size = 1, float speed = 20, float angle = 40) =>
        new ParticleEmitter
        {
            Sprites = [ParticleSprites.Droplet, ParticleSprites.Droplet, ParticleSprites.Bead], Color = color,
            Shape = EmitterShape.Cone(angle, radius: 0.8f), Lifetime = (0.4f, 0.6f), Speed = (0.6f * speed, speed),
            Size = (0.6f * size, size), Gravity = KitchenGravity, Facing = ParticleFacing.Flight, SizeOverLife = Lasting,
        }.Once(count);

    /// <summary>Drops that leap from a hot pan or a boiling pot, for ever.</summary>
    public static ParticleEmitter Spatter(Color color, float radius = 5) => new()
    {
        Sprites = [ParticleSprites.Bead], Color = color, Rate = 22, MaxParticles = 14, Shape = EmitterShape.Cone(25, radius),
        Lifetime = (0.3f, 0.5f), Speed = (9, 16), Size = (0.35f, 0.75f), Gravity = KitchenGravity, SizeOverLife = Lasting,
    };

    /// <summary>Runs for ever. It leaves along +z and falls some 12 units.</summary>
    public static ParticleEmitter Stream(float width = 0.6f) => new()
    {
        Sprites = [ParticleSprites.Flow], Rate = 70, Shape = EmitterShape.Cone(0), Direction = Vector3.UnitZ, Lifetime = 0.64f,
        Speed = 1, Size = width, Gravity = KitchenGravity, Facing = ParticleFacing.Flight, Streak = 0.3f,
        SizeOverLife = [0.9f, (0.2f, 1), 0.65f],
    };

    /// <summary>Grains or pieces that fall some 10 units, for so many seconds.</summary>
    public static ParticleEmitter Fall(
        Sprite sprite, Color color, float size, int count, float seconds = 0.35f, float radius = 0.8f) => new()
    {
        Sprites = [sprite], Color = color, Loops = false, Duration = seconds, Rate = count / seconds, Direction = -Vector3.UnitY,
        Shape = EmitterShape.Cone(40, radius), Lifetime = (0.45f, 0.55f), Speed = (2, 5), Size = (0.65f * size, size),
        Gravity = KitchenGravity, Rotation = (-180, 180), Spin = (-300, 300), SizeOverLife = [1, (0.88f, 1), 0],
    };

    /// <summary>Spice that is shaken out of a bottle, to land some 10 units along a way.</summary>
    public static ParticleEmitter Spice(Color color, Vector3 way)
    {
        var spice = Fall(ParticleSprites.Bead, color, size: 0.5f, count: 130, seconds: 0.7f, radius: 0.9f);
        (spice.Direction, spice.Speed) = (way.Normalized, (8, 26));
        return spice;
    }

    /// <summary>Fine grains that rain from a sieve, some 9 units deep.</summary>
    public static ParticleEmitter Sifted() => new()
    {
        Sprites = [ParticleSprites.Grain], Loops = false, Duration = 0.22f, Rate = 500, Direction = -Vector3.UnitY,
        Shape = EmitterShape.Cone(3, radius: 6), Lifetime = (0.42f, 0.5f), Speed = (1, 4), Size = (0.25f, 0.5f),
        Gravity = KitchenGravity, SizeOverLife = [1, (0.9f, 1), 0],
    };

    /// <summary>The veil of dust around <see cref="Sifted"/>.</summary>
    public static ParticleEmitter SiftedDust() => new()
    {
        Sprites = [ParticleSprites.Dust], Loops = false, Duration = 0.18f, Rate = 12 / 0.18f, Direction = -Vector3.UnitY,
        Shape = EmitterShape.Cone(5, radius: 5), Lifetime = (0.5f, 0.65f), Speed = (8, 13), Size = (1.6f, 2.8f), Gravity = 1.5f,
        Drag = 0.6f, Rotation = (-25, 25), SizeOverLife = [0.4f, (0.4f, 1), 1.25f],
        AlphaOverLife = [0, (0.2f, 0.55f), (0.7f, 0.45f), 0],
    };

    /// <summary>Pieces that hop away from a blow.</summary>
    public static ParticleEmitter Chips(Sprite sprite, Color color, float size = 1, int count = 8, float speed = 17) =>
        new ParticleEmitter
        {
            Sprites = [sprite], Color = color, Shape = EmitterShape.Cone(50, radius: 1), Lifetime = (0.4f, 0.6f),
            Speed = (0.55f * speed, speed), Size = (0.6f * size, size), Gravity = KitchenGravity, Rotation = (-180, 180),
            Spin = (-400, 400), SizeOverLife = Lasting,
        }.Once(count);

    /// <summary>They swell and pop on a surface, for ever.</summary>
    public static ParticleEmitter Bubbles(float radius = 6, float size = 1.4f, float rate = 20) => new()
    {
        Sprites = [ParticleSprites.Bubble], Rate = rate, MaxParticles = 40, Shape = EmitterShape.Circle(radius), Drag = 2.5f,
        Lifetime = (0.45f, 0.9f), Speed = (0.1f, 0.5f), Size = (0.45f * size, size), Gravity = -0.2f,
        SizeOverLife = [0, (0.85f, 1, Ease.OutQuad), 1.35f], AlphaOverLife = [1, (0.85f, 1), 0],
    };

    /// <summary>Level rings that spread once.</summary>
    public static ParticleEmitter Ripple(float size = 9, int rings = 2) => new()
    {
        Sprites = [ParticleSprites.Ring], Loops = false, Duration = 0.18f * rings, Facing = ParticleFacing.Level, Lifetime = 0.7f,
        Bursts = [.. Enumerable.Range(0, rings).Select(i => new Burst(1, 0.18f * i))], Speed = 0, Size = size,
        SizeOverLife = [0.15f, (1, 1, Ease.OutQuad)], AlphaOverLife = [0.9f, (0.4f, 0.7f), 0],
    };

    /// <summary>Tongues of flame, for ever.</summary>
    public static ParticleEmitter Fire(float radius = 2.5f, float size = 5) => new()
    {
        Sprites = [ParticleSprites.Flame], Rate = 26, MaxParticles = 20, Shape = EmitterShape.Cone(6, radius), Lifetime =
            (0.4f, 0.65f),
        Speed = (1.4f * size, 2.4f * size), Size = (0.6f * size, size), Rotation = (-12, 12), SizeOverLife = Billowing,
    };

    extension(ParticleEmitter emitter)
    {
        /// <summary>Lets it throw so many at once and then end. Made to loop, it repeats that three times a second.</summary>
        public ParticleEmitter Once(int count)
        {
            (emitter.Loops, emitter.Duration, emitter.Rate, emitter.Bursts) = (false, 0.33f, 0, [new(count)]);
            return emitter;
        }

        /// <summary>Lets an endless one end.</summary>
        public ParticleEmitter For(float seconds)
        {
            (emitter.Loops, emitter.Duration) = (false, seconds);
            return emitter;
        }

        public ParticleEmitter Colored(Color color)
        {
            emitter.Color = color;
            return emitter;
        }

        /// <summary>The same picture at another size: 24 takes it from the kitchen to a flat layer.</summary>
        public ParticleEmitter Scaled(float factor)
        {
            emitter.Size = emitter.Size with { Max = emitter.Size.Max * factor };
            emitter.Speed = emitter.Speed with { Max = emitter.Speed.Max * factor };
            emitter.Shape = emitter.Shape with { Size = emitter.Shape.Size * factor };
            emitter.Gravity *= factor;
            emitter.Sway *= factor;
            return emitter;
        }
    }
}
