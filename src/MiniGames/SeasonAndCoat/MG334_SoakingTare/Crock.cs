using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG334;

/// <summary>A big-bellied crock, nearly full of dark, sweet sauce.</summary>
static class Crock
{
    const float Full = 0.86f;

    public static readonly Color Sauce = Color.Hex(0xA05A2C);

    /// <summary>What it makes of the colour of food.</summary>
    public static readonly Color Glaze = Color.Hex(0xDD9A58);

    static readonly LiquidLook Look = new(Color.Hex(0x96441C), Color.Hex(0xCC7A34))
    {
        Body = 0.2f, Gloss = 1, StreakShare = 0.35f,
    };

    static readonly Tool Model = new("sauce crock", Cream, Body, Rim) { Hollow = new(1, 7, 10.9f, 7.6f) };

    static Color Cream => EggCream.Darker(0.06f);

    public static void Register(Catalogue catalogue) => PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_tubo_00, root =>
    {
        var crock = Model.Build(root);
        root.Add(new tool_tubo_00 { m_objWaterPos = crock.AddChild("Surface", new(0, Model.Hollow!.HeightAt(Full), 0)) });
    });

    public static Liquid Fill(SceneObject crock) => Liquid.In(crock, Model, Full, Look);

    /// <summary>Drops of the sauce, whichever way this kind of splash flies.</summary>
    public static SceneObject Splash(SceneObject parent, eEFF_SIBUKI_TYPE type, Vector3 place)
    {
        var splash = effPT_Sibuki_EX.Entry(effPT_Sibuki_EX.Load(type)!, parent, type, eEFF_SIBUKI_COLOR.DEF,
            eEFF_SIBUKI_MOVE_PAT.DEF, place, in_AutReleaseFlag: true)!;
        foreach (var drops in splash.GetAllInTree<ParticleEmitter>()) drops.Color = Sauce;
        return splash;
    }

    static Shape Body() => Shape.Lathe(48, (0, 0), (6.4f, 0, 0.6f), (9.6f, 4.2f, 3), (9.3f, 7, 2.4f), (7.9f, 9.6f, 1.2f));

    /// <summary>Glaze that has run down from a thick rim.</summary>
    static Shape Rim() => Shape.Lathe(48, (9.62f, 6), (9.46f, 7, 2), (8.1f, 9.6f, 1.2f), (8.7f, 10.5f, 0.4f), (8.5f, 11.5f, 0.5f),
            (7.6f, 11.3f, 0.4f), (7.6f, 9.6f, 0.3f), (7, 1), (0, 1))
        .Add(Shape.Many(14, i => Shape.Capsule(new(0, 7, 9.2f), new(0, 6 - 1.9f * Shape.Jitter(i), 9.25f), 0.75f, 0.62f)
            .Turn(0, 360f / 14 * i, 0)))
        .Paint(Color.Lerp(KnifeGrip, Sky, 0.25f));
}
