using static Kelu.MiniGames.MG316.MG316_INGRED_TYPE;

namespace Kelu.MiniGames.MG316;

/// <summary>Gives each dish what it lacks, until it has served enough for its stars. After that it lets them pass.</summary>
sealed class MG316_Player : MiniGamePlayer<MG316_SauceGake>
{
    /// <summary>By stars, the dishes that it serves.</summary>
    static readonly int[] Goals = [3, 9, 16, MG316_SauceGake.CLEAR_MAX];

    public override string Scene => MG316_Scene.Name;

    protected override void Play()
    {
        while (IsForPoints || Game.Done < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.IsServing);
            var dish = Game.Front;
            Think(0.12f);
            bool slips = Slips();
            if (Game.IsServing && dish == Game.Front && dish.s_CommandType != MG316_COMMAND_TYPE.NONE)
                Hold(dish.CheckCommandOKPoint(L) != slips, dish.CheckCommandOKPoint(R) != slips);
            Hand.WaitUntil(() => !Game.IsServing || dish != Game.Front);
        }
    }

    void Hold(bool left, bool right)
    {
        if (left) Hand.Place(Hand.PlaceOf(Game.PlaceOf(L)), finger: 0);
        if (right) Hand.Place(Hand.PlaceOf(Game.PlaceOf(R)), finger: 1);
        Hand.Wait(0.15f);
        Hand.Release(0);
        Hand.Release(1);
    }
}
