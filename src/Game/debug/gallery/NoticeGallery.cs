/*
 * Puts three slide switches on a page and plays notices over them. OnStarted builds the switches
 * and then starts ShowAll, which opens a notice, waits for its end and goes on to the next.
 * Meanwhile OnUpdate polls the switches through the list they share.
 */
namespace Kelu.Game;

/// <summary>Shows the slide switches, and over them one notice after another.</summary>
sealed class NoticeGallery : Component, IContent
{
    readonly List<task_SwitchButton> _switches = [];

    public void Register(Catalogue catalogue) =>
        catalogue.Scene("Gallery_Notices", () => Ui.Group(null, "Page").Add<NoticeGallery>());

    protected override void OnStarted()
    {
        Launch.StartServices();
        Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Lilac);
        for (int i = 0; i < 3; i++)
        {
            // The switches stand at x = -280, 0 and 280. The first gets false for AutoOnOff, the
            // others true, and only the third is disabled.
            var control = task_SwitchButton.EntrySwitchButton_PopUp(task_SwitchButton.Template, Object,
                new(280 * i - 280, 255, 20), Vector3.One);
            control.setType_AutoOnOff(i > 0);
            control.setPopUp_Disp(true);
            control.setDisable(i == 2);
            _switches.Add(control);
        }
        StartRoutine(ShowAll());
    }

    protected override void OnUpdate()
    {
        // The answers are dropped; the calls count only for what they do to the switch.
        foreach (var control in _switches)
        {
            control.isPopUp_Disp();
            control.isSwitchTouch();
        }
    }

    IEnumerator<Wait> ShowAll()
    {
        yield return Wait.Seconds(1);
        yield return Wait.For(StartRoutine(ContestExplanation.Show(Object)));

        var address = task_PopUp_Address.Entry(task_PopUp_Address.Template, Object);
        yield return Wait.Until(address.IsEnd);
        address.Release();

        _MenuSystem.SET_MM_THANQ_COIN_WORLD(12_345_678);
        var thanks = task_PopUp_ThanksCoin.Entry(task_PopUp_ThanksCoin.Template, Object);
        yield return Wait.Until(thanks.IsEnd);
        thanks.Release();

        // Functions instead of boards, so the second board is not made until the first has been
        // released.
        Func<AgeBoard>[] boards =
        [
            static () => keluAgeCheckBoard2.Entry(keluAgeCheckBoard2.Template, new(0, 0, -20), 20),
            static () => keluAgeCheckBoard.Entry(keluAgeCheckBoard.Template, new(0, 0, -20), 35),
        ];
        foreach (var open in boards)
        {
            var board = open();
            board.SetBlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard());
            yield return Wait.Until(board.IsProcEnd);
            board.Release();
        }
        // Starts a new round and lets this one end, so rounds do not nest. The new round begins
        // with the one-second wait again.
        StartRoutine(ShowAll());
    }
}
