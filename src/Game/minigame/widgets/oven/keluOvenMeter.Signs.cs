/*
 * Runs the meter's fades and keeps its signs in step with m_Stat. fadeIn and fadeOut set the state
 * through BeginFade; OnUpdate waits for the scaling to end and calls EndFade, which goes back to
 * IDLE and, after a fade in, frees the start button. While idle, OnUpdate calls LightZone and
 * ShowHereSign; while the needle turns, it calls ShowVerdict. Face, sign and hand each have a
 * release method that also clears the field, so it may be called when nothing is shown.
 */
using static Kelu.Game.KELU_OVEN_METER_RESULT;
using static Kelu.Game.KELU_OVEN_METER_STATE;

namespace Kelu.Game;

// Coming and going, the face in the middle, the light of the best zone and the signs that point at it and at the buttons.
public sealed partial class keluOvenMeter
{
    const MG_LINE_PAT_NO Pattern = MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH;

    /// <summary>The hand comes from below and points at the foot of a button, so that its sign stays in sight.</summary>
    static readonly Vector3 MarkOffset = new(8, -20, -8);

    /// <summary>
    /// HereLocator lies in the space of the dial's base, which SetUp turns by -m_BaseRot, so it
    /// swings with the best zone: at 90 degrees (0, 100) comes to lie at (100, 0).
    /// </summary>
    static readonly Vector3 HereLocator = new(0, 100, -35), VerdictPlace = new(0, 0, -10), OffScreen = new(1136, -640, 0);

    SceneObject? m_pIcon;
    /// <summary>
    /// getResult never returns MAX, so here it means that no verdict is held and the first one gets
    /// through.
    /// </summary>
    KELU_OVEN_METER_RESULT shownVerdict = MAX;
    /// <summary>
    /// Only fadeIn clears it, so the sign comes once per showing and reset does not bring it back.
    /// </summary>
    bool m_bIconDisp;
    [NotCopied] task_ModelInOut? hereSign;
    [NotCopied] MG_Line? m_Mark;

    public void fadeIn() => fadeIn(defineApl.TIMER_FADE);

    /// <summary>Flies in from the lower right corner and grows for so many frames.</summary>
    public void fadeIn(float fade)
    {
        ShowParts();
        m_StartButton.disable();
        m_StopButton.disable();
        m_bIconDisp = false;
        BeginFade(FADE_IN, eCELLFADE_MODE.IN, fade);
        // Read before the jump off screen, since the place where the meter stands now is where the
        // flight ends.
        var place = Object.LocalPosition;
        Object.LocalPosition = OffScreen with { Z = place.Z };
        Tween.MoveToLocal(Object, place, 1 / fade, Ease.OutCirc);
    }

    public void fadeOut() => fadeOut(defineApl.TIMER_FADE);

    public void fadeOut(float fade)
    {
        m_StartButton.disable();
        m_StopButton.disable();
        ReleaseMark();
        ReleaseHereSign();
        BeginFade(FADE_OUT, eCELLFADE_MODE.OUT, fade);
    }

    public bool fadeEndCheck() => m_Stat is not (FADE_IN or FADE_OUT);

    protected override void OnDestroyed() => ReleaseHereSign();

    void BeginFade(KELU_OVEN_METER_STATE state, eCELLFADE_MODE mode, float frames)
    {
        // A fade may cut into another: the old scaling is stopped and the full scale restored, so
        // that the new one does not start from a half-grown dial.
        Scaling.Stop(ref fading);
        Object.LocalScale = new Vector3(m_Scale);
        fading = Scaling.Start(Object, mode, frames, s_MeterScale, useBase: true);
        m_Stat = state;
    }

    void EndFade()
    {
        Scaling.Stop(ref fading);
        m_StopButton.disable();
        // m_Stat still tells which fade has ended, so IDLE is set last.
        if (m_Stat == FADE_IN)
        {
            m_StartButton.enable();
            PointAt(m_StartButton, timing: false);
        }
        else
        {
            ReleaseVerdict();
        }
        m_Stat = IDLE;
    }

    void ShowParts() => m_PmtObj.Active = m_StartButton.Object.Active = m_StopButton.Object.Active = true;

    void LightZone()
    {
        bool isGood = getResult() == GOOD;
        // The blink is set only when the needle crosses the zone's edge. With m_Target 20 that is
        // 20 / 100 * 180 / 2 = 18 degrees either side of m_BaseRot.
        if (isGood == m_bBlink)
            return;
        m_bBlink = isGood;
        zones.BlinkSet(isGood ? 0 : MaxTarget, isGood);
    }

    void ShowVerdict()
    {
        var verdict = getResult();
        if (verdict == shownVerdict)
            return;
        ReleaseVerdict();
        // Set after ReleaseVerdict, which puts it back to MAX. BAD_LOW is kept too, though it has
        // no face, so the faces are not loaded again on each update.
        shownVerdict = verdict;
        var faces = MG_Meter.LoadVerdicts();
        var template = verdict switch
        {
            GOOD => faces.good,
            NORMAL_LOW => faces.normalLow,
            NORMAL_OVER => faces.normalHigh,
            BAD_OVER => faces.badHigh,
            _ => null,
        };
        if (template != null)
            m_pIcon = Widget.Put(template, m_PmtObj, VerdictPlace, new Vector3(s_IconScale, s_IconScale, 1), m_eLayer);
    }

    void ReleaseVerdict()
    {
        m_pIcon?.Destroy();
        (m_pIcon, shownVerdict) = (null, MAX);
    }

    void ShowHereSign()
    {
        // The sign gets a fixed world position, so it waits until no tween moves the meter.
        if (m_bIconDisp || Tween.Count(Object) > 0)
            return;
        m_bIconDisp = true;
        var place = m_PmtObj.Descendant(BaseName)!.PointToWorld(HereLocator);
        hereSign = task_ModelInOut.Entry(MG_Meter.loadKokoIcon(), place, Vector3.One);
    }

    void ReleaseHereSign()
    {
        if (hereSign != null)
            hereSign.Release();
        hereSign = null;
    }

    /// <summary>
    /// A tapping hand; with <paramref name="timing"/> its question mark says that the moment is the player's to find.
    /// </summary>
    void PointAt(keluOvenMeterButton button, bool timing)
    {
        ReleaseMark();
        m_Mark = MG_Line.EntryWithObject(Object, MG_Line.Load(Pattern), m_eLayer);
        var place = button.Object.Position + MarkOffset;
        m_Mark.LineZ(place.X, place.Y, place.Z, Pattern);
        m_Mark.mdl.Get<TapGuide>()!.ComesFromBelow = true;
        if (timing)
            m_Mark.setIcon_Touch();
    }

    void ReleaseMark()
    {
        if (m_Mark != null)
            m_Mark.Release();
        m_Mark = null;
    }
}
