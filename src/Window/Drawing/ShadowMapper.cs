/*
 * Draws the heights of the casters into a map and blurs them in two passes, first along x into a
 * scratch target and then along y back into the map; the maps share that target, so they are drawn
 * one after another.
 */
namespace Kelu.Window;

/// <summary>Makes shadow maps: the height of the casters as the light sees them, blurred.</summary>
internal sealed class ShadowMapper(GpuDevice gpu)
{
    const int Size = 256;
    const int BlurReach = 8;

    static readonly PixelBox Whole = new(Size, Size);

    readonly GpuProgram _height = new("height.vert", "height.frag");
    readonly GpuProgram _blur = new("area.vert", "blur.frag");
    readonly RenderTarget _halfBlurred = new(gpu.State, Whole, Gl.Rgba32F);

    public RenderTarget NewMap() => new(gpu.State, Whole, Gl.Rgba32F);

    public void Draw(RenderTarget map, ShadowSpace space, List<DrawItem> casters)
    {
        map.Bind();
        gpu.State.Clear(Whole, Color.Clear, depth: false);
        if (casters.Count == 0) return;

        PixelBox covered = default;
        gpu.State.Use(_height);
        foreach (var caster in casters)
        {
            var toMap = caster.World * space.FromWorld;
            var bounds = caster.Mesh!.Bounds.Transformed(toMap);
            // The blur carries heights past a caster's edge, so its box grows by 8 pixels: one
            // from 0.25 to 0.5 of the map, pixels 64 to 128, counts as 56 to 136.
            covered = covered.Union(Whole.Part(Rect.Between(bounds.Min.AsVector2(), bounds.Max.AsVector2())).Grown(BlurReach));
            gpu.State.Set(Blending.Largest, DepthUse.Off, caster.Sides);
            _height.Set(Uniform.ToShadow, toMap);
            caster.GpuMesh.Draw(caster.Mesh, caster.Slot);
        }

        var share = covered.Within(Whole).ShareOf(Whole);
        _halfBlurred.Bind();
        // The pass along y also reads beside the share, where heights of the map drawn before
        // would otherwise remain.
        gpu.State.Clear(Whole, Color.Clear, depth: false);
        Blur(map, Vector4.UnitX, share);
        map.Bind();
        Blur(_halfBlurred, Vector4.UnitY, share);
    }

    void Blur(RenderTarget source, Vector4 direction, Rect share)
    {
        gpu.State.Use(_blur);
        gpu.State.Bind(Unit.Picture, source.Color);
        _blur.Set(Uniform.Step, direction / Size);
        gpu.Fill(_blur, share, Whole, Blending.Off);
    }
}
