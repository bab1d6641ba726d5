namespace Kelu.MiniGames.MG146;

/// <summary>
/// Dough that lies on a hand: a thick round at first, later a wide thin sheet with a swollen rim. Its edge hangs down in folds,
/// and rises as it spins. Its measures are those of its parent, which is scaled.
/// </summary>
sealed class StretchedDough : Component
{
    const int Around = 60;

    /// <summary>So far from the middle it lies on the hand.</summary>
    const float Held = 9;

    /// <summary>From the hand to the edge, at first and at last.</summary>
    const float c_fInitLength_Grandson = 20, c_fMaxLength_Grandson = 60, m_fLenRootToChildren = 4;

    const float c_fMaxRot = -35, c_fMaxRot_Random = 6;
    const int Flaps = 12;

    /// <summary>A unit of height is so many units of width.</summary>
    const float Flatness = 0.5f;

    /// <summary>From the middle of the underside around the edge to the middle of the top, in shares of the radius.</summary>
    static readonly float[] Rings =
        [0, 0.4f, 0.75f, 0.93f, 1, 0.985f, 0.96f, 0.93f, 0.9f, 0.87f, 0.84f, 0.8f, 0.7f, 0.55f, 0.4f, 0.25f, 0.12f, 0];

    const int FirstUpperRing = 4;

    /// <summary>Warmer than other dough, as it is seen before a wall and not on a table.</summary>
    static readonly Color Golden = Color.Lerp(Palette.Dough, Palette.Butter, 0.35f);

    /// <summary>By vertex around the edge, how far it hangs at rest, in degrees.</summary>
    readonly float[] _droops = new float[Around + 1];

    MeshRenderer _renderer = null!;
    bool _isStale = true;

    /// <summary>From 0 to 1.</summary>
    public float Spread
    {
        get;
        set => (field, _isStale) = (value, _isStale || field != value);
    }

    /// <summary>How far the edge hangs: 1 at rest, 0 in a fast spin.</summary>
    public float Droop
    {
        get;
        set => (field, _isStale) = (value, _isStale || field != value);
    }

    public static StretchedDough Build(SceneObject parent)
    {
        // One pattern covers the sheet, so that its spin can be seen.
        var material = Materials.Mottled(Golden.Lighter(0.17f), 0.45f, frequency: 0.035f, gloss: 0.18f).Tinted(Golden);
        var model = parent.Part("Dough", material, static () =>
            Shape.Surface(Around, Rings.Length - 1, (u, v) => Rotations.Euler(0, 360 * u, 0) * new Vector3(0, v, 1)));
        return model.WithoutShadow().Add(new StretchedDough { _renderer = model.Get<MeshRenderer>()! });
    }

    /// <summary>How much of its underside is seen, from 0 to 1. It would be dark without more light.</summary>
    public float SeenFromBelow { set => _renderer.Material.Glow = 0.92f * value; }

    protected override void OnCreated()
    {
        var flaps = new float[Flaps];
        for (int i = 0; i < Flaps; i++)
        {
            // Some flaps are folds that stand up from between the others.
            flaps[i] = c_fMaxRot + Chance.Range(0, c_fMaxRot_Random);
            if (Chance.Range(0f, 1) >= 0.5f) flaps[i] *= 0.35f;
        }

        for (int i = 0; i <= Around; i++)
        {
            float place = (float)i / Around * Flaps;
            int flap = (int)place;
            _droops[i] = float.Lerp(flaps[flap % Flaps], flaps[(flap + 1) % Flaps], Maths.SmoothStep(0, 1, place % 1));
        }
    }

    protected override void OnLateUpdate()
    {
        if (!_isStale) return;

        _isStale = false;
        Show();
    }

    void Show()
    {
        float radius = m_fLenRootToChildren + float.Lerp(c_fInitLength_Grandson, c_fMaxLength_Grandson, Spread);
        float first = m_fLenRootToChildren + c_fInitLength_Grandson;
        float thickness = 8.5f * first * first / (radius * radius), rim = 4.6f * Maths.SmoothStep(0, 0.35f, Spread);
        var mesh = _renderer.EditMesh();
        for (int i = 0; i < mesh.Positions.Length; i++)
        {
            var (ring, spoke) = Math.DivRem(i, Around + 1);
            float share = Rings[ring], angle = 360f * spoke / Around;
            float edge = radius * (1 + 0.025f * Maths.Sin(3 * angle) + 0.02f * Maths.Sin(5 * angle + 40));
            var (reach, drop) = Hung(share * edge, edge, Droop * _droops[spoke]);
            float sheet = thickness * MathF.Sqrt(1 - share * share * share);
            float top = ring < FirstUpperRing ? 0 : Math.Max(sheet, rim * Swell(share));
            mesh.Positions[i] = new(reach * Maths.Cos(angle), Flatness * (drop + top), reach * Maths.Sin(angle));
            mesh.Colors[i] = Color.White.Darker(ring < FirstUpperRing ? 0.14f : 0.2f * Spread * Groove(share));
        }

        mesh.Apply(smoothNormals: true);
    }

    /// <summary>The round edge, as high as it is wide.</summary>
    static float Swell(float share)
    {
        float across = (share - 0.92f) / 0.08f;
        return MathF.Sqrt(Math.Max(1 - across * across, 0));
    }

    /// <summary>1 where the rim begins, which would else hardly show on pale dough.</summary>
    static float Groove(float share) => Maths.SmoothStep(0.62f, 0.82f, share) * (1 - Maths.SmoothStep(0.84f, 0.9f, share));

    /// <summary>Beyond the hand the dough bends down further and further.</summary>
    static (float Reach, float Drop) Hung(float way, float edge, float degrees)
    {
        if (way <= Held) return (way, 0);

        float free = way - Held, bend = degrees * MathF.Sqrt(free / (edge - Held));
        return (Held + free * Maths.Cos(bend), free * Maths.Sin(0.7f * bend));
    }
}
