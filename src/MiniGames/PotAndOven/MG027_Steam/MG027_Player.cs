namespace Kelu.MiniGames.MG027;

/// <summary>Heats until the food is done and takes the lid off. For fewer stars it leaves that on, heats too late or too long.</summary>
sealed class MG027_Player : MiniGamePlayer<MG027_Steam>
{
    public override string Scene => MG027_Scene.Name;

    protected override void Play()
    {
        float start = Time.Now;
        Hand.WaitUntil(() => Game.Advice is not null);
        for (int i = 0; Game.Advice == Tip.Fold; i = (i + 1) % 4) Fold(i);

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
        Hand.Wait(0.3f);
        Drag(Hand.PlaceOf(Game.Lid), 180);
    }

    void Fold(int cloth)
    {
        Hand.Wait(0.2f);
        if (Game.PlaceOfCloth(cloth) is not { } place) return;
        Drag(Hand.PlaceOf(place.Position), MG027_Steam.ClothDirections[cloth]);
    }

    void Click()
    {
        Hand.Wait(0.3f);
        Hand.Tap(Game.Switch!.Object);
    }

    void Drag(Vector2 from, float angle) =>
        Hand.Swipe(from, from + qzInputLength.ConvF(130) * new Vector2(Maths.Cos(angle), Maths.Sin(angle)));
}
