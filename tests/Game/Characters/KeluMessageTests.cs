/*
 * Checks the message boards on which Kelu speaks. KeluMessageEx is a board that grows, stays a
 * while and closes by itself, and KeluMessage is the bare board inside it, whose text can be
 * exchanged. The tests create boards, let seconds pass and compare their state, scale and text.
 */
using static Kelu.Game.eKELUCOMMENT;

namespace Kelu.Tests;

public sealed class KeluMessageTests : GameTest
{
    public KeluMessageTests() => Launch.StartServices();

    [Fact]
    public void ABoardClosesByItselfUnlessToldToStay()
    {
        var passing = KeluMessageEx.Entry(null, MESS_KELU_U010, 0, 0);
        var staying = KeluMessageEx.Entry(null, MESS_KELU_U020, 0, 0);
        staying.SetNoClosed();
        // The first board must still be open at 3.4 seconds and gone at 4.4; the other outlives
        // it.
        Hand.Wait(3.4f);
        Assert.False(passing.isClosed() || passing.getStatus());
        Hand.Wait(1);
        Assert.Equal((true, false), (passing.isClosed(), staying.isClosed()));
        Assert.Equal(0, passing.s_KeluMessage.Object.LocalScale.X, 3);
    }

    [Fact]
    public void AWishToCloseWaitsForTheBoardToHaveGrown()
    {
        var message = KeluMessageEx.Entry(null, MESS_KELU_U010, 0, 0);
        // The wish is accepted at once but carried out only later, between 0.9 and 1.2 seconds
        // after the board was created.
        Assert.True(message.Close());
        Hand.Wait(0.9f);
        Assert.False(message.isClosed());
        Hand.Wait(0.3f);
        Assert.True(message.isClosed());
    }

    [Fact]
    public void ReplacingABoardLeavesOnlyTheNewOneUnderItsParent()
    {
        var parent = new SceneObject("Menu");
        var message = KeluMessageEx.SetKeluMessageEx(null, parent, MESS_KELU_U010);
        message = KeluMessageEx.SetKeluMessageEx(message, parent, MESS_KELU_U730);
        Hand.Wait(0.1f);
        Assert.Same(message, Assert.Single(parent.GetAll<KeluMessageEx>()));
        // Texts are looked up by position and not by the number in the message's name: U730 is
        // text 46 and U020 is text 2.
        Assert.Equal(qzTextManager.GetTextKeluMessage(46), Assert.Single(parent.GetAllInTree<qzFontText>()).GetText());
    }

    [Fact]
    public void ABareBoardChangesItsMessageOnlyAtRest()
    {
        var board = KeluMessage.Entry(null, MESS_KELU_U010, 0, 0);
        // Refused and logged while the board is still growing; a status of 0 marks the rest in
        // which a change is accepted.
        Assert.False(board.Reload(MESS_KELU_U020));
        AssertLogged("ChangeMsg()");
        Hand.WaitUntil(() => board.getStatus() == 0);
        Assert.True(board.Reload(MESS_KELU_U020));
        Hand.WaitUntil(() => board.getStatus() == 0);
        Assert.Equal((qzTextManager.GetTextKeluMessage(2), 1), (board.Label.GetText(), board.Object.LocalScale.X));
    }
}
