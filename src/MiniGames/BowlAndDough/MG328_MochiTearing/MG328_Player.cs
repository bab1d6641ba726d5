namespace Kelu.MiniGames.MG328;

/// <summary>
/// Rubs up and down, and tears the piece off as soon as it may. For fewer stars it stops early; for one it copies the guides.
/// </summary>
sealed class MG328_Player : MiniGamePlayer<MG328_MochiTearing>
{
    const float Reach = 45, SecondsAStroke = 0.16f;

    /// <summary>By stars, the pieces.</summary>
    static readonly int[] Goals = [1, 3, 4, MG328_MochiTearing.CLEAR_MAX];

    public override string Scene => MG328_Scene.Name;

    protected override void Play()
    {
        while (Game.Done < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.Advice is Tip.Pull or Tip.Tear or Tip.Careful);
            Think(0.15f);
            if (Stars == 1 && Guide is { } guide) Follow(guide);
            else if (Game.Advice == Tip.Pull) Rub();
            else Tear();
        }
    }

    void Rub()
    {
        var middle = Hand.PlaceOf(Game.p_CommandPosData);
        var way = new Vector2(0, Reach);
        Hand.Press(middle);
        while (Game.Advice == Tip.Pull)
        {
            way = -way;
            Hand.MoveTo(middle + way, SecondsAStroke);
        }

        Hand.Release();
    }

    void Tear()
    {
        var place = Hand.PlaceOf(Game.p_CommandPosData);
        Hand.Swipe(place, place + new Vector2(-130, 0), 0.2f);
        Hand.Frames(2);
    }
}
