using static Kelu.Game.eSHADER_TYPE_DEF;

namespace Kelu.Game;

/// <summary>Makes simple unlit models at run time: black boards, icons, skies and lines. None of them has a collider.</summary>
public static class qzModel
{
    /// <summary>A quad that faces −z; with a texture, one unit a pixel.</summary>
    public static SceneObject CreatePrimitive_Quad(Texture? tex, string strName) =>
        Create(Mesh.Quad, tex, strName, eQZ_UNLIT_TRANSPARENT);

    public static SceneObject CreatePrimitive_Box(
        Texture? tex, string strName, eSHADER_TYPE_DEF eShader = eQZ_UNLIT_TEXTURE_ANIM) =>
        Create(Mesh.Cube, tex, strName, eShader);

    public static SceneObject CreatePrimitive_Line(string strName, Vector3 vec3Start, Vector3 vec3End, Color col, float fWidth)
    {
        var material = Unlit(eQZ_UNLIT_TRANSPARENT);
        material.Color = col;
        var line = new SceneObject(strName);
        line.Add(new LineRenderer { Points = [vec3Start, vec3End], StartWidth = fWidth, EndWidth = fWidth }).Material = material;
        return line;
    }

    /// <summary>Gives the first mesh in the object's tree these texture coordinates, one for each vertex.</summary>
    public static void SetMesh_UV(SceneObject? obj, ReadOnlySpan<Vector2> vec2UV_Array)
    {
        if (obj?.GetInTree<MeshRenderer>() is not { Mesh.VertexCount: var vertices } renderer) return;
        if (vertices != vec2UV_Array.Length)
        {
            qzDebug.Warning($"{renderer} needs {vertices} texture coordinates, not {vec2UV_Array.Length}.");
            return;
        }
        var mesh = renderer.EditMesh();
        vec2UV_Array.CopyTo(mesh.Uvs);
        mesh.Apply();
    }

    /// <summary>Lets a quad show a rectangle of its texture.</summary>
    public static void SetMesh_UV(SceneObject? obj, float fX, float fY, float fW, float fH) =>
        SetMesh_UV(obj, [new(fX, fY), new(fX + fW, fY + fH), new(fX + fW, fY), new(fX, fY + fH)]);

    static SceneObject Create(Mesh mesh, Texture? texture, string name, eSHADER_TYPE_DEF shader)
    {
        var material = Unlit(shader);
        material.Texture = texture;
        var model = new SceneObject(name) { LocalScale = texture is null ? Vector3.One : new(texture.Size, 1) };
        model.Add(new MeshRenderer { Mesh = mesh, SharedMaterial = material });
        return model;
    }

    static Material Unlit(eSHADER_TYPE_DEF shader) => new("Primitive")
    {
        Shader = qzShader.GetShader(shader) ?? Shader.Clay,
        Glow = 1,
        Blended = shader == eQZ_UNLIT_TRANSPARENT,
    };
}
