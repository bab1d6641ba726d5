namespace Kelu.MiniGames.MG026;

/// <summary>
/// A strip of skin. While it is <see cref="Off"/> in part, that part is rolled up above the blade; from
/// <see cref="FallsFrom"/> on the rest comes along, and the curl drops.
/// </summary>
sealed class PeelStrip : Component
{
    public static readonly Animated<float> Peeling =
        Animated.Of<PeelStrip, float>(strip => strip.Off, (strip, value) => strip.Off = value);

    public const float FallsFrom = 0.8f;

    /// <summary>The share of the last part in which the rest comes off.</summary>
    const float LastPull = 0.3f;
    const float Thickness = 0.17f;

    // The curl is a loose spiral that wanders to the side.
    const float Core = 0.9f, Spacing = 0.5f, Drift = 0.3f;

    [NotCopied]
    float _shown;

    PeelPiece _piece = null!;
    MeshRenderer _renderer = null!;

    public float Off { get; set; }

    public static SceneObject Build(SceneObject food, string name, Material material, PeelPiece piece)
    {
        var strip = food.AddChild(name).AsMover();
        var renderer = strip.Part("Skin", material, piece.ToMesh()).Get<MeshRenderer>()!;
        strip.Add(new PeelStrip { _piece = piece, _renderer = renderer });
        return strip.Animate(Clip.Once("Peel", 7, Ease.Linear).Set("", Peeling, 0, 1)).Object;
    }

    protected override void OnLateUpdate()
    {
        if (Off == _shown) return;

        _shown = Off;
        float last = Maths.InverseLerp(FallsFrom, 1, Off);
        float front = float.Lerp(_piece.FrontAt(Math.Min(Off, FallsFrom)), _piece.End, Math.Min(last / LastPull, 1));
        Roll(front);
        float fall = Maths.InverseLerp(LastPull, 1, last);
        var way = new Vector3(-9 * fall, 3 * fall - 17 * fall * fall, 5 * fall);
        Object.LocalPosition = Object.Parent!.DirectionFromWorld(way);
    }

    void Roll(float front)
    {
        var mesh = _renderer.EditMesh();
        var edge = _piece.FrameAt(front);
        float outer = RadiusOf(front - _piece.Start);
        for (int i = 0; i < mesh.VertexCount; i++)
        {
            var (distance, angle, isOuter) = _piece[i];
            float height = isOuter ? Thickness : 0;
            float sign = isOuter ? 1 : -1;
            if (distance >= front)
            {
                var here = _piece.FrameAt(distance, angle);
                mesh.Positions[i] = here.Place + here.Out * height;
                mesh.Normals[i] = sign * here.Out;
                continue;
            }

            float inner = RadiusOf(distance - _piece.Start);
            float turn = MathF.Tau / Spacing * (outer - inner);
            var (sin, cos) = MathF.SinCos(turn);
            float loose = front - distance;
            var (aside, sag) = _piece.Across(distance, angle);
            mesh.Positions[i] = edge.Place - edge.Down * ((inner - height) * sin) + edge.Out * (outer - (inner - height) * cos)
                + edge.Side * (aside + Drift * turn / MathF.Tau) - edge.Out * (sag * MathF.Exp(-2 * loose));
            mesh.Normals[i] = sign * (edge.Down * sin + edge.Out * cos);
        }

        mesh.Apply();
    }

    /// <summary>Of a curl that holds so much of the strip.</summary>
    static float RadiusOf(float length) => MathF.Sqrt(Core * Core + Spacing * length / MathF.PI);
}
