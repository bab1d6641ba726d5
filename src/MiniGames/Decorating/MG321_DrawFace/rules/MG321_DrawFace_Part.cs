using static Kelu.MiniGames.MG321.MOVE_MG321_PART;

namespace Kelu.MiniGames.MG321;

enum MOVE_MG321_PART { START_COMMAND, COMMAND, END }

/// <summary>
/// A chain of dots, to be led through in one stroke. It begins anew when the finger lifts, strays or goes too far.
/// </summary>
sealed class MG321_DrawFace_Part : Component
{
    const int DISP_POINT_NUM = 4, CommandWid = 180;
    const float FADE_CNT = 10, POINT_SCALE_ANIM_CNT = 20, POINT_SCALE_DEF = 1, POINT_SCALE_MAX = 1.2f, POINT_SCALE_EFFECT = 2;
    const float CHECK_CIRCLE_DIV = 30, CHECK_OUT_DIV_MIN = 200, OVER_CHECK_RATIO = 1.5f;
    const float YAJI_COMMAND_ALPHA = 0.7f;

    SceneObject[] s_PointDispObj = [];
    SceneObject p_YajiObj = null!;
    DrawingTool _tool = null!;
    Func<float, Vector3> _way = null!;
    Action<float> _draw = null!;
    float s_Scale, s_PointSizeCnt, _drawn;
    Vector2? _before;

    /// <summary>The stroke has left the line since the last dot, and maybe gone on to the very end.</summary>
    bool _isBeside;

    /// <summary>The stroke has met other dots, but not the first one.</summary>
    bool _beganElsewhere;

    public MOVE_MG321_PART s_MoveFlag { get; private set; }

    /// <summary>The dot that was reached last.</summary>
    public int s_PlayNum { get; private set; }

    /// <summary>Why the stroke is to begin anew.</summary>
    public Tip? Mistake { get; private set; }

    public SceneObject Middle { get; private set; } = null!;

    public IEnumerable<Vector3> Places => s_PointDispObj.Select(marker => marker.Position);

    /// <param name="scale">Doubles the reach of the dots at 2.</param>
    /// <param name="ground">What the line is drawn on.</param>
    public static MG321_DrawFace_Part SetInit(Feature feature, SceneObject food, SceneObject ground, float scale)
    {
        var dots = food.AddChild("Dots").AsMover();
        return dots.Add(new MG321_DrawFace_Part
        {
            s_PointDispObj = Array.ConvertAll(feature.Points, point => Dots.Build(dots).At(point)),
            _way = feature.Way,
            _draw = feature.Line(ground),
            p_YajiObj = Dots.Arrow(dots, feature),
            _tool = DrawingTool.Build(dots, lays: feature.Part is null, feature.Points[1] - feature.Points[0]),
            Middle = dots.AddChild("Middle", feature.Center),
            s_Scale = scale,
        });
    }

    public bool CheckEnd() => s_MoveFlag == END;

    public void Release() => Object.Destroy();

    protected override void OnStarted() => ShowDots();

    protected override void OnUpdate()
    {
        s_PointSizeCnt = (s_PointSizeCnt + qzSysDef.qzCOUNT_UP()) % POINT_SCALE_ANIM_CNT;
        float size = float.Lerp(POINT_SCALE_DEF, POINT_SCALE_MAX, Maths.Sin(180 * s_PointSizeCnt / POINT_SCALE_ANIM_CNT));
        for (int i = 0; i < s_PointDispObj.Length; i++) s_PointDispObj[i].Scaled(i == Next ? 1.35f * size : size);

        float goal = s_MoveFlag == START_COMMAND ? 0 : (float)s_PlayNum / (s_PointDispObj.Length - 1);
        if (_drawn != goal) Draw(Maths.MoveTowards(_drawn, goal, 4 * Time.Delta));
        if (s_MoveFlag != END) Follow();
        _tool.Object.Active = s_MoveFlag != END;
        _tool.Follow(s_PointDispObj[s_PlayNum].Position, qzInput.IsTpDat() ? qzInput.GetTpDat().Point : null);
    }

    /// <summary>The arrow gives way to what is drawn.</summary>
    void Draw(float share)
    {
        _draw(_drawn = share);
        p_YajiObj.GetInTree<Rope>()!.From = share;
    }

    int Next => s_MoveFlag == START_COMMAND ? 0 : s_PlayNum + 1;

