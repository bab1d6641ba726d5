using static Kelu.Game.eEFF_POWDER_COLOR;
using static Kelu.Game.eEFF_SMOKE_APP_COLOR;

namespace Kelu.MiniGames.MG097;

/// <summary>What one variant sifts.</summary>
/// <param name="First">The colour of what lies in the sieve at first.</param>
/// <param name="p_CommandKona">What falls at each click.</param>
sealed record MG097_Flour(Color First, eEFF_POWDER_COLOR p_CommandKona, eEFF_SMOKE_APP_COLOR p_SmokeColor) : IShared
{
    static readonly Color Almond = Color.Hex(0xF3D6A0), AlmondSkin = Color.Hex(0xD29A6A);

    public static readonly MG097_Flour[] All =
    [
        new(Color.Hex(0xFFF9EC), HAKURIKIKO, _DEF),
        new(Color.White, HAKURIKIKO, _DEF) { Bag = FlourBag.Cake },
        new(Palette.Buckwheat, BEIGE, _BEIGE) { Specks = Color.Hex(0x9A7460), Bag = FlourBag.Buckwheat },
        new(Color.White, HAKURIKIKO, _DEF)
        {
            p_StartAnimKona = [BEIGE], Second = Almond, Specks = AlmondSkin, Sifted = Color.Lerp(Color.White, Almond, 0.45f),
            Bag = FlourBag.Almond,
        },
    ];

    /// <summary>What is poured into the sieve before play.</summary>
    public eEFF_POWDER_COLOR[] p_StartAnimKona { get; init; } = [];

    /// <summary>What that looks like in the sieve.</summary>
    public Color? Second { get; init; }

    public Color? Specks { get; init; }

    /// <summary>The bag that it came in.</summary>
    public FlourBag Bag { get; init; } = FlourBag.Wheat;

    /// <summary>What lies in the bowl.</summary>
    public Color Sifted { get; init; } = First;
}
