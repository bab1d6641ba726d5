namespace Kelu.MiniGames.MG326;

/// <summary>A stand on the table, with the ropes that wait at its right and a tray for the horns at its left.</summary>
sealed class MG326_Scene : IContent
{
    public const string Name = "MG326_RollInStick";

    const string Rope = "Rope";
    const float Aside = 14, BoardTop = 0.6f;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_cornet_type_00, HornMould.Build);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 9, 0), pitch: 22, distance: 104);
        stage.Root.Part("Boards", Materials.Clay, static () => Board().Move(Aside, 0, 0).AndMirrored()).WithoutShadow();
        var game = stage.Add(new MG326_Main
        {
            m_resIngred = SceneObject.Template(Dough),
            m_resRollTool = SceneObject.Template(HornMould.BuildStand),
            Waiting = [.. Enumerable.Range(0, MG326_Main.c_iClearCntMax - 1).Select(i =>
                stage.Root.Part(Rope, Materials.Clay, WindingRope.Snail)
                    .At(-Aside, BoardTop, 3 - 8f * i).Turned(0, 60 * i, 0).Scaled(0.45f))],
            Done = [.. Enumerable.Range(0, MG326_Main.c_iClearCntMax - 1).Select(i =>
                stage.Root.Part("Horn", Materials.Vegetable, static () => Bakery.Horn(0).Turn(90, 0, 0).Move(0, 4, 0))
                    .At(Aside, BoardTop, 3 - 8f * i).Hidden())],
        });
        Caption<Tip>.Build(stage.Root2D, game: 326, () => game.Advice, cues: [Tip.Ready], warnings: [Tip.Slipping, Tip.Fallen]);
    }

    static SceneObject Dough()
    {
        var root = new SceneObject("Dough").AsMover();
        WindingRope.Build(root, Rope, MG326_Main.DoughHeight);
        root.Animate(Clip.Once(HornMould.Roll, 1).Set(Rope, WindingRope.Winding, 0, 1));
        return root.Add(new MG326_Ingred { m_cmpAnimator = root.Get<Animator>()! }).Object;
    }

    static Shape Board() => Shape.Extrude(Outline.Rectangle(7.6f, 16.5f, 1.6f), BoardTop).Move(0, BoardTop / 2, -1)
        .Paint(Palette.Sky.Lighter(0.6f));
}
