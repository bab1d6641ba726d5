using static Kelu.Game.eNUMBER_LAYOUT_DEF;

namespace Kelu.Game;

/// <summary>Where a number lies: it ends at its origin (right), is centred on it, or begins there (left).</summary>
public enum eNUMBER_LAYOUT_DEF { _NONE, _RIGHT, _CENTER, _LEFT, _MAX }

/// <summary>A number of up to seven digits (keta), drawn as a row of sprites.</summary>
public sealed class task_Number : Component
{
    public const float UsualWidth = 30;

    /// <summary>The place of the colon in <see cref="m_resNumbers"/>, after the ten digits.</summary>
    public const int Colon = 10;

    const int c_iKetaMax = keluGameInfo.CHALLENGE_SCORE_MAX_KETA;
    const float c_fFadeInOutFrame = 0.2f * qzSysDef._FPS_UPDATE;
    const float Never = -1;

    public Sprite[] m_resNumbers = [];

    /// <summary>Draws leading zeros.</summary>
    internal bool m_bAppFirst;

    Step m_iProc;
    bool m_bAutoRelease;
    float m_fKillFrame = Never;
    float m_fFrameCounter;

    enum Step { c_iProc_Wait, c_iProc_In, c_iProc_Out, c_iProc_Release, c_iProc_End }

    public int m_iNumber { get; private set; }

    /// <summary>The alpha from which the number fades.</summary>
    public float m_fAlpha { get; set; } = 1;

    /// <summary>One entry a slot; null where the slot has no digit.</summary>
    public SceneObject?[] m_objNumbers { get; private set; } = [];

    /// <param name="in_fKillFrame">The frames until it fades away; negative for never.</param>
    /// <param name="in_KetaMax">
    /// The number of slots, or 0 for as many as it needs. If negative, leading zeros leave blanks.
    /// </param>
    public static task_Number? Entry(
        int number, SceneObject template, SceneObject? parent, float width, Vector3 position, eNUMBER_LAYOUT_DEF layout,
        float in_fKillFrame = Never, int in_KetaMax = 0)
    {
        if (Widget.Put(template, parent, position).Get<task_Number>() is not { } digits)
        {
            qzDebug.Warning("in_resObject donnot have task_Number Component!!!");
            return null;
        }
        (digits.m_fKillFrame, digits.m_bAutoRelease) = (in_fKillFrame, in_fKillFrame >= 0);
        return digits.LayOut(number, width, layout, in_KetaMax) ? digits : null;
    }

    public static task_Number? EntryAuto(
        int number, SceneObject template, SceneObject? parent, Vector3 position, eNUMBER_LAYOUT_DEF layout, int in_KetaMax = 0) =>
        Entry(number, template, parent, UsualWidth, position, layout, Never, in_KetaMax);

    public static task_Number GetComponentSub(SceneObject number) => number.Get<task_Number>()!;

    public void Release() => Object.Destroy();

    public void ReleaseFade() => (m_iProc, m_fFrameCounter, m_bAutoRelease) = (Step.c_iProc_Out, 0, true);

    public void SetScale(Vector3 scale) => Object.LocalScale = scale;

    /// <summary>Also turns the number to face a camera that looks from the other side.</summary>
    public void SetLayer(eSYS_LAYER_DEF layer, bool bDefaultEngix = false)
    {
        if (!qzModel_Camera.IsCameraEngixType(layer, bDefaultEngix))
            Object.LocalAngles = Object.LocalAngles with { Y = 180 };
        Object.SetLayerOfTree((int)layer);
    }

    public void SetSortingLayer()
    {
        foreach (var digit in Object.GetAllInTree<SpriteRenderer>(includeInactive: true))
            digit.SortingLayer = SortingLayer.Foreground;
    }

    internal bool LayOut(int number, float width, eNUMBER_LAYOUT_DEF layout, int fixedPlaces)
    {
        m_iNumber = number;
        number = Math.Max(number, 0);
        int places = fixedPlaces != 0 ? Math.Abs(fixedPlaces) : (int)Math.Log10(Math.Max(number, 1)) + 1;
        if (places >= c_iKetaMax)
        {
            qzDebug.Warning("iNumber is Over Keta!!!");
            return false;
        }

        m_objNumbers = new SceneObject?[places];
        float first = width / 2 - width * places * ShareLeftOfOrigin(layout);
        int value = (int)Math.Pow(10, places - 1);
        number = Math.Min(number, 10 * value - 1);
        for (int slot = 0; value > 0; value /= 10)
        {
            bool isLeadingZero = number > 0 && number < value && !m_bAppFirst;
            if (!isLeadingZero)
                m_objNumbers[slot] = Ui.Image(Object, m_resNumbers[number / value % 10], first + width * slot).Object;
            if (!isLeadingZero || fixedPlaces < 0)
                slot++;
        }
        return true;
    }

    protected override void OnUpdate()
    {
        m_fFrameCounter += qzSysDef.qzCOUNT_UP();
        switch (m_iProc)
        {
            case Step.c_iProc_Wait when m_fKillFrame >= 0 && m_fFrameCounter >= m_fKillFrame:
                (m_iProc, m_fFrameCounter) = (Step.c_iProc_Out, 0);
                break;
            case Step.c_iProc_Out:
                qzModel_Material.SetAlpha_AllRenders(Object, m_fAlpha * Maths.Clamp01(1 - m_fFrameCounter / c_fFadeInOutFrame));
                if (m_fFrameCounter >= c_fFadeInOutFrame)
                    m_iProc = m_bAutoRelease ? Step.c_iProc_Release : Step.c_iProc_End;
                break;
            case Step.c_iProc_Release:
                Release();
                break;
        }
    }

    static float ShareLeftOfOrigin(eNUMBER_LAYOUT_DEF layout)
    {
        if (layout is not (_RIGHT or _CENTER or _LEFT))
            qzDebug.Warning($"not support {layout}");
        return layout switch { _LEFT => 0, _CENTER => 0.5f, _ => 1 };
    }
}
