namespace Kelu.MiniGames.MG146;

/// <summary>Streaks of wind that race around under the dough. The game makes them as wide as that.</summary>
static class Whirl
{
    const int Streaks = 5;
    const float Radius = 7.4f;

    public static SceneObject Build()
    {
        var root = new SceneObject("Wind").AsMover();
        root.Part("Streaks", Materials.Glow, () => Shape.Many(Streaks, i =>
            Streak(Radius * (1 + 0.16f * (i % 3)), 0.9f * (i % 2) - 2.4f).Turn(0, 360f * i / Streaks, 0)).Paint(Color.White))
            .WithoutShadow();
        root.Animate(Clip.Loop("Blow", 0.5f, Ease.Linear).TurnY("Streaks", 0, 360));
        return root;
    }

    static Shape Streak(float radius, float height) => Shape.Sweep(
        [.. Enumerable.Range(0, 7).Select(i => new Vector3(radius * Maths.Sin(9 * i), height, radius * Maths.Cos(9 * i)))],
        along => 0.22f * Maths.Sin(180 * along) + 0.02f, steps: 12, segments: 5);
}
