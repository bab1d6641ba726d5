using static Kelu.MiniGames.MG005.MG005_MOVE;

namespace Kelu.MiniGames.MG005;

/// <summary>
/// Pours everything in and stirs steadily, a little slower than what makes the bowl wobble. For fewer stars it stops early.
/// </summary>
sealed class MG005_Player : MiniGamePlayer<MG005_Roll>
{
    const float DegreesASecond = 430, Radius = 110;

    /// <summary>By stars, after how many strokes it stops.</summary>
    static readonly int[] Goals = [4, 20, 36, int.MaxValue];

    public override string Scene => MG005_Scene.Name;

    protected override void Play()
    {
        while (Game.Step < ITEM_IN)
        {
            Hand.WaitUntil(() => Game.Step is IN_INGRED_INPUT_WAIT or >= ITEM_IN);
            if (Game.Step != IN_INGRED_INPUT_WAIT) break;

            Think(0.2f);
            Follow(Guide!);
        }

        Hand.WaitUntil(() => Game.Step == COMMAND);
        var middle = Hand.PlaceOf(Game.p_Bowl.Position);
        var arm = new Vector2(Radius, 0);
        for (float turned = 0; Game.Done < Goals[Stars]; turned += DegreesASecond * Time.Delta)
            Hand.Press(middle + arm.Rotated(-turned));
        Hand.Release();
    }
}
