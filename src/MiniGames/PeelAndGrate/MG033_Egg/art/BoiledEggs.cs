namespace Kelu.MiniGames.MG033;

/// <summary>Boiled eggs whose shells break into nine pieces on the player's side.</summary>
static class BoiledEggs
{
    public static readonly Color[] Colors = [Palette.EggBrown, Color.Lerp(Palette.EggCream, Palette.EggBrown, 0.35f)];

    const float Size = 2.3f;

    /// <summary>The last is the back, which is never seen.</summary>
    static readonly EggShell Shell = new(
        Towards(0, 0.86f), Towards(-0.62f, 0.42f), Towards(0.08f, 0.3f), Towards(0.7f, 0.36f), Towards(-0.78f, -0.22f),
        Towards(-0.1f, -0.28f), Towards(0.66f, -0.3f), Towards(-0.45f, -0.78f), Towards(0.35f, -0.82f), -Vector3.UnitZ);

    /// <summary>By crack, the pieces that meet where it starts.</summary>
    static readonly int[][] Cracks =
        [[0, 1, 2], [0, 2, 3], [1, 2, 5], [2, 5, 6], [2, 3, 6], [5, 6, 8], [5, 7, 8], [4, 5, 7], [1, 4, 5]];

    public static SceneObject Build(Color color)
    {
        var root = new SceneObject("Egg").AsMover();
        var egg = root.AddChild("Parts").Scaled(Size);
        egg.Part("White", Materials.Wet, () => White());
        root.Add(new SphereCollider { Radius = 2.3f * Size, IsTrigger = true });
        int pieces = Shell.Middles.Length - 1;
        return root.Add(new MG033_00
        {
            Kara = [.. Enumerable.Range(0, pieces).Select(i =>
                Shell.Build(egg, i, color).Add(new MeshCollider()).Object)],
            Lo = [.. Enumerable.Range(0, pieces).Select(i => egg.AddChild("Place", EggShell.PointAt(Shell.Middles[i])))],
            pos =
            [
                .. Cracks.Select((_, i) => egg.Part("Crack", Materials.Clay, Look(i, 0.1f, 0)).WithoutShadow().Hidden()
                    .Get<MeshRenderer>()!),
            ],
            LookOf = Look,
        }).Object.NeverShaded();
    }

    /// <summary>They lie side by side, and wait hidden.</summary>
    public static SceneObject[] Peeled(SceneObject plate, int count) => [.. Enumerable.Range(0, count).Select(i => plate
        .Part("Peeled", Materials.Wet, White).At(5.2f * (i - 1), 3, i == 1 ? 2.2f : -1.5f).Turned(90, 90 + 55 * (i - 1), 0)
        .Scaled(1.3f).Hidden())];

    static Shape White() => Shape.Ball(1, 1, 1, segments: 56).Deform(way => EggShell.PointAt(way, 1))
        .Paint(Color.Lerp(Palette.Enamel, Palette.EggCream, 0.7f));

    static Mesh Look(int crack, float share, int missing) => Meshes.Of((crack, share, missing), key =>
        Shell.Crack(Cracks[key.crack], key.share, last: Shell.Middles.Length - 1, key.missing));

    static Vector3 Towards(float x, float y) => new(x, y, MathF.Sqrt(1 - x * x - y * y));
}
