using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Kelu.Window;

/// <summary>The native window. There is at most one, and only the thread that opened it may use it.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    const int FramesPerSecond = 60;
    const int LeastSide = 320;
    const float MostOfScreen = 0.85f;
    const string NoScreen = "No window could be opened: Kelu needs a screen with OpenGL 3.3.";

    // The numbers stand for: no OpenGL, too old a version, no fitting pixel format, and any trouble with Windows' own OpenGL.
    static readonly string[] FatalMessages =
    [
        "GLFW: Failed to initialize", "GLFW: Error: 65542", "GLFW: Error: 65543", "GLFW: Error: 65545",
        "GLFW: Error: 65544 Description: WGL: Failed",
    ];

    readonly (int Width, int Height)? _fixedSize;
    readonly WindowInput _input;
    PaintAhead? _paintAhead;
    (int, int) _pace = (-1, 1);

    GameWindow((int Width, int Height)? fixedSize)
    {
        _fixedSize = fixedSize;
        _input = new();
        Renderer = new();
        IsOpen = true;
    }

    public SceneRenderer Renderer { get; }

    /// <summary>In pixels.</summary>
    public (int Width, int Height) Size =>
        _fixedSize ?? (Math.Max(Raylib.GetRenderWidth(), 1), Math.Max(Raylib.GetRenderHeight(), 1));

    public static bool IsOpen { get; private set; }

    public bool IsClosing => Raylib.WindowShouldClose();

    public bool HasFocus => Raylib.IsWindowFocused();

    public bool IsMinimised => Raylib.IsWindowMinimized();

    /// <summary>Opens the window, or says in the log why it can't and returns null.</summary>
    /// <param name="forPlayer">Whether somebody plays in it. If not, it keeps its size and runs as fast as it can.</param>
    public static GameWindow? Open(string title, (int Width, int Height) size, bool forPlayer)
    {
        NativeHeap.KeepFreedMemory();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&HearLibrary);
        if (forPlayer) Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow);
        Raylib.InitWindow(size.Width, size.Height, title);
        if (!Raylib.IsWindowReady())
        {
            Log.Error(NoScreen);
            return null;
        }

        Raylib.SetExitKey(KeyboardKey.Null);
        if (!forPlayer) return new(size);
        Raylib.SetWindowMinSize(LeastSide, LeastSide);
        Raylib.SetTargetFPS(FramesPerSecond);
        return new(null);
    }

    public void SetIcon(Texture picture)
    {
        var icon = Raylib.LoadImageFromMemory(".png", picture.Encode(PictureFormat.Png));
        Raylib.SetWindowIcon(icon);
        Raylib.UnloadImage(icon);
    }

    /// <summary>
    /// Makes the new window as much larger as the player has chosen for all that is on the screen, as far as there is room.
    /// </summary>
    public void FollowScale()
    {
        // A Mac does this by itself.
        if (OperatingSystem.IsMacOS()) return;
        int monitor = Raylib.GetCurrentMonitor();
        Vector2 room = new(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        Vector2 size = new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        float most = MostOfScreen * MathF.Min(room.X / size.X, room.Y / size.Y);
        float scale = MathF.Min(Raylib.GetWindowScaleDPI().Y, most);
        if (scale <= 1) return;
        size = Vector2.Round(size * scale);
        var corner = Raylib.GetMonitorPosition(monitor) + Vector2.Round((room - size) / 2);
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
    }

    /// <summary>From now on new textures are painted in the background. Worth it only where every frame is drawn.</summary>
    public void PaintTexturesAhead() => _paintAhead ??= new();

    /// <summary>
    /// Does something between two frames if the screen goes away, just before that ends the program; null for nothing.
    /// </summary>
    public void BeforeScreenIsLost(Action? lastAct) => LostScreen.Expect(lastAct);

    /// <summary>Sets how many frames a second it shows; with a value below 1, the usual number.</summary>
    /// <param name="refreshes">
    /// How many refreshes of the display a frame lasts. With 0 it is shown as soon as it is drawn.
    /// </param>
    public void FollowPace(int framesPerSecond, int refreshes)
    {
        if ((framesPerSecond, refreshes) == _pace) return;
        _pace = (framesPerSecond, refreshes);
        Raylib.SetTargetFPS(framesPerSecond < 1 ? FramesPerSecond / Math.Max(refreshes, 1) : framesPerSecond);
        if (refreshes < 1) Raylib.ClearWindowState(ConfigFlags.VSyncHint);
        else Raylib.SetWindowState(ConfigFlags.VSyncHint);
    }

    /// <summary>What the player holds down at present. The answer is used again by the next call.</summary>
    public FrameInput ReadInput() => _input.Read();

    /// <summary>Shows what was drawn, waits for the next frame and takes in what has happened meanwhile.</summary>
    public void Present()
    {
        _paintAhead?.Release();
        if (_paintAhead?.NextPhoto() is { } texture) Renderer.TakePhoto(texture);
        else if (_paintAhead?.NextPicture() is { } picture) Renderer.Bring(picture.Texture, picture.Pixels);
        Raylib.BeginDrawing();
        Raylib.EndDrawing();
    }

    public void Dispose()
    {
        _paintAhead?.Dispose();
        Raylib.CloseWindow();
        IsOpen = false;
    }

    // The library goes on after it has failed to open a window, and then crashes; so the program has to end in here.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void HearLibrary(int level, sbyte* format, sbyte* arguments)
    {
        if (IsOpen || !new string(format).StartsWith("GLFW: ", StringComparison.Ordinal)) return;
        string message = Logging.GetLogMessage((nint)format, (nint)arguments);
        if (!FatalMessages.Any(message.StartsWith)) return;
        Log.Error($"{NoScreen} ({message})");
        Environment.Exit(1);
    }
}
