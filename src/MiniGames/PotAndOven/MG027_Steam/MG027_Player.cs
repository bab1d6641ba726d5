namespace Kelu.MiniGames.MG027;

/// <summary>
/// Heats until the food is done and takes the lid off. For fewer stars it leaves that on, heats too late or too long.
/// </summary>
sealed class MG027_Player : MiniGamePlayer<MG027_Steam>
{
    public override string Scene => MG027_Scene.Name;

    protected override void Play()
    {
        float start = Time.Now;
        Hand.WaitUntil(() => Game.Advice is not null);
        while (Game.Advice == Tip.Fold) FollowArrow();

        Hand.WaitUntil(() => Game.Advice == Tip.Heat);
        const float TooShort = 3;
        if (Stars == 1) Hand.Wait(TimeSystem.getLimit() / 60f - (Time.Now - start) - TooShort);
        Click();
        if (Stars < 2) return;

        Hand.WaitUntil(() => Game.IsDone);
        Hand.Wait(0.2f);
        Click();
        if (Stars == 2) return;

        Hand.WaitUntil(() => Game.Advice == Tip.Lid);
        FollowArrow();
    }

    void FollowArrow()
    {
        Hand.Wait(0.3f);
        if (Guide is { } arrow) Follow(arrow);
    }

    void Click()
    {
        Hand.Wait(0.3f);
        Hand.Tap(Game.Switch!.Object);
    }
}
