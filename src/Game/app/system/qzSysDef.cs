namespace Kelu.Game;

/// <summary>
/// The game's unit of time and its design screen. Durations are counts of frames at 60 a second; a counter adds
/// <see cref="qzCOUNT_UP()"/> each frame, so play has the same pace at any frame rate.
/// </summary>
public static partial class qzSysDef
{
    public const float _FPS_UPDATE = 60;
    public const float _FPS_FIXED = 50;
    public const float SCREEN_WIDTH = 852;
    public const float SCREEN_HEIGHT = 640;
    public const float SCREEN_WIDTH_16_9 = 1136;
    public const float CENTER_POS_X = SCREEN_WIDTH * 0.5f;
    public const float CENTER_POS_Y = SCREEN_HEIGHT * 0.5f;
    public const float CENTER_POS_X_3D = 0;
    public const float CENTER_POS_Y_3D = 0;
    public const float SCREEN_EDGE_POS_X = -SCREEN_WIDTH * 0.5f;
    public const float SCREEN_EDGE_POS_Y = SCREEN_HEIGHT * 0.5f;
    public const float SCREEN_EDGE_POS_FONT_Y = -SCREEN_HEIGHT * 0.5f;
    public const float CAMERA_LENGTH = 50;
    public const float CAMERA_FOVY = 15;
    public const float QZ_ROT_ONE = 360;
    public const float QZ_ROT_ONE_RAD = MathF.Tau;
    public const float qzTICK_NANO_TO_MILLI = 0.000001f;
    public const float qzTICK_MILLI_TO_RATE = 0.06f;

    /// <summary>A count of frames that was designed at 30 a second.</summary>
    public static float qzCHG_FPS(float fPara) => _FPS_UPDATE / 30 * fPara;

    /// <summary>An amount per frame that was designed at 30 a second.</summary>
    public static float qzCHG_FPS_RELATIVE(float fPara) => 30 / _FPS_UPDATE * fPara;

    /// <summary>A count of frames that was designed at 60 a second.</summary>
    public static float qzCHG_FPS60(float fPara) => _FPS_UPDATE / 60 * fPara;

    /// <summary>An amount per frame that was designed at 60 a second.</summary>
    public static float qzCHG_FPS_RELATIVE60(float fPara) => 60 / _FPS_UPDATE * fPara;

    public static float qzCHG_FPS_AFRAME(float fPara) => qzCHG_FPS60(fPara);
    public static float qzCHG_FPS_AFRAME_APL(float fPara) => qzCHG_FPS_RELATIVE60(fPara);
    public static float qzCHG_FPS_AFRAME60(float fPara) => fPara;
    public static float qzCHG_FPS_AFRAME_APL60(float fPara) => qzCHG_FPS_RELATIVE60(fPara);

    /// <summary>What a frame counter advances by in this frame: 1 at 60 frames a second, 0 in a pause.</summary>
    public static float qzCOUNT_UP() => _FPS_UPDATE * Time.Delta;

    public static float qzCOUNT_UP(float fFPS) => Time.Delta * fFPS;

    /// <summary>Like <see cref="qzCOUNT_UP()"/>, but it goes on in a pause.</summary>
    public static float qzUNSCALED_COUNT_UP() => _FPS_UPDATE * Time.UnscaledDelta;

    public static float qzGetDeltaTime() => Time.Delta;
    public static float qzGetUnscaledDeltaTime() => Time.UnscaledDelta;
}
