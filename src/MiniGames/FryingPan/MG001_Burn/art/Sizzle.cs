namespace Kelu.MiniGames.MG001;

/// <summary>
/// The life around a frying patty: bubbles at its edge, spitting fat and steam, all livelier with more heat or under the
/// turner, and a splash and a wobble each time that it lands.
/// </summary>
sealed class Sizzle : Component, ITriggerListener
{
    const string Landing = "Landing";
    const float BubbleRate = 16, SpatterRate = 7, SteamRate = 1.1f;

    /// <summary>What a full squash adds to the liveliness, which the stove sets between 1 and 3.</summary>
    const float SquashBoost = 40;

    /// <summary>Shorter gaps in the contact are no flight.</summary>
    const float ShortestFlight = 0.25f;

    static readonly AnimationController Wobbles = new(
        Clip.Once("Rest"), Clip.Once(Landing, 0.5f).Squash("", 1, (0.05f, 1), (0.12f, 0.66f), (0.25f, 1.16f), (0.37f, 0.94f), 1));

    Animator _looks = null!;
    ParticleEmitter _bubbles = null!, _spatter = null!, _steam = null!, _splash = null!;
    float _airborne = ShortestFlight;

    public static void Add(SceneObject patty, SceneObject looks)
    {
        var fat = Palette.Butter.Lighter(0.3f);
        var bubbles = Particles.Bubbles(size: 1.15f).Colored(fat);
        bubbles.Shape = EmitterShape.Circle(6.6f) with { Hollow = true };
        var splash = Particles.Splash(fat, count: 18, size: 1.1f, speed: 24);
        (splash.Shape, splash.PlaysAtOnce) = (EmitterShape.Cone(40, 5) with { Hollow = true }, false);
        var spatter = Particles.Spatter(fat);
        (spatter.Shape, spatter.MaxParticles) = (EmitterShape.Cone(25, 6.2f) with { Hollow = true }, 26);

        var sizzle = patty.Add(new Sizzle
        {
            _looks = looks.Animate(Wobbles),
            _bubbles = bubbles,
            _spatter = spatter,
            _steam = Particles.Steam(radius: 4, size: 5),
            _splash = splash,
        });
        Particles.Effect("Sizzle", bubbles, spatter, sizzle._steam, splash).SetParent(patty);

        // From behind the patty, so that it veils none of it.
        sizzle._steam.Object.At(0, 4.5f, -3);
    }

    public void OnTriggerStay(Collider other)
    {
        if (other.Object.Get<MG001_PanCollision>() == null) return;

        if (_airborne >= ShortestFlight)
        {
            _looks.Play(Landing);
            _splash.Play(withChildren: false);
        }
        _airborne = 0;
    }

    protected override void OnFixedStep() => _airborne += Time.FixedDelta;

    protected override void OnLateUpdate()
    {
        float heat = 0.5f + 0.5f * (int)(keluKitchen.Get_SwitchComponent()?.GetNowPower() ?? 0);
        float liveliness = _airborne > 2 * Time.FixedDelta ? 0 : heat + SquashBoost * (1 - Object.LocalScale.Y);
        _bubbles.Rate = BubbleRate * liveliness;
        _spatter.Rate = SpatterRate * liveliness;
        _steam.Rate = SteamRate * liveliness;

        // The emitters stay upright under the patty, whichever face is down.
        _bubbles.Object.Rotation = Quaternion.Identity;
        _bubbles.Object.Position = Object.Position - Vector3.UnitY * (PattyArt.HalfHeight - 0.5f);
    }
}
