/*
 * Opens the game's dialogs on a test page, answers them by tap or back key and checks the answer,
 * the look and what remains afterwards. Most tests get a ready board from Open, while the
 * catalogue test finds the entry methods of keluDialog by reflection and fills their parameters
 * through ArgumentFor. A board is used in a fixed order: set up, SetIn, wait for IsEnd, read the
 * choice, then SetOut and Release. AssertTextsCanBeRead is the shared check that texts are neither
 * mirrored nor hidden by their board.
 */
using System.Reflection;
using static Kelu.Game.eSYS_LAYER_DEF;
using static Kelu.Game.task_keluDialog_2DCom.eBUTTON_SELECT;
using Board = Kelu.Game.task_keluDialog_2DCom;

namespace Kelu.Tests;

public sealed class DialogTests : UiTest
{
    /// <summary>
    /// A new public static method whose name starts with Entry is tested without being listed here.
    /// Such names must stay unique, because the test looks them up with GetMethod(name), which
    /// throws when there are overloads.
    /// </summary>
    public static TheoryData<string> Catalogue =>
        [.. typeof(keluDialog).GetMethods(BindingFlags.Public | BindingFlags.Static).Select(method => method.Name)
            .Where(name => name.StartsWith("Entry", StringComparison.Ordinal))];

    [Theory]
    [InlineData(eL_2D_COM)]
    [InlineData(eL_2D_LAST)]
    public void AQuestionLooksAndAnswersAlikeOnBothLayers(eSYS_LAYER_DEF layer)
    {
        var board = Open(board =>
        {
            board.SetLayer(layer);
            board.SetButton_NG("No");
            board.SetText("Sub", new(0, -50, 0), default, Vector3.One, FONTTEXT_COLOR.BROWN);
        });
        // OK has to stand to the left of NG.
        Assert.True(Hand.PlaceOf(board.m_compSpButtonYes!.Object).X < Hand.PlaceOf(board.m_compSpButtonNG!.Object).X);
        AssertTextsCanBeRead(board);

        Hand.Tap("OK");
        Hand.WaitUntil(board.IsEnd, seconds: 0.1f);
        Assert.Equal(OK, board.GetButtonSelect());
        // Resume makes the same board ready for another answer: the choice goes back to NONE and
        // the pressed button to its normal look. Without that, the second IsEnd below would be
        // true before the back key is struck.
        board.Resume();
        Assert.Equal((NONE, ButtonState.Normal),
            (board.GetButtonSelect(), board.m_compSpButtonYes.GetObj_Off().Get<ButtonLook>()!.State));
        Hand.Frames(2);
        Hand.Strike(Key.Back);
        Hand.WaitUntil(board.IsEnd, seconds: 0.1f);
        // The back key counts as NG.
        Assert.Equal(NG, board.GetButtonSelect());
    }

    [Fact]
    public void AClosedBoardLeavesTheBackKeyAloneEvenIfItIsKept()
    {
        var behind = Buttons.Round(Page, Symbol.Close).Ready();
        // The button behind listens to the back key as well, so a stroke that the board does not
        // keep to itself would be counted here.
        behind.SetEscKeyOn();
        var presses = Count(behind.IsButtonTouch);
        var board = Open(static board => board.SetButton_NG("No"));
        Hand.Strike(Key.Back);
        Hand.WaitUntil(board.IsEnd, seconds: 0.1f);
        board.SetOut();
        Hand.Wait(1);
        Assert.Equal(0, presses.Frames);
        // The board has gone out but was never released, and still this second stroke must reach
        // the button behind.
        Hand.Strike(Key.Back);
        Hand.Frames(2);
        Assert.Equal(1, presses.Frames);
    }

