namespace Kelu.MiniGames.MG037;

/// <summary>
/// Clicks the shell with the egg while the halves are at the right distance. For fewer stars it drops the first egg, and
/// separates fewer.
/// </summary>
sealed class MG037_Player : MiniGamePlayer<MG037_DivideKimi>
{
    const float Nearest = 5.5f, Furthest = 8.2f, TooFar = 12;

    public override string Scene => MG037_Scene.Name;

    protected override void Play()
    {
        bool isCareless = Stars < 3;
        while (Game.Done < Stars)
        {
            Hand.WaitUntil(() => Game.CanPass && (isCareless ? Game.Gap > TooFar : Game.Gap is > Nearest and < Furthest));
            Hand.Tap(Hand.PlaceOf(Game.Swinging.Middle));
            isCareless = false;
        }
    }
}
