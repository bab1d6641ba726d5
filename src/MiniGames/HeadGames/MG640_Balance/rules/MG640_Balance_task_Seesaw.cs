using static Kelu.Game.INST_CHANGE_COMMAND;

namespace Kelu.MiniGames.MG640;

/// <summary>
/// A bar with five numbered places on each side. The question's weights hang on its left, the player's on its right. It tips
/// only while it is let.
/// </summary>
sealed class MG640_Balance_task_Seesaw : Component
{
    const float F_MAX_WEIGHT = 15, F_MAX_SLOPE = 45, F_SLOPE_ADD = 2;
    const float F_TIME_SLOPE = 20, F_TIME_SLOPE_ADD = 5, F_TIME_SLOPE_BACK = 25, F_TIME_SPINDLE = 7;
    const float F_TIME_FLASH = 30, HookHeight = -40, NumberHeight = 38, NumberScale = 1.5f;
    const int I_MAX_FLASH = 6;

    static readonly Vector3 VEC_POS_SEESAW = new(0, 0, 310), VEC_POS_WIDE_BAR = new(0, 0, 2);

    /// <summary>From the middle outwards.</summary>
    static readonly float[] Distances = [68, 144, 219.5f, 296, 372.3f], TouchWidths = [60, 77, 70, 77, 70];

    const float FirstWeight = -46, WeightsApart = 82;

    /// <summary>In a narrow window, where the pause button lies below the outermost place.</summary>
    const float WeightsCloser = 68;

    readonly List<MG640_Balance_task_Spindle> c_compSpindleList = [];
    SceneObject[] _questionNodes = [];
    bool _isKnown;

    BalanceQuestion _question = null!;

    /// <summary>The bar, which carries the hedgehog.</summary>
    public SceneObject GetWideBar { get; private set; } = null!;

    public Hook[] Hooks { get; private set; } = [];

    /// <summary>What the player's weights do together.</summary>
    public int Moment
    {
        get
        {
            int moment = 0;
            for (int i = 0; i < Hooks.Length; i++)
                if (Hooks[i].HasWeight) moment += i + 1;
            return moment;
        }
    }

    /// <summary>Where another weight helps most. If there is none, one must come off first.</summary>
    public Hook? PlaceForNext
    {
        get
        {
            for (int i = Math.Min(_question.Moment - Moment, Hooks.Length) - 1; i >= 0; i--)
                if (!Hooks[i].HasWeight) return Hooks[i];
            return null;
        }
    }

    public static MG640_Balance_task_Seesaw Entry(SceneObject parent)
    {
        var root = Ui.Group(parent, "Seesaw", VEC_POS_SEESAW.X, VEC_POS_SEESAW.Y, VEC_POS_SEESAW.Z);
        Ui.Image(root, SeesawArt.Post, y: SeesawArt.PostHeight).Object.LocalPosition += VEC_POS_WIDE_BAR;
        var bar = Ui.Group(root, "Bar", z: VEC_POS_WIDE_BAR.Z);
        Ui.Image(bar, SeesawArt.Bar);
        Ui.Image(root, SeesawArt.Bolt);
        return root.Add(new MG640_Balance_task_Seesaw
        {
            GetWideBar = bar,
            _questionNodes = Array.ConvertAll(Distances, distance => Node(bar, "Lern", -distance)),
            Hooks = [.. Distances.Zip(TouchWidths, (distance, width) => Hook.Entry(Node(bar, "Hook", distance), width, parent))],
        });
    }

    /// <param name="mayChange">Whether the player may change the weights now. A press may begin before that.</param>
    /// <returns>Where a weight came or went.</returns>
    public Hook? Run(bool mayChange)
    {
        Hook? changed = null;
        foreach (var hook in Hooks)
            if (hook.Run(mayChange)) changed = hook;
        return changed;
    }

    /// <summary>
    /// A hand comes to the place where the next weight helps most, until the player has shown to know how it goes. To a beginner
    /// it also shows a weight that must come off, for which there are no words.
    /// </summary>
    public void Guide(bool isBeginner)
    {
        var next = _question.Moment == Moment ? null
            : PlaceForNext is { } place ? (_isKnown ? null : place)
            : isBeginner ? Hooks.Last(static hook => hook.HasWeight)
            : null;
        foreach (var hook in Hooks) hook.Guide(hook == next ? INST_OUT_IN_WAIT : INST_OUT);
    }

