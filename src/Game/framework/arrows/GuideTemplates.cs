/*
 * Builds the templates for guide arrows and for their question mark. Register gives the catalogue
 * a builder for each pattern whose table row has a model number, and one for the icon. BuildArrow
 * picks a Look by the row's fNo, puts an MG_Line on the root and the drawing GuideRenderer on a
 * child, then chooses what drives the renderer's Progress: a clip where the Look has seconds, else
 * a BlinkFollower that reads the line's blink timer. Stroke arrows also get a Patience, which
 * carries the line's state over to the drawing. PaintAhead stands apart and only asks for the
 * figures' textures early.
 */
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.Game;

/// <summary>The template of every guide-arrow pattern, and of the icon that goes with them.</summary>
public sealed class GuideTemplates : IContent
{
    /// <summary>For how long the hand that presses shows to hold, in seconds.</summary>
    public const float PressSeconds = 1.5f;

    /// <summary>
    /// The clips write Progress through this; arrows without a clip get the same property from
    /// BlinkFollower.
    /// </summary>
    static readonly Animated<float> Progress =
        Animated.Of<GuideRenderer, float>(guide => guide.Progress, (guide, value) => guide.Progress = value);

    /// <summary>
    /// Each pattern's look, with the seconds of its animation; 0 where it has none and moves with the blinking.
    /// </summary>
    static readonly Dictionary<MG_LINE_PAT_NO, Look> Looks = new()
    {
        [MG_LINE_PAT_YAJI_S] = Stroke(GuideFigures.Swipe),
        [MG_LINE_PAT_SPEED] = Stroke(GuideFigures.Flick),
        [MG_LINE_PAT_KOKOKARA] = Stroke(GuideFigures.FromHere),
        [MG_LINE_PAT_SLIDE] = Stroke(GuideFigures.Slide),
        [MG_LINE_PAT_SLIDE_2] = Stroke(GuideFigures.Rub),
        [MG_LINE_PAT_SLIDE_CURVE] = Stroke(GuideFigures.Curve),
        [MG_LINE_PAT_OBOERU] = Stroke(GuideFigures.Remember),
        [MG_LINE_PAT_CROSS] = Stroke(GuideFigures.Cross),
        [MG_LINE_PAT_HASEN_01] = Stroke(GuideFigures.CutLine),
        [MG_LINE_PAT_NAZORI] = Stroke(GuideFigures.Trace),
        [MG_LINE_PAT_ROLL] = Stroke(GuideFigures.Stir),
        [MG_LINE_PAT_ROLL_SMALL] = Stroke(GuideFigures.SmallStir),
        [MG_LINE_PAT_SCREW] = Stroke(GuideFigures.Spiral),
        [MG_LINE_PAT_QUARTER] = Stroke(GuideFigures.Quarter),
        [MG_LINE_PAT_HANEN] = Stroke(GuideFigures.HalfCircle),
        [MG_LINE_PAT_CIRCLE] = Stroke(GuideFigures.Circle, seconds: 1.3f),
        [MG_LINE_PAT_ZIGZAG] = Stroke(GuideFigures.Zigzag, seconds: 1.7f),
        [MG_LINE_PAT_DRAG] = Stroke(GuideFigures.Drag, seconds: 1.5f),
        [MG_LINE_PAT_YAJI_TMG_00] =
            new(model => model.Add(new StrokeGuide { Figure = GuideFigures.Flick, CountsDown = true }), Seconds: 1),
        [MG_LINE_PAT_YAJI_TMG_01] = Stroke(GuideFigures.Now, seconds: 0.5f),
        [MG_LINE_PAT_DRAG_POINT] = new(model => model.Add(new TargetGuide()), Seconds: 0.7f),
        [MG_LINE_PAT_TOUCH] = new(model => model.Add(new TapGuide()), Seconds: 0.8f),
        [MG_LINE_PAT_PRESS] = new(model => model.Add(new TapGuide { Holds = true }), PressSeconds / TapGuide.Held),
        [MG_LINE_PAT_QUESTION] = new(model => model.Add(new TapGuide { Asks = true }), Seconds: 1.1f),
        [MG_LINE_PAT_CHARGE_00] = new(model => model.Add(new ChargeGuide()), Seconds: 2, Loops: false),
        [MG_LINE_PAT_CHARGE_TOP] = new(model => model.Add(new ChargeGuide()), Seconds: 2, Loops: false),
    };

    /// <summary>The patterns that have a template.</summary>
    public static IEnumerable<MG_LINE_PAT_NO> Patterns =>
        Enum.GetValues<MG_LINE_PAT_NO>()
            .Where(pattern => pattern != MG_LINE_PAT_MAX && MG_Line.getLineTable((int)pattern).mdlno >= 0);

