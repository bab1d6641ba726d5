namespace Kelu.MiniGames.MG107;

/// <summary>The parts of a macaron, by kind: the shell that waits for jam, the jam, and the shell that closes it.</summary>
static class JamMacaron
{
    /// <summary>The animations of the jam: it spreads as it is poured, and once it is covered, out to the rim.</summary>
    public const string Pour = "Pour", Press = "Press";

    public const float Size = 1.5f, PourSeconds = 0.75f;

    /// <summary>How high the jam is above the place of a macaron.</summary>
    public const float JamHeight = Ground + Size * FilledMacaron.JamAt;

    /// <summary>What the shell lies on is so high.</summary>
    const float Ground = 0.6f;

    /// <summary>The jam keeps the shells so much further apart than in other macarons, so that it shows.</summary>
    const float Thick = 0.35f;

    /// <summary>When the jam arrives.</summary>
    const float Falling = 0.43f;

    public static SceneObject Shell(int kind)
    {
        var root = new SceneObject("Macaron").AsMover();
        root.Part("Shell", Materials.Vegetable, Meshes.Of(("lower macaron", kind), static it => MarkedShell(it.kind)))
            .At(0, Ground, 0).Scaled(Size);
        return root;
    }

    public static SceneObject Jam(int kind)
    {
        var root = new SceneObject("Jam").AsMover();
        root.Part("Drop", Materials.Wet, Meshes.Of(("macaron jam", kind), static it => JamPool(it.kind)))
            .At(0, Ground + Size * (FilledMacaron.JamAt - 0.05f), 0).Scaled(Size).AsMover();
        root.Part("Layer", Materials.Wet, Meshes.Of(("macaron jam, pressed", kind), static it => JamLayer(it.kind)))
            .At(0, Ground + Size * (FilledMacaron.JamAt - 0.1f), 0).Scaled(Size).Hidden().AsMover();
        root.Animate(
            Clip.Once(Pour, PourSeconds).Show("Drop", false, (Falling, true), (PourSeconds, true)).Computed(static (pose, time) =>
            {
                float share = Maths.InverseLerp(Falling, PourSeconds, time), width = MathF.Sqrt(share);
                pose.Scale("Drop", new(0.2f + 0.8f * width, 0.5f * (1 + share + Maths.Sin(180 * share)), 0.2f + 0.8f * width));
            }),
            Clip.Once(Press, 0.2f).Show("Drop", false).Show("Layer", true).Computed(static (pose, time) =>
            {
                float width = 0.8f + 0.2f * Ease.OutBack.At(time / 0.2f);
                pose.Scale("Layer", new(width, 1, width));
            }));
        return root;
    }

    public static SceneObject Lid(int kind)
    {
        var root = new SceneObject("Lid").AsMover();
        root.Part("Shell", Materials.Vegetable, Meshes.Of(("upper macaron", kind), static it => FilledMacaron.Upper(it.kind)))
            .At(0, Ground + Size * (FilledMacaron.LidAt + Thick), 0).Scaled(Size);
        return root;
    }

    /// <summary>It runs into the form of the mark.</summary>
    static Shape JamPool(int kind) => FilledMacaron.Mark(kind, FilledMacaron.JamColors[kind]).Scale(1.75f, 2.6f, 1.75f)
        .Add(FilledMacaron.Jam(kind).Scale(0.55f, 0.85f, 0.55f));

    static Shape JamLayer(int kind) => FilledMacaron.Jam(kind).Scale(1.24f, 1.25f, 1.24f);

    /// <summary>The mark is on its flat side.</summary>
    static Shape MarkedShell(int kind) => FilledMacaron.Lower(kind).Add(FilledMacaron.Mark(kind, FilledMacaron.JamColors[kind])
        .Scale(1.15f, 0.6f, 1.15f).Move(0, FilledMacaron.JamAt - 0.03f, 0));
}
