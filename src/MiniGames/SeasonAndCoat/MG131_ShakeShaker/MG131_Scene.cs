namespace Kelu.MiniGames.MG131;

/// <summary>The bag in the middle, seen from above against the table.</summary>
sealed class MG131_Scene : IContent
{
    public const string Name = "MG131_ShakeShaker";

    /// <summary>The distance of the bag from the middle of the table.</summary>
    const float BagDepth = 16;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_hukuro_00_00, StarchBag.BuildProp);
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 27, BagDepth), pitch: 40, distance: 82);
        FryTable.Lay(stage.Root);
        var plane = stage.Root.AddChild("Touch plane", new(0, 0, BagDepth));
        plane.Add(new BoxCollider { Size = new(300, 300, 0.02f), IsTrigger = true });
        var game = stage.Add(new MG131_Main { m_resIngred = SceneObject.Template(StarchBag.Build), m_objTpCollider = plane });
        Caption<Tip>.Build(stage.Root2D, game: 131, () => game.Advice, cues: [Tip.Finish], warnings: [Tip.Gently, Tip.Flown]);
    }
}
