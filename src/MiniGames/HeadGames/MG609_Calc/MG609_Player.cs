namespace Kelu.MiniGames.MG609;

/// <summary>Works out what is missing and clicks it, digit after digit. Who slips clicks the key beside.</summary>
sealed class MG609_Player : MiniGamePlayer<MG609_Calc>
{
    const float SecondsToReckon = 0.45f, SecondsForTheNextDigit = 0.05f;

    public override string Scene => MG609_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.NextKey != null);
            Think(Game.IsEntryBegun ? SecondsForTheNextDigit : SecondsToReckon);
            if (Game.NextKey is not { } right) continue;
            var key = Slips() ? Game.KeyBeside! : right;
            Hand.Tap(Hand.PlaceOf(key.Object.Position, key.Object.Layer));
        }
    }
}
