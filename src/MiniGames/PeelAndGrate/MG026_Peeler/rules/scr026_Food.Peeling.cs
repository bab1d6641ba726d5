using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.MiniGames.MG026.eMG026_PEEL_NO;

namespace Kelu.MiniGames.MG026;

// One side: which strip a touch means, and how far it has come off. Heights are those of the screen, lanes in the scene's units.
public sealed partial class scr026_Food
{
    /// <summary>The shares of the food's width that half of a side and the middle strip take.</summary>
    const float WidthOfSide = 0.5f, WidthOfStrip = 0.16f;

    /// <summary>A strip counts as peeled from this share of its length on.</summary>
    const float PEEL_ANIM_MAX = 0.8f;

    /// <summary>One that is so far off comes off altogether when further strokes go at least as far over it.</summary>
    const float HalfOff = 0.5f;

    const float ANIM_SPEED = 3;
    const float LINE_OFS = 60;
    const float FootAside = 70, FootDepth = 150;

    /// <summary>The arrow ends here, as a share of the strip: far enough to peel it, and above the caption.</summary>
    const float ArrowEnd = 0.95f;

    const float ArrowSize = 1.6f;

    readonly Strip[] _strips = [.. Enumerable.Range(0, (int)eMG026_PEEL_NO.MAX).Select(_ => new Strip())];
    Camera MAIN_CAMERA = null!;
    SceneObject SCREEN_UTIL_PLANE = null!;
    SceneObject? m_resLine_MG_LINE_PAT_KOKOKARA;
    MG_Line m_scrMGLine = null!;
    eff_PT_LightEx SCR_EFF_KIRA = null!;
    Animator?[] m_comAnim = [];
    int[] m_iHashID = [];
    float PEEL_WIDTH_ALL, PEEL_WIDTH_ONE;
    eMG026_PEEL_NO m_ePeelTarget = eMG026_PEEL_NO.MAX;

    /// <summary>The last touch, and whether the finger was still down then.</summary>
    Vector3 m_vec3Pos;
    bool _wasDown;

    /// <summary>Where the present stroke counts from, and how much had come off before it.</summary>
    float _strokeTop, m_BaseDistance;
    float m_CommandDistance;
    int m_iSePointNo;

    /// <summary>For how long a finger has been on the skin that has peeled nothing since it came down.</summary>
    float _fruitlessSeconds;
    bool _hasPeeled;

    /// <summary>What the player is doing wrong, if anything.</summary>
    internal Tip? Mistake => _fruitlessSeconds > 0.25f ? Tip.Above : null;

    internal bool IsPeeling => m_iProc == Step.Peeling;

    /// <summary>The strip to peel next, and the places between which a stroke must go.</summary>
    internal (Vector2 From, Vector2 To) NextStroke()
    {
        var next = NextStrip();
        var (top, bottom) = (PixelOf(LOCATER_TOP), PixelOf(LOCATER_BOTTOM));
        float x = MAIN_CAMERA.WorldToScreen(LOCATER_TOP.Position + Face + AsideOf(next) * Vector3.UnitX).X;
        float start = _strips[(int)next].Height + LINE_OFS / 2;
        return (new(x, start), new(x, float.Lerp(top.Y, bottom.Y, 0.95f)));
    }

    void PauseStrips()
    {
        m_comAnim = [.. OBJ_PEEL.Select(strip => strip.GetInTree<Animator>())];
        m_iHashID = [.. m_comAnim.Select(animator => qzModelAnim_Mecanim.GetNowStateHashID(animator, 0))];
        Array.ForEach(m_comAnim, qzModelAnim_Mecanim.SetStop);
    }

    SceneObject ArrowHolder() => Object.Parent!.AddChild("Guide").Scaled(ArrowSize);

    void BeginSide()
    {
        ForgetSide();
        var (top, bottom) = (PixelOf(LOCATER_TOP), PixelOf(LOCATER_BOTTOM));
        m_CommandDistance = top.Y - bottom.Y;
        float lower = MAIN_CAMERA.WorldToScreen(LOCATER_TOP.Position + Face - Vector3.UnitY).Y;
        for (int i = 0; i < _strips.Length; i++) _strips[i].Height = i < (int)LEFT_MINI ? top.Y : lower;

        var size = Object.GetInTree<BoxCollider>()!.Size;
        float width = m_ePeelFace is eMG026_PEEL_FACE.RIGHT or eMG026_PEEL_FACE.LEFT ? size.Z : size.X;
        (PEEL_WIDTH_ALL, PEEL_WIDTH_ONE) = (width * WidthOfSide, width * WidthOfStrip);
        PlaceArrow(INST_IN);
    }

    void ForgetSide()
    {
        foreach (var strip in _strips) (strip.IsPeeled, strip.HasStarted, strip.Shown, strip.Again) = (false, false, 0, 0);
        m_ePeelTarget = eMG026_PEEL_NO.MAX;
    }

