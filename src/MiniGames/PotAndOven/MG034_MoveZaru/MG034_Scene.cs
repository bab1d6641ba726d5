/*
 * Registers a builder under the scene's name; the builder sets up the table stage, the colander,
 * the pot's pivot and the game. One entry of Drained.All feeds both the game and the pile, so the
 * pieces that fly match what heaps up. The colander must be made before the game, because the edge
 * marker and the pile become its children.
 */
namespace Kelu.MiniGames.MG034;

/// <summary>The pot beside the colander.</summary>
sealed class MG034_Scene : IContent
{
    public const string Name = "MG034_MoveZaru";

    static readonly Vector3 PivotPlace = new(-2.5f, 10.43f, 0), ColanderPlace = new(10.5f, 0, 0);

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var food = Drained.All[MG034_MoveZaru.ChosenFood()];
        // The camera stands 143 away at a RoomAtSides of 0 and 118 at 1.
        float distance = float.Lerp(143, 118, MiniGameStage.RoomAtSides);
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(-2.4f, 10.5f, 0), pitch: 40, distance);
        var root = stage.Root;
        var colander = root.AddChild("Colander", ColanderPlace);
        Tool_Common.Load(eRES_TOOL_COMMON.tool_zaru_00)!.Copy(colander);
        var game = stage.Add(new MG034_MoveZaru
        {
            p_FileData = food,
            p_NabeBaseModel = root.AddChild("Pot's base", PivotPlace).AsMover(),
            p_ZaruBaseObj = colander,
            p_ZaruEdgeObj = colander.AddChild("Edge", new(Tools.Colander.Hollow!.RimRadius, 0, 0)),
            s_ZaruIngredModel = Pile.Build(colander, food),
            p_MeterTask = MG_Meter.LoadMgMeterBarComponent(stage.Root2D),
        });
        Caption<Tip>.Build(
            stage.Root2D, game: 34, () => game.Advice, cues: [Tip.Good, Tip.Knock], warnings: [Tip.Less, Tip.Empty]);
    }
}
