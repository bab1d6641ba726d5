using static Kelu.Game._eMG_PROGRESS_ICON_CHILD_PROC_DEF;

namespace Kelu.Game;

/// <summary>What one icon of the row of steps is doing; <see cref="_IN"/> is rocking in the frame.</summary>
public enum _eMG_PROGRESS_ICON_CHILD_PROC_DEF { _WAIT, _MOVE, _SCALE_OUT, _SCALE_IN, _IN, _FADE_OUT, _END, _MAX }

/// <summary>The holder of one icon of <see cref="MG_ProgressIcon"/>.</summary>
public sealed class MG_ProgressIcon_Child : Component
{
    const float c_fChildMoveFrame = 0.3f * qzSysDef._FPS_UPDATE;
    const float c_fChildFadeFrame = 0.1f * qzSysDef._FPS_UPDATE;
    const float c_fShakeFrameMax = 4 * qzSysDef._FPS_UPDATE;
    const float c_fShakeRotate = 20;
    const SE c_eSePreIn = SE.SE_1ST_FINGER_TEST, c_eSeIn = SE.SE_WD1_MG052_KUTTSUKERU;
    const float c_fSePreInVolume = 1.6f, c_fSeInVolume = 1.6f;

    static readonly Vector3 c_vec3ChildScale = new(0.8f);

    _eMG_PROGRESS_ICON_CHILD_PROC_DEF m_eProc;
    Animator? m_cmpAnimator;
    task_ModelCircleJump? m_cmpMove;
    task_CellFade? m_cmpFade;
    float m_fFrame;

    /// <summary>Where it stands in the queue once its slide has ended.</summary>
    Vector3 place;

    public SceneObject m_objIconObject { get; private set; } = null!;

    public _eMG_PROGRESS_ICON_ORDER_DEF Kind { get; private set; }

    public static SceneObject? Entry(
        SceneObject? holderTemplate, SceneObject iconTemplate, SceneObject parent, _eMG_PROGRESS_ICON_ORDER_DEF kind,
        Vector3 position, bool start)
    {
        if (holderTemplate == null)
        {
            qzDebug.Warning("MG_ProgressIcon_Child: the holder template is null");
            return null;
        }
        var layer = qzModelUtil.GetLayer(parent);
        var child = Widget.Put(holderTemplate, parent, position, start ? Vector3.One : c_vec3ChildScale, layer)
            .Get<MG_ProgressIcon_Child>()!;
        (child.Kind, child.place) = (kind, position);
        child.m_objIconObject = Widget.Put(iconTemplate, child.Object, Vector3.Zero, Vector3.One, layer);
        child.m_cmpAnimator = child.m_objIconObject.Get<Animator>();
        child.m_cmpAnimator?.Speed = 0;
        return child.Object;
    }

    public static _eMG_PROGRESS_ICON_CHILD_PROC_DEF GetProc(SceneObject? holder)
    {
        if (holder != null && holder.Get<MG_ProgressIcon_Child>() is { } child)
            return child.m_eProc;
        qzDebug.Warning("MG_ProgressIcon_Child: the object is no icon of the row");
        return _MAX;
    }

    public void SetFadeOut() => Scale(_FADE_OUT, eCELLFADE_MODE.OUT, c_fChildFadeFrame);

    /// <summary>The selected icon pops over into the frame; any other slides one place to the left.</summary>
    public void SetMove(bool selected)
    {
        EndSlide();
        if (selected)
        {
            Scale(_SCALE_OUT, eCELLFADE_MODE.OUT, c_fChildMoveFrame / 2);
            SoundManager.playSE(c_eSePreIn, c_fSePreInVolume);
            return;
        }
        place.X -= MG_ProgressIcon.c_fChildWidth;
        m_cmpMove = task_ModelCircleJump.Entry(Object, place, 0, c_fChildMoveFrame);
        m_eProc = _MOVE;
    }

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        switch (m_eProc)
        {
            case _MOVE when m_cmpMove!.IsEnd():
                EndSlide();
                m_eProc = _WAIT;
                break;
            case _SCALE_OUT when m_cmpFade!.Get_End():
                Object.LocalPosition = Vector3.Zero;
                Scale(_SCALE_IN, eCELLFADE_MODE.IN, c_fChildMoveFrame);
                break;
            case _SCALE_IN when m_cmpFade!.Get_End():
                Scaling.Stop(ref m_cmpFade);
                SoundManager.playSE(c_eSeIn, c_fSeInVolume);
                m_cmpAnimator?.Speed = 1;
                (m_fFrame, m_eProc) = (0, _IN);
                break;
            case _IN:
                m_fFrame = Maths.Repeat(m_fFrame + qzSysDef.qzCOUNT_UP(), c_fShakeFrameMax);
                Object.LocalAngles = new Vector3(0, 0, c_fShakeRotate * Maths.Sin(360 * m_fFrame / c_fShakeFrameMax));
                break;
            case _FADE_OUT when m_cmpFade!.Get_End():
                m_eProc = _END;
                break;
        }
    }

    void Scale(_eMG_PROGRESS_ICON_CHILD_PROC_DEF step, eCELLFADE_MODE mode, float frames)
    {
        Scaling.Stop(ref m_cmpFade);
        m_cmpFade = Scaling.Start(Object, mode, frames);
        m_eProc = step;
    }

    void EndSlide()
    {
        m_cmpMove?.Release();
        m_cmpMove = null;
    }
}
