namespace Kelu.MiniGames.MG142;

/// <summary>The foil over a bottle's mouth: a cut grows around it, and then it comes off.</summary>
sealed class Foil : Component
{
    const int Parts = 24;

    SceneObject _cap = null!;
    SceneObject[] _cuts = [];

    /// <summary>The share of the way around that is cut.</summary>
    public float Cut
    {
        set
        {
            for (int i = 0; i < _cuts.Length; i++) _cuts[i].Active = i < value * _cuts.Length;
        }
    }

    public static void Build(SceneObject root, Color color)
    {
        var cap = root.AddChild("Cap").AsMover();
        cap.Part("Foil", Materials.Steel, Meshes.Of(color, key => Shape.Lathe(36, (1.12f, -1.9f, 0, key), (1.18f, -1.9f, 0.05f),
            (1.16f, -1.05f, 0.1f), (1.38f, -0.9f, 0.12f), (1.38f, 0.08f, 0.1f), (0, 0.1f))));
        cap.Part("Emblem", Materials.Steel, Meshes.Of(color, key =>
            Shape.Extrude(Outline.Star(5, 0.85f, 0.42f, 0.1f), 0.12f).Paint(key.Lighter(0.4f)))).At(0, 0.1f, 0);
        var cuts = Enumerable.Range(0, Parts).Select(i => root
            .Part("Cut", Materials.Clay, () => Shape.Box(0.34f, 0.13f, 0.1f, 0.03f).Paint(Palette.Text).Move(0, -1.9f, 1.18f))
            .Turned(0, 360f * i / Parts, 0).Hidden());
        root.Add(new Foil { _cap = cap, _cuts = [.. cuts] });
    }

    /// <summary>It winds itself off, tips over and drops beside the bottle.</summary>
    public void Peel(float share)
    {
        Cut = 0;
        float away = MathF.Max(share - 0.4f, 0) / 0.6f;
        _cap.LocalAngles = new(0, 540 * share, -70 * away);
        _cap.LocalPosition = new(5 * away, 3.2f * MathF.Sin(MathF.PI * MathF.Min(0.8f * share, 1)) - 9 * away * away, 0);
        _cap.LocalScale = new Vector3(1 + 0.25f * MathF.Sin(3 * MathF.PI * share)).WithY(1 - 0.2f * share);
    }
}