    /// <summary>A brisk stroke that crosses the line while the food still turns counts for the next side.</summary>
    void WatchFinger()
    {
        var touch = qzInput.GetTpDat().m_vec3Touch;
        _wasDown = qzInput.IsTpDat();
        if (!_wasDown) m_vec3Pos = default;
        else if (touch.Y > PixelOf(LOCATER_TOP).Y) m_vec3Pos = touch;
    }

    /// <summary>Answers whether the side is bare.</summary>
    bool Peel()
    {
        bool isDown = qzInput.IsTpDat();
        var touch = qzInput.GetTpDat().m_vec3Touch;
        if (m_ePeelTarget == eMG026_PEEL_NO.MAX && isDown && qzCommon.chkTPcell_Camera(Object, MAIN_CAMERA)) BeginStroke(touch);

        if (m_ePeelTarget != eMG026_PEEL_NO.MAX)
        {
            if (isDown && IsInLane(m_ePeelTarget, LaneOf(touch))) Advance(touch);
            else EndStroke();
        }

        if (isDown) m_vec3Pos = touch;
        _wasDown = isDown;
        _hasPeeled &= isDown;
        return Array.TrueForAll(_strips, strip => strip.IsPeeled) && FinishSide();
    }

    bool FinishSide()
    {
        m_ePeelFace++;
        return true;
    }

    void BeginStroke(Vector3 touch)
    {
        float lane = LaneOf(touch);
        bool isTooLow = false;
        for (var strip = CENTER; strip < eMG026_PEEL_NO.MAX && m_ePeelTarget == eMG026_PEEL_NO.MAX; strip++)
        {
            if (!IsInLane(strip, lane)) continue;
            if (CanStart(_strips[(int)strip], touch)) m_ePeelTarget = strip;
            else isTooLow |= touch.Y < _strips[(int)strip].Height;
        }

        if (m_ePeelTarget == eMG026_PEEL_NO.MAX)
        {
            // Between a bare side and the middle strip nothing comes off yet, from above neither.
            if (isTooLow && !_hasPeeled) _fruitlessSeconds += Time.Delta;
            return;
        }

        (_fruitlessSeconds, _hasPeeled) = (0, true);
        var target = _strips[(int)m_ePeelTarget];
        m_scrMGLine.Change(INST_OUT_HALF);
        m_BaseDistance = target.Shown * m_CommandDistance;

        // Between two frames a quick finger gets far beyond the line, and would lose that part of the strip.
        _strokeTop = target.HasStarted || !_wasDown ? Math.Min(touch.Y, target.Height) : target.Height;
        m_iSePointNo = -1;
    }

    /// <summary>A fresh strip must be entered from above; one that has come off in part can be taken up anywhere.</summary>
    bool CanStart(Strip strip, Vector3 touch) =>
        strip.HasStarted || (touch.Y < strip.Height && m_vec3Pos.Y > strip.Height);

    bool IsInLane(eMG026_PEEL_NO strip, float x)
    {
        if (_strips[(int)strip].IsPeeled || MathF.Abs(x) > PEEL_WIDTH_ALL) return false;

        float middle = _strips[(int)CENTER].IsPeeled ? 0 : PEEL_WIDTH_ONE;
        return strip switch
        {
            CENTER => MathF.Abs(x) < PEEL_WIDTH_ONE,
            eMG026_PEEL_NO.LEFT => x > middle,
            eMG026_PEEL_NO.RIGHT => x < -middle,
            LEFT_MINI => x > 0 && middle == 0 && _strips[(int)eMG026_PEEL_NO.LEFT].IsPeeled,
            _ => x < 0 && middle == 0 && _strips[(int)eMG026_PEEL_NO.RIGHT].IsPeeled,
        };
    }

    void EndStroke()
    {
        PlaceArrow(INST_IN);
        m_ePeelTarget = eMG026_PEEL_NO.MAX;
    }

    void Advance(Vector3 touch)
    {
        var target = _strips[(int)m_ePeelTarget];
        int number = (int)m_ePeelFace * (int)eMG026_PEEL_NO.MAX + (int)m_ePeelTarget;
        if (target.Shown >= HalfOff && _wasDown) target.Again += Math.Max(m_vec3Pos.Y - touch.Y, 0);
        if (target.Again >= HalfOff * m_CommandDistance)
        {
            FinishStrip(target, number);
            return;
        }

        if (touch.Y > target.Height)
        {
            // Who comes back up over what is off begins the next stroke there, also with the button down.
            (_strokeTop, m_BaseDistance) = (target.Height, target.Shown * m_CommandDistance);
            return;
        }

        _strokeTop = Math.Max(_strokeTop, touch.Y);
        float distance = Maths.Clamp(_strokeTop - touch.Y + m_BaseDistance, 0, m_CommandDistance);
        float share = distance / m_CommandDistance;
        if (share >= PEEL_ANIM_MAX)
        {
            FinishStrip(target, number);
        }
        else if (share > target.Shown)
        {
            target.Height = Math.Max(touch.Y, PixelOf(LOCATER_TOP).Y - distance);
            target.Shown = share;
            qzModelAnim_Mecanim.SetTime(m_comAnim[number], m_iHashID[number], 0, 0, share);
            qzModelAnim_Mecanim.SetStop(m_comAnim[number]);
            Scrape(target, number);
        }
    }

