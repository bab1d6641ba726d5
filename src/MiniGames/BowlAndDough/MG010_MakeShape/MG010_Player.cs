namespace Kelu.MiniGames.MG010;

/// <summary>Taps where a hint says so, later the hand that holds the lump, and makes one patty for each star.</summary>
sealed class MG010_Player : MiniGamePlayer<MG010_MakeShape>
{
    public override string Scene => MG010_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.s_MoveFlag == MG010_MOVE_.MEAT_THROW_COMMAND);
            if (!IsForPoints && Game.Done >= Stars) return;

            Think(0.07f);
            if (Guide is { } hint) Follow(hint);
            else Hand.Tap(Hand.PlaceOf(Game.Holder.GetHandPos()));
        }
    }
}
