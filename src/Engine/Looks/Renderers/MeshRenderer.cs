namespace Kelu.Engine;

/// <summary>Shows a mesh. A jointed model is a tree of these.</summary>
public sealed class MeshRenderer() : Renderer(Material.Default)
{
    public Mesh? Mesh { get; set; }

    /// <summary>
    /// Whether it throws a contact shadow. Parts of the room should not; glowing and blended materials never do.
    /// </summary>
    public bool CastsShadow { get; set; } = true;

    public bool ReceivesShadow { get; set; } = true;

    /// <summary>Throws its shadow but is not seen, like the flat ball under a standing card.</summary>
    public bool ShadowOnly { get; set; }

    /// <summary>
    /// How far from its object it is shown, in world space. For what physics moves, and must not be moved by others.
    /// </summary>
    public Vector3 Shift { get; set; }

    public override Bounds Bounds => (Mesh?.Bounds ?? default).Transformed(ShownAt);

    /// <summary>From the mesh's space to the world's.</summary>
    public Matrix4x4 ShownAt => Object.Matrix with { Translation = Object.Matrix.Translation + Shift };

    /// <summary>The mesh as this renderer's own copy, made the first time that it is asked for.</summary>
    public EditableMesh EditMesh()
    {
        if (Mesh is EditableMesh own && ReferenceEquals(own.Owner, this))
            return own;
        EditableMesh copy = Mesh?.ToEditable() ?? new EditableMesh(Object.Name, [], []);
        copy.Owner = this;
        Mesh = copy;
        return copy;
    }
}
