/*
 * Packs a material into numbers that go to the mesh shaders as they lie in memory, so the order of
 * the fields is part of the contract with them. The constructor works out the colours and
 * switches, and Rows shows the whole struct as vectors.
 */
using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;

namespace Kelu.Window;

/// <summary>A material's values as the mesh shaders read them: six rows of four numbers, named in "common.glsl".</summary>
[StructLayout(LayoutKind.Sequential, Size = RowCount * 4 * sizeof(float))]
internal struct Paint
{
    const int RowCount = 6;

    public Vector4 Tint;
    public Vector2 UvScale, UvOffset;
    public Vector4 Mottle;
    public float Gloss, Glow, MottleFrequency, Inflate;
    public Vector4 Rim;
    /// <summary>
    /// Three numbers only; the declared size fills up the sixth row. The constructor leaves the
    /// last two at zero.
    /// </summary>
    public float UsesAlpha, BallCount, Handedness;

    /// <param name="light">The factor on lit colours.</param>
    public Paint(Material material, bool usesAlpha, Vector3 light)
    {
        bool outline = material.Shader.Kind == ShaderKind.Outline;
        Glow = outline ? 1 : Maths.Clamp01(material.Glow);
        // Glow takes the light's influence away: a light of 0.5 with a glow of 0.5 gives 0.75.
        var factor = material.Tint.ToVector4() * new Vector4(Vector3.Lerp(light, Vector3.One, Glow), 1);
        Tint = Vector4.Clamp(material.Color.ToVector4() * factor, Vector4.Zero, new(4, 4, 4, 1));
        UvScale = material.TextureScale;
        UvOffset = material.TextureOffset;
        Mottle = (material.MottleColor.ToVector4() * factor) with { W = material.MottleShare };
        Gloss = material.Gloss;
        // The sign tells the shader whether the mottle flows.
        MottleFrequency = material.MottleFlows ? -material.MottleFrequency : material.MottleFrequency;
        Inflate = outline ? material.OutlineWidth : 0;
        var rim = material.RimColor.ToVector4().AsVector3();
        Rim = rim == Vector3.Zero ? default : new(rim, Math.Max(material.RimPower, 0.01f));
        UsesAlpha = usesAlpha ? 1 : 0;
    }

    /// <summary>
    /// The span points into this very struct, starting at Tint, which must therefore stay the first
    /// field.
    /// </summary>
    [UnscopedRef]
    public ReadOnlySpan<Vector4> Rows => MemoryMarshal.CreateReadOnlySpan(ref Tint, RowCount);
}
