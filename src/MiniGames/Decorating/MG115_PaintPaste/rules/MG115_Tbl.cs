using static Kelu.MiniGames.MG115._eMG115_PARA_DEF;

namespace Kelu.MiniGames.MG115;

enum _eMG115_PARA_DEF { _PIZZA, _FRUIT, _CHOCO, _CRAPE, _BAGELS, _LASAGNA, _CHERRYPIE, _KELUSUSHI, _MAX }

/// <summary>What differs between the variants.</summary>
static class MG115_Tbl
{
    const float MG_CLEAR_LIMIT_OFS = 1.3f;

    /// <summary>In frames, without the allowance that all get.</summary>
    static readonly int[] c_fTimeTbl = [540, 960, 600, 2400, 900, 3420, 810, 900];

    static readonly int[] LumpsOnRing = [1, 6, 12, 18];

    static readonly float[] c_fPutPastePosXTbl_05 = [6.5f, 4.25f, 2, 0, -2, -4.25f, -6.5f];
    static readonly float[] c_fPutPastePosZTbl_05 = [4.5f, 2.25f, 0, -2.25f, -4.5f];

    public static int TimeLimit(_eMG115_PARA_DEF variant) => (int)(c_fTimeTbl[(int)variant] * MG_CLEAR_LIMIT_OFS);

    /// <summary>Where the lumps of a layer are, as (x, z).</summary>
    public static Vector2[] Lumps(_eMG115_PARA_DEF variant) => variant switch
    {
        _PIZZA => [.. Ring(0, 0), .. Ring(1, 2), .. Ring(2, 5.5f), .. Ring(3, 9)],
        _FRUIT => [.. Ring(0, 0), .. Ring(1, 4), .. Ring(2, 7.5f)],
        _CHOCO => [.. Ring(0, 0), .. Square(1, 2), .. Square(2, 5.5f), .. Square(3, 9)],
        _CRAPE => [.. Ring(0, 0), .. Ring(1, 1), .. Ring(2, 4.5f)],
        _BAGELS => [.. Ring(1, 2.25f), .. Ring(2, 3.25f)],
        _LASAGNA => [.. from x in c_fPutPastePosXTbl_05 from z in c_fPutPastePosZTbl_05 select new Vector2(x, z)],
        _CHERRYPIE => [.. Ring(0, 0), .. Ring(1, 2.6f), .. Ring(2, 5.2f), .. Ring(3, 8)],
        _ => [.. Ring(0, 0), .. Ring(1, 3.1f), .. Ring(2, 6.2f)],
    };

    static IEnumerable<Vector2> Ring(int number, float radius) => Enumerable.Range(0, LumpsOnRing[number])
        .Select(i => 360f * i / LumpsOnRing[number]).Select(angle => radius * new Vector2(Maths.Sin(angle), Maths.Cos(angle)));

    /// <summary>A ring that is pressed onto the outline of a square.</summary>
    static IEnumerable<Vector2> Square(int number, float halfWidth) => Ring(number, MathF.Sqrt(2) * halfWidth)
        .Select(place => Vector2.Clamp(place, new(-halfWidth), new(halfWidth)));
}
