namespace Kelu.MiniGames.MG125;

/// <summary>The bamboo mat and the hands that roll it: over the food and back, and then the same a little further on.</summary>
static class SushiMat
{
    /// <summary>The degrees by which it is folded over.</summary>
    public const float Over = 178;

    /// <summary>How much further it rolls the second time.</summary>
    public const float Travel = 2.2f;

    /// <summary>Its upper side, and the line from which it is folded over the food.</summary>
    public const float Top = 0.85f, Line = -1.2f;

    /// <summary>The same line from the middle of the sheet of seaweed.</summary>
    public const float FoldLine = -0.8f;

    const string Mat = "Mat", Food = "Sheet's place", Hand = HandTemplates.ModelName;
    const float RollRadius = 2.1f, Edge = 9.8f, HandSize = 0.85f;
    const float RollSeconds = 0.75f, FurtherSeconds = 1, PressSeconds = 0.2f, ReturnSeconds = 0.5f;

    static readonly Vector3 SheetPlace = new(0, Top, Line - FoldLine);

    static readonly Curl Curling = new(Line, Travel, MathF.PI * RollRadius);
    static readonly Bend FarFold = new(Vector3.UnitZ, Line - Travel, MathF.PI * RollRadius);

    /// <summary>That of the food, around the middle of its sheet.</summary>
    public static readonly Bend Fold = new(Vector3.UnitZ, FoldLine, MathF.PI * RollRadius);

    /// <summary>The animations of mat and hands: rolling, pressing and going back, for each pass.</summary>
    public static readonly string[] States = ["Roll", "Press", "Return", "Roll further", "Press further", "Return from further"];

    public static float SecondsOf(int state) => (state % 3) switch
    {
        0 => state == 0 ? RollSeconds : FurtherSeconds,
        1 => PressSeconds,
        _ => ReturnSeconds,
    };

    public static float CurlOf(SceneObject mat) => mat.GetInTree<Supple>()![Curling];

    public static void BuildProp(SceneObject root)
    {
        var mat = root.AddChild(Mat, new(0, Top, 0)).AsMover();
        Tools.RollingMat.Build(mat).At(0, -Top, 0);
        Supple.Make(mat, Curling, FarFold);
        root.Add(new tool_makisu_00
        {
            m_objLocators =
            [
                root.AddChild(Food, SheetPlace).AsMover(),
                root.AddChild("Filling's place", SheetPlace.WithZ(Line - 1.6f) + 0.85f * Vector3.UnitY),
                root.AddChild("Filling's place", SheetPlace.WithZ(Line - 0.2f) + 0.85f * Vector3.UnitY),
            ],
        });
        root.Animate(Clips(PoseMat));
    }

    /// <param name="side">1 for the left hand, −1 for the right.</param>
    public static AnimationController HandClips(float side) => Clips((pose, state, time) => PoseHand(pose, side, state, time));

    static AnimationController Clips(Action<Posing, int, float> pose) => new(
    [
        Clip.Once("Rest"),
        .. States.Select((name, i) => Clip.Once(name, SecondsOf(i)).Computed((posing, time) => pose(posing, i, time))),
    ]);

    static void PoseMat(Posing pose, int state, float time)
    {
        float share = time / SecondsOf(state);
        bool isBackFromFar = state == 5;
        pose.Value(Mat, Curling.Amount) = isBackFromFar ? 0 : CurlAt(state, share);
        pose.Value(Mat, FarFold.Amount) = isBackFromFar ? Over * (1 - Maths.SmoothStep(0, 1, share)) : 0;
        foreach (string part in (ReadOnlySpan<string>)[Mat, Food])
            pose.Scale(part, new(1, 1 - 0.16f * PressAt(state, share), 1));
    }

    /// <summary>From 0 for a flat mat to 1 for one around the food, and 2 for one that has rolled on.</summary>
    static float CurlAt(int state, float share) => state switch
    {
        0 => Maths.SmoothStep(0, 1, share),
        1 => 1,
        2 or 5 => 1 - Maths.SmoothStep(0, 1, share),
        3 => Maths.SmoothStep(0, 0.55f, share) + Maths.SmoothStep(0.55f, 1, share),
        _ => 2,
    };

    static float PressAt(int state, float share) => state % 3 == 1 ? Maths.Sin(180 * share) : 0;

    static void PoseHand(Posing pose, float side, int state, float time)
    {
        float share = time / SecondsOf(state), curl = CurlAt(state, share), over = Math.Min(curl, 1);

        // The fingers slide from the mat's edge to the top of the roll.
        var held = Curling.Moved(new(0, -1, float.Lerp(Edge, Line + 5.4f, over)), over);
        float further = state == 5 ? Travel * over : Travel * Math.Max(curl - 1, 0);
        float height = Top + 1.5f - 0.2f * over - 0.8f * PressAt(state, share);
        var place = held + new Vector3(side * 6.4f, height, float.Lerp(1.5f, 2.6f, over) - further);
        pose.Move(Hand, place);
        pose.Turn(Hand, -14 + 4 * over, 12 * side, 0);
        pose.Scale(Hand, new(HandSize));
    }

    /// <summary>Folds the near part of the mat over, from 0 to 1, and then rolls on with it, up to 2.</summary>
    sealed class Curl(float line, float travel, float length) : Flexure
    {
        public override Vector3 Moved(Vector3 point, float amount) => Bend.Bent(
            point, Vector3.UnitZ, line - travel * Math.Max(amount - 1, 0), length, Over * Math.Min(amount, 1));
    }
}
