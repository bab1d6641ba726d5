/*
 * Builds a unit square and a unit cube around the origin from the directions their faces look in.
 * Faces gives each side four vertices of its own, so that normals stay flat and each side shows
 * the whole texture.
 */
namespace Kelu.Engine;

/// <summary>Builds <see cref="Mesh.Quad"/> and <see cref="Mesh.Cube"/>.</summary>
internal static class PrimitiveMeshes
{
    public static Mesh Quad() => Faces("Quad", 0, [-Vector3.UnitZ]);

    public static Mesh Cube() =>
        Faces("Cube", 0.5f, [-Vector3.UnitZ, Vector3.UnitZ, -Vector3.UnitX, Vector3.UnitX, -Vector3.UnitY, Vector3.UnitY]);

    static Mesh Faces(string name, float distance, Vector3[] directions)
    {
        Vector2[] corners = [new(0, 0), new(1, 1), new(1, 0), new(0, 1)];
        List<Vector3> positions = [];
        List<Vector3> normals = [];
        List<Vector2> uvs = [];
        List<int> indices = [];
        foreach (Vector3 normal in directions)
        {
            // Up must not be parallel to the normal, or right would be zero and the face a line.
            // For −z, up is +y and right comes out as +x.
            Vector3 up = normal.Y == 0 ? Vector3.UnitY : Vector3.UnitZ;
            Vector3 right = Vector3.Cross(normal, up);
            int first = positions.Count;
            indices.AddRange([first, first + 1, first + 2, first + 1, first, first + 3]);
            foreach (Vector2 corner in corners)
            {
                positions.Add(normal * distance + right * (corner.X - 0.5f) + up * (corner.Y - 0.5f));
                normals.Add(normal);
                uvs.Add(corner);
            }
        }
        return new Mesh(name, [.. positions], [.. indices], [.. normals], uvs: [.. uvs]);
    }
}
