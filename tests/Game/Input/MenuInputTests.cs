namespace Kelu.Tests;

public sealed class MenuInputTests : TouchTest
{
    static readonly Sprite Face = Sprite.White with { Size = new(100, 60) };

    [Fact]
    public void AHeldButtonFiresOnceAndAfterAWhileRepeats()
    {
        Hand.FramesPerSecond = 30;
        var button = task_RepeatTouch.Entry(Face, Owner, "Up");
        List<int> fires = [];
        for (int frame = 0; frame <= 58; frame += 2)
        {
            Hand.Press(At(0, 0));
            if (button.isTouch()) fires.Add(frame);
        }
        Assert.Equal([0, 40, 42, 48, 54], fires);
        Hand.Press(At(200, 0));
        Hand.Press(At(0, 0));
        Assert.True(button.isTouch());
    }

    [Fact]
    public void APressClosesTheBarAndTheMenuCanOpenItAgain()
    {
        var listener = Owner.Add<Listener>();
        keluButton decide = TextButton(-200), back = TextButton(200);
        var bar = Owner.Add(new qzMenu_Root { m_clsButton = new() { m_compKeluButton_Array = [decide, back] } });
        Hand.Wait(0.5f);
        Hand.Swipe(At(200, 0), At(0, 0));
        Assert.Equal(QZ_MENU_ROOT_BUTTON.NONE, bar.Get_ButtonTouch());
        Hand.Tap(At(200, 0));
        Hand.Wait(0.5f);
        Assert.Equal((QZ_MENU_ROOT_BUTTON.MODORU, KELU_BUTTON_MODE_DEF.NONE), (bar.Get_ButtonTouch(), decide.GetButtonMode()));
        Assert.Equal([back.Object], listener.Senders);

        bar.Set_ButtonAnimIn();
        bar.SetButtonTouch(true);
        Hand.Wait(0.5f);
        Hand.Tap(At(200 + 45, 0));
        Assert.Equal(2, listener.Senders.Count);
    }

    /// <summary>While a board springs in, it can't answer.</summary>
    [Theory]
    [InlineData(false, QZ_MENU_ROOT_BUTTON.RETURN)]
    [InlineData(true, QZ_MENU_ROOT_BUTTON.NONE)]
    public void TheBackKeyPressesTheReturnButtonUnlessABoardIsThere(bool hasBoard, QZ_MENU_ROOT_BUTTON selected)
    {
        var holder = Card("Return", x: -300);
        var back = task_SpriteButton.EntrySpriteButton_AddComp(holder, Ui.Image(holder, Face).Object);
        back.m_bDef_Open = true;
        back.SetButtonTouchOn(true);
        var bar = Owner.Add(new qzMenu_Root { m_clsButton = new() { m_compSpriteButton_Array = [back] } });
        Hand.Wait(0.5f);
        if (hasBoard) new SceneObject("Board").Add<Menu_Window>();
        Hand.Frames(2);
        Hand.Strike(Key.Back);
        Assert.Equal(selected, bar.Get_ButtonTouch());
    }

    [Theory]
    [InlineData("Kelu and Brom", "Kelu ", "Kelu")]
    [InlineData("Kelu🍳", "Kelu", "Kel")]
    [InlineData("K🍳", "K🍳", "K")]
    [InlineData("K", "K", "")]
    public void AFieldKeepsWhatFitsAndErasesWholeCharacters(string typed, string kept, string afterErasing)
    {
        var field = qzMobileInputText.Init(Owner, qzMobileInputText.Template(), "Name", 5, Vector3.Zero);
        field.OpenKeyboard();
        Hand.Frames();
        Hand.Type(typed);
        Hand.Frames();
        Assert.Equal(kept, field.GetStr());
        Hand.Strike(Key.Backspace);
        Hand.Strike(Key.Enter);
        Hand.Type("x");
        Hand.Frames();
        Assert.Equal((afterErasing, false), (field.GetStr(), field.IsOpenKeyboard()));
        Assert.Equal(afterErasing == "" ? "Name" : afterErasing, field.Object.GetInTree<qzFontText>()!.GetText());
    }

    [Fact]
    public void ABareFieldTakesTheKeysOnceItIsTouched()
    {
        var field = qzInputText.SetInit(Owner, "Name", 0, 0, 200, 30, "K", 14, 20);
        Hand.Type("x");
        Hand.Tap(new Vector2(20, Screen.Height - 20));
        Hand.Type("elu");
        Hand.Frames();
        Assert.Equal("Kelu", field.GetStr());
    }

    keluButton TextButton(float x)
    {
        var holder = Ui.Group(null, "Button", x);
        SceneObject Background() => Ui.Image(holder, Face).Object.Add<BoxCollider>().Object;
        return holder.Add(new keluButton
        {
            m_objSprite_BD_Arrary = [Background(), Background()],
            m_compText = qzFontText.Entry(FontTextTemplates.Common, holder),
            m_eCamera = eMODEL_CAMERA_DEF.e2D_COM,
            m_bTouch_Start = true,
            target = Owner,
            functionName = "OnButton",
        });
    }

    sealed class Listener : Component, IButtonReceiver
    {
        public List<SceneObject> Senders { get; } = [];

        public void OnButtonMessage(string functionName, SceneObject button) => Senders.Add(button);
    }
}
