/*
 * Checks sprite buttons through simulated fingers and keys: when a press counts, how the button
 * looks and sounds, and how several buttons share input. The usual path is to get a button from
 * Ready, attach a Tally to IsButtonTouch, act with Hand and compare the counted frames. One press
 * makes IsButtonTouch true for one frame, so the tally equals the number of presses. The last
 * tests cover buttons made of bare sprites and lists run by task_ButtonManager.
 */
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Tests;

public sealed class SpriteButtonTests : UiTest
{
    [Theory]
    [InlineData(eL_2D_COM)]
    [InlineData(eL_2D_LAST)]
    public void ACopyOfATemplateAppearsReadsRightlyReportsOnePressAndGoes(eSYS_LAYER_DEF layer)
    {
        var template = Buttons.Template(() => Buttons.Pill(null, "Cook", eKELU_TEXT.BTN_YES, picture: "cooking"));
        var button = task_SpriteButton.EntrySpriteButton(template, Page, new(200, 50, 0), Vector3.One, layer);
        var presses = Count(button.IsButtonTouch);
        // The copy stays hidden until SetButtonAnimIn, and it is tapped only after IsButtonWait
        // says that it has arrived.
        Assert.False(button.GetObj_Off().Active);

        button.SetButtonAnimIn();
        button.SetButtonTouchOn(true);
        Hand.WaitUntil(button.IsButtonWait);
        Assert.True(ReadsRightly(button.GetFontText()!.Object));
        Assert.True(Hand.PlaceOf(LookOf(button).Icon!.Object).X < Hand.PlaceOf(button.GetFontText()!.Object).X);

        Hand.Tap("Cook");
        Assert.True(SoundManager.IsPlay(defineApl.SE_KETTEI));
        // A quick tap plays the deciding sound alone. The touch sound belongs to a finger that
        // rests on the face, as in the next test.
        Assert.False(SoundManager.IsPlay(defineApl.SE_TOUCH));
        Hand.Wait(0.3f);
        // After its press the button leaves by itself: no mode remains and its face is switched
        // off.
        Assert.Equal((1, BUTTON_MODE_DEF.NONE, false), (presses.Frames, button.GetButtonMode(), button.GetObj_Off().Active));
    }

    [Fact]
    public void OnlyAFingerThatStaysOnTheFacePressesIt()
    {
        var button = Ready();
        var presses = Count(button.IsButtonTouch);
        var middle = Hand.PlaceOf(button.Object);
        // A point 104 units from the centre already lies outside the face.
        Hand.Tap(Hand.PlaceOf(new Vector3(104, 0, 0), Ui.Layer));
        // The finger lifts on the button but came down in the corner, so this is no press.
        Hand.Swipe(Corner, middle);

        Hand.Press(middle);
        Hand.Frames(7);
        Assert.Equal(ButtonState.Pressed, LookOf(button).State);
        Assert.True(SoundManager.IsPlay(defineApl.SE_TOUCH));
        // Pressing elsewhere without a release slides the held finger away, which returns the look
        // to normal at once.
        Hand.Press(Corner);
        Assert.Equal(ButtonState.Normal, LookOf(button).State);
        // Coming back does not revive the press: once the finger has left the face, its release
        // counts for nothing.
        Hand.Press(middle);
        Hand.Release();
        Assert.Equal(0, presses.Frames);
    }

    [Fact]
    public void AStayingButtonIgnoresChatterAndIsNeverPressedByATapOnAnother()
    {
        var (first, second) = (Ready(x: -200), Ready(x: 200));
        var presses = Count(first.IsButtonTouch);
        Hand.Tap(first.Object);
        // The second tap follows at once and is swallowed, so the count stays at one.
        Hand.Tap(first.Object);
        Assert.Equal(1, presses.Frames);

        // The tap on the second button comes 1 to 13 frames after the one on the first, to meet
        // different moments of the first one's reaction. Each round may add just one press: after
        // the round with pause 13 the count is 14. The 15 frames at the start of a round keep its
        // tap from being swallowed as chatter.
        for (int pause = 1; pause < 14; pause++)
        {
            Hand.Frames(15);
            Hand.Tap(first.Object);
            Hand.Frames(pause);
            Hand.Tap(second.Object);
            Assert.Equal(1 + pause, presses.Frames);
        }
    }

    [Fact]
    public void SwitchingTouchOffLetsGoOfTheFingerAndSwitchingItOnBringsTheColoursBack()
    {
        var button = Ready();
        var presses = Count(button.IsButtonTouch);
        Hand.Press(Hand.PlaceOf(button.Object));
        // Touch is switched off while the finger is down, so the release that follows must not
        // count.
        button.SetButtonTouchOn(false);
        Hand.Release();
        Assert.Equal((0, ButtonState.Normal), (presses.Frames, LookOf(button).State));

        // Unlike SetButtonTouchOn, which left the look Normal above, this variant also greys the
        // face and the text.
        button.SetButtonTouchOn_Col(false);
        Assert.Equal((ButtonState.Disabled, Palette.TextDisabled), (LookOf(button).State, button.GetFontText()!.GetColor()));
        button.SetButtonTouchOn_Col(true);
        Assert.Equal((ButtonState.Normal, Color.White), (LookOf(button).State, button.GetFontText()!.GetColor()));
    }

