/*
 * Runs the icon's life as a state machine. OnStarted builds the base and its inner picture, then
 * OnUpdate advances the current step by the frame count that has passed. The usual path is delay,
 * open, wait, then touch, freeze or close, depending on what Accept chose for the type. The steps
 * share m_fFrame as their counter, so a step that needs to begin at zero relies on the one before
 * it to reset it.
 */
using static Kelu.Game._MG_ICON_PROC_DEF;
using static Kelu.Game._MG_ICON_TYPE_DEF;

namespace Kelu.Game;

public sealed partial class MG_Icon
{
    const eSYS_LAYER_DEF IconLayer = eSYS_LAYER_DEF.eL_2D_COM;
    const float c_fIconAppFrame = 8;
    const float c_fIconExpand = 0.125f;
    const float c_fIconExpandFrame2 = 8;
    const float StillBaseScale = 4;
    const float BofunSwell = 1.25f;

    SceneObject? basePicture, innerPicture;
    Animator? pressAnimation;

    bool IsAllowed => m_ifreepassF == 1 || _GameMainCommon.IsGameStatusCheck(GAME_STATUS_CHECK_.GAME_MOVE);

    protected override void OnStarted()
    {
        basePicture = m_resBaseIcon == null ? Object.AddChild("MGicon") : m_resBaseIcon.Copy(Object);
        basePicture.SetLayerOfTree((int)IconLayer);
        (basePicture.LocalPosition, basePicture.LocalScale) = (m_vec3InitPosition, Vector3.UnitZ);
        pressAnimation = basePicture.GetInTree<Animator>(includeInactive: true);
        // Holds the press animation still until ShowPressed runs it.
        pressAnimation?.Speed = 0;
        if (pressAnimation == null && m_resBaseIcon != null)
        {
            // A base without an animator opens at scale 4. Dividing the body scale by 4 cancels
            // this for the inner picture, which is a child of the base: 4 * 1/4 = 1.
            m_fMaxExpandScale = StillBaseScale;
            m_fScl_IconBody /= StillBaseScale;
            qzModel_Material.SetColor(basePicture, ICON_BASE_COL_Y);
        }

        // Before this point the setters only stored their template, as there was no base to hang a
        // picture on. A model is preferred to a sprite.
        if (m_resIntoIcon != null)
            SetIntoIcon(m_resIntoIcon);
        else if (m_resIntoIconSprite != null)
            SetIntoIconSprite(m_resIntoIconSprite);
        ScaleInnerPicture(m_eType == _MG_ICON_TYPE_TIMER ? 0 : m_fScl_IconBody);
    }

    protected override void OnUpdate()
    {
        float step = qzSysDef.qzCOUNT_UP();
        switch (m_eProc)
        {
            // The delay counts only while the icon is allowed to work.
            case _MG_ICON_PROC_OPEN_DELAY when IsAllowed:
                Delay(step);
                break;
            case _MG_ICON_PROC_OPEN or _MG_ICON_PROC_OPEN_BOFUN:
                Open(step);
                break;
            // Has to stand before the general wait case, which would also match a timer once
            // m_fFrame is above 0.
            case _MG_ICON_PROC_WAIT when m_eType == _MG_ICON_TYPE_TIMER:
                GrowInnerPicture(step);
                break;
            // A pulse that has begun runs to its end even if the game stops or the icon freezes;
            // only a new one needs permission.
            case _MG_ICON_PROC_WAIT when m_eType != _MG_ICON_TYPE_SWITCH && (m_fFrame > 0 || MayStartPulse()):
            case _MG_ICON_PROC_FREEZE when m_fFrame > 0:
                Pulse(step, degreesAFrame: 90 / c_fIconAppFrame);
                break;
            case _MG_ICON_PROC_TOUCH:
                Bounce(step);
                break;
            case _MG_ICON_PROC_CLOSE:
                Shrink(step);
                break;
            case _MG_ICON_PROC_END when m_bAutoRelease:
                Release();
                break;
        }
    }

    void Delay(float step)
    {
        if (m_fFrame < m_fDelayFrame)
            m_fFrame += step;
        else
            (m_fFrame, m_eProc) = (0, m_bBofunIn ? _MG_ICON_PROC_OPEN_BOFUN : _MG_ICON_PROC_OPEN);
    }

