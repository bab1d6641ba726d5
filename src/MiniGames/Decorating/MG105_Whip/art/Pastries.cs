using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Art.Preparations;

namespace Kelu.MiniGames.MG105;

/// <summary>What is piped in each variant.</summary>
static class Pastries
{
    /// <summary>The height of a tray with baking paper.</summary>
    const float Paper = 0.6f;

    const int FramesForOne = 290;

    /// <summary>A tilt that keeps the bag off what the camera shows from above.</summary>
    const float Leaning = 24;

    const int FromAbove = 3, ForTallFood = 3;

    /// <summary>A bag that the camera sees from near by.</summary>
    const float Small = 0.58f;

    static readonly Color Pumpkin = Color.Lerp(Carrot, CarrotCore, 0.45f);
    static readonly Color Batter = Butter.Lighter(0.35f);

    public static readonly Func<MG105_Whip_Data>[] All =
        [PumpkinCakes, Cupcakes, StrawberryCake, Macarons, ChocolateDrops, OctopusBalls, ChocolateHorns, Eclairs];

    public static SceneObject Build(int variant)
    {
        var data = All[variant]();
        data.p_TimeLimit = FramesForOne * data.p_PlayMaxNum;
        return new SceneObject($"MG105_{variant:00}").Add(data).Object;
    }

    static MG105_Whip_Data PumpkinCakes() => new()
    {
        p_BaseData = Tray(tray => Done(tray, () => Bakery.PumpkinCake(0).Scale(1.5f), Rows(2, 4, 7.8f, 8.6f)[..2])),
        p_IngredPosTbl = Rows(2, 4, 7.8f, 8.6f)[2..],
        p_IngredData = Template(() => PipedFood.Blob(
            Materials.Vegetable, () => Bakery.PipedPumpkin(0).Scale(1.5f), turn: 120, flop: 0.2f)),
        p_FallIngredData = Template(() => new SceneObject("Stalk").AsMover()
            .Showing(Meshes.Of(() => Bakery.PumpkinStalk(0).Scale(1.5f)), Materials.Vegetable)),
        p_ItemData = Template(() => PipingTool.Bag(Pumpkin, Small)),
        p_ItemMoveY = 3.4f,
        p_StartBaseAnimFlag = true,
    };

    static MG105_Whip_Data Cupcakes() => new()
    {
        p_BaseData = Tray(tray =>
        {
            foreach (var (i, place) in Rows(2, 3, 10.2f, 9.6f).Index())
                tray.Part("Cup", Materials.Clay.Tinted(i % 2 == 0 ? Rose : Sky), Bakery.CupcakePaper).At(place).Scaled(1.4f);
        }),
        p_IngredPosTbl = Rows(2, 3, 10.2f, 9.6f),
        p_IngredData = Template(() => PipedFood.Level(Materials.Vegetable, () => Bakery.CupcakeSponge(0).Scale(1.4f), depth: 2.4f,
            grown => 0.8f + 0.2f * grown, heap: (3, -5.6f))),
        p_ItemData = Template(() => PipingTool.Bag(Batter)),
        p_ItemStartDivPos = new(0, 1.2f, 0),
        p_ItemRotZ = Leaning,
        p_ItemMoveY = 3,
        p_NearCameraTblNo = FromAbove,
        p_StartBaseAnimFlag = true,
    };

    static MG105_Whip_Data StrawberryCake() => new()
    {
        p_BaseData = Template(() =>
        {
            var cake = new SceneObject("Cake");
            Tools.Plate.Build(cake, Rose).Scaled(1.5f);
            cake.Part("Sponge", Materials.Vegetable, () => Layers(Round(11), (Frosting, 7)).Move(0, 1, 0)
                .Add(Foods.CreamLayer(Frosting, 11.1f).Paint(Frosting).Move(0, 7.6f, 0)));
            return cake;
        }),
        p_IngredPosTbl = [.. Enumerable.Range(0, 6).Select(i => 60 * i + 30)
            .Select(angle => new Vector3(7.4f * Maths.Cos(angle), 8.2f, -7.4f * Maths.Sin(angle)))],
        p_IngredData = Template(() => PipedFood.Blob(
            Materials.Vegetable, () => Foods.CreamRosette(Cream).Scale(0.9f), turn: 200)),
        p_ItemData = Template(() => PipingTool.Bag(Cream)),
        p_ItemRotZ = Leaning,
        p_ItemMoveY = 3.6f,
        p_NearCameraTblNo = FromAbove,
        p_EndCameraTblNo = ForTallFood,
    };

    static MG105_Whip_Data Macarons() => new()
    {
        p_BaseData = Tray(tray =>
        {
            foreach (var (place, color) in Rows(2, 5, 6.4f, 8)[..5].Zip(Bakery.MacaronColors))
                tray.Part("Shell", Materials.Vegetable.Tinted(color), () => Bakery.MacaronShell(0)).At(place).Scaled(1.08f);
        }),
        p_IngredPosTbl = Rows(2, 5, 6.4f, 8)[5..],
        p_IngredData = Template(() => PipedFood.Blob(Materials.Vegetable, () => Bakery.MacaronShell(0).Scale(1.08f), flop: 0.1f)),
        p_ItemData = Template(() => PipingTool.Bag(Bakery.MacaronColors[0], Small)),
        p_ItemMoveY = 1.6f,
        p_StartBaseAnimFlag = true,
        Colors = Bakery.MacaronColors,
    };

