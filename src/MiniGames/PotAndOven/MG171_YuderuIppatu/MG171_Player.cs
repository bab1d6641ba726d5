namespace Kelu.MiniGames.MG171;

/// <summary>Shakes each portion dry and flicks it into its bowl. For fewer stars it serves fewer.</summary>
sealed class MG171_Player : MiniGamePlayer<MG171_Main>
{
    const float Height = 270, StrokeSeconds = 0.14f, Way = 130;

    /// <summary>By stars, the portions to serve.</summary>
    static readonly int[] Goals = [0, 2, 4, 5];

    public override string Scene => MG171_Scene.Name;

    protected override void Play()
    {
        while (MG_Count.getMgCntNow() < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.m_iProc is MG171_Main.Proc.PlaySwing or MG171_Main.Proc.WaitThrow);
            if (Game.m_iProc == MG171_Main.Proc.PlaySwing) Shake();
            else Flick();
        }
    }

    void Shake()
    {
        if (Stars == 1) Follow(Guide!);
        var top = Hand.PlaceOf(Game.PortionPlace);
        var bottom = top - new Vector2(0, Height);
        Hand.Press(top);
        while (Game.m_iProc == MG171_Main.Proc.PlaySwing)
        {
            Hand.MoveTo(bottom, StrokeSeconds);
            Hand.MoveTo(top, StrokeSeconds);
        }
        Hand.Release();
    }

    void Flick()
    {
        Think(0.3f);
        var place = Hand.PlaceOf(Game.PortionPlace);
        Hand.Swipe(place, place - new Vector2(Way, 0), 0.2f);
        Hand.WaitUntil(() => Game.m_iProc != MG171_Main.Proc.WaitThrow);
    }
}
