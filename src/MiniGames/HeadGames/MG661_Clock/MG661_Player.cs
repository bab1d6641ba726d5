/*
 * Plays the game unaided: Play waits for a question, pauses for the summed reading times of its
 * Kind, then taps the right button or, on a slip, a wrong one.
 */
namespace Kelu.MiniGames.MG661;

/// <summary>Reads the clock, which takes longer where the dial is turned, mirrored or bare, and clicks the time.</summary>
sealed class MG661_Player : MiniGamePlayer<MG661_Clock>
{
    const float SecondsToRead = 0.8f, SecondsToTurn = 0.35f, SecondsToMirror = 0.5f, SecondsWithoutNumbers = 0.15f;

    public override string Scene => MG661_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.IsAsking);
            var kind = Game.Question.Kind;
            Think(SecondsToRead + (kind.Turns ? SecondsToTurn : 0) + (kind.Mirrors ? SecondsToMirror : 0)
                + (kind.HidesNumbers ? SecondsWithoutNumbers : 0));
            int answer = Game.Question.AnsNo;
            // The next button, wrapping around: of three, 2 gives (2 + 1) % 3 = 0, never the right
            // one.
            var button = Game.Buttons[Slips() ? (answer + 1) % Game.Buttons.Length : answer].Object;
            Hand.Tap(Hand.PlaceOf(button.Position, button.Layer));
            Hand.WaitUntil(() => !Game.IsAsking, seconds: 0.3f);
        }
    }
}
