// Renders tunes to Ogg Vorbis: dotnet run --project tools/music -- SOUNDFONT OUTPUT_FOLDER TUNE...
using System.Diagnostics;
using System.Runtime.InteropServices;
using Kelu.Music;
using MeltySynth;

if (args is not [var soundFont, var folder, _, ..])
{
    Console.Error.WriteLine("Usage: Kelu.Music SOUNDFONT OUTPUT_FOLDER TUNE...");
    return 2;
}

var band = new Band(new SoundFont(soundFont));
Directory.CreateDirectory(folder);
foreach (string path in args[2..])
{
    var tune = Tune.Read(File.ReadAllText(path));
    string file = Path.Combine(folder, Path.GetFileNameWithoutExtension(path) + ".ogg");
    if (!Encode(band.Play(tune), file)) return 1;
    Console.WriteLine($"{file}: {tune.Seconds:0} s, {new FileInfo(file).Length / 1024} kB");
}

return 0;

// A fixed serial number makes the same tune give the same file.
static bool Encode(short[] stereo, string file)
{
    string[] arguments = ["--quiet", "--raw", $"--raw-rate={Band.Rate}", "--quality=2.5", "--serial=1", $"--output={file}", "-"];
    using var encoder = Process.Start(new ProcessStartInfo("oggenc", arguments) { RedirectStandardInput = true })!;
    using (var input = encoder.StandardInput.BaseStream) input.Write(MemoryMarshal.AsBytes(stereo.AsSpan()));
    encoder.WaitForExit();
    return encoder.ExitCode == 0;
}
