/*
 * Turns a heat level into particle fire: Over hangs an emitter over a heap with its rate at 0, and
 * setting Level changes its rate and flame size.
 */
namespace Kelu.MiniGames.MG030;

/// <summary>The flames over a heap of charcoal: the hotter, the more and the higher.</summary>
sealed class Blaze : Component
{
    const float Radius = 3, Flame = 1.6f, HigherALevel = 0.8f, TonguesALevel = 6;

    ParticleEmitter _fire = null!;

    public int Level
    {
        get;
        set
        {
            // The grill sets this on each update, so an unchanged level returns early.
            if (field == value) return;
            field = value;
            _fire.Rate = TonguesALevel * value;
            // At level 3 the rate is 18 and the size 1.6 + 2.4 = 4, so flames range from 2.4 to 4.
            float size = Flame + HigherALevel * value;
            _fire.Size = (0.6f * size, size);
        }
    }

    public static Blaze Over(SceneObject coals)
    {
        var fire = Particles.Fire(Radius, Flame);
        fire.Rate = 0;
        return coals.AddChild("Blaze", new(0, 1.5f, 0)).Add(fire).Object.Add(new Blaze { _fire = fire });
    }
}
