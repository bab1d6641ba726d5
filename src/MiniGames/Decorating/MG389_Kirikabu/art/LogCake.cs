namespace Kelu.MiniGames.MG389;

/// <summary>The rolled cake on which a tree grows.</summary>
sealed class LogCake : Component
{
    const int StrokesOfOneKind = MG389_Main.c_iPaintNumMax / 2, StrokesOnASide = StrokesOfOneKind / 2;

    const float Middle = LogCoat.Radius, Surface = LogCoat.Radius + LogCoat.Thickness, StrokeFrom = 11.4f;

    /// <summary>How far the branch leans towards the player, and its size.</summary>
    const float BranchLean = 42, BranchSize = 1.45f;

    static readonly Animated<float> Finishing = Animated.Of<LogCake, float>(it => it.Strokes, (it, value) => it.Strokes = value);

    /// <summary>
    /// Where the strokes on one side begin, and by how much that is off the cream, so that a blade lies flat on it with the start
    /// and the angles that the table gives.
    /// </summary>
    static readonly (float Angle, float Off)[] Starts = [(28, 0.1f), (70, -0.6f), (110, 0.5f)];

    static readonly Quaternion Backwards = Rotations.Euler(0, 180, 0);

    public LogCoat Front = null!, Back = null!;

    /// <summary>How many strokes are done.</summary>
    public float Strokes
    {
        get;
        set
        {
            field = value;
            Front.Show(value, value - StrokesOfOneKind);
            Back.Show(value - StrokesOnASide, value - StrokesOfOneKind - StrokesOnASide);
        }
    }

    public static SceneObject Build()
    {
        var root = new SceneObject("Log").AsMover();
        var cake = root.AddChild("Cake");
        cake.Part("Sponge", Materials.Vegetable, static () => Preparations.SpongeRoll(LogCoat.Radius, 2 * LogCoat.HalfLength));
        var coats = cake.AddChild("Coats", new(0, Middle, 0));
        cake.Add(new LogCake { Front = LogCoat.Build(coats, 0), Back = LogCoat.Build(coats, 180) }).Strokes = 0;

        var strokes = new AnimationController([.. Enumerable.Range(0, MG389_Main.c_iPaintNumMax).Select(stroke =>
            Clip.Once(NameOf(stroke)).Set("", Finishing, stroke, stroke + 1))]);
        for (int stroke = 1; stroke < MG389_Main.c_iPaintNumMax; stroke++)
            strokes.When(MG389_Ingred.Position, stroke, NameOf(stroke));
        return root.Add(new MG389_Ingred
        {
            m_objLinkedToolStarts = [.. from turn in (float[])[0, 180] from start in Starts select Track(root, turn, start)],

            // The back is in front in the end.
            m_objLinkedTop = root.AddChild("Top", Backwards * AtAngle(BranchLean, Surface - 0.5f).WithX(-3.6f)).Turned(0, 180, 0),
            m_cmpLinkedAnimator = cake.Animate(strokes),
        }).Object;
    }

    public static SceneObject Branch()
    {
        var root = new SceneObject("Branch").AsMover().Add<MG389_IngredSub>().Object;
        root.AddChild("Leaning").Turned(BranchLean, 0, 0).Add<Jelly>().Object
            .Part("Wood", Materials.Vegetable, YuleLog.Stump).Scaled(BranchSize);
        return root;
    }

    public static SceneObject Sugar() => new SceneObject("Sugar").Showing(
        Meshes.Of(static () => YuleLog.Sugar(340, Surface - 0.05f, 2 * LogCoat.HalfLength - 1, flake: 0.8f)
            .Turn(0, 90, 0).Move(0, Middle, 0)),
        PowderHeap.Powder).WithoutShadow();

    static string NameOf(int stroke) => $"Stroke {stroke}";

    static Vector3 AtAngle(float angle, float radius) => new(0, Middle + radius * Maths.Cos(angle), radius * Maths.Sin(angle));

    /// <summary>Upright, and as large as all that can be seen of log and tool.</summary>
    static SceneObject Track(SceneObject root, float turn, (float Angle, float Off) start)
    {
        var place = AtAngle(start.Angle, Surface + start.Off).WithX(StrokeFrom);
        var track = root.AddChild("Stroke", Rotations.Euler(0, turn, 0) * place).Turned(0, turn, 0);
        track.Add(new BoxCollider { Center = new(-StrokeFrom, 0, 0), Size = new(80, 50, 0.2f), IsTrigger = true });
        return track;
    }
}
