namespace Kelu.MiniGames.MG017;

static class KnifeFace
{
    /// <summary>The knife leans back, away from the player, who so sees its side.</summary>
    const float Lean = -42;

    static readonly Vector3 Edge = new(0, -3, 0);

    /// <summary>On the side of the blade, near the handle, where no food hides it.</summary>
    public static FruitFace Build(SceneObject knife)
    {
        var model = knife.Descendant(Tools.Knife.Name)!;
        model.TurnAround(knife.PointToWorld(Edge), knife.DirectionToWorld(Vector3.UnitZ), Lean);
        var face = FruitFace.Build(model, new(-0.35f, -0.4f, 3.6f));
        // Its shadow is lost in the knife's, and would be drawn anew with every blink.
        face.Object.Turned(0, -90, 0).Scaled(1.2f).WithoutShadow();
        return face;
    }
}
