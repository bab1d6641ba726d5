/*
 * Runs the label's growing and shrinking as one tween at a time. Swap shrinks a visible label
 * first and leaves a flag, on which EndAnimation grows it again with the name chosen by then.
 */
namespace Kelu.Game;

public partial class keluMGName
{
    void Grow()
    {
        SetUp();
        Animate(eMGNAME_MODE_DEF.IN, m_vec3Sca);
    }

    void Collapse()
    {
        // Must come before the scale is zeroed, since the first SetUp takes the full scale from
        // the object.
        SetUp();
        Object.LocalScale = new Vector3(0, 0, Object.LocalScale.Z);
    }

    void Swap()
    {
        if (m_eMode is eMGNAME_MODE_DEF.IN or eMGNAME_MODE_DEF.OUT or eMGNAME_MODE_DEF.IN_WAIT)
        {
            SetAnim_Out();
            m_bAnim_InOut = true;
            return;
        }
        Collapse();
        m_objBoard!.Active = true;
        Grow();
    }

    void Animate(eMGNAME_MODE_DEF mode, Vector3 target)
    {
        (m_eMode, m_bAnimOn) = (mode, true);
        Tween.Stop(Object);
        Tween.ScaleTo(Object, new Axes(target.X, target.Y), FADE_SCALE_TIME, Ease.InOutSine).Then(EndAnimation);
    }

    void EndAnimation()
    {
        m_bAnimOn = false;
        // Width alone tells which way the tween went, so the full scale needs a nonzero X.
        if (Object.LocalScale.X != 0)
        {
            m_objLabel.Active = true;
            m_compLabel.SetText(ChosenName());
            ColorLabel(FONTTEXT_COLOR.PINK_RED);
            m_eMode = eMGNAME_MODE_DEF.IN_WAIT;
        }
        else if (m_bAnim_InOut)
        {
            m_bAnim_InOut = false;
            Grow();
        }
        else
        {
            m_eMode = eMGNAME_MODE_DEF.OUT_WAIT;
        }
    }
}
