namespace Kelu.MiniGames.MG059;

/// <summary>What runs out over the lip of the tipped bowl: a strand, with dust around it if it is dry.</summary>
sealed class PouredStream : Component
{
    SceneObject _lip = null!;
    LiquidStream? _strand;
    ParticleEmitter? _grains;

    public bool Runs
    {
        get;
        set
        {
            field = value;
            if (_strand != null) _strand.Flow = value ? 1 : 0;
            if (value) _grains?.Play();
            else _grains?.Stop();
        }
    }

    /// <param name="ground">The height at which it lands.</param>
    /// <param name="push">How fast it leaves.</param>
    public static PouredStream Build(SceneObject parent, SceneObject lip, Ingredient kind, float ground, Vector3 push)
    {
        var root = parent.AddChild("Poured");
        var stream = root.Add(new PouredStream { _lip = lip });
        if (!kind.IsCoarse)
        {
            stream._strand = LiquidStream.Build(root, kind.Liquid ?? new(kind.Color, kind.Color));
            (stream._strand.Push, stream._strand.Ground, stream._strand.Radius) = (push, ground, 1.6f);
        }

        if (kind.Liquid == null)
        {
            var (piece, size, count) = kind.IsCoarse ? (ParticleSprites.Crumb, 0.9f, 70) : (ParticleSprites.Puff, 2.6f, 24);
            stream._grains = Particles.Fall(piece, kind.GrainColor, size, count, seconds: 0.45f, radius: 1.3f);
            stream._grains.PlaysAtOnce = false;
            if (push != Vector3.Zero)
                (stream._grains.Direction, stream._grains.Speed) =
                    (push.Normalized, (0.8f * push.Length(), 1.1f * push.Length()));
            root.Add(stream._grains);
        }

        return stream;
    }

    // The last of it falls from where it left the bowl.
    protected override void OnUpdate()
    {
        if (Runs) Object.Position = _lip.Position;
    }
}
