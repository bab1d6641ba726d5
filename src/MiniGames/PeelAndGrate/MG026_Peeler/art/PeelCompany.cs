/*
 * Sets out the props around the game once, while the scene is built. Build chooses by variant what
 * lies cut on the board and what waits whole beside it. The helpers below join several pieces into
 * one Shape, so that a group becomes a single part with one material.
 */
namespace Kelu.MiniGames.MG026;

/// <summary>What lies on the table around the food: more of the same, and on a board some that is peeled and cut.</summary>
static class PeelCompany
{
    static readonly Vector3 BoardPlace = new(-14.5f, 0.5f, -8.5f), WaitingPlace = new(14.5f, 0.5f, -7.5f);

    static readonly Food Kiwi = Foods.Kiwi with { Skin = PeelFoods.KiwiColor };

    public static void Build(SceneObject root, int variant)
    {
        var board = root.AddChild("Ready", BoardPlace).Turned(0, 14, 0);
        Tools.Board.Build(board).Scaled(0.42f, 0.7f, 0.5f);
        var ready = board.AddChild("Cut", new(0, 0.8f, 0));
        var waiting = root.AddChild("Waiting", WaitingPlace);
        switch ((eMG026_MG_NO)variant)
        {
            case eMG026_MG_NO.KIWI:
                ready.Part("Kiwi", Materials.Wet, static () => HalfAndSlices(Kiwi));
                waiting.Part("Kiwis", SkinPictures.Fuzz, static () => Three(Kiwi));
                break;
            case eMG026_MG_NO.POTA_CARRO:
                ready.Part("Carrot", Materials.Wet, static () => HalfAndSlices(Foods.Carrot with { Length = 9, Radius = 2.4f }));
                waiting.Part("Potato", SkinPictures.Eyes, static () => Lying(Potato, -3.5f, 4, 30));
                waiting.Part("Carrots", Materials.Vegetable, static () =>
                    Lying(Foods.Carrot, 1, -3.5f, 70).Add(Lying(Foods.Carrot, 2, 0.5f, 95)));
                break;
            // Takes each number that is not named above, so an unknown variant shows potatoes.
            default:
                ready.Part("Potato", Materials.Wet, static () => HalfAndSlices(Foods.PeeledPotato));
                waiting.Part("Potatoes", SkinPictures.Eyes, static () => Three(Potato));
                break;
        }
    }

    static Food Potato => Foods.Potato with { Skin = PeelFoods.PotatoColor };

    /// <summary>
    /// The four slices lie to the left of the half, at x -0.3, -2.2, -4.1 and -6.0.
    /// </summary>
    static Shape HalfAndSlices(Food food) => food.Piece(0, 0.5f).Turn(70, 0, 0).Turn(0, 25, 0)
        .Move(3.8f, 0.85f * food.Radius, -0.5f)
        .Add(Shape.Many(4, i => food.Slice(0.7f).Turn(24, 0, 0).Move(-0.3f - 1.9f * i, 1.3f, 0.3f * i)));

    /// <summary>
    /// They lie at x -3.8, 0 and 3.8, the middle one at z -3.6 and the others at 1.5.
    /// </summary>
    static Shape Three(Food food) => Shape.Many(3, i => Lying(food, 3.8f * (i - 1), i == 1 ? -3.6f : 1.5f, 50 * i));

    /// <summary>
    /// Tipped over first and turned second: the other way round, the turn would only spin the food
    /// about its own long axis.
    /// </summary>
    static Shape Lying(Food food, float x, float z, float turn) =>
        Detail.Coarse(food.Whole).Turn(90, 0, 0).Turn(0, turn, 0).Move(x, 0.9f * food.Radius, z);
}
