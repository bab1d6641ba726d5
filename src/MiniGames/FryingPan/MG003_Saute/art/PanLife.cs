/*
 * Sets the strength of the pan's particle effects from the state of the game. Build hangs the
 * component and a separate emitter for stirring on the pan's object. From then on OnUpdate reads
 * the slots, the stove and the stirring tips and sets each rate afresh, so nothing needs resetting
 * when food burns or the stove goes out.
 */
namespace Kelu.MiniGames.MG003;

/// <summary>
/// The pan sizzles, hisses when food falls in or is stirred, and smokes where something has lain still for too long.
/// </summary>
sealed class PanLife : Component
{
    const float Radius = 6.5f;

    /// <summary>The frames for which new food hisses.</summary>
    const float HissFrames = 70;

    MG003_Saute_Main _game = null!;
    Sizzle _sizzle = null!;
    ParticleEmitter _stirDrops = null!;

    public static void Build(SceneObject place, MG003_Saute_Main game)
    {
        var drops = Particles.Spatter(Palette.Butter.Lighter(0.3f), radius: 1.2f);
        (drops.Rate, drops.Space) = (0, ParticleSpace.World);
        place.AsMover().Add(new PanLife
        {
            _game = game,
            _sizzle = Sizzle.Over(place, Radius),
            _stirDrops = place.AddChild("Stir drops").Add(drops),
        });
    }

    protected override void OnUpdate()
    {
        float hiss = 0;
        bool isSmoking = false;
        foreach (var slot in _game.Slots)
        {
            if (slot.m_objIngred is not { IsBurnt: false } food) continue;

            // Fresh food gives 1 and food with 35 points 0.5. From 70 points on the share is 0 or
            // less and Max drops it, so the newest food decides.
            hiss = Math.Max(hiss, 1 - food.m_fSautePoint / HissFrames);
            isSmoking |= food.IsSmoking;
        }

        var tips = _game.m_cmpLinkedSaibashi;
        bool isFrying = _game.IsStoveLit && _game.m_iIntoNum > 0;
        _sizzle.Bubbles = isFrying ? 36 : _game.IsStoveLit ? 8 : 0;
        _sizzle.Spatter = isFrying ? 7 + 60 * hiss : 0;
        _sizzle.Steam = isFrying ? 1.2f + 12 * hiss + tips.Vigour : 0;
        _sizzle.Smoke = isFrying && isSmoking ? 8 : 0;
        _stirDrops.Rate = isFrying ? 26 * tips.Vigour : 0;
        _stirDrops.Object.Position = tips.m_vec3MovePosition.WithY(Object.Position.Y);
    }
}
