using static Kelu.Art.Palette;
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG171;

/// <summary>What a ramen cook needs, all of it larger than the usual utensils: pot, noodle strainer and bowl.</summary>
static class RamenKitchen
{
    /// <summary>Of the ramen among the dishes.</summary>
    const int Ramen = 59;

    const float BowlScale = 1.4f, WaterLevel = 0.76f, HandScale = 1.3f, HandleAngle = -25;
    const float Floor = 0.6f, FloorRadius = 5.2f, Rim = 9.6f, RimRadius = 7.4f;
    const int Rods = 14, Rings = 4, Strands = 30;

    static readonly LiquidLook Water = Liquids.StarchWater with { Opacity = 0.42f };

    /// <summary>Deep enough for a whole portion, with a handle that clears the rim of the pot.</summary>
    static readonly Tool Strainer = new("noodle strainer", Coral,
        () => Shape.Torus(RimRadius, 0.5f, 40).Move(0, Rim, 0), () => Detail.Coarse(Wires))
    { Handle = LongHandle, Grip = new(0, 19.2f, 23) };

    public static void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, Kind.tool_nabe_03, root => PropTemplates.Model(root, Tools.RamenPot));
        PropTemplates.Add(catalogue, Kind.tool_nabe_suimen_02a, Surface);
        PropTemplates.Add(catalogue, Kind.tool_yukiri_00a, NoodleStrainer);
        PropTemplates.Add(catalogue, Kind.tool_dish_27_00, root =>
        {
            var ware = Dishes.ByNumber[Ramen].Ware;
            var bowl = ware.Build(root, "Bowl").Scaled(BowlScale);
            bowl.Part("Broth", Materials.Wet, () => Preparations.Broth(Garnish.Golden)).At(0, ware.Floor, 0);
        });
    }

    /// <summary>A portion that fills the strainer.</summary>
    public static SceneObject Portion() => SceneObject.Template(() =>
    {
        var root = new SceneObject("Portion").AsMover();
        root.Part("Noodles", Materials.Wet, Noodles).AsMover();
        root.Animate(
            Clip.Once("Wait"),
            Clip.Once("Hop", 0.4f)
                .MoveY("Noodles", 0, (0.16f, 2.6f, Ease.OutQuad), (0.32f, 0, Ease.InQuad))
                .Squash("Noodles", 1, 1.14f, 0.86f, 1));
        return root;
    });

    /// <summary>The bowl's contents once the noodles are in it, as the last step takes them.</summary>
    public static SceneObject Served() => SceneObject.Template(() =>
    {
        var root = new SceneObject("Dish").AsMover();
        var food = root.AddChild("Food").AsMover();
        AddNoodles(food).AsMover();
        return root.Add(new MG171_IngredSub
        {
            m_objLinkedNoodle = food,
            m_cmpLinkedAnimator = food.Animate(Clip.Once("Land", 0.5f).Squash("Noodles", 1.5f, 0.97f, 1.04f, 1)),
        }).Object;
    });

    /// <summary>A bowl that is served, for the result.</summary>
    public static SceneObject Serve(SceneObject parent)
    {
        var bowl = parent.AddChild("Served");
        Tool_Common.Load(Kind.tool_dish_27_00)!.Copy(bowl);
        AddNoodles(bowl);
        return bowl;
    }

    static SceneObject AddNoodles(SceneObject bowl)
    {
        var dish = Dishes.ByNumber[Ramen];
        return dish.BuildBase(bowl, "Noodles").At(0, dish.Ware.Floor * BowlScale, 0).Scaled(BowlScale);
    }

    static void Surface(SceneObject root)
    {
        const string state = "Simmer";
        Liquid.In(root, Tools.RamenPot, WaterLevel, Water).Object.NeverShaded()
            .Animate(Clip.Loop(state, 1.2f).Computed((pose, _) => pose.Value("", Liquid.Boiling) = 0.8f));
        root.Add(new tool_nabe_suimen_Common { m_strAnimName = state });
    }

    static void NoodleStrainer(SceneObject root)
    {
        var strainer = root.AddChild("Strainer").AsMover();
        var model = Strainer.Build(strainer).Turned(0, HandleAngle, 0);
        // It can be held anywhere.
        var whole = model.GetAllInTree<MeshRenderer>().Select(static part => part.Bounds)
            .Aggregate(static (all, part) => all.Union(part));
        var collider = root.Add(new BoxCollider { Center = whole.Center, Size = whole.Size, Enabled = false });
        PlayerHand.Gripping(model, Strainer).Object.Scaled(HandScale);
        root.Add(new tool_yukiri_00a
        {
            m_cmpLinkedCollider = collider,
            m_cmpLinkedAnimator = strainer.Animate(Clip.Once("tool_yukiri_00a__a00", 0.5f)
                .TurnZ("", 0, (0.1f, 14), (0.26f, -36, Ease.InQuad), (0.36f, -36), 0)
                .Move("", Vector3.Zero, (0.1f, new(-2, -1, 0)), (0.26f, new(4, 9, 0)), (0.36f, new(4, 9, 0)), Vector3.Zero)),
            m_objLocator = strainer.AddChild("Noodles"),
        });
    }

    static Shape Wires()
    {
        static Vector3 On(float angle, float share) => float.Lerp(FloorRadius, RimRadius, share)
            * new Vector3(Maths.Sin(angle), 0, Maths.Cos(angle)) + float.Lerp(Floor, Rim, share) * Vector3.UnitY;

        var sides = Shape.Many(Rods, i => Shape.Capsule(On(360f * i / Rods, 0), On(360f * i / Rods, 1), 0.17f));
        var rings = Shape.Many(Rings, i => Shape.Torus(float.Lerp(FloorRadius, RimRadius, i / (Rings - 1f)), 0.17f, 30)
            .Move(0, float.Lerp(Floor, Rim, i / (Rings - 1f)), 0));
        var floor = Shape.Many(5, i =>
        {
            float x = 2 * (i - 2), z = MathF.Sqrt(FloorRadius * FloorRadius - x * x);
            return Shape.Capsule(new(x, Floor, -z), new(x, Floor, z), 0.17f);
        });
        return sides.Add(rings).Add(floor).Paint(SteelShade);
    }

    static Shape LongHandle() => Detail.Coarse(() => Shape.Many(2, i => Shape.Sweep(
            [new(3 * i - 1.5f, Rim, 7.1f), new(2.4f * i - 1.2f, 15.5f, 9.4f), new(i - 0.5f, 18.4f, 16.4f)], 0.42f))
        .Paint(SteelShade)).Add(Shape.Capsule(new(0, 18.6f, 16), new(0, 20, 31), 1.2f, 1.5f).Paint(KnifeGrip));

    /// <summary>Strands that wind about a ball which has the strainer's shape, with loops on top.</summary>
    static Shape Noodles()
    {
        const float girth = 0.5f;
        var strands = Shape.Many(Strands, strand => Shape.Sweep([.. Enumerable.Range(0, 6).Select(i =>
        {
            float height = Maths.Clamp01((strand + 1.5f * Shape.Jitter(6 * strand + i, 3)) / Strands);
            float reach = (FloorRadius + 1.4f * height - 0.4f) * MathF.Sqrt(1 - MathF.Pow(height, 5)) + 0.5f;
            var (sin, cos) = MathF.SinCos(2.4f * strand + 0.62f * i);
            return new Vector3(reach * cos, Floor + 0.8f + 9.6f * height, reach * sin);
        })], _ => girth, steps: 11, segments: 5).Paint(Sunshine.Lighter(0.3f * Shape.Jitter(strand))));
        var core = Shape.Lathe(20, (0, 1.2f), (4.6f, 1.3f, 0.8f), (5.6f, 8, 2.5f), (0, 10));
        return strands.Add(core.Paint(Sunshine.Darker(0.16f)));
    }
}
