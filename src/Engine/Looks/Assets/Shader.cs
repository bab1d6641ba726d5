using System.Collections.Concurrent;

namespace Kelu.Engine;

public enum ShaderKind
{
    /// <summary>Ignores the alpha of pictures and vertices, unless the material is <see cref="Material.Blended"/>.</summary>
    Opaque,

    /// <summary>Lets what lies behind show through the picture's alpha.</summary>
    Transparent,

    /// <summary>A flat-coloured hull, <see cref="Material.OutlineWidth"/> larger than the mesh, seen from inside.</summary>
    Outline,

    /// <summary>
    /// Shows nothing, but hides what lies behind it and comes later in the sorting order: a hole through some of the solid
    /// things.
    /// </summary>
    Hole,
}

/// <summary>
/// A named way of putting a material on the screen. All shaders share the one clay light, so that a model keeps its look when
/// it is switched to another; a material opts out of the light by <see cref="Material.Glow"/>.
/// </summary>
public sealed class Shader : IShared
{
    static readonly ConcurrentDictionary<string, Shader> ByName = new();

    Shader(string name, ShaderKind kind)
    {
        Name = name;
        Kind = kind;
    }

    public static Shader Clay { get; } = Define("Clay", ShaderKind.Opaque);

    public static Shader Transparent { get; } = Define("Transparent", ShaderKind.Transparent);

    public static Shader Outline { get; } = Define("Outline", ShaderKind.Outline);

    public static Shader Hole { get; } = Define("Hole", ShaderKind.Hole);

    public string Name { get; }

    public ShaderKind Kind { get; }

    /// <summary>Makes a shader known under a name; a name that is known already keeps its shader.</summary>
    public static Shader Define(string name, ShaderKind kind) => ByName.GetOrAdd(name, new Shader(name, kind));

    public static Shader? Find(string name) => ByName.GetValueOrDefault(name);
}
