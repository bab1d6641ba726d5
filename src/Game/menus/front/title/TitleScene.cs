namespace Kelu.Game;

/// <summary>Builds the title: the logo and Start on the left, Kelu in her kitchen on the right.</summary>
sealed class TitleScene : IContent
{
    const float ColumnX = -140;

    static readonly Clip Beckon = Clip.Loop("Beckon", 1.4f).Scale("Start", 1, 1.06f, 1);

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Menu_Title", Build);
        foreach (string suffix in qzLanguage.m_strLangName_Array.Distinct())
        {
            catalogue.Template(Menu_Title.LogoPath + suffix, TitleLogo.Build);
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
        column.Animate(Beckon);
        var left = FrontStage.Corner(root, qzAnchor.Side.BottomLeft);
        var smallPrint = Ui.Group(left, "SmallPrint", z: 10);
        var right = FrontStage.Corner(root, qzAnchor.Side.TopRight);

        root.Add(new Menu_Title
        {
            m_compButton_Start = start,
            m_compButton_Language =
                Buttons.Pill(right, "Language", "", -108, -40, 184, 50, Slabs.Secondary, "globe_with_meridians").Staying(),
            m_compFontText_Version = Texts.On(smallPrint, "", Slabs.Title, 15, 66, 18, width: 120),
            m_objTitleCopy = Texts.On(column, keluMgNameText.Shared("Credit"), Slabs.Title, 16).Object.Hidden(),
            m_objTitlePlace = Ui.Group(column, "LogoPlace", y: 122),
            m_compAreaKira = FrontEffects.AreaSparkle(root),
            m_prefab_CircleKira = FrontEffects.CircleSparkle,
            CIRCLE_KIRA_OFF_Y = 132,
            m_prefabDialog = task_keluDialog_2DCom.Template,
            m_prefab_GetCoinBonusChance = Menu_GetCoinBonusChance.Template,
            m_prefabInfoStickers = task_InfoStickers.Template,
            m_prefabtask_FB_PresentFunc = task_FB_PresentFunc.Template,
            m_prefabGetPresent_Recipe = task_GetPresent_Recipe.Template,
            m_prefab_KeluCoin = task_DispCoin.Template,
            m_prefabGetPressentDialog = task_GetPresentDialog.Template,
            m_prefab_FoodnGetAnim = task_FoodonGetAnim.Template,
            m_prefab_GetPresent = task_GetPresent.Template,
            m_spriteTShirt = Pictures.Shadowed("t_shirt", 220),
        });
    }
}
