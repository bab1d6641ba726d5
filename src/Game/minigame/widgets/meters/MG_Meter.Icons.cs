/*
 * Puts pictures on the meter and keeps them in step with the shown value. Follow calls ShowVerdict
 * with the value's share of the meter, and VerdictAt compares that with the blue and yellow zones
 * to choose a face for the marker. The "here" sign is shown after the meter enters EXECUTE and
 * released as soon as the value moves. The verdict and "here" templates are static, loaded on
 * first use and shared by the meters until FinalizeMeter drops them.
 */
namespace Kelu.Game;

// The verdict at the marker, the pulsing "here" (koko) sign at the best zone, and the pictures on the locators.
public sealed partial class MG_Meter
{
    public const float METER_ICON_SCALE = 2.5f;

    internal const string TopLocator = "pos_icon_01", MovingLocator = "pos_icon_00", BottomLocator = "pos_icon_02";

    const int NoVerdict = -1, Good = 0, NormalLow = 1, NormalHigh = 2, BadLow = 3, BadHigh = 4;
    const float MarkerFadeFrames = 10;

    static MG_MeterIcon? verdictTemplates;
    static SceneObject? kokoTemplate;

    /// <summary>The marker that moves with the shown value.</summary>
    public SceneObject? m_MeterPos;

    public SceneObject? m_IconPos;
    public bool m_bUseIcon;
    /// <summary>
    /// The verdict on show. NoVerdict equals no result of VerdictAt, so the next ShowVerdict puts
    /// up a face.
    /// </summary>
    public int m_IconNo = NoVerdict;
    public SceneObject? m_pIcon;
    public bool m_bkokoIcon;
    public float m_fScl_KokoIcon = 1;

    /// <summary>How often the "here" sign pulses.</summary>
    public int m_nScaleNum = 3;

    bool isKokoIconDue;
    Vector3? markerScale;
    Animator? movingSubIcon;
    [NotCopied] private task_ModelInOut? kokoIcon;
    [NotCopied] private task_CellFade? markerFade;

    public static SceneObject loadKokoIcon() => kokoTemplate ??= Load(eMeterNo.MG_meter_com_icon_00);

    /// <summary>
    /// The number is padded to two digits: 3 loads MG_meter_24_icon_03.
    /// </summary>
    public static SceneObject loadIcon(MG_METER_ICON_ENUM no) => LoadFile($"MG_meter_24_icon_{(int)no:00}");

    public static SceneObject loadSubIcon(eMETER_SUB_ICON ino) => LoadFile($"MG_meter_10_icon_{(int)ino:00}");

    internal static MG_MeterIcon LoadVerdicts() => verdictTemplates ??= Load(eMeterNo.MG_MeterIcon).Get<MG_MeterIcon>()!;

    public void UseMeterIcon()
    {
        if (m_MeterPos == null)
        {
            qzDebug.Warning("UseMeterIcon( ) : Invalid meter!");
            return;
        }
        (m_bUseIcon, m_IconNo) = (true, NoVerdict);
        LoadVerdicts();
        loadKokoIcon();
    }

    public void UseKokoIcon(float scl)
    {
        (m_bkokoIcon, m_fScl_KokoIcon) = (true, scl);
        loadKokoIcon();
    }

    /// <summary>
    /// Adds to what the locator holds, whereas setSubIcon clears its locators first.
    /// </summary>
    public void setMeterIcon(SceneObject icon)
    {
        if (m_IconPos == null)
            qzDebug.Warning("setIcon() have no icon locator!");
        else
            PutOn(m_IconPos, icon);
    }

    public void setSubIcon(SceneObject ico)
    {
        var pictures = ico.Get<MG_Meter_Icon>()!;
        PutOn(Cleared(TopLocator), pictures.top);
        // Becomes null if the locator or the picture is missing, and PlayMovingSubIcon then does
        // nothing.
        movingSubIcon = PutOn(Cleared(MovingLocator), pictures.move)?.GetInTree<Animator>();
        // Holds the picture still until TestBlink finds that the target has reached m_BlinkMax.
        PlayMovingSubIcon(false);
        var bottom = Cleared(BottomLocator);
        // Goes backwards, so bottom[0] is put on last.
        for (int i = pictures.bottom.Length - 1; i >= 0; i--)
            PutOn(bottom, pictures.bottom[i]);
    }