    void Open(float step)
    {
        // With no time passed m_fFrame would stay 0, and the next update would start the pop a
        // second time.
        if (step == 0)
            return;
        if (m_eProc == _MG_ICON_PROC_OPEN_BOFUN && m_fFrame == 0)
            StartPop();
        m_fFrame = Math.Min(m_fFrame + step, c_fIconAppFrame);
        // A quarter sine: fast at first, about 0.71 of full size at frame 4 of 8. The pop scales
        // the base itself and skips this.
        if (m_eProc == _MG_ICON_PROC_OPEN)
            ScaleBase(Maths.Sin(90 * m_fFrame / c_fIconAppFrame));
        if (m_fFrame >= c_fIconAppFrame)
            (m_fFrame, m_bCheckEnable, m_eProc) = (0, true, _MG_ICON_PROC_WAIT);
    }

    // The pop settles at the scale that it finds.
    void StartPop()
    {
        basePicture!.LocalScale = Vector3.One;
        task_Bofun.Entry(Object, basePicture, Vector3.Zero, new Vector3(BofunSwell, BofunSwell, 1),
            (c_fIconAppFrame - 1) / qzSysDef._FPS_UPDATE, SE.SE_NONE, 0, true);
        // Only after the pop has read the scale of 1 may the base be hidden.
        ScaleBase(0);
    }

    void GrowInnerPicture(float step)
    {
        if (innerPicture == null)
        {
            qzDebug.Warning("MG_Icon: a timer icon needs an inner picture");
            return;
        }
        m_fFrame += step;
        // Testing this first also keeps a timer of 0 from being divided by.
        bool isGrown = m_fFrame >= m_fTimerMax;
        ScaleInnerPicture(m_fScl_IconBody * (isGrown ? 1 : Maths.Sin(90 * m_fFrame / m_fTimerMax)));
        // A grown timer turns into a plain closing icon, so from now on it pulses.
        if (isGrown)
            (m_fFrame, m_eType) = (0, _MG_ICON_TYPE_PUSH_TO_CLOSE);
    }

    bool MayStartPulse() =>
        m_bExpand && m_eType is not (_MG_ICON_TYPE_SWITCH_CONTINUE or _MG_ICON_TYPE_NOT_PUSH) && IsAllowed;

    /// <summary>
    /// While waiting, the angle grows 90 / 8 = 11.25 degrees a frame: the scale dips to 0.875 at
    /// frame 8 and is nearly back when the default period of 15 restarts it.
    /// </summary>
    void Pulse(float step, float degreesAFrame)
    {
        m_fFrame += step;
        if (m_fFrame >= m_fMaxExpandFrame)
            m_fFrame = 0;
        ScaleBase(1 - c_fIconExpand * Maths.Sin(degreesAFrame * m_fFrame));
    }

    void Bounce(float step)
    {
        // A full turn per period, 24 degrees a frame at 15, so the base first dips and then swells
        // past its size.
        if (m_eType != _MG_ICON_TYPE_SWITCH)
            Pulse(step, degreesAFrame: 360 / m_fMaxExpandFrame);
        m_fFrame2 += step;
        if (m_fFrame2 < c_fIconExpandFrame2)
            return;
        m_fFrame2 = 0;
        WaitAgain();
    }

    void Shrink(float step)
    {
        m_fFrame = Math.Min(m_fFrame + step, c_fIconAppFrame);
        ScaleBase(1 - m_fFrame / c_fIconAppFrame);
        if (m_fFrame < c_fIconAppFrame)
            return;
        m_eProc = _MG_ICON_PROC_END;
        // A reviving icon leaves the end step within this same call, so it is not released. Its
        // timer value becomes the new delay.
        if (m_eType != _MG_ICON_TYPE_PUSH_TO_REVIVE)
            return;
        ShowPressed(false);
        (m_fFrame, m_fDelayFrame, m_eProc) = (0, m_fTimerMax, _MG_ICON_PROC_OPEN_DELAY);
    }

    void WaitAgain()
    {
        ShowPressed(false);
        (m_bCheckEnable, m_eProc) = (true, _MG_ICON_PROC_WAIT);
    }

    void BeginClosing() => (m_fFrame, m_bCheckEnable, m_eProc) = (0, false, _MG_ICON_PROC_CLOSE);

    /// <summary>
    /// Z is kept, because OnStarted sets it to 1 while X and Y begin at 0.
    /// </summary>
    void ScaleBase(float share) =>
        basePicture!.LocalScale = new Vector3(new Vector2(m_fMaxExpandScale * share), basePicture.LocalScale.Z);

    void ScaleInnerPicture(float scale) => innerPicture?.LocalScale = new Vector3(scale, scale, 1);
}
