using static Kelu.MiniGames.MG113._MG113_PARA_DEF;

namespace Kelu.MiniGames.MG113;

/// <summary>A pot on the stove, with the buttons for the flame in front of it.</summary>
sealed class MG113_Scene : IContent
{
    public const string Name = "MG113_TemperatureControl";

    /// <summary>Above the buttons.</summary>
    const float CaptionY = -160;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var dish = MG113_Main.ChosenDish();
        var (prop, tool) = dish switch
        {
            _PAELLA => (eRES_TOOL_COMMON.tool_PaellaNabe_00_00, Tools.PaellaPan),
            _ROAST => (eRES_TOOL_COMMON.tool_dutch_oven_00, Tools.Pot),
            _ => (eRES_TOOL_COMMON.tool_nabe_00_00, Tools.Pot),
        };
        var (middle, distance) = dish == _PAELLA ? (new Vector3(0, 2, 1.6f), 152) : (new(0, 6, 0.4f), 121);
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._CONRO, lookAt: middle, pitch: 58, distance);
        var root = stage.Root;
        root.Add(new RoomWithout { Appliances = ["KitchenSwitch", "Kettle"] });
        float room = MiniGameStage.RoomAtSides;
        RecipeSide.Build(root, dish, aside: dish == _PAELLA ? float.Lerp(22.5f, 25, room) : float.Lerp(17.4f, 21, room));
        var pot = Tool_Common.Load(prop)!.Copy(root);
        var food = PotFoods.Build(pot, tool, dish);
        var lid = dish == _ROAST ? Lid(root) : null;
        food.Lid = lid?.Children[0].Children[0];
        if (dish == _PAELLA) root.Add<WideFlames>();
        var game = stage.Add(new MG113_Main
        {
            m_objNabe = pot,
            m_objNabeFuta = lid,
            m_cmpIngred = food,
            m_cmpLinkedMeterClear = MG_Meter.LoadMgMeterBarComponent(stage.Root2D),
            m_resKitchenSwitch = task_KitchenSwitch.Load_2D()!,
        });
        Caption<Tip>.Build(stage.Root2D, game: 113, () => game.Advice, warnings: [Tip.Hot, Tip.Cold, Tip.Spilt], y: CaptionY);
    }

    /// <summary>It leans on the far rim, so that the roast can be seen.</summary>
    static SceneObject Lid(SceneObject stove)
    {
        var lid = stove.AddChild("Lid's place", new(0, Tools.Pot.Hollow!.Rim, 0)).AddChild("Lid").AsMover().Hidden();
        var askew = lid.AddChild("Askew", new(0, -1.7f, -13.2f)).Turned(-26, 0, 0);
        Tool_Common.Load(eRES_TOOL_COMMON.tool_dutch_oven_00_futa)!.Copy(askew).AsMover();
        return lid;
    }
}
