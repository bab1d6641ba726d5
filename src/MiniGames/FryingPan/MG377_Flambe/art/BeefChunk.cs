namespace Kelu.MiniGames.MG377;

/// <summary>A chunk of beef: marbled as long as it is raw, and then seared all round.</summary>
sealed class BeefChunk : Component
{
    const float Thickness = 4.2f, Size = 0.8f, NearlyBurnt = 1.45f;

    /// <summary>It lies on one cut face and shows the other.</summary>
    static readonly Carving Marbled = Meats.Beef.Slice(Thickness);

    Cooking _raw = null!, _seared = null!;

    public const float Height = Thickness * Size;

    public static BeefChunk Build(SceneObject parent)
    {
        var raw = Marbled.Show(parent).At(0, -Height / 2, 0).Scaled(Size);
        var seared = parent.Part("Seared", Materials.Clay, () => Shape
            .Ball(2.9f, Thickness / 2, 3.6f, squareness: 5, segments: 20).Craggy(0.05f).Paint(Color.White)).Scaled(Size).Hidden();
        return parent.Add(new BeefChunk { _raw = Cooking.Of(raw), _seared = Cooking.OfMeat(seared) });
    }

    /// <summary>The side that is up while the other one fries gets darker and darker.</summary>
    /// <param name="share">From raw, 0, to nearly burnt, 1.</param>
    public void Brown(float share) => _raw.Doneness = NearlyBurnt * share;

    public void Sear(float doneness)
    {
        (_raw.Object.Active, _seared.Object.Active) = (false, true);
        _seared.Doneness = doneness;
    }
}
