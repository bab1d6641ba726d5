using static Kelu.Art.Palette;
using static Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG316;

/// <summary>The dishes with their bottles.</summary>
static class Servings
{
    const int Holes = 44;
    const float HotDogSize = 1.42f, EclairSize = 1.8f;

    static readonly MG316_Kit HotDogs = new([tool_source_bottle_00, tool_source_bottle_01], HotDog,
        [new(Palette.Tomato, 0.6f, along => OnSausage(along, 1.15f)), new(Sunshine, 0.6f, along => OnSausage(along, -1.15f))])
    {
        ITEM_POS = new(9.5f, 18.5f), P_Z_ITEM_START = -12.7f, RZ_ITEM_L = 145, RX_ITEM_NG = -60,
        BICHA_TYPE_L = BICHA_TYPE_.B10, BICHA_TYPE_R = BICHA_TYPE_.B09, BICHA_TYPE_BOTH = BICHA_TYPE_.B11,
        TouchCenter = new(1.8f, 5, 0), TouchSize = new(8, 14, 7), Top = 9,
    };

    static readonly MG316_Kit Eclairs = new([tool_sibori_14, tool_sibori_08], Eclair,
        [
            new(Enamel, 1.5f, along => OnEclair(along, 1.45f)) { Ridges = 6 },
            new(Custard, 1.35f, along => OnEclair(along, -1.45f)),
        ])
    {
        ITEM_POS = new(1.5f, 3.5f), P_Z_ITEM_START = -9, RZ_ITEM_L = 330, RX_ITEM_NG = -40,
        BICHA_TYPE_L = BICHA_TYPE_.B31, BICHA_TYPE_R = BICHA_TYPE_.B02, BICHA_TYPE_BOTH = BICHA_TYPE_.B32,
        TouchCenter = new(-0.5f, 9, 0), TouchSize = new(8, 18, 8), Top = 5,
        Print = Stripes,
        ServingView = new(120, new(0, 10.6f, 0), new(325, 0, 0)),
    };

    /// <summary>By variant; the first ones are the same.</summary>
    public static readonly MG316_Kit[] All = [HotDogs, HotDogs, HotDogs, Eclairs];

    static Vector3 OnSausage(float along, float x) =>
        new(x + 0.5f * MathF.Sin(30 * along), 7.1f + 0.3f * MathF.Cos(2 * MathF.PI * along), float.Lerp(-10.2f, 10.2f, along));

    static Vector3 OnEclair(float along, float x) => new(x, EclairSize * Bakery.EclairCut + 0.5f, float.Lerp(-8.2f, 8.2f, along));

    static SceneObject HotDog()
    {
        var root = new SceneObject("Hot dog");
        root.Part("Food", Materials.Wet, () => Detail.Coarse(HotDogParts.Whole).Scale(HotDogSize).Move(0, 0.3f, 0));
        root.Part("Napkin", Materials.Clay, () => Shape.Box(12.4f, 0.4f, 24, 0.15f).Paint(Enamel));
        return root;
    }

    /// <summary>Its lid comes later, so that the airy crumb shows.</summary>
    static SceneObject Eclair()
    {
        var root = new SceneObject("Éclair");
        root.Part("Foot", Materials.Clay, () => Bakery.EclairFoot().Turn(0, 90, 0)
            .Scale(EclairSize, EclairSize, 1.6f).Move(0, 0.3f, 0));
        root.Part("Holes", Materials.Clay, () => Shape.Many(Holes, Hole));
        root.Part("Paper", Materials.Clay, () => Shape.Box(10.4f, 0.4f, 22, 0.15f).Paint(Rose.Lighter(0.5f)));
        return root;
    }

    /// <summary>Around a piping bag, whose plain cloth looks like skin.</summary>
    static Shape Stripes() => Shape.Lathe(48, (1.48f, 2.7f), (2.03f, 4)).Add(Shape.Lathe(48, (2.69f, 5.6f), (3.34f, 7.2f)))
        .Add(Shape.Lathe(48, (4.1f, 8.9f), (4.22f, 9.6f), (4.18f, 10.2f), (3.95f, 10.8f))).Paint(Sky);

    /// <summary>One of the bubbles in the crumb.</summary>
    static Shape Hole(int number)
    {
        float size = 0.22f + 0.3f * Shape.Jitter(number, 3);
        return Shape.Ball(size, 0.06f, 1.25f * size, segments: 12).Paint(Bakery.EclairCrumb.Darker(0.3f))
            .Move(Shape.Spread(number, Holes, 1) * new Vector3(2.5f, 0, 9)).Move(0, EclairSize * Bakery.EclairCut + 0.56f, 0);
    }
}
