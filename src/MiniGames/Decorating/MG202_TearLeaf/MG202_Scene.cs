using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG202;

/// <summary>The dish on the table, and before it the tray with its toppings.</summary>
sealed class MG202_Scene : IContent
{
    public const string Name = "MG202_TearLeaf";

    /// <summary>The badge of a number, and how far it hangs down from its object: the next piece is near.</summary>
    const float BadgeSize = 27, Drop = 39;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_pizza_02,
            root => root.Part("Pizza", Materials.Wet, () => Preparations.PizzaBase(0)));
    }

    static void Build()
    {
        float height = MG202_TearLeaf.IsInGlass ? 5.2f : 1.5f;
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, height, 4), pitch: 56, distance: 108);
        Surroundings.Build(stage.Root, MG202_TearLeaf.ChosenVariant());
        var game = stage.Add(new MG202_TearLeaf
        {
            m_resPfbIngreds =
            [
                .. Enumerable.Range(0, (int)eMG202_MG_NO.MAX)
                    .Select(variant => SceneObject.Template(() => Servings.Build((eMG202_MG_NO)variant))),
            ],
            RES_NUMBER = SceneObject.Template(Number),
            ToolLooks = Servings.ToolLooks,
        });
        Caption<Tip>.Build(stage.Root2D, game: 202, () => game.Advice, cues: [Tip.Pull], warnings: [Tip.Wrong]);
    }

    static SceneObject Number()
    {
        var number = Ui.Group(null, "Number");
        return number.Add(new scr202_Number
        {
            OBJ_NUMBER = [.. Enumerable.Range(0, 7).Select(digit => Ui.Image(number, Badge(digit), y: -Drop).Object)],
        }).Object;
    }

    /// <summary>It is shown at twice its size.</summary>
    static Sprite Badge(int digit) => Painter.Sprite($"Number {digit}", BadgeSize + 8, BadgeSize + 8, p =>
    {
        p.Slab(Circle(BadgeSize / 2), Slabs.Primary, lip: 2.5f);
        p.Text($"{digit}", TextStyles.On(Slabs.Primary, 19));
    }, variant: digit, pixelsPerUnit: 4);
}
