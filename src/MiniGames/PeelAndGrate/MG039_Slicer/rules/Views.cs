namespace Kelu.MiniGames.MG039;

/// <summary>Where the camera looks, by what is played.</summary>
static class Views
{
    const float CAMERA_DIS_LOOK = 100;

    static readonly Vector3[] c_vec3Pos_Camera00 = [new(0, 5, 0), Vector3.Zero];
    static readonly Vector3[] c_vec3Rot_Camera00 = [new(320, 0, 0), new(310, 0, 0)];
    static readonly float[] c_fLen_Camera00 = [130, 130];

    /// <summary>A last close look at what has been covered.</summary>
    public static readonly MOVE_CAMERA_PARA[] CAMERA_PARA_LOOK =
    [
        new(CAMERA_DIS_LOOK, new(0, 8, 0), new(295, 0, 0)),
        new(CAMERA_DIS_LOOK, new(0, 8, 0), new(295, 0, 0)),
        new(CAMERA_DIS_LOOK, new(0, 9, 0), new(293, 0, 0)),
    ];

    public static MOVE_CAMERA_PARA AtStart(int variant)
    {
        int row = variant == (int)eMG039_MG_NO.BABAROA ? 1 : 0;
        return new(c_fLen_Camera00[row], c_vec3Pos_Camera00[row], c_vec3Rot_Camera00[row]);
    }
}
