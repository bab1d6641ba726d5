namespace Kelu.Game;

/// <summary>All that a second copy of the program shows: two would overwrite each other's progress.</summary>
public sealed class AlreadyOpenScene : IContent
{
    public const string Name = "AlreadyOpen";

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, () =>
    {
        Ui.Backdrop(Ui.Group(null, "Screen"), BackdropPattern.Dots, Palette.Mint);
        StorageNotice.Show(null, eKELU_SYS_TEXT.ALREADY_OPEN).Answered = static _ => Application.Quit();
    });
}
