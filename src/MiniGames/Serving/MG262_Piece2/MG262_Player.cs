namespace Kelu.MiniGames.MG262;

/// <summary>Follows the arrow once, and then drags each piece to its place. For fewer stars it stops early.</summary>
sealed class MG262_Player : MiniGamePlayer<MG262_Piece2>
{
    public override string Scene => MG262_Scene.Name;

    /// <summary>One of three pieces is half of them already.</summary>
    public override bool CanEarn(int stars, int variant) => stars != 1 || Arrangements.CountOf(variant) > 3;

    protected override void Play()
    {
        int enough = Stars switch { 3 => Game.Count, 2 => Game.Count / 2, _ => Stars };
        while (Game.Done < enough)
        {
            Hand.WaitUntil(() => Game.CanPick);
            Think(0.3f);
            if (Game.Done == 0 && Guide is { } guide)
            {
                Follow(guide);
            }
            else
            {
                Hand.Press(Hand.PlaceOf(Game.Served.Position));
                Hand.MoveTo(Hand.PlaceOf(Game.Target.Position), 0.5f);
                Hand.Frames(2);
                Hand.Release();
            }
            Hand.Frames(3);
        }
    }
}
