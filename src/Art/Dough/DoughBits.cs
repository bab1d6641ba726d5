/*
 * Carries one kind of ingredient along as the dough is kneaded. The constructor heaps all pieces
 * into one mesh at the origin. Show rewrites that mesh from _tumbled, taking a disc place from
 * PlaceOf and its point in space from the body, whose own points must therefore be up to date
 * first.
 */
namespace Kelu.Art;

/// <summary>One kind of pieces that ride on the dough, all in one mesh.</summary>
sealed class DoughBits
{
    readonly DoughPieces _bits;
    readonly int _seed;
    readonly MeshRenderer _renderer;

    /// <summary>Every piece at the origin, each turned its own way.</summary>
    readonly Mesh _tumbled;

    public DoughBits(SceneObject dough, DoughPieces bits, int seed)
    {
        (_bits, _seed) = (bits, seed);
        _tumbled = Meshes.Of(bits, kind => kind.Shape.Heap(kind.Count, radius: 0, height: 0, tumble: 22));
        _renderer = dough.Part("Bits", Materials.Vegetable, _tumbled).Get<MeshRenderer>()!;
    }

    public void Show(DoughBody body, float mixed, float poured)
    {
        float size = Math.Max(float.Lerp(1, _bits.SizeWhenDone, mixed), 0) * (_bits.IsPoured ? poured : 1);
        _renderer.Enabled = size > 0.05f;
        if (!_renderer.Enabled) return;

        var mesh = _renderer.EditMesh();
        // The loop counts on the pieces lying one after another in the mesh: with 24 vertices
        // each, piece 2 owns 48 to 71.
        int each = _bits.Shape.VertexCount;
        for (int piece = 0; piece < _bits.Count; piece++)
        {
            float lift = (1 - mixed) * size * 0.5f * Shape.Jitter(piece, _seed);
            var middle = body.PointAt(PlaceOf(piece, mixed)) + lift * Vector3.UnitY;
            for (int i = piece * each; i < (piece + 1) * each; i++) mesh.Positions[i] = middle + _tumbled.Positions[i] * size;
        }

        mesh.Apply();
    }

    Vector2 PlaceOf(int piece, float mixed)
    {
        var spread = Shape.Spread(piece, _bits.Count, 1);
        var way = new Vector2(spread.X, spread.Z).Rotated(50 * _seed);
        var place = Vector2.Lerp(_bits.Place + way * _bits.Radius, way * 0.85f, Maths.SmoothStep(0, 0.7f, mixed));
        // Inner pieces are carried round further: by 260 degrees in the end where way has length
        // 0, by 110 where it has length 1.
        return place.Rotated(mixed * (260 - 150 * way.Length()));
    }
}
