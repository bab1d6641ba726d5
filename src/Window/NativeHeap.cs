using System.Runtime.InteropServices;

namespace Kelu.Window;

internal static class NativeHeap
{
    const int TrimThreshold = -1;
    const int MapThreshold = -3;
    const int MostArenas = -8;

    /// <summary>
    /// Software OpenGL frees and claims memory at every draw. Left alone, the C library hands it back to the system each time,
    /// which nearly doubles the cost of a frame. Pictures do go back, or they would leave the heap full of holes, and all threads
    /// that paint them share one heap beside that of the frame.
    /// </summary>
    public static void KeepFreedMemory()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            mallopt(TrimThreshold, 32 << 20);
            mallopt(MapThreshold, 96 << 10);
            mallopt(MostArenas, 2);
        }
        catch (Exception missing) when (missing is DllNotFoundException or EntryPointNotFoundException)
        {
            // Other C libraries have no such setting, and no need of it.
        }
    }

    /// <summary>
    /// Hands back what lies free among the things in use. After a long game that is a hundred megabytes; finding them takes
    /// longer than a frame, and nobody else can claim memory meanwhile, so this is for a change of scene.
    /// </summary>
    public static void GiveBackFreedMemory()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            malloc_trim(0);
        }
        catch (Exception missing) when (missing is DllNotFoundException or EntryPointNotFoundException)
        {
            // As above.
        }
    }

    [DllImport("libc")]
    static extern void mallopt(int setting, int value);

    [DllImport("libc")]
    static extern void malloc_trim(nint kept);
}
