namespace Kelu.MiniGames.MG015;

/// <summary>Flicks leaf after leaf to its side. For fewer stars it stops early; for one it copies the guide.</summary>
sealed class MG015_Player : MiniGamePlayer<MG015_TakeLettuce>
{
    const float Length = 260, Seconds = 0.12f, Pause = 0.15f;

    public override string Scene => MG015_Scene.Name;

    protected override void Play()
    {
        var food = Game.m_scrFood;
        while (food.m_iLeavesNo < Goal(food.OBJ_LEAVES.Length))
        {
            if (!food.IsAwaitingFlick) Hand.Frames();
            else if (Stars == 1 && Guide is { } guide) Follow(guide);
            else
            {
                var from = Hand.PlaceOf(food.Target.Position);
                Hand.Swipe(from, from + new Vector2(food.IsLeft ? -Length : Length, 0), Seconds);
                Hand.Wait(Pause);
            }
        }
    }

    int Goal(int leaves) => leaves * Stars / 3;
}
