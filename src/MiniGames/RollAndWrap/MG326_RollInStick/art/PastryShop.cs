/*
 * Places the props beside the game under one parent: a footed plate of horns on the right, and a
 * bowl of chocolate and a chocolate bar on the left.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG326;

/// <summary>What tells of the horns: chocolate, and a plate of those that are baked and filled.</summary>
static class PastryShop
{
    const int Horns = 45;
    const float StandHeight = 4.4f;

    public static void Build(SceneObject parent)
    {
        // Children shrink with the stand, so its height takes the same factor: 4.4 * 0.62 is about
        // 2.73. Change both 0.62s together.
        var stand = parent.AddChild("Cake stand", new(17.5f, StandHeight * 0.62f, -18.5f)).Scaled(0.62f);
        stand.Part("Foot", Materials.Enamel, static () => Ware.Foot(StandHeight));
        var dish = Dishes.ByNumber[Horns];
        dish.Ware.Build(stand, "Plate");
        dish.BuildFood(stand, "Horns").At(0, dish.Ware.Floor, 0);

        var bowl = Tools.Bowl.Build(parent, Mint).At(-16.5f, 0, -18).Scaled(0.55f);
        Liquid.In(bowl, Tools.Bowl, fill: 0.8f, Liquids.Chocolate);
        parent.Part("Bar", Materials.Wet, Pantry.ChocolateBar).At(-23.6f, 0, -14.5f).Turned(0, -24, 0).Scaled(0.8f);
    }
}
