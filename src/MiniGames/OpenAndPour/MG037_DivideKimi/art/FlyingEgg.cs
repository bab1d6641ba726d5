namespace Kelu.MiniGames.MG037;

/// <summary>An egg on its way from one half of the shell to the other, or past it.</summary>
sealed class FlyingEgg : Component
{
    const float YolkSize = 1.75f, Stretch = 0.25f;

    Routine _flight = null!;

    public bool HasArrived => _flight.IsDone;

    /// <summary>It stays where it arrives until it is destroyed.</summary>
    public static FlyingEgg Send(ShellHalf from, ShellHalf to, float separated, bool lands, float seconds)
    {
        from.GiveEgg();
        var egg = from.Object.Parent!.AddChild("Egg").AsMover();
        egg.Part("Yolk", Materials.Wet, () => Shape.Ball(YolkSize, YolkSize, YolkSize, segments: 28).Paint(Palette.Yolk))
            .NeverShaded();
        if (separated < 1)
        {
            // Only its far side is seen, so that it lies around the yolk and doesn't dull it.
            egg.Part("White", EggInShell.White, static () => Shape.Ball(2.7f, 2.9f, 2.7f, segments: 28).InsideOut())
                .WithoutShadow().Scaled(float.Lerp(1, 0.8f, separated));
        }
        var flying = egg.Add<FlyingEgg>();
        flying._flight = flying.StartRoutine(Fly(egg, PassPath.Between(from, to), lands, seconds));
        return flying;
    }

    static IEnumerator<Wait> Fly(SceneObject egg, (Vector3 Start, Vector3 End) way, bool lands, float seconds)
    {
        for (float share = 0; share < 1; share = Math.Min(share + Time.Delta / seconds, 1))
        {
            egg.LocalPosition = PassPath.PointAt(way, share, lands);
            float height = 1 + Stretch * Maths.Sin(360 * share);
            egg.LocalScale = ShellHalf.Size * new Vector3(1 / MathF.Sqrt(height)).WithY(height);
            yield return Wait.Frame;
        }
    }
}
