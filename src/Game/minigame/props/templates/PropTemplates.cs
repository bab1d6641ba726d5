using static Kelu.Game.eRES_TOOL_COMMON;
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Game;

/// <summary>
/// The templates that <see cref="Tool_Common.Load"/> gives: models of the art kit with their components and inner parts.
/// A new one gets an <see cref="IContent"/> class and a file of its own, or is added by the scene of the only game that uses it.
/// </summary>
public sealed partial class PropTemplates : IContent
{
    /// <summary>Props that are only shown. Those with a colour of the player's choice take it by themselves.</summary>
    static readonly PlainProp[] PlainProps =
    [
        new(tool_cloth_00_00, Tools.Cloth),
        new(tool_cloth_01, Tools.Cloth, Palette.Rose, 0.95f),
        new(tool_cloth_03, Tools.Cloth, Palette.Sky, 0.6f),
        new(tool_manaita_00, Tools.Board),
        new(tool_manaita_05, Tools.Board, Palette.Grain),
        new(tool_CheeseBoard_00, Tools.Board, Palette.Grain, 0.7f),
        new(tool_bowl_03, Tools.Bowl, Scale: 0.8f),
        new(tool_nabe_02, Tools.StockPot),
        new(tool_nabe_04, Tools.Pot),
        new(tool_PaellaNabe_00_00, Tools.PaellaPan),
        new(tool_dutch_oven_00, Tools.Pot, Palette.Iron),
        new(tool_dutch_oven_00_futa, Tools.Lid, Palette.Iron),
        new(tool_zaru_00, Tools.Colander),
        new(tool_bat_00, Tools.Tray),
        new(tool_bat_04, Tools.Tray, Scale: 0.75f),
        new(tool_bat_06, Tools.DrainingTray, Palette.Sky),
        new(tool_bat_06_01, Tools.DrainingTray, Palette.Rose),
        new(tool_dish_03, Tools.Plate, Palette.Coral),
        new(tool_dish_26_00, Tools.Plate, Palette.Rose, 0.8f),
        new(tool_cloche_00_00, Tools.Cloche),
        new(tool_cloche_00_01, Tools.Plate, Palette.Brass, 1.1f),
        new(tool_fryturn_00, Tools.Turner),
        new(tool_saibasi_00, Tools.Chopsticks),
        new(tool_hera_00, Tools.Spatula),
        new(tool_hoippa_00, Tools.Whisk),
        new(tool_hake_00a, Tools.Brush),
        new(tool_hake_02a, Tools.Brush),
        new(tool_hotyo_04, Tools.FishKnife),
        new(tool_hotyo_10, Tools.Knife),
        new(tool_fork_01, Tools.Fork, Palette.Coral),
        new(tool_fork_02, Tools.Fork, Palette.Sunshine),
        new(tool_spoon_00, Tools.Spoon),
        new(tool_spoon_01, Tools.Spoon),
        new(tool_spoon_03, Tools.Spoon, Palette.Rose, 0.75f),
        new(tool_otama_00_02, Tools.Ladle),
        new(tool_chakoshi_00, Tools.TeaStrainer),
        new(tool_peeler_00, Tools.Peeler),
        new(tool_nobasu_00, Tools.RollingPin),
        new(tool_oroshigane_00, Tools.Grater, Palette.Tangerine),
        new(tool_sibori_00, Tools.PipingBag),
        new(tool_sibori_08, Tools.PipingBag, Palette.Butter),
        new(tool_sibori_14, Tools.PipingBag, Palette.EggCream),
        new(tool_syrup_00, Tools.Bottle, Palette.Cherry),
        new(tool_syrup_03, Tools.Bottle, Palette.Mint),
        new(tool_syrup_05, Tools.Bottle, Palette.Sky),
    ];

    public void Register(Catalogue catalogue)
    {
        foreach (var prop in PlainProps)
        {
            Add(catalogue, prop.Kind, root => Model(root, prop.Tool, prop.Paint).Scaled(prop.Scale));
        }

        RegisterVessels(catalogue);
        RegisterUtensils(catalogue);
        RegisterSpecial(catalogue);
        RegisterMachines(catalogue);
        ToolPaints.Register(catalogue);
    }

    /// <summary>
    /// Registers a prop whose models and components <paramref name="build"/> adds to the object that it is given.
    /// </summary>
    public static void Add(Catalogue catalogue, Kind kind, Action<SceneObject> build) => Add(catalogue, kind.ToString(), build);

    static void Add(Catalogue catalogue, string name, Action<SceneObject> build) =>
        catalogue.Template(_Morvane_Folder.COM_TOOL_PROP + name, () =>
        {
            var root = new SceneObject(name);
            build(root);
            return root;
        });

    /// <summary>
    /// The tool's model as a child of the prop, with a colour slot if the prop's name is that of a recolourable utensil.
    /// </summary>
    public static SceneObject Model(SceneObject root, Tool tool, Color? paint = null)
    {
        if (RecolourableTool.Named(root.Name) is not { } utensil)
        {
            return tool.Build(root, paint);
        }

        root.Add<Tool_Common>();
        return tool.BuildWithSlot(root, tool.Picture(utensil.TextureName, tool.Paint));
    }

    /// <summary>A utensil that is only to be seen, in the player's colour, for a scene that is being built.</summary>
    public static SceneObject Shown(eTOOL_CHG_COLOR_DEF kind, Tool tool, SceneObject parent)
    {
        var root = new SceneObject(RecolourableTool.All[(int)kind].ObjectNames[0], parent);
        Model(root, tool);
        return root;
    }

    /// <summary>A box around the model, switched off.</summary>
    public static BoxCollider BoxAround(SceneObject root, SceneObject model)
    {
        var bounds = model.GetInTree<MeshRenderer>(includeInactive: true)!.Bounds;
        return root.Add(new BoxCollider { Center = bounds.Center, Size = bounds.Size, Enabled = false });
    }

    sealed record PlainProp(Kind Kind, Tool Tool, Color? Paint = null, float Scale = 1) : IShared;
}
