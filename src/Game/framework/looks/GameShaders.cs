/*
 * Registers a fixed table of shader names and kinds with the engine, one Shader.Define call for
 * each row; since the rows run parallel to eSHADER_TYPE_DEF, a shader added or moved here needs
 * the same change at the same position there.
 */
namespace Kelu.Game;

/// <summary>Makes the game's shaders known to the engine.</summary>
sealed class GameShaders : IContent
{
    /// <summary>In the order of <see cref="eSHADER_TYPE_DEF"/>.</summary>
    public static readonly (string Name, ShaderKind Kind)[] All =
    [
        ("Unlit/Texture", ShaderKind.Opaque),
        ("_qelt/qzUnlit_Texture_VertexColor", ShaderKind.Opaque),
        ("_qelt/qzUnlit_Texture_Anim", ShaderKind.Opaque),
        ("_qelt/qzUnlit_Transparent", ShaderKind.Transparent),
        ("_qelt/qzOutline", ShaderKind.Outline),
        ("_qelt/qzOutline_Transparent", ShaderKind.Outline),
        ("_qelt/qzSpecular", ShaderKind.Opaque),
        ("Mobile/VertexLit", ShaderKind.Opaque),
    ];

    public void Register(Catalogue catalogue)
    {
        foreach (var (name, kind) in All) Shader.Define(name, kind);
    }
}
