namespace Kelu.MiniGames.MG652;

/// <summary>Counts the boxes, the longer the more there are, and clicks their number.</summary>
sealed class MG652_Player : MiniGamePlayer<MG652_HowMany>
{
    const float SecondsToLook = 0.25f, SecondsABox = 0.06f;

    public override string Scene => MG652_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.IsAsking);
            Think(SecondsToLook + SecondsABox * Game.BoxNum);
            var button = Slips() ? Game.WrongButton : Game.RightButton;
            Hand.Tap(Hand.PlaceOf(button.Position, button.Layer));
            Hand.WaitUntil(() => !Game.IsAsking);
        }
    }
}
