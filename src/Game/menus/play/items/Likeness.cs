/*
 * Builds a new tree of objects that carry only placement, layer and enabled mesh renderers. Of
 * makes the root and hands each model to CopyLooks, which calls itself for the active children.
 */
namespace Kelu.Game;

/// <summary>Copies what models look like, without anything that they do.</summary>
static class Likeness
{
    /// <summary>A new root object that shows the meshes of the models just where they are.</summary>
    public static SceneObject Of(IEnumerable<SceneObject> models)
    {
        var likeness = new SceneObject(nameof(Likeness));
        foreach (var model in models)
        {
            // The copy hangs from the new root and not from the model's parent, so world values
            // replace the local ones that CopyLooks set.
            var copy = CopyLooks(model, likeness);
            (copy.LocalPosition, copy.LocalRotation, copy.LocalScale) = (model.Position, model.Rotation, model.Scale);
        }
        return likeness;
    }

    static SceneObject CopyLooks(SceneObject part, SceneObject parent)
    {
        var copy = new SceneObject(nameof(Likeness), parent)
        {
            Layer = part.Layer,
            LocalPosition = part.LocalPosition,
            LocalRotation = part.LocalRotation,
            LocalScale = part.LocalScale,
        };
        // Without an enabled renderer the object is still made, because its children are placed
        // relative to it.
        if (part.Get<MeshRenderer>() is { Enabled: true } looks)
        {
            copy.Add(new MeshRenderer
            {
                Mesh = looks.Mesh,
                SharedMaterial = looks.SharedMaterial,
                CastsShadow = looks.CastsShadow,
                ShadowOnly = looks.ShadowOnly,
            });
        }
        foreach (var child in part.Children)
        {
            // An inactive child is left out with everything below it.
            if (child.Active) CopyLooks(child, copy);
        }
        return copy;
    }
}
