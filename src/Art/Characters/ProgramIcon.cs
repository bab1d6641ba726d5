using static Kelu.Art.Figure;

namespace Kelu.Art;

/// <summary>What stands for the game on the desktop. After a change, tools/make-icon puts it into the program's file.</summary>
public static class ProgramIcon
{
    public static Texture Paint(int pixels) => Painter.Texture(nameof(ProgramIcon), pixels, pixels, p => p.At(0, 0, () =>
    {
        p.Fill(Box(96, 96, 24), (Palette.Mint.Lighter(0.3f), Palette.Mint));
        p.At(0, 2, () => Portraits.PaintKelu(p, 84, EyeLook.Bright, MouthLook.Happy));
    }, scale: pixels / 100f), pixelsPerUnit: 1);
}
