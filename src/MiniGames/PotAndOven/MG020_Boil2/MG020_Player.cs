namespace Kelu.MiniGames.MG020;

/// <summary>
/// Stirs whenever the pot gets too hot, and pours what is offered along its arrow. For fewer stars it stops at some point.
/// </summary>
sealed class MG020_Player : MiniGamePlayer<MG020_Main>
{
    const float StirAbove = 54, StirUntil = 50, StirWidth = 90, SecondsATurn = 0.32f;

    /// <summary>By the stars aimed at, the progress at which it stops. The bar still grows a little afterwards.</summary>
    static readonly float[] StopsAt = [0, 0.36f, 0.68f, float.MaxValue];

    public override string Scene => MG020_Scene.Name;

    protected override void Play()
    {
        while (Game.Progress < StopsAt[Stars])
        {
            if (Game.Advice == Tip.Pour) Pour();
            else if (Game.Heat > StirAbove && Game.m_iProc == MG020_Main.Proc.Playing) Stir();
            else Hand.Frames();
        }
    }

    void Stir()
    {
        var middle = Hand.PlaceOf(Game.m_objLinkedTpCollider);
        do
        {
            Hand.Circle(middle, StirWidth, turns: -1, SecondsATurn);
        }
        while (Game.Heat > StirUntil && Game.m_iProc == MG020_Main.Proc.Playing);
        Hand.Release();
    }

    void Pour()
    {
        Think(0.4f);
        Follow(Guide!);
        Hand.Wait(0.2f);
    }
}
