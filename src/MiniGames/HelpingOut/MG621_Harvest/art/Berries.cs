using static Kelu.MiniGames.MG621.MG621_CROPS_TYPE;

namespace Kelu.MiniGames.MG621;

/// <summary>
/// The strawberries. They differ in shape: plain ones, hearts, hearts with a crown, and sagging ones with mould on them.
/// </summary>
static class Berries
{
    static readonly Color Rot = Palette.Rgb(0xA4879A), Mould = Palette.Rgb(0xE4F0CE);

    static readonly Vector3 FacePlace = new(0, 0.35f, 2.6f);

    /// <summary>6 high, around its middle; what is in front lies at −z.</summary>
    public static SceneObject Build(SceneObject parent, MG621_CROPS_TYPE type)
    {
        var berry = parent.AddChild("Berry");
        var model = berry.AddChild("Facing").Turned(0, 180, 0);
        model.Part("Fruit", Materials.Wet, Meshes.Of(type, Fruit));
        FruitFace.Build(model, FacePlace, type == BAD ? Mood.Grumpy : Mood.Happy);
        model.WithoutShadow();
        return berry;
    }

    /// <summary>One that has been harvested; it looks towards +z.</summary>
    public static SceneObject Lying(SceneObject parent, MG621_CROPS_TYPE type) => parent.Part("Berry", Materials.Wet,
        Meshes.Of((type, "lying"), static key => Fruit(key.type).Add(FruitFace.ToShape(Mood.Laughing).Move(FacePlace))));

    /// <summary>It has been cut, which ripe ones are happy about.</summary>
    public static void React(SceneObject berry)
    {
        var face = berry.GetInTree<FruitFace>()!;
        face.Mood = face.Mood == Mood.Grumpy ? Mood.Surprised : Mood.Laughing;
    }

    static Shape Fruit(MG621_CROPS_TYPE type) => Detail.Coarse(() => type switch
    {
        NORMAL => Foods.Strawberry.Whole().Scale(0.94f, 0.86f, 0.94f),
        GOOD => Heart(),
        EXCELLENT => Heart().Add(Crown()),
        _ => Rotten(),
    });

    static Shape Heart() => Foods.Strawberry.Whole().Deform(static point => point with
    {
        X = point.X * 1.12f, Y = point.Y + 0.5f * MathF.Min(MathF.Abs(point.X), 1.6f) * MathF.Max(point.Y, 0) / 3,
    });

    static Shape Crown() => Shape.Many(5, static i => Shape.Capsule(Vector3.Zero, new(0, 1.5f, 0), 0.55f, 0.12f)
            .Turn(0, 0, -14).Move(1.1f, 0, 0).Turn(0, 72 * i + 18, 0))
        .Add(Shape.Torus(1.15f, 0.4f)).Paint(Palette.Sunshine).Move(0, 3.6f, 0);

    static Shape Rotten() => (Foods.Strawberry with
        {
            Skin = Rot, Specks = Rot.Darker(0.4f), Crown = static () => Foods.Strawberry.Crown!().Paint(Palette.Rgb(0xA98B4E)),
        }).Whole().Scale(1.16f, 0.84f, 1.1f).Wobble(0.13f, 3)
        .Add(Fluff(1.9f, 1.2f, 1.7f, 1.25f)).Add(Fluff(-2, -0.7f, 1.7f, 0.95f)).Add(Fluff(0.9f, -1.9f, 1.5f, 0.7f));

    static Shape Fluff(float x, float y, float z, float size) => Shape.Many(6, i => Shape.Ball(0.52f * size)
            .Move(0.55f * size * Maths.Cos(72 * i), 0.55f * size * Maths.Sin(72 * i), i == 5 ? 0.3f * size : 0))
        .Paint(Mould).Move(x, y, z);
}