    void Scrape(Strip target, int number)
    {
        if (number == m_iSePointNo)
        {
            SoundManager.playSEoneShot(SE_PEELER);
            return;
        }

        SoundManager.playSEone(SE_PEELER);
        m_iSePointNo = number;
        target.HasStarted = true;
        m_scrMGLine.Change(INST_OUT);
    }

    void FinishStrip(Strip target, int number)
    {
        qzModelAnim_Mecanim.SetSpeed(m_comAnim[number], ANIM_SPEED);
        m_scrMGLine.Change(INST_OUT);
        SCR_EFF_KIRA.EntryPTLightEx(Object, FootOf(m_ePeelTarget));
        (target.IsPeeled, target.Shown) = (true, 0);
        App.CountStrip(number);
        m_ePeelTarget = eMG026_PEEL_NO.MAX;
        if (NextStrip() != eMG026_PEEL_NO.MAX) PlaceArrow(INST_OUT_IN_WAIT);
    }

    /// <summary>Strips that have fallen off are gone.</summary>
    void DropPeeledStrips()
    {
        for (int i = 0; i < OBJ_PEEL.Length; i++)
            if (OBJ_PEEL[i] != null && qzModelAnim_Mecanim.IsEnd(m_comAnim[i], 0, m_iHashID[i])) OBJ_PEEL[i].Destroy();
    }

    eMG026_PEEL_NO NextStrip()
    {
        int next = Array.FindIndex(_strips, strip => !strip.IsPeeled);
        return next < 0 ? eMG026_PEEL_NO.MAX : (eMG026_PEEL_NO)next;
    }

    void PlaceArrow(INST_CHANGE_COMMAND command)
    {
        var strip = m_ePeelTarget == eMG026_PEEL_NO.MAX ? NextStrip() : m_ePeelTarget;
        float height = _strips[(int)strip].Height + LINE_OFS;
        var place = qzScreenUtil.qzGetPointOnSquare(MAIN_CAMERA, 0, height, SCREEN_UTIL_PLANE).m_vec3HitPosition;
        var foot = (Vector3.Lerp(LOCATER_TOP.Position, LOCATER_BOTTOM.Position, ArrowEnd) + Face).WithX(AsideOf(strip));
        m_scrMGLine.PointAcross(
            new(AsideOf(strip), place.Y + 1, place.Z + 1), foot, waits: command == INST_OUT_IN_WAIT);
    }

    /// <summary>Where a strip ends, in design units from the food's middle: there a mark hides nothing that matters.</summary>
    static Vector3 FootOf(eMG026_PEEL_NO strip) => new(strip switch
    {
        CENTER => 0,
        eMG026_PEEL_NO.LEFT or LEFT_MINI => -FootAside,
        _ => FootAside,
    }, -FootDepth, 0);

    float AsideOf(eMG026_PEEL_NO strip) => strip switch
    {
        CENTER => 0,
        eMG026_PEEL_NO.LEFT or LEFT_MINI => PEEL_WIDTH_ONE,
        _ => -PEEL_WIDTH_ONE,
    };

    float LaneOf(Vector3 touch) =>
        qzScreenUtil.qzGetPointOnSquare(MAIN_CAMERA, touch.X, touch.Y, SCREEN_UTIL_PLANE).m_vec3HitPosition.X;

    /// <summary>Of the place on the food's face, not of that in its middle.</summary>
    Vector3 PixelOf(SceneObject locator) => MAIN_CAMERA.WorldToScreen(locator.Position + Face);

    /// <summary>From the food's middle to the level on which touches lie.</summary>
    Vector3 Face => SCREEN_UTIL_PLANE.DirectionToWorld(SCREEN_UTIL_PLANE.Get<BoxCollider>()!.Center);

    /// <summary>How far a strip of the present side has come off.</summary>
    sealed class Strip
    {
        public bool IsPeeled, HasStarted;

        /// <summary>The line that a stroke has to cross downwards or, later, down to where the skin is off.</summary>
        public float Height;

        /// <summary>The share that has come off. Going back up within a stroke takes none of it away.</summary>
        public float Shown;

        /// <summary>How far strokes have gone down over it since half was off.</summary>
        public float Again;
    }
}
