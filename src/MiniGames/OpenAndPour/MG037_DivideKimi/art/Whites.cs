namespace Kelu.MiniGames.MG037;

/// <summary>The egg white in the bowl.</summary>
sealed class Whites : Component
{
    const float FillOfADrop = 0.012f, FirstFill = 0.06f, FullAt = 0.45f;

    static readonly LiquidLook Look =
        new(Palette.Butter.Lighter(0.45f), Palette.EggCream) { Opacity = 0.8f, StreakShare = 0.3f, Gloss = 0.95f };

    Liquid _liquid = null!;
    float _goal;

    public static Whites Build(SceneObject bowl) => bowl.Add(new Whites { _liquid = Liquid.In(bowl, Tools.Bowl, fill: 0, Look) });

    public void Take(float size)
    {
        _goal = Math.Min(Math.Max(_goal, FirstFill) + FillOfADrop * size, FullAt);
        _liquid.Plop(0, 0);
    }

    protected override void OnUpdate() => _liquid.Fill = Maths.MoveTowards(_liquid.Fill, _goal, 0.3f * Time.Delta);
}
