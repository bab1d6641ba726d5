using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG090;

/// <summary>What is fried, and what brings the egg and the patty into the pan. Their middle is at the origin.</summary>
static class FriedFoods
{
    /// <summary>Of the middle above the ground.</summary>
    public const float HalfHeight = 1.4f;

    /// <summary>So far above itself, what arrives shows the food as it will lie in the pan.</summary>
    const float ArrivesAt = 2;

    const float CrackSeconds = 1.3f;

    static readonly Color Batter = Butter.Lighter(0.35f);

    static readonly Material Fading = new("Crust") { Gloss = 0.4f, Blended = true };

    static readonly Material RawWhite =
        new("Raw egg white") { Gloss = 0.8f, Blended = true, Color = Color.White.WithAlpha(0.62f) };

    public static SceneObject Build(int variant)
    {
        var root = new SceneObject("Fried food").AsMover();
        var body = root.AddChild("Body");
        var food = new MG090_Ingred
        {
            Jelly = body.Add<Jelly>(),
            m_resPtBohun = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_smoke_12_00)!,
            m_cmpLinked_D = variant == MG090_Tbl.Egg ? Egg(body) : Side(body, variant, isLower: true),
            m_cmpLinked_U = variant == MG090_Tbl.Egg ? null : Side(body, variant, isLower: false),
        };
        return root.Add(food).Object;
    }

    public static SceneObject BowlOfBatter()
    {
        var bowl = MG_InIngredAnim.Load(IN_INGRED_TYPE.ingred_in_07_00_Egg)!.Copy();
        var pour = bowl.Get<MG_InIngredAnim>()!;
        pour.CLS_INGRED = pour.CLS_INGRED with
        {
            m_resFood = SceneObject.Template(() => new SceneObject("Food").Part("Batter", Materials.Wet,
                () => Shape.Cylinder(3.8f, 0.2f, 0, 24).Paint(Batter).Move(0, 2.8f, 0)).Root),
            m_ePartColor = eEFF_IN_INGRED_COLOR.POWDER_CHEESE,
        };
        return bowl;
    }

    /// <summary>An egg that opens over the pan.</summary>
    public static SceneObject CrackedEgg()
    {
        var root = new SceneObject("Egg to crack").AsMover();
        var scene = root.AddChild("Egg");
        Eggs.ShellHalf(scene.AddChild("Left"), EggCream, isUpper: true).Scaled(1.25f);
        Eggs.ShellHalf(scene.AddChild("Right"), EggCream, isUpper: false).Scaled(1.25f);
        Egg(scene.AddChild("Inside"));
        scene.Animate(Clip.Once("Crack", CrackSeconds)
            .Move("Left", Up(15), (0.35f, Up(13)), (0.5f, Up(13)), (0.8f, Up(14, 3.4f)), Up(30, 10))
            .Move("Right", Up(15), (0.35f, Up(13)), (0.5f, Up(13)), (0.8f, Up(14, -3.4f)), Up(30, -10))
            .TurnZ("Left", 90, (0.5f, 90), (0.8f, 30), 0)
            .TurnZ("Right", 90, (0.5f, 90), (0.8f, 150), 180)
            .Show("Inside", false, (0.55f, true))
            .Move("Inside", Up(12), (0.55f, Up(12)), (0.95f, Up(ArrivesAt), Ease.InQuad), Up(ArrivesAt))
            .Scale("Inside", 0.3f, (0.9f, 0.45f), (1.1f, 1.08f), 1));
        return root;
    }

    static Vector3 Up(float height, float aside = 0) => new(aside, height, 0);

    public static SceneObject RawPatty()
    {
        var root = new SceneObject("Raw patty").AsMover();
        var patty = root.AddChild("Patty", new(0, ArrivesAt, 0));
        Side(patty, MG090_Tbl.Patty, isLower: true);
        Side(patty, MG090_Tbl.Patty, isLower: false);
        return root;
    }

    static FriedSide Side(SceneObject body, int variant, bool isLower)
    {
        bool isPatty = variant == MG090_Tbl.Patty;
        var side = body.AddChild(isLower ? "D" : "U").Turned(isLower ? 180 : 0, 0, 0);
        var half = side.Part("Half", Materials.Clay, isPatty ? HalfPatty : HalfPancake);
        var crust = side.Part("Crust", Fading, isPatty ? SearMarks : PancakeCrust)
            .WithoutShadow().Hidden();
        // Its own shadow would lie as a dark spot below it, while it turns in the air.
        side.NeverShaded();
        return side.Add(new FriedSide
        {
            Cooking = isPatty ? Cooking.OfMeat(half) : Cooking.Of(half, spots: 0.2f),
            Browning = isPatty ? 0.9f : 0.3f,
            Crust = crust.Get<MeshRenderer>(),
        });
    }

    static FriedSide Egg(SceneObject body)
    {
        var egg = body.AddChild("D", new(0, -HalfHeight, 0));
        var white = egg.Part("White", RawWhite, EggWhite);
        var rim = egg.Part("Rim", Fading, EggRim).WithoutShadow().Hidden();
        Eggs.Yolk(egg).At(0.4f, 0.5f, 0.3f).Scaled(1.25f);
        return egg.Add(new FriedSide
        {
            Cooking = Cooking.Of(egg, spots: 0.1f), Browning = 0.12f, Crust = rim.Get<MeshRenderer>(),
            EggWhite = white.Get<MeshRenderer>(),
        });
    }

    static Shape HalfPancake() => Shape.Lathe(56, (6.9f, 0), (6.8f, 1, 0.9f), (5.6f, 1.3f, 0.6f), (0, 1.32f))
        .Paint(Batter)
        .Add(Shape.Torus(0.24f, 0.09f, 10).Paint(Butter.Darker(0.1f)).Strewn(16, 5).Move(0, 1.3f, 0));

    static Shape PancakeCrust() =>
        Shape.Lathe(56, (6.35f, 1.14f), (6, 1.32f, 0.2f), (5.2f, 1.35f), (4.2f, 1.37f), (0, 1.4f)).Deform(point =>
        {
            float angle = MathF.Atan2(point.Z, point.X);
            float reach = 1 + 0.02f * MathF.Sin(5 * angle) + 0.012f * MathF.Sin(11 * angle);
            return point * new Vector3(reach, 1, reach);
        }).Paint(point => Color.Lerp(Garnish.Crust, Garnish.Golden, Maths.SmoothStep(4, 6.3f, point.WithY(0).Length())));

    static Shape HalfPatty() => Shape.Lathe(40, (6, 0), (5.9f, 1.1f, 1), (3, HalfHeight, 1), (0, HalfHeight)).Deform(point =>
    {
        float angle = MathF.Atan2(point.Z, point.X), swell = 1 + 0.025f * MathF.Cos(3 * angle) + 0.016f * MathF.Cos(7 * angle);
        return point * new Vector3(swell, 1, swell);
    });

    static Shape SearMarks() => Shape.Many(5, i =>
    {
        float x = 1.9f * (i - 2), reach = 4.3f - 0.14f * x * x;
        return Shape.Capsule(new(x, 0, -reach), new(x, 0, reach), 0.36f).Scale(1, 0.3f, 1);
    }).Turn(0, 32, 0).Move(0, HalfHeight - 0.04f, 0).Paint(MeatDoneSpots.Darker(0.3f));

    static Shape EggWhite() =>
        Wavy(Shape.Lathe(48, (0, 0), (6.3f, 0, 0.2f), (6, 0.5f, 0.4f), (3.4f, 0.8f, 1), (0, 0.9f)).Paint(Enamel));

    static Shape EggRim() => Wavy(Shape.Lathe(48, (6.4f, 0), (6.3f, 0.45f, 0.2f), (5.5f, 0.68f, 0.1f), (5.2f, 0.5f)))
        .Paint(point => Color.Lerp(Butter, Garnish.Crust, Maths.Clamp01(point.WithY(0).Length() - 5.4f)));

    static Shape Wavy(Shape round) => round.Deform(point =>
    {
        float angle = MathF.Atan2(point.Z, point.X), reach = 1 + 0.06f * MathF.Sin(3 * angle + 1) + 0.035f * MathF.Sin(7 * angle);
        return point * new Vector3(reach, 1, reach);
    });
}
