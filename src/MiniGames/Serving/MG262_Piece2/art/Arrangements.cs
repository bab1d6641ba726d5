using static Kelu.Art.Garnish;
using static Kelu.Art.Preparations;

namespace Kelu.MiniGames.MG262;

/// <summary>
/// What is arranged in each variant: a finished dish without its last pieces, or a pot that waits for its food.
/// </summary>
static class Arrangements
{
    /// <summary>The ware with its food, but without a lid.</summary>
    public const string Table = "Table";

    const float LeastTouch = 4, SauceLevel = 0.3f;
    const int Leaves = 5;

    /// <summary>By variant, how large the food is and how far it stands from the middle, to fill the view.</summary>
    static readonly (float Size, Vector3 Place)[] Fits =
    [
        (1.32f, new(1, 0, 0.8f)), (1, new(2.5f, 0, -1)), (1.2f, new(3, 4.5f, 0)), (1.2f, new(3, 4.5f, 0)),
        (0.95f, new(3, 0, -2.5f)),
        (0.95f, new(3.5f, 0, -2.5f)), (0.95f, new(3.5f, 0, -3)), (1, default), (1.4f, new(4, 0, 0)), (0.95f, new(3.5f, 0, -2.5f)),
    ];

    /// <summary>The recipe's dish by variant; 0 has a pot instead.</summary>
    static readonly int[] DishNumbers = [0, 59, 9, 9, 35, 30, 65, 0, 73, 75];

    /// <summary>In the outlines of the rolls, which are told apart by nothing else.</summary>
    static readonly Material FaintPick = Faint(Materials.Clay);

    static readonly Morsel[] Rolls =
    [
        Roll(2.3f, -4.1f, 90, 0),
        Roll(4.1f, 2.3f, 0, 1),
        Roll(-2.3f, 4.1f, 90, 2),
        Roll(-4.1f, -2.3f, 0, 3),
    ];

    public static int CountOf(int variant) => variant switch
    {
        0 => Rolls.Length,
        7 => PotRoast.Morsels.Length,
        _ => Dishes.ByNumber[DishNumbers[variant]].Morsels.Length,
    };

    public static SceneObject Template(int variant) => SceneObject.Template(() => Build(variant));

    static SceneObject Build(int variant)
    {
        var root = new SceneObject($"MG262_Ingred_{variant:00}");
        var models = root.Add(new MG262_00 { ware = root.AddChild("Ware").AsMover() });
        var table = models.ware.AddChild(Table).At(Fits[variant].Place).Scaled(Fits[variant].Size);
        float turn = variant is 2 or 3 ? MG262_Piece2.LogTurn : 0;
        var toViewer = Rotations.Euler(MG262_Tbl.All[variant].FirstCameraRot, -turn, 0) * Vector3.UnitZ;
        switch (variant)
        {
            case 0:
                Tool_Common.Load(eRES_TOOL_COMMON.tool_nabe_00_00)!.Copy(table);
                models.wareSub = SimmeringSauce(table);
                Fill(table, models, Rolls, 3, null, toViewer);
                foreach (var (mark, roll) in models.pos.Zip(Rolls))
                {
                    // In front of the outline, which would else veil it.
                    var front = 3 * Vector3.Transform(toViewer, Rotations.Euler(0, -roll.Turn, 0));
                    mark.Part("Pick", FaintPick, roll.Helpings[1].Model).At(front).WithoutShadow();
                }
                break;
            case 7:
                Tool_Common.Load(eRES_TOOL_COMMON.tool_dutch_oven_00)!.Copy(table);
                Fill(table, models, PotRoast.Morsels, 0, null, toViewer);
                models.top = root.AddChild("Lid").AsMover();
                Tool_Common.Load(eRES_TOOL_COMMON.tool_dutch_oven_00_futa)!.Copy(models.top);
                root.Get<MG262_00_Lo>()!.topPos = models.ware.AddChild("Lid's place", new(0, Tools.Pot.Hollow!.Rim, 0));
                models.raw = Tool_Common.Load(eRES_TOOL_COMMON.tool_bat_00)!.Copy(root).Hidden();
                foreach (var (i, morsel) in PotRoast.Morsels.Index()) morsel.Build(models.raw, $"Raw {i}");
                break;
            case 8:
                Tool_Common.Load(eRES_TOOL_COMMON.tool_bat_04)!.Copy(table).Scaled(1, 1, 1.2f);
                Serve(table, models, Dishes.ByNumber[DishNumbers[variant]], 0.5f, toViewer);
                break;
            default:
                var dish = Dishes.ByNumber[DishNumbers[variant]];
                dish.Ware.Build(table, "Plate").Turned(0, -turn, 0);
                if (variant is 2 or 3) table.Part("Stand", Materials.Enamel, static () => Ware.Foot(3.6f));
                Serve(table, models, dish, dish.Ware.Floor, toViewer);
                break;
        }
        return root;
    }

