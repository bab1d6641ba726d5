/*
 * Folds the values that decide a picture into one 64-bit hash, word by word, where the order of
 * the words counts too; what belongs to a single item and what a camera's items share are hashed
 * apart.
 */
using System.Runtime.InteropServices;

namespace Kelu.Window;

/// <summary>A number that changes whenever an item's picture does, as long as the view stays the same.</summary>
internal struct Signature
{
    ulong _hash;

    public static ulong Of(DrawItem item, DrawList list)
    {
        var signature = new Signature();
        signature.Add([item.Clip]);
        signature.Add([item.Box, item.ShadowBox]);
        signature.Add([(int)item.Renderer.SortingLayer, item.Renderer.SortingOrder]);
        if (item.Mesh is null) signature.AddQuads(item, list.Quads);
        else signature.AddMesh(item, item.Mesh, list);
        return signature._hash;
    }

    /// <summary>The same for all that a camera's items have in common.</summary>
    public static ulong Of(DrawList list, int manner)
    {
        var (signature, view) = (new Signature(), list.View);
        signature.Add([view.FromWorld]);
        // The floor fills both halves of a Vector2, since a lone float would be only half a word.
        signature.Add([view.HalfSize, view.Viewport.Min, view.Viewport.Size, new(view.Near, view.Far), new(view.Floor)]);
        signature.Add([manner, view.Orthographic ? 1 : 0]);
        if (list.Clears) signature.Add([list.Camera.Background.ToVector4()]);
        return signature._hash;
    }

    void AddMesh(DrawItem item, Mesh mesh, DrawList list)
    {
        // The hole flag takes the bit worth 8, so the opacity has to stay below that: opacity 2
        // with a hole gives 10. Six ints make three whole words.
        Add([mesh.Id, mesh.Version, (int)item.Features, (int)item.Sides, item.Slot, (int)item.Opacity | (item.IsHole ? 8 : 0)]);
        Add(new ReadOnlySpan<Matrix4x4>(in item.World));
        Add(item.Paint.Rows);
        if (item.Paint.BallCount > 0) Add(list.BallsOf(item));
        if (item.Texture is not null) AddTexture(item.Texture);
    }

    void AddQuads(DrawItem item, QuadList quads)
    {
        Add(quads.Vertices.Slice(item.FirstQuad * 4, item.QuadCount * 4));
        foreach (var texture in quads.Textures.Slice(item.FirstQuad, item.QuadCount)) AddTexture(texture);
    }

    void AddTexture(Texture texture) => Add([texture.Id, texture.Version, (int)texture.Filter, (int)texture.Wrap]);

    // All that is added comes in multiples of eight bytes.
    void Add<T>(ReadOnlySpan<T> values) where T : unmanaged
    {
        // Cast drops an incomplete last word: of 12 bytes only 8 would count.
        foreach (ulong word in MemoryMarshal.Cast<T, ulong>(values))
        {
            _hash = (_hash ^ word) * 0x9E3779B97F4A7C15;
            // Multiplying carries a change only towards higher bits; the shift brings it back down
            // before the next word.
            _hash ^= _hash >> 29;
        }
    }
}