    public void EndGuide()
    {
        foreach (var hook in Hooks) hook.Guide(INST_OUT);
    }

    public void SetFirstClear() => _isKnown = true;

    public void SetPlayerSumpleActive(bool shown)
    {
        foreach (var hook in Hooks) hook.SetSample(shown);
    }

    /// <summary>Shows where the player's weights can hang.</summary>
    public IEnumerator<Wait> Flash()
    {
        for (int i = 0; i < I_MAX_FLASH; i++)
        {
            yield return FrameCounter.Frames(F_TIME_FLASH);
            foreach (var hook in Hooks) hook.SetSample(shown: true, bright: i % 2 == 0);
        }
    }

    /// <summary>Drops a question's weights one after another, and waits until they hang.</summary>
    public IEnumerator<Wait> SetQuestion(BalanceQuestion question)
    {
        _question = question;
        for (int place = 0; place < question.Weights.Length; place++)
        {
            for (int i = 0; i < question.Weights[place]; i++)
            {
                yield return FrameCounter.Frames(F_TIME_SPINDLE);
                c_compSpindleList.Add(
                    MG640_Balance_task_Spindle.EntryFalling(_questionNodes[place], AppleKind.Red, QuestionPlace(i)));
                SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
            }
        }
        yield return Wait.Until(() => c_compSpindleList.TrueForAll(static weight => weight.IsEndMoveIn));
    }

    /// <summary>The heavier side sinks, a little too far at first.</summary>
    /// <param name="difference">By which the right side is heavier.</param>
    public IEnumerator<Wait> RollSeesaw(int difference)
    {
        float goal = -difference * F_MAX_SLOPE / F_MAX_WEIGHT, furthest = goal + MathF.CopySign(F_SLOPE_ADD, goal);
        Swing();
        yield return FrameCounter.Over(F_TIME_SLOPE, share => Turn(furthest * Maths.Sin(90 * share)));
        yield return FrameCounter.Over(F_TIME_SLOPE_ADD, share => Turn(float.Lerp(furthest, goal, share)));
    }

    public IEnumerator<Wait> RollBackSeesaw()
    {
        float slope = Maths.DeltaAngle(0, GetWideBar.LocalAngles.Z);
        yield return FrameCounter.Over(F_TIME_SLOPE_BACK, share => Turn(slope * (1 - Maths.Sin(90 * share))));
    }

    /// <summary>All weights fade away.</summary>
    public IEnumerator<Wait> SetFadeSpindle()
    {
        c_compSpindleList.ForEach(static weight => weight.SetFadeOut());
        c_compSpindleList.Clear();
        foreach (var hook in Hooks) hook.Clear();
        yield return FrameCounter.Frames(MG640_Balance_task_Spindle.F_TIME_FADE);
    }

    /// <summary>Of the first weight at a place, and of those that hang from it.</summary>
    static Vector3 QuestionPlace(int number) =>
        new(0, FirstWeight - number * float.Lerp(WeightsCloser, WeightsApart, MiniGameStage.RoomAtSides), 0.5f * number - 2);

    static SceneObject Node(SceneObject bar, string name, float x)
    {
        var node = Ui.Group(bar, name, x, HookHeight);
        var number = _GameMainCommon.EntryFontText(bar);
        number.SetText($"{Array.IndexOf(Distances, MathF.Abs(x)) + 1}");
        number.SetColor(FONTTEXT_COLOR.BR_WHITE);
        number.SetPosition(new(x, HookHeight + NumberHeight, -3));
        number.SetScale(new(NumberScale, NumberScale, 1));
        return node;
    }

    /// <summary>What hangs stays upright.</summary>
    void Turn(float slope)
    {
        GetWideBar.LocalAngles = new(0, 0, slope);
        foreach (var node in _questionNodes) node.Angles = Vector3.Zero;
        foreach (var hook in Hooks) hook.Object.Angles = Vector3.Zero;
    }

    void Swing()
    {
        c_compSpindleList.ForEach(static weight => weight.Swing());
        foreach (var hook in Hooks) hook.Swing();
    }
}