    static SceneObject SimmeringSauce(SceneObject pot)
    {
        var sauce = Liquid.In(pot, Tools.Pot, SauceLevel, Liquids.TomatoSauce);
        sauce.Boil = 0.3f;
        for (int i = 0; i < Leaves; i++)
            Afloat.On(sauce, new SceneObject("Bay leaf").Part("Leaf", Materials.Vegetable, static () => Sprig().Scale(0.7f))
                .At(Shape.Spread(i, Leaves, 7.5f)).Turned(0, 137 * i, 0));
        pot.AddChild("Steam", new(0, 6, -7)).Add(Particles.Steam(radius: 5, size: 8)).Rate = 3;
        return sauce.Object.AsMover();
    }

    static void Serve(SceneObject table, MG262_00 models, Dish dish, float floor, Vector3 toViewer)
    {
        dish.BuildBase(table, "Food").At(0, floor, 0);
        Fill(table, models, dish.Morsels, floor, dish.Topping, toViewer);
    }

    static void Fill(SceneObject table, MG262_00 models, Morsel[] morsels, float floor, Morsel? topping, Vector3 toViewer)
    {
        var root = models.Object;
        var places = root.Add(new MG262_00_Lo { pos = [.. morsels.Select(it => Place(it))] });
        models.mdl = [.. morsels.Select((it, i) => Touchable((it with { Place = default, Turn = 0 }).Build(root, $"Piece {i}"))
            .Turned(0, it.Turn, 0).Scaled(table.LocalScale.X))];
        models.pos = [.. morsels.Select((it, i) => (it with { Place = default }).BuildMark(places.pos[i], "Mark", toViewer))];
        if (topping is null) return;

        places.topPos = Place(topping);
        models.top = (topping with { Place = default }).Build(root, "Topping").AsMover();

        SceneObject Place(Morsel morsel) => table.AddChild("Place", morsel.Place + floor * Vector3.UnitY).AsMover();
    }

    /// <summary>It can be taken anywhere around it, however small it is.</summary>
    static SceneObject Touchable(SceneObject piece)
    {
        var bounds = piece.GetAllInTree<MeshRenderer>().Select(part => part.Bounds)
            .Aggregate(static (one, other) => one.Union(other));
        piece.Add(new BoxCollider { Center = bounds.Center, Size = Vector3.Max(bounds.Size, new(LeastTouch)), IsTrigger = true });
        return piece.AsMover();
    }

    static Material Faint(Material like)
    {
        var faint = like.Clone();
        (faint.Blended, faint.Color) = (true, faint.Color.WithAlpha(0.9f));
        return faint;
    }

    static Morsel Roll(float x, float z, float turn, int pick) => new(new(x, 0, z), turn,
        new(Materials.Wet, static () => CabbageRoll()), new(Materials.Clay, () => PickInRoll(pick)));
}
