/*
 * Follows a speaking character from entry to exit, with taps at Corner standing for the player. A
 * tap can make the message report that it wants to close, but it leaves only after SetOut, and
 * IsEnd then tells when it is gone.
 */
namespace Kelu.Tests;

public sealed class SpeechTests : UiTest
{
    [Fact]
    public void SomebodyComesSpeaksWithASmileAndLeaves()
    {
        var message = task_Character_Message.Entry(task_Character_Message.Template, Page, CHARA_DATA.BOY, CHARA_FACE_TYPE.NONE,
            eKELU_TEXT.VILLAGE_MESS_TIME_UP_01);
        message.SetSubText(eKELU_TEXT.VILLAGE_MESS_TIME_UP_02);
        Hand.Wait(0.2f);
        // This tap comes while the message is still starting and does not close it; the second
        // one, after the pause, does.
        Hand.Tap(Corner);
        Hand.Wait(0.5f);
        Assert.False(message.IsTouchClose());
        Assert.Equal(2, message.Object.GetAllInTree<qzFontText>().Count);
        Assert.Equal(-100, message.Object.Child("Character")!.LocalPosition.Y, 0.5f);
        Hand.Tap(Corner);
        Hand.WaitUntil(message.IsTouchClose, seconds: 0.2f);
        message.SetOut();
        Assert.False(message.IsEnd());
        // The board closes while its speaker sinks away.
        Hand.WaitUntil(message.IsEnd, seconds: 0.35f);
        Assert.Equal(-700, message.Object.Child("Character")!.LocalPosition.Y, 0.5f);
    }

    [Fact]
    public void SomebodyCanBeSentAwayBeforeSpeaking()
    {
        var message = task_Character_Message.Entry(task_Character_Message.Template, Page, CHARA_DATA.WOMAN, CHARA_FACE_TYPE._02,
            eKELU_TEXT.VILLAGE_MESS_TIME_UP_01);
        Hand.Frames(5);
        // After five frames nothing has been tapped yet, and SetOut must still lead to an end.
        message.SetOut();
        Hand.WaitUntil(message.IsEnd, seconds: 0.6f);
        Assert.Null(task_Character_Message.GetCharaObject(task_Character_Message.Template, Page, CHARA_DATA.NONE,
            CHARA_FACE_TYPE._01));
    }
}
