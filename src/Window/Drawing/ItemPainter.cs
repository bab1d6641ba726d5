/*
 * Turns lists of items into OpenGL draws, one pass at a time. Begin fixes the list, the kind of
 * pass, the target and the limit, and the draws rely on them until the next Begin. Items with a
 * mesh are drawn at once by DrawMesh, while flat ones are gathered by AddQuads and drawn by
 * DrawQuads before a mesh, a change of program or the end of the list, so that the order of the
 * items holds. The pass number tells when a program is first used in a pass and needs its shared
 * uniforms anew.
 */
using System.Runtime.InteropServices;

namespace Kelu.Window;

internal enum PassKind
{
    /// <summary>Flat things only, without depth.</summary>
    Flat,
    Plain,
    /// <summary>
    /// Quads have a program of their own here, while meshes are drawn as in a plain pass.
    /// </summary>
    IntoStill,

    /// <summary>Hidden where the still layer is nearer, and darkened by both shadow maps.</summary>
    OverStill,
}

/// <summary>Draws items into the current target, one pass after another.</summary>
internal sealed unsafe class ItemPainter(GpuDevice gpu)
{
    /// <summary>Surfaces look for their shadow this far outside themselves, so that they don't shade themselves.</summary>
    const float ShadowLift = 0.45f;

    /// <summary>
    /// Filled on first use. A set of features is its own index, which fits only as long as
    /// OverStill is the highest flag.
    /// </summary>
    readonly GpuProgram?[] _meshPrograms = new GpuProgram[(int)Features.OverStill * 2];
    readonly GpuProgram _quads = new("quad.vert", "quad.frag");
    readonly GpuProgram _untinted = new("quad.vert", "quad.frag", "UNTINTED");
    readonly GpuProgram _untextured = new("quad.vert", "quad.frag", "UNTEXTURED");
    readonly GpuProgram _quadsIntoStill = new("quad.vert", "quad.frag", "INTO_STILL");
    readonly GpuProgram _quadsOverStill = new("quad.vert", "quad.frag", "OVER_STILL");
    readonly MottleNoise _noise = new(gpu.State);
    readonly QuadBatch _batch = new();
    readonly HashSet<Features> _warm = [];
    DrawList _list = null!;
    PassKind _kind;
    PixelBox _target;
    PixelBox _limit;
    PixelBox _limitOnCanvas;
    GpuProgram? _batchProgram;
    /// <summary>
    /// From the camera's space to the shadow map's. Prepare sets it, and DrawMesh puts it back
    /// after an item that lags.
    /// </summary>
    Matrix4x4 _toShadow;
    int _pass;

    /// <param name="target">The pixels that stand for the whole screen.</param>
    /// <param name="limit">Nothing is drawn outside these.</param>
    public void Begin(DrawList list, PassKind kind, PixelBox target, PixelBox limit)
    {
        (_list, _kind, _target, _limit) = (list, kind, target, limit);
        // Items keep their boxes in canvas pixels, but the limit is in target pixels, which may be
        // twice as fine. The extra pixel makes up for rounding, so that no item at the edge is
        // skipped.
        _limitOnCanvas = list.View.Canvas.Part(limit.ShareOf(target)).Grown(1);
        // Makes the PassSeen of all programs stale, so that each gets the uniforms of this pass
        // when it is next used.
        _pass++;
        var viewport = target.Part(list.View.Viewport);
        Gl.Viewport(viewport.Left, viewport.Bottom, viewport.Width, viewport.Height);
    }

    public void Draw(List<DrawItem> items) => Draw(CollectionsMarshal.AsSpan(items));

    public void Draw(ReadOnlySpan<DrawItem> items)
    {
        for (int i = 0; i < items.Length; i++)
        {
            var item = items[i];
            // At the start of a run of fading items, the depth of all that follow is laid down
            // too. This stands before the box test, since the first of a run may be outside the
            // limit while others are not.
            if (item.Opacity == Opacity.Fading && (i == 0 || items[i - 1].Opacity != Opacity.Fading))
                DrawDepthOfFading(items[i..]);
            if (!item.Box.Overlaps(_limitOnCanvas)) continue;
            if (item.Mesh is null)
            {
                AddQuads(item);
                continue;
            }
            // What was queued comes earlier in the order, so it must be in the picture before this
            // mesh blends over it or covers it.
            DrawQuads();
            // A hole leaves only its depth, which keeps out whatever is drawn later and lies
            // behind it.
            if (item.IsHole) DrawDepth(item);
            else if (item.Opacity == Opacity.Solid) DrawMesh(item, Blending.Off, DepthUse.TestAndWrite);
            else DrawMesh(item, Blending.Over, DepthUse.Test);
        }
        DrawQuads();
    }

