using static Kelu.Game._TOOL_BLENDER_00_MODE;
using static Kelu.MiniGames.MG024.MG024_Main.Proc;

namespace Kelu.MiniGames.MG024;

/// <summary>
/// Watches the lamps, and pours while only one is lit. For fewer stars it stops early; for none it pours at full power.
/// </summary>
sealed class MG024_Player : MiniGamePlayer<MG024_Main>
{
    const float Sideways = 190, SwipeSeconds = 0.15f;

    /// <summary>By stars: the share of the pours after which it stops.</summary>
    static readonly float[] Enough = [1, 0.34f, 0.67f, 1];

    public override string Scene => MG024_Scene.Name;

    public override string? WhyCopyingIsNotEnough => "After the first pour only the lamps say when.";

    protected override void Play()
    {
        Think(0.2f);
        Hand.Tap(Game.Switch);
        while (Game.Done < Enough[Stars] * Game.PoursNeeded)
        {
            Hand.WaitUntil(() => Game.Step == RandomRoll);
            var power = Stars == 0 ? _POWER_MAX : _POWER_MIN;
            Hand.WaitUntil(() => Game.Power != power);
            Hand.WaitUntil(() => Game.Power == power);
            Think(0.2f);
            var place = Hand.PlaceOf(Game.m_cmpLinkedHand.Object.Position);
            Hand.Swipe(place, place - new Vector2(Sideways, 0), SwipeSeconds);
            Hand.WaitUntil(() => Game.Step is SuccessWaitEnd or FailureWaitEnd);
        }
    }
}
