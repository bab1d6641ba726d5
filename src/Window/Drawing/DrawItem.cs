namespace Kelu.Window;

/// <summary>What a program for meshes must be able to do.</summary>
[Flags]
internal enum Features { None = 0, Lit = 1, Textured = 2, Mottled = 4, Shadowed = 8, TwoSided = 16, OverStill = 32 }

internal enum Opacity
{
    Solid,

    /// <summary>A solid thing on its way in or out: only its outermost surface shows.</summary>
    Fading,
    Blended,
}

/// <summary>
/// One part of a mesh, or the quads of one renderer, as one camera sees it in one frame. Items are used again and again.
/// </summary>
internal sealed class DrawItem
{
    public Renderer Renderer = null!;
    public int Slot;
    public bool DeclaredMoving;
    public Opacity Opacity;

    /// <summary>Its place in the tree's order.</summary>
    public int Number;

    /// <inheritdoc cref="Window.Signature"/>
    public ulong Signature;

    /// <summary>Null for quads.</summary>
    public Mesh? Mesh;
    public GpuMesh GpuMesh = null!;
    public Texture? Texture;
    public int TextureName;
    public Matrix4x4 World;
    public Matrix4x4 ToView;

    /// <summary>
    /// Leads back to where it was when the shadows were drawn, in the camera's space; null if they are of this frame. It takes
    /// its shadows from there, or it would run into its own.
    /// </summary>
    public Matrix4x4? Lag;
    public Paint Paint;
    public Features Features;
    public Sides Sides;

    /// <summary>Whether it leaves its depth but no colour.</summary>
    public bool IsHole;

    /// <summary>Where its shading balls start in <see cref="DrawList.Balls"/>.</summary>
    public int FirstBall;

    public int FirstQuad;
    public int QuadCount;

    /// <summary>The share of the screen that it may draw on.</summary>
    public Rect Clip;

    /// <summary>The pixels that it covers; none if only its shadow shows.</summary>
    public PixelBox Box;

    /// <summary>The pixels that its shadow can fall on; none if it casts none.</summary>
    public PixelBox ShadowBox;

    public float Nearest;
    public float Farthest;

    /// <summary>Whether it has edges of its own to smooth, as opposed to a picture on a flat quad.</summary>
    public bool IsModel => Mesh is not null && (Features.HasFlag(Features.Lit) || Mesh.TriangleCount > 2);

    /// <summary>
    /// Solid things in the order that changes the program least often, and then from near to far, so that little is painted that
    /// others hide.
    /// </summary>
    public static int CompareSolid(DrawItem a, DrawItem b)
    {
        if (a.Renderer.SortingOrder != b.Renderer.SortingOrder) return a.Renderer.SortingOrder.CompareTo(b.Renderer.SortingOrder);
        if (a.Features != b.Features) return a.Features - b.Features;
        int nearFirst = a.RoundedDistance.CompareTo(b.RoundedDistance);
        return nearFirst != 0 ? nearFirst : a.Number - b.Number;
    }

    public static int CompareBlended(DrawItem a, DrawItem b)
    {
        if (a.Renderer.SortingLayer != b.Renderer.SortingLayer) return a.Renderer.SortingLayer - b.Renderer.SortingLayer;
        if (a.Renderer.SortingOrder != b.Renderer.SortingOrder) return a.Renderer.SortingOrder.CompareTo(b.Renderer.SortingOrder);
        int farFirst = b.RoundedDistance.CompareTo(a.RoundedDistance);
        return farFirst != 0 ? farFirst : a.Number - b.Number;
    }

    // Things in one plane must tie, whatever the rounding errors of a turned camera.
    float RoundedDistance => MathF.Round((Nearest + Farthest) * 250);
}