    [Fact]
    public void TheBackKeyPressesTheNewestOfItsButtonsEvenWhileThatIsDeaf()
    {
        var older = Ready(x: -200);
        older.SetEscKeyOn();
        Hand.Frames(2);
        var newer = Ready(x: 200);
        newer.SetEscKeyOn();
        var (olderPresses, newerPresses) = (Count(older.IsButtonTouch), Count(newer.IsButtonTouch));
        newer.SetButtonTouchOn(false);
        StrikeBack();
        // The newer button ignores the key but still keeps it from the older one.
        Assert.Equal((0, 0), (olderPresses.Frames, newerPresses.Frames));

        newer.SetButtonTouchOn(true);
        StrikeBack();
        Assert.Equal((0, 1), (olderPresses.Frames, newerPresses.Frames));
        Assert.True(SoundManager.IsPlay(defineApl.SE_CANCEL));

        // Once the newer button is released, the older one is the newest left and gets the key.
        newer.ReleaseSpriteButton();
        StrikeBack();
        Assert.Equal((1, 1), (olderPresses.Frames, newerPresses.Frames));

        void StrikeBack()
        {
            Hand.Frames(2);
            Hand.Strike(Key.Back);
            Hand.Frames(2);
        }
    }

    [Fact]
    public void ATapAnywhereCountsUnlessSomethingInFrontCatchesIt()
    {
        var (anywhere, front) = (Ready(x: -200), Ready(x: 200));
        // One unit along negative Z puts this button in front, so a tap on it does not reach the
        // one that listens everywhere.
        front.Object.LocalPosition -= Vector3.UnitZ;
        anywhere.SetTouch_FreeArea(true);
        var presses = Count(anywhere.IsButtonTouch);
        Hand.Tap(front.Object);
        // A finger that travels is no tap, even for a button that accepts the whole screen.
        Hand.Swipe(Hand.PlaceOf(anywhere.Object), Corner);
        Hand.Frames(15);
        Assert.Equal(0, presses.Frames);

        Hand.Tap(Corner);
        Hand.Frames(15);
        Hand.Tap(anywhere.Object);
        Hand.Frames(15);
        Assert.Equal(2, presses.Frames);
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void OnlyAPauseButtonWorksInAPause(bool forPause, int expected)
    {
        var button = Ready();
        button.SetPauseUseOn(forPause);
        var presses = Count(button.IsButtonTouch);
        // The pause begins only after the button is ready. From here on a tap counts only for a
        // button marked for pauses.
        qzSystem.StopPause();
        Hand.Tap(button.Object);
        Assert.Equal(expected, presses.Frames);
    }

    [Fact]
    public void AButtonOfBareSpritesIsTintedOrSwapsThem()
    {
        var button = task_SpriteButton.EntrySpriteButton_MakeObj("Bare", Page, UiSprites.Flat(80, 80), default, default,
            Vector3.One, eL_2D_COM);
        button.SetButtonTouch_DirectOnOff(true);
        // Without a separate picture for the pressed state, the single sprite is tinted.
        Assert.Equal(task_SpriteButton.COL_SELECT_ON, qzModel_Material.GetColor(button.GetObj_Off()));

        // With a second sprite given, the pressed state hides the first and shows the second; null
        // for the first keeps the existing one.
        button.SetButtonTex(null, Ui.Image(button.Object, UiSprites.Flat(70, 70)).Object);
        button.SetButtonTouch_DirectOnOff(true);
        Assert.Equal((false, true), (button.GetObj_Off().Active, button.GetObj_On()!.Active));
    }

    [Fact]
    public void AListReportsTheTemplateNumberAndThenWaitsToBeTurnedOn()
    {
        SceneObject?[] templates =
            [null, Buttons.Template(() => Buttons.Pill(null, "A", "")), Buttons.Template(() => Buttons.Pill(null, "B", ""))];
        // The first number of an entry picks the template. The empty entry picks the null template
        // at 0 and yields no button, while B stands at position 1 but uses template 2.
        var list =
            task_ButtonManager.Entry(templates, [new(), new(2, new(200, 0, 0), Vector3.One), new(1, default, Vector3.One)], Page);
        var presses = Count(list.CheckTouch);
        list.SetTouchOn(true);
        Hand.Tap("B");
        Hand.Frames(15);
        Hand.Tap("A");
        // The report is 2, B's template number and not its position. The tap on A is ignored
        // because the list went deaf after the first press.
        Assert.Equal((1, 2), (presses.Frames, list.GetTouchNo()));
        // Turning the list on again also clears the last answer to -1.
        list.SetTouchOn(true);
        Assert.Equal(-1, list.GetTouchNo());
        Assert.Null(list.GetCompButton(0));
    }

    /// <summary>
    /// Works only for buttons whose face carries a ButtonLook; the bare sprites above are judged by
    /// their material's colour instead.
    /// </summary>
    static ButtonLook LookOf(task_SpriteButton button) => button.GetObj_Off().Get<ButtonLook>()!;

    task_SpriteButton Ready(float x = 0)
    {
        var button = Buttons.Pill(Page, "Cook", "Cook", x).Ready();
        Hand.Frames(2);
        return button;
    }
}
