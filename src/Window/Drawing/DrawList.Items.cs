/*
 * Turns what a camera sees into DrawItems. AddQuads makes one blended item of a renderer's quads;
 * AddMesh makes one for each material that shows or casts a shadow, has Dress work out its paint
 * and features, and has File put it into Unseen, Solid or Blended. Both take their items from
 * NewItem, which reuses a pool and draws the near plane in as needed. Quads and Balls are shared
 * lists into which items point by index, so their order must not change once items exist.
 */
namespace Kelu.Window;

internal sealed partial class DrawList
{
    /// <summary>A fading model keeps its shadow down to this alpha.</summary>
    const float LeastAlphaOfCaster = 0.5f;

    Vector3 _light;
    /// <summary>
    /// The balls of this shade start at _lastShadeStart. Items that follow each other with the same
    /// shade share them, and they are added to Balls once.
    /// </summary>
    SoftShade? _lastShade;
    int _lastShadeStart;

    void AddQuads(QuadRenderer renderer, in Shown shown, Rect clip)
    {
        int first = Quads.Count;
        var seen = Quads.Collect(renderer).Transformed(View.FromWorld);
        var box = Clipped(View.PixelsOf(seen), clip, shown);
        if (Quads.Count == first || box.IsEmpty) return;

        var item = NewItem(shown, seen, box, clip);
        (item.Mesh, item.Opacity, item.FirstQuad, item.QuadCount) = (null, Opacity.Blended, first, Quads.Count - first);
        Blended.Add(item);
        // Asking for them keeps them on the graphics card while the still layer shows them.
        Texture? last = null;
        // Compares with the one before only, which is enough to skip runs of the same texture; one
        // that comes back later is ordered again.
        foreach (var texture in Quads.Textures[first..])
            if (texture != last) gpu.Order(last = texture);
    }

    void AddMesh(MeshRenderer renderer, in Shown shown, Rect clip)
    {
        if (renderer.Mesh is not { TriangleCount: > 0 } mesh) return;
        var world = renderer.ShownAt;
        var toView = world * View.FromWorld;
        var materials = renderer.SharedMaterials;
        for (int slot = 0; slot < materials.Length; slot++)
        {
            var material = materials[slot];
            bool outline = material.Shader.Kind == ShaderKind.Outline;
            float alpha = material.Color.A * material.Tint.A;
            if (alpha <= 0 || (outline && material.OutlineWidth <= 0)) continue;

            // The outline sticks out by its width on both sides, so the size grows by twice that:
            // a box 10 wide with an outline of 1 becomes 12.
            var bounds = outline ? mesh.Bounds with { Size = mesh.Bounds.Size + new Vector3(2 * material.OutlineWidth) }
                : mesh.Bounds;
            float reach = outline ? mesh.Reach + 2 * material.OutlineWidth : mesh.Reach;
            var seen = bounds.Transformed(toView);
            var box = renderer.ShadowOnly ? default : Clipped(View.PixelsOf(View.ShareOf(bounds, reach, toView)), clip, shown);
            bool casts = renderer.CastsShadow && !material.Blended && material.Glow < 1 && !outline
                && alpha >= LeastAlphaOfCaster;
            // A renderer that shows only its shadow gets a shadow box whatever its material says;
            // its own box is empty, so the item ends up in Unseen.
            var shadowBox = casts || renderer.ShadowOnly ? ShadowOf(bounds, reach, world) : default;
            if (box.IsEmpty && shadowBox.IsEmpty) continue;

            var item = NewItem(shown, seen, box, clip);
            (item.Mesh, item.GpuMesh, item.Slot, item.ShadowBox) = (mesh, meshes.Get(mesh.Id), slot, shadowBox);
            (item.World, item.ToView) = (world, toView);
            // Dress reads the item's box and world matrix, and File the opacity and features that
            // Dress sets, so this order matters.
            Dress(item, material, renderer.ReceivesShadow, shown.Shade);
            File(item);
        }
    }

