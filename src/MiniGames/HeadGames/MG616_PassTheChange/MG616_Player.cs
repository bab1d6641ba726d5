namespace Kelu.MiniGames.MG616;

/// <summary>Reckons, and gives the largest coins first. Who slips takes the next smaller coin, or a larger one.</summary>
sealed class MG616_Player : MiniGamePlayer<MG616_PassTheChange>
{
    const float SecondsToReckon = 0.5f, SecondsACoin = 0.1f, DragSeconds = 0.22f;

    public override string Scene => MG616_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.IsChoosing);
            Think(Game.HasBegun ? SecondsACoin : SecondsToReckon);
            if (!Game.IsChoosing) continue;
            var coin = MG616_PassTheChange_Tbl.LargestFor(Game.Rest);
            if (Slips()) coin = coin == MG616_COIN.ONE ? MG616_COIN.TEN : coin - 1;
            Hand.Swipe(Hand.PlaceOf(Game.RoomOf(coin).Object), Hand.PlaceOf(Game.Paw), DragSeconds);
            Hand.Frames(2);
        }
    }
}
