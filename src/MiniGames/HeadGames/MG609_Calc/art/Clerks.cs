using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG609;

/// <summary>An octopus and a crab, who keep the lagoon's books and can count on more than ten fingers.</summary>
sealed class Clerks : Component
{
    static readonly Color Octopus = Palette.Rgb(0xB58CF0), Crab = Palette.Rgb(0xFF8A5E);

    /// <summary>The octopus's right arms, from behind to in front.</summary>
    static readonly string[] Arms =
    [
        "M10 18 C34 8 40 -26 62 -26 C78 -26 82 -10 72 -6", "M8 10 C20 -4 22 -32 40 -34 C52 -34 54 -24 48 -20",
        "M3 10 C8 -8 8 -30 16 -36",
    ];

    LivingFigure _octopus = null!, _crab = null!;

    public static Clerks Build(SceneObject parent)
    {
        float room = MiniGameStage.RoomAtSides;
        var clerks = Ui.Group(parent, "Clerks", z: 310);
        return clerks.Add(new Clerks
        {
            _octopus = Put(
                LivingFigure.Build(clerks, "Octopus", OctopusBody, 30, OctopusHead, neck: new(0, 46), face: new(0, 44), 1.1f),
                new(-368, -176), 0.7f, new(-446, -190)),
            _crab = Put(
                LivingFigure.Build(clerks, "Crab", CrabBody, 30, CrabHead, neck: new(0, 30), face: new(0, 22)),
                new(366, -212), 0.6f, new(440, -222)),
        });

        LivingFigure Put(LivingFigure figure, Vector2 narrow, float narrowSize, Vector2 wide)
        {
            float size = float.Lerp(narrowSize, 1.25f, room);
            return figure.StandAt(Vector2.Lerp(narrow, wide, room), size);
        }
    }

    public void Watch(Vector3 place) => _octopus.Face.LooksAt = _crab.Face.LooksAt = place;

    /// <summary>The sum is right, and perhaps was quick.</summary>
    public void Approve(bool wasQuick)
    {
        _octopus.Do(wasQuick ? Gesture.Cheer : Gesture.Munch, wasQuick ? Mood.Laughing : Mood.Proud);
        _crab.Do(wasQuick ? Gesture.Cheer : Gesture.Munch, wasQuick ? Mood.Loving : Mood.Happy);
    }

    /// <summary>It is wrong.</summary>
    public void Protest()
    {
        _octopus.Do(Gesture.Refuse, Mood.Surprised, 1.4f);
        _crab.Do(Gesture.Startle, Mood.Surprised, 1.4f);
    }

    /// <summary>It takes long.</summary>
    public void Yawn()
    {
        _octopus.Do(Gesture.Rest, Mood.Sleepy, 2);
        _crab.Do(Gesture.Rest, Mood.Dreamy, 2);
    }

    static Sprite OctopusBody => Painter.Sprite("OctopusBody", 190, 120, p =>
    {
        p.Soft(Oval(150, 22).At(0, -30), Palette.Rgb(0xB98652).WithAlpha(0.55f), blur: 6);
        foreach (string arm in Arms)
            foreach (int side in (int[])[-1, 1])
            {
                var limb = Curve(arm).Scaled(side, 1);
                p.Pen(limb, Octopus.Darker(0.3f), 23).Pen(limb.At(-1, 2), Octopus, 18)
                    .Pen(limb.At(-3, 5), Octopus.Lighter(0.35f), 4);
            }
    });

    static Sprite OctopusHead => Painter.Sprite("OctopusHead", 170, 190, p =>
    {
        p.Clay(Oval(124, 126).At(0, 14) + Oval(96, 70).At(0, -24), Octopus);
        foreach (var (x, y, size) in ((float, float, float)[])[(-40, 30, 8), (42, 34, 6), (48, 16, 4)])
            p.Fill(Circle(size).At(x, y), Octopus.Lighter(0.3f));
        p.Cheeks(38, -14);
        // The eyeshade that all good bookkeepers wear.
        var visor = Oval(126, 34).At(0, 40);
        p.Soft(visor.At(0, -6), Octopus.Darker(0.4f).WithAlpha(0.5f), blur: 4).Clay(visor, Palette.Mint)
            .Clay(Box(114, 13, 6).At(0, 51), Palette.DarkLeaf, shine: 0.3f);
    });

    static Sprite CrabBody => Painter.Sprite("CrabBody", 220, 150, p =>
    {
        p.Soft(Oval(150, 20).At(0, -30), Palette.Rgb(0xB98652).WithAlpha(0.55f), blur: 6);
        foreach (int side in (int[])[-1, 1])
        {
            foreach (var leg in (string[])["M30 -6 Q62 2 72 -28", "M24 -10 Q46 -8 52 -34"])
                p.Pen(Curve(leg).Scaled(side, 1), Crab.Darker(0.25f), 12).Pen(Curve(leg).Scaled(side, 1).At(0, 2), Crab, 7);
            p.Pen(Curve("M40 4 Q74 6 76 28").Scaled(side, 1), Crab.Darker(0.2f), 14);
            var claw = (Circle(23) - Polygon((0, -4), (-13, 40), (13, 40))).Turned(-16 * side).At(78 * side, 42);
            p.Clay(claw, Crab);
        }
    });

    static Sprite CrabHead => Painter.Sprite("CrabHead", 170, 130, p =>
    {
        p.Clay(Oval(118, 82), Crab).Soft(Oval(70, 26).At(0, -24), Color.White.WithAlpha(0.45f), blur: 6);
        p.Cheeks(36, -12);
        foreach (var (x, y) in ((float, float)[])[(-20, 28), (0, 33), (20, 28)]) p.Fill(Circle(4).At(x, y), Crab.Lighter(0.4f));
    });
}