    /// <summary>Grows the marker or shrinks it away.</summary>
    public void FadeMeterPos(bool on)
    {
        if (m_MeterPos == null)
            return;
        Scaling.Stop(ref markerFade);
        // The full size is read only once, because after a fade the marker's own scale may be zero
        // or anything between. It is restored before the new fade starts from it.
        m_MeterPos.LocalScale = markerScale ??= m_MeterPos.LocalScale;
        markerFade = Scaling.Start(m_MeterPos, on ? eCELLFADE_MODE.IN : eCELLFADE_MODE.OUT, MarkerFadeFrames, useBase: true);
    }

    /// <summary>
    /// The right side is evaluated first, so markerScale gets the size from before the hiding, and
    /// FadeMeterPos can grow the marker back to it.
    /// </summary>
    void HideMeterPos(SceneObject marker) => (markerScale, marker.LocalScale) = (marker.LocalScale, Vector3.Zero);

    SceneObject? Cleared(string locatorName)
    {
        var locator = FirstChild(Object)?.Descendant(locatorName);
        if (locator == null)
            return null;
        foreach (var picture in locator.Children)
            picture.Destroy();
        return locator;
    }

    /// <summary>
    /// Accepts null for either argument, so callers needn't check whether this meter has the
    /// locator.
    /// </summary>
    SceneObject? PutOn(SceneObject? locator, SceneObject? template) =>
        locator == null || template == null ? null : Widget.Put(template, locator, Vector3.Zero, Vector3.One, m_elayer);

    void PlayMovingSubIcon(bool plays)
    {
        // TestBlink calls this every frame; only a change may pass, or Play would be called again
        // each time.
        if (movingSubIcon == null || plays == movingSubIcon.Speed > 0)
            return;
        movingSubIcon.Speed = plays ? 1 : 0;
        movingSubIcon.Play(0);
    }

    int VerdictAt(float share)
    {
        // Blue is tested first and includes both its ends. With yellow from 0.2 to 0.8 and blue
        // from 0.4 to 0.6, a share of 0.1 is BadLow, 0.3 NormalLow, 0.5 Good, 0.7 NormalHigh and
        // 0.9 BadHigh. The red zone plays no part.
        if (share >= m_BlueMeterPos && share <= m_BlueMeterPos + m_BlueMeterWidth)
            return Good;
        if (share < m_YellowMeterPos)
            return BadLow;
        if (share > m_YellowMeterPos + m_YellowMeterWidth)
            return BadHigh;
        return share < m_BlueMeterPos ? NormalLow : NormalHigh;
    }

    void ShowVerdict(float share)
    {
        int verdict = VerdictAt(share);
        // The face is replaced only when the verdict changes, not in each frame.
        if (verdict == m_IconNo || m_MeterPos == null)
            return;
        m_IconNo = verdict;
        m_pIcon?.Destroy();
        var faces = LoadVerdicts();
        var template = verdict switch
        {
            Good => faces.good,
            NormalLow => faces.normalLow,
            NormalHigh => faces.normalHigh,
            BadLow => faces.badLow,
            _ => faces.badHigh,
        };
        // Under a flipped parent, a second flip turns the face upright again.
        bool isUpsideDown = m_MeterPos.Parent!.LocalScale.Y <= 0;
        var scale = new Vector3(METER_ICON_SCALE, isUpsideDown ? -METER_ICON_SCALE : METER_ICON_SCALE, 1);
        m_pIcon = Widget.Put(template, m_MeterPos, -Vector3.UnitZ, scale, m_elayer);
    }

    void ShowKokoIcon()
    {
        // The due flag isn't used up while the sign is off, so UseKokoIcon still works on a meter
        // that is already running.
        if (!m_bkokoIcon || !isKokoIconDue)
            return;
        isKokoIconDue = false;
        ReleaseKokoIcon();
        // The sign is placed by world position, so the meter's scale has to be multiplied in here.
        kokoIcon = task_ModelInOut.Entry(loadKokoIcon(), KokoIconPlace(), m_Scale * m_fScl_KokoIcon, m_nScaleNum);
    }

    /// <summary>
    /// Also called when the meter fades out, closes or is destroyed, so the sign doesn't outlast
    /// it.
    /// </summary>
    void ReleaseKokoIcon()
    {
        if (kokoIcon != null)
            kokoIcon.Release();
        kokoIcon = null;
    }
}
