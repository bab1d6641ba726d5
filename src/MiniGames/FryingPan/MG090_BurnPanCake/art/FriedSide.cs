namespace Kelu.MiniGames.MG090;

/// <summary>One side of what is fried. It browns, and gets a crust where it has one.</summary>
sealed class FriedSide : Component
{
    const float ScorchSeconds = 0.4f;

    public Cooking Cooking = null!;

    /// <summary>How far the whole side browns with its crust.</summary>
    public float Browning = 1;

    /// <summary>Fades in.</summary>
    public MeshRenderer? Crust;

    /// <summary>Clear at first, and white when it has set.</summary>
    public MeshRenderer? EggWhite;

    /// <summary>From 0, raw, over 1, done, to more.</summary>
    public float Doneness
    {
        get;
        set
        {
            field = value;
            Cooking.Doneness = Math.Min(Browning * value, Cooking.Done);
            if (EggWhite != null) EggWhite.Material.Color = EggWhite.Material.Color.WithAlpha(0.62f + 0.6f * value);
            if (Crust == null) return;

            Crust.Object.Active = value > 0;
            Crust.Material.Color = Crust.SharedMaterial.Color.WithAlpha(Maths.Clamp01(1.2f * value - 0.2f));
        }
    }

    public void Scorch()
    {
        float before = Cooking.Doneness;
        if (Crust != null) Crust.Object.Active = false;
        Tween.Value(Object, before, Cooking.Burnt, ScorchSeconds, Ease.OutQuad, doneness => Cooking.Doneness = doneness);
    }
}
