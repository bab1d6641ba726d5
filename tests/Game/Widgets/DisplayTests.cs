namespace Kelu.Tests;

public class DisplayTests : WidgetTest
{
    [Theory]
    [InlineData(7, "7")]
    [InlineData(40, "40")]
    [InlineData(305, "305")]
    public void TheScaleBoardShowsItsNumberUntilATouch(int number, string expected)
    {
        var template = Board_Common.Load(Board_Common.eRES_BOARD_DEF.MG_bd_hakari_01)!;
        var board = MG_bd_hakari_01.Entry(template, Page, default, number);
        Hand.Frames(12);
        Assert.Equal(expected, string.Concat(board.m_cmpLinkedAnimators.Where(wheel => wheel.Object.Active)
            .Select(wheel => wheel.Object.Get<SpriteRenderer>()!.Sprite!.Name[^1])));
        Assert.False(board.IsEnd());
        Hand.Press(new Vector2(20, 20));
        Hand.Frames(12);
        Assert.True(board.IsEnd());
    }

    [Fact]
    public void AHintRestsWithTheGameAndComesBackAsItWas()
    {
        var model = Ui.Group(null, "Model");
        var (shown, off) = (Ui.Picture(model, "star", 50), Ui.Picture(model, "star", 50));
        off.Enabled = false;
        var hint = MG_Guide.Build(model).Get<MG_Guide>()!;
        (bool, bool) Look() => (shown.Enabled, off.Enabled);

        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.START);
        Hand.Frames();
        Assert.Equal((false, false), Look());
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.RUN);
        Hand.Frames();
        Assert.Equal((true, false), Look());
        hint.SetSkipMGProc();
        keluGameInfo.SET_MG_STATE(MG_STATE_DEF.START);
        Hand.Frames();
        Assert.Equal((true, false), Look());
    }
}
