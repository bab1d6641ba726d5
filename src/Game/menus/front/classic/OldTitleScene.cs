namespace Kelu.Game;

/// <summary>Builds the older title: the logo in the middle of a sunny wall, between Kelu and Brom.</summary>
sealed class OldTitleScene : IContent
{
    const float LogoY = 62;

    static readonly Clip Beckon = Clip.Loop("Beckon", 1.4f).Scale("Start", 1, 1.06f, 1);

    public void Register(Catalogue catalogue) => catalogue.Scene("Menu_Title_Canvas", Build);

    static void Build()
    {
        Menu_Title_Canvas.ChooseKanji();
        FrontStage.AtTheSides(Characters.Kelu(eSYS_LAYER_DEF.eL_3D_01), Characters.Brom(eSYS_LAYER_DEF.eL_3D_01));
        var root = Ui.Group(null, "OldTitle");
        var start = Buttons.Pill(root, "Start", "", 0, -134, width: 330, height: 78, picture: "cooking").Staying();
        root.Animate(Beckon);
        var logo = Ui.Group(root, "Logo");
        TitleLogo.Build().Put(logo, new(0, LogoY, 0));

        root.Add(new Menu_Title_Canvas
        {
            m_objTitle_Base = logo.Hidden(),
            m_prefabTitleBG_Canvas = SceneObject.Template(Background),
            m_prefabLight = eff_PT_LightEx.LoadPrefab(EFF_PT_LIGHT_EX.COLORFUL_01)!,
            m_prefabInfoJSON = task_InfoJson.Template,
            m_prefabtask_DispTips = task_DispTips.Template,
            POS_TIPS = new(0, -222, -1),
            CIRCLE_KIRA_OFF_Y = 30,
            CIRCLE_KIRA_W = 380,
            CIRCLE_KIRA_H = 160,
        }.Furnished(root, column: root, start, isVersionAbove: true));
    }

    static SceneObject Background()
    {
        var wall = FrontStage.Wall(Backdrops.Wallpaper(Palette.Sunshine, "cupcake", "carrot", "star", "croissant"));
        wall.Name = "TitleWall";
        Ui.Image(wall, UiSprites.Rays(900), y: LogoY);
        return wall;
    }
}
