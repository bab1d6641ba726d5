namespace Kelu.MiniGames.MG045;

/// <summary>As much as a spatula lifts: it rises at the near side of the bowl, turns over and sinks in at the far side.</summary>
sealed class FoldedDollop : Component
{
    const float Height = 5, Near = 4.6f, Far = -3.4f;

    float _surface;

    public static FoldedDollop Build(SceneObject parent)
    {
        var model = parent.Part("Dollop", Materials.Wet, () => Shape.Ball(4.4f, 1.2f, 2.8f, segments: 28).Wobble(0.06f))
            .AsMover().Hidden();
        return model.Add<FoldedDollop>();
    }

    public void Begin(float surface, Color color)
    {
        _surface = surface;
        Object.Get<MeshRenderer>()!.Material.Color = Color.Lerp(color, Color.White, 0.12f);
        Object.Active = true;
        Fly(0);
    }

    public void Fly(float share)
    {
        float size = Maths.SmoothStep(0, 0.3f, share), flat = Maths.SmoothStep(0.75f, 1, share);
        Object.At(0, _surface - 0.8f + Height * Maths.Sin(180 * share), float.Lerp(Near, Far, share)).Turned(-200 * share, 0, 0);
        Object.LocalScale = new Vector3(size * (1 + 0.3f * flat), size * (1 - 0.8f * flat), size * (1 + 0.3f * flat));
    }

    public void Land() => Object.Active = false;
}
