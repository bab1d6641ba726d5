using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.MiniGames.MG202;

/// <summary>The dishes with the places of their toppings, and the tray from which these come.</summary>
static class Servings
{
    /// <summary>The tool's size, by variant.</summary>
    public static readonly Vector3[] ToolSizes = [new(1.32f, 0.5f, 1.36f), new(0.82f), new(1.3f, 0.8f, 1.35f), new(0.98f)];

    const float DishZ = -2.5f, TrayZ = 14;

    /// <summary>No gap is left between the touch areas of neighbours.</summary>
    const float TouchDepth = 6;

    public static SceneObject Build(eMG202_MG_NO variant) => new SceneObject($"{variant}").Add(new scr202_Food
    {
        RES_PUT = SceneObject.Template(() => Dish(variant)),
        RES_HAVE = SceneObject.Template(() => Tray(variant == eMG202_MG_NO.PAELLA ? 6 : 5)),
        RES_FOOD = Toppings.For(variant),
    }).Object;

    static SceneObject Dish(eMG202_MG_NO variant)
    {
        var root = new SceneObject("Dish").At(0, 0, DishZ);
        var food = root.AddChild("Food");
        var stages = variant switch
        {
            eMG202_MG_NO.PIZZA => Pizza(food),
            eMG202_MG_NO.PAELLA => Paella(food),
            eMG202_MG_NO.CHOCO => Chocolates(food),
            _ => Mousse(food),
        };
        return root.Add(new scr202_Put
        {
            m_objPut = food, CLS_PUT = [.. stages.Select(spots => new MG202_PUT_DATA(spots))],
        }).Object;
    }

    static SceneObject[][] Pizza(SceneObject food)
    {
        food.At(0, 0.3f, 0).Scaled(0.95f);
        Tool_Common.Load(eRES_TOOL_COMMON.tool_pizza_02)!.Copy(food);
        return [Ring(food, 5, 5.8f, 1.25f, 36), Ring(food, 5, 5.6f, 1.3f), Ring(food, 5, 2.6f, 1.25f, 36)];
    }

    static SceneObject[][] Paella(SceneObject food)
    {
        food.At(0, 0.5f, 0).Part("Rice", Materials.Wet, () => Rice(Yolk, 8.5f, 1.1f)
            .Add(Bit(Pea, 0.45f, 0.45f, 0.45f).Strewn(20, 7.4f).Move(0, 1.1f, 0)));
        return [Ring(food, 6, 6, 1), Ring(food, 6, 6.2f, 1, 30), Ring(food, 6, 2.7f, 1.3f, 15)];
    }

    /// <summary>Each chocolate gets one piece at each stage.</summary>
    static SceneObject[][] Chocolates(SceneObject food)
    {
        const float Size = 1.34f;
        Vector3[] places = [new(7.2f, 0, -3.6f), new(7.2f, 0, 4), new(0, 0, 0.2f), new(-7.2f, 0, -3.6f), new(-7.2f, 0, 4)];
        var drops = Array.ConvertAll(places, place => food.At(0, 0.4f, 0).AddChild("Drop", place));
        for (int i = 0; i < drops.Length; i++)
        {
            var mesh = Meshes.Of(i % 3 == 2, isWhite => ChocolateDrop(isWhite ? EggCream : Chocolate));
            drops[i].Part("Chocolate", Materials.Wet, mesh).Scaled(Size);
        }

        return [.. Enumerable.Range(0, 3).Select(stage => Array.ConvertAll(drops, drop => Spot(drop, 120 * stage, 1.65f, 1.5f)))];
    }

    static SceneObject[][] Mousse(SceneObject food)
    {
        food.At(0, 6, 0).Part("Mousse", Materials.Wet, () => Disc(Chocolate, 7.9f, 0.7f)
            .Add(Swirl(Chocolate.Lighter(0.15f)).Scale(3.6f, 1.5f, 3.6f).Move(0, 0.3f, 0)));
        return [Ring(food, 5, 6.2f, 0.7f), Ring(food, 5, 6.2f, 0.7f, 36), Ring(food, 5, 3, 2, 36)];
    }

    /// <summary>Places around the middle, turned outwards, beginning in front.</summary>
    static SceneObject[] Ring(SceneObject food, int count, float radius, float height, float turn = 0) =>
        [.. Enumerable.Range(0, count).Select(i => Spot(food, turn + 360f * i / count, radius, height))];

    static SceneObject Spot(SceneObject parent, float angle, float radius, float height) =>
        parent.AddChild("Spot", Rotations.Euler(0, angle, 0) * new Vector3(0, height, radius)).Turned(0, angle, 0).Scaled(0.78f);

    /// <summary>Its places lie in a gentle arc.</summary>
    static SceneObject Tray(int count)
    {
        const float Distance = 4.9f, Bow = 1.1f;
        float halfWidth = Distance * (count - 1) / 2;
        var root = new SceneObject("Tray").At(0, 0, TrayZ);
        var group = root.AddChild("Group").AsMover();
        Tool_Common.Load(eRES_TOOL_COMMON.tool_bat_04)!.Copy(group).Scaled((halfWidth + 3.4f) / 11, 0.8f, 0.6f);
        var places = Enumerable.Range(0, count).Select(i => 1 - 2f * i / (count - 1)).Select(share =>
        {
            var place = group.AddChild("Place", new(halfWidth * share, 0.5f, Bow * (share * share - 0.5f)));
            place.Add(new BoxCollider { Center = new(0, 0.6f, 0), Size = new(Distance, 1.2f, TouchDepth), IsTrigger = true });
            return place;
        });
        return root.Add(new scr202_Have { OBJ_GROUP = group, OBJ_LOCATER = [.. places] }).Object;
    }
}
