namespace Kelu.Game;

/// <summary>Converts design lengths (the screen's shorter side is 640) to pixels, and speeds to the design density.</summary>
public static class qzInputLength
{
    const float PC_DPI = 96;
    const float baseLength = 640;
    const float baseDPI = 320;

    static float sameDist = 1;
    static float sameMoveSpeed = 1;
    static bool isLoaded;
    static Vector2 measuredScreen;

    public static void Initialize()
    {
        if (!isLoaded)
        {
            Initialize(PC_DPI);
        }
    }

    /// <param name="setDpi">The density to assume when the screen reports none.</param>
    public static void Initialize(float setDpi)
    {
        isLoaded = true;
        measuredScreen = Screen.Size;
        sameDist = Math.Min(Screen.Width, Screen.Height) / baseLength;
        sameMoveSpeed = baseDPI / (Screen.DotsPerInch > 0 ? Screen.DotsPerInch : setDpi);
    }

    public static void InitializeForce(float setDpi) => Initialize(setDpi);

    /// <summary>Measures again when the window has been resized.</summary>
    public static void FollowScreen()
    {
        if (isLoaded && measuredScreen != Screen.Size)
        {
            Initialize(PC_DPI);
        }
    }

    public static int Conv(float length) => (int)ConvF(length);

    public static float ConvF(float length) => Convert(length, sameDist);

    public static int ConvSame(float length) => (int)ConvSameF(length);

    public static float ConvSameF(float length) => ConvF(length);

    public static int ConvSameSpeed(float length) => (int)ConvSameSpeedF(length);

    public static float ConvSameSpeedF(float length) => Convert(length, sameMoveSpeed);

    static float Convert(float length, float factor)
    {
        if (!isLoaded)
        {
            qzDebug.Warning("qzInputLength() Not Initialized");
        }

        return length * factor;
    }
}