    /// <summary>
    /// The arrows are older than the window, which therefore doesn't paint them ahead by itself. The first to be shown would hold
    /// up play.
    /// </summary>
    public static void PaintAhead()
    {
        // Looks without a Figure are passed over. The one for MG_LINE_PAT_YAJI_TMG_00 names none,
        // but it draws the same Flick figure as MG_LINE_PAT_SPEED, whose entry has it painted.
        foreach (var look in Looks.Values) look.Figure?.Picture.Texture.PaintSoon();
    }

    public void Register(Catalogue catalogue)
    {
        foreach (MG_LINE_PAT_NO pattern in Patterns)
        {
            // Each turn of the loop has its own pattern variable, so a builder that runs later
            // still builds the arrow that belongs to its path.
            catalogue.Template(MG_Line.TemplatePath(pattern), () => BuildArrow(pattern));
        }

        catalogue.Template(_Qv_Folder.YAJI + MG_Line.IconName, BuildIcon);
    }

    /// <summary>
    /// The figure goes in twice: into the StrokeGuide that is made anew for each model, and into
    /// the Look, where PaintAhead finds it.
    /// </summary>
    static Look Stroke(GuideFigure figure, float seconds = 0) =>
        new(model => model.Add(new StrokeGuide { Figure = figure }), seconds, Figure: figure);

    static SceneObject BuildArrow(MG_LINE_PAT_NO pattern)
    {
        // The key is the row's fNo and not the pattern, so that patterns can share a look. An fNo
        // without an entry in Looks throws here.
        Look look = Looks[MG_Line.getLineTable((int)pattern).fNo];
        bool inScene = MG_Line.Is3D(pattern);
        var root = new SceneObject($"Yaji{(int)pattern:00}_3D") { Moving = true, LocalAngles = new(inScene ? 0 : 90, 0, 0) };
        MG_Line line = root.Add(new MG_Line { pno = pattern });
        SceneObject model = root.AddChild("Model");
        // Figures are drawn in design units. An arrow in the scene is shrunk to world units, while
        // a flat one keeps its size.
        model.LocalScale = new Vector3(inScene ? 1 / GuideFigures.DesignUnitsPerUnit : 1);
        GuideRenderer guide = look.AddTo(model);
        if (guide is StrokeGuide stroke) model.Add(new Patience { Line = line, Guide = stroke });
        // Without seconds there is nothing to divide by and no clip to play, so the blink timer
        // moves the hand instead.
        if (look.Seconds == 0)
        {
            model.Add(new BlinkFollower { Line = line, Guide = guide });
            return root;
        }

        Clip clip = look.Loops ? Clip.Loop(MG_Line.animName[0], look.Seconds) : Clip.Once(MG_Line.animName[0], look.Seconds);
        // Progress is the share of the clip that has passed: 0.5 seconds into a charge of 2
        // seconds gives 0.25.
        model.Animate(clip.Computed((pose, time) => pose.Value("", Progress) = time / look.Seconds));
        return root;
    }

    static SceneObject BuildIcon() =>
        new SceneObject(MG_Line.IconName) { Layer = (int)eSYS_LAYER_DEF.eL_2D_LAST, Moving = true }
            .Add(new UprightMark { Sprite = GuideSprites.Question, SortingOrder = 1 }).Object;

    /// <summary>
    /// Seconds of 0 means no clip, and Loops then has no effect. Figure serves only PaintAhead;
    /// AddTo already holds what it draws.
    /// </summary>
    sealed record Look(
        Func<SceneObject, GuideRenderer> AddTo, float Seconds, bool Loops = true, GuideFigure? Figure = null) : IShared;

    /// <summary>Lets the hand perform the gesture once in each blink.</summary>
    sealed class BlinkFollower : Component
    {
        public MG_Line Line = null!;
        public GuideRenderer Guide = null!;

        /// <summary>
        /// The remainder keeps Progress below 1 when Haste is above 1: at Haste 2 and phase 0.75
        /// the product 1.5 becomes 0.5, so the gesture runs twice in a blink.
        /// </summary>
        protected override void OnLateUpdate() => Guide.Progress = Line.Haste * Line.BlinkPhase % 1;
    }

    /// <summary>Makes the arrow pale and sends its hand away where a question mark or the moment says to wait.</summary>
    sealed class Patience : Component
    {
        public MG_Line Line = null!;
        public StrokeGuide Guide = null!;

        protected override void OnLateUpdate()
        {
            // CountsDown is set only for the swipe in time, so holding the animation of another
            // arrow doesn't make it pale.
            Guide.Asks = Line.ico != null || (Guide.CountsDown && Line.IsHeld);
            Guide.HasHand = !Line.IsDemonstration && Line.pat != INST_CHANGE_TYP.INST_LINE_OUT_HALF;
        }
    }
}
