using static Kelu.MiniGames.MG636.MG636_PFB;

namespace Kelu.MiniGames.MG636;

/// <summary>What stands on the road.</summary>
enum MG636_PFB { PANEL, GIRL, BOY, CONE, DUSTBOX }

/// <summary>How a stretch of road is furnished. The child that comes after a panel is the one who waits there.</summary>
static class MG636_ScrollDeliver_Map_Pattern
{
    public static readonly (MG636_PFB Kind, float X, float Z)[] First = [(PANEL, 0, -10), (BOY, 20, -10)];

    public static readonly (MG636_PFB Kind, float X, float Z)[][] All =
    [
        [(DUSTBOX, -60, 30), (PANEL, 40, 0), (GIRL, 60, 0)],
        [(DUSTBOX, 60, 30), (DUSTBOX, 60, 5), (PANEL, -40, 0), (BOY, -60, 0)],
        [(PANEL, 20, 0), (GIRL, 40, 0), (CONE, -20, 30)],
        [(PANEL, 0, 30), (BOY, -20, 30), (DUSTBOX, -60, 30), (DUSTBOX, -60, 5)],
        [(CONE, 40, 30), (CONE, 20, 0), (PANEL, -20, 0), (GIRL, 0, 0)],
        [(DUSTBOX, 60, 30), (DUSTBOX, 60, 5), (CONE, 40, 0), (CONE, 0, 0), (PANEL, -40, 30), (GIRL, -20, 30)],
        [(CONE, 60, 5), (CONE, 40, 30), (PANEL, -60, 30), (BOY, -40, 30)],
        [(PANEL, 60, 30), (BOY, 40, 30), (CONE, -40, 30), (DUSTBOX, -60, 0)],
        [(PANEL, -20, 0), (GIRL, 0, 0), (DUSTBOX, 60, 30)],
        [(CONE, 60, 30), (PANEL, 20, 0), (BOY, 0, 0), (DUSTBOX, -60, 30)],
    ];
}
