namespace Kelu.MiniGames.MG096;

/// <summary>The dish that is seasoned: its topping comes in portions.</summary>
sealed class MG096_00 : Component
{
    const float PopSeconds = 0.35f, PowderHeight = 11;

    /// <summary>Each shows from a share of the seasoning on.</summary>
    public (SceneObject Model, float From)[] Portions = [];

    SceneObject? _powder;

    /// <summary>Powder comes down on all of the dish.</summary>
    public void Sprinkle(Color color)
    {
        if (_powder != null) _powder.Destroy();
        _powder = Object.AddChild("Powder", new(0, PowderHeight, 0)).AsMover();
        _powder.Add(Particles.Fall(ParticleSprites.Bead, color, size: 0.85f, count: 60, seconds: 0.6f, radius: 3.6f));
    }

    public void Season(float share)
    {
        Object.GetInTree<Jelly>()?.Slap(0.12f);
        foreach (var (portion, from) in Portions)
        {
            if (portion.Active || share < from) continue;
            portion.Active = true;
            Tween.ScaleTo(portion.Scaled(0.6f), Vector3.One, PopSeconds, Ease.OutBack);
        }
    }
}
