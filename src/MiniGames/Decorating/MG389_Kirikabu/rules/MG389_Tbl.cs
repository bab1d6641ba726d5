namespace Kelu.MiniGames.MG389;

/// <summary>By stroke, where it starts from its place on the log, and how the tool and the arrow are turned.</summary>
static class MG389_Tbl
{
    public static readonly Vector3[] s_vec3PaintStartAdjustTbl_00 =
    [
        .. Twice(new(0, 0, 0), new(0, 2, 0), new(-3.8f, 4.9f, 1.3f)),
        .. Twice(new(0, 0, 0), new(0, 0, 0), new(0, 0, 0)),
    ];

    public static readonly Vector3[] s_vec3PaintStartRotateTbl_00 =
    [
        .. Twice(new(22.4f, 0, 0), new(300, 220, 322), new(326, 277, 67)),
        .. Twice(new(60, 180, 270), new(20, 180, 270), new(-20, 180, 270)),
    ];

    public static readonly Vector3[] s_vec3MGLineRotateTbl_00 =
    [
        .. Twice(new(0, 270, -30), new(0, 270, -70), new(0, 270, -110)),
        .. Twice(new(0, 270, -30), new(0, 270, -70), new(0, 270, -110)),
    ];

    /// <summary>For the front and for the back.</summary>
    static Vector3[] Twice(Vector3 upper, Vector3 middle, Vector3 lower) => [upper, middle, lower, upper, middle, lower];
}
