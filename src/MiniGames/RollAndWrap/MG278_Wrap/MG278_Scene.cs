/*
 * Sets the stage for MG278_Wrap and hands it its objects in arrays that it indexes by the bites
 * wrapped so far, so the dish needs at least CLEAR_MAX morsels to fill Packed.
 */
namespace Kelu.MiniGames.MG278;

/// <summary>A laid cutting board, and behind it the papers that wait and the lunch box for the bites that are wrapped.</summary>
sealed class MG278_Scene : IContent
{
    public const string Name = "MG278_Wrap";

    const int SushiLunchBox = 83;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 3.6f, -2.8f), pitch: 42, distance: 92);
        var dish = Dishes.ByNumber[SushiLunchBox];
        var box = stage.Root.AddChild("Lunch box", new(9.4f, 0, -17)).Scaled(0.6f);
        dish.Ware.Build(box, "Ware");
        var food = dish.BuildBase(box, "Food").At(0, dish.Ware.Floor, 0);
        // Waiting starts at 1, because the first paper jumps in before any bite is wrapped: with
        // CLEAR_MAX at 3, two papers lie at x = -10.7 and -16.9.
        var game = stage.Add(new MG278_Wrap
        {
            m_prefabIngred = [.. Enumerable.Range(0, MG278_Wrap.CLEAR_MAX).Select(static i =>
                SceneObject.Template(() => SushiSweet.Build(i)))],
            Waiting = [.. Enumerable.Range(1, MG278_Wrap.CLEAR_MAX - 1).Select(i =>
                SweetPaper.Folded(stage.Root, i).At(-4.5f - 6.2f * i, 0, -16).Turned(0, 20 * i, 0))],
            LunchBox = box,
            Packed = [.. dish.Morsels.Select((morsel, i) => morsel.Build(food, $"Bite {i}").Hidden())],
        });
        // Follows Advice, not Step, since only Advice can become Tip.Wrong.
        Caption<Tip>.Build(stage.Root2D, game: 278, () => game.Advice, warnings: [Tip.Wrong]);
    }
}
