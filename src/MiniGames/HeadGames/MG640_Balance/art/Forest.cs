using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG640;

/// <summary>A clearing with trees around it, on whose branches two birds watch.</summary>
static class Forest
{
    public static Sprite Ground => FlatStage.Ground("Clearing", p =>
    {
        var day = Outdoors.Day;
        day.Sky(p).Cloud(p, -250, 190, 1.1f).Cloud(p, 210, 130, 0.8f).Cloud(p, 560, 250, 1.2f).Cloud(p, -610, 120)
            .Hill(p, Oval(1100, 420).At(-430, -190), far: 0.75f).Hill(p, Oval(1100, 380).At(420, -190), far: 0.7f);
        for (int i = 0; i < 17; i++)
        {
            float x = -720 + 90 * i, far = 0.62f - i % 3 * 0.06f;
            if (i % 3 == 1) day.Fir(p, x, -90 - i % 2 * 12, 0.8f, far);
            else day.Tree(p, x, -84 - i % 2 * 14, 0.85f + i % 4 * 0.08f, i, far);
        }
        day.Hill(p, Oval(2000, 520).At(0, -430));
        foreach (var (x, y, size, kind) in ((float, float, float, int)[])[(-640, -180, 2.1f, 0), (640, -190, 2.2f, 3)])
            day.Tree(p, x, y, size, kind);
        Color[] petals = [Color.White, Palette.Rose, Palette.Lilac.Lighter(0.3f)];
        for (int i = 0; i < 46; i++)
        {
            float x = -740 + 32.5f * i, y = -214 - i * 37 % 86;
            if (i % 4 == 1) day.Flower(p, x, y, petals[i % 3], 0.9f);
            else day.Tuft(p, x, y);
        }
        day.Bush(p, -520, -212, 1.2f).Bush(p, 500, -216, 1.3f).Toadstool(p, 420, -238, 0.8f).Toadstool(p, 452, -246, 0.55f);
    });
}
