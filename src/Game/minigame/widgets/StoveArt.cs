using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>Small side views, 100 units across, that step icons, commands and the press meter share.</summary>
internal static class StoveArt
{
    const int HeatLevels = 5;

    /// <summary>A flame that grows with the stove's power, 1 to 5, over as many dots.</summary>
    public static void PaintHeat(Painter p, int level)
    {
        float size = 20 + 9 * level;
        p.Picture("fire", size, y: size / 2 - 20);
        for (int i = 0; i < HeatLevels; i++)
            p.Fill(Circle(5).At(12 * (i - 2), -29), i < level ? Slabs.Over.Bottom : Palette.HollowEdge);
    }

    public static void PaintPatty(Painter p, Color meat)
    {
        var top = Oval(96, 40).At(0, 6);
        var marks = Line(5, (-28, 2), (-16, 14)) + Line(5, (-8, -2), (8, 15)) + Line(5, (16, -2), (28, 10));
        p.Lip(top, meat.Darker(0.3f), 13).Fill(top, (meat.Lighter(0.25f), meat)).Fill(marks, meat.Darker(0.35f));
    }

    public static void PaintTurner(Painter p) => p
        .Fill(Line(8, (24, 2), (40, 22)), Slabs.Silver.Lip)
        .Fill(Line(14, (40, 22), (54, 42)), Slabs.Low.Face)
        .Lip(Box(72, 11, 5).At(-6, 2), Slabs.Silver.Lip, 4)
        .Fill(Box(72, 11, 5).At(-6, 2), Slabs.Silver.Face);
}
