namespace Kelu.MiniGames.MG096;

/// <summary>The dish that is seasoned: its topping comes in portions.</summary>
sealed class MG096_00 : Component
{
    const float PopSeconds = 0.35f;

    /// <summary>A little longer than it wobbles.</summary>
    const float RestsAfter = 0.9f;

    /// <summary>Flakes for each right bottle.</summary>
    public SceneObject[] Portions = [];

    SceneObject? _powder;

    public bool IsSeasoned => Portions[^1].Active;

    /// <summary>Powder flies from the mouth of a bottle to the middle of the dish.</summary>
    public void Sprinkle(Color color, Vector3 mouth)
    {
        if (_powder != null) _powder.Destroy();
        _powder = Object.AddChild("Powder").AsMover();
        _powder.Position = mouth;
        _powder.Add(Particles.Spice(color, Object.Position - mouth));
    }

    /// <summary>The next portion lies on the dish.</summary>
    public void Season(Color color)
    {
        var food = Object.GetInTree<Jelly>()!;
        food.Slap(0.12f);
        food.Object.Moving = true;
        After(RestsAfter, () => food.Object.Moving = false);
        if (Portions.FirstOrDefault(portion => !portion.Active) is not { } next) return;
        next.Get<Renderer>()!.Material.Color = color;
        next.Active = true;
        Tween.ScaleTo(next.Scaled(0.6f), Vector3.One, PopSeconds, Ease.OutBack);
    }
}