    /// <summary>
    /// Draws with every program that these items would need as movers, or under a moving camera, and that is not in use yet.
    /// Software OpenGL compiles on first use, which takes far longer than a frame; better while a scene opens than when the knife
    /// first moves.
    /// </summary>
    public void WarmUp(List<DrawItem> items)
    {
        foreach (var item in items)
        {
            // One item is enough for each set of features, since the features alone choose the
            // program.
            if (item.Mesh is null || !_warm.Add(item.Features)) continue;
            foreach (var kind in (ReadOnlySpan<PassKind>)[PassKind.Plain, PassKind.OverStill])
            {
                // This overwrites the kind that Begin has set, so another Begin must come before
                // the next real pass.
                _kind = kind;
                DrawMesh(item, Blending.Off, DepthUse.TestAndWrite);
                DrawMesh(item, Blending.Over, DepthUse.Test);
            }
        }
        _batchProgram = _quadsOverStill;
        // All four corners are the same point, so the quad covers nothing, yet its program is
        // used.
        _batch.Add([default, default, default, default], gpu.CopyOf(Texture.White).Name, _limit);
        DrawQuads();
    }

    // With their depth laid down first, the parts of a fading model don't show through one another.
    void DrawDepthOfFading(ReadOnlySpan<DrawItem> items)
    {
        // Quads queued earlier must be drawn before this depth exists, or it would hide those that
        // lie behind the fading model.
        DrawQuads();
        foreach (var item in items)
            if (item.Opacity == Opacity.Fading && item.Box.Overlaps(_limitOnCanvas)) DrawDepth(item);
    }

    void DrawDepth(DrawItem item)
    {
        Gl.ColorMask(0, 0, 0, 0);
        DrawMesh(item, Blending.Off, DepthUse.TestAndWrite);
        // The mask is global OpenGL state: left off, it would keep colour out of everything drawn
        // or cleared afterwards.
        Gl.ColorMask(1, 1, 1, 1);
    }

    void DrawMesh(DrawItem item, Blending blending, DepthUse depth)
    {
        var features = _kind == PassKind.OverStill ? item.Features | Features.OverStill : item.Features;
        var program = _meshPrograms[(int)features] ??= NewMeshProgram(features);
        var state = gpu.State;
        state.Use(program);
        if (program.PassSeen != _pass) Prepare(program, features);
        state.Set(blending, _kind == PassKind.Flat ? DepthUse.Off : depth, item.Sides);
        state.Scissor(ScissorOf(item));
        if (item.TextureName != 0) state.Bind(Unit.Picture, item.TextureName);
        program.Set(Uniform.Pose, [item.ToView, NormalMatrix(item.ToView, item.Paint.Handedness)]);
        program.Set(Uniform.Paint, item.Paint.Rows);
        if (item.Paint.BallCount > 0) program.Set(Uniform.Balls, _list.BallsOf(item));
        bool lags = item.Lag is not null && features.HasFlag(Features.Shadowed);
        // A lagging item is looked up in the shadow map by way of its own matrix, which is applied
        // first. Later items share the program, so the common matrix is restored after the draw.
        if (lags) program.Set(Uniform.ToShadow, item.Lag!.Value * _toShadow);
        item.GpuMesh.Draw(item.Mesh!, item.Slot);
        if (lags) program.Set(Uniform.ToShadow, _toShadow);
    }

    void Prepare(GpuProgram program, Features features)
    {
        var view = _list.View;
        SetPass(program, view.Projection(_list.Near));
        var slopePerShare = view.Orthographic ? Vector2.Zero : 2 * view.HalfSize / view.Viewport.Size;
        // The slope of a view ray is linear in the pixel: pixel * perPixel + atOrigin. With a half
        // size of 1, a full viewport and 800 pixels across, that is 0.0025 a pixel from -1, so
        // pixel 400 gives 0 and pixel 800 gives 1. Orthographic rays are parallel and get zeros.
        var (perPixel, atOrigin) = (slopePerShare / _target.Size, -slopePerShare * view.Viewport.Center);
        program.Set(Uniform.Slope, new Vector4(perPixel, atOrigin.X, atOrigin.Y));
        if (features.HasFlag(Features.Lit)) program.Set(Uniform.Light, ClayLight.Ways(view.Pitch));
        if (features.HasFlag(Features.Mottled)) gpu.State.Bind(Unit.Noise, _noise.Texture);
        if (features.HasFlag(Features.Shadowed) && Matrix4x4.Invert(view.FromWorld, out var toWorld))
            program.Set(Uniform.ToShadow, _toShadow = toWorld * _list.Shadows.FromWorld);
    }