    void Follow()
    {
        var touch = qzInput.GetTpDat();
        if (!touch.m_bTouchOn)
        {
            if (s_MoveFlag == COMMAND) Restart(_isBeside ? Tip.Strayed : Tip.Broken);
            else if (_beganElsewhere) Mistake = Tip.Strayed;
            (_before, _isBeside, _beganElsewhere) = (null, false, false);
            return;
        }

        // A fast stroke may pass several dots in one frame.
        var from = _before ?? touch.Point;
        _before = touch.Point;
        while (s_MoveFlag != END && IsMet(Next, from, touch.Point)) Reach(Next);
        for (int i = 1; s_MoveFlag == START_COMMAND && i < s_PointDispObj.Length; i++)
            _beganElsewhere |= IsMet(i, from, touch.Point);
        if (s_MoveFlag != COMMAND) return;
        _isBeside |= !IsOnLine(touch.Point);
        if (!IsOnItsWay(touch.Point)) Restart(Tip.Strayed);
    }

    void Reach(int dot)
    {
        Burst(s_PointDispObj[dot]);
        (s_MoveFlag, s_PlayNum) = (COMMAND, dot);
        // At the first dot it may only have come round again.
        _isBeside &= dot == 0;
        // A mere click meets the first one, and perhaps the second.
        if (dot > 1) Mistake = null;
        if (dot == 0) qzModel_Material.SetAlpha_AllRendersEx(p_YajiObj, YAJI_COMMAND_ALPHA);
        if (dot == s_PointDispObj.Length - 1) s_MoveFlag = END;
        else SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        p_YajiObj.Active = s_MoveFlag != END;
        ShowDots();
    }

    void Restart(Tip mistake)
    {
        (s_MoveFlag, s_PlayNum, Mistake) = (START_COMMAND, 0, mistake);
        qzModel_Material.SetAlpha_AllRendersEx(p_YajiObj, 1);
        ShowDots();
    }

    /// <summary>Shows the next few, paler the later their turn is.</summary>
    void ShowDots()
    {
        for (int i = 0; i < s_PointDispObj.Length; i++)
        {
            int ahead = i - Next;
            s_PointDispObj[i].Active = s_MoveFlag != END && ahead is >= 0 and < DISP_POINT_NUM;
            if (s_PointDispObj[i].Active) Dots.Paint(s_PointDispObj[i], ahead);
        }
    }

    void Burst(SceneObject dot)
    {
        var copy = Dots.Build(Object).At(dot.LocalPosition);
        Dots.Paint(copy, 0);
        Tween.FadeTo(copy, 0, FADE_CNT / qzSysDef._FPS_UPDATE);
        Tween.ScaleTo(copy, new(POINT_SCALE_EFFECT, POINT_SCALE_EFFECT, POINT_SCALE_EFFECT), FADE_CNT / qzSysDef._FPS_UPDATE);
        copy.Destroy(afterSeconds: FADE_CNT / qzSysDef._FPS_UPDATE);
    }

    bool IsMet(int dot, Vector2 from, Vector2 to) => OnScreen(dot).DistanceToWay(from, to) <= s_Scale * CHECK_CIRCLE_DIV;

    /// <summary>Whether the finger is on the line, up to the next dot. It may still be on its way to the last one.</summary>
    bool IsOnLine(Vector2 touch)
    {
        const int Places = 8;
        for (int i = Places * Math.Max(s_PlayNum - 1, 0); i <= Places * Next; i++)
        {
            var place = Object.PointToWorld(_way((float)i / Places / (s_PointDispObj.Length - 1)));
            if (Vector2.Distance(OnScreen(place), touch) <= s_Scale * CHECK_CIRCLE_DIV) return true;
        }

        return false;
    }

    /// <summary>Whether the finger is between the last dot and the next, or not far off.</summary>
    bool IsOnItsWay(Vector2 touch)
    {
        var (last, next) = (OnScreen(s_PlayNum), OnScreen(s_PlayNum + 1));
        float angle = qzMath_Def.QZ_MATH_ATAN2_DEG(next.Y - last.Y, next.X - last.X);
        float reach = MathF.Max(OVER_CHECK_RATIO * Vector2.Distance(last, next), CHECK_OUT_DIV_MIN);
        return qzTouchCheck.qzCheckTouchAngle((int)last.X, (int)last.Y, angle, CommandWid)
            && Vector2.Distance(last, touch) <= reach;
    }

    Vector2 OnScreen(int dot) => OnScreen(s_PointDispObj[dot].Position);

    static Vector2 OnScreen(Vector3 place) => SceneCameras.Main!.WorldToScreen(place).XY;
}
