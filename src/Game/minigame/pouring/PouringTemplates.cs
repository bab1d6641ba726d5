using static Kelu.Game.eEFF_IN_INGRED_COLOR;
using static Kelu.Game.IN_INGRED_TYPE;

namespace Kelu.Game;

/// <summary>Everything that <see cref="MG_InIngredAnim"/> can pour, and the puddles that it leaves.</summary>
sealed class PouringTemplates : IContent
{
    public void Register(Catalogue catalogue)
    {
        foreach (var kind in Enum.GetValues<IN_INGRED_TYPE>()[..^1])
            catalogue.Template(MG_InIngredAnim.GetFileName(kind), () => Build(kind));
    }

    static SceneObject Build(IN_INGRED_TYPE kind)
    {
        var root = new SceneObject($"{kind}") { Moving = true };
        if ((Liquids(kind) ?? Solids(kind) ?? Bottles(kind)) is { } ingredient)
        {
            if (PouringContents.Of(kind) is { } contents)
                ingredient = ingredient with { m_resFood = Food(Color.White, contents) };
            root.Add(new MG_InIngredAnim
            {
                CLS_INGRED = ingredient,
                p_bUseDefPartEmitterSpeed = ingredient.m_ePartLife == eEFF_LIFE.WATER_DEF,
            });
        }
        else
            root.Part("katakuri", Materials.Liquid, () => Shape.Cylinder(1, 0.02f, 0, 24).Paint(Palette.Enamel)).WithoutShadow();
        return root;
    }

    static IN_INGRED_ANIM_TBL? Liquids(IN_INGRED_TYPE kind) => kind switch
    {
        ingred_in_02_00_Water => Liquid(WATER_WATER),
        ingred_in_03_00_Dashi or ingred_in_24_00_Lemon or ingred_in_95_00_MeltButter => Liquid(WATER_VINEGAR),
        ingred_in_06_00_Milk or ingred_in_42_00_Katakuriko => Liquid(WATER_WHITE),
        ingred_in_07_00_Egg or ingred_in_119_00_Carbonara => Liquid(WATER_EGG),
        ingred_in_11_00_Shoyu => Liquid(WATER_SOURCE),
        ingred_in_26_00_Oyster => Liquid(WATER_SOURCE) with { m_resFood = Food(MG_InIngredAnim.ColorOf(WATER_SOURCE), Thick) },
        ingred_in_121_00_Ketchup => Liquid(WATER_RED) with { m_resFood = Food(Palette.Tomato, Thick) },
        ingred_in_29_00_Olive => Liquid(WATER_OLIVE),
        ingred_in_08_00_Ikasumi => Liquid(WATER_BLACK),
        _ => null,
    };

    static IN_INGRED_ANIM_TBL? Solids(IN_INGRED_TYPE kind) => kind switch
    {
        ingred_in_04_00_Sugar or ingred_in_67_00_Hakurikiko or ingred_in_46_00_Cornmeal => Powder(WATER_WHITE),
        ingred_in_01_00_BreadCrumbs => Powder(POWDER_CHEESE),
        ingred_in_58_00_Buiyon or ingred_in_59_00_Konsome => Pieces(ParticleSprites.Cube, Palette.Sunshine, 2.6f, 4),
        ingred_in_98_00_Cocoa => Powder(POWDER_COCOA),
        ingred_in_00_00_FriedOnions => Pieces(ParticleSprites.Cube, Palette.OnionSkin, 1.1f, 26),
        ingred_in_12_00_Laurier => Pieces(ParticleSprites.Leaf, Palette.DarkLeaf, 3.6f, 3),
        ingred_in_14_00_Asari => Pieces(ParticleSprites.Bead, Palette.SteelShade, 2.4f, 9),
        ingred_in_20_01_Curry => Pieces(ParticleSprites.Cube, Palette.MeatDone, 2.6f, 4),
        ingred_in_27_01_Shouga => Pieces(ParticleSprites.Crumb, Palette.Butter, 1.1f, 16),
        ingred_in_48_00_BeniShouga => Pieces(ParticleSprites.Strip, Palette.Cherry, 2.4f, 15),
        ingred_in_74_00_CutVege => Pieces(ParticleSprites.Cube, Palette.Coral, 1.2f, 20),
        ingred_in_17_00_FryVege => Pieces(ParticleSprites.Cube, Palette.Carrot, 1.4f, 18, Palette.OnionRing, Palette.Pea),
        ingred_in_75_00_Basil => Pieces(ParticleSprites.Bead, Palette.Pea, 2.2f, 16),
        ingred_in_84_00_Oregano => Pieces(ParticleSprites.Leaf, Palette.Pea, 1.8f, 12),
        ingred_in_79_00_Cheese => Pieces(ParticleSprites.Strip, Palette.Sunshine, 2.2f, 24),
        ingred_in_96_00_Melenge => Pieces(ParticleSprites.Puff, Palette.Enamel, 4, 5),
        ingred_in_30_00_Avocado => Pieces(ParticleSprites.Cube, Palette.Leaf.Lighter(0.45f), 2.2f, 10),
        ingred_in_31_00_Wasabi => Pieces(ParticleSprites.Crumb, Palette.Leaf, 1.7f, 10),
        ingred_in_122_00_Pickles => Pieces(ParticleSprites.Cube, Palette.DarkLeaf, 1.1f, 16),
        ingred_in_125_00_Ingen => Pieces(ParticleSprites.Strip, Palette.Pea, 4, 6),
        _ => null,
    };

