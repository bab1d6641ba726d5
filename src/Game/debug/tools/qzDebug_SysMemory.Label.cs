/*
 * Turns the measured values into the label's text, and on the way follows the touch and answers C.
 * ShowLabel shows the fields as they stand, so it belongs after the measuring in each update.
 */
namespace Kelu.Game;

public sealed partial class qzDebug_SysMemory
{
    /// <summary>
    /// Brings its own line break, so that a missing country leaves no empty line.
    /// </summary>
    static string Country => qzLanguage.GetSysCountry_Name() is { Length: > 0 } country ? $"Country：{country}\n" : "";

    /// <summary>
    /// Megabyte is a float, so the fraction survives the division: 1468006 bytes give 1mb, or 1.4mb
    /// with the format 0.0.
    /// </summary>
    static string InMegabytes(long bytes, string format = "0") => (bytes / Megabyte).ToString(format) + "mb";

    void ShowLabel()
    {
        var touch = qzInput.GetTpDat();
        // Counts the updates that report an ended touch, until the next touch begins.
        if (touch.m_eStatus == TOUCH_STATE_DEF.ENDED) s_iTouchEnded++;
        else if (touch.m_eStatus == TOUCH_STATE_DEF.BEGAN) s_iTouchEnded = 0;
        if (Input.WasPressed(Key.C)) CountTextures();

        s_uilabelTxt.SetText($"""
            Language：{qzLanguage.GetSysLanguage_Name()}[{qzLanguage.GetSysLanguage_NameBase()}]
            {Country}Screen：{World.Current.PictureSize}
            Touch :X {touch.m_vec3Touch.X}: Y {touch.m_vec3Touch.Y}: TouchMAX {qzInput.GetTpDatUse()}: Ended{s_iTouchEnded}

            GetTotalMemory:{allocMem}/{InMegabytes(allocMem)}
            min {peakAlloc_min}/{InMegabytes(peakAlloc_min)} : max {peakAlloc}/{InMegabytes(peakAlloc)}

             (last {InMegabytes(collectAlloc)}:{lastDeltaTime:0.000}s:{(lastDeltaTime > 0 ? 1 / lastDeltaTime : 0):0.0}fps)
            rate {InMegabytes(allocRate, "0.0")}
            freq {delta:0.00}s
            {fps:f2}

            textures : {s_iVramSize}
            """);
    }

    void CountTextures()
    {
        var textures = TexturesInUse();
        // The label keeps this count until C is pressed again.
        s_iVramSize = textures.Count;
        foreach (var texture in textures) Log.Info($"{texture.Width} x {texture.Height}");
    }
}
