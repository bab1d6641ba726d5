/*
 * Shows a judge mark on request. SetJudgeIcon only notes the wanted kind, and the next OnUpdate
 * swaps the mark, so several requests before it cost one swap and the last one counts. Until then
 * GetJudgeIcon still gives the old kind. The static versions find the icon by its slot in
 * MG_Icon's table.
 */
using static Kelu.Game._MG_UPPER_ICON_KIND_DEF;

namespace Kelu.Game;

/// <summary>A slot that shows one of four judge marks. A row of them counts the player's misses.</summary>
public sealed class MG_UpperIcon : Component
{
    internal const float MarkScale = 2.5f, FaceScale = 75, FaceY = -70;

    public SceneObject? m_resJudgeIcon_oo, m_resJudgeIcon_o, m_resJudgeIcon_x, m_resJudgeIcon_xf;
    public _MG_UPPER_ICON_KIND_DEF m_eRequestKind;
    public bool m_bUseAlphaHalf;

    _MG_UPPER_ICON_KIND_DEF m_eNowKind;
    SceneObject? mark;

    public static SceneObject Entry(SceneObject template, SceneObject? parent, Vector3 position)
    {
        var icon = MG_Icon.Entry(template, parent, Vector3.Zero);
        // The position is local to the parent, unlike in MG_Icon.Entry, so it is set after the
        // parent.
        icon.LocalPosition = position;
        return icon;
    }

    public static MG_UpperIcon GetComponentSub(SceneObject icon) => icon.Get<MG_UpperIcon>()!;

    public static void SetJudgeIcon(int slot, _MG_UPPER_ICON_KIND_DEF kind) =>
        MG_Icon.InSlot<MG_UpperIcon>(slot)?.SetJudgeIcon(kind);

    /// <summary>
    /// Also gives NONE when the slot is empty or holds another sort of icon.
    /// </summary>
    public static _MG_UPPER_ICON_KIND_DEF GetJudgeIcon(int slot) =>
        MG_Icon.InSlot<MG_UpperIcon>(slot)?.m_eNowKind ?? _MG_UPPER_ICON_KIND_NONE;

    public void SetJudgeIcon(_MG_UPPER_ICON_KIND_DEF kind) => m_eRequestKind = kind;

    public _MG_UPPER_ICON_KIND_DEF GetJudgeIcon() => m_eNowKind;

    /// <summary>
    /// Read once, in OnStarted, so it must be set before then.
    /// </summary>
    public void SetIconAlphaHalf(bool on) => m_bUseAlphaHalf = on;

    protected override void OnStarted()
    {
        if (m_bUseAlphaHalf)
            qzModel_Material.SetAlpha_AllRenders(Object, 0.5f);
    }

    protected override void OnUpdate()
    {
        if (m_eRequestKind == m_eNowKind)
            return;
        m_eNowKind = m_eRequestKind;
        mark?.Destroy();
        // The face uses its own scale of 75 and sits 70 lower, against 2.5 for the other marks.
        // NONE has no template and leaves the slot bare.
        var (template, y, scale) = m_eNowKind switch
        {
            _MG_UPPER_ICON_KIND_OO => (m_resJudgeIcon_oo, 0, MarkScale),
            _MG_UPPER_ICON_KIND_O => (m_resJudgeIcon_o, 0, MarkScale),
            _MG_UPPER_ICON_KIND_X => (m_resJudgeIcon_x, 0, MarkScale),
            _MG_UPPER_ICON_KIND_X_FACE => (m_resJudgeIcon_xf, FaceY, FaceScale),
            _ => (null, 0f, 0f),
        };
        mark = template == null
            ? null
            : Widget.Put(template, Object, new Vector3(0, y, -1), new Vector3(scale, scale, MarkScale), eSYS_LAYER_DEF.eL_2D_COM);
    }
}