    static IN_INGRED_ANIM_TBL? Bottles(IN_INGRED_TYPE kind) => kind switch
    {
        >= ingred_tool_bin_000_Sio and <= ingred_tool_bin_005_Shinamon =>
            new() { m_eType = eIN_INGRED_ANIM_TYPE.BIN, m_resTool = Tool_Common.Load(eRES_TOOL_COMMON.tool_bin_000) },
        ingred_tool_bin_006_Vanilla => Bottle(Palette.Cocoa, etool_bin_PtKind.SIBUKI, Drops(Palette.Cocoa)),
        ingred_tool_bin_07 => new() { m_eType = eIN_INGRED_ANIM_TYPE.BIN, m_resTool = SceneObject.Template(ColoringBottle) },
        ingred_tool_bin_03_tomato => Bottle(Palette.Tomato, etool_bin_PtKind.WATER_TOMATO,
            SceneObject.Template(() => Particles.Effect("Ketchup", Particles.Stream().Colored(Palette.Tomato).For(0.5f)))),
        ingred_tool_wine_00_00 => Bottle(Palette.Aubergine, etool_bin_PtKind._RED_WINE, Stream),
        ingred_tool_wine_00_02 => Bottle(Palette.PaleLeaf, etool_bin_PtKind._WHITE_WINE, Stream),
        ingred_tool_wine_00_04 or ingred_tool_wine_01_00 => Bottle(Palette.Butter, etool_bin_PtKind._VINEGAR, Stream),
        _ => null,
    };

    static SceneObject? Stream => effPT_Water_EX.Load(eEFF_WATER_TYPE._00_00);

    static SceneObject Drops(Color color) =>
        SceneObject.Template(() => Particles.Effect("Drops", Particles.Fall(ParticleSprites.Bead, color, 0.8f, 4)));

    static IN_INGRED_ANIM_TBL Liquid(eEFF_IN_INGRED_COLOR color) => InBowl(MG_InIngredAnim.ColorOf(color), Level) with
    {
        m_resParticle = Stream,
        m_ePartColor = color,
        m_ePartLife = eEFF_LIFE.WATER_DEF,
        m_eInSENo = IN_INGRED_SE.SE_KYOTSU_IRERU_MIZU,
    };

    static IN_INGRED_ANIM_TBL Powder(eEFF_IN_INGRED_COLOR color) => InBowl(MG_InIngredAnim.ColorOf(color), Mound) with
    {
        m_resParticle = effPT_Powder_EX.Load(eEFF_POWDER_TYPE._14_00),
        m_ePartColor = color,
        m_eInSENo = IN_INGRED_SE.SE_KYOTSU_IRERU_KONA,
    };

    /// <param name="others">In a mixture, the colours of the other kinds.</param>
    static IN_INGRED_ANIM_TBL Pieces(Sprite piece, Color color, float size, int count, params Color[] others) =>
        InBowl(color, Heap) with
        {
            m_resParticle = SceneObject.Template(() =>
            {
                var pieces = Particles.Fall(piece, Color.White, size, count);
                pieces.Colors = [color, .. others];
                return Particles.Effect("Pieces", pieces);
            }),
        };