    [Theory]
    [InlineData(eL_2D_COM)]
    [InlineData(eL_2D_LAST)]
    public void TheSimpleBoardCanBeReadAndClosesOnlyAfterAChoice(eSYS_LAYER_DEF layer)
    {
        var board = task_keluDialog.EntryDialog(task_keluDialog.Template, Page, "Title", "Message");
        board.Object.Layer = (int)layer;
        board.SetButton_Ok("Yes");
        board.SetIn();
        Hand.Wait(0.5f);
        // No button has been chosen yet, so SetOut must do nothing: half a second later the board
        // can still be read and tapped.
        board.SetOut();
        Hand.Wait(0.5f);
        AssertTextsCanBeRead(board);
        Hand.Tap("OK");
        Hand.WaitUntil(board.IsEnd, seconds: 0.1f);
        Assert.Equal(task_keluDialog.eBUTTON_SELECT.OK, board.GetButtonSelect());
    }

    [Fact]
    public void AnExtraButtonIsReportedByItsIndex()
    {
        var board = Open(board =>
        {
            // The order of these calls gives the index, so Minus is 0 and Plus is 1. The ordinary
            // choice stays NONE when an extra button ends the board.
            board.SetSpriteButton(Buttons.Round(board.GetMainObj(), Symbol.Minus, x: -100).Shown());
            board.SetSpriteButton(Buttons.Round(board.GetMainObj(), Symbol.Plus, x: 100).Shown());
        });
        Hand.Tap("Plus");
        Hand.WaitUntil(board.IsEnd, seconds: 0.1f);
        Assert.Equal((NONE, 1), (board.GetButtonSelect(), board.GetSpriteButton_TouchNo()));
    }

    [Fact]
    public void OkWaitsForATextOfAnAllowedLength()
    {
        // The 10 and the 4 are the greatest and least length. "abc" has three letters and leaves
        // OK switched off; with nine more typed there are twelve, of which the first ten are kept.
        var board = Open(board => board.SetInputText(default, Vector3.One, Vector3.One, TextAnchor.MiddleCenter,
            FONTTEXT_COLOR.GRAY, "", "ID", 10, 4, false));
        Hand.Tap("Field");
        Hand.Frames(2);
        Hand.Type("abc");
        Hand.Frames(2);
        Assert.False(board.m_compSpButtonYes!.GetButtonTouchOn());
        Hand.Type("defghijkl");
        Hand.Frames(2);
        Hand.TapUntil("OK", board.IsEnd, seconds: 2);
        Assert.Equal(["abcdefghij"], board.GetText_MobileInputText()!);
    }

    [Theory]
    [MemberData(nameof(Catalogue))]
    public void EveryDialogOfTheCatalogueCanBeReadAndLeftAndLeavesNothingBehind(string name)
    {
        var entry = typeof(keluDialog).GetMethod(name)!;
        // Invoke gives null for a method that returns no board. Its dialog then has to leave the
        // page by itself before the last wait runs out.
        var board = (Board?)entry.Invoke(null, [.. entry.GetParameters().Select(ArgumentFor)]);
        Hand.Wait(1.5f);
        // The board is looked up on the page because the returned one may be null.
        AssertTextsCanBeRead(Page.GetInTree<Board>()!);
        if (board != null)
        {
            // The back key of this one is the screen's.
            if (name == nameof(keluDialog.Entry_TakeOver_Select)) Hand.Tap("Send");
            else Hand.Strike(Key.Back);
            // First the choice is awaited, then SetOut sends the board away and IsEnd is awaited
            // again before Release. Only then can the page become empty.
            Hand.WaitUntil(board.IsEnd, seconds: 0.1f);
            board.SetOut();
            Hand.WaitUntil(board.IsEnd, seconds: 0.3f);
            board.Release();
        }
        Hand.WaitUntil(() => Page.Children.IsEmpty, seconds: 2);
    }

    [Fact]
    public void AServerErrorEndsWhenThePlayerHasClosedIt()
    {
        var error = task_ServerError.EntryError(task_ServerError.Template, task_ServerError.LoadError(), Page,
            SERVER_ERROR_TYPE.ERROR_RECIPE);
        Hand.Wait(1);
        // A second without a tap must not end the error; the answer button does.
        Assert.False(error.IsEnd());
        Hand.TapUntil("Answer0", error.IsEnd, seconds: 2);
    }

