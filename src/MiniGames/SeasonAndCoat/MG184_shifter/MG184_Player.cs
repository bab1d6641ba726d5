namespace Kelu.MiniGames.MG184;

/// <summary>
/// Clicks whenever an icon is at the target. For fewer stars it stops early, and for none it begins with a click at the wrong
/// time.
/// </summary>
sealed class MG184_Player : MiniGamePlayer<MG184_shifter>
{
    /// <summary>By stars, the good clicks.</summary>
    static readonly int[] Goals = [4, 12, 20, MG184_shifter.CLEAR_MAX];

    public override string Scene => MG184_Scene.Name;

    public override string? WhyCopyingIsNotEnough => "It must be seen when a sieve is on the star, and only the first one is pointed at.";

    static bool IsNow => Game.s_TapBar is { bStop: false } bar && bar.GetStat() == MG_TAPBAR_STAT.OK_NOW;

    protected override void Play()
    {
        while (Stars == 0 && Game.Advice != Tip.Missed)
        {
            Hand.WaitUntil(() => !IsNow);
            Click();
        }

        while (IsForPoints || Game.Done < Goals[Stars])
        {
            if (!Slips()) Hand.WaitUntil(() => IsNow);
            Think(0.06f);
            Click();
            Hand.WaitUntil(() => !IsNow);
        }
    }

    void Click()
    {
        if (Game.s_TapBar is { } bar) Hand.Tap(Hand.PlaceOf(bar.SpriteButton.Object));
    }
}
