/*
 * Plays a device whose game service is always present and can share. Authenticate keeps the
 * callback, so that the caller can decide through Answer when and how the sign-in ends, unless
 * AnswersAtOnce is set. ShowAchievements puts up a board whose Page component watches the close
 * button.
 */
namespace Kelu.Game;

/// <summary>A device with a game service, for the gallery and the tests. It signs everybody in.</summary>
sealed class SampleGameService : DevicePlatform
{
    public const string CloseButton = "CloseAchievements";

    /// <summary>Otherwise somebody else gives the <see cref="Answer"/>.</summary>
    public bool AnswersAtOnce;

    /// <summary>
    /// Stays null until the first Authenticate, and is set even when the answer has already been
    /// given.
    /// </summary>
    public Action<bool>? Answer { get; private set; }

    public override bool HasGameService => true;

    public override bool CanShare => true;

    public string? SharedPicture { get; private set; }

    /// <summary>
    /// Only the picture is remembered; the text and the address are dropped.
    /// </summary>
    public override void Share(string text, string address, string picture) => SharedPicture = picture;

    public override void Authenticate(Action<bool> done)
    {
        Answer = done;
        if (AnswersAtOnce) done(true);
    }

    public override void ShowAchievements()
    {
        var page = FacingCamera.Group(null, "ServicePage", eSYS_LAYER_DEF.eL_2D_LAST, z: 5);
        keluFunc_Menu.EntryKelu_BlackBoardEx_Direct(page, Vector3.Zero, eSYS_LAYER_DEF.eL_2D_LAST);
        Ui.Image(page, UiSprites.Board(620, 420));
        Ui.Picture(page, "trophy", 240);
        page.Add(new Page { Close = Buttons.Round(page, Symbol.Close, 300, 200, colors: Slabs.Over, name: CloseButton).Ready() });
        page.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_2D_LAST);
    }

    sealed class Page : Component
    {
        public task_SpriteButton Close = null!;

        protected override void OnUpdate()
        {
            // The component sits on the board's outermost group, so destroying its object takes
            // the whole board away.
            if (Close.IsButtonTouch()) Object.Destroy();
        }
    }
}
