namespace Kelu.MiniGames.MG359;

/// <summary>A block of ice on a small board, with a tub of noodles behind it.</summary>
sealed class MG359_Scene : IContent
{
    public const string Name = "MG359_CrushIce";

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_icepick_00, IcePick.Build);
        StepItems.Register(catalogue, "MENU_GameSelect_359_00", root =>
            NoodleTub.Fill(Tool_Common.Load(eRES_TOOL_COMMON.tool_tarai_00)!.Copy(root).Scaled(0.8f)));
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 3.4f, 0.6f), pitch: 46, distance: 132);
        var game = stage.Add(new MG359_CrushIce
        {
            p_IngredData = SceneObject.Template(Ice.BuildBlock),
            p_FragmentData = SceneObject.Template(Ice.BuildChip),
            p_AnimMat = SceneObject.Template(Ice.BuildTrail),
            p_FallPrefab = SceneObject.Template(Ice.BuildCrushed),
        });
        Caption<Tip>.Build(stage.Root2D, game: 359, () => game.Advice, cues: [Tip.Done],
            warnings: [Tip.SlipsLeft, Tip.SlipsRight, Tip.Lost]);
    }
}
