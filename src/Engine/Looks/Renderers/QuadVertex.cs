using System.Runtime.Intrinsics;

namespace Kelu.Engine;

/// <summary>A corner of a quad as the graphics card takes it: in world space, with premultiplied colour bytes.</summary>
public readonly record struct QuadVertex(Vector3 Position, Vector2 Uv, uint Color)
{
    public static uint Premultiply(Vector4 color)
    {
        color = Vector4.Clamp(color, Vector4.Zero, Vector4.One);
        return Pack(new Vector4(color.AsVector3() * color.W, color.W));
    }

    internal static uint Pack(Vector4 color)
    {
        Vector128<uint> whole = Vector128.ConvertToInt32Native((color * 255 + new Vector4(0.5f)).AsVector128()).AsUInt32();
        Vector128<ushort> halves = Vector128.Narrow(whole, whole);
        return Vector128.Narrow(halves, halves).AsUInt32().ToScalar();
    }
}
