namespace Kelu.MiniGames.MG016;

/// <summary>The egg, what falls out of it, and what a smash leaves. Each moves by the states of its animated child.</summary>
static class EggModels
{
    public const string Whole = "MG016_00_00", Yolk = "MG016_00_01", Smashed = "MG016_00_02";

    public const float Size = 1.7f;

    /// <summary>From the place where the egg is opened down to what is in the bowl already.</summary>
    const float Drop = 10.6f;

    const float ShellRadius = 2;

    /// <summary>From the rim down to the table, in front of the bowl.</summary>
    static readonly Vector3 Landing = new(2.5f, -9, 7.5f);

    /// <summary>Cracks this wide of the way round after each knock.</summary>
    static readonly float[] Cracks = [0.3f, 0.6f, 1];

    /// <summary>The egg leans already. This much further lays it flat, with its crack below.</summary>
    const float Lying = -70;

    static readonly Color Shell = Palette.EggBrown;

    public static string State(string model, int number) => $"{model}__a{number:00}";

    public static SceneObject WholeEgg()
    {
        var egg = new SceneObject("Egg").Scaled(Size).AsMover();
        egg.Add(new SphereCollider { Radius = 2.9f, IsTrigger = true });
        var model = egg.AddChild(Whole);
        var body = model.AddChild("Body");
        body.Part("Shell", Materials.Clay, () => Foods.Egg(Shell));
        for (int i = 0; i < Cracks.Length; i++)
        {
            var crack = Eggs.Crack(body, Cracks[i]).Hidden();
            crack.Name = $"Crack {i + 1}";
        }
        foreach (bool isUpper in (bool[])[true, false])
        {
            var hinge = body.AddChild(isUpper ? "Upper" : "Lower", new(-ShellRadius, 0, 0)).Hidden();
            Eggs.ShellHalf(hinge, Shell, isUpper).At(ShellRadius, 0, 0);
        }

        model.Animate(Clip.Once(State(Whole, 0)), Knocked(1), Knocked(2), Cracked(), Opened());
        return egg;
    }

    public static SceneObject RawEgg()
    {
        var root = new SceneObject("Yolk").AsMover();
        var model = root.AddChild(Yolk);
        var drop = model.AddChild("Drop");
        drop.Part("White", White, () =>
            Shape.Lathe((0, -2.6f), (2.7f, -1.4f, 1.6f), (1.5f, 1.6f, 2), (0.35f, 4.6f, 0.4f), (0, 5))).WithoutShadow();
        drop.Part("Yolk", Materials.Wet, () => Shape.Ball(2.1f).Paint(Palette.Yolk)).At(0, -0.6f, 0.8f).NeverShaded();
        model.Animate(
            Clip.Once("Wait"),
            Clip.Once(State(Yolk, 1), 0.62f)
                .MoveY("Drop", 0, (0.2f, -1.2f), (0.62f, -Drop, Ease.InQuad))
                .Stretch("Drop", new Vector3(0.4f), (0.22f, new Vector3(0.95f, 0.8f, 0.95f)),
                    (0.5f, new Vector3(0.85f, 1.25f, 0.85f)), (0.62f, new Vector3(1.2f, 0.6f, 1.2f))));
        return root;
    }

    /// <summary>The shell bursts, and the raw egg flops onto the table.</summary>
    public static SceneObject SmashedEgg()
    {
        var root = new SceneObject("Smashed egg").AsMover();
        var model = root.AddChild(Smashed);
        var clip = Clip.Once(State(Smashed, 1), 1.4f);
        var shell = model.AddChild("Shell").Scaled(Size);
        foreach (var piece in Shards.Build(shell, Shell))
        {
            var (name, place) = (piece.Name, piece.LocalPosition);
            var push = 9 * place.Normalized + new Vector3(-2, 6, 0);
            clip.Computed((pose, time) =>
            {
                pose.Move(name, push * time - new Vector3(0, 17 * time * time, 0));
                pose.Turn(name, 200 * time * place.Y, 0, 260 * time * place.X);
            });
        }

        var raw = model.AddChild("Raw", new(-1, 0, 0)).Turned(14, 0, 0);
        Eggs.Raw(raw).Object.Scaled(1.35f);
        clip.Move("Raw", Vector3.Zero, (0.08f, Vector3.Zero), (0.45f, Landing, Ease.InQuad))
            .Stretch("Raw", new Vector3(0.4f, 3, 0.4f), (0.43f, new Vector3(0.5f, 3.4f, 0.5f)),
                (0.52f, new Vector3(1.25f, 0.5f, 1.25f)), (0.66f, new Vector3(0.93f, 1.2f, 0.93f)), (0.8f, Vector3.One));
        model.Animate(Clip.Once("Wait"), clip);
        return root;
    }

    static readonly EggShell Shards = EggShell.InPieces(15);

    /// <summary>Clear enough to see the yolk in it.</summary>
    static readonly Material White = new("Raw egg white")
    {
        Gloss = 0.9f, Glow = 0.25f, Blended = true, Color = Palette.EggCream.Lighter(0.5f).WithAlpha(0.4f),
    };

    static Clip Knocked(int times) => Clip.Once(State(Whole, times), 0.35f)
        .Show($"Crack {times}", true)
        .Stretch("Body", new Vector3(0.8f, 1.12f, 1.1f), (0.12f, new Vector3(1.08f, 0.95f, 0.97f)), (0.25f, Vector3.One))
        .TurnZ("Body", 0, (0.08f, 16), (0.22f, -6), (0.35f, 0));

    static Clip Cracked() => Clip.Once(State(Whole, 3), 0.4f)
        .Show("Crack 3", true)
        .Stretch("Body", new Vector3(0.75f, 1.15f, 1.12f), (0.12f, new Vector3(1.1f, 0.94f, 0.96f)), (0.25f, Vector3.One))
        .TurnZ("Body", 0, (0.1f, 0), (0.36f, Lying));

    /// <summary>The halves swing apart around the top, as if two thumbs had pulled.</summary>
    static Clip Opened() => Clip.Once(State(Whole, 4), 0.5f)
        .Show("Shell", false).Show("Upper", true).Show("Lower", true)
        .TurnZ("Body", Lying, Lying)
        .TurnZ("Upper", 0, (0.25f, 62, Ease.OutBack), (0.5f, 56))
        .TurnZ("Lower", 0, (0.25f, -62, Ease.OutBack), (0.5f, -56))
        .MoveY("Upper", 0, (0.25f, 0.7f)).MoveY("Lower", 0, (0.25f, -0.7f));
}
