namespace Kelu.MiniGames.MG637;

/// <summary>Remembers where each cake is. Who slips takes the door beside it.</summary>
sealed class MG637_Player : MiniGamePlayer<MG637_TakeCake>
{
    const float SecondsToRemember = 0.35f;

    public override string Scene => MG637_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.Wanted != null);
            Think(SecondsToRemember);
            if (Game.Wanted is not { } door) continue;
            var cake = Slips() ? (MG637_INGRED)(((int)door.Cake + 1) % (int)MG637_INGRED.MAX) : door.Cake;
            Hand.Tap(Hand.PlaceOf(Game.Object.PointToWorld(Showcase.PlaceOf(cake)), Game.Object.Layer));
        }
    }
}
