namespace Kelu.MiniGames.MG306;

/// <summary>A string of sausages in front of a window, and a tray below it.</summary>
sealed class MG306_Scene : IContent
{
    public const string Name = "MG306_CutSausage";

    /// <summary>Lets the sausages swing briskly.</summary>
    const float Gravity = 260;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        StepItems.Register(catalogue, "MENU_GameSelect_306_00", root =>
        {
            for (int i = 0; i < 3; i++) Sausages.Build(root.AddChild("Sausage", new(0, 3, 5 * i - 5)).Turned(90, 0, 0));
        });
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 33.5f, 0), pitch: 10, distance: 174);
        stage.Root.Add(new SceneGravity { Strength = Gravity });
        OpenWindow.Build(stage.Root);
        var game = stage.Add(new MG306_Main
        {
            m_resIngred = SceneObject.Template(Sausages.BuildString),
            Tray = SausageTray.Build(stage.Root),
        });
        Caption<Tip>.Build(stage.Root2D, game: 306, () => game.Advice, warnings: [Tip.Struck, Tip.TooLate]);
    }
}
