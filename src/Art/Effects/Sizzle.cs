namespace Kelu.Art;

/// <summary>The life in a hot pan: fat that bubbles and spits, steam, and dark wisps before something burns.</summary>
/// <remarks>Each number is a rate in particles a second; all begin at 0.</remarks>
public sealed class Sizzle : Component
{
    static readonly Color Fat = Palette.Butter.Lighter(0.3f);

    ParticleEmitter _bubbles = null!, _spatter = null!, _steam = null!, _smoke = null!, _splash = null!;

    public float Bubbles { get => _bubbles.Rate; set => _bubbles.Rate = value; }

    public float Spatter { get => _spatter.Rate; set => _spatter.Rate = value; }

    public float Steam { get => _steam.Rate; set => _steam.Rate = value; }

    public float Smoke { get => _smoke.Rate; set => _smoke.Rate = value; }

    /// <summary>For loose food all over a pan whose floor has this radius.</summary>
    public static Sizzle Over(SceneObject parent, float radius)
    {
        var sizzle = Build(parent, radius,
            Particles.Bubbles(radius + 1, size: 0.85f), Particles.Spatter(Fat, radius), Particles.Steam(radius - 1, size: 3.2f));
        // The fat goes along when the pan is shaken.
        sizzle._bubbles.Space = sizzle._spatter.Space = ParticleSpace.Local;
        // Its drops are gone before they would fall through the floor.
        sizzle._splash.Lifetime = (0.3f, 0.42f);
        return sizzle;
    }

    /// <summary>For one large piece of this radius; the steam rises behind it, so that it veils none of it.</summary>
    public static Sizzle Around(SceneObject parent, float radius)
    {
        var (bubbles, spatter) = (Particles.Bubbles(size: 1.15f), Particles.Spatter(Fat));
        bubbles.Shape = EmitterShape.Circle(radius + 0.4f) with { Hollow = true };
        (spatter.Shape, spatter.MaxParticles) = (EmitterShape.Cone(25, radius) with { Hollow = true }, 26);
        var sizzle = Build(parent, radius, bubbles, spatter, Particles.Steam(radius: 4, size: 5));
        sizzle._steam.Object.At(0, 4.5f, -3);
        return sizzle;
    }

    /// <summary>Something has dropped into the fat.</summary>
    public void Splash() => _splash.Play(withChildren: false);

    static Sizzle Build(SceneObject parent, float radius, ParticleEmitter bubbles, ParticleEmitter spatter, ParticleEmitter steam)
    {
        var root = parent.AddChild("Sizzle").AsMover();
        var splash = Particles.Splash(Fat, count: 18, size: 1.1f, speed: 24);
        (splash.Shape, splash.PlaysAtOnce) = (EmitterShape.Cone(40, 0.8f * radius) with { Hollow = true }, false);
        root.AddChild("Splash").Add(splash);
        return root.Add(new Sizzle
        {
            _bubbles = Resting("Bubbles", bubbles.Colored(Fat), y: -0.35f),
            _spatter = Resting("Spatter", spatter),
            _steam = Resting("Steam", steam, y: 3.5f),
            _smoke = Resting("Smoke", Particles.Smoke(radius - 2, size: 2.6f), y: 1),
            _splash = splash,
        });

        ParticleEmitter Resting(string name, ParticleEmitter emitter, float y = 0)
        {
            (emitter.Rate, emitter.Space) = (0, ParticleSpace.World);
            return root.AddChild(name, new(0, y, 0)).Add(emitter);
        }
    }
}
