/*
 * Compiles and links a pair of embedded shaders at the first Use, then sets uniforms by their
 * place in the enum. Building looks up the location of every Uniform once and ties the samplers to
 * their texture units, so later calls need no names. Use has to come before Set: until then there
 * are no locations, and OpenGL writes uniforms to the program in use.
 */
using System.Text;

namespace Kelu.Window;

/// <summary>The uniforms that any of our programs may have, each called "uName" there.</summary>
internal enum Uniform { Pose, Paint, Balls, Projection, ToShadow, Pass, Slope, Light, Area, Step }

/// <summary>A vertex and a fragment shader from the folder Shaders, compiled when first used.</summary>
internal sealed unsafe class GpuProgram(string vertexFile, string fragmentFile, params string[] switches)
{
    const int LogLength = 2048;

    int _name;
    int[] _locations = [];

    /// <summary>For the painter: the pass whose values the program holds.</summary>
    public int PassSeen { get; set; } = -1;

    public void Use()
    {
        if (_name == 0) Build();
        Gl.UseProgram(_name);
    }

    public void Set(Uniform uniform, Vector4 value) => Gl.Uniform4fv(_locations[(int)uniform], 1, &value);

    /// <summary>
    /// The 0 means no transposing: the rows of a Matrix4x4 arrive as GLSL columns, so a matrix made
    /// for row vectors works there as matrix times column vector.
    /// </summary>
    public void Set(Uniform uniform, Matrix4x4 value) => Gl.UniformMatrix4fv(_locations[(int)uniform], 1, 0, &value);

    public void Set(Uniform uniform, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* first = values) Gl.Uniform4fv(_locations[(int)uniform], values.Length, first);
    }

    public void Set(Uniform uniform, ReadOnlySpan<Matrix4x4> values)
    {
        fixed (Matrix4x4* first = values) Gl.UniformMatrix4fv(_locations[(int)uniform], values.Length, 0, first);
    }

    void Build()
    {
        _name = Gl.CreateProgram();
        int vertexShader = Attach(Gl.VertexShader, vertexFile), fragmentShader = Attach(Gl.FragmentShader, fragmentFile);
        Gl.LinkProgram(_name);
        Gl.DetachShader(_name, vertexShader);
        Gl.DetachShader(_name, fragmentShader);
        Check(_name, Gl.LinkStatus, Gl.GetProgramiv, Gl.GetProgramInfoLog, fragmentFile);
        _locations = [.. Enum.GetNames<Uniform>().Select(Locate)];
        // Uniform1i writes to the program in use, so this must precede the loop, which gives
        // uPicture 0, uNoise 1 and so on, matching the units GlState binds.
        Gl.UseProgram(_name);
        foreach (var unit in Enum.GetValues<Unit>()) Gl.Uniform1i(Locate(unit.ToString()), (int)unit);
    }

    /// <summary>The shader lives until it is detached.</summary>
    int Attach(int kind, string file)
    {
        string defines = string.Concat(switches.Select(name => $"#define {name}\n"));
        int shader = Gl.CreateShader(kind);
        fixed (byte* source = Encoding.UTF8.GetBytes($"#version 330\n{defines}{Read("common.glsl")}\n#line 1\n{Read(file)}\0"))
        {
            byte* text = source;
            Gl.ShaderSource(shader, 1, &text, null);
        }
        Gl.CompileShader(shader);
        Check(shader, Gl.CompileStatus, Gl.GetShaderiv, Gl.GetShaderInfoLog, file);
        Gl.AttachShader(_name, shader);
        Gl.DeleteShader(shader);
        return shader;
    }

    /// <summary>
    /// Yields -1 for a uniform this program lacks or doesn't use. OpenGL ignores writes to -1, so
    /// programs may share one enum without having all its uniforms.
    /// </summary>
    int Locate(string name)
    {
        fixed (byte* text = Encoding.ASCII.GetBytes($"u{name}\0")) return Gl.GetUniformLocation(_name, text);
    }

    static void Check(int name, int status, delegate* unmanaged<int, int, int*, void> query,
        delegate* unmanaged<int, int, int*, byte*, void> readLog, string file)
    {
        int result;
        query(name, status, &result);
        if (result != 0) return;
        byte* log = stackalloc byte[LogLength];
        // Here result changes its meaning from the status to the number of log bytes written,
        // without the closing zero. Longer logs are cut off.
        readLog(name, LogLength, &result, log);
        throw new NotSupportedException($"The graphics driver refuses {file}: {Encoding.UTF8.GetString(log, result)}");
    }

    static string Read(string file)
    {
        using var reader = new StreamReader(typeof(GpuProgram).Assembly.GetManifestResourceStream(file)!);
        return reader.ReadToEnd();
    }
}
