namespace Kelu.Game;

/// <summary>
/// The rosette that carries the score. It dozes, pale, while the dish is judged; with the rank it flips over into its metal,
/// wakes up and swings on its ribbon.
/// </summary>
public sealed class RecipeMedal : Component
{
    internal const string Doze = "Doze", Flip = "Flip", Swing = "Swing";

    /// <summary>How long the flip takes to show the medal's edge, when its face is changed unseen.</summary>
    internal const float EdgeOnSeconds = 0.1f;

    public SpriteRenderer Rosette = null!, Rays = null!;
    public ParticleEmitter Confetti = null!;
    public Animator Animator = null!;

    /// <summary>The rank for which it was awarded, if it has been.</summary>
    public RECIPE_RANK_DEF? Rank { get; private set; }

    public void Show() => Rosette.Object.Active = true;

    public void Award(RECIPE_RANK_DEF rank, bool withFanfare)
    {
        if (Rank != null) return;
        Rank = rank;
        Animator.Play(withFanfare ? Flip : Swing);
        Confetti.Object.Active = withFanfare && rank < RECIPE_RANK_DEF.BAD;
        After(withFanfare ? EdgeOnSeconds : 0, () =>
        {
            Rosette.Sprite = ResultSprites.Rosette(rank);
            Rays.Object.Active = rank <= RECIPE_RANK_DEF.GOOD;
        });
    }
}
