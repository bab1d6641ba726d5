using static Kelu.Art.Garnish;
using static Kelu.Art.Palette;
using static Kelu.Game.eKELU_GUIDE_FILE_NO;
using static Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG112;

/// <summary>
/// What is poured in each variant, and into which mould: as the dish needs it, and in the step before's colours.
/// </summary>
static class Moulds
{
    const float PuddingSize = 2, LoafSize = 2.2f;

    static readonly LiquidLook Custard = Look(0xFFD56E, 0xFFE7A2, 0);
    static readonly LiquidLook ChocolateMousse = Look(0x8A5140, 0xA9705A, 0.35f);
    static readonly LiquidLook LemonMousse = Look(0xFFE878, 0xFFF8C8, 0.4f);
    static readonly LiquidLook CakeBatter = Look(0xFFCF66, 0xFFE9AC, 0.45f);
    static readonly LiquidLook CheesecakeMix = Look(0xFFE9B8, 0xFFF8E4, 0.2f);

    public static readonly MG112_DrainPut_Data?[] All =
    [
        new(tool_pudding_type_00_01, Guide_27_00,
            () => Filling.Build(Tools.PuddingMould, PuddingSize, Custard, 0.38f, Caramel).WithoutBase(),
            Custard)
        {
            p_StartFallIngred = () => Part("Caramel", Thread),
        },
        new(tool_kata_12, Guide_44_00, () => Filling.Build(Tools.Coupe, 1, ChocolateMousse, 0.2f), ChocolateMousse)
        {
            p_StartFallIngred = () => Part("Strawberries", MashedStrawberries),
            IsStartIngredInside = true,
        },
        new(tool_kata_04_00, Guide_31_00,
            () => Filling.Build(Tools.SpringformTin, 1, LemonMousse, 0.16f, BiscuitWithLemon), LemonMousse)
        {
            p_BowlData = eRES_TOOL_COMMON.tool_bowl_10,
        },
        null,
        new(tool_kata_21, Guide_60_00, () => Filling.Build(Tools.LoafTin, LoafSize, CakeBatter), CakeBatter),
        new(tool_kata_25, Guide_31_01,
            () => Filling.Build(Tools.LinedTin, 1, CheesecakeMix, 0.2f, () => Disc(Crust, 8.6f, 0.8f))
                .WithCrumbs(() => Bit(Crust.Lighter(0.2f), 0.6f, 0.4f, 0.5f).Strewn(40, 7.4f), 1.6f),
            CheesecakeMix),
    ];

    public static void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, tool_pudding_type_00_01,
            root => Tools.PuddingMould.Build(root, SteelShade).Scaled(PuddingSize));
        PropTemplates.Add(catalogue, tool_kata_21,
            root => Tools.LoafTin.Build(root).Scaled(LoafSize).Part("Baking paper", Materials.Clay, BakingPaper));
        AddLine(Guide_27_00, Tools.PuddingMould, PuddingSize);
        AddLine(Guide_44_00, Tools.Coupe);
        AddLine(Guide_31_00, Tools.SpringformTin);
        AddLine(Guide_60_00, Tools.LoafTin, LoafSize);
        AddLine(Guide_31_01, Tools.LinedTin);

        void AddLine(eKELU_GUIDE_FILE_NO kind, Tool vessel, float size = 1) =>
            catalogue.Template(MG_Guide.Path(kind), () => FillLine.Build(vessel, size));
    }

    static LiquidLook Look(uint color, uint streaks, float body) =>
        new(Color.Hex(color), Color.Hex(streaks))
        {
            Body = body, Gloss = float.Lerp(0.7f, 0.4f, body), Foam = Color.Hex(streaks),
        };

    static SceneObject Part(string name, Func<Shape> shape) =>
        new SceneObject(name).Showing(Meshes.Of(name, _ => shape()), Materials.Wet);

    /// <summary>It stands out of the loaf tin all around, in waves.</summary>
    static Shape BakingPaper() => Shape.Lathe(72, (3.3f, 3, 0, Flour), (3.56f, 3.7f, 0.03f), (3.48f, 3.7f, 0.03f), (3.14f, 3.3f),
            (2.86f, 0.47f), (0, 0.47f))
        .Deform(static point => point.WithY(point.Y + 0.16f * Maths.InverseLerp(3.1f, 3.7f, point.Y)
            * MathF.Sin(11 * MathF.Atan2(point.Z, point.X))))
        .Deform(Shape.Squared).Scale(1.5f, 1, 1);

    /// <summary>So deep that one sees it over the rim.</summary>
    static Shape Caramel() => Shape.Lathe(40, (0, 0), (2.35f, 0), (2.73f, 1.65f, 0.1f), (0, 1.65f)).Paint(Gravy);

    /// <summary>Caramel that runs down from above the picture.</summary>
    static Shape Thread() => Shape.Lathe(16, (0, 0), (0.8f, 0.4f, 0.4f), (0.55f, 6, 3), (0.4f, 26), (0.1f, 60), (0, 60))
        .Paint(Gravy);

    static Shape BiscuitWithLemon() => Disc(Crust, 9, 0.9f)
        .Add(Shape.Many(Preparations.LemonsOnBase, Preparations.LemonOnBase).Move(0, 0.9f, 0));

    static Shape MashedStrawberries() => Disc(Cherry, 5.6f, 0.7f)
        .Add(Shape.Ball(1.5f, 0.8f, 1.2f, segments: 10).Wobble(0.12f).Paint(Tomato).Strewn(13, 5.2f, 0.9f).Move(0, 0.6f, 0))
        .Add(Bit(Butter, 0.2f, 0.12f, 0.2f).Strewn(30, 5, 0.9f, seed: 1).Move(0, 1.35f, 0));
}