    [Theory]
    [InlineData("OK", true)]
    [InlineData("Button_Close", false)]
    public void SoundSettingsAreHeardAtOnceAndKeptOnlyByOk(string button, bool kept)
    {
        float before = SoundManager.GetMasterVolume_BGM();
        var settings = SoundSetting_Main.Entry(SoundSetting_Main.Template, Page, default);
        Hand.Wait(1.5f);
        // The knob's track is measured in its parent's own units: 64 gives a volume of 0.25 and
        // 192 gives 0.75, so the full way is 256. The knob is dragged to the first place, while
        // the second is a plain tap on the track.
        var knob = settings.m_cmpLinkedMeters[1].m_objLinkedKnob;
        Hand.Press(Hand.PlaceOf(knob));
        Hand.MoveTo(Hand.PlaceOf(knob.Parent!.PointToWorld(new(64, 0, 0)), Ui.Layer), 0.2f);
        Hand.Release();
        Hand.Frames(3);
        Hand.Tap(settings.m_objLinkedSpeakers[0]);
        Assert.Equal(0.25f, SoundManager.GetMasterVolume_BGM(), 0.01f);
        Assert.True(SoundManager.GetMasterMute_Se());
        Hand.Tap(Hand.PlaceOf(knob.Parent!.PointToWorld(new(192, 0, 0)), Ui.Layer));
        Assert.Equal(0.75f, SoundManager.GetMasterVolume_BGM(), 0.01f);

        Hand.TapUntil(button, settings.isEnd, seconds: 2);
        // Closing without OK brings back the volume from before. The mute is expected to be off
        // again in that case, so the test relies on sound effects being audible at its start.
        Assert.Equal(kept ? 0.75f : before, SoundManager.GetMasterVolume_BGM(), 0.01f);
        Assert.Equal(kept, SoundManager.GetMasterMute_Se());
    }

    static void AssertTextsCanBeRead(DialogBoard board)
    {
        var body = board.Object.GetInTree<DialogBody>()!.Object;
        Assert.All(board.Object.GetAllInTree<qzFontText>(), text =>
        {
            Assert.True(ReadsRightly(text.Object), $"{text} is mirrored");
            // The distance from body to text is measured along the camera's view. A text 2 units
            // nearer to the camera gives -2 and passes; 0 or more fails, so a text in the very
            // plane of the body counts as hidden. Texts on another layer than the body are exempt.
            float behind = Vector3.Dot(text.Object.Position - body.Position, Camera.Showing(body.Layer)!.Object.Forward);
            Assert.True(behind < 0 || text.Object.Layer != body.Layer, $"{text} lies behind its board");
        });
    }

    /// <summary>
    /// The order of the arms matters: the first two parameters go by position, whatever their type,
    /// and the prefab names come before SceneObject, or a prefab of that type would get a bare
    /// thumbnail. Whatever is left gets its default instance, which for an enum or a struct is the
    /// zero value and for a class needs a constructor without parameters.
    /// </summary>
    object ArgumentFor(ParameterInfo parameter) => parameter.Position switch
    {
        0 => Board.Template,
        1 => Page,
        _ when parameter.ParameterType == typeof(Sprite) => Symbols.Coin(),
        _ when parameter.ParameterType == typeof(string) => "text",
        _ when parameter.Name!.StartsWith("prefab") => Buttons.Template(() => Buttons.Pill(null, "Movie", "Watch")),
        _ when parameter.ParameterType == typeof(SceneObject) => new SceneObject("Thumbnail", Page),
        _ => Activator.CreateInstance(parameter.ParameterType)!,
    };

    /// <summary>
    /// The set-up runs before SetIn, so layer, buttons and texts are in place when the board comes
    /// in. The half second lets it arrive before a test taps on it.
    /// </summary>
    Board Open(Action<Board> setUp)
    {
        var board = Board.EntryDialog(Board.Template, Page, default, "Title", "Message");
        board.SetButton_Ok("Yes");
        setUp(board);
        board.SetIn();
        Hand.Wait(0.5f);
        return board;
    }
}
