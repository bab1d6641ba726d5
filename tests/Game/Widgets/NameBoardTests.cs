using Slot = Kelu.Game.MG_INGRED_DISP_TBL_NO_;

namespace Kelu.Tests;

public class NameBoardTests : WidgetTest
{
    public NameBoardTests()
    {
        keluGameInfo.setGameInfo(GAME_NO_DEF._160, 1);
        MG_IngredName.InitIngredName(IngredNameTemplates.Board, Page);
    }

    static string Caption => MG_IngredName.GetFontText()!.Get<qzFontText>()!.GetText();

    [Fact]
    public void TheNamesComeInTheirOrderAndThenNoMore() =>
        Assert.Equal(["Potato", "Carrot", "Onion", ""], Ask(Slot._AUTO, Slot._AUTO, Slot._AUTO, Slot._AUTO));

    [Fact]
    public void ASlotThatIsAskedForByNumberShowsOnceButStillHasItsTurn() =>
        Assert.Equal(["Potato", "", "Potato"], Ask(Slot._0, Slot._0, Slot._AUTO));

    List<string> Ask(params Slot[] slots)
    {
        var seen = new List<string>();
        foreach (var slot in slots)
        {
            MG_IngredName.SetIngredName_RecpeTbl(slot);
            Hand.Frames(50);
            seen.Add(Caption);
            Hand.Frames(55);
            Assert.Equal(0, Page.Children[0].LocalScale.X);
        }
        return seen;
    }
}
