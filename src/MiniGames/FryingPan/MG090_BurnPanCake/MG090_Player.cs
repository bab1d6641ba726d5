using static Kelu.MiniGames.MG090.MG090_Main.Proc;

namespace Kelu.MiniGames.MG090;

/// <summary>Turns over what is done on one side, and catches what is done on both. For fewer stars it serves fewer.</summary>
sealed class MG090_Player : MiniGamePlayer<MG090_Main>
{
    public override string Scene => MG090_Scene.Name;

    protected override void Play()
    {
        while (MG_Count.getMgCntNow() < Stars)
        {
            Hand.WaitUntil(() => Game.Step == WaitInput && Game.IsSideDone);
            Think(0.3f);
            bool serves = Game.IsDone;
            Follow(Game.m_cmpLinkedYaji);
            Hand.WaitUntil(() => Game.m_cmpIngred.IsJump || Game.Step == WaitInput);
            if (!serves) continue;

            Think(0.3f);
            Hand.Tap(Game.m_cmpLinkedCatchTool.Icon!);
            Hand.WaitUntil(() => Game.Step != IngredJumping);
        }
    }
}
