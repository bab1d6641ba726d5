namespace Kelu.MiniGames.MG202;

/// <summary>
/// Remembers the order and drags the pieces up. It takes on as many trays as it is to get stars; for fewer than three it waits
/// for the hint at the first piece of each.
/// </summary>
sealed class MG202_Player : MiniGamePlayer<MG202_TearLeaf>
{
    const float PullLength = 130, PullSeconds = 0.2f;

    public override string Scene => MG202_Scene.Name;

    protected override void Play()
    {
        while (Game.m_scrFood.m_iFoodNo < Stars)
        {
            Hand.WaitUntil(() => Game.m_scrFood.m_scrHave.IsWaitingForTouch);
            var tray = Game.m_scrFood.m_scrHave;
            if (Stars < 3 && tray.Torn == 0)
            {
                Hand.WaitUntil(() => Guide != null);
                Follow(Guide!);
                continue;
            }

            Think(0.15f);
            var place = Hand.PlaceOf(tray.OBJ_LOCATER[tray.Get_Number(tray.Torn + 1)]);
            Hand.Swipe(place, place + new Vector2(0, PullLength), PullSeconds);
            Hand.Frames(2);
        }
    }
}
