using static Kelu.MiniGames.MG216.MG216_Main.Proc;

namespace Kelu.MiniGames.MG216;

/// <summary>Drops each pizza in the ring and fetches it when it is golden. For fewer stars it makes fewer of them.</summary>
sealed class MG216_Player : MiniGamePlayer<MG216_Main>
{
    /// <summary>Where the pizza is when the swipe begins; it glides on until that is complete.</summary>
    const float SwipeFrom = -20;

    public override string Scene => MG216_Scene.Name;

    protected override void Play()
    {
        while (MG_Count.getMgCntNow() < Stars)
        {
            bool isNearRing = Game.m_cmpIngred.Object.LocalPosition.Z < SwipeFrom;
            if (Game.m_iProc == WaitInputPut && isNearRing) Follow(Game.m_cmpLinkedMGLine_R);
            else if (Game.m_iProc == WaitIngredBurn && Game.m_cmpIngred.IsDone) Fetch();
            Hand.Frames();
        }
    }

    void Fetch()
    {
        Think(0.2f);
        Follow(Game.m_cmpLinkedMGLine_L);
    }
}
