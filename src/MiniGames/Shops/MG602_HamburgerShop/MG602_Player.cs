namespace Kelu.MiniGames.MG602;

/// <summary>Reads the order, drags its foods into their holes as they come, and serves.</summary>
sealed class MG602_Player : MiniGamePlayer<MG602_HamburgerShop>
{
    const float SecondsToRead = 0.15f, SecondsAFood = 0.15f, DragSeconds = 0.25f, SecondsToServe = 0.3f;

    public override string Scene => MG602_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.ShowsOrder || Game.IsChoosing);
            if (Game.ShowsOrder)
            {
                Think(SecondsToRead + SecondsAFood * Game.Order.Length);
                Hand.Tap(Screen.Middle);
            }
            else if (Game.MissingHoles.Any()) BringNext();
            else
            {
                Hand.Tap(Hand.PlaceOf(Game.ServeButton.Position, Game.ServeButton.Layer));
                Hand.Wait(SecondsToServe);
            }
        }
    }

    /// <summary>One of the foods that are still missing always lies on the counter, or jumps onto it.</summary>
    void BringNext()
    {
        Think(SecondsAFood);
        int hole = Game.MissingHoles.First(hole => Game.Counter.Any(food => food.Food == Game.Order[hole]));
        var wanted = Game.Order[hole];
        var food = Game.Counter.First(food => food.Food == wanted);
        if (Slips()) food = Game.Counter.FirstOrDefault(IsTheOtherKind) ?? food;
        Hand.WaitUntil(() => food.CanBeTaken);
        Hand.Swipe(Hand.PlaceOf(food.Object), Hand.PlaceOf(Game.Tray.HoleOf(hole)), DragSeconds);

        bool IsTheOtherKind(MG602_HamburgerShop_Food food) =>
            food.Food.c_eHoleType == wanted.c_eHoleType && food.Food != wanted;
    }
}
