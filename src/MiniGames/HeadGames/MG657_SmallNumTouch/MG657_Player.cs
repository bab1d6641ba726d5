namespace Kelu.MiniGames.MG657;

/// <summary>Looks for the smallest number among the coins that are left, the longer the more there are, and clicks it.</summary>
sealed class MG657_Player : MiniGamePlayer<MG657_SmallNumTouch>
{
    const float SecondsToLook = 0.22f, SecondsACoin = 0.04f;

    public override string Scene => MG657_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.Next != null);
            Think(SecondsToLook + SecondsACoin * Game.CoinsLeft);
            var coin = Slips() ? Game.Wrong ?? Game.Next : Game.Next;
            if (coin != null) Hand.Tap(Hand.PlaceOf(coin.Object.Position, coin.Object.Layer));
        }
    }
}
