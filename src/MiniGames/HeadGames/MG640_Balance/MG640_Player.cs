namespace Kelu.MiniGames.MG640;

/// <summary>Adds up the left side, hangs as much on the right, the largest number first, and asks for the judgement.</summary>
sealed class MG640_Player : MiniGamePlayer<MG640_Balance>
{
    const float SecondsToLook = 0.35f, SecondsAWeight = 0.3f, SecondsToCheck = 0.15f;

    public override string Scene => MG640_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.IsAsking);
            Think(SecondsToLook + SecondsAWeight * Game.Question.Count);
            Hang(Slips() ? Game.Question.Moment % 15 + 1 : Game.Question.Moment);
            Think(SecondsToCheck);
            Hand.Tap(Hand.PlaceOf(Game.Button.Position, Game.Button.Layer));
            Hand.Frames(2);
        }
    }

    void Hang(int moment)
    {
        var hooks = Game.Seesaw.Hooks;
        for (int number = hooks.Length; number > 0; number--)
        {
            bool isWanted = moment >= number;
            if (isWanted) moment -= number;
            var hook = hooks[number - 1];
            if (hook.HasWeight != isWanted) Hand.Tap(Hand.PlaceOf(hook.Place.Position, hook.Place.Layer));
        }
    }
}
