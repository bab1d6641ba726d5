/*
 * Shows three tips and two messages as strips, with a button below that opens a tip as a pop-up.
 * OnStarted builds the strips and the button; OnUpdate then polls the button, opens the pop-up at
 * a touch and releases it once it reports its end.
 */
using static Kelu.Game.task_DispTips.TIPS_TYPE;

namespace Kelu.Game;

/// <summary>Shows the strips with tips and messages, and the buttons that open tips.</summary>
sealed class TipsGallery : Component, IContent
{
    task_SpriteButton _button = null!;
    /// <summary>
    /// Null until the button is first touched.
    /// </summary>
    task_DispTips? _popUp;

    public void Register(Catalogue catalogue) =>
        catalogue.Scene("Gallery_Tips", () => Ui.Group(null, "Page").Add<TipsGallery>());

    protected override void OnStarted()
    {
        Launch.StartServices();
        Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Sunshine);
        // The strips go down in steps of 84, to 260, 176 and 92; the messages below follow at 8
        // and -82.
        foreach (var (i, type) in ((task_DispTips.TIPS_TYPE[])[TIPS_REQ_RECIPE, TIPS_RST_FUKIDASI, TIPS_ITEM_GIFT]).Index())
            task_DispTips.SetInit_DispOnly(task_DispTips.Template, Object, new(0, 260 - 84 * i, 0), type);
        foreach (var (i, type) in ((task_DispTips.TIPS_TYPE[])[MESS_RST_CHAIR, MESS_FISHING_TUTO_01]).Index())
            task_DispTips.SetInit_Message(task_DispTips.Template, Object, new(0, 8 - 90 * i, 0), type);
        _button = func_Button_tips_00.entryKoukokuTipsButton(func_Button_tips_00.Template, Ui.Group(Object, "Adverts"));
        _button.Object.Active = true;
        _button.Object.LocalPosition = new(0, -220, 0);
        _button.SetButtonAnimIn();
        _button.SetButtonTouchOn(true);
    }

    protected override void OnUpdate()
    {
        // The field is tested first, so the button is not even asked while a pop-up is held.
        if (_popUp == null && _button.IsButtonTouch())
            _popUp = task_DispTips.SetInit_PopUp(task_DispTips.Template, Object, new(0, 0, -20), TIPS_KOUKOKU,
                keluFunc_Menu.ReadKelu_WhiteBoard());
        if (_popUp != null && _popUp.CheckEnd()) _popUp.Release();
    }
}
