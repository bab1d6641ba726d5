namespace Kelu.Game;

/// <summary>How many actions have scored in a game-house game, beside an icon that wiggles with each.</summary>
public sealed class task_DispClearNum : Component
{
    internal static readonly Vector3 SCALE_COMBO_BOARD = new(0.3f, 0.4f, 1);

    const eSYS_LAYER_DEF DisplayLayer = eSYS_LAYER_DEF.eL_2D_LAST;
    const int CNT_MAX = 9999, ONE_ANIM_LOOP_NUM = 3;
    const float ANIM_CNT = 30, RZ_ROT_MAX = 25;

    static readonly Vector3 POS_COMBO_BOARD = Vector3.Zero, POS_TEXT = new(-60, 0, 1);
    static readonly Vector3 POS_COMBO_ICON = new(48, 0, 1), SCALE_COMBO_ICON = new(0.75f, 0.75f, 1);

    public Vector3 POS_BASE = new(-336, 0, 0);
    public SceneObject p_FontData = null!, p_BoardData = null!;
    public Sprite p_IconData = null!;

    qzFontText text = null!;
    SceneObject icon = null!;
    int s_DispNum;
    float s_AnimCnt;
    bool s_AnimFlag;

    public int s_NowCnt { get; private set; }

    public static task_DispClearNum SetInit(SceneObject template, SceneObject? parent)
    {
        var display = template.Copy(parent).Get<task_DispClearNum>()!;
        (display.Object.LocalPosition, display.Object.LocalScale) = (display.POS_BASE, Vector3.One);
        return display;
    }

    public void SetAddCnt() => s_NowCnt = Math.Min(s_NowCnt + 1, CNT_MAX);

    public void TakeBack() => s_NowCnt = Math.Max(s_NowCnt - 1, 0);

    protected override void OnStarted()
    {
        Widget.Put(p_BoardData, Object, POS_COMBO_BOARD, SCALE_COMBO_BOARD, DisplayLayer);
        icon = Widget.Put(p_IconData, Object, POS_COMBO_ICON, SCALE_COMBO_ICON, DisplayLayer);
        text = Widget.Write(p_FontData, Object, POS_TEXT, "0", FONTTEXT_COLOR.RED_WHITE, DisplayLayer);
        text.SetTextAnchorEx(TextAnchor.MiddleRight);
    }

    protected override void OnUpdate()
    {
        if (s_DispNum != s_NowCnt)
        {
            (s_DispNum, s_AnimCnt, s_AnimFlag) = (s_NowCnt, 0, true);
            text.SetText($"{s_DispNum}");
        }
        if (!s_AnimFlag)
            return;
        s_AnimCnt += qzSysDef.qzCOUNT_UP();
        s_AnimFlag = s_AnimCnt < ANIM_CNT;
        icon.LocalAngles =
            new Vector3(0, 0, s_AnimFlag ? RZ_ROT_MAX * Maths.Sin(360 * ONE_ANIM_LOOP_NUM * s_AnimCnt / ANIM_CNT) : 0);
    }
}
