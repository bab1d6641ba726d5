using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG107;

/// <summary>The saucer on which the macarons are filled, and the plate on which they are served.</summary>
static class MacaronPlates
{
    const float Ring = 4.1f, Heaped = 3.2f, Size = 0.85f;

    /// <summary>With a lace edge.</summary>
    public static SceneObject Saucer(SceneObject root) => root.Part("Saucer", Materials.Enamel, static () =>
        Shape.Lathe(64, (0, 0), (6, 0, 0.3f), (7, 0.5f, 0.2f), (6.6f, 0.75f, 0.2f), (5.6f, 0.55f, 0.3f), (0, 0.55f)).Paint(Enamel)
            .Add(Shape.Cylinder(0.85f, 0.5f, 0.2f, 14).Paint(Enamel)
                .Add(Shape.Ball(0.3f, 0.14f, 0.3f).Paint(Coral).Move(0, 0.5f, 0))
                .Move(7.2f, 0.1f, 0).Around(20)));

    public static SceneObject Last()
    {
        var root = new SceneObject("Plate").Scaled(Size).AsMover();
        root.Part("Stand", Materials.Enamel, static () => Ware.Foot(MG107_JamInsert.P_Y_LAST_DISH / Size));
        return root.Add(new MG107_JamInsert_LastDish
        {
            p_SetIngredPosObj = [.. Enumerable.Range(0, FilledMacaron.Kinds - 1).Select(i => root.AddChild(
                "Place", JamMacaron.Size * (Rotations.Euler(0, 45 + 90 * i, 0) * new Vector3(0, 0, Ring))))],
            p_LastIngredPosObj = root.AddChild("Last place", JamMacaron.Size * new Vector3(0, Heaped, 0.6f)),
        }).Object;
    }
}
