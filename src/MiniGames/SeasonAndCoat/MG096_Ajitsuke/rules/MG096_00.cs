namespace Kelu.MiniGames.MG096;

/// <summary>The dish that is seasoned: its topping comes in portions.</summary>
sealed class MG096_00 : Component
{
    const float PopSeconds = 0.35f;

    /// <summary>Each shows from a share of the seasoning on.</summary>
    public (SceneObject Model, float From)[] Portions = [];

    SceneObject? _powder;

    /// <summary>Powder flies from the mouth of a bottle to the middle of the dish.</summary>
    public void Sprinkle(Color color, Vector3 mouth)
    {
        if (_powder != null) _powder.Destroy();
        _powder = Object.AddChild("Powder").AsMover();
        _powder.Position = mouth;
        _powder.Add(Particles.Spice(color, Object.Position - mouth));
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