    void SetPass(GpuProgram program, Matrix4x4 projection)
    {
        program.PassSeen = _pass;
        program.Set(Uniform.Projection, projection);
        program.Set(Uniform.Pass, new Vector4(Vector2.One / _target.Size, ShadowLift * _list.Shadows.Unit, 0));
    }

    void AddQuads(DrawItem item)
    {
        var scissor = ScissorOf(item);
        var textures = _list.Quads.Textures.Slice(item.FirstQuad, item.QuadCount);
        var vertices = _list.Quads.Vertices[(item.FirstQuad * 4)..];
        // Each round takes a run of quads with one texture, four corners to a quad. Textures A, A,
        // B give corners 0 to 8 with A, then 8 to 12 with B.
        for (int start = 0, end = 1; start < textures.Length; start = end++)
        {
            while (end < textures.Length && textures[end] == textures[start]) end++;
            var corners = vertices[(start * 4)..(end * 4)];
            var program = ProgramFor(corners, textures[start]);
            // A batch is drawn with a single program, so the quads of the former one go first.
            if (program != _batchProgram) DrawQuads();
            _batchProgram = program;
            _batch.Add(corners, gpu.CopyOf(textures[start]).Name, scissor);
        }
    }

    // Software OpenGL fills a picture as it is, or a plain colour, several times faster than their product.
    GpuProgram ProgramFor(ReadOnlySpan<QuadVertex> corners, Texture texture)
    {
        if (_kind == PassKind.IntoStill) return _quadsIntoStill;
        if (_kind == PassKind.OverStill) return _quadsOverStill;
        if (_kind != PassKind.Flat || !gpu.IsSoftware) return _quads;
        // White times a colour is that colour, so the texture need not be read. Likewise, a
        // picture whose corners are all opaque white is left as it is.
        if (texture == Texture.White) return _untextured;
        foreach (ref readonly var corner in corners)
            if (corner.Color != uint.MaxValue) return _quads;
        return _untinted;
    }

    void DrawQuads()
    {
        if (_batch.IsEmpty || _batchProgram is not { } program) return;
        gpu.State.Use(program);
        // Quads stand in world space, so the camera's matrix is part of their projection; meshes
        // bring it along in their pose.
        if (program.PassSeen != _pass) SetPass(program, _list.View.FromWorld * _list.View.Projection(_list.Near));
        gpu.State.Set(Blending.Over, _kind == PassKind.Flat ? DepthUse.Off : DepthUse.Test, Sides.Both);
        _batch.Draw(gpu.State);
    }

    /// <summary>
    /// The clip is a share of the screen. On a target 800 wide, its left half is 0 to 400, and a
    /// limit of 100 to 300 leaves 100 to 300.
    /// </summary>
    PixelBox ScissorOf(DrawItem item) => _target.Part(item.Clip).Within(_limit);

    // The cofactors keep normals upright on unevenly scaled things, even on those pressed quite flat.
    static Matrix4x4 NormalMatrix(in Matrix4x4 pose, float handedness)
    {
        // With z pressed to zero there is no inverse, but x cross y still gives the normal of the
        // flat side. A mirrored pose turns all three products round, which the handedness can
        // undo.
        Vector3 x = pose.X.AsVector3(), y = pose.Y.AsVector3(), z = pose.Z.AsVector3();
        return Matrix4x4.Create(
            new Vector4(Vector3.Cross(y, z) * handedness, 0),
            new Vector4(Vector3.Cross(z, x) * handedness, 0),
            new Vector4(Vector3.Cross(x, y) * handedness, 0),
            Vector4.UnitW);
    }

    static GpuProgram NewMeshProgram(Features features)
    {
        // None must be left out by hand, for HasFlag is true of zero in any set. OverStill becomes
        // the switch OVER_STILL.
        var switches = Enum.GetValues<Features>()
            .Where(feature => feature != Features.None && features.HasFlag(feature))
            .Select(feature => System.Text.Json.JsonNamingPolicy.SnakeCaseUpper.ConvertName(feature.ToString()));
        return new("mesh.vert", "mesh.frag", [.. switches]);
    }
}