    void Dress(DrawItem item, Material material, bool receivesShadow, SoftShade? shade)
    {
        var kind = material.Shader.Kind;
        var picture = material.Texture is null || item.Box.IsEmpty ? null : material.Texture;
        // A transparent shader with a wholly opaque picture counts as solid. Nothing is asked of
        // the graphics card for an item without visible pixels.
        bool usesAlpha = material.Blended
            || (kind == ShaderKind.Transparent && picture is not null && !gpu.CopyOf(picture).IsOpaque);
        (item.Texture, item.TextureName) = (material.Texture, picture is null ? 0 : gpu.Order(picture));
        item.Paint = new(material, usesAlpha, _light);
        item.Opacity = usesAlpha ? Opacity.Blended : item.Paint.Tint.W < 1 ? Opacity.Fading : Opacity.Solid;

        item.IsHole = kind == ShaderKind.Hole;
        bool mirrored = item.World.GetDeterminant() < 0;
        item.Paint.Handedness = mirrored ? -1 : 1;
        // A negative determinant means that the mesh is mirrored, which reverses the winding of
        // its triangles. An outline shows the opposite sides, so for a mirrored outline the two
        // reversals cancel out and it is Clockwise again.
        item.Sides = material.TwoSided ? Sides.Both
            : mirrored != (kind == ShaderKind.Outline) ? Sides.CounterClockwise
            : Sides.Clockwise;

        item.Features = picture is null ? Features.None : Features.Textured;
        if (material.MottleShare > 0) item.Features |= Features.Mottled;
        // What glows fully takes no light, so it needs neither shading balls nor shadows.
        if (item.Paint.Glow >= 1) return;
        item.Features |= material.TwoSided ? Features.Lit | Features.TwoSided : Features.Lit;
        // Soft shade takes the place of received shadows: an item gets one or the other.
        if (shade is not null) GiveBalls(item, shade);
        else if (receivesShadow && Shadows.Exists) item.Features |= Features.Shadowed;
    }

    void GiveBalls(DrawItem item, SoftShade shade)
    {
        if (!ReferenceEquals(shade, _lastShade))
        {
            (_lastShade, _lastShadeStart) = (shade, Balls.Count);
            Span<Vector4> balls = stackalloc Vector4[SoftShade.MaxBalls];
            // Balls are kept in the camera's space, with W unchanged; those with a W of zero or
            // less are left out.
            foreach (var ball in balls[..shade.GetBalls(balls)])
                if (ball.W > 0) Balls.Add(new(Vector3.Transform(ball.AsVector3(), View.FromWorld), ball.W));
        }
        item.FirstBall = _lastShadeStart;
        // This holds for shared balls too: nothing is added after the last shade's balls until
        // another shade sets a new start.
        item.Paint.BallCount = Balls.Count - _lastShadeStart;
    }

    void File(DrawItem item)
    {
        (item.Box.IsEmpty ? Unseen : item.Opacity == Opacity.Solid ? Solid : Blended).Add(item);
        // Quads and flat unlit pictures don't count towards the areas. Fading models do, though
        // they are filed with the blended things.
        if (!item.IsModel) return;
        ModelArea += item.Box.Area;
        if (!item.DeclaredMoving) RestingArea += item.Box.Area;
    }

    PixelBox Clipped(PixelBox box, Rect clip, in Shown shown) =>
        shown.Clip < 0 ? box : box.Within(View.Canvas.Part(clip).Grown(1));

    PixelBox ShadowOf(in Bounds caster, float reach, in Matrix4x4 world) =>
        Shadows.Exists && caster.Transformed(world).Max.Y > View.Floor ? Shadows.PixelsOf(caster, reach, world, View) : default;

    DrawItem NewItem(in Shown shown, in Bounds seen, PixelBox box, Rect clip)
    {
        // A reused item keeps its old values in all fields that aren't set below, so a new field
        // must be set here or by both callers. Number grows with each item and settles ties in
        // sorting.
        if (_used == _pool.Count) _pool.Add(new());
        var item = _pool[_used];
        (item.Renderer, item.Slot, item.DeclaredMoving, item.Number) = (shown.Renderer, 0, shown.Moving, _used++);
        (item.Box, item.ShadowBox, item.Clip, item.Lag) = (box, default, clip, null);
        (item.Nearest, item.Farthest) = (seen.Min.Z, seen.Max.Z);
        // A floor may run on behind the camera; nobody misses its very nearest part.
        if (!box.IsEmpty) Near = Math.Min(Near, Math.Max(item.Nearest * 0.9f, item.Farthest * 0.02f));
        return item;
    }
}
