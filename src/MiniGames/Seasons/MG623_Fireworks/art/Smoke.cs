/*
 * Puts twelve puffs and a grin on an exploded ball and plays one shared clip, which drives the
 * puffs apart and fades them. The clip finds its targets by name, so the names in Show and Spread
 * must agree.
 */
namespace Kelu.MiniGames.MG623;

/// <summary>The ring of smoke that a bad ball leaves, with its grin in the middle.</summary>
static class Smoke
{
    const float Seconds = 1.5f;

    /// <summary>Where each puff goes: four stay near the middle.</summary>
    static readonly Vector3[] VEC_POS_END_SMOKE =
    [
        new(-50, 50, 0), new(50, 50, 0), new(-50, -50, 0), new(50, -50, 0), new(0, 200, 0), new(150, 150, 0), new(200, 0, 0),
        new(150, -150, 0), new(0, -200, 0), new(-150, -150, 0), new(-200, 0, 0), new(-150, 150, 0),
    ];

    /// <summary>
    /// Must stay below the table of places: static fields are filled in the order of the text, and
    /// Spread reads that table.
    /// </summary>
    static readonly AnimationController Spreading = new(Spread());

    public static void Show(SceneObject ball)
    {
        // A child of the ball, so it goes when the ball is destroyed.
        var smoke = Ui.Group(ball, "BombEffect", z: -1);
        for (int i = 0; i < VEC_POS_END_SMOKE.Length; i++)
            Ui.Image(smoke, i < 4 ? ParticleSprites.Soot : ParticleSprites.Puff, turn: 50 * i, name: $"Smoke{i}");
        LivingFace.Build(Ui.Group(smoke, "Grin"), 0, 0, 2, Mood.Cheeky);
        smoke.Animate(Spreading);
    }

    static Clip Spread()
    {
        var clip = Clip.Once("Spread", Seconds).Scale("Grin", 0.5f, (0.15f, 1.2f, Ease.OutBack), (1.2f, 1), (Seconds, 0));
        for (int i = 0; i < VEC_POS_END_SMOKE.Length; i++)
        {
            clip.Move($"Smoke{i}", Vector3.Zero, (Seconds, VEC_POS_END_SMOKE[i], Ease.OutCubic))
                .Scale($"Smoke{i}", 0.5f, (0.25f, i < 4 ? 2.3f : 1.2f, Ease.OutBack), (0.5f, i < 4 ? 2.1f : 1), (Seconds, 0.6f))
                .Fade($"Smoke{i}", 1, (0.5f, 1), (Seconds, 0));
        }
        return clip;
    }
}
