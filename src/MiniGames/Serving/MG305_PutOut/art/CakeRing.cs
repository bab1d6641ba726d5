using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG305;

/// <summary>A dotted ring with a face, which sees in time how much shaking is enough.</summary>
static class CakeRing
{
    const float FaceSize = 1.75f, Radius = 9.5f;

    /// <summary>The clasp is at its left.</summary>
    const float Turn = 58;

    public static void Register(Catalogue catalogue) => PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_kata_04, root =>
    {
        var ring = root.AddChild("tool_kata_04_01", new(0, -5, 0));
        Tools.SpringformRing.Build(ring).Turned(0, Turn, 0);
        ring.Part("Dots", Materials.Enamel, Dots);
        FruitFace.Build(ring.AddChild("Front", new(0, 4.3f, Radius - 0.2f)).Scaled(FaceSize), Vector3.Zero);
        ring.AddChild(Cakes.FoodPlace, new(0, 1.7f, 0));
    });

    public static void Feel(SceneObject ring, Mood mood) => ring.GetInTree<FruitFace>()!.Mood = mood;

    /// <summary>In two rows, but for where the face and the clasp are.</summary>
    static Shape Dots() => Shape.Many(36, static i => i is < 3 or > 33 or > 3 and < 8
        ? new Shape()
        : Shape.Ball(0.55f, 0.55f, 0.12f, segments: 12).Move(0, i % 2 == 0 ? 5.2f : 2.6f, Radius).Turn(0, 10 * i, 0))
        .Paint(Enamel);
}
