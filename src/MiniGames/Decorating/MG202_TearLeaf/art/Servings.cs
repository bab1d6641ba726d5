using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.MiniGames.MG202;

/// <summary>The dishes with the places of their toppings, and the tray from which these come.</summary>
static class Servings
{
    /// <summary>The tool's size and paint, by variant.</summary>
    public static readonly (Vector3 Size, Color? Paint)[] ToolLooks =
    [
        (new(1.14f, 0.5f, 1.42f), Burner), (new(0.82f), null), (new(1.38f, 0.8f, 1.42f), Rose), (new(0.98f), null),
    ];

    static readonly Color[] PaperColors = [Sunshine, Mint, Sky];

    const float DishZ = -2.5f, TrayZ = 14;

    /// <summary>No gap is left between the touch areas of neighbours.</summary>
    const float TouchDepth = 6;

    public static SceneObject Build(eMG202_MG_NO variant) => new SceneObject($"{variant}").Add(new scr202_Food
    {
        RES_PUT = SceneObject.Template(() => Dish(variant)),
        RES_HAVE = SceneObject.Template(() => Tray(variant)),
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
        food.At(0, 0.3f, 0).Scaled(1.08f);
        Tool_Common.Load(eRES_TOOL_COMMON.tool_pizza_02)!.Copy(food);
        return [Ring(food, 5, 5.8f, 1.25f, 36), Ring(food, 5, 5.6f, 1.3f), Ring(food, 5, 2.6f, 1.25f, 36)];
    }

    static SceneObject[][] Paella(SceneObject food)
    {
        food.At(0, 0.5f, 0).Part("Rice", Materials.Wet, () => Rice(Yolk, 8.5f, 1.1f)
            .Add(Bit(Pea, 0.45f, 0.45f, 0.45f).Strewn(20, 7.4f).Move(0, 1.1f, 0)));
        return [Ring(food, 6, 6, 1), FacingPlayer(Ring(food, 6, 6.2f, 1, 30)), Ring(food, 6, 2.7f, 1.3f, 15)];
    }

    /// <summary>Each chocolate gets one piece at each stage.</summary>
    static SceneObject[][] Chocolates(SceneObject food)
    {
        const float Size = 1.42f;
        Vector3[] places = [new(8.4f, 0, -4.3f), new(8.4f, 0, 4.5f), new(0, 0, 0.2f), new(-8.4f, 0, -4.3f), new(-8.4f, 0, 4.5f)];
        var drops = Array.ConvertAll(places, place => food.At(0, 0.4f, 0).AddChild("Drop", place));
        for (int i = 0; i < drops.Length; i++)
        {
            var mesh = Meshes.Of(i % 3 == 2, isWhite => ChocolateDrop(isWhite ? EggCream : Chocolate));
            drops[i].Part("Chocolate", Materials.Wet, mesh).Scaled(Size);
            drops[i].Part("Paper", Materials.Clay, Meshes.Of(PaperColors[i % PaperColors.Length], Paper)).Scaled(Size);
        }

        // Never in the middle, where a single round piece makes a breast of a round chocolate. Along its rim: an almond that
        // stands upright above two round pieces looks no better.
        return [.. Enumerable.Range(0, 3).Select(stage => drops.Select((drop, i) =>
        {
            int angle = 120 * stage + 70 * i + 60;
            return Spot(drop, angle, 1.9f, 1.5f).Turned(0, angle + 90, 0);
        }).ToArray())];
    }

    /// <summary>A frilly case.</summary>
    static Shape Paper(Color color) => Shape
        .Lathe(72, (0, 0), (2.7f, 0, 0.1f), (3, 0.75f), (2.86f, 0.75f), (2.6f, 0.1f), (0, 0.1f))
        .Deform(static point => Fluted(point, 18)).Paint(color);

    static SceneObject[][] Mousse(SceneObject food)
    {
        food.At(0, 6, 0).Part("Mousse", Materials.Wet, () => Disc(Chocolate, 7.9f, 0.7f)
            .Add(PipedMousse()));
        return [Ring(food, 5, 6.2f, 0.7f), FacingPlayer(Ring(food, 5, 5.6f, 0.7f, 36)), Ring(food, 5, 3, 1.7f, 36)];
    }

    /// <summary>In one strand, which winds up to the middle.</summary>
    static Shape PipedMousse() => Shape.Sweep([.. Enumerable.Range(0, 37).Select(static i =>
            Rotations.Euler(0, 30 * i, 0) * new Vector3(0, 0.7f + 0.03f * i, 4.4f - 0.12f * i))],
            static along => 0.85f - 0.25f * along, steps: 110, segments: 10)
        .Paint(Chocolate.Lighter(0.12f));

    /// <summary>Places around the middle, turned outwards, beginning in front.</summary>
    static SceneObject[] Ring(SceneObject food, int count, float radius, float height, float turn = 0) =>
        [.. Enumerable.Range(0, count).Select(i => Spot(food, turn + 360f * i / count, radius, height))];

    /// <summary>For what has a front.</summary>
    static SceneObject[] FacingPlayer(SceneObject[] spots) => Array.ConvertAll(spots, static spot => spot.Turned(0, 0, 0));

    static SceneObject Spot(SceneObject parent, float angle, float radius, float height) =>
        parent.AddChild("Spot", Rotations.Euler(0, angle, 0) * new Vector3(0, height, radius)).Turned(0, angle, 0).Scaled(0.78f);

    /// <summary>Its places lie in a gentle arc.</summary>
    static SceneObject Tray(eMG202_MG_NO variant)
    {
        const float Distance = 4.6f, Bow = 1.1f;
        int count = variant == eMG202_MG_NO.PAELLA ? 6 : 5;
        float halfWidth = Distance * (count - 1) / 2, size = (halfWidth + 4.4f) / 11;
        var root = new SceneObject("Tray").At(0, 0, variant == eMG202_MG_NO.GANACHE ? TrayZ - 1.3f : TrayZ);
        var group = root.AddChild("Group").AsMover();
        Tools.Tray.Repaint(
            Tool_Common.Load(eRES_TOOL_COMMON.tool_bat_04)!.Copy(group).Scaled(size, 0.8f, 0.6f), TrayPaint(variant));
        group.Part("Lining", Materials.Clay, Meshes.Of((Width: 18.6f * size, Paint: Lining(variant)), static it =>
            Shape.Extrude(Outline.Rectangle(it.Width, 7, 1.2f), 0.3f, 0.1f).Paint(it.Paint).Move(0, 0.3f, 0)));
        var places = Enumerable.Range(0, count).Select(i => 1 - 2f * i / (count - 1)).Select(share =>
        {
            var place = group.AddChild("Place", new(halfWidth * share, 0.5f, Bow * (share * share - 0.5f)));
            place.Add(new BoxCollider { Center = new(0, 0.6f, 0), Size = new(Distance, 1.2f, TouchDepth), IsTrigger = true });
            return place;
        });
        return root.Add(new scr202_Have { OBJ_GROUP = group, OBJ_LOCATER = [.. places] }).Object;
    }

    static Color TrayPaint(eMG202_MG_NO variant) => variant switch
    {
        eMG202_MG_NO.PIZZA => Wood, eMG202_MG_NO.PAELLA => Sky, eMG202_MG_NO.CHOCO => Sunshine, _ => Rose,
    };

    /// <summary>A board or paper, whatever sets off the pieces.</summary>
    static Color Lining(eMG202_MG_NO variant) => variant switch
    {
        eMG202_MG_NO.PIZZA => Color.Lerp(Wood, Cocoa, 0.42f), eMG202_MG_NO.PAELLA => Sky.Lighter(0.5f),
        eMG202_MG_NO.CHOCO => Trim, _ => Mint.Lighter(0.5f),
    };
}
