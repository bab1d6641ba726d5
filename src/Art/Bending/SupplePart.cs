/*
 * Bends one mesh of a model by moving its corners and making its normals anew. The constructor
 * keeps the corners in the model's space and notes which of them share a normal. Show sends these
 * through the model's PlaceOf, takes them back to the mesh's own space and calls Smooth before
 * Apply. It starts from the resting corners, so bends do not add up from call to call.
 */
namespace Kelu.Art;

/// <summary>One mesh of a <see cref="Supple"/> model. Everything is allocated when it is made.</summary>
sealed class SupplePart
{
    readonly MeshRenderer _renderer;
    readonly Matrix4x4 _fromModel;

    /// <summary>The resting corners, in the model's space.</summary>
    readonly Vector3[] _resting;

    /// <summary>For each corner the first one in its place with its normal: across these the surface is smooth.</summary>
    readonly int[] _seams;

    public SupplePart(MeshRenderer renderer, SceneObject model)
    {
        _renderer = renderer;
        var toModel = Matrix4x4.Identity;
        // Going upwards puts a child's step before its parent's. The loop ends before the model,
        // whose own placement stays out.
        for (var part = renderer.Object; part != model; part = part.Parent!)
            toModel *= Matrix4x4.CreateScale(part.LocalScale) * Matrix4x4.CreateFromQuaternion(part.LocalRotation)
                * Matrix4x4.CreateTranslation(part.LocalPosition);
        Matrix4x4.Invert(toModel, out _fromModel);
        var mesh = renderer.Mesh!;
        _resting = new Vector3[mesh.VertexCount];
        _seams = new int[mesh.VertexCount];
        var known = new Dictionary<(Vector3, Vector3), int>();
        for (int i = 0; i < _resting.Length; i++)
        {
            _resting[i] = Vector3.Transform(mesh.Positions[i], toModel);
            // Rounding lets nearly equal corners match: 1.0001 and 1.0003 both give 1000.
            // Different normals keep corners apart, so hard edges stay sharp.
            var corner = (Vector3.Round(mesh.Positions[i] * 1000), Vector3.Round(mesh.Normals[i] * 50));
            _seams[i] = known.TryAdd(corner, i) ? i : known[corner];
        }
    }

    public void Show(Supple model)
    {
        var mesh = _renderer.EditMesh();
        for (int i = 0; i < _resting.Length; i++)
            mesh.Positions[i] = Vector3.Transform(model.PlaceOf(_resting[i]), _fromModel);
        Smooth(mesh);
        mesh.Apply();
    }

    void Smooth(EditableMesh mesh)
    {
        var places = mesh.Positions;
        var normals = mesh.Normals;
        var indices = mesh.Indices;
        normals.Clear();
        for (int i = 0; i < indices.Length; i += 3)
        {
            var (a, b, c) = (indices[i], indices[i + 1], indices[i + 2]);
            // Its length is twice the triangle's area, so large triangles weigh more.
            var facing = Vector3.Cross(places[b] - places[a], places[c] - places[a]);
            normals[_seams[a]] += facing;
            normals[_seams[b]] += facing;
            normals[_seams[c]] += facing;
        }

        for (int i = 0; i < normals.Length; i++)
        {
            // The first corner is never later than its followers, so they read a finished normal,
            // which normalising leaves as it is.
            var sum = normals[_seams[i]];
            normals[i] = sum.LengthSquared() > 1e-12f ? Vector3.Normalize(sum) : Vector3.UnitY;
        }
    }
}
