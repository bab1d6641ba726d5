namespace Kelu.Art;

/// <summary>
/// Puts models together: <c>pot.Part("Lid", Materials.Enamel, () => Shape.Ball(3).Paint(Palette.Pot)).At(0, 6, 0)</c>.
/// Each part is one draw, so join all that shares a material and never moves apart into one shape.
/// </summary>
public static class Modelling
{
    public static SceneObject Part(this SceneObject parent, string name, Material material, Func<Shape> recipe) =>
        parent.Part(name, material, Meshes.Of(recipe));

    public static SceneObject Part(this SceneObject parent, string name, Material material, Mesh mesh) =>
        parent.AddChild(name).Showing(mesh, material);

    /// <summary>Gives the object itself a mesh.</summary>
    public static SceneObject Showing(this SceneObject model, Mesh mesh, Material material)
    {
        model.Add(new MeshRenderer { Mesh = mesh, SharedMaterial = material });
        return model;
    }

    public static SceneObject At(this SceneObject model, float x, float y, float z) => model.At(new Vector3(x, y, z));

    public static SceneObject At(this SceneObject model, Vector3 localPosition)
    {
        model.LocalPosition = localPosition;
        return model;
    }

    public static SceneObject Turned(this SceneObject model, float x, float y, float z)
    {
        model.LocalAngles = new Vector3(x, y, z);
        return model;
    }

    public static SceneObject Scaled(this SceneObject model, float factor) => model.Scaled(factor, factor, factor);

    public static SceneObject Scaled(this SceneObject model, float x, float y, float z)
    {
        model.LocalScale = new Vector3(x, y, z);
        return model;
    }

    /// <summary>Tells the renderer that the model's picture changes all the time.</summary>
    public static SceneObject AsMover(this SceneObject model)
    {
        model.Moving = true;
        return model;
    }

    public static SceneObject Hidden(this SceneObject model)
    {
        model.Active = false;
        return model;
    }

    /// <summary>Readies the pictures of what still hides: large ones that appear together would hold up a frame.</summary>
    public static void ShowSoon(this SceneObject hidden)
    {
        foreach (var piece in hidden.GetAllInTree<SpriteRenderer>(includeInactive: true)) piece.Sprite?.Texture.ShowSoon();
    }

    /// <summary>For what would turn muddy under its own overhang, and for snow.</summary>
    public static SceneObject NeverShaded(this SceneObject model)
    {
        foreach (var renderer in model.GetAllInTree<MeshRenderer>(includeInactive: true))
        {
            renderer.ReceivesShadow = false;
        }

        return model;
    }

    /// <summary>For the parts of a room, which take shadows but throw none.</summary>
    public static SceneObject WithoutShadow(this SceneObject model)
    {
        foreach (var renderer in model.GetAllInTree<MeshRenderer>(includeInactive: true))
        {
            renderer.CastsShadow = false;
        }

        return model;
    }
}
