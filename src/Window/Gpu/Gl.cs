using System.Reflection;
using System.Runtime.InteropServices;

namespace Kelu.Window;

#pragma warning disable CS0649 // The functions are filled in by their names.

/// <summary>
/// The few functions of OpenGL 3.3 that we draw with. The graphics library opens the window, but its own drawing calls cost twice
/// as much and know neither large meshes nor two-channel targets.
/// </summary>
internal static unsafe class Gl
{
    public const int Triangles = 4, TriangleStrip = 5;
    public const int UnsignedByte = 0x1401, UnsignedInt = 0x1405, Float = 0x1406;
    public const int CullFace = 0xB44, DepthTest = 0xB71, Blend = 0xBE2, ScissorTest = 0xC11;
    public const int Clockwise = 0x900, CounterClockwise = 0x901, LessOrEqual = 0x203;
    public const int Zero = 0, One = 1, SourceColor = 0x300, OneMinusSourceAlpha = 0x303, Add = 0x8006, Max = 0x8008;
    public const int DepthBit = 0x100, ColorBit = 0x4000;
    public const int Texture2D = 0xDE1, Texture0 = 0x84C0;
    public const int MagFilter = 0x2800, MinFilter = 0x2801, WrapS = 0x2802, WrapT = 0x2803, LodBias = 0x8501;
    public const int Nearest = 0x2600, Linear = 0x2601, LinearMipmapNearest = 0x2701, LinearMipmapLinear = 0x2703;
    public const int Repeat = 0x2901, ClampToEdge = 0x812F;
    public const int DepthComponent = 0x1902, Rgba = 0x1908, Bgra = 0x80E1;
    public const int R8 = 0x8229, Rgba32F = 0x8814, Depth24 = 0x81A6;
    public const int ArrayBuffer = 0x8892, ElementBuffer = 0x8893, StreamDraw = 0x88E0, StaticDraw = 0x88E4;
    public const int Framebuffer = 0x8D40, ColorAttachment0 = 0x8CE0, DepthAttachment = 0x8D00, FramebufferComplete = 0x8CD5;
    public const int DrawFramebuffer = 0x8CA9, FlipY = 0x8BBB;
    public const int FragmentShader = 0x8B30, VertexShader = 0x8B31, CompileStatus = 0x8B81, LinkStatus = 0x8B82;
    public const int RendererName = 0x1F01, Extensions = 0x1F03, ExtensionCount = 0x821D;

    public static delegate* unmanaged<void> Finish;
    public static delegate* unmanaged<int, void> Enable, Disable, Clear, FrontFace, DepthFunc, BlendEquation, ActiveTexture;
    public static delegate* unmanaged<int, void> BindVertexArray, EnableVertexAttribArray;
    public static delegate* unmanaged<int, void> UseProgram, CompileShader, LinkProgram, DeleteShader;
    public static delegate* unmanaged<byte, void> DepthMask;
    public static delegate* unmanaged<byte, byte, byte, byte, void> ColorMask;
    public static delegate* unmanaged<int, int, void> BlendFunc, BindTexture, BindBuffer, BindFramebuffer, Uniform1i,
        AttachShader, DetachShader;
    public static delegate* unmanaged<int, int, int, void> TexParameteri, DrawArrays;
    public static delegate* unmanaged<int, int, float, void> TexParameterf;
    public static delegate* unmanaged<int, int, int, int, void> Viewport, Scissor;
    public static delegate* unmanaged<float, float, float, float, void> ClearColor;
    public static delegate* unmanaged<int, int*, void> GenTextures, GenBuffers, GenVertexArrays, GenFramebuffers, DrawBuffers;
    public static delegate* unmanaged<int, int*, void> DeleteTextures, DeleteBuffers, DeleteVertexArrays, DeleteFramebuffers;
    public static delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void> TexImage2D, TexSubImage2D;
    public static delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void> BlitFramebuffer;
    public static delegate* unmanaged<int, int, int, int, int, int, void*, void> ReadPixels;
    public static delegate* unmanaged<int, int, int, int, int, void> FramebufferTexture2D;
    public static delegate* unmanaged<int, nint, void*, int, void> BufferData;
    public static delegate* unmanaged<int, int, int, byte, int, nint, void> VertexAttribPointer;
    public static delegate* unmanaged<int, int, int, nint, void> DrawElements;
    public static delegate* unmanaged<int> CreateProgram;
    public static delegate* unmanaged<int, int> CreateShader, CheckFramebufferStatus;
    public static delegate* unmanaged<int, int, byte**, int*, void> ShaderSource;
    public static delegate* unmanaged<int, int, int*, void> GetShaderiv, GetProgramiv;
    public static delegate* unmanaged<int, int, int*, byte*, void> GetShaderInfoLog, GetProgramInfoLog;
    public static delegate* unmanaged<int, byte*, int> GetUniformLocation;
    public static delegate* unmanaged<int, int, void*, void> Uniform4fv;
    public static delegate* unmanaged<int, int, byte, void*, void> UniformMatrix4fv;
    public static delegate* unmanaged<int, nint> GetString;
    public static delegate* unmanaged<int, int, nint> GetStringi;
    public static delegate* unmanaged<int, int*, void> GetIntegerv;

    static nint s_library;

    /// <summary>Finds the functions, once a window is open.</summary>
    public static void Load()
    {
        s_library = NativeLibrary.Load(OperatingSystem.IsWindows() ? "opengl32.dll"
            : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL"
            : "libGL.so.1");
        foreach (var field in typeof(Gl).GetFields(BindingFlags.Public | BindingFlags.Static))
            if (field.FieldType.IsFunctionPointer) field.SetValue(null, Find("gl" + field.Name));
    }

    public static bool Has(string extension)
    {
        int count;
        GetIntegerv(ExtensionCount, &count);
        return Enumerable.Range(0, count).Any(i => Marshal.PtrToStringUTF8(GetStringi(Extensions, i)) == extension);
    }

    /// <summary>Only for drivers that have GL_MESA_framebuffer_flip_y.</summary>
    public static void SetFramebufferParameter(int name, int value) =>
        ((delegate* unmanaged<int, int, int, void>)Find("glFramebufferParameteriMESA"))(Framebuffer, name, value);

    public static int New(delegate* unmanaged<int, int*, void> generate)
    {
        int name;
        generate(1, &name);
        return name;
    }

    public static void Free(delegate* unmanaged<int, int*, void> delete, int name) => delete(1, &name);

    public static void Upload<T>(int kind, int buffer, ReadOnlySpan<T> data, int usage) where T : unmanaged
    {
        BindBuffer(kind, buffer);
        fixed (T* first = data) BufferData(kind, data.Length * sizeof(T), first, usage);
    }

    public static void Attribute(int location, int size, int type, int stride, int offset)
    {
        EnableVertexAttribArray(location);
        VertexAttribPointer(location, size, type, (byte)(type == UnsignedByte ? 1 : 0), stride, offset);
    }

    // Windows exports the functions of OpenGL 1.1 only; the rest comes from the driver.
    static nint Find(string name)
    {
        if (NativeLibrary.TryGetExport(s_library, name, out nint address)) return address;
        string lookUp = OperatingSystem.IsWindows() ? "wglGetProcAddress" : "glXGetProcAddressARB";
        fixed (byte* text = System.Text.Encoding.ASCII.GetBytes(name + '\0'))
            address = ((delegate* unmanaged<byte*, nint>)NativeLibrary.GetExport(s_library, lookUp))(text);
        return address != 0 ? address : throw new NotSupportedException($"The graphics driver lacks {name}.");
    }
}
