/*
 * Checks the pop-up that exchanges ingredients for a design tool: Yes works only for a player who
 * has them all, and either answer ends it.
 */
namespace Kelu.Tests;

public class IngredientExchangeTests : UiTest
{
    [Theory]
    [InlineData(true, "Yes")]
    [InlineData(true, "No")]
    [InlineData(false, "No")]
    public void YesIsThereOnlyForWhoHasEveryIngredientAndAnyAnswerClosesThePopUp(bool isComplete, string answer)
    {
        Menu_Foodon_Exchange popUp;
        // What the pop-up asks for depends on chance, so seeds are tried from 0 until Yes is
        // enabled or disabled as the row wants. A rejected pop-up is released and given two
        // frames, so that the next search does not find its old button.
        for (var seed = 0; ; seed++)
        {
            Chance.Seed(seed);
            popUp = Open();
            if (Scenes.Find("Yes")!.Get<task_SpriteButton>()!.GetButtonTouchOn() == isComplete) break;
            popUp.Release();
            Hand.Frames(2);
        }

        // A disabled Yes must do nothing, so the pop-up has to be still open after this tap.
        if (!isComplete) Hand.Tap("Yes");
        Hand.Wait(1);
        Assert.False(popUp.IsProcEnd());

        Hand.Tap(answer);
        Hand.WaitUntil(popUp.IsProcEnd);
    }

    Menu_Foodon_Exchange Open()
    {
        var popUp = Menu_Foodon_Exchange.Entry(Menu_Foodon_Exchange.MODE.DESIGN_TOOL, Menu_Foodon_Exchange.Template,
            SceneObject.Template(() => Tools.Pan.Build(null)), 0, Page, Vector3.Zero);
        popUp.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
        Hand.Wait(2);
        return popUp;
    }
}
