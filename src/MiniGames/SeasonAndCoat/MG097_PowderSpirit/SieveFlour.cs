namespace Kelu.MiniGames.MG097;

/// <summary>The flour in the sieve: it hops when that is shaken, and sinks until the wire shows.</summary>
sealed class SieveFlour : Component
{
    const float Radius = 7.3f, Flatness = 0.78f, AddedRadius = 5.6f;

    Jelly _pile = null!;
    PowderHeap? _added;

    public float Share
    {
        set
        {
            float width = MathF.Sqrt(MathF.Min(2.5f * value, 1));
            Object.Active = value > 0;
            Object.LocalScale = new(width, value, width);
        }
    }

    public static SieveFlour Build(SceneObject sieve, MG097_Flour flour)
    {
        var root = sieve.AddChild("Flour", new(0, 0.1f, 0)).AsMover();
        var pile = root.AddChild("Pile").AsMover();
        var flat = pile.AddChild("Flat").Scaled(1, Flatness, 1);
        PowderHeap? added = null;
        if (flour.Second is { } second)
        {
            added = PowderHeap.Build(flat, second, AddedRadius, amount: 0, flour.Specks, isStrewn: false);
            added.Object.At(1.2f, 2.2f, 0.8f);
        }
        PowderHeap.Build(flat, flour.First, Radius, specks: added == null ? flour.Specks : null, isStrewn: false);

        // The sieve's shadow is there already.
        flat.WithoutShadow();
        return root.Add(new SieveFlour { _pile = pile.Add<Jelly>(), _added = added });
    }

    public void Hop() => _pile.Slap(-0.2f);

    public void TakeMore()
    {
        if (_added is not { } added) return;
        Tween.Value(Object, 0, 1, 0.5f, Ease.OutBack, amount => added.Amount = amount);
        Hop();
    }
}
