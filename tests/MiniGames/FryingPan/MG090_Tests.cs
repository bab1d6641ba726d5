using Kelu.MiniGames.MG090;

namespace Kelu.Tests;

public class MG090_Tests : MiniGameTest
{
    static MG090_Main Game => Scenes.Find<MG090_Main>()!;

    [Theory, InlineData(MG090_Tbl.Egg), InlineData(MG090_Tbl.Patty)]
    public void WhoClicksThePlateJustAfterTheWordHasGoneStillCatches(int variant)
    {
        Launch.Open(MG090_Scene.Name, new() { Variant = variant });
        WaitForPlay();
        while (Game.Advice != Tip.Catch)
        {
            Hand.WaitUntil(() => Game is { Step: MG090_Main.Proc.WaitInput, IsSideDone: true }, 30);
            var pan = Hand.PlaceOf(Game.m_cmpLinkedYaji.mdl);
            Hand.Swipe(pan - new Vector2(0, 60), pan + new Vector2(0, 160));
            Hand.Wait(0.1f);
        }

        Hand.WaitUntil(() => Game.Advice != Tip.Catch);
        Hand.Wait(0.1f);
        Hand.Tap(Game.m_cmpLinkedCatchTool.Icon!);
        Hand.WaitUntil(() => Game.Done == 1);
    }
}