    static IN_INGRED_ANIM_TBL InBowl(Color color, Func<Shape> contents) => new()
    {
        m_resTool = Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl_02_00),
        m_resFood = Food(color, contents),
    };

    static SceneObject Food(Color color, Func<Shape> contents) => SceneObject.Template(() =>
        new SceneObject("Food").Part("Contents", Materials.Vegetable.Tinted(color), contents).Root);

    static Shape Level() => Shape.Cylinder(3.8f, 0.2f, 0, 24).Paint(Rounded).Move(0, 2.8f, 0);

    /// <summary>A sauce that still shows the whirl of the spoon, so that nobody takes it for soy sauce.</summary>
    static Shape Thick() => Level().Paint(Palette.SteelShade).Add(Shape.Sweep(
        [.. Enumerable.Range(0, 6).Select(i => (0.3f + 0.62f * i) * new Vector3(Maths.Cos(34 * i), 0, Maths.Sin(34 * i)))],
        along => 0.05f + 0.4f * MathF.Sin(MathF.PI * along), flatness: 0.5f).Move(0, 2.9f, 0).Around(5));

    static Shape Mound() => Shape.Ball(3.5f).Paint(Rounded).Scale(1, 0.42f, 1).Move(0, 3, 0);

    /// <summary>Darker towards the rim, or white would look like a hole.</summary>
    static Color Rounded(Vector3 point) =>
        Color.Lerp(Color.White, Palette.SteelShade, 0.35f * Maths.SmoothStep(1, 4, point.WithY(0).Length()));

    static Shape Heap() => Detail.Coarse(() => Shape.Box(1.4f, 1.2f, 1.4f, 0.3f).Heap(16, 2.7f, 1.5f).Move(0, 2.6f, 0));

    /// <summary>For food colouring, whose colour <see cref="tool_bin_07a"/> chooses.</summary>
    static SceneObject ColoringBottle()
    {
        const string paint = "Painted";
        var root = new SceneObject("Colouring bottle");
        var picture = Tools.OpenBottle.Picture("tex_coloring_bottle", Color.White);
        var model = Tools.OpenBottle.BuildWithSlot(root, picture).At(0, -2.6f, 0).Scaled(0.72f);
        var colors = Clip.Once(tool_bin_07a.COLOR_ANIM_NAME, tool_bin_07a.Colors.Length, Ease.Linear)
            .Color(paint, [.. tool_bin_07a.Colors.Select((color, second) => (CurveKey<Color>)(second, color))]);
        model.Add(new Animator { Controller = new AnimationController(Clip.Once("Wait")).Layer("Color", colors) });
        root.Add<tool_bin_07a>();
        return root.Add(new tool_bin_00
        {
            m_objToolBin = model,
            LOCATER = [root.AddChild("Line"), root.AddChild("Particle", new(0, 6.8f, 0))],
            ParticleKind = etool_bin_PtKind.SIBUKI,
            EffectResources = Drops(Color.White),
            SHAKE_SE_DEF = _eTOOL_BIN_00_SE._SE_MIZU,
        }).Object;
    }

    static IN_INGRED_ANIM_TBL Bottle(Color contents, etool_bin_PtKind kind, SceneObject? effect) => new()
    {
        m_eType = eIN_INGRED_ANIM_TYPE.BIN,
        m_resTool = SceneObject.Template(() =>
        {
            var root = new SceneObject("Bottle");
            // Drops and ketchup fall from the mouth itself; wine begins a little beyond its locator.
            float mouth = kind is etool_bin_PtKind.SIBUKI or etool_bin_PtKind.WATER_TOMATO ? 9 : 7.8f;
            return root.Add(new tool_bin_00
            {
                m_objToolBin = Tools.OpenBottle.Build(root, contents).At(0, -4, 0),
                LOCATER = [root.AddChild("Line"), root.AddChild("Particle", new(0, mouth, 0))],
                ParticleKind = kind,
                EffectResources = effect,
                SHAKE_SE_DEF = kind == etool_bin_PtKind.SIBUKI ? _eTOOL_BIN_00_SE._SE_MIZU : _eTOOL_BIN_00_SE._SE_SOSOGU,
            }).Object;
        }),
    };
}
