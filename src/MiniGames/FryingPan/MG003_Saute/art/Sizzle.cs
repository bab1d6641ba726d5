/*
 * Feeds five particle emitters from the state of the game. Build creates them at rest under the
 * pan's object, and OnUpdate works out two values from the food that isn't burnt, the hiss of the
 * newest and whether something sticks, then sets the rates from these, the stove and the vigour of
 * the stirring. The rates are set anew in each update, so no effect outlives its cause.
 */
namespace Kelu.MiniGames.MG003;

/// <summary>
/// The life in the pan: the oil bubbles, spits when food falls in or is stirred, and steams. Dark wisps warn that something
/// has lain still for too long.
/// </summary>
sealed class Sizzle : Component
{
    const float Radius = 6.5f;

    /// <summary>The frames for which new food hisses.</summary>
    const float HissFrames = 70;

    MG003_Saute_Main _game = null!;
    ParticleEmitter _bubbles = null!, _spatter = null!, _steam = null!, _wisps = null!, _stirDrops = null!;

    public static void Build(SceneObject place, MG003_Saute_Main game)
    {
        var paleOil = Palette.Butter.Lighter(0.3f);
        place.AsMover().Add(new Sizzle
        {
            _game = game,
            _bubbles = Resting("Bubbles", Particles.Bubbles(Radius + 1, size: 0.85f).Colored(paleOil), y: -0.35f),
            _spatter = Resting("Spatter", Particles.Spatter(paleOil, Radius)),
            _stirDrops = Resting("Stir drops", Particles.Spatter(paleOil, radius: 1.2f)),
            _steam = Resting("Steam", Particles.Steam(Radius - 1, size: 3.2f), y: 3.5f),
            _wisps = Resting("Wisps", Particles.Smoke(Radius - 2, size: 2.6f), y: 1),
        });

        // Starts each emitter at rate 0, so nothing shows before the first OnUpdate, and in world
        // space, so that drops already thrown don't follow the tips as their emitter moves.
        ParticleEmitter Resting(string name, ParticleEmitter emitter, float y = 0)
        {
            (emitter.Rate, emitter.Space) = (0, ParticleSpace.World);
            return place.AddChild(name, new(0, y, 0)).Add(emitter);
        }
    }

    protected override void OnUpdate()
    {
        float hiss = 0;
        bool isSticking = false;
        foreach (var slot in _game.Slots)
        {
            if (slot.m_objIngred is not { IsBurnt: false } food) continue;

            hiss = Math.Max(hiss, 1 - food.m_fSautePoint / HissFrames);
            isSticking |= food.IsSticking;
        }

        var tips = _game.m_cmpLinkedSaibashi;
        bool isFrying = _game.IsStoveLit && _game.m_iIntoNum > 0;
        _bubbles.Rate = isFrying ? 36 : _game.IsStoveLit ? 8 : 0;
        // Food with 35 points has a hiss of 0.5 and gives 7 + 30 = 37; from 70 points on only the
        // 7 are left.
        _spatter.Rate = isFrying ? 7 + 60 * hiss : 0;
        _steam.Rate = isFrying ? 1.2f + 12 * hiss + tips.Vigour : 0;
        _wisps.Rate = isFrying && isSticking ? 8 : 0;
        _stirDrops.Rate = isFrying ? 26 * tips.Vigour : 0;
        // Follows the tips across the pan but keeps the pan's own height, however high the tips
        // are.
        _stirDrops.Object.Position = tips.m_vec3MovePosition.WithY(Object.Position.Y);
    }
}