    static MG105_Whip_Data ChocolateDrops() => new()
    {
        p_BaseData = Tray(_ => { }),
        p_IngredPosTbl = Rows(2, 3, 9.4f, 8.6f),
        p_IngredData = Template(() => PipedFood.Blob(Materials.Wet, () => ChocolateDrop(Chocolate).Scale(1.3f))),
        p_ItemData = Template(() => PipingTool.Bag(Chocolate, Small)),
        p_ItemRotZ = 16,
        p_ItemMoveY = 1.6f,
        p_StartBaseAnimFlag = true,
    };

    static MG105_Whip_Data OctopusBalls() => new()
    {
        p_BaseData = Template(() =>
        {
            var plate = new SceneObject("Plate");
            Tool_Common.Load(eRES_TOOL_COMMON.tool_takoyaki_00)!.Copy(plate);
            return plate;
        }),
        p_IngredPosTbl = [.. from z in new[] { -10, 0, 10 } from x in new[] { 10, 0, -10 } select new Vector3(x, 4, z)],
        p_IngredData = Template(() => PipedFood.Level(Materials.Wet, BallBatter, depth: 2.9f,
            grown => MathF.Sqrt(1 - MathF.Pow(0.9f - 0.8f * grown, 2)), heap: (2.4f, 1.2f), delay: 0.48f)),
        p_ItemData = Template(() => PipingTool.Jug(Liquids.Batter)),
        p_ItemStartDivPos = new(0, 9, 0),
        p_ItemRotZ = 0,
        p_NearCameraTblNo = FromAbove,
        p_EndCameraTblNo = 0,
        p_DivCameraY = 1,
        p_UseKonatsugiFlag = true,
    };

    static MG105_Whip_Data ChocolateHorns() => new()
    {
        p_BaseData = Template(() =>
        {
            var rack = new SceneObject("Rack");
            rack.Part("Stand", Materials.Clay, () => Block(Wood, 30, 3, 19));
            rack.Part("Horns", Materials.Vegetable, () => Shape.Many(6, i =>
                Bakery.Horn(1).Turn(-90, 0, 0).Move(0, 5.2f, 3).Scale(1.15f).Move(Rows(2, 3, 9.6f, 9)[i])));
            return rack;
        }),
        p_IngredPosTbl = [.. Rows(2, 3, 9.6f, 9).Select(place => place.WithY(10.6f))],
        p_IngredData = Template(() => PipedFood.Blob(
            Materials.Wet, () => Foods.CreamRosette(Chocolate.Lighter(0.1f)).Scale(0.85f), turn: 200, sunken: 1)),
        p_ItemData = Template(() => PipingTool.Bag(Chocolate)),
        p_ItemRotZ = Leaning,
        p_ItemMoveY = 3,
        p_NearCameraTblNo = FromAbove,
        p_EndCameraTblNo = ForTallFood,
    };

    static MG105_Whip_Data Eclairs() => new()
    {
        p_BaseData = Tray(_ => { }),
        p_IngredPosTbl = Rows(3, 2, 15.4f, 6.4f),
        p_IngredData = Template(() => PipedFood.Strip(
            Materials.Vegetable, new(1.5f, Batter) { Ridges = 8, Flatness = 0.7f }, length: 10.8f, height: 1)),
        p_GuideData = Template(() =>
            new SceneObject("Guide").Showing(Meshes.Of(Outline), Materials.Glow).WithoutShadow()),
        p_ItemData = Template(() => PipingTool.Bag(Batter)),
        p_ItemStartDivPos = new(0, 1.6f, 0),
        p_ItemMoveY = 0.6f,
        p_NearCameraTblNo = FromAbove,
        p_StartBaseAnimFlag = true,
    };

    static Shape BallBatter() => Shape.Ball(Tools.TakoyakiRadius, 0.5f, Tools.TakoyakiRadius, segments: 40)
        .Paint(point => Color.Lerp(Butter.Lighter(0.5f), Liquids.Batter.Color, point.WithY(0).Length() / Tools.TakoyakiRadius))
        .Move(0, -0.5f, 0);

    /// <summary>Dots around the place of one éclair, wider than long since the guide is squeezed.</summary>
    static Shape Outline()
    {
        const float Straight = 12.4f, Radius = 2.2f, Round = MathF.PI * Radius, Dots = 32;
        return Shape.Many((int)Dots, i =>
        {
            float way = 2 * (Straight + Round) * i / Dots, half = way % (Straight + Round);
            var (sin, cos) = MathF.SinCos((half - Straight) / Radius);
            var place = half < Straight
                ? new Vector2(half - Straight / 2, -Radius)
                : new(Straight / 2 + Radius * sin, -Radius * cos);
            if (way >= Straight + Round) place = -place;
            return Shape.Ball(0.3f, 0.06f, 0.3f, segments: 10).Paint(Coral).Move(place.X - 1.1f, 0, place.Y);
        });
    }

    static SceneObject Template(Func<SceneObject> build) => SceneObject.Template(build);

    static SceneObject Tray(Action<SceneObject> fill) => Template(() =>
    {
        var tray = new SceneObject("Tray");
        Tools.BakingTray.Build(tray);
        tray.Part("Paper", Materials.Clay, () => Shape.Box(29, 0.2f, 19, 0.09f).Paint(EggCream)).At(0, Paper - 0.1f, 0);
        fill(tray);
        return tray;
    });

    static void Done(SceneObject tray, Func<Shape> model, Vector3[] places)
    {
        foreach (var place in places) tray.Part("Done", Materials.Vegetable, model).At(place);
    }

    /// <summary>The far left comes first.</summary>
    static Vector3[] Rows(int rows, int columns, float width, float depth) =>
    [
        .. from row in Enumerable.Range(0, rows)
           from column in Enumerable.Range(0, columns)
           select new Vector3(width * ((columns - 1) / 2f - column), Paper, depth * (row - (rows - 1) / 2f)),
    ];
}
