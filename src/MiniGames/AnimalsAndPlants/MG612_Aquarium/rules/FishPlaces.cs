namespace Kelu.MiniGames.MG612;

/// <summary>The three depths, then the places in a school: the first three of them make a small one.</summary>
enum SET_POS { UP, MID, DOWN, NIMO_1, NIMO_4 = 6, SP_MAX = 11 }

/// <param name="posY">Downwards, in the tank's units.</param>
/// <param name="Size">In a school, how far it swims behind the first.</param>
readonly record struct FISH_FOOD_SET_POINT_TBL(int Score, float posY, float Size)
{
    public static readonly FISH_FOOD_SET_POINT_TBL[] FishFoodPointDataTbl =
    [
        new(400, -53, 0.75f), new(800, 2, 1), new(1600, 42, 1.5f),
        new(3000, 24, 0), new(3000, -23, 0), new(3000, 2, 30), new(3000, 42, 30), new(3000, -53, 30),
        new(3000, 24, 65), new(3000, -23, 65), new(3000, 2, 95),
    ];
}
