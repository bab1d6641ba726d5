namespace Kelu.MiniGames.MG107;

/// <summary>Five jars in a row, and a saucer in front of them.</summary>
sealed class MG107_Scene : IContent
{
    public const string Name = "MG107_JamInsert";

    /// <summary>In frames. An unhurried player needs two thirds of it.</summary>
    const int TimeLimit = 1680;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 4.2f, -3), pitch: 38, distance: 96);
        var game = stage.Add(new MG107_JamInsert
        {
            p_TimeLimit = TimeLimit,
            p_FileData = new(
                OfEachKind(JamMacaron.Shell), OfEachKind(JamMacaron.Lid), OfEachKind(JamMacaron.Jam), OfEachKind(JamJar.Build)),
            p_StartBowl = MacaronPlates.Saucer(stage.Root),
            p_LastDishData = SceneObject.Template(MacaronPlates.Last),
        });
        Caption<Tip>.Build(stage.Root2D, game: 107, () => game.Advice, warnings: [Tip.Wrong]);
    }

    static SceneObject[] OfEachKind(Func<int, SceneObject> build) =>
        [.. Enumerable.Range(0, MG107_JamInsert.KIND_NUM).Select(kind => SceneObject.Template(() => build(kind)))];
}
