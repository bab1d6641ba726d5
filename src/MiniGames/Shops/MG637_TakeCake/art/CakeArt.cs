using static Kelu.Art.Garnish;
using static Kelu.Art.Preparations;

namespace Kelu.MiniGames.MG637;

/// <summary>The cakes, photographed: they are those that the player bakes, and one that only this shop has.</summary>
static class CakeArt
{
    /// <summary>So far above a place's middle a cake's is.</summary>
    public const float Rise = 2;

    static readonly Color Sponge = Chocolate.Lighter(0.16f);

    const float Width = 158, Height = 116, Pitch = 24;

    public static Sprite Icon => Photos.Of("CakeIcon", 84, 84, place => Build(place, MG637_INGRED.CHOCO), pitch: 40);

    public static Sprite Of(MG637_INGRED cake) => Photos.Of("Cake", Width, Height, place => Build(place, cake), cake, Pitch);

    static void Build(SceneObject place, MG637_INGRED cake)
    {
        if (cake == MG637_INGRED.CHOCO) place.Part("Cake", Materials.Wet, ChocolateCake);
        else Dishes.ByNumber[cake switch
        {
            MG637_INGRED.MACAROON => 10,
            MG637_INGRED.PUDDING => 55,
            MG637_INGRED.NOEL => 9,
            MG637_INGRED.CREPE => 13,
            _ => 8,
        }].Picture(place);
    }

    /// <summary>A heart of chocolate sponge and cherry cream, with cherries and rosettes on its glaze.</summary>
    static Shape ChocolateCake() =>
        Layers(Heart(6.4f), (Sponge, 1.7f), (CherryJam, 0.6f), (Sponge, 1.7f), (Chocolate, 1.1f))
            .Add(Shape.Many(7, static i => (i % 2 == 0 ? Swirl(Cream) : CupcakeTopping(0)).Scale(i % 2 == 0 ? 1.2f : 1.05f)
                .Move(5.4f * (i - 3) / 3, 4.9f, i is 0 or 6 ? -1.2f : i == 3 ? -0.6f : -3.6f)))
            .Add(CupcakeTopping(0).Scale(1.2f).Move(0, 4.9f, 2.4f));
}
