namespace Kelu.MiniGames.MG054;

/// <summary>Stamps where the hints were, and shakes the cutter free. For fewer stars it wins fewer shapes.</summary>
sealed class MG054_Player : MiniGamePlayer<MG054_DieDrawing>
{
    const float Width = 55, SecondsASwing = 0.11f;

    /// <summary>By stars, the shapes.</summary>
    static readonly int[] Goals = [1, 4, 6, MG054_DieDrawing.DIE_DRAWING_PLAY_MAX];

    public override string Scene => MG054_Scene.Name;

    protected override void Play()
    {
        for (int stamp = 0; Game.Done < Goals[Stars]; stamp++)
        {
            Hand.WaitUntil(() => Game.IsAwaitingStamp);
            Think(0.25f);
            var hint = Game.Hints[stamp % Game.Hints.Length].mdl;
            Hand.Tap(Hand.PlaceOf(hint.Position, hint.Layer));
            Hand.Wait(0.15f);
            while (Game.StuckMould is { } mould)
            {
                if (Stars == 1 && Guide is { } guide) Follow(guide);
                else Shake(Hand.PlaceOf(mould.Position));
            }
        }
    }

    void Shake(Vector2 middle)
    {
        var way = new Vector2(Width, 0);
        Hand.Press(middle);
        for (int i = 0; i < 8 && Game.StuckMould != null; i++)
        {
            Hand.MoveTo(middle + way, SecondsASwing);
            way = -way;
        }
        Hand.Release();
    }
}
