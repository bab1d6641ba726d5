/*
 * Registers the title scene and one logo template for each language name. Build sets up the
 * kitchen first, then the interface, and last the Menu_Title that holds both the parts made here
 * and those from Furnished.
 */
namespace Kelu.Game;

/// <summary>Builds the title: the logo and Start on the left, Kelu in her kitchen on the right.</summary>
sealed class TitleScene : IContent
{
    const float ColumnX = -140;

    static readonly Clip Beckon = Clip.Loop("Beckon", 1.4f).Scale("Start", 1, 1.06f, 1);

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Menu_Title", Build);
        // The position in the name array is cast to LANGUAGE_CODE, so the array and the enum must
        // keep the same order.
        foreach (var (language, suffix) in qzLanguage.m_strLangName_Array.Index())
        {
            catalogue.Template(Menu_Title.LogoPath + suffix, () => TitleLogo.Build(LogoDesign.Of((LANGUAGE_CODE)language)));
        }
    }

    static void Build()
    {
        var stage = FrontStage.Room(new(26, 24, 0), distance: 340);
        FrontStage.StartCooking(stage);
        FrontStage.Kelu(stage, new(-4, -9, 60), scale: 0.68f, turn: 12).Object.Add<Hostess>();

        var root = Ui.Group(null, "Title");
        var column = Ui.Group(root, "Column", ColumnX);
        var start = Buttons.Pill(column, "Start", "", 0, -200, width: 330, height: 84, picture: "cooking").Staying();
        // The clip finds the button by its name, "Start".
        column.Animate(Beckon);

        var title = root.Add(new Menu_Title
        {
            m_objTitlePlace = Ui.Group(column, "LogoPlace", y: 122),
            CIRCLE_KIRA_OFF_Y = 132,
            m_prefabInfoStickers = task_InfoStickers.Template,
            m_prefab_FoodnGetAnim = task_FoodonGetAnim.Template,
        }.Furnished(root, column, start));
        // Has to follow Furnished, which creates the sparkle area.
        title.m_compAreaKira.Spared = new(30, -190, 470, 320);
    }
}
