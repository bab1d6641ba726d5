using static Kelu.MiniGames.MG311.MG311_CornDog;

namespace Kelu.MiniGames.MG311;

/// <summary>Lifts the basket when the gauge is in the best zone, a little early, or not at all.</summary>
sealed class MG311_Player : MiniGamePlayer<MG311_CornDog>
{
    public override string Scene => MG311_Scene.Name;

    /// <summary>A basket that was lowered is done or burnt before the time runs out.</summary>
    public override bool CanEarn(int stars, int variant) => stars != 1;

    protected override void Play()
    {
        FollowArrow();
        if (Stars == 0) return;

        int goal = Stars == 3 ? METER_CLEAR_START_CNT + 15 : METER_YELLOW_START_CNT + 60;
        Hand.WaitUntil(() => Game.s_MoveFlag == MOVE_CORN_DOG.CORN_DOG_STOP_COMMAND && Game.s_MeterCnt >= goal);
        FollowArrow();
    }

    void FollowArrow()
    {
        Hand.WaitUntil(() => Guide != null);
        Follow(Guide!);
    }
}
