using static Kelu.Game.TOOL_HANDMIXER_SWITCH_;

namespace Kelu.MiniGames.MG061;

/// <summary>
/// Stirs in circles that the bowl can take, at full speed or, for fewer stars, at that to which the guide points. Then it also
/// stops early.
/// </summary>
sealed class MG061_Player : MiniGamePlayer<MG061_HandMixer>
{
    const float Radius = 110, SecondsATurn = 0.62f;

    /// <summary>By stars, the points after which it stops.</summary>
    static readonly int[] Goals = [0, 36, 63, MG061_HandMixer.ROLL_PLAY_MAX];

    public override string Scene => MG061_Scene.Name;

    protected override void Play()
    {
        if (Stars == 0) return;
        Hand.Wait(0.5f);
        if (Stars < 3) Follow(Guide!);
        else while (Game.s_SwitchNo != ON_R) Hand.Tap(Hand.PlaceOf(Game.FastButton));
        while (Game.Done < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.IsStirring);
            Hand.Circle(Hand.PlaceOf(Game.p_RollCenter.Position), Radius, -1, SecondsATurn);
        }

        Hand.Release();
    }
}
