namespace Kelu.MiniGames.MG262;

/// <summary>How a variant is staged. All places are seen from its station.</summary>
/// <param name="gameTime">The time limit in frames.</param>
/// <param name="MultiToPos">How far a piece is lifted towards the camera.</param>
/// <param name="BatPos">The tray.</param>
/// <param name="ObjPos">The piece on the tray.</param>
sealed record MG262_Tbl(
    int gameTime, Vector3 FirstCamera, float FirstCameraRot, float FirstCameraLen, float MultiToPos, Vector3 BatPos,
    Vector3 ObjPos, bool IsOnStove = false) : IShared
{
    public static readonly MG262_Tbl[] All =
    [
        new(840, new(0, 0, 0), 290, 134, 10, new(-20, 11.7f, 9), new(-15, 11.7f, 9), IsOnStove: true),
        new(780, new(0, 0, -2), 290, 100, 10, new(-19, 12, 5), new(-12, 12, 5)),
        new(1140, new(0, 9, 0), 330, 105, 30, new(-19, 7, 10), new(-13, 7, 10)),
        new(3600, new(0, 9, 0), 330, 125, 50, new(-18, 16, 10), new(-13, 16, 10)),
        new(600, new(0, 0, -2), 290, 105, 10, new(-19, 12, 5), new(-13, 12, 5)),
        new(1020, new(0, 0, -2), 290, 105, 10, new(-18, 16, 5), new(-12, 16, 5)),
        new(720, new(0, 5, -2), 313, 95, 10, new(-17, 14, 5), new(-11, 14, 5)),
        new(720, new(0, 0, -1), 278, 110, 10, new(-20, 11.7f, 5), new(-13, 11.7f, 5), IsOnStove: true),
        new(1020, new(0, 4.3f, -1), 278, 128, 10, new(-19, 12, 5), new(-13.5f, 13, 5)),
        new(720, new(0, 0, -2), 290, 105, 10, new(-18, 16, 5), new(-12, 16, 5)),
    ];

    public GAMECTRL_CENTER_DEF Station => IsOnStove ? GAMECTRL_CENTER_DEF._CONRO : GAMECTRL_CENTER_DEF._TABLE;
}
