/*
 * Builds a flat star of flour with a ring of small blobs around it, as one white shape that lies
 * just above the mat's top of 1.04.
 */
namespace Kelu.MiniGames.MG120;

/// <summary>The flour that a slap drives out from under the dough.</summary>
static class FlourMark
{
    public const string Path = _Qv_Folder.MG120 + "MG120_com_00_00";

    const float Radius = 10.5f;

    static readonly Material Flour = Materials.Glow.Tinted(Color.Hex(0xD3E3F5));

    public static SceneObject Build()
    {
        var root = new SceneObject("Flour mark").AsMover();
        // Each blob is moved outwards first and then turned by its share of the circle, so blob 13
        // of 26 lies at 180 degrees.
        root.Part("Splash", Flour, () => Shape.Extrude(Outline.Star(15, Radius, 0.78f * Radius, 0.9f), 0.06f)
            .Add(Shape.Many(26, i => Shape.Ball(0.3f + 0.35f * Shape.Jitter(i), 0.03f, 0.4f, segments: 8)
                .Move(0, 0, Radius + 2.6f * Shape.Jitter(i, 1)).Turn(0, 360f * i / 26, 0))).Paint(Color.White))
            .At(0, 1.06f, 0).WithoutShadow();
        return root;
    }
}
