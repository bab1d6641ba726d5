/*
 * Moves a tag up and down through a fixed chain of steps: it drops, waits, rises and then destroys
 * its own object. The setters store scale, line spacing and callback; OnStarted reads scale and
 * spacing when it builds the text, so they have to be set before that. From then on OnUpdate adds
 * to one counter, which the steps share and which goes back to zero at each change of step. The
 * callback runs at the end of the rise, one update before the object is destroyed.
 */
namespace Kelu.Game;

/// <summary>The occasions of a toast, each with its usual colour.</summary>
public enum TOAST_BORD_TYPE { DEFAULT, RESTAURANT, CHALLENGE, AU_OTAMESHI, AU_MOVIE, MAX }

/// <summary>The colours of a toast; MAX leaves the board as it is.</summary>
public enum TOAST_BOARD_COLOR { GREEN, BLUE, ORANGE, MAX }

/// <summary>
/// A tag that drops in at the top of the screen with the screen's title or a message, stays a while and goes by itself.
/// </summary>
public sealed partial class task_TitleTag : Component
{
    public enum LINE_DEF { NONE, _ONE, _TWO, _THREE, MAX }

    enum Step { Drop = 0, Wait = 1, Rise = 2, Leave = 3, Idle = 99 }

    /// <summary>Of a title and of a toast, in design units.</summary>
    public const float Width = 450;

    public const float F_WAIT_TIME = 60;
    public const float F_WAIT_TIME_02 = 180;
    public const float F_WAIT_TIME_03 = 300;

    public static readonly Vector3 VEC_POS_TAG_STRAT = new(0, 400, 0);
    public static readonly Vector3 VEC_POS_TAG_STOP = new(0, 260, 0);

    /// <summary>
    /// Relative to the start height: 400 - 160 = 240, which is 20 below the resting height of 260,
    /// so the tag overshoots and then settles.
    /// </summary>
    const float DIV_Y_2D_MOVE_OVER = -160;
    const float s_MoveTime = 30;
    const float s_UpTime = 15;
    const int LongTextLines = 3;

    static readonly Vector3 VEC_SCA_TOAST_FONT_ONE = Vector3.One;
    static readonly Vector3 VEC_SCA_TOAST_FONT_TWO = new(0.75f, 0.75f, 1);
    static readonly Vector3 VEC_SCA_TOAST_FONT_THREE = new(0.6f, 0.6f, 1);
    static readonly Vector3 VEC_POS_BASE_TEXT = new(0, 0, 1);
    static readonly Vector2 TitleRoom = new(Width - 60, 46);
    static readonly Vector2 ToastRoom = new(Width - 50, 84);

    public SceneObject p_prefabFontText = null!;
    public Vector3 m_vec3Sca_Font = Vector3.One;
    public float m_fLineSpacing = 1;

    /// <summary>Is called when the tag has risen out of sight.</summary>
    public Action? m_funcCallBack;

    string s_strMess = "";
    Step s_Proc;
    float s_WaitTime;
    float s_Count;
    qzFontText? m_compText;

    public void SetCallBack(Action? funcCallBack) => m_funcCallBack = funcCallBack;

    public void SetScale_Font(Vector3 vec3Sca) => m_vec3Sca_Font = vec3Sca;

    public void SetLineSpacing_Font(float fLineSpacing) => m_fLineSpacing = fLineSpacing;

    /// <summary>
    /// A line count without a scale, such as NONE or MAX, yields zero: the error is logged, and
    /// OnStarted then gives the text no box.
    /// </summary>
    public void SetLineToScale(LINE_DEF eLine)
    {
        m_vec3Sca_Font = eLine switch
        {
            LINE_DEF._ONE => VEC_SCA_TOAST_FONT_ONE,
            LINE_DEF._TWO => VEC_SCA_TOAST_FONT_TWO,
            LINE_DEF._THREE => VEC_SCA_TOAST_FONT_THREE,
            _ => Vector3.Zero,
        };
        if (m_vec3Sca_Font == Vector3.Zero) qzDebug.Error($"task_TitleTag : there is no scale for {eLine} lines.");
    }

    /// <summary>Lets it go as soon as it has come down.</summary>
    public void SetOut() => s_WaitTime = 0;

    protected override void OnStarted()
    {
        // Two line breaks make three lines, and from there on the tag waits at least 300; a longer
        // wait is kept.
        if (s_strMess.AsSpan().Count('\n') + 1 >= LongTextLines) s_WaitTime = Math.Max(s_WaitTime, F_WAIT_TIME_03);
        m_compText = qzFontText.Entry(p_prefabFontText, Object);
        m_compText.SetLayerEx(eSYS_LAYER_DEF.eL_2D_LAST);
        m_compText.SetText(s_strMess);
        m_compText.SetScale(m_vec3Sca_Font);
        m_compText.SetLineSpacing(m_fLineSpacing);
        if (_boardColor is { } color) m_compText.SetColors(Color.White, Harmony.Face(color));
        else m_compText.SetColor(FONTTEXT_COLOR.W_PURPLE);
        m_compText.SetPosition(VEC_POS_BASE_TEXT);
        if (m_vec3Sca_Font.X > 0)
        {
            // The box is measured before scaling, so the room is divided by the scale: a toast at
            // 0.75 gets 400 / 0.75 = 533 by 84 / 0.75 = 112. The test above keeps a zero scale out
            // of the division.
            var room = (IsToast ? ToastRoom : TitleRoom) / m_vec3Sca_Font.XY;
            m_compText.SetBox(room.X, room.Y);
        }
        Object.LocalPosition = Object.LocalPosition.WithZ(defineApl.LAST_Z_TITLE_TAG);
    }

    protected override void OnUpdate()
    {
        s_Count += qzSysDef.qzCOUNT_UP();
        var next = s_Proc switch
        {
            Step.Drop => Drop(),
            Step.Wait when s_Count > s_WaitTime => Step.Rise,
            Step.Rise => Rise(),
            Step.Leave => Leave(),
            _ => s_Proc,
        };
        if (next != s_Proc) (s_Proc, s_Count) = (next, 0);
    }

    Step Drop()
    {
        float share = Math.Min(s_Count / s_MoveTime, 1);
        float lowest = VEC_POS_TAG_STRAT.Y + DIV_Y_2D_MOVE_OVER;
        // The sine goes from 0 to 1 and back over half a turn, in degrees. At count 15 it is 1 and
        // the height is 240 from either start value, so swapping 400 for 260 there makes no jump;
        // at count 30 it is 0 again and the tag rests at 260.
        MoveTo(Maths.Lerp(share < 0.5f ? VEC_POS_TAG_STRAT.Y : VEC_POS_TAG_STOP.Y, lowest, Maths.Sin(180 * share)));
        return share < 1 ? Step.Drop : Step.Wait;
    }

    Step Rise()
    {
        MoveTo(Maths.Lerp(VEC_POS_TAG_STOP.Y, VEC_POS_TAG_STRAT.Y, s_Count / s_UpTime));
        if (s_Count <= s_UpTime) return Step.Rise;
        m_funcCallBack?.Invoke();
        return Step.Leave;
    }

    Step Leave()
    {
        Object.Destroy();
        // Idle has no work in OnUpdate, so Destroy is not called again if another update still
        // comes.
        return Step.Idle;
    }

    void MoveTo(float y) => Object.LocalPosition = Object.LocalPosition.WithY(y);
}
