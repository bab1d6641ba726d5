/*
 * Plays the minigame with the on-screen hand. Play loops until the share of pieces that the stars
 * call for is done. Each pass either lets frames go by, while the game gives no advice, or passes
 * the current station and the food's place to Coat. Coat makes the gesture for that station's
 * task, then lifts the hand and waits two frames.
 */
using static Kelu.MiniGames.MG046.MG046_COMMAND_TYPE;

namespace Kelu.MiniGames.MG046;

/// <summary>Does at each station what it asks for. For fewer stars it coats less.</summary>
sealed class MG046_Player : MiniGamePlayer<MG046_IroiroMabusu>
{
    const float StirWidth = 70, RubReach = 100, RubsASecond = 2.6f, RollReach = 130;

    /// <summary>By stars, the share that must be done.</summary>
    static readonly float[] Shares = [0, 0.33f, 0.66f, 1];

    public override string Scene => MG046_Scene.Name;

    protected override void Play()
    {
        // With three pieces, one star gives a bound of 0.99, so one finished piece ends the loop;
        // two stars give 1.98, so two. With no stars it never starts.
        while (Game.Done < Shares[Stars] * Game.s_GameData.p_PlayMax)
        {
            if (Game.Advice is null) Hand.Frames();
            else Coat(Game.s_NowCommandObj, Hand.PlaceOf(Game.s_IngredObj.Position));
        }
    }

    void Coat(MG046_IroiroMabusu_Command station, Vector2 food)
    {
        Think(0.15f);
        if (Stars == 1 && Guide is { } guide)
        {
            Follow(guide);
            Hand.Frames(2);
            return;
        }

        switch (station.p_CommandType)
        {
            case ROLL:
                while (!station.s_CommandEndFlag) Hand.Circle(food, StirWidth, turns: -1, seconds: 0.7f);
                break;
            case MABUSU:
                // One trace swings a whole sine wave to both sides of the food and ends where it
                // began, so traces join without a jump.
                var reach = new Vector2(RubReach, 0);
                while (!station.s_CommandEndFlag)
                    Hand.Trace(share => food + reach * Maths.Sin(360 * share), 1 / RubsASecond);
                break;
            case KOROGASU:
                float way = station.s_IngredPos == eINGRED_POS.R ? -1 : 1;
                Hand.Swipe(food, food + new Vector2(way * RollReach, 0));
                break;
            default:
                if (station.NextPart is { } part) Hand.Tap(Hand.PlaceOf(part.Position));
                break;
        }

        Hand.Release();
        Hand.Frames(2);
    }
}
